import type { Tone } from "./tables";

/** The tone of a code in a fit review. A word that stops wins over one that warns. */
export function ceCasePill(code: string | undefined = ""): Tone {
  if (/CONTRADICT|NOT_|FAIL|MISSING|EXCLU|BLOCK/.test(code)) return "stop";
  return /UNKNOWN|PARTIAL|UNCLEAR|CLARIF|WEAK/.test(code) ? "warn" : "good";
}
