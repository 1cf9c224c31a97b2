import type { Page } from 'playwright';
import { expect, it } from 'vitest';
import { isHome, openPage } from './browser';
import { Person } from './person';
import type { Game } from './running';
import { openStand } from './stand';

const LONG = 600_000;
/** The plot that lies open from the start, and a wild one beside it. */
const HOME = '2-2';
const WILD = '3-2';
const TROUBLE = 'There is something wrong with the connection. Please try again later.';

const stand = openStand();

/** `silence`: the answer, and the next one too, by which the app asks after the first. */
type Loss = 'request' | 'answer' | 'server' | 'silence';

/** The way between the app and its server: slow, and on it things get lost. */
class RoughWay {
  private readonly losses = new Map<string, Loss>();
  private count = 0;

  constructor(private readonly restart: () => Promise<void>) {}

  /** The next request of this path, its answer, or the server together with the answer. */
  lose(path: string, what: Loss) {
    this.losses.set(path, what);
  }

  /** Every request takes one, two or three seconds. */
  lay(page: Page) {
    return page.route('**/*', async (route) => {
      const request = route.request();
      if (request.method() !== 'POST') return route.continue();
      const path = new URL(request.url()).pathname;
      const loss = this.losses.get(path);
      this.losses.delete(path);
      await new Promise((done) => setTimeout(done, 1000 * (1 + (this.count++ % 3))));
      if (loss === 'request') return route.abort('connectionreset');
      const response = await route.fetch();
      if (loss === 'server') await this.restart();
      if (loss === 'silence') this.lose('/campaign/refresh', 'answer');
      return loss ? route.abort('connectionreset') : route.fulfill({ response });
    });
  }
}

/** How things stand, as the app knows it. */
const look = (person: Person) =>
  person.evaluate(() => {
    const { GameContext } = globalThis.quillmoor;
    const own = GameContext.getCampaign()?.oneself;
    const cards = Object.values(GameContext.getMember()?.building ?? {});
    return {
      /** By the plot on which the building stands. */
      levels: Object.fromEntries(cards.map(({ cellId = 'bag', level }) => [cellId, level])),
      land: own?.landProgress ?? 0,
      earned: own?.development.gained ?? 0,
      spent: own?.development.lost ?? 0,
    };
  });
type Standing = Awaited<ReturnType<typeof look>>;

/** The same, as the server has stored it. */
async function stored({ server }: Game, person: Person): Promise<Standing> {
  const deviceId = await person.evaluate(() => localStorage.getItem('currentDeviceId') ?? '');
  const { member, own } = await server.join(deviceId);
  const levels = Object.values(member.building).map(({ cellId = 'bag', level }) => [cellId, level]);
  const { gained, lost } = own.development;
  return { levels: Object.fromEntries(levels), land: own.landProgress, earned: gained, spent: lost };
}

/** Plays a new account from the splash to a village that grows, and tells how often the connection failed. */
async function firstMinutes(person: Person, game: Game) {
  let failures = 0;

  /** Does what leads there. When the connection has failed he is told, and looks first: it may be done all the same. */
  async function reach(isDone: (now: Standing) => boolean, tries: () => Promise<void>) {
    while (!isDone(await look(person))) {
      await tries();
      await person.isFree();
      if (!(await person.sees(TROUBLE))) continue;
      failures++;
      await person.tap('OK');
      await person.untilGone(TROUBLE);
    }
  }
  /** Each tap also leads on in what the guide has to tell. */
  const open = (plot: string, panel: string) =>
    person.wait(panel, async () => {
      if (!(await person.sees(panel))) await person.tapPlot(plot);
      return person.sees(panel);
    });
  async function build(plot: string, house: string) {
    await open(plot, 'CampaignConstructView');
    await person.tap('face');
    await person.untilSeen(house);
    expect(await person.sees('preview')).toBe(true);
    await person.tap('Build');
    await person.wait(`${house} to rise`, async () => (await person.sees('site')) || (await person.sees(TROUBLE)));
  }

  await person.tap('Agree');
  await person.until(isHome);
  await reach(
    ({ levels }) => levels[HOME] === 1,
    () => build(HOME, 'Leather Tent'),
  );

  game.skip(70_000);
  await person.untilSeen('bubble'); // the home has made something
  await reach(
    ({ earned }) => earned >= 10,
    () => person.tapPlot(HOME),
  );

  await reach(
    ({ land }) => land === 2,
    async () => {
      await open(WILD, 'CampaignReclaimView');
      await person.tap('Clear');
    },
  );
  const hasCard = ({ levels }: Standing) => 'bag' in levels;
  await reach(hasCard, () => person.tap(/\(1\/1\)$/));
  await reach(
    ({ levels }) => levels[WILD] === 1,
    () => build(WILD, 'Woodcutter’s Hut'),
  );

  await open(HOME, 'BuildingOperationView');
  await person.tap('Details');
  const hasRisen = ({ levels }: Standing) => levels[HOME] === 2;
  await reach(hasRisen, async () => {
    await person.tap('Level Up'); // nothing is held up meanwhile, and a second tap asks for a second level
    await person.wait('an answer', async () => (await person.sees(TROUBLE)) || hasRisen(await look(person)));
  });
  await person.untilSeen(/^2$/); // the level
  return failures;
}

async function come(game: Game, prepare?: (page: Page) => Promise<unknown>) {
  const person = stand.seat(new Person(await openPage(stand.browser, { isSeen: false }), 'newcomer'));
  await prepare?.(person.window);
  await person.window.goto(game.address);
  return person;
}

it(
  'leads a new player who taps what he likes to a village that grows',
  async () => {
    const game = await stand.start('game');
    const person = await come(game);
    expect(await firstMinutes(person, game)).toBe(0);
    expect(await stored(game, person)).toMatchObject({ levels: { [HOME]: 2, [WILD]: 1 }, land: 2, spent: 10 });
  },
  LONG,
);

it(
  'loses nothing and does nothing twice on a slow way, on which requests, answers and the server get lost',
  async () => {
    const game = await stand.start('game', { isStored: true });
    const way = new RoughWay(game.restart);
    way.lose('/campaignBuilding/construct', 'answer');
    way.lose('/campaignLand/collect', 'request');
    way.lose('/campaignLand/claim', 'server');
    way.lose('/campaignBuilding/level', 'silence');
    const person = await come(game, (page) => way.lay(page));
    expect(await firstMinutes(person, game)).toBe(1); // of the others he hears nothing
    const known = await look(person);
    expect(known).toMatchObject({ levels: { [HOME]: 2, [WILD]: 1 }, land: 2, spent: 10 });
    expect(await stored(game, person)).toMatchObject(known);
    await person.window.unrouteAll({ behavior: 'ignoreErrors' });
  },
  LONG,
);

it(
  'begins anew by itself when the way fails before there is anything to see',
  async () => {
    const game = await stand.start('game');
    let failures = 2;
    const person = await come(game, async (page) => {
      await page.addInitScript(() => localStorage.setItem('PrivacyConfirm', 'true'));
      await page.route('**/EnvConfig.json', (route) =>
        failures-- > 0 ? route.abort('connectionreset') : route.continue(),
      );
    });
    await person.until(isHome);
    expect(failures).toBeLessThan(0);
  },
  LONG,
);
