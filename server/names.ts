/** Which names are refused: those that say a word of the lists kept for each language, or one of our own. */
import lists from 'naughty-words';
import { KeyWord_CN } from '../content/tables/name-filter';
import { forbidNames } from '../rules/name';

const LANGUAGES = ['de', 'en', 'es', 'fr', 'it', 'ja', 'ko', 'pt', 'ru', 'tr', 'zh'];

/** The lists were made for searches. These words are also surnames, places, animals or plain everyday words. */
const HARMLESS = `
  butt coon dick domination dominatrix escort hardcore hooker horny juggs mong negro playboy poof poon santorum scat skeet
  snatch spunk suck sucks swinger topless twinkie honkey erotic panty tushy intercourse
  bimbo bonze fratze kimme lümmel möpse möse mufti nackt popel rosette vollpfosten
  baiser bander bite bitte bourré bourrée bordel caca chatte con conne folle gerbe gerber gueule jouir meuf pédale pédé
  péter pipi ramoner suce tanche trique zizi
  asesinato asno concha drogas heroína idiota imbécil infierno maciza maldito marica martillo orina pedo pinche pis
  racista trio
  bagnarsi balle battere belino biga brinca cadavere cagna casci cesso cozza fava finocchio ingoio loffa mannaggia mona
  monta montare mussa padulo palle patacca pesce picio pippa pirla pisello pistolotto pompa porca porco potta quaglia
  regina sbattere sega sorca spagnola terrone tirare topa troia vacca vangare zinne
  aborto amador aranha ariano balalao bicha bissexual bumbum burro cerveja comer cona consolo corno gozar heterosexual
  homosexual inferno lésbica lolita mama pau pinto queca saco torneira veado xana
  byk gol padlo petuh uboy бугор голый мент фига хапать хрен
  amı göt göte götte götü götün sik sike siki sikin sikler çingene çingeneler
  いたずら エスコート カント グロ しばり スリット ディック デブ なめ ハードコア ファンタジー フィスト フック プレイボーイ ぽっちゃり
  ラティーナ ラバー ローター ロリータ 嫌い 支配 人種 女の子 女王様 女子高生 奴隷 誘惑 両性 両刀 ホモサピエンス
  고자 근친 노모 망가 미친 애자 야사 에로 유모 자위 호로 보지마 자지마
  2g1c 妈妈的 九游 刚度 包皮 处女座 屁股 成人 月经 激情 瓜娃子 祖宗 笨蛋 老二 老母鸡 靠背 白烂 花柳 私服
`;

export const isNameRefused = forbidNames([
  ...LANGUAGES.flatMap((language) => lists[language] ?? []),
  ...KeyWord_CN,
  ...HARMLESS.trim()
    .split(/\s+/)
    .map((word) => `+${word}`),
]);
