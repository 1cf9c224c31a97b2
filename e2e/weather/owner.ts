/** Somebody who has the app on his device, a town and a team mate. He knows what he sees, and remembers what he read. */
import { resolve } from 'node:path';
import type { Script } from 'node:vm';
import type { PageID } from '../../client/core/PageID';
import { type Edition, readTables } from '../../content/tables/read';
import { chest, core, development, dust, gems, material, reputation, tradeCoins } from '../../rules/items';
import { between, pick, type Random, seededRandom } from '../../rules/random';
import { claimLand, finishBuild, finishClaim, startBuild } from '../../rules/site';
import { addCard, grant } from '../../server/grant';
import { monthKey } from '../../server/history';
import { inCampaign } from '../../server/in-campaign';
import type { State } from '../../server/state';
import { type Play, type Player, play, TEAM } from '../../server/testing/play';
import { drawGoods } from '../../server/trade';
import type { Seen } from '../sight';
import { Device } from './device';
import { Focused, type Span } from './focused';
import { Owed } from './owed';

export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;

const HOUSES = 8;
const FREE_PLOTS = 3;
/** What he has to open, and whom he can trade with. */
export const CHEST = '121001';
export const CITY = '10101';
/** Seconds that he waits at most for what should come at once. */
const PATIENCE = 90;
/** Milliseconds after which he looks at his session again. */
const GLANCE = 10 * SECOND;

export type PageName = keyof typeof PageID;

/** What somebody was told, and how much or of what. */
export interface News {
  of: 'absence' | 'present' | 'goal' | 'age' | 'streak';
  /** Minutes, weeks, or what was reached. */
  what: number | string;
  /** The land where he lived. */
  land: string;
  /** The device that told it. */
  by: string;
}

/** Something that he does, or that befalls him. */
export type Step = (owner: Owner) => Promise<unknown>;

/** What becomes of the device that he had, when he takes his other one. */
export type LeftBehind = 'on the table' | 'in the pocket' | 'behind' | 'closed';

interface Beginning {
  edition: Edition;
  seed?: string;
  start?: string;
  /** Besides his phone: another device, or another tab of the same browser. */
  other?: 'tablet' | 'tab';
}

/** What the pages with news are opened with, each with its own. */
interface Telling {
  self: boolean;
  incProcessTime: number;
  occasion: 'goal' | 'age';
  title: string;
}

/** They lie beside the pages. */
const BARS = [
  'WaitingAlert',
  'BlockView',
  'TinyTipsPage',
  'MainUIPage',
  'InfoBar',
  'CurrencyBar',
  'BottomMenuBar',
  'EffectPage',
  'TutorialPage',
  'PressTipsPage',
] as const satisfies PageName[];
const HOMES: ReadonlySet<PageName> = new Set<PageName>(['CampaignPage', 'FocusPage']);
/** The back key doesn't close these. */
const WAYS_OUT: Partial<Record<PageName, string>> = {
  FocusSuccessPage: 'startBtn',
  FocusFailPage: 'quitBtn',
  CampaignRelocateProcessPage: 'btn',
};

export class Owner {
  /** What he did and what befell him. */
  readonly diary: string[] = [];
  /** What he was told. */
  readonly news: News[] = [];
  /** All that stood before him and was put away. */
  readonly pages: PageName[] = [];
  /** When he was elsewhere. */
  readonly absences: Span[] = [];
  /** Milliseconds before he closed the app in which it asked for nothing: by the server's clock he was away by then. */
  unheard = 0;
  readonly focused = new Focused();
  readonly owed;
  /** Has the app on it, too. */
  other?: Device;
  private readonly since;
  private leftAt?: number;
  private isPaused = false;
  /** Of what was asked of the server, so much stands in the diary. */
  private noted = 0;
  /** Happens once he has done so many things more. */
  private mishap?: { in: number; name: string; strike: Step };

  private constructor(
    readonly game: Play,
    public device: Device,
    readonly mate: Player,
    readonly id: string,
    readonly edition: Edition,
    private readonly random: Random,
  ) {
    this.since = game.time;
    this.owed = new Owed(readTables(edition));
  }

