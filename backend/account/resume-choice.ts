import { Hono } from "hono";
import { resumeChoiceRequestSchema } from "../../core/contract/session";
import { bodyOf } from "../json-body";
import { Refusal } from "../refusal";
import type { Services } from "../services";
import { signedInVisitor } from "../sign-in/sessions";
import { claimOwnerKey, isAccountKey, isClaimed } from "../store/accounts";
import { changeResumes } from "../store/resumes";
import { keepBothResumes, keepSavedResume, replaceSavedResume, resumeConflict } from "../workspace/resume-choice";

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
    const settle = async () => {
      // The page may ask again after a lost answer: what was settled stays as it is.
      if (!anonOwnerKey || (await isClaimed(database, anonOwnerKey))) return { conflict: false };
      if (action === "status") {
        const status = await resumeConflict(database, works, localNew);
        if (!status.conflict) await claimOwnerKey(database, anonOwnerKey, now());
        return status;
      }
      await SETTLE[action](database, works);
      await claimOwnerKey(database, anonOwnerKey, now());
      return {};
    };
    return c.json(await changeResumes(database, owner_key, () => changeResumes(database, anonOwnerKey, settle)));
  });
}
