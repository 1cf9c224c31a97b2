/** What the villagers of a camp ask for. */
import { AttributeType, getSpecialAttributeValue } from '../rules/attribute';
import type { IConsumable, INPCQuest } from '../rules/campaign';
import { ItemType, MaterialType } from '../rules/items';
import { getCulture, getCultureLevel } from '../rules/milestone';
import { isQuestGroupClear } from '../rules/quest';
import { between, pickWeighted } from '../rules/random';
import type { State } from './state';

/** One request for each place that the camp offers, each from another row. Places with one of the `known` keep it. */
export function drawRequests(state: State, known: Record<string, INPCQuest> = {}): Record<string, INPCQuest> {
  const { tables, campaign, own, member, random } = state;
  const places = tables.TownHall.get(String(own.camp.level))?.NPCQuestLimit ?? 0;
  const count = places + getSpecialAttributeValue(own, AttributeType.NPC_QUEST_COUNT, tables);
  const level = getCultureLevel(getCulture(member), tables);
  const cleared = Object.values(campaign.quest).filter(isQuestGroupClear).length;
  const asked = new Set(Object.values(known).map(({ id }) => id));
  const rows = [...tables.NPCQuest.values()].filter(
    (row) =>
      !asked.has(row.NPCQuestID) &&
      Number(row.Age) <= Number(campaign.age) &&
      row.CivilizationLevel <= level &&
      row.StageQuestGroupNumLimit <= cleared &&
      row.MaterialID.every((id) => isMade(state, id)),
  );
  const quests = { ...known };
  for (let slot = 0; slot < count; slot++) {
    if (quests[slot]) continue;
    const row = pickWeighted(rows, (one) => one.Weight, random);
    if (!row) break;
    rows.splice(rows.indexOf(row), 1);
    const materials = amounts(ItemType.Material, row.MaterialID, row.MaterialNumMIN, row.MaterialNumMAX, random);
    quests[slot] = {
      id: row.NPCQuestID,
      resIndex: between(0, row.NPCResourceName.length - 1, random),
      materials,
      rewards: rewardsOf(state, row),
      claimed: false,
    };
  }
  return quests;
}

/** Raw goods can always be had; a product only where somebody makes it or some is left. */
function isMade({ own, tables }: State, material: string) {
  if (tables.Material.get(material)?.Type === MaterialType.Raw || own.material[material]) return true;
  return own.materialEarnRate.some((rate) => tables.Attribute.get(rate.attributeId)?.ParameterA?.[0] === material);
}

type Row = State['tables']['NPCQuest'] extends ReadonlyMap<string, infer One> ? One : never;

function rewardsOf({ own, tables, random }: State, row: Row) {
  const more = 1 + getSpecialAttributeValue(own, AttributeType.NPC_QUEST_REWARD_PERCENTAGE, tables);
  const { RewardType: types, RewardID: ids, RewardNumMIN: least, RewardNumMAX: most } = row;
  return types.flatMap((type, i) =>
    amounts(type, ids.slice(i, i + 1), least.slice(i, i + 1), most.slice(i, i + 1), random).map((one) => ({
      ...one,
      value: Math.round(one.value * more),
    })),
  );
}

function amounts(
  type: string,
  ids: readonly string[],
  least: readonly number[],
  most: readonly number[],
  random: () => number,
): IConsumable[] {
  return ids.map((id, i) => ({ type, id, value: between(least[i] ?? 1, most[i] ?? 1, random) }));
}
