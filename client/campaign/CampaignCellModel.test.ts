import { beforeEach, describe, expect, it } from 'vitest';
import type { ICampaignMapCell } from '../../rules/campaign';
import { CampaignCellState, CellCategory, CellType } from '../../rules/cell';
import { ConfigName } from '../core/ConfigName';
import { EventName } from '../core/EventName';
import { vlt } from '../framework/vlt';
import { enterTown } from '../testing/town';
import { CampaignCellModel } from './CampaignCellModel';

const rowOf = (type: string) =>
  [...vlt.config.getAll(ConfigName.Cell).values()].find((row) => row.Type === type)?.CellID ?? '';
const building = { id: 'c', configId: '100001', star: 0, level: 1, locked: false, flip: false, attributes: [] };
const { PRE_CLAIM, IN_CLAIM, CLAIMED, PRE_BUILD, IN_BUILD, BUILT, RAW } = CampaignCellState;
const own = { ownerId: 'p0' };

describe('a cell', () => {
  beforeEach(async () => void (await enterTown()));
  const land = (more: Partial<ICampaignMapCell> = {}, type: string = CellType.Plant) =>
    new CampaignCellModel({ id: '1-1', ground: '101', cell: rowOf(type), ...more });

  it.each<[Partial<ICampaignMapCell>, CampaignCellState]>([
    [{}, RAW],
    [{ preClaimTimestamp: { p1: 5 } }, RAW],
    [{ preClaimTimestamp: { p0: 5 } }, PRE_CLAIM],
    [{ ...own, claimEndTime: 5 }, IN_CLAIM],
    [own, CLAIMED],
    [{ ...own, building, preBuildTimestamp: 5 }, PRE_BUILD],
    [{ ...own, building, claimEndTime: 5, buildEndTime: 5 }, IN_BUILD],
    [{ ...own, building }, BUILT],
  ])('with %o is in state %i', (record, state) => {
    expect(land(record).state).toBe(state);
  });

  it.each<[string, Partial<ICampaignMapCell>, Partial<ICampaignMapCell>, string | undefined]>([
    ['nothing new', own, own, undefined],
    ['an owner', {}, own, EventName.CAMPAIGN_CELL_RECLAIM],
    ['no owner any more', own, { ownerId: null }, EventName.CAMPAIGN_CELL_UPDATE],
    ['an owner and his claim', {}, { ...own, claimEndTime: 9 }, EventName.CAMPAIGN_CELL_CLAIM_START],
    ['no claim any more', { ...own, claimEndTime: 9 }, {}, EventName.CAMPAIGN_CELL_CLAIM_COMPLETE],
    ['no claim and no fog', { fog: true, claimEndTime: 9 }, { fog: false }, EventName.CAMPAIGN_CELL_FOG_CLEAR],
    ['a building', own, { building }, EventName.CAMPAIGN_CELL_CONSTRUCT],
    ['a finished building', { ...own, building, buildEndTime: 9 }, {}, EventName.CAMPAIGN_CELL_BUILD_COMPLETE],
    ['no building any more', { ...own, building }, { building: null }, EventName.CAMPAIGN_CELL_DESTROY],
    ['no building as before', own, { building: null }, undefined],
    ['a mark', {}, { preClaimTimestamp: { p0: 5 } }, EventName.CAMPAIGN_CELL_UPDATE],
  ])('that gets %s tells so', (_, before, patch, event) => {
    expect(land(before).updateModel(patch)).toBe(event);
  });

  it('loses its type when it is cleared, but for a birthplace', () => {
    const cleared = land(own);
    expect([cleared.cellType, cleared.cellCategory, cleared.isOperateCell()]).toEqual(['0', CellCategory.None, true]);
    const free = land({}, CellType.Birthplace);
    expect([free.cellCategory, free.ground, free.content]).toEqual([
      CellCategory.Terrain,
      free.cellConfig?.CellParameterA?.[0],
      undefined,
    ]);
    const camp = land(own, CellType.Birthplace);
    expect([camp.cellCategory, camp.content]).toEqual([CellCategory.Birthplace, 'Camp_01-2x']);
  });

  it('reads its rows again when its land changes', () => {
    const cell = land();
    cell.updateModel({ cell: rowOf(CellType.Mineral) });
    expect([cell.cellConfig?.Type, cell.cellTypeConfig?.CellType]).toEqual(['6', '6']);
  });
});
