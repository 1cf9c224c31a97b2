import { ConfigName } from '../../core/ConfigName';
import { PageID } from '../../core/PageID';
import { label } from '../../engine/label';
import { ScrollView } from '../../engine/scroll';
import { AlertPage } from '../../framework/AlertPage';
import { actions } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { CampaignTradeController } from './CampaignTradeController';
import { CityView } from './CityView';

const LONG = 99;

/** The history of a city. */
export class SettlementInfoView extends AlertPage {
  readonly pageId = PageID.SettlementInfoView;
  private readonly city = new CityView({ height: 240, flexShrink: 0 });
  private readonly title = label('', { size: 'title', align: 'center' });
  private readonly desc = label('', { lines: LONG });
  private readonly scroll = new ScrollView({ maxHeight: 480, fade: colours.sunk }, this.desc);
  protected override readonly board = popup(
    { title: 'SettlementInfoView.title' },
    this.city,
    this.title,
    section({}, this.scroll),
    actions(this.closeBtn),
  );

  override onEnter(settlementId: string) {
    const city = vlt.config.get(ConfigName.Settlement, settlementId);
    if (city) this.city.show(city);
    this.title.string = CampaignTradeController.getSettlementName(city?.Name ?? '');
    this.desc.string = CampaignTradeController.getSettlementDesc(city?.Desc ?? '');
    this.scroll.scrollToTop();
  }
}
