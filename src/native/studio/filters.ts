/** What the browser draws for each filter, by its number. */
export const filters: Record<number, string> = {
  0: 'none',
  1: 'brightness(1.08) contrast(0.94) saturate(1.08)',
  2: 'brightness(1.22) saturate(0.92)',
  3: 'hue-rotate(18deg) saturate(1.25) contrast(1.05)',
  4: 'grayscale(1) contrast(2.4) brightness(1.25)',
  5: 'sepia(0.55) saturate(1.5)',
  6: 'grayscale(1)',
  7: 'saturate(1.5) contrast(1.08)',
  8: 'sepia(0.3) brightness(1.08) hue-rotate(-14deg)',
  9: 'contrast(1.2) saturate(0.75)',
  10: 'hue-rotate(120deg)',
  11: 'contrast(0.78) brightness(1.14) saturate(0.85)',
};
