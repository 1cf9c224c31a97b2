/**
 * A player who builds his town through the real requests of a game server in memory: does what the quest asks, and
 * otherwise whatever can be paid for. What he does beside it stands in `errands`.
 */
import { getQuantityValue } from '../../rules/amount';
import type { IBuilding, ICampaign, ICampaignMapCell } from '../../rules/campaign';
import { getMaxLevel, getStarUpRequirement, getUpgradePrice, UpgradeCondition } from '../../rules/card';
import { CellCategory, getCellCategory, isBuilt } from '../../rules/cell';
import { parseItemModels } from '../../rules/items';
import { getReclaimPrice } from '../../rules/land';
import { TutorialQuestState } from '../../rules/member';
import { isQuestGroupClear } from '../../rules/quest';
import { TutorialQuestCondition as Counts } from '../../rules/tutorial';
import type { Play, Player } from '../../server/play';
import { readTables } from '../tables/read';
import { type Errand, owns, runErrands } from './errands';

const DAY = 24 * 3_600_000;
/** Seconds that people take, with reading and looking around. */
const PACE = { quest: 13, build: 23, land: 18, draw: 28, level: 13, star: 13, collect: 10, wait: 5 };
type Deed = keyof typeof PACE;
const VISIT_DEEDS = 400;

const DRAW_PRICE = 50;
/** What share of the town each type of building should have. */
const MIX: Readonly<Record<string, number>> = { 1: 0.3, 2: 0.15, 3: 0.1, 4: 0.3, 5: 0.15 };
const GEM = '1';
const CULTURE = '3';
const GATHERING = '2';

/** The deeds that a day is told by. */
const TOLD = {
  '/campaignLand/claim': 'lands',
  '/campaignBuilding/construct': 'built',
  '/campaignBuilding/level': 'levels',
  '/campaignBuilding/star': 'stars',
  '/cardPack/drawOnce': 'draws',
  '/cardPack/drawSeries': 'ten-draws',
  '/tutorialQuest/claim': 'quests',
  '/campaignCamp/completeNpcQuest': 'requests',
  '/campaignEvent/claim': 'events',
  '/campaignRemains/claim': 'ruins',
  '/campaignTrade/completeExplore': 'journeys',
  '/campaignTrade/sell': 'sold',
  '/campaignTrade/buy': 'bought',
  '/campaignWonder/donate': 'gifts to the wonder',
};

const tables = readTables('game');
const count = (list: Map<string, number>, key: string) => list.set(key, 1 + (list.get(key) ?? 0));

export class Resident implements Errand {
  private readonly start: number;
  private arrivedAt: number;
  readonly refusals = new Map<string, number>();
  /** What was done since the last summary, by path. */
  private deeds = new Map<string, number>();

  constructor(
    private readonly game: Play,
    readonly player: Player,
    private readonly tell = (_line: string) => {},
  ) {
    this.start = game.time;
    this.arrivedAt = game.time;
  }

  /** Until nothing can be done any more, or time is up. */
  async visit(end = Number.POSITIVE_INFINITY) {
    await this.ask('/campaign/refresh');
    await this.takePresents();
    await runErrands(this);
    for (let deeds = 0; deeds < VISIT_DEEDS && this.game.time < end; deeds++) {
      const deed = await this.act();
      if (deed === 'wait' && end === Number.POSITIVE_INFINITY) break;
      this.game.time += PACE[deed] * 1000;
    }
    if (await this.ask('/campaignCamp/level', {}, true)) this.note(`town hall ${this.own.camp.level}`);
    await this.moveOn();
  }

