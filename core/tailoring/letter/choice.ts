// What of the résumé a letter tells: the lines, papers and languages that say most to this employer, as they stand there.

import type { ResumeContent } from "../../contract/deliverable";
import type { EntryItem, ResumeDoc } from "../../contract/resume";
import type { Posting } from "../../jobs/match/posting";
import { isPaper } from "../../jobs/match/posting-asks";
import { languagesAskedIn } from "../../jobs/match/posting-conditions";
import { provingText, sharedWords, tellerOf, tellingWordsOf } from "../../jobs/match/tellers";
import { languagesIn } from "../../reading/words/languages";
import { isShown } from "../../resume/sections";
import { guidesOthers } from "../../text/guides-others";
import { ENGLISH_NAMES } from "../../text/language";
import { sharedStems, stemsOf, wordsIn } from "../../text/words";
import { isLeading } from "../../trades/leading";
import { occupationOf } from "../../trades/occupations";
import { skillOf } from "../../trades/skills/vocabulary";
import { isJobTitle, SELF_EMPLOYED } from "../../trades/titles";
import { languageOf } from "../../wording/tidy";
import { isLearning } from "../../writing/career";
import { coverageOf, covers, standsAlone, statesResult } from "../../writing/lines";
import { textsOfSection } from "../../writing/resume/texts";
import { demandsOf, tasksAsked, termsAsked } from "../demands";
import { entriesIn, headOf, languageOfDoc, sectionFor } from "../document";
import { titleIn } from "../job-names";
import { isKindredTo } from "../kindred";
import {
  isBrief,
  isMeasured,
  LABELLED,
  type Proof,
  proofsIn,
  rankOf,
  subjectTellerOf,
  termsShownIn,
  WORK,
} from "../proofs";
import { skillsListedIn } from "../skill-list";
import { isQuestionFor, isSameSkill } from "../skills";
import type { Held } from "./voice";

const MOST = { lines: 3, skills: 4, papers: 3, languages: 3 };
const LONGEST_LINE = 260;
const LONGEST_PAPER = 80;
/** "ม.3" */
const SHORTEST_PAPER = 6;
const FEWEST_WORDS = 3;
/** A good point needs no weak one beside it. What has nothing to do with the post must say more. */
const LEAST_OF_ANOTHER = { fitting: 3, other: 4 };

const POINTS = { reply: 5, ofTitle: 3, leading: 4, change: 4, sentence: 2, otherTrade: -2, demandTold: -2 };

/** "Trained new starters on all three": of what stands before it. */
const POINTS_BACK = /(?<!\p{L})(?:both|all (?:two|three|four))$/iu;

