/*
 * Draws the whole path of culture as a scrolling list of stops, with a bar for the progress to the
 * next one. getStops() turns the milestones and the player's state into view models, and
 * showPath() lays them out for the present width, on entry and again on each resize. On entry the
 * page scrolls to the first reward that waits. A claim made elsewhere arrives as an event and
 * redraws just the stop concerned, and on leaving the callback runs once.
 */
import { BadgeContext } from '../../core/BadgeContext';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { box } from '../../engine/box';
import { settleLayouts } from '../../engine/flex';
import { picture } from '../../engine/picture';
import { ScrollView } from '../../engine/scroll';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { IconButton, leave } from '../../framework/look/buttons';
import { fullPage } from '../../framework/look/frames';
import { VTProgressBar } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CurrencyController } from '../../toolkit/CurrencyController';
import { MathUtil } from '../../toolkit/MathUtil';
import { FullPage } from '../FullPage';
import { AGES, type Signs } from './ages';
import { getCulture, type Milestone, MilestoneController } from './MilestoneController';
import { getPathLength, getStop, MilestoneItemView, type MilestoneItemViewModel } from './MilestoneItemView';

const SKY = '#BFE6F5';
/**
 * The order matters: the first is for a milestone still ahead, the second for one reached.
 */
const PLAIN_SIGNS: Signs = ['Icon_Function_01-2x', 'Icon_Function_02-2x'];

/** The path of culture: a stop for each milestone, and how far it is to the next. */
export class MilestonePage extends FullPage {
  readonly pageId = PageID.MilestonePage;
  private readonly backBtn = leave('back', { name: 'closeBtn' }).addClickListener(this.onClose, this);
  private readonly cultureBtn = new IconButton('trophy').addClickListener(() =>
    GameContext.showTips(i18n.t('MilestonePage.tip.cultureValue')),
  );
  private readonly bar = new VTProgressBar({ flexGrow: 1, height: 40 });
  private readonly path = new ListViewCtrl<MilestoneItemViewModel, MilestoneItemView>(() => new MilestoneItemView());
  private readonly clouds = picture('texture/scenery/clouds', {
    bottom: -1040,
    left: '50%',
    marginLeft: -750,
    width: 1500,
    height: 1624,
  });
  /** Beside the first stop there is room for it. */
  private readonly desc = text('MilestonePage.desc', {
    size: 'note',
    lines: 5,
    align: 'center',
    top: 44,
    right: 24,
    width: 270,
  });
  private readonly view = new ScrollView({ flexGrow: 1, flexBasis: 0, fade: SKY }, this.path, this.desc);
  protected override readonly board = fullPage(
    { title: 'MilestonePage.title', isBroad: true, foot: [this.backBtn, this.cultureBtn, this.bar] },
    box({ flexGrow: 1, flexBasis: 0, clip: true, back: 'ui/flat-22', backTint: SKY }, this.clouds, this.view),
  );
  private callback?: () => void;
  private hasClaimed = false;

  constructor() {
    super();
    // The places of the stops are worked out from the width, so a new width needs new models.
    this.view.flex?.onResize(() => this.showPath());
  }

  override onEnter(callback?: () => void) {
    CurrencyController.disableCampaignRes();
    this.callback = callback;
    this.hasClaimed = false;
    this.showPath();
    settleLayouts();
    // The scroll needs the sizes of the view, so it comes after settleLayouts(). It brings the
    // lower end of the stop to the lower edge of the view. On a narrow path stop 9 ends at 20 + 9
    // * 172 + 276 + 54 = 1898, so a view 1000 high scrolls to 898. With no reward waiting, index 0
    // is used.
    const { index = 0 } = this.getFirstRewardItem()?.vm ?? {};
    this.view.scrollTo(getPathLength(index + 1, this.view.boxWidth) - this.view.boxHeight); // at the top if that shows it
  }

  override onExit(args?: unknown, done?: () => void) {
    super.onExit(args, done);
    if (this.hasClaimed) BadgeContext.updateMilestoneBadge();
    const { callback } = this;
    // Emptied before the call, so that a second onExit() doesn't repeat it.
    this.callback = undefined;
    callback?.();
  }

