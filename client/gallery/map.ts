// The map without a server: #radius=6&lands=20&villagers=50&members=1&clears=3&area=502&seed=1&seconds=8&zoom=0.6&weather=0&light=0&fog=0&at=8-8
// Tap land to claim it, cleared land to build on it, work to finish it at once, a building to take it down.
import '../core/pages';
import '../map/pages';
import '../toolkit/pages';
import { CampaignCellState } from '../../rules/cell';
import { CampaignCellModel } from '../campaign/CampaignCellModel';
import { CampaignManager } from '../campaign/CampaignManager';
import { CampaignModel } from '../campaign/CampaignModel';
import { collections } from '../collections/features';
import { ConfigManager } from '../core/ConfigManager';
import { provide } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { PageConfigData } from '../core/PageConfigData';
import { PageID } from '../core/PageID';
import { PageManager } from '../core/PageManager';
import { PageStageNodes } from '../core/PageStageNodes';
import { pretend } from '../core/quietFeatures';
import { loadPictureIndex } from '../engine/assets';
import { everyFrame } from '../engine/clock';
import type { Node } from '../engine/node';
import { stage } from '../engine/stage';
import { BrowserResLoader } from '../framework/BrowserResLoader';
import { i18n } from '../framework/LanguageData';
import { BrowserAudio } from '../framework/sounds';
import { vlt } from '../framework/vlt';
import { NPCController } from '../map/actors/NPCController';
import { CampaignGridCell } from '../map/cells/CampaignGridCell';
import { map } from '../map/features';
import { SampleTown } from '../map/sampleTown';
import { panels } from '../panels/features';

/**
 * Drops the leading # and reads the options once. A later change of the hash has no effect until
 * the page is loaded again.
 */
const chosen = new URLSearchParams(location.hash.slice(1));
/**
 * Only a missing name falls back to the second argument. A given 0 is kept, which is why fog=0 can
 * switch the fog off.
 */
const number = (name: string, otherwise: number) => Number(chosen.get(name) ?? otherwise);
/** A claim and a building take so long. */
const seconds = number('seconds', 8);

/** What the campaign's panels would do, in one tap. */
class OneTapPages extends PageManager<Node> {
  constructor(private readonly town: SampleTown) {
    super(new PageStageNodes());
  }

  /**
   * Catches three panels by their id together with the type of their arguments, and changes the
   * town directly. No page opens then, so onOpened isn't called. The same ids with other
   * arguments, and all other pages, open as usual.
   */
  override openAny(id: PageID, args?: unknown, zIndex?: number, onOpened?: () => void) {
    if (id === PageID.CampaignReclaimView && args instanceof CampaignCellModel) this.town.claim(args.id, seconds);
    else if (id === PageID.CampaignConstructView && args instanceof CampaignCellModel)
      this.town.build(args.id, seconds);
    else if (id === PageID.BuildingOperationView && args instanceof CampaignGridCell) this.operate(args.model);
    else super.openAny(id, args, zIndex, onOpened);
  }

  /**
   * Work in progress is finished at once. Any other state ends in removal, so a new state that
   * should not be taken down needs a branch of its own before the last.
   */
  private operate({ id, state }: CampaignCellModel) {
    if (state === CampaignCellState.IN_CLAIM) this.town.finishClaim(id);
    else if (state === CampaignCellState.IN_BUILD) this.town.finishBuild(id);
    else this.town.remove(id);
  }
}

// The start-up below runs strictly in order, each await holding back all that follows. The picture
// index and the stage come before anything that draws.
await loadPictureIndex();
await stage.open(document.body);
vlt.res = new BrowserResLoader();
vlt.audio = new BrowserAudio();
vlt.config = new ConfigManager();
// The table loader reads vlt.res, so that must be set by now. Language and tables don't wait for
// each other, but the town is made only when both are there.
await Promise.all([i18n.init('en'), vlt.config.load(() => vlt.res.loadTbl('tbl'))]);

const town = new SampleTown({
  radius: number('radius', 6),
  lands: number('lands', 20),
  villagers: number('villagers', 30),
  members: number('members', 1),
  clears: number('clears', 3),
  area: chosen.get('area') ?? '502',
  seed: number('seed', 1),
  hasFog: number('fog', 1) !== 0,
});
// The page manager keeps the town it is given, so the town has to be made first.
vlt.ui = new OneTapPages(town);
vlt.ui.init(PageConfigData);
// Moves the timers on with each frame, as nothing else here does.
everyFrame('timers', () => vlt.timer.update());

// Where two of these groups share a name, the one spread later wins.
provide({ CampaignModel, ...map, ...panels, ...collections });
// Fixed answers for two controllers: a building card is said to be at hand whenever asked, and the
// display settings are partly taken from the hash.
pretend({
  BuildingController: { hasAvailableBuildingCard: () => true },
  SettingController: {
    // Worked out at each call, but from options read once, so the answers stay the same. Weather
    // and light default to 1, while resources and npc can't be set from the hash.
    getDisplaySetting: () => ({ resources: 1, weather: number('weather', 1), light: number('light', 1), npc: 2 }),
  },
});
// Comes after the features are in place, so that whatever moving in calls upon is already there.
town.moveIn();

NPCController.init();
await NPCController.loadNpcRes();
// Set only after the wait, so that code which checks the flag doesn't go ahead before the
// villagers' resources are loaded.
NPCController.npcResLoaded = true;
// Advances the town twice a second, independent of the frame rate.
setInterval(() => town.tick(), 500);
vlt.ui.open(PageID.EffectPage);
// The camera belongs to the page, so it is aimed in the callback, once the page is open.
vlt.ui.open(PageID.CampaignPage, undefined, undefined, () => {
  const campaign = GameContext.getCampaign();
  // The cell named in the hash goes first, as in at=8-8, then the cell of the camp. The empty text
  // remains only when there is neither.
  const cellId = chosen.get('at') ?? campaign?.camp.cellId ?? '';
  // Without a page nothing is aimed. The zoom is 0.65 unless the hash gives another.
  CampaignManager.Page?.camera.display(number('zoom', 0.65), campaign?.getGridPosition(cellId), 1);
});
