// One page with a player and a campaign, without a server: #page=MilestoneDetailView&args="103"&culture=42&language=de
import { AppContext, GameEdition } from '../core/AppContext';
import { ConfigManager } from '../core/ConfigManager';
import { headless } from '../core/Device';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { PageConfigData } from '../core/PageConfigData';
import { PageID } from '../core/PageID';
import { PageManager } from '../core/PageManager';
import { PageStageNodes } from '../core/PageStageNodes';
import { loadPictureIndex } from '../engine/assets';
import { everyFrame } from '../engine/clock';
import { stage } from '../engine/stage';
import { provideFeatures } from '../features';
import { BrowserResLoader } from '../framework/BrowserResLoader';
import { BrowserAudio } from '../framework/sounds';
import { vlt } from '../framework/vlt';
import { SampleTown } from '../map/sampleTown';
import '../core/pages';
import '../toolkit/pages';
import { getConfig } from '../../rules/config';

const chosen = new URLSearchParams(location.hash.slice(1));
const name = chosen.get('page') ?? 'MilestonePage';
const isPage = (one: string): one is keyof typeof PageID => one in PageID;

await loadPictureIndex();
await stage.open(document.body);
vlt.res = new BrowserResLoader();
vlt.audio = new BrowserAudio();
vlt.config = new ConfigManager();
const edition = chosen.get('edition') === 'focus' ? GameEdition.FOCUS : GameEdition.PURE;
const languageCode = chosen.get('language') ?? 'en';
await AppContext.init(
  { version: '1.4.1', isDev: true, isChinaServer: false, edition, testDeviceId: 'd' },
  { ...headless, languageCode },
);
await vlt.config.load(() => vlt.res.loadTbl('tbl'));
vlt.ui = new PageManager(new PageStageNodes());
vlt.ui.init(PageConfigData);
everyFrame('timers', () => vlt.timer.update());

provideFeatures();
GameContext.serverConfig = getConfig('game');
new SampleTown({ lands: 12 }).moveIn();
const member = GameContext.getMember();
Object.assign(member ?? {}, { milestone: { 101: true, 102: true } });
Object.assign(member?.currency ?? {}, { 3: { gained: Number(chosen.get('culture') ?? 42), lost: 0 } });
features.MilestoneController.init();
if (isPage(name)) vlt.ui.openAny(PageID[name], JSON.parse(chosen.get('args') ?? 'null') ?? undefined);
