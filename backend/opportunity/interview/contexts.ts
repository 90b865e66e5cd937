// The brief for an interview, and whether it still stands on what the person has approved.
import type { InterviewClaim } from "../../../core/contract/interview";
import type { OpportunityCase } from "../../../core/contract/opportunity";
import { claimOf, claimsOfResume } from "../../../core/opportunity/interview/brief";
import type { Owner } from "../../ats/resume-in-work";
import type { Database } from "../../store/engine/database";
import { findContext, type WholeContext } from "../../store/interview-contexts";
import { findCase } from "../../store/opportunities";
import { newestPackage } from "../../store/opportunity-packages";
import { trueCards } from "../public-evidence";

/** The package that counts, once the person has accepted it. */
export async function approvedPackage(database: Database, caseId: string) {
  const newest = await newestPackage(database, caseId);
  if (newest?.status !== "APPROVED") return undefined;
  const { id, payload_hash: payloadHash, payload } = newest;
  return { named: { id, payloadHash }, doc: payload.resume.content.doc };
}

type Approved = NonNullable<Awaited<ReturnType<typeof approvedPackage>>>;

/** Statements that may be shared. A case that holds none goes by the résumé that the person accepted. */
export async function claimsFor(
  owner: Owner,
  opportunity: OpportunityCase,
  approved: Approved | undefined,
): Promise<InterviewClaim[]> {
  const { cards } = await trueCards(owner, opportunity);
  if (!cards.length && approved) return claimsOfResume(approved.doc);
  return cards.filter((card) => card.approved_for_public_use).map(claimOf);
}

/** Its package is still the approved one, and its claims may still be used. */
export async function isCurrent(owner: Owner, { caseId, payload }: WholeContext): Promise<boolean> {
  const { database } = owner.services;
  const opportunity = await findCase(database, owner.ownerKey, caseId);
  const approved = await approvedPackage(database, caseId);
  const isApproved =
    approved?.named.id === payload.package.id && approved.named.payloadHash === payload.package.payloadHash;
  if (!opportunity || !isApproved) return false;
  const free = (await claimsFor(owner, opportunity, approved)).map((claim) => JSON.stringify(claim));
  return payload.claims.every((claim) => free.includes(JSON.stringify(claim)));
}

/** What somebody prepares with; nothing when it is not theirs or has had its time. */
export async function briefToPractise(owner: Owner, contextId: string) {
  const context = await findContext(owner.services.database, owner.ownerKey, contextId);
  return context && (await isCurrent(owner, context)) ? context.payload : undefined;
}
