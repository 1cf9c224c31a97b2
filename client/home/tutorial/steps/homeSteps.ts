import { TutorialType } from '../../../../rules/guide';
import { MilestoneController } from '../../../campaign/milestones/MilestoneController';
import { GameContext } from '../../../core/GameContext';
import { BottomMenuType } from '../../menu/BottomMenuController';
import { TutorialConst } from '../TutorialDefines';
import { canSendScout, isGoalUnpaid, isScoutBack } from './help';
import { menuItem } from './menuItem';
import { packsFor, withRoom } from './room';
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
/** Steps that point at the home frame. Hidden buttons are not found. */
export const homeSteps: Partial<Record<string, StepKind>> = {
  [TutorialType.DEVELOPMENT_BAR]: { ...onHome, isTold: true, hasRipple: true },
  [TutorialType.STAGE_QUEST_WIDGET]: {
    tellsAgain: [STAGE_QUEST_PAGE_INFO_ID],
    isDue: () => isMapInFront() && isGoalUnpaid(),
  },
  [TutorialType.STAGE_QUEST_WIDGET_RESET]: {
    tellsAgain: [STAGE_QUEST_PAGE_INFO_ID],
    isDue: () => isMapInFront() && (GameContext.getCampaign()?.clear ?? false),
  },
  [TutorialType.MAIN_UI_EVENT]: onHome,
  [TutorialType.MAIN_UI_TIME_JUMP]: onHome,
  [TutorialType.MAIN_UI_TRADE]: { isDue: () => isMapInFront() && (canSendScout() || isScoutBack()) },
  [TutorialType.FOCUS_HOME_CALENDAR]: { ...onHome, isTold: true },
  [TutorialType.CARD_PACK_HOME_BUTTON]: withRoom({
    ...menu(BottomMenuType.CardPack),
    isDue: (scene) => isMapInFront() && packsFor(scene).length > 0,
  }),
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
