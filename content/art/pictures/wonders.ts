// World wonders on the map, in four stages, and as pictures of the book.
import { greyed } from '../kit/looks';
import { move } from '../kit/svg';
import { plans, type WonderName } from '../kit/wonder-plans';
import { type Stage, wonder } from '../kit/wonders';
import { type Art, alone, family } from '../picture';
import { BOOK } from './book-order';

/** The middle of the box is the middle of the cell; towers rise above it. */
const onMap = (name: WonderName, stage: Stage): Art => ({
  w: 460,
  h: 400,
  draw: () => move(230, 200, wonder(name, stage)),
  bleed: 190,
});
const names = Object.keys(plans) as WonderName[];
const stages = names.flatMap((name) =>
  ([1, 2, 3, 4] as const).map((stage): [string, Art] => [`${name}_0${stage}-2X`, onMap(name, stage)]),
);

/** Small pictures, grey until the wonder stands. */
const inBook = (name: WonderName, look: (art: string) => string = (art) => art): Art => ({
  w: 220,
  h: 260,
  draw: () => look(move(110, 168, wonder(name), 'scale(.46)')),
});
const book = BOOK.flatMap(([id, name]): [string, Art][] => [
  [`Pic_Wonder_${id}-2x`, inBook(name)],
  [`Pic_Wonder_Grey_${id}-2x`, inBook(name, greyed)],
]);

export const wonderPictures = [
  ...family('texture/wonder', alone(Object.fromEntries(stages)), 1),
  ...family('texture/book', Object.fromEntries(book), 1),
];
