import { ceApi } from "../../access/ce-api";
import { KEYS_OF_WORK } from "../../access/evidence-state";
import { pause } from "../../common/pause";
import { local } from "../../common/storage";
import { ceForgetFile } from "../../intake/kept-file";
import { writeHandOff } from "../landing/hand-off";
import { forgetState } from "../pipeline/kept-state";
import { endChecks } from "../pipeline/turns";
import { ZM_ATS } from "../pipeline/zm-ats";

/** A device store that is busy in another tab must not keep the page from starting again. */
const FORGETTING_MS = 800;

/** Puts a saved résumé in work on this device; the page starts again with it. */
export async function zmOpenSavedResume(id: string): Promise<void> {
  const { check, history, matchRounds } = await ceApi("ce_resume_open", { id });
  endChecks();
  if (!ZM_ATS.adopt(check, history, matchRounds)) forgetState();
  for (const key of KEYS_OF_WORK) local.remove(key);
  writeHandOff({ check, text: check?.rawText, fileName: check?.fileName });
  local.writeText("zm_wiz_step", "0");
  local.writeText("zm_evidence_id", id);
  await Promise.race([ceForgetFile(), pause(FORGETTING_MS)]);
  location.reload();
}
