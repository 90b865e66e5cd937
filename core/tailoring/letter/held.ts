// The languages that somebody speaks, and what they can handle of all that the advert names.
import type { ResumeDoc } from "../../contract/resume";
import type { Posting } from "../../jobs/match/posting";
import { isPaper } from "../../jobs/match/posting-asks";
import { languagesAskedIn } from "../../jobs/match/posting-conditions";
import { provingText, sharedWords, tellingWordsOf } from "../../jobs/match/tellers";
import { knownHeading } from "../../reading/sections/heading-words";
import { languagesIn } from "../../reading/words/languages";
import { isShown } from "../../resume/sections";
import { ENGLISH_NAMES } from "../../text/language";
import { textsOfSection } from "../../writing/resume/texts";
import { withoutStop } from "../../writing/sentences";
import { languageOfDoc, sectionFor } from "../document";
import { LABELLED, termsShownIn } from "../proofs";
import { LIMITED } from "./lines";
import { advertOf } from "./wishes";

const LONGEST_NAME = 60;
const LONGEST_SKILL = 40;
const MOST_SKILLS = 6;
/** Of a skill's words. */
const NAMED = 0.6;

/** "Dutch good, English. Excel", but not "(reading, writing)" */
const NEXT = /[,;.] (?![^()]*\))/;
/** "Muttersprache(n): Serbisch" */
const LABEL = /^(?:[^:,]*(?:sprachen?|tongue|languages?)[^:,]*|ภาษา(?:แม่)?) ?: /iu;
/** "Englisch: gut", "Englisch – B1" */
const BEFORE_LEVEL = /(?<=^[^\s:–-]+(?: [^\s:–-]+)?)(?:: | [–-] )/u;

const WITH_LEVEL = /^([^\s:,()–-]+(?: [^\s:,()–-]+)?)(?:[:,] | [–-] )([^()]+)$/u;

/** "English – good (TOEIC 655)" */
const WITH_PROOF = /^([^\s:,()–-]+)(?:[:,] | [–-] )([^(),]+) \(([^()]+)\)$/u;

/** "French (grew up in Quebec, speak it well)": a list has room for a level, and not for its story. */
const TALE = / \((?=[^()]*,)[^()]{30,}\)/gu;

/** "พิมพ์ดีดไทย 45 คำ" */
const TYPED = /(?<!\p{L})(?:typing|tippen|wpm)(?!\p{L})|พิมพ์/iu;

export const namesLanguages = (text: string) => languagesIn(text).length > 0 && !TYPED.test(text);

/** "Sprachen: Deutsch, Polnisch", in whichever section */
export const listsLanguages = (text: string) => LABEL.test(text) && namesLanguages(text);

