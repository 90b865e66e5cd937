// A cover letter: what the person applies for and who they are, two or three of their lines that answer the posting, a close.

import type { EntryItem, ResumeDoc } from "../../contract/resume";
import { isJob } from "../../evidence/career";
import { DEGREE } from "../../jobs/match/person";
import { type Posting, readPosting, type ScoredJob } from "../../jobs/match/posting";
import { languagesIn } from "../../reading/words/languages";
import { ENGLISH_NAMES, type LanguageCode } from "../../text/language";
import { dateIn } from "../../text/local-dates";
import { lettersOf, sentencesIn } from "../../text/words";
import { atEmployer } from "../../writing/employers";
import { standsAlone, termsIn } from "../../writing/lines";
import { reachedAt, textsOfSection } from "../../writing/resume/texts";
import { asParagraph, asSentence, withoutStop, withStop } from "../../writing/sentences";
import { isHeld, spokenTitle } from "../../writing/summary/opening";
import { demandsOf } from "../demands";
import { entriesIn, headOf, languageOfDoc, sectionFor } from "../document";
import { nameIn, titleIn } from "../job-names";
import { isKindredTo } from "../kindred";
import { type Proof, termsMasteredIn } from "../proofs";
import { listedAndAsked, sayableNames } from "../sayable";
import { linesToTell } from "./choice";
import { ENGLISH } from "./english";
import { GERMAN } from "./german";
import { THAI } from "./thai";
import type { LetterVoice } from "./voice";

export interface Application {
  /** The tailored copy as it stands: the letter says nothing that it does not. */
  doc: ResumeDoc;
  job: ScoredJob;
  today: Date;
  /** Sentences on their work in place of the lines that the rules choose. */
  told?: readonly string[] | undefined;
}

/** Only the body is the applicant's word on themselves. */
interface Letter {
  opening: string[];
  body: string[];
  closing: string[];
}

const VOICES: Record<LanguageCode, LetterVoice> = { en: ENGLISH, de: GERMAN, th: THAI };
const MOST_NAMED = 5;
const MOST_DEEDS = 4;

