// Interview cards: confirmed work that has something to tell, each piece under a question that it surely answers.
import type { InterviewStory } from "../../contract/deliverable";
import { measuresIn } from "../../evidence/amounts";
import { isJob, newestFirst } from "../../evidence/career";
import type { Facts, Statement } from "../../evidence/facts";
import { rowsIn } from "../../evidence/own-line";
import { isRunning } from "../../evidence/printed-dates";
import { quoted } from "../../evidence/quoting";
import { saidIn, summedUpIn } from "../../evidence/same-work";
import { tellerOf, tellingWordsOf } from "../../jobs/match/tellers";
import { tellsDeed } from "../../text/deeds";
import { guidesOthers } from "../../text/guides-others";
import type { LanguageCode } from "../../text/language";
import { shortened, wordsIn } from "../../text/words";
import { skillOf } from "../../trades/skills/vocabulary";
import { openingForm } from "../../wording/english/verb-phrase";
import { capitalised } from "../../wording/rule";
import { factsIn } from "../career";
import { leftNotes } from "../left-notes";
import { covers, hasFigure, type Line, lineOf, standsAlone, weightOf } from "../lines";
import { Pen, type WritingOptions } from "../pen";
import { asParagraph } from "../sentences";
import { toldOf } from "../told";
import type { Written } from "../written";
import { namedBy } from "./note-topic";
import { QUESTIONS } from "./phrases";
import { spokenJob, storyIn, type Telling, tellingOf, underHeading, type Work, worksIn } from "./telling";
import { themeOf } from "./themes";

const MOST_STORIES = 8;
/** Beside so many whole stories nobody tells a bare deed, and beside any deed no duty. */
const ENOUGH_STORIES = 3;
const MOST_FOLLOW_UPS = 2;
/** "The Thursday music" names no trouble. */
const FEWEST_OF_TROUBLE = 6;
/** Nobody asks what somebody did all day in a job long before. */
const MOST_JOBS_TOLD = 3;
/**
 * What the job asks for comes before all that somebody leads with elsewhere. What they told when they were asked for it
 * answers better than what only has its words.
 */
const WEIGHT_OF_ANSWER = 200;
const WEIGHT_OF_DEMAND = 100;
const WEIGHT_OF_SETTING = 4;
/** What its owner has told the story of is what they want to tell. */
const WEIGHT_OF_DETAIL = 3;
/** Of a note that nobody has put into words its length tells best whether it has a story. */
const WORDS_OF_WEIGHT = 8;
const MOST_FOR_LENGTH = 5;
const TITLE: Record<LanguageCode, string> = { en: "Interview cards", de: "Interviewkarten", th: "การ์ดเตรียมสัมภาษณ์" };

/** What an interviewer asks, and how they go on. */
interface Prompt {
  question: string;
  followUp?: string | undefined;
}

interface Candidate {
  work: Work;
  line: Line;
  /** What the job asks for and this work surely answers. */
  demands: readonly string[];
  /** It says more than what was to be done, or the job has the same to do. */
  hasStory: boolean;
  /** It says what the trouble was or what came of it. */
  isTold: boolean;
  weight: number;
}

const detailsTold = ({ statement }: Work) =>
  Object.values({ ...toldOf(statement), ...storyIn(statement) }).filter(({ length }) => length > 0).length;

/** "40 min after that": what it was before stands in another note. */
const FOLLOWS_OTHER = /^(?:\S+ ){0,3}(?:after that|before that|danach|davor)(?!\p{L})/iu;
const isNote = ({ statement }: Work) => statement.source === "Notes";

/** Whoever was asked about their work tells what they did. */
const isDeed = ({ text, statement }: Line) =>
  statement.source === "User answer" || Boolean(openingForm(text)) || tellsDeed(text) || guidesOthers(text);

/** In a job that lasts, the past is for what was done once: "Moved 60 reports", "I caught a false claim". */
const tellsOneDeed = ({ text }: Line) => openingForm(capitalised(text.replace(/^I /, ""))) === "past";

/** A posting's lines also name its title, its place and what the employer offers: only what is to be done can be told about. */
const isTask = (demand: string) =>
  ["base", "gerund"].includes(openingForm(demand) ?? "") || tellsDeed(demand) || ADDRESSED.test(demand);
const ADDRESSED =
  /^(?:Sie|Du) (?!(?:sind|bist|haben|hast|können|kannst|erhalten|erhältst|bekommen|bekommst|finden) )\p{Ll}+ /u;

/** One word that both have is chance. */
const holds = (line: string, demand: string) => tellingWordsOf(demand).length > 1 && tellerOf([line])(demand);

