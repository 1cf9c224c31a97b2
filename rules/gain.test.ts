import { expect, test } from 'vitest';
import { getCard, getTown } from './fixtures';
import { getGain } from './gain';
import { refreshMember } from './strength';

test('a card brings the town just what was foretold for its plot', () => {
  const town = getTown(1, 25);
  const { campaign, players, book } = town;
  const [member, player] = [campaign.member.p0, players.p0];
  if (!member || !player) return expect.fail();
  campaign.setting = {}; // how the people fare is taken as it is
  Object.assign(member, { populationBuffId: undefined, happinessBuffId: undefined, productivityBuffId: undefined });
  refreshMember(town, 'p0');
  const totals = () => {
    const hourly = (rates: readonly { valuePerTick: number; interval: number }[]) =>
      rates.reduce((sum, { valuePerTick, interval }) => sum + (valuePerTick * 3600) / interval, 0);
    return {
      development: hourly(member.developmentEarnRate) / 60,
      people: hourly(member.populationEarnRate),
      room: member.populationLimit,
      happiness: member.happiness,
      workers: member.populationOccupy ?? 0,
      material: hourly(member.materialEarnRate),
    };
  };
  const cells = Object.values(campaign.map).filter((cell) => cell.building);
  for (const [i, configId] of ['100043', '100153', '230011', '350061', '210023'].entries()) {
    const cell = cells[3 * i] ?? expect.fail();
    cell.building = null;
    refreshMember(town, 'p0');
    const before = totals();
    const card = getCard('new', configId, { level: 20, star: 2 });
    const { material, ...gain } = getGain(campaign, member, player, card, cell.id, book);
    cell.building = { ...card, cellId: cell.id };
    refreshMember(town, 'p0');
    const after = totals();
    for (const key of ['development', 'people', 'room', 'happiness', 'workers'] as const) {
      expect(gain[key], `${configId} ${key}`).toBeCloseTo(after[key] - before[key], 1);
    }
    const goods = Object.values(material).reduce((sum, amount) => sum + amount, 0);
    expect(goods, configId).toBeCloseTo(after.material - before.material, 1);
  }
  const market = getCard('new', '230021', { level: 20, star: 2 });
  const yields = cells.map(({ id }) => getGain(campaign, member, player, market, id, book).development);
  expect(new Set(yields).size, 'the plot matters').toBeGreaterThan(3);
});
