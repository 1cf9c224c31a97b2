import { STARTER_PACK } from '../../../rules/draw';
import { STEPS } from '../../../rules/guide';
import { QUESTS } from '../../../rules/tutorial';

/** Steps and quests that are treated in a way of their own. */
export const TutorialConst = {
  /** Pointed out once for each quest, taken or not: the way out of a page. */
  TUTORIAL_DISPLAY_ONCE: [STEPS.closeDetails, STEPS.returnToTown] as readonly string[],
  /** These leave a choice: nothing is darkened. */
  FREE_CHOICE_IDS: [STEPS.returnOrStay, STEPS.chooseOwnTime] as readonly string[],
  START_BUILD_QUEST_ID: QUESTS.buildDrawnCard,
  STAGE_QUEST_PAGE_INFO_ID: STEPS.hearOfGoals,
  SORT_CONSTRUCT_BUILDING_CARD_ID: STEPS.chooseCardOfType,
  SORT_CONSTRUCT_BUTTON_ID: STEPS.buildCardOfType,
  NEWBIE_CARD_PACK_DRAW_BUTTON_ID: STEPS.drawFromStarterPack,
  NEWBIE_CARD_PACK_ID: STARTER_PACK,
  WAITING_RECLAIM_COMPLETE_ID: STEPS.waitForLandInSilence,
  WAITING_BUILDING_COMPLETE_ID: STEPS.waitForBuilding,
  SELECT_RECYCLE_BUILDING_ID: STEPS.tapWeakestBuilding,
  FOCUS_PAGE_START_INFO_ID: STEPS.hearOfFirstSession,
  FOCUS_PAGE_PROGRESS_INFO_ID: STEPS.hearOfPeopleAtWork,
  FOCUS_PAGE_PROGRESS_INFO_ID_2: STEPS.putPhoneDown,
};
