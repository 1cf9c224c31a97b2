import { getWholeValue } from '../../../rules/amount';
import type { IQuantity } from '../../../rules/campaign';
import { ItemType } from '../../../rules/items';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column } from '../../engine/box';
import { label } from '../../engine/label';
import { ScrollView } from '../../engine/scroll';
import { BaseView } from '../../framework/BaseView';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { empty, section } from '../../framework/look/fields';
import { colours, middle, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { MaterialController } from '../../toolkit/MaterialController';

type Stocks = Readonly<Record<string, IQuantity>> | undefined;

/** Four in a row on a phone. As long as there are few, three. */
const CELL = 148;
const LARGE_CELL = 206;
const FEW = 9;

/** Goods with their name. */
class StockView extends ListViewItemView<CommonItemViewModel> {
  private readonly goods: CommonItemView;
  private readonly nameLabel = label('', { size: 'note', lines: 2, align: 'center' });

  constructor(width: number) {
    super({ width, gap: 4 });
    this.goods = new CommonItemView(width);
    this.add(this.goods, column({ minHeight: 58, ...middle }, this.nameLabel));
  }

  protected override showItem(vm: CommonItemViewModel) {
    this.goods.initItemView(vm);
    this.nameLabel.string = ItemController.getItemName(vm.type, vm.id);
  }
}

const stockList = (width: number) =>
  new ListViewCtrl<CommonItemViewModel>(() => new StockView(width), {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
    paddingVertical: 4,
  });

/** Everything of a kind that the player holds, or how he comes by it. */
export class BagStockView extends BaseView {
  private readonly few = stockList(LARGE_CELL);
  private readonly many = stockList(CELL);
  private readonly scroll = new ScrollView({ fade: colours.sunk }, this.few, this.many);
  private readonly nothing;

  constructor(
    private readonly read: () => CommonItemViewModel[],
    icon: string,
    hint: string,
  ) {
    super(rest);
    this.nothing = empty(icon, hint);
    this.add(section({ ...rest, paddingBottom: 4 }, this.scroll, this.nothing));
  }

  protected override addListeners() {
    vlt.event.on(EventName.ResDataRefreshCardChest, this.updateContent, this);
  }

  updateContent() {
    const items = this.read();
    const isFew = items.length <= FEW;
    this.few.active = isFew;
    this.many.active = !isFew;
    (isFew ? this.few : this.many).init(items);
    this.scroll.active = items.length > 0;
    this.nothing.active = items.length === 0;
    this.scroll.scrollToTop();
  }
}

export const getMaterials = () =>
  held(ItemType.Material, GameContext.getCampaign()?.oneself.material).map((item) => ({
    ...item,
    ...MaterialController.getMaterialFlag(item.id),
  }));

export function getItems() {
  const member = GameContext.getMember();
  const open = ({ id }: CommonItemViewModel) => vlt.ui.open(PageID.CardChestDetailView, { chestId: id });
  return [
    ...held(ItemType.CardChest, member?.cardChest).map((item) => ({ ...item, onClick: open })),
    ...held(ItemType.BuildingCore, member?.buildingCore),
    ...held(ItemType.CelebrityEmblem, member?.celebrityEmblem),
    ...held(ItemType.WonderPiece, member?.wonderPiece),
  ];
}

/** What is there in whole pieces and has a name; keys of whole numbers come in ascending order. */
const held = (type: string, stocks: Stocks): CommonItemViewModel[] =>
  Object.entries(stocks ?? {}).flatMap(([id, stock]) => {
    const value = getWholeValue(stock);
    if (value <= 0 || !ItemController.getItemIcon(type, id)) return [];
    return { type, id, value, onClick: ItemController.handleItemClick };
  });
