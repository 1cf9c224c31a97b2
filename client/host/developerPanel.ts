import { HostEvent, nativeCallback } from '../toolkit/HostEvent';
import type { BrowserHost } from './BrowserHost';

/** What events carry when they are sent by hand. */
const SAMPLES: Readonly<Record<string, string>> = {
  [HostEvent.THIRD_ACCOUNT_LOGIN]: 'sample-account;googlePlay',
  [HostEvent.THIRD_ACCOUNT_ACTIVE_LOGIN]: 'sample-account;googlePlay',
  [HostEvent.WINDOWS_FOCUS_CHANGED]: 'false',
  [HostEvent.DEVICE_FACE_FLIP]: 'true;false',
  [HostEvent.ON_WHITELIST_APP_REFRESH]: 'true',
  [HostEvent.SHOW_GAME_WAITING_ALERT]: 'true',
  [HostEvent.REMOTE_PUSH_TOKEN_RECEIVED]: 'sample-token',
};

const element = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, words = '') =>
  Object.assign(document.createElement(tag), { textContent: words });

/** A corner of the page from which developers play the phone: send its events, see notifications and reports. */
export function addDeveloperPanel(host: BrowserHost) {
  const panel = element('details');
  panel.style.cssText =
    'position:fixed;top:0;left:0;max-height:90vh;max-width:320px;overflow:auto;background:#fffd;font:12px monospace';

  const name = element('select');
  name.append(...Object.values(HostEvent).map((one) => element('option', one)));
  const data = element('input');
  name.onchange = () => {
    data.value = SAMPLES[name.value] ?? '';
  };
  const send = element('button', 'Send');
  send.onclick = () => nativeCallback(name.value, data.value);

  const state = element('pre');
  panel.ontoggle = () => {
    const notices = [...host.notices.values()].map(
      ({ id, at, title }) => `${new Date(at).toLocaleTimeString()} ${id} ${title}`,
    );
    const reports = host.reports.map(([report, detail]) => `${report} ${detail ? JSON.stringify(detail) : ''}`);
    state.textContent = ['Notifications', ...notices, '', 'Reports', ...reports.toReversed()].join('\n');
  };
  panel.append(element('summary', 'Phone'), name, data, send, state);
  document.body.append(panel);
}
