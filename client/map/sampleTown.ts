/** A campaign that lives in the page alone: what a server would do with it happens here. */
import { readTables } from '../../content/tables/read';
import type { IBuilding, ICampaign, ICampaignMapCell } from '../../rules/campaign';
import { CellCategory, getCellCategory } from '../../rules/cell';
import { getConfig } from '../../rules/config';
import { createCampaign, joinCampaign } from '../../rules/create';
import { getCellDistance } from '../../rules/hex';
import { seededRandom, shuffle } from '../../rules/random';
import type { Player, Realm } from '../../rules/realm';
import { CampaignSettingType, MODE_COOP_ID, MODE_SINGLE_ID } from '../../rules/setting';
import { settle } from '../../rules/settle';
import { finishBuild, finishClaim, removeBuilding, startBuild, startClaim } from '../../rules/site';
import { GameContext } from '../core/GameContext';
import { MemberModel } from '../core/MemberModel';
import { UserContext } from '../core/UserContext';

interface TownPlan {
  /** 3, 4, or 6 to 10. */
  radius: number;
  /** Cleared and built on before the page opens. */
  lands: number;
  /**
   * Up to 5 they count one by one, beyond that fivefold; see `people` in the constructor.
   */
  villagers: number;
  /**
   * At least 1. More than one makes it a cooperative campaign.
   */
  members: number;
  /** Campaigns left behind: 0 is the guided one, from 2 on there are seasons and nights. */
  clears: number;
  /** Kind of map: 502 meadow, 504 sand, 506 snow, 501 all. */
  area: string;
  /** The same number makes the same town. */
  seed: number;
  /** Clouds over all that is not known yet. */
  hasFog: boolean;
}

const usual: TownPlan = {
  radius: 6,
  lands: 20,
  villagers: 30,
  members: 1,
  clears: 3,
  area: '502',
  seed: 1,
  hasFog: true,
};
const HOUR = 3_600_000;
/**
 * Map size by radius, for radius 6 and up. A radius that is not listed falls back to '301' in the
 * constructor.
 */
const SIZES: Readonly<Record<number, string>> = { 6: '301', 7: '302', 8: '401', 9: '402', 10: '403' };
/**
 * The queue is widened because the constructor starts its buildings one after another and finishes
 * them together at the end.
 */
const config = { ...getConfig('game').campaign, buildQueueLimit: 100 };

/**
 * Runs the campaign's rules on a realm of its own. The public actions change the realm through
 * those rules and then call `tell`, which passes the changed cells to the app's model. The model
 * gets copies, so the realm stays the one true state.
 */
export class SampleTown {
  readonly realm: Realm;
  readonly self: string;
  /**
   * One generator for the cards and the settling. The order of draws is part of the result: one
   * draw more or less in between changes the town of every seed.
   */
  private readonly random;
  /** Each cell as it was last told. */
  private readonly told = new Map<string, string>();

