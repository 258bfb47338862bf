/*
 * Paints a desk by a window, with rain over a skyline, a lamp, an open notebook and a mug. A host
 * is drawn before the desk top, which then covers whatever reaches below it; the lamp, mug and
 * notebook also shift, and a stack of books is added. The lamplight goes on after the desk so that
 * it falls on the wood, and before the notebook and mug, which lie over it. Pictures wider than
 * 100 also get shelves and a plant.
 */
import { swing } from '../Brush';
import { drawCharacter } from '../characters';
import { clear, darker, lighter, mix } from '../colour';
import { mug, pane, plant, skyline } from '../props';
import type { DrawScene } from '../scene';

const moods = [
  { wall: '#2f4a6f', sky: ['#243a63', '#5b7ba6', '#c3a6b0'], light: '#ffcf8a' },
  { wall: '#5a4a6b', sky: ['#32264f', '#7a5686', '#e89a8a'], light: '#ffd7a0' },
];

/** A desk at a rainy window. */
export const desk: DrawScene = (stage) => {
  const { brush, wide, middle, phase, random, take, host } = stage;
  const { wall, sky, light } = moods[take % moods.length]!;
  brush.slab(0, 0, wide, 100, brush.blend([0, 0], [wide, 100], [lighter(wall, 0.1), darker(wall, 0.3)]));
  // Leaves at least 6 on either side: at wide 69 half is 28.5, and from 100 on it stays 44.
  const half = Math.min(44, wide / 2 - 6);
  pane(stage, middle - half, 7, half * 2, 50, lighter(wall, 0.35), () => {
    brush.slab(middle - half, 7, half * 2, 50, brush.down(7, 57, ...sky));
    skyline(stage, middle - half - 4, middle + half, 60, 34, mix(sky[0]!, sky[1]!, 0.35), '#ffd98a');
    for (let drop = 0; drop < 60; drop++) {
      // whole gives 4 to 7 complete falls a loop, so each drop ends where it began; a fraction
      // would make it jump. The path from 2 to 62 starts above the pane and ends below it.
      const y = 2 + ((random() + phase * random.whole(4, 7)) % 1) * 60;
      brush.line(`M${middle - half + random() * half * 2} ${y}l-0.7 3.4`, 0.22, clear('#ffffff', 0.5));
    }
  });
  if (wide > 100) {
    for (const [x, y, colours] of [
      [middle - 78, 20, ['#e0457b', '#ffd166', '#4f9da6', '#f4f1ea', '#f28a4b']],
      [middle + 52, 16, ['#8ecae6', '#f7c59f', '#e56b6f', '#5f6caf', '#ffffff']],
    ] as const) {
      brush.slab(x, y + 15, 27, 1.6, '#c08a5e', 0.4);
      // What index % 3 adds to the top it takes from the height, so the books all stand on the
      // shelf at y + 15.
      colours.forEach((colour, index) =>
        brush.slab(x + 2 + index * 4.4, y + 2 + (index % 3) * 1.4, 3.8, 13 - (index % 3) * 1.4, colour, 0.4),
      );
    }
  }

  const top = 80;
  if (host) brush.at({ x: middle, y: 46, size: 0.98 }, () => drawCharacter(brush, host, phase));
  brush.slab(0, top, wide, 22, brush.down(top, 100, '#c98d60', '#83513f'));
  brush.slab(0, top, wide, 1.1, '#e6b081');

  const lamp = middle + (host ? 44 : 24);
  brush.glow(lamp - 8, 66, 46, light, 0.6);
  brush.line(`M${lamp} ${top + 3}L${lamp + 5} 62L${lamp - 6} 50`, 1.5, '#2b2440');
  brush.oval(lamp, top + 3, 6.4, 1.7, '#2b2440');
  brush.at({ x: lamp - 7, y: 51, turn: 0.35 }, () =>
    brush.path('M-8 6C-8 -4 8 -4 8 6Z', brush.down(-4, 6, '#f28a4b', '#c95f3a')),
  );
  brush.mixing('screen', () =>
    brush.shape(
      [lamp - 14, 54, lamp - 2, 58, lamp + 8, 96, lamp - 46, 96],
      brush.down(54, 96, clear(light, 0.5), clear(light, 0.05)),
    ),
  );

  brush.at({ x: middle - (host ? 2 : 4), y: 91 }, () => {
    brush.shape([-17, -6, -1, -4.4, -1, 6, -20, 4.4], '#fffaf0');
    brush.shape([-1, -4.4, 15, -6, 18, 4.4, -1, 6], '#f1e6d6');
    for (let line = 0; line < 5; line++) {
      brush.line(`M${-15.5 - line * 0.6} ${-3.6 + line * 1.6}L-3 ${-2.4 + line * 1.6}`, 0.35, clear('#5f6caf', 0.6));
      if (line < 2 + phase * 3)
        brush.line(`M1 ${-2.4 + line * 1.6}L${12 + line * 0.6} ${-3.6 + line * 1.6}`, 0.35, clear('#5f6caf', 0.6));
    }
    brush.at({ x: 9 + swing(phase, 8) * 2, y: -1 + swing(phase, 3), turn: 0.6 }, () =>
      brush.slab(-0.7, -13, 1.4, 13, brush.down(-13, 0, '#e0457b', '#ffd166'), 0.6),
    );
  });
  mug(brush, middle - (host ? 40 : 26), 92, 14, '#f4f1ea', phase);
  const books = middle - (host ? 60 : 22);
  // Each book starts 1 further right and is 2 narrower, so the stack stays centred. Steps of 4.4
  // leave 0.2 between books 4.2 high.
  if (host)
    ['#e56b6f', '#4f9da6', '#ffd166'].forEach((colour, index) =>
      brush.slab(books - 11 + index, top - 1 - index * 4.4, 21 - index * 2, 4.2, colour, 0.6),
    );
  if (wide > 100) plant(brush, middle + 70, 92, 28, '#5fa883', '#f4f1ea');
};
