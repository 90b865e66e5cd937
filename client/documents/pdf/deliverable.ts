// not translated: a file, worded in the language of its document

import type { Content } from "pdfmake/interfaces";
import type { CaseStudy, Deliverable } from "../../../core/contract/deliverable";
import { filled } from "../../../core/resume/cv-page";
import { CE_CASE_SECTIONS, CE_PDF, CE_VERSIONS } from "../../kit/career/vocabulary";
import { completeCase, completeHead } from "../complete";
import type { ReportDeliverable } from "../kinds";
import { type Say, wordsIn } from "../words";
import { ceInterviewCardsPdf } from "./interview-cards";
import { jobMatchesBlocks } from "./job-matches";
import { ceLinkedinPdf } from "./linkedin";
import { text } from "./nodes";
import { ceReportPdf, type Report, type ReportBlock, under } from "./report";

/**
 * Opens with the result in one sentence and a note on whether the text may be shared, then follows
 * the order of CE_CASE_SECTIONS and CE_VERSIONS. Sections without text lose their headings as
 * well.
 */
function caseStudyBlocks(study: CaseStudy, say: Say): ReportBlock[] {
  const use = study.publicUseApproved
    ? "Based on confirmed evidence approved for public use."
    : "Private preparation copy. Approve the source evidence before sharing publicly.";
  return [
    { p: study.oneSentenceResult ?? "" },
    { note: say(use) },
    ...CE_CASE_SECTIONS.flatMap(([key, label]) => under({ h: say(label) }, { p: study[key] })),
    ...under({ h: say("Details still to confirm") }, { ul: study.openQuestions }),
    ...CE_VERSIONS.flatMap(([key, label]) => under({ h: say(label) }, { p: study.versions[key] })),
  ];
}

function workModelBlocks(statement: string, say: Say): ReportBlock[] {
  const note = say(
    "Prepared from the location, work preferences and authorization details you supplied. Review these details whenever your circumstances change.",
  );
  return [{ h: say("My work preferences and availability") }, { p: statement }, { note }];
}

/**
 * Picks the layout by kind. LinkedIn packs and interview stories have builders of their own; the
 * other kinds become blocks for the shared report. Each case returns, so a new kind of
 * ReportDeliverable needs a case here.
 */
function layoutOf(deliverable: ReportDeliverable, say: Say): Report {
  const { language } = deliverable;
  // An empty title in the content falls back to the title of the deliverable, so the report does
  // not open without a name.
  const report = (title: string, blocks: ReportBlock[]) =>
    ceReportPdf({ title: title || deliverable.title, subtitle: say("Personal career portfolio"), blocks, language });
  switch (deliverable.kind) {
    case "linkedin_pack":
      // Only the pack is handed over, without an audit, so this file shows the new texts but no
      // findings.
      return ceLinkedinPdf({ pack: deliverable.content }, language);
    case "interview_stories":
      return ceInterviewCardsPdf(deliverable.content.stories, language, deliverable.content.alsoAsked);
    case "case_study":
      // Completed before use, because a saved case study may lack whole parts and caseStudyBlocks
      // reads study.versions directly.
      return report(deliverable.content.title, caseStudyBlocks(completeCase(deliverable.content), say));
    case "work_model":
      return report(deliverable.title, workModelBlocks(deliverable.content.text ?? "", say));
    case "job_matches":
      return report(deliverable.content.title, jobMatchesBlocks(deliverable.content.rounds));
  }
}

/**
 * Collects the notes of quality checks that did not pass and whatever was left out. Returns
 * nothing when no note remains, so a document without open points ends with its own content.
 */
function reviewNotes(deliverable: Deliverable, say: Say): Content[] {
  const { quality, blocked } = completeHead(deliverable);
  // Each interview card says itself what is still to be prepared.
  const isSaid = (check: string) => deliverable.kind === "interview_stories" && check === "unresolvedDecisions";
  // A passed check turns into an empty text, which filled removes. For something left out, the
  // reason is preferred and the text itself is only the fallback: a blocked "40%" with the reason
  // "Not confirmed." is listed as "Left out: Not confirmed."
  const notes = filled([
    ...Object.entries(quality).map(([check, { status, note }]) => (status === "pass" || isSaid(check) ? "" : note)),
    ...blocked.map((one) => `${say("Left out:")} ${one.reason || one.text}`),
  ]);
  if (!notes.length) return [];
  return [
    text(say("Review notes"), { fontSize: 14, bold: true, margin: [0, 20, 0, 8], headlineLevel: 1 }),
    text(notes.join("\n\n"), { fontSize: 9, color: CE_PDF.muted }),
  ];
}

/** A report in the layout of its kind, closed by what is still to be looked at and what it leaves out. */
export function ceDeliverablePdf(deliverable: ReportDeliverable): Report {
  const say = wordsIn(deliverable.language);
  const report = layoutOf(deliverable, say);
  // The notes are appended after the layout is done, so they follow the last block or card. The
  // info set here replaces what the layout put there.
  return {
    ...report,
    content: [...report.content, ...reviewNotes(deliverable, say)],
    info: { title: deliverable.title, subject: "Personal career documents" },
  };
}
