/**
 * A player who builds his town through the real requests of a game server in memory: does what the quest asks, and
 * otherwise whatever can be paid for. What he does beside it stands in `errands`, what he likes in `taste`.
 */
import { getQuantityValue } from '../../rules/amount';
import type { IBuilding, ICampaign, ICampaignMapCell } from '../../rules/campaign';
import { getMaxLevel, getStarUpRequirement, getUpgradePrice, UpgradeCondition } from '../../rules/card';
import { CellCategory, getCellCategory, isFreePlot } from '../../rules/cell';
import { getConfig } from '../../rules/config';
import { parseItemModels } from '../../rules/items';
import { FOCUS_PRE_LAND_CLAIM_LIMIT, getPreClaimLandCount, getReclaimPrice, getTimeJumpLimit } from '../../rules/land';
import { TutorialQuestState } from '../../rules/member';
import { getCulture, isMilestoneAttributeActive, MilestoneAttribute } from '../../rules/milestone';
import { isQuestGroupClear } from '../../rules/quest';
import { getGuideDuration, isFocusTutorialComplete } from '../../rules/session';
import type { Rulebook } from '../../rules/tables';
import { getTimeJumpPrice } from '../../rules/time-jump';
import { TutorialQuestCondition as Counts } from '../../rules/tutorial';
import type { Play, Player } from '../../server/testing/play';
import { type Edition, readTables } from '../tables/read';
import { type Errand, owns, runErrands } from './errands';
import { growthOf, isStanding, type Taste, thoughtful, typeOf, worthOf } from './taste';

const MINUTE = 60_000;
/** Seconds that people take at first, with reading and looking around, and once they know their way. */
const PACE = {
  quest: [13, 6],
  build: [23, 12],
  land: [18, 8],
  draw: [28, 10],
  level: [13, 3],
  star: [13, 6],
  collect: [10, 5],
  focus: [20, 5],
  wait: [5, 5],
} as const;
type Deed = keyof typeof PACE;
/** So long everything is new to somebody. */
const LEARNING = 20 * MINUTE;
/** So long he waits for what is to come. */
const CURIOUS = 60 * MINUTE;
const VISIT_DEEDS = 800;

/** Seconds for which he saves up without buying anything else. */
const NEAR = 300;
const DRAW_PRICE = 50;
const GEM = '1';

export interface Habits {
  taste?: Taste;
  /** Focus edition: minutes that he focuses at each visit, once he may when he likes. */
  focus?: number;
}

export class Resident implements Errand {
  private readonly start: number;
  private readonly edition: Edition;
  readonly tables;
  private readonly book: Rulebook;
  private readonly taste: Taste;
  readonly refusals = new Map<string, number>();

  constructor(
    private readonly game: Play,
    readonly player: Player,
    private readonly habits: Habits = {},
    /** Hears of everything that was done, by its path. */
    private readonly tell: (url: string, player: Player) => void = () => {},
  ) {
    this.start = game.time;
    this.edition = player.campaign.processTime === undefined ? 'game' : 'focus';
    this.tables = readTables(this.edition);
    this.book = { edition: this.edition, tables: this.tables, config: getConfig(this.edition).campaign };
    this.taste = habits.taste ?? thoughtful;
  }

  /** Until nothing can be done any more, or time is up. Tells whether there was still something to do. */
  async visit(end = Number.POSITIVE_INFINITY) {
    let deed: Deed = 'wait';
    await this.ask('/campaign/refresh');
    if (this.habits.focus && this.player.member.campaignClearTimes) await this.focus(60 * this.habits.focus);
    await this.takePresents();
    await runErrands(this);
    for (let deeds = 0; deeds < VISIT_DEEDS && this.game.time < end; deeds++) {
      deed = await this.act();
      if (deed === 'wait' && (end === Number.POSITIVE_INFINITY || this.now > this.start + CURIOUS)) break;
      this.game.time += PACE[deed][this.now < this.start + LEARNING ? 0 : 1] * 1000;
    }
    return deed !== 'wait';
  }

