import { afterEach, expect, it, vi } from 'vitest';
import { GameContext } from '../core/GameContext';
import { PageID } from '../core/PageID';
import { vlt } from '../framework/vlt';
import { enterTown } from '../testing/town';
import { afterReplay } from './afterReplay';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('offers come one by one, each after the town was in sight for a while', async () => {
  await enterTown({ edition: 'focus' });
  vi.useFakeTimers();
  vi.spyOn(vlt.ui, 'isPageOpen').mockImplementation((id) => id === PageID.CampaignPage);
  const isInFront = vi.spyOn(GameContext, 'isCampaignPageInFront').mockReturnValue(false);
  const shown: string[] = [];
  afterReplay(() => shown.push('offer'));
  afterReplay(() => shown.push('question'));
  await vi.advanceTimersByTimeAsync(60_000); // still at work
  expect(shown).toEqual([]);
  isInFront.mockReturnValue(true);
  await vi.advanceTimersByTimeAsync(5000);
  expect(shown).toEqual([]);
  await vi.advanceTimersByTimeAsync(3000);
  expect(shown).toEqual(['offer']);
  await vi.advanceTimersByTimeAsync(8000);
  expect(shown).toEqual(['offer', 'question']);
});
