import { CampaignManager } from '../../campaign/CampaignManager';
import { type CampaignRelocateProcessModel, forgetDeparture } from '../../campaign/remembered';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { Particles } from '../../engine/particles';
import { tween } from '../../engine/tween';
import { BasePage } from '../../framework/BasePage';
import { i18n } from '../../framework/LanguageData';
import { text } from '../../framework/LocalizedLabel';
import { panel, Ribbon } from '../../framework/look/frames';
import { middle, notch } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { LandWindow } from '../../map/LandWindow';
import { getResetRewards } from '../resetRewards';
import { CampaignRelocateCultureView } from './CampaignRelocateCultureView';
import { CampaignRelocateMilestoneView } from './CampaignRelocateMilestoneView';
import { CampaignRelocateRewardView } from './CampaignRelocateRewardView';
import { flyToCamp } from './flyToCamp';
import { JourneyScene, JourneyTime } from './JourneyScene';
import type { StepView } from './StepView';

const BOARD = 760;
/** The old land reaches over the edges of the screen and behind the board, whose ribbon stands out so far. */
const RIM = 40;
const RIBBON = 110;
/** On the lowest phones, too, the people are seen above the board. */
const ROAD = BOARD + 55;
const EVENING_SUN = '#FFE4CE';
/** Seconds from night to morning. */
const SUNRISE = 2.2;
/** Seconds after which the player goes on even if the map has not said that it stands. */
const PATIENCE = 15;
const CONFETTI = ['#F7B23C', '#EE5A4A', '#5AA0DC', '#7ACB3F'];

/** A land is left behind for good: its people look back, count what they have learnt, and set off with all they own. */
export class CampaignRelocateProcessPage extends BasePage {
  readonly pageId = PageID.CampaignRelocateProcessPage;
  private farewell: CampaignRelocateProcessModel = { cultureLevel: 0, resetRewardId: '' };
  private isMapReady = false;
  private isMorning = false;

  private readonly scene = new JourneyScene({ zoom: 0.64, road: ROAD });
  private readonly land = new LandWindow({ zoom: 0.41, left: -RIM, right: -RIM, top: -RIM, bottom: BOARD - RIBBON });
  private readonly confetti = newConfetti();
  private readonly place = new Ribbon('');
  private readonly culture = new CampaignRelocateCultureView(() => this.lookAhead());
  private readonly milestone = new CampaignRelocateMilestoneView(() => this.showRewards());
  private readonly rewards = new CampaignRelocateRewardView(() => this.setOff());
  private readonly steps = panel(
    { title: '', height: BOARD, paddingTop: 66 },
    this.culture,
    this.milestone,
    this.rewards,
  );
  private readonly waiting = text('CampaignRelocatePage.label.loading', { look: 'title', align: 'center' });
  protected override readonly board = column(
    { name: 'root', width: '100%', height: '100%', justifyContent: 'flex-end', alignItems: 'center' },
    row({ left: 0, right: 0, top: 70 + notch.top, height: 90, ...middle }, this.place),
    row({ left: 0, right: 0, bottom: 160 + notch.foot, ...middle }, this.waiting),
    this.steps,
  );

  constructor() {
    super();
    this.land.tint = EVENING_SUN;
    this.add(this.scene, this.land);
    this.addChild(this.confetti);
  }

  protected override addListeners() {
    vlt.event.on(EventName.CAMPAIGN_ENTER_COMPLETE, this.onMapReady, this);
  }

  override onEnter(farewell: CampaignRelocateProcessModel) {
    this.farewell = farewell;
    const { achieved, land } = this.farewell;
    this.isMapReady = !CampaignManager.DisableRefresh; // nothing is under way: the player sees what he missed
    this.isMorning = false;
    this.opacity = 255;
    this.steps.pivot.y = 0;
    this.waiting.active = false;
    features.TutorialController.setIgnore(true);
    this.scene.start(JourneyTime.Evening);
    this.land.active = land !== undefined;
    if (land) {
      const known = Object.values(land.map).filter(({ fog }) => !fog);
      this.land.showLand(known, land.mapRadius, land.camp.cellId);
    }
    this.showPlace(achieved?.name);
    this.show(this.culture, 'CampaignRelocatePage.culture.title');
    this.culture.showView(achieved, getResetRewards(this.farewell.resetRewardId).culture);
    this.celebrate();
  }
  override onExit(_args?: unknown, done?: () => void) {
    this.scene.stop();
    features.TutorialController.setIgnore(false);
    done?.();
  }
  /** It waits for its buttons. */
  override onClose() {}

  /** Away from the old land, into the night. */
  private lookAhead() {
    this.scene.passTo(JourneyTime.Night);
    tween(this.land)
      .to(0.8, { opacity: 0 }, { easing: 'fade' })
      .call(() => {
        this.land.active = false;
      })
      .start();
    this.culture.exitView(() => this.showMilestone());
  }
  private showMilestone() {
    if (this.milestone.isPathWalked(this.farewell.cultureLevel)) return this.showRewards();
    this.show(this.milestone, 'MilestonePage.title');
    this.milestone.showView(this.farewell.cultureLevel);
  }
  private showRewards() {
    this.show(this.rewards, 'CampaignResetStageRewardPage.title');
    this.rewards.showView(getResetRewards(this.farewell.resetRewardId).others);
  }

  /** The sun rises over the new land, at the earliest when its map stands. */
  private setOff() {
    forgetDeparture(); // he has seen it all, even if he closes the app on the way
    tween(this.steps.pivot)
      .to(SUNRISE, { y: -BOARD - RIBBON }, { easing: 'sineInOut' })
      .start();
    this.scene.passTo(JourneyTime.Morning, SUNRISE);
    this.scene.comeNear(0.8 * SUNRISE); // the meadow is there before the board has left
    this.showPlace(CampaignManager.getCampaignName());
    this.celebrate();
    this.scheduleOnce(() => {
      this.isMorning = true;
      this.waiting.active = !this.isMapReady;
      if (this.isMapReady) this.arrive();
      else this.scheduleOnce(() => this.onMapReady(), PATIENCE);
    }, SUNRISE);
  }
  private onMapReady() {
    if (this.isMapReady) return;
    this.isMapReady = true;
    if (this.isMorning) this.arrive();
  }
  private arrive() {
    this.waiting.active = false;
    flyToCamp();
    tween<CampaignRelocateProcessPage>(this)
      .to(0.6, { opacity: 0 }, { easing: 'fade' })
      .call(() => this.closePage(true))
      .start();
  }

  private show(step: StepView, title: string) {
    for (const one of [this.culture, this.milestone, this.rewards]) one.active = one === step;
    if (this.steps.ribbon) this.steps.ribbon.string = i18n.t(title);
  }
  private showPlace(name = '') {
    this.place.string = name;
    this.place.active = name !== '';
    this.place.uniformScale = 0.7;
    tween(this.place).to(0.3, { uniformScale: 1 }, { easing: 'backOut' }).start();
  }
  private celebrate() {
    this.confetti.burst(72);
  }

  protected override onResize(_width: number, height: number) {
    this.confetti.posY = height / 2 + 40;
  }
}

function newConfetti() {
  const emitter = new Particles({
    pictures: ['ui/flat-8'],
    rate: 0,
    capacity: 160,
    life: [2.2, 3.8],
    speed: [60, 260],
    direction: -90,
    spread: 60,
    area: { width: 760, height: 120 },
    pull: -60,
    size: [0.5, 1],
    spin: [-360, 360],
    tint: CONFETTI,
  });
  emitter.eventMode = 'none';
  return emitter;
}
