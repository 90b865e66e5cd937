// The papers that an advert asks for and somebody holds, as their résumé has them.

import type { ResumeDoc } from "../../contract/resume";
import type { Posting } from "../../jobs/match/posting";
import { isPaper } from "../../jobs/match/posting-asks";
import { hasLearnt, reachesClass, stepOfStudy, subjectOf } from "../../jobs/match/schooling";
import { sharedWords, tellingWordsOf } from "../../jobs/match/tellers";
import { datesIn } from "../../reading/dates";
import { isDegree, isSchool } from "../../reading/words/organisations";
import { isShown } from "../../resume/sections";
import { namesPaperNotHeld } from "../../text/not-held";
import { pattern } from "../../text/pattern";
import { remembering } from "../../text/remembering";
import { thaiJoin } from "../../text/thai";
import { sentencesIn } from "../../text/words";
import { mentionsIn, type Skill } from "../../trades/skills/vocabulary";
import { withoutStop } from "../../writing/sentences";
import { entriesIn } from "../document";
import { isRunning } from "./lines";

const MOST = 3;
/** Several in one line are a list. */
const LONGEST = 110;
/** Of its telling words. */
const MOST_OF_NAME = 0.5;

/** They say that something is a paper, and not which. */
const OF_ANY_PAPER = pattern("giu")`
  (?<!\p{L})(?:certificat\p{L}*|licen[cs]\p{L}*|regist\p{L}*|qualifi\p{L}*|cards?|tickets?|training|course|valid|
  current|full|completed|recogni[sz]ed|level|class|zertifi\p{L}*|abgeschlossen\p{L}*|ausbildung|gültig\p{L}*|prüfung|
  (?:weiter|fort)bildung|kurs|lehrgang|schein|ausweis|nachweis)(?!\p{L})|พ\.ศ\.|ใบ(?:อนุญาต|รับรอง|ประกอบ|ประกาศ)|
  ประกาศนียบัตร|วุฒิบัตร|หลักสูตร|อบรม|ผ่านการ`;

/** Without the letter of a class. */
const wordsOf = (text: string) => tellingWordsOf(text.replace(OF_ANY_PAPER, " ")).filter((word) => word.length > 1);
const papersIn = (text: string) => mentionsIn(text).flatMap(({ skill }) => (skill.isPaper ? skill : []));

/** "Issued 2018, renewed 2023" stands below the name of the paper. */
const ONLY_WHEN =
  /^(?:issued|valid|renewed|expires|since|no\.|gültig|seit|ausgestellt|erteilt|verlängert|ออกให้|ต่ออายุ|เลขที่|หมดอายุ|พ\.ศ\.|\d)/iu;
const namedAbove = (heading: string, text: string) =>
  ONLY_WHEN.test(text) && isPaper(heading) && !isPaper(text) && wordsOf(heading).length > 0
    ? withRemark(heading, withoutStop(text))
    : text;

/** What a heading calls all that stands below it: "Colour correction, 2 days" alone would be two days of work. */
const COURSES: [heading: RegExp, one: string][] = [
  [/^(?:(?:short|further|other|professional|additional) )?(?:training )?courses$/i, "Course:"],
  [/^(?:(?:further|other|professional|additional) )?training$/i, "Training:"],
  [/^(?:weiterbildungs|fortbildungs)?kurse$/i, "Kurs:"],
  [/^fortbildung(?:en)?$/i, "Fortbildung:"],
  [/^(?:fort- (?:und|&) )?weiterbildung(?:en)?(?: (?:und|&) kurse)?$/i, "Weiterbildung:"],
  [/^(?:ประวัติ)?(?:การ)?(?:ฝึก)?อบรม(?: ?(?:\/|และ) ?(?:การ)?สัมมนา)?$/, "อบรม"],
];
const SAYS_WHAT_IT_IS =
  /(?<!\p{L})(?:courses?|training|workshop|seminar|class|module|refresher|(?<=\p{L} )day|\p{L}*(?:kurs|lehrgang|schulung|bildung|seminar|schein|prüfung|auffrischung))(?!\p{L})|อบรม|หลักสูตร|สัมมนา/iu;
function courseIn(text: string, { sections }: ResumeDoc): string {
  const section = sections.find((one) => (one.type === "list" || one.type === "text") && one.items.includes(text));
  const [, name = ""] = COURSES.find(([heading]) => section && heading.test(section.title.trim())) ?? [];
  const isNamed = isPaper(text) || papersIn(text).length > 0 || stepOfStudy(text) >= 0 || SAYS_WHAT_IT_IS.test(text);
  return isNamed ? "" : name;
}

/** "Registration", "Berufszulassung" */
const HEADS_LICENCE =
  /^(?:(?:professional )?regist(?:ration|er)s?|registrierung|\p{L}*zulassung|approbation|eintragung)$/iu;

