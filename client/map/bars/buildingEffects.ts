import { ItemQuality } from '../../../rules/items';
import { clock } from '../../engine/clock';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { tween } from '../../engine/tween';

/** The ground of the row before hides the foot of a wider one. */
const RING = 0.8;

/** The glow under purple and gold buildings; fully grown ones have a second ring. */
export class CampaignBuildingHalo extends Node {
  private readonly field = new FreePicture('ui/glow');
  private readonly ring = new FreePicture('ui/cell-line');

  constructor() {
    super('halo');
    this.field.scale.set(1.7, 1.25);
    this.ring.uniformScale = RING;
    this.addChild(this.field, this.ring);
  }

  updateContent(quality: string | undefined, reachFullMax: boolean) {
    const isGold = quality === ItemQuality.Gold;
    this.field.tint = isGold ? '#FFE169' : '#EAF7A6'; // purple light on green grass would be grey
    this.field.opacity = isGold ? 190 : 120;
    this.ring.tint = isGold ? '#FFCF3F' : '#9A45F5';
    this.ring.opacity = reachFullMax ? 255 : 190;
  }
}

const SPARKS = 5;
const SPARK_SECONDS = 2.4;

/** Golden sparks over a gold building that has all its stars. */
export class CampaignBuildingParticle extends Node {
  private time = 0;
  private readonly sparks = Array.from({ length: SPARKS }, (_, i) => ({
    picture: new FreePicture('ui/glow'),
    begin: i / SPARKS,
    x: -120 + 60 * i + clock.random() * 30,
  }));

  constructor() {
    super('sparks');
    for (const { picture } of this.sparks) {
      picture.tint = '#FFE48A';
      this.addChild(picture);
    }
  }

  override update(dt: number) {
    this.time += dt / SPARK_SECONDS;
    for (const { picture, begin, x } of this.sparks) {
      const share = (this.time + begin) % 1;
      picture.posX = x + 12 * Math.sin(share * 6 + begin * 9);
      picture.posY = -40 + 230 * share;
      picture.uniformScale = 0.12 + 0.05 * Math.sin(share * Math.PI);
      picture.opacity = 255 * Math.sin(share * Math.PI);
    }
  }
}

const ARROWS = 5;

/** A copy of the building that fades over it; after an upgrade arrows rise. */
export class CampaignBuildingUpgradeEffect extends Node {
  playEffect(buildingPicture: string, hasArrows = true) {
    const copy = new FreePicture(buildingPicture);
    copy.blendMode = 'add';
    this.addChild(copy);
    tween(copy)
      .to(1.2, { opacity: 0 }, { easing: 'fade' })
      .call(() => this.destroy())
      .start();
    if (hasArrows) for (let i = 0; i < ARROWS; i++) this.raiseArrow(i);
  }

  private raiseArrow(i: number) {
    const arrow = new FreePicture('icon/rise');
    Object.assign(arrow, { posX: -110 + 55 * i, posY: -60 + 30 * (i % 2), opacity: 0, uniformScale: 0.5 });
    this.addChild(arrow);
    tween(arrow)
      .delay(0.08 * ((i * 2) % ARROWS))
      .to(0.2, { opacity: 255 })
      .to(0.6, { posY: arrow.posY + 150, opacity: 0 }, { easing: 'sineIn' })
      .start();
  }
}
