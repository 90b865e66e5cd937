// Where a résumé and a LinkedIn profile tell the same role differently.

import type { Contradiction, Severity } from "../contract/findings";
import type { Entry, Period } from "../reading/reading";
import type { DateValue } from "../text/dates";
import type { LanguageCode } from "../text/language";
import { lettersOf, likeness, shortened, stemsOf } from "../text/words";
import { occupationOf } from "../trades/occupations";
import { isSameOrganisation, MOST_COMPARED, nameOf } from "./entries";
import type { HeadField } from "./topics";

/** "MFA" is short for "Medizinische Fachangestellte"; any other word may name a higher post. */
const IS_SHORT = /^\p{Lu}{2,5}$/u;

const isSameTitle = (one: string, other: string) =>
  lettersOf(one) === lettersOf(other) ||
  likeness(stemsOf(one), stemsOf(other)) === 1 ||
  ([one, other].some((title) => IS_SHORT.test(title)) &&
    occupationOf(one) !== undefined &&
    occupationOf(one) === occupationOf(other));

/** "Staff Nurse, Coronary Care" only says more than "Staff Nurse"; "Head Buyer" is no "Buyer". */
const withoutRemit = (title: string) => title.split(/ ?[,(|]| [-–—] /)[0] ?? title;

/** A year alone agrees with every month of it. */
const isSameDate = (one: DateValue, other: DateValue) => one.y === other.y && (!one.m || !other.m || one.m === other.m);

const isSamePeriod = (one: Period, other: Period) =>
  isSameDate(one.start, other.start) && isSameDate(one.end, other.end);

function overlap({ period: one }: Entry, { period: other }: Entry): boolean {
  if (!one || !other) return true;
  const [start, end] = [({ start }: Period) => start.y ?? 0, ({ end }: Period) => end.y ?? Number.POSITIVE_INFINITY];
  return start(one) === start(other) || (start(one) < end(other) && start(other) < end(one));
}

/** How surely two entries are the same role; zero when they are not. */
function closeness(one: Entry, other: Entry): number {
  const employer = isSameOrganisation(one.organisation, other.organisation);
  const title = Boolean(one.title) && isSameTitle(one.title, other.title);
  const time = Boolean(one.period && other.period && isSamePeriod(one.period, other.period));
  const isTwin =
    (employer && (title || overlap(one, other))) || (title && time) || (!one.organisation && (title || time));
  return isTwin ? 3 * Number(employer) + 2 * Number(title) + 2 * Number(time) : 0;
}

/** For each role of a profile the résumé's role that it tells of. The closest pairs are made first. */
export function twinsOf<Role extends Entry>(inResume: readonly Role[], onLinkedIn: readonly Entry[]): Map<Entry, Role> {
  const pairs = onLinkedIn
    .slice(0, MOST_COMPARED)
    .flatMap((other) =>
      inResume.slice(0, MOST_COMPARED).map((role) => ({ role, other, close: closeness(role, other) })),
    )
    .filter(({ close }) => close > 0)
    .sort((one, other) => other.close - one.close);
  const twins = new Map<Entry, Role>();
  const taken = new Set<Role>();
  for (const { role, other } of pairs) {
    if (twins.has(other) || taken.has(role)) continue;
    twins.set(other, role);
    taken.add(role);
  }
  return twins;
}

interface Conflict<Role> {
  role: Role;
  field: HeadField;
  inResume: string;
  onLinkedIn: string;
  contradiction: Contradiction;
}

export const writtenField = (entry: Pick<Entry, HeadField>, field: HeadField): string =>
  field === "period" ? (entry.period?.written ?? "") : entry[field];

const FIELDS: { field: HeadField; severity: Severity; agree(one: Entry, other: Entry): boolean }[] = [
  {
    field: "organisation",
    severity: "high",
    agree: (one, other) => isSameOrganisation(one.organisation, other.organisation),
  },
  {
    field: "period",
    severity: "high",
    agree: ({ period: one }, { period: other }) => !one || !other || isSamePeriod(one, other),
  },
  {
    field: "title",
    severity: "medium",
    agree: (one, other) => isSameTitle(withoutRemit(one.title), withoutRemit(other.title)),
  },
];

/** Few words: the page leaves out every other question that shares two of them. */
const WORDS: Record<LanguageCode, Record<HeadField | "resume", string>> = {
  en: { title: "Job title", organisation: "Employer", period: "Dates", resume: "Resume" },
  de: { title: "Berufsbezeichnung", organisation: "Arbeitgeber", period: "Zeitangaben", resume: "Lebenslauf" },
  th: { title: "ชื่อตำแหน่ง", organisation: "นายจ้าง", period: "วันที่", resume: "เรซูเม่" },
};

/** What only one side states is no contradiction. */
export function conflictsOf<Role extends Entry>(
  inResume: readonly Role[],
  onLinkedIn: readonly Entry[],
  language: LanguageCode,
): Conflict<Role>[] {
  const words = WORDS[language];
  const twins = [...twinsOf(inResume, onLinkedIn)];
  return FIELDS.flatMap(({ field, severity, agree }) =>
    twins.flatMap(([other, role]) => {
      const [inResume, onLinkedIn] = [writtenField(role, field), writtenField(other, field)];
      if (!inResume || !onLinkedIn || agree(role, other)) return [];
      const contradiction = {
        severity,
        between: `${words[field]} (${shortened(nameOf(role))})`,
        detail: `${words.resume}: ${shortened(inResume)} · LinkedIn: ${shortened(onLinkedIn)}`,
      };
      return { role, field, inResume, onLinkedIn, contradiction };
    }),
  );
}
