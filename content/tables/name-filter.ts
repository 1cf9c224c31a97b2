/**
 * Words that no player's name may say, in the languages of the game; how they are read tells `rules/name.ts`. Few and
 * clear ones, as every client has them: the server knows many more.
 */
const rude = [
  ...['*fuck', '*cunt', '*asshole', '*arsehole', '*bullshit', '*shithead', '*bitch', '*wanker', '*dickhead', '*whore'],
  ...['*cocksucker', 'kill yourself'],
  ...['*arschloch', '*hurensohn', '*wichser', '*schlampe', '*missgeburt', 'fotze', 'hure', 'nutte', 'ficken'],
  ...['*scheißkerl', 'wixer', 'wixxer', 'drecksau', 'verpiss dich', 'spast', 'spasti'],
  ...['*connard', '*connasse', '*salope', '*encule', '*putain', 'pute', 'fils de pute', 'nique ta mère'],
  ...['pétasse', 'tarlouze', 'ta gueule'],
  ...['hijo de puta', '*hijoputa', 'puta', 'puto', '*gilipollas', '*maricón', 'cabrón', 'mierda', 'chinga tu madre'],
  ...['*hijueputa', 'concha tu madre', 'concha de tu madre', 'conchetumadre', 'malparido', 'pelotudo', 'joder'],
  ...['*vaffanculo', '*puttana', 'stronzo', 'stronza', 'cazzo', 'coglione', 'merda'],
  ...['porco dio', 'dio porco', 'dio cane', 'fanculo', 'rottinculo'],
  ...['*caralho', 'filho da puta', 'arrombado', 'buceta', 'porra', 'foda-se', 'vai se foder', 'vai tomar no cu'],
  ...['punheta', 'piroca', 'cuzão', 'viado'],
  ...['*хуй', 'хуёв', 'хуесос', 'хуйня', '*пизд', '*бляд', 'блять', 'ебать', 'ебаный', '*долбоёб', 'сука', 'мудак'],
  ...['пидор', 'пидоры', 'пидорас', 'пидар', 'гандон', 'шлюха', 'бля', 'ебал', 'заебал', 'залупа', 'мудила', 'ублюдок'],
  ...['blyat', 'cyka'],
  ...['*orospu', '*siktir', 'amına koyayım', 'amına koy', 'amcık', 'yarrak', '*pezevenk', '=göt', '=piç', 'ibne'],
  ...['amına koyim', 'sikerim', 'sikeyim', 'dalyarak', 'kahpe', 'gavat', '=puşt', '=amk', '=oç'],
  ...['=lồn', '=cặc', '=địt', '=buồi', '=đụ', '=đĩ', 'địt mẹ', 'chó đẻ', 'óc chó', '=đéo', '=đm', '=đmm', '=vcl'],
  ...['씨발', '시발', '씨팔', '병신', '개새끼', '좆같', '좆밥', '씹새', '지랄', '창녀'],
  ...['좆까', '존나', '느금마', '니애미', '엠창', '미친놈', '미친년', 'ㅅㅂ', 'ㅆㅂ', '=좆', '=씹'],
  ...['死ね', 'ちんこ', 'ちんぽ', 'まんこ', 'チンコ', 'マンコ', 'キチガイ', 'ヤリマン', 'クソ野郎'],
  ...['くたばれ', 'ぶっ殺す', '強姦', '=くそ', '=クソ', '=ガイジ'],
  ...['傻逼', '傻屄', '煞笔', '操你', '草泥马', '他妈的', '王八蛋', '狗娘养', '狗杂种', '贱人', '婊子', '去死吧'],
  ...['傻B', '屌你', '脑残', '=cnm', '=nmsl'],
  ...['他媽的', '操你媽', '幹你娘', '機掰', '雞巴', '賤人', '狗雜種'],
  ...['幹你老師', '雞掰', '懶叫', '破麻', '賤貨', '腦殘'],
];
const hateful = [
  ...[
    '*nigger',
    'nigga',
    'niggas',
    '*faggot',
    '*hitler',
    'nazi',
    'neonazi',
    'sieg heil',
    '*childporn',
    '*pedophile',
    'нацист',
  ],
  ...['kanake', 'judensau', 'bougnoule', 'sudaca', 'жид'],
];
/** Nobody may pass for one of us. */
const official = [
  ...['admin', '*administrator', 'administrador', 'administrateur', 'amministratore', 'gamemaster'],
  ...['*moderator', 'moderador', 'modérateur'],
  ...['*администратор', '*модератор', 'quản trị viên', '=운영자', '=運営', '=管理员', '=管理員', '=客服'],
  ...['quillmoor team', 'quillmoor support'],
];
/** Names and places that hold such a word by chance. */
const harmless = ['+Scunthorpe', '+Bitche', '+Bitchū', '+시발점', '+まんこう'];

export const KeyWord_EN: readonly string[] = [...rude, ...hateful, ...official, ...harmless];

export const KeyWord_CN: readonly string[] = [
  ...['外挂', '代练', '加微信', '加QQ', '官方客服', '系统管理员', '游戏管理员'],
  ...KeyWord_EN,
];
