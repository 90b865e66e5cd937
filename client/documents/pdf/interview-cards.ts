// not translated: a file, worded in the language of its document

import type { Content, CustomTableLayout } from "pdfmake/interfaces";
import type { InterviewStory } from "../../../core/contract/deliverable";
import type { LanguageCode } from "../../../core/text/language";
import { CE_PDF } from "../../kit/career/vocabulary";
import { completeStories } from "../complete";
import { type Say, STORY_STEPS, wordsIn } from "../words";
import { mixed, text } from "./nodes";
import { accentRule, BODY, type Report, reportPages, SUBTITLE, TITLE } from "./report";

const STEP_WIDTH = 64;
const STEP = { fontSize: 8.5, bold: true, color: CE_PDF.muted, characterSpacing: 0.4, marginTop: 2 };

/**
 * The same width and colour in both directions give the single cell of a card an even border on
 * all four sides.
 */
const FRAME: CustomTableLayout = {
  hLineWidth: () => 0.8,
  vLineWidth: () => 0.8,
  hLineColor: () => CE_PDF.rule,
  vLineColor: () => CE_PDF.rule,
  fillColor: () => "#ffffff",
  paddingLeft: () => 14,
  paddingRight: () => 14,
  paddingTop: () => 12,
  paddingBottom: () => 12,
};

/**
 * Returns a list so that the card can spread it: with nothing said, neither the label nor its
 * space above appears.
 */
function remark(label: string, color: string, said: string, marginTop: number): Content[] {
  if (!said) return [];
  return [mixed([[`${label}  `, { bold: true, color }], [said]], { fontSize: 9.5, color: CE_PDF.body, marginTop })];
}

/**
 * The frame is a table of one cell around the whole card, with the steps as a second table inside.
 * Steps without text are skipped, and without any step the inner table is left out rather than
 * built with an empty body.
 */
function card(story: InterviewStory, at: number, say: Say): Content {
  const steps = STORY_STEPS.flatMap(([key, label]) =>
    story[key] ? [[text(say(label), STEP), text(story[key], BODY)]] : [],
  );
  const stack: Content[] = [
    text(`${at + 1}. ${story.likelyQuestion || say("Question")}`, { ...TITLE, fontSize: 12.5, marginBottom: 8 }),
    ...(steps.length ? [{ table: { widths: [STEP_WIDTH, "*"], body: steps }, layout: "noBorders" }] : []),
    ...remark(say("Likely follow-ups"), CE_PDF.muted, story.followUps.join(" · "), 8),
    ...remark(say("Worth preparing"), CE_PDF.accent, story.missingDetail, 4),
  ];
  // The first card shares its page with the title and the lead; each later one starts a new page.
  return {
    table: { widths: ["*"], body: [[{ stack }]] },
    layout: FRAME,
    ...(at > 0 && { pageBreak: "before" }),
  };
}

/** One framed card a page, to take along to an interview. */
export function ceInterviewCardsPdf(
  given: readonly InterviewStory[],
  language: LanguageCode = "en",
  alsoAsked = "",
): Report {
  const say = wordsIn(language);
  // Fills in what saved stories lack, since card joins followUps without testing it.
  const stories = completeStories(given);
  const questions = stories.length === 1 ? "question" : "questions";
  // Singular and plural are two complete sentences to look up, because other languages may change
  // more than the noun. The number stays outside: two stories give "2 questions you are likely to
  // be asked" and so on.
  const lead = say(`${questions} you are likely to be asked, answered from work you confirmed.`);
  const content = [
    text(say("Interview cards"), TITLE),
    text(`${stories.length} ${lead}`, { ...SUBTITLE, marginTop: 2 }),
    accentRule([0, 8, 0, 14]),
    ...stories.map((story, at) => card(story, at, say)),
    ...(alsoAsked ? [text(alsoAsked, { ...BODY, marginTop: 12 })] : []),
  ];
  return reportPages(say("Interview cards"), content, language);
}