  constructor(wishes: Partial<TownPlan> = {}) {
    const plan = { ...usual, ...wishes };
    this.random = seededRandom(`town ${plan.seed}`);
    const book = { tables: readTables(), edition: 'game' as const, config };
    const players = Array.from({ length: plan.members }, (_, i) => this.createPlayer(i, plan));
    const [first] = players;
    if (!first) throw new Error('a town has somebody');
    this.self = first.shortId;
    // The town begins ten hours ago, so that the time up to the present can be settled below.
    const now = Date.now() - 10 * HOUR;
    const { clears, radius, area } = plan;
    const size = SIZES[radius] ?? '301';
    // With no campaigns left behind there are no settings at all. Otherwise a radius below 5 goes
    // in as a number, a larger one as its size id, for single and cooperative play alike.
    const setting = clears
      ? {
          [CampaignSettingType.MODE]: plan.members > 1 ? MODE_COOP_ID : MODE_SINGLE_ID,
          [CampaignSettingType.MAP_AREA]: area,
          ...(radius < 5
            ? { [CampaignSettingType.MAP_SIZE]: radius }
            : { [CampaignSettingType.MAP_SIZE_SINGLE]: size, [CampaignSettingType.MAP_SIZE_COOP]: size }),
        }
      : undefined;
    const stageId = plan.members > 1 ? '20101' : '10101';
    const campaign = createCampaign({ id: `town${plan.seed}`, shortId: 'TOWN', stageId, setting, now }, first, book);
    this.realm = {
      campaign,
      players: Object.fromEntries(players.map((one) => [one.shortId, one])),
      book,
      now,
      deeds: [],
    };
    // The first player came in with `createCampaign`; the others can join once the realm exists.
    for (const { shortId } of players.slice(1)) joinCampaign(this.realm, shortId);
    // The players take turns, and each gets up to `lands` cells: 20 lands with 2 members are up to
    // 40.
    for (let i = 0; i < plan.lands; i++) for (const { shortId } of players) this.settleNext(shortId);
    this.finishAll();
    // Lifted after the settling, since `settleNext` passes over cells in fog: done earlier, it
    // would open more land to choose from.
    if (!plan.hasFog) for (const cell of Object.values(campaign.map)) cell.fog = false;
    // The clock jumps to the present before `settle`, which then works through the ten hours.
    this.realm.now = Date.now();
    settle(this.realm);
    // 30 villagers give 5 + 25 * 5 = 130 people; 4 give just 4.
    const people = plan.villagers > 5 ? 5 + (plan.villagers - 5) * 5 : plan.villagers;
    const member = campaign.member[this.self];
    if (member) Object.assign(member, { population: { gained: people, lost: 0 }, populationLimit: people });
    // The state at the start counts as told, because `moveIn` hands over the whole record. The
    // first `tell` then sends just what differs from it.
    for (const cell of Object.values(campaign.map)) this.told.set(cell.id, JSON.stringify(cell));
  }

  get record(): ICampaign {
    // A deep copy, so that whoever takes the record cannot change the realm through it.
    return structuredClone(this.realm.campaign);
  }

  /** The app's player lives here from now on. Tables and the campaign's model must be there. */
  moveIn() {
    const looks = { skin: { A: true, B: true, C: true }, suit: { 1001: { enable: true }, 1002: { enable: true } } };
    const guide = { questId: '', state: 3, statistics: [] };
    const member = new MemberModel({ ...this.realm.players[this.self], npcSkin: looks, tutorialQuest: guide });
    Object.assign(GameContext, { serverConfig: { campaign: this.realm.book.config } });
    // Made from the prototype without running the constructor, so `member` is the one field set
    // here.
    UserContext.current = Object.assign(Object.create(UserContext.prototype), { member });
    UserContext.current?.resetCampaign(this.record);
  }

  claim(cellId: string, seconds: number) {
    startClaim(this.realm, this.self, cellId, seconds);
    this.tell();
  }
  finishClaim(cellId: string) {
    finishClaim(this.realm, cellId);
    this.tell();
  }
  /** The next free card. */
  build(cellId: string, seconds: number, shortId = this.self) {
    // Fetched before the start and read after it: the end time is looked up on this same object.
    const cell = this.realm.campaign.map[cellId];
    // Without a free card the id is empty.
    startBuild(this.realm, shortId, this.nextCard(shortId)?.id ?? '', cellId);
    // Replaces the regular end with the wished one: 5 seconds become 5000 ms from the realm's
    // clock. A building that got no end time keeps none.
    if (cell?.buildEndTime) cell.buildEndTime = this.realm.now + seconds * 1000;
    // With 0 seconds it is finished before the map hears of it, so the map is told once.
    if (!seconds) finishBuild(this.realm, cellId);
    this.tell();
  }
  finishBuild(cellId: string) {
    finishBuild(this.realm, cellId);
    this.tell();
  }
  remove(cellId: string) {
    removeBuilding(this.realm, cellId);
    this.tell();
  }

  /** Time goes on; what is due comes to pass. */
  tick() {
    this.realm.now = Date.now();
    settle(this.realm);
    this.tell();
  }

