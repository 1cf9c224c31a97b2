import { Graphics } from 'pixi.js';
import { getGridPosition, parseMapCellId } from '../../rules/hex';
import type { CampaignCellModel } from '../campaign/CampaignCellModel';
import { CampaignConst } from '../campaign/CampaignConst';
import { Box, type BoxStyle, type Piece } from '../engine/box';
import { Node } from '../engine/node';
import { FreePicture } from '../engine/picture';
import { ResPath } from '../toolkit/ResPath';

const ROUND = 24;
const SEA = '#46B3DD';
/** Cells whose middle lies farther outside the window are not drawn. */
const REACH = 260;

/** A piece of land in a window, still and seen from above. */
export class LandWindow extends Box {
  private readonly land = new Node('land');
  private readonly sea = new Graphics();
  private readonly pane = new Graphics();

  constructor({ zoom, ...style }: BoxStyle & { zoom: number }, ...pieces: (Piece | Piece[])[]) {
    super(style);
    this.land.uniformScale = zoom;
    this.land.mask = this.pane;
    this.addChild(this.sea, this.land, this.pane);
    this.add(...pieces);
  }

  /** `middle`: the cell in the middle of the window. */
  showLand(cells: readonly CampaignCellModel[], radius: number, middle: string) {
    this.draw = () => this.drawLand(cells, radius, middle);
    this.draw();
  }
  private draw = () => {};

  private drawLand(cells: readonly CampaignCellModel[], radius: number, middle: string) {
    const { land, boxWidth, boxHeight } = this;
    if (!boxWidth) return;
    for (const old of land.children.slice()) old.destroy();
    const placeOf = (id: string) => {
      const [row, column] = parseMapCellId(id);
      return getGridPosition(row, column, radius);
    };
    const centre = placeOf(middle);
    const zoom = land.uniformScale;
    const reach = { x: boxWidth / 2 / zoom + REACH, y: boxHeight / 2 / zoom + REACH };
    const seen = cells
      .map((cell) => ({ cell, place: placeOf(cell.id) }))
      .filter(({ place: { x, y } }) => Math.abs(x - centre.x) < reach.x && Math.abs(y - centre.y) < reach.y)
      .sort((a, b) => b.place.y - a.place.y);
    land.posX = -centre.x * zoom;
    land.posY = -centre.y * zoom;
    for (const { cell, place } of seen) this.addCell(cell, place);
  }

  protected override onResize(width: number, height: number) {
    for (const [shape, colour] of [
      [this.sea, SEA],
      [this.pane, '#ffffff'],
    ] as const) {
      shape
        .clear()
        .roundRect(-width / 2, -height / 2, width, height, ROUND)
        .fill(colour);
    }
    this.draw();
  }

  private addCell({ ground, content, contentResPath, height }: CampaignCellModel, { x, y }: { x: number; y: number }) {
    const lift = height * CampaignConst.LAYER_GAP;
    if (ground) this.addPicture(ResPath.TexTerrain + ground, x, y + lift);
    if (content) this.addPicture(contentResPath + content, x, y + lift + CampaignConst.LAYER_GAP);
  }
  private addPicture(path: string, posX: number, posY: number) {
    Object.assign(this.land.addChild(new FreePicture(path)), { posX, posY });
  }
}
