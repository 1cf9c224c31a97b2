/** The collection book: what it counts, and the steps at which a growing collection helps the player's towns. */
import type { IBook } from './member';
import type { Tables } from './tables';

export enum CollectionProgressConditionType {
  STONE_BUILDING_COUNT = '1',
  BRONZE_BUILDING_COUNT = '2',
  IRON_BUILDING_COUNT = '3',
  WONDER_COUNT = '4',
  CELEBRITY_LEADER_COUNT = '5',
  CELEBRITY_SAGE_COUNT = '6',
  CELEBRITY_CRAFTSMAN_COUNT = '7',
  CELEBRITY_PIONEER_COUNT = '8',
}

/** Cards are counted by their age ("1" to "3"), celebrities by their type ("1" to "4"). */
const counterOfType = (type: string) => String(Number(CollectionProgressConditionType.WONDER_COUNT) + Number(type));

export function countBook(
  book: Readonly<Record<keyof IBook, object>>,
  { House, GreatPerson }: Pick<Tables, 'House' | 'GreatPerson'>,
) {
  const counts = new Map<string, number>([
    [CollectionProgressConditionType.WONDER_COUNT, Object.keys(book['1']).length],
  ]);
  const count = (counter: string) => counts.set(counter, (counts.get(counter) ?? 0) + 1);
  for (const id of Object.keys(book['3'])) {
    const age = House.get(id)?.Age;
    if (age && age <= CollectionProgressConditionType.IRON_BUILDING_COUNT) count(age);
  }
  for (const id of Object.keys(book['2'])) {
    const type = GreatPerson.get(id)?.Type;
    if (type) count(counterOfType(type));
  }
  return counts;
}

interface Step {
  CollectionProgressID: string;
  /** The last step of a chain names itself. */
  RearCollectionProgressID: string;
}

/** All steps of a chain, from its head on. */
export function getCollectionSteps<Row extends Step>(headId: string, table: { get(id: string): Row | undefined }) {
  const steps: Row[] = [];
  for (let row = table.get(headId); row && !steps.includes(row); row = table.get(row.RearCollectionProgressID)) {
    steps.push(row);
  }
  return steps;
}
