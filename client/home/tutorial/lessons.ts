import { StorageItemKey } from '../../core/StorageItemKey';
import { vlt } from '../../framework/vlt';

/** So often a step says what is to be done. Then the hand alone is enough. */
const ENOUGH = 2;
let last = '';

/** Whether a step that is shown now still has to be explained. Shown once more at once, it is the same lesson. */
export function isNewLesson(stepId: string): boolean {
  const told = vlt.storage.getJson<Partial<Record<string, number>>>(StorageItemKey.TUTORIAL_STEPS_TOLD, {});
  const times = (told[stepId] ?? 0) + Number(stepId !== last);
  if (stepId !== last && times <= ENOUGH + 1)
    vlt.storage.set(StorageItemKey.TUTORIAL_STEPS_TOLD, { ...told, [stepId]: times });
  last = stepId;
  return times <= ENOUGH;
}