  /** With a town and a mate, by a clock in Berlin. */
  static async settle(
    app: Script,
    { edition, seed = 'owner', start = '2027-01-04T11:00Z', other }: Beginning,
  ): Promise<Owner> {
    process.env.TZ = 'Europe/Berlin';
    const game = play({ edition, seed, app: resolve('build') });
    game.time = Date.parse(start);
    const mate = await game.veteran('mate');
    await mate.finishCampaign();
    await mate.post('/campaign/create', { setting: TEAM });
    const self = await game.veteran('owner');
    await self.finishCampaign();
    await self.post('/campaign/join', { campaignId: mate.campaign.shortId });
    for (const one of [mate, self]) await one.change(provide);
    const device = new Device(game, app, 'phone');
    const owner = new Owner(game, device, mate, self.member.shortId, edition, seededRandom(seed));
    if (other) owner.other = new Device(game, app, other, other === 'tab' ? device.store : undefined);
    await owner.open();
    await owner.comeHome();
    return owner;
  }

  /** With what was asked of the server since the last note. */
  note(what: string) {
    const asked = this.device.posts.slice(this.noted);
    this.noted = this.device.posts.length;
    const told = asked.flatMap(({ path, luck, refusal }) => {
      if (luck !== 'well') return `${path} (${luck})`;
      return refusal ? `${path} (refused: ${refusal})` : path === '/campaign/refresh' ? [] : path;
    });
    if (told.length) this.diary.push(`    → ${told.join(' ')}`);
    this.diary.push(`${new Date(this.game.time).toISOString().slice(5, 19)} ${what}`);
  }
  between(least: number, most: number) {
    return between(least, most, this.random);
  }
  pick<One>(from: readonly One[]): One {
    const one = pick(from, this.random);
    if (one === undefined) throw new Error('nothing to choose from');
    return one;
  }

  /** It strikes soon, whatever he is doing then. */
  expect(name: string, strike: Step) {
    this.mishap = { in: this.between(0, 8), name, strike };
  }
  /** It strikes now, unless it has. */
  async meet() {
    const { mishap } = this;
    this.mishap = undefined;
    if (!mishap) return;
    this.note(`  ${mishap.name}`);
    await mishap.strike(this);
  }

  async pass(milliseconds: number, frame?: number) {
    if (this.mishap && this.mishap.in-- <= 0) await this.meet();
    for (let left = milliseconds; left > 0; left -= GLANCE) {
      await this.device.pass(Math.min(left, GLANCE), frame);
      await this.glance();
    }
  }
  /** At what the server has stored, and at his session. */
  private async glance() {
    const { account, campaign } = await this.getRecords();
    this.owed.watch(account.member, campaign);
    if (this.edition !== 'focus') return;
    const activity = account.member.currentActivity;
    if (!this.isHeld && this.page === 'FocusPage') {
      this.isPaused = this.device.inside.eyes.find('Resume') !== undefined;
    }
    const keepers = this.devices.filter(({ store }) => store.get('DeviceName') === activity?.keeper);
    const leftAt = Math.max(...(keepers.length ? keepers : this.devices).map((one) => one.leftAt));
    this.focused.watch(this.game.time, activity, leftAt, this.isPaused);
  }

  get devices(): readonly Device[] {
    return this.other ? [this.device, this.other] : [this.device];
  }
  async open() {
    if (this.device.isOpen) return;
    await this.device.open();
    this.noteAbsence();
  }
  close() {
    const heard = this.device.posts.findLast(({ luck }) => luck !== 'no request');
    if (heard) this.unheard += this.game.time - heard.at;
    this.device.close();
    this.noteAbsence();
  }
  /** All that he has sleeps, or he is away from it. */
  async sleep(milliseconds: number, isFrozen: boolean) {
    this.leftAt ??= this.game.time;
    await this.device.sleep(milliseconds, isFrozen);
    this.noteAbsence();
  }
  /** He was elsewhere as long as he could see the app on no device. */
  private noteAbsence() {
    const isHere = [this.device, ...this.device.beside].some((one) => one.isShown);
    if (!isHere) this.leftAt ??= this.game.time;
    else if (this.leftAt !== undefined) this.absences.push({ from: this.leftAt, to: this.game.time });
    if (isHere) this.leftAt = undefined;
  }

  async takeOther(left: LeftBehind) {
    const { device, other } = this;
    if (!other) return;
    this.note(`  takes the ${other.name}, the ${device.name} is left ${left}`);
    if (left === 'closed') device.close();
    else if (left !== 'on the table') await device.show(false);
    [this.device, this.other] = [other, device];
    device.beside = [];
    other.beside = left === 'on the table' || left === 'behind' ? [device] : []; // a pocket puts it to sleep
    this.noted = other.posts.length;
    if (other.isOpen) await other.show(true);
    else await other.open();
    this.noteAbsence();
  }

