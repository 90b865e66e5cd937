// Odalie in the corner of every page: a press leads to her.
import { buttonElement, element } from "../../common/element";
import { listen, send } from "../../common/events";
import { settings } from "../../common/settings";
import { viewIcon } from "../../kit/viewer/view-icons";
import BADGE_CSS from "./corner-badge.css?inline";
import { stepAside } from "./free-corner";
import { ZMOdalieMic } from "./odalie-mic";
import { isOdalieOffered, OFFER_NOTE } from "./offer-note";

declare global {
  interface Window {
    /**
     * Kept on window and not in the module, so that a second copy of the script finds it and adds
     * no second badge or listeners.
     */
    __zmOdalieBadge?: boolean;
  }
}

const STYLE_ID = "zmm-badge-css";
const LABEL = "Talk to Odalie";
const MICROPHONE = { width: 60, height: 60, fov: 34, distance: 8.6, scale: 0.86, fill: true };

let badge: { button: HTMLElement; remove(): void } | null = null;
let isInCall = false;

/**
 * The lookahead wants the word to end there: `?route=meeting&x=1` matches, `?route=meetings` does
 * not.
 */
const isInMeeting = () =>
  document.querySelector(".zm-meeting-shell") !== null || /[?&]route=meeting(?!\w)/.test(location.search);

/**
 * Only a page with the app's root gets the event; elsewhere the browser goes to the app with
 * `talk=1` in the address.
 */
function openOdalie(): void {
  const isApp = document.getElementById("root") !== null;
  if (isApp) send("zm-open-odalie");
  else location.assign(`${settings.appPath}?route=career&talk=1`);
}

function build() {
  if (!document.getElementById(STYLE_ID)) document.head.append(element("style", { id: STYLE_ID }, BADGE_CSS));
  const stage = element("span", { class: "zmm-badge-stage" }, viewIcon("microphone"));
  const label = element("span", { class: "zmm-badge-label", "aria-hidden": "true" }, LABEL);
  const button = buttonElement(stage, openOdalie, { class: "zmm-badge", "aria-label": LABEL, title: LABEL });
  button.append(label);
  document.body.append(button);
  const stay = stepAside(button);

  // Does nothing until the drawing arrives, since `remove` may run before that.
  let destroy = () => {};
  const read = () => ({ live: false, muted: false });
  void ZMOdalieMic.mount(stage, { ...MICROPHONE, read }).then((drawn) => {
    if (!drawn) return;
    // The badge was removed while the drawing was being made, so `remove` could not end it and it
    // has to be ended here.
    if (!button.isConnected) return drawn.destroy();
    destroy = drawn.destroy;
    stage.replaceChildren(drawn.canvas);
  });
  return {
    button,
    remove() {
      stay();
      destroy();
      button.remove();
    },
  };
}

/**
 * May run any number of times: `??=` keeps an existing badge. A call only hides it, while a
 * meeting or a withdrawn offer removes it with its watchers and drawing.
 */
function settle(): void {
  if (isOdalieOffered() && !isInMeeting()) {
    badge ??= build();
    badge.button.hidden = isInCall;
  } else {
    badge?.remove();
    badge = null;
  }
}

if (!window.__zmOdalieBadge) {
  window.__zmOdalieBadge = true;
  listen("zm-odalie-call", (call) => {
    isInCall = call?.live === true;
    settle();
  });
  listen("zm-odalie-hint", settle);
  listen("zm:route", settle);
  window.addEventListener("storage", ({ key }) => {
    // The key is null when the whole storage was cleared, which may have taken the note along.
    if (!key || key === OFFER_NOTE) settle();
  });
  settle();
}
