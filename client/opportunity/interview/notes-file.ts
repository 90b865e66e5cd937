/*
 * Turns the interview notes into report blocks and saves them as a PDF. The order follows the
 * screen: appointment, invitation, questions, demands, stories.
 */
import type { CaseInterview, OpportunityCaseDetail } from "../../../core/contract/opportunity";
import { sayNow } from "../../common/lang";
import { dotted } from "../../common/texts";
import { ceReportPdf, type ReportBlock, under } from "../../documents/pdf/report";
import { savePdf } from "../../documents/pdf/write";
import { ceSlug } from "../../kit/career/texts";
import { appointmentOf, type InterviewNotes } from "./notes";

/**
 * A plain function and not a hook, because the texts are needed on a click, outside rendering.
 */
const say = (text: string) => sayNow(text, {});

/** What stands on the screen, to take along. */
export function saveNotes(
  { opportunity: { role_title, company_name } }: OpportunityCaseDetail,
  interview: CaseInterview,
  { questions, demands, stories, language }: InterviewNotes,
): Promise<void> {
  const noLine = say("Think about what you would say.");
  // Missing parts go in as empty strings and are not filtered here, unlike on the screen. Each
  // demand gives two blocks: one with three lines and one with none become heading, list, heading,
  // note. Each story gives four, its question and three paragraphs.
  const blocks: ReportBlock[] = [
    { h2: appointmentOf(interview) },
    { p: interview.invitation ?? "" },
    ...under({ h: say("What they may ask you") }, { ol: questions.map(({ question }) => question) }),
    ...under(
      { h: say("What the posting asks for, and your lines that answer it") },
      ...demands.flatMap(({ demand, lines }): ReportBlock[] => [
        { h2: demand },
        lines.length ? { ul: lines } : { note: noLine },
      ]),
    ),
    ...under(
      { h: say("Your stories") },
      ...stories.flatMap(({ likelyQuestion, situation, action, result }): ReportBlock[] => [
        { h2: likelyQuestion },
        ...[situation, action, result].map((p) => ({ p })),
      ]),
    ),
  ];
  const title = say("Prepare for the interview");
  const report = ceReportPdf({ title, subtitle: dotted(role_title, company_name), blocks, language });
  // An empty company name falls back to the role. The promise is returned so that the caller's
  // request lasts until saving is done.
  return savePdf(report, `${ceSlug(`interview ${company_name || role_title}`)}.pdf`);
}
