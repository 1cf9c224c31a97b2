import { event } from '../framework/EventManager';
import { Logger } from '../framework/Logger';
import { vlt } from '../framework/vlt';
import type { PageTable } from './PageConfigData';
import { PageID } from './PageID';
import { loadAllPages, loadPage, type Page, type PageArgs, type PageClass, type PageOf } from './PageRegistry';

/** Both carry the page's id. */
export const PageEvent = {
  PAGE_OPEN: event<PageID>('VLT_UI_PAGE_OPEN'),
  PAGE_CLOSE: event<PageID>('VLT_UI_PAGE_CLOSE'),
};

/** Where the pages' nodes live: shown ones under a root, closed ones hidden beside it. */
export interface PageStage<Root> {
  readonly root: Root;
  /** Takes in a new page, hidden. Its node gets this name, by which paths find it. */
  add(page: Page, name: string): void;
  /**
   * Makes the page's node the root's child of this number, counted without itself, and activates it. `isNews`: it comes by
   * itself, and the player may be about to tap something else.
   */
  show(page: Page, index: number, isNews: boolean): void;
  hide(page: Page): void;
  destroy(page: Page): void;
}

export interface PageParam {
  id: PageID;
  prefabPath: string;
  /** The layer of this showing. */
  zIndex: number;
  args: unknown;
  persist: boolean;
}

/** What follows the id when a page is opened. */
type Opening<Args> = undefined extends Args
  ? [args?: Args, zIndex?: number, onOpened?: () => void]
  : [args: Args, zIndex?: number, onOpened?: () => void];

interface Loading {
  param: PageParam;
  opened: (() => void)[];
}

/** Comes by itself, in its turn. */
interface News {
  param: PageParam;
  isShown?: boolean;
  onRead(): void;
}

/** Closed pages that are kept, besides the persistent ones. */
const CACHE_CAPACITY = 5;

/** Opens, stacks, keeps and closes the pages. */
export class PageManager<Root = unknown> {
  /** In the order in which they were first shown. */
  readonly OpeningPages: PageID[] = [];

  private table: PageTable = new Map();
  private readonly pages = new Map<PageID, Page>();
  private readonly params = new Map<PageID, PageParam>();
  private readonly loading = new Map<PageID, Loading>();
  /** Shown pages, lowest first. */
  private stack: PageID[] = [];
  /** Closed pages that may be destroyed, oldest first. */
  private cached: PageID[] = [];
  /** Counts the showings, so that a late end of a closing is known as such. */
  private showing = 0;
  private readonly showings = new Map<PageID, number>();
  private readonly orderly: News[] = [];
  private paused = false;

  constructor(
    private readonly stage: PageStage<Root>,
    private readonly load: (prefab: string) => Promise<PageClass | undefined> = loadPage,
  ) {}

  get PageRoot(): Root {
    return this.stage.root;
  }

  init(table: PageTable) {
    this.table = table;
  }

  /** `zIndex` moves this one showing to another layer. `onOpened` runs after the attempt, a failed one too. */
  open<Id extends PageID>(id: Id, ...given: Opening<PageArgs<Id>>) {
    this.openAny(id, ...given);
  }
  /** For a page that is known only as the app runs: nothing checks what it is given. */
  openAny(id: PageID, args?: unknown, zIndex?: number, onOpened?: () => void) {
    const param = this.paramOf(id, args, zIndex);
    if (param) this.openWith(param, onOpened);
  }

  /** Opens the page when those queued before it are closed. Ends when the player has put it away. */
  openOrderly<Id extends PageID>(id: Id, ...[args, zIndex]: Opening<PageArgs<Id>>): Promise<void> {
    return new Promise((onRead) => {
      const param = this.paramOf(id, args, zIndex);
      if (!param) return;
      this.orderly.push({ param, onRead });
      if (!this.paused && this.orderly.length === 1) this.showHead();
    });
  }
  pauseOrderlyQueue() {
    this.paused = true;
  }
  resumeOrderlyQueue() {
    this.paused = false;
    this.showHead();
  }

  /** Waits until all pages that were asked for stand, or have failed. */
  async settled() {
    for (const { opened } of this.loading.values()) await new Promise<void>((resolve) => opened.push(resolve));
  }

  close(id: PageID, args?: unknown, destroy = false) {
    const page = this.pages.get(id);
    if (!page || !this.isPageOpen(id)) return;
    guarded(id, () => page.onExit(args));
    this.finishClose(id, destroy);
  }

  /** The page stays until it says that its exit is over. */
  animClose(id: PageID, args?: unknown, destroy = false) {
    const page = this.pages.get(id);
    if (!page || !this.isPageOpen(id)) return;
    const showing = this.showings.get(id);
    const done = () => {
      if (this.isPageOpen(id) && this.showings.get(id) === showing) this.finishClose(id, destroy);
    };
    guarded(id, () => page.onExit(args, done));
  }

  /** Also takes a closed page out of the cache. */
  destroy(id: PageID, args?: unknown) {
    if (this.isPageOpen(id)) this.close(id, args, true);
    else this.destroyPage(id);
  }

  isPageOpen(id: PageID): boolean {
    return this.OpeningPages.includes(id);
  }
  /** The page, shown or closed. */
  getPage<Id extends PageID>(id: Id): PageOf<Id> | undefined;
  getPage(id: PageID): Page | undefined {
    return this.pages.get(id);
  }
  getParam(id: PageID): PageParam | undefined {
    return this.params.get(id);
  }
  /** The highest shown page that is not among the `ignored`. */
  getTopPage(ignored: ReadonlySet<PageID>): Page | undefined {
    const id = this.stack.findLast((one) => !ignored.has(one));
    return id && this.pages.get(id);
  }