  get now() {
    return this.game.time;
  }
  readonly note = (words: string) => {
    const days = (this.now - this.start) / DAY;
    this.tell(`${days.toFixed(2).padStart(6)}  ${words}`);
  };
  summary() {
    const { landProgress, development, population, camp } = this.own;
    const { questId } = this.player.member.tutorialQuest;
    const cards = Object.keys(this.player.member.building).length;
    const people = Math.floor(getQuantityValue(population));
    const gained = development.gained.toExponential(1);
    const done = Object.entries(TOLD).flatMap(([url, word]) => {
      const times = this.deeds.get(url);
      return times ? `${times} ${word}` : [];
    });
    this.deeds = new Map();
    return `${landProgress} lands, ${gained} gained, ${people} people, hall ${camp.level}, ${cards} cards, ${this.gems} gems, quest ${questId}: ${done.join(', ')}`;
  }

  private async act(): Promise<Deed> {
    const { questId, state } = this.player.member.tutorialQuest;
    if (state === TutorialQuestState.ACHIEVED && (await this.ask('/tutorialQuest/claim'))) return 'quest';
    const asked = state === TutorialQuestState.CLAIMED ? '' : tables.TutorialQuest.get(questId)?.ObjectiveType;
    if (await this.collect()) return 'collect';
    const wanted: Partial<Record<string, () => Promise<Deed | false>>> = {
      [Counts.DRAW_TIMES]: () => this.draw(),
      [Counts.BUILDING_LEVEL]: () => this.level(Number.POSITIVE_INFINITY),
      [Counts.BUILDING_LEVEL_UPS]: () => this.level(Number.POSITIVE_INFINITY),
      [Counts.TIME_JUMPS]: async () => (await this.ask('/campaign/timeJump', {}, true)) && 'quest',
      [Counts.BUILDING_RESIDENTIAL_BUILT]: () => this.build('1'),
      [Counts.STARTER_PACK_DRAWS]: () => this.draw(),
      [Counts.SERIES_DRAW_TIMES]: () => this.drawTen(),
      [Counts.BUILDING_DESTROY]: () => this.takeOff(),
    };
    const done = await wanted[asked ?? '']?.();
    if (done) return done;
    const isSaving = asked === Counts.SERIES_DRAW_TIMES;
    const usual = (await this.build()) || (await this.claim()) || (!isSaving && (await this.draw()));
    if (usual) return usual;
    // Land comes first: levels may take half of what the next one costs.
    const most = this.lands.some(isWild) ? this.landPrice / 2 : Number.POSITIVE_INFINITY;
    return (await this.level(most)) || (await this.star()) || 'wait';
  }

  private get own() {
    return this.player.own;
  }
  private get gems() {
    return getQuantityValue(this.player.member.currency[GEM]);
  }
  private get money() {
    return Math.floor(getQuantityValue(this.own.development));
  }
  private get landPrice() {
    return getReclaimPrice(this.own, this.player.member.campaignClearTimes, tables);
  }
  private get lands() {
    return Object.values(this.player.campaign.map).filter(({ fog }) => !fog);
  }
  private get cards() {
    return Object.values(this.player.member.building);
  }

  readonly ask = async (url: string, body: object = {}, isTrial = false): Promise<boolean> => {
    const { isSuccess, errorCode } = await this.player.post(url, body);
    if (isSuccess) count(this.deeds, url);
    else if (!isTrial) count(this.refusals, `${url} ${errorCode}`);
    return isSuccess;
  };

  private async takePresents() {
    if (await this.ask('/campaign/claimAllQuestRewards', {}, true)) {
      this.note(
        `goal ${Object.keys(this.own.questReward).length} of ${Object.keys(this.player.campaign.quest).length}`,
      );
    }
    const culture = getQuantityValue(this.player.member.currency[CULTURE]);
    for (const { MilestoneID: milestoneId, UnlockCondition } of tables.Milestone.values()) {
      if (UnlockCondition > culture || this.player.member.milestone[milestoneId]) continue;
      if (await this.ask('/milestone/claim', { milestoneId })) this.note(`milestone ${milestoneId}`);
    }
    if (this.own.event) await this.welcomeVisitors();
    if (this.own.npcQuest?.refresh) await this.helpVillagers();
  }
  private async welcomeVisitors() {
    await this.ask('/campaignEvent/get');
    for (const { id: eventId } of this.own.event?.events ?? []) {
      await this.ask('/campaignEvent/claim', { eventId, option: 0, ad: tables.Event.get(eventId)?.Type === '2' });
    }
  }
  private async helpVillagers() {
    await this.ask('/campaignCamp/getNpcQuest');
    for (const [index, { claimed }] of Object.entries(this.own.npcQuest?.quest ?? {})) {
      if (!claimed) await this.ask('/campaignCamp/completeNpcQuest', { index: Number(index) }, true);
    }
  }

