import { Container, Sprite, Texture } from 'pixi.js';
import { tick } from '../clock';
import { Node, Root } from '../node';
import { stage } from '../stage';
import { type Bench, inARow, ratio } from './bench';

const COUNT = 1000;
const FRAMES = 10;
const FRAME = 1 / 60;
/** What is made first may lie better in memory, or worse: they take turns, and the middle one counts. */
const CROWDS = 9;

const limbs = () => [0, 8, 16].map((y) => new Sprite({ texture: Texture.WHITE, y, width: 4, height: 4 }));

class Walker extends Node {
  private way = 1;

  constructor(private readonly start: number) {
    super();
    this.addChild(...limbs());
    this.posX = start;
  }

  override update(dt: number) {
    this.posX += this.way * 60 * dt;
    if (Math.abs(this.posX - this.start) > 20) this.way = -this.way;
  }
}

/** The same without our layer. */
class BareWalker {
  readonly body = new Container({ children: limbs() });
  private way = 1;

  constructor(private readonly start: number) {
    this.body.x = start;
  }

  update(dt: number) {
    this.body.x += this.way * 60 * dt;
    if (Math.abs(this.body.x - this.start) > 20) this.way = -this.way;
  }
}

/** A thousand figures of three pictures that walk, against the same tree of the renderer's own nodes. */
export const nodes: Bench = {
  name: 'nodes',
  goal: { atMost: 1.1 },
  async run() {
    const results: number[] = [];
    for (let i = 0; i < CROWDS; i++) results.push(await compare(i % 2 === 0));
    return results.sort((a, b) => a - b)[Math.floor(CROWDS / 2)] ?? 0;
  },
};

const starts = Array.from({ length: COUNT }, (_, i) => (i % 100) * 7 - 350);

function makeCrowd() {
  const crowd = new Root();
  for (const start of starts) crowd.addChild(new Walker(start)).posY = start;
  return crowd;
}
const makeBare = () => starts.map((start) => new BareWalker(start));

async function compare(isOursFirst: boolean) {
  const early = isOursFirst ? undefined : makeBare();
  const crowd = makeCrowd();
  const bare = early ?? makeBare();
  const bareCrowd = new Container({ children: bare.map(({ body }) => body) });
  for (const { body } of bare) body.y = -body.x;
  bareCrowd.position.copyFrom(crowd.position);

  // Each is drawn alone, by the same renderer.
  const frames = (target: Container, step: () => void) =>
    inARow(FRAMES, () => {
      step();
      stage.renderer.render(target);
    });
  const walkBare = () => {
    for (const walker of bare) walker.update(FRAME);
  };
  const walk = () => tick(FRAME);
  const stageOf = (child: Container) => new Container({ children: [child] });
  for (let i = 0; i < 4; i++) globalThis.gc?.();
  const result = await ratio(frames(stageOf(crowd), walk), frames(stageOf(bareCrowd), walkBare), 40);
  crowd.destroy();
  bareCrowd.destroy({ children: true });
  return result;
}
