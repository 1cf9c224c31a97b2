import { buildingSteps } from './buildingSteps';
import { focusSteps } from './focusSteps';
import { homeSteps } from './homeSteps';
import { mapSteps } from './mapSteps';
import { pageSteps } from './pageSteps';
import type { StepKind } from './StepKind';

const kinds: Partial<Record<string, StepKind>> = {
  ...mapSteps,
  ...homeSteps,
  ...buildingSteps,
  ...pageSteps,
  ...focusSteps,
};

/** How steps of a type are shown; nothing for one that this client does not know. */
export const kindOf = (type: string) => kinds[type];
