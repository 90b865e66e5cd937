// Help with an answer: the person's own sentences where they answer the question, and frames marked as such.

import type { AnswerOption, CardKind, CardSource, SuggestedAnswer } from "../../contract/workspace";
import { datesIn } from "../../reading/dates";
import { monthsOf } from "../../text/dates";
import type { LanguageCode } from "../../text/language";
import { anyWord, lettersOf, openingStems, sentencesIn, sharedStems, stemsOf } from "../../text/words";
import { languageOfText } from "../../text/written-language";
import { type Skill, skillsNamedIn } from "../../trades/skills/vocabulary";
import { capitalised } from "../../wording/rule";
import { tidyLine } from "../../wording/tidy";
import { CE_QUESTIONS } from "../card-questions";
import type { KeptCard } from "../cards";
import { wzFindingKey } from "../clarifications";
import { type EntryMark, keyOf, NOT_IN_RESUME, nameOf } from "../entries";
import { isJotted } from "../jotted";
import { storyOfNote } from "../note-story";
import { quoted } from "../quoting";
import { saidIn, sameWorkAs } from "../same-work";
import { isEntry } from "../statements";
import { hasBlank, type Topic, type Topics } from "../topics";
import { datesLike } from "./dates-like";
import { type Aspect, FRAMES } from "./frames";

interface Asked {
  question: string;
  detail?: string | undefined;
  cardId?: string | null | undefined;
}

export interface Known {
  /** Those that were not removed. */
  cards: readonly KeptCard[];
  topics: Topics;
  language: LanguageCode;
}

type Basis = SuggestedAnswer["basis"];

interface Help {
  /** What the material says to the question. */
  answers: { text: string; basis: Basis }[];
  /** From the material too, but which of them is right only the person knows. */
  choices?: { text: string; basis: Basis }[];
  aspect?: Aspect;
  /** The line that the question is about. */
  line?: string;
}

/** The page reads them after "Based on". */
const BASIS_NAMES: Record<Basis, string> = {
  Resume: "your resume",
  LinkedIn: "your LinkedIn profile",
  "Your text": "what you typed",
  Evidence: "your confirmed evidence",
};

const MOST_OWN = 4;
/** One word in common is chance. */
const FEWEST_ASKED = 2;
const LONGEST_QUESTION = 800;
const LONGEST_LINE = 300;
const QUOTED_LETTERS = 60;

export function answerOptions(asked: Asked, known: Known): AnswerOption[] {
  const { answers, choices = [], aspect } = helpWith(asked, known);
  const frames = aspect ? FRAMES[aspect][known.language] : [];
  return [
    ...[...answers.slice(0, MOST_OWN), ...choices].map(({ text, basis }) => ({
      text,
      basis: BASIS_NAMES[basis],
      grounded: true,
    })),
    ...frames.map((text) => ({ text, basis: "", grounded: false })),
  ];
}

/** A draft for an empty field, a tidier wording for a filled one. Neither adds a fact. */
export function suggestAnswer(asked: Asked, current: string, known: Known): SuggestedAnswer {
  const { language } = known;
  const notFound = (missing: string): SuggestedAnswer => ({ answer: "", basis: "Resume", found: false, missing });
  if (hasBlank(current)) return notFound(FILL_BLANKS[language]);
  const { answers, aspect, line } = helpWith(asked, known);
  if (current.trim()) {
    const isProse = aspect !== undefined && aspect !== "period";
    const typed = current.trim().replace(/[ \t]+/g, " ");
    const answer = isProse ? capitalised(tidyLine(typed, language).text) : typed;
    return answer === current ? notFound(NOTHING_TO_IMPROVE[language]) : { answer, basis: "Your text", found: true };
  }
  const [best] = answers;
  if (best) return { answer: best.text, basis: best.basis, found: true };
  // Among notes that belong to no job the answer may stand, and only their owner would know it.
  if (aspect && known.cards.some((card) => isJotted(card))) return notFound(PERHAPS_IN_NOTES[language]);
  return notFound(line ? NOT_IN_LINE[language](quoted(line, language)) : NOT_IN_MATERIAL[language]);
}

const FILL_BLANKS: Record<LanguageCode, string> = {
  en: "Replace the parts in [brackets] with your own facts first.",
  de: "Ersetzen Sie zuerst die Teile in [Klammern] durch Ihre eigenen Angaben.",
  th: "โปรดแทนส่วนใน [วงเล็บ] ด้วยข้อมูลของคุณก่อน",
};

const NOTHING_TO_IMPROVE: Record<LanguageCode, string> = {
  en: "There was nothing to improve. Your answer stands as you typed it.",
  de: "Es gab nichts zu verbessern. Ihre Antwort steht da, wie Sie sie geschrieben haben.",
  th: "ไม่มีจุดที่ต้องปรับปรุง คำตอบยังเป็นตามที่คุณพิมพ์",
};

