import { post } from '../path';
import { claimTutorial } from '../tutorial';

export const tutorialQuest = {
  '/tutorialQuest/claim': post({}, (state) => {
    claimTutorial(state);
  }),
};