  get now() {
    return this.game.time;
  }

  private async act(): Promise<Deed> {
    const { questId, state } = this.player.member.tutorialQuest;
    if (state === TutorialQuestState.ACHIEVED && (await this.ask('/tutorialQuest/claim'))) return 'quest';
    const asked = state === TutorialQuestState.CLAIMED ? '' : this.tables.TutorialQuest.get(questId)?.ObjectiveType;
    if (await this.collect()) return 'collect';
    if (this.hasReachedGoal && (await this.ask('/campaign/claimAllQuestRewards', {}, true))) return 'quest';
    const wanted: Partial<Record<string, () => Promise<Deed | false>>> = {
      [Counts.DRAW_TIMES]: () => this.draw(),
      [Counts.BUILDING_LEVEL]: () => this.levelHighest(),
      [Counts.BUILDING_LEVEL_UPS]: () => this.level(Number.POSITIVE_INFINITY),
      [Counts.TIME_JUMPS]: async () => (await this.ask('/campaign/timeJump', {}, true)) && 'quest',
      [Counts.BUILDING_RESIDENTIAL_BUILT]: () => this.build('1'),
      [Counts.BUILDING_RESIDENTIAL_START_BUILD]: () => this.build('1'),
      [Counts.BUILDING_PRODUCTION_BUILT]: () => this.build('3'),
      [Counts.STARTER_PACK_DRAWS]: () => this.draw(),
      [Counts.SERIES_DRAW_TIMES]: () => this.drawTen(),
      [Counts.BUILDING_DESTROY]: () => this.takeOff(),
      [Counts.LAND_PROGRESS]: () => this.claim(),
      [Counts.MILESTONES]: () => this.claimMilestones(),
      [Counts.VILLAGER_REQUESTS]: () => this.helpVillagers(),
      [Counts.EVENTS]: () => this.welcomeVisitors(),
      [Counts.FOCUS_SUCCESS_TIMES]: () => this.focusAsAsked(),
      [Counts.CAMPAIGN_RESET_TIMES]: async () => (await this.moveOn()) && 'quest',
    };
    const done = await wanted[asked ?? '']?.();
    if (done) return done;
    const isSaving = asked === Counts.SERIES_DRAW_TIMES;
    const usual =
      (await this.build()) || (!isSaving && (await this.draw())) || (this.hasUseForLand && (await this.claim()));
    if (usual) return usual;
    if (this.canRaiseHall && (await this.ask('/campaignCamp/level'))) return 'build';
    // Land comes first: levels may take half of what the next one costs, and nothing when it is near.
    const isLandAhead = this.edition === 'game' && this.wilds.length > 0;
    const isNear = isLandAhead && this.hasUseForLand && this.landPrice < NEAR * this.rate;
    const most = isNear ? 0 : isLandAhead ? this.landPrice / 2 : Number.POSITIVE_INFINITY;
    if ((await this.level(most)) || (await this.star())) return 'level';
    if (await this.moveOn()) return 'quest';
    if (await this.jump()) return 'quest';
    await this.ask('/campaign/refresh'); // the client does so all the time
    return 'wait';
  }

