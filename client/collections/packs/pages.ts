import { type ClassesOf, registerPages } from '../../core/PageRegistry';

const pages = {
  CardPackPage: () => import('./CardPackPage'),
  CardPackPreviewPage: () => import('./CardPackPreviewPage'),
  ItemCardPackPreviewPage: () => import('./ItemCardPackPreviewPage'),
  CardPackResultView: () => import('./CardPackResultView'),
  CardChestDetailView: () => import('./CardChestDetailView'),
  GachaSettingView: () => import('./GachaSettingView'),
};
registerPages(pages);
declare module '../../core/PageRegistry' {
  interface PageClasses extends ClassesOf<typeof pages> {}
}