  /** Sends the changed cells to the map, as an answer would. */
  private tell() {
    // The filter also marks what it lets through as told, so it may run just once for each
    // message.
    const changed = Object.values(this.realm.campaign.map).filter((cell) => this.isNews(cell));
    if (!changed.length) return;
    const { _id, member } = this.realm.campaign;
    const map = Object.fromEntries(changed.map((cell) => [cell.id, cell]));
    // The members go along with the cells. The copy keeps the model and the realm from sharing
    // objects.
    GameContext.getCampaign()?.updateModel(structuredClone({ _id, member, map }));
  }
  private isNews(cell: ICampaignMapCell) {
    // Compares the whole cell as text, so a change in any field that JSON keeps counts as news.
    const text = JSON.stringify(cell);
    if (this.told.get(cell.id) === text) return false;
    this.told.set(cell.id, text);
    return true;
  }

  private createPlayer(i: number, { clears }: TownPlan): Player {
    // Without campaigns left behind, only houses of quality '1' are dealt.
    const houses = [...readTables().House.values()].filter(({ Quality }) => clears || Quality === '1');
    // One card for each house, in shuffled order. The player's number is in the id, so cards of
    // two players never share one: `c0x3` and `c1x3`.
    const cards = shuffle(houses, this.random).map(
      ({ HouseID }, n): IBuilding => ({
        id: `c${i}x${n}`,
        configId: HouseID,
        star: this.random() < 0.3 ? 5 : 1,
        level: 10,
        locked: false,
        flip: false,
        attributes: [],
      }),
    );
    return {
      shortId: `p${i}`,
      userName: ['Wren', 'Alder', 'Maple'][i] ?? 'Fern',
      current: { avatar: {}, mainBgm: '1001', whiteNoise: '2001' },
      currency: { '3': { gained: 60, lost: 0 } },
      building: Object.fromEntries(cards.map((card) => [card.id, card])),
      book: { '1': {}, '2': {}, '3': {} },
      collectionProgress: {},
      faction: {},
      campaignClearTimes: clears,
      autoStrategy: { claim: { type: '1' }, build: { type: '1', data: ['1', '3'] } },
    };
  }

  private nextCard(shortId: string) {
    // Looks at the buildings of the whole map, not just this player's. A removed building frees
    // its card again, and when all are in use the result is undefined.
    const used = new Set(Object.values(this.realm.campaign.map).map(({ building }) => building?.id));
    return Object.values(this.realm.players[shortId]?.building ?? {}).find(({ id }) => !used.has(id));
  }

  /** The free land nearest to the camp, with a building on most of it. */
  private settleNext(shortId: string) {
    const { campaign, book } = this.realm;
    const camp = campaign.member[shortId]?.camp.cellId ?? '';
    const distance = ({ id }: ICampaignMapCell) => getCellDistance(id, camp, campaign.mapRadius);
    const free = Object.values(campaign.map).filter(
      (cell) => !cell.fog && !cell.ownerId && getCellCategory(cell, book.tables) === CellCategory.Resource,
    );
    // `filter` made a new array, so sorting leaves the map as it is. Lands equally far away keep
    // their order on the map, which keeps the choice repeatable.
    const [land] = free.sort((a, b) => distance(a) - distance(b));
    // When no free land is left the turn passes without effect, so a plan may ask for more lands
    // than there are.
    if (!land) return;
    // 0 seconds, since the building below goes up on this land right away.
    startClaim(this.realm, shortId, land.id, 0);
    const card = this.nextCard(shortId);
    // The draw is made just when there is a card; about 15 of 100 lands stay without a building.
    if (card && this.random() < 0.85) startBuild(this.realm, shortId, card.id, land.id);
  }

  private finishAll() {
    for (const { id, building, buildEndTime, preBuildTimestamp } of Object.values(this.realm.campaign.map)) {
      // Covers buildings under way and those still waiting for their turn.
      if (building && (buildEndTime || preBuildTimestamp)) finishBuild(this.realm, id);
    }
  }
}
