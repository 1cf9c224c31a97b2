/** Names are read by others: how long one is to the eye, which signs it may hold and what it must not say. */

/** As a person counts: a letter with its accents is one, and so is a picture made of several signs. */
export const countLetters = (name: string) => [...new Intl.Segmenter().segment(name)].length;

/**
 * Line breaks, signs that turn the text around or are not to be seen, and towers of accents. The joiner U+200D stays where
 * it holds pictures together.
 */
const UNSEEMLY =
  /[\p{Cc}\p{Zl}\p{Zp}\p{Cs}\p{Co}\u00AD\u061C\u115F\u1160\u180E\u200B\u200E\u200F\u202A-\u202E\u2060-\u206F\u2800\u3164\uFEFF\uFFA0\uFFF9-\uFFFC]|\p{M}{4}|^\s*[\p{M}\p{Cf}][\s\p{M}\p{Cf}]*$/u;

/** Letters and digits that pass for others; the first of each group stands for all. */
const ALIKE = [
  'aаα4@',
  'bвβ8',
  'cс',
  'dđ',
  'eеєε3',
  'hнһ',
  'iіιı1!|',
  'kкκ',
  'lł',
  'mм',
  'oоοø0',
  'pрρ',
  's5$ѕ',
  'tтτ7',
  'uυ',
  'xхχ',
  'yу',
];
const SIGHT = new Map(
  ALIKE.flatMap(([first = '', ...others]) => others.map((letter): [string, string] => [letter, first])),
);

/** Without case and accents. Marks of other scripts stay: there they make another letter. */
const bare = (text: string) =>
  text
    .normalize('NFKD')
    .replace(/[\u0300-\u036F\p{Cf}]/gu, '')
    .toLowerCase()
    .replaceAll('ß', 'ss')
    .normalize('NFC');
const lower = (text: string) => text.normalize('NFC').toLowerCase();
const fold = (text: string) =>
  bare(text).replace(/[\p{L}\p{M}\d@!|$]+/gu, (run) =>
    /\p{L}/u.test(run) ? run.replace(/./gu, (letter) => SIGHT.get(letter) ?? letter) : run,
  );

const wordsOf = (text: string) => text.match(/[\p{L}\p{M}]+/gu) ?? [];
/** Written without blanks, so that a word may stand anywhere. */
const UNSPACED = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}]/u;

/**
 * Tells which names are refused: those with unseemly signs, and those that say one of these words. Such a word must stand
 * by itself, however it is spaced and spelt; one with a star is found inside others too ("*fuck"), unless a harmless word
 * with a plus ("+scunthorpe") is around it. After "=" the accents count: "lồn" is rude, "lon" is not.
 */
export function forbidNames(list: readonly string[]): (name: string) => boolean {
  const squeeze = (word: string) => wordsOf(fold(word)).join('');
  const marked = (mark: string) => list.filter((word) => word.startsWith(mark));
  const harmless = marked('+').map(squeeze);
  const isMeantSo = (word: string) => !harmless.includes(word);
  const exact = new Set(marked('=').map((word) => lower(word.slice(1))));
  const rest = list.filter((word) => !/^[+=]/.test(word));
  const inside = rest.filter((word) => word.startsWith('*') || UNSPACED.test(word)).map(squeeze);
  const anywhere = inside.filter((word) => word.length > 1 && isMeantSo(word));
  const alone = new Set(rest.map(squeeze).filter((word) => word.length > 2 && isMeantSo(word)));
  const around = harmless.filter((word) => anywhere.some((one) => word.includes(one)));

  const isSaid = (reading: string) => {
    const clean = around
      .filter((word) => UNSPACED.test(word))
      .reduce((text, word) => text.replaceAll(word, ' '), reading);
    const words = wordsOf(clean).filter((word) => !around.includes(word));
    return words.some((word, start) => {
      if (anywhere.some((one) => word.includes(one))) return true;
      let run = '';
      return words.slice(start).some((next, more) => {
        run += next;
        // "Ana L." is a name: short words must not come about by chance
        const isMeant = more === 0 || run.length > 4 || run.length === more + 1;
        return (isMeant && alone.has(run)) || (more > 0 && anywhere.includes(run));
      });
    });
  };
  return (name) => {
    if (UNSEEMLY.test(name.normalize('NFC')) || wordsOf(lower(name)).some((word) => exact.has(word))) return true;
    const spaced = name.replace(/(?<=\p{Ll})(?=\p{Lu})/gu, ' '); // "BadWord"
    const short = name.replace(/(\p{L})\1{2,}/giu, '$1'); // "baaad"
    return [name, spaced, short].some(
      (text) => isSaid(fold(text)) || isSaid(fold(text.replace(/[\d\p{P}\p{S}]/gu, ' '))),
    );
  };
}
