/** What a page keeps to itself: "list.itemViews.0". */
export const inside = (from: object, path: string): ReturnType<typeof Reflect.get> =>
  path.split('.').reduce((at, name) => Reflect.get(at, name), from);
