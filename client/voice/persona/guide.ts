// The landing pages' offer to ask Odalie what they do, for two minutes a day.
import type { GuidedPage } from "../../../core/agent/guide";
import { buttonElement, element } from "../../common/element";
import { isRecord, session } from "../../common/storage";
import { messageOf } from "../../common/texts";
import { viewIcon } from "../../kit/viewer/view-icons";
import { isRefusedDevice, REFUSED_MICROPHONE } from "../core/devices";
import { whenOver } from "../core/when-over";
import GUIDE_CSS from "./guide.css?inline";
import { askBackend, callGuide, FAILED, type Granted } from "./guide-call";
import { isOdalieOffered } from "./offer-note";

declare global {
  interface Window {
    __zmOdalieGuide?: boolean;
  }
}

const SWITCHES = "zm_guide_cfg";
const TICK_MS = 500;
const INVITATION =
  "Ask what this page does, which builder suits you, or what it costs. She explains — she cannot press anything for you.";
const TIME_IS_UP =
  "Two minutes a day is what the free guide gets. Everything she said is written on this page as well.";

/** A failed request counts as off for this view of the page. */
async function isOn(page: GuidedPage): Promise<boolean> {
  // Only a boolean counts as known. A missing or odd entry leads to a new request.
  const known = session.readJson(SWITCHES, isRecord)?.[page];
  if (typeof known === "boolean") return known;
  try {
    const switches = await askBackend("ce_guide_config", {});
    // Stored only after a successful reply, so a failure is not remembered and the next page view
    // asks again.
    session.writeJson(SWITCHES, switches);
    return switches[page] === true;
  } catch {
    return false;
  }
}

/** The time that is left, as a bar that empties. */
function countDown(bar: HTMLElement, { left, total }: Granted, over: AbortSignal, timeIsUp: () => void): void {
  // The share comes from the clock and not from counting ticks, so a bar whose ticks were delayed
  // catches up. With 90 of 120 seconds left, it stands at (90 - 30) / 120 = 0.5 after half a
  // minute.
  const since = performance.now();
  const tick = setInterval(() => {
    const share = Math.max(0, (left - (performance.now() - since) / 1_000) / total);
    bar.style.scale = `${share.toFixed(3)} 1`;
  }, TICK_MS);
  // The end has a timer of its own and does not wait for a tick. With nothing left it fires almost
  // at once.
  const timer = setTimeout(timeIsUp, left * 1_000);
  whenOver(over, () => {
    clearInterval(tick);
    clearTimeout(timer);
  });
}

const sentenceOf = (failure: unknown) =>
  isRefusedDevice(failure) ? REFUSED_MICROPHONE : messageOf(failure, FAILED).replace(/[<>&]/g, "");

function mountGuide(page: GuidedPage): void {
  const ask = buttonElement(viewIcon("microphone"), () => void talk(), { class: "zmg-ask" });
  ask.append(element("b", {}, "Ask Odalie"), element("small", {}, "2 min free"));
  const panel = element("div", { class: "zmg-panel", role: "status", tabindex: "-1", hidden: "" });
  const guide = element("div", { class: "zmg" }, panel, ask);
  document.body.append(guide);

  // Null means that no call runs. `show` hides the ask button by it and `stop` returns early on
  // it, so it must be set before the first `show` and cleared before the closing one.
  let call: AbortController | null = null;

  /** Whoever works by keyboard stays with the guide when what they pressed goes away. */
  function keepFocus(change: () => void): void {
    // Has to be read before the change, because an element that is removed or hidden loses the
    // focus.
    const hadFocus = guide.contains(document.activeElement);
    change();
    // The panel comes first in the guide, so its button is preferred to the ask button. With no
    // button visible the panel itself takes the focus, which its tabindex of -1 allows.
    if (hadFocus) (guide.querySelector<HTMLElement>("button:not([hidden])") ?? panel).focus();
  }

  function show(title: string, text: string, ...more: HTMLElement[]): void {
    keepFocus(() => {
      panel.replaceChildren(element("strong", {}, title), element("p", {}, text), ...more);
      panel.hidden = false;
      ask.hidden = call !== null;
    });
  }

  function close(): void {
    keepFocus(() => {
      panel.replaceChildren();
      panel.hidden = true;
      ask.hidden = false;
    });
  }

  function hangUp(): void {
    call?.abort();
    call = null;
  }

  function stop(): void {
    // Hanging up can lead to a late `closed` event. By then `call` is null, so the event does not
    // wipe the message that `stopWith` has just shown.
    if (!call) return;
    hangUp();
    close();
  }

  function stopWith(title: string, text: string): void {
    hangUp();
    show(title, text, buttonElement("Close", close, { class: "btn btn-sm" }));
  }

  async function talk(): Promise<void> {
    call = new AbortController();
    // Held apart from `call`, which is set to null when the person ends the call during the wait
    // below.
    const { signal } = call;
    const bar = element("i", {});
    // Made once and passed to each `show`, which moves the same elements, so the bar goes on
    // emptying when the text around it changes.
    const controls = [element("span", { class: "zmg-time" }, bar), buttonElement("End", stop, { class: "btn btn-sm" })];
    show("Just a moment", "Asking for your microphone.");
    try {
      const granted = await callGuide(page, signal, {
        closed: stop,
        deaf: () =>
          show(
            "Odalie is speaking",
            "She cannot hear you in this browser, so she tells you about this page.",
            ...controls,
          ),
      });
      show("Odalie is listening", INVITATION, ...controls);
      countDown(bar, granted, signal, () => stopWith("That is it for today", TIME_IS_UP));
    } catch (failure) {
      // After an abort the failure is only the result of ending the call, and the panel has been
      // dealt with already.
      if (!signal.aborted) stopWith("Not this time", sentenceOf(failure));
    }
  }

  // Leaving the page ends the call, which releases the microphone and the connection.
  window.addEventListener("pagehide", stop);
}

async function offerGuide(): Promise<void> {
  const host = document.querySelector<HTMLElement>("[data-zm-guide]");
  // Whoever has the app's Odalie has her badge in this corner.
  if (!host || isOdalieOffered()) return;
  // Every value but "generator", the empty one included, counts as "oneclick".
  const page = host.dataset.zmGuide === "generator" ? "generator" : "oneclick";
  if (!(await isOn(page))) return;
  document.head.append(element("style", {}, GUIDE_CSS));
  mountGuide(page);
}

if (!window.__zmOdalieGuide) {
  window.__zmOdalieGuide = true;
  void offerGuide();
}
