/** One player and one campaign at a time: what is earned, what things cost, what leaving a campaign brings. */
import { getUpgradePrice } from '../../rules/card';
import { CardPackType } from '../../rules/draw';
import { getHouseBuildConfigTime, getLandClaimConfigTime, getReclaimConfigPrice } from '../../rules/land';
import { TutorialQuestCondition as Counts, getBuildingCounts, QUESTS } from '../../rules/tutorial';
import * as F from './figures';
import { type Card, ratesOf } from './rates';
import { Wonder } from './wonder';

const { tables } = F;

export interface Entry {
  at: number;
  kind: string;
  what: string | number;
}
/**
 * What leave() records before anything is reset. `total` is all development earned, whatever was
 * spent, while `perDay` is the rate at the moment of leaving. `fill` is people over demand, and
 * `served` the share of requests that were met.
 */
export interface Campaign {
  campaign: number;
  days: number;
  day: number;
  lands: number;
  cards: number;
  kinds: number;
  total: number;
  perDay: number;
  people: number;
  fill: number;
  hall: number;
  wonder: number;
  level: number;
  star: number;
  gemsPerDay: number;
  served: number;
}

/**
 * An empty list gives 0, as the divisor falls back to 1.
 */
export const average = (list: readonly number[]) => list.reduce((a, b) => a + b, 0) / (list.length || 1);
/**
 * A multiplicative generator: the same start gives the same row of numbers, so a seed can be
 * played again. The products stay well below 2^53 and are therefore exact. A start of 0 would
 * remain 0 for ever.
 */
function random(start: number) {
  let seed = start;
  return () => {
    seed = (seed * 16807) % 2147483647;
    return seed / 2147483647;
  };
}
/**
 * Returns an index with a chance in proportion to its weight. With weights 1 and 3 and a roll of
 * 0.5, `left` starts at 2, falls to 1, then to -2, which picks index 1. A weight of 0 is not
 * picked, because `left` has to drop below zero. The list must not be empty.
 */
function pick(weights: readonly number[], roll: number) {
  let left = roll * weights.reduce((a, b) => a + b);
  return weights.findIndex((weight) => {
    left -= weight;
    return left < 0;
  });
}

/** Counter codes of the quests whose goal is a value reached; the others are counted from the quest's start. */
const REACHED: Readonly<Record<string, (village: Village) => number>> = {
  [Counts.LAND_PROGRESS]: (village) => village.lands,
  [Counts.BUILDING_LEVEL]: (village) => Math.max(...village.cards.map((card) => card.level)),
  [Counts.STAGE_QUEST_GROUP_CLEAR_COUNT]: (village) => village.group,
  [Counts.CAMPAIGN_RESET_TIMES]: (village) => village.clears,
  [Counts.MILESTONES]: (village) => village.culture,
};
/** Two plots are cleared at once. */
const CREWS = 2;

export class Village {
  readonly focus: boolean;
  readonly random: () => number;
  now = 0;
  /** Focus edition: seconds focused. */
  focused = 0;
  readonly log: Entry[] = [];
  readonly history: Campaign[] = [];

  gems = 0;
  /**
   * Gems paid out so far. pay() moves gems from one count to the other, so the sum of both is all
   * that was ever earned.
   */
  spent = 0;
  dust = 0;
  cores: Record<string, number> = {};
  points = 0;
  /**
   * Campaigns finished, thus 0 during the first; several rules below start only once it is above
   * 0.
   */
  clears = 0;
  stage = '10101';
  quest: string = QUESTS.buildFirstHome;
  /**
   * What was counted since the current quest began; claimTask() empties it.
   */
  private tally: Partial<Record<Counts, number>> = {};
  /** Free packs, the newest last. */
  private packs = ['10000'];
  /** What paid draws come from, while it is open. */
  private festival = { pack: '', until: 0 };
  cards: Card[] = [];
  private seen = new Set<string>();
  private kinds = [0, 0, 0];
  bag = 50;
  bagBought = 0;
  private nextReset = '101';

  // This campaign
  private start = 0;
  /** Seconds since the campaign began. */
  get age() {
    return this.now - this.start;
  }
  private gemsBefore = 0;
  lands = 1;
  plots = 0;
  /** When each empty plot is cleared. */
  empty = [0];
  private marks: number[] = [];
  dev = 0;
  private total = 0;
  private people = 0;
  hall = 1;
  group = 0;
  private era = 0;
  private ruins = 0;
  private stock: Record<string, number> = {};
  made: Record<string, number> = {};
  asked = 0;
  served = 0;
  wonder = new Wonder();

