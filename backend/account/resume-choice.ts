import { Hono } from "hono";
import { type ResumeChoiceStatus, resumeChoiceRequestSchema } from "../../core/contract/session";
import { bodyOf } from "../http/json-body";
import { Refusal } from "../http/refusal";
import type { Services } from "../services";
import { signedInVisitor } from "../sign-in/sessions";
import { claimOf, claimOwnerKey, isAccountKey } from "../store/accounts";
import { changeResumes } from "../store/resumes";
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
    const { action, anonOwnerKey, localNew, confirm } = await bodyOf(c, resumeChoiceRequestSchema);
    if (await isAccountKey(database, anonOwnerKey)) throw new Refusal(403, "This work belongs to somebody else.");
    if (action === "use-new" && confirm !== "DELETE")
      throw new Refusal(400, "Confirm that the saved resume is to be deleted.");

    const works = { anonymousKey: anonOwnerKey, ownerKey: owner_key };
    const settle = async (): Promise<ResumeChoiceStatus> => {
      if (!anonOwnerKey) return { conflict: false };
      // The page may ask again after a lost answer: what was settled stays as it is.
      const claim = await claimOf(database, anonOwnerKey);
      if (claim) return { conflict: false, settled: claim.answer ?? undefined };
      if (action === "status") {
        const status = await resumeConflict(database, works, localNew);
        if (!status.conflict) await claimOwnerKey(database, anonOwnerKey, { answer: null }, now());
        return status;
      }
      if (localNew && action !== "keep-saved") await holdPlace({ services, ownerKey: anonOwnerKey });
      await SETTLE[action](database, works);
      await claimOwnerKey(database, anonOwnerKey, { answer: action }, now());
      return { conflict: false, settled: action };
    };
    return c.json(await changeResumes(database, owner_key, () => changeResumes(database, anonOwnerKey, settle)));
  });
}
