import { guarded } from './clock';

export interface VisibilityHandlers {
  shown?(): void;
  /** Also when the page is left for good. */
  hidden?(): void;
}

const hearers = new Set<VisibilityHandlers>();
let isHidden = false;
export const isAppHidden = () => isHidden;

/** Hears when the player leaves the app and comes back. Returns how to end it. */
export function onVisibility(handlers: VisibilityHandlers) {
  hearers.add(handlers);
  return () => {
    hearers.delete(handlers);
  };
}

/** Tells all who listen, once for each change; tests call it as the browser does. */
export function changeVisibility(hidden: boolean) {
  if (hidden === isHidden) return;
  isHidden = hidden;
  for (const one of hearers) guarded(() => (hidden ? one.hidden?.() : one.shown?.()));
}

if (typeof document !== 'undefined') {
  document.addEventListener('visibilitychange', () => changeVisibility(document.visibilityState === 'hidden'));
  addEventListener('pagehide', () => changeVisibility(true));
  addEventListener('pageshow', () => changeVisibility(false));
}
