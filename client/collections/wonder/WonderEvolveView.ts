import type { IWonderExchange } from '../../../rules/campaign';
import { CampaignManager } from '../../campaign/CampaignManager';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { ScrollView } from '../../engine/scroll';
import { BaseView } from '../../framework/BaseView';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { GAP, rest } from '../../framework/look/shapes';
import { Plate, sign, VTProgressBar } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { TimeUtil } from '../../toolkit/TimeUtil';
import { CampaignWonderController } from './CampaignWonderController';
import type { CampaignWonderModel } from './CampaignWonderModel';

/** What the present stage still needs, and what can be given for it. */
export class WonderEvolveView extends BaseView {
  private wonder?: CampaignWonderModel;
  private readonly points = new VTProgressBar({ ...rest, height: 44 });
  private readonly pointNode = row({ ...rest, gap: 10 }, sign('temple', 56), this.points);
  private readonly time = new Plate('', { height: 44 });
  private readonly timeNode = row({ gap: 8, flexShrink: 0 }, sign('hourglass', 44), this.time);
  private readonly list = new ListViewCtrl<CommonItemViewModel, CommonItemView>(() => new CommonItemView(142), {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 14,
  });

  constructor() {
    super({ ...rest, gap: GAP });
    this.add(
      text('WonderPage.desc.condition', { size: 'note', lines: 2 }),
      row({ gap: GAP, flexShrink: 0 }, this.pointNode, this.timeNode),
      new ScrollView({ flexGrow: 1 }, this.list),
    );
  }

  updateContent(wonder: CampaignWonderModel) {
    this.wonder = wonder;
    const { point, pointCondition, timeCondition, exchange } = wonder;
    this.pointNode.active = pointCondition > 0;
    this.points.progress = point / pointCondition;
    this.points.words.string = `${point}/${pointCondition}`;
    this.timeNode.active = timeCondition > 0;
    this.unschedule(this.countDown);
    if (timeCondition > 0) this.showTime();
    this.list.init(Object.entries(exchange).map(([index, entry]) => this.getDonation(Number(index), entry)));
  }

  private showTime() {
    if (this.wonder?.isWaitTimeEnd()) {
      this.time.string = TimeUtil.stringCoolDownTime(0);
      this.time.words.restyle({ look: 'green' });
      return;
    }
    this.time.words.restyle({ look: 'title' });
    this.schedule(this.countDown, 1);
    this.countDown();
  }
  /** At its end the server is asked for the next stage. */
  private readonly countDown = () => {
    const left = this.wonder?.getWaitLeftTime() ?? 0;
    if (left > 0) {
      this.time.string = TimeUtil.stringCoolDownTime(Math.floor(left / 1000));
      return;
    }
    this.unschedule(this.countDown);
    void CampaignManager.refresh();
  };
  protected override onDisable() {
    super.onDisable();
    this.unschedule(this.countDown);
  }

  private getDonation(index: number, { type, id, base, limit, value }: IWonderExchange): CommonItemViewModel {
    const isFull = limit > 0 && value >= limit;
    const isShort = CampaignWonderController.getExchangeItemCount(type, id) < base;
    return {
      ...{ type, id, value: base, showMask: isShort || isFull },
      onClick: () => {
        if (isShort) GameContext.showTips(i18n.t('Error.4729'));
        else if (isFull) GameContext.showTips(i18n.t('Error.4728'));
        else if (this.wonder?.isPointFull()) GameContext.showTips(i18n.t('Error.4726'));
        else vlt.ui.open(PageID.WonderDonateView, index);
      },
    };
  }
}