/** Courses and studies too. */
export function papersHeld(doc: ResumeDoc): string[] {
  const listed = doc.sections
    .filter(({ role, title }) => role === "certifications" || (role === "other" && HEADS_LICENCE.test(title)))
    .filter(isShown);
  const texts = listed.flatMap((section) =>
    section.type === "table"
      ? []
      : section.items.flatMap((item) => {
          if (typeof item === "string") return section.items.length === 1 ? namedAbove(section.title, item) : item;
          if ("lines" in item) return [item.title, item.org, item.dates].filter(Boolean).join(", ");
          return [item.label, "value" in item ? item.value : item.note].filter(Boolean).join(": ");
        }),
  );
  return [...texts, ...studiesIn(doc), ...papersAmongSkills(doc)].filter(
    (text) => text.length <= LONGEST && !namesPaperNotHeld(text),
  );
}

/** "ปริญญาตรี" says nothing without "ค.บ. ฟิสิกส์", which may stand in a column of its own. */
const NO_SUBJECT = /^(?:ปริญญา(?:ตรี|โท|เอก)|(?:bachelor|master)(?:['’]?s)?(?: degree)?|degree|studium)$/iu;
const NAMES_SUBJECT =
  /^(?:[\u0e00-\u0e7f]{1,4}\. ?[บมด]\.|สาขา|คณะ|วิชาเอก|เอก)[\s(]?.*[\u0e00-\u0e7f]{3}|(?<!\p{L})(?:major|subject|field|fach(?:richtung)?):? \p{L}/iu;

/** "Diploma in Payroll (2018)", as far as it is finished: the school stands in the résumé. */
const studiesIn = (doc: ResumeDoc) =>
  entriesIn(doc, ["education"]).flatMap((entry) => {
    const [year = ""] = /(?:19|20|25)\d\d(?!.*\d{4})/.exec(entry.dates) ?? [];
    // Every school is left with something, and "Eidg. Fähigkeitszeugnis" does not say for what.
    const isHeld =
      !isRunning(entry) && !namesPaperNotHeld([entry.title, entry.org, entry.dates, ...entry.lines].join(", "));
    const isOther = !isHeld || stepOfStudy(entry.title) === 0 || sentencesIn(entry.title).length !== 1;
    const name = withoutStop(entry.title);
    // "• Certificate in Herd Management" and "• Certificate in Farming" below their college
    const below = entry.lines.filter((line) => isDegree(line) && sentencesIn(line).length === 1);
    if (isHeld && below.length > 1 && isSchool(name) && !isDegree(name))
      return below.map((line) => withRemark(withoutStop(line), year));
    if (isOther || !NO_SUBJECT.test(name)) return isOther ? [] : withRemark(name, year);
    const subject = [entry.location, ...entry.org.split(", "), ...entry.lines].find((text) => NAMES_SUBJECT.test(text));
    return subject ? withRemark(`${name} ${subject}`, year) : [];
  });

const withRemark = (name: string, remark: string) => {
  if (!remark) return name;
  return name.endsWith(")") && !remark.includes(", ") ? `${name.slice(0, -1)}, ${remark})` : `${name} (${remark})`;
};

/** "Licences B, C; Crane certificate" among what somebody can */
const papersAmongSkills = ({ sections }: ResumeDoc) =>
  sections
    .filter(({ role }) => role === "skills" || role === "other")
    .filter(isShown)
    .flatMap((section) => (section.type === "list" ? section.items : []))
    .flatMap((item) => sentencesIn(item).flatMap((sentence) => withoutStop(sentence).split("; ")))
    .filter((text) => isPaper(text) || /(?<!\p{L})(?:level|stufe) \d/iu.test(text));

/** "IPAF", "Gesundheitsberuferegister": of two papers that share such a name one is as good as the other. */
const namesIn = (text: string) => text.match(/(?<![\p{L}\d])(?:\p{Lu}{3,}|\p{Lu}\p{Ll}{5,}register)(?!\p{L})/gu) ?? [];

interface Paper {
  text: string;
  papers: readonly Skill[];
  names: readonly string[];
  words: readonly string[];
  isNamedSo: boolean;
  step: number;
}

const paperOf = (text: string): Paper => ({
  text,
  papers: papersIn(text),
  names: namesIn(text),
  words: wordsOf(text),
  isNamedSo: isPaper(text),
  step: stepOfStudy(text),
});

/** "Rettungsschwimmabzeichen Gold": its name alone says that it is a paper. */
const BADGE = /.abzeichen$/;

/** "Weiterbildung zur Praxisanleitung" is the "Weiterbildung Praxisanleitung". */
const TRAINING = /(?:weiter|fort)bildung|lehrgang|อบรม/iu;

/** "Degree in early education" is a "Bachelor of Early Education": a step of study, and its subject. */
const isStudyAsked = (study: Paper, { text: asked, step }: Paper) =>
  study.step > 0 &&
  step >= 0 &&
  asked.length <= LONGEST_DEMAND &&
  sharedWords(subjectOf(asked), tellingWordsOf(study.text)).length > 0 &&
  hasLearnt(asked, [study.text], []);
const LONGEST_DEMAND = 200;

/** Everybody has been there: it is told to whoever asks for no more. */
const FIRST_SCHOOL =
  /(?<![\u0e00-\u0e7f])ป\. ?[1-6](?!\d)|ประถมศึกษาปีที่|(?:จบ|วุฒิ)ประถม|^(?:grund|volks)schule(?!\p{L})|^primary school(?=,|$)/iu;

/** How well a line of the advert names a paper; 0 where it does not. */
function fitOf(paper: Paper, line: Paper): number {
  if (FIRST_SCHOOL.test(paper.text)) return Number(FIRST_SCHOOL.test(line.text));
  const shared = sharedWords(paper.words, line.words).length;
  const isSame =
    paper.papers.some((one) => line.papers.includes(one)) || paper.names.some((name) => line.names.includes(name));
  // "Forklift (LF) high risk work licence" is the "Forklift licence".
  const [name = ""] = paper.words;
  const isOfKind = line.isNamedSo || BADGE.test(name) || [paper, line].every(({ text }) => TRAINING.test(text));
  const isCalledSo = isOfKind && sharedWords([name], line.words).length > 0;
  if (
    !isSame &&
    !isCalledSo &&
    !isStudyAsked(paper, line) &&
    (shared < 2 || shared < MOST_OF_NAME * paper.words.length)
  )
    return 0;
  return 1 + shared + Number(reachesClass(line.text, [paper.text]) === true);
}

/** "2019 Staplerschein", "2559 (ต่ออายุ 2569) บัตรมัคคุเทศก์": a column of years is one only beside others. */
const YEAR_FIRST =
  /^(?:พ\.ศ\. ?)?((?:(?:\d{1,2}[./])?(?:19|20|25)\d\d(?:, | ?[–-] ?(?=\d))?)+)(?: \(([^()]*\d{4})\))?:? (?=\p{L})(.+)$/u;
/** "First aid: 2023" */
const YEAR_BEHIND_COLON = /: ((?:19|20|25)\d\d(?:, (?:19|20|25)\d\d)*)$/;
const withYearsBehind = (text: string): string =>
  withMonthBehind(text)
    .replace(YEAR_BEHIND_COLON, " ($1)")
    .replace(YEAR_FIRST, (_, years: string, renewed: string | undefined, name: string) =>
      withRemark(name, [years, renewed].filter(Boolean).join(", ")),
    );

/** "Okt. 2024 Gleitsichtgläser (2 Tage)" */
function withMonthBehind(text: string): string {
  const [found] = datesIn(text);
  const [when, name] = [text.slice(0, found?.end).trim(), text.slice(found?.end).replace(/^[ :·|–-]+/, "")];
  return found?.at === 0 && /^\p{L}/u.test(when) && /^\p{L}/u.test(name) ? withRemark(name, when) : text;
}

/** "อบรมเลนส์โปรเกรสซีฟ (2 วัน, ต.ค. 2567)": one of those that somebody holds, as a letter names it. */
export const paperToTell = (text: string, doc: ResumeDoc): string =>
  thaiJoin(courseIn(text, doc), withYearsBehind(withoutStop(text)));

/** "PAT Testing, City & Guilds": behind the comma stands who gave it. Who names but a part of a paper has not told of it. */
export function isPaperToldIn(paper: string, told: string): boolean {
  const [name = ""] = paper.split(", ");
  const words = wordsOf(name).filter((word) => !/^\d+$/.test(word));
  return words.length > 0 && sharedWords(words, tellingWordsOf(told)).length > MOST_OF_NAME * words.length;
}

/** Whoever works on an advert asks for its letter again and again. In a line of capitals no word is a name. */
const linesOf = remembering(
  (advert): readonly Paper[] =>
    advert.split("\n").flatMap((line) => (/[\p{Ll}\p{Lo}]/u.test(line) ? paperOf(line) : [])),
  { longest: 10_000, most: 30 },
);

/** By the line that names each best, in the advert's order: what is needed stands there before what is welcome. */
export function papersAsked(doc: ResumeDoc, { job }: Pick<Posting, "job">): string[] {
  const lines = linesOf(job.desc);
  const asked = papersHeld(doc).flatMap((text) => {
    const paper = paperOf(text);
    const fits = lines.map((line) => fitOf(paper, line));
    const fit = Math.max(0, ...fits);
    return fit ? { ...paper, fit, at: fits.indexOf(fit) } : [];
  });
  const best: typeof asked = [];
  for (const one of asked.toSorted((one, other) => other.fit - one.fit)) {
    // Class C says nothing more of whoever has reached class B.
    const isTold = best.some(
      ({ at, words }) => at === one.at || sharedWords(one.words, words).length === one.words.length,
    );
    if (!isTold) best.push(one);
  }
  return best
    .toSorted((one, other) => one.at - other.at)
    .slice(0, MOST)
    .map(({ text }) => paperToTell(text, doc));
}
