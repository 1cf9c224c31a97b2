/** Starts the app: joins the scene, the phone and the services, then hands over to the loading sequence. */
import './host/olderBrowsers';
import { version } from '../package.json';
import './core/pages';
import './toolkit/pages';
import './core/loading/LoadingPage'; // the first pages come with the start
import './framework/BlockView';
import './toolkit/CommonAlert';
import { AppContext, type EnvConfig, systemLanguage } from './core/AppContext';
import { ConfigManager } from './core/ConfigManager';
import { GameContext } from './core/GameContext';
import { LoadingController } from './core/LoadingController';
import { PageID } from './core/PageID';
import { PageManager } from './core/PageManager';
import { PageStageNodes } from './core/PageStageNodes';
import { loadPictureIndex } from './engine/assets';
import { everyFrame } from './engine/clock';
import { stage } from './engine/stage';
import { onVisibility } from './engine/visibility';
import { provideFeatures } from './features';
import { BrowserResLoader } from './framework/BrowserResLoader';
import { CrashHelper } from './framework/CrashHelper';
import { i18n } from './framework/LanguageData';
import { BrowserAudio } from './framework/sounds';
import { vlt } from './framework/vlt';
import { BrowserHost } from './host/BrowserHost';
import { browserDevice, restart } from './host/browserDevice';
import { keepSessions } from './host/withoutNetwork';
import { hosts } from './toolkit/nativeHost';
import { VeltariSDK } from './toolkit/VeltariSDK';

interface EnvAsset {
  IS_CHINA_SERVER: boolean;
  IS_DEV: boolean;
  EDITION: number;
  TEST_DEVICE_ID: string;
  /** Whether the server takes the receipts of the browser's test store. */
  TEST_STORE: boolean;
  /** Of whoever runs the server, if he has named one. */
  CONTACT: string;
}

async function readAsset(): Promise<EnvAsset> {
  return (await fetch('/EnvConfig.json')).json();
}

function readEnv(asset: EnvAsset): EnvConfig {
  return {
    version, // its own, however new the server is
    isChinaServer: asset.IS_CHINA_SERVER,
    isDev: asset.IS_DEV,
    edition: asset.EDITION,
    testDeviceId: asset.TEST_DEVICE_ID,
    contact: asset.CONTACT,
    customLogin: asset.IS_DEV && location.hash === '#sign-in',
    appLocalhost: import.meta.env.VITE_APP_LOCALHOST,
  };
}

async function start() {
  CrashHelper.init();
  stage.onDark = restart;
  const words = i18n.init(systemLanguage(navigator.language)); // on their way while the stage is built, which stops all else
  const [asset] = await Promise.all([readAsset(), loadPictureIndex()]);
  await Promise.all([stage.open(document.body), words]);
  const env = readEnv(asset);
  vlt.config = new ConfigManager();
  vlt.res = new BrowserResLoader();
  vlt.audio = new BrowserAudio();
  vlt.ui = new PageManager(new PageStageNodes());
  everyFrame('timers', () => vlt.timer.update());
  onVisibility({ hidden: () => GameContext.onGameHide(), shown: () => GameContext.onGameShow() });

  if (env.isDev) Object.assign(globalThis, { quillmoor: { vlt, PageID, GameContext, stage } }); // for tests and consoles
  provideFeatures();
  if (!(await AppContext.init(env, browserDevice(stage)))) throw new Error('no texts');
  const phone = new BrowserHost({ testStore: asset.TEST_STORE });
  hosts.standIn = phone;
  if (env.isDev && location.hash === '#phone') (await import('./host/developerPanel')).addDeveloperPanel(phone);
  VeltariSDK.Init();
  GameContext.start();
  if (AppContext.IS_FOCUS_EDITION) {
    document.title += ' Focus'; // phones may have both on their home screens
    keepSessions();
  }
  await LoadingController.startLoading();
}

/** Of the page itself: before the app's first one is there, it can tell the player nothing. */
declare global {
  var tellWhy: (key: string) => void;
  var startAgain: () => void;
}

start().catch((error) => {
  console.error(error);
  const canDraw = document.createElement('canvas').getContext('webgl2');
  if (canDraw) startAgain();
  else tellWhy('Browser.noPictures');
});
