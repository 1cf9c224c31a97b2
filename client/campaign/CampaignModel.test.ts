import { expect, it, vi } from 'vitest';
import { clone } from '../../rules/merge';
import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { enterTown, hear } from '../testing/town';

const all = Object.values(EventName);

it('tells what a patch changed, in a fixed order, once all of it is done', async () => {
  const { campaign, record } = await enterTown({ members: 2 });
  const [first, second] = Object.values(record.map).filter((cell) => !cell.ownerId && !cell.fog);
  const heard = hear(...all);
  const own = record.member.p0;
  if (!own || !first || !second) throw new Error('an empty town');
  const later = {
    ...clone(own),
    landProgress: own.landProgress + 1,
    processTime: 5,
    timeJumpEarning: { at: 1, duration: 60, rewards: [] },
  };
  const patch = clone({
    _id: record._id,
    member: { ...record.member, p0: later },
    map: { [second.id]: { ...second, fog: true }, [first.id]: { ...first, ownerId: 'p1' } },
    timeJumpExpiredAt: 99,
    clear: !record.clear,
  });
  campaign.updateModel(patch);
  expect(heard).toEqual([
    [EventName.CAMPAIGN_RES_CHANGE],
    [EventName.CAMPAIGN_CELL_FOG_CLEAR, second.id],
    [EventName.CAMPAIGN_CELL_RECLAIM, first.id],
    [EventName.TIME_JUMP_BUFF_UPDATE],
    [EventName.CAMPAIGN_MEMBER_PROCESS_TIME_UPDATE],
    [EventName.CAMPAIGN_MEMBER_LAND_PROGRESS_UPDATE],
    [EventName.CAMPAIGN_MEMBER_TIME_JUMP_UPDATE],
    [EventName.CAMPAIGN_ALL_QUEST_CLEAR],
    [EventName.CAMPAIGN_DATA_REFRESH],
  ]);

  heard.length = 0;
  campaign.updateModel({
    _id: record._id,
    opening: record.opening + 2,
    map: { [first.id]: { ...first, ownerId: null } },
  });
  expect(heard).toEqual([[EventName.CAMPAIGN_MEMBER_CHANGED, 2], [EventName.CAMPAIGN_DATA_REFRESH]]);
  expect(campaign.getCellModel(first.id)?.ownerId).toBeNull();
});

it('trusts nothing any more when a patch belongs to another campaign or has lost the player', async () => {
  const { campaign, record } = await enterTown({ members: 2 });
  const lost = vi.spyOn(GameContext, 'handleCampaignException').mockImplementation(() => {});
  const { p1 } = clone(record.member);
  campaign.updateModel({ clear: true });
  campaign.updateModel({ _id: record._id, clear: true, member: p1 ? { p1 } : {} });
  expect(lost).toHaveBeenCalledTimes(2);
  expect(campaign.clear).toBe(record.clear);
});

it('lifts the fog of the guide with the first building, once', async () => {
  const { campaign, record } = await enterTown({
    lands: 0,
    prepare: (campaign) => delete campaign.setting,
  });
  const heard = hear(EventName.CAMPAIGN_CELL_TUTORIAL_FOG_CLEAR);
  const cell = Object.values(record.map)[0];
  const building = { id: 'c', configId: '100001', star: 0, level: 1, locked: false, flip: false, attributes: [] };
  const patch = () => clone({ _id: record._id, map: cell ? { [cell.id]: { ...cell, building } } : {} });
  campaign.updateModel({ _id: record._id });
  campaign.updateModel(patch());
  campaign.updateModel(patch());
  expect(heard).toHaveLength(1);
});

it('rounds people before it cuts them, and development not at all', async () => {
  const noisy = { gained: 10.999999999999998, lost: 0 };
  const { campaign } = await enterTown({
    prepare({ member: { p0 } }) {
      const rate = { cellId: '1-1', valuePerTick: 1, interval: 7, checkTime: 0 };
      Object.assign(p0 ?? {}, { development: noisy, population: { ...noisy }, populationEarnRate: [rate] });
    },
  });
  expect([campaign.developmentValue, campaign.populationValue]).toEqual([10, 11]);
  expect(campaign.getPopulationTotalEarnRateUnitTime()).toBe(7);
});

it('has a clock of its own in the focus edition, which runs whether or not anything ticks', async () => {
  vi.useFakeTimers({ now: 0 });
  const { campaign } = await enterTown({
    edition: 'focus',
    prepare: (record) => Object.assign(record, { createdAt: 1000, processTime: 2500, checkTime: 0, timeLapseRate: 1 }),
  });
  expect([campaign.getNowTime(), campaign.getNowTime(true)]).toEqual([3500, 3]);
  vi.setSystemTime(700);
  expect([campaign.getNowTime(), campaign.getProcessTime()]).toEqual([4200, 3200]);
  campaign.updateModel({ _id: campaign._id, processTime: 9000, checkTime: 700 });
  expect(campaign.getNowTime()).toBe(10_000);
  vi.useRealTimers();
});

it('borders the land of each member against all others', async () => {
  const { campaign } = await enterTown({ members: 2, lands: 6 });
  for (const cell of Object.values(campaign.map)) {
    const around = campaign.getSurroundCell(cell.id);
    const same = around.filter((id) => id && cell.ownerId && campaign.map[id]?.ownerId === cell.ownerId).length;
    const [flags, colour] = campaign.getCellBorderInfo(cell.id);
    const sides = flags.toString(2).replaceAll('0', '').length;
    expect([sides, colour]).toEqual(cell.ownerId ? [6 - same, campaign.member[cell.ownerId]?.color] : [0, undefined]);
  }
});
