// What somebody has learnt and may do, as a letter names it in one line: the papers that the advert asks for and the training
// that made them what they are, each by its short name. What has none is left to the résumé, which follows right behind.
import type { ResumeContent } from "../../contract/deliverable";
import type { EntryItem, ResumeDoc, ResumeSection } from "../../contract/resume";
import { paperNamedIn, withoutCar } from "../../evidence/held";
import { isSamePaper } from "../../evidence/told-already";
import type { Posting } from "../../jobs/match/posting";
import { isPaper } from "../../jobs/match/posting-asks";
import { stepOfStudy, subjectOf } from "../../jobs/match/schooling";
import { sharedWords, tellingWordsOf } from "../../jobs/match/tellers";
import { isPlace } from "../../reading/place";
import { knownHeading } from "../../reading/sections/heading-words";
import { isSchool, isSchoolForRank } from "../../reading/words/organisations";
import { isShown } from "../../resume/sections";
import { ATS_DATE, atsParseDate } from "../../text/dates";
import { isNotHeld } from "../../text/not-held";
import { isThai } from "../../text/thai";
import { lettersOf, sentencesIn } from "../../text/words";
import { mentionsIn } from "../../trades/skills/vocabulary";
import { isJobTitle, UNPAID } from "../../trades/titles";
import { coverageOf } from "../../writing/lines";
import { textsOfDoc, textsOfSection } from "../../writing/resume/texts";
import { withoutStop } from "../../writing/sentences";
import { entriesIn, headOf, summaryIn } from "../document";
import { holderOf } from "../holds";
import { termsShownIn } from "../proofs";
import { advertOf } from "./wishes";

export interface Telling {
  /** Those that the copy was written with. */
  answers: ResumeContent["answers"];
  today: Date;
  /** What the letter tells in the person's own sentences. */
  said?: readonly string[];
}

const LONGEST_PAPER = 110;
/** Where nothing is asked for. */
const MOST_UNASKED = 3;
/** Of its own words, in one sentence of the advert: what took years says more of somebody than a course. */
const ASKED = { study: 0.2, course: 0.5 };
const SCHOOL = 0;

/** "10/2017 – 02/2018 CNC-Fachkraft", "2024 HPLC Troubleshooting" */
const DATES_BEFORE = /^(?:(?:[\d./]*[./])?(?:19|20|25)\d\d[ –-]+)+(?=\p{L}{2})/u;
/** What follows a name is its school, its town, a mark or a remark. "Sanitär-, Heizungs- und Klimatechnik" goes on. */
const NEXT_PART = /(?:(?<!-), | [–|-] |; )(?![^()]*\))/u;
/** Thai parts them by spaces alone. */
const THAI_REST = /(?<=\S) (?:(?:มหา)?วิทยาลัย|โรงเรียน|สถาบัน|เกรด|GPA).*$/u;
/** "Fachrichtung Drehtechnik", "QQI Level 6", "categories B, D", "Voicing and Repair" */
const GOES_ON =
  /^(?:Fachrichtung|Schwerpunkt|Profil|(?:\p{Lu}+ )?Level|categor|Kat|Klasse|สาขา)|^[A-D]\d?E?$|^\p{Lu}[\p{L}-]+ (?:and|und) [\p{L}-]+$/u;
/** "BA, Sociology", "Associate of Applied Science, Paralegal Studies" */
const NEEDS_SUBJECT =
  /^(?:Associate|Bachelor|Master|[AB]\.?A(?:\.?S)?|[BM]\.?Sc)(?!\p{L})(?!.* in )|(?:Certificate|Diploma)$/u;
/** "(AEVO)", "(Sports Turf)", "(2024)", "(heute Polymechaniker)", and no story */
const SHORT_NOTE =
  /^ ?\((?:\p{Lu}[\p{L}&/-]*(?: \p{Lu}[\p{L}&/-]*)*|[\u0e00-\u0e7f ]+|(?:expires |heute |now )?[^\s,]*\d{4}|(?:heute|now|today) [^,]+)\)$/u;

