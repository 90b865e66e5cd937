// One piece of work as its owner would tell it: situation, task, action, result. What they have not said stays "".

import { measuresIn, statesAmount } from "../../evidence/amounts";
import { kindOfClaim } from "../../evidence/card-kind";
import { reworded } from "../../evidence/cards";
import { claimsNothing } from "../../evidence/claims-nothing";
import { headFields, keyOf } from "../../evidence/entries";
import type { FactEntry, Facts, Statement } from "../../evidence/facts";
import { type NoteStory, storyOfNote } from "../../evidence/note-story";
import { isRunning } from "../../evidence/printed-dates";
import { saidIn, summedUpIn } from "../../evidence/same-work";
import { partsOf, resultOf } from "../../evidence/statement-parts";
import { saysAll } from "../../evidence/told-already";
import type { LanguageCode } from "../../text/language";
import { thaiJoin } from "../../text/thai";
import { isWholeSentence } from "../../text/whole-sentence";
import { sentencesIn, stemsOf } from "../../text/words";
import { asVerbPhrase, openingForm } from "../../wording/english/verb-phrase";
import { verbOf } from "../../wording/english/verbs";
import { capitalised, uncapitalised } from "../../wording/rule";
import { tidyLine } from "../../wording/tidy";
import { atEmployer } from "../employers";
import { figuresIn } from "../guard/figures";
import { covers, isToldInPresent, keywordsIn, statesResult, tellsWhatWasDone, usedBy } from "../lines";
import type { Pen } from "../pen";
import { asParagraph, asSentence, withoutStop, words } from "../sentences";
import { spokenTitle, withArticle } from "../titles";
import { toldOf } from "../told";
import { asGermanDuty, asGermanSubject, CHANGE, isDoneOnce, withIch } from "./german";
import { TELLING } from "./phrases";
import { settingAt } from "./setting";

export interface Work {
  statement: Statement;
  /** The role or project that it belongs to. */
  entry: FactEntry | undefined;
}

/** In the document's language where that can be had. */
export interface Telling {
  /** Where and as what. */
  setting: string;
  /** The line that it belongs to, where that only names what was to be done and its owner has told what they did. */
  duty: string;
  context: string;
  task: string;
  action: string;
  decisions: string;
  constraints: string;
  scale: string;
  result: string;
  /** All of it but the setting in one piece, for a running text: an outcome without its trouble and its deed says nothing. */
  account(): string;
}

const TAIL = /^(?:[,;] (?:and )?| and |,? which | that )$/;
/** In "…, supporting projects that cut cost" the outcome is that of the projects. */
const ENDS_IN_ASIDE = /, \w+ing [^,]{1,80}$/;
const LEADS_TO = /^(?:resulting in|resulted in|leading to|which led to) /;
const SHORTEST_SENTENCE_WORDS = 5;
/** "Persuading the manager before there was proof", "Nur die eigenen Wagen": nobody says that without having been asked. */
const ONLY_ANSWERS = /^(?:\p{L}\p{Ll}+ing|[Oo]nly|[Nn]ur) /u;
const PERSONAL = /^(?:I|We|My|Ich|Wir|Meine?) |^(?:ฉัน|ผม|ดิฉัน|เรา)/;

/** Neither a list of terms nor a licence or a trait, nor why a job ended. */
export const isWork = (statement: Statement) =>
  !keywordsIn(statement).length && !kindOfClaim(statement.claim) && !claimsNothing(statement.claim);

/** The job of a note. Of several posts with one employer nobody knows which, unless the note says when. */
function jobOf({ of, excerpt }: Statement, { roles }: Facts): FactEntry | undefined {
  // A job that only the profile has is known by its head.
  const job = of && roles.find((role) => keyOf(role.mark ?? { ...of, ...headFields(role) }) === keyOf(of));
  const isOnlyPost = roles.every((other) => other === job || other.organisation !== job?.organisation);
  return !job || isOnlyPost || YEAR.test(excerpt) ? job : { ...job, title: "", period: null };
}
const YEAR = /(?<!\d)(?:19|20)\d\d(?!\d)/;

/** Every confirmed piece of work that has a card. */
export const worksOf = (facts: Facts) => worksIn(facts).filter(({ statement }) => statement.cardId);