/** "Kingsgate Centre (via Falcon Guarding)": a sentence has room for one of them. */
const nameOf = ({ org }: EntryItem) => org.replace(/ ?\(.*$/, "");

const latestJob = (doc: ResumeDoc) => entriesIn(doc, ["experience"]).find((entry) => isJob(headOf(entry)));

/** The latest job. Its years say for themselves how much experience that is. */
function introduction(doc: ResumeDoc, voice: LetterVoice): string {
  const [job, language] = [latestJob(doc), languageOfDoc(doc)];
  const title = spokenTitle(job?.title ?? "", language);
  if (!job || !title) return "";
  const { period } = headOf(job);
  return voice.introduces({
    title,
    employer: atEmployer(nameOf(job), language) || (job.org && `(${nameOf(job)})`),
    from: period?.start.y ?? 0,
    until: period && !period.end.present ? (period.end.y ?? 0) : 0,
  });
}

/** Somebody may tell a whole job in one paragraph. */
function deedsIn({ text, entry }: Proof): { line: string; entry: EntryItem }[] {
  const sentences = sentencesIn(text);
  const parted = sentences.every((sentence) => standsAlone({ text: sentence })) ? sentences : [text];
  return parted.map((line) => ({ line: withoutStop(line), entry }));
}

/** In whole sentences where every line is sure to make one, else as they stand: a list is always right. */
function told(proofs: readonly Proof[], introduced: string, doc: ResumeDoc, voice: LetterVoice): string {
  const deeds = proofs.flatMap(deedsIn).slice(0, MOST_DEEDS);
  const latest = introduced ? latestJob(doc) : undefined;
  const places = [latest ? nameOf(latest) : "", ...deeds.map(({ entry }) => nameOf(entry))];
  const sentences = deeds.map(({ line, entry }, at) => {
    const employer = atEmployer(nameOf(entry), languageOfDoc(doc));
    const isCurrent = headOf(entry).period?.end.present === true;
    const isSamePlace = places[at] === nameOf(entry);
    const neighbours = entry.lines.flatMap(sentencesIn).map(withoutStop);
    return employer && voice.tells({ line, employer, isCurrent, isSamePlace, neighbours }, at);
  });
  if (sentences.every(Boolean)) return asParagraph([introduced, ...sentences]);
  const isKnown = new Set(places.filter(Boolean)).size === 1;
  const lines = deeds.map(({ line, entry }) => {
    const place = nameOf(entry);
    return `• ${voice.inList(line)}${isKnown || !place || place === places[0] ? "" : ` (${place})`}`;
  });
  return [[asSentence(introduced), voice.examples].filter(Boolean).join(" "), ...lines].join("\n");
}

/** The qualification and the languages that the posting asks for. */
function studiesAndLanguages({ doc, today }: Application, posting: Posting): string[] {
  const studies = entriesIn(doc, ["education"])
    .map(headOf)
    .filter((entry) => posting.education !== "none" && isHeld(entry, today));
  const study =
    studies.find(({ title }) => isKindredTo(posting, title)) ??
    studies.find(({ title }) => posting.education === "degree" && DEGREE.test(title));
  const section = sectionFor(doc, "languages");
  const wanted = [posting.writtenIn, ...posting.alsoAsks].filter((name) => name !== ENGLISH_NAMES[languageOfDoc(doc)]);
  const spoken = (section ? textsOfSection(section) : []).filter(
    (text) => text.endsWith(")") && languagesIn(text).some((name) => wanted.includes(name)),
  );
  // A comma would part the subject from its degree.
  return [...(study ? [study.title.split(",")[0] ?? ""] : []), ...spoken];
}

/** In names of ours, those first that the told lines show. What the latest title says is no news. */
function answeredBy(proofs: readonly Proof[], application: Application, posting: Posting): string[] {
  const { doc, job } = application;
  const demands = demandsOf(job);
  const shown = proofs.flatMap(({ terms }) => terms);
  const asked = new Set([...shown, ...posting.skills, ...listedAndAsked(doc, demands)]);
  const skills = sayableNames(termsMasteredIn(doc, [...asked]), doc, demands);
  const names = [...new Set([...skills, ...studiesAndLanguages(application, posting)])];
  const said = [latestJob(doc)?.title ?? "", ...names];
  const isSaid = (name: string) =>
    said.some((other) => other !== name && lettersOf(other).includes(lettersOf(name).replace(/^การ/, "")));
  return names.filter((name) => !isSaid(name)).slice(0, MOST_NAMED);
}

export function writeLetter(application: Application): Letter {
  const { doc, job, today } = application;
  const language = languageOfDoc(doc);
  const [voice, posting] = [VOICES[language], readPosting(job)];
  const [title, company] = [titleIn(job.title), nameIn(job.company)];
  const date = dateIn(language, today, { day: "numeric", month: "long", year: "numeric" });
  const proofs = linesToTell(doc, posting);
  const introduced = introduction(doc, voice);
  const body = application.told ? asParagraph([introduced, ...application.told]) : told(proofs, introduced, doc, voice);
  const names = answeredBy(proofs, application, posting);
  // One alone, of all that the posting asks for, would speak against the applicant. It goes behind the deeds.
  const [single] = names.length === 1 ? names : [];
  const isTold = (name: string) => proofs.some(({ text }) => termsIn(text, [name]).length);
  const applies = voice.applies(title, company);
  return {
    opening: [
      ...voice.head({ title, company, contact: posting.contact, date }).filter(Boolean),
      // German goes on from the greeting with a small letter.
      [language === "th" ? applies : withStop(applies), names.length > 1 ? asSentence(voice.answers(names)) : ""]
        .join(" ")
        .trim(),
    ],
    body: [body, single && !isTold(single) ? asSentence(voice.alsoBrings(single)) : ""].filter(Boolean),
    closing: [voice.closes, [voice.farewell, doc.identity.name, reachedAt(doc)].filter(Boolean).join("\n")],
  };
}

export const textOfLetter = ({ opening, body, closing }: Letter) => [...opening, ...body, ...closing].join("\n\n");
