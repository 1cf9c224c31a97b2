import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { ICampaign } from '../../rules/campaign';
import { CampaignCellState } from '../../rules/cell';
import { clone } from '../../rules/merge';
import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { PageID } from '../core/PageID';
import { vlt } from '../framework/vlt';
import { enterTown, hear } from '../testing/town';
import { CampaignCacheController } from './CampaignCacheController';

const { CAMPAIGN_CELL_PROCESS_CHANGED, CAMPAIGN_CELL_FOCUS, CAMPAIGN_CELL_FOG_CLEAR } = EventName;

/** Three lands of the player are being cleared, begun at these times. */
const BEGUN = [30, 10, 20];
let lands: string[] = [];
function clearLand(record: ICampaign) {
  const operable = Object.values(record.map).filter((cell) => !cell.fog && cell.ownerId === 'p0' && cell.building);
  lands = operable.slice(0, BEGUN.length).map((cell) => cell.id);
  for (const [i, id] of lands.entries()) {
    Object.assign(record.map[id] ?? {}, { building: null, claimCheckTime: BEGUN[i], claimEndTime: 1e6 });
  }
}
/** An answer: the member's clock has gone on, and the claims are done. */
function finishClaims(record: ICampaign, minutes = 1) {
  const { p0 } = clone(record.member);
  const map = Object.fromEntries(lands.map((id) => [id, { ...record.map[id], claimEndTime: undefined }]));
  if (!p0) throw new Error('nobody there');
  GameContext.getCampaign()?.updateModel({
    _id: record._id,
    member: { p0: { ...p0, processTime: p0.processTime + minutes * 60_000 } },
    map: map as ICampaign['map'],
  });
}
const statesShown = () => lands.map((id) => CampaignCacheController.getCacheCellModel(id)?.state);

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('shows own land as it was left, and replays what happened in its order once the map is in front', async () => {
  const { record } = await enterTown({
    edition: 'focus',
    lands: 5,
    prepare: clearLand,
    pages: [PageID.CampaignPage, PageID.BagPage],
  });
  CampaignCacheController.init();
  const heard = hear(CAMPAIGN_CELL_PROCESS_CHANGED, CAMPAIGN_CELL_FOCUS, EventName.CAMPAIGN_CELL_UPDATE);
  finishClaims(record);
  expect(heard).toEqual([]);
  expect(new Set(statesShown())).toEqual(new Set([CampaignCellState.IN_CLAIM]));

  vlt.ui.open(PageID.CampaignPage);
  vlt.ui.open(PageID.BagPage);
  void CampaignCacheController.checkMapChange();
  void CampaignCacheController.checkMapChange();
  await vi.advanceTimersByTimeAsync(2000);
  expect(heard).toEqual([]);
  vlt.ui.close(PageID.BagPage);
  await vi.advanceTimersByTimeAsync(500);
  const [third = '', first = '', second = ''] = lands;
  expect(heard).toEqual([
    [CAMPAIGN_CELL_FOCUS, third],
    [CAMPAIGN_CELL_PROCESS_CHANGED, first],
  ]);
  expect(new Set(statesShown())).toEqual(new Set([CampaignCellState.CLAIMED]));
  await vi.advanceTimersByTimeAsync(2000);
  expect(heard.slice(2)).toEqual([
    [CAMPAIGN_CELL_PROCESS_CHANGED, second],
    [CAMPAIGN_CELL_PROCESS_CHANGED, third],
  ]);
});

it('goes on with what it has yet to show when time jumps meanwhile', async () => {
  const { record } = await enterTown({ edition: 'focus', lands: 5, prepare: clearLand, pages: [PageID.CampaignPage] });
  CampaignCacheController.init();
  vlt.ui.open(PageID.CampaignPage);
  const heard = hear(CAMPAIGN_CELL_PROCESS_CHANGED);
  for (const minutes of [1, 2]) {
    finishClaims(record, minutes);
    void CampaignCacheController.checkMapChange();
    await vi.advanceTimersByTimeAsync(450);
  }
  await vi.advanceTimersByTimeAsync(1000);
  const [third = '', first = '', second = ''] = lands;
  expect(heard.map(([, id]) => id)).toEqual([first, second, third]);
});

it('keeps what it has yet to show over a restart, but not when nothing has happened', async () => {
  const { record } = await enterTown({ edition: 'focus', lands: 5, prepare: clearLand });
  CampaignCacheController.init();
  finishClaims(record);
  CampaignCacheController.init();
  expect(new Set(statesShown())).toEqual(new Set([CampaignCellState.IN_CLAIM]));
  CampaignCacheController.syncCacheMap();
  CampaignCacheController.init();
  expect(new Set(statesShown())).toEqual(new Set([CampaignCellState.CLAIMED]));
});

it('shows what the player has done on another device, where no focused time has passed', async () => {
  const { campaign, record } = await enterTown({ edition: 'focus', lands: 5, prepare: clearLand });
  CampaignCacheController.init();
  finishClaims(record, 0);
  const house = Object.values(campaign.map).find((cell) => cell.building)?.id ?? '';
  const turned = { [house]: { building: { flip: true } } };
  campaign.updateModel({ _id: record._id, map: turned as unknown as ICampaign['map'] });
  const heard = hear(EventName.CAMPAIGN_CELL_UPDATE);
  CampaignCacheController.showOwnDeeds();
  CampaignCacheController.showOwnDeeds();
  expect(heard.map(([, id]) => id).sort()).toEqual([...lands, house].sort());
  expect(new Set(statesShown())).toEqual(new Set([CampaignCellState.CLAIMED]));
});

it('lets fog lift and team mates settle at once', async () => {
  const { campaign, record } = await enterTown({ edition: 'focus', members: 2 });
  CampaignCacheController.init();
  const heard = hear(CAMPAIGN_CELL_FOG_CLEAR, EventName.CAMPAIGN_CELL_RECLAIM);
  const [a, b, c] = Object.values(campaign.map).filter((cell) => cell.isOperateCell() && !cell.ownerId);
  if (!a || !b || !c) throw new Error('no land left');
  const patch = { [a.id]: { fog: !a.fog }, [b.id]: { ownerId: 'p1' }, [c.id]: { ownerId: 'p0' } };
  campaign.updateModel({ _id: record._id, map: patch as unknown as ICampaign['map'] });
  expect(heard).toEqual([
    [CAMPAIGN_CELL_FOG_CLEAR, a.id],
    [EventName.CAMPAIGN_CELL_RECLAIM, b.id],
  ]);
  const surroundings = { 30001: { influenceOn: [], influencedBy: [b.id] } };
  const left = { [b.id]: { ownerId: null }, [a.id]: { cellBuff: surroundings, landBuff: ['105'] } };
  campaign.updateModel({ _id: record._id, map: left as unknown as ICampaign['map'] });
  expect(CampaignCacheController.getCacheCellModel(b.id)?.ownerId).toBeNull();
  const seen = CampaignCacheController.getCacheCellModel(a.id);
  expect([seen?.cellBuff, seen?.landBuff]).toEqual([surroundings, ['105']]);
});
