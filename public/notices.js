// Shows the game's notices: a phone's browser takes them from a worker only. A tap on one leads back to the game.
self.addEventListener("notificationclick", (event) => {
  event.notification.close();
  const back = async () => {
    const [page] = await self.clients.matchAll({ type: "window", includeUncontrolled: true });
    return page ? page.focus() : self.clients.openWindow("./");
  };
  event.waitUntil(back());
});
