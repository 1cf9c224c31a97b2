import { thousandths } from './amount';
import { AttributeType } from './attribute';
import type { ICampaignMember } from './campaign';
import { getEffects, getWork, getWorks, Strength, type Town, type Works } from './effects';
import type { Player } from './realm';
import { getFareEffects, getWorkers } from './strength';
import type { Rulebook } from './tables';

/** Development a minute, people and materials an hour, the others as they are. Materials go by their ids. */
export type Gain = Readonly<Record<'development' | 'people' | 'room' | 'happiness' | 'workers', number>> & {
  readonly material: Readonly<Record<string, number>>;
};

type Settler = Pick<Player, 'book' | 'collectionProgress' | 'faction'>;
const MINUTE = 60;
const HOUR = 3600;

/** What the town would gain if the card stood on the cell: by its own yield there, and by what it does for others. */
export function getGain(
  campaign: Town,
  member: ICampaignMember,
  player: Settler,
  card: Works['card'],
  cellId: string,
  book: Rulebook,
): Gain {
  const { tables } = book;
  const works = getWorks(campaign, member.shortId, tables);
  const before = measure(works);
  const after = measure([...works, ...getWork(card, cellId, tables)]);
  const more = (key: Exclude<keyof Gain, 'material'>) => thousandths(after[key] - before[key]);
  const material = Object.entries(after.material).map(([id, amount]): [string, number] => [
    id,
    thousandths(amount - (before.material[id] ?? 0)),
  ]);
  return {
    development: more('development'),
    people: more('people'),
    room: more('room'),
    happiness: more('happiness'),
    workers: more('workers'),
    material: Object.fromEntries(material.filter(([, amount]) => amount)),
  };

  function measure(town: Works[]): Gain {
    const effects = getEffects(campaign, member, player, town, tables);
    const people = new Strength(effects);
    const strength = new Strength([...effects, ...getFareEffects(member, people, tables)]);
    const share = member.stageEarningRate ?? 1;
    const earned = town.flatMap(({ rows, card: { level }, target }) =>
      rows
        .filter((row) => row.IntervalTime)
        .map((row) => {
          const { value, interval } = strength.rate(row, level, target);
          return { row, rate: value / interval };
        }),
    );
    const sum = (type: AttributeType, time: number) =>
      earned.reduce((total, { row, rate }) => (row.Type === type ? total + rate * time : total), 0);
    const material: Record<string, number> = {};
    for (const { row, rate } of earned) {
      const id = row.Type === AttributeType.MATERIAL_RATE && row.ParameterA?.[0];
      if (id) material[id] = (material[id] ?? 0) + rate * share * HOUR;
    }
    return {
      development: sum(AttributeType.DEVELOPMENT_RATE, share * MINUTE),
      people: sum(AttributeType.POPULATION_RATE, HOUR),
      room: people.total(AttributeType.POPULATION_LIMIT),
      happiness: people.total(AttributeType.HAPPINESS),
      workers: getWorkers(town, people, tables),
      material,
    };
  }
}