/** Its short name, as it stands in the résumé: neither the school nor a mark or a story belongs to it. */
function named(paper: string): string {
  const [name = "", ...others] = withoutStop(withoutCar(paper).replace(DATES_BEFORE, "").replace(THAI_REST, "")).split(
    NEXT_PART,
  );
  const isPart = (part: string, at: number) =>
    GOES_ON.test(part) ||
    (at === 0 && NEEDS_SUBJECT.test(name) && !(/\d/.test(part) || isPlace(part) || isSchool(part)));
  const end = others.findIndex((part, at) => !isPart(part, at));
  const whole = [name, ...others.slice(0, end < 0 ? others.length : end)].join(", ");
  const short = whole.replace(/ ?\([^()]*\)/gu, (note) => (SHORT_NOTE.test(note) ? note : ""));
  const year = others.find((part) => /^\d{4}$/.test(part));
  return year && !short.endsWith(")") ? `${short} (${year})` : short;
}

/** A sentence, the answer to a question, a row of a table or the half of something is no name. */
const NO_NAME =
  /^[^\p{L}]*$|[:?!]|(?<!\p{L})(?:I|my|would|from|ich|mein\p{L}*|habe|ja|nein|yes|no|nicht|points|punkte|credits)(?!\p{L})|(?<!\p{L})(?:in|at|with|for|and|of|im|an|bei|mit|und|für)$|ผม|ดิฉัน/iu;
const isName = (name: string) =>
  /^[^\p{Ll}]/u.test(name) &&
  name.length <= LONGEST_PAPER &&
  !NO_NAME.test(name) &&
  name.split("(").length === name.split(")").length;

const SCHOOL_NAME =
  /^[^\d]*(?<!\p{L})(?:\p{L}*(?:schulen?|gymnasium|akademie|universität|kolleg)|school|college|academy|university|sixth form)(?!\p{L})[^\d]*(?:\(\d{4}\))?$|^(?:มหาวิทยาลัย|วิทยาลัย|โรงเรียน|สถาบัน)/iu;

/** "Krankenpflegeschule am Annenstift", "Elm Lane School": where somebody learnt is nothing that they can do. */
const isSchoolAlone = (paper: string) =>
  SCHOOL_NAME.test(paper) &&
  !(isPaper(paper) || COURSE.test(paper) || NEEDS_SUBJECT.test(paper) || isSchoolForRank(paper));

/** "Yardi" is a skill, wherever it is listed. */
const isProgram = (paper: string) =>
  mentionsIn(paper).some(({ skill, written }) => skill.isProduct && lettersOf(written) === lettersOf(paper));

/** "Diploma" alone says nothing. */
const GENERAL =
  /^(?:certificat\p{L}*|diploma?|degree|bachelor|master|ausbildung|lehre|studium|(?:gesellen|facharbeiter)brief|\p{L}*(?:gesellen|abschluss)prüfung|ปริญญาตรี)$/iu;

/** Many list it as their first job. */
const APPRENTICESHIP = /^(?:(?:berufs)?ausbildung|lehre|umschulung|apprenticeship)(?!\p{L})/iu;

/** Many count it among their schools. */
const SERVICE =
  /(?<!\p{L})au[- ]?pair(?!\p{L})|sprach(?:aufenthalt|reise)|language (?:stay|exchange)|work (?:and|&) travel|(?:wehr|präsenz|zivil)dienst|freiwillige\p{L}* soziale\p{L}* jahr|military service|national service|เกณฑ์ทหาร|ฝึกงาน|สหกิจ|befristet/iu;