/** "Italienisch gut (Mutter)": behind a level a note has nothing to add, unless it proves it. */
const NOTE_ON_LEVEL = /(?<=^[^\s(]+ [^(]*\S) \([^()\d]+\)$/u;

/** "Deutsch, Polnisch (gut) / Englisch (wenig)" in one line; as it stands where a part of it is no language. */
function eachIn(listed: string): string[] {
  const parts = withoutStop(listed)
    .replace(LABEL, "")
    .split(NEXT)
    .flatMap((part) => (part.split(" / ").every((one) => languagesIn(one).length) ? part.split(" / ") : part));
  return parts.every((part) => languagesIn(part).length > 0) ? parts : [listed];
}

const NATIVE = /native|mother tongue|muttersprach|เจ้าของภาษา|ภาษาแม่/iu;

/** Those that the advert asks for, each with its level. */
export function languagesSpoken(doc: ResumeDoc, advert: string): string[] {
  const shown = doc.sections.filter(isShown);
  // "Languages: Bulgarian", and below it "English – C1"
  const listed = shown
    .filter((section) => section.role === "languages" || textsOfSection(section).some(listsLanguages))
    .flatMap(textsOfSection)
    .filter(namesLanguages);
  const spoken = listed.length
    ? listed
    : shown
        .filter(({ role }) => role === "skills")
        .flatMap(textsOfSection)
        .flatMap((text) => text.split(NEXT))
        .filter((text) => text.length <= LONGEST_NAME && namesLanguages(text));
  const own = ENGLISH_NAMES[languageOfDoc(doc)];
  // Nobody asks a forklift driver for their Spanish, and the résumé has it.
  const asked = advert.split("\n").flatMap(languagesAskedIn);
  // The letter itself shows the one that it is in.
  const isShownAnyway = (text: string) =>
    languagesIn(text).every((name) => name === own) && (!text.includes(" ") || NATIVE.test(text));
  const wanted = spoken
    .flatMap(eachIn)
    .filter((text) => languagesIn(text).some((name) => asked.includes(name)) && !isShownAnyway(text));
  return wanted.map((text) => {
    const listed = withoutStop(text).replace(LABEL, "").replace(TALE, "");
    if (WITH_PROOF.test(listed)) return listed.replace(WITH_PROOF, "$1 ($2, $3)");
    const [, language, level] = WITH_LEVEL.exec(listed) ?? [];
    if (language && level && languagesIn(listed).length === 1) return `${language} (${level})`;
    const named = listed.replace(BEFORE_LEVEL, " ").replace(languagesIn(listed).length === 1 ? NOTE_ON_LEVEL : "", "");
    // "Englisch, B2"
    return languagesIn(named).length > 1 ? named : named.replace(/, (?![^()]*\))/, " ");
  });
}

/** "Ausbilderprüfung" */
const EXAM = /prüfung(?!\p{L})|(?<!\p{L})exam(?!\p{L})/iu;

/** "Makaton, basic": a level belongs to the name before it. */
const isLevel = (piece: string) => !piece.includes(" ") && provingText(piece) === "";

interface Skill {
  name: string;
  /** "CAM: Alphacut": an advert may ask for the kind, and name another maker's. "" where it has none. */
  kind: string;
}

/** "Hand sewing, beads, lace" is one skill; a long row is taken apart. */
function skillsListed(doc: ResumeDoc): Skill[] {
  const section = sectionFor(doc, "skills");
  return (section ? textsOfSection(section) : []).flatMap((listed) => {
    const text = listed.replace(LABELLED, "");
    const label = listed.slice(0, listed.length - text.length).replace(/ ?: $/, "");
    const kind = knownHeading(label) ? "" : label;
    if (text.length <= LONGEST_SKILL && provingText(text) === text) return { name: text, kind };
    const pieces = text.split(/, (?![^()]*\))/);
    return pieces.flatMap((piece, at) => {
      const level = pieces[at + 1];
      const name = level && isLevel(level) ? `${piece}, ${level}` : provingText(piece) && piece;
      return isLevel(piece) || !name ? [] : { name, kind: "" };
    });
  });
}

/** "Guidewire ClaimCenter", "Lodgify booking system", where the advert has only the first word */
const BY_MAKER = /^(\p{Lu}[\p{L}\d]{4,})(?: \p{Lu}[\p{L}\d]+|(?: \p{L}+)? (?:system|software|app))$/u;

/** Programs, machines and ways of working: those of the person's list that the advert names, and no line that is told. */
export function skillsAsked(doc: ResumeDoc, posting: Posting, lines: readonly string[]): string[] {
  const advert = advertOf(posting.job);
  const asked = tellingWordsOf(advert);
  const told = tellingWordsOf(lines.join("\n"));
  return skillsListed(doc)
    .flatMap(({ name, kind }) => {
      const words = tellingWordsOf(name);
      const isNamed =
        termsShownIn(name, posting.skills).length > 0 || sharedWords(words, asked).length >= NAMED * words.length;
      const [, maker = ""] = BY_MAKER.exec(name) ?? [];
      const isMakerNamed = maker !== "" && advert.includes(maker);
      const isKindNamed = sharedWords(tellingWordsOf(kind), asked).length > 0;
      const isNews = sharedWords(words, told).length < NAMED * words.length;
      const isSkill =
        !LIMITED.test(name) &&
        name.length <= LONGEST_NAME &&
        !isPaper(name) &&
        !EXAM.test(name) &&
        !languagesIn(name).length;
      if (!isNews || !isSkill) return [];
      return isNamed || isMakerNamed ? name : isKindNamed ? `${kind} (${name})` : [];
    })
    .slice(0, MOST_SKILLS);
}
