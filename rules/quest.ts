/** Stage quests lead through a campaign; some of them open the next age. */
import { CampaignType, type ICampaign, type IQuest, type IQuestBaseGroup, type ISystemMember } from './campaign';
import { hasClearsFor } from './openings';
import type { Realm } from './realm';
import { TEAM_SIZE } from './setting';
import type { Tables } from './tables';
import { isWonderComplete } from './wonder';

export enum CampaignQuestCondition {
  DEVELOPMENT_TOTAL = '1',
  POPULATION_TOTAL = '2',
  LAND_CLAIM = '3',
  BUILDING_LEVEL_UP = '4',
  EVENT_FINISH = '5',
  WONDER_COMPLETE = '6',
}

/** The first goals of a team: with these reached, each may go his own way. */
const FIRST_TEAM_GROUP = '201';

interface Left<Group> {
  type: CampaignType;
  quest: Record<string, Group>;
}

/** Whether a campaign has given enough to be left. `isOutgrown`: it has become too easy for the member. */
export function isReadyToLeave<Group>(
  { type, quest }: Left<Group>,
  isOutgrown: boolean,
  clears: number,
  isClear: (group: Group) => boolean,
): boolean {
  if (!hasClearsFor('leavingEarly', clears)) return Object.values(quest).every(isClear);
  if (type !== CampaignType.COOP || isOutgrown) return true;
  const first = quest[FIRST_TEAM_GROUP];
  return first !== undefined && isClear(first);
}

export const isQuestGroupClear = ({ quests }: IQuestBaseGroup) =>
  Object.values(quests).every(({ progress, goal }) => progress >= goal);

/** Whoever came for the last goal alone, or just before it, would be paid for what the others have done. */
export const isNearlyDone = ({ quest }: Pick<ICampaign, 'quest'>) =>
  Object.values(quest).filter(({ quests }) => Object.values(quests).some(isFar)).length <= 1;
const isFar = ({ progress, goal }: IQuest) => progress < 0.9 * goal;
export const isTeamFull = ({ member }: { member: object }) => Object.keys(member).length >= TEAM_SIZE;

/** All whose earnings count for the goals, also those who have left. */
export const getEarners = ({ member, systemMember }: Pick<ICampaign, 'member' | 'systemMember'>): ISystemMember[] => [
  ...Object.values(member),
  ...(systemMember ? [systemMember] : []),
];

/** What a quest of this type counts by now; nothing for those that are counted deed by deed. */
function getQuestProgress(campaign: ICampaign, type: string | undefined): number | undefined {
  const { member, wonder } = campaign;
  switch (type) {
    case CampaignQuestCondition.DEVELOPMENT_TOTAL:
      return Math.floor(getEarners(campaign).reduce((sum, { development }) => sum + development.gained, 0));
    case CampaignQuestCondition.POPULATION_TOTAL:
      return Math.floor(getEarners(campaign).reduce((sum, { population }) => sum + population.gained, 0));
    case CampaignQuestCondition.LAND_CLAIM:
      return Object.values(member).reduce((sum, { landProgress }) => sum + landProgress, 0);
    case CampaignQuestCondition.WONDER_COMPLETE:
      return wonder && isWonderComplete(wonder) ? 1 : 0;
    default:
      return undefined;
  }
}

/** The lowest goals not yet reached of what is earned by itself. */
export function getOpenGoals({ quest }: ICampaign, type: CampaignQuestCondition, tables: Tables) {
  return Object.values(quest)
    .flatMap(({ quests }) => Object.entries(quests))
    .filter(([id, { progress, goal }]) => progress < goal && tables.StageQuest.get(id)?.ObjectiveType === type)
    .map(([, { goal }]) => goal);
}

/** Counts all quests. Says whether the age has changed, which changes what everybody earns. */
export function countQuests({ campaign, book: { tables }, now }: Realm) {
  const { age } = campaign;
  for (const { quests } of Object.values(campaign.quest)) {
    for (const [id, quest] of Object.entries(quests)) {
      const row = tables.StageQuest.get(id);
      const count = getQuestProgress(campaign, row?.ObjectiveType);
      if (count === undefined || quest.progress >= quest.goal) continue;
      quest.progress = Math.max(quest.progress, Math.min(quest.goal, count));
      if (quest.progress < quest.goal || row?.AgeEvolve !== '1') continue;
      if ((campaign.cultureLevel ?? Number.POSITIVE_INFINITY) >= (row.AgeEvolveCivilizationLevel ?? 0)) evolve();
    }
  }
  const groups = Object.values(campaign.quest);
  if (!campaign.clear && groups.length && groups.every(isQuestGroupClear)) {
    campaign.clear = true;
    campaign.clearedAt = now;
  }
  return campaign.age !== age;

  function evolve() {
    const next = tables.Age.get(campaign.age)?.RearAgeID;
    if (next && next !== '0') campaign.age = next;
  }
}
