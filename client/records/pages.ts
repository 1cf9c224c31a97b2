import { type ClassesOf, registerPages } from '../core/PageRegistry';

const pages = {
  RecordPage: () => import('./RecordPage'),
  RecordDateSelectPage: () => import('./RecordDateSelectPage'),
  RecordSummaryPage: () => import('./RecordSummaryPage'),
  RecordSharePage: () => import('./RecordSharePage'),
  TrainingPlanPage: () => import('./plan/TrainingPlanPage'),
  TrainingPlanWeekView: () => import('./plan/TrainingPlanWeekView'),
  TrainingPlanUnlockView: () => import('./plan/TrainingPlanUnlockView'),
  TrainingPlanStreakView: () => import('./plan/TrainingPlanStreakView'),
};
registerPages(pages);
declare module '../core/PageRegistry' {
  interface PageClasses extends ClassesOf<typeof pages> {}
}
