// The lines of somebody's work that a letter tells: first what they told when they were asked, then what is nearest to the
// advert.

import type { ResumeContent } from "../../contract/deliverable";
import type { EntryItem, ResumeDoc } from "../../contract/resume";
import { clausesOf, saysPlainNo, tellsOfLack, tellsOnlyOfLack, withoutLack } from "../../evidence/denial";
import type { Posting } from "../../jobs/match/posting";
import { sharedWords, tellingWordsOf } from "../../jobs/match/tellers";
import { isRemark } from "../../reading/entries/pieces";
import { withoutLeaving } from "../../reading/words/leaving";
import { isShown } from "../../resume/sections";
import { tellsDeed } from "../../text/deeds";
import { guidesOthers } from "../../text/guides-others";
import { namesPaperNotHeld } from "../../text/not-held";
import { pattern } from "../../text/pattern";
import { isThai } from "../../text/thai";
import { sentencesIn, stemsOf } from "../../text/words";
import { isLeading } from "../../trades/leading";
import { occupationOf } from "../../trades/occupations";
import { isJobTitle, TIME_OFF } from "../../trades/titles";
import { openingForm } from "../../wording/english/verb-phrase";
import { capitalised, uncapitalised } from "../../wording/rule";
import { languageOf } from "../../wording/tidy";
import { coverageOf, standsAlone, statesResult } from "../../writing/lines";
import { textsOfSection } from "../../writing/resume/texts";
import { withoutStop } from "../../writing/sentences";
import { demandsOf } from "../demands";
import { entriesIn, headOf, languageOfDoc, summaryIn, withLines } from "../document";
import { titleIn } from "../job-names";
import { isKindredTo } from "../kindred";
import { namesLeadingPost, tellsOfLeading } from "../leading-posts";
import { isOwnChoice } from "../own-choice";
import { isBrief, isMeasured, LABELLED, type Proof, proofsIn, subjectTellerOf, WORK } from "../proofs";
import { withoutTerms } from "../terms-of-work";
import { isReply } from "./replies";

/** Together with what was told: the résumé has the others. */
const MOST_OF_WORK = 3;
/** What speaks for another post fills up no further. */
const FEWEST_OF_WORK = 2;
/** What somebody did before them says little of today, unless it was the same trade. */
const LATEST_JOBS = 3;
/** Two words in common may be chance. */
const CHANCE = 2;
const LONGEST_LINE = 260;
/** A whole paragraph is no point of a letter, and one of its sentences may be. */
const LONGEST_POINT = 110;
/** Of the telling words of a line, and more than a chance. */
const SAME_THING = { share: 0.5, words: 2 };
const POINTS = { subject: 4, weight: 0.5, past: -1, elsewhere: -4, list: -3, theme: 7, result: 4, post: 8 };

export interface Telling {
  /** Those that the copy was written with. */
  answers: ResumeContent["answers"];
  /** What the letter tells in the person's own sentences. */
  said?: readonly string[];
}

export interface LetterLine {
  text: string;
  /** Under which it stands. */
  entry?: EntryItem;
  /** For this job, when they were asked. */
  isTold?: true;
}

/** "… , HomeCare nicht", "only the basics", "mostly warehouse", "when we are short", "1 day a week in the workshop": what somebody lacks or hardly does recommends nobody. */
const LIMITED = pattern("iu")`
  (?<!\p{L})(?:(?<=^)(?:mostly|meist(?:ens)?)|nicht|not|only|nur|no|none|never|keine?|nie|occasionally|gelegentlich|aushilfsweise|
  geringfügig beschäftigt|(?<=^)(?:1|one|ein) (?:day|tag) (?:a|per|pro|die) (?:week|woche)|saisonstelle|ferienjob|
  nebenjob|side job|when (?:we|they) are|laid off|redundant|arbeitslos)(?!\p{L})(?! (?:only|nur|noch))|
  n['’]t(?!\p{L})|(?<!\p{L})(?:didnt|dont|cant)(?!\p{L})|แค่|ไม่(?:เคย|เป็น|ได้)|เป็นครั้งคราว|ลาออก|ลดพนักงาน`;

