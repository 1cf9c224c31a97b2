import { TutorialType } from '../../../../rules/guide';
import type { MilestonePage } from '../../../campaign/milestones/MilestonePage';
import { CardPackController } from '../../../collections/packs/CardPackController';
import type { CardPackPage } from '../../../collections/packs/CardPackPage';
import type { CardPackResultView } from '../../../collections/packs/CardPackResultView';
import { GameContext } from '../../../core/GameContext';
import { PageID } from '../../../core/PageID';
import type { CampaignQuestPage } from '../../../lifecycle/quests/CampaignQuestPage';
import { TutorialConst } from '../TutorialDefines';
import { canSendScout, hasCard, isGoalUnpaid } from './help';
import { packsFor, withRoom } from './room';
import { findNode, isInFront, noneOpen, openPage, type StepKind, type StepScene } from './StepKind';

const getPacks = () => openPage(PageID.CardPackPage, (page): page is CardPackPage => 'isCardPackSelect' in page);
const isStarterChosen = () => getPacks()?.isCardPackSelect(TutorialConst.NEWBIE_CARD_PACK_ID) ?? false;

const isResultShown = () => {
  const result = openPage(PageID.CardPackResultView, (page): page is CardPackResultView => 'isWaiting' in page);
  return result !== undefined && !result.isWaiting && isInFront(PageID.CardPackResultView);
};
const canDraw = () => noneOpen(PageID.CardPackPreviewPage, PageID.CardPackResultView, PageID.BuildingCapacityView);
/** The button, or first a pack that the player can draw from: the chosen one may cost more than he has. */
const draw = (isDue = (_: StepScene) => true) =>
  withRoom({
    isDue: (scene) => canDraw() && isDue(scene),
    find(scene) {
      const [page, packs] = [getPacks(), packsFor(scene)];
      if (packs.some((id) => page?.isCardPackSelect(id))) return findNode(scene.row.TargetPath);
      return packs[0] === undefined ? undefined : page?.getOptionView(packs[0]);
    },
  });

const LAST_SECONDS = 10;
/** A scout who comes back then has something to tell in a moment. */
const isAlmostBack = (completeAt: number) =>
  Math.floor((completeAt - (GameContext.getCampaign()?.getNowTime() ?? 0)) / 1000) <= LAST_SECONDS;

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
  [TutorialType.CARD_PACK_DRAW_BUTTON]: draw(
    ({ row }) => row.TutorialID !== TutorialConst.NEWBIE_CARD_PACK_DRAW_BUTTON_ID || isStarterChosen(),
  ),
  [TutorialType.CARD_PACK_SERIES_DRAW_BUTTON]: draw(),
  [TutorialType.CARD_PACK_RESULT_INFO]: { isTold: true, isHandOnBoard: true, isDue: isResultShown },
  [TutorialType.CARD_PACK_RESULT_CLOSE]: { isBright: true, isDue: isResultShown },
  [TutorialType.CARD_PACK_CLOSE]: {
    isDue: ({ quest }) => CardPackController.drawComplete && canDraw() && hasCard(quest),
  },

  [TutorialType.STAGE_QUEST_PAGE_INFO]: { isTold: true, hasRipple: true },
  [TutorialType.STAGE_QUEST_PAGE_CLAIM_BUTTON]: {
    isDue: () => isGoalUnpaid() && noneOpen(ItemDetailPage, ClaimRewardViewLite),
    find: () =>
      openPage(
        PageID.CampaignQuestPage,
        (page): page is CampaignQuestPage => 'getUnclaimedGroup' in page,
      )?.getUnclaimedGroup()?.getBtn,
  },
  [TutorialType.STAGE_QUEST_PAGE_RESET]: {
    isDue: () =>
      (GameContext.getCampaign()?.clear ?? false) &&
      !isGoalUnpaid() &&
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
    isDue: () => getScout() !== undefined && canSendScout(),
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
