// Which of a posting's demands a résumé shows: by its skills, years, training and languages.

import { guidesOthers } from "../../text/guides-others";
import { fold, wordsIn } from "../../trades/forms";
import { isTelling } from "../../trades/marks";
import { KINSHIP, kinship, occupationOf, subjectsNamedIn } from "../../trades/occupations";
import { isSameJob, namingOf } from "../../trades/same-job";
import { mentionsIn, skillOf } from "../../trades/skills/vocabulary";
import { titleEvidence } from "../../trades/titles";
import { countryOf } from "../places";
import { showsGuiding } from "./guiding";
import { type FoundSkills, type Person, UNFINISHED, type WorkRecord } from "./person";
import { type Posting, tradeNamedIn, workNamedIn } from "./posting";
import { choiceIn, insteadOfWill, isPaper, skillsIn } from "./posting-asks";
import { educationAsked, languagesAskedIn, yearsAsked } from "./posting-conditions";
import { asksForMarks } from "./school-marks";
import { hasLearnt, stepOfStudy } from "./schooling";
import { tellingWordsOf, WEAK } from "./tellers";

/** One thing that a demand names for certain, and what of the résumé answers it. */
interface Condition {
  isMet: boolean;
  /** What is there: "Go", "3 years". "" for nothing. */
  has: string;
}

const LEVEL = /(?:level|stufe|ระดับ)\s?(\d)/i;
const levelsIn = (text: string) => [...text.matchAll(new RegExp(LEVEL, "gi"))].map(([, level]) => Number(level));

/** A certificate below the level that is asked for is close to it, and not it. */
export function trained(
  text: string,
  { studies, trainedFor, hasDegree }: Pick<Person, "studies" | "trainedFor" | "hasDegree">,
  { occupation }: Pick<Posting, "occupation">,
): Condition {
  const [asked] = levelsIn(text);
  if (asked !== undefined && !hasDegree) {
    const reached = studies.filter((paper) => levelsIn(paper).some((level) => level >= asked));
    return { isMet: reached.length > 0, has: reached[0] ?? studies.find((paper) => LEVEL.test(paper)) ?? "" };
  }
  const [before = "", ...behind] = text.split(OF_A_TRADE);
  const alternatives = (behind.length ? behind : [before]).flatMap((part) => part.split(ALTERNATIVES));
  const trades = alternatives.map(tradeNamedIn);
  // "Training in care" for a nurse's post: what no list of titles has is the post's own trade.
  const fitting = [...trades, ...(trades.includes(undefined) ? [occupation] : [])].flatMap((trade) => trade ?? []);
  const isOfTrade = trainedFor.some((one) => fitting.some((trade) => kinship(one, trade) >= KINSHIP.close));
  const halves = [...text.matchAll(HALF_A_WORD)].map(([, half = ""]) => fold(half));
  const ofSameName = studies.find(
    (paper) =>
      alternatives.some((name) => isNamedIn(name, paper)) ||
      wordsIn(fold(paper)).some((word) => halves.some((half) => word.startsWith(half))),
  );
  const kin = studies.find((paper) => {
    const trade = occupationOf(paper);
    return trade && fitting.some((one) => kinship(trade, one) >= KINSHIP.near);
  });
  return {
    isMet: isOfTrade || ofSameName !== undefined || (!fitting.length && studies.length > 0),
    has: ofSameName ?? kin ?? "",
  };
}

/** "Completed training as a cook", "Ausbildung in der Pflege": behind it stands in what. */
const OF_A_TRADE = /\s(?:als|as|in|im|zum|zur)\s/;
const ALTERNATIVES = /,|\/|\s(?:or|oder|bzw\.)\s|หรือ/;

/** "Kälte-, Heizungs- oder Elektrotechnik" */
const HALF_A_WORD = /(?<!\p{L})(\p{L}{4,})-(?=,| und | oder )/gu;

const SHORTEST_SUBJECT = 8;
/** They say that something was learnt, and not what. */
const OF_ANY_TRAINING =
  /^(?:abgeschloss|absolviert|anerkannt|berufsausbild|complete|training|vocational|qualifi|recogni|diploma|certificate)/;

/** "Seilbahntechniker" is who has learnt "Seilbahntechnik". */
function isNamedIn(name: string, paper: string): boolean {
  const subjects = (text: string) =>
    wordsIn(fold(text.replace(/(?<!\p{L})IT(?!\p{L})/gu, "information technology"))).filter(
      (word) => word.length >= SHORTEST_SUBJECT && isTelling(word) && !OF_ANY_TRAINING.test(word),
    );
  const own = subjects(paper);
  return subjects(name).some((asked) => own.some((word) => word.startsWith(asked) || asked.startsWith(word)));
}

