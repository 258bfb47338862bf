/** Whether a card of an endless row is the current one or next to it. */
export function isNearCurrent(index: number, currentIndex: number, dataLength: number): boolean {
  const distance = Math.abs(index - currentIndex);
  return Math.min(distance, dataLength - distance) <= 1;
}
