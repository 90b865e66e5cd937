import type { LanguageCode } from "../text/language";
import type { WaitingAnswer } from "./answer-line";
import type { JobIntelRecord, JobPicksRound } from "./jobs";
import type { LinkedInUpdatePack } from "./linkedin";
import type { CvRecord, ResumeDoc } from "./resume";
import type { WordedSentence } from "./tailoring";

export type ResumeKind = "ats_resume" | "recruiter_resume" | "tailored_resume";

/** What each kind of document holds. */
export interface Contents extends Record<ResumeKind, ResumeContent> {
  case_study: CaseStudy;
  /** Put together on the device. */
  job_matches: { title: string; rounds: JobPicksRound[] };
  /** `alsoAsked`: what the posting asks for besides, which no card answers. */
  interview_stories: { stories: InterviewStory[]; alsoAsked?: string };
  linkedin_pack: LinkedInUpdatePack;
  /** `omitted` names what the person has not filled in. */
  work_model: { text: string; omitted: string[] };
}

export type DeliverableKind = keyof Contents;

export interface ResumeContent {
  doc: ResumeDoc;
  /** Follows from `doc`; texts and the plain PDF are made from it. */
  cv: CvRecord;
  claims: Claim[];
  /** The saved answers that the document uses. */
  answers: { key: string; question: string; answer: string }[];
  /** Those that it leaves out until they are put as a line. */
  waiting?: WaitingAnswer[];
  /** Of a tailored copy: what its letter says in the person's own answers. */
  saidInLetter?: string[];
  /** The uploaded original whose design and pages it can be compared with. */
  sourceId?: string;
  /** Written into the PDF, by which the résumé is known again. */
  resumeUid?: string;
  jobTitle?: string;
  jobCompany?: string;
  jobId?: string;
  /** Of a built résumé: it was taken onto the shelf; it began as an empty page. */
  adopted?: boolean;
  blank?: boolean;
}

/** A line of a résumé, and where it comes from. */
export interface Claim {
  text: string;
  source: string;
  cardId?: string;
}

export const CASE_PURPOSES = ["portfolio", "interview", "linkedin", "technical"] as const;

export type CasePurpose = (typeof CASE_PURPOSES)[number];

export interface CaseStudy {
  title: string;
  /** Only documents from earlier versions say it apart from the result. */
  oneSentenceResult?: string;
  publicUseApproved: boolean;
  context: string;
  roleAndOwnership: string;
  constraints: string;
  approach: string;
  technicalDetail: string;
  result: string;
  tradeoffsAndLessons: string;
  evidenceNote: string;
  openQuestions: string[];
  versions: {
    resumeBullet: string;
    linkedinProject: string;
    portfolioCaseStudy: string;
    interviewAnswer: string;
    recruiterMessage: string;
    technicalDeepDive: string;
  };
}

export interface InterviewStory {
  likelyQuestion: string;
  situation: string;
  task: string;
  action: string;
  result: string;
  /** What the person jotted down, in quotation marks: in place of the four steps, or where these do not tell all of it. */
  note?: string;
  followUps: string[];
  missingDetail: string;
  cardId: string;
}

/** By the keys of `CE_QUALITY_LABELS`. */
export type Quality = Record<string, { status: "pass" | "warn" | "fail"; note: string }>;

/** A text that the guard kept out. */
export interface Blocked {
  where: string;
  text: string;
  reason: string;
}

/** One rewritten line; `new` stands in the document word for word. Its place in the log is its identity. */
export interface Change {
  original: string;
  new: string;
  reason: string;
  source: string;
  cardId?: string;
  approvalRequired?: boolean;
  /** A language model worded it: this stands there without it. */
  plain?: string;
  /** All that it was made from, where that is more than `plain`. */
  restsOn?: string[];
}

interface Head<Kind extends DeliverableKind> {
  id: string;
  kind: Kind;
  title: string;
  language: LanguageCode;
  created_at: string;
  /** Rises with every change of the text; a saved score belongs to one. */
  revision: number;
  quality: Quality;
}

interface Whole<Kind extends DeliverableKind> extends Head<Kind> {
  content: Contents[Kind];
  /** The confirmed cards that it rests on. */
  evidence_ids: string[];
  blocked: Blocked[];
  change_log: Change[];
  /** A résumé as a plain page. */
  html?: string;
  coverLetter?: { text: string; portrait?: string; worded?: WordedSentence[] };
  /** Nothing has changed since this one was written, so it came back instead of a new one. */
  reused?: true;
}

/** A document written from confirmed facts; `kind` tells what its content is. */
export type Deliverable<Kind extends DeliverableKind = DeliverableKind> = { [Each in Kind]: Whole<Each> }[Kind];

export type ResumeDeliverable = Deliverable<ResumeKind>;

/** A document as the workspace lists it. */
export interface DeliverableSummary extends Head<DeliverableKind> {
  changes: number;
  changesNeedingYou: number;
  /** Texts of it and of its letter that a language model worded, where there are any. */
  worded?: number;
  /** Set when a newer one of its kind and language was written. */
  superseded_at?: string;
  /** Of a superseded résumé: its person had changed its text by hand. */
  hasOwnText?: true;
  /** The latest score in our own check, the revision that it belongs to, and the score before. */
  atsScore?: number;
  atsRevision?: number;
  prevScore?: number;
  /** Of a tailored résumé. */
  basedOn?: { id: string };
  jobId?: string;
  jobTitle?: string;
  jobCompany?: string;
  jobIntel?: JobIntelRecord;
  logoUrl?: string;
  hasCoverLetter?: boolean;
}

/** Which facts of the person's material stand in the documents. */
export interface DocsTrace {
  groups: {
    id: string;
    label: string;
    found: number;
    total: number;
    passedOnly?: boolean;
    items: { label: string; found: boolean }[];
  }[];
  scores: { kind: DeliverableKind; before?: number; now?: number }[];
}

/** A document is deleted this long after it was made, and an uploaded résumé after its upload. */
export const CE_KEEP_DAYS = 365;
