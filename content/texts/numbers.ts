/** The numbers from 2 on that a text tells, in digits or words, so that languages can be held against each other. */
import type { Language } from '../../rules/profile';

/** From 2 to 12, then 20, 100 and 1000, as beginnings or whole words. */
const VALUES = [2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 20, 100, 1000];
/**
 * Each string is split at blanks and slot i stands for VALUES[i], so each needs 14 slots in that
 * order. Variants are joined by "|", and a blank inside a number is written ".", as in "hai.mươi"
 * for 20.
 */
const WORDS: Readonly<Record<Language, string>> = {
  en: 'two three four five six seven eight nine ten eleven twelve twenty hundreds? thousands?',
  fr: 'deux trois quatre cinq six sept huit neuf dix onze douze vingt cents? mille|milliers',
  de: 'zwei|beiden? drei|dritt vier fünf sechs sieben acht neun zehn elf zwölf zwanzig hundert|hunderte tausend|tausende',
  it: 'due tre quattro cinque sei sette otto nove dieci undici dodici venti cento mille|migliaia',
  pt: 'dois|duas três quatro cinco seis sete oito nove dez onze doze vinte cem|centenas mil|milhares',
  es: 'dos tres cuatro cinco seis siete ocho nueve diez once doce veinte cien|cientos mil|miles',
  ru: 'дв(?:а|е|ух|умя|ум|ое|оих) тр(?:и|[её]х|емя|ое|оих) четыр\\p{L}+|четвер\\p{L}+ пят(?:ь|и) шест(?:ь|и) сем(?:ь|и) восемь|восьми девят(?:ь|и) десят(?:ь|и|ков) одиннадцат. двенадцат. двадцат. ст(?:о|а)|сот\\p{L}+ тысяч\\p{L}*',
  tr: '[iİ]ki(?:si)? üç(?:ü)? dört beş altı yedi sekiz dokuz on on.bir on.iki yirmi yüz(?:lerce)? bin(?:lerce)?',
  vn: 'hai|đôi ba bốn năm sáu bảy tám chín mười mười.một mười.hai hai.mươi trăm nghìn|ngàn',
  ko: '두|둘|2인 세|셋|3인 네|넷 다섯 여섯 일곱 여덟 아홉 열 열하나|열한 열둘|열두 스무|스물 백 천',
  ja: '二|ふたつ|ふたり 三|みっつ|3人 四 五 六 七 八 九 十 十一 十二 二十 百 千',
  zh: '两|二|双 三 四 五 六 七 八 九 十 十一 十二 二十 百 千',
  'zh-tw': '兩|二|雙 三 四 五 六 七 八 九 十 十一 十二 二十 百 千',
};
/** Stages are counted so. */
const ROMAN = ['II', 'III', 'IV'];
/**
 * Matches by prefix, so zh-tw counts too.
 */
const NO_BLANKS = /^(zh|ja|ko)/;

/**
 * Digits, Roman numerals and words land in one set, so "2", "II" and "two" are the same, and
 * repeats or order don't show.
 */
export function getNumbers(text: string, language: Language): Set<number> {
  // Otherwise the 2 in "width=2", a placeholder's index or a list's "2. " would count.
  const plain = text.replace(/<[^>]*>|\{\d+\}|^\d+\. /gm, ' ');
  const found = new Set(ROMAN.flatMap((word, i) => (new RegExp(`\\b${word}\\b`).test(plain) ? [i + 2] : [])));
  for (const [digits] of plain.matchAll(/\d+(?:[.,\s]\d{3}(?!\d))*(?:[.,:]\d+)?/g)) {
    // "1.000" becomes 1000, "4,5" becomes 4.5.
    found.add(Number(digits.replace(/[.,\s](?=\d{3}$)/, '').replace(/[,:]/, '.')));
  }
  WORDS[language].split(' ').forEach((words, i) => {
    // \b knows only ASCII letters and would miss "üç". The edges keep "acht" out of "Nacht";
    // without them, 十二 gives 2, 10 and 12.
    const edge = NO_BLANKS.test(language) ? ['', ''] : ['(?<!\\p{L})', '(?!\\p{L})'];
    if (new RegExp(`${edge[0]}(?:${words})${edge[1]}`, 'iu').test(plain)) found.add(VALUES[i] ?? 0);
  });
  for (const small of [0, 1]) found.delete(small);
  return found;
}
