// The brief for an interview, and whether it still stands on what the person has approved.
import { claimOf } from "../../../core/opportunity/interview/brief";
import type { Owner } from "../../ats/resume-in-work";
import type { Database } from "../../store/engine/database";
import { findContext, type WholeContext } from "../../store/interview-contexts";
import { findCase } from "../../store/opportunities";
import { newestPackage } from "../../store/opportunity-packages";
import { publicCards } from "../public-evidence";

/** The package that counts, once the person has accepted it. */
export async function approvedPackage(database: Database, caseId: string) {
  const newest = await newestPackage(database, caseId);
  return newest?.status === "APPROVED" ? { id: newest.id, payloadHash: newest.payload_hash } : undefined;
}

/** Its package is still the approved one, and its claims may still be used. */
export async function isCurrent(owner: Owner, { caseId, payload }: WholeContext): Promise<boolean> {
  const { database } = owner.services;
  const opportunity = await findCase(database, owner.ownerKey, caseId);
  const approved = await approvedPackage(database, caseId);
  const isApproved = approved?.id === payload.package.id && approved.payloadHash === payload.package.payloadHash;
  if (!opportunity || !isApproved) return false;
  const free = (await publicCards(owner, opportunity)).map((card) => JSON.stringify(claimOf(card)));
  return payload.claims.every((claim) => free.includes(JSON.stringify(claim)));
}

/** What somebody prepares with; nothing when it is not theirs or has had its time. */
export async function briefToPractise(owner: Owner, contextId: string) {
  const context = await findContext(owner.services.database, owner.ownerKey, contextId);
  return context && (await isCurrent(owner, context)) ? context.payload : undefined;
}
