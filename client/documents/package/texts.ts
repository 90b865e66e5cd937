/*
 * Writes the Markdown texts of the package: the contents, the overview of tailored copies, the
 * note beside each copy and the list of what a language model worded. The functions build their
 * parts separately, with an empty string for a part that does not apply, and blocks joins the rest
 * with blank lines between them. The overview and the note share the helpers for skills and match,
 * so both show the same figures. letterOf also serves the cover letter's PDF, which keeps its
 * wording equal to that in the note.
 */
import type { ApplicationPackage, TailoredCopy } from "../../../core/contract/package";
import { whole } from "../../../core/contract/whole";
import { filled } from "../../../core/resume/cv-page";
import { wordedIn } from "../../../core/writing/with-model/own-text";
import { localDate, localMoment } from "../../common/lang";
import { say } from "../say";
import { blocks, listed } from "../text/cv-markdown";

/**
 * An item that occurs twice is listed once, and without items the heading goes too.
 */
const section = (heading: string, items: readonly string[]) =>
  items.length ? `## ${say(heading)}\n${listed([...new Set(items)])}` : "";

/**
 * "Inside" is given a line of its own when nothing was added, so that section is always there; the
 * one for missing files appears only when something was skipped.
 */
export function contentsText(inside: readonly string[], skipped: readonly string[]): string {
  return blocks([
    `# ${say("Your application package")}`,
    say("Downloaded {time}.", { time: localMoment(new Date()) }),
    section("Inside", inside.length ? inside : [say("Nothing yet.")]),
    section("Could not be added this time", skipped),
    say("Everything is kept for one year from the day it was made, then deleted."),
  ]);
}

/**
 * A letter is either one text or a structure of greeting, paragraphs and closing. A missing or
 * blank one gives "", which callers take as no letter.
 */
export function letterOf({ coverLetter = "" }: TailoredCopy): string {
  if (typeof coverLetter === "string") return coverLetter.trim();
  const { greeting, paragraphs, closing } = whole(coverLetter, { greeting: "", paragraphs: [""], closing: "" });
  return blocks([greeting, ...paragraphs, closing]);
}

/** Empty when it is not known how the copy stands. */
function progress(before: number | undefined, after: number | undefined, total: number | undefined): string {
  // Only a missing number becomes a dash, a 0 stays: 0, 3 and 5 give "0 → 3 of 5", while a 3 alone
  // gives "— → 3 of —".
  const known = { before: before ?? "—", after: after ?? "—", total: total ?? "—" };
  return after === undefined ? "" : say("{before} → {after} of {total}", known);
}
const skillsOf = ({ changes }: TailoredCopy) =>
  progress(changes.skillsBefore, changes.skillsAfter, changes.skillsTotal);
/**
 * The match is counted out of a fixed 100, so 0 and 20 read "0 → 20 of 100".
 */
const chanceOf = ({ changes }: TailoredCopy) => progress(changes.chanceBefore, changes.chanceAfter, 100);

/** A bar or a line end inside a cell would shift the cells after it. */
const cell = (text: string) => text.replaceAll("|", "\\|").replace(/\s+/g, " ") || "—";
/**
 * Every cell is escaped here, so callers hand over plain texts; an empty one shows as a dash and
 * the row keeps its number of columns.
 */
const row = (cells: readonly string[]) => `| ${cells.map(cell).join(" | ")} |`;

export function tailoredOverview(copies: readonly TailoredCopy[]): string {
  // The résumé named by the first copy stands for all of them in the sentence above the table.
  const from = copies[0]?.changes.from || say("your resume");
  const head = ["Job", "Company", "Tailored on", "Required skills found", "Estimated match"].map((label) => say(label));
  // The order has to follow the five headings in head, since cells and headings are matched by
  // position alone.
  const rows = copies.map((copy) => [
    copy.jobTitle,
    copy.company,
    localDate(copy.createdAt),
    skillsOf(copy),
    chanceOf(copy),
  ]);
  // The rows are joined by single line breaks, because a blank line between them would end the
  // table.
  return blocks([
    `# ${say("Your tailored resumes")}`,
    say(
      copies.length === 1
        ? "{count} resume, each written for one job from {resume}. Your own resume is unchanged — these are copies."
        : "{count} resumes, each written for one job from {resume}. Your own resume is unchanged — these are copies.",
      { count: copies.length, resume: from },
    ),
    [head, head.map(() => "---"), ...rows].map(row).join("\n"),
    say("The match is an estimate from how much of what each job requires the resume shows — not a prediction."),
  ]);
}

/**
 * Gives "Planner — Nordlicht", or the title alone when the company is not known.
 */
const jobOf = ({ jobTitle, company }: TailoredCopy) => [jobTitle || say("Role"), company].filter(Boolean).join(" — ");

/** What tailoring did to one copy. */
export function ceTailoredNote(copy: TailoredCopy): string {
  const { from, added, madeChanges, missing } = copy.changes;
  // Each of these may be "", and its line or section in the note then falls away.
  const [letter, skills, chance] = [letterOf(copy), skillsOf(copy), chanceOf(copy)];
  const time = localMoment(copy.createdAt);
  const { length: worded } = copy.worded ?? [];
  // The sentence is also made for a count of 0, but it is added to the changes only when the count
  // is not 0.
  const byModel = say(
    worded === 1
      ? "A language model worded {n} text of this document."
      : "A language model worded {n} texts of this document.",
    { n: worded },
  );
  return blocks([
    `# ${jobOf(copy)}`,
    filled([
      from ? say("Tailored on {time} from {resume}.", { time, resume: from }) : say("Tailored on {time}.", { time }),
      say("This is a copy made for this job. Your own resume was not changed."),
    ]).join("\n"),
    filled([
      skills && `**${say("Required skills your resume shows")}:** ${skills}`,
      chance &&
        `**${say("Estimated match with this job")}:** ${chance} ${say("(an estimate from the skills above, not a prediction)")}`,
    ]).join("\n"),
    section("Now mentioned in your application", added),
    section("What was changed", [...madeChanges, ...(worded ? [byModel] : [])]),
    section("Still missing for this job", missing),
    missing.length ? say("These were not added, because neither your resume nor your answers name them.") : "",
    letter && `## ${say("Cover letter")}\n\n${letter}`,
  ]);
}

/** What a language model worded in the package, by document; "" where it worded nothing. */
export function wordedTexts({ documents, tailored }: Pick<ApplicationPackage, "documents" | "tailored">): string {
  // Documents keep their worded texts in the change log and copies in a list of their own; both
  // are brought to one shape here. Those without any are removed, so no heading stands over
  // nothing.
  const lists = [
    ...documents.map(({ title, language, change_log }) => ({
      heading: `${title} (${language.toUpperCase()})`,
      worded: wordedIn(change_log),
    })),
    ...tailored.map((copy) => ({
      heading: jobOf(copy),
      worded: copy.worded ?? [],
    })),
  ].filter(({ worded }) => worded.length);
  if (!lists.length) return "";
  return blocks([
    `# ${say("Worded by a language model")}`,
    say("Read these before you send anything. Below each text stand your own words, on which it rests."),
    ...lists.flatMap(({ heading, worded }) => [
      `## ${heading}`,
      ...worded.map(({ text, facts }) => `**${text}**\n${listed(facts)}`),
    ]),
  ]);
}
