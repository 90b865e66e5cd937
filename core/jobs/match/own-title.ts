// What a job is called, held against what somebody was called or tells of: enough to deny nothing.
import { fold } from "../../trades/forms";
import { wordsOfWork } from "../../trades/read-title";
import type { Person } from "./person";
import type { Posting } from "./posting";

const bareTitle = (title: string) => fold(title.replace(/\s*\([^)]*\)/g, "").replace(/\s[-–—|]\s.*$/, "")).trim();

/** A "Shift Leader" who applies as one changes neither trade nor level, whatever either makes. */
export function hasTitleOf({ profile }: Person, { job }: Posting): boolean {
  const asked = bareTitle(job.title);
  return asked !== "" && profile.workHistory.some(({ title }) => bareTitle(title) === asked);
}

/**
 * A parts adviser knows some of a parts supervisor's work, though no list says that they are kin. A "Supervisor" names no
 * work that somebody could be new to.
 */
export function mayKnowWorkOf(person: Person, { job }: Posting): boolean {
  const words = wordsOfWork(job.title);
  return !words.length || words.some((word) => person.hintsAt(word));
}