/** "Process weekly payroll in 4 states" says little more behind "Process weekly payroll for 1,150 people". */
function isToldBy(lines: readonly LetterLine[], text: string): boolean {
  // With everyday words, for "helpers" come down to "help".
  const words = [...stemsOf(text)];
  return lines.some((line) => {
    const shared = sharedWords(words, [...stemsOf(line.text)]).length;
    return shared >= SAME_THING.share * words.length && shared >= Math.min(SAME_THING.words, words.length);
  });
}

/** Of the telling words of a line that stands in the résumé: whoever was asked has said it better. Of few words one tells. */
const SAME_SUBJECT = 1 / 2;
const SAME_SUBJECT_IN_SHORT = 1 / 3;
const SHORT_LINE = 4;
/** "Fill in for the lead hand", beside "Cover for the lead hand 5 weeks a year" */
export function isOfSame(text: string, told: string): boolean {
  const words = tellingWordsOf(text);
  return (
    sharedWords(words, tellingWordsOf(told)).length >=
    words.length * (words.length > SHORT_LINE ? SAME_SUBJECT : SAME_SUBJECT_IN_SHORT)
  );
}

/** "Got my licence here": away from its job it points at nothing, or at whoever reads the letter. */
const POINTS_AT_PLACE = /(?<!\p{L})(?:here|hier|hierher)(?!\p{L})|ที่นี่/iu;

/** Of "Trained five officers, four are still here" the letter has what does not point at their job. */
function withoutPointing(line: LetterLine): LetterLine[] {
  if (!POINTS_AT_PLACE.test(line.text)) return [line];
  const whole = sentencesIn(line.text).map((sentence) =>
    sentence
      .split(", ")
      .filter((clause) => !POINTS_AT_PLACE.test(clause))
      .join(", "),
  );
  const text = whole.filter(Boolean).join(" ");
  return text ? [{ ...line, text }] : [];
}

/** "Kestrel is a small charity which supports families" */
const tellsOfEmployer = ({ text, entry: { org } }: Proof): boolean =>
  org !== "" && text.startsWith(`${org.split(" ")[0]} `) && / (?:is|was|ist|war) (?:an?|eine?) /.test(text);

/**
 * "Small practice, 5 vets" stands above the points and says where they worked. A paragraph above what was typed since is their
 * work.
 */
function isAbovePoints({ lines, unmarked = 0 }: EntryItem, text: string, isTyped: (line: string) => boolean): boolean {
  const points = lines.slice(unmarked);
  const own = points.filter((line) => !isTyped(line));
  const isParagraph = (line: string) => own.length < points.length && sentencesIn(line).length > 1;
  const above = lines.slice(0, unmarked).filter((line) => !isParagraph(line));
  return own.length > 0 && above.map(withoutStop).includes(withoutStop(text)) && !tellsDeed(text);
}

/** "Abschluss: gut (2,1)" */
const IS_GRADE = /^(?:(?:abschluss|gesamt|end)?note|abschluss|notendurchschnitt|(?:final )?grade|gpa)(?!\p{L})|^เกรด/iu;

/** What an advert names more than once by a name of two words: "a capital campaign", "special diets". */
function themesOf({ job }: Posting): readonly string[] {
  const pairs = [...job.desc.matchAll(/(?<!\p{L})\p{Ll}{4,}(?= (\p{Ll}{4,}))/gu)].map(([first, next]) => [first, next]);
  const isAgain = ([first, next]: readonly (string | undefined)[], at: number) =>
    pairs.slice(0, at).some(([one, other]) => one === first && other === next);
  return tellingWordsOf(pairs.flatMap((pair, at) => (isAgain(pair, at) ? (pair[1] ?? []) : [])).join("\n"));
}

const MOST_WORDS_OF_NAME = 3;

/** "Orders, rota, apprentices" names work and tells nothing of it. */
const isList = (text: string) =>
  !isMeasured(text) &&
  text.includes(", ") &&
  text.split(/, | and | und /).every((piece) => piece.split(" ").length <= MOST_WORDS_OF_NAME);

