/** Every design table. A new family is imported here and joins the list. */
import { tables as attributes } from './attributes';
import { tables as cardRules } from './card-rules';
import { tables as celebrities } from './celebrities';
import { tables as civilizations } from './civilizations';
import { tables as collections } from './collections';
import { tables as events } from './events';
import { tables as focusRewards } from './focus-rewards';
import { tables as guide } from './guide';
import { tables as houses } from './houses';
import { tables as land } from './land';
import { tables as map } from './map';
import { tables as materials } from './materials';
import { tables as milestones } from './milestones';
import { tables as packs } from './packs';
import { tables as pass } from './pass';
import { tables as quests } from './quests';
import { tables as shop } from './shop';
import { tables as stages } from './stages';
import { table } from './table';
import { tables as town } from './town';
import { tables as trade } from './trade';
import { tables as villagers } from './villagers';
import { tables as wonders } from './wonders';

/** The app loads these by name, but nothing reads them. */
const unread = [
  'AchievementProgress',
  'AchievementQuest',
  'Buff',
  'Citizen',
  'Civilization',
  'FactionShop',
  'Force',
  'ForceShop',
  'Glyph',
  'NewStageReward',
  'NPC',
  'Pass',
  'Quest',
  'Shop',
  'Technology',
] as const;

/**
 * Flattens the families' lists into one, in the order written here. Names in `unread` come last,
 * each with `NameID` as its key column and no rows: 'Buff' becomes `table('Buff', 'NameID', [])`,
 * so a load by name has a table to find. The `as const` above keeps these names as literals, so
 * `typeof name` is their union and not plain `string`. Nothing here removes duplicates: when a
 * family starts to supply one of these tables, its name has to leave `unread`, or the list holds
 * it twice.
 */
export const tables = [
  ...attributes,
  ...cardRules,
  ...celebrities,
  ...civilizations,
  ...collections,
  ...events,
  ...focusRewards,
  ...guide,
  ...houses,
  ...land,
  ...map,
  ...materials,
  ...milestones,
  ...packs,
  ...pass,
  ...quests,
  ...shop,
  ...stages,
  ...town,
  ...trade,
  ...villagers,
  ...wonders,
  ...unread.map((name) => table<typeof name, { NameID: string }>(name, 'NameID', [])),
];
