import type { IConsumable } from '../../../rules/campaign';
import { parseItemModels } from '../../../rules/items';
import { tables } from '../../campaign/rulebook';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column } from '../../engine/box';
import { picture } from '../../engine/picture';
import { AlertPage } from '../../framework/AlertPage';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { actions, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { middle } from '../../framework/look/shapes';
import { Plate } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { ResPath } from '../../toolkit/ResPath';
import { Showcase } from '../Showcase';
import { PassController } from './PassController';

const goods = () =>
  new ListViewCtrl<CommonItemViewModel, CommonItemView>(() => new CommonItemView(108), {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 14,
  });

/** Sells the premium side of the season's road. */
export class PassUnlockView extends AlertPage {
  readonly pageId = PageID.PassUnlockView;
  private readonly now = goods();
  private readonly all = goods();
  private readonly none = text('PassUnlockView.label.noReward', { size: 'note', align: 'center', lines: 2 });
  private readonly price = new Plate('', { height: 54, paddingHorizontal: 18 });
  private readonly buyBtn = mainButton('PassUnlockView.btn.buy', 'green', { name: 'buyBtn' }).addClickListener(
    () => void this.buy(),
  );
  protected override readonly board = popup(
    { title: 'PassPage.title', rank: 'gold' },
    new Showcase(
      'gold',
      { height: 220, ...middle },
      picture(`${ResPath.TexPass}Icon_Permit_02-2x`, { height: 190, width: 230 }),
    ),
    text('PassUnlockView.desc', { align: 'center', lines: 3 }),
    column(
      { gap: 8 },
      text('PassUnlockView.subTitle.sumReward', { size: 'note', align: 'center' }),
      section({}, this.all),
    ),
    column(
      { gap: 8 },
      text('PassUnlockView.subTitle.nowReward', { size: 'note', align: 'center' }),
      section({}, this.now, this.none),
    ),
    actions(this.closeBtn, this.buyBtn),
  );

  constructor() {
    super();
    this.buyBtn.add(this.price);
  }

  protected override addListeners() {
    vlt.event.on(EventName.SHOP_ITEM_PRICE_UPDATE, this.showPrice, this);
  }

  override onEnter() {
    const point = GameContext.getMember()?.pass?.point ?? 0;
    const now = getPremiumRewards(point);
    this.all.init(getPremiumRewards(Number.POSITIVE_INFINITY));
    this.now.init(now);
    this.now.active = now.length > 0;
    this.none.active = now.length === 0;
    this.showPrice();
  }
  private showPrice() {
    const { passPrice } = PassController;
    this.price.string = passPrice;
    this.price.active = passPrice !== '';
    this.buyBtn.showStyle(passPrice !== '');
  }

  private async buy() {
    const pass = GameContext.getMember()?.pass;
    if (!pass || pass.activated || !PassController.passPrice) return;
    await PassController.buyPass();
    this.closePage();
  }
}

/** Up to so many points, equal goods added up. */
function getPremiumRewards(point: number): CommonItemViewModel[] {
  const list: IConsumable[] = [];
  for (const row of tables.PassReward.values()) {
    if (row.RewardCondition > point) break;
    ItemController.addItemsToList(parseItemModels(row.SeniorRewardType, row.SeniorRewardID, row.SeniorRewardNum), list);
  }
  return list
    .sort((a, b) => Number(a.type) - Number(b.type) || Number(a.id) - Number(b.id))
    .map((one) => ({ ...one, count: String(one.value), onClick: ItemController.handleItemClick })); // packs, too
}
