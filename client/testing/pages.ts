/** A page manager without nodes: tests see which pages stand, and can press their buttons through their arguments. */
import { PageConfigData } from '../core/PageConfigData';
import { PageID } from '../core/PageID';
import { PageManager, type PageStage } from '../core/PageManager';
import type { Page, PageClass } from '../core/PageRegistry';
import type { Node } from '../engine/node';
import { vlt } from '../framework/vlt';

export class TestStage implements PageStage<Node> {
  /** Shown pages, lowest first. */
  shown: Page[] = [];
  readonly destroyed: Page[] = [];

  get root(): Node {
    throw new Error('no nodes here');
  }
  add() {}
  show(page: Page, index: number) {
    this.shown = this.shown.filter((one) => one !== page).toSpliced(index, 0, page);
  }
  hide(page: Page) {
    this.shown = this.shown.filter((one) => one !== page);
  }
  destroy(page: Page) {
    this.destroyed.push(page);
  }
  /** Their names, lowest first. */
  get names(): string[] {
    return this.shown.map(({ pageId }) => PageID[pageId]);
  }
}

const idOf = (prefab: string) => PageID[prefab.split('/').at(-1) as keyof typeof PageID];

/** Any page: keeps what it was entered with. */
export function pageClass(id: PageID): PageClass {
  return class {
    readonly pageId = id;
    entered: unknown[] = [];
    onEnter(args?: unknown) {
      this.entered.push(args);
    }
    onExit(_args?: unknown, done?: () => void) {
      done?.();
    }
    onClose() {
      vlt.ui.close(id);
    }
  };
}

/** From now on `vlt.ui` is a fresh page manager, whose pages are there at once when they are among the `ready`. */
export async function useTestPages(...ready: PageID[]): Promise<TestStage> {
  const stage = new TestStage();
  vlt.ui = new PageManager(stage, async (prefab) => pageClass(idOf(prefab)));
  vlt.ui.init(PageConfigData);
  await vlt.ui.preloadPages(ready, true);
  return stage;
}
