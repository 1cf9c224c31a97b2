// Shows the page's notifications: whoever taps one comes back to the game.
addEventListener('notificationclick', (event) => {
  event.notification.close();
  const comeBack = async () => {
    const [page] = await clients.matchAll({ type: 'window', includeUncontrolled: true });
    return page ? page.focus() : clients.openWindow('.');
  };
  event.waitUntil(comeBack());
});

// Without an answer from the server it gives out what the page has kept while a session ran: its files, and the answer to
// the login. Browsers count no answer at all as 0; the others are those of a proxy whose server is down.
const NO_ANSWER = [0, 502, 503, 504];
addEventListener('fetch', (event) => {
  const { request } = event;
  const isLogin = new URL(request.url).pathname === '/app/login';
  if (request.method !== 'GET' && !isLogin) return;
  const ask = async () => {
    const answer = await fetch(request).catch(() => Response.error());
    const options = { ignoreSearch: request.mode === 'navigate', ignoreVary: true };
    const kept = NO_ANSWER.includes(answer.status) && (await caches.match(request.url, options));
    if (!kept) return answer;
    if (!isLogin) return kept;
    const { keptAt, ...login } = await kept.json();
    const now = new Date(Date.parse(login.timeUTC) + Date.now() - keptAt); // by the server's clock
    return new Response(JSON.stringify({ ...login, timeUTC: now.toISOString() }));
  };
  event.respondWith(ask());
});
