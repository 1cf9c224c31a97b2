/*
 * Draws a plot as a floating island, alone or beside its later state. A stage holds two islands
 * and scales them to its box; the land version fills them from a cell, with animals drawn by a
 * view of their own on the first island. show() can be called again for another plot, and clear()
 * takes the animals away.
 */
import type { CampaignCellModel } from '../../campaign/CampaignCellModel';
import { CampaignConst } from '../../campaign/CampaignConst';
import { Box, type BoxStyle, type Piece } from '../../engine/box';
import { Node } from '../../engine/node';
import { FreePicture, picture } from '../../engine/picture';
import { sign } from '../../framework/look/signs';
import { AnimalCellView } from '../../map/actors/AnimalCellView';
import { ResPath } from '../../toolkit/ResPath';

/** A piece of the map in the air, with whatever stands on it. */
export class Island extends Node {
  private readonly land = new FreePicture();
  private readonly content = new FreePicture();

  constructor() {
    super('island');
    const shadow = picture('ui/shadow', { width: 400, height: 120 });
    shadow.posY = -190;
    this.land.posY = -CampaignConst.LAYER_GAP;
    this.addChild(shadow, this.land, this.content);
  }

  /** Paths of pictures. */
  show(land: string, content = '') {
    this.land.path = land;
    this.content.path = content;
  }
}

/** Two islands with an arrow between them: as it is and as it will be. */
export class ChangeStage extends Box {
  readonly before = new Island();
  readonly after = new Island();
  private readonly arrow = sign('arrow', 84, { top: '36%', alignSelf: 'center' });

  constructor(style: BoxStyle = {}, ...pieces: Piece[]) {
    super({ height: 320, flexShrink: 1, minHeight: 200, back: 'ui/flat-22', backTint: '#C4E7F1', ...style });
    this.addChild(this.before, this.after, this.arrow);
    this.add(...pieces);
  }

  /** What will look as before is shown once. */
  set isSame(isSame: boolean) {
    this.after.visible = !isSame;
    this.arrow.visible = !isSame;
    // The box keeps its size here, so the layout is worked out again by hand; a single island then
    // moves to the middle.
    this.onResize(this.boxWidth, this.boxHeight);
  }

  protected override onResize(width: number, height: number) {
    const islands = [this.before, this.after].filter(({ visible }) => visible);
    // In a box of 1000 by 320 two islands get min(1, 0.70) = 0.70 and stand at -250 and 250; a
    // single one gets min(2, 0.73) = 0.73 and stands at 0.
    const size = Math.min(width / 500 / islands.length, height / (islands.length > 1 ? 460 : 440));
    for (const [i, island] of islands.entries()) {
      island.uniformScale = size;
      island.posX = (i - (islands.length - 1) / 2) * width * 0.5;
      island.posY = height * 0.02;
    }
  }
}

/** A plot before and after it is cleared. */
export class LandChange extends ChangeStage {
  private readonly animals = new AnimalCellView();

  constructor(...pieces: Piece[]) {
    super({}, ...pieces);
    this.before.addChild(this.animals);
  }

  show({ ground, content, contentResPath, isAnimalCell, cellConfig }: CampaignCellModel) {
    const land = ground ? ResPath.TexTerrain + ground : '';
    // An animal cell gets no content picture, as the animals take its place.
    this.before.show(land, content && !isAnimalCell ? contentResPath + content : '');
    this.after.show(land);
    // Cleared first, so that animals of the plot shown before do not stay when this one has none.
    this.animals.clear();
    if (isAnimalCell && cellConfig) this.animals.updateContent(cellConfig);
  }

  clear() {
    this.animals.clear();
  }
}
