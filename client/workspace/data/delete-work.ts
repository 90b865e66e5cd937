import { ceClearEvidenceState, ceSetEvidenceId } from "../../access/evidence-state";
import { HINT_KEY } from "../../access/session/account-hint";
import { OWNER_KEY } from "../../access/session/owner-key";
import { SESSION_TOKEN_KEY } from "../../access/session/session-token";
import { wipeLocal } from "../../access/session/wipe";
import { endWorkUnderWay } from "../../access/until-deletion";
import { send } from "../../common/events";

/** Who the person is, where they stand and what they agreed to. Naming what stays covers every key yet to be added. */
const SPARED = [
  SESSION_TOKEN_KEY,
  HINT_KEY,
  OWNER_KEY,
  "zm_route",
  "zm_ce_mode",
  "zm_ce_tab",
  "zm_mobile_ai_consent_v1",
];

/** Said beforehand wherever all work can be deleted. */
export const MEETINGS_TOO = "Booked meetings with Odalie are cancelled too, and the cancellation goes out by email.";

/**
 * Has the backend delete everything, then lets the device go of its file and texts. What was still being read or checked
 * ends first: either of them would send something back.
 */
export async function deleteWork<Reply>(atBackend: () => Promise<Reply>): Promise<Reply> {
  endWorkUnderWay();
  const reply = await atBackend();
  ceSetEvidenceId(null);
  await wipeLocal(SPARED);
  ceClearEvidenceState();
  send("zm:resumes");
  return reply;
}
