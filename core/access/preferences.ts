export interface Preferences {
  /** Of the interface: "en", "de" or "th". */
  language: string;
  /** In which documents are written. */
  documentLanguage: string;
  /** Mails about the person's own documents. */
  emailProduct: boolean;
  /** Occasional advice about applications. */
  emailTips: boolean;
  theme: string;
  reducedMotion: boolean;
}

export const ZM_PREF_DEFAULTS: Preferences = {
  language: "en",
  documentLanguage: "en",
  emailProduct: true,
  emailTips: false,
  theme: "light",
  reducedMotion: false,
};

/** The defaults with the stored values laid over them; keys the defaults do not know are dropped. */
export function zmPrefs(stored: unknown): Preferences {
  const given = new Map(typeof stored === "object" && stored !== null ? Object.entries(stored) : []);
  const known = Object.keys(ZM_PREF_DEFAULTS).flatMap((key) => {
    const value = given.get(key);
    return value === undefined || value === null ? [] : [[key, value]];
  });
  return { ...ZM_PREF_DEFAULTS, ...Object.fromEntries(known) };
}