  protected override addListeners() {
    vlt.event.on(EventName.MILESTONE_REWARD_CLAIMED, this.onClaimed, this);
  }

  /** Where the guide points its finger. */
  getFirstRewardItem(): MilestoneItemView | null {
    // The stop at the end has no unlocked in its model, so it is never found here.
    return this.path.itemViews.find(({ vm }) => vm?.unlocked && !vm.claimed) ?? null;
  }

  private onClaimed(_name: string, milestoneId: string) {
    this.hasClaimed = true;
    const stop = this.path.itemViews.find(({ vm }) => vm?.milestoneId === milestoneId);
    // The claim is looked up again, because the event also comes after a request that failed. The
    // other stops and the scroll position stay as they are.
    if (stop?.vm) stop.initItemView({ ...stop.vm, claimed: isClaimed(milestoneId) });
  }

  private showPath() {
    const width = this.view.boxWidth;
    const stops = getStops(width);
    // The stops are placed by coordinates, so the height is worked out by the same rules, the stop
    // of what is still to come included.
    this.path.setStyle({ height: getPathLength(stops.length, width) });
    this.path.init(stops);
    const culture = getCulture();
    // Once all milestones are reached, the first stop not unlocked is the one at the end, which
    // has no condition. Then next is the culture itself and the bar is full.
    const next = stops.find((stop) => !stop.unlocked)?.condition ?? culture;
    this.bar.progress = culture / next;
    this.bar.words.string = `${culture}/${next}`;
  }
}

const isClaimed = (id: string) => GameContext.getMember()?.isMilestoneRewardsClaimed(id) ?? false;

/** Of the way between two stops. */
function getShareGone({ UnlockCondition: from }: Milestone, next?: Milestone): number {
  // With 25 culture between stops at 20 and 30 this is 5 / 10 = 0.5, and two of the four stones
  // turn golden. Ways already walked are clamped to 1, those ahead to 0, and the last milestone
  // has 0 for want of a next one.
  return next ? MathUtil.clamp((getCulture() - from) / (next.UnlockCondition - from), 0, 1) : 0;
}

function getWay(index: number, width: number) {
  // getStop() is plain arithmetic, so it also answers for an index past the end of the path. On a
  // narrow board the way from stop 0 to stop 1 is 324 to the right and 172 down, and the next one
  // goes 324 back to the left.
  const [place, next] = [getStop(index, width), getStop(index + 1, width)];
  return { place, way: { x: next.x - place.x, y: next.y - place.y } };
}

function getStops(width: number): MilestoneItemViewModel[] {
  const reached = MilestoneController.getReached().length;
  const path = MilestoneController.getPath();
  const stops = path.map((row, index): MilestoneItemViewModel => {
    const id = row.MilestoneID;
    // Relies on the reached milestones being the first ones of the path, in the same order.
    const unlocked = index < reached;
    const age = AGES[id];
    // A new age has signs of its own; another milestone gets the plain ones if it opens something,
    // and otherwise no sign at all.
    const signs = age?.signs ?? (MilestoneController.getAttributeTypes(row)?.length ? PLAIN_SIGNS : undefined);
    return {
      milestoneId: id,
      index,
      ...getWay(index, width),
      name: MilestoneController.getMilestoneName(row.Name),
      icon: age ? undefined : row.IconName[unlocked ? 1 : 0],
      spinePath: age?.spinePath,
      condition: row.UnlockCondition,
      unlocked,
      claimed: isClaimed(id),
      current: index === reached - 1,
      gone: getShareGone(row, path[index + 1]),
      opens: signs?.[unlocked ? 1 : 0],
      decoLeft: row.PatternLResourceName,
      decoRight: row.PatternRResourceName,
    };
  });
  // Without a milestoneId the stop can't be pressed and shows no level, price or stones.
  const beyond = {
    index: path.length,
    ...getWay(path.length, width),
    name: i18n.t('MilestonePage.label.lock'),
    icon: 'Icon_History_Pic_00-2x',
  };
  return [...stops, beyond];
}
