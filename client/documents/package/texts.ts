// not translated: the texts of a file

import type { ApplicationPackage, TailoredCopy } from "../../../core/contract/package";
import { whole } from "../../../core/contract/whole";
import { filled } from "../../../core/resume/cv-page";
import { dateIn, WITH_TIME } from "../../../core/text/local-dates";
import { wordedIn } from "../../../core/writing/with-model/own-text";
import { s } from "../../common/texts";
import { blocks, listed } from "../text/cv-markdown";

const writtenAt = (time: Date | string) => dateIn("en", time, WITH_TIME);

const section = (heading: string, items: readonly string[]) => (items.length ? `## ${heading}\n${listed(items)}` : "");

export function contentsText(inside: readonly string[], skipped: readonly string[]): string {
  return blocks([
    "# Your application package",
    `Downloaded ${writtenAt(new Date())}.`,
    section("Inside", inside.length ? inside : ["Nothing yet."]),
    section("Could not be added this time", skipped),
    "Everything is kept for one year from the day it was made, then deleted.",
  ]);
}

export function letterOf({ coverLetter = "" }: TailoredCopy): string {
  if (typeof coverLetter === "string") return coverLetter.trim();
  const { greeting, paragraphs, closing } = whole(coverLetter, { greeting: "", paragraphs: [""], closing: "" });
  return blocks([greeting, ...paragraphs, closing]);
}

/** Empty when it is not known how the copy stands. */
function progress(before: number | undefined, after: number | undefined, total: number | undefined): string {
  return after === undefined ? "" : `${before ?? "—"} → ${after} of ${total ?? "—"}`;
}
const skillsOf = ({ changes }: TailoredCopy) =>
  progress(changes.skillsBefore, changes.skillsAfter, changes.skillsTotal);
const chanceOf = ({ changes }: TailoredCopy) => progress(changes.chanceBefore, changes.chanceAfter, 100);

/** A bar or a line end inside a cell would shift the cells after it. */
const cell = (text: string) => text.replaceAll("|", "\\|").replace(/\s+/g, " ") || "—";
const row = (cells: readonly string[]) => `| ${cells.map(cell).join(" | ")} |`;

export function tailoredOverview(copies: readonly TailoredCopy[]): string {
  const from = copies[0]?.changes.from || "your resume";
  const head = ["Job", "Company", "Tailored on", "Required skills found", "Estimated match"];
  const rows = copies.map((copy) => [
    copy.jobTitle,
    copy.company,
    dateIn("en", copy.createdAt),
    skillsOf(copy),
    chanceOf(copy),
  ]);
  return blocks([
    "# Your tailored resumes",
    `${copies.length} resume${s(copies.length)}, each written for one job from ${from}. Your own resume is unchanged — these are copies.`,
    [head, head.map(() => "---"), ...rows].map(row).join("\n"),
    "The match is an estimate from how much of what each job requires the resume shows — not a prediction.",
  ]);
}

/** What tailoring did to one copy. */
export function ceTailoredNote(copy: TailoredCopy): string {
  const { from, added, madeChanges, missing } = copy.changes;
  const [letter, skills, chance] = [letterOf(copy), skillsOf(copy), chanceOf(copy)];
  return blocks([
    `# ${copy.jobTitle || "Role"} — ${copy.company || "Company"}`,
    `Tailored on ${writtenAt(copy.createdAt)}${from && ` from ${from}`}.
This is a copy made for this job. Your own resume was not changed.`,
    filled([
      skills && `**Required skills your resume shows:** ${skills}`,
      chance && `**Estimated match with this job:** ${chance} (an estimate from the skills above, not a prediction)`,
    ]).join("\n"),
    section("Now named in your resume", added),
    section("What was changed", madeChanges),
    section("Still missing for this job", missing),
    missing.length ? "These were not added, because neither your resume nor your answers name them." : "",
    letter && `## Cover letter\n\n${letter}`,
  ]);
}

/** What a language model worded in the package, by document; "" where it worded nothing. */
export function wordedTexts({ documents, tailored }: Pick<ApplicationPackage, "documents" | "tailored">): string {
  const lists = [
    ...documents.map(({ title, language, change_log }) => ({
      heading: `${title} (${language.toUpperCase()})`,
      worded: wordedIn(change_log),
    })),
    ...tailored.map((copy) => ({
      heading: `${copy.jobTitle || "Role"} — ${copy.company || "Company"}`,
      worded: copy.worded ?? [],
    })),
  ].filter(({ worded }) => worded.length);
  if (!lists.length) return "";
  return blocks([
    "# Worded by a language model",
    "Read these before you send anything. Below each text stand your own words, on which it rests.",
    ...lists.flatMap(({ heading, worded }) => [
      `## ${heading}`,
      ...worded.map(({ text, facts }) => `**${text}**\n${listed(facts)}`),
    ]),
  ]);
}
