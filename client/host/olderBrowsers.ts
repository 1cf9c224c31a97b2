/** What the oldest browsers that the README names lack: Windows 7 and 8 get no newer ones. */
const missing = {
  toSorted<Item>(this: readonly Item[], compare?: (one: Item, other: Item) => number) {
    return [...this].sort(compare);
  },
  toSpliced<Item>(this: readonly Item[], start: number, removed: number, ...added: Item[]) {
    const copy = [...this];
    copy.splice(start, removed, ...added);
    return copy;
  },
};
for (const [name, value] of Object.entries(missing)) {
  if (!(name in Array.prototype)) Object.defineProperty(Array.prototype, name, { value }); // no loop meets it so
}

export {};
