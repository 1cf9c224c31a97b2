import type { Browser, Page } from 'playwright';
import type { Edition } from '../content/tables/read';
import { pick, type Random, seededRandom } from '../rules/random';
import { type Play, play } from '../server/testing/play';
import { openPage } from './browser';
import { wind } from './clockwork';
import { Hands } from './hands';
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
export function look(): Sight | undefined {
  interface Thing extends Seen {
    eventMode?: string;
    /** What it is painted on. */
    panel?: { path: string };
    /** Of a slider. */
    progress?: number;
    /** Of a list: how far it is scrolled, and how much of it is seen, in design pixels. */
    offset?: number;
    viewLength?: number;
    parent?: Thing;
  }
  interface Guide extends Thing {
    step?: { tutorialId: string };
    words: { active: boolean; words: { string: string } };
  }
  const { vlt, PageID, GameContext, stage } = globalThis.quillmoor ?? {};
  const member = GameContext?.getMember();
  if (!vlt?.ui) return undefined;
  const draw = Object.getPrototypeOf(stage).draw as () => void;
  stage.draw = () => {}; // pictures cost most of the time, and nobody looks at them
  draw.call(stage); // places are else as old as the last picture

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
  const around = top === PageID.FocusPage ? [CurrencyBar, BottomMenuBar] : [];
  const all = (top === undefined ? home : [top, ...around]).flatMap((id) => touchable(page(id)).map(eyes.placeOf));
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
    if (top === PageID.FilterOptionView) return { ...anywhere, why: 'wants no list' }; // the task was done meanwhile
    const isDone = member?.tutorialQuest?.state === 2;
    const isFocusAsked = () =>
      vlt.config.get('TutorialQuest', member?.tutorialQuest?.questId ?? '')?.ObjectiveType === '12';
    if (top === PageID.FocusPage && (isDone || !isFocusAsked())) {
      const town = member?.campaignClearTimes ? find(page(BottomMenuBar), 'switch') : undefined;
      return town && { ...eyes.placeOf(town), why: 'knows the way home' }; // newcomers are led
    }
    const buttons = [
      'enlargeBtn',
      'rightBtn',
      ...(top === PageID.CampaignHomeUpgradeView ? ['upgradeBtn'] : []), // elsewhere it leads there
      ...(isDone ? [] : ['claimBtn', 'submitBtn', 'jumpBtn', 'offer', 'visitor']),
      'confirmBtn',
      'okBtn',
      'closeBtn',
      'backBtn',
      'close',
      'btns',
      'btn',
    ];
    const way = top !== undefined && buttons.map((name) => find(page(top), name)).find(Boolean);
    if (way) {
      scrollTo(way);
      return { ...eyes.placeOf(way), why: 'goes on' };
    }
    const done = find(widget, 'hand')?.parent;
    return done && { ...eyes.placeOf(done), why: 'claims' };
  }

  function scrollTo(thing: Thing) {
    let list = thing.parent;
    while (list && list.viewLength === undefined) list = list.parent;
    if (!list) return;
    const { offset = 0, viewLength = 0 } = list;
    const below = ((eyes.placeOf(thing).y - eyes.placeOf(list).y) * stage.width) / innerWidth;
    if (Math.abs(below) < viewLength / 2) return;
    list.offset = offset + below;
    draw.call(stage);
  }
}

/** Nor is anybody there to enjoy the music. Runs in the page before the app. */
function beQuick() {
  AudioContext.prototype.decodeAudioData = () => new Promise(() => {});
  Object.assign(globalThis, {
    /** It knows its size, and is never unpacked. */
    async createImageBitmap(file: Blob) {
      const image = new Image();
      image.src = URL.createObjectURL(file);
      await new Promise((done) => image.addEventListener('load', done));
      return Object.assign(image, { close() {} });
    },
  });
}