/** "Station One, Dubbo, 14,000 sheep, Stands: 8" stood in a table, "Post House | 4 months" in a head: they need what stood beside. */
const isRowOfTable = (text: string) => {
  if (/ [|¦] /.test(text)) return true;
  const pieces = text.split(", ");
  return (
    pieces.length > 2 &&
    /\d/.test(text) &&
    pieces.every((piece) => piece.split(" ").length <= MOST_WORDS_OF_NAME) &&
    !tellsDeed(text)
  );
};

/** What was done for no employer, as in a club, and what somebody holds. */
const OF_ITS_OWN = ["other", "interests", "certifications"];

function replyAmong(answers: ResumeContent["answers"]): (text: string) => boolean {
  const replies = answers.flatMap(({ answer }) => answer.split("\n").map(coverageOf));
  return (text) => replies.some((says) => says(text));
}

/** "Do the briefing" is a duty in a résumé, and an order in a letter: there it keeps the "I" that was typed. */
function asSpoken(line: string, typed: string): string {
  const said = sentencesIn(typed);
  const sentences = sentencesIn(line).map((sentence, at) =>
    /^I /.test(said[at] ?? "") && openingForm(sentence) === "base" ? `I ${uncapitalised(sentence)}` : sentence,
  );
  return sentences.length === said.length ? sentences.join(" ") : line;
}

/** "I have not ordered from abroad yet, but would like to learn it" */
const beginsWithLack = (typed: string) => tellsOfLack(typed) && tellsOfLack(clausesOf(typed)[0] ?? "");

/**
 * Who tells several things in a row, and none in a row of its own, writes the letter's paragraph and no list. So does who first
 * says what they lack: a list of what speaks for them is no place for it.
 */
const isProse = (rows: readonly string[]) =>
  rows.every((typed) => sentencesIn(typed).length > 1) || rows.some(beginsWithLack);

/** "Not yet, but I am learning it" answers the question, which the employer does not read. */
const rowsForOthers = (answer: string) =>
  answer.split("\n").flatMap((typed) => (saysPlainNo(typed) ? withoutLack(typed) || [] : typed));

/** What somebody typed of their own choice, where it is a paragraph. */
export const toldInSentences = (answers: ResumeContent["answers"]): string[] =>
  answers.flatMap(({ question, answer }) => {
    const rows = rowsForOthers(answer);
    return isOwnChoice(question) && isProse(rows) ? rows : [];
  });

/**
 * What somebody told when they were asked for their work, here or in the guided steps. It speaks for itself: behind "two of them
 * are still nursing" an employer would say where.
 */
function linesTold(doc: ResumeDoc, answers: ResumeContent["answers"]): LetterLine[] {
  const lines = doc.sections.filter(isShown).flatMap((section) => {
    if (section.type === "entries") return section.items.flatMap((item) => item.lines);
    // Pairs are personal details: their labels are no lines.
    return OF_ITS_OWN.includes(section.role) && section.type !== "pairs" ? textsOfSection(section) : [];
  });
  // The résumé may have said the same in short.
  const told = answers.flatMap((kept) => {
    if (isOwnChoice(kept.question)) {
      const rows = rowsForOthers(kept.answer);
      return isProse(rows) ? [] : rows.filter((typed) => !tellsOnlyOfLack(typed));
    }
    if (isReply(kept)) return [];
    return kept.answer.split("\n").flatMap((typed) => {
      const [line] = lines.filter(coverageOf(typed)).toSorted((one, other) => other.length - one.length);
      return line ? asSpoken(line, typed) : [];
    });
  });
  return [...new Set(told)].map((text) => ({ text, isTold: true }));
}

