// The app starts with the phrases of its start page alone. Whatever else has words waits here for the whole dictionary,
// so that nobody who reads German or Thai sees it in English first.

/** Resolves when every text can be painted in the person's language, or the dictionary cannot be had. */
export async function whenTranslated(): Promise<void> {
  await window.ZMI18N?.whenReady();
}

/** Fetches code that paints: `afterDictionary(() => import("./Dialog"))`. Not before, as a chunk shows once it has run. */
export function afterDictionary<Loaded>(load: () => Promise<Loaded>): Promise<Loaded> {
  return whenTranslated().then(load);
}
