import { CurrencyType, ItemType, parseItemModels } from '../../../rules/items';
import { REFUSALS } from '../../../rules/refusals';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { richText } from '../../engine/richText';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { actions } from '../../framework/look/buttons';
import { raisedField, section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { GAP, middle, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { priceButton } from '../../toolkit/items/CurrencyButton';
import { ResPath } from '../../toolkit/ResPath';
import { CampaignTradeController } from './CampaignTradeController';
import { getTrade } from './trade';

/** One thing that gets better. */
class ImprovementView extends ListViewItemView<string> {
  private readonly desc = richText('', { lines: 2, ...rest });

  constructor() {
    super({ flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 });
    this.add(sign('rise', 36), this.desc);
  }
  protected override showItem(id: string) {
    this.desc.string = CampaignTradeController.getCaravansaryUpgradeDesc(id);
  }
}

/** The next size of the posthouse: who comes along with it, and what it costs. */
export class CaravansaryUpgradeView extends AlertPage {
  readonly pageId = PageID.CaravansaryUpgradeView;

  private readonly level = label('', { size: 'title' });
  private readonly nextLevel = label('', { size: 'title' });
  private readonly portrait = picture('', { width: 200, height: 154 });
  private readonly scoutName = label('', { lines: 2 });
  private readonly scoutDesc = label('', { size: 'note', lines: 4 });
  private readonly scout = raisedField(
    { flexDirection: 'row', alignItems: 'center' },
    this.portrait,
    column({ ...rest, gap: 4 }, this.scoutName, this.scoutDesc),
  );
  private readonly improvements = new ListViewCtrl<string, ImprovementView>(() => new ImprovementView(), { gap: 2 });
  /** Three prices leave no room for words beside them. */
  private readonly btn = priceButton('Caravansary.btn.upgrade', 'green', {
    ...{ name: 'btn', flexDirection: 'column', height: 146, gap: 4 },
  }).addClickListener(() => void this.upgrade());
  protected override readonly board = popup(
    { title: 'Caravansary.btn.upgrade' },
    row({ ...middle, gap: GAP }, this.level, sign('arrow', 60), this.nextLevel),
    this.scout,
    section({}, this.improvements),
    actions(this.closeBtn, this.btn),
  );

  override onEnter() {
    const { caravansaryId, scout } = getTrade();
    const house = vlt.config.get(ConfigName.Caravansary, caravansaryId);
    const next = vlt.config.get(ConfigName.Caravansary, house?.RearCaravansaryID);
    if (!house || !next) return this.closePage();
    this.level.string = `LV ${house.ScoutID.length}`;
    this.nextLevel.string = `LV ${next.ScoutID.length}`;
    this.showScout(next.ScoutID.find((id) => scout[id] && !scout[id].unlocked));
    this.improvements.init(house.UpgradeDesc);
    this.btn.init(parseItemModels(house.UpgradeCostType, house.UpgradeCostID, house.UpgradeCostNum));
  }
  private showScout(id: string | undefined) {
    const scout = vlt.config.get(ConfigName.Scout, id);
    this.scout.active = scout !== undefined;
    if (!scout) return;
    this.portrait.path = `${ResPath.AtlasTrade}${scout.IconName[1]}`;
    this.scoutName.string = CampaignTradeController.getScoutName(scout.Name);
    this.scoutDesc.string = CampaignTradeController.getScoutDesc(scout.Desc);
  }

  private async upgrade() {
    if (!this.btn.IsActive) return GameContext.showTips(i18n.t(`Error.${REFUSALS.notEnoughForPosthouse}`));
    const gems = this.btn.getCurrencyValue(ItemType.Currency, CurrencyType.Gem);
    const { isSuccess } = await CampaignTradeController.upgradeCaravansary();
    if (isSuccess) {
      GameContext.showTips(i18n.t('Caravansary.tip.success'));
      if (gems > 0) features.TrackingManager.gemSpentCaravansaryUpgrade();
    }
    vlt.event.emit(EventName.CAMPAIGN_TRADE_CARAVANSARY_UPGRADE);
    this.closePage();
  }
}
