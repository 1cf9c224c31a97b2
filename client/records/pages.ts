import { PageID } from '../core/PageID';
import { registerPage } from '../core/PageRegistry';

registerPage(PageID.RecordPage, () => import('./RecordPage'));
registerPage(PageID.RecordDateSelectPage, () => import('./RecordDateSelectPage'));
registerPage(PageID.RecordSummaryPage, () => import('./RecordSummaryPage'));
registerPage(PageID.RecordSharePage, () => import('./RecordSharePage'));
registerPage(PageID.TrainingPlanPage, () => import('./plan/TrainingPlanPage'));
registerPage(PageID.TrainingPlanWeekView, () => import('./plan/TrainingPlanWeekView'));
registerPage(PageID.TrainingPlanUnlockView, () => import('./plan/TrainingPlanUnlockView'));
registerPage(PageID.TrainingPlanStreakView, () => import('./plan/TrainingPlanStreakView'));
