// People without a great name: who asks for goods, and who comes by.
import { type Person, skin } from './busts';
import { paint } from './colour';

/**
 * Describes people as plain data in two tables, each entry a partial Person made of skin, hair and
 * dress, with hat, beard or thing where wanted. Nothing is drawn or computed here. Lists pair the
 * name of a style with its colours, so their order matters: name first, then main colour, then the
 * second one. Entries that spread lady do so first, so a lips colour written further down in such
 * an entry would win over the shared one.
 */
const lady = { lips: '#C9564F' } as const;

/** By their trades. */
export const trades = {
  hunter: {
    skin: skin.tan,
    hair: ['curly', '#5A3A30'],
    beard: 'short',
    hat: ['band', '#C8504E'],
    dress: ['furs', '#7FA05A', '#A9826A'],
    thing: 'bow',
  },
  carpenter: {
    ...lady,
    skin: skin.fair,
    hair: ['plait', '#C9763B'],
    hat: ['kerchief', '#E9A23F', '#FFF1D0'],
    dress: ['tunic', '#4F9E94', '#FFF1D0'],
    thing: 'mallet',
  },
  mason: {
    skin: skin.brown,
    hair: ['short', '#3A2C36'],
    beard: 'moustache',
    hat: ['egg', '#C9BDB1', '#8E97AB'],
    dress: ['smock', '#9FB0C0', '#6B7A90'],
    thing: 'level',
  },
  weaver: {
    ...lady,
    skin: skin.dark,
    hair: ['updo', '#33252F'],
    hat: ['band', '#FFD35E', '#FFFFFF'],
    dress: ['chiton', '#A86AC0', '#FFD35E'],
    thing: 'cloth',
  },
  smith: {
    skin: skin.warm,
    hair: ['sides', '#8E4A30'],
    beard: 'full',
    dress: ['smock', '#A9714C', '#6B4438'],
    thing: 'hammer',
  },
  cook: {
    ...lady,
    skin: skin.warm,
    hair: ['fringe', '#6B4438'],
    hat: ['snood', '#FFF6E6', '#E8704E'],
    dress: ['tunic', '#E8704E', '#FFF6E6'],
    thing: 'mortar',
  },
  trader: {
    skin: skin.tan,
    hair: ['none', '#3A2C36'],
    beard: 'pointed',
    hat: ['turban', '#4F9FC8', paint.gold],
    dress: ['caftan', '#D9A23F', '#FFF1D0'],
    thing: 'coin',
  },
  elder: {
    skin: skin.fair,
    old: true,
    hair: ['long', '#EDE7E2'],
    beard: 'long',
    dress: ['cloak', '#8A6BB0', '#F4E6CC'],
    thing: 'staff',
  },
} satisfies Record<string, Partial<Person>>;

/**
 * Same shape as trades, but thing is optional in practice: only the huntress and the neighbour
 * carry one, so code that reads both tables must cope without it. Hair of 'none' still names a
 * colour, as for the neighbour. Because of satisfies, every entry is checked against
 * Partial<Person> while the keys keep their exact names, so looking up a misspelled visitor fails
 * to compile.
 */
export const visitors = {
  huntress: {
    ...lady,
    skin: skin.warm,
    hair: ['braids', '#5A3A30'],
    dress: ['hide', '#D9A468', '#5E8A5A'],
    thing: 'bow',
  },
  bride: {
    ...lady,
    skin: skin.fair,
    hair: ['waves', '#C9763B'],
    hat: ['flowers', '#FFFFFF', paint.gold],
    dress: ['gown', '#FFF3E6', '#F58FA5'],
  },
  groom: {
    skin: skin.tan,
    hair: ['curly', '#4B3440'],
    hat: ['laurel', '#8FC257'],
    dress: ['coat', '#D9574E', '#FFF1D0'],
  },
  fisher: {
    skin: skin.brown,
    hair: ['short', '#33252F'],
    beard: 'short',
    hat: ['sunhat', '#E9CD8E', '#C8504E'],
    dress: ['tunic', '#43A9B0', '#FFF1D0'],
  },
  juggler: {
    skin: skin.pale,
    hair: ['short', '#C9763B'],
    hat: ['pointed', '#8A5FC0', paint.gold],
    dress: ['doublet', '#E8704E', paint.gold],
  },
  neighbour: {
    ...lady,
    skin: skin.dark,
    hair: ['none', '#33252F'],
    hat: ['kerchief', '#F58FA5', '#FFF6E6'],
    dress: ['tunic', '#F0A24A', '#FFF6E6'],
    thing: 'basket',
  },
  baker: {
    skin: skin.fair,
    face: 'broad',
    hair: ['sides', '#E9C27A'],
    beard: 'moustache',
    hat: ['beret', '#FFF6E6'],
    dress: ['smock', '#7FB6D8', '#FFF6E6'],
  },
} satisfies Record<string, Partial<Person>>;
