import type { OpportunityCase, OpportunityCaseDetail } from "../../core/contract/opportunity";
import { action } from "../actions/action";
import type { Owner } from "../ats/resume-in-work";
import { Refusal } from "../http/refusal";
import { eventsOfCase, findCase, listCases, openCase } from "../store/opportunities";
import { entryFrom } from "./entry";

/** The owner's case, or a refusal. */
export async function caseNamed({ services: { database }, ownerKey }: Owner, id: string): Promise<OpportunityCase> {
  const found = await findCase(database, ownerKey, id);
  if (!found) throw new Refusal(404, "Opportunity not found.");
  return found;
}

async function detailOf(owner: Owner, id: string): Promise<OpportunityCaseDetail> {
  const opportunity = await caseNamed(owner, id);
  const { database } = owner.services;
  return {
    opportunity,
    events: await eventsOfCase(database, id),
    observations: [],
    reviews: [],
    relatedListings: [],
  };
}

export const caseActions = [
  action("ce_opportunity_list", async (_, { services, ownerKey }) => ({
    opportunities: await listCases(services.database, ownerKey),
  })),

  action("ce_opportunity_create", async ({ artifactId }, context) => {
    const { services, ownerKey } = context;
    const entry = await entryFrom(context, artifactId);
    return { opportunity: await openCase(services.database, ownerKey, entry, services.now()) };
  }),

  action("ce_opportunity_get", ({ id }, context) => detailOf(context, id)),
];
