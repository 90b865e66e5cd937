import { countryOf } from "../../core/jobs/places";
import type { Database } from "../store/engine/database";
import { evidenceOf } from "../store/evidences";
import { resumeInWork } from "../store/resumes";

const NEXT_PLACE = /[,;|/]|หรือ|และ|(?<!\p{L})(?:or|and|oder|und)(?!\p{L})/iu;

/** Where somebody says that they live or want to work, in what they aim for with the résumé in work. */
export async function wantedPlaces(database: Database, ownerKey: string): Promise<string[]> {
  const { target } = await evidenceOf(database, await resumeInWork(database, ownerKey));
  return [target.residence, target.preferredLocation, target.targetCountry]
    .flatMap((places = "") => places.split(NEXT_PLACE))
    .map((place) => place.trim())
    .filter((place) => countryOf(place));
}
