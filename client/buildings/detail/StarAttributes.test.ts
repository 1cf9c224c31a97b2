import { beforeEach, expect, it } from 'vitest';
import { readTables } from '../../../content/tables/read';
import { BuildingModel } from '../../campaign/BuildingModel';
import { loadTables } from '../../testing/tables';
import { StarAttributes } from './StarAttributes';

/** Its six effects need 0 to 5 stars and levels 5, 15, 25, 30, 35 and 45. */
const house = [...readTables().House.values()].find((row) => row.StarAttributeID?.length === 6)?.HouseID ?? '';
const card = (id: string | undefined, star: number, level: number) =>
  new BuildingModel({ id, configId: house, star, level });

let stars: StarAttributes;
beforeEach(() => {
  loadTables();
  stars = new StarAttributes();
});
const state = () =>
  stars.rows.map(({ locked, active, animation }) => (animation ? 'flies' : active ? 'on' : locked ? 'locked' : 'off'));

it('what levels and stars switch on flies in, one after the other', () => {
  const building = card('1', 2, 4);
  stars.update(building);
  expect(state()).toEqual(['off', 'off', 'off', 'locked', 'locked', 'locked']);
  building.updateModel({ level: 30 });
  stars.update(building);
  expect(state()).toEqual(['flies', 'flies', 'flies', 'locked', 'locked', 'locked']);
  const order = [stars.next(), stars.next(), stars.next()];
  expect(order).toEqual(stars.rows.slice(0, 3));
  expect(stars.next()).toBeUndefined();

  if (order[0]) stars.complete(order[0]);
  building.updateModel({ star: 3 });
  stars.update(building); // the page was left and came back: what flew has arrived
  expect(state()).toEqual(['on', 'on', 'on', 'flies', 'locked', 'locked']);
});

it('another card begins anew', () => {
  const first = card('1', 5, 4);
  stars.update(first);
  first.updateModel({ level: 50 });
  stars.update(first);
  stars.update(card('2', 0, 10));
  expect(state()).toEqual(['on', 'locked', 'locked', 'locked', 'locked', 'locked']);
  expect(stars.next()).toBeUndefined();
});

it('in the catalogue nothing is locked', () => {
  stars.update(card(undefined, 0, 1), true);
  expect(new Set(state())).toEqual(new Set(['off']));
});
