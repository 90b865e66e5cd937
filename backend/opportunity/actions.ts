/*
 * Gathers the handlers of the opportunity endpoints into one array: listing, creating and reading
 * a case are written here, and the rest is spread in from the neighbouring modules. A handler gets
 * the request's fields and a context, and works for the context's owner key. Creating runs in two
 * steps: entryFrom collects what the case saves, and openCase stores it under that key.
 */
import { action } from "../actions/action";
import { listCases, openCase } from "../store/opportunities";
import { crossBorderAction } from "./cross-border";
import { detailOf } from "./detail";
import { endAction, interviewHeldAction } from "./end";
import { entryFrom } from "./entry";
import { interviewActions } from "./interview/actions";
import { campaignActions } from "./mail/campaigns";
import { emailActions } from "./mail/emails";
import { followupActions } from "./mail/follow-ups";
import { caseMailboxActions } from "./mail/mailboxes";
import { replyActions } from "./mail/replies";
import { packageActions } from "./prepare/actions";
import { proofActions } from "./proof/actions";
import { rescueActions } from "./rescue";
import { overruleAction, reviewAction } from "./review";
import { vacancyActions } from "./vacancy";

export const opportunityActions = [
  action("ce_opportunity_list", async (_, { services, ownerKey }) => ({
    opportunities: await listCases(services.database, ownerKey),
  })),

  action("ce_opportunity_create", async ({ artifactId }, context) => {
    // The entry is complete before openCase is called, so a document that entryFrom refuses leaves
    // no case behind.
    const { services, ownerKey } = context;
    const entry = await entryFrom(context, artifactId);
    return { opportunity: await openCase(services.database, ownerKey, entry, services.now()) };
  }),

  action("ce_opportunity_get", ({ id }, context) => detailOf(context, id)),

  ...vacancyActions,
  reviewAction,
  overruleAction,
  interviewHeldAction,
  endAction,
  ...packageActions,
  ...caseMailboxActions,
  ...emailActions,
  ...replyActions,
  ...followupActions,
  ...campaignActions,
  ...interviewActions,
  crossBorderAction,
  ...proofActions,
  ...rescueActions,
];
