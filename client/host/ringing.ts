/** Rings and vibrates as the player has chosen, whether the app is in front or not. */
import { FocusNoticeType } from '../focus/FocusDefines';
import { loadSound } from '../framework/sounds';

const RINGTONE = 'audio/Ringtone';
/** Milliseconds on and off. */
const BUZZ = [500, 250, 500, 250, 500];
const { bell, shock, bell_and_shock } = FocusNoticeType;
const isHeard = (reminder: FocusNoticeType) => reminder === bell || reminder === bell_and_shock;
const isFelt = (reminder: FocusNoticeType) => reminder === shock || reminder === bell_and_shock;

/** Computers have the call, too, but nothing that moves. */
export const canVibrate = () => 'vibrate' in navigator && matchMedia('(any-pointer: coarse)').matches;

/** An iPhone's side switch silences pages, unless they play what was asked for. */
function playAloud(on: boolean) {
  const { audioSession } = navigator as { audioSession?: { type: string } };
  if (audioSession) audioSession.type = on ? 'playback' : 'auto';
}

/** Fetched when a session begins: the network may be gone when it ends. */
export const prepareRinging = () => void loadSound(RINGTONE);

/** Whoever touches the screen has heard it. */
export async function ring(reminder: FocusNoticeType) {
  addEventListener('pointerdown', stopRinging, { once: true });
  if (isFelt(reminder)) navigator.vibrate?.(BUZZ);
  if (!isHeard(reminder)) return;
  playAloud(true);
  (await loadSound(RINGTONE))?.play();
}

/** What is left to the notice: a page can't vibrate from behind, nor ring before the player has touched it. */
export function getAlert(reminder: FocusNoticeType): NotificationOptions & { vibrate?: number[] } {
  if (isFelt(reminder) && document.hidden) return { vibrate: BUZZ };
  return { silent: !isHeard(reminder) || navigator.userActivation?.hasBeenActive !== false };
}

async function stopRinging() {
  navigator.vibrate?.(0);
  (await loadSound(RINGTONE))?.stop();
  playAloud(false);
}
