import type { LinePurpose, WaitingAnswer } from "./answer-line";
import type { EntryHead } from "./correction";
import type { CvRecord, ResumeDoc } from "./resume";

/** How many of a job's required skills a résumé shows. */
export interface SkillCoverage {
  matched: string[];
  /** Shown only under another name, or by something close. */
  partial: string[];
  missing: string[];
  /** 0: the posting names no skills. */
  total: number;
  /** Percent. */
  coverage?: number;
}

/** Where the résumé stands for one job, before or between runs. */
export interface TailoringStatus {
  /** The résumé that tailoring starts from; absent when there is none yet. */
  base?: { title: string; words: number };
  coverage: SkillCoverage;
  /** The same, counting what the person has confirmed beside the résumé. */
  coverageHeld: SkillCoverage;
  /** In 100. */
  chance?: number;
  chanceHeld?: number;
  atsScore: number | null;
  /** Shown in place of the score. */
  guidance?: { message: string };
  /** The job's terms that the person has answered for. */
  settled: string[];
  /** Present once the job has a tailored copy. */
  run?: { generatedCvId: string };
}

export interface ChangePlan {
  summary: string;
  priorities: ChangePriority[];
  /** A question's text is the key of its answer. */
  questions: string[];
  /** Of the questions whose answer the résumé needs; nothing for what only the letter says. */
  fields: Record<string, AnswerField>;
}

export interface AnswerField {
  /** How the answer could read; of a choice the letter's line for a yes, which can be changed. */
  example: string;
  /** In the reader's words, where somebody has what is asked for or has it not. The first is a yes, the last a no. */
  choices?: readonly string[];
  /** Lines of the résumé, where the letter says those that somebody chooses. */
  points?: readonly LetterPoint[];
  /** Missing where it only goes into the letter. */
  becomes?: LinePurpose;
  /** As the résumé would call the licence or the language that is asked for; "" for all else. */
  thing: string;
}

export interface LetterPoint {
  text: string;
  /** It stands in the letter unless somebody takes it out. */
  isProposed: boolean;
}

export interface ChangePriority {
  level: "high" | "medium" | "low";
  /** "we": a run can make the change; "you": only the person can confirm it. */
  owner: "we" | "you";
  /** Its identity: unique in the plan, and the same from call to call. */
  title: string;
  change: string;
  why: string;
  /** The part of the résumé concerned. */
  area: string;
}

/** A saved answer, or a choice among the priorities. */
export interface ImprovementItem {
  /** The question, or "[priority] " and the title. */
  suggestion_text: string;
  category: "tailor_question" | "tailor_priority";
  selected: boolean;
  answer: string;
  status: "answered" | "ignored" | "selected";
  source: "tailor_plan";
}

/** A sentence that a language model wrote, and the person's own lines that it rests on. */
export interface WordedSentence {
  text: string;
  facts: string[];
}

/** A text of the copy that a language model worded, and what stands there without it. */
export interface WordedText {
  /** In the deliverable's change log, by which "ce_change_edit" sets it back. */
  index: number;
  text: string;
  plain: string;
  /** The person's own words that it was made from. */
  facts: string[];
}

export interface DoubtfulHead {
  head: EntryHead;
  /** Of what stands below, to know an entry by that has no names. */
  firstLine: string;
}

export interface TailoringRun {
  job: { title: string; company: string };
  /** New with every run; the key of every later action on the copy. */
  generatedCvId: string;
  /** The copy as one page, which can be edited by hand. `html`, `cv` and `doc` always hold the same text. */
  html: string;
  cv: CvRecord;
  /** The copy in its design, hand edits included. */
  doc: ResumeDoc;
  tailoredDeliverableId: string;
  /** Of the tailored deliverable: "save_generated_html" names it, so that it overwrites no edit made elsewhere. */
  revision: number;
  report: TailorReport;
  /** Answers that the copy leaves out until each is one line. */
  waiting: WaitingAnswer[];
  /** Jobs and courses of study that we may have read wrongly, as they stand in `doc`. */
  doubtful: DoubtfulHead[];
  /** Their owner has said that we read all jobs and courses of study right. */
  isCareerConfirmed?: boolean;
  worded?: WordedText[];
  /** `ok`: every employer, title and date is the original's, as we read it. */
  validation: { ok: boolean; issues: string[] };
  originalText: string;
  /** The posting asks for a photo. */
  wantsPhoto?: boolean;
  /** False: nothing here could translate the copy, so no German version is offered. */
  canBeGerman?: boolean;
  /** Paragraphs are separated by blank lines. */
  coverLetter?: string;
  /** The person has changed the letter, so it is replaced only with their yes. */
  hasOwnLetter?: true;
  /** Those of its sentences that a language model wrote. */
  letterWorded?: WordedSentence[];
  /** A JPEG data address. */
  portrait?: string;
}

export type LatestRun = { found: false } | ({ found: true } & TailoringRun);

export interface TailorReport {
  coverageBefore: SkillCoverage;
  coverageAfter: SkillCoverage;
  chanceBefore?: number;
  chanceAfter?: number;
  improvementsMade: string[];
  /** When false, the suggestions are shown. */
  targetMet: boolean;
  suggestions: string[];
  settled: string[];
  /** False: the copy scores lower than the original on that measure. */
  aheadOfOriginal: { ats: boolean; match: boolean };
  /** The copy starts from a version of the résumé that the person has edited here. */
  startsFromEdited?: boolean;
}

/** What the refusal of "improve" carries when nothing can be improved truthfully. */
export interface NoSafeImprovement {
  code: "no_safe_improvement";
  /** The claims that a rewrite tried to make and could not support. */
  issues: string[];
  report: { suggestions: string[]; settled: string[]; issues: string[] };
}
