// The languages that somebody speaks, and what they can handle of all that the advert names.
import type { ResumeDoc } from "../../contract/resume";
import type { Posting } from "../../jobs/match/posting";
import { isPaper } from "../../jobs/match/posting-asks";
import { provingText, sharedWords, tellingWordsOf } from "../../jobs/match/tellers";
import { languagesIn } from "../../reading/words/languages";
import { isShown } from "../../resume/sections";
import { ENGLISH_NAMES } from "../../text/language";
import { textsOfSection } from "../../writing/resume/texts";
import { withoutStop } from "../../writing/sentences";
import { languageOfDoc, sectionFor } from "../document";
import { LABELLED, termsShownIn } from "../proofs";
import { advertOf } from "./wishes";

const LONGEST_NAME = 60;
const LONGEST_SKILL = 40;
const MOST_SKILLS = 6;
/** Of a skill's words. */
const NAMED = 0.6;

/** "Dutch good, English. Excel", but not "(reading, writing)" */
const NEXT = /[,;.] (?![^()]*\))/;
/** "Muttersprache(n): Serbisch" */
const LABEL = /^[^:,]*(?:sprachen?|tongue|languages?|ภาษาแม่)[^:,]*: /iu;
/** "Englisch: gut", "English – B1" */
const BEFORE_LEVEL = /(?<=^[^\s:–-]+(?: [^\s:–-]+)?)(?:: | [–-] )/u;

/** "พิมพ์ดีดไทย 45 คำ" */
const TYPED = /(?<!\p{L})(?:typing|tippen|wpm)(?!\p{L})|พิมพ์/iu;

/** Each with its level, as far as anybody speaks more than the one that the letter is in. */
export function languagesSpoken(doc: ResumeDoc): string[] {
  const isSpoken = (text: string) => languagesIn(text).length > 0 && !TYPED.test(text);
  const textsOf = (wanted: string) =>
    doc.sections.filter((section) => isShown(section) && section.role === wanted).flatMap(textsOfSection);
  const listed = textsOf("languages").filter(isSpoken);
  const spoken = listed.length
    ? listed
    : textsOf("skills")
        .flatMap((text) => text.split(NEXT))
        .filter((text) => text.length <= LONGEST_NAME && isSpoken(text));
  const own = ENGLISH_NAMES[languageOfDoc(doc)];
  return spoken.flatMap(languagesIn).some((name) => name !== own)
    ? spoken.map((text) => withoutStop(text).replace(LABEL, "").replace(BEFORE_LEVEL, " "))
    : [];
}

/** "Makaton, basic": a level belongs to the name before it. */
const isLevel = (piece: string) => !piece.includes(" ") && provingText(piece) === "";

/** "Hand sewing, beads, lace" is one skill; a long row is taken apart. */
function skillsListed(doc: ResumeDoc): string[] {
  const section = sectionFor(doc, "skills");
  return (section ? textsOfSection(section) : []).flatMap((listed) => {
    const text = listed.replace(LABELLED, "");
    if (text.length <= LONGEST_SKILL && provingText(text) === text) return text;
    const pieces = text.split(/, (?![^()]*\))/);
    return pieces.flatMap((piece, at) => {
      const level = pieces[at + 1];
      return isLevel(piece) ? [] : level && isLevel(level) ? `${piece}, ${level}` : provingText(piece) && piece;
    });
  });
}

/** Programs, machines and ways of working: those of the person's list that the advert names, and no line that is told. */
export function skillsAsked(doc: ResumeDoc, posting: Posting, lines: readonly string[]): string[] {
  const asked = tellingWordsOf(advertOf(posting.job));
  const told = tellingWordsOf(lines.join("\n"));
  return skillsListed(doc)
    .filter((name) => {
      const words = tellingWordsOf(name);
      const isNamed =
        termsShownIn(name, posting.skills).length > 0 || sharedWords(words, asked).length >= NAMED * words.length;
      const isNews = sharedWords(words, told).length < NAMED * words.length;
      return isNamed && isNews && name.length <= LONGEST_NAME && !isPaper(name) && !languagesIn(name).length;
    })
    .slice(0, MOST_SKILLS);
}
