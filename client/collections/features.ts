import { BookController } from './book/BookController';
import { CelebrityController } from './celebrities/CelebrityController';
import { CampaignWonderController } from './wonder/CampaignWonderController';
import { CampaignWonderModel } from './wonder/CampaignWonderModel';

export const collections = {
  BookController,
  CampaignWonderController,
  CampaignWonderModel,
  CelebrityController,
};

type Collections = typeof collections;

declare module '../core/Features' {
  interface Features extends Collections {}
}
