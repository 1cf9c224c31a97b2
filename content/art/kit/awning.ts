// Striped cloth over stalls and doors.
import { paint, tone } from './colour';
import { fill, n, slab, times } from './svg';
import { face, onPlane, type Place, type View } from './view';

interface Cloth {
  x: number;
  y: number;
  w: number;
  d: number;
  /** How high the low edge hangs, and how much higher the other. */
  z: number;
  rise?: number;
}

/** The low edge hangs towards the lit side. */
export function awning(v: View, { x, y, w, d, z, rise = 22 }: Cloth, colour: string): string {
  const from: Place = [x + w / 2, y + d / 2, z - 40];
  const fall = Math.hypot(d, rise);
  const count = Math.max(3, Math.round(w / 17)) | 1;
  const width = w / count;
  const strips = (art: (at: number, colour: string) => string) =>
    times(count, (i) => art(i * width, i % 2 ? paint.cream : colour));
  const side: Place[] = [
    [x + w, y, z + rise],
    [x + w, y + d, z],
    [x + w, y + d, z - 6],
    [x + w, y, z - 6],
  ];
  const top = strips((at, c) => slab(at - 0.4, 0, width + 0.8, fall, 0, tone(c, 0.08)));
  const hem = strips((at, c) =>
    fill(`M${n(at)} -1H${n(at + width)}V6Q${n(at + width / 2)} 18 ${n(at)} 6Z`, tone(c, -0.1)),
  );
  return (
    face(v, side, tone(colour, -0.1), { from }) +
    onPlane(v, [x, y, z + rise], [1, 0, 0], [0, d / fall, -rise / fall], top) +
    onPlane(v, [x, y + d, z], [1, 0, 0], [0, 0, -1], hem)
  );
}
