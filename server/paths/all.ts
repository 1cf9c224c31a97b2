import type { Path } from '../path';
import { app } from './app';
import { campaign } from './campaign';
import { campaignBuilding } from './campaignBuilding';
import { campaignCamp } from './campaignCamp';
import { campaignCoop } from './campaignCoop';
import { campaignEvent } from './campaignEvent';
import { campaignLand } from './campaignLand';
import { campaignRemains } from './campaignRemains';
import { cardPack } from './cardPack';
import { focus } from './focus';
import { history } from './history';
import { member } from './member';
import { milestone } from './milestone';
import { tag } from './tag';
import { tutorialQuest } from './tutorialQuest';

/** Every path that the client can ask for, by family. */
export const paths: Record<string, Path> = {
  ...app,
  ...member,
  ...campaign,
  ...campaignCamp,
  ...campaignLand,
  ...campaignBuilding,
  ...campaignRemains,
  ...campaignEvent,
  ...campaignCoop,
  ...milestone,
  ...cardPack,
  ...tutorialQuest,
  ...focus,
  ...tag,
  ...history,
};
