// Which of a posting's demands a résumé shows: by its skills, years, training and languages.

import { guidesOthers } from "../../text/guides-others";
import { fold, wordsIn } from "../../trades/forms";
import { isTelling } from "../../trades/marks";
import { KINSHIP, kinship, occupationOf, subjectsNamedIn } from "../../trades/occupations";
import { mentionsIn, skillOf } from "../../trades/skills/vocabulary";
import { type FoundSkills, type Person, UNFINISHED, type WorkRecord } from "./person";
import type { Posting } from "./posting";
import { choiceIn, insteadOfWill, skillsIn } from "./posting-asks";
import { educationAsked, languagesAskedIn, yearsAsked } from "./posting-conditions";
import { asksForMarks } from "./school-marks";

/** One thing that a demand names for certain, and what of the résumé answers it. */
interface Condition {
  isMet: boolean;
  /** What is there: "Go", "3 years". "" for nothing. */
  has: string;
}

const LEVEL = /(?:level|stufe|ระดับ)\s?(\d)/i;
const levelsIn = (text: string) => [...text.matchAll(new RegExp(LEVEL, "gi"))].map(([, level]) => Number(level));

/** A certificate below the level that is asked for is close to it, and not it. */
function trained(text: string, { profile, trainedFor, hasDegree }: Person, { occupation }: Posting): Condition {
  const held = [...profile.education.map(({ degree }) => degree), ...profile.certifications].filter(
    (paper) => paper && !UNFINISHED.test(paper),
  );
  const [asked] = levelsIn(text);
  if (asked !== undefined && !hasDegree) {
    const reached = held.filter((paper) => levelsIn(paper).some((level) => level >= asked));
    return { isMet: reached.length > 0, has: reached[0] ?? held.find((paper) => LEVEL.test(paper)) ?? "" };
  }
  const [before = "", ...behind] = text.split(OF_A_TRADE);
  const alternatives = (behind.length ? behind : [before]).flatMap((part) => part.split(ALTERNATIVES));
  const trades = alternatives.map(occupationOf);
  // "Training in care" for a nurse's post: what no list of titles has is the post's own trade.
  const fitting = [...trades, ...(trades.includes(undefined) ? [occupation] : [])].flatMap((trade) => trade ?? []);
  const isOfTrade = trainedFor.some((one) => fitting.some((trade) => kinship(one, trade) >= KINSHIP.close));
  const ofSameName = held.find((paper) => behind.length && alternatives.some((name) => isNamedIn(name, paper)));
  const kin = held.find((paper) => {
    const trade = occupationOf(paper);
    return trade && fitting.some((one) => kinship(trade, one) >= KINSHIP.near);
  });
  return {
    isMet: isOfTrade || ofSameName !== undefined || (!fitting.length && held.length > 0),
    has: ofSameName ?? kin ?? "",
  };
}

/** "Completed training as a cook", "Ausbildung in der Pflege": behind it stands in what. */
const OF_A_TRADE = /\s(?:als|as|in|im|zum|zur)\s/;
const ALTERNATIVES = /,|\/|\s(?:or|oder|bzw\.)\s|หรือ/;

const SHORTEST_SUBJECT = 8;

