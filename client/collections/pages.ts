import { PageID } from '../core/PageID';
import { registerPage } from '../core/PageRegistry';

registerPage(PageID.BookPage, () => import('./book/BookPage'));
registerPage(PageID.BookWonderDetailView, () => import('./book/BookWonderDetailView'));
registerPage(PageID.BookCelebrityDetailView, () => import('./celebrities/BookCelebrityDetailView'));
registerPage(PageID.BookCelebrityUnlockView, () => import('./celebrities/BookCelebrityUnlockView'));
registerPage(PageID.BookCelebrityResultView, () => import('./celebrities/BookCelebrityResultView'));
registerPage(PageID.CampaignCelebrityView, () => import('./celebrities/CampaignCelebrityView'));
registerPage(PageID.BookFactionDetailView, () => import('./factions/BookFactionDetailView'));
registerPage(PageID.BookFactionInfoView, () => import('./factions/BookFactionInfoView'));
registerPage(PageID.WonderPage, () => import('./wonder/WonderPage'));
registerPage(PageID.WonderDonateView, () => import('./wonder/WonderDonateView'));
registerPage(PageID.WonderRewardView, () => import('./wonder/WonderRewardView'));
