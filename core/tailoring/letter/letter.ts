// A cover letter: what the person applies for, who they are, a few points of their résumé word by word, a close.

import type { EntryItem, ResumeDoc } from "../../contract/resume";
import type { ImprovementItem } from "../../contract/tailoring";
import { mainJobOf } from "../../evidence/career";
import { listed, quoted } from "../../evidence/quoting";
import { addressIn, withPostcode } from "../../jobs/advert/address";
import { asGreeted } from "../../jobs/advert/contact";
import { clientIn } from "../../jobs/advert/employer";
import { referenceIn } from "../../jobs/advert/reference";
import { readPosting, type ScoredJob } from "../../jobs/match/posting";
import { isPlace } from "../../reading/place";
import { isEmployer } from "../../reading/words/organisations";
import { withoutNickname } from "../../resume/cover-letter";
import { calendarLike } from "../../text/calendar";
import { monthsOf } from "../../text/dates";
import { tellsDeed } from "../../text/deeds";
import type { LanguageCode } from "../../text/language";
import { isThai } from "../../text/thai";
import { sentencesIn, sharedStems, stemsOf } from "../../text/words";
import { isLeading } from "../../trades/leading";
import { isJobTitle, SELF_EMPLOYED, TIME_OFF, UNPAID } from "../../trades/titles";
import { capitalised, uncapitalised } from "../../wording/rule";
import { atEmployer, REMARK } from "../../writing/employers";
import { reachedAt, textsOfSection } from "../../writing/resume/texts";
import { asParagraph, asSentence, withoutStop, withStop } from "../../writing/sentences";
import { spokenTitle, titleInOwnForm, titleOfLeader } from "../../writing/titles";
import { entriesIn, headOf, languageOfDoc, plainTextOf } from "../document";
import { enclosedIn } from "../enclosed";
import { nameIn, titleIn } from "../job-names";
import { isKindredTo, isOtherThan } from "../kindred";
import { WORK } from "../proofs";
import { addresseeIn } from "./addressee";
import { countryIn } from "./country";
import { ENGLISH } from "./english";
import { withTitle } from "./first-names";
import { asTyped, speaksOfSelf } from "./gap";
import { GERMAN } from "./german";
import { isRunning, type LetterLine, linesToTell, type Telling, toldInSentences } from "./lines";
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
  const name = nameOf(entry);
  // "Fitter, Oakham Sugar" has its employer already: what else the head says is none.
  const isName = (part: string) => isEmployer(part) || (/^\p{Lu}/u.test(part) && !isJobTitle(part));
  const isSure = isEmployer(name) || !entry.title.split(", ").slice(1).some(isName);
  // MS "Annegret" is a ship.
  return isSure && !NO_EMPLOYER.test(name) && !/["„“«]/.test(name) ? name : "";
}

/** "Selbständig mit eigenem Blumengeschäft", "Freelance with two dental clinics" */
const ON_OWN_ACCOUNT = /^(?:selbst(?:st)?ändig|freiberuflich|freelance|self-employed) (?:mit|als|im|in|as|with) /i;

/** "Butcher, then Shop Manager" is one after the other, and a whole cell of duties is neither. */
const SEVERAL_TIMES =
  /(?<!\p{L})(?:then|later|formerly|previously|dann|danach|später|zuvor|früher)(?!\p{L})|ต่อมา|ภายหลัง/iu;
const MOST_WORDS_IN_THAI = 3;

/** "Kellner, seit März 2024 Oberkellner" */
const SINCE_THEN =
  /(?:, | \/ | – )(?:since|from|seit|ab|ตั้งแต่(?:ปี)?) ?(?:[\p{L}.]+ )?(?:\d{1,2}[./])?\d{4}(?: as| als| ?เป็น)? ?(.+)$/u;

