// Interview cards: the strongest confirmed work, each under the question that it answers.
import type { InterviewStory } from "../../contract/deliverable";
import type { Facts } from "../../evidence/facts";
import type { LanguageCode } from "../../text/language";
import { sentencesIn, shortened } from "../../text/words";
import { skillOf } from "../../trades/skills/vocabulary";
import { factsIn } from "../career";
import { hasFigure, type Line, lineOf, standsAlone } from "../lines";
import { Pen, type WritingOptions } from "../pen";
import { asParagraph } from "../sentences";
import { toldOf } from "../told";
import type { Written } from "../written";
import { QUESTIONS } from "./phrases";
import { remitOf, tellingOf, type Work, worksOf } from "./telling";
import { THEMES, type Theme } from "./themes";

const MOST_STORIES = 6;
const MOST_FOLLOW_UPS = 3;
const WEIGHT_OF_SETTING = 4;
const LONGEST_QUOTE = 140;
const TITLE: Record<LanguageCode, string> = { en: "Interview cards", de: "Interviewkarten", th: "การ์ดสัมภาษณ์" };

/** Work that the person has told more about makes the better story, and so does work with an employer. */
function weightOf({ statement, entry }: Work, { strength }: Line): number {
  const setting = entry?.organisation ? WEIGHT_OF_SETTING : 0;
  return strength + setting + Object.values(toldOf(statement)).filter(({ length }) => length > 0).length;
}

function followUpsOf(line: Line, theme: Theme | undefined, language: LanguageCode): string[] {
  const ask = QUESTIONS[language];
  const tool = line.statement.technology.find((term) => skillOf(term)?.isProduct);
  const asked = [
    line.hasResult && line.hasFigure && ask.measured,
    tool && ask.tool(tool),
    theme?.[language][1],
    ask.again,
  ];
  return [...asked, !theme && ask.constraints].flatMap((question) => question || []).slice(0, MOST_FOLLOW_UPS);
}

function storyOf(work: Work, line: Line, theme: Theme | undefined, pen: Pen) {
  const ask = QUESTIONS[pen.language];
  const where = shortened(line.text);
  const told = tellingOf(work, pen, where);
  const remit = told.task ? undefined : remitOf(work, pen, where);
  const gaps = [
    !told.context && ask.context,
    !told.task && ask.task,
    !told.action && ask.action,
    !told.result && !line.hasResult && ask.result,
    told.result && !hasFigure(told.result) && ask.proof,
  ];
  // As the résumé has it.
  const quote = () => shortened(sentencesIn(pen.sentence(line.text, where, "line"))[0] ?? "", LONGEST_QUOTE);
  const story: InterviewStory = {
    likelyQuestion: theme?.[pen.language][0] ?? ask.quoting(quote()),
    situation: asParagraph([told.setting, told.context, told.scale, told.constraints]),
    task: remit?.text ?? told.task,
    action: asParagraph([told.action, told.decisions]),
    result: told.result,
    followUps: followUpsOf(line, theme, pen.language),
    missingDetail: gaps.filter(Boolean).join(" "),
    cardId: work.statement.cardId ?? "",
  };
  return { story, cardIds: [story.cardId, remit?.cardId ?? story.cardId] };
}

/** Without confirmed work there are no stories in it. */
export function writeStories(given: Facts, options: WritingOptions): Written<"interview_stories"> {
  const { language } = options;
  const facts = factsIn(given, language);
  const pen = new Pen(facts, options);
  const taken = new Set<Theme | undefined>();
  const written = worksOf(facts)
    .map((work) => ({ work, line: lineOf(work.statement, facts.language) }))
    .filter(({ line }) => standsAlone(line))
    .map((one) => ({ ...one, weight: weightOf(one.work, one.line) }))
    .sort((one, other) => other.weight - one.weight)
    .slice(0, MOST_STORIES)
    .map(({ work, line }) => {
      const theme = THEMES.find((one) => !taken.has(one) && one.words.test(line.text));
      taken.add(theme);
      return storyOf(work, line, theme, pen);
    });
  const stories = written.map(({ story }) => story);
  const open = stories.filter(({ missingDetail }) => missingDetail).length;
  return {
    kind: "interview_stories",
    language,
    title: [facts.person.name, TITLE[language]].filter(Boolean).join(" – "),
    content: { stories },
    evidence_ids: [...new Set(written.flatMap(({ cardIds }) => cardIds))],
    quality: {
      ...pen.quality(),
      unresolvedDecisions: open
        ? { status: "warn", note: pen.notes.openStories(open, stories.length) }
        : { status: "pass", note: pen.notes.nothingOpen },
    },
    blocked: pen.blocked,
    change_log: pen.withWorded([]),
  };
}
