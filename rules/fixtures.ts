/** Players and towns for tests and measurements. */
import { readTables } from '../content/tables/read';
import type { IBuilding } from './campaign';
import { getConfig } from './config';
import { createCampaign, joinCampaign } from './create';
import { seededRandom, shuffle } from './random';
import type { Player, Realm } from './realm';
import { refreshAll, startBuild, startClaim } from './site';
import type { Edition, Rulebook } from './tables';

export const START = Date.UTC(2027, 0, 1);
export const DAY = 86_400_000;

const config = getConfig('game').campaign;

export const getBook = (edition: Edition = 'game'): Rulebook => ({ tables: readTables(edition), edition, config });

export const getPlayer = (shortId: string, more: Partial<Player> = {}): Player => ({
  shortId,
  userName: shortId,
  current: { avatar: {}, mainBgm: '1001', whiteNoise: '2001' },
  currency: {},
  building: {},
  book: { '1': {}, '2': {}, '3': {} },
  collectionProgress: {},
  faction: {},
  campaignClearTimes: 0,
  autoStrategy: { claim: { type: '1' }, build: { type: '1', data: ['1', '3'] } },
  ...more,
});

export const getCard = (id: string, configId = '100001', more: Partial<IBuilding> = {}): IBuilding => ({
  id,
  configId,
  star: 0,
  level: 1,
  locked: false,
  flip: false,
  attributes: [],
  ...more,
});

/** A campaign whose members have each claimed and built on so many lands. */
export function getTown(members: number, lands: number, edition: Edition = 'game', seed = 'town'): Realm {
  const book = getBook(edition);
  const houses = [...book.tables.House.values()].map((house) => house.HouseID);
  const random = seededRandom(seed);
  const players = Array.from({ length: members }, (_, i) => {
    const cards = shuffle(houses, random).slice(0, lands + 5);
    const building = cards.map((configId, n) => getCard(`c${i}x${n}`, configId, { level: 15, star: 1 }));
    const currency = { '3': { gained: 100, lost: 0 } };
    return getPlayer(`p${i}`, {
      campaignClearTimes: 6,
      currency,
      building: Object.fromEntries(building.map((card) => [card.id, card])),
    });
  });
  const [first] = players;
  if (!first) throw new Error('a campaign has a member');
  const mode: Record<string, string> = members > 1 ? { '1': '102', '4': '402' } : { '1': '101', '3': '302' };
  const setting = { ...mode, '2': '201', '5': '501' };
  const stageId = members > 1 ? '20101' : '10105';
  const campaign = createCampaign({ id: `${seed}1`, shortId: `${seed}1`, stageId, setting, now: START }, first, book);
  const realm: Realm = {
    campaign,
    players: Object.fromEntries(players.map((player) => [player.shortId, player])),
    book: { ...book, config: { ...config, buildQueueLimit: 1000 } },
    now: START,
    deeds: [],
  };
  for (const { shortId } of players.slice(1)) joinCampaign(realm, shortId);
  for (let round = 0; round < lands; round += 1) {
    for (const { shortId, building } of players) settleNext(realm, shortId, Object.keys(building)[round] ?? '');
  }
  realm.now = START + DAY; // all buildings are done
  for (const cell of Object.values(campaign.map)) {
    delete cell.buildCheckTime;
    delete cell.buildEndTime;
  }
  for (const member of Object.values(campaign.member)) member.buildQueue = [];
  refreshAll(realm);
  return { ...realm, book, deeds: [] };
}

function settleNext(realm: Realm, shortId: string, cardId: string) {
  const { campaign, book } = realm;
  const land = Object.values(campaign.map).find(
    (cell) => !cell.fog && !cell.ownerId && ['5', '6', '7'].includes(book.tables.Cell.get(cell.cell)?.Type ?? ''),
  );
  if (!land) return;
  startClaim(realm, shortId, land.id, 0);
  startBuild(realm, shortId, cardId, land.id);
}
