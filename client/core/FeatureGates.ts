import { isFocusTutorialComplete } from '../../rules/session';
import { TutorialQuestCondition } from '../../rules/tutorial';
import { vlt } from '../framework/vlt';
import { ConfigName } from './ConfigName';
import { features } from './Features';
import { GameIdentifier } from './GameIdentifier';
import { UserContext } from './UserContext';

/** The milestone that lets a player draw ten cards at once. */
const CARD_PACK_EXTEND = '13';

const clears = () => UserContext.current?.member.campaignClearTimes ?? 0;
const resets = () => UserContext.current?.member.getResetTimes() ?? 0;
const reachLand = (progress: number) => UserContext.current?.campaign?.reachLandProgress(progress) ?? false;

/** Above the number, or exactly there with enough land. */
const past = (count: number, needed: number, land: number) => count > needed || (count === needed && reachLand(land));

/** What the player has reached opens the game's features one by one. */
export class FeatureGates {
  static hasResetCampaignOnce = () => clears() > 0;
  static hasResetCampaignTwice = () => clears() > 1;

  static isFunctionOpen_PopulationBuff = () => clears() >= 2;
  static isFunctionOpen_IndustrialSet = () => clears() >= 2;
  static isFunctionOpen_Dismantle = () => clears() >= 3;
  static isFunctionOpen_Announcement = () => clears() >= GameIdentifier.ANNOUNCEMENT_OPEN_CLEAR_TIMES;
  static isFunctionOpen_ChargeGift = () => past(clears(), 3, 5);
  static isFunctionOpen_NewbieGift = () => past(clears(), 3, 3);

  static isFunctionOpen_CardPackDrawSeries = () =>
    features.MilestoneController?.isAttributeActive(CARD_PACK_EXTEND) ?? false;

  static isFunctionOpen_CampaignFirstReset = () => {
    const quest = vlt.config.get(ConfigName.TutorialQuest, UserContext.current?.member.tutorialQuest?.questId);
    return !quest || quest.ObjectiveType === TutorialQuestCondition.CAMPAIGN_RESET_TIMES;
  };
  static isFunctionOpen_CampaignReset = () => clears() >= 2 || FeatureGates.isFunctionOpen_CampaignFirstReset();

  static isFunctionOpen_CardPack = () =>
    clears() > 0 || reachLand(GameIdentifier.BOTTOM_MENU_CARD_PACK_OPEN_LAND_PROGRESS);
  static isFunctionOpen_Bag = () => clears() > 0 || reachLand(GameIdentifier.BOTTOM_MENU_BAG_OPEN_LAND_PROGRESS);
  static isFunctionOpen_Setting = () => clears() > 0 || reachLand(GameIdentifier.SETTING_OPEN_LAND_PROGRESS);
  static isFunctionOpen_TimeJump = () => reachLand(GameIdentifier.getTimeJumpOpenLandProgress());
  static isFunctionOpen_NpcQuest = () => reachLand(GameIdentifier.getNpcQuestOpenLandProgress());
  static isFunctionOpen_Celebrity = () => reachLand(GameIdentifier.CAMPAIGN_CELEBRITY_OPEN_LAND_PROGRESS);
  static isFunctionOpen_Focus = () => true;

  static isFunctionUnlock_NpcQuest = () => past(resets(), 2, GameIdentifier.getNpcQuestOpenLandProgress());
  static isFunctionUnlock_Event = () => past(resets(), 1, GameIdentifier.getCampaignEventOpenLandProgress());
  static isFunctionUnlock_TimeJump = () => past(resets(), 2, GameIdentifier.getTimeJumpOpenLandProgress());

  static isFocusTutorialComplete = () => {
    const member = UserContext.current?.member;
    return member !== undefined && isFocusTutorialComplete(member);
  };
}
