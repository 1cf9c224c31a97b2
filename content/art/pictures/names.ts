// Names by which tables and pages call pictures that are drawn already: folder, then name without its "-2x" ending.
import { untouchedLand } from './map';

/**
 * Left are the colour words in button and card names, right the rank words in picture names. They
 * differ for Grey and Yellow, which become white and gold. `common` and `bag` both read this
 * table, so a changed rank shows in the sort buttons and in the cards.
 */
const ranks = { Grey: 'white', Green: 'green', Blue: 'blue', Purple: 'purple', Yellow: 'gold' } as const;
/**
 * The place in the list makes the number, padded to two digits: with `first` left at 1 the names
 * run `_01`, `_02`, and with 6 four pictures become `_06` to `_09`. A picture put in the middle
 * therefore renames the ones after it, and a picture listed twice is meant to hold two numbers.
 */
const numbered = (name: string, pictures: readonly string[], first = 1) =>
  Object.fromEntries(pictures.map((picture, i) => [`${name}_${String(i + first).padStart(2, '0')}`, picture]));
/** Small and large pictures of one currency. */
const currency = (name: string, icon: string, number = '01') => ({
  [`Currency_${name}_S_${number}`]: `icon/${icon}`,
  [`Currency_${name}_M_${number}`]: `icon/${icon}`,
});
/**
 * Puts `icon/` before each value and leaves the keys alone. Pictures from `ui/` or `atlas/` must
 * therefore stand outside this call, as they do in the tables below.
 */
const icons = (names: Record<string, string>) =>
  Object.fromEntries(Object.entries(names).map(([name, icon]) => [name, `icon/${icon}`]));

/** What is reached by and by. Pages take the colour away from what is still to come. */
const bothLooks = (lit: string, grey: string, icons: readonly string[]) => {
  // The parameter `icons` hides the function of that name here, so the folder is put in front by
  // hand.
  const pictures = icons.map((icon) => `icon/${icon}`);
  // Both sets of names lead to the same pictures: `['temple']` gives `Icon_WonderBuff_01` and
  // `Icon_WonderBuff_Grey_01`, and both mean `icon/temple`.
  return { ...numbered(lit, pictures), ...numbered(grey, pictures) };
};

/**
 * A currency with several numbers is called once for each, as `FastForward` is for `01` and `02`.
 * That number is text and goes in unchanged, which is why `02-2` works. The sort buttons come from
 * `ranks`: five colours with three endings make fifteen names, and `Button_SortGrey_01-2`, for
 * one, means `ui/rank-white`.
 */
