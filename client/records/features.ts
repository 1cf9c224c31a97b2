import { TrainingPlanController } from './plan/TrainingPlanController';
import { RecordController } from './RecordController';

/** For `provide`. */
export const records = { RecordController, TrainingPlanController };
