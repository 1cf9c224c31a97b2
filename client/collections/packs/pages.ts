import { PageID } from '../../core/PageID';
import { registerPage } from '../../core/PageRegistry';

registerPage(PageID.CardPackPage, () => import('./CardPackPage'));
registerPage(PageID.CardPackPreviewPage, () => import('./CardPackPreviewPage'));
registerPage(PageID.ItemCardPackPreviewPage, () => import('./ItemCardPackPreviewPage'));
registerPage(PageID.CardPackResultView, () => import('./CardPackResultView'));
registerPage(PageID.CardChestDetailView, () => import('./CardChestDetailView'));
registerPage(PageID.GachaSettingView, () => import('./GachaSettingView'));
