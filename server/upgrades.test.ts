import { expect, test } from 'vitest';
import { readTables } from '../content/tables/read';
import { CampaignType, type IBuilding, type ICampaign } from '../rules/campaign';
import { getStarAttributes } from '../rules/effects';
import { getCard } from '../rules/fixtures';
import { kindOf, UPGRADES, upgrade } from './upgrades';

test('a card of the time when all stars brought the same has lost nothing of it', () => {
  const { House, Attribute } = readTables();
  const BEFORE = 1;
  /** What it does for itself and its type, by kind. */
  const sum = (ids: readonly string[]) => {
    const sums: Record<string, number> = {};
    for (const row of ids.flatMap((id) => Attribute.get(id) ?? [])) {
      sums[kindOf(row)] = (sums[kindOf(row)] ?? 0) + row.BaseValue;
    }
    return sums;
  };
  for (const house of House.values()) {
    const [more, gift] = ['8000001', `${house.HouseID}9`];
    const all = [more, gift, more, house.Quality === '5' ? `800010${house.Type}` : more, more, gift];
    for (const [star, level, effects] of [
      [0, 4, 0],
      [0, 15, 1],
      [2, 30, 3],
      [5, 50, 6],
    ] as const) {
      const card: IBuilding = getCard('1', house.HouseID, { star, level });
      const account = { member: { building: { 1: card } } };
      upgrade('accounts', account, BEFORE, UPGRADES);
      const once = structuredClone(card);
      upgrade('accounts', account, BEFORE, UPGRADES);
      expect(card).toEqual(once);
      const now = sum([...getStarAttributes(house, card), ...card.attributes.map((one) => one.attributeId)]);
      for (const [kind, value] of Object.entries(sum(all.slice(0, effects)))) {
        expect(now[kind] ?? 0, `${house.HouseID} ${star} ${kind}`).toBeGreaterThanOrEqual(value - 1e-9);
      }
      if (!effects) expect(card.attributes).toEqual([]);
    }
    // Whoever has bought stars before their levels has not done so for nothing.
    const young: IBuilding = getCard('1', house.HouseID, { star: 5 });
    upgrade('accounts', { member: { building: { 1: young } } }, BEFORE, UPGRADES);
    const idle = all.slice(Math.max(1, house.StarAttributeID.length));
    expect(young.attributes.map((one) => one.attributeId)).toEqual(idle);
  }
});

test('a wonder that was begun while nobody could finish it asks for less, but only in the focus edition', () => {
  const begun = () => ({ exchange: { 0: { type: '6', id: '1', base: 2400, limit: 1000, value: 1000 } } });
  const [focus, game] = [{ processTime: 0, wonder: begun() }, { wonder: begun() }];
  for (const campaign of [focus, game]) upgrade('campaigns', campaign, 5, UPGRADES);
  expect(focus.wonder.exchange[0]).toMatchObject({ base: 360, limit: 0, value: 1000 });
  expect(game.wonder).toEqual(begun());
});

test('a team gets back what has gone with those who left, and others get nothing', () => {
  const left = (type: CampaignType): Partial<ICampaign> => {
    const quest = {
      201: { quests: { 201011: { progress: 500, goal: 500 } } },
      202: { quests: { 202011: { progress: 900, goal: 2000 } } },
      207: { quests: { 207031: { progress: 9999, goal: 9999 } } }, // counts something else
    };
    const campaign = { type, quest, member: { a: { development: { gained: 300.5, lost: 0 } } } };
    upgrade('campaigns', campaign, 6, UPGRADES);
    return campaign as object;
  };
  expect(left(CampaignType.COOP).systemMember?.development).toEqual({ gained: 599.5, lost: 599.5 });
  expect(left(CampaignType.SINGLE)).not.toHaveProperty('systemMember');
});