  constructor({ seed = 1, focus = false } = {}) {
    this.focus = focus;
    // The factor sets the starts of neighbouring seeds far apart.
    this.random = random(seed * 7919);
    this.gain('100001');
    this.begin();
  }

  /**
   * Resets what belongs to one campaign. Cards stay but return to the hand, since a ready time of
   * 0 means not built; gems, packs, points and the running quest carry over, and so do both
   * clocks. One plot is empty from the outset, in step with the one land owned.
   */
  private begin() {
    for (const card of this.cards) card.ready = 0;
    Object.assign(this, {
      start: this.now,
      gemsBefore: this.gems + this.spent,
      lands: 1,
      plots: F.plotsOf(this.clears),
      empty: [0],
      marks: [],
      dev: 0,
      total: 0,
      people: 0,
      hall: 1,
      group: 0,
      era: 0,
      ruins: 0,
      stock: {},
      made: {},
      asked: 0,
      served: 0,
      wonder: new Wonder(),
    });
  }

  /** Civilization level. */
  get culture() {
    // leave() uses this number as an index into the same table, so the rows have to be in rising
    // order of their condition.
    return [...tables.Milestone.values()].filter((row) => row.UnlockCondition <= this.points).length;
  }
  opens(code: string) {
    const field = this.focus ? 'AttributeType_F' : 'AttributeType';
    return [...tables.Milestone.values()].some(
      (row) => row[field]?.some((one) => one === code) && row.UnlockCondition <= this.points,
    );
  }
  get full() {
    return this.cards.length >= this.bag;
  }
  get free() {
    return this.cards.filter((card) => !card.ready);
  }
  /**
   * Includes buildings still under construction: `ready` is the clock time at which they are done,
   * and rates() leaves out those that lie ahead.
   */
  get built() {
    return this.cards.filter((card) => card.ready);
  }
  /** In the focus edition buildings run on the time focused. */
  get clock() {
    return this.focus ? this.focused : this.now;
  }
  private get book() {
    return { tables, edition: this.focus ? 'focus' : 'game' } as const;
  }
  has(material: string) {
    return this.stock[material] ?? 0;
  }
  store(material: string, amount: number) {
    this.stock[material] = this.has(material) + amount;
  }
  /** What is new to the player is logged. */
  note(kind: string, what: string | number) {
    this.log.push({ at: this.now, kind, what });
  }
  count(...codes: Counts[]) {
    for (const code of codes) this.tally[code] = (this.tally[code] ?? 0) + 1;
  }

  /**
   * A second copy becomes a card of its own, but only the first raises the count of kinds known
   * for its age.
   */
  gain(id: string) {
    const kind = F.KINDS.find((one) => one.id === id);
    if (!kind) throw new Error(`no card ${id}`);
    const known = this.seen.has(id);
    if (!known) this.kinds[kind.age] = (this.kinds[kind.age] ?? 0) + 1;
    this.seen.add(id);
    this.note('card', `${known ? 'another' : 'new'} ${kind.type}`);
    this.cards.push({ ...kind, level: 1, star: 0, ready: 0 });
  }
  pay(gems: number) {
    this.gems -= gems;
    this.spent += gems;
  }
  /** Opens a free pack if there is one, else pays; false when neither will do. */
  open() {
    const pack = this.packs.pop();
    if (!pack && this.gems < F.DRAW) return false;
    if (!pack) this.pay(F.DRAW);
    // A free pack keeps its own contents; only paid draws use the festival, and only until it
    // closes.
    this.draw(pack ?? (this.now < this.festival.until ? this.festival.pack : '10000'));
    return true;
  }
  draw(packId: string) {
    const pack = tables.Gacha.get(packId);
    if (!pack) throw new Error(`no pack ${packId}`);
    const richer = this.opens('17');
    const age = pick(richer ? pack.SeniorHouseWeight : pack.BaseHouseWeight, this.random());
    // Qualities begin at 1 while pick() counts from 0; ages begin at 0 and need no shift.
    const quality = pick(richer ? pack.SeniorQualityWeight : pack.BaseQualityWeight, this.random()) + 1;
    const list = F.KINDS.filter(
      (one) => one.age === age && one.quality === quality && pack.ShowHouseID.includes(one.id),
    );
    // Age and quality are already settled here, so all cards that fit both have the same chance.
    const kind = list[Math.floor(this.random() * list.length)];
    if (!kind) throw new Error(`pack ${packId} has no card of age ${age}, quality ${quality}`);
    this.gain(kind.id);
    this.count(Counts.DRAW_TIMES);
  }
  /**
   * Reads three parallel lists, one reward for each index; a missing number counts as 0 and an
   * unknown type does nothing. Type 2 gives a single card whatever its number says.
   */
  grant(types: readonly string[], ids: readonly string[], numbers: readonly number[]) {
    types.forEach((type, i) => {
      const id = ids[i] ?? '';
      const value = numbers[i] ?? 0;
      const item = `${type}:${id}`;
      if (item === '1:1') this.gems += value;
      if (item === '1:3') this.points += value;
      if (item === '1:4') this.dust += value;
      if (item === '6:1') this.develop(value);
      if (type === '2') this.gain(id);
      if (type === '3') this.receive(id, value);
      if (type === '4') this.store(id, value);
      if (type === '12') this.gain(tables.CardChest.get(id)?.HouseID[0] ?? '');
      if (type === '13') this.cores[id] = (this.cores[id] ?? 0) + value;
    });
  }
  private receive(pack: string, count: number) {
    const row = tables.Gacha.get(pack);
    // Lasting packs wait in the queue, as many as granted. A timed one replaces the festival that
    // is running, and its count plays no part.
    if (row?.LimitType !== CardPackType.TIME_LIMIT) this.packs.push(...Array.from({ length: count }, () => pack));
    else this.festival = { pack, until: this.now + Number(row.LimitParameter) };
  }

