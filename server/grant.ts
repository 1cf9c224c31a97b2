/** Everything that is earned or paid passes through here. */
import { gain, getWholeValue } from '../rules/amount';
import type { IConsumable, IQuantity } from '../rules/campaign';
import { CardPackType } from '../rules/draw';
import { CampaignResource, gems, ItemType } from '../rules/items';
import type { Reason } from '../rules/refusals';
import { getStocks } from '../rules/resources';
import { getUseful } from '../rules/useful';
import { inCampaign } from './in-campaign';
import { newId } from './keys';
import { fail } from './refusal';
import type { State } from './state';

/** Gives amounts of anything to the caller, cards beyond the bag's limit too. Tells what it was in the end. */
export function grant(state: State, rewards: readonly IConsumable[]) {
  const amounts = getUseful(rewards, state.member, state);
  for (const { type, id, value } of amounts) {
    if (type === ItemType.Building) for (let n = 0; n < value; n++) addCard(state, id);
    else if (type === ItemType.CardPack) addPack(state, id, value);
    else if (type === ItemType.Avatar) state.member.avatar[id] = 1;
    else if (type === ItemType.NPC_Outfit) state.member.npcSkin.suit[id] ??= { enable: false };
    else if (type === ItemType.PASS_POINT) state.member.pass.point += value;
    else gain(stock(state, type, id), value);
  }
  state.granted.push(...amounts);
  if (amounts.some(({ type }) => type === ItemType.CampaignRes)) inCampaign(state, () => {}); // a goal may be reached
  return amounts;
}

/** Takes amounts from the caller's stocks, or refuses when one falls short. */
export function spend(state: State, amounts: readonly IConsumable[]) {
  for (const { type, id, value } of amounts) {
    const one = stock(state, type, id);
    if (getWholeValue(one) < value) fail(SHORT[type] ?? 'notEnoughItems');
    one.lost += value;
  }
}

export function spendGems(state: State, value: number) {
  spend(state, [gems(value)]);
}

export function owned(state: State, type: string, id: string) {
  return getWholeValue(stock(state, type, id));
}

/** Adds up equal items, for a list of rewards that is shown. */
export function merge(amounts: readonly IConsumable[]): IConsumable[] {
  const sums = new Map<string, IConsumable>();
  for (const { type, id, value } of amounts) {
    const key = `${type}/${id}`;
    sums.set(key, { type, id, value: value + (sums.get(key)?.value ?? 0) });
  }
  return [...sums.values()];
}

/** What is said of a thing that is short, where it is not "items". */
const SHORT: Partial<Record<string, Reason>> = {
  [ItemType.Currency]: 'notEnoughCurrency',
  [ItemType.Material]: 'notEnoughMaterials',
  [ItemType.CampaignRes]: 'notEnoughDevelopment',
};

function stock(state: State, type: string, id: string): IQuantity {
  if (type === ItemType.CampaignRes) return resource(state, id);
  const stocks = getStocks(type, state.member, state.own);
  if (!stocks) throw new Error(`There is no stock of item type ${type}.`);
  stocks[id] ??= { gained: 0, lost: 0 };
  return stocks[id];
}

function resource({ own }: State, id: string): IQuantity {
  if (id === CampaignResource.Development) return own.development;
  if (id === CampaignResource.Population) return own.population;
  if (id === CampaignResource.Production) {
    own.production ??= { gained: 0, lost: 0 };
    return own.production;
  }
  throw new Error(`There is no stock of campaign resource ${id}.`);
}

export function addCard({ member, random }: Pick<State, 'member' | 'random'>, configId: string) {
  const id = newId(random);
  member.building[id] = { id, configId, star: 0, level: 1, locked: false, flip: false, attributes: [] };
  member.book['3'][configId] ??= {};
  return id;
}

/** Some packs last for a time, some for a number of draws. */
function addPack({ member, tables, now }: State, id: string, count: number) {
  const row = tables.Gacha.get(id);
  const limit = Number(row?.LimitParameter ?? 0);
  member.cardPack[id] ??= { drawCount: 0 };
  const pack = member.cardPack[id];
  const { TIME_LIMIT, COUNT_LIMIT } = CardPackType;
  if (row?.LimitType === TIME_LIMIT) pack.expiredAt = Math.max(now, pack.expiredAt ?? 0) + limit * count * 1000;
  if (row?.LimitType === COUNT_LIMIT) pack.leftDrawCount = (pack.leftDrawCount ?? 0) + limit * count;
}
