import { ResPath } from '../../toolkit/ResPath';

const named = (name: string) => `${ResPath.TexReclaim}Reclamation_${name}`;

/** What lies and stands on a land while people work there. */
export const GROUNDWORK = {
  fenceBehind: named('Fences_01-2x'),
  fenceBefore: named('Fences_02-2x'),
  yard: named('Yard'),
};
