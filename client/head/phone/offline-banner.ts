/** Stands at the top of the page while the device has no connection. */
export function watchConnection(): void {
  const banner = document.createElement("div");
  banner.className = "mobile-offline";
  banner.setAttribute("role", "status");
  banner.textContent = "You are offline. Reconnect to sign in or save changes.";
  const follow = () => (navigator.onLine ? banner.remove() : document.body.prepend(banner));
  follow();
  window.addEventListener("online", follow);
  window.addEventListener("offline", follow);
}
