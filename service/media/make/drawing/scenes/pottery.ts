/*
 * Paints a workshop from back to front: wall, shelves of finished pots, host, then the wheel with
 * wet clay and a pair of hands on top. One helper draws the finished pots, both on the shelves and
 * on the floor of wide pictures. The clay is computed point by point instead, so that it can
 * change shape with phase. Its rise value also moves the hands, which keeps them level with the
 * growing wall.
 */
import type { Brush } from '../Brush';
import { ring, swing } from '../Brush';
import { drawCharacter } from '../characters';
import { clear, darker, lighter } from '../colour';
import { plant } from '../props';
import type { DrawScene } from '../scene';

const glazes = ['#457b9d', '#d97b54', '#f1e3cf', '#5f9a7c', '#8a5a7d', '#2f5d73'] as const;

/**
 * Each outline stands on y = 0 and extends into negative y, so a caller passes the height of the
 * shelf or floor as y.
 */
const vessels = [
  'M-5 0C-9 -4 -8 -10 -3 -13V-17H3V-13C8 -10 9 -4 5 0Z',
  'M-4 0C-8 -3 -9 -8 -8 -11H8C9 -8 8 -3 4 0Z',
  'M-5 0L-6 -14H6L5 0Z',
  'M-3.6 0C-7 -6 -6 -12 -2 -16C-1.6 -18 -2 -20 -3 -22H3C2 -20 1.6 -18 2 -16C6 -12 7 -6 3.6 0Z',
] as const;

function vessel(brush: Brush, x: number, y: number, shape: number, glaze: string, size = 1) {
  brush.at({ x, y, size }, () => {
    const outline = vessels[shape % vessels.length]!;
    brush.path(outline, brush.blend([-8, 0], [8, 0], [lighter(glaze, 0.3), glaze, darker(glaze, 0.35)]));
    // The two highlight bands are wider than any pot, so the outline has to clip them.
    brush.within(outline, () => {
      brush.slab(-12, -8, 24, 1.4, clear('#ffffff', 0.45));
      brush.slab(-12, -5.4, 24, 0.6, clear('#ffffff', 0.35));
    });
  });
}

