import type { Patterns } from "./language";

export const de: Patterns = {
  // German tells what was done with nouns; see `DEED_AS_NOUN`.
  deeds: [],
  opensOrganisation: [],
  untilToday: ["bis heute", "bis dato"],
};
