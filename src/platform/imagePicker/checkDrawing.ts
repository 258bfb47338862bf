import { DrawingRefusal } from './types';

/**
 * Throws where the browser keeps what is drawn to itself: one that hides which machine it runs on gives noise. Called
 * while the person presses, it lets the browser ask them for more.
 */
export function checkDrawing(): void {
  const context = document.createElement('canvas').getContext('2d');
  if (!context) throw new DrawingRefusal('The browser draws nothing');
  context.fillStyle = '#0080ff';
  context.fillRect(0, 0, 1, 1);
  const given = context.getImageData(0, 0, 1, 1).data;
  // Some browsers change each colour a little, which nobody sees.
  const isDrawing = [0, 128, 255, 255].every((part, index) => Math.abs(part - given[index]!) < 8);
  if (!isDrawing) throw new DrawingRefusal('The browser gives noise for what is drawn');
}
