/** Somebody who has the app on his device, a town and a team mate. He knows what he sees, and remembers what he read. */
import { resolve } from 'node:path';
import type { Script } from 'node:vm';
import type { PageID } from '../../client/core/PageID';
import type { Edition } from '../../content/tables/read';
import { development, gems } from '../../rules/items';
import { isQuestGroupClear } from '../../rules/quest';
import { between, pick, type Random, seededRandom } from '../../rules/random';
import { claimLand, finishBuild, finishClaim, startBuild } from '../../rules/site';
import { addCard, grant } from '../../server/grant';
import { monthKey } from '../../server/history';
import { inCampaign } from '../../server/in-campaign';
import type { State } from '../../server/state';
import { type Play, type Player, play, TEAM } from '../../server/testing/play';
import type { Seen } from '../sight';
import { Device } from './device';
import { Focused, type Span } from './focused';

export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;

const HOUSES = 8;
/** Seconds that he waits at most for what should come at once. */
const PATIENCE = 90;
/** Milliseconds after which he looks at his session again. */
const GLANCE = 10 * SECOND;

type PageName = keyof typeof PageID;

/** What somebody was told, and how much or of what. */
export interface News {
  of: 'absence' | 'present' | 'goal' | 'age';
  /** Minutes, or what was reached. */
  what: number | string;
}

/** Something that he does, or that befalls him. */
export type Step = (owner: Owner) => Promise<unknown>;

interface Beginning {
  edition: Edition;
  seed?: string;
  start?: string;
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
const WAYS_OUT: Partial<Record<PageName, string>> = { FocusSuccessPage: 'startBtn', FocusFailPage: 'quitBtn' };

export class Owner {
  /** What he did and what befell him. */
  readonly diary: string[] = [];
  /** What he was told. */
  readonly news: News[] = [];
  /** When he was elsewhere. */
  readonly absences: Span[] = [];
  readonly focused = new Focused();
  /** Minutes that his mate has given him by jumps through time. */
  presents = 0;
  /** Reached before he came. */
  goalsAtFirst = 0;
  private readonly since;
  private leftAt?: number;
  private leftLastAt = 0;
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
  }

  /** With a town and a mate, by a clock in Berlin. */
  static async settle(
    app: Script,
    { edition, seed = 'owner', start = '2027-01-04T11:00Z' }: Beginning,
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
    for (const one of [mate, self]) await one.change(buildTown);
    const device = new Device(game, app, 'owner');
    const owner = new Owner(game, device, mate, self.member.shortId, edition, seededRandom(seed));
    owner.goalsAtFirst = Object.values(self.campaign.quest).filter(isQuestGroupClear).length;
    await owner.open();
    await owner.comeHome();
    return owner;
  }

