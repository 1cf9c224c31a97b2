import { getQuantityValue, sum } from './amount';
import type { IConsumable } from './campaign';
import { getCelebrityPrice } from './celebrity';
import { CurrencyType, core, focusCoins, gems, ItemType } from './items';
import type { IMember } from './member';
import type { Rulebook } from './tables';

/** Trade coins that are always good to have: foreign cities sell what one is short of. */
const SAVINGS = 20_000;
const PURPLE_CORE = '13001';
const CELEBRITIES = '3';

type Owner = Pick<IMember, 'book' | 'currency' | 'faction' | 'wonderPiece'>;
type Book = Pick<Rulebook, 'tables' | 'edition'>;

/**
 * Nobody is paid in what he has no use for any more: once he owns all that can still be spent, other goods take its
 * place. What is shown and what is given both pass through here.
 */
export function getUseful(rewards: readonly IConsumable[], owner: Owner, book: Book): IConsumable[] {
  const useful: IConsumable[] = [];
  for (const reward of rewards) {
    const isUseful = getOwned(reward, owner) < getNeed(reward, owner, book);
    const { type, id, value } = isUseful ? reward : replace(reward, book);
    const same = isUseful ? undefined : useful.find((one) => one.type === type && one.id === id);
    if (same) same.value += value;
    else useful.push({ ...reward, type, id, value });
  }
  return useful;
}

/** Gems are always of use, and purple cores are what stars are short of where villagers spread one's fame. */
function replace({ type, id, value }: IConsumable, { edition }: Book): IConsumable {
  const oneFor = (count: number) => Math.max(1, Math.round(value / count));
  if (type === ItemType.WonderPiece) return gems(oneFor(4));
  if (id === CurrencyType.DragonCoin) return gems(oneFor(1000));
  return edition === 'focus' ? focusCoins(2 * value) : core(PURPLE_CORE, oneFor(5));
}

const getOwned = ({ type, id }: IConsumable, { currency, wonderPiece }: Owner) =>
  getQuantityValue((type === ItemType.WonderPiece ? wonderPiece : currency)[id]);

/** What all costs that is still to be had for it. Most goods are always of use. */
function getNeed({ type, id }: IConsumable, owner: Owner, book: Book): number {
  if (type === ItemType.WonderPiece) return getPlansMissing(id, owner, book);
  if (type === ItemType.Currency && id === CurrencyType.Morale) return getFameMissing(owner, book);
  if (type === ItemType.Currency && id === CurrencyType.DragonCoin) return SAVINGS + getFavorMissing(owner, book);
  return Number.POSITIVE_INFINITY;
}

function getPlansMissing(plan: string, { book }: Owner, { tables }: Book) {
  const wonders = [...tables.Wonder.values()].filter(({ WonderID }) => !book['1'][WonderID]);
  return sum(wonders.map(({ UnlockItemID, UnlockItemNum }) => UnlockItemNum[UnlockItemID.indexOf(plan)] ?? 0));
}

/** Where people focus, no celebrity hears of one's reputation. */
function getFameMissing({ book }: Owner, { tables, edition }: Book) {
  if (edition === 'focus') return 0;
  const prices = (tables.Collection.get(CELEBRITIES)?.CollectionItemIDs ?? []).flatMap((id) => {
    const row = tables.GreatPerson.get(id);
    const level = book['2'][id]?.level ?? 0;
    const steps = Array.from({ length: Math.max(0, (row?.MaxLevel ?? 0) - level) }, (_, i) => level + i);
    return row ? steps.flatMap((step) => getCelebrityPrice(row, step, tables) ?? []) : [];
  });
  const isFame = ({ type, id }: IConsumable) => type === ItemType.Currency && id === CurrencyType.Morale;
  return sum(prices.filter(isFame).map(({ value }) => value));
}

function getFavorMissing({ faction }: Owner, { tables }: Book) {
  const ties = [...tables.Faction.values()].map(({ FactionID, DiplomaticFavor }) => {
    const { favor = 0, favorLevel = 0 } = faction[FactionID] ?? {};
    return Math.max(0, sum(DiplomaticFavor.slice(favorLevel)) - favor);
  });
  return sum(ties);
}
