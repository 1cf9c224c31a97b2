/** Culture opens the features of the game; land opens some of them for the campaign. */
import { getCulture, isMilestoneAttributeActive, MilestoneAttribute } from '../rules/milestone';
import type { State } from './state';

const REQUEST_LANDS = { game: 4, focus: 2 };

export function isFeatureActive({ member, book }: State, feature: MilestoneAttribute) {
  return isMilestoneAttributeActive(feature, getCulture(member), book);
}

/** Gives the caller the records of what has opened. The client goes by their presence. */
export function openFeatures(state: State) {
  const { own, edition, now } = state;
  if (!own.npcQuest && isFeatureActive(state, MilestoneAttribute.NpcQuest)) {
    own.npcQuest = { quest: {}, refreshTimes: 0 };
  }
  if (own.npcQuest && !own.npcQuest.refresh && own.landProgress >= REQUEST_LANDS[edition]) {
    own.npcQuest.refresh = new Date(now).toISOString();
  }
}
