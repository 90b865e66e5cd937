// A cover letter: what the person applies for, who they are, a few points of their résumé word by word, a close.

import type { EntryItem, ResumeDoc } from "../../contract/resume";
import type { ImprovementItem } from "../../contract/tailoring";
import { mainJobOf } from "../../evidence/career";
import { asGreeted } from "../../jobs/advert/contact";
import { referenceIn } from "../../jobs/advert/reference";
import { readPosting, type ScoredJob } from "../../jobs/match/posting";
import { countryOf } from "../../jobs/places";
import { tellsDeed } from "../../text/deeds";
import type { LanguageCode } from "../../text/language";
import { lettersOf, sentencesIn, sharedStems, stemsOf } from "../../text/words";
import { isLeading } from "../../trades/leading";
import { isJobTitle, SELF_EMPLOYED, UNPAID } from "../../trades/titles";
import { atEmployer } from "../../writing/employers";
import { reachedAt } from "../../writing/resume/texts";
import { asParagraph, withoutStop, withStop, words } from "../../writing/sentences";
import { spokenTitle, titleOfLeader } from "../../writing/titles";
import { entriesIn, headOf, languageOfDoc } from "../document";
import { nameIn, titleIn } from "../job-names";
import { isMeasured, WORK } from "../proofs";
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

/** Under which a line is told: work for nobody has no more than its title. */
const placeOf = (entry: EntryItem) => nameOf(entry) || entry.title;

/** A Thai title may say what somebody does: "ขับรถหกล้อส่งน้ำแข็ง". */
const workIn = (title: string, voice: LetterVoice, language: LanguageCode) =>
  spokenTitle(title, language) ||
  (SELF_EMPLOYED.test(title) ? voice.freelance : language === "th" && tellsDeed(title) ? title : "");

/** The work that lasts, wherever the résumé has it, else the latest job. */
function ownWork(doc: ResumeDoc): EntryItem | undefined {
  const isRunning = (entry: EntryItem) => headOf(entry).period?.end.present === true;
  const main = mainJobOf(entriesIn(doc, ["experience"]));
  if (main && isRunning(main)) return main;
  const isPaid = ({ title }: EntryItem) => (isJobTitle(title) || SELF_EMPLOYED.test(title)) && !UNPAID.test(title);
  return entriesIn(doc, WORK).find((entry) => isRunning(entry) && isPaid(entry)) ?? main;
}

/** Its years say for themselves how much experience that is. */
function introduction({ doc, job }: Pick<Application, "doc" | "job">, own: EntryItem | undefined): string {
  const language = languageOfDoc(doc);
  const voice = VOICES[language];
  const title = workIn(own?.title ?? "", voice, language);
  if (!own || !title) return "";
  const { period } = headOf(own);
  return voice.introduces({
    title,
    employer: employerOf(own, language),
    leads: isLeading(job.title) ? titleOfLeader(own.title, language) : "",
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
  return asParagraph([VOICES[language].applies(addresseeOf(job)), introduction({ doc, job }, ownWork(doc))]);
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
  const introduced = introduction({ doc, job }, own);
  const { lines, held } = pointsToMake(doc, readPosting(job));
  const home = introduced && own ? placeOf(own) : "";
  const sentences: string[] = [];
  const notes: string[] = [];
  const tells: Telling[] = [];
  let named = home;
  for (const { text, entry } of lines) {
    const place = placeOf(entry);
    const inBrackets = place && `(${place})`;
    const isRunning = headOf(entry).period?.end.present === true;
    const all = sentencesIn(text);
    const isTold = (line: string) => voice.tells?.({ line: withoutStop(line), employer: "", isRunning }, 1);
    const first = all.findIndex(isTold);
    // "Since 2021 the cleaning is run by Okapi. I open up and do the alarm.": a letter does without the first.
    const deeds = first > 0 && all.slice(first).every(isTold) ? all.slice(first) : all;
    const told = deeds.map((line, index) => {
      const employer = place !== named && index === 0 ? employerOf(entry, language) || inBrackets : "";
      return voice.tells?.({ line: withoutStop(line), employer, isRunning }, sentences.length + index) ?? "";
    });
    if (told.includes("")) {
      notes.push(place === home ? text : words(withoutStop(text), inBrackets));
      tells.push({ text: withoutStop(text), line: text });
    } else {
      tells.push(...told.map((sentence) => ({ text: withoutStop(sentence), line: text })));
      sentences.push(...told);
      named = place;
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
    asParagraph([introduction({ doc, job }, own), ...told]),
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
  const own = ownWork(doc);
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
