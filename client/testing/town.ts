/** A campaign without a server, for tests of what the client makes of it. */
import type { ICampaign } from '../../rules/campaign';
import { getConfig } from '../../rules/config';
import { getTown } from '../../rules/fixtures';
import { clone } from '../../rules/merge';
import { CampaignModel } from '../campaign/CampaignModel';
import { shown } from '../campaign/heldBackCells';
import { CampaignWonderModel } from '../collections/wonder/CampaignWonderModel';
import { AppContext, GameEdition } from '../core/AppContext';
import { headless } from '../core/Device';
import { provide } from '../core/Features';
import { GameContext } from '../core/GameContext';
import type { PageID } from '../core/PageID';
import { forgetFeatures } from '../core/quietFeatures';
import { UserContext } from '../core/UserContext';
import type { EventKey } from '../framework/EventManager';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { useTestPages } from './pages';
import { loadTables } from './tables';

interface Setting {
  edition?: 'game' | 'focus';
  members?: number;
  lands?: number;
  /** Fields of the player's account. */
  member?: object;
  /** Before the client sees it. */
  prepare?(campaign: ICampaign): void;
  texts?: Record<string, string>;
  pages?: PageID[];
}

/** The player is `p0`. */
export async function enterTown({ edition = 'game', members = 1, lands = 3, prepare, ...setting }: Setting = {}) {
  vlt.storage.clear();
  loadTables();
  i18n.load = async () => setting.texts ?? {};
  const env = { version: '1', isDev: false, isChinaServer: false, testDeviceId: 'd' };
  await AppContext.init({ ...env, edition: edition === 'focus' ? GameEdition.FOCUS : GameEdition.PURE }, headless);
  Reflect.get(i18n, 'languages').clear(); // each test has texts of its own
  await i18n.init('en');
  const stage = await useTestPages(...(setting.pages ?? []));

  const { campaign, players } = getTown(members, lands, edition);
  const record = clone(campaign);
  prepare?.(record);
  forgetFeatures();
  provide({ CampaignModel, CampaignWonderModel });
  GameContext.serverConfig = getConfig(edition);
  Object.assign(shown, { selfShortId: '', mapCache: undefined, cells: undefined });
  const milestone = {};
  UserContext.current = new UserContext({
    member: { milestone, ...players.p0, ...setting.member } as never, // an account has more, which nobody reads here
    campaign: record,
  });
  const model = UserContext.current.campaign;
  if (!model) throw new Error('no campaign');
  return { campaign: model, record, stage };
}

/** What is heard of these events from now on, as [name, what it carries]. */
export function hear(...names: EventKey<unknown>[]): unknown[][] {
  const heard: unknown[][] = [];
  for (const name of names)
    vlt.event.on(name, (_, arg: unknown) => heard.push(arg === undefined ? [name] : [name, arg]), heard);
  return heard;
}
