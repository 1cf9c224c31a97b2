import type { ICampaignMemberCellEarnRate, IMaterialEarnRate } from '../../../rules/campaign';
import { CampaignResource, ItemType } from '../../../rules/items';
import { CampaignManager } from '../../campaign/CampaignManager';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { BaseView } from '../../framework/BaseView';
import { vlt } from '../../framework/vlt';
import { ItemController } from '../../toolkit/ItemController';
import { FillBar } from './FillBar';

const STEP = 0.1;
const FAST = { interval: 0.2, loops: 10 };
const SOLID = 255;
const SEE_THROUGH = 200;
/** Out of sight, and yet it lives on. */
const HIDDEN = 0.01;

type EarnRate = ICampaignMemberCellEarnRate | IMaterialEarnRate;

/** Seconds. */
const now = () => (GameContext.getCampaign()?.getNowTime() ?? 0) / 1000;

/** How far the present output of a building is. Each time it is full, there is something to collect. */
export class CampaignBuildingProgressBar extends BaseView {
  private readonly bar: FillBar;
  private cellId = '';
  private valuePerTick = 0;
  /** Seconds. */
  private checkTime?: number;
  private isPaused = false;
  private quality?: string;
  private interval = 0;
  /** Of those since the check time, the last that was seen to end. */
  private cycle = 0;
  private sum = 0;
  private shownOpacity = SOLID;
  private isShown = true;
  private loops = 0;
  private callback?: () => void;

  constructor(barWidth = 104) {
    super({ width: barWidth, height: 30 });
    this.bar = new FillBar(barWidth, 'gold');
    this.addChild(this.bar);
  }

  reset() {
    this.isShown = true;
    this.showOpacity(SOLID);
  }

  /** Starts or sets right the cycle. Without a quality nothing is collected. */
  initProgress(rate: EarnRate, quality?: string) {
    const { cellId, valuePerTick, interval, checkTime } = rate;
    const pauseTime = 'pauseTime' in rate ? rate.pauseTime : undefined;
    Object.assign(this, { cellId, valuePerTick, interval, quality, sum: 0, isPaused: pauseTime !== undefined });
    const { cycle, fill } = cycleAt(pauseTime ?? now(), checkTime, interval);
    const isNew = this.checkTime !== checkTime;
    if (isNew && this.bar.progress > fill && CampaignManager.showResEffect) this.collect();
    if (isNew) this.cycle = cycle;
    this.bar.progress = fill;
    this.checkTime = checkTime;
    if (quality)
      this.showOpacity(CampaignManager.Page?.camera.isBuildingProgressBarTransparent() ? SEE_THROUGH : SOLID);
    else this.showOpacity(this.shownOpacity);
  }

  /** Ten quick fillings, as time flies. */
  playFastForwardEffect(cellId: string, quality: string | undefined, done: () => void) {
    Object.assign(this, { cellId, quality, sum: 0, isPaused: false, interval: FAST.interval });
    this.loops = FAST.loops;
    this.callback = done;
  }

  setVisible(on: boolean) {
    this.isShown = on;
    this.showOpacity(this.shownOpacity);
  }

  protected override addListeners() {
    vlt.event.on(EventName.CAMPAIGN_BUILDING_PROGRESS_BAR_OPACITY_UPDATE, this.onOpacity, this);
    vlt.event.on(EventName.CAMPAIGN_DATA_REFRESH, this.followRate, this);
  }
  /** Bonuses change what a building earns, but nothing on its cell. */
  private followRate() {
    const rate = this.quality && !this.loops && GameContext.getCampaign()?.getBuildingDevelopmentEarnRate(this.cellId);
    if (rate) this.initProgress(rate, this.quality);
  }
  private onOpacity(_name: string, isTransparent: boolean) {
    this.showOpacity(isTransparent ? SEE_THROUGH : SOLID);
  }

  protected override onDisable() {
    super.onDisable();
    this.bar.progress = 0;
  }

  override update(dt: number) {
    if (this.interval <= 0 || this.isPaused) return;
    this.sum += dt;
    if (this.loops > 0) return this.hurry();
    if (this.sum < STEP) return;
    this.sum = 0;
    this.followClock(this.checkTime ?? 0);
  }

  /** What came to its end while the app slept brings nothing to collect: the purse has it. */
  private followClock(checkTime: number) {
    const { cycle, fill } = cycleAt(now(), checkTime, this.interval);
    if (cycle === this.cycle + 1) this.collect();
    this.cycle = Math.max(cycle, this.cycle); // the clock is set right now and then
    this.bar.progress = fill;
  }

  private hurry() {
    this.bar.progress = this.sum / this.interval;
    if (this.sum <= this.interval) return;
    this.sum = 0;
    this.collect();
    if (--this.loops > 0) return;
    this.interval = 0;
    const done = this.callback;
    this.callback = undefined;
    done?.();
  }

  private collect() {
    if (!this.quality) return;
    vlt.event.emit(EventName.CAMPAIGN_RESOURCES_COLLECT, {
      cellId: this.cellId,
      item: {
        type: ItemType.CampaignRes,
        id: CampaignResource.Development,
        value: ItemController.getQualityIconCount(this.quality),
      },
      flyAway: true,
      value: this.valuePerTick,
    });
  }

  private showOpacity(value: number) {
    this.shownOpacity = value;
    this.opacity = this.isShown ? value : HIDDEN;
  }
}

/** A clock that is behind sees the first cycle, still empty. */
function cycleAt(time: number, checkTime: number, interval: number) {
  const passed = interval > 0 ? Math.max(0, (time - checkTime) / interval) : 0;
  return { cycle: Math.floor(passed), fill: passed % 1 };
}