function candidatesIn(facts: Facts, demands: readonly string[]): Candidate[] {
  /** What the person was asked for when they told this; of an answer in several lines nobody knows which. */
  const askedFor = ({ statement }: Work) => {
    const told = facts.answers.find(
      ({ answer }) => !statement.cardId && rowsIn(answer).length <= 1 && covers(answer, statement.claim),
    );
    return demands.filter((demand) => told?.question.includes(demand));
  };
  const candidates = worksIn(facts)
    .map((work) => ({ work, line: lineOf(work.statement, facts.language) }))
    .filter(
      ({ work, line }) =>
        standsAlone(line) &&
        !FOLLOWS_OTHER.test(line.text) &&
        (line.hasResult || line.hasFigure || isNote(work) || isDeed(line) || detailsTold(work) > 0),
    )
    .map(({ work, line }) => {
      const asked = askedFor(work);
      // "TradeNet permit reject = HS code" has the posting's words, and tells of no work.
      const tellsWork = line.hasFigure || detailsTold(work) > 0 || !isNote(work) || isDeed(line);
      const isNamed = isNote(work) ? namedBy(line.text) : () => false;
      const held = demands.filter(
        (demand) => tellsWork && (isNamed(demand) || (isTask(demand) && holds(line.text, demand))),
      );
      const weight =
        weightOf(line, work.statement.cardId, facts) +
        WEIGHT_OF_DETAIL * detailsTold(work) +
        (work.statement.isJotted ? Math.min(wordsIn(line.text).length / WORDS_OF_WEIGHT, MOST_FOR_LENGTH) : 0) +
        (asked.length ? WEIGHT_OF_ANSWER : held.length ? WEIGHT_OF_DEMAND : 0) +
        (work.entry?.organisation ? WEIGHT_OF_SETTING : 0);
      const isTold = line.hasResult || detailsTold(work) > 0 || asked.length > 0 || isNote(work);
      return {
        work,
        line,
        // A line that says no more than the posting would only repeat the question.
        demands: [...asked, ...held.filter((demand) => !covers(demand, line.text))],
        hasStory: isTold || line.hasFigure || held.length > 0,
        isTold: isTold || (held.length > 0 && tellsOneDeed(line)),
        weight,
      };
    })
    .sort((one, other) => other.weight - one.weight);
  const told = candidates.filter(({ isTold }) => isTold);
  const deeds = candidates.filter(({ isTold, line }) => isTold || tellsOneDeed(line));
  return told.length >= ENOUGH_STORIES ? told : deeds.length ? deeds : candidates;
}

/** Nobody works with it as with a program. */
const STANDARD = /^(?:ISO|DIN|EN|IATF|IEC)(?![a-z])/i;

function followUpsOf(line: Line, prompt: Prompt, language: LanguageCode): string[] {
  const ask = QUESTIONS[language];
  const tool = line.statement.technology.find((term) => skillOf(term)?.isProduct && !STANDARD.test(term));
  const asked = [line.hasResult && line.hasFigure && ask.measured, tool && ask.tool(tool), prompt.followUp];
  return [...asked, ask.constraints, ask.again].flatMap((question) => question || []);
}

const NOTHING_TOLD = { situation: "", task: "", action: "", result: "", missingDetail: "" };

/** What somebody jotted down before they put it into sentences, where these leave some of it untold. */
function noteBehind({ source, claim, excerpt, noted = excerpt }: Statement, told: Telling, pen: Pen): string {
  const { context, task, action, scale, constraints, result } = told;
  const isWhole = summedUpIn([claim, context, task, action, scale, constraints, result])(noted);
  return source === "Notes" && !isWhole ? quoted(noted, pen.language, Number.POSITIVE_INFINITY) : "";
}

/** A note that only its owner can put into words is quoted. */
function storyOf({ work, line }: Candidate, prompt: Prompt, pen: Pen): InterviewStory {
  const ask = QUESTIONS[pen.language];
  const where = shortened(line.text);
  const isJotted = work.statement.isJotted === true;
  const followUps = followUpsOf(line, prompt, pen.language);
  const cardId = work.statement.cardId ?? "";
  if (isJotted && !storyIn(work.statement)) {
    const note = quoted(work.statement.excerpt, pen.language, Number.POSITIVE_INFINITY);
    return { likelyQuestion: prompt.question, ...NOTHING_TOLD, note, followUps, cardId };
  }
  const told = tellingOf(work, pen, where);
  const note = noteBehind(work.statement, told, pen);
  // Nobody prepares five answers a card: the one that the story lacks most. Whoever was asked has said what they can.
  const wasAsked = work.statement.cardId === null || isJotted || note !== "";
  const gaps = [
    !told.result && !line.hasResult && ask.result,
    told.result && !hasFigure(told.result) && ask.proof,
    !told.context && ask.context,
  ];
  return {
    likelyQuestion: prompt.question,
    situation: asParagraph([told.setting, told.duty, told.context, told.scale, told.constraints]),
    task: underHeading(told.task),
    action: asParagraph([told.action, told.decisions]),
    result: underHeading(told.result),
    ...(note && { note }),
    followUps,
    missingDetail: (!wasAsked && gaps.find(Boolean)) || "",
    cardId,
  };
}