const common = {
  ...currency('Empire', 'gem'),
  ...currency('Trade', 'coin'),
  ...currency('Fire', 'trophy'),
  ...currency('Dust', 'dust'),
  ...currency('DevelopTime', 'hourglass'),
  ...currency('FastForward', 'focuscoin'),
  ...currency('FastForward', 'focuscoin', '02'),
  ...currency('Tinder', 'flame'),
  ...currency('Tinder', 'flame', '02'),
  ...currency('TeamTinder', 'flame'),
  ...currency('Industry', 'hammer'),
  ...currency('Reputation', 'laurel'),
  ...currency('Population', 'people'),
  ...currency('Population', 'people', '02'),
  ...currency('PopulationBuff', 'house', '02'),
  ...currency('Happiness', 'smile', '03'),
  ...currency('Happiness', 'smile', '02-2'),
  ...currency('Assart', 'sprout', '03'),
  ...currency('ContributionCoin', 'coin'),
  ...icons({
    Icon_PermitEXP: 'medal',
    Icon_Permit_01: 'medal',
    Icon_TrainPassCard_02: 'passcard',
    Icon_HardMord_02: 'lock',
    Icon_Time_01: 'hourglass',
    Icon_Jump_01: 'hourglass',
    Icon_Jump_02: 'bolt',
    Icon_Area_01: 'map',
    Icon_Package_Main_01: 'gift',
    Icon_Package_Main_02: 'greengift',
    Icon_Package_Main_03: 'bluegift',
    Icon_BuildingCore_01: 'core',
    Icon_BuildingCore_02: 'goldcore',
    Icon_Emblem_01: 'crest',
    Icon_Emblem_02: 'greatcrest',
    Icon_Emblem_03: 'royalcrest',
    Icon_WonderPiece_01: 'capital',
    Icon_WonderPiece_02: 'relief',
    Icon_WonderPiece_03: 'finial',
    Icon_TeamOpen_01: 'globe',
    Icon_TeamKey_02: 'key',
    Icon_TeamWonder_01: 'temple',
    Icon_TeamNumber_01: 'people',
    Icon_TeamTerrain_01: 'map',
    Icon_TeamMap_01: 'globe',
    Icon_TeamSearch_01: 'lens',
    Icon_TeamCivilization_01: 'trophy',
    Icon_TeamDifficulty_02: 'peaks',
    Icon_TeamDifficulty_03: 'star',
    Icon_SmallArrow_03: 'rise',
    Icon_Refresh_01: 'again',
    Icon_Refresh_02: 'hourglass',
  }),
  Icon_BuildingSort_00: 'icon/funnel',
  ...Object.fromEntries(
    Object.entries(ranks).flatMap(([colour, rank]) =>
      ['01', '02', '01-2'].map((n) => [`Button_Sort${colour}_${n}`, `ui/rank-${rank}`]),
    ),
  ),
  Button_BigGrey_01: 'ui/button-grey',
  Button_BigGreen_01: 'ui/button-green',
  Button_MediumGrey_01: 'ui/button-small-grey',
  Button_MediumGreen_01: 'ui/button-small-green',
  Button_SmallGrey_01: 'ui/button-small-grey',
  Button_SmallGreen_01: 'ui/button-small-green',
  Button_Common_02: 'ui/plate',
  Button_Common_03: 'ui/menu',
  Button_Common_04: 'ui/token',
  Button_Common_09: 'ui/plate',
  Bg_TitleBoard_03: 'ui/plate',
  Bg_TitleBoard_04: 'ui/menu',
  Bg_TitleBoard_14: 'ui/nameplate-green',
  Bg_TitleBoard_19: 'ui/plate',
  Bg_TitleBoard_23: 'ui/nameplate-green',
  Bg_TitleBoard_27: 'ui/inset-raised',
  Bg_TitleBoard_60: 'ui/plate',
};

/** Boards of many pages. Where a name tells a state, the neighbour tells the other: chosen and not, open and locked. */
const boards = Object.fromEntries(
  Object.entries({
    'ui/inset-raised': ['06', '09', '11', '13', '25', '26', '29', '32', '52', '60', '63', '96', '113', '114'],
    'ui/inset': ['14', '19', '24', '27', '30', '31', '50', '53', '62', '64', '69', '95', '99', '115'],
    'ui/token': ['23', '28', '61', '70', '93', '94', '100'],
    'ui/plank': ['66', '67', '68'],
  }).flatMap(([picture, numbers]) => numbers.map((number) => [`Bg_CommonBoard_${number}`, picture])),
);

/**
 * Keys here are short, because `names` adds folder and ending later, but values must already be
 * whole picture names. That is why `Icon_Technology_01` points to a path with `-2x` at its end.
 * The task boards start at 6, so white is `Bg_TaskBoard_06` and gold is `Bg_TaskBoard_09`.
 */
