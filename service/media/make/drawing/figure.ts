/*
 * Paints a whole body from a set of joints, back to front: far arm, legs, trunk, neck, near arm,
 * head. The hips are fixed at the origin, and the neck in the pose moves trunk, shoulders and head
 * together.
 */
import type { Brush, Point } from './Brush';
import { drawHead } from './characters';
import type { Character } from './characters';
import { darker, lighter } from './colour';

/** Where the joints are. 0, 0 lies between the hips; a standing figure is about 60 high. */
export type Pose = {
  neck: Point;
  /**
   * The first arm is in front of the body, later ones behind it.
   */
  arms: readonly [elbow: Point, hand: Point][];
  legs: readonly [knee: Point, foot: Point][];
  /** How far the head leans. */
  lean?: number;
};

/** A whole person (or fox) in motion. */
export function drawFigure(brush: Brush, character: Character, pose: Pose, phase = 0) {
  const [, main, accent] = character.colours;
  const bare = character.skin ?? (character.face === 'person' ? '#f2c29b' : lighter(main, 0.35));
  // The joint is a control point, not a point on the line. With the joint at 10, 0 and the end at
  // 10, 10 the bend finishes at 10, 5 and runs on straight.
  const limb = ([sx, sy]: Point, [[mx, my], [ex, ey]]: readonly [Point, Point], width: number, colour: string) =>
    brush.line(`M${sx} ${sy}Q${mx} ${my} ${(mx + ex) / 2} ${(my + ey) / 2}L${ex} ${ey}`, width, colour);
  const [x, y] = pose.neck;

  pose.arms.slice(1).forEach((arm) => limb([x + 3, y + 4], arm, 3.6, darker(bare, 0.16)));
  pose.legs.forEach((leg, index) => {
    limb([index ? 2 : -2, 0], leg, 5.4, index ? darker(accent, 0.22) : accent);
    const [fx, fy] = leg[1];
    // The shoe points away from the knee; a foot straight below it points left.
    brush.oval(fx + (fx > leg[0][0] ? 1.6 : -1.6), fy + 1, 3.6, 1.9, lighter(main, 0.7));
  });
  brush.path(
    `M${x - 6} ${y + 3}Q${x} ${y - 1} ${x + 6} ${y + 3}L5.4 1Q0 4 -5.4 1Z`,
    brush.blend([x - 6, 0], [x + 6, 0], [lighter(main, 0.15), darker(main, 0.18)]),
  );
  brush.line(`M${x} ${y + 2}L${x} ${y - 2}`, 3.6, darker(bare, 0.1));
  pose.arms.slice(0, 1).forEach((arm) => limb([x - 4, y + 4], arm, 3.6, bare));
  brush.at({ x, y: y - 7.6, size: 0.4, turn: pose.lean ?? 0 }, () => drawHead(brush, character, phase));
}
