/** Notifications of the page. Its worker shows them: browsers on phones take them from nobody else. */
import { Logger } from '../framework/Logger';

/** One after the other: what is taken back at once must not come up afterwards. */
let last: Promise<unknown> = Promise.resolve();
function inTurn(deed: () => Promise<unknown>) {
  last = last.then(deed).catch((error) => Logger.w('notices: ', error));
}

export const showNotice = (id: number, title: string, options: NotificationOptions) =>
  inTurn(async () => {
    await navigator.serviceWorker.register('notices.js');
    const worker = await navigator.serviceWorker.ready;
    await worker.showNotification(title, { ...options, tag: String(id) });
  });

/** Without an id all of them, also those of an earlier visit. */
export const closeNotices = (id?: number) =>
  inTurn(async () => {
    const worker = await navigator.serviceWorker?.getRegistration();
    const shown = await worker?.getNotifications(id === undefined ? {} : { tag: String(id) });
    for (const notice of shown ?? []) notice.close();
  });
