import type { Row } from '../../../content/tables/read';
import { ItemType, parseItemModels } from '../../../rules/items';
import { Box } from '../../engine/box';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { richText } from '../../engine/richText';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { Showcase } from '../Showcase';
import { ShopController } from './ShopController';

/** Where packs look out of the box. */
const FAN = [
  { posX: -140, posY: 4, angle: -16, uniformScale: 0.8 },
  { posX: 140, posY: 4, angle: 16, uniformScale: 0.8 },
  { posX: 0, posY: 22, angle: 0, uniformScale: 0.86 },
];
const PACK = 200;

/** A gift: its best things look out of the box, and all of them lie below. */
export class GiftView extends Box {
  private readonly packs = new Node('packs');
  private readonly hero = new Showcase('gold', { flexGrow: 1, flexShrink: 1, minHeight: 300 });
  private readonly desc = richText('', { lines: 3, align: 'center' });
  private readonly rewards = new ListViewCtrl<CommonItemViewModel, CommonItemView>(() => new CommonItemView(120), {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 14,
    paddingHorizontal: 30,
  });

  constructor() {
    super({ gap: 16, flexShrink: 1 });
    const gift = new FreePicture('icon/gift');
    Object.assign(gift, { posY: -66, uniformScale: 1.9 });
    this.hero.addChild(this.packs, gift);
    this.add(this.hero, this.desc, this.rewards);
  }

  show({ RewardType, RewardID, RewardNum, Desc }: Row<'PurchaseConfig'>) {
    const rewards = parseItemModels(RewardType, RewardID, RewardNum);
    this.desc.string = ShopController.getPurchaseItemDesc(Desc);
    this.rewards.init(rewards.map((one) => ({ ...one, onClick: ItemController.handleItemClick })));
    for (const old of this.packs.children.slice()) old.destroy();
    const packs = rewards.filter(({ type }) => type === ItemType.CardPack);
    const best = packs.length ? packs : rewards.slice(-3);
    for (const [i, { type, id }] of best.slice(0, 3).entries()) {
      const path = ItemController.getItemIconPath(type, id) + (ItemController.getItemIcon(type, id) ?? '');
      const picture = this.packs.addChild(new FreePicture(path));
      Object.assign(picture, FAN[i]);
      if (type !== ItemType.CardPack) picture.uniformScale = PACK / 150;
    }
  }
}
