/** A phone with the real client in it, the real server at the other end, and all that phones do to a timer. */
import { vi } from 'vitest';
import type { IHistoryDay } from '../../rules/history';
import type { IActivity } from '../../rules/member';
import { type Player, refused } from '../../server/testing/play';
import { campaign } from '../campaign/features';
import { AppContext } from '../core/AppContext';
import type { GamePlatform } from '../core/Device';
import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { HttpRequest } from '../core/HttpRequest';
import { NetManager } from '../core/NetManager';
import { PageID } from '../core/PageID';
import { UserContext } from '../core/UserContext';
import { FocusController } from '../focus/FocusController';
import { focus } from '../focus/features';
import type { AudioManager } from '../framework/AudioManager';
import { TimerManager } from '../framework/TimerManager';
import { vlt } from '../framework/vlt';
import { HostEvent, nativeCallback } from '../toolkit/HostEvent';
import { type HostValue, hosts } from '../toolkit/nativeHost';
import { TestClient } from './client';

const SECOND = 1000;
const PAGES = [
  'OptimizeSettingPage',
  'FocusFastForwardResultView',
  'BlockView',
  'FocusPage',
  'FocusFailPage',
  'FocusSuccessPage',
  'WaitingAlert',
  'CommonAlert',
  'TinyTipsPage',
] as const;

/** What a server answers to an app of an earlier release. */
const TOO_OLD = { ...refused('hotUpdateRequired'), errorMessage: 'Too old', restart: true };

export class Phone {
  /** Frames are drawn. */
  private isAwake = true;
  /** Milliseconds that the phone's clock is off. */
  private clockError = 0;
  private network: 'up' | 'down' | 'losing answers' | 'to a new release' = 'up';
  /** Milliseconds that it sleeps before it reads the next answer. */
  private nap = 0;

  private constructor(
    private readonly client: TestClient,
    /** The same member on another device. */
    readonly tablet: Player,
  ) {}

  /** With an experienced member, who may start sessions as he likes. */
  static async start(): Promise<Phone> {
    vlt.audio = { pause() {}, resume() {} } as AudioManager;
    const client = await TestClient.start({
      edition: 'focus',
      features: focus,
      pages: PAGES.map((page) => PageID[page]),
    });
    Object.assign(vlt.res, { loadAudio: async () => undefined });
    const phone = new Phone(client, await client.game.join('client-1'));
    const { send } = HttpRequest;
    vi.spyOn(HttpRequest, 'send').mockImplementation(async (...request) => {
      const isHeard = phone.network === 'up' || phone.network === 'losing answers';
      const answer = isHeard ? await send(...request) : undefined;
      phone.setTime(phone.now + phone.nap);
      phone.nap = 0;
      if (phone.network === 'to a new release') return TOO_OLD;
      return phone.network === 'up' && answer ? answer : HttpRequest.getDefaultFailResult('');
    });
    await phone.tablet.change(({ member }) => {
      member.focusSoloTimes = 9;
      member.campaignClearTimes = 1;
    });
    await phone.open();
    return phone;
  }

  get now() {
    return this.client.game.time;
  }
  /** Between two stories. */
  async travelTo(date: Date) {
    this.setTime(date.getTime());
    await this.open();
  }
  private setTime(time: number) {
    this.client.game.time = time;
    vi.setSystemTime(time + this.clockError);
  }

  async waitUntil(time: number) {
    while (this.now < time) {
      this.setTime(this.isAwake ? Math.min(this.now + SECOND, time) : time);
      if (this.isAwake) vlt.timer.update();
      await this.settle();
    }
  }
  /** All that can be answered is. */
  async settle() {
    for (let turn = 0; turn < 3; turn++) {
      await new Promise((next) => setImmediate(next));
      await this.client.answers();
    }
  }

  leave() {
    vlt.event.emit(EventName.GAME_ON_HIDE);
    this.isAwake = false;
  }
  comeBack() {
    this.isAwake = true;
    vlt.event.emit(EventName.GAME_ON_SHOW);
  }
  lock() {
    nativeCallback(HostEvent.ACTION_SCREEN_OFF);
    this.leave();
  }
  /** No frame is drawn, and nobody is told. */
  freeze() {
    this.isAwake = false;
  }
  thaw() {
    this.isAwake = true;
  }
  /** After an app that has died, too. */
  async open() {
    this.isAwake = true;
    UserContext.current = undefined;
    vlt.timer = new TimerManager(() => this.client.game.time);
    await this.client.login();
    campaign.CampaignManager.stopResourcesEarnTimer(); // as the focus page does
    campaign.CampaignManager.stopCampaignRefreshTimer();
    FocusController.continueDoActivity();
    NetManager.resume();
  }
  /** From the next opening on it is such a phone, whose own code answers as given. */
  become(platform: GamePlatform, systemVersion: string, answers: Record<string, HostValue>) {
    AppContext.device = {
      ...AppContext.device,
      platform,
      systemVersion,
      rawVersion: () => '1.4.1',
      deviceId: () => 'client-1',
    };
    hosts.native = { call: <Result>(_owner: string, method: string) => answers[method.split(':')[0] ?? ''] as Result };
  }
  setClock(minutesOff: number) {
    this.clockError = minutesOff * 60 * SECOND;
    this.setTime(this.now);
  }
  doze(minutes: number) {
    this.nap = minutes * 60 * SECOND;
  }
  setNetwork(network: typeof this.network) {
    this.network = network;
  }

  get activity(): IActivity | null {
    return GameContext.getMember()?.currentActivity ?? null;
  }
  /** What the server has filed for the member's day. */
  async getDay(date: string): Promise<IHistoryDay | undefined> {
    const { data } = await this.tablet.post('/historyDay/getMultiple', { dates: [date] });
    return (data?.historyDays as IHistoryDay[] | undefined)?.[0];
  }

  async stop() {
    vi.restoreAllMocks();
    await this.client.stop();
  }
}
