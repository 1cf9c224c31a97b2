/** What the app asks of a phone with a fine screen: its line, its memory, its battery. */
import { resolve } from 'node:path';
import type { Page } from 'playwright';
import { middleOf } from '../../rules/amount';
import { openLine } from '../../server/testing/line';
import { play } from '../../server/testing/play';
import { openBrowser, openPage, untilHome } from '../browser';
import { Hands } from '../hands';
import { backHome, showPage } from '../pages';
import { town } from '../town';
import { measureWork } from './app';
import { countTextures } from './chip';

const DENSITY = 2;
/** Ten megabits a second. */
const PHONE_LINE = { delay: 30, rate: 1250 };
/** So much slower than this machine a phone is. */
const SLOWER = 4;
/** In milliseconds. */
const TIDY = 100_000;
const LEAST = 1500;
const MEGABYTE = 1024 * 1024;
const WALK = [
  'CampaignHomePage',
  'BagPage',
  'BookPage',
  'ShopGiftPage',
  'CardPackPage',
  'MilestonePage',
  'TradePage',
  'WonderPage',
  'RecordPage',
  'CampaignCelebrityView',
];

interface Start {
  /** Megabytes on the line. */
  untilQuestion: number;
  untilVillage: number;
  /** Milliseconds until the village can be touched, without the time that the answer to the question takes. */
  first: number;
  second: number;
}
let start: Promise<Start> | undefined;
/** Now and then one takes longer by chance: the middle one counts. */
const TIMES = 3;

/** The first start of a new player on a phone's line, and his second one. */
export function starts(): Promise<Start> {
  start ??= measureStarts();
  return start;
}

async function measureStarts(): Promise<Start> {
  const all: Start[] = [];
  for (let i = 0; i < TIMES; i++) all.push(await startTwice());
  return {
    untilQuestion: middleOf(all.map(({ untilQuestion }) => untilQuestion)),
    untilVillage: middleOf(all.map(({ untilVillage }) => untilVillage)),
    first: middleOf(all.map(({ first }) => first)),
    second: middleOf(all.map(({ second }) => second)),
  };
}

async function startTwice(): Promise<Start> {
  const game = play({ app: resolve('build') });
  game.time = Date.now();
  const { port } = new URL(await game.listen());
  const line = await openLine({ host: '127.0.0.1', port: Number(port) }, PHONE_LINE);
  const browser = await openBrowser();
  const page = await openPage(browser, { isSeen: false, isFluent: true, density: DENSITY, isNew: true });
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });

  let begin = performance.now();
  await page.goto(`http://127.0.0.1:${line.port}`, { waitUntil: 'commit' });
  await page.waitForFunction(() => globalThis.eyes?.find('CommonAlert/rightBtn'), undefined, { timeout: 180_000 });
  const untilQuestion = line.megabytes;
  const thinking = performance.now();
  await new Hands(page, 'newcomer').tap('CommonAlert/rightBtn');
  begin += performance.now() - thinking;
  await untilTouched(page);
  const first = performance.now() - begin;
  const untilVillage = line.megabytes;

  await page.waitForTimeout(3000); // what is still on its way comes
  await page.goto('about:blank');
  begin = performance.now();
  await page.goto(`http://127.0.0.1:${line.port}`, { waitUntil: 'commit' });
  await page.waitForTimeout(LEAST); // to be asked whether it stands costs a slow page time
  await untilTouched(page);
  const second = performance.now() - begin;
  await browser.close();
  await line.close();
  await game.stop();
  return { untilQuestion, untilVillage, first, second };
}

async function untilTouched(page: Page) {
  await untilHome(page);
  await page.waitForFunction(() => !eyes.isHeld());
}

interface Memory {
  /** Megabytes of textures. */
  village: number;
  afterWalk: number;
}
let memory: Promise<Memory> | undefined;

/** What lies on the graphics chip while a village is shown, and again after a walk through many pages. */
export function textures(): Promise<Memory> {
  memory ??= measureTextures();
  return memory;
}

async function measureTextures(): Promise<Memory> {
  const { page, leave } = await openTown(DENSITY);
  const village = await textureBytes(page);
  await walk(page);
  const afterWalk = await textureBytes(page);
  await leave();
  return { village: village / MEGABYTE, afterWalk: afterWalk / MEGABYTE };
}

/** A window on a town of 24 plots, in which nothing is drawn: other than that, the graphics chip hears everything. */
async function openTown(density: number) {
  const { game, player, address, deviceId } = await town('game');
  await player.change(({ own }) => {
    delete own.offlineEarning; // "Welcome Back!" would stand over it
  });
  const browser = await openBrowser();
  const page = await openPage(browser, { isSeen: false, isFluent: true, density, deviceId });
  await page.addInitScript(countTextures);
  await page.goto(address);
  await untilTouched(page);
  await page.waitForTimeout(3000);
  const leave = async () => {
    await browser.close();
    await game.stop();
  };
  return { game, page, leave };
}

const textureBytes = (page: Page) => page.evaluate(() => globalThis.getTextureBytes());

/** Through many pages and back, and long enough at home that the app may tidy up. */
async function walk(page: Page) {
  for (const name of WALK) {
    if (!(await showPage(page, name))) throw new Error(`${name} does not open`);
    await page.waitForTimeout(500);
    await backHome(page);
  }
  await page.waitForTimeout(TIDY);
}

/** Milliseconds in a second that a village keeps the page's thread busy while nobody touches it. */
export async function idleVillage() {
  const { game, page, leave } = await openTown(0.1);
  const clock = setInterval(() => {
    game.time = Date.now(); // else no building would ever pay
  }, 100);
  await page.waitForTimeout(60_000); // he puts it down
  const { work } = await measureWork(page, 60); // in which each building pays once
  clearInterval(clock);
  await leave();
  return work;
}
