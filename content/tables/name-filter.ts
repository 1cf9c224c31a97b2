/**
 * Words that no player's name may hold, for the worldwide and the Chinese servers. They are looked for anywhere in the
 * name, so a short word would also hit honest names: "Ignazio", "Ashita", "Siriporn", "badminton".
 */
const rude = ['fuck', 'asshole', 'arsehole', 'bullshit', 'shithead', 'bitch', 'wanker', 'dickhead', 'whore'];
const hateful = ['nigger', 'nigga', 'faggot', 'hitler', 'neonazi', 'childporn', 'pedophile'];
/** Nobody may pass for one of us. */
const official = ['administrator', 'moderator', 'gamemaster', 'game master', 'quillmoor team', 'quillmoor support'];

const capitalised = (words: string) => words.replace(/\b\w/g, (letter) => letter.toUpperCase());
const spellings = (word: string) => [word, capitalised(word), word.toUpperCase()];

export const KeyWord_EN: readonly string[] = [...rude, ...hateful, ...official].flatMap(spellings);

export const KeyWord_CN: readonly string[] = [
  ...['傻逼', '傻屄', '煞笔', '操你', '草泥马', '他妈的', '王八蛋', '狗娘养', '狗杂种', '贱人', '婊子', '去死吧'],
  ...['外挂', '代练', '加微信', '加QQ', '官方客服', '系统管理员', '游戏管理员'],
  ...KeyWord_EN,
];
