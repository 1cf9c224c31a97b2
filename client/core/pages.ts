import { type ClassesOf, registerPages } from './PageRegistry';

const pages = {
  LoadingPage: () => import('./loading/LoadingPage'),
  OpeningPage: () => import('./loading/OpeningPage'),
  WaitingAlert: () => import('../framework/WaitingAlert'),
  BlockView: () => import('../framework/BlockView'),
  TinyTipsPage: () => import('../framework/TinyTipsPage'),
  StickerTipPage: () => import('../framework/StickerTipPage'),
};
registerPages(pages);
declare module './PageRegistry' {
  interface PageClasses extends ClassesOf<typeof pages> {}
}
