/*
 * Celebrates the highest milestone reached: the popup opens with the old level and picture, and a
 * timed sequence swaps in the new ones, lists what has opened and brings up the button. onEnter()
 * prepares the old state and rise() runs the sequence. While isAnimating is set, neither the
 * button nor closing has any effect. The callback is owed once: it is either called on closing or
 * handed on to the milestone page, and the field is emptied in both cases.
 */
import { features } from '../../core/Features';
import { PageID } from '../../core/PageID';
import { box, column } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { actions, mainButton } from '../../framework/look/buttons';
import { celebrate, type Occasion } from '../../framework/look/feast';
import { popup } from '../../framework/look/frames';
import { middle } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';
import { AGES } from './ages';
import { getCulture, MilestoneController } from './MilestoneController';
import { MilestoneLevelUpItemView, type MilestoneLevelUpItemViewModel } from './MilestoneLevelUpItemView';

export interface MilestoneLevelUpModel {
  /** Instead of what the player has. */
  culture?: number;
  /** Once, when the player is through. */
  callback?: () => void;
}

/** One feature after the other comes in. */
const EACH = 0.2;

/** A new level of culture, celebrated. */
export class MilestoneLevelUpView extends AlertPage {
  readonly pageId = PageID.MilestoneLevelUpView;
  private readonly rays = picture('ui/rays', { width: 760, height: 760, top: -210, left: -69 });
  private readonly window = picture('', { width: 230, height: 230 });
  private readonly level = label('', { size: 'title', look: 'title', align: 'center' });
  private readonly list = new ListViewCtrl<MilestoneLevelUpItemViewModel, MilestoneLevelUpItemView>(
    () => new MilestoneLevelUpItemView(),
  );
  private readonly news = column({ minHeight: 130, justifyContent: 'center' }, this.list);
  private readonly okBtn = mainButton('MilestoneUpgradeView.btn.ok').addClickListener(this.confirm, this);
  protected override readonly board = popup(
    { title: 'MilestoneUpgradeView.title' },
    box(
      { height: 340, flexShrink: 0, clip: true, gap: 8, ...middle, back: 'ui/flat-22', backTint: '#7F57B3' },
      this.rays,
      this.window,
      this.level,
    ),
    this.news,
    actions(this.okBtn),
  );
  private callback?: () => void;
  private isAnimating = false;

  override onEnter({ culture, callback }: MilestoneLevelUpModel = {}) {
    this.callback = callback;
    // Has to be cleared before the early return below, since onCloseBtnClick() does nothing while
    // it is set.
    this.isAnimating = false;
    // A culture of 0 counts as not given, and the player's own is taken.
    const reached = MilestoneController.getReached(culture || getCulture());
    const last = reached.at(-1);
    if (!last) return this.onCloseBtnClick();
    const [before = '', after = ''] = last.IconName.map((name) => ResPath.TexMilestone + name);
    const codes = MilestoneController.getAttributeTypes(last) ?? [];
    this.window.path = before;
    // The level before this one, so with 3 milestones reached it starts at 2; rise() changes it to
    // 3.
    this.level.string = MilestoneController.getLevelName(reached.length - 1);
    // Lines from an earlier visit must not show before the new picture is there.
    this.list.init([]);
    this.news.active = codes.length > 0;
    this.rise(reached.length, after, codes, last.MilestoneID in AGES ? 'age' : 'goal');
  }

  override onExit(_args?: unknown, done?: () => void) {
    for (const one of [this.rays, this.window, this.level, this.okBtn]) stopTweens(one);
    done?.();
  }

  /** The guide's players go on with it; the others are led to the path. */
  private confirm() {
    if (this.isAnimating) return;
    // MilestonePage calls the callback when it is left. The field is emptied here so that
    // onCloseBtnClick() doesn't call it as well, and too early.
    if (features.TutorialController.isTutorialQuestComplete) {
      vlt.ui.open(PageID.MilestonePage, this.callback);
      this.callback = undefined;
    }
    this.onCloseBtnClick();
  }

  override onCloseBtnClick() {
    if (this.isAnimating) return;
    const { callback } = this;
    // Emptied before the call, so that closing a second time can't run it again.
    this.callback = undefined;
    this.closePage(true);
    callback?.();
  }

  /** The old level gives way to the new one, then comes what it opens, at last the button. */
  private rise(level: number, icon: string, codes: readonly string[], occasion: Occasion) {
    const { window, rays, okBtn } = this;
    this.isAnimating = true;
    rays.alpha = 0;
    okBtn.opacity = 0;
    const showNew = () => {
      window.path = icon;
      celebrate(this, this.board, occasion);
      // The delays count from this moment, when the picture changes, and not from the start of
      // rise().
      this.list.init(
        codes.map((code, index) => ({
          index,
          active: true,
          desc: describe(code),
          delay: EACH * index,
          duration: EACH,
        })),
      );
    };
    tween(this.level)
      .delay(0.65)
      .to(0.08, { uniformScale: 1.15 })
      .call(() => {
        this.level.string = MilestoneController.getLevelName(level);
      })
      .to(0.08, { uniformScale: 1 })
      .start();
    tween(window).delay(0.75).to(0.1, { uniformScale: 1.2 }).call(showNew).to(0.1, { uniformScale: 1 }).start();
    // Starts at 0.85 seconds, just when the window has grown for 0.1 after its delay of 0.75 and
    // the picture changes.
    tween(rays).delay(0.85).to(0.2, { alpha: 1 }).start();
    // A tween of its own, because the turning repeats while the fade runs once; onExit() stops
    // both.
    tween(rays)
      .repeat(tween(rays).by(14, { angle: -360 }))
      .start();
    const ready = () => {
      this.isAnimating = false;
    };
    // The button starts to appear together with the last line. With 3 codes that is 0.65 + 0.6 =
    // 1.25 seconds, and the third line starts at 0.85 + 0.4 = 1.25 too. Only after its fade can
    // the page be left.
    tween(okBtn)
      .delay(0.65 + EACH * codes.length)
      .to(0.15, { opacity: 255 })
      .call(ready)
      .start();
  }
}

/**
 * Stands below the class as a const, which works because it is first called when a page is shown,
 * long after the module has loaded.
 */
const describe = (code: string) => i18n.t(`Milestone.attributeType.${code}`);