const home = {
  ...icons({
    Icon_MainWarehouse: 'bag',
    Icon_MainCard: 'cards',
    Icon_MainCivilization: 'trophy',
    Icon_MainFile: 'book',
    Icon_MainRecord: 'chart',
    Icon_MainSycn: 'again',
    Icon_MainTrain: 'target',
    Icon_MainFocus: 'clock',
    Icon_BackGame_03: 'house',
    Chest_01: 'chest',
    Icon_Chest_01: 'chest',
    Icon_Play_02: 'arrow',
    Icon_Assart_01: 'axe',
    Icon_Build_01: 'hammer',
    Icon_Build_02: 'hammer',
    Icon_Celebrity_01: 'crown',
    Icon_VillagerSetting_01: 'tunic',
    Icon_Log_02: 'axe',
    Icon_Layor_01: 'worker',
    Buff_Code_01: 'hourglass',
    Buff_Celebrity_01: 'crown',
    Icon_EnvironmentBuff_01: 'sprout',
    Icon_EnvironmentBuff_02: 'sprout',
    Icon_EnvironmentBuff_03: 'sprout',
    Season_Spring: 'sprout',
    Season_Summer: 'sun',
    Season_Autumn: 'wheat',
    Season_Winter: 'moon',
  }),
  ...numbered('Buff_Age', ['icon/stoneaxe', 'icon/bronze', 'icon/iron']),
  ...numbered('Buff_Happiness', ['icon/frown', 'icon/smile', 'icon/sun']),
  ...numbered('Buff_Population', ['icon/people', 'icon/house', 'icon/apple', 'icon/heart', 'icon/star']),
  ...numbered('Buff_Productivity', ['icon/hammer', 'icon/gear', 'icon/bolt']),
  ...numbered('Icon_LandBuff', ['icon/flame', 'icon/people', 'icon/log', 'icon/house', 'icon/smile']),
  Bg_TitleBoard_22: 'ui/plate',
  Bg_TitleBoard_50: 'ui/nameplate-green',
  Bg_TitleBoard_55: 'ui/pill',
  Bg_TitleBoard_56: 'ui/pill',
  Bg_Upgrade_01: 'ui/nameplate-green',
  Bg_Down_01: 'ui/nameplate-white',
  ...numbered(
    'Bg_TaskBoard',
    ['ui/nameplate-white', 'ui/nameplate-blue', 'ui/nameplate-purple', 'ui/nameplate-gold'],
    6,
  ),
  Icon_Technology_01: 'atlas/home/Icon_Rune_01-2x',
  BuffArrow_01: 'ui/chevron-white',
  BuffArrow_02: 'ui/chevron-white',
  Button_Tollgate_01: 'ui/round-green',
  Button_Tollgate_02: 'ui/round-grey',
};

/**
 * Serves two folders, `atlas/bag` and `atlas/building`, so a change here reaches both. Small cards
 * count from 0: white is `Icon_SmallCard_00` and gold `Icon_SmallCard_04`. The large cards add
 * `White` to `ranks`, so `Card_Grey_01` and `Card_White_01` share `ui/card-white`.
 * `Button_SortPurple_02` means something else here than in `common`, which does no harm because
 * the folder is part of the full name.
 */
const bag = {
  ...icons({
    Icon_Sort_00: 'order',
    Icon_Combination_01: 'set',
    Icon_Combination_02: 'set',
    Icon_Encyclopedia_01: 'book',
    Icon_Encyclopedia_02: 'book',
    Icon_Lock_03: 'lock',
    Icon_Lock_04: 'unlock',
    Icon_EnvironmentBuff_01: 'sprout',
    Icon_EnvironmentBuff_03: 'sprout',
  }),
  ...numbered('Icon_BuildingSort', ['icon/house', 'icon/stall', 'icon/axe', 'icon/hammer', 'icon/temple']),
  ...numbered('Icon_BuildingTag', ['icon/house', 'icon/stall', 'icon/axe', 'icon/hammer', 'icon/temple']),
  ...numbered(
    'Icon_SmallCard',
    ['white', 'green', 'blue', 'purple', 'gold'].map((rank) => `ui/mini-card-${rank}`),
    0,
  ),
  ...Object.fromEntries(
    Object.entries({ ...ranks, White: 'white' }).map(([colour, rank]) => [`Card_${colour}_01`, `ui/card-${rank}`]),
  ),
  Bg_TitleBoard_11: 'ui/nameplate-green',
  Bg_PopBoard_11: 'ui/plank',
  Bg_PopBoard_24: 'ui/plank',
  Button_SortBrown_01: 'ui/menu',
  Button_SortBrown_02: 'ui/menu',
  'Button_SortPurple_01-2': 'ui/menu',
  Button_SortPurple_02: 'ui/menu',
};

