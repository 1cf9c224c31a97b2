import type { Row } from '../../../content/tables/read';
import { Box, type BoxStyle, type Piece } from '../../engine/box';
import { Node } from '../../engine/node';
import { picture } from '../../engine/picture';
import { SkeletonData } from '../../engine/skeletonData';
import { palerRankColours, rankOf } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { getCelebritySpinePath } from '../../map/actors/celebrityFigures';
import { SpineAnimView } from '../../map/actors/SpineAnimView';
import { MapPicture } from '../../map/MapPicture';

/** From the middle of a figure to its feet. */
const FEET = 28;
/** Room for the highest hat. */
const HEIGHT = 98;

/** A celebrity in person, before rays in the colour of the quality. */
export class CelebrityStage extends Box {
  readonly figure = new SpineAnimView();
  private readonly rays = new MapPicture('ui/rays');
  private readonly person = new Node('person');
  private shownName = '';

  constructor(style: BoxStyle = {}, ...pieces: Piece[]) {
    super({ clip: true, flexShrink: 0, back: 'ui/flat-22', ...style });
    const shadow = picture('ui/shadow', { width: 60, height: 24 });
    shadow.posY = -FEET;
    this.rays.opacity = 110;
    this.person.addChild(shadow, this.figure);
    this.addChild(this.rays, this.person);
    this.add(...pieces);
  }

  show({ SpineName, Quality }: Row<'GreatPerson'>) {
    this.setBackTint(palerRankColours[rankOf(Quality)]);
    if (SpineName === this.shownName) return;
    this.shownName = SpineName;
    this.figure.setAtlas(undefined);
    void this.load(SpineName);
  }

  /** The figure is decoration: without it the rest still works. */
  private async load(name: string) {
    const data = await vlt.res.loadSpine(getCelebritySpinePath(name)).catch(() => undefined);
    if (this.destroyed || name !== this.shownName || !(data instanceof SkeletonData)) return;
    this.figure.setAtlas(data);
    this.figure.play('idle_front', true);
  }

  protected override onResize(width: number, height: number) {
    this.rays.uniformScale = (Math.hypot(width, height) * 1.05) / 512;
    this.person.uniformScale = height / HEIGHT;
    this.person.posY = -height * 0.12;
  }
}
