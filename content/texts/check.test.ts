import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { LANDS } from '../../rules/openings';
import { WEEK_GOAL } from '../../rules/plan';
import { LANGUAGES, type Language } from '../../rules/profile';
import { REFUSALS } from '../../rules/refusals';
import { TEAM_SIZE } from '../../rules/setting';
import { readTables } from '../tables/read';
import { getNumbers } from './numbers';
import { readTexts, type Texts } from './read';

const client = new URL('../../client/', import.meta.url);
const english = (await readTexts('en')) as Texts;
const written: [Language, Texts][] = [];
for (const language of LANGUAGES) {
  const texts = await readTexts(language);
  if (texts) written.push([language, texts]);
}

/** Shown to nobody or filled by code: these stay empty in every language. */
const EMPTY = new Set([
  'iosScreenTime.selectApp.footerText',
  'Building.tip.operationDisable',
  'BuildingCapacityView.label.tip',
  'WonderRankView.tip',
  'CardPackPage.limitDesc.1',
  'BottomMenu.name.fastForward',
  'PassUnlockView.title',
  'CampaignReclaimView.label.claimTime',
  'CampaignReclaimView.label.claimTime.focus',
  'CampaignConstructView.label.buildTime',
  'CampaignConstructView.label.buildTime.focus',
]);

const placeholders = (text: string) => (text.match(/\{\d+\}/g) ?? []).sort().join(' ');
const tags = (text: string) => (text.match(/<\/?(color|outline|u|on|img)\b[^>]*>/g) ?? []).join(' ');

/** What is wrong with a text beside its English one. */
function faults(key: string, text: string): string[] {
  const model = english[key] ?? '';
  const found: string[] = [];
  if (placeholders(text) !== placeholders(model)) found.push(`has ${placeholders(text) || 'no placeholders'}`);
  if (tags(text) !== tags(model)) found.push(`has other tags: ${tags(text)}`);
  if ((text === '') !== EMPTY.has(key)) found.push(text === '' ? 'is empty' : 'must be empty');
  if (text.includes('\r')) found.push('has a carriage return');
  if (/^(NotificationChannelName|iosScreenTime)\./.test(key) && text.includes(';')) found.push('has a ";"');
  return found;
}

/** Names that are written alike everywhere, and the privacy notice for China, which is Chinese in English too. */
const SAME =
  /^(LanguageSelectView|AccountConnect|PrivacyPopup|Settlement\.name|Celebrity\.name|Wonder\.name|SharePage)\b/;
const SCRIPTS: Partial<Record<Language, RegExp>> = {
  zh: /\p{Script=Han}/u,
  'zh-tw': /\p{Script=Han}/u,
  ja: /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u,
  ko: /\p{Script=Hangul}/u,
  ru: /\p{Script=Cyrillic}/u,
};

/** Languages in Latin letters share words with English, so there only equal phrases are suspicious. */
function leftInEnglish(language: Language, key: string, text: string): boolean {
  if (language === 'en' || text !== english[key] || SAME.test(key)) return false;
  const words = text.replace(/<[^>]*>|\{\d+\}/g, ' ').match(/\p{L}{2,}/gu) ?? [];
  const script = SCRIPTS[language];
  return script
    ? words.some((word) => !/^(OK|MAX|LV|QQ|Discord|Facebook|TapTap|Dunmoral|Quillmoor)$/.test(word))
    : words.length > 2;
}

test.each(written)('%s has every text, with the same placeholders and tags', (language, texts) => {
  const missing = Object.keys(english).filter((key) => !(key in texts));
  const unknown = Object.keys(texts).filter((key) => !(key in english));
  const broken = Object.entries(texts).flatMap(([key, text]) => faults(key, text).map((fault) => `${key} ${fault}`));
  const untranslated = Object.keys(texts).filter((key) => leftInEnglish(language, key, texts[key] ?? ''));
  expect({ language, missing, unknown, broken, untranslated }).toEqual({
    language,
    missing: [],
    unknown: [],
    broken: [],
    untranslated: [],
  });
});

