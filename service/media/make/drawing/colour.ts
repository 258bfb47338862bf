/** Background, main thing, accent. */
export type Colours = readonly [string, string, string];

const channels = (colour: string) => [1, 3, 5].map((start) => parseInt(colour.slice(start, start + 2), 16));

/** Between two `#rrggbb` colours. */
export function mix(from: string, to: string, part: number): string {
  const goal = channels(to);
  return `#${channels(from)
    .map((value, index) => Math.round(value + (goal[index]! - value) * part))
    .map((value) => value.toString(16).padStart(2, '0'))
    .join('')}`;
}

export const lighter = (colour: string, part: number) => mix(colour, '#ffffff', part);

/** Towards a deep violet: shadows stay coloured. */
export const darker = (colour: string, part: number) => mix(colour, '#150a2e', part);

export function clear(colour: string, opacity: number): string {
  return (
    colour.slice(0, 7) +
    Math.round(Math.min(1, Math.max(0, opacity)) * 255)
      .toString(16)
      .padStart(2, '0')
  );
}

/** How light a colour looks, from 0 to 1. */
export function lightness(colour: string): number {
  const [red, green, blue] = channels(colour) as [number, number, number];
  return (red * 0.299 + green * 0.587 + blue * 0.114) / 255;
}
