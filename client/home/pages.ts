import { PageID } from '../core/PageID';
import { registerPage } from '../core/PageRegistry';

registerPage(PageID.CurrencyBar, () => import('./purse/CurrencyBar'));
registerPage(PageID.BottomMenuBar, () => import('./menu/BottomMenuBar'));
registerPage(PageID.MainUIPage, () => import('./overlay/MainUIPage'));
registerPage(PageID.TutorialPage, () => import('./tutorial/TutorialPage'));
registerPage(PageID.DialogPage, () => import('./tutorial/DialogPage'));
