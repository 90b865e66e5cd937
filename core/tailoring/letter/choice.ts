// What of the résumé a letter tells: the lines, papers and languages that say most to this employer, as they stand there.

import type { ResumeDoc } from "../../contract/resume";
import { measuresIn } from "../../evidence/amounts";
import type { Posting } from "../../jobs/match/posting";
import { isPaper } from "../../jobs/match/posting-asks";
import { provingText, tellerOf } from "../../jobs/match/tellers";
import { languagesIn } from "../../reading/words/languages";
import { isShown } from "../../resume/sections";
import { guidesOthers } from "../../text/guides-others";
import { ENGLISH_NAMES } from "../../text/language";
import { sharedStems, stemsOf, wordsIn } from "../../text/words";
import { isLeading } from "../../trades/leading";
import { occupationOf } from "../../trades/occupations";
import { skillOf } from "../../trades/skills/vocabulary";
import { openingForm } from "../../wording/english/verb-phrase";
import { languageOf } from "../../wording/tidy";
import { isLearning } from "../../writing/career";
import { covers, standsAlone, statesResult } from "../../writing/lines";
import { textsOfSection } from "../../writing/resume/texts";
import { demandsOf } from "../demands";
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
import { isSameSkill } from "../skills";

const MOST = { lines: 3, skills: 4, papers: 2, languages: 1 };
const LONGEST_LINE = 260;
const LONGEST_PAPER = 80;
const FEWEST_WORDS = 3;
/** Two good points need no weak third. */
const FEWEST_STRONG = 2;

const POINTS = { ofTitle: 3, leading: 4, otherTrade: -2, demandTold: -2, personal: -4 };

const SPEAKS = /(?<!\p{L})(?:I|my(?! own)|ich|mich|mir|mein\p{L}{0,2})(?!\p{L})/iu;

