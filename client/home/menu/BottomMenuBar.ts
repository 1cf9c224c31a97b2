import type { Container } from 'pixi.js';
import { AppContext } from '../../core/AppContext';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { touchArea } from '../../engine/touch';
import { stopTweens, tween } from '../../engine/tween';
import { BasePage } from '../../framework/BasePage';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { PHONE } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { SideFade } from '../sideFade';
import { BottomMenuController, type BottomMenuItemViewModel, type BottomMenuType } from './BottomMenuController';
import { BottomMenuItemView } from './BottomMenuItemView';
import { BottomMenuSubView } from './BottomMenuSubView';

const HEIGHT = 130;
const TOP = 10;
/** Below the menu; long phones keep their lower edge for a gesture. */
const FOOT = { short: 20, long: 50 };

/** The functions at the foot of the home screen, with the big switch under the thumb. */
export class BottomMenuBar extends BasePage {
  readonly pageId = PageID.BottomMenuBar;
  readonly focusMenuList = new ListViewCtrl<BottomMenuItemViewModel, BottomMenuItemView>(
    () => new BottomMenuItemView(),
    { name: 'list', flexGrow: 1, height: '100%' },
  );
  readonly focusSubMenu = new BottomMenuSubView();
  readonly focusSubNode = row({ name: 'switch', flexShrink: 0 }, this.focusSubMenu);
  private readonly shelf = row(
    {
      name: 'bar',
      alignSelf: 'center',
      bottom: 0,
      width: '100%',
      maxWidth: PHONE + 60,
      paddingTop: TOP,
      justifyContent: 'center',
      alignItems: 'flex-start',
      back: 'ui/shelf',
    },
    row(
      // Four buttons leave room at the edge, three wide ones need all of it.
      { width: PHONE, height: HEIGHT - TOP, paddingLeft: AppContext.IS_FOCUS_EDITION ? 12 : 0, paddingRight: 12 },
      this.focusMenuList,
      this.focusSubNode,
    ),
  );
  protected override readonly board = this.shelf;
  private readonly fade = new SideFade([this.focusMenuList], [this.focusSubNode]);

  protected override onLoad() {
    super.onLoad();
    this.shelf.active = false;
    this.shelf.flex?.onResize(() => touchArea(this.shelf, this.shelf.boxWidth, this.shelf.boxHeight)); // nobody taps the map through it
  }

  override onEnter() {
    this.shelf.setStyle({ height: HEIGHT + (AppContext.IS_FULL_SCREEN ? FOOT.long : FOOT.short) });
    if (AppContext.IS_FOCUS_EDITION) this.fade.reset();
    this.rebuild();
  }

  override onClose() {}

  protected override addListeners() {
    const { event } = vlt;
    event.on(EventName.BOTTOM_MENU_UPDATE, this.rebuild, this);
    event.on(EventName.Language_Changed, this.rebuild, this);
    event.on(EventName.CAMPAIGN_MEMBER_LAND_PROGRESS_UPDATE, this.rebuild, this);
    event.on(EventName.TUTORIAL_QUEST_WIDGET_UPDATE, this.onTutorialUpdate, this);
    event.on(EventName.BOTTOM_MENU_FADE_OUT, () => this.fade.out(), this);
    event.on(EventName.BOTTOM_MENU_FADE_IN, () => this.fade.in(), this);
  }

  /** The button of a function, be it in the row or the big one; nothing while it is not there. */
  getMenuItemView(type: BottomMenuType): Container | undefined {
    if (this.focusSubNode.active && this.focusSubMenu.Type === type) return this.focusSubMenu.itemBtn;
    return this.focusMenuList.itemViews.find(({ vm }) => vm?.type === type);
  }

  private onTutorialUpdate() {
    if (!GameContext.hasResetCampaignOnce()) this.rebuild();
  }

  private rebuild() {
    const { list } = BottomMenuController;
    if (list === undefined) return;
    const entries = BottomMenuController.generateMenuItemViewModels(BottomMenuController.getMenuList(list));
    this.focusMenuList.init(entries);
    const type = BottomMenuController.getSwitch(list);
    const hasSwitch = BottomMenuController.isMenuVisible(type);
    this.focusSubNode.active = hasSwitch;
    if (hasSwitch) this.focusSubMenu.updateView(type);
    this.showShelf(hasSwitch || entries.length > 0);
  }

  /** A newcomer has no menu yet: it rises when there is something in it. */
  private showShelf(isShown: boolean) {
    if (isShown === this.shelf.active) return;
    this.shelf.active = isShown;
    stopTweens(this.shelf.pivot);
    this.shelf.pivot.y = -2 * HEIGHT;
    tween(this.shelf.pivot).to(0.3, { y: 0 }, { easing: 'cubicOut' }).start();
  }
}