  /** The highest page that is more than a bar. */
  get page(): PageName | undefined {
    const { vlt, PageID } = this.device.inside.quillmoor ?? {};
    const top = vlt?.ui?.getTopPage(new Set(BARS.map((name) => PageID[name])));
    return top && (PageID[top.pageId] as PageName);
  }
  /** As far as he knows. */
  get session() {
    return this.device.inside.quillmoor.GameContext.getMember()?.currentActivity;
  }
  get place() {
    if (this.page !== 'FocusPage') return 'town';
    return this.session ? 'session' : 'preparation';
  }
  /** Nothing can be touched, or there is nothing yet. */
  get isHeld() {
    return !this.device.isOpen || (this.device.inside.eyes?.isHeld() ?? true);
  }

  /** Words, or the name of a button. False when it isn't there, or lies under something else. */
  async tap(what: string, milliseconds?: number): Promise<boolean> {
    const place = this.isInSight(what) ? this.device.inside.eyes.find(what) : undefined;
    if (!place) return false;
    await this.device.tap(place, milliseconds);
    await this.glance(); // something may strike the moment after
    await this.pass(SECOND / 2);
    return true;
  }
  private isInSight(what: string): boolean {
    const { page } = this;
    if (this.isHeld || !page) return false;
    if (HOMES.has(page)) return true;
    const { eyes, quillmoor } = this.device.inside;
    const there = eyes.all<Seen>(quillmoor.vlt.ui.getPage(quillmoor.PageID[page]) as unknown as Seen);
    return there.some(({ label, string }) => label === what.split('/').at(-1) || string === what);
  }
  async tapPlot(id: string | undefined) {
    if (!id || this.isHeld || this.page !== 'CampaignPage') return;
    const { vlt, PageID, stage } = this.device.inside.quillmoor;
    vlt.event.emit('CampaignCellFocus' as never, id);
    await this.device.pass(SECOND);
    const map = vlt.ui.getPage(PageID.CampaignPage);
    const cell = map?.getCampaignCell(id);
    if (!map || !cell || this.isHeld) return;
    const { x, y } = map.camera.toScreen(cell.GroundPosition);
    await this.device.tap({ x: (x / stage.width + 0.5) * 375, y: (0.5 - y / stage.height) * 667 });
    await this.pass(SECOND / 2);
  }

  /** Reads whatever stands before him, and puts it away, until nothing new has come to his home for some seconds. */
  async comeHome(seconds = 3) {
    let quiet = 0;
    let before: PageName | undefined;
    for (let step = 0; step < PATIENCE && quiet < seconds; step++) {
      await this.pass(SECOND);
      const page = this.isHeld ? undefined : this.page;
      const isHome = page !== undefined && HOMES.has(page);
      quiet = isHome ? quiet + 1 : 0;
      if (page && !isHome && page === before) await this.putAway(page); // by now he has read it
      if (!page) await this.answerStore();
      before = page;
    }
    if (quiet < seconds) throw new Error('he cannot go on');
  }
  /** It may ask whether he really pays long after he has wanted something. */
  private async answerStore() {
    const { eyes } = this.device.isOpen ? this.device.inside : {};
    if (!eyes?.find('Test store')) return;
    const answer = this.pick(['Buy', 'Buy', 'Cancel', 'Fail']);
    this.note(`  in the store: ${answer}`);
    const place = eyes.find(answer);
    if (!place) return;
    await this.device.tap(place);
    if (answer === 'Buy' && !eyes.find('Test store')) this.owed.purchases++; // what has only just come takes no tap
  }
  private async putAway(page: PageName) {
    const { vlt, PageID } = this.device.inside.quillmoor;
    const showing = vlt.ui.getParam(PageID[page]);
    const news = this.read(page, showing?.args);
    const isTapped = await this.tap(WAYS_OUT[page] ?? 'OK');
    if (!isTapped) await this.device.goBack();
    const isThere = vlt.ui.isPageOpen(PageID[page]) && vlt.ui.getParam(PageID[page]) === showing;
    if (isThere) return;
    const land = (await this.getRecords()).campaign._id;
    if (news) this.news.push({ ...news, land, by: this.device.name });
    this.pages.push(page);
    this.note(news ? `  reads of ${news.of}: ${news.what}` : `  puts away: ${page}`);
  }
  private read(page: PageName, args: unknown): Pick<News, 'of' | 'what'> | undefined {
    const { self, incProcessTime, occasion, title } = Object(args) as Telling;
    switch (page) {
      case 'TrainingPlanStreakView':
        return { of: 'streak', what: Number(args) };
      case 'OfflineEarningView':
        return { of: 'absence', what: minutesOf(this.device.inside.eyes.read().find((words) => /^Away/.test(words))) };
      case 'TimeJumpResultView':
        return self ? undefined : { of: 'present', what: incProcessTime / MINUTE };
      case 'CampaignEventView':
        return { of: occasion, what: title };
    }
  }

