import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { ScrollView } from '../../engine/scroll';
import { AlertPage } from '../../framework/AlertPage';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { actions } from '../../framework/look/buttons';
import { empty, section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { MathUtil } from '../../toolkit/MathUtil';
import { CampaignEventController } from './CampaignEventController';
import { CampaignEventItemView, type CampaignEventItemViewModel } from './CampaignEventItemView';

/** Whoever has less time left is gone before anybody could look at his offer. */
const TOO_SHORT = 3;
const QUIET_DAYS = [101, 102, 103] as const;

/** The visitors who are in town. */
export class CampaignEventPage extends AlertPage {
  readonly pageId = PageID.CampaignEventPage;
  private readonly list = new ListViewCtrl<CampaignEventItemViewModel, CampaignEventItemView>(
    () => new CampaignEventItemView(),
    { gap: 12 },
  );
  private readonly scroll = new ScrollView({ maxHeight: 660, fade: colours.sunk }, this.list);
  private readonly visitors = section({}, this.scroll);
  private readonly quiet = empty('sun', `CampaignEvent.desc.${QUIET_DAYS[MathUtil.randomInt(0, 2)]}`);
  protected override readonly board = popup(
    { title: 'CampaignEventPage.title' },
    this.visitors,
    this.quiet,
    actions(this.closeBtn, text('CampaignEventPage.desc', { ...rest, size: 'note', lines: 4 })),
  );

  protected override addListeners() {
    vlt.event.on(EventName.CAMPAIGN_EVENT_EXPIRED, this.showVisitors, this);
    vlt.event.on(EventName.CAMPAIGN_EVENT_CLAIMED, this.showVisitors, this);
  }

  override onEnter() {
    this.showVisitors();
    this.scroll.scrollToTop();
  }
  /** The home screen takes its button away then. */
  override onExit(_args?: unknown, done?: () => void) {
    if (!this.list.itemViews.length) vlt.event.emit(EventName.CAMPAIGN_EVENT_REFRESH);
    done?.();
  }

  private showVisitors() {
    const campaign = GameContext.getCampaign();
    const now = campaign?.getNowTime(true) ?? 0;
    const events = campaign?.oneself.event?.events ?? [];
    const onClick = (eventId: string) => vlt.ui.open(PageID.CampaignEventDetailPage, eventId);
    const vms = events.flatMap(({ id, expiredAt, infoIndex }): CampaignEventItemViewModel[] => {
      const row = vlt.config.get(ConfigName.Event, id);
      if (!row || expiredAt - now < TOO_SHORT) return [];
      const name = CampaignEventController.getEventName(row.Name, infoIndex);
      return [{ eventId: id, expiredAt, type: row.Type, icon: row.IconName, name, onClick }];
    });
    this.list.init(vms);
    this.visitors.active = vms.length > 0;
    this.quiet.active = vms.length === 0;
  }
}
