/** How people play: when they look in, what they build, what they do first. */

import { TutorialQuestCondition as Counts } from '../../rules/tutorial';
import { best, buildNext, openStarter, strength, WAYS, type Way } from './choices';
import * as F from './figures';
import { firstSession } from './first-session';
import type { Card } from './rates';
import { Village } from './village';

export interface Habit {
  /** Visits a day. */
  hours: readonly number[];
  /** Days between. */
  every?: number;
  /** Focus edition: minutes focused before each visit. */
  focus?: number;
}
export const PLAYERS = {
  casual: { hours: [8, 13, 21] },
  eager: { hours: [7, 9, 11, 13, 15, 17, 19, 21, 23] },
  forgetful: { hours: [20], every: 2 },
  'focus 60 min': { hours: [9, 16], focus: 30 },
  'focus 180 min': { hours: [9, 11, 14, 17], focus: 45 },
} satisfies Record<string, Habit>;

interface Course {
  days?: number;
  way?: Way;
  seed?: number;
  /** Levels before land for the first day and a half of a campaign. */
  trainFirst?: boolean;
  /** Days on which nobody looks in, from and until. */
  away?: readonly [number, number];
}

export function play(habit: Habit, { days = 120, way = WAYS.mixed, seed = 1, trainFirst = false, away }: Course = {}) {
  const { hours, every = 1, focus } = habit;
  const village = new Village({ seed, focus: !!focus });
  if (!focus) firstSession(village, 20);
  for (let day = 0; day < days; day += every) {
    if (away && day >= away[0] && day < away[1]) continue;
    if (day) daily(village, hours.length);
    for (const hour of hours) {
      const time = day * F.DAY + (hour - (hours[0] ?? 0)) * 3600 - village.now;
      if (time < 0) continue;
      village.pass(time, false);
      if (focus) village.pass(focus * 60);
      if (!visit(village, way, trainFirst)) continue;
      village.leave();
      visit(village, way, trainFirst);
    }
  }
  return village;
}

function buildAll(village: Village, way: Way) {
  while (buildNext(village, way));
}

/** One look at the village, for as long as the quests move on; true when the campaign is cleared. */
function visit(village: Village, way: Way, trainFirst: boolean) {
  const training = trainFirst && village.age < 1.5 * F.DAY;
  let quest: string;
  do {
    quest = village.quest;
    village.reachGoals();
    doTasks(village);
    if (village.focus) village.mark(5);
    buildAll(village, way);
    while (village.raiseHall());
    while (spend(village, way, training && village.lands >= 6));
    while (buyCard(village));
    buildAll(village, way);
    while (addStar(village));
    doTasks(village);
  } while (village.quest !== quest);
  return village.reachGoals();
}

/** Land or a card's level, whatever pays back sooner; saves up when that is land within a day's reach. */
function spend(village: Village, way: Way, training: boolean): boolean {
  const { dev, common } = village.rates();
  const price = village.landPrice();
  const mayDraw = village.free.length > 0 || village.gems >= F.DRAW;
  const open = !village.focus && !training && village.lands < village.plots && mayDraw;
  const landPays = open ? price / Math.max(0.05, dev / Math.max(1, village.built.length)) : Number.POSITIVE_INFINITY;
  const pays = (card: Card) => village.levelCost(card) / card.development.growth / common;
  const canGrow = (card: Card) => card.level < village.cap(card);
  const soonest = (cards: readonly Card[]) => best(cards.filter(canGrow), (card) => -pays(card));
  const card = soonest(village.built) ?? soonest(village.free);
  const landFirst = open && landPays <= (card ? pays(card) : Number.POSITIVE_INFINITY);
  if (landFirst && village.dev >= price) {
    village.claim();
    if (!village.free.length) buyCard(village);
    buildAll(village, way);
    return true;
  }
  if (!card || village.dev < village.levelCost(card) || (landFirst && price < dev * F.DAY)) return false;
  village.levelUp(card);
  return true;
}

