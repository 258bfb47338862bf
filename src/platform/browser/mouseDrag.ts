/** A press of the mouse that moves so many pixels is a drag. A hand that trembles moves it by less. */
export const DRAG_DISTANCE = 10;

/** Sent to what is pressed when the mouse begins to drag it. For a finger there is `touchmove`. */
export const MOUSE_DRAG = 'mousedrag';

let start = { x: 0, y: 0 };

/** Whether the latest press presses nothing. A drag stays one, also if it comes back to where it began. */
let isDrag = false;

const begin = ({ clientX: x, clientY: y }: PointerEvent) => {
  start = { x, y };
  isDrag = false;
};

const follow = ({ clientX: x, clientY: y, buttons, pointerType, target }: PointerEvent) => {
  // A touch screen tells by itself which touches are presses.
  const isPressed = buttons > 0 && pointerType !== 'touch';
  if (isDrag || !isPressed || Math.hypot(x - start.x, y - start.y) < DRAG_DISTANCE) return;
  isDrag = true;
  target?.dispatchEvent(new Event(MOUSE_DRAG, { bubbles: true }));
};

const end = (event: MouseEvent) => {
  // A click made by a key or a script belongs to no press of the mouse, so it can't end a drag.
  if (!isDrag || event.detail === 0) return;
  event.preventDefault();
  event.stopPropagation();
};

/** The browser would carry a link away, and take the press from a hand that trembles. Chosen words may be carried. */
const keepLink = (event: DragEvent) => event.target instanceof HTMLAnchorElement && event.preventDefault();

/** A mouse's press that becomes a drag presses nothing, anywhere in the page. */
export function pressNoDrags() {
  const options = { capture: true };
  window.addEventListener('pointerdown', begin, options);
  window.addEventListener('pointermove', follow, options);
  window.addEventListener('click', end, options);
  window.addEventListener('dragstart', keepLink, options);
}

/** For a press that only stops what rolls: it counts as a drag. */
export function pressNothing() {
  isDrag = true;
}
