import type { Page } from 'playwright';

export interface Sight {
  /** Where to tap next, in the window's pixels; nothing when there is only waiting. */
  tap?: { x: number; y: number; why: string };
  /** What the player sees of his progress. */
  quest: string;
  buildings: number;
  pages: string[];
}

/** What a player sees who does only what the guide shows him. Runs in the app. */
function look(): Sight {
  const { vlt, PageID, GameContext, stage } = globalThis.quillmoor;
  const member = GameContext.getMember();
  const pages = vlt.ui.OpeningPages.map((id) => PageID[id]);
  const sight: Sight = {
    quest: `${member?.tutorialQuest?.questId}/${member?.tutorialQuest?.state}`,
    buildings: Object.values(member?.building ?? {}).filter(({ cellId }) => cellId).length,
    pages,
  };
  type Seen = {
    x: number;
    y: number;
    width?: number;
    label?: string;
    visible: boolean;
    children: Seen[];
    parent?: Seen;
    eventMode?: string;
    toGlobal(at: { x: number; y: number }): { x: number; y: number };
  };
  const scale = innerWidth / stage.width;
  const tapAt = (node: Seen, why: string): Sight => {
    const { x, y } = node.toGlobal({ x: 0, y: 0 });
    return { ...sight, tap: { x: x * scale, y: y * scale, why } };
  };
  const find = (from: Seen | undefined, name: string): Seen | undefined => {
    if (!from?.visible) return undefined;
    if (from.label === name) return from;
    for (const child of from.children) {
      const found = find(child, name);
      if (found) return found;
    }
    return undefined;
  };
  const shown = (id: number) => (vlt.ui.isPageOpen(id) ? (vlt.ui.getPage(id) as unknown as Seen) : undefined);

  if (!vlt.ui.isPageOpen(PageID.EffectPage)) {
    const consent = find(shown(PageID.CommonAlert), 'rightBtn');
    return consent ? tapAt(consent, 'consent') : sight;
  }
  if (shown(PageID.WaitingAlert)) return sight;
  const middle = { tap: { x: innerWidth / 2, y: innerHeight * 0.45, why: 'go on' } };
  if (shown(PageID.DialogPage)) return { ...sight, ...middle };
  const rewards = shown(PageID.ClaimRewardViewLite);
  const closes = find(rewards, 'closeBtn') ?? find(rewards, 'okBtn') ?? find(rewards, 'btns');
  if (closes) return tapAt(closes, 'take the reward');
  const guide = shown(PageID.TutorialPage);
  const hand = find(guide, 'hand');
  if (hand) return tapAt(hand, 'follow the hand');
  if (guide?.eventMode === 'static') return { ...sight, ...middle };
  const home = ['CurrencyBar', 'CampaignPage', 'EffectPage', 'TinyTipsPage', 'BottomMenuBar', 'MainUIPage'];
  const above = vlt.ui.OpeningPages.findLast((id) => !home.includes(PageID[id]));
  const way = above && (find(shown(above), 'closeBtn') ?? find(shown(above), 'close'));
  if (way) return tapAt(way, 'close what lies above');
  const done = find(shown(PageID.MainUIPage), 'hand');
  if (done?.parent) return tapAt(done.parent, 'take the reward of a task');
  return sight;
}

export const see = (page: Page) => page.evaluate(look);

/** The task on the home screen: a tap shows where it can be done. */
const askTask = (page: Page) =>
  page.evaluate(() => {
    const { vlt, PageID, stage } = globalThis.quillmoor;
    const home = vlt.ui.getPage(PageID.MainUIPage) as unknown as {
      getChildByLabel(name: string, deep: boolean): { toGlobal(at: object): { x: number; y: number } } | null;
    };
    const { x, y } = home.getChildByLabel('tutorialWidget', true)?.toGlobal({ x: 0, y: 0 }) ?? {
      x: 100,
      y: stage.height - 230,
    };
    const scale = innerWidth / stage.width;
    return { x: x * scale, y: y * scale };
  });

export interface Journey {
  /** Lets time pass on the server while the player has nothing to do. */
  wait(): void;
  until(sight: Sight): boolean;
  steps?: number;
  tell?(step: number, sight: Sight): void;
}

/** Looks without anything to do, after which a player asks what his task wants. */
const PATIENCE = 15;

/** Does what the guide shows, tap by tap. Fails when nothing moves any more. */
export async function followGuide(page: Page, { wait, until, steps = 600, tell }: Journey): Promise<Sight> {
  await page.waitForFunction(() => globalThis.quillmoor?.vlt.ui, undefined, { timeout: 60_000 });
  let idle = 0;
  for (let step = 0; step < steps; step++) {
    const sight = await see(page);
    tell?.(step, sight);
    if (until(sight)) return sight;
    idle = sight.tap ? 0 : idle + 1;
    if (idle > PATIENCE && sight.pages.includes('MainUIPage')) {
      const { x, y } = await askTask(page);
      await page.mouse.click(x, y);
      idle = 0;
    } else if (sight.tap) await page.mouse.click(sight.tap.x, sight.tap.y);
    else wait();
    await page.waitForTimeout(sight.tap ? 1200 : 300); // nobody taps faster than he looks
  }
  throw new Error(`the guide leads nowhere: ${JSON.stringify(await see(page))}`);
}
