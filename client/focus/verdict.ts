import { TOLERATED_ABSENCE } from '../../rules/session';

/** Instants in milliseconds of one clock. */
export interface Absence {
  leftAt: number;
  backAt: number;
}

interface Left extends Absence {
  /** When the session ends if nothing else happens. */
  end: number;
  isStrict: boolean;
}

/** What becomes of a session that was left. */
export function judge({ end, leftAt, backAt, isStrict }: Left): 'succeed' | 'resume' | 'fail' {
  if (leftAt >= end) return 'succeed';
  return isStrict && backAt - leftAt > TOLERATED_ABSENCE * 1000 ? 'fail' : 'resume';
}
