import { resolve } from 'node:path';
import type { Edition } from '../content/tables/read';
import { getGridPosition, parseMapCellId } from '../rules/hex';
import { claimLand, finishBuild, finishClaim, liftFog, startBuild } from '../rules/site';
import { addCard, grant } from '../server/grant';
import { inCampaign } from '../server/in-campaign';
import { play } from '../server/play';

const PLOTS = 24;
const FREE_PLOTS = 3;

/** A server in memory with a player who has something to show: a village, many cards, a full purse. */
export async function town(edition: Edition, language = 'en', app = resolve('build')) {
  const deviceId = 'photographer-1';
  const game = play({ edition, app });
  game.time = Date.now();
  const player = await game.veteran(deviceId);
  await player.change((state) => {
    const { member, campaign, own, tables, id } = state;
    member.language = language;
    member.userName = 'Robin';
    grant(state, [
      { type: '1', id: '1', value: 1250 },
      { type: '1', id: '4', value: 480 },
      { type: '1', id: '6', value: 5200 },
      ...['1001', '1002', '1003', '1004', '1005'].map((material) => ({ type: '4', id: material, value: 120 })),
    ]);
    own.development.gained += 5e7;
    own.population.gained += 900;
    const houses = [...tables.House.keys()].filter((_, i) => i % 6 === 0).slice(0, 48);
    const cards = houses.map((house) => addCard(state, house));
    const camp = placeOf(own.camp.cellId, campaign.mapRadius);
    const wild = Object.values(campaign.map)
      .filter(({ cell, ownerId }) => !ownerId && /^[567]/.test(cell))
      .map(({ id: cellId }) => ({ cellId, place: placeOf(cellId, campaign.mapRadius) }))
      .sort((a, b) => distance(a.place, camp) - distance(b.place, camp))
      .slice(0, PLOTS);
    inCampaign(state, (realm) => {
      wild.forEach(({ cellId }, i) => {
        liftFog(realm, cellId);
        claimLand(realm, id, cellId);
        finishClaim(realm, cellId);
        const card = cards[(i * 7) % cards.length];
        if (i >= PLOTS - FREE_PLOTS || !card) return;
        startBuild(realm, id, card, cellId);
        finishBuild(realm, cellId);
      });
    });
    own.development.gained += 2e7;
  });
  return { game, player, deviceId, address: await game.listen() };
}

function placeOf(cellId: string, radius: number) {
  const [row, column] = parseMapCellId(cellId);
  return getGridPosition(row, column, radius);
}

const distance = (a: { x: number; y: number }, b: { x: number; y: number }) => Math.hypot(a.x - b.x, a.y - b.y);