const UNFINISHED =
  /ohne abschluss|abgebrochen|without (?:a )?degree|not (?:completed|finished)|did ?n[o'’]?t finish|dropped out|ไม่จบ/iu;
/** "Abschluss: Friseurmeisterin" below the school that led to it */
const REACHED =
  /^(?:abschlu(?:ss|ß)|degree|award(?:ed)?|qualification|วุฒิ(?:การศึกษา)?(?:ที่ได้รับ)?): ?(?=[\p{Lu}\u0e00-\u0e7f])(?!note|gpa|เกรด)/iu;

const yearIn = (study: string) => Number(/\d{4}(?!.*\d{4})/.exec(study)?.[0] ?? 0);

/** Whether somebody has gone on in the same subject. */
function isPassedBy(study: string, other: string): boolean {
  const [step, next] = [stepOfStudy(study), stepOfStudy(other)];
  const isNext = next > step || (next === step && yearIn(other) > yearIn(study));
  return step >= SCHOOL && isNext && sharedWords(subjectOf(study), subjectOf(other)).length > 0;
}

/** What is still being studied for is not held. */
function isOver(entry: EntryItem, today: Date): boolean {
  const { period } = headOf(entry);
  if (!period || period.end.present) return !period;
  return period.end.y * 12 + (period.end.m ?? 12) <= today.getUTCFullYear() * 12 + today.getUTCMonth();
}

/** "Lehre als Mechaniker" at a firm "(heute Polymechaniker EFZ)": an advert has the name of today. */
const TODAY =
  / \((?:heute|entspricht|anerkannt als|now|today|equivalent to|recogni[sz]ed as|ปัจจุบันคือ|เทียบเท่า) [^()]+\)/iu;

/** "ปริญญาตรี | มหาวิทยาลัยแก้วฟ้า | การตลาด": in a table the subject stands where others have the town. */
const SUBJECT = /^(?:สาขา|การ|วิทยา|วิศว|บริหาร|บัญชี|เทคโน|นิติ|นิเทศ|รัฐ|ภาษา|คอม|โลจิ|อุตสาห)/;

function studyIn({ title, org, location, dates, lines }: EntryItem): string {
  const reached = [org, ...lines].find(
    (line) => REACHED.test(line) && !GENERAL.test(line.replace(REACHED, "").replace(/(?:,| \(| mit ).*$/, "")),
  );
  const year = yearIn(dates);
  // "BAKIP Linz (heute BAfEP)" is the school's new name.
  const [today = ""] = (TODAY.exec([org, ...lines].join("\n")) ?? []).filter(isJobTitle);
  if (reached) return reached.replace(REACHED, "") + (year ? `, ${year}` : "");
  // "Lorain College" names nothing that was learnt there.
  const isOfSchool = isSchool(title) && !title.includes(",");
  if (isOfSchool && stepOfStudy(org) > SCHOOL && stepOfStudy(title) < SCHOOL) return org;
  if (GENERAL.test(title) && SUBJECT.test(location)) return `${title} ${location}`;
  return GENERAL.test(title) || isOfSchool ? [title, org].filter(Boolean).join(", ") : title + today;
}

function studiesOf(doc: ResumeDoc, today: Date): string[] {
  const learnt = entriesIn(doc, ["experience"]).filter(({ title }) => APPRENTICESHIP.test(title));
  const studies = [...entriesIn(doc, ["education"]), ...learnt].flatMap((entry) => {
    const title = studyIn(entry);
    const isHeld = (text: string) => !UNFINISHED.test(text) && !isNotHeld(text);
    const isDone = isOver(entry, today) && [entry.org, entry.dates, ...entry.lines].every(isHeld);
    return title && !SERVICE.test(title) && isDone ? { title, dated: `${title} ${entry.dates}` } : [];
  });
  return studies.flatMap(({ title, dated }) => (studies.some((other) => isPassedBy(dated, other.dated)) ? [] : title));
}

/** "มีใบขับขี่ ทำงานเป็นกะได้" */
const ABLE = / (?:ทำงาน|สามารถ|ยินดี|พร้อม)\S*.*$/u;

const UNTIL = new RegExp(
  `(?:(?<!\\p{L})(?:exp(?:ir\\p{L}+|\\.)?|(?:valid|good) (?:until|till?|to|through)|gültig bis|läuft ab)|หมดอายุ)[: ]*(?:on |in |am |im |ปี ?)?(${ATS_DATE})`,
  "iu",
);

/** "First aid (expires Feb 2026)" */
function isOutdated(paper: string, today: Date): boolean {
  const end = atsParseDate(UNTIL.exec(paper)?.[1]);
  return (
    end !== null &&
    end !== undefined &&
    !end.present &&
    end.y * 12 + (end.m ?? 12) <= today.getUTCFullYear() * 12 + today.getUTCMonth()
  );
}

/** "ขับรถยนต์ได้ มีใบขับขี่": Thai parts its sentences by spaces alone. */
function fromPaperOn(text: string): string {
  const pieces = text.replace(ABLE, "").split(" ");
  return isThai(text) ? pieces.slice(Math.max(0, pieces.findIndex(isPaper))).join(" ") : text;
}

const NEXT_PAPER = /, (?=\p{Lu}\p{L}{2}|[\u0e00-\u0e7f]{3})(?![^()]*\))/u;
const DATED = /\d{4}\)?$/;

