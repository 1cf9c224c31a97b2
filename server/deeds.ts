/** What players do, as far as the tutorial's quests and the season pass count it. */
import type { ITutorialQuest } from '../rules/member';
import type { State } from './state';

interface Deed {
  /** Tutorial counters that rise. */
  tutorial?: number[];
  /** Tutorial counter by the type of the building in question. */
  types?: Partial<Record<string, number>>;
  /** Kind of pass quest. */
  pass?: string;
}

const DEEDS = {
  landClaimed: { pass: '1' },
  landMarked: { tutorial: [21] },
  outputCollected: { tutorial: [20] },
  constructionStarted: { tutorial: [22], types: { 1: 23, 2: 24, 3: 25 } },
  buildingFinished: { tutorial: [2], types: { 1: 14, 2: 15, 3: 16 } },
  buildingTakenOff: { tutorial: [26] },
  cardLevelled: { tutorial: [7], pass: '8' },
  cardStarred: { pass: '9' },
  cardDrawn: { pass: '2' },
  packDrawn: { tutorial: [3] },
  starterPackDrawn: { tutorial: [17] },
  seriesDrawn: { tutorial: [18] },
  milestoneClaimed: { tutorial: [27] },
  requestCompleted: { tutorial: [11], pass: '7' },
  eventClaimed: { tutorial: [9], pass: '3' },
  timeJumped: { tutorial: [8], pass: '4' },
  ruinClaimed: { pass: '6' },
  scoutSent: { pass: '5' },
  scoutReturned: { tutorial: [28] },
  traded: { pass: '10' },
  wonderDonated: { pass: '11' },
  factionDonated: { pass: '12' },
  focusClaimed: { tutorial: [12], pass: '13' },
  campaignLeft: { tutorial: [6] },
} satisfies Record<string, Deed>;

/** Counts a deed of the caller. `houseType` names the type of the building, where it is about one. */
export function report(state: State, name: keyof typeof DEEDS, n = 1, houseType = '') {
  const deed: Deed = DEEDS[name];
  const typed = deed.types?.[houseType];
  for (const counter of [...(deed.tutorial ?? []), ...(typed ? [typed] : [])]) {
    const quest = state.member.tutorialQuest;
    setCounter(quest, counter, counterOf(quest.statistics, counter) + n);
  }
  for (const quest of Object.values(state.member.pass.quests)) {
    if (quest.condition === deed.pass) quest.progress = Math.min(quest.goal, quest.progress + n);
  }
}

export function setCounter({ statistics }: ITutorialQuest, counter: number, value: number) {
  statistics[counter - 1] = value;
  for (let i = 0; i < statistics.length; i++) statistics[i] ??= 0; // a gap would arrive as null
}

export function counterOf(statistics: readonly number[], counter: number) {
  return statistics[counter - 1] ?? 0;
}
