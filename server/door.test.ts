import { expect, it } from 'vitest';
import { version } from '../package.json';
import { serveApp } from './files';
import { focus } from './paths/focus';
import { createServer } from './server';
import { FileStore } from './store';
import { play, refused } from './testing/play';

let time = Date.UTC(2027, 0, 4, 12);
const server = createServer({
  edition: 'game',
  store: new FileStore('game'),
  now: () => time,
  proxies: ['loopback', '10.0.0.1'],
  addresses: ['https://play.example/'],
});
serveApp(server, 'game', 'nowhere', { maker: '<b>Anna & Co</b>' });

async function login(headers: Record<string, string> = {}, remoteAddress = '127.0.0.1', deviceId?: string) {
  const payload = { timeOffset: 0, ...(deviceId && { deviceId }) };
  const reply = await server.inject({ method: 'POST', url: '/app/login', headers, payload, remoteAddress });
  return reply.json();
}
const welcome = { isSuccess: true };

it.each([
  ['its own page', { host: 'home:8100', origin: 'http://home:8100' }, welcome],
  ['another site', { host: 'home:8100', origin: 'https://elsewhere.example' }, refused('generalError')],
  ['a page without a name', { host: 'home:8100', origin: 'null' }, refused('generalError')],
  ['its public address, hidden by a proxy', { host: '127.0.0.1:8100', origin: 'https://play.example' }, welcome],
  [
    'a page whose address the proxy tells',
    { host: '127.0.0.1:8100', 'x-forwarded-host': 'other.example', origin: 'https://other.example' },
    welcome,
  ],
])('hears %s as it should', async (_, headers, answer) => {
  expect(await login(headers)).toMatchObject(answer);
});

it('believes nobody but its proxies about who asks', async () => {
  const headers = { host: 'home', 'x-forwarded-host': 'evil.example', origin: 'https://evil.example' };
  expect(await login(headers, '192.0.2.9')).toMatchObject(refused('generalError'));
});

it('sends an app of another release to fetch its own, also when it went back to an earlier one', async () => {
  for (const other of ['0.9.12', `1000.${version}`]) {
    expect(await login({ version: other })).toMatchObject({ ...refused('hotUpdateRequired'), restart: true });
  }
  for (const one of [version, '', 'dev']) expect(await login({ version: one })).toMatchObject(welcome);
  expect((await server.inject('/EnvConfig.json')).json()).toMatchObject({ VERSION: version, IS_DEV: false });
});

it('still hears from an app of another release how its focus session goes on and ends', async () => {
  const game = play({ edition: 'focus' });
  const player = await game.join();
  await player.post('/focusStopwatch/start', { easyMode: true });
  game.time += 600_000;
  player.tells = { version: '0.9.12' };
  expect(await player.post('/member/refresh')).toMatchObject(welcome);
  expect(await player.post('/focusStopwatch/success', { duration: 600 })).toMatchObject(welcome);
  const outdated = refused('hotUpdateRequired');
  expect(await player.post('/campaign/refresh')).toMatchObject(outdated);
  for (const path of Object.keys(focus)) expect(await player.post(path)).not.toMatchObject(outdated);
});

it('lets a school in at once, and no flood of new accounts from one address', async () => {
  const from = (client: string, device?: string) => login({ 'x-forwarded-for': client }, '10.0.0.1', device);
  for (let i = 0; i < 300; i++) expect(await from(`2001:db8:1:2::${i}`, `phone ${i}`)).toMatchObject(welcome);
  expect(await from('2001:db8:1:2:3::4')).toMatchObject(refused('tooManyNewcomers'));
  expect(await from('2001:db8:1:2::5', 'phone 5')).toMatchObject(welcome); // who has an account gets in
  for (const other of ['2001:db8:1:3::4', '192.0.2.7', '192.0.2.8']) expect(await from(other)).toMatchObject(welcome);
  time += 180_000;
  expect(await from('2001:db8:1:2::1000')).toMatchObject(welcome);
  expect(await from('2001:db8:1:2::1001')).toMatchObject(refused('tooManyNewcomers'));
});

it('tells browsers what is not there, and that its answers are what they say', async () => {
  const reply = await server.inject('/nothing.png');
  expect(reply.statusCode).toBe(404);
  expect(reply.headers).toMatchObject({
    'x-content-type-options': 'nosniff',
    'content-security-policy': expect.stringContaining("frame-ancestors 'self'"),
  });
});

it('tells in the player’s language what it stores, and who runs it', async () => {
  const page = async (language: string, query = '') =>
    (await server.inject({ url: `/privacy${query}`, headers: { 'accept-language': language } })).body;
  expect(await page('de-AT,de;q=0.9,en;q=0.8')).toContain('Deine Daten');
  expect(await page('vi')).toContain('Dữ liệu');
  for (const code of ['zh-HK', 'zh-Hant-TW']) expect(await page(code)).toContain('你的資料');
  expect(await page('en', '?language=de')).toContain('Deine Daten'); // the game's own comes first
  expect(await page('xx')).toContain('&lt;b&gt;Anna &amp; Co&lt;/b&gt; runs this server.');
});