/** "Diploma in Tuning, Maintenance and Repair" is one paper; a row is taken apart where it is long or each has its year. */
function namesIn(text: string): string[] {
  const names = text.split(NEXT_PAPER);
  return text.length > LONGEST_PAPER || names.filter((name) => DATED.test(name)).length > 1 ? names : [text];
}

/** "Allergenschulung 2024" among further particulars */
const COURSE =
  /(?:\p{L}{3}prüfung|ausbildereignung|schulung|lehrgang|kurs|sachkunde)(?!\p{L})|(?<!\p{L})(?:course|diploma|first aid|erste hilfe)(?!\p{L})|อบรม/iu;

/** "Full clean licence. References on request." */
const withoutRemarks = (text: string) =>
  sentencesIn(text)
    .filter((sentence, at) => at === 0 || isPaper(sentence))
    .join(" ");

const CERTS = /^(?:cert(?:ificate)?s?|zertifikate?|ใบรับรอง)$/i;
/** "Weiterbildung: …" */
const isOfPapers = ([heading = "", ...held]: readonly string[]) =>
  held.length > 0 && knownHeading(heading) === "certificates";

/** "Driving licence: Full, clean" is a row of a table. */
const SAYS_HOW = /^(?:full|clean|valid|current|yes|held|ja|vorhanden|gültig)(?!\p{L})/iu;

/** "Klasse B" has its name before it. */
const namesPaper = (text: string) => isPaper(text) && !GOES_ON.test(text);

/** "Führerschein: B" and "Driving licence: Full, clean" are named by their label, and "Ausweise: Führerausweis B" is not. */
const labelled = (label: string, value: string) =>
  namesPaper(value) ? value : SAYS_HOW.test(value) ? label : `${label} ${value}`;

/** "Führerschein: B" below "Personal details", "Full clean driving licence" among the skills */
function papersElsewhere(section: ResumeSection): string[] {
  if (section.type === "pairs")
    return section.items
      .map(({ label, value }) => labelled(label, value))
      .map((text) => withoutRemarks(text.trim()))
      .filter(isPaper);
  const texts = textsOfSection(section).flatMap(sentencesIn);
  if (isPaper(section.title) && !texts.some(namesPaper))
    return [`${section.title} ${texts.map((text) => text.replace(section.title, "").replace(/^: /, "")).join(", ")}`];
  if (isPaper(section.title) || knownHeading(section.title) === "certificates" || CERTS.test(section.title))
    return texts.map(withoutHeading);
  const isHeld = (text: string) =>
    isPaper(text) || (section.role === "other" && (COURSE.test(text) || isOfPapers(text.split(": "))));
  // A row of skills may have one paper among them.
  const names =
    section.role === "other"
      ? texts
      : texts.flatMap((text) =>
          (isPaper(text.split(": ")[0] ?? "") && text.includes(": ")) || isOfPapers(text.split(": "))
            ? text
            : text.split(/, (?![^()]*\))/),
        );
  return names.filter(isHeld).map(withoutHeading).map(fromPaperOn);
}

/** "Training: crane course" and "Computer: Excel" may stand below one heading. */
function withoutHeading(text: string): string {
  const [heading = "", ...held] = text.split(": ");
  if (held.length && isPaper(heading) && !CERTS.test(heading)) return labelled(heading, held.join(": "));
  const kind = held.length ? knownHeading(heading) : null;
  if (!kind) return text;
  return kind === "certificates" || isPaper(text) ? held.join(": ") : "";
}

function papersListed(doc: ResumeDoc): string[] {
  const shown = doc.sections.filter(isShown);
  const of = (...roles: string[]) => shown.filter(({ role }) => roles.includes(role));
  return [
    ...of("certifications").flatMap(textsOfSection).map(withoutHeading).map(withoutRemarks),
    ...of("education").flatMap((section) => (section.type === "entries" ? [] : textsOfSection(section))),
    ...of("other", "skills", "languages").flatMap((section) =>
      section.type === "entries" ? [] : papersElsewhere(section),
    ),
  ];
}

/** Those that somebody named when they were asked, and that the copy has no place for. */
function papersTold(doc: ResumeDoc, answers: ResumeContent["answers"]): string[] {
  const isThere = coverageOf(textsOfDoc(doc).join("\n"));
  return answers.map(({ answer }) => paperNamedIn(answer)).filter((paper) => isPaper(paper) && !isThere(paper));
}