/** There big numbers are written in other ways: "two hundred steps", "zweihundert Stufen", "XIIe siècle". */
const LORE = /^(Building|Celebrity|Faction|Milestone|NPCOutfit|Settlement|Wonder)\.desc/;

test.each(written)('%s tells the same numbers as English', (language, texts) => {
  const wrong = Object.entries(texts).flatMap(([key, text]) => {
    if (LORE.test(key)) return [];
    const told = getNumbers(text, language);
    const missing = [...getNumbers(english[key] ?? '', 'en')].filter((number) => !told.has(number));
    return missing.length > 0 ? [`${key} lacks ${missing}`] : [];
  });
  expect(wrong).toEqual([]);
});

test('numbers in words agree with the rules', () => {
  const { GreatPersonSetBuff, WonderStage } = readTables();
  const stages = new Set([...WonderStage.keys()].map((id) => id.slice(-1)));
  const rules = {
    'CampaignCoopView.rule.desc': TEAM_SIZE,
    'CampaignResetPage.coop.desc': TEAM_SIZE,
    'CampaignHomePage.tip.celebrityNotOpen': LANDS.game.celebrities,
    'TrainingPlanWeekView.desc': WEEK_GOAL,
    'WonderPage.rule.desc': stages.size,
    ...Object.fromEntries(
      [...GreatPersonSetBuff.values()].map((set) => [
        `CelebritySetBuff.desc.${set.Desc}`,
        set.EffectiveConditionParameter,
      ]),
    ),
  };
  const told = Object.keys(rules).map((key) => [key, ...getNumbers(english[key] ?? '', 'en')]);
  expect(told).toEqual(Object.entries(rules));
});

test('every refusal of the server has a code of its own, with a text', () => {
  const codes = Object.values(REFUSALS);
  expect(codes.filter((code, i) => codes.indexOf(code) !== i || !english[`Error.${code}`])).toEqual([]);
});

test('English placeholders count from 0 without a gap, each once', () => {
  const wrong = Object.keys(english).filter(
    (key) => !['', '{0}', '{0} {1}', '{0} {1} {2}'].includes(placeholders(english[key] ?? '')),
  );
  expect(wrong).toEqual([]);
});

test('every text that the app asks for exists', () => {
  const keys = Object.keys(english);
  const families = new Set(keys.map((key) => key.split('.')[0]));
  const missing = new Set<string>();
  for (const file of readdirSync(client, { recursive: true, encoding: 'utf8' })) {
    if (!file.endsWith('.ts') || file.endsWith('.test.ts')) continue;
    const isOfPhone = /(Host|SDK)\.ts$/.test(file); // names its classes and methods like texts
    for (const [, asked = '', end] of readFileSync(new URL(file, client), 'utf8').matchAll(
      /['"`]([A-Za-z]\w*\.[\w.]*)(['"]|`|\$\{)/g,
    )) {
      if (!families.has(asked.split('.')[0]) && (isOfPhone || !/^[A-Z]/.test(asked))) continue;
      const start = end === '${' || asked.endsWith('.') ? asked : `${asked}.`;
      const found = asked in english || keys.some((key) => key.startsWith(start));
      if (!found) missing.add(`${file}: ${asked}`);
    }
  }
  expect([...missing]).toEqual([]);
});

test('tells the chances that the packs have, in every language', () => {
  for (const [language, words] of written) {
    for (const { CardPackID, Desc, BaseQualityWeight, SeniorQualityWeight } of readTables().Gacha.values()) {
      const desc = words[`CardPackPreviewPage.desc.${Desc}`] ?? '';
      const plain = desc.replace(/<[^>]*>/g, '');
      const told = [...plain.matchAll(/%\d+([.,]\d+)?|\d+([.,]\d+)?%/g)].map(([share]) =>
        Number(share.replace('%', '').replace(',', '.')),
      );
      const usual = BaseQualityWeight.filter(Boolean).map((weight) => weight / 100);
      const richer = SeniorQualityWeight.filter(Boolean).map((weight) => weight / 100);
      const expected = `${usual}` === `${richer}` ? usual : [...usual, ...richer];
      expect(told, `${language} ${CardPackID}`).toEqual(expected);
    }
  }
});
