import { stage } from '../stage';

/** Something measured in a browser, and how good it has to be. */
export interface Bench {
  name: string;
  goal: { atMost: number };
  run(): Promise<number>;
}

/** A busy machine only ever makes a round longer: the short ones tell what it costs. */
const shortOf = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 20)] ?? 0;

/** Waits until all that was drawn is done: the next round would else pay for it. */
function calm() {
  const gl = stage.renderer.canvas.getContext('webgl2');
  gl?.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
}

function millisecondsOf(run: () => void) {
  calm();
  const start = performance.now();
  run();
  return performance.now() - start;
}

/** Several frames as one: what happens only now and then has its share in each. */
export const inARow = (frames: number, run: () => void) => () => {
  for (let i = 0; i < frames; i++) run();
};

/** How much longer ours takes than the other, as the script sees it. Both run in turn. */
export async function ratio(ours: () => void, other: () => void, rounds: number) {
  const { renderer } = stage;
  renderer.resize(8, 8, renderer.resolution); // what the graphics chip paints is not the question
  const times = { ours: [] as number[], other: [] as number[] };
  for (let i = 0; i < rounds; i++) {
    times.ours.push(millisecondsOf(ours));
    times.other.push(millisecondsOf(other));
    if (i % 10 === 0) await new Promise((resolve) => setTimeout(resolve));
  }
  dispatchEvent(new Event('resize'));
  return shortOf(times.ours) / shortOf(times.other);
}