  cap({ star }: Card) {
    return tables.HouseStarLevel.get(String(star))?.MaxLevel ?? 1;
  }
  private readonly prices = new Map<string, number>();
  levelCost({ id, level }: Card) {
    const key = `${level} ${this.lands} ${this.hall}`;
    const known = this.prices.get(key);
    if (known !== undefined) return known;
    const owner = { landProgress: this.lands, specialAttributes: F.HALLS[this.hall - 1]?.special ?? [] };
    const price = getUpgradePrice(id, level, 1, owner, tables);
    this.prices.set(key, price);
    return price;
  }
  /**
   * Spends `dev` but leaves `total` alone, so spending never sets back the stage's goals. Neither
   * the price nor the level cap is checked here; that is up to the caller.
   */
  levelUp(card: Card) {
    this.dev -= this.levelCost(card);
    card.level += 1;
    this.note('upgrade', card.level);
    this.count(Counts.BUILDING_LEVEL_UPS);
  }

  rates() {
    const { hall, ruins, clears, people, kinds, era } = this;
    const built = this.built.filter((card) => card.ready <= this.clock);
    return { built, ...ratesOf(built, { hall, ruins, clears, people, kinds, era }) };
  }

  /** Lets time pass. In the focus edition only focus time moves buildings and land, but for the first campaign's earnings. */
  pass(seconds: number, focusing = true) {
    // Steps of at most half an hour, since the rates are held constant within a step: 4000 seconds
    // pass as 1800, 1800 and 400. Shorter steps let finished buildings and new people count
    // sooner.
    for (let left = seconds; left > 0; left -= 1800) {
      const step = Math.min(left, 1800);
      this.now += step;
      if (this.focus && focusing) {
        this.focused += step;
        this.clear(step);
      }
      if (!this.focus || focusing || !this.clears) this.earn(step);
    }
  }
  develop(points: number) {
    this.dev += points;
    this.total += points;
  }
  private earn(step: number) {
    const { built, dev, housed, births } = this.rates();
    this.develop(dev * step);
    // People grow up to what is housed but do not leave when housing shrinks: with 100 people and
    // room for 80, it stays at 100.
    this.people = Math.max(this.people, Math.min(housed, this.people + births * step));
    for (const card of built) if (card.material) this.make(card.material, card.level, step);
  }
  /**
   * Works in fractions of a two-hour tick. Half an hour is 0.25 ticks; if a tick takes 8 of an
   * input and only 1 can be spared, 0.125 ticks run, which use up that 1 and yield for 900
   * seconds.
   */
  private make({ id, amount, takes }: NonNullable<Card['material']>, level: number, seconds: number) {
    // Players stop their workshops while the town hall needs the goods.
    const needed = this.clears ? (F.HALLS[this.hall - 1]?.cost ?? []) : [];
    const spare = (input: string) => this.has(input) - (needed.find((cost) => cost.id === input)?.value ?? 0);
    const tick = 7200;
    let ticks = seconds / tick;
    // The scarcest input has to be found before any is taken, or the inputs would be used up
    // unevenly; hence two loops.
    for (const [input, number] of takes) ticks = Math.min(ticks, Math.max(0, spare(input)) / number);
    for (const [input, number] of takes) this.store(input, -ticks * number);
    const value = ticks * tick * F.at(amount, level);
    this.store(id, value);
    // Goods gathered without any input are stored but not tallied.
    if (takes.length) this.made[id] = (this.made[id] ?? 0) + value;
  }

