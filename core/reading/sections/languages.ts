import { skillOf } from "../../trades/skills/vocabulary";
import { type Line, passageOf, textOf } from "../lines/line";
import type { Language, Passage, Skill } from "../reading";
import { KEYWORDS_LABEL } from "../words/keywords";
import { languageNamed, languagesIn } from "../words/languages";
import { knownHeading } from "./heading-words";

const WORD = /[\p{L}\p{M}]+/gu;
const MOTHER_TONGUE = /^(?:mother tongue|native|muttersprache|ภาษาแม่)/i;
const LEVEL_ALONE =
  /^(?:[ABC][12]\b|native|fluent|bilingual|zweisprachig|basic|mutter|flie|grund|verhandlung|gut|sehr|professional|conversational|intermediate|advanced|elementary|beginner|ดี|พอใช้|ภาษาแม่)/i;
export const isLevelOfLanguage = (text: string) => LEVEL_ALONE.test(text);
export const LEVEL_LABEL = /^(?:fluency|level|proficiency|niveau|ระดับ): */i;
/** "Levels: A1 and A2: basic user", below the grid of a form */
const EXPLAINS_LEVELS = /^(?:levels|niveaus)$/i;
const bare = (text: string) =>
  text
    .replace(/\s+/g, " ")
    .replace(KEYWORDS_LABEL, ", ")
    .replace(/,? ,/, ",")
    .replace(/^[\s:,;|·•–—-]+|(?<![\s,;|·•/–—-])[\s,;|·•/–—-]+$/g, "")
    .replace(/^\((.*)\)\.?$|^(?:and|und)$/, "$1");

/** A name between languages or with a level is one, though no list has it: "English, Kiswahili, Kalenjin (fair)". */
const UNLISTED = /^(\p{Lu}[\p{Ll}\p{M}]+(?: \p{Lu}\p{Ll}+)?)(?: \(([^)]+)\))?$/u;
const OF_LEVEL =
  /kenntnis|niveau|schrift|sprach|sprech|alltag|beruf|both|spoken|written|reading|writing|speaking|level/i;

/** "English, Pidgin. Passport valid to 2031." */
const SENTENCE = /(?<=\p{L}{3})\. (?=\p{Lu})/u;

const BEFORE_NEXT = /^(.*[,)]) (?:and |und )?(\p{Ll}[\p{L} ]{2,20}) $/u;

/** What stands behind a language: its level, other languages, and what is neither, as in "Czech (A2), Mailchimp". */
function levelBehind(
  behind: string,
  isLast: boolean,
  isList: boolean,
): { level: string; unlisted: [string, string][]; others: string[] } {
  const [own = "", ...parts] = behind.split(/,(?![^(]*\))/);
  const unlisted: [string, string][] = [];
  const rest = parts.filter((part) => {
    const [, name, level = ""] = UNLISTED.exec(bare(part)) ?? [];
    const isOne =
      name &&
      !LEVEL_ALONE.test(name) &&
      !OF_LEVEL.test(name) &&
      (level || !isLast || (!own.trim() && (isList || parts.length > 1)));
    if (isOne) unlisted.push([name, level]);
    return !isOne && bare(part);
  });
  const isWhole = /^ ?\(.*\)$/.test(own);
  return isWhole
    ? { level: bare(own), unlisted, others: rest }
    : { level: bare([own, ...rest].join(",")), unlisted, others: [] };
}

/** Thai sets no space behind the name: "อังกฤษพอใช้". */
const THAI_WITH_LEVEL = /^([\u0e00-\u0e7f]{3,}?)(?=พอ|ดี|ได้|คล่อง|นิดหน่อย|เล็กน้อย|พื้นฐาน|เบื้องต้น|ระดับ|สื่อสาร|พูด|ฟัง|อ่าน|เขียน)/;

const LITTLE = /^(?:some|little|school|etwas|bisschen|wenig) $/i;

/** Among skills a language has its level around it and nothing else: "Russian (school)", "some English". */
export function languageAmongSkills({ text, level, from }: Skill): Language | null {
  const [, before = "", word = "", remark = ""] =
    /^(?:ภาษา )?(\p{L}+ )?(\p{L}[\p{L}\p{M}]+)(?: \(([^)]+)\))?$/u.exec(text) ?? [];
  const name = languageNamed(word);
  if (!name || (before && !LEVEL_ALONE.test(before) && !LITTLE.test(before))) return null;
  return { name, text: word, level: [level, before.trim(), remark].filter(Boolean).join(", "), from };
}

/** "Bilingual, English and French", "Bilingual (English/French)": it is said of both. */
const OF_BOTH = /^(?:bilingual|zweisprachig)$/i;
const BOTH_IN_BRACKETS = /^(bilingual|zweisprachig) \(([^()]+)\)$/i;

