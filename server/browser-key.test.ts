import { expect, it } from 'vitest';
import { type Play, play } from './testing/play';

/** One that keeps cookies. Whatever its pages have stored may be gone with each visit. */
class Browser {
  cookie = '';

  constructor(private readonly game: Play) {}

  /** Gives the id of the member whom it opens. */
  async login(body: object = {}, headers: Record<string, string> = {}): Promise<string> {
    const deviceId = `emptied ${Math.random()}`;
    const { data } = await this.post('/app/login', { deviceId, timeOffset: 0, ...body }, headers);
    return data.member.shortId;
  }
  async post(url: string, payload: object, headers: Record<string, string> = {}) {
    const { cookie } = this;
    const reply = await this.game.server.inject({ method: 'POST', url, payload, headers: { cookie, ...headers } });
    const [set] = [reply.headers['set-cookie'] ?? []].flat();
    this.cookie = set?.split(';')[0] ?? this.cookie;
    return { ...reply.json(), set };
  }
  /** The code with which the app starts that is put on the home screen now. */
  async install(): Promise<string> {
    const { cookie } = this;
    const reply = await this.game.server.inject({ url: '/app/manifest.webmanifest', headers: { cookie } });
    expect(reply.headers['cache-control']).toContain('no-store');
    return reply.json().start_url.split('#code=')[1];
  }
}

it('finds the player again whose browser has emptied what the page had stored', async () => {
  const game = play({ app: 'nowhere' });
  const browser = new Browser(game);
  const anna = await browser.login();
  expect(await browser.login()).toBe(anna);
  const tokens = browser.cookie;
  await browser.login();
  expect(browser.cookie).toBe(tokens); // else each visit would push out another of her devices

  const bert = await game.join('his phone');
  expect(await browser.login({}, { token: bert.token })).toBe(bert.member.shortId);
  expect(await browser.login()).toBe(bert.member.shortId); // whoever came last
  browser.cookie = tokens;
  expect(await browser.login({ deviceId: 'his phone' })).toBe(bert.member.shortId);
  expect(await new Browser(game).login()).not.toBe(anna);
});

it('keeps the key where no script, other site or edition gets to it', async () => {
  const [game, focus] = [play(), play({ edition: 'focus' })];
  const browser = new Browser(game);
  const login = (host: string, origin: string) =>
    browser.post('/app/login', { timeOffset: 0 }, { host, origin }).then(({ set }) => set);
  const limits = /^quillmoor-game=\w+\.; Max-Age=31536000; Path=\/app; HttpOnly; SameSite=Strict$/;
  expect(await login('home:8100', 'http://home:8100')).toMatch(limits);
  expect(await login('play.example', 'https://play.example')).toMatch(/; Secure$/);
  expect(await login('home:8100', 'http://home:8101')).toBeUndefined();

  const other = new Browser(focus);
  other.cookie = browser.cookie.replace('game', 'focus');
  const stranger = await other.login();
  other.cookie = `${browser.cookie}; ${other.cookie}`;
  expect(await other.login()).toBe(stranger);
});

it('takes the town along to the home screen, once for each code', async () => {
  const game = play({ app: 'nowhere' });
  const safari = new Browser(game);
  const anna = await safari.login({ wantsCode: true });
  const code = await safari.install();
  await safari.login({ wantsCode: true });
  expect(await safari.install()).toBe(code); // nobody has used it

  const app = new Browser(game);
  expect(await app.login({ code, deviceId: 'the app' })).toBe(anna);
  expect(await new Browser(game).login({ code })).not.toBe(anna);
  expect(await new Browser(game).login({ code, deviceId: 'the app' })).toBe(anna); // the first answer was lost
  await safari.login({ wantsCode: true });
  expect(await new Browser(game).login({ code: await safari.install() })).toBe(anna);
});

it('forgets a deleted player', async () => {
  const game = play();
  const browser = new Browser(game);
  const anna = await browser.login();
  const old = browser.cookie;
  const { data } = await browser.post('/app/login', { timeOffset: 0 });
  await browser.post('/member/update', { userName: 'Anna' }, { token: data.token });
  expect(await browser.post('/account/delete', {}, { token: data.token })).toMatchObject({
    isSuccess: true,
    set: expect.stringContaining('Max-Age=0'),
  });
  expect(await browser.login()).not.toBe(anna);
  const { data: later } = await browser.post('/app/login', { timeOffset: 0 }, { cookie: old });
  expect(later.member.userName).not.toBe('Anna');
});