/** "Seilbahntechniker" is who has learnt "Seilbahntechnik". */
function isNamedIn(name: string, paper: string): boolean {
  const subjects = (text: string) =>
    wordsIn(fold(text)).filter((word) => word.length >= SHORTEST_SUBJECT && isTelling(word));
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

function conditionsOf(text: string, person: Person, posting: Posting, record: WorkRecord): Condition[] {
  if (asksForMarks(text) || insteadOfWill(text)) return [{ isMet: false, has: "" }];
  const conditions: Condition[] = [];
  const years = yearsAsked([text]);
  if (years !== undefined) {
    const has = record.closest?.time ? record.closest.title : "";
    const isOfLeading = YEARS_OF_LEADING.test(text) || guidesOthers(text);
    const isLong = record.closest !== undefined && record.years >= years;
    conditions.push({ isMet: isLong && (record.hasLed || !isOfLeading), has });
  }
  const education = educationAsked([text]);
  if (education === "degree") {
    const degrees = person.profile.education.map(({ degree }) => degree);
    conditions.push({ isMet: person.hasDegree && isInSubject(degrees, text), has: degrees[0] ?? "" });
  } else if (education === "training") conditions.push(trained(text, person, posting));
  for (const language of languagesAskedIn(text))
    conditions.push({ isMet: person.languages.includes(language), has: "" });
  // A degree "in accounting" is no second demand.
  if (education !== "none") return conditions;
  const { missing, close } = person.findSkills(skillsIn(text));
  const lacks = new Map([
    ...missing.map((name) => [name, ""] as const),
    ...close.map(({ skill, to }) => [skill, to] as const),
  ]);
  for (const name of skillsIn(text)) {
    const isMet = !lacks.has(name) && reachesLevel(text, name, person);
    conditions.push({ isMet, has: lacks.get(name) ?? name });
  }
  const choice = choiceIn(text);
  if (choice.length) {
    const { matched, related } = person.findSkills(choice);
    const [has = ""] = [...matched, ...related];
    conditions.push({ isMet: has !== "", has });
  }
  return conditions;
}

/** Years, training and a level stand in the résumé or nowhere. */
const isExact = (text: string) =>
  yearsAsked([text]) !== undefined || educationAsked([text]) !== "none" || levelsIn(text).length > 0;

/** Every screen counts by this. What is neither named nor close may still be told in other words. */
export function shownOf(person: Person, posting: Posting, record: WorkRecord): FoundSkills {
  const { matched, related, close, missing, claimed, had } = lookedUp(person, posting, record);
  const kin = close.map(({ skill }) => skill);
  const told = person.tellsOf(
    [...kin, ...missing].filter((text) => !isExact(text)),
    kin,
  );
  const isOpen = (text: string) => !told.includes(text);
  const wasMissing = told.filter((text) => missing.includes(text) && !claimed.includes(text));
  return {
    matched,
    related: [...related, ...told],
    close: close.filter(({ skill }) => isOpen(skill)),
    missing: missing.filter(isOpen),
    claimed: claimed.filter(isOpen),
    had: had + wasMissing.length / 2,
  };
}

/** A skill or a tag by itself is looked up as such; a whole demand by all that it names. */
function lookedUp(person: Person, posting: Posting, record: WorkRecord): FoundSkills {
  const texts = posting.asks.map(({ text }) => text);
  const found = person.findSkills(texts);
  const whole = texts.filter((text) => !posting.job.skills.includes(text) || skillOf(text) === undefined);
  const read = new Map(
    whole.flatMap((text) => {
      const conditions = skillOf(text) ? [] : conditionsOf(text, person, posting, record);
      return conditions.length ? [[text, conditions] as const] : [];
    }),
  );
  if (!read.size) return found;
  const isMet = (text: string) => read.get(text)?.every((condition) => condition.isMet);
  const part = (text: string) => read.get(text)?.find(({ has }) => has)?.has ?? "";
  const others = <Item>(items: readonly Item[], textOf: (item: Item) => string) =>
    items.filter((item) => !read.has(textOf(item)));
  const byConditions = [...read.keys()];
  const unmet = byConditions.filter((text) => !isMet(text) && !found.matched.includes(text));
  const met = byConditions.filter((text) => !unmet.includes(text));
  const itself = (text: string) => text;
  const matched = texts.filter((text) => met.includes(text) || (!read.has(text) && found.matched.includes(text)));
  const related = others(found.related, itself);
  const close = [
    ...others(found.close, ({ skill }) => skill),
    ...unmet.filter(part).map((skill) => ({ skill, to: part(skill) })),
  ];
  const missing = [...others(found.missing, itself), ...unmet.filter((text) => !part(text))];
  const claimed = found.claimed.filter((text) => missing.includes(text));
  return {
    matched,
    related,
    close,
    missing: texts.filter((text) => missing.includes(text)),
    claimed,
    had: matched.length + (related.length + close.length) / 2 + claimed.length,
  };
}
