import type { Browser, Page } from 'playwright';
import type { Edition } from '../content/tables/read';
import { pick, seededRandom } from '../rules/random';
import { type Play, play } from '../server/play';
import { openPage } from './browser';
import { wind } from './clockwork';
import type { Place, Seen } from './sight';

/** What there is to see. */
export interface Sight {
  /** Quest and its state. */
  quest: string;
  /** Step of the guide, and what it says. */
  step?: string;
  words?: string;
  resets: number;
  lands: number;
  buildings: number;
  development: number;
  /** The page on top. */
  page: string;
  isHome: boolean;
  /** What somebody does who follows the guide; nothing when there is only waiting. */
  tap?: Place & { why: string };
  /** The task on the home screen. */
  task?: Place;
  /** Everything that could be tapped. */
  all: readonly Place[];
}

/** Runs in the app. */
function look(): Sight | undefined {
  interface Thing extends Seen {
    eventMode?: string;
    /** What it is painted on. */
    panel?: { path: string };
    /** Of a slider. */
    progress?: number;
    parent?: Thing;
  }
  interface Guide extends Thing {
    step?: { tutorialId: string };
    words: { active: boolean; words: { string: string } };
  }
  const { vlt, PageID, GameContext, stage } = globalThis.quillmoor ?? {};
  const member = GameContext?.getMember();
  if (!vlt?.ui) return undefined;
  const draw = Object.getPrototypeOf(stage.app).render as () => void;
  stage.app.render = () => {}; // pictures cost most of the time, and nobody looks at them
  draw.call(stage.app); // places are else as old as the last picture

  const find = (from: Thing | undefined, name: string) =>
    eyes.all(from).find(({ label, panel }) => label === name && !panel?.path.endsWith('grey'));
  const findCancel = (from: Thing) => eyes.all(from).find(({ panel }) => panel?.path === 'ui/button-sand');
  const touchable = (from: Thing | undefined) => eyes.all(from).filter(({ eventMode }) => eventMode === 'static');
  const page = (id: number) => (vlt.ui.isPageOpen(id) ? (vlt.ui.getPage(id) as unknown as Thing) : undefined);

  const { CurrencyBar, CampaignPage, BottomMenuBar, MainUIPage, EffectPage, TinyTipsPage, TutorialPage } = PageID;
  const home = [CurrencyBar, CampaignPage, BottomMenuBar, MainUIPage, EffectPage, TinyTipsPage, TutorialPage];
  const layerOf = (id: number) => vlt.ui.getParam(id)?.zIndex ?? 0;
  const others = vlt.ui.OpeningPages.filter((id) => !home.includes(id)).reverse();
  const [top] = others.sort((one, other) => layerOf(other) - layerOf(one));
  const guide = page(TutorialPage) as Guide | undefined;
  const story = eyes.all(page(PageID.OpeningPage)).flatMap(({ string }) => (typeof string === 'string' ? string : []));
  const words = guide?.step && guide.words.active ? guide.words.words.string : story.join(' ');
  const widget = find(page(MainUIPage), 'tutorialWidget');
  const anywhere = { x: innerWidth / 2, y: innerHeight * 0.45 };
  const all = (top === undefined ? home : [top]).flatMap((id) => touchable(page(id)).map(eyes.placeOf));
  return {
    quest: `${member?.tutorialQuest?.questId}/${member?.tutorialQuest?.state}`,
    step: guide?.step?.tutorialId,
    words: words.replace(/<[^>]*>/g, ''),
    resets: member?.campaignClearTimes ?? 0,
    lands: GameContext.getCampaign()?.oneself?.landProgress ?? 0,
    buildings: Object.values(member?.building ?? {}).filter(({ cellId }) => cellId).length,
    development: GameContext.getCampaign()?.developmentValue ?? 0,
    page: PageID[top ?? MainUIPage],
    isHome: page(EffectPage) !== undefined,
    tap: whatToTap(),
    task: widget && eyes.placeOf(widget),
    all: all.filter(({ x, y }) => x > 0 && x < innerWidth && y > 0 && y < innerHeight),
  };

  function whatToTap(): Sight['tap'] {
    if (page(PageID.WaitingAlert)) {
      const cancel = findCancel(stage.root.children.at(-1) as unknown as Thing); // the test store asks above all pages
      return cancel && { ...eyes.placeOf(cancel), why: 'cancels' };
    }
    const length = top === PageID.FocusPage && member?.campaignClearTimes ? find(page(top), 'timeSlider') : undefined;
    if (length?.progress === 0) return { ...eyes.placeOf(length), why: 'takes an hour' }; // who may choose has a use for it
    const hand = find(guide, 'hand');
    if (hand) return { ...eyes.placeOf(hand), why: 'follows the hand' };
    if (guide?.eventMode === 'static') return { ...anywhere, why: 'reads' };
    if (top === PageID.DialogPage || top === PageID.OpeningPage) return { ...anywhere, why: 'reads' };
    const isDone = member?.tutorialQuest?.state === 2;
    const buttons = [
      'rightBtn',
      ...(isDone ? [] : ['claimBtn', 'submitBtn', 'jumpBtn']),
      'confirmBtn',
      'closeBtn',
      'close',
      'btns',
      'btn',
    ];
    const way = top !== undefined && buttons.map((name) => find(page(top), name)).find(Boolean);
    if (way) return { ...eyes.placeOf(way), why: 'goes on' };
    const done = find(widget, 'hand')?.parent;
    return done && { ...eyes.placeOf(done), why: 'claims' };
  }
}