/**
 * The order is the numbering for both sizes: `log` is 01, `rope` is 09 and `boat` is 31. New
 * materials belong at the end, or the later ones change their numbers. Keep single spaces between
 * the words, since a double one would make an empty word that takes a number of its own.
 */
const MATERIALS =
  'log rocks game fibre ore plank blade leather rope stoneaxe basket ham pigment charcoal copper bricks bronze roundshield cloth candle cutstone linen iron wheel armour mortar glass saddle tapestry statue boat'.split(
    ' ',
  );
/**
 * These get the `-2x` ending in `names`, while `largeMaterials` writes its whole path itself. So
 * `rope` is reached by `Icon_Material_09-2x` and by `Icon_Material_09-4x` in the same folder.
 */
const material = {
  ...numbered(
    'Icon_Material',
    MATERIALS.map((icon) => `icon/${icon}`),
  ),
  ...icons({ Icon_MaterialType_01: 'sprout', Icon_MaterialType_02: 'hammer' }),
};
/** The large pictures of materials end differently. */
const largeMaterials = Object.fromEntries(
  MATERIALS.map((icon, i) => [`atlas/material/Icon_Material_${String(i + 1).padStart(2, '0')}-4x`, `icon/${icon}`]),
);

/**
 * Names do not fall back from one folder to another. What `common` or `bag` also has, such as the
 * small buttons or `Icon_Lock_03`, must be listed again to be found under `atlas/focus`.
 */
const focus = {
  ...icons({
    Icon_FocusMusic: 'note',
    Icon_FocusNotice: 'bell',
    Icon_FocusWhitelist: 'apps',
    Icon_ConnectSycn_01: 'check',
    Icon_ConnectSycn_02: 'plus',
    Currency_FastForward_S_02: 'focuscoin',
    Icon_Lock_03: 'lock',
  }),
  Icon_FocusTag: 'atlas/focus/Tag_Focus_07-2x',
  Icon_Add_01: 'ui/plus',
  Icon_Add_03: 'ui/plus',
  Icon_Minus_01: 'ui/minus',
  Icon_Minus_02: 'ui/minus',
  Button_SmallGrey_01: 'ui/button-small-grey',
  Button_SmallGreen_01: 'ui/button-small-green',
  ...boards,
};

/**
 * The repeated colours are needed, because the place in the list is the number: green stands for
 * boards 03 and 04, purple for 05 and 07, blue for 01 and 08.
 */
const setting = {
  ...icons({
    Icon_SetMusic: 'note',
    Icon_SetLanguage: 'globe',
    Icon_SetNotice: 'bell',
    Icon_SetOptimize: 'bolt',
    Icon_SetCommunity: 'people',
    Icon_SetRate: 'star',
    Icon_SetPrivacy: 'shield',
    Icon_SetLike: 'heart',
    Icon_SetDisplay: 'gear',
  }),
  ...numbered(
    'Bg_SetConnectBoard',
    'blue white green green purple gold purple blue'.split(' ').map((rank) => `ui/nameplate-${rank}`),
  ),
};

/**
 * The name of this constant becomes the folder, through the shorthand in `atlases`. Renaming it
 * would change the paths of its pictures, and the same holds for the other tables that are listed
 * there by name alone.
 */
const campaignEvent = {
  ...numbered('Icon_EventRewardsType', ['icon/gift', 'icon/chest', 'icon/gifts']),
  Icon_Chest_01: 'icon/chest',
  ...boards,
};
/**
 * The folder `atlas/trade` is filled from two sides: by these names, and by the `Bg_Diplomatic`
 * pictures that `people.ts` draws.
 */
