import { type ClassesOf, registerPages } from '../core/PageRegistry';

const pages = {
  BookPage: () => import('./book/BookPage'),
  BookWonderDetailView: () => import('./book/BookWonderDetailView'),
  BookCelebrityDetailView: () => import('./celebrities/BookCelebrityDetailView'),
  BookCelebrityUnlockView: () => import('./celebrities/BookCelebrityUnlockView'),
  BookCelebrityResultView: () => import('./celebrities/BookCelebrityResultView'),
  CampaignCelebrityView: () => import('./celebrities/CampaignCelebrityView'),
  BookFactionDetailView: () => import('./factions/BookFactionDetailView'),
  BookFactionInfoView: () => import('./factions/BookFactionInfoView'),
  WonderPage: () => import('./wonder/WonderPage'),
  WonderDonateView: () => import('./wonder/WonderDonateView'),
  WonderRewardView: () => import('./wonder/WonderRewardView'),
};
registerPages(pages);
declare module '../core/PageRegistry' {
  interface PageClasses extends ClassesOf<typeof pages> {}
}
