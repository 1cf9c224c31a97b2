/** Everything that is earned or paid passes through here. */
import { gain, getQuantityValue, strip } from '../rules/amount';
import type { IConsumable, IQuantity } from '../rules/campaign';
import { inCampaign } from './in-campaign';
import { newId } from './keys';
import { fail } from './refusal';
import type { State } from './state';

/** Kinds of item. */
const CURRENCY = '1';
const CARD = '2';
const CARD_PACK = '3';
const MATERIAL = '4';
const AVATAR = '5';
const RESOURCE = '6';
const WONDER_PIECE = '7';
const OUTFIT = '9';
const PASS_POINT = '11';
const CARD_CHEST = '12';
const CORE = '13';
const EMBLEM = '14';

/** Gives amounts of anything to the caller, cards beyond the bag's limit too. */
export function grant(state: State, amounts: readonly IConsumable[]) {
  for (const { type, id, value } of amounts) {
    if (type === CARD) for (let n = 0; n < value; n++) addCard(state, id);
    else if (type === CARD_PACK) addPack(state, id, value);
    else if (type === AVATAR) state.member.avatar[id] = 1;
    else if (type === OUTFIT) state.member.npcSkin.suit[id] ??= { enable: false };
    else if (type === PASS_POINT) state.member.pass.point += value;
    else gain(stock(state, type, id), value);
  }
  if (amounts.some(({ type }) => type === RESOURCE)) inCampaign(state, () => {}); // a goal may be reached
}

/** Takes amounts from the caller's stocks, or refuses when one falls short. */
export function spend(state: State, amounts: readonly IConsumable[]) {
  for (const { type, id, value } of amounts) {
    const one = stock(state, type, id);
    if (held(one) < value) fail(SHORT[type] ?? 4105);
    one.lost += value;
  }
}

export function spendGems(state: State, value: number) {
  spend(state, [{ type: CURRENCY, id: '1', value }]);
}

/** What the player sees and can pay with: whole pieces. */
export function owned(state: State, type: string, id: string) {
  return held(stock(state, type, id));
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

/** The amounts in three parallel lists of a design row. */
export function amountsOf(types: readonly string[] = [], ids: readonly string[] = [], nums: readonly number[] = []) {
  return types.flatMap((type, i): IConsumable[] => {
    const id = ids[i];
    const value = nums[i];
    return id && value && value > 0 ? [{ type, id, value }] : [];
  });
}

/** The error code for what is short, where it is not "items". */
const SHORT: Partial<Record<string, number>> = { [CURRENCY]: 4104, [MATERIAL]: 4729, [RESOURCE]: 4703 };

/** A balance may be 10.999999999999998 and is shown as 11. */
const held = (one: IQuantity) => Math.floor(strip(getQuantityValue(one)));

function stock(state: State, type: string, id: string): IQuantity {
  if (type === RESOURCE) return resource(state, id);
  const stocks = stocksOf(state, type);
  stocks[id] ??= { gained: 0, lost: 0 };
  return stocks[id];
}

function stocksOf({ member, own }: State, type: string) {
  switch (type) {
    case CURRENCY:
      return member.currency;
    case MATERIAL:
      return own.material;
    case WONDER_PIECE:
      return member.wonderPiece;
    case CARD_CHEST:
      return member.cardChest;
    case CORE:
      return member.buildingCore;
    case EMBLEM:
      return member.celebrityEmblem;
    default:
      throw new Error(`There is no stock of item type ${type}.`);
  }
}

function resource({ own }: State, id: string): IQuantity {
  if (id === '1') return own.development;
  if (id === '2') return own.population;
  if (id === '4') {
    own.production ??= { gained: 0, lost: 0 };
    return own.production;
  }
  throw new Error(`There is no stock of campaign resource ${id}.`);
}

export function addCard({ member }: State, configId: string) {
  const id = newId();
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
  if (row?.LimitType === '2') pack.expiredAt = Math.max(now, pack.expiredAt ?? 0) + limit * count * 1000;
  if (row?.LimitType === '3') pack.leftDrawCount = (pack.leftDrawCount ?? 0) + limit * count;
}
