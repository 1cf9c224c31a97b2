import type { IResponse } from '../../rules/answer';
import { forbidNames } from '../../rules/name';
import { AppContext } from '../core/AppContext';
import { features } from '../core/Features';
import { i18n } from '../framework/LanguageData';
import { MathUtil } from './MathUtil';

const Units = ['', 'K', 'M', 'B', 'T'];

/** Languages that put nothing between a number and its unit. */
const TIGHT = new Set(['zh', 'zh-tw', 'ja', 'ko']);

/** Builds the texts that the player reads: numbers, units, colours, values in sentences. */
export const GameUtil = {
  /** Puts the values into "{0}", "{1}", ...; one without a value stays as it is. */
  stringFormat: (template: string, ...values: readonly unknown[]): string =>
    template.replace(/\{(\d+)\}/g, (placeholder, index) => String(values[Number(index)] ?? placeholder)),

  /** A text that has a colour of its own keeps it, unless forced. */
  formatWithColor(text: string, color: string, outlineColor?: string, force = false): string {
    if (!force && text.startsWith('<color=')) return text;
    const inner = outlineColor ? `<outline color=${outlineColor} width=2>${text}</outline>` : text;
    return `<color=${color}>${inner}</color>`;
  },

  withoutColours: (richText: string) => richText.replace(/<\/?(color|outline)\b[^>]*>/g, ''),

  /** Takes the meaning out of angle brackets, so that a player's name cannot bring tags of its own. */
  plainText: (text: string) => text.replaceAll('<', '‹').replaceAll('>', '›'),

  /** Sets pictures into the line as the language needs it: the text before touches them, blanks follow. */
  handleIconString(richText: string, offset?: string, height?: number): string {
    const space = GameUtil.getLanguageUnitSpace();
    const place = offset || (space ? '7,6' : '3,6');
    return richText.replace(/\s*(<img\s[^>]*>)\s*/g, (_, tag: string) => {
      const placed = tag.replace(/offset=\d+(,\d+)*(?![\d,-])/g, `offset=${place}`);
      const sized = height === undefined ? placed : placed.replace(/height=\d+/g, `height=${height}`);
      return offset ? sized : `${sized}${space} `;
    });
  },

  /** `value` of `base` as a percentage; `signed` puts a plus before gains. */
  toPercent(value: number, base = 10000, signed = false): string {
    const percent = MathUtil.strip((value / base) * 100);
    return `${signed ? GameUtil.signValue(percent) : percent}%`;
  },
  signValue: (value: number) => (value < 0 ? `${value}` : `+${value}`),

  /** "1.5K". Exactly 1000 is still written out. */
  toUnitString(value: number, roundDown = true): string {
    let rest = value;
    let unit = 0;
    while (rest > 1000 && unit < Units.length) {
      rest /= 1000;
      unit++;
    }
    if (unit === Units.length) return 'infinite';
    const rounded = roundDown ? Math.floor(rest * 10) / 10 : Math.ceil(rest * 10) / 10;
    return `${rounded}${Units[unit]}`;
  },

  /** Up to 1000 with decimals, at most so many; `null` asks for the nearest whole number, NaN for rounding one way. */
  toUnitFixString(value: number, roundDown = true, decimals: number | null = 2): string {
    if (value > 1000) return GameUtil.toUnitString(value, roundDown);
    if (Number.isNaN(decimals)) return String(roundDown ? Math.floor(value) : Math.ceil(value));
    return String(Number(value.toFixed(decimals ?? 0)));
  },

  getLanguageUnitSpace: () => (TIGHT.has(AppContext.language) ? '' : ' '),
  /** These take the singular. */
  checkSingleNumber: (n: number) => n === 0 || n === 1,
  capitalizeFirstWord: (text: string) => text.replace(/^[a-z]/, (letter) => letter.toUpperCase()),
  isEmptyStr: (text: string | undefined, trim = false) => !(trim ? text?.trim() : text),
  /** "1,234,567". */
  numThousandthFormatStr: (value: number) => String(value).replace(/\d(?=(\d{3})+(?!\d))/g, '$&,'),
  firstCapitalized: (text: string) => text.charAt(0).toUpperCase() + text.slice(1),

  getTimeUnitStr: (n: number, capitalize = true) => withUnit(n, unitWord(n, 'time', capitalize)),
  getTimesUnitStr: (n: number) => GameUtil.getTimeUnitStr(n, false),
  getDayUnit: (n: number, capitalize = true) => unitWord(n, 'day', capitalize),
  getDayUnitStr: (n: number, abbr = false, capitalize = true) =>
    withUnit(n, abbr ? i18n.t('Unit.day.abbr') : unitWord(n, 'day', capitalize)),
  getHourUnitStr: (n: number, abbr = false, capitalize = true) =>
    withUnit(n, abbr ? i18n.t('Unit.hour.abbr') : unitWord(n, 'hour', capitalize)),
  getMinuteUnitStr: (n: number, abbr = false, capitalize = true) =>
    withUnit(n, abbr ? i18n.t('Unit.min.abbr') : unitWord(n, 'min', capitalize)),
  getSecondUnitStr: (n: number, abbr = false, capitalize = true) =>
    withUnit(n, abbr ? i18n.t('Unit.sec.abbr') : unitWord(n, 'second', capitalize)),
  getDayAndHourStr(days: number, hours: number, abbr = false, capitalize = true): string {
    const day = GameUtil.getDayUnitStr(days, abbr, capitalize);
    return `${day}${GameUtil.getLanguageUnitSpace()}${GameUtil.getHourUnitStr(hours, abbr, capitalize)}`;
  },

  /** Whether a name is not allowed in this region. The server knows more words. */
  checkHaveKeyWord(text: string): boolean {
    const words = AppContext.isChinaServer ? features.DenyWords.china : features.DenyWords.worldwide;
    return forbidNames(words)(text);
  },

  /** A refusal always says why: an answer without a message never came from the server. */
  isNetworkError: (answer: IResponse | undefined) => !answer || (answer.errorCode ?? 0) < 0 || !answer.errorMessage,

  /** Negative, 0 or positive as `a` is lower, equal or higher. With fewer parts it is lower: "1.2" before "1.2.0". */
  versionCompareHandle(a: string, b: string): number {
    const [partsOfA, partsOfB] = [a.split('.'), b.split('.')];
    for (const [i, part] of partsOfA.entries()) {
      const difference = Number.parseInt(part, 10) - Number.parseInt(partsOfB[i] ?? '0', 10);
      if (difference !== 0) return difference;
    }
    return partsOfB.length > partsOfA.length ? -1 : 0;
  },
};

const withUnit = (n: number, word: string) => `${n}${GameUtil.getLanguageUnitSpace()}${word}`;

function unitWord(n: number, unit: string, capitalize: boolean): string {
  const [usual = '', few] = i18n.t(GameUtil.checkSingleNumber(n) ? `Unit.${unit}` : `Unit.${unit}s`).split('|');
  const word = few && new Intl.PluralRules(AppContext.language).select(n) === 'few' ? few : usual;
  const isTitled = AppContext.language === 'en'; // others write units in one way only
  return capitalize && isTitled ? GameUtil.firstCapitalized(word) : word;
}
