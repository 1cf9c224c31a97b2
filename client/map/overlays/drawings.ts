/** Woodwork that is drawn once and shared: fences round a land, scaffolds round a house. Places have y up. */
import { Graphics, GraphicsContext } from 'pixi.js';

type Point = readonly [x: number, y: number];

const WOOD = { light: '#D9A06B', dark: '#A9744E', shade: '#3B2B55' };
/** The rim of a cell's top, from the far corner clockwise. */
const RIM: readonly Point[] = [
  [0, 180],
  [224, 90],
  [224, -90],
  [0, -180],
  [-224, -90],
  [-224, 90],
];
const INSET = 0.87;
const POST = { high: 34, wide: 9, gap: 52 };

const between = ([x0, y0]: Point, [x1, y1]: Point, share: number): Point => [
  x0 + (x1 - x0) * share,
  y0 + (y1 - y0) * share,
];

function line(context: GraphicsContext, from: Point, to: Point, width: number, color: string, alpha = 1) {
  context.moveTo(from[0], -from[1]).lineTo(to[0], -to[1]).stroke({ width, color, alpha, cap: 'round' });
}

/** A fence along some sides: posts with two rails. */
function drawFence(corners: readonly Point[]): GraphicsContext {
  const context = new GraphicsContext();
  const rim = corners.map(([x, y]): Point => [x * INSET, y * INSET]);
  const posts = rim.slice(1).flatMap((corner, i) => {
    const from = rim[i] ?? corner;
    const count = Math.round(Math.hypot(corner[0] - from[0], corner[1] - from[1]) / POST.gap);
    const first = i === 0 ? 0 : 1;
    return Array.from({ length: count + 1 - first }, (_, k) => between(from, corner, (k + first) / count));
  });
  const up = ([x, y]: Point, by: number): Point => [x, y + by];
  for (const post of posts) line(context, post, [post[0] + 12, post[1] - 3], POST.wide, WOOD.shade, 0.18);
  for (const height of [11, 24]) {
    for (const [i, post] of posts.entries()) {
      const next = posts[i + 1];
      if (next) line(context, up(post, height), up(next, height), 5, height > 20 ? WOOD.light : WOOD.dark);
    }
  }
  for (const post of posts) {
    line(context, post, up(post, POST.high), POST.wide, WOOD.dark);
    line(context, up([post[0] - 1.5, post[1]], 4), up([post[0] - 1.5, post[1]], POST.high), 4, WOOD.light);
  }
  return context;
}

const [far, rightFar, rightNear, near, leftNear, leftFar] = RIM as [Point, Point, Point, Point, Point, Point];

/** Poles and planks before the two walls of a house that one sees. */
function drawScaffold(): GraphicsContext {
  const context = new GraphicsContext();
  const [left, front, right]: Point[] = [
    [-128, 6],
    [0, -62],
    [128, 6],
  ] as const;
  const high = 172;
  const sides = [
    [left, front, 0],
    [front, right, -1],
  ] as const;
  for (const [from, to, light] of sides) {
    if (!from || !to) continue;
    for (const floor of [56, 112]) {
      const [a, b]: Point[] = [
        [from[0], from[1] + floor],
        [to[0], to[1] + floor],
      ];
      if (a && b) line(context, a, b, 10, light ? WOOD.dark : WOOD.light);
    }
    line(context, [from[0], from[1] + 8], [between(from, to, 0.5)[0], between(from, to, 0.5)[1] + 54], 4, WOOD.dark);
    for (const share of [0, 0.5, 1]) {
      const [x, y] = between(from, to, share);
      line(context, [x, y], [x, y + high], 6, share === 1 && light ? WOOD.dark : WOOD.light);
    }
  }
  return context;
}

/** Trodden earth where something is built. */
function drawYard(): GraphicsContext {
  return new GraphicsContext()
    .ellipse(8, 8, 158, 92)
    .fill({ color: WOOD.shade, alpha: 0.1 })
    .ellipse(0, 2, 152, 88)
    .fill('#DDBE92')
    .ellipse(-14, -6, 118, 62)
    .fill({ color: '#E9CFA6', alpha: 0.8 });
}

const once = (draw: () => GraphicsContext) => {
  let drawn: GraphicsContext | undefined;
  return () => {
    drawn ??= draw();
    return drawn;
  };
};

export const drawings = {
  fencesBack: once(() => drawFence([leftNear, leftFar, far, rightFar, rightNear])),
  fencesFront: once(() => drawFence([leftNear, near, rightNear])),
  scaffold: once(drawScaffold),
  yard: once(drawYard),
};

/** Shows a drawing that others show too: it must forget this one when it goes. */
export class SharedDrawing extends Graphics {
  override destroy(options?: Parameters<Graphics['destroy']>[0]) {
    this.context.off('update', this.onViewUpdate, this);
    this.context.off('unload', this.unload, this);
    super.destroy(options);
  }
}
