/** What a town gives, a second for rates. A test holds it against the rules of the game. */
import * as F from './figures';

export interface Card extends F.Kind {
  level: number;
  star: number;
  /** Seconds at which its building stands; 0 in the bag. */
  ready: number;
}

interface Town {
  hall: number;
  ruins: number;
  clears: number;
  people: number;
  /** Kinds of cards in the book, by age. */
  kinds: readonly number[];
  /** 0 stone, 1 bronze, 2 iron. */
  era: number;
}

export function ratesOf(built: readonly Card[], { hall: level, ruins, clears, people, kinds, era }: Town) {
  const hall = F.HALLS[level - 1];
  if (!hall) throw new Error(`no town hall ${level}`);
  const { own, helps, ...sum } = addUp(built);
  const sets = setShares(built);
  const demand = hall.people + sum.people;
  const common =
    1 +
    hall.development +
    F.RUNE * ruins +
    (clears >= 1 ? F.LAND_SHARE : 0) +
    (clears >= 2 ? F.tier(F.CROWDING, people / demand) : 0) +
    (clears >= 3 ? F.tier(F.JOY, sum.happiness / Math.max(1, people)) : 0) +
    (clears >= 5 ? F.tier(F.WORK, sum.productivity > 0 ? hall.productivity : 0) : 0);
  const ofAge = F.COLLECTION.map((steps, age) => reached(steps, kinds[age] ?? 0) + F.ageShare(era, age));
  const dev = built.reduce((total, card, i) => {
    const together = card.sets.reduce((share, id) => share + (sets[id] ?? 0), 0);
    const { share, extra, haste } = own[i] ?? { share: 0, extra: 0, haste: 1 };
    const helped = card.circles.reduce((help, whom) => help + (helps[whom] ?? 0), 0);
    const shares = common + share + (ofAge[card.age] ?? 0) + helped + together;
    return total + (F.at(card.development, card.level) + extra) * shares * haste;
  }, 0);
  return { dev, common, demand, housed: hall.housed + sum.housed, births: hall.births + sum.births };
}

/**
 * All that the buildings bring, their stars included; `own` is what each card's stars add to its own development, `helps`
 * what they add to that of others. Who stands beside whom is not known: everybody has a few of them next door.
 */
function addUp(built: readonly Card[]) {
  const sum = { housed: 0, births: 0, people: 0, happiness: 0, productivity: 0 };
  const helps: Record<string, number> = {};
  const near = F.NEIGHBOURS / Math.max(F.NEIGHBOURS, built.length);
  const own = built.map((card) => {
    sum.housed += F.at(card.housed, card.level);
    sum.happiness += F.at(card.happiness, card.level);
    sum.births += card.births;
    sum.productivity += card.productivity;
    const gains = { share: 0, extra: 0, haste: 1 };
    let [people, work] = [card.people, 1];
    for (const step of card.stars) {
      if (step.star > card.star || step.level > card.level) continue;
      gains.share += step.development;
      gains.extra += step.extra;
      gains.haste *= 1 + step.haste;
      people += step.people;
      work += step.work;
      sum.housed += step.housed;
      sum.happiness += step.happiness;
      const { whom, share } = step.helps;
      if (share) helps[whom] = (helps[whom] ?? 0) + share * (whom.startsWith('8') ? near : 1);
    }
    sum.people += people * work;
    return gains;
  });
  return { ...sum, helps, own };
}

const reached = (steps: readonly { cards: number; share: number }[], cards: number) =>
  steps.reduce((sum, step) => (step.cards <= cards ? sum + step.share : sum), 0);

function setShares(built: readonly Card[]): Record<string, number> {
  const members: Record<string, Set<string>> = {};
  for (const { id, sets } of built) {
    for (const set of sets) {
      members[set] ??= new Set();
      members[set].add(id);
    }
  }
  return Object.fromEntries(F.SETS.map(({ id, steps }) => [id, reached(steps, members[id]?.size ?? 0)]));
}