export const DEVICE = 'newcomer';
/** Nobody taps faster than he looks. */
const PACE = 1200;
/** With nothing to do, one asks what the task wants. */
const PATIENCE = 6000;
/** While he focuses, he seldom looks at the phone. */
const AWAY = 60_000;
/** When a task takes so long, one puts the phone away for some hours. */
const BOREDOM = 180_000;
const REST = 14_400_000;
/** Back from there, one sees soon when there is still nothing to do. */
const GLANCE = 15_000;
/** Taps on the same thing that change nothing. */
const STUBBORN = 4;
/** He is sent somewhere for the same thing, without doing anything there. */
const CIRCLES = 4;
/** These only ask how things are. */
const QUESTION = /\/(get|refresh)\w*$/;
/** Of the taps of one who strays. */
const STRAYING = 2 / 3;

/**
 * `strays`: taps something or other, and now and then what the guide shows. `restarts`: closes the app after each tap;
 * what takes several taps he would never do so, and taps once more each time until it is done.
 */
export type Habit = 'strays' | 'restarts';

export interface Setting {
  name?: string;
  edition?: Edition;
  /** Folder of the built app. */
  app: string;
  /** Of the server's answers, in milliseconds. */
  delay?: number;
  width?: number;
  height?: number;
  /** Most just follow the guide. */
  habit?: Habit;
  /** Another seed strays elsewhere. */
  seed?: string;
  /** Where the server keeps its data, and the time at which it goes on. */
  folder?: string;
  time?: number;
}

/** A new player with a real browser and a server of his own. */
export class Newcomer extends Hands<Page> {
  /** Errors, taps that nothing has answered, and ways that lead nowhere. */
  readonly faults: string[] = [];
  private idleSince: number;
  private busySince: number;
  /** For the sake of this quest. */
  private hasRested = false;
  private quest = '';
  private last = '';
  private repeated = 0;
  /** How often each step has been followed since he last did something. */
  private readonly followed = new Map<string, number>();
  private taps = 0;
  /** Before he closes the app. */
  private mostTaps = 0;
  /** How often he has begun from there. */
  private readonly tries = new Map<string, number>();

  private constructor(
    page: Page,
    name: string,
    readonly server: Play,
    private readonly address: string,
    public time: number,
    private readonly habit: Habit | undefined,
    private readonly random: Random,
  ) {
    super(page, name);
    this.idleSince = time;
    this.busySince = time;
    page.on('pageerror', (error) => this.faults.push(error.stack ?? error.message));
    page.on('console', (message) => message.type() === 'error' && this.faults.push(message.text()));
    page.on('request', (request) => {
      if (request.method() === 'POST' && !QUESTION.test(request.url())) this.followed.clear();
    });
  }

  static async join(browser: Browser, { seed = 'newcomer', ...setting }: Setting) {
    const { name = DEVICE, edition, app, delay, width, height, habit, folder, time } = setting;
    const page = await openPage(browser, { deviceId: DEVICE, isNew: time === undefined, isSeen: false, width, height });
    page.setDefaultNavigationTimeout(0); // a busy machine takes its time
    const server = play({ edition, app, folder });
    server.time = time ?? server.time;
    await wind(page, server, delay);
    await page.addInitScript(beQuick);
    const address = await server.listen();
    const player = new Newcomer(page, name, server, address, server.time, habit, seededRandom(seed));
    await player.restart();
    return player;
  }

  override async leave() {
    await super.leave();
    await this.server.stop();
  }

  /** Waits for the app to start. */
  async look(): Promise<Sight> {
    for (;;) {
      await this.pass(1); // what has just opened takes its place with the next picture
      const sight = await this.evaluate(look);
      if (sight && (sight.isHome || sight.tap)) return sight;
      await this.pass(100);
      this.idleSince = this.time;
      await this.window.waitForTimeout(20); // files come in the machine's own time
    }
  }

