import { type ClassesOf, registerPages } from '../core/PageRegistry';

const pages = {
  CurrencyBar: () => import('./purse/CurrencyBar'),
  BottomMenuBar: () => import('./menu/BottomMenuBar'),
  MainUIPage: () => import('./overlay/MainUIPage'),
  TutorialPage: () => import('./tutorial/TutorialPage'),
  DialogPage: () => import('./tutorial/DialogPage'),
};
registerPages(pages);
declare module '../core/PageRegistry' {
  interface PageClasses extends ClassesOf<typeof pages> {}
}
