import type { OpportunityCase } from "../../core/contract/opportunity";
import { isClosed } from "../../core/opportunity/status";
import type { Owner } from "../ats/resume-in-work";
import { Refusal } from "../http/refusal";
import { findCase } from "../store/opportunities";

/** The owner's case, or a refusal. */
export async function caseNamed({ services: { database }, ownerKey }: Owner, id: string): Promise<OpportunityCase> {
  const found = await findCase(database, ownerKey, id);
  if (!found) throw new Refusal(404, "Opportunity not found.");
  return found;
}

/** The same, for whatever leads on to an employer: with the case that has ended. */
export async function openCaseNamed(owner: Owner, id: string): Promise<OpportunityCase> {
  const found = await caseNamed(owner, id);
  if (isClosed(found.status)) throw new Refusal(409, "This case is closed. Nothing more is prepared or sent from it.");
  return found;
}
