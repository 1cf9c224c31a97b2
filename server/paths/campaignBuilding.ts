import Type from 'typebox';
import type { IBuilding } from '../../rules/campaign';
import {
  getMaxLevel,
  getStarUpRequirement,
  getUpgradePrice,
  isStarUpMaterial,
  UpgradeCondition,
} from '../../rules/card';
import { CellType, getCellType, isBuilt } from '../../rules/cell';
import { allowAdvancedDismantle } from '../../rules/dismantle';
import { development, parseItemModels } from '../../rules/items';
import { MilestoneAttribute } from '../../rules/milestone';
import { finishBuild, removeBuilding, startBuild } from '../../rules/site';
import { refreshMember } from '../../rules/strength';
import { changeCard } from '../cards';
import { report } from '../deeds';
import { canDismantle, dismantle } from '../dismantle';
import { isFeatureActive } from '../features';
import { spend, spendGems } from '../grant';
import { inCampaign } from '../in-campaign';
import { Count, Flag, Id, post } from '../path';
import { fail } from '../refusal';
import type { State } from '../state';
import { cellOf } from './campaignLand';

const Ids = Type.Array(Id, { maxItems: 1000, uniqueItems: true });
const LevelUp = { buildingId: Id, cellId: Type.Optional(Id), upLevel: Count };

export const campaignBuilding = {
  '/campaignBuilding/construct': post({ cellId: Id, buildingId: Id, flip: Flag }, (state, body) => {
    const { cellId, buildingId, flip } = body;
    if (cardOf(state, buildingId).cellId) fail('cardInUse');
    const cell = cellOf(state, cellId);
    if (cell.fog) fail('invalidLand');
    if (cell.ownerId && cell.ownerId !== state.id) fail('notYourLand');
    if (getCellType(cell, state.tables) !== CellType.None || cell.claimEndTime) fail('landNotCleared');
    if (cell.building) fail('alreadyBuiltOn');
    inCampaign(state, (realm) => startBuild(realm, state.id, buildingId, cellId, flip));
  }),

  '/campaignBuilding/completeBuild': post({ cellId: Id }, (state, { cellId }) => {
    const cell = siteOf(state, cellId);
    if (cell.preBuildTimestamp) fail('notBuilt');
    if (!cell.buildEndTime) return; // it has come to its end meanwhile
    spendGems(state, state.config.campaign.completeBuildCost);
    inCampaign(state, (realm) => finishBuild(realm, cellId));
  }),

  '/campaignBuilding/cancelConstruct': post({ buildingId: Id }, (state, { buildingId }) => {
    const { cellId } = cardOf(state, buildingId);
    if (!cellId || isBuilt(cellOf(state, cellId))) fail('notUnderConstruction');
    takeOff(state, cellId);
  }),

  '/campaignBuilding/destroy': post({ cellId: Id }, (state, { cellId }) => {
    if (!isBuilt(siteOf(state, cellId))) fail('notBuilt');
    takeOff(state, cellId);
    report(state, 'buildingTakenOff');
  }),

  '/campaignBuilding/destroySystem': post({ cellId: Id }, (state, { cellId }) => {
    const cell = cellOf(state, cellId);
    if (cell.ownerId) fail('invalidLand');
    if (!cell.building) fail('notBuilt');
    inCampaign(state, (realm) => removeBuilding(realm, cellId));
  }),

  '/campaignBuilding/flip': post({ cellId: Id }, (state, { cellId }) => {
    changeCard(state, siteOf(state, cellId).building?.id ?? '', (card) => {
      card.flip = !card.flip;
    });
  }),

  '/campaignBuilding/setLock': post({ buildingId: Id, locked: Flag }, (state, { buildingId, locked }) => {
    changeCard(state, buildingId, (card) => {
      card.locked = locked;
    });
  }),

  /** The cell that a client may name is that of the page; what counts is where the card stands. */
  '/campaignBuilding/level': post(LevelUp, (state, { buildingId, upLevel }) => {
    const { own, tables } = state;
    const { configId, level, star } = builtCard(state, buildingId);
    if (upLevel > 1 && !isFeatureActive(state, MilestoneAttribute.BuildingFastUpgrade)) fail('tooManyLevels');
    if (level + upLevel > getMaxLevel(star, own, tables)) fail('tooManyLevels');
    const price = getUpgradePrice(configId, level, upLevel, own, tables);
    spend(state, [development(price)]);
    strengthen(state, buildingId, (card) => {
      card.level += upLevel;
    });
    report(state, 'cardLevelled', upLevel);
  }),

  '/campaignBuilding/star': post({ buildingId: Id, uuids: Ids }, (state, { buildingId, uuids }) => {
    if (!isFeatureActive(state, MilestoneAttribute.BuildingStarUpgrade)) fail('starsNotOpen');
    const card = builtCard(state, buildingId);
    if (card.star >= (state.tables.House.get(card.configId)?.MaxStarLevel ?? 0)) fail('cardAtMaxStar');
    payStar(state, card, uuids);
    strengthen(state, buildingId, (one) => {
      one.star += 1;
    });
    report(state, 'cardStarred');
  }),

  '/campaignBuilding/upgradeBag': post({}, (state) => {
    const { member, tables } = state;
    const level = (member.buildingBagLevel ?? 0) + 1;
    const { Price, SlotNum } = tables.BagSlot.get(String(level)) ?? fail('noLargerBag');
    spendGems(state, Price);
    member.buildingBagLevel = level;
    member.buildingBagLimit += SlotNum;
  }),

  '/campaignBuilding/dismantle': post({ uuids: Ids, advanced: Flag }, (state, { uuids, advanced }) => {
    const { tables, config } = state;
    if (!canDismantle(state)) fail('notAvailable');
    const cards = uuids.map((id) => freeCard(state, id));
    const priced = cards.filter(({ configId }) => allowAdvancedDismantle(tables.House.get(configId)?.Quality ?? ''));
    if (advanced) spendGems(state, config.member.advancedDismantleCost * priced.length);
    return { rewards: dismantle(state, uuids, advanced) };
  }),
};

