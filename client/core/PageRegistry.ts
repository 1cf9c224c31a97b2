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

export type PageName = keyof typeof PageID;

/** The classes of all pages by their names: each room that registers pages declares them here too. */
export interface PageClasses extends Record<never, Page> {}
/** What a list of pages declares: `interface PageClasses extends ClassesOf<typeof pages> {}`. */
export type ClassesOf<Modules> = {
  [Name in keyof Modules]: Modules[Name] extends () => Promise<{ [Key in Name]: new () => infer One }> ? One : never;
};

type NameOf<Id extends PageID> = { [Name in PageName]: (typeof PageID)[Name] extends Id ? Name : never }[PageName];
export type PageOf<Id extends PageID> = PageClasses[NameOf<Id> & keyof PageClasses];

type Entry<Id extends PageID> = Parameters<PageOf<Id>['onEnter']>;
type TakenBy<Id extends PageID> = [] extends Entry<Id> ? Entry<Id>[0] | undefined : Entry<Id>[0];
/** What a page is opened with: the argument of its `onEnter`. For one of several pages, what suits them all. */
export type PageArgs<Id extends PageID> = (Id extends PageID ? (args: TakenBy<Id>) => void : never) extends (
  args: infer Args,
) => void
  ? Args
  : never;
/** Pages that open without anything. */
export type PlainPageID = { [Id in PageID]: undefined extends PageArgs<Id> ? Id : never }[PageID];

type Modules = { [Name in PageName]?: () => Promise<{ [Key in Name]: PageClass }> };
const loaders = new Map<string, () => Promise<PageClass | undefined>>();

/** Tells where the classes are: `{ BagPage: () => import('./BagPage') }`. */
export function registerPages(pages: Modules) {
  for (const name of Object.keys(pages) as PageName[]) {
    const prefab = PageConfigData.get(PageID[name])?.prefab;
    if (!prefab) throw new Error(`${name} also needs an id in PageID.ts and a folder in PageConfigData.ts`);
    loaders.set(prefab, () => loadFrom(pages, name));
  }
}
async function loadFrom<Name extends PageName>(pages: Modules, name: Name) {
  return (await pages[name]?.())?.[name];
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
