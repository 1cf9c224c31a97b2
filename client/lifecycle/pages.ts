import { type ClassesOf, registerPages } from '../core/PageRegistry';

const pages = {
  CampaignEventPage: () => import('./events/CampaignEventPage'),
  CampaignEventDetailPage: () => import('./events/CampaignEventDetailPage'),
  CampaignResetPage: () => import('./settings/CampaignResetPage'),
  CampaignResetConfirmView: () => import('./settings/CampaignResetConfirmView'),
  CampaignCreateSinglePage: () => import('./settings/CampaignCreateSinglePage'),
  CampaignCreateCoopPage: () => import('./settings/CampaignCreateCoopPage'),
  CampaignCoopView: () => import('./teams/CampaignCoopView'),
  CampaignCoopDetailView: () => import('./teams/CampaignCoopDetailView'),
  CampaignCoopSearchView: () => import('./teams/CampaignCoopSearchView'),
  CampaignRelocatePage: () => import('./journey/CampaignRelocatePage'),
  CampaignRelocateProcessPage: () => import('./journey/CampaignRelocateProcessPage'),
  CampaignLoadingPage: () => import('./journey/CampaignLoadingPage'),
  CampaignEventView: () => import('./events/CampaignEventView'),
};
registerPages(pages);
declare module '../core/PageRegistry' {
  interface PageClasses extends ClassesOf<typeof pages> {}
}
