/**
 * Whether the machine draws Chinese characters: simplified, traditional and Japanese ones. The box in place of a missing
 * one is narrower. Letters that a page brings along would push aside the machine's own, which have the shapes of the
 * page's language.
 */
export function hasChinese(): boolean {
  const context = document.createElement('canvas').getContext('2d');
  // A browser may keep pages from drawing. Then nobody knows, and the letters come along.
  if (!context) return false;
  context.font = '100px sans-serif';
  return [...'这體込'].every((character) => context.measureText(character).width > 90);
}
