import type { AtsProfile, AtsWorkEntry } from "../../contract/ats";
import { titleWithoutCapitals } from "../../reading/words/capitals";
import { industriesIn } from "../../reading/words/industries";
import { isJobTitle } from "../../reading/words/job-titles";
import { languagesIn } from "../../reading/words/languages";
import { isDegree, isEmployer, isSchool } from "../../reading/words/organisations";
import { atsCompleteness } from "../completeness";
import { emailIn } from "../contact";
import { linesOf, textOf } from "../text";
import { atsTimeline } from "../timeline";
import { inOneColumn } from "./columns";
import { type EntryKind, entriesIn } from "./entries";
import { personIn } from "./person";
import { withClearDates } from "./plain-dates";
import { withoutFontCodes } from "./plain-text";
import { type ProfileSections, profileSections } from "./sections";
import { seniorityOf } from "./seniority";
import { skillsIn } from "./skills";
import { joinWrapped } from "./wrapped-lines";

const ROLES: EntryKind = { isTitle: isJobTitle, isOrg: isEmployer, singleDates: false, orgHoldsOn: true };
const STUDIES: EntryKind = {
  // A trade is learned under the name of the job.
  isTitle: (text) => isDegree(text) || isJobTitle(text),
  isOrg: isSchool,
  singleDates: true,
  orgHoldsOn: false,
};

/** Reads a résumé's text into a profile by fixed rules. What the text does not say stays empty. */
export function atsProfileFromText(
  text: string,
  { fileName, today = new Date() }: { fileName?: string | null; today?: Date } = {},
): AtsProfile {
  const { plain, sections } = partsOf(text);
  const person = personIn(sections.header);
  const workHistory = rolesIn(sections);
  const education = entriesIn(sections.education, STUDIES).map(({ title, org, startDate, endDate }) => ({
    degree: title,
    school: org,
    startDate,
    endDate,
  }));
  const jobTitles = [...new Set(workHistory.map(({ title }) => title).filter(Boolean))];
  const years = yearsWorked(workHistory, today);
  const profile = {
    ...person,
    email: emailIn(plain) ?? "",
    headline: person.headline || (jobTitles[0] ?? ""),
    summary: joinWrapped(sections.summary).join(" "),
    jobTitles,
    skills: skillsIn(sections.skills, plain),
    industries: industriesIn([...sections.experience, ...sections.summary].join("\n")),
    locations: [],
    remotePreference: workModesIn([...sections.header, ...sections.summary].join("\n")),
    years,
    seniority: seniorityOf(jobTitles[0] ?? person.headline, years),
    workHistory,
    education,
    certifications: joinWrapped(sections.certifications),
    languages: languagesIn(sections.languages.join("\n")),
    file: { name: fileName ?? "" },
  };
  return { ...profile, completeness: atsCompleteness(profile) };
}

/** The name alone: telling people apart takes no more, and reading everything takes seven times as long. */
export function nameIn(text: string): string {
  return personIn(partsOf(text).sections.header).name;
}

function partsOf(text: string): { plain: string; sections: ProfileSections } {
  const plain = withClearDates(withoutFontCodes(inBounds(text)));
  return { plain, sections: profileSections(inOneColumn(linesOf(plain))) };
}

const MOST_LINES = 1_500;
const LINE_OF_AT_MOST_500 = /\S.{0,499}(?!\S)|.{500}/g;

/** Some rules take the square of a line's length, and anybody can send a text: no résumé needs more than this. */
function inBounds(text: string): string {
  const lines = linesOf(textOf(text)).flatMap((line) => line.match(LINE_OF_AT_MOST_500) ?? []);
  return lines.slice(0, MOST_LINES).join("\n");
}

function rolesIn({ experience, header, summary }: ProfileSections): AtsWorkEntry[] {
  const entries = experience.length
    ? entriesIn(experience, ROLES)
    : // Without a heading that anybody knows, a dated line counts when it names a job.
      entriesIn([...header, ...summary], ROLES).filter(({ title }) => isJobTitle(title));
  return entries.map(({ title, org, ...role }) => ({ ...role, title: titleWithoutCapitals(title), company: org }));
}

/** Years with work in them; months with two roles count once. */
function yearsWorked(roles: readonly AtsWorkEntry[], today: Date): number | null {
  const { roles: placed } = atsTimeline(
    roles.map(({ startDate, endDate }) => ({ start: startDate, end: endDate })),
    { today },
  );
  if (!placed.length) return null;
  let months = 0;
  let firstUncounted = 0;
  for (const { from, to } of placed) {
    months += Math.max(0, to + 1 - Math.max(from, firstUncounted));
    firstUncounted = Math.max(firstUncounted, to + 1);
  }
  // People count their experience in years; only a short one needs its months.
  const years = months / 12;
  return years < 2 ? Math.round(years * 10) / 10 : Math.round(years);
}

const WORK_MODES: { mode: string; words: RegExp }[] = [
  { mode: "remote", words: /\bremote\b|home-?office|work from home|ทำงานจากที่บ้าน/i },
  { mode: "hybrid", words: /\bhybrid\b|ไฮบริด/i },
  { mode: "on-site", words: /\bon-?site\b|vor ort/i },
];

function workModesIn(text: string): string {
  return WORK_MODES.filter(({ words }) => words.test(text))
    .map(({ mode }) => mode)
    .join(", ");
}
