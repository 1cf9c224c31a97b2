/** Amounts of items, as rewards and prices of a row. */
export type Amount = readonly [type: string, id: string, value: number];

type Lists<Prefix extends string> = { readonly [Key in `${Prefix}Type` | `${Prefix}ID`]: string[] } & {
  readonly [Key in `${Prefix}Num`]: number[];
};

/** Three parallel lists: `amounts('Reward', gems(20), pack('30001'))` gives `RewardType`, `RewardID`, `RewardNum`. */
export function amounts<Prefix extends string>(prefix: Prefix, ...items: Amount[]) {
  return {
    [`${prefix}Type`]: items.map(([type]) => type),
    [`${prefix}ID`]: items.map(([, id]) => id),
    [`${prefix}Num`]: items.map(([, , value]) => value),
  } as Lists<Prefix>; // the compiler widens computed keys to any text
}

/** The rewards of the focus edition, in columns of their own. */
export const focusAmounts = (...items: Amount[]) => ({
  RewardType_F: items.map(([type]) => type),
  RewardID_F: items.map(([, id]) => id),
  RewardNum_F: items.map(([, , value]) => value),
});

export const gems = (value: number): Amount => ['1', '1', value];
export const tradeCoins = (value: number): Amount => ['1', '2', value];
export const culture = (value: number): Amount => ['1', '3', value];
export const dust = (value: number): Amount => ['1', '4', value];
export const focusCoins = (value: number): Amount => ['1', '6', value];
export const reputation = (value: number): Amount => ['1', '7', value];
export const card = (house: string, value = 1): Amount => ['2', house, value];
export const pack = (id: string, value = 1): Amount => ['3', id, value];
export const material = (id: string, value: number): Amount => ['4', id, value];
export const avatar = (id: string): Amount => ['5', id, 1];
export const development = (value: number): Amount => ['6', '1', value];
export const piece = (id: string, value: number): Amount => ['7', id, value];
export const outfit = (id: string): Amount => ['9', id, 1];
export const passPoints = (value: number): Amount => ['11', '1', value];
export const chest = (id: string, value = 1): Amount => ['12', id, value];
export const core = (id: string, value: number): Amount => ['13', id, value];
export const emblem = (id: string, value: number): Amount => ['14', id, value];
