// Texts with tags: <color=#bbf778>, <outline color=#2c514f width=2>, <size=24>, <u>, <on click="name" param="x">,
// <img src='Name' height=26 offset=7,4 align=center />, <br/>.

/** How a stretch of text looks and what a tap on it does. */
export interface Ink {
  colour?: string;
  edge?: string;
  /** Of the edge; 2 is the usual one. */
  edgeWidth?: number;
  size?: number;
  isUnderlined?: boolean;
  click?: string;
  param?: string;
}

export interface InlinePicture {
  src: string;
  width: number;
  height: number;
  /** To the right and up. */
  offset: readonly [x: number, y: number];
  align: 'top' | 'center' | 'bottom';
}

export interface Run extends Ink {
  text: string;
  picture?: InlinePicture;
}

/** Stands for a picture in the plain text. */
export const PICTURE = '\ufffc';

const value = `(?:"[^"]*"|'[^']*'|[^\\s"'<>]+)`;
const tags = new RegExp(
  `<(?:(color|size)=(${value})|(outline|on|img|u|br))((?:\\s+\\w+\\s*=\\s*${value})*)\\s*/?>|</(?:color|size|outline|on|u)>`,
  'g',
);
const attribute = new RegExp(`(\\w+)\\s*=\\s*(${value})`, 'g');
const bare = (quoted: string) => quoted.replace(/^["']|["']$/g, '');

/**
 * A closing tag ends the innermost open one; an open one that is never closed holds to the end. Whatever else has
 * "<" or ">" is text.
 */
export function parseMarkup(words: string): Run[] {
  const runs: Run[] = [];
  const inks: Ink[] = [{}];
  const ink = () => inks.at(-1) ?? {};
  const write = (text: string) => {
    if (text) runs.push({ ...ink(), text });
  };
  let at = 0;
  for (const match of words.matchAll(tags)) {
    const [whole, valued, main = '', plain, rest = ''] = match;
    const isClosing = whole.startsWith('</');
    if (isClosing && inks.length === 1) continue;
    write(words.slice(at, match.index));
    at = match.index + whole.length;
    if (isClosing) inks.pop();
    else if (plain === 'br') write('\n');
    else if (plain === 'img') runs.push({ ...ink(), text: PICTURE, picture: pictureOf(attributesOf(rest)) });
    else inks.push({ ...ink(), ...inkOf(valued ?? plain ?? '', bare(main), attributesOf(rest)) });
  }
  write(words.slice(at));
  return runs;
}

type Attributes = Record<string, string | undefined>;
const attributesOf = (rest: string): Attributes =>
  Object.fromEntries([...rest.matchAll(attribute)].map(([, name, text = '']) => [name, bare(text)]));

function inkOf(tag: string, main: string, { color, width, click, param = '' }: Attributes): Ink {
  const link = click ? { click, param } : {};
  if (tag === 'color') return { colour: main, ...link };
  if (tag === 'size') return { size: Number(main) || undefined, ...link };
  if (tag === 'outline') return { edge: color, edgeWidth: Number(width) || 2, ...link };
  if (tag === 'u') return { isUnderlined: true };
  return link;
}

function pictureOf({ src = '', width, height, offset = '', align }: Attributes): InlinePicture {
  const [first = 0, second] = offset.split(',').map((part) => Number(part) || 0);
  return {
    src,
    width: Number(width) || 0,
    height: Number(height) || 0,
    offset: second === undefined ? [0, first] : [first, second],
    align: align === 'top' || align === 'center' ? align : 'bottom',
  };
}
