import type { AtsCheck } from "../../../core/contract/ats";
import { local } from "../../common/storage";
import { checkedHere } from "./checked-here";

const TEXT_KEPT = 30_000;

/** A check on its way to the guided steps, which start from it. */
interface HandOff {
  check?: AtsCheck | null | undefined;
  text?: string | undefined;
  fileName?: string | null | undefined;
}

export function writeHandOff({ check, text, fileName }: HandOff): void {
  const name = fileName ?? "";
  local.keep("zm_quick_cv", text?.slice(0, TEXT_KEPT));
  local.writeText("zm_quick_name", name);
  local.keep("zm_quick_check", check && JSON.stringify({ check, fileName: name }));
}

/** What the guided steps start from: also a check whose owner did not want it sent yet. */
export function readHandOff(): { text: string; fileName: string } {
  const here = checkedHere.get();
  if (here && local.readText("zm_quick_cv") === null) writeHandOff(here);
  return { text: local.readText("zm_quick_cv") ?? "", fileName: local.readText("zm_quick_name") ?? "" };
}

/** Opens the guided steps at one of them: "0" is the goal, "5" the finished documents. */
export function startGuidedAt(step: "0" | "5"): void {
  local.writeText("zm_ce_mode", "guided");
  local.writeText("zm_wiz_step", step);
}
