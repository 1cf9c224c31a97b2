/**
 * Brings rows up to date that an earlier release has written. A new field that everybody starts with alike needs nothing
 * here, "fresh.ts" gives it to those who lack it; one that depends on others, or has another name or meaning now, does.
 */
import { EARLIER, giftOf, patronOf } from '../content/tables/houses';
import { readTables } from '../content/tables/read';
import { thousandths } from '../rules/amount';
import { CampaignType } from '../rules/campaign';
import { getStarAttributes } from '../rules/effects';
import { CampaignResource, ItemType } from '../rules/items';
import { CampaignQuestCondition } from '../rules/quest';
import type { AttributeRow, HouseRow } from '../rules/tables';
import { type Fields, fieldsOf, isFields } from './differences';
import { clockTime, localDay } from './local-day';
import { Misfortune } from './misfortune';
import type { Table } from './state';

export interface Upgrade {
  table: Exclude<Table, 'links'>;
  /** What has changed, in one sentence. */
  change: string;
  /** Changes the row in place. Until the row is saved it may run again, and must then come to the same. */
  run(row: Fields): void;
}

/** Add at the end; never change, move or remove one that was released: a row counts how many it has been through. */
export const UPGRADES: readonly Upgrade[] = [
  {
    table: 'accounts',
    change:
      'The wonders of the book also bring portraits and dresses: whoever had their rewards before has these, too.',
    run({ member }) {
      const wonders = fieldsOf(fieldsOf(member).book)['1'];
      const { avatar, npcSkin } = fieldsOf(member);
      const suit = fieldsOf(fieldsOf(npcSkin).suit);
      for (const { WonderID, RewardType, RewardID } of readTables().Wonder.values()) {
        if (!fieldsOf(fieldsOf(wonders)[WonderID]).claimed) continue;
        for (const [i, id] of RewardID.entries()) {
          if (RewardType[i] === ItemType.Avatar) fieldsOf(avatar)[id] = 1;
          if (RewardType[i] === ItemType.NPC_Outfit) suit[id] ??= { enable: false };
        }
      }
    },
  },
  {
    table: 'accounts',
    change: 'Stars bring something else to each building: cards keep what theirs have brought so far.',
    run({ member }) {
      for (const card of Object.values(fieldsOf(fieldsOf(member).building))) keepStarEffects(fieldsOf(card));
    },
  },
  {
    table: 'campaigns',
    change: 'The same for the copies of the cards that stand on a map.',
    run({ map }) {
      for (const cell of Object.values(fieldsOf(map))) {
        const { building } = fieldsOf(cell);
        if (building) keepStarEffects(fieldsOf(building));
      }
    },
  },
  {
    table: 'campaigns',
    change: 'Buildings earn twelve times the development: whatever was counted in it is worth as much as before.',
    run(campaign) {
      for (const member of [...entriesOf(campaign.member), fieldsOf(campaign.systemMember)]) {
        enlarge(member.development, 'gained', 'lost');
        for (const rate of entriesOf(member.developmentEarnRate)) enlarge(rate, 'valuePerTick');
        for (const earning of [member.offlineEarning, member.timeJumpEarning]) enlargeItems(fieldsOf(earning).rewards);
        for (const scout of entriesOf(fieldsOf(member.trade).scout)) enlarge(scout, 'dispatchPrice');
      }
      for (const cell of entriesOf(campaign.map)) enlarge(cell, 'cacheDevelopment');
      enlargeItems(fieldsOf(campaign.wonder).exchange, 'base');
      for (const { quests } of entriesOf(campaign.quest)) {
        for (const [id, quest] of Object.entries(fieldsOf(quests))) if (isFields(quest)) enlargeGoal(id, quest);
      }
    },
  },
  {
    table: 'accounts',
    change: 'Buildings earn twelve times the development: so is what a member had when he left, or gained lately.',
    run({ leftWith, answered }) {
      enlargeItems(leftWith);
      for (const { reply } of entriesOf(answered)) {
        for (const rewards of Object.values(fieldsOf(reply))) enlargeItems(rewards);
      }
    },
  },
  {
    table: 'campaigns',
    change: 'In the focus edition development alone can raise a wonder, and far less of it is enough.',
    run({ processTime, wonder }) {
      if (processTime === undefined) return; // the other edition has no such clock
      for (const one of entriesOf(fieldsOf(wonder).exchange)) {
        if (one.type === ItemType.CampaignRes) Object.assign(one, { base: 360, limit: 0 });
      }
    },
  },
  {
    table: 'campaigns',
    change:
      'What came in during an absence stays in the record until the player has read of it: so far it was told once.',
    run({ member }) {
      for (const one of entriesOf(member)) {
        delete one.offlineEarning;
        if (isFields(one.timeJumpEarning)) one.timeJumpEarning.at = 0;
      }
    },
  },
  {
    table: 'accounts',
    change:
      'A focus session notes the days on which it was focused: one that is under way belonged to that of its end.',
    run({ focus }) {
      if (!isFields(focus) || focus.days) return;
      const endedAt = Number(focus.endedAt);
      const timeOffset = Number(focus.timeOffset);
      const duration = Number(focus.focused);
      const [startTime, endTime] = [clockTime(Number(focus.beganAt), timeOffset), clockTime(endedAt, timeOffset)];
      focus.days = duration ? [{ day: localDay(endedAt, timeOffset), startTime, endTime, duration }] : [];
    },
  },
  {
    table: 'campaigns',
    change: 'What somebody has earned for the goals stays when he leaves: teams get back what has gone with others.',
    run(campaign) {
      const counted = entriesOf(campaign.quest).flatMap(({ quests }) =>
        Object.entries(fieldsOf(quests)).map(([id, quest]) => (isEarned(id) ? Number(fieldsOf(quest).progress) : 0)),
      );
      const earned = entriesOf(campaign.member).map(({ development }) => Number(fieldsOf(development).gained));
      const lost = Math.max(0, ...counted) - earned.reduce((sum, one) => sum + one, 0);
      if (campaign.type !== CampaignType.COOP || !(lost > 0)) return;
      const nothing = { gained: 0, lost: 0 };
      const stocks = { development: { gained: lost, lost }, population: nothing, populationLimit: 0 };
      campaign.systemMember = { ...stocks, developmentEarnRate: [], populationEarnRate: [] };
    },
  },
];