  landPrice() {
    return getReclaimConfigPrice(this.lands, this.clears, tables);
  }
  /**
   * The land counts at once, which raises the next price, but its plot can be used only when the
   * clearing time is over.
   */
  claim() {
    this.dev -= this.landPrice();
    this.own(this.now + getLandClaimConfigTime(this.lands, 0, this.clears, this.book));
  }
  private own(from: number) {
    this.empty.push(from);
    this.lands += 1;
    this.note('land', this.lands);
    if (!this.clears) return;
    // Raw materials take turns by the number of the land.
    const raw = F.RAWS[this.lands % F.RAWS.length] ?? '';
    this.store(raw, F.CLAIM_RAW);
    // Lands 8, 20, 32 and so on hold a ruin, from the second campaign on.
    if (this.lands % 12 !== 8) return;
    this.ruins += 1;
    this.note('discovery', 'ruin');
  }
  /** Focus edition: marked land is cleared by focus time; after the first campaign it marks itself. */
  mark(limit: number) {
    // Marked land counts towards the size of the map, so no more is marked than can be owned.
    while (this.marks.length < limit && this.lands + this.marks.length < this.plots) {
      this.marks.push(getLandClaimConfigTime(this.lands, this.marks.length, this.clears, this.book));
    }
  }
  private clear(seconds: number) {
    for (let left = seconds; left > 0; ) {
      if (this.clears) this.mark(CREWS);
      // Jumps to the next moment at which a crew finishes, or to the end if none does. With marks
      // of 600 and 1000 the first jump is 600, which leaves 400 on the second. Without marks the
      // whole rest passes and the loop ends.
      const time = Math.min(left, ...this.marks.slice(0, CREWS));
      left -= time;
      this.marks = this.marks.map((mark, i) => (i < CREWS ? mark - time : mark));
      // Finished marks become land before they are dropped below. The plot is dated at the end of
      // the whole step, because pass() has already moved the focus clock.
      for (const mark of this.marks) if (mark <= 0) this.own(this.focused);
      this.marks = this.marks.filter((mark) => mark > 0);
    }
  }
  build(card: Card) {
    const time = getHouseBuildConfigTime(this.lands, this.clears, this.book);
    // Work begins when both the player and the oldest empty plot are ready: at clock 500, with a
    // plot cleared at 900 and 60 seconds of building, it is done at 960. The floor of 1 keeps the
    // result from being 0, which would mean not built.
    card.ready = Math.max(1, this.clock, this.empty.shift() ?? 0) + time;
    this.note('build', card.type);
    this.count(Counts.BUILDING_COUNT, Counts.START_BUILD_TIMES);
    if (card.type === 'home') this.count(Counts.BUILDING_RESIDENTIAL_BUILT, Counts.BUILDING_RESIDENTIAL_START_BUILD);
    if (card.type === 'production') this.count(Counts.BUILDING_PRODUCTION_BUILT);
  }
  /**
   * The row of the current hall holds the price of the next. All costs are compared before the
   * first is taken, so a refusal changes nothing. Type 6 is paid in development, the rest from the
   * stock.
   */
  raiseHall() {
    const hall = F.HALLS[this.hall - 1];
    if (!this.clears || !hall || this.hall >= F.HALLS.length || this.people < hall.crowd) return false;
    const have = ({ type, id }: { type: string; id: string }) => (type === '6' ? this.dev : this.has(id));
    if (hall.cost.some((cost) => have(cost) < cost.value)) return false;
    for (const { type, id, value } of hall.cost) {
      if (type === '6') this.dev -= value;
      else this.store(id, -value);
    }
    this.hall += 1;
    this.note('discovery', `town hall ${this.hall}`);
    return true;
  }

