/*
 * Chooses the language at the start, has its dictionary fetched and publishes the runtime on
 * `window`. Phrases enter through `register` into one table per language, and the painter asks
 * `phrases` which table to use. A switch and an arrival for the current language both repaint
 * first and notify afterwards, so listeners find the page already changed.
 */
import { send } from "../../common/events";
import { settings } from "../../common/settings";
import { local } from "../../common/storage";
import type { LanguageCode, TranslationRuntime } from "../../common/window";
import { createDictionaries } from "./dictionaries";
import { whenFirstPhrasesArrive } from "./first-paint";
import { createFormats } from "./formats";
import { chooseLanguage, isGermanPage, LANGS, languageFromQuery, normalize, ORDER } from "./languages";
import { lookup, type PhraseTable } from "./lookup";
import { findOwnFiles } from "./own-files";
import { createPainter } from "./painting";
import { addPickerStyles, buildPicker, mountPicker } from "./picker";

const STORED_CHOICE = "zm_lang";

/**
 * An empty table makes the painter put the English sources back, whereas a missing table makes it
 * leave the page untouched.
 */
const ENGLISH: PhraseTable = { phrases: new Map() };

/** A language named in the address wins at every reload, so it follows the person's later choice. */
function correctAddress(code: LanguageCode): void {
  if (!languageFromQuery(location.search)) return;
  const address = new URL(location.href);
  address.searchParams.set("lang", code);
  history.replaceState(history.state, "", address);
}

/** Every screen is written in English. From here on the page shows it in the person's language. */
export function startLanguage(): void {
  const dictionaries = createDictionaries(findOwnFiles());
  const tables = new Map<LanguageCode, PhraseTable>();
  const listeners = new Set<(code: LanguageCode) => void>();

  let current = chooseLanguage({
    search: location.search,
    stored: local.readText(STORED_CHOICE),
    path: location.pathname,
    preferred: navigator.languages?.length ? navigator.languages : [navigator.language],
  });
  // The choice outlives the address, which a sign-out or a link soon replaces.
  const asked = languageFromQuery(location.search);
  if (asked) local.writeText(STORED_CHOICE, asked);

  /** After a switch the page goes on in the language it spoke, until it can speak the new one without gaps. */
  let spokenBefore: PhraseTable | undefined;
  // From German to Thai this gives the German table until the Thai dictionary is there. From
  // English nothing was spoken before, so the Thai phrases known so far are used, or nothing if
  // there are none.
  const phrases = () => {
    if (current === "en") return ENGLISH;
    return (dictionaries.has(current) ? undefined : spokenBefore) ?? tables.get(current);
  };
  const painter = createPainter(phrases);

  const translate = (text: unknown, isLabel?: boolean) => {
    const table = phrases();
    return table && lookup(table, String(text ?? ""), isLabel);
  };

  function notify(): void {
    // Runs over a copy, so a listener may add or remove listeners without changing this round.
    for (const listener of [...listeners]) {
      try {
        listener(current);
      } catch (failure) {
        reportError(failure);
      }
    }
    send("zm:langchange", { lang: current });
  }

  function applyToDocument(): void {
    document.documentElement.lang = current;
    document.documentElement.dataset.zmLang = current;
    if (current !== "en") painter.observe();
  }

  async function whenReady(): Promise<void> {
    const awaited = current;
    await dictionaries.fetch(awaited);
    // If the language changed during the wait, the wait goes on for the new one. A failed request
    // ends it too, so `ready` may still be false afterwards.
    if (awaited !== current) await whenReady();
  }

  function register(code: string, added: Record<string, string>): void {
    const language = ORDER.find((known) => known === code);
    if (!language) return;
    const table = tables.get(language) ?? { phrases: new Map<string, string>() };
    // For thousands of phrases Object.entries takes twice as long.
    for (const english of Object.keys(added)) table.phrases.set(english, added[english] ?? "");
    // The index knows only the former keys; the next text that needs patterns builds it anew.
    table.patterns = undefined;
    tables.set(language, table);
    if (language !== current) return;
    painter.repaint();
    notify();
  }

  function set(code: string): void {
    const wanted = normalize(code) ?? "en";
    // Pages written in German have no English to go back to; the other languages are painted on the app page.
    const leaves = wanted !== "de" && isGermanPage(location.pathname);
    if (wanted === current && !leaves) return;
    // Stored before the page is left, so the choice is kept across the navigation.
    local.writeText(STORED_CHOICE, wanted);
    if (leaves) {
      location.assign(`${settings.appPath}?lang=${wanted}`);
      return;
    }
    // Must be read before `current` changes. If the language being left never arrived, this hands
    // on the one really shown: from German through an unfinished Thai, German is kept.
    spokenBefore = current === "en" ? undefined : phrases();
    current = wanted;
    correctAddress(wanted);
    applyToDocument();
    // Nothing waits here; when the dictionary comes, `register` repaints and notifies once more.
    void dictionaries.fetch(wanted);
    painter.repaint();
    notify();
  }

  const runtime: TranslationRuntime = {
    langs: LANGS,
    order: ORDER,
    get lang() {
      return current;
    },
    get ready() {
      return dictionaries.has(current);
    },
    t(text, vars) {
      const translation = translate(text) ?? String(text ?? "");
      if (!vars) return translation;
      // Only the object's own names count, so a gap like "{toString}" stays as written.
      return translation.replace(/\{(\w+)\}/g, (gap, name) => (Object.hasOwn(vars, name) ? String(vars[name]) : gap));
    },
    lookup: translate,
    set,
    register,
    onChange(listener) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    refresh: painter.repaint,
    sourceOf: painter.sourceOf,
    fmt: createFormats(() => current),
    buildPicker: () => buildPicker(runtime),
    styles: addPickerStyles,
    docLang: () => current,
    whenReady,
  };
  window.ZMI18N = runtime;
  window.ZM_I18N_REGISTER = (code, table) => {
    const language = ORDER.find((known) => known === code);
    // Must come before `register`, whose repaint asks whether the dictionary is there and would
    // otherwise still use the former language.
    if (language) dictionaries.arrived(language);
    register(code, table);
  };

  const parsing = document.readyState === "loading";
  applyToDocument();
  addPickerStyles();
  if (parsing) dictionaries.fetchFirst(current);
  else void dictionaries.fetch(current);
  // Early phrases go straight to `register`, so this call does not mark the whole dictionary as
  // arrived.
  if (current !== "en" && parsing) whenFirstPhrasesArrive(current, register);

  // A language that was chosen without a connection.
  window.addEventListener("online", () => void dictionaries.fetch(current));

  // May run several times while the page loads: a second picker is not placed, and `schedule` does
  // nothing until the painter observes.
  const pageIsThere = () => {
    mountPicker(runtime);
    painter.schedule();
  };
  if (document.body) pageIsThere();
  document.addEventListener("DOMContentLoaded", pageIsThere);
  window.addEventListener("load", pageIsThere);
}