/** "ช่างซ่อมบำรุง (ปรับเป็นหัวหน้ากะ ม.ค. 2566)" */
const RISEN_IN_THAI = /\((?:ปรับ|เลื่อน(?:ขั้น|ตำแหน่ง)?|ขึ้น)เป็น ?([^ ()]+)/u;

/** What somebody has risen to, beside the trade or in its place. */
function risenTo({ title }: EntryItem, language: LanguageCode): string {
  const [, now = ""] = SINCE_THEN.exec(title) ?? RISEN_IN_THAI.exec(title) ?? [];
  return isJobTitle(now) && !titleOfLeader(title, language) ? now : "";
}

/** "หัวหน้าช่าง ซ่อมเครื่องยนต์ ช่วงล่าง ไฟฟ้ารถยนต์": what follows the title is what somebody does. */
function titleOf({ title }: EntryItem): string {
  const [first = "", ...others] = title.split(" ");
  const tellsMore = others.length >= MOST_WORDS_IN_THAI - 1 && tellsDeed(others.join(" "));
  return isThai(first) && tellsMore && isJobTitle(first) ? first : title;
}

function workIn({ title, org }: EntryItem, voice: LetterVoice, language: LanguageCode): string {
  if (ON_OWN_ACCOUNT.test(title))
    return uncapitalised(title.replace(/"([^"]+)"/g, (_, name: string) => quoted(name, language)));
  const both = title.split(" / ");
  // "Loader / relief driver", "Fahrer / Maler und Lackierer"
  if (both.length === 2 && both.every(isJobTitle) && !titleOfLeader(title, language))
    return voice.as(title.includes(" und ") ? both.join(" sowie ") : listed(both, language));
  const spoken = spokenTitle(title, language, org);
  if (spoken) return voice.as(spoken);
  if (SELF_EMPLOYED.test(title)) return voice.freelance;
  // A Thai title may say what somebody does: "ขับรถหกล้อส่งน้ำแข็ง".
  return language === "th" && tellsDeed(title) ? voice.as(title) : "";
}

/** The work that lasts, wherever the résumé has it, else the latest job. */
function ownWork(doc: ResumeDoc): EntryItem | undefined {
  const main = mainJobOf(entriesIn(doc, ["experience"]));
  if (main && isRunning(main)) return main;
  const isPaid = ({ title }: EntryItem) =>
    (isJobTitle(title) || SELF_EMPLOYED.test(title)) && !UNPAID.test(title) && !TIME_OFF.test(title);
  return entriesIn(doc, WORK).find((entry) => isRunning(entry) && isPaid(entry)) ?? main;
}

/** A shop of one's own has no employer, and a town that stands in its place is none. */
const worksForNobody = ({ title, org }: EntryItem, doc: ResumeDoc) =>
  SELF_EMPLOYED.test(title) ||
  doc.sections.some(
    (section) =>
      section.role === "contact" &&
      textsOfSection(section).some((text) => text.split(", ").some((part) => part.replace(/^[\d -]+/, "") === org)),
  );

function isLatest(entry: EntryItem, doc: ResumeDoc): boolean {
  const ends = (one: EntryItem) => {
    const { period } = headOf(one);
    return period ? monthsOf(period.end, 12) : 0;
  };
  return entriesIn(doc, WORK).every((one) => ends(one) <= ends(entry));
}

/** Since when says the résumé, which knows of every step up. */
function introducedBy(entry: EntryItem, doc: ResumeDoc): string {
  const language = languageOfDoc(doc);
  const voice = VOICES[language];
  const own = { ...entry, title: risenTo(entry, language) || titleOf(entry) };
  const isOneTitle = !SEVERAL_TIMES.test(own.title);
  const work = isOneTitle ? workIn(own, voice, language) : "";
  const employer = worksForNobody(own, doc) || NO_EMPLOYER.test(own.org) ? "" : employerOf(own, language);
  const { period } = headOf(own);
  const when = !period || period.end.present ? "now" : isLatest(entry, doc) ? "latest" : "before";
  // Without a title that is surely one it says where they work; where they once did says nothing.
  if (!work && (when === "before" || !atEmployer(nameOf(own), language) || !employer || TIME_OFF.test(own.title)))
    return "";
  return voice.introduces({
    work,
    employer,
    leads: isOneTitle && work ? titleOfLeader(own.title, language) : "",
    when,
  });
}

/** Where the present work is another trade, or leads nobody: the post before it that the new one asks for. */
function earlierPost({ doc, job }: Pick<Application, "doc" | "job">, own: EntryItem): EntryItem | undefined {
  const posting = readPosting(job);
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
  const isOther = (isLeading(job.title) && !leads(own)) || isOtherThan(posting, own.title);
  return same ?? (isOther ? jobs.find(isAskedFor) : undefined);
}

/** What they do today, and the earlier post that says more to this employer. */
function introduction(application: Pick<Application, "doc" | "job">, own: EntryItem | undefined): string {
  const today = own ? introducedBy(own, application.doc) : "";
  const before = own && today ? earlierPost(application, own) : undefined;
  return asParagraph([today, before ? introducedBy(before, application.doc) : ""]);
}

const HAS_POSTCODE = /^\d{4,5} \p{Lu}/u;

function addresseeOf(job: ScoredJob, doc: ResumeDoc): Addressee {
  const contact = addresseeIn(job.desc);
  // "Centre Support Learnership" is what the post is called, and nobody's name.
  const written = sharedStems(stemsOf(contact), stemsOf(job.title)) ? "" : contact;
  const name = languageOfDoc(doc) === "de" ? withTitle(written) : written;
  const country = countryIn(job);
  const [town = ""] = job.location.split(/,| \(| [/|]| oder /);
  const address = addressIn(job.desc);
  const company = nameIn(job.company);
  return {
    title: titleInOwnForm(titleIn(job.title), [
      doc.identity.headline,
      ...entriesIn(doc, WORK).map(({ title }) => title),
    ]),
    company,
    // Whoever reads the letter for somebody else works elsewhere.
    house: company && job.desc.split("\n").some((line) => clientIn(line) === job.company) ? "" : company,
    name,
    contact: asGreeted(name, country),
    street: address?.street ?? "",
    town: address?.town ?? (isPlace(town) ? withPostcode(town, job.desc) : HAS_POSTCODE.test(town) ? town : ""),
    reference: referenceIn(job.desc),
    country,
  };
}

/** The first paragraph: what they apply for, and who they are today. German goes on from the greeting with a small letter. */
function opensWith(voice: LetterVoice, to: Addressee, introduced: string): string {
  if (!voice.leavesItToSubject) return asParagraph([voice.applies(to), introduced]);
  return introduced ? uncapitalised(introduced) : withStop(voice.applies(to));
}

/** What stands before the sentences on their work. */
export const beforeTelling = ({ doc, job }: Pick<Application, "doc" | "job">): string =>
  opensWith(VOICES[languageOfDoc(doc)], addresseeOf(job, doc), introduction({ doc, job }, ownWork(doc)));

/** Of "J. R. Lowrie & Son, Family Butchers" a sentence has the name alone; "" for one that it may not hold. */
const employerOf = (entry: EntryItem, language: LanguageCode) =>
  atEmployer(nameOf(entry), language) || atEmployer(nameOf(entry).split(", ")[0] ?? "", language);

/** What all parts of one letter are written from. */
interface Writing {
  language: LanguageCode;
  voice: LetterVoice;
  /** Of their work. */
  lines: readonly LetterLine[];
  /** What else the advert asks for, as they answered. */
  notes: readonly string[];
  own: EntryItem | undefined;
  /** Who they are today; "" where no sentence can say it. */
  introduced: string;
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
const standingAlone = (text: string) => capitalised(text.replace(BESIDES, "$1"));

/** Lines of the résumé, as they are. */
const listOf = (opening: string, notes: readonly string[]) => (notes.length ? [opening, ...notes].join("\n• ") : "");

/** Where one of them needs a full stop within, all end with one. */
const withEvenStops = (notes: readonly string[], language: LanguageCode) =>
  language !== "th" && notes.some((note) => sentencesIn(note).length > 1) ? notes.map(withStop) : notes;

/** Who answered in sentences has written a paragraph; anything else is among what they bring. */
const areSentences = (notes: readonly string[]) => notes.every(speaksOfSelf);

/** Both in the résumé's own words and in the person's: nobody doubts a list, and no rule makes it odd. */
function bodyWith(points: readonly string[], { language, voice, notes }: Writing): string[] {
  const listed = areSentences(notes) ? points : [...points, ...notes];
  return [listOf(voice.brings, withEvenStops(listed, language)), areSentences(notes) ? asParagraph(notes) : ""];
}

function bodyOf(writing: Writing): Pick<Letter, "body" | "tells"> {
  const { lines, own, introduced } = writing;
  const said = new Set(introduced && own ? [placeOf(own)] : []);
  const points = lines.map(({ text, entry }) => {
    const place = entry ? placeOf(entry) : "";
    const note = standingAlone(withoutStop(text));
    // Once is enough.
    const isSaid = !place || said.has(place) || namesPlace(text, place);
    said.add(place);
    return isSaid ? note : `${note} (${place})`;
  });
  return {
    body: bodyWith(points, writing),
    tells: lines.map(({ text }) => ({ text: withoutStop(text), line: text })),
  };
}

/** Sentences of somebody else's, and behind them what the person answered. */
const bodyFrom = (told: readonly string[], writing: Writing): string[] => [asParagraph(told), ...bodyWith([], writing)];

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
  const { notes, lacking, willing } = repliesIn(improvements, { kept: answers, advert: posting.advert, voice });
  const told = toldInSentences(answers).map((text) => asTyped(text, language));
  return { notes, sentences: [...told, ...lacking, ...toldForLetter(improvements, { voice, posting, willing })] };
}

export function writeLetter({ doc, job, today, told, improvements = [], answers = [] }: Application): Letter {
  const language = languageOfDoc(doc);
  const [voice, to] = [VOICES[language], addresseeOf(job, doc)];
  const own = ownWork(doc);
  const saysCv = /\bCVs?\b(?!@)/i.test(job.desc) && !/r[eé]sum[eé]/i.test(job.desc);
  const enclosed = saysCv || SAYS_CV.test(to.country) ? "CV" : "resume";
  const { notes, sentences } = answeredIn({ doc, job, improvements, answers });
  const writing = {
    language,
    voice,
    lines: linesToTell(doc, readPosting(job), { answers, said: sentences }),
    notes,
    own,
    introduced: introduction({ doc, job }, own),
  };
  const { body, tells } = told ? { body: bodyFrom(told, writing), tells: [] } : bodyOf(writing);
  const ownLines = entriesIn(doc, WORK).flatMap(({ lines }) => lines);
  const letter: Letter = {
    // Of a paragraph the letter may tell a sentence.
    tells: tells.map(({ text, line }) => ({ text, line: ownLines.find((one) => one.includes(line)) ?? line })),
    opening: [...voice.head(to, today).filter(Boolean), opensWith(voice, to, writing.introduced)],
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
