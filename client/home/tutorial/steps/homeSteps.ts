import { TutorialType } from '../../../../rules/guide';
import { MilestoneController } from '../../../campaign/milestones/MilestoneController';
import { GameContext } from '../../../core/GameContext';
import { PageID } from '../../../core/PageID';
import { vlt } from '../../../framework/vlt';
import { BottomMenuBar } from '../../menu/BottomMenuBar';
import { BottomMenuType } from '../../menu/BottomMenuController';
import { TutorialConst } from '../TutorialDefines';
import { isDrawWanted, isScoutWanted } from './help';
import { isMapInFront, type StepKind } from './StepKind';

const {
  STAGE_QUEST_PAGE_INFO_ID,
  FOCUS_PAGE_START_INFO_ID,
  FOCUS_PAGE_PROGRESS_INFO_ID,
  FOCUS_PAGE_PROGRESS_INFO_ID_2,
} = TutorialConst;

const onHome: StepKind = { isDue: isMapInFront };

const menu = (...types: BottomMenuType[]): StepKind => ({
  isDue: isMapInFront,
  find: () => menuItem(...types),
});
/** The first of them that is there. */
export function menuItem(...types: BottomMenuType[]) {
  const bar = vlt.ui.isPageOpen(PageID.BottomMenuBar) && vlt.ui.getPage(PageID.BottomMenuBar);
  return bar instanceof BottomMenuBar ? types.map((type) => bar.getMenuItemView(type)).find(Boolean) : undefined;
}

/** Steps that point at the home frame. Hidden buttons are not found. */
export const homeSteps: Partial<Record<string, StepKind>> = {
  [TutorialType.DEVELOPMENT_BAR]: { ...onHome, isTold: true, hasRipple: true },
  [TutorialType.STAGE_QUEST_WIDGET]: {
    tellsAgain: [STAGE_QUEST_PAGE_INFO_ID],
    isDue: ({ quest }) => isMapInFront() && (GameContext.getCampaign()?.getQuestClearCount() ?? 0) >= quest.goal,
  },
  [TutorialType.STAGE_QUEST_WIDGET_RESET]: {
    tellsAgain: [STAGE_QUEST_PAGE_INFO_ID],
    isDue: () => isMapInFront() && (GameContext.getCampaign()?.clear ?? false),
  },
  [TutorialType.MAIN_UI_EVENT]: onHome,
  [TutorialType.MAIN_UI_TIME_JUMP]: onHome,
  [TutorialType.MAIN_UI_TRADE]: { isDue: () => isMapInFront() && isScoutWanted() },
  [TutorialType.FOCUS_HOME_CALENDAR]: { ...onHome, isTold: true },
  [TutorialType.CARD_PACK_HOME_BUTTON]: {
    ...menu(BottomMenuType.CardPack),
    isDue: ({ quest }) => isMapInFront() && isDrawWanted(quest),
  },
  [TutorialType.MILESTONE_HOME_BUTTON]: {
    ...menu(BottomMenuType.Milestone),
    isDue: () => isMapInFront() && MilestoneController.canClaimRewards(),
  },
  [TutorialType.FOCUS_HOME_BUTTON]: {
    ...menu(BottomMenuType.Focus),
    tellsAgain: [FOCUS_PAGE_START_INFO_ID, FOCUS_PAGE_PROGRESS_INFO_ID, FOCUS_PAGE_PROGRESS_INFO_ID_2],
  },
  [TutorialType.FOCUS_FAST_FORWARD_HOME_BUTTON]: menu(BottomMenuType.Focus),
};
