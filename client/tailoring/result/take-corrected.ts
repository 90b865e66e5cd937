import type { ActionReply } from "../../../core/contract/actions/all";
import type { TailoringRun } from "../../../core/contract/tailoring";
import { send } from "../../common/events";

/** The run, once the rest of the app knows what was set right in it. */
export function takeCorrected({ corrected, ...run }: ActionReply<"save_generated_html">): TailoringRun {
  if (corrected) send("zm:career-corrected", corrected);
  return run;
}
