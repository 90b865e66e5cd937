// A cover letter: what the person applies for, who they are, a few points of their résumé word by word, a close.

import type { EntryItem, ResumeDoc } from "../../contract/resume";
import type { ImprovementItem } from "../../contract/tailoring";
import { mainJobOf } from "../../evidence/career";
import { addressIn, seatIn, withPostcode } from "../../jobs/advert/address";
import { asGreeted, officeIn } from "../../jobs/advert/contact";
import { agencyIn, houseAt, isAgency, isForClient } from "../../jobs/advert/employer";
import { referenceIn } from "../../jobs/advert/reference";
import { type Posting, readPosting, type ScoredJob } from "../../jobs/match/posting";
import { stepOfStudy } from "../../jobs/match/schooling";
import { isPlace } from "../../reading/place";
import { saysWhyItEnded } from "../../reading/words/leaving";
import { isEmployer } from "../../reading/words/organisations";
import { withoutNickname } from "../../resume/cover-letter";
import { entryHead, headKeyOf } from "../../resume/entry-head";
import { calendarLike } from "../../text/calendar";
import { tellsDeed } from "../../text/deeds";
import type { LanguageCode } from "../../text/language";
import { pattern } from "../../text/pattern";
import { isThai } from "../../text/thai";
import { sentencesIn, sharedStems, stemsOf } from "../../text/words";
import { isLeading } from "../../trades/leading";
import { occupationOf } from "../../trades/occupations";
import { isJobTitle, SELF_EMPLOYED, TIME_OFF, UNPAID } from "../../trades/titles";
import { capitalised } from "../../wording/rule";
import { REMARK } from "../../writing/employers";
import { reachedAt } from "../../writing/resume/texts";
import { asParagraph, asSentence, withoutStop, withStop } from "../../writing/sentences";
import { titleInOwnForm, titleOfLeader } from "../../writing/titles";
import { entriesIn, languageOfDoc, plainTextOf } from "../document";
import { enclosedIn } from "../enclosed";
import { nameIn, titleIn } from "../job-names";
import { isKindredTo, isOtherThan } from "../kindred";
import { WORK } from "../proofs";
import { addresseeIn } from "./addressee";
import { countryIn } from "./country";
import { ENGLISH } from "./english";
import { withoutLoneDegree, withTitle } from "./first-names";
import { asTyped, speaksOfSelf } from "./gap";
import { GERMAN } from "./german";
import { isRunning, type LetterLine, linesToTell, type Telling, toldInSentences } from "./lines";
import { chosenPoints } from "./own-points";
import { isPaperToldIn, papersAsked } from "./papers";
import { repliesIn } from "./replies";
import { pronounLike, THAI } from "./thai";
import type { Addressee, LetterVoice } from "./voice";
import { advertOf, toldForLetter } from "./wishes";

export interface Application {
  /** The tailored copy as it stands: of their work the letter says nothing else but what they answered. */
  doc: ResumeDoc;
  job: ScoredJob;
  today: Date;
  /** Sentences on their work in place of the lines that the rules choose. */
  told?: readonly string[] | undefined;
  /** What the person answered for this job. */
  improvements?: readonly ImprovementItem[] | undefined;
  /** Those that the copy was written with. */
  answers?: Telling["answers"] | undefined;
}

const SAYS_CV = /^(?:United Kingdom|Ireland|New Zealand|South Africa|India)$/;

const SHORTEST_NAME = 5;

/** " (part time, 22 hours)", " (60 %)": the résumé says how much. Since when somebody leads belongs to the title. */
const TERMS =
  / \((?:[^()]*(?:time|zeit|casual|seasonal|hours|std|%)|(?!(?:since|from|until|seit|ab|bis|ตั้งแต่)(?!\p{L})|(?:\d\d?[./])?(?:19|20|25)\d\d)[^()]*\d)[^()]*\)/giu;

/** "(promoted 2021)", "(started as a runner, lead since 2022)": without it the dates would claim the post from the first day. */
const ROSE = pattern("iu")`
  (?<!\p{L})(?:promot(?:ed|ion)|(?:start(?:ed|ing)|joined|began|hired) (?:out )?(?:as|in|on)|
  (?:initially|originally|first|at first|until \d{4}) (?:an? |as )|
  (?:befördert|beförderung|aufgestiegen|aufstieg|angefangen|begonnen|eingestiegen|anfangs|zunächst|zuerst|
  ursprünglich|übernahme der)(?!\p{L}))|เลื่อน(?:ตำแหน่ง|ขั้น|เป็น)|เริ่ม(?:ต้น)?(?:จาก|เป็น|ที่ตำแหน่ง)|
  ได้รับแต่งตั้ง`;
