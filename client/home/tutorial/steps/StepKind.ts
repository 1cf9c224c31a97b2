import type { Container } from 'pixi.js';
import type { Row } from '../../../../content/tables/read';
import { GameContext } from '../../../core/GameContext';
import type { PageID } from '../../../core/PageID';
import { Node } from '../../../engine/node';
import { vlt } from '../../../framework/vlt';
import type { CampaignGridCell } from '../../../map/cells/CampaignGridCell';
import type { TutorialQuestModel } from '../TutorialQuestModel';

export type StepRow = Row<'Tutorial'>;
/** Something on a page, or land. */
export type Target = Container | CampaignGridCell;
export const isLand = (target: Target): target is CampaignGridCell => 'GridPosition' in target;

/** What a step can ask. */
export interface StepScene {
  row: StepRow;
  quest: TutorialQuestModel;
}

/** How the steps of one kind are shown. */
export interface StepKind {
  /** Whether its time has come. */
  isDue?(scene: StepScene): boolean;
  /** Without it, the target is the node at the step's path. A step without its target is not shown. */
  find?(scene: StepScene): Target | undefined;
  /** It only tells something: a tap anywhere goes on, and until then nothing else is tapped. */
  isTold?: boolean;
  /** What lies around its target stays bright. */
  isBright?: boolean;
  /** Besides the hand. */
  enter?(target: Target): void;
  exit?(target: Target): void;
}

export const isMapInFront = () => GameContext.isCampaignPageInFront();
export const isInFront = (page: PageID) => GameContext.isTargetPageInFront(page);
export const isOpen = (page: PageID) => vlt.ui.isPageOpen(page);
export const noneOpen = (...pages: PageID[]) => !pages.some(isOpen);

/** A page that is shown and has this member: what the guide asks of it is written where it is asked. */
export function openPage<Asked extends object>(id: PageID, has: (page: object) => page is Asked): Asked | undefined {
  const page = isOpen(id) ? vlt.ui.getPage(id) : undefined;
  return page && has(page) ? page : undefined;
}

/**
 * The node at a path of names, the page first. Names between may be missing: pages are free in how they group their
 * things. Hidden nodes are not found.
 */
export function findNode(path = ''): Container | undefined {
  let at: Container | undefined = vlt.ui.PageRoot;
  const names = path.split('/');
  for (const [i, name] of names.entries()) {
    const next: Container | undefined = at && seek(at, name);
    if (!next && (i === 0 || i === names.length - 1)) return undefined;
    at = next ?? at;
  }
  return at;
}

/** The nearest one below, row by row. */
function seek(from: Container, name: string): Container | undefined {
  let row = [...from.children];
  while (row.length > 0) {
    const shown = row.filter((node) => node.visible && !(node instanceof Node && !node.active));
    const found = shown.find(({ label }) => label === name);
    if (found) return found;
    row = shown.flatMap(({ children }) => children);
  }
  return undefined;
}