  private async collect() {
    const full = this.lands.filter(
      ({ ownerId, cacheDevelopment, cachePopulation }) => ownerId && (cacheDevelopment || cachePopulation),
    );
    if (!this.player.campaign.manualCollect || !full.length) return false;
    for (const { id: cellId } of full) await this.ask('/campaignLand/collect', { cellId });
    return true;
  }

  private async claim(): Promise<Deed | false> {
    const land = this.lands.find(isWild);
    if (!land || this.money < this.landPrice) return false;
    return (await this.ask('/campaignLand/claim', { cellId: land.id }, true)) && 'land';
  }

  private async build(type?: string): Promise<Deed | false> {
    const plot = this.player.getFreePlot(tables);
    const built = this.cards.filter(({ cellId }) => cellId).map(typeOf);
    const lack = (one: string) => (MIX[one] ?? 0) * (built.length + 1) - built.filter((kind) => kind === one).length;
    const gathered = new Set(this.cards.filter(({ cellId }) => cellId).map(rawOf));
    const worth = (card: IBuilding) =>
      2 * lack(typeOf(card)) + 0.3 * qualityOf(card) + 0.05 * card.level + (gathered.has(rawOf(card)) ? 0 : 2);
    const free = this.cards.filter((card) => !card.cellId && (!type || typeOf(card) === type));
    const [card] = free.sort((a, b) => worth(b) - worth(a));
    if (!plot || !card) return false;
    const body = { cellId: plot.id, buildingId: card.id, flip: false };
    return (await this.ask('/campaignBuilding/construct', body, true)) && 'build';
  }

  /** What was given is opened first. A full bag is made larger. */
  private async draw(): Promise<Deed | false> {
    const { cardPack, buildingBagLimit } = this.player.member;
    if (this.own.landProgress < 3) return false;
    if (this.cards.length >= buildingBagLimit && !(await this.makeRoom())) return false;
    const given = Object.entries(cardPack).find(([, { leftDrawCount = 0 }]) => leftDrawCount > 0);
    if (!given && this.gems < DRAW_PRICE) return false;
    const festival = Object.entries(cardPack).find(([, { expiredAt = 0 }]) => expiredAt > this.now);
    return (await this.ask('/cardPack/drawOnce', { id: (given ?? festival)?.[0] ?? '10001' }, true)) && 'draw';
  }

  /** Later campaigns allow to let go of cards that nobody will ever build. */
  private async makeRoom() {
    if (await this.ask('/campaignBuilding/upgradeBag', {}, true)) return true;
    const free = this.cards.filter(({ cellId }) => !cellId);
    const uuids = free
      .sort((a, b) => worthOf(a) - worthOf(b))
      .slice(0, 5)
      .map(({ id }) => id);
    return uuids.length > 0 && this.ask('/campaignBuilding/dismantle', { uuids, advanced: false }, true);
  }

  /** The building that earns least. */
  private async takeOff(): Promise<Deed | false> {
    const { map } = this.player.campaign;
    const standing = this.cards.filter(({ cellId = '' }) => map[cellId] && isBuilt(map[cellId]));
    const [card] = standing.sort((a, b) => earningOf(a) * a.level - earningOf(b) * b.level);
    return (await this.ask('/campaignBuilding/destroy', { cellId: card?.cellId }, true)) && 'build';
  }

  private async drawTen(): Promise<Deed | false> {
    const hasRoom = () => this.cards.length + 10 <= this.player.member.buildingBagLimit;
    while (!hasRoom() && (await this.ask('/campaignBuilding/upgradeBag', {}, true)));
    return (await this.ask('/cardPack/drawSeries', { id: '10001' }, true)) && 'draw';
  }