/** Draws what it can; a full bag is widened or, once that is open, cleared of its weakest cards. */
function buyCard(village: Village): boolean {
  const slot = F.tables.BagSlot.get(String(village.bagBought + 1));
  if (village.full && slot && village.gems >= slot.Price + F.DRAW) {
    village.pay(slot.Price);
    village.bag += slot.SlotNum;
    village.bagBought += 1;
  }
  while (village.full) {
    const weakest = best(village.free, (card) => -strength(card, card.level + 5) * (1 + card.star));
    if (village.clears < 3 || !weakest) return false;
    village.cards.splice(village.cards.indexOf(weakest), 1);
    const left = F.tables.HouseQuality.get(String(weakest.quality));
    if (left)
      village.grant(left.DeconstructBaseRewardType, left.DeconstructBaseRewardID, left.DeconstructBaseRewardNum);
  }
  return village.open();
}

/** A star for a card near its cap: most development for the dust. */
function addStar(village: Village): boolean {
  if (!village.opens('3')) return false;
  const price = (card: Card) => {
    if (card.star >= card.mostStars) return undefined;
    const id = F.tables.HouseQuality.get(String(card.quality))?.HouseStarUpRequirementID[card.star];
    const step = F.tables.HouseStarUpRequirement.get(id ?? '');
    if (step?.StarUpConditionType !== '4') return undefined;
    const amount = (item: string) => step.StarUpCostNum[step.StarUpCostID.indexOf(item)] ?? 0;
    return { dust: amount('4'), cores: [amount('13001'), amount('13002')] as const };
  };
  const near = village.built.filter((card) => price(card) && card.level >= village.cap(card) - 2);
  const card = best(near, (one) => strength(one, one.level) / (price(one)?.dust ?? 1));
  const cost = card && price(card);
  if (!cost || cost.dust > village.dust) return false;
  const [plain, golden] = cost.cores;
  if (plain > (village.cores['13001'] ?? 0) || golden > (village.cores['13002'] ?? 0)) return false;
  village.dust -= cost.dust;
  village.cores = {
    '13001': (village.cores['13001'] ?? 0) - plain,
    '13002': (village.cores['13002'] ?? 0) - golden,
  };
  card.star += 1;
  village.note('star', card.star);
  return true;
}

/** Counters of quests that only ask to try a feature: done on the way. */
const TRIED = [
  Counts.TIME_JUMPS,
  Counts.EVENTS,
  Counts.VILLAGER_REQUESTS,
  Counts.FOCUS_SUCCESS_TIMES,
  Counts.SERIES_DRAW_TIMES,
  Counts.COLLECTIONS,
  Counts.BUILDING_DESTROY,
  Counts.SCOUT_REPORTS,
];
function doTasks(village: Village) {
  do {
    const code = village.task?.ObjectiveType;
    if (!code) return;
    if (TRIED.includes(code)) village.count(code);
    if (code === Counts.STARTER_PACK_DRAWS) openStarter(village);
    if (village.taskDone) village.claimTask();
    else if (!TRIED.includes(code)) return;
  } while (village.task);
}
/** Villagers, events, the season pass and the wonder. */
function daily(village: Village, visits: number) {
  village.gems += F.PASS_GEMS;
  if (village.opens('6')) {
    village.gems += F.EVENT.gems * visits;
    village.dust += F.EVENT.dust * visits;
  }
  if (!village.clears || village.lands < 4) return;
  const products = Object.keys(village.made).filter((id) => (village.made[id] ?? 0) >= 1);
  const slots = F.tables.TownHall.get(String(village.hall))?.NPCQuestLimit ?? 0;
  for (let slot = 0; slot < slots; slot += 1) {
    const kind = slot % 2 && products.length ? 'product' : 'raw';
    const list = kind === 'raw' ? F.RAWS : products;
    const id = list[Math.floor(village.random() * list.length)] ?? '';
    const { least, most, gems, dust } = F.VILLAGER[kind];
    const amount = least + village.random() * (most - least);
    village.asked += 1;
    if (village.has(id) < amount) continue;
    village.served += 1;
    village.store(id, -amount);
    village.gems += gems;
    village.dust += dust;
  }
  village.wonder.donate(village);
}
