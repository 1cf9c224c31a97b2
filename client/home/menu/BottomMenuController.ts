import { isRunning } from '../../../rules/session';
import { CampaignManager } from '../../campaign/CampaignManager';
import { MilestoneController } from '../../campaign/milestones/MilestoneController';
import { AppContext } from '../../core/AppContext';
import { BadgeContext } from '../../core/BadgeContext';
import { BadgeType } from '../../core/BadgeType';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { isPageRegistered, type PlainPageID } from '../../core/PageRegistry';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';

/** What the menu leads to. `Focus` and `Main` switch between the two faces of the focus edition. */
export enum BottomMenuType {
  None = 0,
  Focus = 1,
  Main = 2,
  CardPack = 3,
  Bag = 4,
  Book = 6,
  Milestone = 7,
  Record = 10,
  Sync = 11,
  TrainingPlan = 12,
}

export enum MenuListType {
  Main = 0,
  Focus = 1,
}

export interface BottomMenuItemViewModel {
  type: BottomMenuType;
  icon: string;
  name: string;
  /** Stands below the name. */
  value?: string;
  position: { x: number; y: number };
  onClick(vm: BottomMenuItemViewModel): void;
}

interface Entry {
  icon: string;
  name: string;
  page: PlainPageID;
  badge?: BadgeType;
  isOpen(): boolean;
}

const { hasResetCampaignOnce } = GameContext;
const always = () => true;
const entries: Partial<Record<BottomMenuType, Entry>> = {
  [BottomMenuType.Bag]: {
    icon: 'Icon_MainWarehouse-2x',
    name: 'bag',
    page: PageID.BagPage,
    isOpen: GameContext.isFunctionOpen_Bag,
  },
  [BottomMenuType.CardPack]: {
    icon: 'Icon_MainCard-2x',
    name: 'cardPack',
    page: PageID.CardPackPage,
    badge: BadgeType.BottomMenu_CardPack,
    isOpen: GameContext.isFunctionOpen_CardPack,
  },
  [BottomMenuType.Milestone]: {
    icon: 'Icon_MainCivilization-2x',
    name: 'milestone',
    page: PageID.MilestonePage,
    badge: BadgeType.BottomMenu_Milestone,
    isOpen: hasResetCampaignOnce,
  },
  [BottomMenuType.Book]: {
    icon: 'Icon_MainFile-2x',
    name: 'book',
    page: PageID.BookPage,
    badge: BadgeType.MainUI_Book,
    isOpen: hasResetCampaignOnce,
  },
  [BottomMenuType.Record]: {
    icon: 'Icon_MainRecord-2x',
    name: 'record',
    page: PageID.RecordPage,
    isOpen: hasResetCampaignOnce,
  },
  [BottomMenuType.Sync]: {
    icon: 'Icon_MainSycn-2x',
    name: 'sync',
    page: PageID.FocusSyncPage,
    isOpen: hasResetCampaignOnce,
  },
  [BottomMenuType.TrainingPlan]: {
    icon: 'Icon_MainTrain-2x',
    name: 'trainingPlan',
    page: PageID.TrainingPlanPage,
    badge: BadgeType.BottomMenu_TrainingPlan,
    isOpen: () => Boolean(GameContext.getMember()?.trainingPlan),
  },
  [BottomMenuType.Focus]: { icon: 'Icon_MainFocus-2x', name: 'focus', page: PageID.FocusPage, isOpen: always },
  [BottomMenuType.Main]: { icon: 'Icon_BackGame_03-2x', name: 'main', page: PageID.CampaignPage, isOpen: always },
};

const town = [BottomMenuType.Bag, BottomMenuType.Milestone, BottomMenuType.Book];
const townWithFocus = [BottomMenuType.Bag, BottomMenuType.CardPack, BottomMenuType.Milestone, BottomMenuType.Book];
const focus = [BottomMenuType.Record, BottomMenuType.TrainingPlan];
/** The companion app is one for phones. */
const focusOnPhone = [BottomMenuType.Sync, ...focus];

