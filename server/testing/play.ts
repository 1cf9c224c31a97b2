/** A server for tests, with a clock of its own and clients that keep what they are sent. */
import type { Edition } from '../../content/tables/read';
import { applyMemberData, type IResponse } from '../../rules/answer';
import type { ICampaign } from '../../rules/campaign';
import { getCellTimes, isFreePlot } from '../../rules/cell';
import type { IMember } from '../../rules/member';
import { clone } from '../../rules/merge';
import { seededRandom } from '../../rules/random';
import { REFUSALS, type Reason } from '../../rules/refusals';
import type { Tables } from '../../rules/tables';
import { Database } from '../database';
import { serveApp } from '../files';
import { newId } from '../keys';
import { post } from '../path';
import { paths } from '../paths/all';
import { createServer } from '../server';
import type { State } from '../state';
import { FileStore, type Store } from '../store';
import { UPGRADES } from '../upgrades';
import { Twice } from './twice';

interface Setting {
  edition?: Edition;
  /** Of the database; without one the server forgets everything when it restarts. */
  folder?: string;
  seed?: string;
  /** Folder of the built app, for those who open it in a browser. */
  app?: string;
  trustsSignIns?: boolean;
  testStore?: boolean;
}

type Deed = (state: State) => void;
const DEED = '/test/deed';

/** The tests run on either store. */
export function openStore(edition: Edition = 'game', folder?: string, upgrades = UPGRADES): Store {
  const { QUILLMOOR_DATABASE, VITEST } = process.env;
  const store = QUILLMOOR_DATABASE
    ? new Database(edition, QUILLMOOR_DATABASE, folder?.slice(-50) ?? newId(), upgrades)
    : new FileStore(edition, folder, upgrades);
  return VITEST ? new Twice(store) : store;
}

export class Play {
  time = Date.UTC(2027, 0, 4, 12);
  store: Store;
  server;
  private deed: Deed = () => {};
  private starts = 0;

  constructor(private readonly setting: Setting) {
    this.store = openStore(this.setting.edition, this.setting.folder);
    this.server = this.start();
  }

  private start() {
    const test = post({}, (state) => {
      this.deed(state);
      return undefined;
    });
    const { edition = 'game', seed = 'quillmoor', app, trustsSignIns = true, testStore = true } = this.setting;
    const random = seededRandom(this.starts ? `${seed} ${this.starts}` : seed); // or ids would repeat
    this.starts += 1;
    let passed = 0; // the clock stands still between requests, but not while one runs
    const server = createServer({
      edition,
      store: this.store,
      random,
      now: () => this.time + passed++,
      trustsSignIns,
      testStore,
      paths: { ...paths, [DEED]: test },
    });
    server.addHook('onRequest', async () => {
      passed = 0;
    });
    if (app) serveApp(server, edition, app, { isDev: true, testStore });
    return server;
  }

  async restart() {
    await this.stop();
    this.store = openStore(this.setting.edition, this.setting.folder);
    this.server = this.start();
  }

  /** Opens the server to real requests and gives its address. */
  listen(port = 0) {
    return this.server.listen({ host: '127.0.0.1', port });
  }

  async stop() {
    await this.server.close();
    await this.store.close();
  }

  /** A new player, or one who comes back to a device. */
  async join(deviceId = `device-${Math.random()}`) {
    const player = new Player(this);
    await player.login(deviceId);
    return player;
  }

  /** A player with five campaigns behind him and 60 culture, at the start of a campaign of his own. */
  async veteran(deviceId?: string) {
    const player = await this.join(deviceId);
    await player.finishCampaign();
    await player.change(({ member }) => {
      member.campaignClearTimes = 5;
      member.currency['3'] = { gained: 60, lost: 0 };
    });
    await player.post('/campaign/create', { setting: ALONE });
    return player;
  }