/** "Lead since 2021" */
const LATER = /(?<!\p{L})(?:since|from|as of|seit|ab)(?!\p{L}).*\d{4}|ตั้งแต่.*\d{4}/iu;
const isRise = (remark: string) =>
  ROSE.test(remark) || (LATER.test(remark) && remark.split(/[ (),]+/).some((word) => isJobTitle(word)));

/** "(2021 eight months of maternity leave)" */
const LEAVE = /(?<!\p{L})leave(?!\p{L})|mutterschaft|urlaub|karenz|elternzeit|ลาคลอด/iu;

/** Only the body is the applicant's word on themselves. */
interface Letter {
  opening: string[];
  body: string[];
  closing: string[];
  /** What the body tells of which lines of the résumé. */
  tells: Told[];
}

interface Told {
  text: string;
  line: string;
}

const VOICES: Record<LanguageCode, LetterVoice> = { en: ENGLISH, de: GERMAN, th: THAI };

/** "Amsel AG, Filiale Bahnhof" */
const BRANCH = /^(?:filiale|niederlassung|standort|zweigstelle|สาขา)|(?<!\p{L})branch$/iu;

/** "Kingsgate Centre (via Falcon Guarding)", "Glenn Dairies, Co. Cork •": a sentence has room for the name alone. */
function nameOf({ org }: EntryItem): string {
  // What follows "Ltd." is where it is.
  const [name = "", ...others] = org
    .replace(REMARK, "")
    .replace(/[\s•·|–—-]+$|(?<=(?<!\p{L})(?:Ltd|Inc|LLC|Corp|GmbH|AG)\.?), .*$/gu, "")
    .split(", ");
  return [name, ...others.filter((part) => !isPlace(part) && !BRANCH.test(part))].join(", ");
}

/** "Schichtdienst", "various", "part-time" */
const NO_EMPLOYER =
  /^(?:ab|seit|since|from) \d|^(?:\p{L}*schicht\p{L}*|(?:voll|teil)zeit|fachrichtung|schwerpunkt|abteilung|bereich|befristet|minijob|verschieden\p{L}*|diverse|various|several|different|full[- ]time|part[- ]time|temporary|seasonal|shifts?|nights?|self|own)(?!\p{L})|^(?:หลาย|งานกะ|ชั่วคราว|ทำเอง)/iu;

/** The employer under which a line is told; "" where what stands there may be something else. */
function placeOf(entry: EntryItem): string {
  // "ครูอัตราจ้าง โรงเรียนบ้านโคก": Thai sets no sign before the employer.
  const name = nameOf(entry) || (isThai(entry.title) && entry.title.split(" ").slice(1).find(isEmployer)) || "";
  // "Fitter, Oakham Sugar" has its employer already: what else the head says is none.
  const isName = (part: string) => isEmployer(part) || (/^\p{Lu}/u.test(part) && !isJobTitle(part));
  const isSure = isEmployer(name) || !entry.title.split(", ").slice(1).some(isName);
  // MS "Annegret" is a ship, and "Covid – kitchen closed" no employer.
  return isSure && !NO_EMPLOYER.test(name) && !/["„“«]|^\p{Ll}{3}/u.test(name) ? name : "";
}

/** "Cared for up to 5 children (Home Daycare Provider)": where no employer is named for sure, the post tells where it was. */
function nameOfPost({ title, org, dates }: EntryItem): string {
  const name = title.replace(/ ?\([^()]*\)$/, "");
  const isSure = isJobTitle(name) || isEmployer(name) || SELF_EMPLOYED.test(org);
  return dates && name.length <= LONGEST_POST && isSure ? name : "";
}
const LONGEST_POST = 50;

/** "Hotel Adler, Fulda (since 2021)": whoever works there today says so, also where no line says as what. */
const isPresentHouse = (entry: EntryItem) =>
  isRunning(entry) &&
  [entry.title, entry.org].some((name) => /^[\p{Lu}\p{Lo}]/u.test(name) && !NO_EMPLOYER.test(name)) &&
  !UNPAID.test(entry.title) &&
  !TIME_OFF.test(entry.title);

/** The work that lasts, wherever the résumé has it, else the latest job. */
function ownWork(doc: ResumeDoc): EntryItem | undefined {
  const main = mainJobOf(entriesIn(doc, ["experience"]));
  if (main && isRunning(main)) return main;
  const isPaid = ({ title }: EntryItem) =>
    (isJobTitle(title) || SELF_EMPLOYED.test(title)) && !UNPAID.test(title) && !TIME_OFF.test(title);
  const jobs = entriesIn(doc, ["experience"]);
  return entriesIn(doc, WORK).find((entry) => isRunning(entry) && isPaid(entry)) ?? jobs.find(isPresentHouse) ?? main;
}

/** What forms ask behind the names of a post is for nobody's letter. */
const withoutPrivate = (name: string) =>
  name
    .split(/ [·|•] /)
    .filter((part) => !saysWhyItEnded(part))
    .join(" · ");

const COMMA_OUTSIDE = /, (?![^()]*\))/;

