// What of the résumé a letter tells: the lines, papers and languages that say most to this employer, as they stand there.

import type { ResumeContent } from "../../contract/deliverable";
import type { EntryItem, ResumeDoc } from "../../contract/resume";
import { closenessOf, topicOf } from "../../jobs/match/closeness";
import type { Posting } from "../../jobs/match/posting";
import { isPaper } from "../../jobs/match/posting-asks";
import { languagesAskedIn } from "../../jobs/match/posting-conditions";
import { provingText, sharedWords, tellerOf, tellingWordsOf } from "../../jobs/match/tellers";
import { languagesIn } from "../../reading/words/languages";
import { isShown } from "../../resume/sections";
import { tellsDeed } from "../../text/deeds";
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
import { entriesIn, headOf, languageOfDoc, sectionFor, withLines } from "../document";
import { titleIn } from "../job-names";
import { isKindredTo } from "../kindred";
import { isBrief, isMeasured, LABELLED, type Proof, proofsIn, subjectTellerOf, termsShownIn, WORK } from "../proofs";
import { skillsListedIn } from "../skill-list";
import { isQuestionFor, isSameSkill } from "../skills";
import { isHeld } from "./held";
import type { Held } from "./voice";

const MOST = { lines: 4, skills: 4, papers: 4, languages: 3 };
const LONGEST_LINE = 260;
const LONGEST_PAPER = 80;
/** "ม.3", and the "Clean" of a licence; but "CSCS" is one. */
const SHORTEST_PAPER = 6;
const isNamed = (paper: string) => paper.length >= SHORTEST_PAPER || /\p{Lu}{3}/u.test(paper);
/** "English (Fair)" */
const HARDLY_SPOKEN = /(?<!\p{L})(?:fair|poor)(?!\p{L})/iu;
const FEWEST_WORDS = 3;

/** How well a line answers something that the post wants. */
const ANSWERS = { reply: 6, most: 4, subject: 4, success: 2 };
/** What comes first in an advert weighs most. */
const FIRST_OF_ADVERT = 2;
const POINTS = {
  result: 2,
  figure: 1,
  brief: -1,
  eachEarlierRole: -0.5,
  namesake: 1,
  otherTrade: -2,
  answeredBefore: -3,
};
/** A good point needs no weak one beside it. */
const LEAST_BESIDE_ANOTHER = 2;

/** "Trained new starters on all three": of what stands before it. */
const POINTS_BACK = /(?<!\p{L})(?:both|all (?:two|three|four))$/iu;

