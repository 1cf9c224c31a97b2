/** The border of a member's land, side by side. */
import { GraphicsContext } from 'pixi.js';
import { CampaignConst } from '../../campaign/CampaignConst';
import { CellDirFlag } from '../../campaign/cellShape';

/** Its corners, from the far one clockwise, a little within the cell. */
const CORNERS = [
  [0, 172],
  [215, 86],
  [215, -86],
  [0, -172],
  [-215, -86],
  [-215, 86],
] as const;
const SIDES = [
  CellDirFlag.TOP,
  CellDirFlag.RIGHT,
  CellDirFlag.DOWN,
  CellDirFlag.LEFT_DOWN,
  CellDirFlag.LEFT,
  CellDirFlag.LEFT_TOP,
];

const drawn = new Map<string, GraphicsContext>();

/** `flags`: the sides that are drawn. Equal borders share one drawing. */
export function borderOf(flags: number, color: number): GraphicsContext {
  const key = `${flags}/${color}`;
  const context = drawn.get(key) ?? draw(flags, color);
  drawn.set(key, context);
  return context;
}

function draw(flags: number, color: number) {
  const context = new GraphicsContext();
  const inner = CampaignConst.MEMBER_COLORS[color] ?? '#ffffff';
  const outer = CampaignConst.MEMBER_OUTLINE_COLORS[color] ?? '#797979';
  for (const [width, tint] of [
    [17, outer],
    [8, inner],
  ] as const) {
    for (const [i, flag] of SIDES.entries()) {
      const [from, to] = [CORNERS[i], CORNERS[(i + 1) % CORNERS.length]];
      if (!(flags & flag) || !from || !to) continue;
      context.moveTo(from[0], -from[1]).lineTo(to[0], -to[1]);
      context.stroke({ width, color: tint, cap: 'round' });
    }
  }
  return context;
}
