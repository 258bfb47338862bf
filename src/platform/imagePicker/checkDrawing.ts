import { DrawingRefusal } from './types';

/**
 * Throws where the browser keeps what is drawn to itself: one that hides which machine it runs on gives noise. Called
 * during a press, it makes such a browser ask the person. After a yes the next press works.
 */
export function checkDrawing(): void {
  const context = document.createElement('canvas').getContext('2d');
  if (!context) throw new DrawingRefusal('The browser draws nothing');
  context.fillStyle = '#0080ff';
  context.fillRect(0, 0, 1, 1);
  const given = context.getImageData(0, 0, 1, 1).data;
  // Some browsers change each colour a little, which nobody sees.
  const isTrue = [0, 128, 255, 255].every((part, index) => Math.abs(part - given[index]!) < 8);
  if (!isTrue) throw new DrawingRefusal('The browser gives noise for what is drawn');
}
