// What somebody holds, as a letter names it.
import { languagesIn } from "../../reading/words/languages";
import { isNotHeld } from "../../text/not-held";

const LONGEST = 110;

/** Not what is still to come, or over, nor what goes on in notes. */
export const isHeld = (paper: string) => paper.length <= LONGEST && !isNotHeld(paper);

/** "German: B2" is "German (B2)". What says more than a level is left to the résumé. */
const SPOKEN = /^(\p{L}+(?:\/\p{L}+)*)(?:(?:: | [–-] | \(|, | )([^,;()]{2,20})\)?)?$/u;

/** "Muttersprache(n): Serbisch" */
const LABEL = /^[^:]*(?:sprache|tongue|language|ภาษาแม่)[^:]*: /i;

/** "ภาษาอังกฤษ: ดี ภาษาลาว: พูดได้" */
const ROW_IN_THAI = /^ภาษา[^:]+: .*ภาษา[^:]+: /u;

export const spokenLanguages = (listed: readonly string[]): string[] =>
  listed.flatMap((text) => {
    const [, name = "", level] = SPOKEN.exec(text.replace(LABEL, "")) ?? [];
    if (languagesIn(name).length) return `${name}${level ? ` (${level})` : ""}`;
    return ROW_IN_THAI.test(text) ? text : [];
  });
