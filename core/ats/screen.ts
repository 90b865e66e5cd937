import type { AtsCheck } from "../contract/ats";
import { type CheckInput, checkReading } from "./check";
import { gradeOf } from "./grades";
import { mapReading } from "./parse-map";
import { readResume } from "./reading";

/** Without roles or an address there is nobody to find and nobody to answer. */
const MOST_WITHOUT_ESSENTIALS = 60;

/** The check in the screening version in force; anything but "v2" is version 1. */
export function atsScreen({ version, ...input }: CheckInput & { version?: string }): AtsCheck {
  const reading = readResume(input);
  const check = checkReading(reading, input.fileName ?? null);
  if (version !== "v2") return check;

  const parseMap = mapReading(reading);
  const lost = parseMap.fields.some(({ id, status }) => (id === "roles" || id === "email") && status === "missing");
  const score = lost ? Math.min(check.score, MOST_WITHOUT_ESSENTIALS) : check.score;
  return { ...check, engine: "zm-ats-core/2", version, score, grade: gradeOf(score), parseMap };
}
