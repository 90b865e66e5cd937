import type { Deliverable } from "../../contract/deliverable";
import type { InterviewBrief, InterviewClaim, PracticeStory, StoryReference } from "../../contract/interview";
import type { OpportunityCase } from "../../contract/opportunity";
import type { ResumeDoc } from "../../contract/resume";
import type { EvidenceCard } from "../../contract/workspace";
import { entriesIn } from "../../tailoring/document";
import { WORK } from "../../tailoring/proofs";
import { optionOf } from "../proof/proof-pack";

export function claimOf(card: EvidenceCard): InterviewClaim {
  const { id, claim, role, result } = optionOf(card);
  return { id, claim, ...(role && { role }), ...(result && { result }) };
}

/** What an accepted résumé says of somebody's work: they have confirmed it with the package. */
export const claimsOfResume = (doc: ResumeDoc): InterviewClaim[] =>
  entriesIn(doc, WORK)
    .flatMap(({ title, lines }) => lines.map((claim) => ({ claim, ...(title && { role: title }) })))
    .map((said, at) => ({ id: `resume:${at + 1}`, ...said }));

/** The practice texts of a person's documents about some cards. */
export function storiesAbout(cards: readonly EvidenceCard[], documents: readonly Deliverable[]): PracticeStory[] {
  return documents.flatMap((document) => {
    if (document.kind !== "interview_stories") return [];
    const { id: deliverableId, language, content } = document;
    return content.stories
      .filter((story) => cards.some(({ id }) => id === story.cardId))
      .map(({ cardId, likelyQuestion, situation, note, action, result, followUps }) => ({
        deliverableId,
        cardId,
        likelyQuestion,
        language,
        // Not its task: that may retell a card that the person has not chosen.
        situation: note || situation,
        action,
        result,
        followUps,
      }));
  });
}

export const isSameStory = (one: StoryReference, other: StoryReference) =>
  one.deliverableId === other.deliverableId && one.cardId === other.cardId;

type Chosen = Omit<InterviewBrief, "schema" | "posting">;

/** Beside the chosen claims, nothing of the résumé, the letter, the e-mails or the person's private notes is in it. */
export function interviewBrief(
  { role_title, company_name, job_snapshot }: OpportunityCase,
  { stage, claims, practiceStories, package: approved }: Chosen,
): InterviewBrief {
  return {
    schema: "zelmora.interview-context.v1",
    stage,
    posting: { roleTitle: role_title, companyName: company_name, description: job_snapshot.description },
    claims,
    practiceStories,
    package: approved,
  };
}
