// What a résumé was surely read to say. The check, its map and the profile all count by this, so no figure on a page
// refutes another.
import { tellsOfPerson } from "../reading/person/statements";
import type { Entry, Passage, Reading } from "../reading/reading";
import { isDenied, isWish } from "../trades/skills/denied";
import { isByName, mentionsIn, skillOf } from "../trades/skills/vocabulary";
import { isNoEmployer, knownCareer } from "./main-job";
import { isWork, jobsAmong, monthsWorked, wholeYears } from "./years-worked";

const textsOf = (passages: readonly Passage[]) => passages.map(({ text }) => text);

export const jobsTold = ({ roles }: Pick<Reading, "roles">): Entry[] =>
  jobsAmong(roles, ({ title, organisation, period }) => ({
    title,
    employer: organisation,
    isDated: period !== null,
  }));

/** A longer title tells what was done as well. */
const LONGEST_TITLE = 80;

/** What the person did in their jobs, a statement each, also where one was taken for a head. */
export function deedsTold({ roles }: Pick<Reading, "roles">): string[] {
  const jobs = new Set(jobsTold({ roles }));
  return roles
    .filter(isWork)
    .flatMap((role) => [
      ...(jobs.has(role) && role.title.length <= LONGEST_TITLE ? [] : [role.title]),
      ...(isNoEmployer(role.organisation) ? [role.organisation] : []),
      ...textsOf(role.lines),
    ]);
}

/** Whoever sets no further heading goes on with "married, one son". */
export const certificatesTold = ({ certificates }: Pick<Reading, "certificates">): string[] =>
  textsOf(certificates).filter((text) => !tellsOfPerson(text) && !isWish(text));

/** How long somebody has worked, two jobs at a time counted once; null where the text may tell of more. */
export const yearsTold = (reading: Reading, today: Date): number | null =>
  knownCareer(reading).isWhole ? yearsIn(reading.roles, today) : null;

/** Those of a list, and those by which somebody tells their career: "Customer service" above what they did there. */
export const skillsListed = ({ skills, sections }: Pick<Reading, "skills" | "sections">): string[] => [
  ...textsOf(skills),
  ...sections
    .filter(({ heading }) => heading.kind === "skills")
    .flatMap(({ entries }) => entries.flatMap(({ title }) => title || [])),
];

/**
 * The skills that a person lists, or says to have. Elsewhere only what has a name of its own counts, a program or a licence: a
 * word of a sentence may be what they fed, tarred or sold.
 */
export function skillsTold(reading: Reading): string[] {
  const { summary, roles, sections, unplaced } = reading;
  const listed = skillsListed(reading);
  const told = [
    ...summary,
    ...roles.flatMap(({ lines }) => lines),
    ...sections.filter(({ heading }) => heading.kind === "skills").flatMap(({ lines }) => lines),
    ...unplaced.slice(0, MOST_UNPLACED),
  ];
  const named = listed.length ? listed : textsOf(told).flatMap(skillsToldIn);
  const seen = new Set<string>();
  return named.filter(
    (name) => !isDenied(name) && !isWish(name) && !seen.has(name.toLowerCase()) && seen.add(name.toLowerCase()),
  );
}

const MOST_UNPLACED = 100;

const SAYS_TO_HAVE = /^(?:I (?:can|know)|I'm able to|ich (?:kann|beherrsche)|(?:ผม|ฉัน|ดิฉัน)?(?:สามารถ|ใช้))/iu;

/** "Baking, menu planning, food safety" is a list of skills under any heading. */
function skillsToldIn(line: string): string[] {
  const items = line.split(/, | and | und /);
  const isList = items.length > 1 && items.every(skillOf);
  const mentions = mentionsIn(line).filter(({ isDoubtful }) => !isDoubtful);
  return (isList || SAYS_TO_HAVE.test(line) ? mentions : mentions.filter(isByName)).map(({ written }) => written);
}

/** As documents and diagnosis count them too; only a short working life needs its months. */
function yearsIn(roles: readonly Entry[], today: Date): number | null {
  const months = monthsWorked(
    roles.map(({ title, period }) => ({ title, start: period?.start, end: period?.end })),
    today,
  );
  if (months === null) return null;
  return months < 24 ? Math.round((months / 12) * 10) / 10 : wholeYears(months);
}