  async inject(url: string, payload: object, headers: Record<string, string>): Promise<IResponse<{ token: string }>> {
    const reply = await this.server.inject({ method: 'POST', url, headers, payload });
    return reply.json();
  }

  change(player: Player, deed: Deed) {
    this.deed = deed;
    return player.post(DEED);
  }
}

export function play(setting: Setting = {}) {
  return new Play(setting);
}

/** Choices for a new land: of one's own, and for a team that anybody may join. */
export const ALONE = { 1: '101', 2: '201', 3: '301', 5: '502' };
export const TEAM = { 1: '102', 2: '201', 4: '401', 5: '502', 6: '601', 7: 2 };

/** What the answer to a refused request holds. */
export const refused = (reason: Reason) => ({ isSuccess: false, errorCode: REFUSALS[reason] });

let requests = Date.now(); // a stored world remembers the names of earlier ones

/** A client: all that it knows comes from answers. */
export class Player {
  token = '';
  /** What his device tells besides, such as its time zone. */
  tells: Record<string, string> = {};
  /** Of the last answer that came. */
  private mark = '';
  private user: { member: IMember; campaign: ICampaign } | undefined;

  constructor(private readonly game: Play) {}

  get member() {
    return this.known.member;
  }
  get campaign() {
    return this.known.campaign;
  }
  get own() {
    const own = this.campaign.member[this.member.shortId];
    if (!own) throw new Error('The campaign has lost its member.');
    return own;
  }
  private get headers() {
    return { ...this.tells, token: this.token, mark: this.mark, campaign: this.user?.campaign._id ?? '' };
  }
  private get known() {
    if (!this.user) throw new Error('Log in first.');
    return this.user;
  }

  async login(deviceId: string) {
    const answer = await this.game.inject('/app/login', { deviceId, timeOffset: 0 }, this.headers);
    const { member, campaign, token = '' } = answer.data ?? {};
    this.mark = answer.mark ?? '';
    this.token = token;
    this.user = { member: member as IMember, campaign: campaign as ICampaign }; // a login sends both whole
    return answer;
  }

  /** Answers are taken in as the client does it, refusals too. `request`: the name of one whose answer got lost. */
  async post(url: string, body: object = {}, request = `request-${++requests}`) {
    const answer = await this.game.inject(url, body, { ...this.headers, request });
    const { data, mark } = answer;
    this.mark = mark ?? this.mark;
    if (!data) return answer;
    applyMemberData(this.known, data);
    const { campaign } = data;
    if (campaign?._id === this.campaign._id) applyCampaign(this.campaign, campaign);
    else if (campaign && answer.isSuccess) this.known.campaign = campaign as ICampaign; // only a new campaign comes whole
    return answer;
  }

  getFreePlot(tables: Tables) {
    return Object.values(this.campaign.map).find((cell) => isFreePlot(cell, this.member.shortId, tables));
  }

  /** Reaches all goals, so that the campaign can be left. */
  finishCampaign() {
    return this.change(({ campaign, own }) => {
      campaign.clear = true;
      for (const [id, { quests }] of Object.entries(campaign.quest)) {
        own.questReward[id] = true;
        for (const quest of Object.values(quests)) quest.progress = quest.goal;
      }
    });
  }

  /** Sets a scene: runs on the server like a path, and what it changes reaches this client. */
  change(deed: Deed) {
    return this.game.change(this, deed);
  }
}

function applyCampaign(campaign: ICampaign, patch: Partial<ICampaign>) {
  const { map = {}, quest = {}, wonder, ageQuest, ...whole } = clone(patch);
  Object.assign(campaign, whole);
  if (patch.age) campaign.ageQuest = ageQuest ?? campaign.ageQuest;
  for (const [id, cell] of Object.entries(map)) {
    Object.assign(campaign.map[id] ?? {}, getCellTimes(cell), cell);
  }
  Object.assign(campaign.quest, quest);
  if (wonder && campaign.wonder) Object.assign(campaign.wonder, wonder);
}