  /** With what was asked of the server since the last note. */
  note(what: string) {
    const asked = this.device.posts.slice(this.noted).filter(({ path }) => path !== '/campaign/refresh');
    this.noted = this.device.posts.length;
    if (asked.length) this.diary.push(`    → ${asked.map(({ path }) => path).join(' ')}`);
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
  /** At his session. */
  private async glance() {
    if (this.edition !== 'focus') return;
    const { account } = await this.getRecords();
    const activity = account.member.currentActivity;
    if (!this.isHeld && this.page === 'FocusPage') {
      this.isPaused = this.device.inside.eyes.find('Resume') !== undefined;
    }
    const keeper =
      [this.device, this.other].find((one) => one && one.store.get('DeviceName') === activity?.keeper) ?? this.device;
    const isTab = this.device.store === this.other?.store;
    const leftAt = this.other && !isTab ? (this.leftDeviceAt.get(keeper) ?? this.leftLastAt) : this.leftLastAt;
    this.focused.watch(this.game.time, activity, leftAt, this.isPaused);
  }

  async open() {
    if (this.device.isOpen) return;
    await this.device.open();
    this.comeBack();
  }
  close() {
    this.device.close();
    this.leave();
  }
  async sleep(milliseconds: number, isFrozen: boolean) {
    if (!this.device.isOpen) return this.device.pass(milliseconds, milliseconds);
    this.leave();
    await this.device.sleep(milliseconds, isFrozen);
    this.comeBack();
  }
  /** With the app on it, in his pocket, on the table, or in another tab. */
  other?: Device;
  twice = 0;
  readonly leftDeviceAt = new Map<Device, number>();

  /** `way`: what becomes of the one that he had. */
  async takeOther(way: 'on the table' | 'in the pocket' | 'closed' | 'hidden') {
    const { device, other } = this;
    if (!other) throw new Error('he has one only');
    this.note(`  takes the other, this one ${way} (${other.store === device.store ? 'tab' : 'device'} ${other.name})`);
    other.beside = [];
    if (way === 'closed') device.close();
    else if (way !== 'on the table') await device.show(false);
    this.leftDeviceAt.set(device, this.game.time);
    this.device = other;
    this.other = device;
    if (way === 'on the table' || way === 'hidden') other.beside = [device];
    device.beside = [];
    if (!other.isOpen) await other.open();
    await other.show(true);
    this.noted = other.posts.length;
    this.comeBack();
  }

  private leave() {
    this.leftDeviceAt.set(this.device, this.game.time);
    if (this.device.beside.some((one) => one.isOpen && !one.isHidden)) return;
    this.leftAt ??= this.game.time;
    this.leftLastAt = this.leftAt;
  }
  private comeBack() {
    if (this.leftAt !== undefined) this.absences.push({ from: this.leftAt, to: this.game.time });
    this.leftAt = undefined;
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
      before = page;
    }
    if (quiet < seconds) throw new Error('he cannot go on');
  }
  private async putAway(page: PageName) {
    const { vlt, PageID } = this.device.inside.quillmoor;
    const showing = vlt.ui.getParam(PageID[page]);
    const news = this.read(page, Object(showing?.args) as Telling);
    const isTapped = await this.tap(WAYS_OUT[page] ?? 'OK');
    if (!isTapped) await this.device.goBack();
    const isThere = vlt.ui.isPageOpen(PageID[page]) && vlt.ui.getParam(PageID[page]) === showing;
    if (isThere) return;
    if (news) this.news.push(news);
    this.note(news ? `  reads of ${news.of}: ${news.what}` : `  puts away: ${page}`);
  }
  private read(page: PageName, { self, incProcessTime, occasion, title }: Telling): News | undefined {
    switch (page) {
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
      if (error instanceof Error) error.message += `\n${this.diary.join('\n')}\n${this.look()}`;
      throw error;
    } finally {
      this.device.close();
      this.other?.close();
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

  /** Seconds in his records, by date. */
  async getFocusDays() {
    const months = [this.since, this.game.time].map((time) => new Date(time).toISOString().slice(0, 7));
    const days = await this.game.store.run((rows) =>
      months.flatMap((month) => Object.values(rows.get('history', monthKey(this.id, month)) ?? {})),
    );
    return new Map(days.map(({ date, activity }) => [date, activity.reduce((sum, { duration }) => sum + duration, 0)]));
  }

  look() {
    if (!this.device.isOpen) return 'the app is closed';
    const { eyes, quillmoor } = this.device.inside;
    const pages = quillmoor?.vlt.ui?.OpeningPages.map((id) => quillmoor.PageID[id]);
    return `${pages?.join(', ')}\n${eyes.read().join(' | ')}`;
  }
}

/** Of words such as "Away for 1 d 2 h". */
const minutesOf = (words = '') =>
  Object.entries({ d: 1440, h: 60, m: 1 }).reduce((sum, [unit, minutes]) => {
    const count = new RegExp(`(\\d+) ?${unit}`, 'i').exec(words)?.[1] ?? 0;
    return sum + minutes * Number(count);
  }, 0);

/** Some houses that earn, cards to build more, and nobody who says what is to be done. */
function buildTown(state: State) {
  const { account, member, tables, campaign, id } = state;
  account.announcedAt = 1e15;
  member.tutorialQuest.questId = 'none';
  member.chargeRewardClaimed = true;
  member.focusSoloTimes = 9;
  grant(state, [gems(5000), development(3e5)]);
  const houses = [...tables.House.keys()].filter((_, i) => i % 9 === 0).slice(0, 2 * HOUSES);
  const cards = houses.map((house) => addCard(state, house));
  inCampaign(state, (realm) => {
    for (const card of cards.slice(0, HOUSES)) {
      const land = Object.values(campaign.map).find(
        ({ ownerId, fog, cell }) => !ownerId && !fog && /^[567]/.test(cell),
      );
      if (!land) return;
      claimLand(realm, id, land.id);
      finishClaim(realm, land.id);
      startBuild(realm, id, card, land.id);
      finishBuild(realm, land.id);
    }
  });
}
