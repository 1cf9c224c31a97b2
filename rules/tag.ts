/** Tags say what a focus session was for. Those with ids up to 8 are everybody's; players add their own. */

export const DEFAULT_TAG_COUNT = 8;
export const MAX_ADD_TAG_COUNT = 50;
export const TAG_NAME_LENGTH = 20;

/** In the order of their pictures. */
export const TAG_COLORS: readonly string[] = [
  '#FACD8C',
  '#F9C94C',
  '#F7A25A',
  '#ED6676',
  '#B0E973',
  '#6CA47D',
  '#51ACAC',
  '#39818C',
  '#50C6E3',
  '#5592D0',
  '#8585D9',
  '#5C6BD0',
  '#C8C6E7',
  '#7B6A79',
  '#CF67BE',
];

/** By tag id, from "0" for none. */
export const DEFAULT_TAG_COLORS: readonly string[] = [
  '#C8C6E7',
  '#51ACAC',
  '#F7A25A',
  '#5592D0',
  '#50C6E3',
  '#8585D9',
  '#39818C',
  '#ED6676',
  '#5C6BD0',
];

/** An id that is no number is not one of everybody's. */
export const isDefaultTag = (id: string) => Number.parseInt(id, 10) <= DEFAULT_TAG_COUNT;
