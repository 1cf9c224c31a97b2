import { type ClassesOf, registerPages } from '../core/PageRegistry';

const pages = {
  MilestonePage: () => import('./milestones/MilestonePage'),
  MilestoneDetailView: () => import('./milestones/MilestoneDetailView'),
  MilestoneUpgradeView: () => import('./milestones/MilestoneUpgradeView'),
  MilestoneLevelUpView: () => import('./milestones/MilestoneLevelUpView'),
};
registerPages(pages);
declare module '../core/PageRegistry' {
  interface PageClasses extends ClassesOf<typeof pages> {}
}
