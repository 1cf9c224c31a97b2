import { account } from './account';
import { app } from './app';
import { book } from './book';
import { campaign } from './campaign';
import { campaignBuilding } from './campaignBuilding';
import { campaignCamp } from './campaignCamp';
import { campaignCoop } from './campaignCoop';
import { campaignEvent } from './campaignEvent';
import { campaignLand } from './campaignLand';
import { campaignRemains } from './campaignRemains';
import { campaignTrade } from './campaignTrade';
import { campaignWonder } from './campaignWonder';
import { cardPack } from './cardPack';
import { celebrity } from './celebrity';
import { faction } from './faction';
import { focus } from './focus';
import { history } from './history';
import { member } from './member';
import { milestone } from './milestone';
import { pass } from './pass';
import { shop } from './shop';
import { tag } from './tag';
import { trainingPlan } from './trainingPlan';
import { tutorialQuest } from './tutorialQuest';

/** Every path that the client can ask for, by family. */
export const paths = {
  ...app,
  ...account,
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
  ...book,
  ...celebrity,
  ...faction,
  ...campaignWonder,
  ...campaignTrade,
  ...shop,
  ...pass,
  ...tutorialQuest,
  ...focus,
  ...tag,
  ...history,
  ...trainingPlan,
};

export type Paths = typeof paths;
