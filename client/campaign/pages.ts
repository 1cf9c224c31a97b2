import { PageID } from '../core/PageID';
import { registerPage } from '../core/PageRegistry';

registerPage(PageID.MilestonePage, () => import('./milestones/MilestonePage'));
registerPage(PageID.MilestoneDetailView, () => import('./milestones/MilestoneDetailView'));
registerPage(PageID.MilestoneUpgradeView, () => import('./milestones/MilestoneUpgradeView'));
registerPage(PageID.MilestoneLevelUpView, () => import('./milestones/MilestoneLevelUpView'));
