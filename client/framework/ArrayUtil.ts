export const ArrayUtil = {
  /** The source of chance, from 0 to below 1. Can be replaced. */
  random: () => Math.random(),

  randomElement<Item>(list: readonly Item[]): Item | undefined {
    return list[Math.floor(ArrayUtil.random() * list.length)];
  },

  popRandomElement<Item>(list: Item[]): Item | undefined {
    return list.splice(Math.floor(ArrayUtil.random() * list.length), 1)[0];
  },

  removeElement<Item>(list: Item[], item: Item) {
    const index = list.indexOf(item);
    if (index >= 0) list.splice(index, 1);
  },

  /** An index, drawn by its weight; never one of weight 0, and -1 when there is no other. */
  randomByWeight(weights: readonly number[]): number {
    let rest = ArrayUtil.random() * weights.reduce((sum, weight) => sum + weight, 0);
    for (const [index, weight] of weights.entries()) {
      if (weight > 0 && rest < weight) return index;
      rest -= weight;
    }
    return weights.findLastIndex((weight) => weight > 0); // rounding left a tiny rest
  },
};
