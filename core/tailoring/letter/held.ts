// What a letter names besides the work: the languages, papers and programs that the advert asks for.
import type { ResumeContent } from "../../contract/deliverable";
import type { ResumeDoc } from "../../contract/resume";
import { YES } from "../../evidence/denial";
import { withoutYes } from "../../evidence/held";
import { isPaper } from "../../jobs/match/posting-asks";
import { languagesAskedIn } from "../../jobs/match/posting-conditions";
import { languagesIn } from "../../reading/words/languages";
import { isShown } from "../../resume/sections";
import { ENGLISH_NAMES } from "../../text/language";
import { skillOf } from "../../trades/skills/vocabulary";
import { capitalised } from "../../wording/rule";
import { coverageOf } from "../../writing/lines";
import { textsOfSection } from "../../writing/resume/texts";
import { withoutStop } from "../../writing/sentences";
import { languageOfDoc } from "../document";
import { speaksOfSelf } from "./gap";
import type { Held } from "./voice";

const LONGEST_NAME = 60;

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

const EXAM = /(?<!\p{L})[ABC][12](?!\p{L})|\d{3}/u;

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
  // The letter itself shows the one that it is in, but for an exam in it.
  const isShownAnyway = (text: string) => languagesIn(text).every((name) => name === own) && !EXAM.test(text);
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

/** How well, in the words of whoever was asked: "English: enough to talk with guests", where the résumé has the name alone. */
export function asSpoken(name: string, answers: ResumeContent["answers"]): string {
  const [language = ""] = languagesIn(name);
  const isAsked = (question: string) => question.split(/[“”„]/).flatMap(languagesAskedIn).includes(language);
  const reply = answers.find(({ question, answer }) => YES.test(answer) && isAsked(question));
  const told = withoutYes(reply?.answer ?? "");
  return told && !told.includes("\n") && !/[ (]/.test(name) ? `${name}: ${told}` : name;
}

/** "since 2021" says less than the paper's own line. */
const FEWEST_WORDS_TO_ADD = 2;
const GOES_ON = /^(?:and|with|und|mit)(?!\p{L})|^และ/iu;

/** "Yes, full licence and my own car": the résumé lists the licence alone. */
function asTold(text: string, answer: string): string {
  const told = withoutYes(answer);
  if (told.includes("\n") || speaksOfSelf(told)) return text;
  if (isPaper(told)) return capitalised(told);
  // "Yes, clean record and my own car"
  const isMore = told.split(" ").length > FEWEST_WORDS_TO_ADD && !text.includes(told);
  return isMore ? `${text}${GOES_ON.test(told) ? "" : ":"} ${told}` : text;
}

/** What somebody told when they were asked for it, and that is no work of theirs: it stands in a list. */
function listedWhenAsked(doc: ResumeDoc, role: string, answers: ResumeContent["answers"]): string[] {
  const replies = answers.map(({ question, answer }) => ({
    answer,
    says: coverageOf(YES.test(answer) ? `${question}\n${answer}` : answer),
  }));
  const listed = doc.sections.filter((section) => isShown(section) && section.role === role).flatMap(textsOfSection);
  return listed.flatMap((text) => {
    const reply = replies.find(({ says }) => says(text));
    return reply ? asTold(text, reply.answer) : [];
  });
}

/** What somebody named when they were asked. All else that they hold is left to the résumé, which follows right behind. */
export function heldAsAsked(
  doc: ResumeDoc,
  { answers, lines }: { answers: ResumeContent["answers"]; lines: readonly string[] },
): Pick<Held, "papers" | "programs"> {
  const isToldBy = coverageOf(lines.join("\n"));
  const toldIn = (role: string) => listedWhenAsked(doc, role, answers).filter((text) => !isToldBy(text));
  const isProgram = (name: string) => skillOf(name)?.isProduct === true;
  return { papers: toldIn("certifications"), programs: toldIn("skills").filter(isProgram) };
}
