import { type ClassesOf, registerPages } from '../core/PageRegistry';

const pages = {
  CommonAlert: () => import('./CommonAlert'),
  ClaimRewardViewLite: () => import('./ClaimRewardViewLite'),
  PressTipsPage: () => import('./PressTipsPage'),
  EffectPage: () => import('./effects/EffectPage'),
  FilterOptionView: () => import('./filter/FilterOptionView'),
};
registerPages(pages);
declare module '../core/PageRegistry' {
  interface PageClasses extends ClassesOf<typeof pages> {}
}
