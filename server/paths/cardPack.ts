import Type from 'typebox';
import { allowAdvancedDismantle } from '../../rules/dismantle';
import {
  allowsSeries,
  CardChestType,
  drawCard,
  getCardChances,
  getDrawPrice,
  isPackOpen,
  SERIES,
  STARTER_PACK,
} from '../../rules/draw';
import { card } from '../../rules/items';
import { MilestoneAttribute } from '../../rules/milestone';
import { report } from '../deeds';
import { canDismantle, dismantle } from '../dismantle';
import { isFeatureActive } from '../features';
import { addCard, grant, spend, spendGems } from '../grant';
import { Flag, Id, Index, post } from '../path';
import { fail } from '../refusal';
import type { State } from '../state';

export const cardPack = {
  '/cardPack/drawOnce': post({ id: Id }, (state, { id }) => {
    const pack = packOf(state, id, 1);
    const reply = draw(state, id, 1);
    pack.drawCount += 1;
    return reply;
  }),

  '/cardPack/drawSeries': post({ id: Id }, (state, { id }) => {
    if (!isFeatureActive(state, MilestoneAttribute.CardPackExtend)) fail('cannotDraw');
    const pack = packOf(state, id, SERIES);
    const reply = draw(state, id, SERIES);
    pack.seriesDrawCount = (pack.seriesDrawCount ?? 0) + 1;
    report(state, 'seriesDrawn');
    return reply;
  }),

  // Picks are places in the chest's list, in the order in which they were picked.
  '/cardPack/claimChest': post(
    { id: Id, selectIndex: Type.Optional(Type.Array(Index, { maxItems: 100 })) },
    (state, { id, selectIndex = [] }) => {
      const row = state.tables.CardChest.get(id) ?? fail('noSuchCardChest');
      const stock = state.member.cardChest[id];
      if (!stock || stock.gained - stock.lost < 1) fail('noCardChestLeft');
      const isChoice = row.Type === CardChestType.OPTIONAL;
      if (isChoice && new Set(selectIndex).size !== selectIndex.length) fail('invalidPicks');
      if (selectIndex.length !== (isChoice ? row.CardLimit : 0)) fail('invalidPicks');
      const cards = isChoice ? selectIndex.map((index) => row.HouseID[index] ?? fail('invalidPicks')) : row.HouseID;
      needRoom(state, cards.length);
      stock.lost += 1;
      grant(state, cards.map(card));
    },
  ),

  '/cardPack/updateGachaSetting': post(
    {
      setting: Type.Object(
        {
          autoDismantle: Type.Optional(Flag),
          quailtyLimit: Type.Optional(Type.Enum(['2', '3', '4'])),
          advancedDismantle: Type.Optional(Flag),
        },
        { additionalProperties: false },
      ),
    },
    (state, { setting }) => {
      if (!canDismantle(state)) fail('notAvailable');
      const { gachaSetting } = state.member;
      Object.assign(gachaSetting, setting);
      if (!allowAdvancedDismantle(gachaSetting.quailtyLimit)) gachaSetting.advancedDismantle = false;
    },
  ),
};

/** The caller's pack, if so many cards can be drawn from it now. */
function packOf({ member, tables, now }: State, id: string, count: number) {
  if (!tables.Gacha.has(id)) fail('noSuchCardPack');
  const pack = member.cardPack[id] ?? fail('notYourCardPack');
  if (!isPackOpen(id, member.campaignClearTimes)) fail('cannotDraw');
  if (pack.expiredAt !== undefined && pack.expiredAt < now) fail('cardPackExpired');
  if (pack.leftDrawCount === undefined) return pack;
  if (pack.leftDrawCount < count) fail('notEnoughDrawsLeft');
  pack.leftDrawCount -= count;
  return pack;
}

function needRoom({ member }: State, count: number) {
  if (Object.keys(member.building).length + count > member.buildingBagLimit) fail('bagFull');
}

/** Takes the price, draws, and lets go at once of the cards that the player does not want. */
function draw(state: State, id: string, count: number) {
  const { member, tables, config, random } = state;
  const row = tables.Gacha.get(id) ?? fail('noSuchCardPack');
  if (count === SERIES && !allowsSeries(row)) fail('cannotDraw');
  needRoom(state, count); // also for cards that will not stay
  const { autoDismantle, quailtyLimit, advancedDismantle } = member.gachaSetting;
  const isDismantling = autoDismantle && canDismantle(state);
  const isAdvanced = isDismantling && advancedDismantle;

  const price = getDrawPrice(row, count, member.cardPack[id]);
  if (price) spend(state, [price]);
  if (isAdvanced) spendGems(state, config.member.advancedDismantleCost * count);

  const chances = getCardChances(row, isFeatureActive(state, MilestoneAttribute.RicherPacks), tables.House);
  const drawn = Array.from({ length: count }, () => drawCard(chances, random) ?? fail('cannotDraw'));
  const cards = drawn.map((house) => ({ id: addCard(state, house), quality: tables.House.get(house)?.Quality }));
  const unwanted = isDismantling ? cards.filter(({ quality }) => Number(quality) <= Number(quailtyLimit)) : [];
  const goods = dismantle(
    state,
    unwanted.map((card) => card.id),
    isAdvanced,
  );

  report(state, 'cardDrawn', count);
  report(state, 'packDrawn', count);
  if (id === STARTER_PACK) report(state, 'starterPackDrawn', count);
  return { rewards: [...drawn.map(card), ...goods] };
}