  /** The building that earns most for its price. */
  private async level(most: number): Promise<Deed | false> {
    const { map } = this.player.campaign;
    const price = ({ configId, level }: IBuilding) => getUpgradePrice(configId, level, 1, this.own, tables);
    const [card] = this.cards
      .filter(({ cellId, level, star }) => {
        const cell = cellId && map[cellId];
        return cell && isBuilt(cell) && level < getMaxLevel(star, this.own, tables);
      })
      .sort((a, b) => price(a) / earningOf(a) - price(b) / earningOf(b));
    if (!card || price(card) > Math.min(most, this.money)) return false;
    const body = { buildingId: card.id, cellId: card.cellId, upLevel: 1 };
    return (await this.ask('/campaignBuilding/level', body)) && 'level';
  }

  /** For the card that earns most of those at their limit whose next star can be paid. */
  private async star(): Promise<Deed | false> {
    const { own } = this.player;
    const ready = this.cards.filter((card) => {
      const row =
        card.cellId && card.level >= getMaxLevel(card.star, own, tables) && getStarUpRequirement(card, tables);
      if (!row || row.StarUpConditionType !== UpgradeCondition.RESOURCES) return false;
      return parseItemModels(row.StarUpCostType, row.StarUpCostID, row.StarUpCostNum).every((one) => owns(this, one));
    });
    const [card] = ready.sort((a, b) => earningOf(b) - earningOf(a));
    return (await this.ask('/campaignBuilding/star', { buildingId: card?.id, uuids: [] }, true)) && 'star';
  }

  private async moveOn() {
    const { campaign, member } = this.player;
    if (!Object.values(campaign.quest).every(isQuestGroupClear)) return;
    await this.takePresents();
    if (member.campaignClearTimes === 0) await this.moveTo({ 1: '101', 2: '201', 5: '504', 51: '4' });
    else for (const size of ['302', '301']) if (await this.moveTo({ 1: '101', 2: '201', 3: size, 5: '502' })) return;
  }

  /** False while a setting is not open yet. */
  async moveTo(setting: Record<number, string | number>) {
    const left = this.summary();
    if (!(await this.ask('/campaign/create', { setting, from: this.player.campaign._id }, true))) return false;
    this.arrive(left);
    return true;
  }
  async join({ shortId }: ICampaign) {
    const left = this.summary();
    if (await this.ask('/campaign/join', { campaignId: shortId, from: this.player.campaign._id })) this.arrive(left);
  }
  private arrive(left: string) {
    const days = ((this.now - this.arrivedAt) / DAY).toFixed(1);
    this.note(`=== left land ${this.player.member.campaignResetTimes} after ${days} days: ${left}`);
    this.arrivedAt = this.now;
  }
}

const isWild = (cell: ICampaignMapCell) => !cell.ownerId && getCellCategory(cell, tables) === CellCategory.Resource;
const houseOf = ({ configId }: IBuilding) => tables.House.get(configId);
const typeOf = (card: IBuilding) => houseOf(card)?.Type ?? '';
const qualityOf = (card: IBuilding) => Number(houseOf(card)?.Quality);
/** The raw material that a building gathers; the same nothing for all others. */
const rawOf = (card: IBuilding) =>
  typeOf(card) === GATHERING
    ? houseOf(card)
        ?.BaseAttributeID.map((id) => tables.Attribute.get(id)?.ParameterA?.[0])
        .find(Boolean)
    : undefined;
const worthOf = (card: IBuilding) => qualityOf(card) * 10 + card.star * 10 + card.level;
function earningOf(card: IBuilding) {
  const attribute = tables.Attribute.get(houseOf(card)?.BaseAttributeID[0] ?? '');
  return attribute ? attribute.BaseValueLevelCoefficient / attribute.IntervalTime : Number.MIN_VALUE;
}
