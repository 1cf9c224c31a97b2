import { TrainingPlanController } from './plan/TrainingPlanController';
import { RecordController } from './RecordController';

export const records = { RecordController, TrainingPlanController };

type Records = typeof records;

declare module '../core/Features' {
  interface Features extends Records {}
}
