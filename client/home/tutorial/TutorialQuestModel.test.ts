import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { STEPS } from '../../../rules/guide';
import { TutorialQuestState } from '../../../rules/member';
import { forgetFeatures, pretend } from '../../core/quietFeatures';
import { i18n } from '../../framework/LanguageData';
import { loadTables } from '../../testing/tables';
import { TutorialQuestModel } from './TutorialQuestModel';

const { PROCESSING, ACHIEVED, CLAIMED } = TutorialQuestState;
const questOf = (questId: string, ...statistics: number[]) =>
  new TutorialQuestModel({ questId, state: PROCESSING, statistics });

beforeAll(async () => {
  loadTables();
  i18n.load = async () => ({});
  await i18n.init('en');
});
beforeEach(() => {
  forgetFeatures();
});

it('tries the steps after the present one first, and tells nothing twice', () => {
  const { meetSettlers, hearOfValley, hearOfFirstHome, tapFirstPlot, chooseFirstCard, build } = STEPS;
  const [told, shown] = [
    [hearOfValley, hearOfFirstHome],
    [chooseFirstCard, build],
  ];
  const quest = questOf('101');
  expect(quest.getTutorialSearchList()).toEqual([meetSettlers, ...told, tapFirstPlot, ...shown]);
  expect(quest.getTutorialSearchList(meetSettlers, true)).toEqual([...told, tapFirstPlot, ...shown]);
  expect(quest.getTutorialSearchList(tapFirstPlot)).toEqual([...shown, ...told, tapFirstPlot]);
  expect(questOf('101').getTutorialSearchList()).toEqual([...told, tapFirstPlot, ...shown]);
});

it.each([
  ['163', [4], '(0/1)', 'counts from where the quest began'],
  ['147', [0, 0, 0, 0, 0, 1], '(0/1)', 'counts one campaign, whichever it is'],
  ['108', [0, 0, 0, 0, 0, 0, 3], '(3/1)', 'counts on beyond the goal'],
  ['162', [], '(0/5)', 'takes a missing counter for nothing'],
])('%s with %j reads %s: it %s', (questId, statistics, progress) => {
  expect(questOf(questId, ...statistics).getQuestDesc()).toContain(progress);
});

it('shows the guide by itself or when it was asked for, up to its last step', () => {
  expect(questOf('101').isTutorialAvailable()).toBe(true);
  const quest = questOf('158');
  expect(quest.isTutorialAvailable()).toBe(false);
  quest.toggleForceDisplay();
  quest.checkStopTutorial(STEPS.openPacks);
  expect(quest.isTutorialAvailable()).toBe(true);
  quest.checkStopTutorial(STEPS.drawCard);
  expect(quest.isTutorialAvailable()).toBe(false);
});

it('tells what an answer has changed', () => {
  const tutorialFinished = vi.fn();
  pretend({ TrackingManager: { tutorialFinished } });
  const quest = questOf('101');
  expect(quest.updateModel({ statistics: [1, 1] })).toBe(false);
  expect(quest.updateModel({ state: ACHIEVED })).toBe(true);
  expect(quest.isTutorialAvailable()).toBe(false);
  expect(quest.updateModel({ questId: '141', state: PROCESSING })).toBe(true);
  expect(quest.updateModel({ state: CLAIMED })).toBe(true);
  expect(tutorialFinished.mock.calls).toEqual([['101'], ['141']]);
});
