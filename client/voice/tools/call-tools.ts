import { currentCall } from "../core/call-record";
import { patch } from "../core/call-store";
import { stop } from "../core/end";
import type { Tools } from "./tool";

/** Her goodbye is spoken first. */
export const ZMV_TOOL_END_MS = 2_500;

/** What she does with the call itself. A meeting has neither. */
export const callTools = {
  end_call() {
    currentCall().after("toolEnd", ZMV_TOOL_END_MS, () => stop("she ended it"));
    return { ok: true, ending: true };
  },

  propose_rewrite({ reason }) {
    patch({ rewrite: String(reason || "You've answered what was open.") });
    // not translated: for Odalie
    return { ok: true, shown: "The person has been offered the rewrite." };
  },
} satisfies Tools;