  private get own() {
    return this.player.own;
  }
  get gems() {
    return getQuantityValue(this.player.member.currency[GEM]);
  }
  private get money() {
    return Math.floor(getQuantityValue(this.own.development));
  }
  /** Development a second. */
  get rate() {
    return this.own.developmentEarnRate.reduce((sum, { valuePerTick, interval }) => sum + valuePerTick / interval, 0);
  }
  private get landPrice() {
    return getReclaimPrice(this.own, this.player.member.campaignClearTimes, this.tables);
  }
  private get lands() {
    return Object.values(this.player.campaign.map).filter(({ fog }) => !fog);
  }
  /** Land that can still be cleared, and was not marked yet. */
  private get wilds() {
    const { shortId } = this.player.member;
    const isWild = (cell: ICampaignMapCell) =>
      !cell.ownerId &&
      !cell.preClaimTimestamp?.[shortId] &&
      getCellCategory(cell, this.tables) === CellCategory.Resource;
    return this.lands.filter(isWild);
  }
  private get cards() {
    return Object.values(this.player.member.building);
  }
  /** In the focus edition land takes long and costs nothing. */
  private get hasUseForLand() {
    return this.edition === 'focus' || this.cards.some(({ cellId }) => !cellId);
  }
  private get canRaiseHall() {
    const { TownHall } = this.tables;
    const { level } = this.own.camp;
    const row = TownHall.get(String(level));
    if (!row || !TownHall.has(String(level + 1)) || getQuantityValue(this.own.population) < row.UpgradeCondition)
      return false;
    return parseItemModels(row.UpgradeCostType, row.UpgradeCostID, row.UpgradeCostNum).every((one) => owns(this, one));
  }
  private get hasReachedGoal() {
    const { quest } = this.player.campaign;
    return Object.entries(quest).some(([id, group]) => isQuestGroupClear(group) && !this.own.questReward[id]);
  }
  private get growing() {
    const { campaign } = this.player;
    return this.cards.filter(
      (card) => isStanding(campaign, card) && card.level < getMaxLevel(card.star, this.own, this.tables),
    );
  }

  private get emptyPlots() {
    const { campaign, member } = this.player;
    return Object.values(campaign.map).filter((cell) => isFreePlot(cell, member.shortId, this.tables)).length;
  }
  /** Whether there is a level or a plot to save for. */
  private get saves() {
    return this.growing.length > 0 || (this.edition === 'game' && this.wilds.length > 0);
  }
  get spare() {
    return this.saves ? 0.1 : 1;
  }
  /** There a journey costs what an hour of focus earns. */
  get savesForJourneys() {
    return this.edition === 'focus';
  }
  private get journey() {
    const scouts = Object.values(this.own.trade?.scout ?? {}).filter((one) => one.unlocked && !one.completeAt);
    return this.savesForJourneys && scouts.length ? Math.min(...scouts.map((one) => one.dispatchPrice)) : 0;
  }
  /** What he has and cannot use: plots without a card, and an hour’s development without a purpose. */
  get leisure() {
    const hasPurpose = this.saves || this.own.trade || this.player.campaign.wonder;
    const isPurseIdle = !hasPurpose && this.money > 3600 * this.rate;
    const cards = this.cards.filter(({ cellId }) => !cellId).length;
    return { emptyPlots: Math.max(0, this.emptyPlots - cards), isPurseIdle };
  }

  readonly ask = async (url: string, body: object = {}, isTrial = false): Promise<boolean> => {
    const { isSuccess, errorCode } = await this.player.post(url, body);
    if (isSuccess) this.tell(url, this.player);
    else if (!isTrial) this.refusals.set(`${url} ${errorCode}`, 1 + (this.refusals.get(`${url} ${errorCode}`) ?? 0));
    return isSuccess;
  };

  private async takePresents() {
    await this.ask('/campaign/claimAllQuestRewards', {}, true);
    await this.claimMilestones();
    await this.welcomeVisitors();
    await this.helpVillagers();
  }
  private async claimMilestones(): Promise<Deed | false> {
    const { member } = this.player;
    const due = [...this.tables.Milestone.values()].filter(
      ({ MilestoneID, UnlockCondition }) => UnlockCondition <= getCulture(member) && !member.milestone[MilestoneID],
    );
    for (const { MilestoneID: milestoneId } of due) await this.ask('/milestone/claim', { milestoneId });
    return due.length > 0 && 'quest';
  }
  private async welcomeVisitors(): Promise<Deed | false> {
    if (!this.own.event) return false;
    await this.ask('/campaignEvent/get');
    const { events } = this.own.event;
    for (const { id: eventId } of [...events]) {
      await this.ask('/campaignEvent/claim', { eventId, option: 0, ad: this.tables.Event.get(eventId)?.Type === '2' });
    }
    return events.length > 0 && 'quest';
  }
  private async helpVillagers(): Promise<Deed | false> {
    if (!this.own.npcQuest?.refresh) return false;
    await this.ask('/campaignCamp/getNpcQuest');
    let helped = false;
    for (const [index, { claimed }] of Object.entries(this.own.npcQuest.quest)) {
      if (claimed) continue;
      helped = (await this.ask('/campaignCamp/completeNpcQuest', { index: Number(index) }, true)) || helped;
    }
    return helped && 'quest';
  }

