import { produce } from 'immer';
import { describe, expect, test } from 'vitest';
import { BuildingType } from './card';
import { createCampaign } from './create';
import { DAY, getBook, getCard, getPlayer, getTown, START } from './fixtures';
import { between, seededRandom } from './random';
import type { Realm } from './realm';
import { advanceMember, settle } from './settle';
import { claimLand, collectCell, finishClaim, markLand, refreshAll, startBuild, startClaim } from './site';

const HOUR = 3_600_000;

/** Settles at random moments on the way. */
function settleOften(realm: Realm, time: number, seed: string) {
  const random = seededRandom(seed);
  while (realm.now < time) {
    realm.now = Math.min(time, realm.now + between(1, (time - START) / 40, random));
    settle(realm);
  }
}

function free(realm: Realm, n = 0) {
  const land = Object.values(realm.campaign.map).filter(
    ({ fog, ownerId, cell }) => !fog && !ownerId && '567'.includes(realm.book.tables.Cell.get(cell)?.Type ?? '-'),
  )[n];
  if (!land) throw new Error('no free land');
  return land.id;
}

test.each(['a', 'b', 'c', 'd'])('the result is the same however often it is called (%s)', (seed) => {
  const once = getTown(3, 30, 'game', seed);
  settle(once);
  for (const shortId of ['p0', 'p1']) {
    once.campaign.member[shortId] ??= expect.fail();
    once.campaign.member[shortId].development.gained += 1e7;
    once.campaign.member[shortId].population = { gained: 1000, lost: 999 }; // buffs rise again with the people
    for (let n = 0; n < 3; n += 1) claimLand(once, shortId, free(once));
  }
  once.campaign.timeJumpExpiredAt = once.now / 1000 + 3600;
  refreshAll(once);
  const often = structuredClone({ ...once, book: undefined });
  const other = { ...often, book: once.book };

  const end = once.now + 6 * DAY + 12_345;
  once.now = end;
  settle(once);
  settleOften(other, end, seed);
  expect(other.campaign).toEqual(once.campaign);
  expect(other.deeds).toEqual(once.deeds);
  expect(once.deeds.filter(({ kind }) => kind === 'claimed')).toHaveLength(6);
  expect(Number(once.campaign.age)).toBeGreaterThan(1);
  expect(once.campaign.timeJumpExpiredAt).toBe(0);
});

test('drafts of stored records are settled like plain ones, and can be changed afterwards', () => {
  const town = getTown(1, 20);
  const plain = structuredClone(town.campaign);
  const later = { ...town, now: town.now + DAY };
  const stored = produce(town.campaign, () => {});
  const settled = produce(stored, (campaign) => {
    const realm = { ...later, campaign, deeds: [] };
    settle(realm);
    claimLand(realm, 'p0', free(realm));
    for (const cell of Object.values(campaign.map)) cell.landBuff.push('101');
  });
  settle({ ...later, campaign: plain });
  expect(settled.member.p0?.developmentEarnRate).toEqual(plain.member.p0?.developmentEarnRate);
  expect(settled.member.p0?.landProgress).toBe((plain.member.p0?.landProgress ?? 0) + 1);
});

test('what is built at once as soon as its turn comes is built once', () => {
  const town = getTown(1, 12);
  const tents = [...town.book.tables.House.values()].flatMap((house) =>
    house.BaseID === '10001' ? house.HouseID : [],
  );
  const [tent = ''] = tents;
  const [pitched] = Object.values(town.campaign.map).filter((cell) => cell.building);
  Object.assign(pitched ?? {}, { building: getCard('pitched', tent, { star: 1, level: 15 }) });
  refreshAll(town);
  for (const [i, configId] of ['200083', '200083', tent, tent].entries()) {
    const id = `new${i}`;
    Object.assign(town.players.p0?.building ?? {}, { [id]: getCard(id, configId) });
    const land = free(town);
    startClaim(town, 'p0', land, 0);
    startBuild(town, 'p0', id, land);
  }
  const queue = () => town.campaign.member.p0?.buildQueue ?? [];
  expect(queue()).toHaveLength(2);
  town.now = Math.max(...queue().map((id) => town.campaign.map[id]?.buildEndTime ?? 0));
  settle(town);
  const built = town.deeds.flatMap((deed) => (deed.kind === 'built' ? deed.cardId : []));
  expect(built.sort()).toEqual(['new0', 'new1', 'new2', 'new3']);
  expect(queue()).toEqual([]);
});

describe('first campaign', () => {
  const player = getPlayer('a1', { building: { c1: getCard('c1'), c2: getCard('c2', '100002') } });

  test('a home built on the first land yields after ten seconds, to be collected', () => {
    const book = getBook();
    const campaign = createCampaign({ id: 'k1', shortId: 'k1', stageId: '10101', now: START }, player, book);
    const realm: Realm = { campaign, players: { a1: player }, book, now: START, deeds: [] };
    startBuild(realm, 'a1', 'c1', '2-2');
    expect(realm.deeds.map(({ kind }) => kind)).toEqual(['started', 'built']);
    realm.now += 9_000;
    settle(realm);
    expect(campaign.map['2-2']?.cacheDevelopment).toBe(0);
    realm.now += 1_000;
    settle(realm);
    const cached = campaign.map['2-2']?.cacheDevelopment ?? 0;
    expect(cached).toBeGreaterThan(1);
    expect(campaign.member.a1?.development.gained).toBe(0);
    collectCell(realm, 'a1', '2-2');
    expect(campaign.member.a1?.development.gained).toBe(cached);
    expect(campaign.map['2-2']).toMatchObject({ cacheDevelopment: 0, cachePopulation: 0 });
  });

  test('in the focus edition output comes in by itself, land and buildings wait for focus time', () => {
    const book = getBook('focus');
    const campaign = createCampaign({ id: 'k1', shortId: 'k1', stageId: '10101', now: START }, player, book);
    const realm: Realm = { campaign, players: { a1: player }, book, now: START, deeds: [] };
    startBuild(realm, 'a1', 'c1', '2-2');
    const land = free(realm);
    markLand(realm, 'a1', land);
    realm.now += HOUR;
    settle(realm);
    expect(campaign.map['2-2']?.buildEndTime).toBeGreaterThan(0);
    expect(campaign.map[land]?.preClaimTimestamp).toHaveProperty('a1');
    expect(campaign).toMatchObject({ processTime: HOUR, checkTime: realm.now, timeLapseRate: 1 });

    advanceMember(realm, 'a1', 60_000);
    expect(campaign.map[land]?.ownerId).toBe('a1');
    expect(campaign.map[land]?.claimEndTime).toBeUndefined();
    expect(realm.deeds.map(({ kind }) => kind).sort()).toEqual(['built', 'claimed', 'started']);
    expect(campaign.member.a1?.processTime).toBe(60_000);
    realm.now += 20_000;
    settle(realm);
    expect(campaign.map['2-2']?.cacheDevelopment).toBeGreaterThan(0);
  });
});

