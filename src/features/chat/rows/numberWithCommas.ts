/** The fraction keeps its digits: "2,500.75". */
export function numberWithCommas(value: number): string {
  const [whole = '', ...fraction] = `${value}`.split('.');
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...fraction].join('.');
}
