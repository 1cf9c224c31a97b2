/** What the options of the display settings mean, the sparest first. */

/** Most icons of development that fly at once. */
export const MOST_ICONS = [150, 300] as const;
/** Most villagers that walk about. */
export const MOST_VILLAGERS = [10, 50, 100] as const;
