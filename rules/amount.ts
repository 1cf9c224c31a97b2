import type { ICampaignMember, IQuantity } from './campaign';

/** Cuts the noise of binary fractions: 200 x 1.1 is 220, not 220.00000000000003. */
export const strip = (value: number) => Number(value.toPrecision(12));

/** Stocks hold whole thousandths, or their sums would depend on the order in which they were added. */
export const thousandths = (value: number) => Math.round(value * 1000) / 1000;

export const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/** The median; where two stand in the middle, the greater. */
export const middleOf = (numbers: readonly number[]) =>
  numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? 0;

export const getQuantityValue = (stock?: IQuantity) => (stock ? stock.gained - stock.lost : 0);
/** What the player sees and can pay with: whole pieces. A balance may be 10.999999999999998 and is 11. */
export const getWholeValue = (stock?: IQuantity) => Math.floor(strip(getQuantityValue(stock)));

export function gain(stock: IQuantity, amount: number) {
  stock.gained = thousandths(stock.gained + amount);
}

export function gainMaterial(member: ICampaignMember, id: string, amount: number) {
  member.material[id] ??= { gained: 0, lost: 0 };
  gain(member.material[id], amount);
}