export function worksIn(facts: Facts): Work[] {
  const entries = [...facts.roles, ...facts.sections.flatMap((section) => section.entries)];
  return [
    ...entries.flatMap((entry) => entry.statements.map((statement) => ({ statement, entry }))),
    ...facts.further.map((statement) => ({ statement, entry: jobOf(statement, facts) })),
  ].filter(({ statement }) => isWork(statement));
}

function inGerman(line: string, isOver: boolean): string {
  const own = withIch(line);
  if (own || isWholeSentence(line)) return own;
  const subject = asGermanSubject(line);
  if (CHANGE.test(subject)) return `Mir gelang ${subject}`;
  if (subject && statesResult(line)) return `Ein Ergebnis meiner Arbeit war ${subject}`;
  const duty = subject && `Zu meinen Aufgaben ${isOver || isDoneOnce(line) ? "gehörte" : "gehört"} ${subject}`;
  return asGermanDuty(line, isOver) || duty;
}

/** "Rewired 70 houses": no table has every verb, but only a verb stands so before an object. */
const UNLISTED_VERB = /^\p{Lu}\p{Ll}{2,20}ed (?:\d|an? |the )/u;

const inThePast = (line: string) =>
  asVerbPhrase(line, "past") ?? (UNLISTED_VERB.test(line) ? uncapitalised(withoutStop(line)) : null);

/** "Take up was 81%", "Stock out of date is under 700": the verb comes later, so what stands first is a thing. */
const NAMES_FIRST =
  /^\p{Lu}\p{Ll}+(?: (?!that|which|who|when|where|what|and)[\p{Ll}\d-]+){0,5} (?:is|are|was|were|has|had|went|fell|rose|takes?|took|dropped|came|costs?)(?!\p{L})/u;

function inEnglish(line: string, isOver: boolean): string {
  if (NAMES_FIRST.test(line)) return "";
  const remit = /^(?:Was |Am |Been )?((?:responsible|accountable) for .+|in charge of .+|involved in .+)$/i.exec(
    line,
  )?.[1];
  if (remit) return `I ${isOver || line.startsWith("Was ") ? "was" : "am"} ${uncapitalised(remit)}`;
  // "Running a kitchen of 7" still goes on in a job that does.
  const isRunning = !isOver && openingForm(line) === "gerund";
  const phrase = (isRunning && asVerbPhrase(line, "base")) || (asVerbPhrase(capitalised(line)) ?? inThePast(line));
  return phrase ? `I ${phrase}` : "";
}

/** "Plan rotas" could be a thing. Among lines in the present tense it is something that the person does. */
function withSubject(claim: string, entry: FactEntry | undefined, today: Date): string {
  const [, first = ""] = /^(\w+) (?!of |and )\p{Ll}/u.exec(claim) ?? [];
  const isDone =
    !NAMES_FIRST.test(claim) && entry && isToldInPresent(entry, today) && verbOf(first, "base") && !openingForm(claim);
  return isDone ? `I ${uncapitalised(claim)}` : claim;
}

/** A line of a résumé gets its subject back where that is safe; whatever else the person wrote is said as they wrote it. */
const spoken = (text: string, language: LanguageCode, isOver = true): string =>
  spokenTogether([text], language, isOver)[0] ?? "";

/** "Wagons on time went up. Took a year": behind a subject of another kind nobody knows who or what it was. */
function spokenTogether(texts: readonly string[], language: LanguageCode, isOver: boolean): string[] {
  let isOwn = true;
  const say = (sentence: string) => {
    const bare = withoutStop(sentence);
    const said = language !== "th" && (language === "de" ? inGerman : inEnglish)(bare, isOver);
    if (said && isOwn) return said;
    isOwn = /^This /.test(sentence) || PERSONAL.test(sentence);
    return sentence;
  };
  return texts.map((text) => asParagraph(sentencesIn(text).map(say)));
}

/** "Automated the statement and saved 11 hours" ends in "This saved 11 hours". */
function asOutcome(tail: string): string | null {
  if (LEADS_TO.test(tail)) return tail.replace(LEADS_TO, "This led to ");
  // "Open rate up from 21%" opens with no verb, though it looks like one.
  const phrase = openingForm(capitalised(tail)) === "base" ? null : asVerbPhrase(capitalised(tail), "past");
  return phrase && `${/^(?:won|achieved|exceeded)\b/.test(phrase) ? "I" : "This"} ${phrase}`;
}

