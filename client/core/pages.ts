import { PageID } from './PageID';
import { registerPage } from './PageRegistry';

registerPage(PageID.LoadingPage, () => import('./loading/LoadingPage'));
registerPage(PageID.OpeningPage, () => import('./loading/OpeningPage'));
registerPage(PageID.WaitingAlert, () => import('../framework/WaitingAlert'));
registerPage(PageID.BlockView, () => import('../framework/BlockView'));
registerPage(PageID.TinyTipsPage, () => import('../framework/TinyTipsPage'));
registerPage(PageID.StickerTipPage, () => import('../framework/StickerTipPage'));
