/** What players do, as far as the tutorial's quests and the season pass count it. */
import type { ITutorialQuest } from '../rules/member';
import { PassQuestCondition as Pass } from '../rules/pass';
import {
  BUILDINGS_BEGUN,
  BUILDINGS_BUILT,
  type BuildingCounts,
  TutorialQuestCondition as Counts,
  getCount,
} from '../rules/tutorial';
import type { State } from './state';

export interface Deed {
  /** Tutorial counter that rises. */
  tutorial?: Counts;
  /** Tutorial counters of buildings. */
  buildings?: BuildingCounts;
  /** Kind of pass quest. */
  pass?: Pass;
}

export const DEEDS = {
  landClaimed: { pass: Pass.LAND_CLAIMS },
  landMarked: { tutorial: Counts.LAND_MARKS },
  outputCollected: { tutorial: Counts.COLLECTIONS },
  constructionStarted: { buildings: BUILDINGS_BEGUN },
  buildingFinished: { buildings: BUILDINGS_BUILT },
  buildingTakenOff: { tutorial: Counts.BUILDING_DESTROY },
  cardLevelled: { tutorial: Counts.BUILDING_LEVEL_UPS, pass: Pass.BUILDING_LEVEL_UPS },
  cardStarred: { pass: Pass.BUILDING_STAR_UPS },
  cardDrawn: { pass: Pass.CARD_DRAWS },
  packDrawn: { tutorial: Counts.DRAW_TIMES },
  starterPackDrawn: { tutorial: Counts.STARTER_PACK_DRAWS },
  seriesDrawn: { tutorial: Counts.SERIES_DRAW_TIMES },
  milestoneClaimed: { tutorial: Counts.MILESTONES },
  requestCompleted: { tutorial: Counts.VILLAGER_REQUESTS, pass: Pass.VILLAGER_REQUESTS },
  eventClaimed: { tutorial: Counts.EVENTS, pass: Pass.EVENTS },
  timeJumped: { tutorial: Counts.TIME_JUMPS, pass: Pass.TIME_JUMPS },
  runeTaken: { pass: Pass.RUNES },
  scoutSent: { pass: Pass.SCOUTS_SENT },
  scoutReturned: { tutorial: Counts.SCOUT_REPORTS },
  traded: { pass: Pass.TRADES },
  wonderDonated: { pass: Pass.WONDER_DONATIONS },
  factionDonated: { pass: Pass.FACTION_DONATIONS },
  focusClaimed: { tutorial: Counts.FOCUS_SUCCESS_TIMES, pass: Pass.FOCUS_SUCCESS_TIMES },
  campaignLeft: { tutorial: Counts.CAMPAIGN_RESET_TIMES },
} satisfies Record<string, Deed>;

/** Counts a deed of the caller. `houseType` names the type of the building, where it is about one. */
export function report(state: State, name: keyof typeof DEEDS, n = 1, houseType = '') {
  const { tutorial, buildings, pass }: Deed = DEEDS[name];
  const { tutorialQuest, pass: seasonPass } = state.member;
  for (const counter of [tutorial, buildings?.all, buildings?.types[houseType]]) {
    if (counter) setCount(tutorialQuest, counter, getCount(tutorialQuest.statistics, counter) + n);
  }
  for (const quest of Object.values(seasonPass.quests)) {
    if (quest.condition === pass) quest.progress = Math.min(quest.goal, quest.progress + n);
  }
}

export function setCount({ statistics }: ITutorialQuest, counter: Counts, value: number) {
  statistics[Number(counter) - 1] = value;
  for (let i = 0; i < statistics.length; i++) statistics[i] ??= 0; // a gap would arrive as null
}