  private async collect() {
    const full = this.lands.filter(
      ({ ownerId, cacheDevelopment, cachePopulation }) => ownerId && (cacheDevelopment || cachePopulation),
    );
    if (!this.player.campaign.manualCollect || !full.length) return false;
    for (const { id: cellId } of full) await this.ask('/campaignLand/collect', { cellId });
    return true;
  }

  /** A newcomer's first sessions last seconds. */
  private async focusAsAsked(): Promise<Deed | false> {
    if (!this.habits.focus) return false;
    const { member } = this.player;
    return this.focus(isFocusTutorialComplete(member) ? 300 : getGuideDuration(member.focusSoloTimes));
  }
  private async focus(duration: number): Promise<Deed | false> {
    if (!(await this.ask('/focusSolo/start', { duration }))) return false;
    this.game.time += duration * 1000;
    await this.ask('/focusSolo/success');
    return (await this.ask('/focusSolo/claimRewards', { tagId: '1' })) && 'focus';
  }

  private async claim(): Promise<Deed | false> {
    const [land] = this.wilds;
    if (!land) return false;
    if (this.edition === 'focus') {
      const marks = getPreClaimLandCount(this.player.campaign, this.player.member.shortId);
      if (marks >= FOCUS_PRE_LAND_CLAIM_LIMIT) return false;
      return (await this.ask('/campaignLand/preClaim', { cellId: land.id }, true)) && 'land';
    }
    if (this.money < this.landPrice) return false;
    return (await this.ask('/campaignLand/claim', { cellId: land.id }, true)) && 'land';
  }

  private async build(type?: string): Promise<Deed | false> {
    const free = this.cards.filter((card) => !card.cellId && (!type || typeOf(card) === type));
    if (!free.length || !this.emptyPlots) return false;
    const site = this.taste.chooseSite(this.player, free, this.edition);
    if (!site) return false;
    const body = { cellId: site.plot.id, buildingId: site.card.id, flip: false };
    return (await this.ask('/campaignBuilding/construct', body, true)) && 'build';
  }

  /** What was given is opened first. A full bag is made larger. */
  private async draw(): Promise<Deed | false> {
    const { cardPack, buildingBagLimit } = this.player.member;
    if (this.own.landProgress < 3 && !this.player.member.campaignClearTimes) return false;
    const given = Object.entries(cardPack).find(([, { leftDrawCount = 0 }]) => leftDrawCount > 0);
    if (!given && this.gems < DRAW_PRICE) return false;
    if (this.cards.length >= buildingBagLimit && !(await this.makeRoom())) return false;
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
    const standing = this.cards.filter((card) => isStanding(this.player.campaign, card));
    const [card] = standing.sort((a, b) => growthOf(a) * a.level - growthOf(b) * b.level);
    return (await this.ask('/campaignBuilding/destroy', { cellId: card?.cellId }, true)) && 'build';
  }

  private async drawTen(): Promise<Deed | false> {
    if (this.gems < 10 * DRAW_PRICE) return false;
    const hasRoom = () => this.cards.length + 10 <= this.player.member.buildingBagLimit;
    while (!hasRoom() && (await this.makeRoom()));
    return (await this.ask('/cardPack/drawSeries', { id: '10001' }, true)) && 'draw';
  }

  private readonly levelPrice = ({ configId, level }: IBuilding) =>
    getUpgradePrice(configId, level, 1, this.own, this.tables);

