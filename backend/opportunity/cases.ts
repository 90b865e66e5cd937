import type { OpportunityCase } from "../../core/contract/opportunity";
import type { Owner } from "../ats/resume-in-work";
import { Refusal } from "../http/refusal";
import { findCase } from "../store/opportunities";

/** The owner's case, or a refusal. */
export async function caseNamed({ services: { database }, ownerKey }: Owner, id: string): Promise<OpportunityCase> {
  const found = await findCase(database, ownerKey, id);
  if (!found) throw new Refusal(404, "Opportunity not found.");
  return found;
}