const trade = {
  Icon_SmallArrow_05: 'icon/rise',
  Icon_SmallArrow_06: 'icon/fall',
  ...boards,
};
/**
 * `boards` is not spread in here, so a `Bg_CommonBoard` name under `atlas/tutorial` would have to
 * be added first.
 */
const tutorial = {
  Icon_SmallArrow_04: 'icon/rise',
  Pic_Guide_05: 'ui/cell-chosen',
  Pic_Guide_06: 'ui/guide',
  Pic_Guide_07: 'icon/cards',
  Pic_Guide_09: 'ui/guide',
  Pic_Guide_12: 'ui/guide',
};
/**
 * `lock` is repeated to hold its places: 01 and 04 to 06 are locks, 02 is the star, 03 the check,
 * 07 bronze and 08 iron.
 */
const milestone = {
  ...numbered(
    'Icon_Function',
    ['lock', 'star', 'check', 'lock', 'lock', 'lock', 'bronze', 'iron'].map((icon) => `icon/${icon}`),
  ),
  Bg_Line_04: 'ui/bar-grey',
  Bg_Line_05: 'ui/bar-green',
  Button_History_01: 'ui/plank',
  Button_History_02: 'ui/plate',
};
/**
 * Two names may share one picture, as both lines do with `ui/flat-8`; a change to that picture
 * shows in both.
 */
const record = {
  Record_Dot_01: 'ui/circle',
  Record_Dot_02: 'ui/ring',
  Bg_Line_01: 'ui/flat-8',
  Bg_Line_02: 'ui/flat-8',
};
/**
 * Seven icons give fourteen names, from `Icon_Days_01` to `Icon_Days_Gray_07`. The spelling `Gray`
 * is part of the key, though other tables write `Grey`, so the two must not be made alike.
 */
const trainingPlan = {
  ...icons({
    Icon_TrainPassCard_03: 'passcard',
    Icon_TrainPassCard_04: 'passcard',
    Icon_TrainWeek_01: 'target',
  }),
  ...bothLooks('Icon_Days', 'Icon_Days_Gray', ['sprout', 'apple', 'book', 'cup', 'star', 'crown', 'gift']),
  Button_Brown_08: 'ui/button-sand',
  Button_MediumPurple_04: 'ui/button-gold',
  ...boards,
};
/**
 * The first four buffs show the same icons in the same order as the four sorts, but the lists are
 * separate, so a change to one has to be made in the other too.
 */
const celebrity = {
  ...numbered('Icon_CelebritySort', ['icon/crown', 'icon/scroll', 'icon/globe', 'icon/hammer']),
  ...bothLooks('Icon_CelebrityBuff', 'Icon_CelebrityBuff_Grey', ['crown', 'scroll', 'globe', 'hammer', 'royalcrest']),
};
/**
 * These are whole picture names with folder and ending, so they go to `numbered` as they are.
 */
const AGES = ['Stone', 'Bronze', 'Iron'].map((age) => `atlas/common/Icon_${age}Age_01-2x`);
/**
 * The ages call `numbered` twice instead of `bothLooks`, because `bothLooks` would put `icon/`
 * before paths that are already whole.
 */
const book = {
  ...numbered('Icon_StageBuff', AGES),
  ...numbered('Icon_StageBuff_Grey', AGES),
  ...bothLooks('Icon_WonderBuff', 'Icon_WonderBuff_Grey', ['temple']),
  ...numbered('Bg_Flag', [
    'ui/nameplate-blue',
    'ui/nameplate-white',
    'ui/nameplate-blue',
    'ui/nameplate-blue',
    'ui/nameplate-purple',
    'ui/nameplate-gold',
  ]),
  ...boards,
};
/**
 * Shared by `common` and `home`, where it is spread last. It would win over an equal name there,
 * but its `Bg_Process` names occur in neither.
 */
