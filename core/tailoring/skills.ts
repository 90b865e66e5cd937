// Each skill that a job asks for, by what the person has shown or said of it.

import type { AnswerField } from "../contract/tailoring";
import { hasAlready, isWilling, tellsOfHaving } from "../evidence/affirms";
import { hasInstead, saysNoMore, tellsOfLack } from "../evidence/denial";
import { purposeOf } from "../evidence/line-purpose";
import { ownLinesIn, typedIn } from "../evidence/own-line";
import { type AskedTopic, paperAsked, thingAsked } from "../evidence/proof";
import { quoted } from "../evidence/quoting";
import { hasPaper, isSamePaper } from "../evidence/told-already";
import { languageAsked } from "../evidence/told-language";
import { isNo, type Topic } from "../evidence/topics";
import { insteadOfWill, isPaper, skillsIn } from "../jobs/match/posting-asks";
import { educationAsked, languagesAskedIn, yearsAsked } from "../jobs/match/posting-conditions";
import { SOUNDS_NEEDED } from "../jobs/match/posting-parts";
import { namesDegree } from "../jobs/match/schooling";
import { tellerOf } from "../jobs/match/tellers";
import { withoutRemark } from "../jobs/match/telling";
import { LANGUAGE_CODES, type LanguageCode } from "../text/language";
import { atsNorm } from "../text/plain";
import { termFinder } from "../text/terms";
import { isThai } from "../text/thai";
import { anyWord, lettersOf } from "../text/words";
import { mentionsIn, skillName, skillOf } from "../trades/skills/vocabulary";
import { skillIn } from "../writing/terms";
import { holderOf } from "./holds";
import type { Material } from "./material";
import { chosenAnswer, isOwnChoice } from "./own-choice";
import { sureTellerOf } from "./proofs";
import { lineOfYes } from "./thing-asked";
import { WORDS } from "./words/all";
import { LONGEST_ASKED, type QuestionForm } from "./words/words";

export type Asked = { term: string } & (
  | { state: "shown" }
  /** The résumé has the same thing as `ownWord`. */
  | { state: "renamed"; ownWord: string }
  /** `answer` is "" for a skill of the person's own list. `question` is "" when it was not asked here. */
  | { state: "confirmed"; question: string; answer: string }
  /** Answered, and no document has it until the person has put it as one line. */
  | { state: "waiting"; question: string }
  /** Answered, and not with a yes. `question` is "" when it was not asked here. */
  | { state: "declined"; question: string }
  /** Answered with something else, which stands in the résumé or is left out of it by the person's wish. */
  | { state: "answered"; question: string }
  /** `closeTo`: what the résumé has instead, near enough to be worth the question; "" for nothing. */
  | { state: "open"; question: string; closeTo: string }
);

export const inState = <State extends Asked["state"]>(skills: readonly Asked[], state: State) =>
  skills.filter((skill): skill is Extract<Asked, { state: State }> => skill.state === state);

export const termsOf = (skills: readonly Asked[]) => skills.map(({ term }) => term);

const isSameSkill = (one: string, other: string) =>
  atsNorm(one) === atsNorm(other) || (skillOf(one) !== undefined && skillOf(one) === skillOf(other));

/** The words of a posting rather than the name of a skill: no list of skills may hold them. */
const isDemand = (term: string) =>
  skillOf(term) === undefined &&
  (SOUNDS_NEEDED.test(term) ||
    term.split(" ").length > MOST_WORDS_OF_NAME ||
    (isThai(term) && term.length > LONGEST_THAI_NAME));
const MOST_WORDS_OF_NAME = 3;
const LONGEST_THAI_NAME = 15;
const MOST_WORDS_ABOUT_LANGUAGE = 7;
/** "Own car", "Wohnsitz in der Gemeinde", "einwandfreier Leumund" */
const BELONGING =
  /(?<!\p{L})(?:own|eigene[rs]?) (?:car|transport|vehicle|tools|pkw|auto|fahrzeug|werkzeug)|wohnsitz|leumund|clean record|mitgliedschaft|membership|พาหนะ|รถส่วนตัว|มีรถ/iu;
export const isBelonging = (term: string) => BELONGING.test(term);

