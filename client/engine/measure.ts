import { DOMAdapter } from 'pixi.js';

/** Letters that may be broken before or after anywhere. */
export const eastern = /[\u3000-\u9fff\uac00-\ud7af\uff00-\uffef]/;
export const neverFirst = /^[、。，！？）」』ー)!?,.]/;
/** Where a line may end. */
export const breaks = /(?<= )|(?<=[\u3000-\u9fff\uff00-\uffef])|(?=[\u3000-\u9fff])/;

/** The face that writes all texts. Canvas syntax. */
export const face = { family: 'sans-serif', weight: '600' };

const REFERENCE = 100;
let context: { font: string; measureText(text: string): { width: number } } | null | undefined;
let measured = new Map<string, number>();

/** The face swallows the dot of "fi" with its ligatures; a joiner keeps the letters apart. */
export const written = (words: string) => words.replace(/f(?=[fil])/g, 'f\u200c');

/** Widths grow with the size, so each text is measured once. */
export function widthOf(words: string, size: number) {
  const known = measured.get(words);
  if (known !== undefined) return (known * size) / REFERENCE;
  context ??= DOMAdapter.get().createCanvas(1, 1).getContext('2d') as typeof context;
  if (!context) return 0;
  context.font = `${face.weight} ${REFERENCE}px ${face.family}`;
  const { width } = context.measureText(written(words));
  if (measured.size > 5000) measured = new Map();
  measured.set(words, width);
  return (width * size) / REFERENCE;
}

/** After another face was chosen. */
export const forgetWidths = () => measured.clear();

/** Breaks words into lines no wider than `width`, where a blank or an eastern letter allows it. */
export function broken(words: string, size: number, width: number) {
  return words.split('\n').flatMap((line) => brokenLine(line, size, width));
}

function brokenLine(words: string, size: number, width: number) {
  if (widthOf(words, size) <= width) return [words];
  const lines = [''];
  for (const part of words.split(breaks)) {
    const last = lines.at(-1) ?? '';
    if (last && !neverFirst.test(part) && widthOf((last + part).trimEnd(), size) > width) lines.push(part);
    else lines[lines.length - 1] = last + part;
  }
  return lines.map((line) => line.trimEnd());
}

export interface Fit {
  lines: string[];
  size: number;
}

/** Wraps, then shrinks as far as `least`, then cuts. */
export function fitted(words: string, size: number, least: number, width: number, most: number): Fit {
  for (let s = size; s >= least; s -= 1) {
    const lines = broken(words, s, width);
    if (lines.length <= most && lines.every((line) => widthOf(line, s) <= width + 0.5)) return { lines, size: s };
  }
  const lines = broken(words, least, width);
  const join = (line: string, next: string) => line + (eastern.test(line.slice(-1)) ? '' : ' ') + next;
  const kept = lines.length > most ? [...lines.slice(0, most - 1), lines.slice(most - 1).reduce(join)] : lines;
  return { lines: kept.map((line) => shortened(line, least, width)), size: least };
}

/** As many letters as there is room for. */
function shortened(words: string, size: number, width: number) {
  if (widthOf(words, size) <= width + 0.5) return words;
  const letters = [...words];
  while (letters.length && widthOf(`${letters.join('')}…`, size) > width) letters.pop();
  return `${letters.join('').trimEnd()}…`;
}
