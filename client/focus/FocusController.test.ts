import { describe, expect, it } from 'vitest';
import type { IMember } from '../../rules/member';
import { StorageItemKey } from '../core/StorageItemKey';
import { vlt } from '../framework/vlt';
import { enterTown } from '../testing/town';
import { FocusController } from './FocusController';
import { FocusType, TomatoActivityState, TomatoSliderType } from './FocusDefines';
import { FocusTomatoController } from './FocusTomatoController';
import { TagController } from './TagController';

const enter = (member: Partial<IMember> = {}, texts?: Record<string, string>) =>
  enterTown({ edition: 'focus', member: { focusSoloTimes: 9, campaignClearTimes: 1, ...member }, texts });

describe('before a session', () => {
  it('sliders reach their last step, and what was stored is brought within the limits', async () => {
    await enter();
    expect([0, 0.5, 1].map(FocusController.getSoloDurationBySlider)).toEqual([300, 3600, 7200]);
    const pomodoro = (position: number) =>
      FocusTomatoController.getTomatoDurationBySlider(position, TomatoSliderType.focus);
    expect([0, 0.5, 0.97, 1].map(pomodoro)).toEqual([900, 4200, 7200, 7200]);

    vlt.storage.set(StorageItemKey.SOLO_FOCUS_DURATION, 99_999);
    vlt.storage.set(StorageItemKey.CONFIG_TOMATO_TIMES, 0);
    expect(FocusController.getRecentFocusDuration(FocusType.Solo)).toBe(7200);
    expect(FocusTomatoController.getConfigTomatoTimes()).toBe(1);
    expect(FocusController.getRecentFocusDuration(FocusType.Pomodoro)).toBe(1500);
  });

  it.each([
    ['a quest that asks for one', '201', 0, true],
    ['a quest that asks for something else', '104', 0, false],
    ['the same, later in life', '104', 1, true],
  ])('a session is open with %s', async (_, questId, campaignClearTimes, isOpen) => {
    await enter({ campaignClearTimes, focusSoloTimes: 0, tutorialQuest: { questId, state: 1, statistics: [] } });
    expect(FocusController.isFocusAvailable()).toBe(isOpen);
    expect(FocusController.getRecentFocusDuration(FocusType.Solo)).toBe(10);
  });

  it('the allowed apps are switched off when they are used up for today', async () => {
    await enter({ focusWhitelistUsed: 4 });
    vlt.storage.set(StorageItemKey.IS_USE_WHITE_LIST, true);
    FocusController.resetWhiteList();
    expect(FocusController.getUseWhiteList()).toBe(false);
  });
});

it('a running session brings its kind and its strictness along, whatever is chosen here', async () => {
  const start = new Date().toISOString();
  const session = { type: 'focusPomodoro', status: 'PROGRESS', start, duration: 1500, easyMode: false } as const;
  await enter({ currentActivity: { ...session, pomodoroStatus: 'rest' } });
  FocusController.setFocusType(FocusType.Stopwatch);
  FocusController.setInHardMode(false);
  expect([FocusController.getFocusType(), FocusController.getInHardMode()]).toEqual([FocusType.Pomodoro, true]);
  expect(FocusTomatoController.getTomatoState()).toBe(TomatoActivityState.rest);
});

it.each([
  ['nothing chosen', undefined, 'Work', '#51ACAC'],
  ['an empty name', '3', 'Sport', '#5592D0'],
  ['its own name and colour', '12', 'Piano', '#ED6676'],
  ['a colour that is not offered', '13', '', '#C8C6E7'],
  ['deleted elsewhere', '44', 'Not set', '#C8C6E7'],
])('a tag with %s has a name and a colour', async (_, id, name, color) => {
  const tag = {
    1: { name: '', color: '#51acac' },
    3: { name: '', color: '#5592D0' },
    12: { name: 'Piano', color: '#ED6676' },
    13: { name: '', color: 'red' },
  };
  const names = { 0: 'Not set', 1: 'Work', 3: 'Sport' };
  await enter(
    { tag },
    Object.fromEntries(Object.entries(names).map(([n, text]) => [`Focus.tag.name.default.${n}`, text])),
  );
  expect([TagController.getTagName(id), TagController.getTagColorStr(id)]).toEqual([name, color]);
  expect(TagController.getTagIconNameByColor('#ED6676', 'TipsColor')).toBe('TipsColor_04-2x');
});
