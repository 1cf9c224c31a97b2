import { type Path, post } from '../path';
import { claimTutorial } from '../tutorial';

export const tutorialQuest: Record<string, Path> = {
  '/tutorialQuest/claim': post({}, (state) => {
    claimTutorial(state);
  }),
};
