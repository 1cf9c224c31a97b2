import type { Container } from 'pixi.js';
import type { Row } from '../../../../content/tables/read';
import { GameContext } from '../../../core/GameContext';
import { COMMON_IGNORE_CHECK_PAGE } from '../../../core/PageConfigData';
import { PageID } from '../../../core/PageID';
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
  /** Something else has to be done before. */
  isDetour?(scene: StepScene): boolean;
  /** It only tells something: a tap anywhere goes on, and until then nothing else is tapped. */
  isTold?: boolean;
  /** Of other words, where those of the step would be wrong now. */
  getTextKey?(scene: StepScene): string | undefined;
  /** Stands in its words, and changes. */
  getAmount?(quest: TutorialQuestModel): number;
  /** Explanations that follow it. They are given on each pass. */
  tellsAgain?: readonly string[];
  /** What lies around its target stays bright. */
  isBright?: boolean;
  /** The hand shows where one goes on, and not the target. */
  isHandOnBoard?: boolean;
  /** What else the player should see while he reads: the board stands above it where there is room. */
  about?(): Container | undefined;
  /** Rings run outwards from its target. */
  hasRipple?: boolean;
  /** Besides the hand. */
  enter?(target: Target): void;
  exit?(target: Target): void;
}

/** The key of what the board says. */
export const wordsOf = (textId: string) => `Tutorial.desc.${textId}`;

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
 * things. Hidden nodes are not found, nor are those that have yet to appear.
 */
export function findNode(path = ''): Container | undefined {
  const [page, ...names] = path.split('/');
  const from = vlt.ui.PageRoot.children.find(({ label }) => label === page);
  return from && isSeen(from) ? follow(from, names) : undefined;
}

/** Nothing lies over its page. One that has yet to appear covers what lies below it already. */
export function isUncovered({ label, parent }: Container): boolean {
  if (parent && parent !== vlt.ui.PageRoot) return isUncovered(parent);
  const page = PageID[label as keyof typeof PageID];
  return vlt.ui.getTopPage(COMMON_IGNORE_CHECK_PAGE)?.pageId === page || COMMON_IGNORE_CHECK_PAGE.has(page);
}

const isSeen = ({ active, alpha }: Container) => active && alpha > 0.1;

function follow(from: Container, [name, ...rest]: readonly string[]): Container | undefined {
  if (name === undefined) return from;
  for (const next of namesakes(from, name)) {
    const found = follow(next, rest);
    if (found) return found;
  }
  return rest.length > 0 ? follow(from, rest) : undefined;
}

/** All shown ones below, the nearest first. */
function* namesakes(from: Container, name: string): Generator<Container> {
  let row = from.children.filter(isSeen);
  while (row.length > 0) {
    yield* row.filter(({ label }) => label === name);
    row = row.flatMap(({ children }) => children.filter(isSeen));
  }
}