/** "Mainly by checking the moulds" is what they did, too: behind "by" only a verb stands. */
function deedBehind(means: string): string | null {
  const [, adverb = "", gerund = "", rest = ""] = /^(?:(\w+) )?by (\w+ing)( .+)$/.exec(means) ?? [];
  const verb = verbOf(gerund, "gerund");
  return verb && !/\b(?:and|or) \w+ing\b/.test(rest) ? `I ${words(adverb, verb.past)}${rest}` : null;
}

/** An outcome that has its own subject, or needs none, stands for itself: "Complaints fell", "Kosten um 8 % gesenkt". */
function ownSentence(tail: string, language: LanguageCode): string | null {
  const own = tail.replace(/^(?:dadurch|damit) (?=\p{Lu})/u, "");
  const bare = capitalised(own);
  // "…, reduziert und vakuumiert" goes on with the deed.
  if (language === "de") return bare !== own || /^(?:Wodurch|Sodass|Dadurch|Damit) /.test(bare) ? null : bare;
  return /^So that /.test(bare) || ["past", "gerund"].includes(openingForm(bare) ?? "") ? null : bare;
}

/** A claim as what was done and what came of it. It is parted only where both halves are whole sentences. */
function deedAndOutcome(claim: string, language: LanguageCode, isOver: boolean): { deed: string; outcome: string } {
  const [opening = "", ...rest] = sentencesIn(claim);
  const first = withoutStop(opening);
  const { result, actions } = partsOf(first);
  const [deed = ""] = actions;
  const parted = (...texts: [did: string, ...came: string[]]) => {
    // What has an outcome is done.
    const [deed = "", ...came] = spokenTogether(texts, language, isOver || Boolean(texts[0] && texts[1]));
    return { deed, outcome: asParagraph(came) };
  };
  // "The pump ran day and night. I turned it down": what they did is no outcome, and what was there before no deed.
  if (rest.some((sentence) => PERSONAL.test(sentence))) return parted(claim);
  if (!result) return resultOf(rest.join(" ")) ? parted(first, ...rest) : parted(claim);
  if (deed !== first && first.startsWith(result)) {
    const means = first.slice(result.length).replace(/^[, ]+/, "");
    // "Durch tägliche Unterweisung" names the deed itself.
    const isNamed = /^(?:durch (?:\S+ \S|\p{Lu})|\w+ (?:I|we) )/u.test(means);
    const isVerb = language === "en" && means.startsWith("by ") && asVerbPhrase(capitalised(deed));
    if (isNamed)
      return {
        deed: spoken(capitalised(deed), language),
        outcome: asParagraph(spokenTogether([result, ...rest], language, true)),
      };
    return parted(isVerb ? deed : (deedBehind(means) ?? TELLING[language].means(means)), result, ...rest);
  }
  const isParted = TAIL.test(first.slice(deed.length, -result.length)) && !ENDS_IN_ASIDE.test(deed);
  const tail = isParted && language !== "th" && (asOutcome(result) ?? ownSentence(result, language));
  if (tail) return parted(deed, tail, ...rest);
  return first.startsWith(result) ? parted("", claim) : parted(claim);
}

const YEAR_ALONE = /^(?:19|20|25)\d\d$/;
const amountsIn = (text: string) => figuresIn(text).flatMap(({ amount }) => (YEAR_ALONE.test(amount) ? [] : amount));

const hasFiguresOf = (text: string, other: string): boolean => {
  const [amounts, known] = [amountsIn(text), amountsIn(other)];
  return amounts.length > 0 && amounts.every((amount) => known.includes(amount));
};

/** "It was 40 min after that" behind "This cut the setup from 95 to 40 min" */
function repeatsFigures(text: string, outcome: string): boolean {
  const words = stemsOf(outcome);
  return hasFiguresOf(text, outcome) && [...stemsOf(text)].some((stem) => !/^\d/.test(stem) && words.has(stem));
}

