// Interview cards: confirmed work that has something to tell, each piece under the question that it answers.
import type { InterviewStory } from "../../contract/deliverable";
import { entriesOf, type Facts } from "../../evidence/facts";
import { answersDemand, closenessOf, topicOf } from "../../jobs/match/closeness";
import { tellsDeed } from "../../text/deeds";
import { guidesOthers } from "../../text/guides-others";
import type { LanguageCode } from "../../text/language";
import { sentencesIn, shortened } from "../../text/words";
import { skillOf } from "../../trades/skills/vocabulary";
import { openingForm } from "../../wording/english/verb-phrase";
import { factsIn } from "../career";
import { covers, hasFigure, type Line, lineOf, standsAlone } from "../lines";
import { Pen, type WritingOptions } from "../pen";
import { asParagraph } from "../sentences";
import { toldOf } from "../told";
import type { Written } from "../written";
import { QUESTIONS } from "./phrases";
import { isWork, remitOf, tellingOf, type Work } from "./telling";
import { THEMES } from "./themes";

const MOST_STORIES = 6;
const MOST_FOLLOW_UPS = 2;
const WEIGHT_OF_DEMAND = 8;
const WEIGHT_OF_SETTING = 4;
const LONGEST_QUOTE = 140;
const TITLE: Record<LanguageCode, string> = { en: "Interview cards", de: "Interviewkarten", th: "การ์ดเตรียมสัมภาษณ์" };

/** What an interviewer asks, and how they go on. */
interface Prompt {
  question: string;
  followUp?: string | undefined;
}

interface Candidate {
  work: Work;
  line: Line;
  /** What the job asks for and this work answers. */
  demand: string | undefined;
  /** It has to do with something that the job asks for. */
  isOfJob: boolean;
  /** It says more than what was to be done. */
  hasStory: boolean;
  weight: number;
}

const detailsTold = ({ statement }: Work) => Object.values(toldOf(statement)).filter(({ length }) => length > 0).length;

/** Whoever was asked about their work tells what they did. */
const isDeed = ({ text, statement }: Line) =>
  statement.source === "User answer" || Boolean(openingForm(text)) || tellsDeed(text) || guidesOthers(text);

/**
 * Finds what a posting asks for that a piece of work answers: the closest to it, else what its owner told it for. What only
 * speaks of the same place or things is no answer.
 */
function demandFinder({ answers }: Facts, demands: readonly string[]) {
  const topics = demands.map((demand) => ({ demand, topic: topicOf(demand) }));
  return ({ statement }: Work, { text }: Line): Pick<Candidate, "demand" | "isOfJob"> => {
    const own = topicOf(text);
    const close = topics
      .map(({ demand, topic }) => ({ demand, closeness: closenessOf(topic, own) }))
      .filter(({ closeness }) => closeness)
      .sort((one, other) => other.closeness - one.closeness);
    const told = statement.cardId ? undefined : answers.find(({ answer }) => covers(answer, statement.claim));
    const demand =
      close.find((one) => answersDemand(text, one.demand))?.demand ??
      demands.find((one) => told?.question.includes(one));
    return { demand, isOfJob: close.length > 0 || demand !== undefined };
  };
}

function candidatesIn(facts: Facts, demands: readonly string[]): Candidate[] {
  const demandOf = demandFinder(facts, demands);
  const works: Work[] = [
    ...entriesOf({ ...facts, education: [] }).flatMap((entry) =>
      entry.statements.map((statement) => ({ statement, entry })),
    ),
    ...facts.further.map((statement) => ({ statement, entry: undefined })),
  ];
  return works
    .filter(({ statement }) => isWork(statement))
    .map((work) => ({ work, line: lineOf(work.statement, facts.language) }))
    .filter(({ line }) => standsAlone(line) && (line.hasResult || isDeed(line)))
    .map(({ work, line }) => {
      const { demand, isOfJob } = demandOf(work, line);
      const hasStory = line.hasResult || line.hasFigure || detailsTold(work) > 0;
      const weight =
        line.strength +
        detailsTold(work) +
        (isOfJob ? WEIGHT_OF_DEMAND : 0) +
        (work.entry?.organisation ? WEIGHT_OF_SETTING : 0);
      return { work, line, demand, isOfJob, hasStory, weight };
    })
    .sort((one, other) => other.weight - one.weight);
}

