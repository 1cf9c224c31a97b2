import { expect, test } from 'vitest';
import { refreshCelebritySets } from './celebrity';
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
});

test('the last stage completes the wonder and leaves no rank behind', () => {
  const town = getTown(3, 0);
  const { wonder } = town.campaign;
  if (!wonder) throw new Error('a team has a wonder');
  Object.assign(wonder, { stageId: '204', point: 1e9, rank: { '204': { member: {} } } });
  town.now += 1;
  settle(town);
  expect(wonder).toMatchObject({ stageId: '0', exchange: {} });
  expect(Object.keys(wonder.rank)).toEqual(['204']);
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
