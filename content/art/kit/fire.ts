// A fire that burns on: the same drawing at any moment of its round.
import { paint, tone } from './colour';
import { piece, pill, turned } from './shapes';
import { each, fill, oval, times } from './svg';

/** Each tongue: where it stands, how wide and high it is, and when in the round it is at its highest. */
const tongues = [
  [-19, 15, 62, 0.62],
  [20, 14, 70, 0.3],
  [0, 23, 104, 0],
] as const;
const layers = [
  [1, '#FF8A3C'],
  [0.72, '#FFB03F'],
  [0.44, '#FFE27A'],
] as const;
const wave = (at: number) => Math.sin(at * 2 * Math.PI);

function tongue(x: number, width: number, height: number, lean: number): string {
  const tip = `${x + lean} ${-height}`;
  const hip = -width * 0.55;
  return (
    `M${x - width} ${hip}C${x - width} ${-height * 0.44} ${x + lean * 0.2 - width * 0.3} ${-height * 0.6} ${tip}` +
    `C${x + lean * 0.7 + width * 0.45} ${-height * 0.62} ${x + width} ${-height * 0.42} ${x + width} ${hip}` +
    `Q${x + width} 7 ${x} 7Q${x - width} 7 ${x - width} ${hip}Z`
  );
}

/** `time` runs from 0 to 1 and then begins anew. The fire stands on (0, 0) and is about 110 high. */
export function fire(time: number): string {
  const burning = (size: number, colour: string) =>
    each(tongues, ([x, width, height, begin]) => {
      const high = height * (1 + 0.13 * wave(time + begin) + 0.05 * wave(2 * time + begin));
      const lean = width * 0.55 * wave(time * 2 + begin * 1.7);
      const outline = tongue(x * (0.5 + size / 2), width * size, high * size ** 1.25, lean * size);
      return fill(outline, colour, `stroke="${colour}" stroke-width="5" stroke-linejoin="round"`); // no sharp tips
    });
  const loose = times(3, (i) => {
    const risen = (time + i / 3) % 1;
    const size = 6.5 * (1 - risen);
    return oval((i - 1) * 17 + 7 * wave(risen + i / 3), -62 - 62 * risen, size, size * 1.25, i ? '#FFB03F' : '#FFD765');
  });
  return loose + each(layers, ([size, colour]) => burning(size, colour));
}

/** Three logs, to lie below a fire. */
export const logs = () =>
  each([-16, 16], (degrees) => turned(degrees, piece(pill(-44, 2, 88, 17, 8), tone(paint.wood, degrees / 200), 4))) +
  piece('M-13 -1Q0 -7 13 -1Q17 10 13 20Q0 26 -13 20Q-17 10 -13 -1Z', '#E8BC85', 3) +
  oval(0, 10, 6, 6.5, '#B9794A', 'fill-opacity="0.6"');
