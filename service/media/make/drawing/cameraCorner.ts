/*
 * Paints a small framed room over the finished scene and sets the host's head and shoulders in it.
 * Shadow, rim, wall, lights and host go down in that order, as later strokes cover earlier ones.
 */
import { drawCharacter } from './characters';
import type { Character } from './characters';
import { clear, darker, lighter, lightness, mix } from './colour';
import type { Stage } from './scene';

/** The streamer's own picture in the lower left corner of a game. */
export function drawCameraCorner({ brush, phase }: Stage, host: Character) {
  const [ground, main, accent] = host.colours;
  const [x, y, width, height] = [4, 62, 42, 34];
  // A dark accent would not pass for lamp light, so it goes 40% of the way to white: #000000
  // becomes #666666.
  const light = lightness(accent) > 0.4 ? accent : lighter(accent, 0.4);
  brush.slab(x + 0.6, y + 1.2, width, height, clear('#000000', 0.35), 5);
  // The rim is what sticks out, 0.9 on each side, once the wall covers the rest.
  brush.slab(x - 0.9, y - 0.9, width + 1.8, height + 1.8, lighter(light, 0.35), 5.6);
  const frame = new Path2D();
  frame.roundRect(x, y, width, height, 4.8);
  brush.within(frame, () => {
    const wall = mix(darker(ground, 0.35), main, 0.18);
    brush.slab(x, y, width, height, brush.down(y, y + height, lighter(wall, 0.12), darker(wall, 0.35)));
    brush.glow(x + 5, y + 5, 24, light, 0.75);
    brush.glow(x + width - 3, y + 8, 22, lighter(main, 0.2), 0.6);
    brush.slab(x + 30, y + 6, 9, 1, clear('#ffffff', 0.25));
    brush.slab(x + 31, y + 2.4, 1.6, 3.6, clear(light, 0.8), 0.3);
    brush.slab(x + 33.2, y + 3, 1.4, 3, clear('#ffffff', 0.5), 0.3);
    // At size 0.56 the shoulders end about 47 below y, past the height of 34, so the frame has to
    // cut them off.
    brush.at({ x: x + width / 2, y: y + 18.4, size: 0.56 }, () => drawCharacter(brush, host, phase));
  });
}
