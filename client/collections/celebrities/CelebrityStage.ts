import type { Row } from '../../../content/tables/read';
import { ItemQuality } from '../../../rules/items';
import { Box, type BoxStyle, type Piece } from '../../engine/box';
import { MovingPicture } from '../../engine/movingPicture';
import { Node } from '../../engine/node';
import { SkeletonData } from '../../engine/skeletonData';
import { palerRankColours, rankOf } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { getCelebritySpinePath } from '../../map/actors/celebrityFigures';
import { SpineAnimView } from '../../map/actors/SpineAnimView';

/** Room for the highest hat. */
const HEIGHT = 98;
/** In a low window, head and shoulders say more than a small figure. */
const LOW = 1.5;
const WHOLE = { size: 1, rise: -0.12 };
const BUST = { size: 1.75, rise: -0.36 };
/** The greater they are, the more light is around them. */
const lights: Readonly<Record<string, string>> = { [ItemQuality.Gold]: '03', [ItemQuality.Purple]: '02' };
const lightOf = (quality: string) => lights[quality] ?? '01';

/** A celebrity in person, before light in the colour of the quality. */
export class CelebrityStage extends Box {
  readonly figure = new SpineAnimView();
  private readonly light = new MovingPicture('anim/unveiling/Light');
  private readonly person = new Node('person');
  private shownName = '';

  constructor(style: BoxStyle = {}, ...pieces: Piece[]) {
    super({ clip: true, flexShrink: 0, back: 'ui/flat-22', ...style });
    this.person.addChild(this.figure);
    this.addChild(this.light, this.person);
    this.add(...pieces);
  }

  show({ SpineName, Quality }: Row<'GreatPerson'>) {
    this.setBackTint(palerRankColours[rankOf(Quality)]);
    this.light.play(`Loop_${lightOf(Quality)}`, true);
    if (SpineName === this.shownName) return;
    this.shownName = SpineName;
    this.figure.setAtlas(undefined);
    void this.load(SpineName);
  }

  /** Somebody new: the light bursts out before it stays. */
  unveil(person: Row<'GreatPerson'>) {
    this.show(person);
    const light = lightOf(person.Quality);
    this.light.playInto(`Apper_${light}`, `Loop_${light}`);
  }

  /** The figure is decoration: without it the rest still works. */
  private async load(name: string) {
    const data = await vlt.res.loadSpine(getCelebritySpinePath(name)).catch(() => undefined);
    if (this.destroyed || name !== this.shownName || !(data instanceof SkeletonData)) return;
    this.figure.setAtlas(data);
    this.figure.play('idle_front', true);
  }

  protected override onResize(width: number, height: number) {
    this.light.uniformScale = (Math.hypot(width, height) * 1.05) / 512;
    const { size, rise } = width > LOW * height ? BUST : WHOLE;
    this.person.uniformScale = (size * height) / HEIGHT;
    this.person.posY = rise * height;
  }
}