/** "a reliable driver with a clean licence" */
const LICENCE =
  /(?:(?:full|clean|valid|current|uk|irish|driving|driver['’]?s?) )+licen[cs]e(?!\p{L})|führer(?:schein|ausweis)(?: (?:der )?(?:klassen?|kat\.|kategorien?))?(?:,? (?:und )?[A-D]\d?E?(?!\p{L}))*|ใบขับขี่\S*/iu;
const NAMES_LICENCE = /licen[cs]e|(?:no|0) points|führer(?:schein|ausweis)|ใบ(?:อนุญาต)?ขับขี่/iu;

/** Many say only in their profile that they may drive. */
const licenceIn = (doc: ResumeDoc) =>
  sentencesIn(summaryIn(doc)).flatMap((text) => (isNotHeld(text) ? [] : (LICENCE.exec(text)?.[0] ?? [])));

/** Who finished the training for some work has no permit to do it yet, so neither stands for the other. */
const PERMIT = /permit|licen[cs]e|registration|zulassung|erlaubnis|ใบอนุญาต/iu;
const isTwice = (paper: string, other: string) =>
  isSamePaper(paper, other) && PERMIT.test(paper) === PERMIT.test(other);

export function papersHeld(doc: ResumeDoc, posting: Posting, { answers, today }: Telling): string[] {
  const studies = studiesOf(doc, today);
  const advert = advertOf(posting.job);
  const sentences = advert.split("\n").flatMap(sentencesIn).map(tellingWordsOf);
  const isAsked = (paper: string) => {
    const [words, holds] = [tellingWordsOf(paper), holderOf(paper)];
    const least = studies.some((study) => study.startsWith(paper)) ? ASKED.study : ASKED.course;
    return (
      sentences.some((asked) => sharedWords(words, asked).length >= least * words.length) ||
      posting.asks.some(
        ({ text }) => holds(text) === true || isSamePaper(paper, text) || termsShownIn(paper, [text]).length > 0,
      )
    );
  };
  // "An associate degree and 9 years in purchasing" is the degree that stands there.
  const isStudy = (paper: string) =>
    stepOfStudy(paper) >= SCHOOL &&
    studies.some((study) => stepOfStudy(study) >= stepOfStudy(paper)) &&
    answers.some(({ answer }) => coverageOf(answer)(paper));
  const others = [...papersTold(doc, answers), ...papersListed(doc)].filter((paper) => !isStudy(paper));
  const listed = [...studies, ...others];
  const held = [...listed, ...(listed.some((paper) => NAMES_LICENCE.test(paper)) ? [] : licenceIn(doc))]
    .flatMap(namesIn)
    .filter(
      (paper) =>
        !isOutdated(paper, today) &&
        !isNotHeld(paper.replace(UNTIL, "")) &&
        !UNFINISHED.test(paper) &&
        !UNPAID.test(paper) &&
        !SERVICE.test(paper),
    )
    .map(named)
    .filter((paper) => isName(paper) && !isSchoolAlone(paper) && !isProgram(paper))
    .filter((paper, at, all) => !all.slice(0, at).some((other) => isTwice(paper, other)));
  const isOfSchool = (paper: string) => stepOfStudy(paper) === SCHOOL;
  const [schools, beyond] = [held.filter(isOfSchool), held.filter((paper) => !isOfSchool(paper))];
  const isSchoolAsked = !beyond.some((paper) => stepOfStudy(paper) > SCHOOL) && advert.split("\n").some(isOfSchool);
  const needed = beyond.filter(isAsked);
  // What somebody has learnt first of all belongs to them, also in another trade. The résumé has the others.
  const highest = Math.max(SCHOOL + 1, ...beyond.map(stepOfStudy));
  const main = beyond.filter((paper) => stepOfStudy(paper) === highest).slice(0, 1);
  const told = [...new Set([...needed, ...main, ...(isSchoolAsked ? schools : [])])];
  // What took years stands before what took days.
  const rankOf = (paper: string) => 2 * Number(!needed.includes(paper)) + Number(stepOfStudy(paper) <= SCHOOL);
  return told.length ? told.toSorted((one, other) => rankOf(one) - rankOf(other)) : beyond.slice(0, MOST_UNASKED);
}
