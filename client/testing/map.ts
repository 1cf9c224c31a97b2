/** The map of a sample town without a screen. Its frames go by when a test says so. */
import type { Container } from 'pixi.js';
import { CampaignModel } from '../campaign/CampaignModel';
import { CampaignWonderModel } from '../collections/wonder/CampaignWonderModel';
import { EventName } from '../core/EventName';
import { provide } from '../core/Features';
import type { PageID } from '../core/PageID';
import { tick } from '../engine/clock';
import { Root } from '../engine/node';
import { FreePicture } from '../engine/picture';
import { BrowserResLoader } from '../framework/BrowserResLoader';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { NPCController } from '../map/actors/NPCController';
import { CampaignPage } from '../map/CampaignPage';
import { map as actors } from '../map/features';
import { SampleTown } from '../map/sampleTown';
import { type TestStage, useTestPages } from './pages';
import { loadTables } from './tables';

const FRAME = 1 / 30;

export class TestMap {
  readonly root = new Root();
  page = new CampaignPage();

  private constructor(
    readonly town: SampleTown,
    readonly stage: TestStage,
  ) {}

  static async open(plan: ConstructorParameters<typeof SampleTown>[0] = {}, ...pages: PageID[]) {
    loadTables();
    vlt.res = new BrowserResLoader(); // finds nothing, as there is no screen
    i18n.load = async () => ({});
    const stage = await useTestPages(...pages);
    provide({ CampaignModel, CampaignWonderModel, ...actors });
    const town = new SampleTown({ radius: 4, lands: 6, ...plan });
    town.moveIn();
    NPCController.init();
    const map = new TestMap(town, stage);
    await map.build();
    return map;
  }

  private async build() {
    const built = new Promise<void>((done) => vlt.event.on(EventName.CAMPAIGN_ENTER_COMPLETE, () => done(), this));
    this.show();
    await built;
    vlt.event.offs(this);
  }

  /** The same campaign on a map that knows nothing of what was. */
  async buildAnew() {
    this.page.destroy();
    this.page = new CampaignPage();
    await this.build();
  }

  show() {
    this.root.addChild(this.page);
    this.page.onEnter({ waitingAlertDisable: true });
  }
  hide() {
    this.page.onExit();
    this.page.removeFromParent();
  }

  cell(id: string) {
    const cell = this.page.getCampaignCell(id);
    if (!cell) throw new Error(`no cell ${id}`);
    return cell;
  }

  /** What waits for a moment of the clock goes on in between. */
  async play(seconds: number) {
    for (let left = seconds; left > 0; left -= FRAME) {
      tick(FRAME);
      for (let i = 0; i < 6; i++) await Promise.resolve();
    }
  }
}

/** All that stands below a node, by kind and picture; not what comes and goes by chance: figures, dust and sparks. */
export function outline(node: Container): unknown {
  const path = node instanceof FreePicture ? node.path : '';
  const inner = node.children.filter((child) => child.visible && !isFleeting(child)).map(outline);
  const name = [node.label || node.constructor.name, path].join(' ');
  return inner.length ? { [name]: inner } : name;
}

export const isFleeting = (node: Container) =>
  node.label?.startsWith('Actor_') || (node instanceof FreePicture && /ui.(circle|glow)/.test(node.path));