/** "… , HomeCare nicht", "only the basics", "No points": what somebody cannot do or lacks recommends nobody. */
const LIMITED =
  /(?<!\p{L})(?:nicht|not|only|nur)(?!\p{L})(?! (?:only|nur|noch))|n['’]t(?!\p{L})|(?<!\p{L})(?:laid off|redundant|arbeitslos)(?!\p{L})|looking for \p{L}+ work|แค่|ไม่(?:เคย|เป็น|ได้)|^(?:no|none|never|without|keine?|nie|ohne)(?!\p{L})(?!.*(?:\d|years|jahren))/iu;
/** "Tools: plane, saw" belongs to a list; "Responsible for emergency power: two generators" is work. */
const TITLED = /^[\p{L}&/-]+(?: [\p{L}&/-]+)?: /u;
/** 'TMS "Annegret", 110 m', "Various schools in Clare": where it was, and not what was done. */
const NAMES_PLACE = /^\S{1,12} ["„“]|^(?:various|diverse|verschiedene) /iu;

/** "3 bins a week, now 1", "5 Tage, vorher 9", "วันที่ 5 (เดิมวันที่ 9)": a change, told by its two ends. */
const COMPARED =
  /\d[^\d.;]{0,40}(?:(?<!\p{L})(?:now|before|average|normally|usually|previously|instead of|jetzt|heute|vorher|früher|statt)(?!\p{L})|เหลือ|เดิม)[^\d.;]{0,30}\d/iu;
const tellsOfSuccess = (text: string) => COMPARED.test(text) || statesResult(text);

const isPast = (entry: EntryItem) => headOf(entry).period?.end.present !== true;

const latestTitle = (doc: ResumeDoc) => entriesIn(doc, ["experience"])[0]?.title ?? "";

export interface Telling {
  /** Those that the copy was written with. */
  answers: ResumeContent["answers"];
  today: Date;
}

/** What the person told when they were asked for it. It fits without a shared word. */
function replyTeller(answers: Telling["answers"], terms: readonly string[]): (text: string) => boolean {
  const replies = answers.flatMap(({ question, answer }) =>
    terms.some((term) => isQuestionFor(question, term)) ? coverageOf(answer) : [],
  );
  return (text) => replies.some((says) => says(text));
}

/** What could stand in a letter at all. */
function candidatesIn(doc: ResumeDoc, proofs: readonly Proof[], isOfTrade: (proof: Proof) => boolean): Proof[] {
  const language = languageOfDoc(doc);
  const whole = proofs.filter(
    (proof) =>
      standsAlone(proof) &&
      (wordsIn(proof.text).length >= FEWEST_WORDS || !isBrief(proof.text)) &&
      proof.text.length <= LONGEST_LINE &&
      ![TITLED, LIMITED, POINTS_BACK, NAMES_PLACE].some((weak) => weak.test(proof.text)) &&
      languageOf(proof.text, language) === language,
  );
  // What an apprentice learnt recommends nobody who has worked since. A library asks for nothing better than a library's volunteer.
  const ofJobs = whole.filter((proof) => !isLearning(headOf(proof.entry)) || isOfTrade(proof));
  return [ofJobs, whole].find((some) => some.some(({ text }) => !isBrief(text))) ?? whole;
}

/** Something that the post wants, and how well a line answers it: 0 for not at all. */
interface Aim {
  weight: number;
  answeredBy(proof: Proof): number;
}

/** What the post is named after, then its demands as the advert has them, then what came of somebody's work. */
function aimsOf(doc: ResumeDoc, posting: Posting, answers: Telling["answers"]): Aim[] {
  const title = titleIn(posting.job.title);
  // A post for "Wohngeld" wants to read of the "Wohngeldstelle" first.
  const namesSubject = subjectTellerOf(title, latestTitle(doc));
  const isForLeader = isLeading(title);
  const demands = demandsOf(posting.job);
  const terms = [...termsAsked(posting), ...tasksAsked(posting.job), ...posting.skills];
  const others = terms.filter((term) => !demands.some(({ text }) => text.includes(term)));
  const asked = [
    ...demands.filter(({ isWelcome }) => !isWelcome).map(({ text }) => text),
    ...new Set(others),
    ...demands.filter(({ isWelcome }) => isWelcome).map(({ text }) => text),
  ];
  return [
    {
      weight: FIRST_OF_ADVERT,
      answeredBy: ({ text }) => ANSWERS.subject * Number(namesSubject(text) || (isForLeader && guidesOthers(text))),
    },
    ...asked.map((demand, at): Aim => {
      const isReply = replyTeller(answers, [demand, ...terms.filter((term) => demand.includes(term))]);
      const topic = topicOf(demand);
      return {
        weight: FIRST_OF_ADVERT * (1 - at / asked.length),
        answeredBy(proof) {
          if (isReply(proof.text)) return ANSWERS.reply;
          const own = topicOf(proof.text);
          // Of what somebody does today one word is no chance.
          const shared = Number(!isPast(proof.entry) && sharedWords(topic.words, own.words).length > 0);
          return Math.min(ANSWERS.most, closenessOf(topic, own) || shared);
        },
      };
    }),
    { weight: 0, answeredBy: ({ text }) => ANSWERS.success * Number(tellsOfSuccess(text)) },
  ];
}

/** For each thing that the post wants the line that answers it best; no line twice, and those that say most first. */
function linesToTell(doc: ResumeDoc, posting: Posting, answers: Telling["answers"]): Proof[] {
  const wanted = stemsOf(titleIn(posting.job.title));
  // "Freelance" names no trade, and is mostly work in one's own.
  const isOfTrade = ({ entry: { title } }: Proof) =>
    SELF_EMPLOYED.test(title) || sharedStems(stemsOf(title), wanted) > 0 || isKindredTo(posting, title);
  // A title that no table knows ("Team lead, toddlers") says nothing against the work.
  const isOtherTrade = ({ entry: { title } }: Proof) =>
    posting.occupation !== undefined && occupationOf(title) !== undefined && !isKindredTo(posting, title);
  const ages = entriesIn(doc, WORK).toSorted((one, other) => Number(isPast(one)) - Number(isPast(other)));
  const candidates = candidatesIn(doc, proofsIn(doc, demandsOf(posting.job), posting.skills), isOfTrade);
  const strengthOf = (proof: Proof) =>
    POINTS.result * Number(tellsOfSuccess(proof.text)) +
    POINTS.figure * Number(isMeasured(proof.text)) +
    POINTS.brief * Number(isBrief(proof.text)) +
    POINTS.eachEarlierRole * ages.indexOf(proof.entry) +
    POINTS.namesake * Number(isOfTrade(proof)) +
    POINTS.otherTrade * Number(isOtherTrade(proof));
  const pairs = aimsOf(doc, posting, answers).flatMap((aim) =>
    candidates.flatMap((proof) => {
      const answered = aim.answeredBy(proof);
      return answered ? { aim, proof, worth: answered + aim.weight + strengthOf(proof) } : [];
    }),
  );
  const told: typeof pairs = [];
  const worthNow = ({ aim, worth }: (typeof pairs)[number]) =>
    worth + POINTS.answeredBefore * told.filter((one) => one.aim === aim).length;
  while (told.length < MOST.lines) {
    const [best] = pairs
      .filter(({ proof }) => !told.some((one) => covers(one.proof.text, proof.text)))
      .toSorted((one, other) => worthNow(other) - worthNow(one));
    if (!best || (told.length && worthNow(best) < LEAST_BESIDE_ANOTHER)) break;
    told.push(best);
  }
  if (told.length) return told.map(({ proof }) => proof);
  // Where nothing speaks for this post, what somebody names first of their work says what they do.
  const first = ages.flatMap(({ lines }) => lines).find((line) => candidates.some(({ text }) => text === line));
  return candidates.filter(({ text }) => text === first).slice(0, 1);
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

/** "Full driving licence" */
const STILL_GOOD = /(?<!\p{L})(?:full|valid|clean|current|gültige[rs]?)(?!\p{L})/giu;

function isSamePaper(one: string, other: string): boolean {
  const [fewer = [], more = []] = [one, other]
    .map((paper) => tellingWordsOf(paper.replace(STILL_GOOD, "")))
    .sort((a, b) => a.length - b.length);
  return sharedWords(fewer, more).length === fewer.length;
}

/** "A recognised qualification as …": the rest says which. */
const ANY_PAPER =
  /(?<!\p{L})(?:(?:nationally )?(?:recogni[sz]ed|relevant|appropriate|suitable)|qualifications?|certificat(?:e|ion)s?|required|or equivalent)(?!\p{L})/giu;
/** An "Associate" alone is somebody in a firm. */
const DEGREE = /^(?:Associate|Bachelor|Master) (?:of|in) /;
const GENERAL_NAME =
  /^(?:Level|Grade|Class|Certificat\p{L}*|Diploma|Degree|Bachelor|Master|Associate|First|Advanced|Basic|National|Licen[cs]e|Course|Training|Valid|Full|Experience|The|New)$/iu;
/** There every noun has a capital. */
const GERMAN_NOUNS = /(?<!\p{L})(?:und|oder|der|die|das|mit|als|von|im|für)(?!\p{L})/iu;

/** An advert says in short what a paper calls by its full name: "EACFFPC", "Level 4 in Arboriculture". */
function isOneAsked(paper: string, demand: string): boolean {
  // "Training in Lámh, PECS or the like": a name that opens the paper's own.
  const [name = ""] = /^\p{Lu}[\p{L}-]{2,}(?= )/u.exec(paper) ?? [];
  const isName = name !== "" && !isJobTitle(name) && !GENERAL_NAME.test(name) && !GERMAN_NOUNS.test(demand);
  if (isName && new RegExp(`(?<=\\p{Ll} |, |/ ?|\\()${name}(?!\\p{L})`, "u").test(demand)) return true;
  const initials: readonly string[] = paper.match(INITIALS) ?? [];
  const opening = OPENING_WORD.exec(paper)?.[0] ?? "";
  return (
    (demand.match(INITIALS) ?? []).some((name) => initials.includes(name)) ||
    [demand, demand.replace(ANY_PAPER, "")].some(tellerOf([paper])) ||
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
        .filter((text) => termsShownIn(text, asked).length || isDemanded(text) || isReply(text))
        // A letter has said already what somebody is.
        .filter(
          (text) =>
            isNamed(text) && !LIMITED.test(text) && !entriesIn(doc, WORK).some(({ title }) => title.includes(text)),
        ),
      ...papersElsewhere(doc).filter((text) => isTold(text) && isDemanded(text)),
      ...entriesIn(doc, ["education", "other"]).flatMap((entry) =>
        isNamed(entry.title) &&
        (!isJobTitle(entry.title) || isPaper(entry.title) || DEGREE.test(entry.title)) &&
        isTold(entry.title) &&
        isOver(entry, today) &&
        isDemanded(entry.title)
          ? entry.title
          : [],
      ),
    ]
      .filter(isHeld)
      // The same paper may be listed under two names.
      .filter((text, at, papers) => !papers.slice(0, at).some((other) => isSamePaper(text, other)))
      .toSorted((one, other) => placeInAdvert(one) - placeInAdvert(other))
      .slice(0, MOST.papers),
    languages: listed("languages")
      .filter((text) => isAsked && languagesIn(text).some(isForeign) && !HARDLY_SPOKEN.test(text))
      .slice(0, MOST.languages),
  };
}

export interface Points {
  lines: Proof[];
  held: Held;
}

/** "Looked after a patient with dementia, living in": what stands as a title may tell the work, and nothing stands below it. */
const withToldTitles = (doc: ResumeDoc): ResumeDoc =>
  withLines(doc, ({ title, lines }) => (lines.length || !tellsDeed(title) || isJobTitle(title) ? lines : [title]));

export function pointsToMake(written: ResumeDoc, posting: Posting, { answers, today }: Telling): Points {
  const doc = withToldTitles(written);
  const isReply = replyTeller(answers, [...termsAsked(posting), ...tasksAsked(posting.job)]);
  const lines = linesToTell(doc, posting, answers);
  return {
    lines,
    held: { skills: skillsAsked(doc, posting, lines), ...papersAndLanguages(doc, posting, { isReply, today }) },
  };
}
