/*
 * Works out from the current player's progress which features are open. The helpers at the top
 * read cleared campaigns, resets and land progress from UserContext.current on every call and fall
 * back to 0 while nobody is signed in, so the gates hold no state and follow progress at once.
 * Most thresholds live in the rules modules, and those for lands depend on the edition.
 * GameContext extends this class, which makes the gates callable from there as well.
 */
import { TutorialQuestState } from '../../rules/member';
import { MilestoneAttribute } from '../../rules/milestone';
import { hasClearsFor, hasLandsFor, type LandOpening } from '../../rules/openings';
import { isGiftOpen } from '../../rules/products';
import { isFocusTutorialComplete } from '../../rules/session';
import { TutorialQuestCondition } from '../../rules/tutorial';
import { vlt } from '../framework/vlt';
import { AppContext } from './AppContext';
import { ConfigName } from './ConfigName';
import { features } from './Features';
import { GameIdentifier } from './GameIdentifier';
import { UserContext } from './UserContext';

const clears = () => UserContext.current?.member.campaignClearTimes ?? 0;
const resets = () => UserContext.current?.member.getResetTimes() ?? 0;
const lands = () => UserContext.current?.campaign?.oneself.landProgress ?? 0;
/**
 * The edition is read at call time, because AppContext gets it in its init and may not have it
 * when this module loads.
 */
const hasLands = (what: LandOpening) => hasLandsFor(what, lands(), AppContext.IS_FOCUS_EDITION ? 'focus' : 'game');

/** Resets above the number, or exactly there with enough land. */
const past = (needed: number, what: LandOpening) => resets() > needed || (resets() === needed && hasLands(what));

/** What the player has reached opens the game's features one by one. */
export class FeatureGates {
  static hasResetCampaignOnce = () => clears() > 0;
  static hasResetCampaignTwice = () => clears() > 1;

  static isFunctionOpen_PopulationBuff = () => hasClearsFor('populationBuff', clears());
  static isFunctionOpen_IndustrialSet = () => hasClearsFor('industry', clears());
  static isFunctionOpen_Dismantle = () => hasClearsFor('dismantling', clears());
  static isFunctionOpen_Announcement = () => clears() >= GameIdentifier.ANNOUNCEMENT_OPEN_CLEAR_TIMES;
  static isFunctionOpen_ChargeGift = () => isGiftOpen('CHARGE_GIFT', clears(), lands());
  static isFunctionOpen_NewbieGift = () => isGiftOpen('NEWBIE_GIFT', clears(), lands());

  static isFunctionOpen_CardPackDrawSeries = () =>
    features.MilestoneController.isAttributeActive(MilestoneAttribute.CardPackExtend);

  /**
   * Open while the current tutorial quest is the one that asks for a reset, and also once the
   * quests are over: a claimed state or a questId without a row in the table counts as that. Any
   * other quest keeps it closed.
   */
  static isFunctionOpen_CampaignFirstReset = () => {
    const { questId, state } = UserContext.current?.member.tutorialQuest ?? {};
    const quest = vlt.config.get(ConfigName.TutorialQuest, questId);
    if (!quest || state === TutorialQuestState.CLAIMED) return true; // only the last one stays claimed
    return quest.ObjectiveType === TutorialQuestCondition.CAMPAIGN_RESET_TIMES;
  };
  /**
   * From two clears on the tutorial no longer matters; with 0 or 1 its quest decides.
   */
  static isFunctionOpen_CampaignReset = () => clears() >= 2 || FeatureGates.isFunctionOpen_CampaignFirstReset();

  /**
   * For these three a single cleared campaign is enough, so they stay open when a new campaign
   * starts with few lands.
   */
  static isFunctionOpen_CardPack = () => clears() > 0 || hasLands('cardPacks');
  static isFunctionOpen_Bag = () => clears() > 0 || hasLands('bag');
  static isFunctionOpen_Setting = () => clears() > 0 || hasLands('settings');
  static isFunctionOpen_TimeJump = () => hasLands('timeJumps');
  static isFunctionOpen_NpcQuest = () => hasLands('requests');
  static isFunctionOpen_Celebrity = () => hasLands('celebrities');
  static isFunctionOpen_Focus = () => true;

  /**
   * With 1 reset this is closed whatever the land, with 2 the land decides, and with 3 it is open
   * even at land 0.
   */
  static isFunctionUnlock_NpcQuest = () => past(2, 'requests');
  static isFunctionUnlock_Event = () => past(1, 'events');
  static isFunctionUnlock_TimeJump = () => past(2, 'timeJumps');

  static isFocusTutorialComplete = () => {
    const member = UserContext.current?.member;
    // The bare name is the imported rule and not this field, so the call does not recurse.
    return member !== undefined && isFocusTutorialComplete(member);
  };
}
