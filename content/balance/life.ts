/** Four weeks of one player, or less: a first session, then five short visits a day. */
import { type Play, play } from '../../server/testing/play';
import type { Edition } from '../tables/read';
import { Diary } from './diary';
import { Resident } from './resident';
import { careless, thoughtful } from './taste';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
/** Hours after the beginning of the first session. */
const VISITS = [0, 3, 6, 10, 14];
const VISIT = 6 * MINUTE;
/** Focus edition: at each visit people have focused for so many minutes. */
const FOCUS = 20;
/** Some play on for an hour; the first land of the focus edition allows no session that nobody asks for. Others look in. */
const FIRST_SESSION: Record<Edition, number> = { game: HOUR, focus: 35 * MINUTE };
const FIRST_LOOK = 12 * MINUTE;

export interface Life {
  edition: Edition;
  taste: keyof typeof TASTES;
  days: number;
  seed?: string;
  /** Hears of the first session, and of each day that has ended. */
  tell?: (resident: Resident, diary: Diary) => void;
}
export const TASTES = { thoughtful, careless };

export async function live({ edition, taste, days, seed = 'one', tell = () => {} }: Life) {
  const game = play({ edition, seed });
  const diary = new Diary(game);
  const focus = edition === 'focus' ? FOCUS : undefined;
  const resident = new Resident(game, await game.join(), { taste: TASTES[taste], focus }, diary.hear);
  const begun = game.time;
  await resident.visit(begun + (taste === 'careless' ? FIRST_LOOK : FIRST_SESSION[edition]));
  diary.look(resident);
  const quiet = diary.countQuiet(3 * MINUTE);
  tell(resident, diary);
  for (let day = 0; day < days; day++) {
    for (const hour of VISITS.slice(day ? 0 : 1)) await visit(game, begun + 24 * HOUR * day + hour * HOUR);
    tell(resident, diary);
  }
  await game.stop();
  return { diary, resident, quiet };

  async function visit({ time }: Play, at: number) {
    game.time = Math.max(time, at);
    await resident.visit(game.time + VISIT + (focus ?? 0) * MINUTE);
    diary.look(resident);
  }
}
