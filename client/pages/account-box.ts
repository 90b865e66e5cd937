/*
 * Draws the sign-in link or the account menu into a page's header. A hint kept from an earlier
 * visit is drawn first, without waiting; the service's answer then replaces both the drawing and
 * the hint. Whether the menu is open is held in its `hidden` attribute, which the avatar button
 * reads and `show` writes.
 */
import type { Account } from "../../core/contract/session";
import { hint, initials, keepHint } from "../access/session/account-hint";
import { callService } from "../access/session/service";
import { askWhoIsHere } from "../access/session/sign-out";
import { buttonElement, element } from "../common/element";
import { followOpenMenu } from "../common/open-menu";

const ENGLISH = { signIn: "Sign in", account: "Your account", signOut: "Sign out" };
/** For pages that are written in German and not translated. */
const GERMAN = { signIn: "Anmelden", account: "Ihr Konto", signOut: "Abmelden" };

const avatarClass = (isAdmin: boolean) => (isAdmin ? "avatar avatar-admin" : "avatar");

/** Who is signed in, in the header of a page without the app. */
export async function fillAccountBox(box: HTMLElement, isGerman: boolean): Promise<void> {
  const texts = isGerman ? GERMAN : ENGLISH;

  const showSignIn = () => {
    box.replaceChildren(element("a", { class: "btn btn-coral btn-sm", href: "/zelmora/?auth=signin" }, texts.signIn));
  };

  const showAccount = (account: Account) => {
    // Made once per account menu: appending the same element again only moves it, so repeated
    // failures still show one message.
    const failed = element("p", { class: "acct-failed", role: "alert" }, "You are still signed in. Please try again.");
    const signOut = async () => {
      try {
        // The hint and the menu may go only after this call has succeeded; a failure skips both
        // lines below.
        await callService("/auth/logout", "POST", {});
        keepHint(null);
        showSignIn();
      } catch {
        // The session lives on: saying "signed out" would leave the account open to the next person here.
        menu.append(failed);
      }
    };
    const menu = accountMenu(account, texts, () => void signOut());
    box.replaceChildren(...menuButton(box, account, texts.account, menu));
  };

  // Runs before the first `await`, so a known visitor sees the initials at once. They are a plain
  // span, as there is no confirmed account to open a menu for.
  const known = hint();
  if (known) {
    const className = `${avatarClass(known.admin)} avatar-idle`;
    box.replaceChildren(element("span", { class: className, translate: "no" }, known.initials));
  }
  try {
    const { account } = await askWhoIsHere();
    keepHint(account);
    if (account) showAccount(account);
    else showSignIn();
  } catch {
    // Without an answer the hint cannot be confirmed, so the idle avatar gives way to the sign-in
    // link. With no hint, the box keeps the markup the page came with.
    if (known) showSignIn();
  }
}

function accountMenu({ displayName, email, role, roleLabel }: Account, texts: typeof ENGLISH, signOut: () => void) {
  const mine = { translate: "no" };
  const who = element(
    "div",
    { class: "acct-who" },
    element("strong", mine, displayName || email.replace(/@.*/, "")),
    element("span", mine, email),
  );
  if (roleLabel) who.append(element("span", { class: "pill" }, roleLabel));
  const item = { role: "menuitem" };
  const menu = element("div", { class: "acct-pop", role: "menu", hidden: "" }, who);
  menu.append(element("a", { ...item, href: "/zelmora/?route=account" }, texts.account));
  if (role === "admin") menu.append(element("a", { ...item, href: "/zelmora/?route=admin" }, "Admin"));
  menu.append(buttonElement(texts.signOut, signOut, item));
  return menu;
}

function menuButton(box: HTMLElement, account: Account, label: string, menu: HTMLElement): HTMLElement[] {
  const letters = element("span", { translate: "no" }, initials(account));
  const avatar = buttonElement(letters, () => show(menu.hasAttribute("hidden")), {
    class: avatarClass(account.role === "admin"),
    title: account.email,
    "aria-label": label,
    "aria-haspopup": "menu",
  });
  // Starts as an empty function so that the first `show(false)` has something to call. Each `show`
  // ends the previous following before it may begin another, so no two run at once.
  let stopFollowing = () => {};
  const show = (open: boolean) => {
    stopFollowing();
    if (open) stopFollowing = followOpenMenu(box, () => show(false));
    menu.hidden = !open;
    avatar.setAttribute("aria-expanded", String(open));
  };
  // Brings `hidden` and `aria-expanded` into agreement before the elements are handed out.
  show(false);
  return [avatar, menu];
}