/** "8 years in commercial service", "ทำบัญชีมา 7 ปี", and not how old somebody is. */
const YEARS = "\\d+\\+? ?(?:years?|jahren?)(?!\\p{L})(?! (?:old|alt|jung))";
const YEARS_IN_TRADE = new RegExp(
  `${YEARS}|(?<!อายุ[^\\d]{0,3})(?:(?<!\\d)\\d{1,2}|(?:ยี่|สาม|สี่)?สิบ(?:เอ็ด|สอง|สาม|สี่|ห้า|หก|เจ็ด|แปด|เก้า)?) ?(?:กว่า)?ปี(?:กว่า|ครึ่ง)?`,
  "iu",
);

/** "I am a caring nurse with over 13 years …": what they are the letter has said already. */
const SAID_ABOVE = new RegExp(
  `^(?:I am|I['’]m|Ich bin) .*? (?:with|mit) (?=(?:(?:(?:just )?(?:over|under)|more than|nearly|almost|about|around|über|mehr als|fast|rund|knapp) )?${YEARS})`,
  "iu",
);

/** "Butcher, 38, with over 20 years at the block" */
const AGE = /, \d\d, (?=with |mit )/;

/** "… with 12 years in claims, most of it residential, looking for a day job": neither what it was less of nor what they seek. */
const MOSTLY =
  /(?<=\d.*)(?: looking for|, seeking|, auf der suche nach) .*$|(?<=\d.*), (?:(?:most(?:ly)?|mainly|largely|primarily|meist|überwiegend|hauptsächlich|größtenteils|vorwiegend)(?!\p{L})|davon ).*$/iu;

/** "มีใบขับขี่ ทำบัญชีมา 7 ปี" says two things. */
const BEFORE_YEARS = /^(?:(?:มีรถ|มีใบ|เพศ|โสด|สมรส)\S* |อายุ(?!งาน) ?\d+ ?ปี ?)+/;

/** "Hi, I'm Ida and have drawn for 5 years" */
const GREETS = /^(?:hi|hey|hello|hallo|moin|servus|grüezi)(?!\p{L})|^สวัสดี/iu;

/** "ช่างเชื่อม ประสบการณ์ 5 ปี" */
const OWN_TITLE = /^(?:คน|ผู้|ช่าง|นัก|ครู|พนักงาน|เจ้าหน้าที่|พยาบาล|พ่อครัว|แม่ครัว)\S* (?=(?:มี)?ประสบการณ์)/;

/** How the person themselves says what they are, and for how long. */
function ownTrade(doc: ResumeDoc): LetterLine[] {
  const [sentence = ""] = sentencesIn(summaryIn(doc));
  const [years = ""] = YEARS_IN_TRADE.exec(sentence) ?? [];
  // Thai parts its sentences by spaces alone.
  const first = isThai(sentence) ? sentence.slice(0, sentence.indexOf(years) + years.length) : sentence;
  const namesEmployer = entriesIn(doc, ["experience"]).some(
    ({ org }) => org !== "" && first.includes(org.split(" ").slice(0, 2).join(" ")),
  );
  // The post above it has said as what.
  const isPostTold = entriesIn(doc, ["experience"]).some((entry) => isRunning(entry) && isJobTitle(entry.title));
  // The letter has said already where they work.
  if (!years || namesEmployer || first.length > LONGEST_LINE || LIMITED.test(first) || GREETS.test(first)) return [];
  const text = isThai(first)
    ? first.replace(BEFORE_YEARS, "").replace(isPostTold ? OWN_TITLE : "", "")
    : withoutStop(first).replace(SAID_ABOVE, "").replace(AGE, " ").replace(MOSTLY, "");
  return [{ text: capitalised(text.replace(/^(\d+\+? Jahre)n/, "$1")) }];
}

const inSentences = (doc: ResumeDoc): ResumeDoc =>
  withLines(doc, ({ lines }) =>
    lines
      .flatMap((line) => (line.length > LONGEST_POINT ? sentencesIn(line).map(withoutStop) : [line]))
      // "Lighting plans · Guest companies · Testing"
      .flatMap((line) => (line.length > LONGEST_POINT ? line.split(" · ") : [line]))
      .map(withoutTerms)
      .filter(Boolean),
  );

