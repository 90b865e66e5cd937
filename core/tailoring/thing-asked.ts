import { languageAsked } from "../evidence/told-language";
import { capitalised } from "../wording/rule";

/** "Gern: Wundexpertin ICW", "Führerausweis Kat. B (Geschäftsautos vorhanden)", but not "(Class C)" */
export const thingIn = (asked: string) => capitalised(asked.replace(/^\p{L}+: | \([^()]{13,}\)|…$/gu, "").trim());

/** As the letter names it for a plain yes. */
export const lineOfYes = (asked: string) => capitalised(languageAsked(asked)?.text ?? thingIn(asked));