const cardOf = ({ member }: State, id: string) => member.building[id] ?? fail('notYourCard');

/** A card that may be given away. */
function freeCard(state: State, id: string) {
  const card = cardOf(state, id);
  if (card.cellId) fail('cardInUse');
  if (card.locked) fail('cardLocked');
  return card;
}

/** A card in the bag, or one whose building is finished. */
function builtCard(state: State, id: string) {
  const card = cardOf(state, id);
  if (card.cellId && !isBuilt(cellOf(state, card.cellId))) fail('notBuilt');
  return card;
}

/** A cell of the caller with a building on it, finished or not. */
function siteOf(state: State, cellId: string) {
  const cell = cellOf(state, cellId);
  if (cell.ownerId !== state.id) fail('notYourLand');
  if (!cell.building) fail('notBuilt');
  return cell;
}

/** The card goes back to the bag. */
function takeOff(state: State, cellId: string) {
  const card = state.member.building[cellOf(state, cellId).building?.id ?? ''];
  inCampaign(state, (realm) => removeBuilding(realm, cellId));
  delete card?.cellId;
}

function strengthen(state: State, cardId: string, change: (card: IBuilding) => void) {
  changeCard(state, cardId, change);
  if (cardOf(state, cardId).cellId) inCampaign(state, (realm) => refreshMember(realm, state.id));
}

function payStar(state: State, card: IBuilding, uuids: readonly string[]) {
  const { member, tables } = state;
  const row = getStarUpRequirement(card, tables) ?? fail('cardAtMaxStar');
  const { StarUpConditionType: condition, StarUpConditionParameter: needed = 0 } = row;
  if (condition === UpgradeCondition.RESOURCES) {
    spend(state, parseItemModels(row.StarUpCostType, row.StarUpCostID, row.StarUpCostNum));
    return;
  }
  if (uuids.length !== needed || uuids.includes(card.id)) fail('wrongCardsForStar');
  for (const id of uuids) {
    if (!isStarUpMaterial(condition, card, freeCard(state, id), tables)) fail('wrongCardsForStar');
    delete member.building[id];
  }
}
