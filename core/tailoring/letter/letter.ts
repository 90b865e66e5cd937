// A cover letter: what the person applies for and who they are, two or three of their lines that answer the posting, a close.

import type { ResumeDoc } from "../../contract/resume";
import { isJob } from "../../evidence/career";
import { DEGREE } from "../../jobs/match/person";
import { type Posting, readPosting, type ScoredJob } from "../../jobs/match/posting";
import { languagesIn } from "../../reading/words/languages";
import { emailIn, phoneIn } from "../../text/contact";
import { ENGLISH_NAMES, type LanguageCode } from "../../text/language";
import { dateIn } from "../../text/local-dates";
import { lettersOf } from "../../text/words";
import { isOneSentence } from "../../wording/rule";
import { atEmployer } from "../../writing/employers";
import { termsIn } from "../../writing/lines";
import { textsOfSection } from "../../writing/resume/texts";
import { asParagraph, asSentence, withoutStop } from "../../writing/sentences";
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
}

/** Only the body is the applicant's word on themselves. */
interface Letter {
  opening: string[];
  body: string[];
  closing: string[];
}

const VOICES: Record<LanguageCode, LetterVoice> = { en: ENGLISH, de: GERMAN, th: THAI };
const MOST_NAMED = 5;

const latestJob = (doc: ResumeDoc) => entriesIn(doc, ["experience"]).find((entry) => isJob(headOf(entry)));

/** The latest job. Its years say for themselves how much experience that is. */
function introduction(doc: ResumeDoc, voice: LetterVoice): string {
  const [job, language] = [latestJob(doc), languageOfDoc(doc)];
  const title = spokenTitle(job?.title ?? "", language);
  if (!job || !title) return "";
  const { period } = headOf(job);
  return voice.introduces({
    title,
    employer: atEmployer(job.org, language) || (job.org && `(${job.org})`),
    from: period?.start.y ?? 0,
    until: period && !period.end.present ? (period.end.y ?? 0) : 0,
  });
}

/** In whole sentences where every line is sure to make one, else as they stand: a list is always right. */
function told(proofs: readonly Proof[], introduced: string, doc: ResumeDoc, voice: LetterVoice): string {
  const places = [introduced && (latestJob(doc)?.org ?? ""), ...proofs.map(({ entry }) => entry.org)];
  const sentences = proofs.map(({ text, entry }, at) => {
    const employer = atEmployer(entry.org, languageOfDoc(doc));
    const isCurrent = headOf(entry).period?.end.present === true;
    const isSamePlace = places[at] === entry.org;
    const deed = { line: withoutStop(text), employer, isCurrent, isSamePlace, neighbours: entry.lines };
    return employer && isOneSentence(text) ? voice.tells(deed, at) : "";
  });
  if (sentences.every(Boolean)) return asParagraph([introduced, ...sentences]);
  const isKnown = new Set(places.filter(Boolean)).size === 1;
  const lines = proofs.map(({ text, entry: { org } }) => {
    if (!isOneSentence(text)) return `• ${text}`;
    return `• ${voice.inList(withoutStop(text))}${isKnown || !org || org === places[0] ? "" : ` (${org})`}`;
  });
  return [[asSentence(introduced), voice.examples].filter(Boolean).join(" "), ...lines].join("\n");
}

/** The qualification and the languages that the posting asks for. */
function studiesAndLanguages({ doc, today }: Application, posting: Posting): string[] {
  const isAsked = (title: string) =>
    posting.education === "training"
      ? isKindredTo(posting, title)
      : posting.education === "degree" && DEGREE.test(title);
  const study = entriesIn(doc, ["education"])
    .map(headOf)
    .find((entry) => isHeld(entry, today) && isAsked(entry.title));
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
  const title = lettersOf(latestJob(doc)?.title ?? "");
  const skills = sayableNames(termsMasteredIn(doc, [...asked]), doc, demands);
  const names = [...skills, ...studiesAndLanguages(application, posting)];
  return [...new Set(names.filter((name) => !title.includes(lettersOf(name).replace(/^การ/, ""))))].slice(
    0,
    MOST_NAMED,
  );
}

function signatureOf({ identity, sections }: ResumeDoc): string[] {
  const contact = sections.filter(({ role }) => role === "contact").flatMap(textsOfSection);
  const found = [emailIn, phoneIn].flatMap((find) => contact.map(find).find(Boolean) ?? []);
  return [identity.name, found.join(" · ")];
}

export function writeLetter(application: Application): Letter {
  const { doc, job, today } = application;
  const language = languageOfDoc(doc);
  const [voice, posting] = [VOICES[language], readPosting(job)];
  const [title, company] = [titleIn(job.title), nameIn(job.company)];
  const date = dateIn(language, today, { day: "numeric", month: "long", year: "numeric" });
  const proofs = linesToTell(doc, posting);
  const names = answeredBy(proofs, application, posting);
  const [single = ""] = names.length === 1 ? names : [];
  // A single name among all that the posting asks for would speak against the applicant.
  const isUntold = single && !proofs.some(({ terms, text }) => terms.length && termsIn(text, [single]).length);
  const applies = voice.applies(title, company);
  return {
    opening: [
      ...voice.head({ title, company, date }).filter(Boolean),
      // German goes on from the greeting with a small letter.
      [
        language === "th" ? applies : `${withoutStop(applies)}.`,
        names.length > 1 ? asSentence(voice.answers(names)) : "",
      ]
        .join(" ")
        .trim(),
    ],
    body: [
      told(proofs, introduction(doc, voice), doc, voice),
      isUntold ? asSentence(voice.alsoBrings(single)) : "",
    ].filter(Boolean),
    closing: [voice.closes, [voice.farewell, ...signatureOf(doc)].filter(Boolean).join("\n")],
  };
}

export const textOfLetter = ({ opening, body, closing }: Letter) => [...opening, ...body, ...closing].join("\n\n");
