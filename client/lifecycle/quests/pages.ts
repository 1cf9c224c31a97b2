import { type ClassesOf, registerPages } from '../../core/PageRegistry';

const pages = {
  CampaignQuestPage: () => import('./CampaignQuestPage'),
};
registerPages(pages);
declare module '../../core/PageRegistry' {
  interface PageClasses extends ClassesOf<typeof pages> {}
}
