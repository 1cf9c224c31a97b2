import { afterEach, expect, it } from 'vitest';
import { CurrencyType } from '../rules/items';
import { TutorialQuestState } from '../rules/member';
import { TutorialQuestCondition as Counts, getCount } from '../rules/tutorial';
import { report } from './deeds';
import type { State } from './state';
import { type Play, type Player, play, refused } from './testing/play';

const games: Play[] = [];
afterEach(async () => {
  for (const game of games.splice(0)) await game.stop();
});
async function newcomer(edition: 'game' | 'focus' = 'game') {
  const game = play({ edition });
  games.push(game);
  return game.join();
}

const build = (type: string) => (state: State) => {
  report(state, 'constructionStarted', 1, type);
  report(state, 'buildingFinished', 1, type);
};
const [home, gathering, production] = [build('1'), build('2'), build('3')];

/** What each counter asks for, done once. */
const deeds: Record<string, (state: State) => void> = {
  [Counts.LAND_PROGRESS]: ({ own }) => own.landProgress++,
  [Counts.BUILDING_COUNT]: gathering,
  [Counts.DRAW_TIMES]: (state) => report(state, 'packDrawn'),
  [Counts.BUILDING_LEVEL]: ({ member }) => {
    const [card] = Object.values(member.building);
    if (card) card.level++;
  },
  [Counts.STAGE_QUEST_GROUP_CLEAR_COUNT]: ({ own }) =>
    (own.questReward[Object.keys(own.questReward).length + 101] = true),
  [Counts.CAMPAIGN_RESET_TIMES]: (state) => report(state, 'campaignLeft'),
  [Counts.BUILDING_LEVEL_UPS]: (state) => report(state, 'cardLevelled'),
  [Counts.TIME_JUMPS]: (state) => report(state, 'timeJumped'),
  [Counts.EVENTS]: (state) => report(state, 'eventClaimed'),
  [Counts.VILLAGER_REQUESTS]: (state) => report(state, 'requestCompleted'),
  [Counts.FOCUS_SUCCESS_TIMES]: (state) => report(state, 'focusClaimed'),
  [Counts.BUILDING_RESIDENTIAL_BUILT]: home,
  [Counts.BUILDING_PRODUCTION_BUILT]: production,
  [Counts.STARTER_PACK_DRAWS]: (state) => report(state, 'starterPackDrawn'),
  [Counts.SERIES_DRAW_TIMES]: (state) => report(state, 'seriesDrawn'),
  [Counts.COLLECTIONS]: (state) => report(state, 'outputCollected'),
  [Counts.LAND_MARKS]: (state) => report(state, 'landMarked'),
  [Counts.START_BUILD_TIMES]: gathering,
  [Counts.BUILDING_RESIDENTIAL_START_BUILD]: home,
  [Counts.BUILDING_DESTROY]: (state) => report(state, 'buildingTakenOff'),
  [Counts.MILESTONES]: (state) => report(state, 'milestoneClaimed'),
  [Counts.SCOUT_REPORTS]: (state) => report(state, 'scoutReturned'),
};

async function fulfil(player: Player, limit = 100) {
  for (let i = 0; i < limit && player.member.tutorialQuest.state === TutorialQuestState.PROCESSING; i++) {
    await player.change((state) => {
      const row = state.tables.TutorialQuest.get(state.member.tutorialQuest.questId);
      deeds[row?.ObjectiveType ?? '']?.(state);
    });
  }
}
const claim = (player: Player) => player.post('/tutorialQuest/claim');

it.each(['game', 'focus'] as const)(
  'leads through all quests of the %s edition to its end',
  async (edition) => {
    const player = await newcomer(edition);
    const seen = new Set<string>();
    while (player.member.tutorialQuest.state !== TutorialQuestState.CLAIMED) {
      const { questId } = player.member.tutorialQuest;
      expect(seen).not.toContain(questId);
      seen.add(questId);
      await fulfil(player);
      expect(await claim(player)).toMatchObject({ isSuccess: true });
    }
    expect(seen.size).toBe(edition === 'game' ? 63 : 33);
    expect(await claim(player)).toMatchObject(refused('tutorialQuestClaimed'));
  },
  60_000,
);

it('pays once, and only for what is done', async () => {
  const player = await newcomer();
  expect(await claim(player)).toMatchObject(refused('tutorialQuestNotAchieved'));
  await fulfil(player);
  const before = player.own.development.gained;
  await claim(player);
  expect(player.own.development.gained).toBe(before + 50);
  expect(player.member.tutorialQuest).toMatchObject({ questId: '141', state: TutorialQuestState.PROCESSING });
});

async function reach(player: Player, questId: string) {
  while (player.member.tutorialQuest.questId !== questId) {
    await fulfil(player);
    await claim(player);
  }
}

