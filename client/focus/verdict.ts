import { TOLERATED_ABSENCE } from '../../rules/session';

/** What becomes of a session that was left. Instants in milliseconds of one clock. */
interface Absence {
  /** When the session ends if nothing else happens. */
  end: number;
  leftAt: number;
  now: number;
  isStrict: boolean;
}

export function judge({ end, leftAt, now, isStrict }: Absence): 'succeed' | 'resume' | 'fail' {
  if (leftAt >= end) return 'succeed';
  return isStrict && now - leftAt > TOLERATED_ABSENCE * 1000 ? 'fail' : 'resume';
}
