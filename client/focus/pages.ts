import { type ClassesOf, registerPages } from '../core/PageRegistry';

const pages = {
  FocusPage: () => import('./pages/FocusPage'),
  FocusQuitAlertPage: () => import('./pages/FocusQuitAlertPage'),
  FocusSuccessPage: () => import('./pages/FocusSuccessPage'),
  FocusFailPage: () => import('./pages/FocusFailPage'),
  FocusHardModePage: () => import('./pages/FocusHardModePage'),
  FocusNoticeSettingPage: () => import('./pages/FocusNoticeSettingPage'),
  FocusWhiteListPage: () => import('./pages/FocusWhiteListPage'),
  FocusWhiteListChoosePage: () => import('./pages/FocusWhiteListChoosePage'),
  TagManagerPage: () => import('./pages/TagManagerPage'),
  EditTagPage: () => import('./pages/EditTagPage'),
  FocusSyncPage: () => import('./pages/FocusSyncPage'),
  FocusFastForwardPage: () => import('./pages/FocusFastForwardPage'),
  FocusFastForwardResultView: () => import('./pages/FocusFastForwardResultView'),
  OptimizeSettingPage: () => import('./pages/OptimizeSettingPage'),
  DownloadAppPage: () => import('./pages/DownloadAppPage'),
};
registerPages(pages);
declare module '../core/PageRegistry' {
  interface PageClasses extends ClassesOf<typeof pages> {}
}