/** A potter's wheel at work. */
export const pottery: DrawScene = (stage) => {
  const { brush, wide, middle, phase, take, host } = stage;
  const wall = ['#e9cfae', '#b9cbd0', '#dcb5a0'][take % 3]!;
  brush.slab(0, 0, wide, 100, brush.blend([0, 0], [wide, 90], [lighter(wall, 0.4), wall, darker(wall, 0.22)]));
  brush.mixing('screen', () =>
    brush.shape([0, 0, wide * 0.3, 0, wide * 0.75, 100, wide * 0.25, 100], clear('#fff3d4', 0.35)),
  );
  for (const [row, y] of [24, 48].entries()) {
    brush.slab(0, y, wide, 2.2, '#a66f48');
    brush.slab(0, y + 2.2, wide, 1.4, clear('#5a3328', 0.25));
    for (let index = 0; index * 19 < wide; index++) {
      // The lower row starts 7 further right so that its pots do not line up with those above.
      const x = 10 + index * 19 + row * 7;
      // Leaves a gap in the lower shelf where the host's head and body will be drawn.
      if (host && row === 1 && Math.abs(x - middle) < 28) continue;
      // Stepping the glaze by two through six colours uses three per shelf, and adding row gives
      // the other shelf the remaining three. At take 0 the upper shelf gets entries 0, 2 and 4,
      // the lower one 1, 3 and 5.
      vessel(brush, x, y, index + row * 2 + take, glazes[(index * 2 + row + take) % glazes.length]!, 0.95);
    }
  }
  if (host) brush.at({ x: middle, y: 49, size: 0.96 }, () => drawCharacter(brush, host, phase));

  const clay = ['#b8714d', '#c98a63', '#a8806a'][take % 3]!;
  brush.slab(0, 92, wide, 10, '#7a4b3c');
  brush.path(
    `M${middle - 34} 101L${middle - 30} 88H${middle + 30}L${middle + 34} 101Z`,
    brush.down(88, 100, '#6d5a63', '#3a2c3c'),
  );
  brush.oval(middle, 88, 30, 5.2, '#8b7a85');
  brush.oval(middle, 87, 28, 4.6, '#b5a6ae');
  brush.pen.setLineDash([9, 5]);
  // A dash and its gap measure 14, and a full phase moves the pattern by 224, exactly 16 repeats.
  // The ring therefore looks the same at phase 0 and 1; other factors need to keep that multiple.
  brush.pen.lineDashOffset = -phase * 28 * 8;
  brush.line(ring(middle, 87, 22, 3.4), 0.7, clear('#5a3328', 0.5));
  // Dash settings persist on the pen, so without this reset the grooves and arms below could come
  // out dashed.
  brush.pen.setLineDash([]);
  const [rise, wobble] = [swing(phase) * 1.2, swing(phase, 8) * 0.35];
  const height = 25 + rise;
  // Half the clay's width at a given fraction of its height. Leaving wobble aside, it is 10.5 at
  // the foot, about 14.9 halfway and 10.7 at the rim, which gives the belly.
  const side = (part: number) => 10.5 + Math.sin(part * 3.1) * 4.4 + wobble * part;
  let [left, right] = ['', ''];
  // Builds eleven points a side. The left wall is appended from foot to rim and the right wall is
  // prepended, so it reads from rim to foot and the joined path does not cross itself. The limit
  // just above 1 allows for rounding in the repeated 0.1 steps.
  for (let part = 0; part <= 1.001; part += 0.1) {
    left += `${part ? 'L' : 'M'}${middle - side(part)} ${87 - part * height}`;
    right = `L${middle + side(part) + wobble} ${87 - part * height}${right}`;
  }
  brush.path(
    `${left}${right}Z`,
    brush.blend([middle - 15, 0], [middle + 15, 0], [lighter(clay, 0.32), clay, darker(clay, 0.35)]),
  );
  for (let groove = 1; groove < 7; groove++)
    brush.line(
      `M${middle - side(groove / 7) + 1} ${87 - (groove / 7) * height}q${side(groove / 7)} 2.4 ${side(groove / 7) * 2 - 2} 0`,
      0.45,
      clear(darker(clay, 0.5), 0.35),
    );
  brush.oval(middle, 87 - height, side(1), 2.5, darker(clay, 0.4));
  brush.oval(middle, 87 - height + 0.6, side(1) - 1.4, 1.7, darker(clay, 0.6));

  // A person, or an empty seat, uses a skin tone with a fallback; an animal host gets hands in a
  // lighter shade of its second colour.
  const skin = host?.face === 'person' || !host ? (host?.skin ?? '#e8b48f') : lighter(host.colours[1], 0.3);
  // One arm is described once and drawn twice, the second time with flip set and slightly darker
  // shades.
  for (const flip of [false, true]) {
    brush.at({ x: middle, y: 78 + rise, flip }, () => {
      brush.line('M-46 16Q-34 6 -20 1', 9, darker(skin, flip ? 0.12 : 0.04));
      brush.path('M-24 -4C-17 -8 -13 -6 -12.4 -1C-12 4 -15 7 -22 7Z', flip ? darker(skin, 0.08) : skin);
      for (const y of [-4, -1.4, 1.2, 3.8])
        brush.line(`M-18 ${y}L-12.8 ${y + 0.8}`, 2.3, flip ? darker(skin, 0.06) : lighter(skin, 0.06));
    });
  }
  if (wide > 100) {
    plant(brush, middle + 74, 96, 30, '#5f9a7c', '#e8dccb');
    vessel(brush, middle - 72, 95, 2, glazes[take % glazes.length]!, 1.25);
  }
};