  /** Saves up for the building that is ahead. */
  private async levelHighest(): Promise<Deed | false> {
    const [card] = this.growing.sort((a, b) => b.level - a.level);
    if (!card || this.levelPrice(card) > this.money) return false;
    return (
      (await this.ask('/campaignBuilding/level', { buildingId: card.id, cellId: card.cellId, upLevel: 1 })) && 'level'
    );
  }

  private async level(most: number): Promise<Deed | false> {
    const { own, tables } = this;
    const budget = Math.min(most, this.money - this.journey);
    const card = this.taste.chooseLevel(
      this.growing.filter((one) => this.levelPrice(one) <= budget),
      this.levelPrice,
    );
    if (!card) return false;
    const { configId, level, star } = card;
    const most5 = Math.min(
      this.opens(MilestoneAttribute.BuildingFastUpgrade) ? 5 : 1,
      getMaxLevel(star, own, tables) - level,
    );
    const upLevel = getUpgradePrice(configId, level, most5, own, tables) <= budget ? most5 : 1;
    return (
      (await this.ask('/campaignBuilding/level', { buildingId: card.id, cellId: card.cellId, upLevel })) && 'level'
    );
  }

  private opens(feature: MilestoneAttribute) {
    return isMilestoneAttributeActive(feature, getCulture(this.player.member), this.tables);
  }

  /** For the card that earns most of those at their limit whose next star can be paid. */
  private async star(): Promise<Deed | false> {
    const { own, tables } = this;
    const { campaign } = this.player;
    const ready = this.cards.filter((card) => {
      const mayShine =
        isStanding(campaign, card) &&
        card.star < (tables.House.get(card.configId)?.MaxStarLevel ?? 0) &&
        card.level >= getMaxLevel(card.star, own, tables);
      const row = mayShine && getStarUpRequirement(card, tables);
      if (!row || row.StarUpConditionType !== UpgradeCondition.RESOURCES) return false;
      return parseItemModels(row.StarUpCostType, row.StarUpCostID, row.StarUpCostNum).every((one) => owns(this, one));
    });
    const [card] = ready.sort((a, b) => growthOf(b) - growthOf(a));
    return (
      Boolean(card) && (await this.ask('/campaignBuilding/star', { buildingId: card?.id, uuids: [] }, true)) && 'star'
    );
  }

  /** While it costs less than a card. */
  private async jump() {
    const { member } = this.player;
    const price = getTimeJumpPrice(member, this.book);
    const isLeft = member.timeJumpTimes < getTimeJumpLimit(this.own, this.book);
    if (!this.taste.jumps || !isLeft || price >= DRAW_PRICE || price > this.gems) return false;
    return this.ask('/campaign/timeJump', {}, true);
  }

  /** The guide keeps a newcomer in his first two lands until it has told him what he needs. */
  private async moveOn() {
    const { campaign, member } = this.player;
    const { questId, state } = member.tutorialQuest;
    const task = this.tables.TutorialQuest.get(questId)?.ObjectiveType;
    const mayLeave =
      member.campaignClearTimes > 1 || state === TutorialQuestState.CLAIMED || task === Counts.CAMPAIGN_RESET_TIMES;
    if (!mayLeave || !Object.values(campaign.quest).every(isQuestGroupClear)) return false;
    await this.takePresents();
    if (member.campaignClearTimes === 0) return this.moveTo({ 1: '101', 2: '201', 5: '504', 51: '4' });
    for (const size of ['302', '301']) if (await this.moveTo({ 1: '101', 2: '201', 3: size, 5: '502' })) return true;
    return false;
  }

  /** False while a setting is not open yet. */
  moveTo(setting: Record<number, string | number>) {
    return this.ask('/campaign/create', { setting, from: this.player.campaign._id }, true);
  }
  join({ shortId }: ICampaign) {
    return this.ask('/campaign/join', { campaignId: shortId, from: this.player.campaign._id });
  }
}
