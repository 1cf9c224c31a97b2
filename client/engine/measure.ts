import { DOMAdapter } from 'pixi.js';
import { PICTURE } from './markup';

/** Letters that may be broken before or after anywhere. */
export const eastern = /[\u3000-\u9fff\uac00-\ud7af\uff00-\uffef]/;
/** Shown as a hyphen where a line ends with it, and else not at all. */
export const SOFT = '\u00ad';
/** What never begins a line, and what never ends one. */
const closing = '、。，！？：；…）」』》”ー々っゃゅょッャュョ)!?,.:;»';
const opening = '（「『《“';
/** Where a line may end. */
export const anywhere = new RegExp(
  `(?<![${opening}]|« )(?![${closing}])(?:(?<=[ \u00ad])|(?<=[\u3000-\u9fff\uff00-\uffef])|(?=[\u3000-\u9fff]))`,
);
/** Where it should: borrowed words, written in katakana, stay whole. */
const katakana = '[\u30a1-\u30fa\u30fc]';
/** A picture stays with the word behind it, and no line begins with a blank. */
const besidePictures = (places: string) =>
  new RegExp(`(?! )(?<!${PICTURE} *)(?:${places})|(?<=\\p{L})(?=${PICTURE} *[\\p{L}\\p{N}])`, 'u');