export const isRunning = (entry: EntryItem) => headOf(entry).period?.end.present === true;

interface Weighed {
  proof: Proof;
  worth: number;
  /** For this post; else it merely tells of somebody's work. */
  speaks: boolean;
  /** Of what they do today, in the trade of this post. */
  isPresent: boolean;
}

/** By how near a line is to the advert, and to what the post is named after. Results and figures decide between the like. */
function weigherFor(doc: ResumeDoc, posting: Posting): (proof: Proof) => Weighed {
  const title = titleIn(posting.job.title);
  const jobs = entriesIn(doc, ["experience"]);
  const demands = demandsOf(posting.job).map(({ text }) => text);
  const isForLeader = isLeading(title) || demands.some(guidesOthers);
  const namesSubject = subjectTellerOf(title, jobs.map((entry) => entry.title).join(" "));
  const earlier = new Set(jobs.slice(LATEST_JOBS).filter((entry) => !isKindredTo(posting, entry.title)));
  const themes = themesOf(posting);
  const asked = tellingWordsOf(demands.join("\n"));
  const isResultAsked = (text: string) =>
    isMeasured(text) && statesResult(text) && sharedWords(tellingWordsOf(text), asked).length > 0;
  const isOtherTrade = ({ title: own }: EntryItem) =>
    posting.occupation !== undefined && occupationOf(own) !== undefined && !isKindredTo(posting, own);
  return (proof) => {
    const { text, entry } = proof;
    const isElsewhere = isOtherTrade(entry);
    const isOnSubject = (namesSubject(text) && !isElsewhere) || (isForLeader && tellsOfLeading(text));
    const fit = proof.fit + POINTS.subject * Number(isOnSubject);
    return {
      proof,
      isPresent: isRunning(entry) && !isElsewhere,
      worth:
        fit +
        POINTS.weight * proof.weight +
        POINTS.theme * Number(isMeasured(text) && sharedWords(tellingWordsOf(text), themes).length > 0) +
        POINTS.result * Number(isResultAsked(text)) +
        // Who has had such a post says so first.
        POINTS.post * Number(isLeading(title) && namesLeadingPost(text)) +
        POINTS.past * Number(!isRunning(entry)) +
        POINTS.elsewhere * Number(isElsewhere) +
        POINTS.list * Number(isList(text)),
      speaks:
        isResultAsked(text) ||
        fit > (earlier.has(entry) ? CHANCE : 0) ||
        (!isElsewhere && !earlier.has(entry) && (isMeasured(text) || statesResult(text))),
    };
  };
}

const isNearToday = ({ isPresent, proof: { fit, text } }: Weighed) =>
  isPresent && fit > 0 && !LABELLED.test(text) && !isJobTitle(withoutStop(text));

/** The best line of what they do today is among them, however short they wrote it. */
function inOrder(some: readonly Weighed[]): Weighed[] {
  const sentences = some.filter(({ proof }) => !isBrief(proof.text));
  const present =
    sentences.length < FEWEST_OF_WORK || !sentences.some(({ isPresent }) => isPresent)
      ? some.filter((one) => !sentences.includes(one) && isNearToday(one))
      : [];
  const ordered = (sentences.length ? [...sentences, ...present] : some).toSorted(
    (one, other) => other.worth - one.worth,
  );
  const first = ordered.find(({ isPresent }) => isPresent);
  return first ? [first, ...ordered.filter((one) => one !== first)] : ordered;
}