/** "… , HomeCare nicht", "only the basics": what somebody cannot do recommends nobody. */
const LIMITED = /(?<!\p{L})(?:nicht|not|only|nur)(?!\p{L})(?! (?:only|nur|noch))|n['’]t(?!\p{L})|แค่|ไม่(?:เคย|เป็น|ได้)/iu;

/** "3 bins a week, now 1", "5 Tage, vorher 9", "วันที่ 5 (เดิมวันที่ 9)": a change, told by its two ends. */
const COMPARED =
  /\d[^\d.;]{0,40}(?:(?<!\p{L})(?:now|before|average|normally|usually|previously|instead of|jetzt|heute|vorher|früher|statt)(?!\p{L})|เหลือ|เดิม)[^\d.;]{0,30}\d/iu;
const isChange = (text: string) => COMPARED.test(text) && !statesResult(text);
const tellsOfSuccess = (text: string) => COMPARED.test(text) || statesResult(text);

const latestTitle = (doc: ResumeDoc) => entriesIn(doc, ["experience"])[0]?.title ?? "";

export interface Telling {
  /** Those that the copy was written with. */
  answers: ResumeContent["answers"];
  today: Date;
  /** A line that the letter can tell in its own words reads better than one among notes. */
  makesSentence(proof: Proof): boolean;
}

/** Of what the person told when they were asked for what this posting demands. It fits without a shared word. */
function replyTeller(posting: Posting, answers: Telling["answers"]): (text: string) => boolean {
  const terms = [...termsAsked(posting), ...tasksAsked(posting.job)];
  const replies = answers.flatMap(({ question, answer }) =>
    terms.some((term) => isQuestionFor(question, term)) ? coverageOf(answer) : [],
  );
  return (text) => replies.some((says) => says(text));
}

/** A line fits a post by the words that it shares with the advert. For a letter it also does so by what the title asks. */
function fitted(doc: ResumeDoc, posting: Posting, isReply: (line: string) => boolean): Proof[] {
  const title = titleIn(posting.job.title);
  // A post for "Wohngeld" wants to read of the "Wohngeldstelle" first.
  const namesSubject = subjectTellerOf(title, latestTitle(doc));
  const isForLeader = isLeading(title);
  return proofsIn(doc, demandsOf(posting.job), posting.skills).map((proof) => ({
    ...proof,
    fit:
      proof.fit +
      POINTS.reply * Number(isReply(proof.text)) +
      POINTS.ofTitle * Number(namesSubject(proof.text)) +
      POINTS.leading * Number(isForLeader && guidesOthers(proof.text)),
  }));
}

/** What could stand in a letter at all, and says something for this person. */
function candidatesIn(doc: ResumeDoc, proofs: readonly Proof[], { isNamesake, makesSentence }: Signs): Proof[] {
  const language = languageOfDoc(doc);
  const whole = proofs.filter(
    (proof) =>
      standsAlone(proof) &&
      (wordsIn(proof.text).length >= FEWEST_WORDS || !isBrief(proof.text)) &&
      proof.text.length <= LONGEST_LINE &&
      !LABELLED.test(proof.text) &&
      languageOf(proof.text, language) === language,
  );
  // What an apprentice learnt recommends nobody who has worked since. A library asks for nothing better than a library's volunteer.
  const ofJobs = whole.filter((proof) => !isLearning(headOf(proof.entry)) || isNamesake(proof));
  const telling = [ofJobs, whole].find((some) => some.some(({ text }) => !isBrief(text))) ?? whole;
  const speaksForThem = (proof: Proof) =>
    proof.fit > 0 || tellsOfSuccess(proof.text) || (isMeasured(proof.text) && makesSentence(proof));
  const strong = telling.filter(
    (proof) => !LIMITED.test(proof.text) && !POINTS_BACK.test(proof.text) && speaksForThem(proof),
  );
  if (strong.length) return strong;
  // Where nothing speaks for this post, what somebody names first of their work says what they do.
  const ownOrder = entriesIn(doc, WORK).flatMap(({ lines }) => lines);
  const first = ownOrder.find((line) => telling.some(({ text }) => text === line));
  return telling.filter(({ text }) => text === first);
}

interface Signs extends Pick<Telling, "makesSentence"> {
  /** It was done under a title like the post's. */
  isNamesake(proof: Proof): boolean;
}

function linesToTell(
  doc: ResumeDoc,
  posting: Posting,
  { isReply, makesSentence }: Pick<Telling, "makesSentence"> & { isReply: (line: string) => boolean },
): Proof[] {
  const wanted = stemsOf(titleIn(posting.job.title));
  // "Freelance" names no trade, and is mostly work in one's own.
  const isNamesake = ({ entry: { title } }: Proof) =>
    SELF_EMPLOYED.test(title) || sharedStems(stemsOf(title), wanted) > 0;
  const candidates = candidatesIn(doc, fitted(doc, posting, isReply), { isNamesake, makesSentence });
  // A title that no table knows ("Team lead, toddlers") says nothing against the work.
  const isOtherTrade = ({ entry: { title } }: Proof) =>
    posting.occupation !== undefined && occupationOf(title) !== undefined && !isKindredTo(posting, title);
  const worth = new Map(
    candidates.map((proof) => [
      proof,
      rankOf(proof) +
        POINTS.ofTitle * Number((proof.fit > 0 || tellsOfSuccess(proof.text)) && isNamesake(proof)) +
        POINTS.change * Number(isChange(proof.text)) +
        POINTS.sentence * Number(makesSentence(proof)) +
        POINTS.otherTrade * Number(isOtherTrade(proof)),
    ]),
  );
  const told: Proof[] = [];
  while (told.length < MOST.lines) {
    const isNews = (proof: Proof) => !told.some((one) => one === proof || covers(one.text, proof.text));
    const worthNow = (proof: Proof) =>
      (worth.get(proof) ?? 0) +
      POINTS.demandTold * told.filter(({ answers: [first] }) => first && first === proof.answers[0]).length;
    const [best] = candidates
      .filter(isNews)
      .sort(
        (one, other) =>
          worthNow(other) - worthNow(one) || Number(isMeasured(other.text)) - Number(isMeasured(one.text)),
      );
    if (!best || (told.length && worthNow(best) < LEAST_OF_ANOTHER[best.fit > 0 ? "fitting" : "other"])) break;
    told.push(best);
  }
  // What somebody does today is read before what was, and then what answers the advert best.
  const ages = entriesIn(doc, WORK);
  const isPast = ({ entry }: Proof) => headOf(entry).period?.end.present !== true;
  return told.toSorted(
    (one, other) =>
      Number(isPast(one)) - Number(isPast(other)) ||
      ages.indexOf(one.entry) - ages.indexOf(other.entry) ||
      other.fit - one.fit,
  );
}

/** Skills of the person's own list that the posting names and no told line shows. */
function skillsAsked(doc: ResumeDoc, posting: Posting, lines: readonly Proof[]): string[] {
  const told = termsShownIn([latestTitle(doc), ...lines.map(({ text }) => text)].join("\n"), posting.skills);
  const open = posting.skills.filter((name) => !told.includes(name));
  const named = skillsListedIn(doc).map((name) => name.replace(LABELLED, ""));
  /** The list has it in the posting's words too. */
  const isDouble = (name: string) =>
    named.some((other) => other !== name && open.includes(other) && isSameSkill(other, name));
  const listed = named.filter(
    (name) =>
      name.length <= LONGEST_PAPER && provingText(name) === name && termsShownIn(name, open).length && !isDouble(name),
  );
  // One alone, of all that the posting asks for, would speak against the applicant.
  return listed.length > 1 ? listed.slice(0, MOST.skills) : [];
}

/** "Driver's licence: Code EC1" often stands under a heading of its own, or among the personal details. */
const papersElsewhere = ({ sections }: ResumeDoc): string[] =>
  sections
    .filter((section) => isShown(section) && section.role === "other")
    .flatMap((section) => {
      if (section.type === "pairs") return section.items.map(({ label, value }) => `${label} ${value}`);
      if (section.type !== "text" && section.type !== "list") return [];
      if (!isPaper(section.title)) return section.items;
      // "Führerschein: B" below "Führerschein", then "C" and "E"
      const classes = section.items.map((text) => text.replace(section.title, "").replace(/^: /, ""));
      return `${section.title} ${classes.join(", ")}`;
    })
    .filter(isPaper);

const INITIALS = /(?<![\p{L}\d])\p{Lu}{3,}(?![\p{L}\d])/gu;
/** "Meisterprüfung" of the "Meisterprüfung Tischler" */
const OPENING_WORD = /^\p{L}{8,}(?= )/u;

function isSamePaper(one: string, other: string): boolean {
  const [fewer = [], more = []] = [one, other].map(tellingWordsOf).sort((a, b) => a.length - b.length);
  return sharedWords(fewer, more).length === fewer.length;
}

/** An advert says in short what a paper calls by its full name: "EACFFPC", "Level 4 in Arboriculture". */
function isOneAsked(paper: string, demand: string): boolean {
  const initials: readonly string[] = paper.match(INITIALS) ?? [];
  const opening = OPENING_WORD.exec(paper)?.[0] ?? "";
  return (
    (demand.match(INITIALS) ?? []).some((name) => initials.includes(name)) ||
    tellerOf([paper])(demand) ||
    [paper, opening].some((text) => tellerOf([demand])(text))
  );
}

/** What is still being studied for is not held. */
function isOver(entry: EntryItem, today: Date): boolean {
  const { period } = headOf(entry);
  if (!period || period.end.present) return !period;
  return period.end.y * 12 + (period.end.m ?? 12) <= today.getUTCFullYear() * 12 + today.getUTCMonth();
}

function papersAndLanguages(
  doc: ResumeDoc,
  posting: Posting,
  { isReply, today }: { isReply: (paper: string) => boolean; today: Date },
) {
  const isTold = (text: string) => text !== "" && text.length <= LONGEST_PAPER && provingText(text) === text;
  const listed = (part: "certificates" | "languages") => {
    const section = sectionFor(doc, part);
    return section ? textsOfSection(section).filter(isTold) : [];
  };
  const asked = posting.skills.filter((name) => skillOf(name)?.isPaper);
  const demands = demandsOf(posting.job).flatMap(({ text, isTask }) => (isTask ? [] : text));
  /** Where in the advert; -1 where it asks for nothing of the kind. */
  const placeInAdvert = (paper: string) => demands.findIndex((demand) => isOneAsked(paper, demand));
  const isDemanded = (paper: string) => placeInAdvert(paper) >= 0;
  const isForeign = (name: string) => name !== ENGLISH_NAMES[languageOfDoc(doc)];
  // "BKS", "a language of the region": who is asked for one tells all that they speak.
  const isAsked = [posting.writtenIn, ...posting.alsoAsks, ...demands.flatMap(languagesAskedIn)].some(isForeign);
  return {
    papers: [
      // "CDL Class A, Hazmat endorsement"
      ...listed("certificates")
        .flatMap((text) => (text.includes("(") ? text : text.split(/, (?=\p{Lu}\p{L}{2})/u)))
        .filter((text) => termsShownIn(text, asked).length || isDemanded(text) || isReply(text)),
      ...papersElsewhere(doc).filter((text) => isTold(text) && isDemanded(text)),
      ...entriesIn(doc, ["education", "other"]).flatMap((entry) =>
        entry.title.length >= SHORTEST_PAPER &&
        !isJobTitle(entry.title) &&
        isTold(entry.title) &&
        isOver(entry, today) &&
        isDemanded(entry.title)
          ? entry.title
          : [],
      ),
    ]
      // The same paper may be listed under two names.
      .filter((text, at, papers) => !papers.slice(0, at).some((other) => isSamePaper(text, other)))
      .toSorted((one, other) => placeInAdvert(one) - placeInAdvert(other))
      .slice(0, MOST.papers),
    languages: listed("languages")
      .filter((text) => isAsked && languagesIn(text).some(isForeign))
      .slice(0, MOST.languages),
  };
}

export interface Points {
  lines: Proof[];
  held: Held;
}

export function pointsToMake(doc: ResumeDoc, posting: Posting, { answers, today, makesSentence }: Telling): Points {
  const isReply = replyTeller(posting, answers);
  const lines = linesToTell(doc, posting, { isReply, makesSentence });
  return {
    lines,
    held: { skills: skillsAsked(doc, posting, lines), ...papersAndLanguages(doc, posting, { isReply, today }) },
  };
}
