import { countryOf } from "../../core/jobs/places";
import { isCountry } from "../../core/reading/words/places";
import { regionsNamed } from "../../core/reading/words/regions";
import type { Database } from "../store/engine/database";
import { evidenceOf } from "../store/evidences";
import { resumeInWork } from "../store/resumes";

const NEXT_PLACE = /[;|/]|หรือ|และ|(?<!\p{L})(?:or|and|oder|und)(?!\p{L})/iu;

/** "Leeds, York" are two places, and "Boston, Lincolnshire" is one. */
export function placesIn(text: string): string[] {
  const parts = text.split(",").map((part) => part.trim());
  const isWider = (part = "") => regionsNamed(part).length > 0 || isCountry(part);
  return parts.flatMap((part, at) => {
    if (at > 0 && isWider(part)) return [];
    const next = parts.findIndex((other, later) => later > at && !isWider(other));
    return parts.slice(at, next < 0 ? undefined : next).join(", ") || [];
  });
}

/** Where somebody says that they live or want to work, in what they aim for with the résumé in work. */
export async function wantedPlaces(database: Database, ownerKey: string): Promise<string[]> {
  const { target } = await evidenceOf(database, await resumeInWork(database, ownerKey));
  return [target.residence, target.preferredLocation, target.targetCountry]
    .flatMap((places = "") => places.split(NEXT_PLACE))
    .flatMap(placesIn)
    .filter((place) => countryOf(place));
}
