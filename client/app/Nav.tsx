/*
 * Draws the bar at the top of the page and, as a separate export, the menu for narrow screens.
 * Both take their links from the same list and the same component, so a route added there appears
 * in both. Whether the menu is open is state of the caller: the bar only shows it and asks for a
 * change.
 */
import { useRef } from "react";
import { AccountMenu } from "../access/AccountMenu";
import type { Go } from "../common/screens";
import { usePublished } from "../common/surface";
import { useLayer } from "../common/use-layer";
import { Icon } from "../kit/icons";
import { LangPicker } from "../kit/LangPicker";

/**
 * The order here is the order on screen. The const assertion keeps each route a literal type
 * instead of a plain string, which is what lets it be passed on to go.
 */
const LINKS = [
  { route: "jobs", icon: Icon.briefcase, label: "Jobs" },
  { route: "upload", icon: Icon.upload, label: "ATS check" },
  { route: "dashboard", icon: Icon.target, label: "Matches" },
  { route: "career", icon: Icon.layers, label: "Evidence" },
] as const;

/**
 * Without a ZMMobile object on the window this is false, and the page counts as an ordinary
 * browser.
 */
const inInstalledApp = () => window.ZMMobile?.native === true;

/**
 * A route outside the list, such as "home" or "account", marks no link as the current one.
 */
function MainLinks({ route, go, iconSize }: { route: string; go: Go; iconSize: number }) {
  return LINKS.map((link) => (
    <button
      key={link.route}
      type="button"
      className={`nav-link ${route === link.route ? "active" : ""}`}
      data-route={link.route}
      aria-current={route === link.route ? "page" : undefined}
      onClick={() => go(link.route)}
    >
      <link.icon width={iconSize} />
      <span>{link.label}</span>
    </button>
  ));
}

/**
 * Inside the installed app the link to the apps is left out.
 */
function MobileApps() {
  if (inInstalledApp()) return null;
  return (
    <a className="nav-link" href="/zelmora/mobile-apps/">
      Mobile apps
    </a>
  );
}

interface NavProps {
  route: string;
  go: Go;
  hasResume: boolean;
  /**
   * Has to toggle: the burger calls it both to open and to close.
   */
  onMenu: () => void;
  menuOpen: boolean;
}

export function Nav({ route, go, hasResume, onMenu, menuOpen }: NavProps) {
  const OdalieMeetingBadge = usePublished("OdalieMeetingBadge");
  // Capitalised because JSX reads a lowercase name as an HTML tag and not as a component.
  const ResumeIcon = hasResume ? Icon.check : Icon.upload;
  const MenuIcon = menuOpen ? Icon.x : Icon.menu;
  const bar = useRef<HTMLElement>(null);
  // The ref spans the whole header, so the burger lies inside the layer's element, while NavMenu
  // is rendered elsewhere.
  useLayer(bar, onMenu, { isOpen: menuOpen });
  return (
    <header ref={bar} className="nav">
      <button type="button" className="brand" onClick={() => go("home")} aria-label="Zelmora start page">
        <span className="brand-mark" aria-hidden="true">
          ZM
        </span>
        <span className="brand-name" translate="no">
          Zelmora
        </span>
      </button>
      <nav className="nav-links" aria-label="Main">
        <MainLinks route={route} go={go} iconSize={16} />
        <MobileApps />
      </nav>
      <span className="nav-space" />
      <button type="button" className={`nav-resume ${hasResume ? "on" : ""}`} onClick={() => go("upload")}>
        <ResumeIcon width={14} />
        <span>{hasResume ? "Resume checked" : "No resume checked"}</span>
      </button>
      {OdalieMeetingBadge && <OdalieMeetingBadge />}
      <LangPicker />
      <AccountMenu go={go} />
      <button
        type="button"
        className="nav-burger"
        aria-label={menuOpen ? "Close navigation" : "Open navigation"}
        aria-expanded={menuOpen}
        onClick={onMenu}
      >
        <MenuIcon width={18} />
      </button>
    </header>
  );
}

/** The main links on narrow screens, below the bar while the menu is open. */
export function NavMenu({ route, go }: { route: string; go: Go }) {
  // Has no open flag of its own: it shows for as long as the caller renders it.
  return (
    <nav className="mobile-menu" aria-label="Main">
      <MainLinks route={route} go={go} iconSize={20} />
      <MobileApps />
    </nav>
  );
}
