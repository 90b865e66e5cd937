import type { JobMatch, JobPlace } from "../../../core/contract/jobs";
import { NEAREST_FIRST } from "../../../core/jobs/match/weights";

/** What the details of a match list, each only when there is something to say. */
export function reasonsOf({ whyMatches = [], whyNotMatch = [], improvementTips = [] }: JobMatch) {
  return [
    { title: "What fits", lines: whyMatches },
    { title: "What doesn't yet", lines: whyNotMatch },
    { title: "What you can do", lines: improvementTips },
  ].filter(({ lines }) => lines.length > 0);
}

const PLACES: Readonly<Record<JobPlace, string>> = {
  "same town": "Where you live",
  nearby: "Not far from you",
  "same country": "Elsewhere in your country",
  anywhere: "From home",
  unknown: "Further jobs",
  abroad: "Abroad",
};

/** Matches by where they are, the nearest first. A single group, and what an earlier scorer left, needs no name. */
export function byPlace<Match extends { match: JobMatch }>(matches: readonly Match[]) {
  const groups = NEAREST_FIRST.map((place) => ({
    name: PLACES[place],
    matches: matches.filter(({ match }) => (match.place ?? "unknown") === place),
  })).filter(({ matches }) => matches.length > 0);
  const [only, ...others] = groups;
  return only && !others.length && only.name === PLACES.unknown ? [{ ...only, name: "" }] : groups;
}