/**
 * A post as the résumé has it: no sentence could say it better, and many would say it wrongly. "" where nothing in it is surely
 * work.
 */
function postIn(entry: EntryItem, language: LanguageCode): string {
  const { title, below, dates } = entryHead(entry);
  // "Alder GmbH, Fulda" above "Dispatcher": whoever reads letters looks for the work.
  const isEmployerFirst =
    entry.title !== "" &&
    entry.org !== "" &&
    title.startsWith(entry.org) &&
    below.some((name) => name.startsWith(entry.title));
  const head = isEmployerFirst ? [...below, title] : [title, ...below];
  const names = head.flatMap((name) =>
    name
      .split(COMMA_OUTSIDE)
      .map(withoutPrivate)
      .filter((part) => part && !saysWhyItEnded(part.replace(/ ?\([^()]*\)?/g, ""))),
  );
  // An employer alone says nothing of the work, unless it is today's.
  const isWork =
    below.length > 0 ||
    isPresentHouse(entry) ||
    names.some((name) => isJobTitle(name) || SELF_EMPLOYED.test(name) || (isThai(name) && tellsDeed(name)));
  const post = names
    .join(language === "th" ? " " : ", ")
    .replace(TERMS, (remark) => (isRise(remark) ? remark : ""))
    .replace(/ ?\([^()]*\)/g, (remark) => (saysWhyItEnded(remark.trim()) || LEAVE.test(remark) ? "" : remark));
  const [, remark = ""] = /(?<=.)\(([^()]*)\)/.exec(dates) ?? [];
  const when = [dates.replace(/^\(| ?\(.*$|\)$/g, ""), isRise(remark) ? remark : ""].filter(Boolean).join(", ");
  return isWork ? `${post}${when && ` (${when})`}` : "";
}

/** What the letter could say of somebody's work, each line with its employer unless they are there today. */
export function pointsOfWork(doc: ResumeDoc): (Pick<Point, "text" | "line"> & { entry: EntryItem })[] {
  const own = ownWork(doc);
  return entriesIn(doc, WORK).flatMap((entry) => {
    const place = entry === own ? "" : placeOf(entry) || nameOfPost(entry);
    const post = postIn(entry, languageOfDoc(doc));
    const told = entry.lines.map((line) => {
      const text = withoutStop(line);
      return { text: place && !namesPlace(text, place) ? `${text} (${place})` : text, line: text, entry };
    });
    return [...(post ? [{ text: post, line: "", entry }] : []), ...told];
  });
}

/** Where the present work is another trade, or leads nobody: the post before it that the new one asks for. */
function earlierPost(doc: ResumeDoc, posting: Posting, own: EntryItem): EntryItem | undefined {
  const { job } = posting;
  const leads = ({ title }: EntryItem) => isLeading(title) || titleOfLeader(title, languageOfDoc(doc)) !== "";
  // Whoever led the waiters years ago says nothing of it to a foundation.
  const isAskedFor = (entry: EntryItem) => isKindredTo(posting, entry.title) && (!isLeading(job.title) || leads(entry));
  // "Property Claims Adjuster" is the very post that they held before their present side job.
  const asked = stemsOf(job.title);
  const isSamePost = ({ title }: EntryItem) => {
    const words = [...stemsOf(title)];
    return words.length > 1 && words.every((word) => asked.has(word));
  };
  // A step up within one house is told by the step.
  const jobs = entriesIn(doc, ["experience"]).filter((entry) => nameOf(entry) !== nameOf(own));
  const same = SELF_EMPLOYED.test(own.title) || isAskedFor(own) ? undefined : jobs.find(isSamePost);
  // A "Bus Driver" is no stranger to a "Community Transport Driver".
  const isCalledAlike = own.title
    .split(/[ ,/]+/)
    .some((word) => occupationOf(word) !== undefined && sharedStems(stemsOf(word), asked));
  const isOther = (isLeading(job.title) && !leads(own)) || (isOtherThan(posting, own.title) && !isCalledAlike);
  return same ?? (isOther ? jobs.find(isAskedFor) : undefined);
}

/** What they do today, and the earlier post that says more to this employer. */
function postsToTell(doc: ResumeDoc, posting: Posting): EntryItem[] {
  const own = ownWork(doc);
  const before = own && earlierPost(doc, posting, own);
  return [own, before].filter(
    (entry) => entry !== undefined && postIn(entry, languageOfDoc(doc)) !== "",
  ) as EntryItem[];
}

/** "Limeside College of Art is …", "at Limeside College of Art", and nowhere "the Limeside College of Art" */
function isWrittenBare(name: string, advert: string): boolean {
  if (!name) return false;
  const [first = "", ...others] = advert.split(name);
  const around = others.map((behind, at) => ({ before: others[at - 1] ?? first, behind }));
  const isWithin = around.some(({ before, behind }) => /\p{Ll} $/u.test(before) || /^ \p{Ll}/u.test(behind));
  return isWithin && !around.some(({ before }) => /(?<!\p{L})the $/iu.test(before));
}

const HAS_POSTCODE = /^\d{4,5} \p{Lu}/u;

/** Where the work is, the employer need not be: without a postcode only their seat is sure to get a letter. */
function townOf(place: string, seat: string, advert: string): string {
  const town = withPostcode(seat || place, advert);
  return seat || HAS_POSTCODE.test(town) ? town : "";
}

function addresseeOf(job: ScoredJob, doc: ResumeDoc): Addressee {
  const contact = addresseeIn(job.desc);
  // "Centre Support Learnership" is what the post is called, and nobody's name.
  const office = officeIn(contact, job.desc);
  const isPost = !office && !isThai(contact) && sharedStems(stemsOf(contact), stemsOf(job.title));
  const written = isPost ? "" : contact;
  const isGerman = languageOfDoc(doc) === "de";
  const name = isGerman ? withTitle(written) : written;
  const country = countryIn(job);
  const [town = ""] = job.location.split(/,| \(| [/|]| oder | (?:und|&) Umgebung/);
  const address = addressIn(job.desc);
  const isByAgency = isForClient(job.desc);
  const named = nameIn(job.company);
  const agency = isByAgency ? (isAgency(named) ? named : agencyIn(job.desc)) : "";
  const company = agency.includes(named) ? "" : named;
  return {
    title: titleInOwnForm(titleIn(job.title), [
      doc.identity.headline,
      ...entriesIn(doc, WORK).map(({ title }) => title),
    ]),
    company,
    isBare: isWrittenBare(company, job.desc),
    // Whoever reads the letter for a client works elsewhere.
    house: (!isByAgency && company) || houseAt(address?.street ?? "", job.desc) || agency,
    name,
    office,
    contact: asGreeted(isGerman ? withoutLoneDegree(name) : name, country),
    street: address?.street ?? "",
    town: address?.town ?? townOf(town, isByAgency ? "" : seatIn(job.desc), job.desc),
    reference: referenceIn(job.desc),
    country,
  };
}

/** What stands before the sentences on their work. */
export const beforeTelling = ({ doc, job }: Pick<Application, "doc" | "job">): string =>
  asParagraph([
    VOICES[languageOfDoc(doc)].applies(addresseeOf(job, doc)),
    ...postsToTell(doc, readPosting(job)).map((entry) => postIn(entry, languageOfDoc(doc))),
  ]);

/** What all parts of one letter are written from. */
interface Writing {
  doc: ResumeDoc;
  language: LanguageCode;
  voice: LetterVoice;
  /** Of their work. */
  lines: readonly LetterLine[];
  /** What else the advert asks for, as they answered. */
  notes: readonly string[];
  /** Those that it asks for, as the résumé has them. */
  papers: readonly string[];
  own: EntryItem | undefined;
  /** What they do today, and before it where that says more. */
  posts: readonly EntryItem[];
}

/** What the rules say of a line where somebody else's sentence on it cannot stand: only a sentence is one already. */
export const saidByRules = (line: string): string => (speaksOfSelf(line) ? asSentence(line) : "");

/** "บจก. แก้วฟ้า" is "แก้วฟ้า" in any sentence. */
const THAI_FIRM = /^(?:บจก\.|บมจ\.|หจก\.|บริษัท|ห้างหุ้นส่วนจำกัด) ?| ?จำกัด(?: ?\(มหาชน\))?$/gu;

/** "Did the quotes on the phone at Tall Timber" says for itself that it was at "Tall Timber Arb Ltd". */
const namesPlace = (line: string, place: string) => {
  const opening = place.replace(THAI_FIRM, "").split(" ").slice(0, 2).join(" ");
  // "Bei Kördel vier Azubis betreut"
  const called = /(?<!\p{L})(?:at|for|with|bei|beim) (\p{Lu}[\p{L}'’-]+)/iu.exec(line)?.[1] ?? "";
  return (
    line === place ||
    (opening.length >= SHORTEST_NAME && line.includes(opening)) ||
    (called.length >= SHORTEST_NAME && place.split(/[ ,]+/).includes(called))
  );
};

/** "I also keep the records", "Außerdem Einkauf": said behind another line, which the letter has left out. */
const BESIDES =
  /^(I )?(?:also|in addition|besides|außerdem|zudem|daneben|zusätzlich|dazu kommen|still)(?!\p{L})[,:]? (?=\S)/iu;
const THAI_BESIDES = /^(?:แล้ว|และ)ก็(?:ยัง)? ?/;
const standingAlone = (text: string) =>
  capitalised(text.replace(ELSEWHERE, "").replace(BESIDES, "$1").replace(THAI_BESIDES, ""));
/** "Three books (see below)": nothing stands below it in a letter. */
const ELSEWHERE = /\s*\((?:see (?:below|above|list|page)|siehe|s\. ?[uo]\.|ดู(?=ราย|ด้าน|ข้าง|หน้า|ที่))[^()]*\)/iu;

/** Lines of the résumé, as they are. */
const listOf = (opening: string, notes: readonly string[]) => (notes.length ? [opening, ...notes].join("\n• ") : "");

/** Where one of them needs a full stop within, all end with one but the posts. */
function withEvenStops(notes: readonly string[], { doc, language }: Writing): readonly string[] {
  const posts = entriesIn(doc, WORK).map((entry) => postIn(entry, language));
  const isPost = (note: string) => posts.includes(note);
  const hasSentences = language !== "th" && notes.some((note) => !isPost(note) && sentencesIn(note).length > 1);
  return hasSentences ? notes.map((note) => (isPost(note) ? note : withStop(note))) : notes;
}

/** Who answered in sentences has written a paragraph; anything else is among what they bring. */
const areSentences = (notes: readonly string[]) => notes.every(speaksOfSelf);

/** Both in the résumé's own words and in the person's: nobody doubts a list, and no rule makes it odd. */
function bodyWith(points: readonly string[], writing: Writing): string[] {
  const { voice, notes } = writing;
  const listed = withEvenStops(areSentences(notes) ? points : [...points, ...notes], writing);
  return [listOf(voice.brings, listed), areSentences(notes) ? asParagraph(notes) : ""];
}

/** Whoever reads many letters reads no longer list. What somebody told and the papers that are asked for stay. */
const MOST_POINTS = 6;
/** However much somebody told, if it is of what they do today. */
const FEWEST_OF_WORK = 2;
/** A further one takes the place of no work, unless that is long done. */
const FEWEST_PAPERS = 2;
/** The step of study of whoever has learnt a trade. */
const TRAINED = 1;
function withoutLeast(lines: readonly LetterLine[], others: number): readonly LetterLine[] {
  const ofWork = lines.filter(({ entry }) => entry);
  // What was proposed before somebody answered is not taken back for their answer.
  const room = MOST_POINTS - others - lines.filter(({ entry, isTold }) => !entry && !isTold).length;
  const least = ofWork.filter(
    ({ entry }, at) => at >= Math.max(1, room) && !(at < FEWEST_OF_WORK && entry && isRunning(entry)),
  );
  return lines.filter((line) => !least.includes(line));
}

interface Point {
  text: string;
  /** Of the résumé; "" for a post or a paper. */
  line: string;
  isTold: boolean;
  /** The work that it tells of. */
  entry?: EntryItem;
}

/** As the rules choose them: posts, lines of their work, papers. */
function pointsOf(writing: Writing): Point[] {
  const { own, notes, posts, language } = writing;
  const told = [...writing.lines.map(({ text }) => text), ...notes];
  // A "Tischlerin" has done the "Lehre als Tischlerin".
  const isOfPost = (paper: string) =>
    stepOfStudy(paper) === TRAINED && posts.some(({ title }) => isPaperToldIn(paper, title));
  // "Taught mathematics" does not say that somebody has a degree in it.
  const isTold = (paper: string, text: string) =>
    isPaperToldIn(paper, text) && (stepOfStudy(paper) <= TRAINED || stepOfStudy(text) > TRAINED);
  const others = posts.length;
  const hasPast = writing.lines
    .filter(({ entry }) => entry)
    .some((line, at) => at > 0 && line.entry && !isRunning(line.entry));
  const papers = writing.papers
    .filter((paper) => !isOfPost(paper) && !told.some((text) => isTold(paper, text)))
    .slice(
      0,
      Math.max(
        FEWEST_PAPERS + Number(hasPast),
        MOST_POINTS - others - writing.lines.filter((line) => !line.isTold).length,
      ),
    );
  const lines = withoutLeast(writing.lines, others + papers.length);
  // Each post stands above what was done there, as in the résumé.
  const named = own ? [own, ...posts] : posts;
  const said = new Set([...named.map(placeOf), ...named.map(nameOfPost)]);
  const points = lines.map(({ text, entry, isTold = false }): Point => {
    const place = entry ? placeOf(entry) || nameOfPost(entry) : "";
    const note = standingAlone(withoutStop(text));
    // Once is enough.
    const isSaid = !place || said.has(place) || namesPlace(text, place);
    said.add(place);
    return { text: isSaid ? note : `${note} (${place})`, line: text, isTold, ...(entry && { entry }) };
  });
  const asItIs = (text: string) => ({ text, line: "", isTold: false });
  const work = [...posts.map((entry): Point => ({ ...asItIs(postIn(entry, language)), entry })), ...points];
  // "Cook with 17 years at the stove" is said of today's work.
  const keyOf = ({ entry = own, isTold }: Point) => (isTold || !entry ? "" : headKeyOf(entry));
  const entries = work.map(keyOf);
  return [
    ...work.toSorted((one, other) => entries.indexOf(keyOf(one)) - entries.indexOf(keyOf(other))),
    ...papers.map(asItIs),
  ];
}

/** Sentences of somebody else's, and behind them what the person answered. */
const bodyFrom = (told: readonly string[], writing: Writing): string[] => [
  asParagraph(told),
  ...bodyWith(
    writing.posts.map((entry) => postIn(entry, writing.language)),
    writing,
  ),
];

function bodyOf(writing: Writing, chosen: readonly string[] | undefined): Pick<Letter, "body" | "tells"> {
  const proposed = pointsOf(writing);
  const points = chosen
    ? [...chosen.map((text) => ({ text, line: text })), ...proposed.filter(({ isTold }) => isTold)]
    : proposed;
  return {
    body: bodyWith(
      points.map(({ text }) => text),
      writing,
    ),
    tells: points.flatMap(({ line }) => (line ? { text: withoutStop(line), line } : [])),
  };
}

/** What the questions and the answers for the letter are read by. */
export const postingOf = (job: ScoredJob, language: LanguageCode) => ({
  language,
  country: countryIn(job),
  advert: advertOf(job),
});

type Answered = Pick<Application, "doc" | "job" | "improvements" | "answers">;

/** What the person answered to what this job asks: for the list of what they bring, and behind it. */
export function answeredIn({ doc, job, improvements = [], answers = [] }: Answered) {
  const language = languageOfDoc(doc);
  const [voice, posting] = [VOICES[language], postingOf(job, language)];
  const { notes, willing } = repliesIn(improvements, { kept: answers, advert: posting.advert, voice });
  const told = toldInSentences(answers).map((text) => asTyped(text, language));
  return { notes, sentences: [...told, ...toldForLetter(improvements, { voice, posting, willing })] };
}

/** All that an answer can change in the letter while the copy stays the same. */
export function saidInLetter(application: Answered): string[] {
  const { notes, sentences } = answeredIn(application);
  const { doc, job, improvements = [] } = application;
  const enclosed = enclosedIn(improvements, languageOfDoc(doc), countryIn(job));
  return [...notes, ...sentences, ...(chosenPoints(improvements) ?? []), ...enclosed];
}

function writingOf({ doc, job, answers = [] }: Answered, { notes, sentences }: ReturnType<typeof answeredIn>): Writing {
  const [language, posting] = [languageOfDoc(doc), readPosting(job)];
  return {
    doc,
    language,
    voice: VOICES[language],
    lines: linesToTell(doc, posting, { answers, said: sentences }),
    notes,
    papers: papersAsked(doc, posting),
    own: ownWork(doc),
    posts: postsToTell(doc, posting),
  };
}

/** What the rules would let the letter say of the résumé. */
export const proposedPoints = (application: Answered): Point[] =>
  pointsOf(writingOf(application, answeredIn(application))).filter(({ isTold }) => !isTold);

export function writeLetter(application: Application): Letter {
  const { doc, job, today, told, improvements = [] } = application;
  const language = languageOfDoc(doc);
  const [voice, to] = [VOICES[language], addresseeOf(job, doc)];
  const saysCv = /\bCVs?\b(?!@)/i.test(job.desc) && !/r[eé]sum[eé]/i.test(job.desc);
  const enclosed = saysCv || SAYS_CV.test(to.country) ? "CV" : "resume";
  const answered = answeredIn(application);
  const { sentences } = answered;
  const writing = writingOf(application, answered);
  const { body, tells } = told
    ? { body: bodyFrom(told, writing), tells: [] }
    : bodyOf(writing, chosenPoints(improvements));
  const ownLines = entriesIn(doc, WORK).flatMap(({ lines }) => lines);
  const letter: Letter = {
    // Of a paragraph the letter may tell a sentence.
    tells: tells.map(({ text, line }) => ({ text, line: ownLines.find((one) => one.includes(line)) ?? line })),
    opening: [
      ...voice.head(to, today).filter(Boolean),
      language === "th" ? voice.applies(to) : withStop(voice.applies(to)),
    ],
    body: body.filter(Boolean),
    closing: [
      ...sentences,
      voice.closes(enclosed),
      [voice.farewell(to.country), withoutNickname(doc.identity.name), reachedAt(doc)].filter(Boolean).join("\n"),
      ...enclosedIn(improvements, language, to.country),
    ],
  };
  if (language === "th")
    return inOwnThai(
      letter,
      doc,
      improvements.map(({ answer }) => answer),
    );
  return language === "de" && to.country === "Switzerland" ? inSwissGerman(letter) : letter;
}

/** There nobody writes an ß, and quotation marks point outwards. */
function inSwissGerman({ opening, body, closing, tells }: Letter): Letter {
  const swiss = (text: string) => text.replaceAll("ß", "ss").replace(/„([^“]*)“/g, "«$1»");
  return {
    opening: opening.map(swiss),
    body: body.map(swiss),
    closing: closing.map(swiss),
    tells: tells.map(({ text, line }) => ({ text: swiss(text), line })),
  };
}

/** Somebody has one word for "I" and counts the years by one calendar, also in a letter. */
function inOwnThai(letter: Letter, doc: ResumeDoc, typed: readonly string[]): Letter {
  const own = plainTextOf(doc);
  const [said, counted] = [
    pronounLike([...letter.closing, own, ...letter.body].join("\n"), [doc.identity.name, ...typed]),
    calendarLike(own),
  ];
  return {
    ...letter,
    opening: letter.opening.map((text) => said(counted(text))),
    body: letter.body.map(said),
    tells: letter.tells.map(({ text, line }) => ({ text: said(text), line })),
    closing: letter.closing.map(said),
  };
}

export const textOfLetter = ({ opening, body, closing }: Pick<Letter, "opening" | "body" | "closing">) =>
  [...opening, ...body, ...closing].join("\n\n");