  /** Lives through it to the end. When something goes wrong, he tells all that was before, and what he sees. */
  async tell(story: () => Promise<void>) {
    try {
      await story();
    } catch (error) {
      this.note('and then it was not as it should be');
      const told = [...this.diary, ...this.devices.map((one) => this.look(one)), ...this.device.errors];
      if (error instanceof Error) error.message += `\n${told.join('\n')}`;
      throw error;
    } finally {
      for (const one of this.devices) one.close();
      delete process.env.TZ;
      await this.game.stop();
    }
  }

  /** What the server has stored. */
  async getRecords() {
    return this.game.store.run((rows) => {
      const account = rows.get('accounts', this.id);
      const campaign = rows.get('campaigns', account?.campaignId ?? '');
      if (!account || !campaign) throw new Error('the server has lost him');
      return { account, campaign };
    });
  }

  /** On a land where he has just arrived. */
  async buildTown() {
    const { campaign } = await this.getRecords();
    await this.mate.change((state) => {
      state.take('accounts', this.id);
      state.take('campaigns', campaign._id);
      buildTown(state.of(this.id));
    });
  }

  /** Seconds in his records, by date. */
  async getFocusDays() {
    const tomorrow = this.game.time + 24 * HOUR; // east of here it may be that day already
    const months = [this.since, tomorrow].map((time) => new Date(time).toISOString().slice(0, 7));
    const days = await this.game.store.run((rows) =>
      months.flatMap((month) => Object.values(rows.get('history', monthKey(this.id, month)) ?? {})),
    );
    return new Map(days.map(({ date, activity }) => [date, activity.reduce((sum, { duration }) => sum + duration, 0)]));
  }

  private look(device: Device) {
    if (!device.isOpen) return `${device.name}: the app is closed`;
    const { eyes, quillmoor } = device.inside;
    const pages = quillmoor?.vlt.ui?.OpeningPages.map((id) => quillmoor.PageID[id]);
    return `${device.name}: ${pages?.join(', ')}\n${eyes?.read().join(' | ')}`;
  }
}

/** Of words such as "Away for 1 d 2 h". */
const minutesOf = (words = '') =>
  Object.entries({ d: 1440, h: 60, m: 1 }).reduce((sum, [unit, minutes]) => {
    const count = new RegExp(`(\\d+) ?${unit}`, 'i').exec(words)?.[1] ?? 0;
    return sum + minutes * Number(count);
  }, 0);

/** A player who has means, and nobody who says what is to be done. */
function provide(state: State) {
  const { account, member, own, campaign, id } = state;
  account.announcedAt = 1e15;
  member.tutorialQuest.questId = 'none';
  member.chargeRewardClaimed = true;
  member.focusSoloTimes = 9;
  if (member.trainingPlan) member.trainingPlan.rewards = { 1: 0, 2: 0 }; // one more day makes a week of it
  member.cardPack = { 10001: { drawCount: 1 } }; // it gives ten cards at once, too
  member.tradeActive = true;
  const materials = [...state.tables.Material.keys()].map((id) => material(id, 2000));
  grant(state, [gems(5000), dust(999), reputation(999), tradeCoins(9999), development(3e5)]);
  grant(state, [core('13001', 9), chest(CHEST), ...materials]);
  buildTown(state);
  own.population.gained += 30;
  if (own.trade) own.trade.settlement[CITY] = { exploredAt: state.now, ...drawGoods(state, CITY) };
  const altar = { [id]: { spinTimes: 9, materials: [] } };
  Object.assign(campaign.wonder ?? {}, { stageId: '202', rank: { 201: { member: {} }, 202: { member: {} } }, altar });
}

/** Some houses that earn, cards to build more, and room for them. */
function buildTown(state: State) {
  const { tables, campaign, id } = state;
  const houses = [...tables.House.keys()].filter((_, i) => i % 9 === 0).slice(0, 2 * HOUSES);
  const cards = houses.map((house) => addCard(state, house));
  inCampaign(state, (realm) => {
    for (let i = 0; i < HOUSES + FREE_PLOTS; i++) {
      const land = Object.values(campaign.map).find(
        ({ ownerId, fog, cell }) => !ownerId && !fog && /^[567]/.test(cell),
      );
      if (!land) return;
      claimLand(realm, id, land.id);
      finishClaim(realm, land.id);
      const card = i < HOUSES && cards[i];
      if (!card) continue;
      startBuild(realm, id, card, land.id);
      finishBuild(realm, land.id);
    }
  });
}
