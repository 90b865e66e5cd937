/*
 * Shows one of three things in the top bar: the menu of a signed-in account, idle initials while
 * the session is not yet known, or a sign-in button. The menu holds two states of its own, whether
 * it is open and whether the cases are shown. They are separate because the cases are drawn beside
 * the popup, not in it, and stay on screen after the popup has closed.
 */
import { useEffect, useRef, useState } from "react";
import type { Account } from "../../core/contract/session";
import { keepSignInPlace } from "../common/auth-return";
import { followOpenMenu } from "../common/open-menu";
import type { Go } from "../common/screens";
import { publish, useFetched } from "../common/surface";
import { Button } from "../kit/buttons/Button";
import { Icon } from "../kit/icons";
import { useAuth, ZMAuth } from "./auth";
import "./account-menu.css";
import "./later-pieces";
import { useOwnCases } from "./own-cases";
import { initials } from "./session/account-hint";

const avatarClass = (admin: boolean) => `avatar ${admin ? "avatar-admin" : ""}`;

/** The account in the top bar. */
export function AccountMenu({ go }: { go: Go }) {
  const { ready, account } = useAuth();
  // The hint counts only until the session is known. After that a missing account means signed
  // out, and the button takes the place of the initials.
  const hint = ready ? null : ZMAuth.hint();
  if (account) return <SignedInMenu account={account} go={go} />;
  if (hint) {
    return (
      <span className={`${avatarClass(hint.admin)} avatar-idle`} aria-hidden="true" translate="no">
        {hint.initials}
      </span>
    );
  }
  return (
    <Button
      small
      onClick={() => {
        // The place is kept before go changes the screen; afterwards it could be the sign-in
        // screen itself.
        keepSignInPlace();
        go("signin");
      }}
    >
      Sign in
    </Button>
  );
}

function SignedInMenu({ account, go }: { account: Account; go: Go }) {
  const [open, setOpen] = useState(false);
  const [showsCases, setShowsCases] = useState(false);
  const CeCases = useFetched("CeCases", showsCases);
  const { isOffered: hasCases } = useOwnCases();
  const box = useRef<HTMLDivElement>(null);
  // Runs only while the menu is open. What followOpenMenu returns goes to React as the cleanup,
  // which runs when the menu closes or leaves the page.
  useEffect(() => (open && box.current ? followOpenMenu(box.current, () => setOpen(false)) : undefined), [open]);

  const { displayName, email, role, roleLabel } = account;
  // Wraps an entry's action so that the popup closes with it. Choosing "Your applications" sets
  // open to false and showsCases to true in one click.
  const choose = (action: () => void) => () => {
    setOpen(false);
    action();
  };

  return (
    <div ref={box} className="acct">
      <button
        type="button"
        className={avatarClass(role === "admin")}
        title={email}
        aria-label="Account menu"
        aria-haspopup="menu"
        aria-expanded={open}
        onClick={() => setOpen(!open)}
      >
        <span translate="no">{initials(account)}</span>
      </button>
      {open && (
        <div className="acct-pop" role="menu">
          <div className="acct-who">
            <strong translate="no">{displayName || email.split("@")[0]}</strong>
            <span translate="no">{email}</span>
            <span className="pill">{roleLabel}</span>
          </div>
          <button type="button" role="menuitem" onClick={choose(() => go("account"))}>
            <Icon.user />
            <span>Your account</span>
          </button>
          {hasCases && (
            <button type="button" role="menuitem" onClick={choose(() => setShowsCases(true))}>
              <Icon.briefcase />
              <span>Your applications</span>
            </button>
          )}
          {ZMAuth.can("admin.panel") && (
            <button type="button" role="menuitem" onClick={choose(() => go("admin"))}>
              <Icon.shield />
              <span>Admin</span>
            </button>
          )}
          <button type="button" role="menuitem" onClick={choose(() => void ZMAuth.signOut().then(() => go("home")))}>
            <Icon.signOut />
            <span>Sign out</span>
          </button>
        </div>
      )}
      {showsCases && CeCases && <CeCases onClose={() => setShowsCases(false)} />}
    </div>
  );
}

declare module "../common/surface" {
  interface Surface {
    AccountMenu: typeof AccountMenu;
  }
}
publish({ AccountMenu });
