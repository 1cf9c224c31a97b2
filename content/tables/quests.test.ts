import { describe, expect, test } from 'vitest';
import { TutorialQuestCondition as Counts } from '../../rules/tutorial';
import { type Edition, readTables } from './read';

/** Their goals are values reached. */
const REACHED = [Counts.LAND_PROGRESS, Counts.CAMPAIGN_RESET_TIMES, Counts.MILESTONES];

/** Follows the chain as a player does who does nothing but what he is asked for, and writes down what he cannot do. */
function play(edition: Edition): string[] {
  const { Gacha, House, TutorialQuest, Milestone, ResetStageReward, Stage, StageQuest } = readTables(edition);
  const village = { cards: 1, plots: 1, lands: 1, marks: 0, packs: 1, development: 0, resets: 0, resetReward: '101' };
  const firstGoals = Stage.get('10101')?.StageQuestID?.map((id) => StageQuest.get(id)?.ObjectiveParameterA?.[0] ?? 0);
  /** Types of building that a pack has brought for certain. */
  const sure = new Set<string>();
  const stuck: string[] = [];

  /** Functions open with Culture, and each campaign brings ten. */
  const isOpen = (code: string) =>
    [...Milestone.values()].some(
      (row) => row.AttributeType?.some((one) => one === code) && row.UnlockCondition <= 10 * village.resets,
    );
  const take = (thing: 'cards' | 'plots' | 'packs', amount: number) => {
    village[thing] -= amount;
    return village[thing] >= 0;
  };
  const build = (amount: number) => take('cards', amount) && take('plots', amount);
  const draw = (amount: number) => {
    village.cards += amount;
    return take('packs', amount);
  };

  const deeds: Record<string, (goal: number) => boolean> = {
    [Counts.LAND_PROGRESS]: (goal) => {
      village.plots += Math.max(0, goal - village.lands);
      village.lands = Math.max(goal, village.lands);
      return true;
    },
    [Counts.BUILDING_COUNT]: build,
    [Counts.DRAW_TIMES]: draw,
    [Counts.CAMPAIGN_RESET_TIMES]: (goal) => {
      // On the first land of the focus edition little is earned, and no more sessions start
      const mayLeave =
        edition === 'game' || village.resets > 0 || village.development >= Math.max(...(firstGoals ?? []));
      village.resets += 1;
      village.cards += 20; // those of the last land come home
      Object.assign(village, { plots: 20, lands: 20, marks: 0 }); // whoever has settled one land needs no telling
      for (const type of ResetStageReward.get(village.resetReward)?.RewardType ?? [])
        village.packs += Number(type === '3');
      village.resetReward = ResetStageReward.get(village.resetReward)?.RearResetStageRewardID ?? '';
      return mayLeave && goal === village.resets;
    },
    [Counts.TIME_JUMPS]: () => isOpen('7'),
    [Counts.EVENTS]: () => isOpen('6'),
    [Counts.VILLAGER_REQUESTS]: () => isOpen('14'),
    [Counts.FOCUS_SUCCESS_TIMES]: () => {
      village.plots += village.marks;
      village.marks = 0;
      return true;
    },
    [Counts.BUILDING_RESIDENTIAL_BUILT]: (goal) => sure.has('1') && build(goal),
    [Counts.BUILDING_PRODUCTION_BUILT]: (goal) => sure.has('3') && build(goal),
    [Counts.STARTER_PACK_DRAWS]: draw,
    [Counts.SERIES_DRAW_TIMES]: () => isOpen('13'),
    [Counts.LAND_MARKS]: (goal) => {
      village.marks += goal;
      return true;
    },
    [Counts.START_BUILD_TIMES]: build,
    [Counts.BUILDING_RESIDENTIAL_START_BUILD]: (goal) => sure.has('1') && build(goal),
    [Counts.BUILDING_DESTROY]: () => village.resets > 0, // nothing can be taken off the first land
    [Counts.MILESTONES]: (goal) =>
      [...Milestone.values()].filter((row) => row.UnlockCondition <= 10 * village.resets).length >= goal,
    [Counts.SCOUT_REPORTS]: () => isOpen('2'),
  };

  for (let id = '101'; id !== '0'; ) {
    const quest = TutorialQuest.get(id);
    if (!quest) return [...stuck, `no quest ${id}`];
    const [goal = 0] = quest.ObjectiveParameterA;
    const [from = 0] = quest.ObjectiveParameterB ?? [];
    const counted = REACHED.includes(quest.ObjectiveType);
    if (deeds[quest.ObjectiveType]?.(counted ? goal : goal - from) === false) stuck.push(id);
    quest.RewardType.forEach((type, i) => {
      if (type === '2') village.cards += quest.RewardNum[i] ?? 0;
      if (type === '6') village.development += quest.RewardNum[i] ?? 0;
      if (type !== '3') return;
      village.packs += quest.RewardNum[i] ?? 0;
      const types = new Set(Gacha.get(quest.RewardID[i] ?? '')?.ShowHouseID.map((card) => House.get(card)?.Type));
      if (types.size === 1) for (const only of types) sure.add(only ?? '');
    });
    id = quest.RearQuestIDA;
  }
  return stuck;
}

describe('the quests ask for nothing that was not given before', () => {
  test.each<Edition>(['game', 'focus'])('in the %s edition', (edition) => expect(play(edition)).toEqual([]));
});

test('who is to open the pack of homes finds it before all others', () => {
  const { TutorialQuest } = readTables('focus');
  const packs = ['30000']; // newcomers have it, and presents lie in the order of their ids
  for (let id = '101'; id !== '136'; id = TutorialQuest.get(id)?.RearQuestIDA ?? '136') {
    const { ObjectiveType, RewardType = [], RewardID = [] } = TutorialQuest.get(id) ?? {};
    if (ObjectiveType === Counts.DRAW_TIMES) packs.sort().shift();
    packs.push(...RewardID.filter((_, i) => RewardType[i] === '3'));
  }
  expect(packs.sort()[0]).toBe('30008');
});
