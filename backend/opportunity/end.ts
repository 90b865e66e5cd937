// A case ends with the employer's mail, or with its person's word: much is said on the telephone.

import { endsOf } from "../../core/opportunity/status";
import { action } from "../actions/action";
import { Refusal } from "../http/refusal";
import { recordEvent } from "../store/opportunities";
import { inOwnersTurn } from "../store/owner-keys";
import { openCaseNamed } from "./cases";
import { endCorrespondence } from "./mail/replies";

export const interviewHeldAction = action("ce_opportunity_interview_held", async ({ id }, context) => {
  const { services, ownerKey } = context;
  // Called for its refusals alone: 404 for a case that is not the owner's, 409 for one that has
  // ended.
  await openCaseNamed(context, id);
  await recordEvent(services.database, ownerKey, id, "INTERVIEW_HELD", services.now());
});

export const endAction = action("ce_opportunity_end", ({ id, end }, context) => {
  const { services, ownerKey } = context;
  const { database, now } = services;
  // The status is read, judged and changed within one turn of the owner, so that the end is
  // decided on the status it is recorded against.
  return inOwnersTurn(database, ownerKey, async () => {
    const { status } = await openCaseNamed(context, id);
    if (!endsOf(status).includes(end)) throw new Refusal(409, "This application has not been sent yet.");
    // The end becomes part of the event's name: HIRED is recorded as ENDED_HIRED.
    await recordEvent(database, ownerKey, id, `ENDED_${end}`, now());
    // Only DECLINED is passed on as the employer's decision; other ends give CASE_ENDED.
    await endCorrespondence(database, id, end === "DECLINED" ? "EMPLOYER_DECLINED" : "CASE_ENDED");
  });
});
