// What is drawn frame by frame. Each takes a moment of its round, from 0 to 1.
import { rune } from './camp-icons';
import { paint, tone } from './colour';
import { piece, pill, poly, spikes, turned } from './shapes';
import { each, glow, move, oval, slab, stroke, times } from './svg';

/** Along a list of [moment, value], straight from one to the next. */
function along(time: number, ...keys: readonly (readonly [time: number, value: number])[]): number {
  const next = keys.findIndex(([at]) => at > time);
  const [t0, from] = keys[Math.max(0, next < 0 ? keys.length - 1 : next - 1)] ?? [0, 0];
  const [t1, to] = keys[next] ?? [t0 + 1, from];
  return from + ((to - from) * Math.max(0, time - t0)) / (t1 - t0);
}

/** Somebody wants something: a scroll unrolls, waits, trembles and rolls up again. */
export function request(time: number): string {
  const open = along(time, [0, 0.12], [0.2, 1.12], [0.27, 0.94], [0.33, 1], [0.86, 1], [1, 0.12]);
  const shake = along(time, [0.5, 0], [0.55, -11], [0.61, 11], [0.67, -8], [0.73, 6], [0.79, 0]);
  const half = 31 * open;
  const words = [-15, 0, 15].filter((y) => Math.abs(y) < half - 8);
  return turned(
    shake,
    slab(-27, -half, 54, half * 2, 4, '#FBE3B5') +
      slab(14, -half, 13, half * 2, 4, tone('#FBE3B5', -0.1)) +
      each(words, (y) => stroke(`M-16 ${y}H${y === 15 ? 2 : 14}`, '#CFA070', 5)) +
      (open > 0.8 ? move(14, 17, piece(spikes(8, 10, 7.5, 2), paint.red, 2)) : '') +
      piece(pill(-37, -half - 12, 74, 17, 8), '#F2C98A', 4) +
      piece(pill(-37, half - 5, 74, 17, 8), '#F2C98A', 4),
  );
}

/** The camp can grow: an arrow crouches, leaps and lands. */
export function upgrade(time: number): string {
  const height = along(time, [0.2, 0], [0.4, 30], [0.5, 34], [0.65, 0]);
  const size = along(time, [0, 1], [0.2, 0.72], [0.32, 1.22], [0.5, 1.04], [0.65, 0.78], [0.8, 1.07], [0.9, 1]);
  const arrow = poly(7, [0, -44], [40, 0], [17, 0], [17, 40], [-17, 40], [-17, 0], [-40, 0]);
  const wide = 1 + (1 - size) * 0.6;
  const gusts =
    height > 4 ? each([-26, 0, 26], (x) => stroke(`M${x} ${46 - height * 0.3}v${height * 0.42}`, '#FFF6D2', 6)) : '';
  return (
    gusts +
    `<g transform="translate(0 ${40 - height}) scale(${wide.toFixed(3)} ${size.toFixed(3)}) translate(0 -40)">${piece(arrow, paint.leaf, 6)}</g>`
  );
}

const MOTES = 7;
/** Over a ruin: a carved stone floats, and light rises around it, behind it and before it. */
export function floatingRune(time: number): string {
  const turn = 2 * Math.PI;
  const beat = Math.sin(time * turn);
  const mote = (isNear: boolean) =>
    times(MOTES, (i) => {
      const risen = (time + i / MOTES) % 1;
      const angle = risen * turn * 1.5 + i * 2.4;
      if (Math.sin(angle) > 0 !== isNear) return '';
      const size = (isNear ? 4.4 : 3.2) * Math.sin(risen * Math.PI);
      const [x, y] = [Math.cos(angle) * 36, 44 - risen * 96 + Math.sin(angle) * 7];
      return oval(x, y, size * 1.9, size * 1.9, '#FFE27A', 'opacity="0.35"') + oval(x, y, size, size, '#FFF6C9');
    });
  const shine = glow(0, 0, 54, [
    [0, '#FFE27A', 0.75 + 0.15 * beat],
    [0.5, '#FFE27A', 0.34],
    [1, '#FFE27A', 0],
  ]);
  return (
    oval(0, 0, 54, 54, shine) +
    mote(false) +
    move(0, 3 * beat, rune('sun'), `rotate(${(3 * Math.cos(time * turn)).toFixed(1)}) scale(.62)`) +
    mote(true)
  );
}