/** The languages that some lines name, each with the words behind it as its level; and the lines that name none. */
export function languagesListedIn(lines: readonly Line[]): { languages: Language[]; others: Passage[] } {
  const languages: Language[] = [];
  const others: Passage[] = [];
  for (const line of lines) {
    const text = textOf(line).replace(BOTH_IN_BRACKETS, "$1, $2");
    const named = [...text.matchAll(WORD)].flatMap(({ 0: whole, index }) => {
      // "Low German"
      const [first = ""] = /[\p{L}\p{M}]+ $/u.exec(text.slice(0, index)) ?? [];
      const both = first && languageNamed(first + whole);
      if (both) return { name: both, word: first + whole, index: index - first.length };
      const word = languageNamed(whole) ? whole : (THAI_WITH_LEVEL.exec(whole)?.[1] ?? whole);
      const name = languageNamed(word);
      return name && !languages.some((known) => known.name === name) ? { name, word, index } : [];
    });
    const firsts = named.filter(({ name }, at) => named.findIndex((other) => other.name === name) === at);
    const last = languages.at(-1);
    const isLabelled = LEVEL_LABEL.test(text) || text.search(KEYWORDS_LABEL) === 0;
    if (!firsts.length && last && (isLabelled || (!last.level && LEVEL_ALONE.test(text)))) {
      const level = bare(text.replace(LEVEL_LABEL, ""));
      Object.assign(last, {
        level: last.level.includes(level) ? last.level : bare(`${last.level.replace(/:$/, "")}, ${level}`),
        from: [...last.from, ...line.from],
      });
    } else if (!firsts.length) {
      // "Plattdeutsch (gut)", "ใต้: ภาษาแม่": among languages a name with a level is one, though no list has it.
      const [, word, level = ""] = /^([\p{L}\p{M}][\p{L}\p{M} -]{1,30}?)\s*[:(–-]\s*([^)]+)\)?$/u.exec(text) ?? [];
      const isAmongOthers = languages.length > 0 && UNLISTED.test(text) && !OF_LEVEL.test(text) && !skillOf(text);
      if (word && !EXPLAINS_LEVELS.test(word) && LEVEL_ALONE.test(level))
        languages.push({ name: word, text: word, level, from: line.from });
      else if (isAmongOthers) languages.push({ name: text, text, level: "", from: line.from });
      else others.push(passageOf(line));
    }
    const before = bare(text.slice(0, firsts[0]?.index));
    const shared = levelOfAll(text, before, firsts);
    const isLevelBefore = [MOTHER_TONGUE, LEVEL_ALONE, LITTLE].some((words) => words.test(`${before} `));
    let ownBefore = isLevelBefore ? before : "";
    // "Romansh (native), German", "Romansh, Ladin (native), German"
    const opening = before.split(/, (?![^(]*\))/).map((part) => UNLISTED.exec(part) ?? []);
    const areLanguages = opening.every(([whole]) => whole) && opening.some(([, , level]) => level);
    if (firsts.length && areLanguages)
      for (const [, name = "", level = ""] of opening) languages.push({ name, text: name, level, from: line.from });
    else if (firsts.length && before && !shared && !isLevelBefore && !knownHeading(before))
      others.push({ text: before, from: line.from });
    firsts.forEach(({ name, word, index }, at) => {
      const isLast = at === firsts.length - 1;
      const [behind = "", ...sentences] = text.slice(index + word.length, firsts[at + 1]?.index).split(SENTENCE);
      if (sentences.length) others.push({ text: sentences.join(". "), from: line.from });
      // "Russian (school), some English"
      const [, ofThis = behind, ofNext = ""] = (isLast ? null : BEFORE_NEXT.exec(behind)) ?? [];
      const { level, unlisted, others: rest } = levelBehind(ofThis, isLast, firsts.length > 1);
      if (rest.length) others.push({ text: rest.join(",").trim(), from: line.from });
      const own = OF_BOTH.test(before) ? [before, level].filter(Boolean).join(", ") : level || ownBefore;
      languages.push({ name, text: word, level: shared || own, from: line.from });
      for (const [name, itsLevel] of unlisted) languages.push({ name, text: name, level: itsLevel, from: line.from });
      ownBefore = ofNext || (isLevelBefore ? before : "");
    });
  }
  return { languages, others };
}

/** "Fluent in French and English, spoken and written" holds for both. */
function levelOfAll(text: string, before: string, named: readonly { word: string; index: number }[]): string {
  const last = named.at(-1);
  const isList = named.every(
    ({ word, index }, at) => !bare(text.slice(index + word.length, named[at + 1]?.index ?? 0)),
  );
  if (!last || !isList || !/ in$/i.test(before)) return "";
  return bare(`${before.slice(0, -3)}, ${bare(text.slice(last.index + last.word.length))}`);
}

/** "Language: Fluent in Spanish", "Bilingual, English and French" */
const LEVEL_FIRST =
  /^(?:fluent|native|proficient|conversational|basic|intermediate|advanced|bilingual|zweisprachig)(?:,|:| in)? \(?/i;

/** "Bilingual, English and French" is no qualification; "English, Maths (C)" tells of a school. */
export const tellsLevelFirst = (line: Line) => LEVEL_FIRST.test(textOf(line)) && isAboutLanguages(line);

/** A line among the skills that is about languages: it begins with one, at most behind a label. */
export function isAboutLanguages(line: Line): boolean {
  const [first = "", second = ""] = textOf(line).split(/:\s+| {3}/);
  const begins = (text: string) =>
    languageNamed(
      /^[\p{L}\p{M}]+(?= ?(?:$|[(,:–-]|[ABC][12]|(?:and|und|&) |(?<=^ภาษา.{2,20}) ))/u.exec(text)?.[0] ?? "",
    ) !== undefined;
  return (
    [first, second].some((text) => begins(text.replace(LEVEL_FIRST, ""))) ||
    // "Languages: Python, Java"
    (knownHeading(first) === "languages" && languagesIn(second).length > 0)
  );
}