/** No part of a résumé has room for it. */
export const isForLetter = (term: string) => insteadOfWill(term) !== undefined || isBelonging(term);
/** Marks, schools and exams are held as papers are. */
const PASSED = new RegExp(
  `(?<!\\p{L})(?:grades? [A-G\\d]|GCSEs?)|schulabschluss|${anyWord(`high_school ged matric abitur matura certified bachelor(?:['’]s)? master['’]s
    (?:trade|fully|part)?_?qualified \\p{L}{4,}(?<!qualitäts|funktions|sicherheits|sicht|waren|end|rechnungs|material)prüfung ihk hwk`)}|^(?:\\p{L}+ )?(?:training|course|weiterbildung|fortbildung|schulung|lehrgang) (?:in|on|as|zu[mr]?|für|als) |เกรดเฉลี่ย|วุฒิ|ผ่าน(?:การ)?(?:ฝึก)?อบรม|สอบผ่าน`,
  "iu",
);

export function formOf(term: string): QuestionForm {
  if (insteadOfWill(term)) return "willing";
  if (yearsAsked([term]) !== undefined) return "used";
  const isHeld =
    [isPaper, (text: string) => BELONGING.test(text) || PASSED.test(text)].some((isSo) => isSo(term)) ||
    mentionsIn(term).some(({ skill }) => skill.isPaper) ||
    educationAsked([term]) !== "none" ||
    namesDegree(term);
  const isSpoken = languagesAskedIn(term).length > 0 && term.split(" ").length <= MOST_WORDS_ABOUT_LANGUAGE;
  if (isHeld || languageAsked(term) || (isDemand(term) && isSpoken)) return "held";
  return "used";
}

/** A program is used; knowledge and experience somebody has. */
const IS_HAD =
  /(?<!\p{L})(?:knowledge|understanding|familiarity|experience|\p{L}*kenntnisse?|verständnis|\p{L}*erfahrung)(?!\p{L})|ความรู้|ความเข้าใจ|ทักษะ|ประสบการณ์/iu;
const formOfQuestion = (term: string): QuestionForm =>
  formOf(term) === "used" && IS_HAD.test(term) ? "held" : formOf(term);

/** A question stays in the words in which it was answered, for its text is the answer's key. */
export const isQuestionFor = (question: string, term: string) =>
  !isOwnChoice(question) && LANGUAGE_CODES.some((language) => question.includes(quoted(term, language, LONGEST_ASKED)));

/** What is only said waits, so whatever else is no "no" is a yes. */
function agrees(answer: string, term: string): boolean {
  if (insteadOfWill(term)) return isWilling(answer) || hasAlready(answer);
  if (isBelonging(term)) return tellsOfHaving(answer, term);
  // Of "No, but Word every day" only the second half is a line, and it is another skill.
  const typed = typedIn(answer);
  return hasInstead(typed, term) || !(isNo(answer) || saysNoMore(typed) || tellsOfLack(typed));
}

/** By it every document knows what an answer about a term is about. */
export function topicOf(term: string, language: LanguageCode): AskedTopic {
  if (isForLetter(term)) return { kind: "demand", asked: term, names: [], isHeld: true, isForLetter: true };
  const [skill, isHeld] = [skillOf(term), formOf(term) === "held"];
  if (isDemand(term) || (isHeld && !skill)) return { kind: "demand", asked: term, names: skillsIn(term), isHeld };
  return { kind: "skill", name: skill ? skillName(skill, language) : term };
}

/** What stands in and below the field for the answer about a term. `language` is that of the résumé. */
export function fieldFor(term: string, reader: LanguageCode, language: LanguageCode): AnswerField {
  const [form, topic, words] = [formOf(term), topicOf(term, language), WORDS[reader]];
  const becomes = purposeOf(topic);
  return {
    choices: words.choices[formOfQuestion(term)],
    example: form === "willing" ? "" : lineOfYes(term),
    thing: becomes === "paper" || becomes === "language" ? thingAsked(topic) : "",
    ...(becomes && { becomes }),
  };
}

export const isAbout = (topic: Topic | undefined, term: string): boolean =>
  topic?.kind === "demand" ? topic.asked === term : topic?.kind === "skill" && isSameSkill(topic.name, term);

/** The names of a certificate that is asked for, of which one is enough: "First aid certificate", "CPI or similar training". */
const certificatesIn = (term: string): string[] =>
  CERTIFICATE.test(term)
    ? term
        .replace(CERTIFICATE, "")
        .split(/,? (?:or|oder) /)
        .filter((name) => /^\p{Lu}{3,}$|\p{L}\.? \p{L}/u.test(name.trim()))
    : [];
const CERTIFICATE = /(?<!\p{L})(?:certificat(?:e|ion)|zertifikat|training|course|kurs)$|^ผ่าน(?:การ)?(?:ฝึก)?อบรม ?/iu;

/** Who drives a car may not drive the bus. */
const OF_A_CLASS =
  /(?<!\p{L})(?:class|klasse|kat(?:egorie)?|category|level|grade|stufe|[A-Z]{1,2}\d?E?)(?!\p{L})|ระดับ|ประเภท/u;

/** "Führerschein Klasse B" is "Führerschein B". */
const CLASS = /(?<!\p{L})(?:class|klasse|category|kategorie|ประเภท)(?!\p{L})/giu;

/** `standing` is that of the original: the figures beside the plan, so that it asks for nothing that they count. */
export function askedSkills(
  terms: readonly string[],
  resume: { text: string; language: LanguageCode },
  standing: { shown: readonly string[]; close: readonly { skill: string; to: string }[] },
  { job, original, facts, improvements, answers, ownSkills, reader }: Material,
): Asked[] {
  const [presenceIn, mentions] = [termFinder(resume.text), mentionsIn(resume.text)];
  const lines = resume.text.split("\n");
  const [tells, tellsSurely] = [
    tellerOf(lines),
    sureTellerOf(lines, ownLinesIn(chosenAnswer({ improvements, answers }))),
  ];
  const isListed = (term: string) =>
    (formOf(term) === "held" &&
      !OF_A_CLASS.test(term) &&
      hasPaper(facts, paperAsked(topicOf(term, resume.language)) || term)) ||
    certificatesIn(term).some(
      (asked) => hasPaper(facts, asked) || facts.skills.some(({ name }) => isSamePaper(name, asked)),
    );
  const closeTo = new Map(standing.close.map(({ skill, to }) => [skill, to]));
  const inPosting = termFinder([...job.skills, job.desc].join("\n"));
  const holds = holderOf(original.text);
  return terms.map((term): Asked => {
    const told = answers.find(({ topic, answer }) => answer && isAbout(topic, term));
    const saved =
      told &&
      improvements.find(
        ({ category, suggestion_text }) => category === "tailor_question" && isQuestionFor(suggestion_text, term),
      );
    // "" where it was answered in the guided steps, or for another job.
    const question = saved?.selected ? saved.suggestion_text : "";
    if (told?.decision === "ignored") return { term, state: "answered", question };
    if (told && facts.waiting.some(({ key, answer }) => key === told.key && answer === told.answer))
      return { term, state: "waiting", question };
    if (told && agrees(told.answer, term)) return { term, state: "confirmed", question, answer: told.answer };
    const isSure = told !== undefined || holds(term) !== false;
    if (isSure && (presenceIn(term) === "matched" || presenceIn(withoutRemark(term)) === "matched"))
      return { term, state: "shown" };

    const skill = skillOf(term);
    const ownWord = mentions.find((mention) => mention.skill === skill)?.written;
    if (ownWord) {
      const isOfResume = skillIn(term, resume.language) === term && inPosting(term) === "matched";
      // "Illustrator" says "Adobe Illustrator" already, "fork lift" says "forklift", and a plural its singular.
      const [asked = "", own = ""] = [term, ownWord].map((name) => lettersOf(name.replace(CLASS, "")));
      // "Full clean licence" says that somebody may drive; a licence by itself is no skill to list.
      const isNews = !asked.includes(own) && !own.includes(asked) && !skill?.isPaper;
      return isOfResume && isNews ? { term, state: "renamed", ownWord } : { term, state: "shown" };
    }
    if (!told && formOf(term) === "held" && holds(term)) return { term, state: "shown" };
    if (isSure && formOf(term) === "used" && tellsSurely(term)) return { term, state: "shown" };
    if (isSure && (standing.shown.includes(term) || tells(insteadOfWill(term) ?? "") || isListed(term)))
      return { term, state: "shown" };
    if (told) return { term, state: "declined", question };
    if (ownSkills.some((name) => isSameSkill(name, term)))
      return { term, state: "confirmed", question: "", answer: "" };
    return {
      term,
      state: "open",
      question: WORDS[reader].question(term, formOfQuestion(term)),
      closeTo: closeTo.get(term) ?? "",
    };
  });
}
