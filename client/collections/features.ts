import { BookController } from './book/BookController';
import { CelebrityController } from './celebrities/CelebrityController';
import { CampaignWonderController } from './wonder/CampaignWonderController';
import { CampaignWonderModel } from './wonder/CampaignWonderModel';
import { CampaignWonderProgressBar } from './wonder/CampaignWonderProgressBar';

/** For `provide`. */
export const collections = {
  BookController,
  CampaignWonderController,
  CampaignWonderModel,
  CampaignWonderProgressBar,
  CelebrityController,
};
