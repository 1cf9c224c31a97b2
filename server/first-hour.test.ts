import { expect, it } from 'vitest';
import { readTables } from '../content/tables/read';
import { getMaxLevel, getUpgradePrice } from '../rules/card';
import { CellCategory, getCellCategory, isBuilt } from '../rules/cell';
import { TutorialQuestState } from '../rules/member';
import { getGuideDuration, isFocusTutorialComplete } from '../rules/session';
import { TutorialQuestCondition as Counts } from '../rules/tutorial';
import { ALONE, type Play, type Player, play } from './testing/play';

const tables = readTables('focus');
const MINUTE = 60_000;
/** Seconds that people take, with reading and looking around. */
const PACE = { claim: 13, build: 23, mark: 18, draw: 28, level: 13, collect: 10, look: 20, focus: 20 };
type Act = keyof typeof PACE;

/** Does what the guide asks, and makes use of the time in between. Knows no more than his client. */
class Newcomer {
  constructor(
    private readonly game: Play,
    private readonly player: Player,
    /** Builds all that he can draw wherever there is room, only no homes. */
    private readonly isEager: boolean,
  ) {}

  async step(): Promise<Act> {
    if (this.isEager) {
      const act =
        (await this.build('2', '3', '4', '5')) || (this.gems >= 50 && this.own.landProgress > 2 && (await this.draw()));
      if (act) return act;
    }
    const { state, questId } = this.player.member.tutorialQuest;
    if (state === TutorialQuestState.ACHIEVED) return this.ask('claim', '/tutorialQuest/claim');
    const wanted: Partial<Record<string, () => Promise<Act | false>>> = {
      [Counts.DRAW_TIMES]: () => this.draw(),
      [Counts.BUILDING_LEVEL_UPS]: () => this.level(),
      [Counts.FOCUS_SUCCESS_TIMES]: () => this.focus(),
      [Counts.COLLECTIONS]: () => this.collect(),
      [Counts.LAND_MARKS]: () => this.mark(),
      [Counts.START_BUILD_TIMES]: () => this.build(),
      [Counts.BUILDING_RESIDENTIAL_START_BUILD]: () => this.build('1'),
    };
    const task = tables.TutorialQuest.get(questId)?.ObjectiveType ?? '';
    return (
      (await wanted[task]?.()) ||
      (await this.collect()) ||
      (await this.level()) ||
      this.ask('look', '/campaign/refresh')
    );
  }

  private async ask(act: Act, url: string, body = {}): Promise<Act> {
    const answer = await this.player.post(url, body);
    expect(answer, `${url} at ${this.player.member.tutorialQuest.questId}`).toMatchObject({ isSuccess: true });
    return act;
  }

  private get own() {
    return this.player.own;
  }
  private get gems() {
    const { gained, lost } = this.player.member.currency['1'] ?? { gained: 0, lost: 0 };
    return gained - lost;
  }
  private get lands() {
    return Object.values(this.player.campaign.map).filter((cell) => !cell.fog);
  }
  private async build(...types: string[]) {
    const { building } = this.player.member;
    const plot = this.player.getFreePlot(tables);
    const card = Object.values(building).find(
      (one) => !one.cellId && (!types.length || types.includes(tables.House.get(one.configId)?.Type ?? '')),
    );
    if (!card) return types.length < 2 && this.draw();
    if (!plot) return false;
    return this.ask('build', '/campaignBuilding/construct', { cellId: plot.id, buildingId: card.id, flip: false });
  }
  private async mark() {
    const { shortId } = this.player.member;
    const land = this.lands.find(
      (cell) =>
        !cell.ownerId && !cell.preClaimTimestamp?.[shortId] && getCellCategory(cell, tables) === CellCategory.Resource,
    );
    return land ? this.ask('mark', '/campaignLand/preClaim', { cellId: land.id }) : false;
  }
  private async draw() {
    const packs = Object.entries(this.player.member.cardPack).filter(([, { leftDrawCount = 0 }]) => leftDrawCount > 0);
    const [newest = '10001'] = packs.at(-1) ?? [];
    return this.ask('draw', '/cardPack/drawOnce', { id: newest });
  }
  private async collect() {
    const full = this.lands.filter((cell) => cell.ownerId && (cell.cacheDevelopment || cell.cachePopulation));
    for (const { id } of full) await this.ask('collect', '/campaignLand/collect', { cellId: id });
    return full.length > 0 && 'collect';
  }
  private async level() {
    const { own, member } = this.player;
    const money = own.development.gained - own.development.lost;
    const card = Object.values(member.building).find(
      (one) =>
        one.cellId &&
        this.lands.some((cell) => cell.id === one.cellId && isBuilt(cell)) &&
        one.level < getMaxLevel(one.star, own, tables) &&
        getUpgradePrice(one.configId, one.level, 1, own, tables) <= money,
    );
    if (!card) return false;
    return this.ask('level', '/campaignBuilding/level', { buildingId: card.id, cellId: card.cellId, upLevel: 1 });
  }
  private async focus() {
    const { member } = this.player;
    const duration = isFocusTutorialComplete(member) ? 300 : getGuideDuration(member.focusSoloTimes);
    await this.ask('focus', '/focusSolo/start', { duration });
    this.game.time += duration * 1000;
    await this.ask('focus', '/focusSolo/success');
    return this.ask('focus', '/focusSolo/claimRewards', { tagId: '1' });
  }
}

it.each([
  ['follows the guide', false],
  ['builds on every plot', true],
])('lets a newcomer who %s focus as he likes within the hour', async (_, isEager) => {
  const game = play({ edition: 'focus' });
  const player = await game.join();
  const newcomer = new Newcomer(game, player, isEager);
  const start = game.time;
  while (!player.campaign.clear && game.time < start + 60 * MINUTE) game.time += PACE[await newcomer.step()] * 1000;
  await player.post('/campaign/claimAllQuestRewards');
  await player.post('/campaign/create', { setting: ALONE });
  expect(player.member.campaignClearTimes).toBe(1); // from now on no quest has to ask for a session
  await game.stop();
});
