/*
 * Builds sample records for tests: documents, resume content, a story, a LinkedIn pack, a tailored
 * copy, a package and an evidence card. The functions take overrides that are spread over the
 * defaults, so a test names only what matters to it. The timestamps are fixed, which keeps results
 * the same on each run. The constants are shared objects, so a test should spread them into a new
 * one rather than change them.
 */
import type {
  Contents,
  Deliverable,
  DeliverableKind,
  InterviewStory,
  ResumeContent,
} from "../../../core/contract/deliverable";
import type { LinkedInUpdatePack } from "../../../core/contract/linkedin";
import type { ApplicationPackage, TailoredCopy } from "../../../core/contract/package";
import type { ResumeDoc } from "../../../core/contract/resume";
import type { EvidenceCard } from "../../../core/contract/workspace";
import { cvOfDoc } from "../../../core/resume/cv-of-document";

const WRITTEN_AT = "2026-03-02T10:00:00Z";

type Rest = Partial<Omit<Deliverable, "kind" | "content">>;

/**
 * Kind ties the content to its kind, so a mismatched pair does not compile.
 */
export function documentOf<Kind extends DeliverableKind>(kind: Kind, content: Contents[Kind], rest: Rest = {}) {
  // The id is the kind itself. Two documents of one kind therefore count as the same document
  // unless rest gives another id, while two kinds count as different ones; views that are keyed by
  // id depend on this.
  const head = { id: kind, title: "Mara Ellison", language: "en" as const, created_at: WRITTEN_AT, revision: 1 };
  // rest comes after the defaults and replaces them, but kind and content come last, so nothing in
  // rest can override them.
  return { ...head, quality: {}, evidence_ids: [], blocked: [], change_log: [], ...rest, kind, content };
}

export function resumeContent(name = "Mara Ellison"): ResumeContent {
  const role = {
    title: "Head baker",
    org: "Kornhaus",
    location: "Leeds",
    dates: "2019 – 2024",
    lines: ["Led a team of five bakers"],
  };
  // The cv below is derived from this doc, so both forms carry the same name, role and dates.
  const doc: ResumeDoc = {
    variant: "recruiter",
    language: "en",
    identity: { name, headline: "Baker" },
    sections: [{ id: "work", title: "Experience", role: "experience", column: "main", type: "entries", items: [role] }],
    template: null,
  };
  return { doc, cv: cvOfDoc(doc), claims: [], answers: [] };
}

/**
 * The result is left empty on purpose of the data: it lets a test see how a step without text is
 * handled.
 */
export const STORY: InterviewStory = {
  likelyQuestion: "How did you cut waste?",
  situation: "A fifth of the bread was thrown away.",
  task: "Plan the night shift.",
  action: "Baked to the day's forecast.",
  result: "",
  followUps: ["Who helped?", "What failed?"],
  missingDetail: "The result in figures.",
  cardId: "waste",
};

/**
 * Several lists and the About text are empty, while each part that is filled has a single entry.
 */
export const PACK: LinkedInUpdatePack = {
  createdAt: WRITTEN_AT,
  currentStrengths: [],
  criticalProblems: [],
  headlineOptions: ["Head baker in Leeds"],
  about: "",
  experienceUpdates: [{ role: "Head baker", employer: "Kornhaus", current: "", suggested: "Led five bakers." }],
  skills: { add: [], remove: [], reorder: ["Sourdough"] },
  projectsToAdd: [],
  featured: [],
  itemsRequiringConfirmation: [],
  manualSteps: ["Open your profile."],
  contradictions: [{ severity: "high", between: "Dates at Kornhaus", detail: "2019 against 2020." }],
  linkedinGaps: [],
};

/**
 * The overrides are shallow: a test that passes changes replaces the whole object, figures
 * included, and has to supply each of its fields.
 */
export function tailoredCopy(rest: Partial<TailoredCopy> = {}): TailoredCopy {
  const figures = { skillsBefore: 0, skillsAfter: 3, skillsTotal: 5, chanceBefore: 0, chanceAfter: 20 };
  const changes = { ...figures, from: "ATS resume", added: ["Sourdough"], madeChanges: [], missing: [] };
  return {
    id: "copy",
    jobId: "planner",
    company: "Nordlicht",
    jobTitle: "Planner",
    createdAt: WRITTEN_AT,
    designed: false,
    isEdited: false,
    cv: resumeContent().cv,
    changes,
    ...rest,
  };
}

export const EMPTY_PACKAGE: ApplicationPackage = {
  evidenceId: null,
  original: { pages: [] },
  documents: [],
  tailored: [],
  matchRounds: [],
  manifest: {},
  linkedin: {},
  analysis: { checks: [] },
};

/**
 * The id also goes into the claim, so cardOf("a") reads "Claim a" and cards can be told apart on
 * the screen.
 */
export function cardOf(id: string, rest: Partial<EvidenceCard> = {}): EvidenceCard {
  return {
    id,
    claim: `Claim ${id}`,
    context: "Too much waste",
    role: "Head baker",
    actions: ["Planned by forecast"],
    technology: [],
    constraints: "",
    scale: "",
    result: "Half the waste",
    metric: "",
    confidence: "confirmed",
    source: "Resume",
    source_excerpt: "",
    approved_for_public_use: false,
    approved_languages: ["en"],
    answers: [],
    active: true,
    ...rest,
  };
}
