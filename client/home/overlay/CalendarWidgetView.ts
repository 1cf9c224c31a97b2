import { CampaignManager } from '../../campaign/CampaignManager';
import type { CampaignModel } from '../../campaign/CampaignModel';
import { label } from '../../engine/label';
import { BaseView } from '../../framework/BaseView';
import { i18n } from '../../framework/LanguageData';

/** The date in the campaign, as a leaf of a calendar. */
export class CalendarWidgetView extends BaseView {
  private readonly month = label('', { size: 'note', align: 'center', marginBottom: -4 });
  private readonly day = label('', { align: 'center' });

  constructor() {
    super({ width: 70, height: 76, padding: 4, alignItems: 'center', justifyContent: 'center', back: 'ui/inset' });
    this.add(this.month, this.day);
  }

  updateView(campaign: CampaignModel) {
    this.showDay(CampaignManager.getCampaignDays(campaign));
  }

  /** So many days after the campaign's first. */
  showDay(days: number) {
    const [month, day] = CampaignManager.getCampaignDate(days);
    this.month.string = i18n.t(`RecordPage.month.name.abbr.${month}`);
    this.day.string = String(day);
  }
}
