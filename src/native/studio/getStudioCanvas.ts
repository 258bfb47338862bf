let canvas: HTMLCanvasElement | undefined;

/** What the studio draws on and the camera's view shows. */
export function getStudioCanvas(): HTMLCanvasElement {
  if (!canvas) {
    canvas = document.createElement('canvas');
    canvas.style.cssText = 'display: block; width: 100%; height: 100%; object-fit: contain';
  }
  return canvas;
}
