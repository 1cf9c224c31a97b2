import { expect, test } from 'vitest';
import { KeyWord_CN, KeyWord_EN } from '../content/tables/name-filter';
import { countLetters, forbidNames } from '../rules/name';
import { isNameRefused } from './names';

/** Each holds a word by chance, or looks like one in another language. */
const HONEST = {
  English:
    'Scunthorpe, Dickinson, Dick, Cockburn, Hancock, Essex, Middlesex, Assam, Penistone, Nigel, Therapist, Cassandra',
  German: 'Weiss, Peter, Marschall, Sikorski, Götte, Honiggasse, Fuchs, Kuntz, Gerber, Kant',
  French: 'Puteaux, Condé, Péter, Ami, Zizi, Regina, Bitche, Ignazio',
  Spanish: 'Analía, Ana L., Concha, Marica, Rio Negro, Gato Negro, Pedro',
  Italian: 'Cuneo, Pesce, Vacca, Quaglia, Troia, Mona, Finocchio',
  Portuguese: 'Amador, Pinto, Ano Novo, Pau',
  Russian: 'Хуан, Сукачёв, Пидоренко, Требат, Саса, Duma',
  Turkish: 'Ashita, Nazir, Slutsk, Göttingen, Got Milk',
  Vietnamese: 'Củ Chi, Mộng Hoa, Bùi, Bưởi, Đức, Phúc, London, Lon',
  Korean: '김애자, 시발점, 노모, 보지마',
  Japanese: 'Takeshita, Matsushita, 習志野, カント, マグロ, 女の子, なめらかな, 大満足',
  Chinese: '妈妈的小屋, 小明, 处女座, 老母鸡',
  signs: 'Anna 455, Ben 10, Annaaa, 👨‍👩‍👧 Home, 🏴󠁧󠁢󠁷󠁬󠁳󠁿, ❤️, O’Brien, Jean-Luc, St. Peter',
};
test.each(Object.entries(HONEST))('honest %s names pass', (_, names) => {
  expect(names.split(', ').filter(isNameRefused)).toEqual([]);
});

const RUDE = {
  'of all languages':
    'cunt, Nazi Max, Arschloch, Hijo de puta, stronzo, filho da puta, fils de pute, сука, Пиздец, orospu, địt mẹ, con lồn, 씨발, ちんこ, 操你妈, 幹你娘, porco dio, viado, бля, amk, đm, ㅅㅂ, くたばれ, 屌你, 幹你老師',
  'of others than our own list':
    'milf, schwuchtel, branleur, soplapollas, minchia, paneleiro, говнюк, kaltak, 강간, 淫乱, 阴茎',
  'spelt in other ways':
    'fUcK you, f u c k, f.u.c.k, fu_ck, FüCK, ｆｕｃｋ, fuсk, sh1t, a$$hole, NaziMax, nazi88, Wichser99, 傻 逼, 개 새끼, motherfucker, fuuUck, SCHEISSE',
  'of people who are not us': 'Admin, Administrator, Модератор, Quillmoor Team, 官方客服',
  'with signs that mislead': 'An\nna, An\u202Ena, An\u200Bna, \u3164, \u2800, \u200D, A\u0301\u0302\u0303\u0304\u0305',
};
test.each(Object.entries(RUDE))('names %s are refused', (_, names) => {
  expect(names.split(', ').filter((name) => !isNameRefused(name))).toEqual([]);
});

test('the client refuses none that the server takes', () => {
  const [china, worldwide] = [forbidNames(KeyWord_CN), forbidNames(KeyWord_EN)];
  const honest = Object.values(HONEST).flatMap((names) => names.split(', '));
  expect(honest.filter((name) => china(name) || worldwide(name))).toEqual([]);
  expect(['Arschloch', 'f u c k', 'An\u202Ena'].every(worldwide)).toBe(true);
});

test.each([
  ['Zoë', 3],
  ['Zoe\u0308', 3],
  ['👨‍👩‍👧', 1],
  ['각각', 2],
])('%s has as many letters as one sees', (name, letters) => {
  expect(countLetters(name)).toBe(letters);
});
