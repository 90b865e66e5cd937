// What somebody holds, as a letter names it.
import { languagesIn } from "../../reading/words/languages";

const LONGEST = 90;
const YEAR = "(?:19|20|25)\\d\\d";
const WHEN = new RegExp(
  `^${YEAR}:? (?=\\p{L})|,? ?[(–-]?(?<![\\p{L}\\p{M}])(?:[A-Za-zä]{3,9}\\.? )?${YEAR}(?: ?[–-] ?${YEAR})?\\)?$`,
  "gu",
);
/** "– Credit", "เกรด 3.18": how well it was passed. */
const HOW_WELL = / [–-] \S.*$| เกรด.*$| \((?:2nd|1st|GPAX?|Note|grade)[^)]*\)$/iu;

const NOT_HELD =
  /(?<!\p{L})(?:expired|valid|until|ongoing|planned|in progress|expected|gültig|bis|laufend|geplant|derzeit|abgelaufen|abgebrochen)(?!\p{L})|หมดอายุ|กำลัง/iu;
/** All but the classes of a licence, "B, C1". */
const NOTES = /[:;]|, (?!\p{Lu}{1,2}\d?E?(?:,|$))|\p{L}{4}\. /u;

/** Without its year and mark; "" for what nobody holds yet, or any more, and for what goes on in notes. */
export function paperIn(text: string): string {
  const name = text.replace(HOW_WELL, "").replace(WHEN, "").trim();
  return name.length > LONGEST || NOT_HELD.test(text) || NOTES.test(name) ? "" : name;
}

/** "German: B2" is "German (B2)". What says more than a level is left to the résumé. */
const SPOKEN = /^(\p{L}+)(?:(?:: | [–-] | \()([^,;()]{2,20})\)?)?$/u;

export const spokenLanguages = (listed: readonly string[]): string[] =>
  listed.flatMap((text) => {
    const [, name = "", level] = SPOKEN.exec(text) ?? [];
    return languagesIn(name).length ? `${name}${level ? ` (${level})` : ""}` : [];
  });
