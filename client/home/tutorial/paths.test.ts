import { Container } from 'pixi.js';
import { beforeAll, expect, it } from 'vitest';
import { readTables } from '../../../content/tables/read';
import { STEPS } from '../../../rules/guide';
import { PageConfigData } from '../../core/PageConfigData';
import { PageID } from '../../core/PageID';
import { isPageRegistered, loadPage } from '../../core/PageRegistry';
import { Root } from '../../engine/node';
import { useTestPages } from '../../testing/pages';
import { loadTables } from '../../testing/tables';
import '../../features';
import '../../toolkit/pages';

/** Not by their names: the map's cells, the menu's entries, what lies in lists. The last are named when they are filled. */
const FOUND_OTHERWISE =
  /^(CampaignPage|BottomMenuBar|FilterOptionView)\/|ScrollView|populationBuff|BuildingItemView|scouts/;

const { Tutorial } = readTables();
const paths = new Set(Object.values(STEPS).flatMap((id) => Tutorial.get(id)?.TargetPath ?? []));
const named = [...paths].filter((path) => !FOUND_OTHERWISE.test(path));

function has(node: Container, name: string): boolean {
  return node.children.some((child) => child.label === name || has(child, name));
}

const pages = new Map<string, Container | undefined>();
beforeAll(async () => {
  loadTables();
  await useTestPages();
  for (const name of new Set(named.map((path) => path.split('/')[0] ?? ''))) {
    const id = PageID[name as keyof typeof PageID];
    const PageClass = isPageRegistered(id) ? await loadPage(PageConfigData.get(id)?.prefab ?? '') : undefined;
    const page = PageClass && new PageClass();
    if (page instanceof Container) pages.set(name, new Root().addChild(page)); // now it has loaded what it shows
  }
}, 60_000);

it.each(named)('the guide finds %s', (path) => {
  const names = path.split('/');
  const page = pages.get(names[0] ?? '');
  expect(page && has(page, names.at(-1) ?? '')).toBe(true); // nothing for a page that is not there
});