/** "… , HomeCare nicht", "only the basics": what somebody cannot do recommends nobody. */
const LIMITED = /(?<!\p{L})(?:nicht|not|only|nur)(?!\p{L})(?! (?:only|nur))|n['’]t(?!\p{L})|แค่|ไม่(?:เคย|เป็น|ได้)/iu;

/** "3 bins a week, now 1", "5 Tage, vorher 9", "วันที่ 5 (เดิมวันที่ 9)": a change, told by its two ends. */
const COMPARED =
  /\d[^\d.;]{0,40}(?:(?<!\p{L})(?:now|before|average|normally|usually|previously|instead of|jetzt|heute|vorher|früher|statt)(?!\p{L})|เหลือ|เดิม)[^\d.;]{0,30}\d/iu;
/** A share or a factor alone measures no change: "60% light commercial". */
const isAmount = (measure: string) => !/^\S+ ?(?:%|x|percent|prozent)$/i.test(measure);
const isAchievement = (text: string) => statesResult(text) || COMPARED.test(text) || measuresIn(text).some(isAmount);

const latestTitle = (doc: ResumeDoc) => entriesIn(doc, ["experience"])[0]?.title ?? "";

function linesToTell(doc: ResumeDoc, posting: Posting): Proof[] {
  const language = languageOfDoc(doc);
  const whole = proofsIn(doc, demandsOf(posting.job), posting.skills).filter(
    (proof) =>
      standsAlone(proof) &&
      (wordsIn(proof.text).length >= FEWEST_WORDS || !isBrief(proof.text)) &&
      proof.text.length <= LONGEST_LINE &&
      !LABELLED.test(proof.text) &&
      languageOf(proof.text, language) === language,
  );
  // What an apprentice learnt recommends nobody who has worked since. A library asks for nothing better than a library's volunteer.
  const wanted = stemsOf(titleIn(posting.job.title));
  const isNamesake = ({ entry }: Proof) => sharedStems(stemsOf(entry.title), wanted) > 0;
  const ofJobs = whole.filter((proof) => !isLearning(headOf(proof.entry)) || isNamesake(proof));
  const telling = [ofJobs, whole].find((proofs) => proofs.some(({ text }) => !isBrief(text))) ?? whole;
  // A post for "Wohngeld" wants to read of the "Wohngeldstelle" first.
  const namesSubject = subjectTellerOf(titleIn(posting.job.title), latestTitle(doc));
  const isForLeader = isLeading(posting.job.title);
  const tellsOfLeading = (text: string) => isForLeader && guidesOthers(text);
  const speaksForThem = ({ fit, text }: Proof) =>
    fit > 0 || [isMeasured, statesResult, namesSubject, tellsOfLeading].some((isSo) => isSo(text));
  const strong = telling.filter((proof) => !LIMITED.test(proof.text) && speaksForThem(proof));
  const candidates = strong.length >= FEWEST_STRONG ? strong : telling;
  // A title that no table knows ("Team lead, toddlers") says nothing against the work.
  const isOtherTrade = ({ entry: { title } }: Proof) =>
    posting.occupation !== undefined && occupationOf(title) !== undefined && !isKindredTo(posting, title);
  const told: Proof[] = [];
  const pointsOf = (proof: Proof) =>
    rankOf(proof) +
    POINTS.leading * Number(tellsOfLeading(proof.text)) +
    POINTS.ofTitle * Number(namesSubject(proof.text)) +
    POINTS.ofTitle * Number(isNamesake(proof)) +
    // Such a sentence was told, and reads so among lines of a résumé. "Moved six of my seven houses" becomes one of the letter.
    POINTS.personal * Number(SPEAKS.test(proof.text) && !openingForm(proof.text)) +
    POINTS.otherTrade * Number(isOtherTrade(proof)) +
    POINTS.demandTold * told.filter(({ answers: [first] }) => first && first === proof.answers[0]).length;
  while (told.length < MOST.lines) {
    const isWanted = ({ fit, text }: Proof) =>
      told.length < FEWEST_STRONG || (fit > 0 && (isMeasured(text) || statesResult(text)));
    const [best] = candidates
      .filter(isWanted)
      .filter((proof) => !told.some((one) => one === proof || covers(one.text, proof.text)))
      .sort((one, other) => pointsOf(other) - pointsOf(one));
    if (!best) break;
    told.push(best);
  }
  const chosen = withAchievement(
    told,
    candidates.filter((proof) => !isOtherTrade(proof)),
  );
  // What somebody does today is read before what was, and a figure first.
  const ages = entriesIn(doc, WORK);
  const isPast = ({ entry }: Proof) => headOf(entry).period?.end.present !== true;
  return chosen.toSorted(
    (one, other) =>
      Number(isPast(one)) - Number(isPast(other)) ||
      ages.indexOf(one.entry) - ages.indexOf(other.entry) ||
      Number(isMeasured(other.text)) - Number(isMeasured(one.text)),
  );
}

/** What somebody has brought about says most, whether or not the advert speaks of it. It takes the weakest one's place. */
function withAchievement(told: Proof[], others: readonly Proof[]): Proof[] {
  const isTold = ({ text }: Proof) => told.some((one) => isAchievement(one.text) || covers(one.text, text));
  const [achieved] = others
    .filter((proof) => isAchievement(proof.text) && rankOf(proof) > 0)
    .sort((one, other) => rankOf(other) - rankOf(one));
  const weakest = told.findLast(({ text }) => !isMeasured(text)) ?? told.at(-1);
  return !achieved || isTold(achieved)
    ? told
    : [...told.filter((one) => told.length < MOST.lines || one !== weakest), achieved];
}

/** Skills of the person's own list that the posting names and no told line shows. */
function skillsAsked(doc: ResumeDoc, posting: Posting, lines: readonly Proof[]): string {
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
  return listed.length > 1 ? listed.slice(0, MOST.skills).join(", ") : "";
}

/** "Driver's licence: Code EC1" often stands under a heading of its own, or among the personal details. */
const papersElsewhere = ({ sections }: ResumeDoc): string[] =>
  sections
    .filter((section) => isShown(section) && section.role === "other")
    .flatMap((section) => {
      if (section.type === "pairs") return section.items.map(({ label, value }) => `${label}: ${value}`);
      if (section.type !== "text" && section.type !== "list") return [];
      return section.items.map((text) => (isPaper(section.title) ? `${section.title}: ${text}` : text));
    })
    .filter(isPaper);

function papersAndLanguages(doc: ResumeDoc, posting: Posting): string[] {
  const isTold = (text: string) => text !== "" && text.length <= LONGEST_PAPER && provingText(text) === text;
  const listed = (part: "certificates" | "languages") => {
    const section = sectionFor(doc, part);
    return section ? textsOfSection(section).filter(isTold) : [];
  };
  const asked = posting.skills.filter((name) => skillOf(name)?.isPaper);
  const isDemanded = tellerOf(demandsOf(posting.job).map(({ text }) => text));
  const wanted = [posting.writtenIn, ...posting.alsoAsks].filter((name) => name !== ENGLISH_NAMES[languageOfDoc(doc)]);
  return [
    ...[
      ...listed("certificates").filter((text) => termsShownIn(text, asked).length || isDemanded(text)),
      ...papersElsewhere(doc).filter((text) => isTold(text) && isDemanded(text.split(": ")[0] ?? "")),
    ]
      // The same paper may be listed under two names.
      .filter((text, at, papers) => !tellerOf(papers.slice(0, at))(text))
      .slice(0, MOST.papers),
    ...listed("languages")
      .filter((text) => languagesIn(text).some((name) => wanted.includes(name)))
      .slice(0, MOST.languages),
  ];
}

interface Points {
  lines: Proof[];
  /** Skills, papers and languages that the posting asks for. */
  held: string[];
}

export function pointsToMake(doc: ResumeDoc, posting: Posting): Points {
  const lines = linesToTell(doc, posting);
  return { lines, held: [skillsAsked(doc, posting, lines), ...papersAndLanguages(doc, posting)].filter(Boolean) };
}
