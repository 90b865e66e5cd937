// not translated: the texts of a file

import type { Content, CustomTableLayout, TDocumentDefinitions } from "pdfmake/interfaces";
import { dateIn } from "../../../../core/text/local-dates";
import { postingHref } from "../../../common/links";
import { dotted } from "../../../common/texts";
import { sampleNote } from "../../../documents/pdf/job-matches";
import { FONT, fitsOnePage, text } from "../../../documents/pdf/nodes";
import { pdfBytes } from "../../../documents/pdf/write";
import type { MarkedPick } from "../panel/use-marks";
import { ageText, sourceLabel } from "../rounds/picks";
import type { PickList } from "./list";

const CORAL = "#c63d2a";
const GREEN = "#1f6e49";
const AMBER = "#8a5a00";
const GREY = "#56544f";
const LIGHT_GREY = "#686560";
const SCORE_WIDTH = 42;

/**
 * Lines between the rows and none between the columns. The right padding alone keeps neighbouring
 * columns apart.
 */
const RULES: CustomTableLayout = {
  hLineColor: () => "#e7e4df",
  vLineWidth: () => 0,
  paddingLeft: () => 0,
  paddingRight: () => 10,
  paddingTop: () => 7,
  paddingBottom: () => 7,
};

/**
 * `||` and not `??` after the join: an empty list of reasons joins to "", which must also fall
 * back to the alignment text.
 */
const reasonOf = ({ match }: MarkedPick) => match.whyMatches?.join(" ") || (match.experienceAlignment ?? "");

/**
 * Gives a list of one line or of none, so that the caller can spread it and a pick without such
 * skills leaves no bare label behind.
 */
function skillLine(label: string, skills: readonly string[], color: string, marginTop: number): Content[] {
  return skills.length ? [text(`${label}: ${skills.join(", ")}`, { color, fontSize: 8.5, marginTop })] : [];
}

/**
 * Three cells, in the order of the headings and widths in `picksPdf`: score, job, reasons. A cell
 * that is an array is stacked from top to bottom.
 */
function rowOf(pick: MarkedPick): Content[] {
  const { job, match, mark } = pick;
  // Without a usable address the link line is left out of the cell altogether.
  const link = postingHref(job);
  const state = dotted(ageText(job.posted), mark.tailored && "resume tailored", mark.applied && "applied");
  return [
    text(`${match.score}%`, { bold: true, color: GREEN, fontSize: 13 }),
    [
      text(job.title, { bold: true }),
      text(dotted(job.company, job.location), { color: GREY, fontSize: 9 }),
      text(state, { color: LIGHT_GREY, fontSize: 8 }),
      ...(link ? [{ text: "Open the posting", link, color: CORAL, fontSize: 9, marginTop: 2 }] : []),
    ],
    [
      text(reasonOf(pick), { fontSize: 9 }),
      ...skillLine("Matched", match.matchedSkills, GREEN, 3),
      ...skillLine("Not in your resume", match.missingSkills, AMBER, 2),
    ],
  ];
}

/**
 * `today` can be passed in, so that the day in the text need not hang on the clock.
 */
export function picksPdf({ target, source, picks }: PickList, today = new Date()): TDocumentDefinitions {
  // With a place it reads "Jobs that match you: Nurse in Berlin"; an empty place adds nothing. The
  // document's info carries the same title.
  const title = `Jobs that match you: ${target.title}${target.place && ` in ${target.place}`}`;
  const day = dateIn("en", today, { day: "numeric", month: "long", year: "numeric" });
  const lead = `${sourceLabel(source)}. Scored against your resume on ${day}.`;
  // Goes into the table as its first row; `headerRows: 1` makes pdfmake repeat it on each page.
  const head = ["Match", "Job", "Why it fits"].map((heading) => text(heading, { bold: true }));
  // One setting for the whole table: a single pick whose title, reasons and skills fail
  // `fitsOnePage` lets all rows break across pages. With no picks `every` is true, which does no
  // harm to a table of headings.
  const dontBreakRows = picks.every((pick) =>
    fitsOnePage([pick.job.title, reasonOf(pick), [...pick.match.matchedSkills, ...pick.match.missingSkills].join()]),
  );
  return {
    pageSize: "A4",
    pageMargins: [40, 48],
    defaultStyle: { font: FONT, fontSize: 10 },
    info: { title },
    content: [
      text("Zelmora", { color: CORAL, bold: true, fontSize: 11 }),
      text(title, { bold: true, fontSize: 18, margin: [0, 4, 0, 2] }),
      text(`${lead} ${sampleNote(picks)}`.trim(), { color: GREY, fontSize: 9.5, marginBottom: 14 }),
      {
        table: { headerRows: 1, dontBreakRows, widths: [SCORE_WIDTH, "*", "*"], body: [head, ...picks.map(rowOf)] },
        layout: RULES,
      },
      text(
        "A score measures how well your resume fits the posting (title, skills, level, location). It is not a promise of an interview or a job.",
        { color: LIGHT_GREY, fontSize: 8, marginTop: 14 },
      ),
    ],
  };
}

/**
 * Builds the definition with the current day and hands it to the writer. `exportPicks` reaches it
 * through a dynamic import.
 */
export const picksPdfBytes = (list: PickList) => pdfBytes(picksPdf(list));
