import { Node } from '../engine/node';
import { stage } from '../engine/stage';
import { scene, screen, touchArea } from '../engine/touch';
import { AlertPage } from '../framework/AlertPage';
import { BasePage } from '../framework/BasePage';
import { LETS_THROUGH } from './PageConfigData';
import type { PageStage } from './PageManager';
import type { Page } from './PageRegistry';

/** The pages' nodes: shown ones under the root, closed ones hidden beside it. */
export class PageStageNodes implements PageStage<Node> {
  readonly root = new Node('pages');
  private readonly cache = new Node('cache');
  /** At the bottom of the highest page, whatever that draws: takes the touches that would go through. */
  private readonly floor = new Node('floor');

  constructor() {
    this.cache.active = false;
    touchArea(this.floor, screen.width, screen.height);
    stage.root.addChild(this.root, this.cache);
    stage.onResize(() => {
      for (const page of [...this.root.children, ...this.cache.children]) {
        if (page instanceof BasePage) page.setStyle({ width: screen.width, height: screen.height });
      }
      touchArea(this.floor, screen.width, screen.height);
    });
  }

  add(page: Page, name: string) {
    const node = nodeOf(page);
    node.label = name;
    node.active = false;
    this.cache.addChild(node);
  }

  show(page: Page, index: number, isNews: boolean) {
    const node = nodeOf(page);
    const isNew = node.parent !== this.root || !node.active;
    if (node.parent === this.root) this.root.setChildIndex(node, index);
    else this.root.addChildAt(node, index);
    node.active = true;
    if (isNew || isNews) {
      countTurn(page);
      node.appear(isNews);
    }
    this.coverBelowTop();
  }

  hide(page: Page) {
    const node = nodeOf(page);
    countTurn(page);
    node.active = false;
    this.cache.addChild(node);
    this.coverBelowTop();
  }

  destroy(page: Page) {
    const node = nodeOf(page);
    if (this.floor.parent === node) this.floor.removeFromParent();
    node.destroy();
  }

  private coverBelowTop() {
    const top = this.root.children.findLast((page) => page instanceof BasePage && !LETS_THROUGH.has(page.pageId));
    if (top && this.floor.parent !== top) top.addChildAt(this.floor, 0);
    const boards = this.root.children.filter((page) => page instanceof AlertPage);
    boards.forEach((page, i) => {
      page.isDark = i === boards.length - 1;
    });
  }
}

/** Beside a bar, a tip or the guide all is as it was. */
function countTurn({ pageId }: Page) {
  if (!LETS_THROUGH.has(pageId)) scene.turn();
}

function nodeOf(page: Page): BasePage {
  if (page instanceof BasePage) return page;
  throw new Error('a page is no node');
}
