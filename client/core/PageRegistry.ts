import { Logger } from '../framework/Logger';
import { PageConfigData } from './PageConfigData';
import { PageID } from './PageID';

/** What the page manager calls on a page. */
export interface Page {
  readonly pageId: PageID;
  /** At every showing, also when the page is open already. */
  onEnter(args?: unknown): void;
  /** Before hiding. With `done`, the page stays until it calls that. */
  onExit(args?: unknown, done?: () => void): void;
  /** The back key. */
  onClose(): void;
}
export type PageClass = new () => Page;

type NameOf<Id extends PageID> = {
  [Name in keyof typeof PageID]: (typeof PageID)[Name] extends Id ? Name : never;
}[keyof typeof PageID];

const loaders = new Map<string, () => Promise<PageClass>>();

/** Tells where a page's class is: `registerPage(PageID.BagPage, () => import('./BagPage'))`. */
export function registerPage<Id extends PageID>(id: Id, load: () => Promise<Record<NameOf<Id>, PageClass>>) {
  const name = PageID[id] as NameOf<Id>;
  const prefab = PageConfigData.get(id)?.prefab;
  if (prefab) loaders.set(prefab, async () => (await load())[name]);
}

/** Whether a page exists: ways to one that does not are not shown. */
export function isPageRegistered(id: PageID) {
  return loaders.has(PageConfigData.get(id)?.prefab ?? '');
}

/** The class of a page, or nothing when there is none or it fails to load. */
export async function loadPage(prefab: string): Promise<PageClass | undefined> {
  const load = loaders.get(prefab);
  if (!load) Logger.w(`no page stands at ${prefab}`);
  try {
    return await load?.();
  } catch (error) {
    Logger.e(`${prefab} failed to load`, error);
    return undefined;
  }
}

/** Loads the classes of all pages and fails with the first that fails. */
export async function loadAllPages(progress: (done: number, total: number) => void) {
  let done = 0;
  await Promise.all(
    [...loaders.values()].map(async (load) => {
      await load();
      progress(++done, loaders.size);
    }),
  );
}
