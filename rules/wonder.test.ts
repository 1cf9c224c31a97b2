import { expect, test } from 'vitest';
import { chooseCelebritySets, refreshCelebritySets } from './celebrity';
import { getTown } from './fixtures';
import { settle } from './settle';

test('a wonder goes to its next stage once points and time allow, and pays those who gave', () => {
  const town = getTown(3, 0);
  const { wonder } = town.campaign;
  if (!wonder) throw new Error('a team has a wonder');
  const [points = 0, seconds = 0] = town.book.tables.WonderStage.get('201')?.EvolveCondition ?? [];
  const end = wonder.stageStartTime + seconds * 1000;
  wonder.point = points;
  wonder.rank['201'] = { member: { p1: {} } };

  town.now = end - 1;
  settle(town);
  expect(wonder.stageId).toBe('201');
  town.now = end + 999_999;
  settle(town);
  expect(wonder).toMatchObject({ stageId: '202', point: 0, stageStartTime: end });
  expect(wonder.rank['201']?.member.p1?.rewards?.length).toBeGreaterThan(0);
  expect(wonder.rank['202']).toEqual({ member: {} });
  expect(wonder.altar.p1?.spinTimes).toBeGreaterThan(0);
  expect(wonder.altar).not.toHaveProperty('p0');

  const shown = structuredClone(wonder.altar.p1);
  Object.assign(wonder, { point: 1e9, rank: { ...wonder.rank, 202: { member: { p1: {} } } } });
  town.now += 1e9;
  settle(town);
  expect(wonder.stageId).toBe('203');
  expect(wonder.altar.p1?.materials).toEqual(shown?.materials); // he may be about to offer them
  expect(wonder.altar.p1?.spinTimes).toBeGreaterThan(shown?.spinTimes ?? 0);
});

test('the last stage completes the wonder, leaves no rank behind and pays whoever gave in any stage', () => {
  const town = getTown(3, 0);
  const { wonder } = town.campaign;
  if (!wonder) throw new Error('a team has a wonder');
  Object.assign(wonder, {
    stageId: '204',
    point: 1e9,
    rank: { '203': { member: { p1: {} } }, '204': { member: { p2: {} } } },
  });
  town.now += 1;
  settle(town);
  expect(wonder).toMatchObject({ stageId: '0', exchange: {} });
  expect(Object.keys(wonder.rank)).toEqual(['203', '204']);
  expect(Object.keys(wonder.rank['204']?.member ?? {}).sort()).toEqual(['p1', 'p2']);
  expect(wonder.rank['204']?.member.p1?.rewards?.length).toBeGreaterThan(0);
  expect(wonder.rank['203']?.member.p1).toEqual({});
});

test('celebrities of the team light a set together', () => {
  const { campaign, book } = getTown(3, 0);
  const leaders = [...book.tables.GreatPerson.values()].filter((one) => one.Type === '1').slice(0, 3);
  campaign.celebritySetBuff = { '101': false };
  for (const [i, { GreatPersonID }] of leaders.entries()) {
    const member = campaign.member[`p${i}`];
    if (member) member.celebrity = { group: { [GreatPersonID]: true }, replaceCoolDownTime: 0 };
    refreshCelebritySets(campaign, book.tables);
    expect(campaign.celebritySetBuff['101']).toBe(i === 2);
  }
});

test('a team is only offered sets that it can light, and one of them with an empty seat', () => {
  const { campaign, book } = getTown(3, 0);
  const ids = book.tables.Collection.get('3')?.CollectionItemIDs ?? [];
  const teams = ids.flatMap((a) => ids.flatMap((b) => ids.map((c) => [a, b, c])));
  const light = (sets: Record<string, boolean>, team: readonly string[]) => {
    campaign.celebritySetBuff = { ...sets };
    Object.values(campaign.member).forEach((member, i) => {
      member.celebrity = { group: team[i] ? { [team[i]]: true } : {}, replaceCoolDownTime: 0 };
    });
    refreshCelebritySets(campaign, book.tables);
    return Object.keys(sets).filter((id) => campaign.celebritySetBuff?.[id]);
  };
  for (let seed = 0; seed < 40; seed++) {
    const sets = chooseCelebritySets(book.tables, String(seed));
    expect(Object.keys(sets)).toHaveLength(3);
    expect(new Set(teams.flatMap((team) => light(sets, team))).size).toBe(3);
    expect(teams.flatMap(([a = '', b = '']) => light(sets, [a, b])).length).toBeGreaterThan(0);
  }
});