  get task() {
    return tables.TutorialQuest.get(this.quest);
  }
  get taskDone() {
    if (!this.task) return false;
    const { ObjectiveType: code, ObjectiveParameterA: goals, ObjectiveParameterB: from } = this.task;
    // On a full map nothing more can be built: without this rule the first campaign could never be left.
    if (this.lands === this.plots && !this.empty.length && getBuildingCounts(code)) return true;
    const goal = goals[0] ?? 0;
    const reached = REACHED[code];
    // Counted goals are lowered by the value the quest starts from: a goal of 5 from 3 needs 2
    // more.
    return reached ? reached(this) >= goal : (this.tally[code] ?? 0) >= goal - (from?.[0] ?? 0);
  }
  /**
   * Does not ask whether the task is done; the caller has to check taskDone first.
   */
  claimTask() {
    if (!this.task) return;
    const { TutorialQuestID, RearQuestIDA, RewardType, RewardID, RewardNum } = this.task;
    this.grant(RewardType, RewardID, RewardNum);
    this.note('quest', TutorialQuestID);
    Object.assign(this, { quest: RearQuestIDA, tally: {} });
  }

  /** Pays the stage's goals that are reached; true once all are and the way to the next campaign is open. */
  reachGoals() {
    const stage = tables.Stage.get(this.stage);
    if (!stage) throw new Error(`no stage ${this.stage}`);
    const quests = this.focus ? stage.StageQuestID_F : stage.StageQuestID;
    // One call can pay several goals, as each round raises `group` and next() then reads the
    // following row.
    for (let row = next(this); row; row = next(this)) {
      // The goal grows from the fifteenth campaign on. With a base of 1000 and a step of 50, 15
      // cleared campaigns give 1000 + 50 * 2 = 1100.
      const goal =
        (row.ObjectiveParameterA[0] ?? 0) + (row.ObjectiveParameterB[0] ?? 0) * Math.max(0, this.clears - 13);
      if (this.total < goal) break;
      this.group += 1;
      this.grant(row.RewardType, row.RewardID, row.RewardNum);
      this.note('discovery', `goal ${this.group}`);
      // Comes after the grant, so that points from this very goal count towards the civilization
      // level. If the level is too low the goal stays paid, and its age is not made up for later
      // in the campaign.
      if (row.AgeEvolve !== '1' || this.culture < row.AgeEvolveCivilizationLevel) continue;
      this.era += 1;
      this.note('discovery', `age ${this.era + 1}`);
    }
    // Outside the focus edition the first two campaigns can be left only while the quest that asks
    // for a reset is active.
    const mayLeave = this.focus || this.clears > 1 || this.task?.ObjectiveType === Counts.CAMPAIGN_RESET_TIMES;
    return this.group === quests.length && mayLeave;

    function next({ group }: Village) {
      return tables.StageQuest.get(quests[group] ?? '');
    }
  }

  leave() {
    const { dev, demand } = this.rates();
    const days = (this.now - this.start) / F.DAY;
    this.history.push({
      campaign: this.clears + 1,
      days,
      day: this.now / F.DAY,
      lands: this.lands,
      cards: this.cards.length,
      kinds: this.seen.size,
      total: this.total,
      perDay: dev * F.DAY,
      people: this.people,
      fill: this.people / demand,
      hall: this.hall,
      wonder: this.wonder.stage,
      level: average(this.built.map((card) => card.level)),
      star: average(this.built.map((card) => card.star)),
      gemsPerDay: (this.gems + this.spent - this.gemsBefore) / days,
      served: this.served / this.asked,
    });
    // Kept from before the reward, so that the milestones it crosses can be paid: a rise from 3 to
    // 5 pays the rows at index 3 and 4.
    const before = this.culture;
    const reward = tables.ResetStageReward.get(this.nextReset);
    if (reward && this.focus) this.grant(reward.RewardType_F, reward.RewardID_F, reward.RewardNum_F);
    else if (reward) this.grant(reward.RewardType, reward.RewardID, reward.RewardNum);
    this.nextReset = reward?.RearResetStageRewardID ?? this.nextReset;
    this.clears += 1;
    for (const row of [...tables.Milestone.values()].slice(before, this.culture)) {
      this.grant(row.RewardType ?? [], row.RewardID ?? [], row.RewardNum ?? []);
      this.note('discovery', `milestone ${row.MilestoneID}`);
    }
    const stage = tables.Stage.get(this.stage);
    // Moves on by one stage at most for each campaign left.
    if (stage && this.culture >= stage.CivilizationLevel) this.stage = stage.RearStageID;
    if (this.clears === (this.focus ? 2 : 1)) for (let i = 0; i < 10; i += 1) this.draw('10001');
    // Has to come last: the number of plots depends on the new `clears`, and the rewards just paid
    // must not count as gems earned in the next campaign.
    this.begin();
  }
}
