import { expect, it } from 'vitest';
import { type Player, play } from './testing/play';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

it('forgets who has only looked in, and nobody else', async () => {
  const game = play();
  const [idle, looker, builder, returner] = await Promise.all(
    ['idle', 'looker', 'builder', 'returner'].map((device) => game.join(device)),
  );
  game.time += 23 * HOUR;
  const all = () => structuredClone([looker?.member, looker?.own.development, looker?.own.population]);
  const first = all();
  await looker?.post('/campaign/refresh');
  await looker?.login('looker');
  expect(all()).toEqual(first); // time alone brings nothing that he could lose
  const [card] = Object.keys(builder?.member.building ?? {});
  await builder?.post('/campaignBuilding/construct', { cellId: '2-2', buildingId: card, flip: false });
  game.time += 2 * HOUR;
  await returner?.login('returner');
  game.time += 30 * DAY;
  for (let n = 0; n < 40; n++) await game.join();

  const isKnown = async (player: Player | undefined, device: string) =>
    (await game.join(device)).member.shortId === player?.member.shortId;
  expect(await isKnown(idle, 'idle')).toBe(false);
  expect(await isKnown(looker, 'looker')).toBe(false);
  expect(await isKnown(builder, 'builder')).toBe(true);
  expect(await isKnown(returner, 'returner')).toBe(true);
  await idle?.login('idle'); // by the token of the first time
  expect(idle?.member.tutorialQuest.questId).toBe('101');
});

it('keeps the way only for the last devices of somebody, and none to who is forgotten', async () => {
  const game = play();
  const anna = await game.join('phone 0');
  const countLinks = () =>
    game.store.run((rows) => rows.follow('', '~', 999).filter((id) => id === anna.member.shortId).length);
  for (let n = 1; n < 40; n++) await anna.login(`phone ${n}`);
  expect((await game.join('phone 39')).member.shortId).toBe(anna.member.shortId);
  expect(await countLinks()).toBeLessThan(40);
  game.time += HOUR;
  await anna.post('/account/delete');
  game.time += 31 * DAY;
  for (let n = 0; n < 40; n++) await game.join();
  expect(await countLinks()).toBe(0);
});