const NOT_IN_MATERIAL: Record<LanguageCode, string> = {
  en: "We found nothing in your material that surely answers this.",
  de: "In Ihrem Material haben wir nichts gefunden, das diese Frage sicher beantwortet.",
  th: "ไม่พบข้อความในข้อมูลของคุณที่ตอบข้อนี้ได้แน่ชัด",
};

const PERHAPS_IN_NOTES: Record<LanguageCode, string> = {
  en: "No line of your material surely answers this. Your notes may: only you know which of them belongs here.",
  de: "Keine Zeile Ihres Materials beantwortet das sicher. Vielleicht steht es in Ihren Notizen: Welche davon hierher gehört, wissen nur Sie.",
  th: "ไม่มีข้อความใดที่ตอบข้อนี้ได้แน่ชัด อาจอยู่ในบันทึกของคุณ ซึ่งมีเพียงคุณที่รู้ว่าข้อใดเกี่ยวข้อง",
};

const NOT_IN_LINE: Record<LanguageCode, (line: string) => string> = {
  en: (line) => `We found nothing more about ${line} in your material.`,
  de: (line) => `Zu ${line} haben wir in Ihrem Material nichts Weiteres gefunden.`,
  th: (line) => `ไม่พบข้อมูลเพิ่มเติมเกี่ยวกับ ${line} ในข้อมูลของคุณ`,
};

function helpWith({ question, detail = "", cardId }: Asked, { cards, topics }: Known): Help {
  const topic = Object.entries(topics).find(
    ([key]) => key === question || key === wzFindingKey(question) || (detail && key.endsWith(`: ${detail}`)),
  )?.[1];
  const card = cards.find(({ id }) => id === (topic?.kind === "line" ? topic.cardId : cardId));
  if (card) {
    const help = helpWithCard(card, question, cards);
    return topic?.kind === "line" && topic.asksFigure ? { ...help, aspect: "scale" } : help;
  }
  if (topic?.kind === "other") return { answers: jobsWithin(question, cards) };
  if (topic) return helpWithTopic(topic, cards);
  return { answers: linesAbout(`${question} ${detail}`, cards), aspect: "other" };
}

const BASES: Record<CardSource, Basis> = {
  Resume: "Resume",
  LinkedIn: "LinkedIn",
  Notes: "Your text",
  "User answer": "Evidence",
};

const from = ({ source }: KeptCard, text: string) => ({ text: capitalised(text), basis: BASES[source] });

const ASPECTS: Record<CardKind, Aspect> = { credential: "validity", skill: "use", trait: "other", plain: "other" };

/** Only what tells of the same work of the same job speaks for a card, and only where it says more than the card does. */
function helpWithCard(card: KeptCard, question: string, cards: readonly KeptCard[]): Help {
  const row = CE_QUESTIONS.find((row) => row.question === question);
  if (row?.of) return { answers: [], aspect: ASPECTS[row.of], line: card.claim };
  const aspect = !row || row.field === "approved_for_public_use" ? "result" : row.field;
  const frame: Help = { answers: [], aspect, line: card.claim };
  // What somebody decided, and who used it, is read from no line.
  if (row?.prefix || row?.field === "approved_for_public_use") return frame;
  if (isJotted(card)) return { ...frame, answers: saidInNote(card, aspect).map((text) => from(card, text)) };
  const job = isEntry(card.home) ? `${card.home.title} ${card.home.organisation}` : "";
  const isNear = ({ home }: KeptCard) => !isEntry(home) || (isEntry(card.home) && keyOf(home) === keyOf(card.home));
  const isSaid = saidIn(`${card.claim} ${job}`);
  // "60 reports" are no count of the incidents that they were about.
  const countsTheSame = (text: string) => sharedStems(stemsOf(text), traitsOf(card).stems) > 0;
  const isSameWork = sameWorkAs(traitsOf(card).stems, job);
  const related = cards.filter((other) => other !== card && isNear(other) && isSameWork(traitsOf(other).stems));
  const said = (other: KeptCard) =>
    (aspect === "actions" ? other.actions : [other[aspect]])
      .filter((text) => text && !isSaid(text) && (aspect !== "scale" || countsTheSame(text)))
      .map((text) => from(other, text));
  return { ...frame, answers: related.flatMap(said) };
}

/** What was noted of a job and stands in no line yet, where it tells what came of somebody's work. */
const achievementsNoted = (job: EntryMark, cards: readonly KeptCard[]) =>
  cards.flatMap((card) => {
    const isOfJob = isEntry(card.home) && keyOf(card.home) === keyOf(job);
    return isOfJob && isJotted(card) && storyOfNote(card.claim)?.result ? from(card, card.claim) : [];
  });

/** The jobs of the profile that began in a time of which the résumé tells nothing. */
function jobsWithin(question: string, cards: readonly KeptCard[]): { text: string; basis: Basis }[] {
  const asked = datesIn(question);
  const [from, to] = [asked[0]?.period.start, asked.at(-1)?.period.end].map((date) => (date ? monthsOf(date, 1) : 0));
  const jobs = cards.flatMap(({ home }) => (isEntry(home) && home.at === NOT_IN_RESUME && home.period ? home : []));
  return [...new Map(jobs.map((job) => [nameOf(job), job]))].flatMap(([text, { period }]) => {
    const began = period ? monthsOf(period.start, 1) : 0;
    return from && to && began >= from && began <= to ? { text, basis: "LinkedIn" } : [];
  });
}

