import { PageID } from '../core/PageID';
import { registerPage } from '../core/PageRegistry';

registerPage(PageID.FocusPage, () => import('./pages/FocusPage'));
registerPage(PageID.FocusQuitAlertPage, () => import('./pages/FocusQuitAlertPage'));
registerPage(PageID.FocusSuccessPage, () => import('./pages/FocusSuccessPage'));
registerPage(PageID.FocusFailPage, () => import('./pages/FocusFailPage'));
registerPage(PageID.FocusHardModePage, () => import('./pages/FocusHardModePage'));
registerPage(PageID.FocusNoticeSettingPage, () => import('./pages/FocusNoticeSettingPage'));
registerPage(PageID.FocusWhiteListPage, () => import('./pages/FocusWhiteListPage'));
registerPage(PageID.FocusWhiteListChoosePage, () => import('./pages/FocusWhiteListChoosePage'));
registerPage(PageID.TagManagerPage, () => import('./pages/TagManagerPage'));
registerPage(PageID.EditTagPage, () => import('./pages/EditTagPage'));
registerPage(PageID.FocusSyncPage, () => import('./pages/FocusSyncPage'));
registerPage(PageID.FocusFastForwardPage, () => import('./pages/FocusFastForwardPage'));
registerPage(PageID.FocusFastForwardResultView, () => import('./pages/FocusFastForwardResultView'));
registerPage(PageID.OptimizeSettingPage, () => import('./pages/OptimizeSettingPage'));
registerPage(PageID.DownloadAppPage, () => import('./pages/DownloadAppPage'));