/** The records of a list or a map. */
function entriesOf(value: unknown): Fields[] {
  return typeof value === 'object' && value ? Object.values(value).filter(isFields) : [];
}

const ENLARGED = 12;
function enlarge(record: unknown, ...names: string[]) {
  const fields = fieldsOf(record);
  for (const name of names) {
    const value = fields[name];
    if (typeof value === 'number') fields[name] = thousandths(value * ENLARGED);
  }
}
function enlargeItems(items: unknown, amount = 'value') {
  for (const item of entriesOf(items)) {
    if (item.type === ItemType.CampaignRes && item.id === CampaignResource.Development) enlarge(item, amount);
  }
}

const isEarned = (questId: string) =>
  readTables().StageQuest.get(questId)?.ObjectiveType === CampaignQuestCondition.DEVELOPMENT_TOTAL;

/**
 * What is reached stays reached. Goals ahead come down to those of today, one short of them at most: to be reached, with
 * all that follows from it, is for the next request.
 */
function enlargeGoal(id: string, quest: Fields) {
  if (!isEarned(id)) return;
  const isReached = Number(quest.progress) >= Number(quest.goal);
  enlarge(quest, 'progress', 'goal');
  if (isReached) return;
  const [goal = Number.POSITIVE_INFINITY] = readTables().StageQuest.get(id)?.ObjectiveParameterA ?? [];
  quest.goal = Math.min(Number(quest.goal), goal);
  quest.progress = Math.min(Number(quest.progress), Number(quest.goal) - 1);
}

/**
 * Until then every card had six effects: more development of its own, more of what its type is for as the second and the
 * last, and a gold card something for its type as the fourth.
 */
function keepStarEffects(card: Fields) {
  const house = readTables().House.get(String(card.configId));
  const [star, level] = [Number(card.star), Number(card.level)];
  if (!house) return;
  const gift = giftOf(house.HouseID);
  const more = EARLIER.AttributeID;
  /** A star that was paid for and brings nothing any more counts at once: no level would ever wake it. */
  const isIdle = (step: number) => step > 0 && step >= house.StarAttributeID.length;
  const had = [more, gift, more, house.Quality === '5' ? patronOf(house.Type) : more, more, gift].filter(
    (_, i) => star >= i && (level >= (STAR_LEVELS[i] ?? 0) || isIdle(i)),
  );
  card.attributes = withoutStandIns(had, house, { star, level });
}
const STAR_LEVELS = [5, 15, 25, 30, 35, 45];

/** Of the effects that a card had, those that must stay with it: its stars bring nothing of today that is as good. */
function withoutStandIns(had: readonly string[], house: HouseRow, card: { star: number; level: number }) {
  const { Attribute } = readTables();
  const has = [...getStarAttributes(house, card)];
  return had.flatMap((attributeId) => {
    const row = Attribute.get(attributeId);
    if (!row) return [];
    const standIn = has.findIndex((id) => {
      const other = Attribute.get(id);
      return other && kindOf(other) === kindOf(row) && other.BaseValue / row.BaseValue >= 1; // both may be below zero
    });
    if (standIn >= 0) has.splice(standIn, 1);
    return standIn >= 0 ? [] : { type: row.Type, attributeId, value: row.BaseValue };
  });
}

/** What an attribute changes, and for which buildings. */
export const kindOf = ({ Type, EffectiveConditionType, EffectiveConditionParameter = [] }: AttributeRow) =>
  [Type, EffectiveConditionType, ...EffectiveConditionParameter].join(' ');

/** Tells whether the row has changed. */
export function upgrade(table: Table, row: Fields, version: number, upgrades: readonly Upgrade[]) {
  refuseNewer(version, upgrades);
  const due = upgrades.slice(version).filter((one) => one.table === table);
  for (const { change, run } of due) {
    try {
      run(row);
    } catch (cause) {
      throw new Error(`An upgrade of ${table} has failed: ${change}`, { cause });
    }
  }
  return due.length > 0;
}

export function refuseNewer(version: number, upgrades: readonly Upgrade[]) {
  if (version > upgrades.length)
    throw new Misfortune('A newer release has written this data: start that one, or a later one.');
}
