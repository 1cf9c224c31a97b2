/** What pages and widgets ask for: design tables, texts, pages, and a player who owns a little of everything. */
import '../core/pages';
import '../toolkit/pages';
import { AppContext } from '../core/AppContext';
import { BadgeContext } from '../core/BadgeContext';
import { ConfigManager } from '../core/ConfigManager';
import { MemberModel } from '../core/MemberModel';
import { PageConfigData } from '../core/PageConfigData';
import { PageManager } from '../core/PageManager';
import { PageStageNodes } from '../core/PageStageNodes';
import { UserContext } from '../core/UserContext';
import { everyFrame } from '../engine/clock';
import { BrowserResLoader } from '../framework/BrowserResLoader';
import { i18n } from '../framework/LanguageData';
import { BrowserAudio } from '../framework/sounds';
import { vlt } from '../framework/vlt';

const stock = (gained: number) => ({ gained, lost: 0 });
const sampleCampaign = {
  happiness: 12,
  oneself: { development: stock(128_400), population: stock(126), material: { 1001: stock(40), 1002: stock(3) } },
};

export async function enterAsPlayer(language: string) {
  if (AppContext.isLanguageValid(language)) AppContext.language = language;
  vlt.res = new BrowserResLoader();
  vlt.audio = new BrowserAudio();
  vlt.config = new ConfigManager();
  vlt.ui = new PageManager(new PageStageNodes());
  vlt.ui.init(PageConfigData);
  everyFrame('timers', () => vlt.timer.update());
  await Promise.all([i18n.init(AppContext.language), vlt.config.load(() => vlt.res.loadTbl('tbl'))]);
  const member = new MemberModel({
    current: { avatar: {}, mainBgm: '1001', whiteNoise: '2001' },
    currency: { 1: stock(350), 2: stock(1480), 4: stock(1480) },
    tutorialQuest: { statistics: [] },
  });
  UserContext.current = Object.assign(Object.create(UserContext.prototype), { member, campaign: sampleCampaign });
  BadgeContext.init();
}
