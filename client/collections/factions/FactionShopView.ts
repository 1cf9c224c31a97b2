import { isWon } from '../../../rules/items';
import { REFUSALS } from '../../../rules/refusals';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { Global } from '../../core/Global';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { ScrollView } from '../../engine/scroll';
import { BaseView } from '../../framework/BaseView';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { GAP, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { FilterMenuView } from '../../toolkit/filter/FilterMenuView';
import { type FilterOption, type FilterSelection, FilterType } from '../../toolkit/filter/options';
import { GameUtil } from '../../toolkit/GameUtil';
import { ResPath } from '../../toolkit/ResPath';
import { BookFactionShopItemView, type BookFactionShopItemViewModel } from './BookFactionShopItemView';
import { FactionController } from './FactionController';

/** So far the sign of portraits and clothes juts out of its cell. */
const RIM = 14;

/** What a people sells to its friends: the better the ties, the more. */
export class FactionShopView extends BaseView {
  private factionId = '';
  private readonly list = new ListViewCtrl<BookFactionShopItemViewModel, BookFactionShopItemView>(
    () => new BookFactionShopItemView(),
    { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  );
  private readonly menu = new FilterMenuView(FilterType.FactionFavor);
  private readonly menuLine = row({ flexShrink: 0 }, this.menu);

  constructor() {
    super({ ...rest, gap: GAP });
    this.add(new ScrollView({ flexGrow: 1, paddingTop: RIM }, this.list), this.menuLine);
  }

  protected override addListeners() {
    vlt.event.on(EventName.FILTER_SELECT_CHANGED, this.onFilter, this);
  }

  /** Opens at the player's own level, or at the lowest that has something to sell. */
  show(factionId: string) {
    this.factionId = factionId;
    const options = this.getLevels();
    this.menuLine.active = options.length > 0;
    this.menu.init(options, String(this.ties?.favorLevel));
    this.updateList();
  }

  private get ties() {
    return GameContext.getMember()?.getFaction(this.factionId);
  }
  private get goods() {
    const ids = vlt.config.get(ConfigName.Faction, this.factionId)?.FactionShopCommodityID ?? [];
    return ids.flatMap((id) => vlt.config.get(ConfigName.FactionShopCommodity, id) ?? []);
  }

  private getLevels(): FilterOption[] {
    const levels = [...new Set(this.goods.map(({ FactionFavor }) => FactionFavor))].sort((a, b) => a - b);
    return levels.map((level) => ({
      id: String(level),
      name: FactionController.getFavorName(level),
      icon: FactionController.getFavorSprite(level),
      iconPath: ResPath.AtlasCommon,
    }));
  }

  private onFilter(_name: string, { type, selectId }: FilterSelection) {
    if (type !== FilterType.FactionFavor) return;
    this.menu.updateView(selectId);
    this.updateList();
  }

  private updateList() {
    const { favorLevel = 0, shopItems = {} } = this.ties ?? {};
    const member = GameContext.getMember();
    const rows = this.goods.filter(({ FactionFavor }) => String(FactionFavor) === this.menu.SelectId);
    this.list.init(
      rows.map((one) => {
        const purchaseTimes = shopItems[one.CommodityID]?.purchased ?? 0;
        return {
          itemId: one.CommodityID,
          reward: { type: one.RewardType, id: one.RewardID, value: one.RewardNum },
          price: { type: one.PaymentType, id: one.PaymentCurrencyID, value: one.PaymentAmount },
          purchaseTimes,
          purchaseLimit: one.PurchaseLimit,
          soldOut:
            purchaseTimes >= one.PurchaseLimit || (member !== undefined && isWon(member, one.RewardType, one.RewardID)),
          favorMatch: favorLevel >= one.FactionFavor,
          onClick: (vm: BookFactionShopItemViewModel) => this.openGoods(vm),
        };
      }),
    );
  }

  private openGoods(vm: BookFactionShopItemViewModel) {
    const { purchaseLimit, purchaseTimes, soldOut, favorMatch, reward, price } = vm;
    const { green, greenOl, red, redOl } = Global.font;
    const [colour, edge] = soldOut ? [red, redOl] : [green, greenOl];
    const left = GameUtil.formatWithColor(
      `${soldOut ? 0 : purchaseLimit - purchaseTimes}/${purchaseLimit}`,
      colour,
      edge,
    );
    vlt.ui.open(PageID.ItemDetailPage, {
      bottomTip: `${i18n.t('FactionShopItem.label.purchaseTimes')} ${left}`,
      item: reward,
      btnPrice: [price],
      btnText: i18n.t('FactionShopItem.btn.buy'),
      btnDisable: soldOut || !favorMatch,
      onBtnClick: () => void this.purchase(vm),
    });
  }

  private async purchase({ itemId, favorMatch, soldOut }: BookFactionShopItemViewModel) {
    if (!favorMatch) return GameContext.showTips(i18n.t(`Error.${REFUSALS.tiesTooWeak}`));
    if (soldOut) return GameContext.showTips(i18n.t(`Error.${REFUSALS.soldOut}`));
    const { isSuccess } = await FactionController.purchase(this.factionId, itemId);
    if (isSuccess) GameContext.showTips(i18n.t('FactionShopItem.tip.purchaseSuccess'));
    this.updateList();
    vlt.ui.close(PageID.ItemDetailPage);
  }
}
