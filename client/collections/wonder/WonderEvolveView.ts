import type { IWonderExchange } from '../../../rules/campaign';
import { ItemType } from '../../../rules/items';
import { REFUSALS } from '../../../rules/refusals';
import { CampaignManager } from '../../campaign/CampaignManager';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { ScrollView } from '../../engine/scroll';
import { BaseView } from '../../framework/BaseView';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { rest } from '../../framework/look/shapes';
import { Plate, sign, VTProgressBar } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { MaterialController } from '../../toolkit/MaterialController';
import { TimeUtil } from '../../toolkit/TimeUtil';
import { CampaignWonderController } from './CampaignWonderController';
import type { CampaignWonderModel } from './CampaignWonderModel';

/** Behind a condition that is met. */
const tick = () => sign('check', 40);

/** What the present stage still needs, and what can be given for it. */
export class WonderEvolveView extends BaseView {
  private wonder?: CampaignWonderModel;
  private readonly points = new VTProgressBar({ ...rest, height: 44 });
  private readonly pointTick = tick();
  private readonly pointNode = row({ gap: 10, flexShrink: 0 }, sign('temple', 44), this.points, this.pointTick);
  private readonly time = new Plate('', { ...rest, height: 44 });
  private readonly timeTick = tick();
  private readonly timeNode = row({ gap: 10, flexShrink: 0 }, sign('hourglass', 44), this.time, this.timeTick);
  private readonly list = new ListViewCtrl<CommonItemViewModel, CommonItemView>(() => new CommonItemView(142), {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 14,
  });

  constructor() {
    super({ ...rest, gap: 12 });
    this.add(
      text('WonderPage.desc.condition', { size: 'note', lines: 2 }),
      this.pointNode,
      this.timeNode,
      new ScrollView({ flexGrow: 1 }, this.list),
    );
  }

  updateContent(wonder: CampaignWonderModel) {
    this.wonder = wonder;
    const { point, pointCondition, timeCondition, exchange } = wonder;
    this.pointNode.active = pointCondition > 0;
    this.points.progress = point / pointCondition;
    this.points.words.string = `${i18n.t('WonderPage.label.donateProgress')} ${point}/${pointCondition}`;
    this.pointTick.active = wonder.isPointFull();
    this.timeNode.active = timeCondition > 0;
    this.unschedule(this.countDown);
    if (timeCondition > 0) this.showTime();
    this.list.init(Object.entries(exchange).map(([index, entry]) => this.getDonation(Number(index), entry)));
  }

  private showTime() {
    const isOver = this.wonder?.isWaitTimeEnd() ?? true;
    this.timeTick.active = isOver;
    this.time.words.restyle({ look: isOver ? 'green' : 'title' });
    if (isOver) return this.tellTime(0);
    this.schedule(this.countDown, 1);
    this.countDown();
  }
  private tellTime(milliseconds: number) {
    const time = TimeUtil.stringCoolDownTime(Math.floor(milliseconds / 1000));
    this.time.string = `${i18n.t('WonderPage.label.leftTime')} ${time}`;
  }
  /** At its end the server is asked for the next stage. */
  private readonly countDown = () => {
    const left = this.wonder?.getWaitLeftTime() ?? 0;
    if (left > 0) return this.tellTime(left);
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
      ...(type === ItemType.Material && MaterialController.getMaterialFlag(id)),
      onClick: () => {
        if (isShort) GameContext.showTips(i18n.t(`Error.${REFUSALS.notEnoughMaterials}`));
        else if (isFull) GameContext.showTips(i18n.t(`Error.${REFUSALS.donationLimitReached}`));
        else if (this.wonder?.isPointFull()) GameContext.showTips(i18n.t(`Error.${REFUSALS.wonderStageFull}`));
        else vlt.ui.open(PageID.WonderDonateView, index);
      },
    };
  }
}