it('counts what was done before it was asked for, but each deed once', async () => {
  const player = await newcomer();
  await reach(player, '102');
  await player.change(gathering);
  await reach(player, '104');
  expect(player.member.tutorialQuest.state).toBe(TutorialQuestState.ACHIEVED);

  await reach(player, '123'); // asks for a home; the one of the first quest has served
  expect(player.member.tutorialQuest.state).toBe(TutorialQuestState.PROCESSING);
  await player.change(home);
  expect(player.member.tutorialQuest.state).toBe(TutorialQuestState.ACHIEVED);
});

it('asks for no building where there is no room for one', async () => {
  const player = await newcomer();
  await reach(player, '107');
  await player.change(({ campaign, id }) => {
    for (const land of Object.values(campaign.map)) {
      Object.assign(land, { ownerId: id, building: { configId: '100001' } });
    }
  });
  expect(player.member.tutorialQuest.state).toBe(TutorialQuestState.ACHIEVED);
});

it.each([
  ['the largest bag', 20, 1000, TutorialQuestState.ACHIEVED],
  ['a bag that he cannot pay to enlarge', 0, 19, TutorialQuestState.ACHIEVED],
  ['a bag that he can enlarge', 0, 20, TutorialQuestState.PROCESSING],
])('whoever has filled %s, whether he is still asked for a card', async (_, level, gems, expected) => {
  const player = await newcomer('focus');
  await player.change(({ member, tables }) => {
    const draw = [...tables.TutorialQuest.values()].find(({ ObjectiveType }) => ObjectiveType === Counts.DRAW_TIMES);
    const questId = draw?.TutorialQuestID ?? '';
    member.tutorialQuest = { questId, state: TutorialQuestState.PROCESSING, statistics: [] };
    member.buildingBagLevel = level;
    member.buildingBagLimit = Object.keys(member.building).length;
    member.currency[CurrencyType.Gem] = { gained: gems, lost: 0 };
  });
  expect(player.member.tutorialQuest.state).toBe(expected);
});

it.each([
  ['155', 'a pack', Counts.DRAW_TIMES, 'game'],
  ['176', 'a free plot', Counts.BUILDING_COUNT, 'game'],
  ['105', 'marked land', Counts.FOCUS_SUCCESS_TIMES, 'focus'],
] as const)('what quest %s has brought, %s, is still to be used', async (questId, _, counter, edition) => {
  const player = await newcomer(edition);
  await reach(player, questId);
  for (let i = 0; i < 5; i++) await player.change(deeds[counter] ?? (() => {}));
  await fulfil(player);
  await claim(player);
  expect(player.member.tutorialQuest.state).toBe(TutorialQuestState.PROCESSING);
  await player.change(deeds[counter] ?? (() => {}));
  expect(player.member.tutorialQuest.state).toBe(TutorialQuestState.ACHIEVED);
});

it('goes on showing what is true once a quest is achieved, and it stays achieved', async () => {
  const anna = await newcomer();
  const count = async (lands: number) => {
    await anna.change(({ own }) => {
      own.landProgress = lands;
    });
    const { state, statistics } = anna.member.tutorialQuest;
    return [state, getCount(statistics, Counts.LAND_PROGRESS)];
  };
  await anna.change(({ member }) => {
    member.tutorialQuest = { questId: '105', state: TutorialQuestState.PROCESSING, statistics: [] };
  });
  expect(await count(20)).toEqual([TutorialQuestState.ACHIEVED, 20]);
  expect(await count(22)).toEqual([TutorialQuestState.ACHIEVED, 22]);
  const [, goal] = await count(0);
  expect(goal).toBeGreaterThan(0);
});

it('begins to count anew in a new land', async () => {
  const player = await newcomer();
  await reach(player, '131');
  const { BUILDING_LEVEL_UPS, BUILDING_COUNT, CAMPAIGN_RESET_TIMES, MILESTONES } = Counts;
  for (const counter of [BUILDING_LEVEL_UPS, BUILDING_COUNT, MILESTONES])
    await player.change(deeds[counter] ?? (() => {}));
  await player.finishCampaign();
  await player.post('/campaign/create', { setting: { 1: '101', 2: '201', 5: '504', 51: '4' } });
  const { state, statistics } = player.member.tutorialQuest;
  expect(state).toBe(TutorialQuestState.ACHIEVED);
  const [forgotten, kept] = [
    [BUILDING_LEVEL_UPS, BUILDING_COUNT],
    [CAMPAIGN_RESET_TIMES, MILESTONES],
  ];
  expect(forgotten.map((counter) => getCount(statistics, counter))).toEqual([0, 0]);
  expect(kept.map((counter) => getCount(statistics, counter))).toEqual([1, 1]);
});
