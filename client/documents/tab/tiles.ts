/*
 * Defines the kinds of document on offer, with their picture and description, and the rule for
 * when one can be written. WrittenKind is taken from the fields of the ce_generate action, so the
 * tiles and the request cannot drift apart. The tiles are shown in the order of the array.
 */
import type { ActionFields } from "../../../core/contract/actions/all";
import { ENGLISH_NAMES, type LanguageCode } from "../../../core/text/language";

export type WrittenKind = ActionFields<"ce_generate">["kind"];

interface Tile {
  /**
   * The LinkedIn pack is added by hand because it has a tile but is not treated as a kind to
   * write.
   */
  kind: WrittenKind | "linkedin_pack";
  /** Of img/icons. */
  icon: string;
  description: string;
}

export const TILES: readonly Tile[] = [
  {
    kind: "ats_resume",
    icon: "ats",
    description:
      "Parser-robust layout: standard headings, clean dates and a clear skills section, with no keyword stuffing.",
  },
  {
    kind: "recruiter_resume",
    icon: "recruiter",
    description: "Easy for a person to read: short positioning, selected highlights, and visible scope and ownership.",
  },
  {
    kind: "interview_stories",
    icon: "cards",
    description: "Questions you are likely to be asked, answered from work you confirmed — up to six at a time.",
  },
  {
    kind: "case_study",
    icon: "casestudy",
    description:
      "One grounded case study, plus versions for your resume, LinkedIn, portfolio, interviews and recruiter messages.",
  },
  {
    kind: "work_model",
    icon: "workmodel",
    description:
      "A factual note on where you're based, time-zone overlap and work authorization. It uses only what you entered and is not legal advice.",
  },
  {
    kind: "linkedin_pack",
    icon: "linkedin",
    description:
      "Headline, About, Experience and Skills updates you can copy, plus a consistency check against your resume.",
  },
];

/** What there is to write from. */
export interface Material {
  hasResume: boolean;
  language: LanguageCode;
  /** Confirmed cards that are approved for the language. */
  usableCards: number;
}

/** What the person has to do before a kind can be written; "" when it can. */
export function reasonAgainst(kind: Tile["kind"], { hasResume, language, usableCards }: Material): string {
  // A missing resume is named before missing cards, so the person sees one step at a time. With
  // hasResume false and usableCards 0, "ats_resume" asks for the import; once that is done it asks
  // for a card.
  const isResume = kind === "ats_resume" || kind === "recruiter_resume";
  if (isResume && !hasResume) return "Import your resume first";
  const needsCards = isResume || kind === "interview_stories";
  // Interview stories need cards but no resume. The other kinds, such as "work_model", get ""
  // whatever the material is.
  return needsCards && !usableCards ? `Confirm a card approved for ${ENGLISH_NAMES[language]} first` : "";
}
