/**
 * The number in a price as a store writes it: "฿1,290.00", "1.290,00 €", "₩5,900". The last mark begins the decimals
 * unless three digits or more follow it; all others group the digits.
 */
export function readAmount(priceText: string): number {
  const [amount = ''] = /\d[\d.,'’\s]*/.exec(priceText) ?? [];
  const [, whole = '', decimals = ''] = /^(.*?)(?:[.,](\d{1,2}))?\D*$/.exec(amount) ?? [];
  return Number(`${whole.replace(/\D/g, '') || 0}.${decimals || 0}`);
}
