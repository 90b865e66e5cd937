/*
 * Answers the listed action names with a refusal: both functions of such an action reject with a
 * 400, whatever the request holds.
 */
import type { ActionName } from "../core/contract/actions/all";
import type { Action } from "./actions/action";
import { Refusal } from "./http/refusal";

/**
 * Rejects rather than throws, so a caller gets the Refusal through the promise, a new one at each
 * call.
 */
const refuse = () => Promise.reject(new Refusal(400, "This is an unknown career action."));
const awaited = <Name extends ActionName>(name: Name): Action<Name> => ({ name, roomFor: refuse, answer: refuse });

/** Rows of the tables whose handlers are being written. */
export const awaitedActions = [
  // tailoring
  awaited("tailor_status"),
  awaited("get_latest_run"),
  awaited("tailor_plan"),
  awaited("save_improvements"),
  awaited("improve"),
  awaited("save_generated_html"),
  awaited("cover_letter"),
  awaited("save_download_prefs"),
  awaited("complete"),
  awaited("translate"),
  awaited("set_portrait"),
  awaited("ce_tailored_pdf"),
];