const OR_ALIKE = /similar|related|relevant|equivalent|comparable|ähnlich|vergleichbar|verwandt|เกี่ยวข้อง|เทียบเท่า/i;

/** A "degree in mathematics" is not one in English. Of a subject that no list has the title cannot tell. */
function isInSubject(degrees: readonly string[], asked: string): boolean {
  const subject = subjectsNamedIn(asked);
  if (!subject.length || OR_ALIKE.test(asked)) return true;
  return degrees.flatMap(subjectsNamedIn).some((name) => subject.includes(name));
}

/** Whether somebody has learnt what a demand for a degree or training names. */
export function showsStudy(text: string, person: Person, posting: Posting): boolean {
  if (educationAsked([text]) === "training") return trained(text, person, posting).isMet;
  return person.hasDegree && isInSubject(degreesOf(person), text);
}

const degreesOf = ({ profile }: Person) => profile.education.map(({ degree }) => degree);

/** Whoever has food safety at level 2 has it not at level 3. */
function reachesLevel(text: string, skill: string, { profile }: Person): boolean {
  const [asked] = levelsIn(text);
  if (asked === undefined) return true;
  const details = profile.workHistory.flatMap((role) => role.details);
  const studies = profile.education.map(({ degree }) => degree);
  const told = [...profile.certifications, ...profile.skills, ...studies, ...details];
  const levels = told.filter((line) => mentionsIn(line).some((own) => own.skill === skillOf(skill))).flatMap(levelsIn);
  return levels.some((level) => level >= asked);
}

