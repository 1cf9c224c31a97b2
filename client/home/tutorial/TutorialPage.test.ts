import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { tables } from '../../../content/tables/all';
import { compile } from '../../../content/tables/compile';
import { ConfigManager } from '../../core/ConfigManager';
import { ConfigName } from '../../core/ConfigName';
import { box } from '../../engine/box';
import { advance } from '../../engine/clock';
import { Root } from '../../engine/node';
import { press } from '../../engine/press';
import { onTap } from '../../engine/touch';
import { vlt } from '../../framework/vlt';
import { kindOf } from './steps/kinds';
import { TutorialController, type TutorialStepViewModel } from './TutorialController';
import { TutorialPage } from './TutorialPage';

beforeAll(() => {
  vlt.config = new ConfigManager();
  for (const table of tables) vlt.config.add(compile(table));
});
beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/** The guide's page over a button that fills the screen. */
function show(id: string) {
  const button = box({ width: 750, height: 1334 });
  const tapped = vi.fn();
  onTap(button, tapped);
  const root = new Root();
  const page = new TutorialPage();
  root.addChild(button, page);
  const row = vlt.config.get(ConfigName.Tutorial, id);
  const kind = row && kindOf(row.Type);
  if (!row || !kind) throw new Error(`no step ${id}`);
  const open = (step: TutorialStepViewModel) => {
    page.onEnter(step);
    advance(0.5);
  };
  open({ tutorialId: id, row, kind, ...(!kind.isTold && { targetNode: button }) });
  return { root, tapped, page, button };
}

it('leaves everything open to taps while it points at something', () => {
  const { root, tapped, page } = show('18');
  press(root, 100, 50);
  expect(tapped).toHaveBeenCalledOnce();
  expect(TutorialController.playingTutorial).toBe(true);
  page.onExit();
  expect(TutorialController.playingTutorial).toBe(false);
});

it('goes on with a tap anywhere when it has told something', () => {
  const next = vi.spyOn(TutorialController, 'refreshTutorialStep').mockReturnValue();
  const { root, tapped } = show('1001');
  press(root, 100, 50);
  vi.runAllTimers();
  expect(tapped).not.toHaveBeenCalled();
  expect(next).toHaveBeenCalledWith(true);
});
