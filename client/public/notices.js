// Shows the page's notifications, nothing else: whoever taps one comes back to the game.
addEventListener('notificationclick', (event) => {
  event.notification.close();
  const comeBack = async () => {
    const [page] = await clients.matchAll({ type: 'window', includeUncontrolled: true });
    return page ? page.focus() : clients.openWindow('.');
  };
  event.waitUntil(comeBack());
});
