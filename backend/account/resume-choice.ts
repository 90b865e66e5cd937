import { Hono } from "hono";
import { type ResumeChoiceStatus, resumeChoiceRequestSchema } from "../../core/contract/session";
import { bodyOf } from "../http/json-body";
import { Refusal } from "../http/refusal";
import type { Services } from "../services";
import { signedInVisitor } from "../sign-in/sessions";
import { inTurn } from "../store/engine/in-turn";
import { closeKey, closingOf, inOwnersTurn, isAccountKey } from "../store/owner-keys";
import {
  holdPlace,
  keepBothResumes,
  keepSavedResume,
  replaceSavedResume,
  resumeConflict,
} from "../workspace/resume-choice";

const SETTLE = { "keep-saved": keepSavedResume, "keep-both": keepBothResumes, "use-new": replaceSavedResume };

/** Takes what a device made before somebody signed in there into their account, as they choose. */
export function resumeChoiceCalls(services: Services) {
  const { database, now } = services;
  return new Hono().post("/auth/resume-choice", async (c) => {
    const { owner_key } = await signedInVisitor(services, c);
    const { action, anonOwnerKey, localNew, localText, confirm } = await bodyOf(c, resumeChoiceRequestSchema);
    if (await isAccountKey(database, anonOwnerKey)) throw new Refusal(403, "This work belongs to somebody else.");
    if (action === "use-new" && confirm !== "DELETE")
      throw new Refusal(400, "Confirm that the saved resume is to be deleted.");

    const works = { anonymousKey: anonOwnerKey, ownerKey: owner_key, checkedText: localText };
    const settle = async (): Promise<ResumeChoiceStatus> => {
      if (!anonOwnerKey) return { conflict: false };
      // The page may ask again after a lost answer: what was settled stays as it is.
      const closing = await closingOf(database, anonOwnerKey);
      if (closing) return { conflict: false, settled: closing.answer ?? undefined };
      const answer = action === "status" ? null : action;
      if (!answer) {
        const status = await resumeConflict(database, works, localNew);
        if (status.conflict) return status;
      } else if (localNew && answer !== "keep-saved") await holdPlace({ services }, works);
      await closeKey(database, anonOwnerKey, { answer }, now());
      // Where there is nothing to choose, the work goes into the account at once.
      await SETTLE[answer ?? "keep-both"](database, works);
      return { conflict: false, settled: answer ?? undefined };
    };
    return c.json(await inOwnersTurn(database, owner_key, () => inTurn(database, anonOwnerKey, settle)));
  });
}
