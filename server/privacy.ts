/** The page that tells what is stored of a player, and deletes it. */
import type { FastifyInstance } from 'fastify';
import { findLanguage, type Language } from '../rules/profile';
import { privacyTexts } from './privacy-texts';
import type { Settings } from './settings';

const STYLE = `
  body { margin: 0; background: #2B1E3F; color: #643D3D; font: 17px/1.5 Fredoka, 'Trebuchet MS', system-ui, sans-serif }
  main { box-sizing: border-box; max-width: 620px; margin: 0 auto; padding: 40px 16px }
  article { background: #FFF1DA; border: 6px solid #C98553; border-radius: 28px; padding: 8px 24px 24px }
  h1 { margin: -34px auto 16px; width: fit-content; padding: 4px 32px; background: #D9563F; color: #FFF9EC; border-radius: 14px; font-size: 26px }
  h2 { font-size: 20px; margin: 24px 0 4px }
  ul { margin: 0; padding: 12px 16px 12px 36px; background: #FFF9EC; border-radius: 18px }
  button { font: inherit; font-weight: 600; color: #FFF9EC; background: #D9563F; border: 0; border-radius: 16px; padding: 10px 24px; cursor: pointer }
  button:disabled { opacity: .5 }
  a { color: inherit }
`;

/** The game keeps its token under this name. */
const SCRIPT = `
  const button = document.querySelector('button');
  button.onclick = async () => {
    if (!confirm(button.dataset.question)) return;
    const headers = { 'Content-Type': 'application/json', token: localStorage.getItem('token') ?? '' };
    const answer = await fetch('/account/delete', { method: 'POST', headers, body: '{}' }).then((one) => one.json(), () => {});
    document.querySelector('output').textContent = answer?.isSuccess ? button.dataset.done : button.dataset.failed;
    button.disabled = Boolean(answer?.isSuccess);
    if (!answer?.isSuccess) return;
    localStorage.clear();
    await globalThis.caches?.delete('session'); // what the game keeps for a start without a network
  };
`;

const HTML_NAMES: Partial<Record<Language, string>> = { vn: 'vi', zh: 'zh-Hans', 'zh-tw': 'zh-Hant' };
const SIGNS: Readonly<Record<string, string>> = { '<': '&lt;', '>': '&gt;', '&': '&amp;', '"': '&quot;' };
const safe = (text: string) => text.replace(/[<>&"]/g, (sign) => SIGNS[sign] ?? '');

export function servePrivacy(app: FastifyInstance, { maker = '', contact = '' }: Partial<Settings>) {
  app.get('/privacy.js', (_, reply) => reply.type('text/javascript; charset=utf-8').send(SCRIPT));
  app.get<{ Querystring: { language?: string } }>('/privacy', ({ headers, query }, reply) => {
    const language = preferred(query.language, headers['accept-language']);
    reply.type('text/html; charset=utf-8').send(write(language, maker, contact));
  });
}

function write(language: Language, maker: string, contact: string) {
  const text = privacyTexts[language];
  const isMail = /^[^\s@/]+@[^\s@/]+$/.test(contact);
  const link = `<a href="${isMail ? 'mailto:' : ''}${safe(contact)}">${safe(contact)}</a>`;
  const owner = [
    maker && text.maker.replace('{maker}', () => safe(maker)),
    contact && text.contact.replace('{contact}', () => (isMail || /^https?:/.test(contact) ? link : safe(contact))),
  ];
  return `<!doctype html>
<html lang="${HTML_NAMES[language] ?? language}">
<meta charset="utf-8"><meta name="viewport" content="width=device-width"><link rel="icon" href="/icon.png"><title>Quillmoor: ${text.title}</title>
<style>${STYLE}</style>
<main><article>
  <h1>${text.title}</h1>
  <p>${text.promise}</p>
  <h2>${text.storedTitle}</h2>
  <ul>${text.stored.map((one) => `<li>${one}</li>`).join('')}</ul>
  <p>${text.kept}</p>
  <p>${owner.filter(Boolean).join(' ')}</p>
  <h2>${text.deleteTitle}</h2>
  <p>${text.deleteDesc}</p>
  <button data-question="${safe(text.question)}" data-done="${safe(text.done)}" data-failed="${safe(text.failed)}">${text.deleteButton}</button>
  <p><output></output></p>
</article></main>
<script src="/privacy.js"></script>
</html>`;
}

/** Of the languages that are asked for, best first: the game's own, then the browser's. */
function preferred(...accepted: (string | undefined)[]): Language {
  const codes = accepted.join().split(/[,;\s]+/);
  return codes.map(findLanguage).find((one) => one !== undefined) ?? 'en';
}
