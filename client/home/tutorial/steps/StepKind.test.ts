/*
 * Builds a chain of three nodes and checks which of them a path finds, and that hidden or nearly
 * transparent ones end the search.
 */
import { expect, it } from 'vitest';
import { Node, Root } from '../../../engine/node';
import { vlt } from '../../../framework/vlt';
import { findNode } from './StepKind';

it('finds what can be seen: by the names that lead to it, whatever lies between', () => {
  const [pages, page, group, button] = [new Root(), new Node('Page'), new Node('group'), new Node('button')];
  pages.addChild(page);
  page.addChild(group);
  group.addChild(button);
  vlt.ui = { PageRoot: pages } as unknown as typeof vlt.ui;
  // No node is called board, so follow drops that name and searches for the button from Page.
  expect(findNode('Page/board/button')).toBe(button);
  page.opacity = 1; // it has yet to appear
  expect(findNode('Page/button')).toBeUndefined();
  page.opacity = 255;
  group.active = false;
  expect(findNode('Page/button')).toBeUndefined();
});