const JOB: Record<LanguageCode, (role: string, employer: string) => string> = {
  en: (role, employer) => words(role && `as ${withArticle(role)}`, employer),
  de: (role, employer) => words(role && `als ${role}`, employer),
  th: (role, employer) => thaiJoin(role && thaiJoin("ในตำแหน่ง", role), employer),
};

/** "as a Buyer at Harbour Foods", for a question; "" where no sentence is sure to hold either. */
export const spokenJob = ({ title, organisation }: FactEntry, pen: Pen): string =>
  JOB[pen.language](spokenTitle(pen.label(title), pen.language), atEmployer(organisation, pen.language));

/** What a note tells in sentences, where it can stand as it is. */
export const storyIn = ({ source, isJotted, isMisspelt, claim }: Statement): NoteStory | undefined =>
  !isMisspelt && (isJotted || (source === "Notes" && sentencesIn(claim).length > 1)) ? storyOfNote(claim) : undefined;

function settingOf({ title, organisation, period }: FactEntry, pen: Pen): string {
  const { language } = pen;
  const employer = atEmployer(organisation, language);
  if (!title && employer) return asSentence(TELLING[language].there(employer));
  const setting = settingAt({ title: pen.label(title), period }, employer, language, pen.today);
  return setting || asSentence([title, organisation].filter(Boolean).join(", "));
}

/** Whoever wrote "I" speaks as they will in the interview; a résumé loses it, and then nobody knows where it stood. */
function ownClaim({ claim }: Statement, language: LanguageCode): string {
  const { text, changes } = tidyLine(claim, language);
  return changes.includes("first-person") ? claim : text;
}

/** As it happened: what came of a deed refers to the deed, so nothing stands between them. A duty only says where it was. */
export const inOrder = (told: { line: string; isDuty: boolean; context: string; role: string; actions: string[] }) =>
  told.isDuty
    ? [told.line, told.context, told.role, ...told.actions]
    : [told.context, told.role, told.line, ...told.actions];

/** What a claim tells by itself. `line`: all of it that stands before what its owner has told besides. */
interface Claimed {
  context: string;
  deed: string;
  outcome: string;
  line: string;
}

/** Asked for the outcome, its owner tells it again: "We sold 210 last year" behind the deed, "210 sold, 80 the year before". */
function withoutRetold(deed: string, result: string): string {
  const isRetold = summedUpIn([result]);
  const [first = "", ...others] = sentencesIn(deed);
  const left = others.filter((sentence) => !(hasFiguresOf(sentence, result) && isRetold(sentence)));
  return left.length === others.length ? deed : [first, ...left].join(" ");
}

function claimedIn({ statement, entry }: Work, own: LanguageCode, today: Date): Claimed {
  // A note in whole sentences stands in its order and its words.
  const story = storyIn(statement);
  if (story) {
    const deed = withoutRetold(story.deed, toldOf(statement).result);
    return { context: story.context, deed, outcome: story.result, line: deed };
  }
  const claim = withSubject(ownClaim(statement, own), entry, today);
  const isOver = !isRunning(entry?.period ?? null, today);
  return { context: "", ...deedAndOutcome(claim, own, isOver), line: spoken(claim, own, isOver) };
}

/** A bare "20%" gets a label that says what it answers. */
function answered(text: string, label: string, pen: Pen): string {
  const isLong = text.endsWith(".") && text.split(" ").length >= SHORTEST_SENTENCE_WORDS;
  if (!text || (!ONLY_ANSWERS.test(text) && (isWholeSentence(text) || isLong))) return text;
  const said = spoken(text, pen.languageOf(text));
  return PERSONAL.test(said) ? said : `${label}: ${text}`;
}

const labelledOnce = ([first = "", ...others]: readonly string[]) => [
  first,
  ...others.map(first ? underHeading : String),
];

/** What came of it, and how much it was: "8 people a day" has not said what came of it. */
function measuredIn({ claim }: Statement, told: ReturnType<typeof toldOf>, outcome: string) {
  const said = `${claim} ${told.context} ${told.result}`;
  // One figure that both have is chance, "from 31 to 19" is not.
  const isSaid = covers(said, told.metric) || (amountsIn(told.metric).length > 1 && hasFiguresOf(told.metric, said));
  const metric = isSaid ? "" : told.metric;
  const came = told.answers.filter(statesResult);
  const isSize = !outcome && !told.result && !came.length && statesAmount(metric) && !measuresIn(metric).length;
  const results = sentencesIn(told.result).filter((text) => !repeatsFigures(text, outcome));
  return {
    results: [results.join(" "), ...came],
    proof: isSize ? "" : metric,
    sizes: [...told.answers.filter((text) => !came.includes(text)), isSize ? metric : ""],
  };
}

