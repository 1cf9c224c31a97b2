import type { Path } from '../path';
import { app } from './app';
import { campaign } from './campaign';
import { campaignBuilding } from './campaignBuilding';
import { campaignCamp } from './campaignCamp';
import { campaignLand } from './campaignLand';
import { member } from './member';
import { milestone } from './milestone';
import { tutorialQuest } from './tutorialQuest';

/** Every path that the client can ask for, by family. */
export const paths: Record<string, Path> = {
  ...app,
  ...member,
  ...campaign,
  ...campaignCamp,
  ...campaignLand,
  ...campaignBuilding,
  ...milestone,
  ...tutorialQuest,
};
