import type { JobFilters, JobPicksRound } from "../../../../core/contract/jobs";
import type { Workspace } from "../../../../core/contract/workspace";
import { sayNow } from "../../../common/lang";
import { ceJobTitle } from "../../../workspace/job-count/job-count";

/** The role and the place that jobs are picked for. Without a title there are no picks. */
export type PickTarget = Pick<JobPicksRound, "title" | "place">;

// biome-ignore format: a list to read
export const WZ_COUNTRIES = [
  "Thailand", "Singapore", "Malaysia", "Indonesia", "Philippines", "Vietnam", "Hong Kong", "Japan", "India", "Australia",
  "Germany", "Austria", "Switzerland", "Netherlands", "France", "Spain", "Portugal", "Italy", "Ireland",
  "United Kingdom", "Poland", "Sweden", "Denmark", "Norway", "Finland", "United States", "Canada", "Mexico", "Brazil",
  "United Arab Emirates",
];

const NEXT_CHOICE = /[;|/]|หรือ|(?<!\p{L})(?:or|oder)(?!\p{L})/iu;
/** What the account accepts as a title or a place. */
const LONGEST_NAME = 200;

const shortened = (name: string) => name.slice(0, LONGEST_NAME).trim();

/** The first role and the first place that the person aims for. */
export function targetOf(ws: Pick<Workspace, "target"> | undefined): PickTarget {
  const [place = ""] = (ws?.target.targetCountry ?? "").split(NEXT_CHOICE);
  return { title: shortened(ceJobTitle(ws)), place: shortened(place).replace(/,$/, "") };
}

/** As whole words: Indianapolis is not in India, nor New Mexico in Mexico or Northern Ireland in Ireland. */
const names = (place: string, country: string) =>
  new RegExp(`(?<![a-z]|new |northern )${country}(?![a-z])`, "i").test(place);

/** A place that names a country is searched in all of it. */
export function placeFilter(place: string): Partial<JobFilters> {
  const country = WZ_COUNTRIES.find((name) => names(place, name));
  if (country) return { country };
  return place ? { location: place } : {};
}

/** "Nurse in Berlin", in the language of the page. */
export const nameOf = ({ title, place }: PickTarget) =>
  place ? sayNow("{title} in {place}", { title, place }) : title;
