import { TutorialType } from '../../../../rules/guide';
import { features } from '../../../core/Features';
import { GameContext } from '../../../core/GameContext';
import { PageID } from '../../../core/PageID';
import { BottomMenuType } from '../../menu/BottomMenuController';
import { menuItem } from './menuItem';
import { findNode, isInFront, isMapInFront, isOpen, noneOpen, type StepKind } from './StepKind';

const isRunning = () => GameContext.getMember()?.currentActivity?.status.startsWith('PROGRESS') ?? false;
const isStrict = () => features.FocusController.getInHardMode();
/** Where a session is chosen and started. */
const about = () => findNode('FocusPage/prepareView/board');
const { FocusPage, FocusHardModePage, FocusSuccessPage, RecordPage, BlockView } = PageID;

const back: StepKind = {
  about,
  isDue: () => !isRunning() && isOpen(FocusPage) && noneOpen(BlockView) && !isMapInFront() && isInFront(FocusPage),
  find: () => menuItem(BottomMenuType.Main),
};

/** Steps of the focus edition: how a session is started, and how one comes back to town. */
export const focusSteps: Partial<Record<string, StepKind>> = {
  [TutorialType.FOCUS_PAGE_START_INFO]: {
    isTold: true,
    isHandOnBoard: true,
    isBright: true,
    about,
    isDue: () => !isRunning(),
  },
  [TutorialType.FOCUS_PAGE_START_BUTTON]: {
    about,
    isDue: () => !isRunning() && noneOpen(FocusSuccessPage) && isInFront(FocusPage),
  },
  [TutorialType.FOCUS_PAGE_PROGRESS_INFO]: { isTold: true, isBright: true, isDue: isRunning },
  [TutorialType.FOCUS_PAGE_COMPLETE_BUTTON]: {},
  [TutorialType.FOCUS_PAGE_BACK_BUTTON]: back,
  [TutorialType.FOCUS_FAST_FORWARD_TRIGGER_BUTTON]: { isBright: true },
  [TutorialType.FOCUS_HARD_MODE_BUTTON]: {
    isDue: () => noneOpen(FocusHardModePage, RecordPage) && !isStrict() && !isRunning(),
  },
  [TutorialType.FOCUS_HARD_MODE_SWITCH_BUTTON]: { isDue: () => !isStrict() },
  [TutorialType.FOCUS_HARD_MODE_CONFIRM_BUTTON]: { isDue: isStrict },
  [TutorialType.FOCUS_PAGE_CLOSE_BUTTON]: back, // the menu is the one way back to town
};
