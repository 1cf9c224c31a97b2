import { everyFrame } from './clock';

let stop: (() => void) | undefined;

/** Shows or hides how many frames the last second had, in a corner of the window. For developers. */
export function toggleFrameRate() {
  if (stop) return stop();
  const plate = document.createElement('output');
  plate.style.cssText =
    'position:fixed;left:4px;bottom:4px;padding:2px 6px;font:12px monospace;color:#fff;background:#000a';
  document.body.append(plate);
  let frames = 0;
  let seconds = 0;
  const leave = everyFrame('timers', (dt) => {
    frames++;
    seconds += dt;
    if (seconds < 1) return;
    plate.textContent = `${Math.round(frames / seconds)} frames/s`;
    frames = seconds = 0;
  });
  stop = () => {
    leave();
    plate.remove();
    stop = undefined;
  };
}
