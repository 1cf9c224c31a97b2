/** Rings and vibrates as the player has chosen, whether the app is in front or not. */
import { FocusNoticeType } from '../focus/FocusDefines';
import { loadSound } from '../framework/sounds';

const RINGTONE = 'audio/Ringtone';
/** Milliseconds on and off. */
const BUZZ = [500, 250, 500, 250, 500];
const { bell, shock, bell_and_shock } = FocusNoticeType;

/** Fetched when a session begins: the network may be gone when it ends. */
export const prepareRinging = () => void loadSound(RINGTONE);

/** Whoever touches the screen has heard it. */
export async function ring(reminder: FocusNoticeType) {
  addEventListener('pointerdown', stopRinging, { once: true });
  if (reminder === shock || reminder === bell_and_shock) navigator.vibrate?.(BUZZ);
  if (reminder === bell || reminder === bell_and_shock) (await loadSound(RINGTONE))?.play();
}

async function stopRinging() {
  navigator.vibrate?.(0);
  (await loadSound(RINGTONE))?.stop();
}
