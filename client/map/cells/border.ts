/** The border of a member's land, side by side. */
import { GraphicsContext } from 'pixi.js';
import { CELL_DIRS, CellDir } from '../../../rules/hex';
import type { CampaignCellModel } from '../../campaign/CampaignCellModel';
import { CampaignConst } from '../../campaign/CampaignConst';
import type { CampaignModel } from '../../campaign/CampaignModel';
import { CellDirFlag } from '../../campaign/cellShape';
import { SharedDrawing } from '../overlays/drawings';
import type { CellLayers } from './CellLayers';

/** Clockwise from the upper right, each from end to end, a little within the cell. */
const SIDES = [
  [CellDirFlag.TOP, 0, 172, 215, 86],
  [CellDirFlag.RIGHT, 215, 86, 215, -86],
  [CellDirFlag.DOWN, 215, -86, 0, -172],
  [CellDirFlag.LEFT_DOWN, 0, -172, -215, -86],
  [CellDirFlag.LEFT, -215, -86, -215, 86],
  [CellDirFlag.LEFT_TOP, -215, 86, 0, 172],
] as const;

const GAP = CampaignConst.LAYER_GAP;

/** Around one cell. */
export class CellBorder {
  private readonly flat: SharedDrawing;
  private readonly raised: SharedDrawing[] = [];

  constructor(
    private readonly campaign: CampaignModel,
    private readonly cell: CampaignCellModel,
    private readonly layers: CellLayers,
  ) {
    this.flat = layers.lay(new SharedDrawing(borderOf(0, 0)), GAP);
    this.flat.label = `border_${cell.id}`;
  }

  /** `flags`: the sides that are drawn. */
  show(flags: number, color = 0) {
    this.flat.visible = flags > 0;
    this.flat.context = borderOf(flags, color);
    for (const one of this.raised.splice(0)) one.destroy();
    for (const dir of [CellDir.LEFT_DOWN, CellDir.DOWN]) this.raise(dir, flags & CellDirFlag.getFlag(dir), color);
  }

  /** Higher land before this one covers the side between them. There the border runs along its edge. */
  private raise(dir: CellDir, side: number, color: number) {
    if (!side) return;
    const other = this.campaign.getSurroundCell(this.cell.id)[CELL_DIRS.indexOf(dir)] ?? '';
    const rise = (this.campaign.getCellModel(other)?.height ?? 0) - this.cell.height;
    if (rise > 0) this.raised.push(this.layers.layBefore(new SharedDrawing(borderOf(side, color)), GAP * (rise + 1)));
  }
}

const drawn = new Map<string, GraphicsContext>();

/** Equal borders share one drawing. */
function borderOf(flags: number, color: number): GraphicsContext {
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
    for (const [side, x, y, toX, toY] of SIDES) {
      if (!(flags & side)) continue;
      context.moveTo(x, -y).lineTo(toX, -toY).stroke({ width, color: tint, cap: 'round' });
    }
  }
  return context;
}