/** Besides what `isSaid` already. `isTyped`: what they told when they were asked stands in the copy too. */
function linesOfWork(
  written: ResumeDoc,
  posting: Posting,
  {
    isSaid,
    isTyped,
    isAnswered,
  }: { isSaid: (text: string) => boolean; isTyped: (line: string) => boolean; isAnswered: boolean },
): Weighed[] {
  const [doc, language] = [inSentences(written), languageOfDoc(written)];
  const jobs = entriesIn(written, WORK);
  const whole = proofsIn(doc, demandsOf(posting.job), posting.skills).filter(
    (proof) =>
      standsAlone(proof) &&
      !tellsOfEmployer(proof) &&
      !jobs.some((entry) => isAbovePoints(entry, proof.text, isTyped)) &&
      !POINTS_AT_PLACE.test(proof.text) &&
      !isTyped(proof.text) &&
      !isSaid(proof.text) &&
      !IS_GRADE.test(proof.text) &&
      proof.text.length <= LONGEST_LINE &&
      !LIMITED.test(proof.text) &&
      !isRemark(proof.text) &&
      !isRowOfTable(proof.text) &&
      withoutLeaving(proof.text) === proof.text &&
      !TIME_OFF.test(proof.entry.title) &&
      !namesPaperNotHeld(proof.text) &&
      languageOf(proof.text, language) === language,
  );
  const weighed = whole.map(weigherFor(doc, posting));
  const speaking = inOrder(weighed.filter(({ speaks }) => speaks));
  // Where little speaks for this post, what they do today says what they can. Who told more needs no mere filler.
  const duties = isAnswered ? [] : jobs.flatMap(({ lines }) => lines.map(withoutTerms));
  const silent = weighed.filter(
    ({ proof, worth, speaks }) =>
      !speaks && (!speaking.length || (isRunning(proof.entry) && (worth > 0 || duties.includes(proof.text)))),
  );
  const near = silent.filter(({ worth }) => worth > POINTS.elsewhere);
  const others = inOrder(near.length ? near : silent);
  const most = isAnswered || speaking.length ? FEWEST_OF_WORK : MOST_OF_WORK;
  const missing = Math.max(0, most - speaking.length);
  return [...speaking, ...others.slice(0, missing)];
}

/**
 * What the person told for this job comes whole, behind what they call themselves and the lines of their work that say most for
 * the post. Whoever answers makes no letter weaker: only what they said better themselves is left out.
 */
export function linesToTell(doc: ResumeDoc, posting: Posting, { answers, said = [] }: Telling): LetterLine[] {
  // Who was asked twice may have written it as a sentence too.
  const sentences = said.flatMap(sentencesIn);
  const covers = sentences.map(coverageOf);
  const isNews = ({ text }: Pick<LetterLine, "text">) =>
    !sentencesIn(text).every((one) => covers.some((says) => says(one)));
  const told = linesTold(doc, answers).filter(isNews).flatMap(withoutPointing);
  // Thai sets a space between two things that are told, and no full stop.
  const own = [...told.map(({ text }) => text), ...sentences]
    .flatMap((text) => (isThai(text) ? text.split(" ") : text))
    .map((text) => ({ text }));
  // "I love orchids" does not say for how long.
  const forYears = own.filter(({ text }) => YEARS_IN_TRADE.test(text));
  const trade = ownTrade(doc).filter(({ text }) => !isToldBy(forYears, text));
  // "I stand in for the foreman" does not say as well as "Deputy foreman since 2023" what they are.
  const isOwnStep = (text: string) =>
    isLeading(titleIn(posting.job.title)) &&
    namesLeadingPost(text) &&
    !own.some((line) => [...stemsOf(text)].every((word) => stemsOf(line.text).has(word)));
  const isSaid = (text: string) =>
    !isOwnStep(text) &&
    (isToldBy([...trade, ...own], text) || own.some((line) => isOfSame(text, line.text)) || !isNews({ text }));
  const isAnswered = own.length > 0;
  const work: (LetterLine & { isPresent: boolean })[] = [];
  for (const { proof, isPresent } of linesOfWork(doc, posting, { isSaid, isTyped: replyAmong(answers), isAnswered })) {
    if (trade.length + work.length >= MOST_OF_WORK) break;
    const { text, entry } = proof;
    if (!isToldBy([...trade, ...work], text)) work.push({ text, entry, isPresent });
  }
  // What they do today comes before what they did once.
  const inTime = work.toSorted((one, other) => Number(other.isPresent) - Number(one.isPresent));
  return [...trade, ...inTime.map(({ text, entry }) => ({ text, ...(entry && { entry }) })), ...told];
}
