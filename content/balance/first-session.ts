/** The first session, action by action: the player does what the quest asks, or else what is at hand. */
import { TutorialQuestCondition as Counts } from '../../rules/tutorial';
import { best, buildNext, openStarter, WAYS } from './choices';
import type { Card } from './rates';
import type { Village } from './village';

/** Seconds that each takes someone new to it. */
const SECONDS = { story: 60, quest: 13, build: 23, land: 18, draw: 28, upgrade: 13, collect: 10, wait: 5 };
type Action = keyof typeof SECONDS;

/**
 * The deed is done first and its seconds pass afterwards, so the last one may run over: in 30
 * minutes, a draw at second 1795 ends at 1823. Each action takes some time, even waiting, which
 * brings the loop to its end.
 */
export function firstSession(village: Village, minutes: number) {
  village.pass(SECONDS.story);
  while (village.now < minutes * 60) village.pass(SECONDS[next(village)]);
}

/**
 * Claiming a finished task takes a turn of its own. Otherwise the first deed that succeeds wins,
 * as each helper gives undefined when it can do nothing.
 */
function next(village: Village): Action {
  village.reachGoals();
  const code = village.task?.ObjectiveType;
  if (village.taskDone) {
    village.claimTask();
    return 'quest';
  }
  return (
    asked(village, code) ??
    build(village) ??
    (code === Counts.LAND_PROGRESS ? undefined : land(village)) ??
    idle(village)
  );
}

/**
 * Undefined if the quest asks for something not listed here or not possible yet; `next` then goes
 * on with other deeds.
 */
function asked(village: Village, code?: Counts): Action | undefined {
  switch (code) {
    case Counts.LAND_PROGRESS:
      return land(village);
    case Counts.BUILDING_COUNT:
    case Counts.BUILDING_RESIDENTIAL_BUILT:
      return build(village);
    case Counts.DRAW_TIMES:
      return draw(village);
    case Counts.BUILDING_LEVEL:
      // Without a limit only the purse counts. This quest raises the highest card, while the one
      // for level-ups takes the cheapest step.
      return upgrade(village, Number.POSITIVE_INFINITY, (card) => card.level);
    case Counts.BUILDING_LEVEL_UPS:
      return upgrade(village, Number.POSITIVE_INFINITY, (card) => -village.levelCost(card));
    case Counts.STARTER_PACK_DRAWS:
      openStarter(village);
      return 'draw';
    case Counts.COLLECTIONS:
      village.count(Counts.COLLECTIONS);
      return 'collect';
  }
  return undefined;
}
/**
 * Spends 50 gems on a draw if it can, then takes a cheap upgrade of at most 35. Waiting comes
 * last, so there is always an action.
 */
const idle = (village: Village): Action =>
  (village.gems >= 50 ? draw(village) : undefined) ??
  upgrade(village, 35, (card) => -village.levelCost(card)) ??
  'wait';

const build = (village: Village): Action | undefined => (buildNext(village, WAYS.mixed) ? 'build' : undefined);
/**
 * The order matters: `open` acts on the village and must not be called before there are three
 * lands.
 */
const draw = (village: Village): Action | undefined => (village.lands >= 3 && village.open() ? 'draw' : undefined);
function land(village: Village): Action | undefined {
  if (village.lands >= village.plots || village.dev < village.landPrice()) return undefined;
  village.claim();
  return 'land';
}
/** Levels up the card that scores best, if it costs no more than that. */
function upgrade(village: Village, most: number, score: (card: Card) => number): Action | undefined {
  const card = best(
    village.built.filter((one) => one.level < village.cap(one)),
    score,
  );
  // Only the best card is tried. If it costs too much, no cheaper one takes its place.
  if (!card || village.levelCost(card) > Math.min(most, village.dev)) return undefined;
  village.levelUp(card);
  return 'upgrade';
}
