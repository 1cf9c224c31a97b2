/** The real client without a screen, against the real game server in the same process. Time passes when a test says so. */
import { vi } from 'vitest';
import { version } from '../../package.json';
import type { ICampaign } from '../../rules/campaign';
import { culture, development } from '../../rules/items';
import type { IMember } from '../../rules/member';
import { grant } from '../../server/grant';
import { conclude } from '../../server/settle';
import { type Play, type Player, play } from '../../server/testing/play';
import { campaign } from '../campaign/features';
import { CampaignWonderModel } from '../collections/wonder/CampaignWonderModel';
import { AppContext, GameEdition } from '../core/AppContext';
import { headless } from '../core/Device';
import { type Features, provide } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { LoginContext } from '../core/LoginContext';
import { NetManager } from '../core/NetManager';
import { PageID } from '../core/PageID';
import { UserContext } from '../core/UserContext';
import { i18n } from '../framework/LanguageData';
import type { ResLoader } from '../framework/ResLoader';
import { TimerManager } from '../framework/TimerManager';
import { vlt } from '../framework/vlt';
import { type TestStage, useTestPages } from './pages';
import { recordOf, runOn } from './record';
import { loadTables } from './tables';

/** A frame of a slow phone. */
const FRAME = 100;

interface Setting {
  edition?: 'game' | 'focus';
  /** Pages that open at once. */
  pages?: PageID[];
  /** Of the subsystems above. */
  features?: Partial<Features>;
}

export class TestClient {
  private observer?: Player;

  private constructor(
    readonly game: Play,
    readonly stage: TestStage,
  ) {}

  /** Logged in as a new member. */
  static async start({ edition = 'game', pages = [], features = {} }: Setting = {}): Promise<TestClient> {
    const game = play({ edition });
    vi.useFakeTimers({ toFake: ['Date'], now: game.time });
    vlt.storage.clear();
    loadTables();
    vlt.timer = new TimerManager(() => game.time);
    vlt.res = { loadSpriteFrame: async () => undefined } as unknown as ResLoader;
    i18n.load = async () => ({});
    const stage = await useTestPages(...pages);
    provide({ ...campaign, CampaignWonderModel, ...features });
    const env = { version, isDev: true, isChinaServer: false, testDeviceId: 'client-1' };
    const appLocalhost = await game.listen();
    await AppContext.init(
      { ...env, appLocalhost, edition: edition === 'focus' ? GameEdition.FOCUS : GameEdition.PURE },
      headless,
    );
    UserContext.current = undefined;
    const client = new TestClient(game, stage);
    await client.login();
    return client;
  }

  async login() {
    await LoginContext.signIn();
    campaign.CampaignManager.startResourcesEarnTimer();
    campaign.CampaignManager.startCampaignRefreshTimer();
  }

  get campaign() {
    const model = GameContext.getCampaign();
    if (!model) throw new Error('not logged in');
    return model;
  }

  /** In a campaign of his own, with some experience and enough to spend: less than its first goal asks for. */
  async leaveFirstCampaign() {
    await this.change((state) => {
      const { member, campaign, own } = state;
      member.campaignClearTimes = 5;
      campaign.clear = true;
      for (const [id, { quests }] of Object.entries(campaign.quest)) {
        own.questReward[id] = true;
        for (const quest of Object.values(quests)) quest.progress = quest.goal;
      }
      grant(state, [culture(60)]);
    });
    const { CampaignManager } = campaign;
    await CampaignManager.refresh();
    const answer = await CampaignManager.create({ '1': '101', '2': '201', '3': '301', '5': '502' });
    if (!answer.isSuccess) throw new Error(`no new campaign: ${answer.errorCode}`);
    const closeJourney = setInterval(() => vlt.ui.close(PageID.CampaignRelocateProcessPage), 100);
    await CampaignManager.enterCampaign(answer, true);
    clearInterval(closeJourney);
    await this.change((state) => grant(state, [development(3e5)]));
    await CampaignManager.refresh();
  }

  /** Frames go by, on both sides. */
  async pass(seconds: number) {
    for (const end = this.game.time + seconds * 1000; this.game.time < end; ) {
      this.game.time += Math.min(FRAME, end - this.game.time);
      vi.setSystemTime(this.game.time);
      vlt.timer.update();
      await this.answers();
    }
  }
  /** All that was asked is answered. */
  async answers() {
    while (NetManager.existRequest()) await new Promise((next) => setImmediate(next));
  }
  /** A leap without frames, as while the app is asleep. */
  skip(seconds: number) {
    this.game.time += seconds * 1000;
    vi.setSystemTime(this.game.time);
  }

  /** The same member on another device: changes the scene without the client's knowledge. */
  async change(...[deed]: [Parameters<Player['change']>[0]]) {
    this.observer ??= await this.game.join('client-1');
    const { restart } = await this.observer.change(deed);
    if (!restart) return;
    await this.observer.login('client-1');
    await this.observer.change(deed);
  }

  /** What the server knows. */
  async truth(): Promise<{ member: IMember; campaign: ICampaign }> {
    await this.answers();
    let known = '';
    await this.change((state) => {
      conclude(state);
      known = JSON.stringify({ member: state.member, campaign: state.campaign });
    });
    const truth: { member: IMember; campaign: ICampaign } = JSON.parse(known);
    runOn(truth.campaign);
    return truth;
  }
  /** The same of the client, in the server's words. */
  known(): { member: unknown; campaign: unknown } {
    const campaign = recordOf(this.campaign, Object.keys(this.observer?.campaign ?? {}));
    runOn(campaign);
    return JSON.parse(JSON.stringify({ member: GameContext.getMember(), campaign }));
  }

  async stop() {
    await this.answers();
    await this.game.stop();
    vi.useRealTimers();
  }
}
