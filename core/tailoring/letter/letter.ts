// A cover letter: what the person applies for, who they are, a few points of their résumé word by word, a close.

import type { EntryItem, ResumeDoc } from "../../contract/resume";
import type { ImprovementItem } from "../../contract/tailoring";
import { mainJobOf } from "../../evidence/career";
import { asGreeted } from "../../jobs/advert/contact";
import { referenceIn } from "../../jobs/advert/reference";
import { readPosting, type ScoredJob } from "../../jobs/match/posting";
import { countryOf } from "../../jobs/places";
import type { LanguageCode } from "../../text/language";
import { lettersOf, sentencesIn, sharedStems, stemsOf } from "../../text/words";
import { atEmployer } from "../../writing/employers";
import { reachedAt } from "../../writing/resume/texts";
import { asParagraph, withoutStop, withStop, words } from "../../writing/sentences";
import { spokenTitle } from "../../writing/titles";
import { entriesIn, headOf, languageOfDoc } from "../document";
import { nameIn, titleIn } from "../job-names";
import { isMeasured } from "../proofs";
import { pointsToMake } from "./choice";
import { ENGLISH } from "./english";
import { GERMAN } from "./german";
import { THAI } from "./thai";
import type { Addressee, LetterVoice } from "./voice";
import { toldForLetter } from "./wishes";

export interface Application {
  /** The tailored copy as it stands: the letter says nothing that it does not. */
  doc: ResumeDoc;
  job: ScoredJob;
  today: Date;
  /** Sentences on their work in place of the lines that the rules choose. */
  told?: readonly string[] | undefined;
  /** What the person answered for this job. */
  improvements?: readonly ImprovementItem[] | undefined;
}

const SAYS_CV = /^(?:United Kingdom|Ireland|New Zealand|South Africa|India)$/;

/** Then a line that is no sentence must say much to be told. */
const ENOUGH_SENTENCES = 2;

/** Only the body is the applicant's word on themselves. */
interface Letter {
  opening: string[];
  body: string[];
  closing: string[];
  /** What the body tells of which lines of the résumé. */
  tells: Telling[];
}

interface Telling {
  text: string;
  line: string;
}

const VOICES: Record<LanguageCode, LetterVoice> = { en: ENGLISH, de: GERMAN, th: THAI };