/** Nobody taps faster than he looks. */
const PACE = 1200;
/** With nothing to do, one asks what the task wants. */
const PATIENCE = 6000;
/** While he focuses, he seldom looks at the phone. */
const AWAY = 60_000;
/** When a task takes so long, one puts the phone away for some hours. */
const BOREDOM = 180_000;
const REST = 14_400_000;
/** Taps on the same thing that change nothing. */
const STUBBORN = 4;

export interface Setting {
  edition?: Edition;
  /** Folder of the built app. */
  app: string;
  /** Of the server's answers, in milliseconds. */
  delay?: number;
  width?: number;
  height?: number;
  /** Where the server keeps its data, and the time at which it goes on. */
  folder?: string;
  time?: number;
}

/** A new player with a real browser and a server of his own. */
export class Newcomer {
  /** Errors, and taps that nothing has answered. */
  readonly faults: string[] = [];
  private readonly random = seededRandom('newcomer');
  private idleSince: number;
  private busySince: number;
  private quest = '';
  private last = '';
  private repeated = 0;

  private constructor(
    readonly page: Page,
    readonly server: Play,
    public time: number,
  ) {
    this.idleSince = time;
    this.busySince = time;
    page.on('pageerror', (error) => this.faults.push(error.stack ?? error.message));
    page.on('console', (message) => message.type() === 'error' && this.faults.push(message.text()));
  }

  static async join(browser: Browser, { edition, app, delay, width, height, folder, time }: Setting) {
    const page = await openPage(browser, { width, height, density: 0.1 });
    const server = play({ edition, app, folder });
    server.time = time ?? server.time;
    await wind(page, server, delay);
    await page.addInitScript((isKnown) => {
      localStorage.setItem('currentDeviceId', 'newcomer');
      if (isKnown) localStorage.setItem('PrivacyConfirm', 'true');
    }, time !== undefined);
    await page.goto(await server.listen());
    return new Newcomer(page, server, server.time);
  }

  async leave() {
    await this.page.close();
    await this.server.stop();
  }

  /** Waits for the app to start. */
  async look(): Promise<Sight> {
    for (;;) {
      const sight = await this.page.evaluate(look);
      if (sight && (sight.isHome || sight.tap)) return sight;
      await this.pass(100);
      await this.page.waitForTimeout(20); // files come in the machine's own time
    }
  }

  /** Does the one thing that the guide shows. */
  async follow(sight: Sight) {
    const { quest, tap, task } = sight;
    if (quest !== this.quest) this.busySince = this.time;
    this.quest = quest;
    const isFocusing = sight.page === 'FocusPage' && !tap;
    if (sight.page.startsWith('Focus')) this.busySince = this.time; // a session takes its time
    if (tap) {
      this.idleSince = this.time;
      this.watch(sight);
      if (this.time - this.busySince > BOREDOM) await this.rest();
      return this.tap(tap);
    }
    if (isFocusing) await this.leap(AWAY);
    if (!task || this.time - this.idleSince < PATIENCE) return this.pass(500);
    if (this.time - this.busySince > BOREDOM) await this.rest();
    this.idleSince = this.time;
    return this.tap(task);
  }

  /** Taps something or other. */
  async stray({ all }: Sight) {
    const place = pick(all, this.random);
    if (place) await this.tap(place);
    else await this.pass(PACE);
  }

  /** Closes the app and opens it again. */
  async restart() {
    await this.page.reload();
    this.idleSince = this.time;
  }

  private async tap({ x, y }: Place) {
    await this.page.mouse.click(x, y);
    await this.pass(PACE);
  }

  private async pass(milliseconds: number) {
    this.time = await this.page.evaluate(
      (time) => globalThis.clockwork.pass(time).then(() => globalThis.clockwork.now),
      milliseconds,
    );
  }

  private async rest() {
    await this.leap(REST);
    this.busySince = this.time + REST;
  }

  /** Nothing happens until later. */
  private leap(milliseconds: number) {
    return this.page.evaluate((time) => globalThis.clockwork.leap(time), milliseconds);
  }

  private watch({ all: _, ...sight }: Sight) {
    const now = JSON.stringify(sight);
    this.repeated = now === this.last ? this.repeated + 1 : 0;
    this.last = now;
    if (this.repeated === STUBBORN) this.faults.push(`nothing answers: ${now}`);
  }
}
