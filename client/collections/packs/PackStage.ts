import { Graphics } from 'pixi.js';
import { BuildingItemView } from '../../buildings/BuildingItemView';
import { BuildingModel } from '../../campaign/BuildingModel';
import { ConfigName } from '../../core/ConfigName';
import { Box, type BoxStyle, type Piece } from '../../engine/box';
import { Node } from '../../engine/node';
import { FreePicture, picture } from '../../engine/picture';
import { stopTweens, tween, wait } from '../../engine/tween';
import { palerRankColours, type Rank } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';

/** Behind each look of a pack, by the number in its picture's name. */
const backs: Readonly<Record<string, string>> = {
  '01': '#9EDAD6',
  '02': '#F8C795',
  '03': '#E2CFC0',
  '04': '#AFC2F0',
  '09': '#F2ADA6',
  '10': '#A9D9B9',
  '11': '#C9B6EC',
  '12': '#BFDE9D',
  '13': '#F2B79C',
  '14': '#F6CE8F',
  '15': '#B7CBE4',
  '16': '#E8C4A8',
};
/** The best card stands in the middle, behind the others' backs. */
const FAN = [
  { posX: -122, posY: 100, angle: -17 },
  { posX: 122, posY: 100, angle: 17 },
  { posX: 0, posY: 142, angle: 0 },
];
/** The whole group, and what the page lays over its stage: the draws that are left, and the odds below. */
const HIGH = 470;
const COVERED = { top: 40, bottom: 112 };
/** A pack's upper edge is torn off along these points, seen from its middle. */
const PACK = { width: 220, height: 284 };
const TEAR = Array.from({ length: 12 }, (_, i) => ({ x: (i / 11 - 0.5) * PACK.width, y: -88 + (i % 2 ? 7 : -5) }));
const OPENING = 0.5;
const PLACE = { posY: -50, uniformScale: 1.2 };

/** A pack before rays, with the best cards that it may hold. */
export class PackStage extends Box {
  private readonly rays = new FreePicture('ui/rays');
  private readonly group = new Node('pack');
  private readonly cards = FAN.map((place) => Object.assign(new BuildingItemView(172), place));
  private readonly pack = new FreePicture();
  private packId = '';

  constructor(style: BoxStyle = {}, ...pieces: Piece[]) {
    super({ clip: true, back: 'ui/flat-22', ...style });
    const shadow = picture('ui/shadow', { width: 330, height: 70 });
    shadow.posY = -182;
    Object.assign(this.pack, PLACE);
    this.rays.opacity = 90;
    this.group.addChild(shadow, ...this.cards, this.pack);
    this.addChild(this.rays, this.group);
    this.add(...pieces);
  }

  show(packId: string, chances: ReadonlyMap<string, number>) {
    if (packId === this.packId) return;
    this.packId = packId;
    const icon = vlt.config.get(ConfigName.Gacha, packId)?.IconName ?? '';
    this.pack.path = icon ? ResPath.AtlasCardPack + icon : '';
    this.setBackTint(backs[/\d+/.exec(icon)?.[0] ?? ''] ?? '#B7CBE4');
    const best = getShowpieces(chances);
    for (const [i, cell] of this.cards.entries()) {
      const building = best[2 - i];
      cell.active = building !== undefined;
      if (!building) continue;
      cell.initItemView({ building, disableLevel: true });
      this.fanOut(cell, i);
    }
    stopTweens(this.pack);
    tween(this.pack).set({ scaleY: 1 }).to(0.4, { scaleY: 1.2 }, { easing: 'backOut' }).start();
  }

  /** Something in there wants to get out. */
  rattle() {
    stopTweens(this.pack);
    this.pack.angle = 0;
    const shake = tween(this.pack).to(0.05, { angle: 5 }).to(0.1, { angle: -5 }).to(0.05, { angle: 0 });
    tween(this.pack).repeat(shake, 4).start();
  }

  /** The edge flies off and light comes out, in the colour of the best card. Done when it fills the stage. */
  async tearOpen(rank: Rank) {
    const { pack, group } = this;
    stopTweens(pack);
    pack.angle = 0;
    pack.visible = false;
    const edge = half(pack.path, -PACK.height / 2);
    const body = half(pack.path, PACK.height / 2);
    const light = new FreePicture('ui/glow');
    Object.assign(light, { posY: 60, uniformScale: 0.2, tint: palerRankColours[rank], blendMode: 'add' });
    group.addChild(body, light, edge);
    tween(body)
      .to(OPENING, { scaleY: 1.1, posY: PLACE.posY - 16 }, { easing: 'sineOut' })
      .start();
    tween(edge).to(OPENING, { posX: 210, posY: 140, angle: 70, opacity: 0 }, { easing: 'sineOut' }).start();
    tween(light).to(0.2, { uniformScale: 1.4 }).to(0.3, { uniformScale: 9 }, { easing: 'sineIn' }).start();
    await wait(OPENING);
    void wait(OPENING).then(() => {
      if (this.destroyed) return;
      for (const one of [edge, body, light]) one.destroy();
      pack.visible = true; // the cards lie over it by now
    });
  }

  private fanOut(cell: BuildingItemView, index: number) {
    const place = FAN[index];
    if (!place) return;
    stopTweens(cell);
    Object.assign(cell, { posX: 0, posY: -40, angle: 0 });
    tween(cell)
      .delay(0.05 * index)
      .to(0.35, place, { easing: 'backOut' })
      .start();
  }

  protected override onResize(width: number, height: number) {
    this.rays.uniformScale = (Math.hypot(width, height) * 1.05) / 512;
    const size = Math.min(1.25, (height - COVERED.top - COVERED.bottom) / HIGH);
    this.group.uniformScale = size;
    this.group.posY = (COVERED.bottom - COVERED.top) / 2 - 18 * size;
  }
}

/** What lies between the tear and one end of a pack. */
function half(path: string, end: number) {
  const picture = new FreePicture(path);
  const shape = [...TEAR, { x: PACK.width / 2, y: end }, { x: -PACK.width / 2, y: end }];
  picture.mask = new Graphics().poly(shape).fill('#ffffff');
  const node = Object.assign(new Node(), PLACE);
  node.addChild(picture, picture.mask);
  return node;
}

/** One of each of the best qualities, as far as there are so many: the likeliest ones. */
function getShowpieces(chances: ReadonlyMap<string, number>): BuildingModel[] {
  const cards = [...chances]
    .map(([configId, chance]) => ({ building: new BuildingModel({ configId }), chance }))
    .sort((a, b) => Number(b.building.quality) - Number(a.building.quality) || b.chance - a.chance);
  const firsts = cards.filter(({ building }, i) => building.quality !== cards[i - 1]?.building.quality);
  return [...firsts, ...cards.filter((one) => !firsts.includes(one))].slice(0, 3).map(({ building }) => building);
}
