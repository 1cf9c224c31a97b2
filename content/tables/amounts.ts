/** Amounts of items, as rewards and prices of a row. */
import type { IConsumable } from '../../rules/campaign';

export {
  avatar,
  card,
  chest,
  core,
  culture,
  development,
  dust,
  emblem,
  focusCoins,
  gems,
  material,
  outfit,
  pack,
  passPoints,
  piece,
  reputation,
  tradeCoins,
} from '../../rules/items';

export type Amount = Readonly<IConsumable>;

type Lists<Prefix extends string> = { readonly [Key in `${Prefix}Type` | `${Prefix}ID`]: string[] } & {
  readonly [Key in `${Prefix}Num`]: number[];
};

/** Three parallel lists: `amounts('Reward', gems(20), pack('30001'))` gives `RewardType`, `RewardID`, `RewardNum`. */
export function amounts<Prefix extends string>(prefix: Prefix, ...items: Amount[]) {
  return {
    [`${prefix}Type`]: items.map(({ type }) => type),
    [`${prefix}ID`]: items.map(({ id }) => id),
    [`${prefix}Num`]: items.map(({ value }) => value),
  } as Lists<Prefix>; // the compiler widens computed keys to any text
}

/** The rewards of the focus edition, in columns of their own. */
export const focusAmounts = (...items: Amount[]) => ({
  RewardType_F: items.map(({ type }) => type),
  RewardID_F: items.map(({ id }) => id),
  RewardNum_F: items.map(({ value }) => value),
});
