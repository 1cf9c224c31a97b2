/*
 * Presents rewards that were already granted and, if asked, lets them fly to the purse when the
 * button closes the board. Entering drops amounts below one, keeps the rest, holds them back from
 * the purse and fills the list in the same order. Closing relies on that order, pairing each cell
 * with the kept reward of the same index. The hold ends when the page exits or is entered anew.
 */
import type { IConsumable } from '../../rules/campaign';
import { PageID } from '../core/PageID';
import { settleLayouts } from '../engine/flex';
import { label } from '../engine/label';
import { FreePicture } from '../engine/picture';
import { ScrollView } from '../engine/scroll';
import { localPos, worldPos } from '../engine/space';
import { stopTweens, tween } from '../engine/tween';
import { AlertPage } from '../framework/AlertPage';
import { i18n } from '../framework/LanguageData';
import { ListViewCtrl } from '../framework/ListViewCtrl';
import { actions, mainButton } from '../framework/look/buttons';
import { celebrate, type Occasion, sparkle } from '../framework/look/feast';
import { popup } from '../framework/look/frames';
import { flyToPurse, holdBack } from './effects/flight';
import { ItemController } from './ItemController';
import { CommonItemView, type CommonItemViewModel } from './items/CommonItemView';

export interface ClaimedRewards {
  rewards: readonly (IConsumable & Partial<CommonItemViewModel>)[];
  title?: string;
  desc?: string;
  /** Gems and development fly to the purse when it closes. */
  showEffect?: boolean;
  /** Won with patience: it is celebrated, and rays turn behind the board. */
  occasion?: Occasion;
}

const CELL = 120;
/**
 * Four cells and the three gaps between them, 4 * 120 + 3 * 14 = 522. The 14 has to match the
 * list's gap, or a row of four may no longer fit.
 */
const WIDE = 4 * CELL + 3 * 14;

/** What was just received. Its button closes it, or a tap beside it. */
export class ClaimRewardViewLite extends AlertPage {
  readonly pageId = PageID.ClaimRewardViewLite;
  private readonly rays = new FreePicture('ui/rays');
  private claimed: ClaimedRewards = { rewards: [] };
  /** Lets the purse count what is shown here. */
  private release = () => {};
  private readonly desc = label('', { align: 'center', lines: 3 });
  private readonly list = new ListViewCtrl<CommonItemViewModel, CommonItemView>(() => new CommonItemView(CELL), {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    gap: 14,
  });
  private readonly okBtn = mainButton('Btn.ok', 'gold').addClickListener(this.onCloseBtnClick, this);
  protected override readonly board = popup(
    { title: '', rank: 'gold' },
    this.desc,
    new ScrollView({ maxHeight: 600, paddingVertical: 20 }, this.list),
    actions(this.okBtn),
  );

  protected override onLoad() {
    super.onLoad();
    // Taps go through the rays to what lies under them.
    this.rays.eventMode = 'none';
    this.rays.uniformScale = 2.4;
    this.addChildAt(this.rays, 2); // above the dark, below the board
  }

  override onEnter(claimed: ClaimedRewards) {
    const rewards = claimed.rewards.filter(({ value }) => value >= 1); // less is not seen yet
    this.claimed = { ...claimed, rewards };
    const { title, desc, showEffect } = claimed;
    // An earlier hold ends before the next begins, since the field has room for one. After an exit
    // this calls the old function a second time, so it has to bear that.
    this.release();
    this.release = holdBack(showEffect ? rewards : []);
    if (this.board.ribbon) this.board.ribbon.string = title ?? i18n.t('ClaimRewardView.title');
    this.desc.string = desc ?? i18n.t('ClaimRewardView.desc');
    // Up to four rewards stand centred in one row; from five on they wrap, and a short last row
    // begins at the left.
    this.list.setStyle({ maxWidth: WIDE, justifyContent: rewards.length > 4 ? 'flex-start' : 'center' });
    this.list.init(rewards.map((reward) => ({ ...reward, onClick: ItemController.handleItemClick })));
    // The cells come one after another: the third, with index 2, waits 0.1 + 2 * 0.07 = 0.24
    // seconds.
    for (const [i, cell] of this.list.itemViews.entries()) popIn(cell, 0.1 + i * 0.07);
    this.rays.active = claimed.occasion !== undefined;
    if (!claimed.occasion) return;
    this.turnRays();
    celebrate(this, this.board, claimed.occasion);
  }

  override onCloseBtnClick() {
    for (const [i, cell] of this.list.itemViews.entries()) {
      const reward = this.claimed.showEffect && this.claimed.rewards[i];
      // The flight starts before the page closes and is not waited for.
      if (reward) void flyToPurse(reward, cell);
    }
    super.onCloseBtnClick();
  }

  override onExit(args?: unknown, done?: () => void) {
    this.release();
    // The turning repeats forever, so it has to be stopped by hand.
    stopTweens(this.rays);
    super.onExit(args, done);
  }

  private turnRays() {
    // The board's height depends on the new texts and rewards, so the layout must be settled
    // before it is measured.
    settleLayouts();
    const head = worldPos(this.board, { x: 0, y: this.board.boxHeight / 2 });
    this.rays.posY = localPos(this, head).y;
    this.rays.opacity = 0;
    tween(this.rays).to(0.4, { opacity: 200 }).start();
    tween(this.rays)
      .repeatForever(tween(this.rays).by(14, { angle: -360 }))
      .start();
  }
}

/**
 * The sparkle comes when the delay ends, just before the cell starts to grow.
 */
function popIn(cell: CommonItemView, delay: number) {
  stopTweens(cell); // it may still come in from the rewards before
  cell.uniformScale = 0;
  const onArrival = () => sparkle(cell);
  tween(cell).delay(delay).call(onArrival).to(0.25, { uniformScale: 1 }, { easing: 'backOut' }).start();
}
