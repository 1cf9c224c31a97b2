/** Culture opens the features of the game; land opens some of them for the campaign. */
import { getCulture, isMilestoneAttributeActive, MilestoneAttribute } from '../rules/milestone';
import { hasLandsFor, type LandOpening } from '../rules/openings';
import type { State } from './state';

export function isFeatureActive({ member, tables }: State, feature: MilestoneAttribute) {
  return isMilestoneAttributeActive(feature, getCulture(member), tables);
}

export function hasLands({ own, edition }: State, feature: LandOpening) {
  return hasLandsFor(feature, own.landProgress, edition);
}

/** Gives the caller the records of what has opened. The client goes by their presence. */
export function openFeatures(state: State) {
  const { own, now } = state;
  if (!own.npcQuest && isFeatureActive(state, MilestoneAttribute.NpcQuest)) {
    own.npcQuest = { quest: {}, refreshTimes: 0 };
  }
  if (own.npcQuest && !own.npcQuest.refresh && hasLands(state, 'requests')) {
    own.npcQuest.refresh = new Date(now).toISOString();
  }
}