/** Asked how many, somebody may say the whole line once more, with its figure: then that is the line. */
function withFullerClaim({ statement, entry }: Work): Work {
  const fuller = toldOf(statement).answers.find((answer) => saysAll(answer, statement.claim));
  if (!fuller || statement.source === "Notes") return { statement, entry };
  const answers = statement.answers.filter(({ answer }) => !answer.includes(fuller));
  return { statement: { ...statement, ...reworded(statement, fuller), answers }, entry };
}

export function tellingOf(given: Work, pen: Pen, where: string): Telling {
  const work = withFullerClaim(given);
  const { statement, entry } = work;
  const own = pen.languageOf(statement.claim);
  const phrases = TELLING[own];
  const told = toldOf(statement);
  const claimed = claimedIn(work, own, pen.today);
  const isStory = storyIn(statement) !== undefined;
  const { deed } = claimed;
  // Asked for the outcome, the owner of a note has told it once more.
  const outcome = isStory && told.result ? "" : claimed.outcome;
  const answer = (text: string, label: string) => answered(text, label, pen);

  const measured = measuredIn(statement, told, outcome);
  const sizes = measured.sizes.map((text) => answer(text, phrases.scale));
  const results = [
    ...measured.results.map((text) => answer(text, phrases.result)),
    answer(measured.proof, phrases.proof),
  ];
  const actions = told.actions.map((text) => spoken(text, pen.languageOf(text)));
  // What somebody types as the trouble in so many words is a sentence, whatever its verb.
  const isTold = told.context.split(" ").length >= SHORTEST_SENTENCE_WORDS;
  const context = (isTold ? told.context : answer(told.context, phrases.context)) || claimed.context;
  const task = isStory && summedUpIn([deed])(told.role) ? "" : answer(told.role, phrases.task);

  /** Of two ways to say the same the one in steps stands. */
  const steps = [told.role, ...told.actions];
  const isRetold =
    saidIn(steps.join("\n"))(claimed.line) ||
    (actions.length > 0 && saidIn([told.context, ...steps, told.result].join("\n"))(claimed.line));
  /** "I made one file, which cut the slips": the steps tell of the file, and only the outcome is left to say. */
  const isSummedUp = !isRetold && outcome !== "" && actions.length > 0 && summedUpIn(steps)(deed);
  const isDuty = !isStory && !outcome && !isRetold && actions.length > 0 && !tellsWhatWasDone(statement.claim, own);
  const line = isRetold || isSummedUp ? "" : claimed.line;

  const write = (...texts: string[]) => {
    const text = asParagraph(texts);
    return pen.passes(text, where) ? pen.sentence(text, where) : "";
  };
  return {
    setting: entry ? settingOf(entry, pen) : "",
    duty: isDuty ? write(deed) : "",
    context: write(context),
    task: write(task),
    action: write(isDuty || !line ? "" : deed, ...actions),
    decisions: write(...told.decisions.map((text) => answer(text, phrases.decision))),
    constraints: write(answer(told.constraints, phrases.difficulty)),
    scale: write(...labelledOnce([answer(told.scale, phrases.scale), ...sizes]), usedBy(told.usedBy, own)),
    result: write(outcome, ...results),
    account: () => {
      const outcomes = isStory || isSummedUp ? [outcome, ...results] : results;
      return write(...inOrder({ line, isDuty, context, role: task, actions }), ...sizes, ...outcomes);
    },
  };
}

const LABELS = Object.values(TELLING).flatMap((phrases) =>
  Object.values(phrases).flatMap((label) => (typeof label === "string" ? `${label}: ` : [])),
);

/** Under a heading of its own a text needs no label: "Result. The outcome: no breakages since". */
export function underHeading(text: string): string {
  const label = LABELS.find((label) => text.startsWith(label)) ?? "";
  return label ? capitalised(text.slice(label.length)) : text;
}
