import { element } from "../../common/element";

/** Stands at the top of the page while the device has no connection. */
export function watchConnection(): void {
  const text = "You are offline. Reconnect to sign in or save changes.";
  const banner = element("div", { class: "mobile-offline", role: "status" }, text);
  const follow = () => (navigator.onLine ? banner.remove() : document.body.prepend(banner));
  follow();
  window.addEventListener("online", follow);
  window.addEventListener("offline", follow);
}
