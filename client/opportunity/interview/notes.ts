// What somebody reads before an interview: when it is, what they may be asked, and their own lines that answer it.
import { interviewQuestions } from "../../../core/agent/interview-questions";
import type { InterviewStage, PracticeStory } from "../../../core/contract/interview";
import type { CaseInterview, OpportunityCaseDetail, RequirementReview } from "../../../core/contract/opportunity";
import { claimsOfResume, interviewBrief } from "../../../core/opportunity/interview/brief";
import type { LanguageCode } from "../../../core/text/language";
import { localDate } from "../../common/lang";
import { dotted } from "../../common/texts";

export interface InterviewNotes {
  questions: { question: string; why?: string }[];
  /** Of the posting, each with the lines of the résumé that show it; without any they need an answer of their own. */
  demands: { demand: string; lines: string[] }[];
  stories: readonly PracticeStory[];
  language: LanguageCode;
}

const LONG: Intl.DateTimeFormatOptions = { weekday: "long", day: "numeric", month: "long", year: "numeric" };

/** "Thursday, 14 January 2027 · 10:30"; "" while nobody knows. */
export const appointmentOf = ({ day, time }: CaseInterview) => (day ? dotted(localDate(day, LONG), time) : "");

const MOST_CLAIMS = 4;

const quotesOf = ({ evidence }: RequirementReview) => evidence.map(({ quote }) => quote);

export function notesFor(detail: OpportunityCaseDetail, stage: InterviewStage, language: LanguageCode): InterviewNotes {
  const { opportunity, reviews, interview } = detail;
  const demands = reviews[0]?.status === "SUCCEEDED" ? reviews[0].result.requirements : [];
  const answering = demands.flatMap(quotesOf);
  const claims = claimsOfResume(opportunity.artifact_snapshot.content.doc)
    .toSorted((one, other) => Number(answering.includes(other.claim)) - Number(answering.includes(one.claim)))
    .slice(0, MOST_CLAIMS);
  const brief = interviewBrief(opportunity, {
    stage,
    claims,
    practiceStories: [],
    package: { id: "", payloadHash: "" },
  });
  const told = interview?.stories ?? [];
  const inLanguage = told.filter((story) => story.language === language);
  return {
    questions: interviewQuestions(brief, language),
    demands: [...new Set(demands.map(({ requirementQuote }) => requirementQuote))].map((demand) => ({
      demand,
      lines: [...new Set(demands.filter((one) => one.requirementQuote === demand).flatMap(quotesOf))],
    })),
    language,
    stories: inLanguage.length ? inLanguage : told,
  };
}
