/** The wonder that the members of a campaign build together, stage by stage. */
import type { ICampaign, IWonder, IWonderAltar, IWonderExchange } from './campaign';
import { CampaignResource, ItemType } from './items';
import { between, pick, type Random, seededRandom, shuffle } from './random';
import type { Realm } from './realm';
import type { Edition, Rulebook, Tables, WonderStageRow } from './tables';

/**
 * `share`: how much of a stage development may pay, 0 for all of it, as whoever focuses gathers hardly any materials.
 * `development` and `offering`: what is asked for, as a part of the table's prices.
 */
const PRICES: Record<Edition, { share: number; development: number; offering: number }> = {
  game: { share: 0.4, development: 1, offering: 1 },
  focus: { share: 0, development: 0.15, offering: 0.25 },
};
const COMPLETE = '0';

export const isWonderComplete = ({ stageId }: Pick<IWonder, 'stageId'>) => stageId === COMPLETE;

export function createWonder(
  firstStageId: string,
  cellId: string,
  now: number,
  { tables, edition }: Pick<Rulebook, 'tables' | 'edition'>,
  random: Random,
) {
  const row = tables.WonderStage.get(firstStageId);
  const wonderId = pick(row?.WonderID ?? [], random);
  if (!row || !wonderId) return undefined;
  const wonder: IWonder = {
    wonderId,
    cellId,
    stageId: firstStageId,
    point: 0,
    stageStartTime: now,
    exchange: getExchange(row, edition, random),
    rank: { [firstStageId]: { member: {} } },
    altar: {},
  };
  return wonder;
}

/** When the current stage ends, if nothing is missing but time; milliseconds on the campaign's clock. */
export function getWonderStageEnd({ wonder }: Pick<ICampaign, 'wonder'>, tables: Tables) {
  const row = tables.WonderStage.get(wonder?.stageId ?? COMPLETE);
  const [points = 0, seconds = 0] = row?.EvolveCondition ?? [];
  if (!wonder || !row || wonder.point < points) return Number.POSITIVE_INFINITY;
  return wonder.stageStartTime + seconds * 1000;
}

/** Ends the stage if it is due: whoever gave is rewarded, after the last one also for earlier gifts; the next begins. */
export function advanceWonder({ campaign, book: { tables, edition }, now }: Realm) {
  const { wonder } = campaign;
  const row = tables.WonderStage.get(wonder?.stageId ?? '');
  if (!wonder || !row || getWonderStageEnd(campaign, tables) > now) return;
  const random = seededRandom(`${campaign._id} wonder ${wonder.stageId}`);
  const next = tables.WonderStage.get(row.RearStageID);
  const givers = wonder.rank[wonder.stageId]?.member ?? {};
  const earlier = next ? [] : Object.values(wonder.rank).flatMap(({ member }) => Object.keys(member));
  for (const shortId of earlier) givers[shortId] ??= {};
  for (const [shortId, entry] of Object.entries(givers)) {
    entry.rewards = row.RewardID.map((id, i) => ({
      type: row.RewardType[i] ?? '',
      id,
      value: between(row.RewardNumMIN[i] ?? 0, row.RewardNumMAX[i] ?? 0, random),
    }));
    const materials = getOfferingMaterials(row, edition, random);
    const old = wonder.altar[shortId];
    wonder.altar[shortId] = {
      spinTimes: (old?.spinTimes ?? 0) + row.AltarSpinNum,
      materials: old?.spinTimes ? old.materials : materials, // he may be about to offer them
    };
  }

  wonder.stageId = next ? row.RearStageID : COMPLETE;
  wonder.point = 0;
  wonder.stageStartTime = now;
  wonder.exchange = next ? getExchange(next, edition, random) : {};
  if (next) wonder.rank[row.RearStageID] = { member: {} }; // the client goes by the order of the keys: none for the end
}

/** What a stage takes: development, and some of its materials. One donation is one point. */
function getExchange(row: WonderStageRow, edition: Edition, random: Random): Record<string, IWonderExchange> {
  const [points = 0] = row.EvolveCondition;
  const development = {
    type: ItemType.CampaignRes,
    id: CampaignResource.Development,
    base: row.DPExchangeRate * PRICES[edition].development,
    limit: Math.floor(points * PRICES[edition].share),
    value: 0,
  };
  const materials = shuffle([...row.MaterialID.entries()], random)
    .slice(0, row.DonationNum)
    .map(([i, id]) => ({
      type: ItemType.Material,
      id,
      base: row.MaterialExchangeRate[i] ?? 1,
      limit: row.MaterialLimit[i] ?? 0,
      value: 0,
    }));
  return Object.fromEntries([development, ...materials].map((one, i) => [String(i), one]));
}

/** The stage whose altar is open: the one before the current. A complete wonder keeps that of its last stage. */
export function getAltarStageId({ stageId, rank }: Pick<IWonder, 'stageId' | 'rank'>): string {
  const past = Object.keys(rank).filter((id) => id !== stageId);
  return past.at(-1) ?? '';
}

/** What the next offering at the altar asks for. */
export function getOfferingMaterials(row: WonderStageRow, edition: Edition, random: Random): IWonderAltar['materials'] {
  return shuffle([...row.SpinMaterialID.entries()], random)
    .slice(0, row.SpinMaterialLimit)
    .map(([i, id]) => {
      const value = between(row.SpinMaterialNumMIN[i] ?? 1, row.SpinMaterialNumMAX[i] ?? 1, random);
      return { id, value: Math.ceil(value * PRICES[edition].offering) };
    });
}
