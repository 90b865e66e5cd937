import { oneOrMany, s } from "../../../common/texts";
import { NO_FINDS, sourceLabel, WZ_PICK_MIN } from "../rounds/picks";
import type { Outcome } from "../rounds/round";

interface Words {
  heading: string;
  sub: string;
}

/** How many jobs a search found, and how many the list shows: a posting that somebody pasted is among them. */
interface Listed {
  found: number;
  shown: number;
}

/** What the panel says of a finished round. `role` is the title alone, `target` the title with its place. */
export function wordsFor(outcome: Outcome | undefined, { found, shown }: Listed, role: string, target: string): Words {
  const { source, scored, best, error, lacksResume }: Outcome = outcome ?? NO_FINDS;
  if (found && shown > found) return { heading: `Jobs for ${role}`, sub: sourceLabel(source) };
  if (found) {
    return {
      heading: `${oneOrMany(found, "A job that matches", "Jobs that match")} you ${WZ_PICK_MIN}% or more`,
      sub: sourceLabel(source),
    };
  }
  if (scored) {
    return {
      heading: `No new job reaches ${WZ_PICK_MIN}% yet`,
      sub: `We scored ${scored} new job${s(scored)} for ${target}; the best reached ${best}%. Only jobs at ${WZ_PICK_MIN}% or more are shown.`,
    };
  }
  if (lacksResume) {
    return {
      heading: "Check your resume to see matching jobs",
      sub: "Open “ATS check” and choose your resume there.",
    };
  }
  return {
    heading: `Jobs for ${role}`,
    sub: outcome ? (error ?? "Nothing new was found this time.") : "Loading…",
  };
}