const bars = {
  Bg_Process_05: 'ui/bar-green',
  Bg_Process_09: 'ui/bar-gold',
  Bg_Process_22: 'ui/bar-green',
  Bg_Process_23: 'ui/bar',
  Bg_Process_27: 'ui/toggle-on',
  Bg_Process_28: 'ui/toggle-off',
  Bg_Process_29: 'ui/toggle-off',
  Bg_Process_30: 'ui/round-sand',
  Bg_Process_31: 'ui/round-sand',
  Bg_Process_32: 'ui/round-sand',
};
/**
 * `Bg_TitleBoard_04` is the same here as in `common`, and is repeated because the full name begins
 * with the folder.
 */
const shop = {
  Icon_Package_Gift_01: 'icon/gift',
  Bg_Railing_09: 'ui/inset-raised',
  Bg_Railing_10: 'ui/inset',
  Bg_MarketPic_04: 'icon/stall',
  Bg_TitleBoard_04: 'ui/menu',
};

/**
 * The outer key is the folder and the inner key the name, so `Icon_Time_01` in `common` ends as
 * `atlas/common/Icon_Time_01-2x` and leads to `icon/hourglass`. Where tables are spread together,
 * the later one wins on an equal name. In most rows that is `boards`, while in `avatar` the two
 * names written after it would win. `npc` and `cardPack` have nothing but `boards`.
 */
const atlases = {
  common: { ...common, ...boards, ...bars },
  home: { ...home, ...boards, ...bars },
  bag: { ...bag, ...boards },
  material: { ...material, ...boards },
  focus,
  setting,
  campaignEvent,
  trade,
  tutorial,
  milestone,
  record,
  trainingPlan,
  celebrity,
  book,
  shop,
  avatar: { ...boards, Bg_TitleBoard_49: 'ui/inset-raised', Icon_ProfileTip_01: 'icon/info' },
  building: bag,
  cardPack: boards,
  wonder: { Bg_TitleBoard_32: 'ui/plate', ...boards },
  npc: boards,
};

/** Names of folders that hold little else. */
const single = {
  'atlas/avatar/PortraitBanner_B_01': 'atlas/avatar/PortraitBanner_A_01-2x',
  'atlas/home/Bg_Camp_Pic': 'texture/environment/Camp_01-2x',
  'texture/effect/Coin_01': 'icon/coin',
  'texture/pass/Icon_Permit_02': 'icon/medal',
  'texture/pass/Icon_Permit_03': 'icon/medal',
  'texture/common/Bg_PopBoard_42': 'ui/board',
  'texture/common/Bg_PopBoard_43': 'ui/board',
  'texture/timeJump/Flag_PassThrough_01': 'ui/ribbon-gold',
  'texture/timeJump/Flag_PassThrough_02': 'ui/ribbon-blue',
  'texture/timeJump/Bg_CommonBoard_99': 'ui/inset',
  'texture/timeJump/Bg_CommonBoard_100': 'ui/nameplate-purple',
  ...numbered(
    'atlas/building/Flag_Main',
    ['white', 'green', 'blue', 'purple', 'gold'].map((rank) => `ui/ribbon-${rank}`),
  ),
};

/** The picture that each name stands for. */
export const names: Record<string, string> = {
  ...Object.fromEntries(Object.entries(single).map(([name, picture]) => [`${name}-2x`, picture])),
  ...largeMaterials,
  ...untouchedLand,
  'texture/loading/loading_Cn': 'texture/loading/loading_En',
  'texture/loading/loading_Cn_Focus': 'texture/loading/loading_En_Focus',
  ...Object.fromEntries(
    Object.entries(atlases).flatMap(([atlas, list]) =>
      Object.entries(list).map(([name, picture]) => [`atlas/${atlas}/${name}-2x`, picture]),
    ),
  ),
};
