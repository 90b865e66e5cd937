// What the checked résumé already tells about the target, so that the goal does not start empty.

import type { AtsState } from "../../../../core/contract/ats";
import type { CareerTarget } from "../../../../core/contract/workspace";
import { countryOf } from "../../../../core/jobs/places";
import { isCountry } from "../../../../core/reading/words/places";
import { regionsNamed } from "../../../../core/reading/words/regions";
import { singleSpaced } from "../../../../core/text/spacing";
import { local } from "../../../common/storage";

// biome-ignore format: a list to read
export const WZ_ROLE_WORDS = [
  "engineer", "developer", "manager", "designer", "analyst", "scientist", "architect", "consultant", "specialist",
  "administrator", "accountant", "marketer", "strategist", "researcher", "entwickler", "ingenieur", "berater", "leiter",
];

const ROLE_WORD = new RegExp(`\\b(?:${WZ_ROLE_WORDS.join("|")})\\b`, "i");
const CONTACT_OR_DATE = /[@|]|\d{3}|https?:/i;
/** What follows is a speciality or a team. A hyphen belongs to titles. */
const END_OF_TITLE = /[|·•–—]/;
/** "Nurse (Ohio, RN)": its comma would part two roles, and may have cut this one short. */
const LIST_IN_BRACKETS = /\((?:[^)]*,[^)]*\)?|[^)]*$)/g;
const TOP_LINES = 6;
const SHORTEST_ROLE = 3;
const LONGEST_ROLE = 60;
const MOST_WORDS = 7;

function isTitleLine(line: string): boolean {
  const words = line.split(" ").length;
  const isShort = line.length <= LONGEST_ROLE && words > 1 && words <= MOST_WORDS;
  return isShort && !CONTACT_OR_DATE.test(line) && ROLE_WORD.test(line);
}

export function wzRoleFromText(text: string): string {
  return text.split("\n").map(singleSpaced).filter(Boolean).slice(0, TOP_LINES).find(isTitleLine) ?? "";
}

/** A job's title as one role: a speciality behind a comma would count as a second one. */
export function roleOfTitle(title: string): string {
  const role = singleSpaced(title.replace(LIST_IN_BRACKETS, "").split(END_OF_TITLE)[0]?.split(",")[0] ?? "");
  return role.length >= SHORTEST_ROLE && role.length <= LONGEST_ROLE ? role : "";
}

export function wzRoleFromResume(checked: AtsState | null): string {
  const { quality, profile } = checked ?? {};
  const found =
    quality?.detectedRoleFocus ||
    profile?.headline ||
    profile?.jobTitles[0] ||
    wzRoleFromText(local.readText("zm_quick_cv") ?? "");
  return roleOfTitle(found);
}

export function wzResumeFacts(checked: AtsState | null): { seniority: string; location: string; country: string } {
  const profile = checked?.profile;
  const location = (profile?.location || profile?.locations[0] || "").trim();
  const region = location.split(",").slice(1).at(-1)?.trim() ?? "";
  // The "TX" of "Austin, TX" is no market, nor is a county. England is one.
  const country = regionsNamed(region).length && !isCountry(region) ? countryOf(location) : region;
  return { seniority: profile?.seniority ?? "", location, country };
}

/** The target with its empty fields filled from the résumé, and what those fields are called. */
export function prefilled(saved: CareerTarget, checked: AtsState | null): { target: CareerTarget; taken: string[] } {
  const { seniority, location, country } = wzResumeFacts(checked);
  const offers = [
    { field: "roles", name: "role", value: wzRoleFromResume(checked) },
    { field: "seniority", name: "seniority", value: seniority },
    { field: "residence", name: "where you live", value: location },
    { field: "targetCountry", name: "market", value: country },
  ] as const;
  const taken = offers.filter(({ field, value }) => value && !saved[field]?.trim());
  return {
    target: { ...saved, ...Object.fromEntries(taken.map(({ field, value }) => [field, value])) },
    taken: taken.map(({ name }) => name),
  };
}
