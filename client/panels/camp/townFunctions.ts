/** What can be done with the people of a town hall: five places, of which some open later. */
import { MilestoneAttribute } from '../../../rules/milestone';
import type { CampaignModel } from '../../campaign/CampaignModel';
import { MilestoneController } from '../../campaign/milestones/MilestoneController';
import { AppContext } from '../../core/AppContext';
import { BadgeContext } from '../../core/BadgeContext';
import { BadgeType } from '../../core/BadgeType';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';
import { tip } from '../../toolkit/tip';

export interface TownFunction {
  /** A key of the texts. */
  name: string;
  icon: string;
  /**
   * Kind of badge that belongs to the button; a function without one leaves it unset.
   */
  badge?: BadgeType;
  isLocked?: boolean;
  onClick(): void;
}

/**
 * Total of buttons, open and locked together; `getTownFunctions` fills up to it.
 */
const PLACES = 5;
const { AtlasHome } = ResPath;

const villagers: TownFunction = {
  name: 'CampaignHomePage.btn.npc',
  icon: `${AtlasHome}Icon_VillagerSetting_01-2x`,
  onClick: () => vlt.ui.open(PageID.CampaignNpcView),
};
const runes: TownFunction = {
  name: 'CampaignHomePage.btn.rune',
  icon: `${AtlasHome}Icon_Technology_01-2x`,
  badge: BadgeType.Camp_Rune,
  // Opening the page also puts out its badge, since the player has now seen what it pointed to.
  onClick() {
    vlt.ui.open(PageID.CampaignRuneView);
    BadgeContext.updateBadgeState(BadgeType.Camp_Rune, false);
  },
};
const strategy: TownFunction = {
  name: 'CampaignHomePage.btn.strategy',
  icon: `${AtlasHome}Icon_Build_02-2x`,
  onClick: () => vlt.ui.open(PageID.CampaignStrategyView),
};
const celebrity: TownFunction = {
  name: 'CampaignHomePage.btn.celebrity',
  icon: `${AtlasHome}Icon_Celebrity_01-2x`,
  badge: BadgeType.Camp_Celebrity,
  // The button is listed by a milestone, but the page has a condition of its own. Until that holds
  // too, a tap gives a hint in place of the page.
  onClick() {
    if (GameContext.isFunctionOpen_Celebrity()) vlt.ui.open(PageID.CampaignCelebrityView);
    else tip('CampaignHomePage.tip.celebrityNotOpen');
  },
};
/**
 * One object stands for each closed place, so the result may hold it several times; a change to it
 * would show in all of them.
 */
const locked: TownFunction = {
  name: 'CampaignHomePage.btn.locked',
  icon: 'icon/lock',
  isLocked: true,
  onClick: () => tip('Function.tip.notOpen'),
};

/**
 * Builds the list anew on each call, open functions first and in a fixed order.
 */
export function getTownFunctions(campaign: CampaignModel): TownFunction[] {
  const hasCelebrities = MilestoneController.isAttributeActive(MilestoneAttribute.Celebrity);
  // The badge state is refreshed only when the celebrity button will be listed.
  if (hasCelebrities) features.CelebrityController.refreshCelebrityBadgeState();
  const open = [
    villagers,
    ...(campaign.isRemainsEnable() ? [runes] : []),
    ...(AppContext.IS_FOCUS_EDITION && GameContext.hasResetCampaignTwice() ? [strategy] : []),
    ...(hasCelebrities ? [celebrity] : []),
  ];
  // Fills the rest with locked places: with villagers and runes open, 5 - 2 = 3 follow. As four
  // functions can be open at most, at least one place stays locked.
  return [...open, ...Array.from({ length: PLACES - open.length }, () => locked)];
}
