// Shows the page's notifications: whoever taps one comes back to the game.
addEventListener('notificationclick', (event) => {
  event.notification.close();
  const comeBack = async () => {
    const [page] = await clients.matchAll({ type: 'window', includeUncontrolled: true });
    return page ? page.focus() : clients.openWindow('.');
  };
  event.waitUntil(comeBack());
});

// Without a network it gives out what the page has kept while a session ran: its files, and the answer to the login.
addEventListener('fetch', (event) => {
  const { request } = event;
  const isLogin = new URL(request.url).pathname === '/app/login';
  if (request.method !== 'GET' && !isLogin) return;
  const recall = async (error) => {
    const kept = await caches.match(request.url, { ignoreSearch: request.mode === 'navigate', ignoreVary: true });
    if (!kept) throw error;
    if (!isLogin) return kept;
    const { keptAt, ...answer } = await kept.json();
    const now = new Date(Date.parse(answer.timeUTC) + Date.now() - keptAt); // by the server's clock
    return new Response(JSON.stringify({ ...answer, timeUTC: now.toISOString() }));
  };
  event.respondWith(fetch(request).catch(recall));
});
