import { Node } from '../engine/node';
import { stage } from '../engine/stage';
import { screen } from '../engine/touch';
import { AlertPage } from '../framework/AlertPage';
import { BasePage } from '../framework/BasePage';
import type { PageStage } from './PageManager';
import type { Page } from './PageRegistry';

/** The pages' nodes: shown ones under the root, closed ones hidden beside it. */
export class PageStageNodes implements PageStage<Node> {
  readonly root = new Node('pages');
  private readonly cache = new Node('cache');

  constructor() {
    this.cache.active = false;
    stage.root.addChild(this.root, this.cache);
    stage.onResize(() => {
      for (const page of [...this.root.children, ...this.cache.children]) {
        if (page instanceof BasePage) page.setStyle({ width: screen.width, height: screen.height });
      }
    });
  }

  add(page: Page, name: string) {
    const node = nodeOf(page);
    node.label = name;
    node.active = false;
    this.cache.addChild(node);
  }

  show(page: Page, index: number) {
    const node = nodeOf(page);
    const isNew = node.parent !== this.root || !node.active;
    if (node.parent === this.root) this.root.setChildIndex(node, index);
    else this.root.addChildAt(node, index);
    node.active = true;
    if (isNew) node.appear();
    this.darkenBelowTop();
  }

  hide(page: Page) {
    const node = nodeOf(page);
    node.active = false;
    this.cache.addChild(node);
    this.darkenBelowTop();
  }

  destroy(page: Page) {
    nodeOf(page).destroy();
  }

  private darkenBelowTop() {
    const boards = this.root.children.filter((page) => page instanceof AlertPage);
    boards.forEach((page, i) => {
      page.isDark = i === boards.length - 1;
    });
  }
}

function nodeOf(page: Page): BasePage {
  if (page instanceof BasePage) return page;
  throw new Error('a page is no node');
}
