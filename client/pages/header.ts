import { isGermanPage } from "../head/language/languages";
import { followButtonSet } from "../kit/buttons/button-sets";
import "../voice/persona/corner-badge";
import { fillAccountBox } from "./account-box";

const NUDGE_AFTER_MS = 5_000;
const NUDGE_MS = 3_500;

/** Reminds a visitor once, after the pointer has been there, that the badge leads back to the app. */
function nudgeOnce(badge: Element): void {
  const nudge = (on: boolean) => badge.classList.toggle("nudge", on);
  badge.addEventListener("pointerenter", () => nudge(false));
  const remind = () => {
    nudge(true);
    setTimeout(nudge, NUDGE_MS, false);
  };
  badge.addEventListener("pointerleave", () => setTimeout(remind, NUDGE_AFTER_MS), { once: true });
}

/** A press beside the header and the Escape key close its menus. */
function closeMenus(header: Element): void {
  const open = () => header.querySelectorAll<HTMLDetailsElement>(".nav-cat[open]");
  document.addEventListener("pointerdown", ({ target }) => {
    if (!(target instanceof Node && header.contains(target))) for (const menu of open()) menu.open = false;
  });
  document.addEventListener("keydown", ({ key }) => {
    const [menu] = open();
    if (key !== "Escape" || !menu) return;
    menu.open = false;
    menu.querySelector("summary")?.focus();
  });
}

const badge = document.querySelector(".backzm");
const header = document.querySelector("header");
const accountBox = document.getElementById("zm-acct");
void followButtonSet();
if (badge) nudgeOnce(badge);
if (header) closeMenus(header);
if (accountBox) void fillAccountBox(accountBox, isGermanPage(location.pathname));