/** With the notes that a résumé cannot hold. */
const withStories = (facts: Facts, { further }: Facts, language: LanguageCode): Facts => ({
  ...facts,
  further: [...facts.further, ...further.filter(({ isJotted, languages }) => isJotted && languages.includes(language))],
});

/** `demands`: what the posting asks for that somebody applies to. Work without a story has no card, so there may be none. */
export function writeStories(
  given: Facts,
  options: WritingOptions,
  demands: readonly string[] = [],
): Written<"interview_stories"> {
  const { language } = options;
  const facts = withStories(factsIn(given, language), given, language);
  const pen = new Pen(facts, options);
  const ask = QUESTIONS[language];
  const latest = newestFirst(facts.roles.filter(isJob)).slice(0, MOST_JOBS_TOLD);
  const asked = new Set<string>();
  const isNew = (question: string) => !asked.has(question) && Boolean(asked.add(question));

  /** The first that fits and is still free: a posting's own words, what such a deed is asked for anywhere, or the job itself. */
  function promptFor({ work, line, demands, hasStory }: Candidate): Prompt | undefined {
    if (!hasStory) return undefined;
    const theme = themeOf(line)?.[language];
    const job = work.entry && spokenJob(work.entry, pen);
    const isOver = !isRunning(work.entry?.period ?? null, options.today);
    const hasTrouble = wordsIn(storyIn(work.statement)?.context ?? "").length >= FEWEST_OF_TROUBLE;
    const prompts: Prompt[] = [
      ...demands.map((demand) => ({ question: ask.demanded(demand) })),
      ...(theme ? [{ question: theme[0], followUp: theme[1] }] : []),
      ...(hasTrouble ? [{ question: ask.handled(job ?? "") }] : []),
      ...(job && line.hasResult && measuresIn(line.text).length ? [{ question: ask.achieved(job, isOver) }] : []),
      ...(job && latest.some((role) => role === work.entry)
        ? [{ question: ask.work(job), followUp: ask.mostTime }]
        : []),
      ...(job && (line.hasResult || isNote(work) || (!isOver && tellsOneDeed(line)))
        ? [{ question: ask.example(job), followUp: ask.ownPart }]
        : []),
    ];
    // Any piece of work answers these.
    if (isNote(work) || (!job && detailsTold(work)))
      prompts.push({ question: ask.example("") }, { question: ask.another }, { question: ask.more });
    return prompts.find(({ question }) => isNew(question));
  }

  const told: { entry: Work["entry"]; text: string; says: (text: string) => boolean }[] = [];
  const written = candidatesIn(facts, demands)
    .flatMap((candidate) => {
      const { text } = candidate.line;
      const { entry } = candidate.work;
      const says = saidIn(text);
      // A note or a profile may tell once more what a line of the résumé does.
      const isRetold = told.some(
        (other) => (!entry || !other.entry || entry === other.entry) && (other.says(text) || says(other.text)),
      );
      const prompt = isRetold ? undefined : promptFor(candidate);
      if (!prompt) return [];
      told.push({ entry, text, says });
      return { candidate, prompt };
    })
    .slice(0, MOST_STORIES)
    .map(({ candidate, prompt }) => storyOf(candidate, prompt, pen));
  const stories = written.map((story) => ({
    ...story,
    followUps: story.followUps.filter(isNew).slice(0, MOST_FOLLOW_UPS),
  }));
  const open = stories.filter(({ missingDetail }) => missingDetail).length;
  const isTold = ({ cardId }: Statement) => stories.some((story) => story.cardId === cardId);
  const texts = stories.map(({ situation, task, action, result }) => asParagraph([situation, task, action, result]));
  const besides = leftNotes(given, language, texts, isTold);
  return {
    kind: "interview_stories",
    language,
    title: [facts.person.name, TITLE[language]].filter(Boolean).join(" – "),
    content: { stories, ...(besides && { alsoAsked: besides }) },
    evidence_ids: [...new Set(stories.map(({ cardId }) => cardId))].filter(Boolean),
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
