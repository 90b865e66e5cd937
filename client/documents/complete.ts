// What files are written from, complete: a document may have been kept long ago, or come from another service.
import type { CaseStudy, Deliverable, InterviewStory } from "../../core/contract/deliverable";
import type { JobPicksRound } from "../../core/contract/jobs";
import type { LinkedInUpdatePack } from "../../core/contract/linkedin";
import type { ApplicationPackage, PackageAnalysis } from "../../core/contract/package";
import { whole } from "../../core/contract/whole";

/**
 * Asks for two fields of the document and no more, which the type argument says as well. The
 * content differs by kind and is not described here.
 */
export const completeHead = (deliverable: Deliverable) =>
  whole<Pick<Deliverable, "quality" | "blocked">>(deliverable, {
    quality: {},
    blocked: [{ reason: "", text: "" }],
  });

/**
 * The pattern is nested like the study: texts at the top, a list of questions, and the six
 * versions as an object of their own.
 */
export const completeCase = (study: CaseStudy) =>
  whole(study, {
    title: "",
    oneSentenceResult: "",
    context: "",
    roleAndOwnership: "",
    constraints: "",
    approach: "",
    technicalDetail: "",
    result: "",
    tradeoffsAndLessons: "",
    evidenceNote: "",
    openQuestions: [""],
    versions: {
      resumeBullet: "",
      linkedinProject: "",
      portfolioCaseStudy: "",
      interviewAnswer: "",
      recruiterMessage: "",
      technicalDeepDive: "",
    },
  });

/**
 * Takes the whole list at once; the one entry in the pattern gives the shape of a story and is not
 * a story to be written.
 */
export const completeStories = (stories: readonly InterviewStory[]) =>
  whole(stories, [
    {
      likelyQuestion: "",
      situation: "",
      task: "",
      action: "",
      result: "",
      note: "",
      followUps: [""],
      missingDetail: "",
    },
  ]);

export const completePack = (pack: LinkedInUpdatePack) =>
  whole(pack, {
    headlineOptions: [""],
    about: "",
    experienceUpdates: [{ role: "", employer: "", suggested: "" }],
    skills: { add: [""], remove: [""], reorder: [""] },
    projectsToAdd: [{ title: "", description: "" }],
    itemsRequiringConfirmation: [""],
    manualSteps: [""],
    contradictions: [{ between: "", detail: "" }],
    linkedinGaps: [""],
  });

/**
 * Follows the nesting down from the rounds to their picks, and in each pick to the job and the
 * three lists of its match.
 */
export const completeRounds = (rounds: readonly JobPicksRound[]) =>
  whole(rounds, [
    {
      round: 1,
      title: "",
      place: "",
      createdAt: "",
      scored: 0,
      picks: [
        {
          job: { title: "", company: "", location: "" },
          match: { whyMatches: [""], matchedSkills: [""], missingSkills: [""] },
        },
      ],
    },
  ]);

/**
 * Works in two steps, because a diagnosis or a brief may be absent. The first covers the checks;
 * the two others are described on their own, and just when they are there.
 */
export function completeAnalysis(analysis: PackageAnalysis): PackageAnalysis {
  // Kept as a constant of its own and put into the pattern for the checks below, where each check
  // has its list of changes.
  const changes = [{ new: "", original: "", reason: "" }];
  const { diagnosis, brief, checks } = whole(analysis, { checks: [{ title: "", quality: {}, changes }] });
  return {
    checks,
    diagnosis:
      diagnosis &&
      whole(diagnosis, {
        diagnosis: { strongestAssets: [""], biggestRisks: [""], nextActions: [""] },
        priorityIssues: [{ title: "", detail: "", fix: "" }],
        contradictions: [{ between: "", detail: "" }],
        missingEvidence: [""],
      }),
    brief: brief && whole(brief, { primaryValueProposition: "", mostCredibleStrengths: [""], potentialConcerns: [""] }),
  };
}

/**
 * Describes the tailored resumes in detail and the other parts by their outer form alone: the
 * lists "documents" and "matchRounds" have no sample entry, and "manifest", "linkedin" and
 * "analysis" name no fields. The inside of a PackageAnalysis is described by completeAnalysis.
 */
export const completePackage = (described: ApplicationPackage) =>
  whole(described, {
    original: { pages: [""] },
    documents: [],
    tailored: [
      {
        company: "",
        jobTitle: "",
        createdAt: "",
        cv: {},
        changes: { from: "", added: [""], madeChanges: [""], missing: [""] },
      },
    ],
    matchRounds: [],
    manifest: {},
    linkedin: {},
    analysis: {},
  });
