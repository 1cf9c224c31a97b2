import { afterEach, beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { STEPS } from '../../../rules/guide';
import { TutorialQuestState } from '../../../rules/member';
import { AppContext } from '../../core/AppContext';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import type { MemberModel } from '../../core/MemberModel';
import { PageID } from '../../core/PageID';
import { type Box, box } from '../../engine/box';
import { advance } from '../../engine/clock';
import { Root } from '../../engine/node';
import { press } from '../../engine/press';
import { worldPos } from '../../engine/space';
import { onTap } from '../../engine/touch';
import { notch } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { useTestPages } from '../../testing/pages';
import { loadTables } from '../../testing/tables';
import { TutorialQuestWidget } from '../overlay/TutorialQuestWidget';
import { kindOf } from './steps/kinds';
import type { StepKind } from './steps/StepKind';
import { TutorialController, type TutorialStepViewModel } from './TutorialController';
import { TutorialPage } from './TutorialPage';

beforeAll(() => {
  loadTables();
});
beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

function stepOf(id: string): TutorialStepViewModel {
  const row = vlt.config.get(ConfigName.Tutorial, id);
  const kind = row && kindOf(row.Type);
  if (!row || !kind) throw new Error(`no step ${id}`);
  return { tutorialId: id, row, kind };
}

/** The guide's page over a button that fills the screen. */
function show(id: string, kind: Partial<StepKind> = {}) {
  const button = box({ width: 750, height: 1334 });
  const tapped = vi.fn();
  onTap(button, tapped);
  const root = new Root();
  const page = new TutorialPage();
  root.addChild(button, page);
  const step = stepOf(id);
  Object.assign(step, { kind: { ...step.kind, ...kind } });
  page.onEnter({ ...step, ...(!step.kind.isTold && { targetNode: button }) });
  advance(0.5);
  return { root, tapped, page };
}

it('leaves everything open to taps while it points at something', () => {
  const { root, tapped, page } = show(STEPS.build);
  press(root, 100, 50);
  expect(tapped).toHaveBeenCalledOnce();
  expect(TutorialController.playingTutorial).toBe(true);
  page.onExit();
  expect(TutorialController.playingTutorial).toBe(false);
});

it('goes on with a tap anywhere when it has told something', () => {
  const next = vi.spyOn(TutorialController, 'refreshTutorialStep').mockReturnValue();
  const { root, tapped } = show(STEPS.meetSettlers);
  press(root, 100, 50);
  vi.runAllTimers();
  expect(tapped).not.toHaveBeenCalled();
  expect(next).toHaveBeenCalledWith(true);
});

it('speaks until it is tapped away, and from the third time on only points', () => {
  const speaks = () => {
    const { page, root } = show(STEPS.tapLand);
    advance(60);
    const isHeard = page.words.active;
    press(root, 0, worldPos(page.words.plank).y);
    page.onExit();
    show(STEPS.tapPlot).page.onExit(); // something else comes between
    return [isHeard, page.words.active];
  };
  expect([speaks(), speaks(), speaks()]).toEqual([
    [true, false],
    [true, false],
    [false, false],
  ]);
});

it.each<[where: string, kind: Partial<StepKind>, isHeard: boolean]>([
  ['there are other words for it', { getTextKey: () => 'other' }, false],
  ['something else has to be done first', { getTextKey: () => 'other', isDetour: () => true }, true],
])('where %s, whether it is said a third time', (_, kind, isHeard) => {
  vlt.storage.clear();
  begin('101');
  const [, , third] = [1, 2, 3].map(() => {
    const { page } = show(STEPS.tapLand, kind);
    const isSpeaking = page.words.active;
    page.onExit();
    show(STEPS.tapPlot).page.onExit();
    return isSpeaking;
  });
  expect(third).toBe(isHeard);
});

const headOf = (one: Box) => worldPos(one, { x: 0, y: one.boxHeight / 2 }).y;
const footOf = (one: Box) => worldPos(one, { x: 0, y: -one.boxHeight / 2 }).y;

/** Of the button, what its words are about, and whether these stand above. */
it.each([
  [-520, -60, true],
  [-150, 500, false], // a popup in the middle of a wide window
])('covers neither the button at %i nor what its words are about at %i', (buttonY, figuresY, isAbove) => {
  const { page, root } = show(STEPS.meetSettlers);
  const button = box({ width: 400, height: 96 });
  const figures = box({ width: 400, height: 100 });
  root.addChild(button, figures);
  button.posY = buttonY;
  figures.posY = figuresY;
  const step = stepOf(STEPS.levelUp);
  page.onEnter({ ...step, kind: { ...step.kind, about: () => figures }, targetNode: button });
  advance(0.5);
  if (isAbove) expect(footOf(page.words.plank)).toBeGreaterThan(headOf(figures));
  else expect(headOf(page.words.plank)).toBeLessThan(footOf(button));
});

function know(questId: string, state = TutorialQuestState.PROCESSING) {
  const tutorialQuest = { questId, state, statistics: [] };
  vi.spyOn(GameContext, 'getMember').mockReturnValue({ tutorialQuest } as unknown as MemberModel);
}
function begin(questId: string) {
  know(questId);
  TutorialController.init();
}

it('knows of a task that was done while the app started', async () => {
  await useTestPages(PageID.TutorialPage);
  begin('101');
  know('101', TutorialQuestState.ACHIEVED);
  vi.spyOn(TutorialController, 'refreshTutorialStep').mockReturnValue();
  TutorialController.startGuide();
  expect(TutorialController.QuestModel?.state).toBe(TutorialQuestState.ACHIEVED);
  TutorialController.removeListeners();
});

it('takes away the board over a building when the player asks for his task', async () => {
  await useTestPages(PageID.BuildingOperationView);
  vlt.ui.openAny(PageID.BuildingOperationView);
  begin('141');
  vi.spyOn(TutorialController, 'refreshTutorialStep').mockReturnValue();
  TutorialController.playingTutorial = true; // it points at the board
  TutorialController.askGuide();
  expect(vlt.ui.isPageOpen(PageID.BuildingOperationView)).toBe(true);
  TutorialController.playingTutorial = false;
  TutorialController.askGuide();
  expect(vlt.ui.isPageOpen(PageID.BuildingOperationView)).toBe(false);
});

it.each([
  ['short', 0],
  ['long', 30],
])('never stands on the task of a player with a %s phone', (_, foot) => {
  Object.assign(notch, { foot });
  AppContext.IS_FULL_SCREEN = foot > 0;
  begin('101');
  const { page, root } = show(STEPS.meetSettlers);
  const task = new TutorialQuestWidget();
  root.addChild(box({ width: 750, height: 1334 }, task));
  advance(0.1);
  expect(task.boxHeight).toBeGreaterThan(100);
  expect(footOf(page.words.plank)).toBeGreaterThan(headOf(task));
});
