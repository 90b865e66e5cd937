import type { Print } from "../contract/print";
import { type Reason, withReasons } from "./lines/reasons";
import { readResume } from "./read";
import type { Reading } from "./reading";

/** For `npm run read`: a reading with the rule that decided each line. */
export function readExplained(resume: string | Print): { reading: Reading; reasons: Reason[] } {
  const { result, reasons } = withReasons(() => readResume(resume));
  return { reading: result, reasons };
}