  /** What the other pages show may be out of date. */
  drawAgain(ignored: ReadonlySet<PageID>) {
    for (const id of this.stack.filter((one) => !ignored.has(one))) {
      guarded(id, () => this.pages.get(id)?.onEnter(this.params.get(id)?.args));
    }
  }

  /** False when one of them cannot be loaded. */
  async preloadPages(ids: readonly PageID[], instantiate: boolean): Promise<boolean> {
    for (const id of ids) {
      const param = this.paramOf(id);
      const PageClass = param && (await this.load(param.prefabPath));
      if (!PageClass) {
        Logger.e(`preload prefab ${param?.prefabPath} failed`);
        return false;
      }
      if (instantiate && !this.pages.has(id) && !this.create(id, PageClass)) return false;
    }
    return true;
  }

  preloadAllPages(progress: (done: number, total: number) => void): Promise<void> {
    return loadAllPages(progress);
  }

  private paramOf(id: PageID, args?: unknown, zIndex?: number): PageParam | undefined {
    const config = this.table.get(id);
    if (!config) {
      Logger.w(`page ${PageID[id]} is not in the page table`);
      return undefined;
    }
    return { id, prefabPath: config.prefab, zIndex: zIndex ?? config.zIndex, args, persist: config.persist ?? false };
  }

  private openWith(param: PageParam, onOpened?: () => void) {
    if (this.pages.has(param.id)) {
      this.show(param);
      if (onOpened) queueMicrotask(onOpened);
      return;
    }
    const opening = this.loading.get(param.id);
    if (opening) opening.param = param;
    const { opened } = opening ?? this.startLoading(param);
    if (onOpened) opened.push(onOpened);
  }

  private startLoading(param: PageParam): Loading {
    const opening: Loading = { param, opened: [] };
    this.loading.set(param.id, opening);
    this.load(param.prefabPath).then((PageClass) => {
      this.loading.delete(param.id);
      const exists = this.pages.has(param.id) || (PageClass && this.create(param.id, PageClass));
      if (exists) this.show(opening.param);
      else this.advanceOrderly(param.id); // it can never be closed, so the next ones would wait for ever
      for (const opened of opening.opened) guarded(param.id, opened);
    });
    return opening;
  }

  private create(id: PageID, PageClass: PageClass): boolean {
    return guarded(id, () => {
      const page = new PageClass();
      this.stage.add(page, PageID[id]);
      this.pages.set(id, page);
    });
  }

  private show(param: PageParam) {
    const { id, zIndex, args } = param;
    const page = this.pages.get(id);
    if (!page) return;
    const others = this.stack.filter((one) => one !== id);
    const above = others.findIndex((one) => (this.params.get(one)?.zIndex ?? 0) > zIndex);
    const index = above < 0 ? others.length : above;
    this.stack = others.toSpliced(index, 0, id);
    this.params.set(id, param);
    this.showings.set(id, ++this.showing);
    if (!this.isPageOpen(id)) this.OpeningPages.push(id);
    this.cached = this.cached.filter((one) => one !== id);
    const [head] = this.orderly;
    if (head?.param.id === id) head.isShown = head.param.args === args; // else something has taken its place
    this.stage.show(page, index, head?.param === param);
    guarded(id, () => page.onEnter(args));
    vlt.event.emit(PageEvent.PAGE_OPEN, id);
    Logger.d(`page ${PageID[id]} opened`);
  }

  private finishClose(id: PageID, destroy: boolean) {
    const page = this.pages.get(id);
    if (!page) return;
    this.stage.hide(page);
    this.stack = this.stack.filter((one) => one !== id);
    this.OpeningPages.splice(this.OpeningPages.indexOf(id), 1);
    if (destroy) this.destroyPage(id);
    else this.keep(id);
    vlt.event.emit(PageEvent.PAGE_CLOSE, id);
    Logger.d(`page ${PageID[id]} closed`);
    this.advanceOrderly(id)?.onRead();
  }

  private keep(id: PageID) {
    if (this.params.get(id)?.persist) return;
    this.cached.push(id);
    const oldest = this.cached.length > CACHE_CAPACITY && this.cached[0];
    if (oldest) this.destroyPage(oldest);
  }

  private destroyPage(id: PageID) {
    const page = this.pages.get(id);
    if (!page) return;
    this.cached = this.cached.filter((one) => one !== id);
    this.pages.delete(id);
    this.params.delete(id);
    this.stage.destroy(page);
  }

  /** Not in the place of what the player has opened: that may wait for his answer. */
  private showHead() {
    const [head] = this.orderly;
    if (!head || (!head.isShown && this.isPageOpen(head.param.id))) return;
    head.isShown = true;
    this.openWith(head.param);
  }

  /** Gives what has had its turn. */
  private advanceOrderly(closed: PageID): News | undefined {
    const [head] = this.orderly;
    if (head?.param.id !== closed) return undefined;
    const read = head.isShown ? this.orderly.shift() : undefined;
    this.showHead();
    return read;
  }
}

/** A page that fails must not take the others with it. */
function guarded(id: PageID, run: () => void): boolean {
  try {
    run();
    return true;
  } catch (error) {
    Logger.e(`page ${PageID[id]} failed`, error);
    return false;
  }
}
