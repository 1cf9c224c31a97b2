/** Minutes from one event to the next. */
export const EVENT_PAUSE = [20, 130] as const;
/** Hours that an offer stays. */
export const EVENT_HOURS = 8;
