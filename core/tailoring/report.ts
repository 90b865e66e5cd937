// A copy held against the original: by the matcher, by the check, and head by head.
import { atsScreen } from "../ats/screen";
import type { AtsProfile } from "../contract/ats";
import type { ResumeDoc } from "../contract/resume";
import type { TailoringRun, TailorReport } from "../contract/tailoring";
import { readPosting } from "../jobs/match/posting";
import { remembering } from "../text/remembering";
import { stemsOf, wordsIn } from "../text/words";
import { unsupportedBy } from "../writing/guard/guard";
import { copyAsRead } from "./copy-profile";
import { entriesIn, languageOfDoc, plainTextOf } from "./document";
import type { Material } from "./material";
import { standingOf, withProfile } from "./standing";
import { WORDS } from "./words/all";

type Comparison = Pick<Material, "job" | "original" | "ownSkills" | "reader" | "today"> & {
  doc: ResumeDoc;
  /** The job's terms that the person's answers settle in it. */
  settled?: readonly string[];
};

type Figures = Omit<TailorReport, "improvementsMade" | "suggestions" | "settled">;

function issuesOf({ doc, original, reader }: Comparison): string[] {
  const entries = entriesIn(doc, ["experience", "education"]);
  // A PDF's loose accents, Thai marks and broken dates are whole in the profile, and so is what its owner set right.
  const { workHistory = [], education = [] } = original.profile ?? {};
  const heads = [
    ...workHistory.map(({ title, company, startDate, endDate }) => [title, company, startDate, endDate]),
    ...education.map(({ degree, school, startDate, endDate }) => [degree, school, startDate, endDate]),
  ];
  const said = [original.text, ...heads.flat()].join("\n");
  const words = new Set(wordsIn(said));
  const isThere = (name: string) => wordsIn(name).every((word) => words.has(word));
  const names = entries.flatMap(({ title, org }) => [title, org]).filter((name) => !isThere(name));
  // The guard does not find the month in a date with its day.
  const standsThere = (dates: string) => dates.match(/\d\d\/\d{4}/g)?.every((date) => withSlashes.includes(date));
  const withSlashes = said.replaceAll(".", "/");
  const dates = unsupportedBy(entries.map((entry) => entry.dates).join("\n"), [said], {
    from: languageOfDoc(doc),
  }).flatMap(({ kind, written }) => (kind === "date" && !standsThere(written) ? written : []));
  return [...new Set([...names, ...dates])].map(WORDS[reader].notInOriginal);
}

/** The lines of somebody's work, studies and skills that a copy lacks in any order of its words. */
function lostIn(copy: string, { workHistory, education, skills, certifications, email, phone }: AtsProfile): string[] {
  const stems = stemsOf(copy);
  const lines = [
    ...workHistory.flatMap(({ title, company, details }) => [title, company, ...details]),
    ...education.flatMap(({ degree, school }) => [degree, school]),
    ...skills,
    ...certifications,
    email,
    phone,
  ];
  return lines.filter((line) => ![...stemsOf(line)].every((stem) => stems.has(stem)));
}

/** The original is the same for every job. */
const scoreOf = remembering((text) => atsScreen({ text }).score, { longest: 30_000, most: 200 });

export function compared(comparison: Comparison): { figures: Figures; validation: TailoringRun["validation"] } {
  const { job, original, ownSkills, doc, today } = comparison;
  const [posting, text] = [readPosting(job), plainTextOf(doc)];
  const source = withProfile(original, today);
  const before = standingOf(source, posting, { ownSkills, today });
  const after = standingOf(copyAsRead(doc, source), posting, comparison);
  // Check and match read the same lines better on one page than on another: only a copy that lacks some is the worse one.
  const isWhole = lostIn(text, source.profile).length === 0;
  const issues = issuesOf(comparison);
  return {
    figures: {
      coverageBefore: before.coverage,
      coverageAfter: after.coverage,
      chanceBefore: before.chance,
      chanceAfter: after.chance,
      targetMet: after.coverage.matched.length === after.coverage.total,
      aheadOfOriginal: {
        ats: isWhole || scoreOf(text) >= scoreOf(original.text),
        match: isWhole || after.chance >= before.chance,
      },
    },
    validation: { ok: !issues.length, issues },
  };
}