export const breaks = besidePictures(`(?<!${katakana}(?=${katakana}))(?:${anywhere.source})`);
/** Japanese reads best so: a phrase begins with a character, a borrowed word or a number and ends in hiragana. */
const phrases = besidePictures(
  [
    /(?<=[ \u00ad])(?<!\d )/,
    /(?<=[、。！？」）])(?=[^、。！？：」）])/,
    /(?=[「（[])/,
    /(?<=[\u3041-\u309f])(?<![おご]|分の)(?=[\u30a1-\u30fa\u4e00-\u9fff\w])/,
    /(?<=[\u3041-\u309f])(?=[おご][\u4e00-\u9fff])/,
  ]
    .map(({ source }) => source)
    .join('|'),
);
const characters = '\u3005\u4e00-\u9fff';
/** The next best: words written in characters stay whole, and so do numbers with their unit. */
const compounds = new RegExp(`(?<![\\d${characters}](?=[${characters}]))${breaks.source}`, 'u');
/** Better still with their endings. */
const endings = new RegExp(`(?![\u3041-\u309f])${compounds.source}`, 'u');
/** Elsewhere a number takes the word behind it along. */
const counted = new RegExp(`(?<!\\d )${breaks.source}`, 'u');
const hiragana = /[\u3041-\u309f]/;

/** The best first. They count if the text takes no more lines. */
function getBetterBreaks(words: string, isFilled: boolean): readonly RegExp[] {
  if (!hiragana.test(words)) return [counted];
  return isFilled ? [] : [phrases, endings, compounds];
}

/** The face that writes all texts. Canvas syntax. */
export const face = { family: 'sans-serif', weight: '600' };

const REFERENCE = 100;
/** A layout rounds. */
const SLACK = 0.5;
let context: { font: string; measureText(text: string): { width: number } } | null | undefined;
let measured = new Map<string, number>();
/** Texts as they were parted, by where. */
const partings = new Map<RegExp, Map<string, Part[]>>();

/** The face swallows the dot of "fi" with its ligatures; a joiner keeps the letters apart. */
export const written = (words: string) => words.replaceAll(SOFT, '').replace(/f(?=[fil])/g, 'f\u200c');
/** What is seen of the end of a line. */
export const ended = (line: string) =>
  line.endsWith(SOFT) && !line.endsWith(`-${SOFT}`) ? `${line}-` : line.trimEnd();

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
export function forgetWidths() {
  measured.clear();
  partings.clear();
}

/** What no line end may part, with the room it takes at the end of a line and with the blank behind it. */
export interface Part {
  text: string;
  bare: number;
  width: number;
}

/** Paragraphs or numbered lines share a margin, however short their last lines are; centred ones have none. */
export const isProse = (words: string, isCentred: boolean) => !isCentred && /\n\n|^\d+\. /.test(words);

/** The part that begins each line: no more than must be and, but for prose, none much shorter than the others. */
function lineStarts(parts: readonly Part[], room: number, isFilled: boolean): number[] {
  let best = filled(parts, room);
  if (best.length < 2) return best;
  if (isFilled) return accompanied(best, parts, room);
  const total = parts.reduce((sum, { width }) => sum + width, 0);
  let low = Math.max(total / best.length, ...parts.map(({ bare }) => bare));
  for (let high = room; high - low > room / 50; ) {
    const middle = (low + high) / 2;
    const starts = filled(parts, middle);
    if (starts.length > best.length) low = middle;
    else [high, best] = [middle, starts];
  }
  return best;
}

/** Where the lines of a text end: between phrases, if that takes no more of them. */
export function wrapped(words: string, room: number, isFilled: boolean, partsAt: (where: RegExp) => Part[]) {
  const parts = partsAt(breaks);
  const starts = lineStarts(parts, room, isFilled);
  if (starts.length < 2) return { parts, starts };
  for (const where of getBetterBreaks(words, isFilled)) {
    const whole = partsAt(where);
    const better = lineStarts(whole, room, isFilled);
    if (better.length <= starts.length && whole.every(({ bare }) => bare <= room))
      return { parts: whole, starts: better };
  }
  return { parts, starts };
}

/** A last line shorter than this part of the others looks forgotten. */
const SCRAP = 0.2;

/** No word, nor a scrap of a line, ends a paragraph all alone, if the word before it has room beside it. */
function accompanied(starts: number[], parts: readonly Part[], room: number) {
  const [before = 0, last = 0] = starts.slice(-2);
  const rest = parts.slice(last).reduce((sum, { width }) => sum + width, 0);
  const isAlone = (last === parts.length - 1 || rest < SCRAP * room) && last - before > 2;
  const hasRoom = (parts[last - 1]?.width ?? room) + rest <= room;
  return isAlone && hasRoom ? [...starts.slice(0, -1), last - 1] : starts;
}

function filled(parts: readonly Part[], room: number) {
  const starts = [0];
  let used = 0;
  for (const [i, { bare, width }] of parts.entries()) {
    if (used > 0 && used + bare > room) {
      starts.push(i);
      used = 0;
    }
    used += width;
  }
  return starts;
}

/** Breaks words into lines no wider than `width`, where a blank or an eastern letter allows it. */
function broken(words: string, size: number, width: number, isWhole: boolean, isCentred: boolean) {
  const isFilled = isProse(words, isCentred);
  return words.split('\n').flatMap((line) => brokenLine(line, size, width, isFilled, isWhole));
}

function brokenLine(words: string, size: number, width: number, isFilled: boolean, isWhole: boolean) {
  if (widthOf(words, size) <= width) return [words];
  const room = ((width + SLACK) * REFERENCE) / size;
  let { parts, starts } = wrapped(words, room, isFilled, (where) => partsOf(words, where));
  if (!isWhole && parts.some(({ bare }) => bare > room)) {
    parts = partsOf(words, anywhere);
    starts = lineStarts(parts, room, isFilled);
  }
  return starts.map((from, i) => {
    const line = parts.slice(from, starts[i + 1]).map(({ text }) => text);
    return ended(line.join(''));
  });
}

/** Measured as parts of the whole: letters stand closer to some than to others. */
function partsOf(words: string, where: RegExp) {
  const parted = partings.get(where) ?? new Map<string, Part[]>();
  partings.set(where, parted);
  const known = parted.get(words);
  if (known) return known;
  let at = 0;
  let end = 0;
  const parts = words.split(where).map((text): Part => {
    const start = end;
    at += text.length;
    end = widthOf(words.slice(0, at), REFERENCE);
    const bare = widthOf(ended(words.slice(0, at)), REFERENCE) - start;
    return { text, width: end - start, bare };
  });
  if (parted.size > 1000) parted.clear();
  parted.set(words, parts);
  return parts;
}

export interface Fit {
  lines: string[];
  size: number;
}

/** Wraps, then shrinks as far as `least`, then parts eastern words that should stay whole, then cuts. */
export function fitted(
  words: string,
  size: number,
  least: number,
  width: number,
  most: number,
  isCentred = false,
): Fit {
  const isEastern = eastern.test(words);
  for (const isWhole of isEastern ? [true, false] : [true]) {
    for (let s = size; s >= least; s -= 1) {
      const lines = broken(words, s, width, isWhole, isCentred);
      if (lines.length <= most && lines.every((line) => widthOf(line, s) <= width + SLACK)) return { lines, size: s };
    }
  }
  const lines = broken(words, least, width, !isEastern, isCentred);
  const join = (line: string, next: string) => line + (eastern.test(line.slice(-1)) ? '' : ' ') + next;
  const kept = lines.length > most ? [...lines.slice(0, most - 1), lines.slice(most - 1).reduce(join)] : lines;
  return { lines: kept.map((line) => shortened(line, least, width)), size: least };
}

/** As many letters as there is room for. */
function shortened(words: string, size: number, width: number) {
  if (widthOf(words, size) <= width + SLACK) return words;
  const letters = [...words];
  while (letters.length && widthOf(`${letters.join('')}…`, size) > width) letters.pop();
  return `${letters.join('').trimEnd()}…`;
}