  /** Until he is there, or something is wrong. Tells what he sees then. */
  async play(isThere: (sight: Sight) => boolean, mostSteps: number): Promise<Sight> {
    let sight = await this.look();
    for (let step = 0; step < mostSteps && !isThere(sight) && this.faults.length === 0; step++) {
      await this.act(sight);
      sight = await this.look();
    }
    return sight;
  }

  /** Does the next thing, in his own way. */
  async act(sight: Sight) {
    if (this.habit === 'restarts' && sight.tap) return this.hurry(sight);
    if (this.habit === 'strays' && this.random() < STRAYING) return this.stray(sight);
    return this.follow(sight);
  }

  private async hurry(sight: Sight) {
    if (this.taps === 0) {
      const { quest, step, lands, buildings } = sight;
      const start = [quest, step, lands, buildings].join();
      this.mostTaps = (this.tries.get(start) ?? 0) + 1;
      this.tries.set(start, this.mostTaps);
    }
    await this.follow(sight);
    this.taps = (this.taps + 1) % this.mostTaps;
    if (this.taps === 0) await this.restart();
  }

  /** Does the one thing that the guide shows. */
  private async follow(sight: Sight) {
    const { quest, tap, task } = sight;
    if (quest !== this.quest) {
      this.busySince = this.time;
      this.hasRested = false;
    }
    this.quest = quest;
    const isFocusing = sight.page === 'FocusPage' && !tap;
    if (sight.page.startsWith('Focus')) this.busySince = this.time; // a session takes its time
    if (tap) {
      this.idleSince = this.time;
      await this.watch(sight, tap);
      if (this.time - this.busySince > BOREDOM) await this.rest();
      return this.touch(tap);
    }
    if (isFocusing) await this.leap(AWAY);
    if (!task || this.time - this.idleSince < PATIENCE) return this.pass(500);
    if (this.time - this.busySince > (this.hasRested ? GLANCE : BOREDOM)) await this.rest();
    this.idleSince = this.time;
    return this.touch(task);
  }

  /** Taps something or other. */
  private async stray({ all }: Sight) {
    this.last = '';
    this.followed.clear();
    const place = pick(all, this.random);
    if (place) await this.touch(place);
    else await this.pass(PACE);
  }

  /** Closes the app and opens it again. */
  async restart() {
    this.last = '';
    this.followed.clear();
    await this.window.goto(this.address);
  }

  private async touch(place: Place) {
    await this.tap(place);
    await this.pass(PACE);
  }

  private async pass(milliseconds: number) {
    try {
      this.time = await this.evaluate(
        (time) => globalThis.clockwork.pass(time).then(() => globalThis.clockwork.now),
        milliseconds,
      );
    } catch (error) {
      if (!String(error).includes('navigation')) throw error;
      const hasLeft = await this.evaluate(() => location.href === 'about:blank');
      if (hasLeft) await this.restart(); // he comes back
    }
  }

  protected override blink() {
    return this.pass(200);
  }
  /** After each tap he waits in the game's time. */
  protected override async see() {}

  private async rest() {
    await this.leap(REST);
    this.followed.clear();
    this.busySince = this.time + REST;
    this.hasRested = true;
  }

  /** Nothing happens until later. */
  private leap(milliseconds: number) {
    return this.evaluate((time) => globalThis.clockwork.leap(time), milliseconds);
  }

  private async watch({ all: _, ...sight }: Sight, place: Place) {
    const { step, page, quest } = sight;
    if (step && page === 'MainUIPage') {
      const times = (this.followed.get(step) ?? 0) + 1;
      this.followed.set(step, times);
      if (times === CIRCLES) this.faults.push(`step ${step} of quest ${quest} leads nowhere`);
    }
    const now = JSON.stringify(sight);
    this.repeated = now === this.last ? this.repeated + 1 : 0;
    this.last = now;
    if (this.repeated !== STUBBORN) return;
    const touched = await this.evaluate((there) => eyes.touchAt(there), place);
    this.faults.push(`${touched} does not answer: ${now}`);
  }
}