/** "Kingsgate Centre (via Falcon Guarding)": a sentence has room for one of them. */
const nameOf = ({ org }: EntryItem) => org.replace(/ ?\(.*$/, "");

/** The latest job. Its years say for themselves how much experience that is. */
function introduction(job: EntryItem | undefined, voice: LetterVoice, language: LanguageCode): string {
  const title = spokenTitle(job?.title ?? "", language);
  if (!job || !title) return "";
  const { period } = headOf(job);
  return voice.introduces({
    title,
    employer: employerOf(job, language),
    from: period?.start.y ?? 0,
    until: period && !period.end.present ? (period.end.y ?? 0) : 0,
  });
}

function addresseeOf(job: ScoredJob): Addressee {
  const [title, { contact }] = [titleIn(job.title), readPosting(job)];
  // "Centre Support Learnership" is what the post is called, and nobody's name.
  const isPerson = !sharedStems(stemsOf(contact), stemsOf(job.title));
  const country = countryOf(job.country) || countryOf(job.location);
  return {
    title,
    company: nameIn(job.company),
    contact: isPerson ? asGreeted(contact) : "",
    reference: referenceIn(job.desc),
    country,
  };
}

/** What stands before the sentences on their work. */
export function beforeTelling({ doc, job }: Pick<Application, "doc" | "job">): string {
  const language = languageOfDoc(doc);
  const own = mainJobOf(entriesIn(doc, ["experience"]));
  return asParagraph([VOICES[language].applies(addresseeOf(job)), introduction(own, VOICES[language], language)]);
}

const employerOf = (entry: EntryItem, language: LanguageCode) =>
  atEmployer(nameOf(entry), language) || (entry.org && `(${nameOf(entry)})`);

/** Its lines in whole sentences where they make some; what does not, and what is held, stands below as it is. */
function bodyOf(
  { doc, job }: Pick<Application, "doc" | "job">,
  own: EntryItem | undefined,
  enclosed: string,
): Pick<Letter, "body" | "tells"> {
  const language = languageOfDoc(doc);
  const voice = VOICES[language];
  const introduced = introduction(own, voice, language);
  const { lines, held } = pointsToMake(doc, readPosting(job));
  const home = introduced && own ? nameOf(own) : "";
  const sentences: string[] = [];
  const notes: string[] = [];
  const tells: Telling[] = [];
  let named = home;
  for (const { text, entry } of lines) {
    const isElsewhere = nameOf(entry) !== named;
    const isRunning = headOf(entry).period?.end.present === true;
    const all = sentencesIn(text);
    const isTold = (line: string) => voice.tells?.({ line: withoutStop(line), employer: "", isRunning }, 1);
    const first = all.findIndex(isTold);
    // "Since 2021 the cleaning is run by Okapi. I open up and do the alarm.": a letter does without the first.
    const deeds = first > 0 && all.slice(first).every(isTold) ? all.slice(first) : all;
    const told = deeds.map((line, index) => {
      const employer = isElsewhere && index === 0 ? employerOf(entry, language) : "";
      return voice.tells?.({ line: withoutStop(line), employer, isRunning }, sentences.length + index) ?? "";
    });
    if (told.includes("")) {
      notes.push(entry.org && nameOf(entry) !== home ? `${withoutStop(text)} (${nameOf(entry)})` : text);
      tells.push({ text: withoutStop(text), line: text });
    } else {
      tells.push(...told.map((sentence) => ({ text: withoutStop(sentence), line: text })));
      sentences.push(...told);
      named = nameOf(entry);
    }
  }
  const isEnough = sentences.length >= ENOUGH_SENTENCES;
  const listed = [...notes.filter((note) => !isEnough || isMeasured(note)), ...held].map((point) => `• ${point}`);
  const brings = sentences.length ? voice.alsoBrings(enclosed) : voice.brings(enclosed);
  const told = asParagraph([introduced, ...sentences]);
  const list = (opening: string) => [opening, ...listed].join("\n");
  const body = sentences.length ? [told, list(brings)] : [list(words(told, brings))];
  return { body: listed.length ? body : [told], tells };
}

/** Sentences of somebody else's, and below them what the posting asks for and they leave out. */
function bodyFrom(
  told: readonly string[],
  { doc, job }: Pick<Application, "doc" | "job">,
  own: EntryItem | undefined,
  enclosed: string,
): string[] {
  const language = languageOfDoc(doc);
  const voice = VOICES[language];
  const letters = lettersOf(told.join(" "));
  const isTold = (held: string) => held.split(", ").every((one) => letters.includes(lettersOf(one)));
  const open = pointsToMake(doc, readPosting(job)).held.filter((held) => !isTold(held));
  return [
    asParagraph([introduction(own, voice, language), ...told]),
    open.length ? [voice.alsoBrings(enclosed), ...open.map((held) => `• ${held}`)].join("\n") : "",
  ];
}

/** What stands behind the sentences on their work: all that the person answered for this job. */
export const afterTelling = ({ doc, job, improvements = [] }: Pick<Application, "doc" | "job" | "improvements">) => {
  const language = languageOfDoc(doc);
  return toldForLetter(improvements, VOICES[language], language, job).join(" ");
};

export function writeLetter({ doc, job, today, told, improvements = [] }: Application): Letter {
  const language = languageOfDoc(doc);
  const [voice, to] = [VOICES[language], addresseeOf(job)];
  const own = mainJobOf(entriesIn(doc, ["experience"]));
  const applies = voice.applies(to);
  const enclosed = /\bCV\b/i.test(job.desc) || SAYS_CV.test(to.country) ? "CV" : "resume";
  const { body, tells } = told
    ? { body: bodyFrom(told, { doc, job }, own, enclosed), tells: [] }
    : bodyOf({ doc, job }, own, enclosed);
  return {
    tells,
    opening: [
      ...voice.head(to, today).filter(Boolean),
      // German goes on from the greeting with a small letter.
      language === "th" ? applies : withStop(applies),
    ],
    body: body.filter(Boolean),
    closing: [
      ...toldForLetter(improvements, voice, language, job),
      voice.closes(enclosed),
      [voice.farewell(to.country), doc.identity.name, reachedAt(doc)].filter(Boolean).join("\n"),
    ],
  };
}

export const textOfLetter = ({ opening, body, closing }: Pick<Letter, "opening" | "body" | "closing">) =>
  [...opening, ...body, ...closing].join("\n\n");
