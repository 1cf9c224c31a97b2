import { EDGE, LINE } from './label';
import { PICTURE, type Run } from './markup';
import { anywhere, breaks, isProse, type Part, widthOf, wrapped } from './measure';

/** Part of one line in one look. */
export interface Segment {
  run: Run;
  text: string;
  size: number;
  x: number;
  width: number;
}

export interface Line {
  segments: Segment[];
  width: number;
  height: number;
}

interface Stretch {
  run: Run;
  from: number;
  to: number;
}

/** Breaks runs of different looks into lines, between words or eastern letters; a word only if it fits no line. */
export function linesOf(runs: readonly Run[], size: number, room: number, isCentred = false): Line[] {
  const plain = runs.map(({ text }) => text).join('');
  const stretches = stretchesOf(runs);
  const cut = (from: number, to: number) => segmentsOf(stretches, plain, from, to, size);
  const width = (from: number, to: number) => cut(from, to).reduce((sum, one) => sum + one.width, 0);
  const lines: Line[] = [];
  const isFilled = isProse(plain, isCentred);
  let at = 0;
  for (const paragraph of plain.split('\n')) {
    const from = at;
    const { parts, starts } = wrapped(paragraph, room, isFilled, (where) =>
      partsOf(paragraph, where, from, room, width),
    );
    for (const [i, first] of starts.entries()) {
      const start = at;
      for (const { text } of parts.slice(first, starts[i + 1])) at += text.length;
      lines.push(lineOf(cut(start, i < starts.length - 1 ? at - trailing(plain, start, at) : at), size));
    }
    at++; // the line feed
  }
  return lines;
}

function stretchesOf(runs: readonly Run[]) {
  let at = 0;
  return runs.map((run): Stretch => {
    const from = at;
    at += run.text.length;
    return { run, from, to: at };
  });
}

const trailing = (plain: string, from: number, to: number) => {
  const line = plain.slice(from, to);
  return line.length - line.trimEnd().length;
};

/** Where a part ends that is longer than a line: at the next best place, and within a word only when nothing else helps. */
const IN_NEED: readonly RegExp[] = [breaks, anywhere, /(?:)/u];

function partsOf(
  paragraph: string,
  where: RegExp,
  start: number,
  room: number,
  width: (from: number, to: number) => number,
): Part[] {
  let at = start;
  const part = (text: string): Part => {
    const from = at;
    at += text.length;
    return { text, bare: width(from, from + text.trimEnd().length), width: width(from, at) };
  };
  const cut = (text: string, [place, ...others] = IN_NEED): Part[] => {
    const fits = width(at, at + text.trimEnd().length) <= room;
    return fits || !place ? [part(text)] : text.split(place).flatMap((piece) => cut(piece, others));
  };
  return paragraph.split(where).flatMap((text) => cut(text));
}

function segmentsOf(stretches: readonly Stretch[], plain: string, from: number, to: number, size: number): Segment[] {
  let x = 0;
  return stretches.flatMap(({ run, from: start, to: end }) => {
    const text = plain.slice(Math.max(from, start), Math.max(from, Math.min(to, end)));
    if (!text) return [];
    const own = run.size ?? size;
    const width = text === PICTURE ? (run.picture?.width ?? 0) : widthOf(text, own) + rimOf(run, own);
    const segment = { run, text, size: own, x, width };
    x += width;
    return segment;
  });
}

/** An outline needs room on both sides, or it lies over the letters beside it. */
const rimOf = ({ edge, edgeWidth = 2 }: Run, size: number) => (edge ? (size * EDGE * edgeWidth) / 2 : 0);

function lineOf(segments: Segment[], size: number): Line {
  const heights = segments.map((one) => Math.max(one.size * LINE, one.run.picture?.height ?? 0));
  const width = segments.reduce((sum, one) => sum + one.width, 0);
  return { segments, width, height: Math.max(...heights, segments.length ? 0 : size * LINE) };
}
