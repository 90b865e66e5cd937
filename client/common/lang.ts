import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from "react";
import { dateIn, WITH_TIME } from "../../core/text/local-dates";
import type { LanguageCode } from "./window";

const subscribe = (listener: () => void) => window.ZMI18N?.onChange(listener) ?? (() => {});

/** The interface language; the component renders again when the person switches it. */
export const useChosenLanguage = (): LanguageCode => useSyncExternalStore(subscribe, () => window.ZMI18N?.lang ?? "en");

/** The same for texts that are read from the dictionary here: the component also renders again when it arrives. */
export function useLang(): LanguageCode {
  useSyncExternalStore(subscribe, () => window.ZMI18N?.ready);
  return useChosenLanguage();
}

/** For texts that the backend words: asks for them anew when the person switches the language. */
export function useLangSwitch(askAnew: () => void): void {
  const language = useLang();
  const known = useRef(language);
  const switched = useEffectEvent(askAnew);
  useEffect(() => {
    if (known.current === language) return;
    known.current = language;
    switched();
  }, [language]);
}

/** A text with its gaps filled in the language of this moment, for the few texts too short to be recognised once painted. */
export function sayNow(text: string, gaps: Record<string, string | number>): string {
  const said = window.ZMI18N?.t(text) ?? text;
  return said.replace(/\{(\w+)\}/g, (gap, name) => String(gaps[name] ?? gap));
}

/** A number as the language of this moment writes it: "12,3" in German. */
export function localNumber(value: number): string {
  return window.ZMI18N?.fmt.number(value) ?? String(value);
}

/** A date as the language of this moment writes it: "26 Dec 2026" in English. */
export function localDate(value: Date | number | string, options?: Intl.DateTimeFormatOptions): string {
  return dateIn(window.ZMI18N?.lang ?? "en", value, options);
}

/** The same with the time of day. */
export const localMoment = (value: Date | number | string) => localDate(value, WITH_TIME);

/** A number with a fixed number of decimals, for a value that changes while it is looked at: "1,30". */
export function localDecimals(value: number, decimals: number): string {
  return value.toFixed(decimals).replace(".", localNumber(0.5).charAt(1));
}
