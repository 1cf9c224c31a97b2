/**
 * Sends what changes the session. A request that got lost goes out again until the server has answered, with what it
 * said at first, also after the app was closed: a session that ended in a tunnel is not worth less.
 */
import type { IResponse } from '../../rules/answer';
import type { ApiPath, BodyOf } from '../core/ApiMethods';
import { GameContext } from '../core/GameContext';
import { NetManager } from '../core/NetManager';
import { hurry, isLost } from '../core/outbox';
import { StorageItemKey } from '../core/StorageItemKey';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { getLetters, getRunningActivity, getState, isDue, type Letter, setLetters } from './activity';

let sending: Promise<IResponse> | undefined;
/** The last attempt has failed. */
let isOffline = false;

/** What becomes of the session as the player sees it is on its way: until it is answered, its time stands still. */
export const getUnderway = () => getLetters().find(({ about }) => about === getState());
export const isDelivering = () => getUnderway() !== undefined;
/** The session waits for a network: its time is safe meanwhile. */
export const isHeldUp = () => isDelivering() && isOffline;
export const getStandstill = () => getUnderway()?.at;

/**
 * Done when the server has answered. A newer letter takes the place of one that is about the same. If the app has to
 * start again first, for a new release perhaps, the letter waits for that start.
 */
export async function deliver<Path extends ApiPath>(path: Path, body?: BodyOf<Path>, at = GameContext.getUtcNowTime()) {
  const letter: Letter = { path, body: body ?? {}, about: getState(), at };
  const earlier = getLetters().filter(({ about }) => about !== letter.about);
  setLetters([...earlier, letter]);
  hurry(); // lets the one before end
  sending = sending && earlier.length > 0 ? sendAfter(sending, letter) : send(letter);
  const answer = await sending;
  if (!answer.restart) setLetters(getLetters().filter((one) => one !== letter));
  return answer;
}

/** What became of a phase of which the server has yet to hear. */
async function sendAfter(before: Promise<IResponse>, letter: Letter): Promise<IResponse> {
  const answer = await before;
  return isDue(letter) && !answer.restart ? send(letter) : answer;
}

function send(letter: Letter) {
  const { path, body, about } = letter;
  const name = `${path} ${about}`.replace(/\W+/g, '-'); // the end of a round is one thing, whichever tab asks for it
  const isStillDue = () => isDue(letter);
  return NetManager.insist({ url: path, body, name, callback: noteNetwork, showAlert: 'running', isDue: isStillDue });
}

/** While a session runs, its own screen tells. */
function noteNetwork(answer: IResponse) {
  isOffline = isLost(answer);
  if (isOffline && !getRunningActivity()) GameContext.showTips(i18n.t('FocusOnGoingView.tip.offline'));
}

/** What was still on its way when the app was closed. An earlier release kept a single letter. */
export function resumeDelivery() {
  const kept = [vlt.storage.getJson<Letter | Letter[]>(StorageItemKey.FOCUS_UNDELIVERED, [])].flat();
  setLetters([]);
  for (const { path, body, about, at } of kept) if (about === getState()) void deliver(path, body, at);
}
