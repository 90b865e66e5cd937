// A cover letter: what the person applies for, who they are, a few points of their résumé word by word, a close.

import type { EntryItem, ResumeDoc } from "../../contract/resume";
import type { ImprovementItem } from "../../contract/tailoring";
import { isJob } from "../../evidence/career";
import { readPosting, type ScoredJob } from "../../jobs/match/posting";
import { countryOf } from "../../jobs/places";
import type { LanguageCode } from "../../text/language";
import { sharedStems, stemsOf } from "../../text/words";
import { atEmployer } from "../../writing/employers";
import { reachedAt } from "../../writing/resume/texts";
import { asParagraph, asSentence, withStop } from "../../writing/sentences";
import { spokenTitle } from "../../writing/titles";
import { entriesIn, headOf, languageOfDoc } from "../document";
import { nameIn, titleIn } from "../job-names";
import { pointsToMake } from "./choice";
import { ENGLISH } from "./english";
import { GERMAN } from "./german";
import { THAI } from "./thai";
import type { Addressee, LetterVoice } from "./voice";
import { wishesTold } from "./wishes";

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

/** Only the body is the applicant's word on themselves. */
interface Letter {
  opening: string[];
  body: string[];
  closing: string[];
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
    employer: atEmployer(nameOf(job), language) || (job.org && `(${nameOf(job)})`),
    from: period?.start.y ?? 0,
    until: period && !period.end.present ? (period.end.y ?? 0) : 0,
  });
}

function addresseeOf(job: ScoredJob): Addressee {
  const [title, { contact }] = [titleIn(job.title), readPosting(job)];
  // "Centre Support Learnership" is what the post is called, and nobody's name.
  const isPerson = !sharedStems(stemsOf(contact), stemsOf(job.title));
  const country = countryOf(job.country) || countryOf(job.location);
  return { title, company: nameIn(job.company), contact: isPerson ? contact : "", country };
}

export function writeLetter({ doc, job, today, told, improvements = [] }: Application): Letter {
  const language = languageOfDoc(doc);
  const [voice, to] = [VOICES[language], addresseeOf(job)];
  const latest = entriesIn(doc, ["experience"]).find((entry) => isJob(headOf(entry)));
  const introduced = introduction(latest, voice, language);
  const points = pointsToMake(doc, readPosting(job), introduced && latest ? nameOf(latest) : "", nameOf);
  const listed = [
    [asSentence(introduced), points.length ? voice.brings : ""].filter(Boolean).join(" "),
    ...points.map((point) => `• ${point}`),
  ].join("\n");
  const applies = voice.applies(to);
  return {
    opening: [
      ...voice.head(to, today).filter(Boolean),
      // German goes on from the greeting with a small letter.
      language === "th" ? applies : withStop(applies),
    ],
    body: [told ? asParagraph([introduced, ...told]) : listed].filter(Boolean),
    closing: [
      ...[wishesTold(improvements, language).join("\n")].filter(Boolean),
      voice.closes,
      [voice.farewell(to.country), doc.identity.name, reachedAt(doc)].filter(Boolean).join("\n"),
    ],
  };
}

export const textOfLetter = ({ opening, body, closing }: Letter) => [...opening, ...body, ...closing].join("\n\n");
