import type { Account, Preferences } from "../../../core/contract/session";
import { local } from "../../common/storage";
import type { LanguageCode } from "../../common/window";
import { keepHint } from "./account-hint";
import { authState } from "./auth-state";
import { callService } from "./service";

const STYLE_ID = "zm-pref-css";
const LESS_MOTION = `.zm-reduce-motion *, .zm-reduce-motion *::before, .zm-reduce-motion *::after {
  animation-duration: .001ms !important; animation-iteration-count: 1 !important;
  transition-duration: .001ms !important; scroll-behavior: auto !important;
}`;

const isLanguage = (code: string | null): code is LanguageCode =>
  code !== null && Object.hasOwn(window.ZMI18N?.langs ?? {}, code);

async function send(preferences: Partial<Preferences>): Promise<Preferences> {
  const answer = await callService<{ preferences: Preferences }>("/auth/preferences", "PATCH", { preferences });
  authState.update((state) =>
    state.account ? { ...state, account: { ...state.account, preferences: answer.preferences } } : state,
  );
  keepHint(authState.get().account);
  return answer.preferences;
}

function rememberLanguage(language: LanguageCode): void {
  // Optional: the interface keeps the device's language either way.
  send({ language }).catch(() => {});
}

/** A language chosen on this device wins over the account's and is written back to it. */
function applyLanguage(account: Account | null): void {
  const { ZMI18N } = window;
  if (!ZMI18N) {
    document.documentElement.lang = account?.preferences.language ?? "en";
    return;
  }
  if (!account) return;
  const wanted = isLanguage(account.preferences.language) ? account.preferences.language : "en";
  const chosen = local.readText("zm_lang");
  if (!chosen) ZMI18N.set(wanted);
  else if (chosen !== wanted && isLanguage(chosen)) rememberLanguage(chosen);
}

/** Language, theme and motion as the account wants them; the defaults when nobody is signed in. */
export function applyPreferences(account: Account | null): void {
  applyLanguage(account);
  const root = document.documentElement;
  root.dataset.theme = account?.preferences.theme || "light";
  root.classList.toggle("zm-reduce-motion", account?.preferences.reducedMotion === true);
  if (document.getElementById(STYLE_ID)) return;
  const style = document.createElement("style");
  style.id = STYLE_ID;
  style.textContent = LESS_MOTION;
  document.head.append(style);
}

/** Saves the changed preferences; resolves with all of them. */
export async function savePreferences(changed: Partial<Preferences>): Promise<Preferences> {
  const preferences = await send(changed);
  applyPreferences(authState.get().account);
  return preferences;
}

/** A language switched anywhere in the app becomes the account's. */
export function followLanguage(): void {
  window.ZMI18N?.onChange((code) => {
    const { account } = authState.get();
    if (account && isLanguage(code) && code !== account.preferences.language) rememberLanguage(code);
  });
}
