import { expect, it } from 'vitest';
import { TutorialQuestState } from '../../../../rules/member';
import { enterTown } from '../../../campaign/townForTests';
import { TutorialQuestModel } from '../TutorialQuestModel';
import { getHelp } from './help';

const [LEVEL_UP, MARK_LAND, FOCUS] = ['26', '12', '3017'];

it('leads to a far goal only who asks, and through the town before the next session', async () => {
  await enterTown({ edition: 'focus', member: { campaignClearTimes: 1 } });
  const quest = new TutorialQuestModel({ questId: '131', state: TutorialQuestState.PROCESSING, statistics: [] });
  const getWays = () => getHelp(quest).filter((id) => [LEVEL_UP, MARK_LAND, FOCUS].includes(id));
  expect(getWays()).toEqual([]);
  quest.toggleForceDisplay();
  expect(getWays()).toEqual([LEVEL_UP, MARK_LAND, FOCUS]);
});
