import { parseAddress } from "../../common/links";
import { local } from "../../common/storage";

/** The screens that the agent may lead to. */
export const ZMV_ALLOWED_ROUTES: readonly string[] = ["career", "upload", "dashboard", "meeting"];

/** Addresses that sign in, confirm or reset something: only the person follows those. */
const PERSONAL_PARAMETERS = ["auth", "confirm", "reset", "signin_link"];

/** The screen of this tab. The stored one may be another tab's, so it only helps out. */
export function zmvCurrentRoute(): string {
  const marked = document.querySelector<HTMLElement>(".app-shell :is(.nav-link.active, main)[data-route]");
  return marked?.dataset.route || local.readText("zm_route") || "";
}

/** Whether the agent may follow a link to this address: only within the app, and only between its own screens. */
export function zmvCanNavigate(address: URL | undefined): boolean {
  if (!address || address.origin !== location.origin || address.pathname !== location.pathname) return false;
  if (PERSONAL_PARAMETERS.some((name) => address.searchParams.has(name))) return false;
  const staysHere = address.search === location.search;
  const route = address.searchParams.get("route") || (staysHere ? zmvCurrentRoute() : "");
  return ZMV_ALLOWED_ROUTES.includes(route);
}

/** The same for a link as it stands in the page. */
export const mayFollow = (link: Element) =>
  zmvCanNavigate(parseAddress(link.getAttribute("href") ?? "", location.href));
