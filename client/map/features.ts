import { NPCActor } from './actors/NPCActor';
import { NPCController } from './actors/NPCController';

/** For `provide`. */
export const map = { NPCController, NPCActor };