describe('focus edition', () => {
  test('marks are carried out first and in order, then land is claimed and built on by itself', () => {
    const town = getTown(1, 6, 'focus');
    const [first, second] = [free(town, 2), free(town, 0)];
    markLand(town, 'p0', first);
    markLand(town, 'p0', second);
    const { processTime } = town.campaign.member.p0 ?? expect.fail();
    advanceMember(town, 'p0', 4 * HOUR);
    const member = town.campaign.member.p0;
    const claimed = town.deeds.filter(({ kind }) => kind === 'claimed').map(({ cellId }) => cellId);
    expect(claimed.slice(0, 2)).toEqual([first, second]);
    expect(claimed.length).toBeGreaterThan(4);
    expect(town.deeds.some(({ kind }) => kind === 'started')).toBe(true);
    expect(member?.processTime).toBe(processTime + 4 * HOUR);
    expect(member?.claimQueue).toHaveLength(2);
  });

  test('people build homes first, as they are told, but also places to work', () => {
    const town = getTown(1, 1, 'focus');
    const { House } = town.book.tables;
    const { p0 } = town.players;
    for (const { HouseID: id } of House.values())
      Object.assign(p0?.building ?? {}, { [`n${id}`]: getCard(`n${id}`, id) });
    advanceMember(town, 'p0', 40 * HOUR);
    const built = Object.values(town.campaign.map).flatMap(({ building }) => building ?? []);
    const types = built.map(({ configId }) => House.get(configId)?.Type);
    expect(types.length).toBeGreaterThan(9);
    expect(types.filter((type) => type === BuildingType.Residential).length).toBeLessThan(types.length / 2);
    expect(new Set(types).size).toBeGreaterThan(3);
  });

  test('they fetch stone, too, however much better the woodcutters are', () => {
    const town = getTown(1, 1, 'focus');
    const [woodcutters, stonePit] = [['100025', '100204', '100023'], '100161'];
    const cards = [...woodcutters, stonePit].map((id) => [id, getCard(id, id)]);
    Object.assign(town.players.p0 ?? {}, { building: Object.fromEntries(cards) });
    advanceMember(town, 'p0', 10 * HOUR);
    const built = town.deeds
      .filter(({ kind }) => kind === 'started')
      .map(({ cellId = '' }) => town.campaign.map[cellId]);
    expect(built.map((cell) => cell?.building?.id).indexOf(stonePit)).toBe(1);
  });

  test('one long session and many short ones come to the same', () => {
    const long = getTown(2, 12, 'focus');
    const short: Realm = { ...long, campaign: structuredClone(long.campaign), deeds: [] };
    advanceMember(long, 'p0', 3 * HOUR);
    for (let part = 0; part < 18; part += 1) advanceMember(short, 'p0', HOUR / 6);
    expect(short.campaign).toEqual(long.campaign);
    expect(short.deeds).toEqual(long.deeds);
  });

  test('nothing is earned by waiting', () => {
    const town = getTown(1, 6, 'focus');
    const before = structuredClone(town.campaign.member);
    town.now += 5 * DAY;
    settle(town);
    expect(town.campaign.member).toEqual(before);
  });
});

test('a time jump brings the earnings of its span and leaves started ticks alone', () => {
  const jumped = getTown(1, 10);
  settle(jumped);
  const { development, developmentEarnRate } = structuredClone(jumped.campaign.member.p0 ?? expect.fail());
  advanceMember(jumped, 'p0', 2 * HOUR);
  const hourly = developmentEarnRate.reduce((sum, { valuePerTick, interval }) => sum + valuePerTick / interval, 0);
  const member = jumped.campaign.member.p0;
  expect((member?.development.gained ?? 0) - development.gained).toBeCloseTo(hourly * 7200, 0);
  expect(member?.developmentEarnRate.map((rate) => rate.checkTime)).toEqual(
    developmentEarnRate.map((rate) => rate.checkTime),
  );
});

test('a finished claim lifts the fog around it and pays materials', () => {
  const town = getTown(1, 0);
  const land = free(town);
  const fog = () => Object.values(town.campaign.map).filter((cell) => cell.fog).length;
  const before = fog();
  claimLand(town, 'p0', land);
  finishClaim(town, land);
  expect(fog()).toBeLessThan(before);
  const cell = town.campaign.map[land];
  expect(cell?.claimMaterial).toHaveLength(1);
  expect(town.campaign.member.p0?.material[cell?.claimMaterial[0] ?? '']?.gained).toBe(6);
  expect(cell?.landBuff).toHaveLength(1);
});
