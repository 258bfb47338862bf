import { clear } from './colour';

export type Paint = string | CanvasGradient;
export type Point = readonly [x: number, y: number];

const TURN = Math.PI * 2;

/** Swings between -1 and 1, `times` whole times in a loop. */
export const swing = (phase: number, times = 1, offset = 0) => Math.sin((phase * times + offset) * TURN);

/** The few shapes that all pictures are made of. */
export class Brush {
  constructor(readonly pen: CanvasRenderingContext2D) {}

  disc(x: number, y: number, radius: number, paint: Paint) {
    this.oval(x, y, radius, radius, paint);
  }

  oval(x: number, y: number, across: number, up: number, paint: Paint, turn = 0) {
    this.pen.beginPath();
    this.pen.ellipse(x, y, Math.abs(across), Math.abs(up), turn, 0, TURN);
    this.fill(paint);
  }

  /** A rectangle, with round corners on request. */
  slab(x: number, y: number, width: number, height: number, paint: Paint, corner: number | number[] = 0) {
    this.pen.beginPath();
    this.pen.roundRect(x, y, width, height, corner);
    this.fill(paint);
  }

  /** A straight-edged figure; `corners` holds x and y in turn. */
  shape(corners: readonly number[], paint: Paint) {
    this.pen.beginPath();
    for (let index = 0; index < corners.length; index += 2) this.pen.lineTo(corners[index]!, corners[index + 1]!);
    this.pen.closePath();
    this.fill(paint);
  }

  /** A filled path in SVG notation. */
  path(outline: string, paint: Paint) {
    this.pen.fillStyle = paint;
    this.pen.fill(new Path2D(outline));
  }

  /** A drawn line in SVG notation. */
  line(outline: string, width: number, paint: Paint) {
    this.pen.strokeStyle = paint;
    this.pen.lineWidth = width;
    this.pen.lineCap = 'round';
    this.pen.lineJoin = 'round';
    this.pen.stroke(new Path2D(outline));
  }

  /** A soft round light. */
  glow(x: number, y: number, radius: number, colour: string, strength = 1) {
    const light = this.pen.createRadialGradient(x, y, 0, x, y, radius);
    light.addColorStop(0, clear(colour, strength));
    light.addColorStop(0.35, clear(colour, strength * 0.42));
    light.addColorStop(0.7, clear(colour, strength * 0.1));
    light.addColorStop(1, clear(colour, 0));
    this.slab(x - radius, y - radius, radius * 2, radius * 2, light);
  }

  /** Evenly spaced colours from one point to another. */
  blend(from: Point, to: Point, colours: readonly string[]): CanvasGradient {
    const gradient = this.pen.createLinearGradient(...from, ...to);
    colours.forEach((colour, index) => gradient.addColorStop(index / Math.max(1, colours.length - 1), colour));
    return gradient;
  }

  /** Colours from top to bottom. */
  down(top: number, bottom: number, ...colours: string[]): CanvasGradient {
    return this.blend([0, top], [0, bottom], colours);
  }

  /** Draws in a place of its own: moved, then turned, then enlarged. */
  at({ x = 0, y = 0, size = 1, turn = 0, flip = false }: Place, draw: () => void) {
    this.pen.save();
    this.pen.translate(x, y);
    this.pen.rotate(turn);
    this.pen.scale(flip ? -size : size, size);
    draw();
    this.pen.restore();
  }

  /** Draws only inside an outline. */
  within(outline: string | Path2D, draw: () => void) {
    this.pen.save();
    this.pen.clip(typeof outline === 'string' ? new Path2D(outline) : outline);
    draw();
    this.pen.restore();
  }

  /** Draws with another way of mixing colours, such as `screen` for light and `multiply` for shade. */
  mixing(mode: GlobalCompositeOperation, draw: () => void, opacity = 1) {
    this.pen.save();
    this.pen.globalCompositeOperation = mode;
    this.pen.globalAlpha = opacity;
    draw();
    this.pen.restore();
  }

  private fill(paint: Paint) {
    this.pen.fillStyle = paint;
    this.pen.fill();
  }
}

type Place = { x?: number; y?: number; size?: number; turn?: number; flip?: boolean };

/** An ellipse with fuller sides, as an outline. */
export function pebble(x: number, y: number, across: number, up: number, fullness = 0.68): string {
  const [kx, ky] = [across * fullness, up * fullness];
  return (
    `M${x - across} ${y}C${x - across} ${y - ky} ${x - kx} ${y - up} ${x} ${y - up}` +
    `S${x + across} ${y - ky} ${x + across} ${y}S${x + kx} ${y + up} ${x} ${y + up}S${x - across} ${y + ky} ${x - across} ${y}Z`
  );
}

/** An ellipse as an outline. */
export const ring = (x: number, y: number, across: number, up = across) =>
  `M${x - across} ${y}a${across} ${up} 0 1 0 ${across * 2} 0a${across} ${up} 0 1 0 ${-across * 2} 0`;
