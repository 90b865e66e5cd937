/*
 * Draws a button with the code of the current language and a list with one option per language in
 * `runtime.order`, and puts it into a static page. The picker keeps no language of its own: an
 * option hands its code to `runtime.set`, and the change listener redraws button and options from
 * `runtime.lang`. Whether the list is open is kept in the `open` class of the box, which the
 * button's click reads back.
 */
import { element } from "../../common/element";
import { followOpenMenu } from "../../common/open-menu";
import type { TranslationRuntime } from "../../common/window";
import css from "./picker.css?inline";

const STYLE_ID = "zm-lang-css";

const icon = (size: number, name: string, shapes: string) =>
  `<svg class="${name}" width="${size}" height="${size}" viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true">${shapes}</svg>`;

const GLOBE = icon(
  15,
  "zm-lang-globe",
  '<circle cx="12" cy="12" r="9"/><path d="M3 12h18M12 3c2.5 2.6 3.8 5.6 3.8 9s-1.3 6.4-3.8 9c-2.5-2.6-3.8-5.6-3.8-9S9.5 5.6 12 3Z"/>',
);
const CARET = icon(11, "zm-lang-caret", '<path d="m6 9.5 6 6 6-6"/>');
const TICK = icon(14, "zm-lang-tick", '<path d="m5 12.5 4.5 4.5L19 7.5"/>');

/** The rules of both pickers and of Thai text, put into the page once. */
export function addPickerStyles(): void {
  if (document.getElementById(STYLE_ID)) return;
  const style = document.createElement("style");
  style.id = STYLE_ID;
  style.textContent = css;
  document.head.append(style);
}

/** The language picker of a page without the app; the app draws the same one as `LangPicker`. */
export function buildPicker(runtime: TranslationRuntime): HTMLElement {
  addPickerStyles();
  const button = element("button", {
    type: "button",
    class: "zm-lang-btn",
    "aria-haspopup": "listbox",
    "aria-label": "Language · Sprache · ภาษา",
  });
  // `lang` on an option serves twice: it tells the browser the language of the native name, and it
  // is the code that `paint` compares and the click passes on.
  const options = runtime.order.map((code) => {
    const option = element(
      "button",
      { type: "button", class: "zm-lang-opt", role: "option", lang: code },
      element("span", { class: "zm-lang-native" }, runtime.langs[code].native),
      element("span", { class: "zm-lang-en" }, runtime.langs[code].label),
    );
    option.insertAdjacentHTML("beforeend", TICK);
    return option;
  });
  const list = element("div", { class: "zm-lang-pop", role: "listbox", "aria-label": "Language" }, ...options);
  // Both marks are on the painter's list of places it skips, so the names of the languages are not
  // translated themselves.
  const box = element("div", { class: "zm-lang", "data-i18n": "off", translate: "no" }, button, list);

  let stopWatching = () => {};
  const show = (open: boolean) => {
    // The former watch ends before another begins. After a close the same stop function runs again
    // at the next opening, so it must bear repeated calls.
    stopWatching();
    if (open) stopWatching = followOpenMenu(box, () => show(false));
    box.classList.toggle("open", open);
    button.setAttribute("aria-expanded", String(open));
  };
  const paint = () => {
    button.innerHTML = `${GLOBE}<span class="zm-lang-code">${runtime.lang.toUpperCase()}</span>${CARET}`;
    for (const option of options) option.setAttribute("aria-selected", String(option.lang === runtime.lang));
  };

  button.addEventListener("click", (event) => {
    event.stopPropagation();
    show(!box.classList.contains("open"));
  });
  for (const option of options) {
    option.addEventListener("click", () => {
      show(false);
      // The focused option belongs to the list just closed, so the focus goes back to the button.
      button.focus();
      runtime.set(option.lang);
    });
  }
  runtime.onChange(paint);
  show(false);
  paint();
  return box;
}

/** Places a picker where a static page has room for one. The app page has its own in the navigation. */
export function mountPicker(runtime: TranslationRuntime): void {
  // `startLanguage` calls this at several moments of loading; the second test keeps it to one
  // picker.
  if (document.getElementById("root") || document.querySelector(".zm-lang")) return;
  const slot = document.querySelector("[data-zm-lang-slot]");
  const row = document.querySelector(".nav-in");
  // The account box goes before the burger; a row with neither gets the picker at its end.
  const neighbour = row?.querySelector(".acct") ?? row?.querySelector(".burger");
  if (slot) slot.append(buildPicker(runtime));
  else if (neighbour) neighbour.before(buildPicker(runtime));
  else row?.append(buildPicker(runtime));
}
