/** Everything that can be owned, earned or paid is an item of some type. The values stand in tables and records. */
import type { IConsumable } from './campaign';
import type { IMember } from './member';

export enum ItemType {
  Currency = '1',
  /** A building card. */
  Building = '2',
  CardPack = '3',
  Material = '4',
  Avatar = '5',
  CampaignRes = '6',
  WonderPiece = '7',
  NPC_Outfit = '9',
  PASS_POINT = '11',
  CardChest = '12',
  BuildingCore = '13',
  CelebrityEmblem = '14',
}

export enum CurrencyType {
  Gem = '1',
  DragonCoin = '2',
  Culture = '3',
  CardDust = '4',
  DevelopTime = '5',
  FocusCoin = '6',
  Morale = '7',
}

export enum CampaignResource {
  Development = '1',
  Population = '2',
  Happiness = '3',
  Production = '4',
}

export enum MaterialType {
  Raw = '1',
  Product = '2',
}

/** Filters have "0" for all. */
export enum ItemQuality {
  White = '1',
  Green = '2',
  Blue = '3',
  Purple = '4',
  Gold = '5',
}

export const currency = (id: string, value: number): IConsumable => ({ type: ItemType.Currency, id, value });
export const gems = (value: number) => currency(CurrencyType.Gem, value);
export const tradeCoins = (value: number) => currency(CurrencyType.DragonCoin, value);
export const culture = (value: number) => currency(CurrencyType.Culture, value);
export const dust = (value: number) => currency(CurrencyType.CardDust, value);
/** Seconds that were focused, saved for the village. */
export const developTime = (value: number) => currency(CurrencyType.DevelopTime, value);
export const focusCoins = (value: number) => currency(CurrencyType.FocusCoin, value);
export const reputation = (value: number) => currency(CurrencyType.Morale, value);

const resource = (id: CampaignResource, value: number): IConsumable => ({ type: ItemType.CampaignRes, id, value });
export const development = (value: number) => resource(CampaignResource.Development, value);
export const population = (value: number) => resource(CampaignResource.Population, value);
export const production = (value: number) => resource(CampaignResource.Production, value);

export const card = (id: string): IConsumable => ({ type: ItemType.Building, id, value: 1 });
export const pack = (id: string): IConsumable => ({ type: ItemType.CardPack, id, value: 1 });
export const chest = (id: string): IConsumable => ({ type: ItemType.CardChest, id, value: 1 });
export const avatar = (id: string): IConsumable => ({ type: ItemType.Avatar, id, value: 1 });
export const outfit = (id: string): IConsumable => ({ type: ItemType.NPC_Outfit, id, value: 1 });
export const material = (id: string, value: number): IConsumable => ({ type: ItemType.Material, id, value });
export const piece = (id: string, value: number): IConsumable => ({ type: ItemType.WonderPiece, id, value });
export const core = (id: string, value: number): IConsumable => ({ type: ItemType.BuildingCore, id, value });
export const emblem = (id: string, value: number): IConsumable => ({ type: ItemType.CelebrityEmblem, id, value });
export const passPoints = (value: number): IConsumable => ({ type: ItemType.PASS_POINT, id: '1', value });

/** Parts of portraits and outfits are won once and for all. */
export const isWon = ({ avatar, npcSkin }: Pick<IMember, 'avatar' | 'npcSkin'>, type: string, id: string) =>
  (type === ItemType.Avatar && id in avatar) || (type === ItemType.NPC_Outfit && id in npcSkin.suit);

/** The amounts in three parallel columns of a design table. An entry without an amount is none. */
export function parseItemModels(
  types: readonly string[] = [],
  ids: readonly string[] = [],
  values: readonly number[] = [],
): IConsumable[] {
  return types.flatMap((type, i): IConsumable[] => {
    const [id, value = 0] = [ids[i], values[i]];
    return id && value > 0 ? [{ type, id, value }] : [];
  });
}

interface Rewarding {
  RewardType?: readonly string[];
  RewardID?: readonly string[];
  RewardNum?: readonly number[];
}

export const getRewardsOf = (row: Rewarding | undefined) =>
  parseItemModels(row?.RewardType, row?.RewardID, row?.RewardNum);
