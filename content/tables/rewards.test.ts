import { expect, test } from 'vitest';
import { ItemType } from '../../rules/items';
import { allRows, readTables } from './read';

/** What players buy with money, or get for it. */
const SOLD = 'PurchaseConfig';
const PAID_TRACK = 'SeniorRewardType';
/** No campaign leads there. */
const RESERVE = new Set(readTables().Stage.get('10113')?.StageQuestID);

const column = (row: object, name: string) => [Reflect.get(row, name) ?? []].flat().map(String);

/** Everything that some row gives to those who only play, as "type id". */
const given = new Set(
  allRows()
    .filter(({ table, id }) => table !== SOLD && !RESERVE.has(id))
    .flatMap(({ row }) =>
      Object.keys(row)
        .filter((field) => /RewardType$/.test(field) && field !== PAID_TRACK)
        .flatMap((field) => {
          const ids = column(row, field.replace('Type', 'ID'));
          return column(row, field).map((type, i) => `${type} ${ids[i]}`);
        }),
    ),
);

test('whatever a player can own and see comes by playing, not for money alone', () => {
  const { Avatar, CardChest, Gacha, NPCOutfit } = readTables();
  const FROM_THE_START = ['1101', '2101', '3101', '4101', '1001'];
  const missing = (type: ItemType, ids: Iterable<string>) =>
    [...ids].filter((id) => !given.has(`${type} ${id}`) && !FROM_THE_START.includes(id));
  expect(missing(ItemType.Avatar, Avatar.keys())).toEqual([]);
  expect(missing(ItemType.NPC_Outfit, NPCOutfit.keys())).toEqual([]);
  expect(missing(ItemType.CardChest, CardChest.keys())).toEqual([]);

  const packs = [...Gacha.values()];
  const isOpen = ({ LimitType }: (typeof packs)[number]) => LimitType === '1';
  const met = packs.filter((pack) => isOpen(pack) || given.has(`${ItemType.CardPack} ${pack.CardPackID}`));
  expect(new Set(met.map((pack) => pack.IconName))).toEqual(new Set(packs.map((pack) => pack.IconName)));
});

test('what one can own only once is never given twice, though some of it is also sold', () => {
  const { Milestone, Wonder } = readTables();
  const rows = [...Milestone.values(), ...Wonder.values()];
  const single = rows.flatMap(({ RewardType, RewardID }) =>
    RewardID.filter((_, i) => [ItemType.Avatar, ItemType.NPC_Outfit].some((type) => type === RewardType[i])),
  );
  expect(new Set(single).size).toBe(single.length);
});
