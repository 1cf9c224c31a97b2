import { TutorialType } from '../../../../rules/guide';
import type { MilestonePage } from '../../../campaign/milestones/MilestonePage';
import { CardPackController } from '../../../collections/packs/CardPackController';
import type { CardPackPage } from '../../../collections/packs/CardPackPage';
import type { CardPackResultView } from '../../../collections/packs/CardPackResultView';
import { GameContext } from '../../../core/GameContext';
import { PageID } from '../../../core/PageID';
import { CampaignQuestController } from '../../../lifecycle/quests/CampaignQuestController';
import type { CampaignQuestPage } from '../../../lifecycle/quests/CampaignQuestPage';
import { TutorialConst } from '../TutorialDefines';
import { hasCard, isAlmostBack } from './help';
import { withRoom } from './room';
import { isInFront, noneOpen, openPage, type StepKind } from './StepKind';

const getPacks = () => openPage(PageID.CardPackPage, (page): page is CardPackPage => 'isCardPackSelect' in page);
const isStarterChosen = () => getPacks()?.isCardPackSelect(TutorialConst.NEWBIE_CARD_PACK_ID) ?? false;

const isResultShown = () => {
  const result = openPage(PageID.CardPackResultView, (page): page is CardPackResultView => 'isWaiting' in page);
  return result !== undefined && !result.isWaiting && isInFront(PageID.CardPackResultView);
};
const canDraw = () => noneOpen(PageID.CardPackPreviewPage, PageID.CardPackResultView, PageID.BuildingCapacityView);

interface Scouts {
  getFirstScoutModel(): { exploring: boolean; canClaim: boolean; completeAt?: number } | undefined;
}
const getScout = () =>
  isInFront(PageID.TradePage)
    ? openPage(PageID.TradePage, (page): page is Scouts => 'getFirstScoutModel' in page)?.getFirstScoutModel()
    : undefined;

const { ClaimRewardViewLite, ItemDetailPage, CampaignResetPage, CampaignCreateSinglePage } = PageID;
/** Steps on full pages: card packs, goals and the way to the next land, milestones, trade. */
export const pageSteps: Partial<Record<string, StepKind>> = {
  [TutorialType.CARD_PACK_NEWBIE_PACK]: {
    isDue: () => getPacks() !== undefined && !isStarterChosen() && canDraw(),
    find: () => getPacks()?.getOptionView(TutorialConst.NEWBIE_CARD_PACK_ID),
  },
  [TutorialType.CARD_PACK_DRAW_BUTTON]: withRoom({
    isDue: ({ row }) =>
      canDraw() && (row.TutorialID !== TutorialConst.NEWBIE_CARD_PACK_DRAW_BUTTON_ID || isStarterChosen()),
  }),
  [TutorialType.CARD_PACK_SERIES_DRAW_BUTTON]: withRoom({ isDue: canDraw }),
  [TutorialType.CARD_PACK_RESULT_INFO]: { isTold: true, isHandOnBoard: true, isDue: isResultShown },
  [TutorialType.CARD_PACK_RESULT_CLOSE]: { isBright: true, isDue: isResultShown },
  [TutorialType.CARD_PACK_CLOSE]: {
    isDue: ({ quest }) => CardPackController.drawComplete && canDraw() && hasCard(quest),
  },

  [TutorialType.STAGE_QUEST_PAGE_INFO]: { isTold: true, hasRipple: true },
  [TutorialType.STAGE_QUEST_PAGE_CLAIM_BUTTON]: {
    isDue: () => !CampaignQuestController.isAllRewardsClaimed() && noneOpen(ItemDetailPage, ClaimRewardViewLite),
    find: () =>
      openPage(
        PageID.CampaignQuestPage,
        (page): page is CampaignQuestPage => 'getUnclaimedGroup' in page,
      )?.getUnclaimedGroup()?.getBtn,
  },
  [TutorialType.STAGE_QUEST_PAGE_RESET]: {
    isDue: () =>
      (GameContext.getCampaign()?.clear ?? false) &&
      CampaignQuestController.isAllRewardsClaimed() &&
      noneOpen(ClaimRewardViewLite, ItemDetailPage, CampaignResetPage, CampaignCreateSinglePage),
  },
  [TutorialType.STAGE_QUEST_PAGE_CLOSE]: { isDue: () => noneOpen(ClaimRewardViewLite, ItemDetailPage) },
  [TutorialType.RESET_EXPLAIN_CONFIRM]: {},
  [TutorialType.RESET_PAGE_INFO]: {
    isDue: () => noneOpen(PageID.CampaignResetConfirmView, PageID.CampaignCoopDetailView),
  },

  [TutorialType.MILESTONE_REWARD_ITEM]: {
    isBright: true,
    isDue: () => noneOpen(PageID.MilestoneDetailView),
    find: () =>
      openPage(
        PageID.MilestonePage,
        (page): page is MilestonePage => 'getFirstRewardItem' in page,
      )?.getFirstRewardItem() ?? undefined,
  },
  [TutorialType.TRADE_FIRST_SCOUT]: {
    isDue() {
      const scout = getScout();
      return scout !== undefined && !scout.exploring && !scout.canClaim;
    },
  },
  [TutorialType.SCOUT_EXPLORE_BUTTON]: {},
  [TutorialType.WAITING_SCOUT_EXPLORE_COMPLETE]: {
    isTold: true,
    isHandOnBoard: true,
    isDue() {
      const { exploring, completeAt = 0 } = getScout() ?? {};
      return exploring === true && isAlmostBack(completeAt);
    },
  },
  [TutorialType.TRADE_FIRST_SCOUT_COMPLETE]: { isDue: () => getScout()?.canClaim ?? false },
};