/** Years in a trade are none at its head. */
const YEARS_OF_LEADING = /years['’]? (?:leading|managing|supervising|running)(?!\p{L})/iu;

const workOf = ({ profile: { workHistory } }: Person) => ({
  titles: workHistory.map(({ title }) => title),
  lines: workHistory.flatMap(({ details }) => details),
});

const SURELY_A_TITLE = 0.8;

/** All that a demand names for certain. Each stands in the résumé or nowhere. */
function conditionsOf(text: string, person: Person, posting: Posting, record: WorkRecord): Condition[] {
  if (asksForMarks(text) || insteadOfWill(text)) return [{ isMet: false, has: "" }];
  // Who has done the work of a team has not led it.
  if (guidesOthers(text) && !showsGuiding(text, workOf(person))) return [{ isMet: false, has: "" }];
  const conditions: Condition[] = [];
  // "Five years of bus driving", asked of whoever trains the drivers.
  const named = person.recordIn(workNamedIn(text));
  const { closest, years, hasLed } = named.isSame ? named : record;
  const yearsNeeded = yearsAsked([text]);
  const isLongEnough = closest !== undefined && yearsNeeded !== undefined && years >= yearsNeeded;
  if (yearsNeeded !== undefined) {
    const isOfLeading = YEARS_OF_LEADING.test(text) || guidesOthers(text);
    conditions.push({ isMet: isLongEnough && (hasLed || !isOfLeading), has: closest?.time ? closest.title : "" });
  } else if (ANY_PRACTICE.test(text)) conditions.push({ isMet: closest !== undefined, has: "" });
  // "Staatlich anerkannte Hebamme" is who works as one.
  else if (guidesOthers(text) || (titleEvidence(text) >= SURELY_A_TITLE && named.isSame))
    conditions.push({ isMet: true, has: "" });
  const education = educationAsked([text]);
  if (education === "degree") {
    conditions.push({ isMet: showsStudy(text, person, posting), has: degreesOf(person)[0] ?? "" });
  } else if (education === "training") conditions.push(trained(text, person, posting));
  const languages = languagesAskedIn(text);
  // Whoever hardly knows a language speaks it where no more is wanted.
  const speaks = (language: string) =>
    language === person.writtenIn || (WEAK.test(text) ? person.languages : person.listedLanguages).includes(language);
  // Of "Polish, Russian or Turkish" one is enough.
  if (languages.length > 1 && ALTERNATIVES.test(text)) conditions.push({ isMet: languages.some(speaks), has: "" });
  else for (const language of languages) conditions.push({ isMet: speaks(language), has: "" });
  // A degree "in accounting" is no second demand.
  if (education !== "none") return conditions;
  const asked = text.replace(ONLY_EXAMPLES, "");
  const { missing, close } = person.findSkills(skillsIn(asked));
  const lacks = new Map([
    ...missing.map((name) => [name, ""] as const),
    ...close.map(({ skill, to }) => [skill, to] as const),
  ]);
  for (const name of skillsIn(asked)) {
    // Years in a trade are years of what everybody does in it.
    const isOfTrade = isLongEnough && lacks.get(name) === closest?.title;
    const isMet = isOfTrade || (!lacks.has(name) && reachesLevel(text, name, person));
    conditions.push({ isMet, has: lacks.get(name) ?? name });
  }
  const choice = choiceIn(asked);
  if (choice.length) {
    const { matched, related } = person.findSkills(choice);
    const [has = ""] = [...matched, ...related];
    conditions.push({ isMet: has !== "", has });
  }
  return conditions;
}

/** "… in manufacturing (ceramics, brick, glass or similar)" */
const ONLY_EXAMPLES = / ?\([^()]*(?:similar|alike|comparable|ähnlich|vergleichbar)[^()]*\)/giu;

/** "Mehrjährige Berufserfahrung": in nothing but this work. */
const ANY_PRACTICE =
  /^(?:(?:several|some|many|previous|prior|proven|relevant|professional|first|erste|(?:mehr|lang)jährige|einschlägige|relevante|years['’]?|of|work|mehrere|jahre) )*(?:experience|(?:berufs)?(?:erfahrung|praxis))$/iu;

/** Years, training and a level stand in the résumé or nowhere. */
const isExact = (text: string) =>
  yearsAsked([text]) !== undefined || educationAsked([text]) !== "none" || levelsIn(text).length > 0;

/** How somebody has what is asked for, and how much it counts. */
type Judgement =
  | { as: "shown" | "named otherwise" | "told" | "missing"; counts: number }
  | { as: "close"; to: string; counts: number };

/** "A library system such as Koha": whoever has worked with the example has such a thing. */
const examplesIn = (text: string): string[] => {
  const [, examples = ""] =
    /(?:such as|e\.g\.|for example|z\. ?B\.|wie (?:etwa|zum Beispiel)|beispielsweise|เช่น) ?(.+)/iu.exec(text) ?? [];
  return examples.split(/, |;| (?:or|and|oder|und) |หรือ|\)/).flatMap((one) => one.trim() || []);
};

const ANY_PAPER =
  /(?<!\p{L})(?:certificat(?:e|ion)|zertifikat|zeugnis|qualification|completed|abgeschlossen\p{L}*)(?!\p{L})|^(?:ต้อง)?มี|ใบรับรอง|ประกาศนียบัตร|วุฒิบัตร/giu;

/** "Staplerschein" is what a "Staplerkurs" gives. */
const PAPER_OF_A_COURSE = /(?<=\p{L}{6})(?:ausweis|schein|nachweis|zertifikat|kurs?|schulung|lehrgang)$/u;
const subjectsOf = (text: string) => tellingWordsOf(text).map((word) => word.replace(PAPER_OF_A_COURSE, ""));

/** "Level 3", "Class B": the same name is not enough. */
const HAS_CLASS = /\d|(?<!\p{L})\p{Lu}(?!\p{L})/u;

/** A "Matric certificate" is what somebody lists as "Matric (Grade 12)". */
export function namesPaper(study: string, paper: string): boolean {
  if (HAS_CLASS.test(paper)) return false;
  const [asked, own] = [subjectsOf(paper.replace(STILL_HELD, "").replace(ANY_PAPER, "")), subjectsOf(study)];
  return asked.length > 0 && asked.every((word) => own.includes(word));
}

/** Nobody lists what has run out. */
const STILL_HELD = /^(?:(?:valid|current|active|gültige[nrs]?|aktuelle[nrs]?) )+/iu;

/** What somebody has finished, and all lines that may name a class or a level. */
function learntBy({ studies, profile }: Person): [studies: string[], lines: string[]] {
  const schools = profile.education.flatMap(({ degree, school }) => `${degree} ${school}`.split(/\. /));
  const finished = [...studies, ...schools.filter((one) => !UNFINISHED.test(one))];
  const work = profile.workHistory.flatMap(({ details }) => details);
  return [finished, [...finished, ...profile.skills, ...work]];
}

/** Whoever has learnt to be a nurse, and works as one in the same country, stands in the register that "Registered Nurse" names. */
function isOwnLicence(text: string, { trainedFor, profile }: Person, { occupation, job }: Posting): boolean {
  return (
    occupation?.licensed === true &&
    skillOf(text)?.isPaper === true &&
    occupationOf(text) === occupation &&
    trainedFor.includes(occupation) &&
    countryOf(profile.location) === job.country
  );
}

const SHOWN: Judgement = { as: "shown", counts: 1 };
/** It counts, but nobody is told that their résumé shows all of it. */
const MOSTLY: Judgement = { as: "told", counts: 1 };
const HALF = 0.5;

const AND = /, | (?:and|und|sowie|as well as) |และ/u;
const FEWEST_WORDS = 2;

/** Who leads a shift has not for that held "toolbox talks and return-to-work interviews". */
function tellsOfEach(text: string, person: Person): boolean {
  const parts = text.split(AND).filter((part) => tellingWordsOf(part).length >= FEWEST_WORDS);
  return parts.length < 2 || parts.every((part) => tellingWordsOf(part).some((word) => person.hintsAt(word)));
}

/** A carpenter's "Gesellenbrief" is close to the one that a joiner's post wants, and not it. */
function craftPaper(text: string, person: Person, { occupation, job }: Posting): Judgement | undefined {
  const skill = skillOf(text);
  if (!skill?.ofCraft || !occupation) return undefined;
  const isFinished = (study: string) => skill.ofCraft === "apprenticeship" && stepOfStudy(study) === TRAINING;
  const papers = person.studies.filter(
    (study) => isFinished(study) || mentionsIn(study).some((mention) => mention.skill === skill),
  );
  const asked = namingOf(job.title.replace(MASTER, ""));
  const isSame = papers.some(
    (study) =>
      occupationOf(study) === occupation && isSameJob(namingOf(study.replace(LEARNT_AS, "")), asked, occupation),
  );
  if (isSame) return SHOWN;
  return papers[0] ? { as: "close", to: papers[0], counts: HALF } : { as: "missing", counts: 0 };
}
const TRAINING = 1;
/** "Tischlermeister" */
const MASTER = /(?<=\p{L}{4})meister(?:in)?(?!\p{L})/u;
const LEARNT_AS = /^.*(?<!\p{L})(?:als|zum|zur|as an?|as) /iu;

function judge(text: string, person: Person, posting: Posting, record: WorkRecord): Judgement {
  if (person.confirmed.includes(text)) return SHOWN;
  const craft = craftPaper(text, person, posting);
  if (craft) return craft;
  // A "Care Certificate" is one certain paper, and not any certificate in care.
  if (isPaper(text) && !skillOf(text) && person.studies.some((study) => namesPaper(study, text))) return SHOWN;
  if (isOwnLicence(text, person, posting)) return { as: "named otherwise", counts: 1 };
  if (yearsAsked([text]) === undefined && !insteadOfWill(text) && hasLearnt(text, ...learntBy(person))) return SHOWN;
  const found = person.findSkills([text.replace(STILL_HELD, "")]);
  const hasExample = !isExact(text) && person.findSkills(examplesIn(text)).matched.length > 0;
  if (found.matched.length || hasExample) return SHOWN;
  const isName = skillOf(text) !== undefined;
  const conditions = isName ? [] : conditionsOf(text, person, posting, record);
  const shown = isExact(text) || tellsOfEach(text, person) ? SHOWN : MOSTLY;
  if (conditions.length && conditions.every(({ isMet }) => isMet)) return shown;
  if (!conditions.length && found.related.length) return isName ? { as: "named otherwise", counts: found.had } : shown;
  if (!conditions.length && found.told.length) return { as: "told", counts: found.had };
  const to = conditions.length ? conditions.find(({ has }) => has)?.has : found.close[0]?.to;
  // What is neither named nor close may still be told in other words.
  if (!isExact(text) && person.tellsOf([text], to ? [text] : []).length)
    return isName ? { as: "told", counts: Math.max(HALF, found.had) } : shown;
  const counts = conditions.length ? found.claimed.length : found.had;
  return to ? { as: "close", to, counts: Math.max(HALF, counts) } : { as: "missing", counts };
}

/** What somebody tells of the work itself speaks for them where a demand is not met, and its lack against nobody. */
const OF_A_TASK = 0.5;

/** Every screen counts by this, each demand by itself. */
export function shownOf(person: Person, posting: Posting, record: WorkRecord): FoundSkills {
  const judged = posting.asks.map(({ text }) => ({ text, ...judge(text, person, posting, record) }));
  const those = (as: Judgement["as"]) => judged.flatMap((one) => (one.as === as ? one.text : []));
  const missing = those("missing");
  const tasks = person.confirmed.filter((text) => !judged.some((one) => one.text === text));
  const had = judged.reduce((sum, { counts }) => sum + counts, tasks.length * OF_A_TASK);
  return {
    matched: those("shown"),
    related: those("named otherwise"),
    told: those("told"),
    close: judged.flatMap((one) => (one.as === "close" ? { skill: one.text, to: one.to } : [])),
    missing,
    claimed: person.findSkills(missing).claimed,
    had: Math.min(judged.length, had),
  };
}
