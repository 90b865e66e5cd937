// What the postings for a role ask for, and how much of it a person's material shows.

import type { JobRecord } from "../contract/jobs";
import { atsNorm } from "../text/plain";
import { termFinder } from "../text/terms";
import { sharedStems, stemsOf } from "../text/words";
import { occupationOf, subjectIn } from "../trades/occupations";
import { wordsOfWork } from "../trades/read-title";
import { closeTo } from "../trades/skills/kin";
import { mentionsIn, type Skill, skillOf, skillsNamedIn } from "../trades/skills/vocabulary";

export interface Term {
  skill: Skill;
  /** How many of the postings ask for it. */
  postings: number;
}

export interface Demand {
  role: string;
  postings: number;
  /** Invented postings say nothing about the market, so whoever quotes their numbers says what they are. */
  areSamples: boolean;
  /** The title of one of them, when too few postings bear the role's own and those of its occupation were read. */
  relatedTitle?: string | undefined;
  /** The most wanted first. */
  terms: Term[];
}

const MOST_TERMS = 12;
const FEWEST_POSTINGS = 3;
/** What fewer postings ask for is one employer's taste. */
const LEAST_SHARE = 0.35;

/**
 * `found` is what a search for the role gave, which is wider than the role. Only postings for that very work speak of it:
 * who drives trams lacks nothing that lorry drivers need, and "Manager" is no work at all.
 */
export function demandOf(role: string, found: readonly Pick<JobRecord, "title" | "skills" | "sample">[]): Demand {
  const stems = wordsOfWork(role).length ? stemsOf(role) : new Set<string>();
  const ofTrade = found.filter(({ title }) => isSameWork(title, role));
  const byName = ofTrade.filter(({ title }) => stems.size > 0 && sharedStems(stemsOf(title), stems) === stems.size);
  const postings = byName.length >= FEWEST_POSTINGS || !occupationOf(role) ? byName : ofTrade;
  if (postings.length < FEWEST_POSTINGS) return { role, postings: 0, areSamples: false, terms: [] };
  const counts = new Map<Skill, number>();
  for (const { skills } of postings)
    for (const skill of new Set(skills.flatMap((name) => skillOf(name) ?? [])))
      counts.set(skill, (counts.get(skill) ?? 0) + 1);
  const terms = [...counts]
    .map(([skill, postings]) => ({ skill, postings }))
    .filter((term) => term.postings > 1 && term.postings >= LEAST_SHARE * postings.length)
    .sort((one, other) => other.postings - one.postings || one.skill.name.localeCompare(other.skill.name));
  const areSamples = postings.some(({ sample }) => sample);
  const relatedTitle = postings === byName ? undefined : postings[0]?.title;
  return { role, postings: postings.length, areSamples, relatedTitle, terms: terms.slice(0, MOST_TERMS) };
}

function isSameWork(title: string, role: string): boolean {
  const [asked, own] = [subjectIn(title), subjectIn(role)];
  const isOtherSubject = asked.length > 0 && own.length > 0 && !asked.some((name) => own.includes(name));
  return occupationOf(title) === occupationOf(role) && !isOtherSubject;
}

/** Tells whether a text shows a skill, under any of its names. */
export function skillsShownIn(text: string): (skill: Skill) => boolean {
  const named = new Set([...skillsNamedIn(text), ...skillsInPairs(text)]);
  const presenceIn = termFinder(text);
  const letters = atsNorm(text);
  return (skill) =>
    named.has(skill) ||
    [...skill.names.en, ...skill.names.de].some((name) => name.includes(" ") && presenceIn(name) === "matched") ||
    skill.names.de.some((name) => LONG_COMPOUND.test(name) && letters.includes(atsNorm(name).slice(0, -"ung".length)));
}

/**
 * Tells whether a text comes near a skill. "Wrote the autumn menu" may well be the menu planning that is asked for, and who
 * hears that it is missing feels unread.
 */
export function skillsTouchedIn(text: string): (skill: Skill) => boolean {
  const [close, stems] = [closeTo(mentionsIn(text)), stemsOf(text)];
  return (skill) =>
    close.has(skill) ||
    Object.values(skill.names).some((names) => names.some((name) => sharedStems(stemsOf(name), stems)));
}

/** What these jobs show by themselves: nobody asks a nurse whether she has cared for patients. */
export const shownByTitles = (titles: readonly string[]) =>
  new Set<string>(titles.flatMap((title) => occupationOf(title)?.shows ?? []));

const SHARED_ENDING = /(?<!\p{L})(\p{L}{3,20})- (?:und|oder|sowie) (\p{L}{8,40})/gu;

/** "Monats- und Jahresabschlüsse" names the first too. Where the shared ending begins, only the vocabulary can tell. */
const skillsInPairs = (text: string): Skill[] =>
  [...text.matchAll(SHARED_ENDING)].flatMap(([, first = "", second = ""]) =>
    [...second].flatMap((_, at) => skillOf(first + second.slice(at)) ?? []),
  );

/** So long a German word is told by its stem: a "Kreditorenbuchhalterin" has done "Kreditorenbuchhaltung". */
const LONG_COMPOUND = /^\p{L}{12,}ung$/u;

/** The first of the roles that a target names. */
export const firstRole = (roles = ""): string => roles.split(/[,;|]/)[0]?.trim() ?? "";
