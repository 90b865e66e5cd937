import type { JobPlace } from "../../contract/jobs";
import type { FoundSkills, Person, WorkRecord } from "./person";
import type { Posting } from "./posting";

export type Place = JobPlace;

/** Everything that the points and the sentences are made from. */
export interface Findings {
  posting: Posting;
  person: Person;
  skills: FoundSkills;
  /** Those of the missing skills of which the résumé has not a word. */
  unnamed: readonly string[];
  /** Those of the unnamed ones that are one definite thing: only of these it is said that they are not there. */
  lacking: readonly string[];
  record: WorkRecord;
  place: Place;
  /** Steps from the person's level up to the job's; 0 when either is not known. */
  stepsUp: number;
  /** They have had a job of this very title. */
  isOwnTitle: boolean;
  missingLanguages: readonly string[];
  /** Those that it asks for and the résumé names, at no low level. */
  listedLanguages: readonly string[];
  /** The person looks for remote work only, and this is none. */
  againstWorkMode: boolean;
}