/** How a note tells apart what was before and what came after. */
const TIMES: Partial<Record<Aspect, RegExp>> = {
  result: new RegExp(
    anyWord("now since_then after_that afterwards jetzt seither seitdem danach inzwischen mittlerweile"),
    "iu",
  ),
  context: new RegExp(anyWord("used_to früher vorher bisher bislang"), "iu"),
};

/** The sentences of a note that surely answer: what is both before and after tells what changed. */
function saidInNote({ claim }: KeptCard, aspect: Aspect): string[] {
  const sentences = sentencesIn(claim);
  const isAfter = (text: string) => TIMES.result?.test(text);
  return sentences.filter(
    (text) => TIMES[aspect]?.test(text) && (aspect === "result" || (sentences.length > 1 && !isAfter(text))),
  );
}

/** "Deputy since May 2023", in a job that began in 2017: the other title would stand over years in which nobody held it. */
function isPromoted({ entry, field }: Extract<Topic, { kind: "conflict" }>, cards: readonly KeptCard[]): boolean {
  const began = entry.period?.start.y;
  if (field !== "title" || !began) return false;
  return cards.some(
    ({ home, claim }) =>
      isEntry(home) &&
      keyOf(home) === keyOf(entry) &&
      [...claim.matchAll(SINCE_YEAR)].some(([, year]) => Number(year) > began),
  );
}

const SINCE_YEAR = /(?<!\p{L})(?:since|from|as of|seit|ab|ตั้งแต่)(?: \p{L}+\.?)? ?((?:19|20)\d\d)/giu;

const datesOf = (cards: readonly KeptCard[]) =>
  cards.map(({ home }) => (isEntry(home) && home.at !== NOT_IN_RESUME && home.period?.written) || "").join("\n");

const languageOfResume = (cards: readonly KeptCard[]) =>
  languageOfText(cards.flatMap(({ source, claim }) => (source === "Resume" ? claim : [])).join("\n"));

function helpWithTopic(topic: Topic, cards: readonly KeptCard[]): Help {
  const inResume = (text: string) => ({ text, basis: "Resume" as const });
  switch (topic.kind) {
    case "conflict": {
      const { field, inResume: own } = topic;
      const there = field === "period" ? datesLike(own, topic.onLinkedIn, languageOfResume(cards)) : topic.onLinkedIn;
      const onLinkedIn = { text: there, basis: "LinkedIn" as const };
      return { answers: [], choices: [inResume(topic.inResume), ...(isPromoted(topic, cards) ? [] : [onLinkedIn])] };
    }
    case "missing": {
      const { field, onLinkedIn = "" } = topic;
      const text = field === "period" ? datesLike(datesOf(cards), onLinkedIn, languageOfResume(cards)) : onLinkedIn;
      return { answers: text ? [{ text, basis: "LinkedIn" }] : [], ...(field === "period" && { aspect: "period" }) };
    }
    case "unplaced": {
      const roles = cards.flatMap(({ home }) => (isEntry(home) && home.organisation ? nameOf(home) : []));
      return { answers: [], choices: [...new Set(roles)].slice(0, 2 * MOST_OWN).map(inResume) };
    }
    case "skill":
      return { answers: [], aspect: "skill" };
    case "work":
      return { answers: achievementsNoted(topic.entry, cards), aspect: "actions" };
    default:
      return { answers: [] };
  }
}

/** The lines that name a skill which the question names, or else all that it asks about. */
function linesAbout(question: string, cards: readonly KeptCard[]): Help["answers"] {
  const asked = question.slice(0, LONGEST_QUESTION);
  const [skills, stems, letters] = [skillsNamedIn(asked), stemsOf(asked), lettersOf(asked)];
  const answers = (own: Traits) =>
    skills.length
      ? own.skills.some((skill) => skills.includes(skill))
      : stems.size >= FEWEST_ASKED && sharedStems(stems, own.stems) === stems.size;
  // A line that the question quotes is not its answer.
  return cards
    .filter((card) => !card.isHead && !letters.includes(traitsOf(card).opening) && answers(traitsOf(card)))
    .map((card) => from(card, card.claim));
}

interface Traits {
  opening: string;
  stems: Set<string>;
  skills: Skill[];
}

/** Eight questions come at once, and each looks at every card. */
const traits = new WeakMap<KeptCard, Traits>();

function traitsOf(card: KeptCard): Traits {
  const { claim } = card;
  const known = traits.get(card) ?? {
    opening: lettersOf(claim.slice(0, QUOTED_LETTERS)),
    stems: openingStems(claim),
    skills: skillsNamedIn(claim.slice(0, LONGEST_LINE)),
  };
  traits.set(card, known);
  return known;
}