/** What the menu at the foot of the screen offers, and where it leads. */
export class BottomMenuController {
  /** The list that was asked for last, also before the menu was there. */
  static list?: MenuListType;

  static showMenu(list: MenuListType) {
    BottomMenuController.list = list;
    vlt.event.emit(EventName.BOTTOM_MENU_UPDATE, list);
  }

  static getMenuList(list: MenuListType): readonly BottomMenuType[] {
    if (list === MenuListType.Focus) return AppContext.IS_NATIVE_PLATFORM ? focusOnPhone : focus;
    return AppContext.IS_FOCUS_EDITION ? townWithFocus : town;
  }
  /** The big button beside the list. */
  static getSwitch(list: MenuListType): BottomMenuType {
    if (!AppContext.IS_FOCUS_EDITION) return BottomMenuType.CardPack;
    return list === MenuListType.Focus ? BottomMenuType.Main : BottomMenuType.Focus;
  }
  /** Hidden entries leave their places empty, so that the others never move. */
  static generateMenuItemViewModels(list: readonly BottomMenuType[]): BottomMenuItemViewModel[] {
    const all = list.map((type, slot) => ({
      type,
      icon: BottomMenuController.getMenuItemIcon(type),
      name: BottomMenuController.getMenuItemName(type),
      value: type === BottomMenuType.Milestone ? String(MilestoneController.getCultureLevel()) : undefined,
      position: BottomMenuController.getMenuItemPosition(slot),
      onClick: BottomMenuController.onMenuClick,
    }));
    return all.filter(({ type }) => BottomMenuController.isMenuVisible(type));
  }
  static getMenuItemPosition(slot: number) {
    return AppContext.IS_FOCUS_EDITION ? { x: 49 + 104 * slot, y: 0 } : { x: 78 + 166 * slot, y: 0 };
  }
  static getMenuItemIcon(type: BottomMenuType): string {
    return entries[type]?.icon ?? '';
  }
  static getMenuItemName(type: BottomMenuType): string {
    return i18n.t(`BottomMenu.name.${entries[type]?.name}`);
  }
  static getMenuItemBadge(type: BottomMenuType): BadgeType {
    return entries[type]?.badge ?? BadgeType.None;
  }
  static isMenuVisible(type: BottomMenuType): boolean {
    const entry = entries[type];
    return entry !== undefined && isPageRegistered(entry.page) && entry.isOpen();
  }

  static onMenuClick({ type }: BottomMenuItemViewModel) {
    void BottomMenuController.handleMenuClick(type);
  }
  static async handleMenuClick(type: BottomMenuType) {
    const isFocusing = vlt.ui.isPageOpen(PageID.FocusPage) && isRunning(GameContext.getMember()?.currentActivity);
    if (isFocusing) return; // the menu is fading away: whoever left the session now would find no way back
    const page = entries[type]?.page;
    if (!page || !BottomMenuController.isMenuVisible(type)) {
      return GameContext.showTips(i18n.t('Function.tip.notOpen'));
    }
    if (type === BottomMenuType.Main) return returnToTown();
    if (type === BottomMenuType.Bag) await CampaignManager.refresh(true);
    if (type === BottomMenuType.TrainingPlan) await features.TrainingPlanController.refresh();
    vlt.ui.open(page);
    if (type === BottomMenuType.Book) noteFirstVisit();
  }
}

/** When the app started on the focus page, the map has yet to be built. */
function returnToTown() {
  if (vlt.ui.getPage(PageID.CampaignPage)?.hasLand) return vlt.ui.animClose(PageID.FocusPage);
  vlt.ui.open(PageID.CampaignLoadingPage, {
    onLoadingStart: () => vlt.ui.close(PageID.FocusPage, true),
    onLoadingEnd: () => CampaignManager.handleBackCampaign(),
  });
}

function noteFirstVisit() {
  if (BadgeContext.getBadgeTimestamp(BadgeType.MainUI_Book)) return;
  BadgeContext.saveBadgeTimestamp(BadgeType.MainUI_Book);
  BadgeContext.updateBookBadge();
}
