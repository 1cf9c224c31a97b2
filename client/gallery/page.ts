// One page over nothing, for a player who has something to show: #page=MilestoneDetailView&args="103"&language=de
import { pageArguments } from '../../e2e/pages';
import { version } from '../../package.json';
import { AppContext } from '../core/AppContext';
import { ConfigManager } from '../core/ConfigManager';
import { headless } from '../core/Device';
import { GameContext } from '../core/GameContext';
import { LoginContext } from '../core/LoginContext';
import { PageID } from '../core/PageID';
import { PageManager } from '../core/PageManager';
import { PageStageNodes } from '../core/PageStageNodes';
import { loadPictureIndex } from '../engine/assets';
import { everyFrame } from '../engine/clock';
import { stage } from '../engine/stage';
import { provideFeatures } from '../features';
import { BrowserResLoader } from '../framework/BrowserResLoader';
import { i18n } from '../framework/LanguageData';
import { MemoryStore, StorageManager } from '../framework/StorageManager';
import { BrowserAudio } from '../framework/sounds';
import { vlt } from '../framework/vlt';
import '../core/pages';
import '../toolkit/pages';

const chosen = new URLSearchParams(location.hash.slice(1));
addEventListener('hashchange', () => location.reload());
const name = chosen.get('page') ?? 'MilestonePage';
const isPage = (one: string): one is keyof typeof PageID => one in PageID;

const { EDITION } = await (await fetch('/EnvConfig.json')).json();
await loadPictureIndex();
await stage.open(document.body);
vlt.storage = new StorageManager(new MemoryStore()); // in the browser's own one plays the developer
vlt.res = new BrowserResLoader();
vlt.audio = new BrowserAudio();
vlt.config = new ConfigManager();
vlt.ui = new PageManager(new PageStageNodes());
everyFrame('timers', () => vlt.timer.update());
Object.assign(globalThis, { quillmoor: { vlt, PageID, GameContext, stage } });
provideFeatures();

const town = { appLocalhost: `${location.origin}/town`, customLogin: true, testDeviceId: 'photographer-1' };
const env = { version, isDev: true, isChinaServer: false, edition: EDITION, ...town };
await AppContext.init(env, headless);
GameContext.start();
await vlt.config.load(() => vlt.res.loadTbl('tbl'));
await LoginContext.signIn();
const language = chosen.get('language') ?? undefined;
if (AppContext.isLanguageValid(language)) AppContext.language = language;
await i18n.init(AppContext.language);

const given = chosen.get('args');
const args = given ? JSON.parse(given) : isPage(name) && pageArguments[name]?.();
const id = isPage(name) ? PageID[name] : undefined;
const tell = () => (id && vlt.ui.isPageOpen(id)) || console.error(`There is no ${name}.`);
if (id) vlt.ui.openAny(id, args || undefined, undefined, tell);
else tell();