function followUpsOf(line: Line, prompt: Prompt, language: LanguageCode): string[] {
  const ask = QUESTIONS[language];
  const tool = line.statement.technology.find((term) => skillOf(term)?.isProduct);
  const asked = [line.hasResult && line.hasFigure && ask.measured, tool && ask.tool(tool), prompt.followUp];
  return [...asked, ask.constraints, ask.again].flatMap((question) => question || []);
}

function storyOf({ work, line }: Candidate, prompt: Prompt, pen: Pen) {
  const ask = QUESTIONS[pen.language];
  const where = shortened(line.text);
  const told = tellingOf(work, pen, where);
  const remit = told.task ? undefined : remitOf(work, pen, where);
  // Nobody prepares five answers a card: the one that the story lacks most. Whoever was asked has said what they can.
  const wasAsked = work.statement.cardId === null;
  const gaps = [
    !told.result && !line.hasResult && ask.result,
    told.result && !hasFigure(told.result) && ask.proof,
    !told.context && ask.context,
  ];
  const story: InterviewStory = {
    likelyQuestion: prompt.question,
    situation: asParagraph([told.setting, told.context, told.scale, told.constraints]),
    task: remit?.text ?? told.task,
    action: asParagraph([told.action, told.decisions]),
    result: told.result,
    followUps: followUpsOf(line, prompt, pen.language),
    missingDetail: (!wasAsked && gaps.find(Boolean)) || "",
    cardId: work.statement.cardId ?? "",
  };
  return { story, cardIds: [story.cardId, remit?.cardId ?? ""] };
}

/** `demands`: what the posting asks for that somebody applies to. Work without a story has no card, so there may be none. */
export function writeStories(
  given: Facts,
  options: WritingOptions,
  demands: readonly string[] = [],
): Written<"interview_stories"> {
  const { language } = options;
  const facts = factsIn(given, language);
  const pen = new Pen(facts, options);
  const ask = QUESTIONS[language];
  const candidates = candidatesIn(facts, demands);
  const isOfTrade = candidates.some(({ isOfJob }) => isOfJob);
  const asked = new Set<string>();
  const isNew = (question: string) => !asked.has(question) && Boolean(asked.add(question));

  function promptFor({ line, demand, isOfJob, hasStory }: Candidate): Prompt | undefined {
    if (demand) return { question: ask.demanded(demand) };
    // Nobody asks about a bare duty that the job does not have.
    if (!hasStory) return undefined;
    const theme = THEMES.find((one) => !asked.has(one[language][0]) && one.words.test(line.text));
    if (theme) return { question: theme[language][0], followUp: theme[language][1] };
    // Work for another trade is asked about only for what came of it, once there is some for this one.
    if (isOfTrade && !isOfJob && !line.hasResult) return undefined;
    // As the résumé has it.
    const quote = shortened(sentencesIn(pen.sentence(line.text, "", "line"))[0] ?? "", LONGEST_QUOTE);
    return { question: ask.quoting(quote) };
  }

  const written = candidates
    .flatMap((candidate) => {
      const prompt = promptFor(candidate);
      return prompt && isNew(prompt.question) ? { candidate, prompt } : [];
    })
    .slice(0, MOST_STORIES)
    .map(({ candidate, prompt }) => storyOf(candidate, prompt, pen));
  const stories = written.map(({ story }) => ({
    ...story,
    followUps: story.followUps.filter(isNew).slice(0, MOST_FOLLOW_UPS),
  }));
  const open = stories.filter(({ missingDetail }) => missingDetail).length;
  return {
    kind: "interview_stories",
    language,
    title: [facts.person.name, TITLE[language]].filter(Boolean).join(" – "),
    content: { stories },
    evidence_ids: [...new Set(written.flatMap(({ cardIds }) => cardIds))].filter(Boolean),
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
