// The skills of a section that lists them, in the person's words and groups.

import { isThai } from "../../text/thai";
import { skillOf } from "../../trades/skills/vocabulary";
import { commonest, isSetLikeLabel, type Line, lookOf, passageOf, wordsOf } from "../lines/line";
import type { Passage, Skill } from "../reading";
import { knownHeading } from "../sections/heading-words";
import { KEYWORDS_LABEL } from "../words/keywords";

interface ListedSkills {
  skills: Skill[];
  /** The lines that name a group. */
  labels: Passage[];
  /** What is told in sentences instead of listed. */
  sentences: Passage[];
}

/** Numbers behind a comma go on with their item: "licence codes 1, 2, 3". */
const ITEM_BREAK = /(?:,(?! ?\d{1,2}(?:,|$))|[;|•·▪●■◆])(?![^(]{0,80}\))|\s[-–/]\s(?![^(]{0,80}\))/;
const LEVELS =
  "expert|advanced|intermediate|beginner|basic|basics|fluent|proficient|master|good|very good|excellent|experte|expertin|erfahren|fortgeschritten|grundkenntnisse|grundlagen|gute?|sehr gute?|ดีมาก|ดี|พอใช้(?:ได้)?|เล็กน้อย|นิดหน่อย|(?:ขั้น)?พื้นฐาน|เบื้องต้น|\\d+\\+? (?:years?|jahre?)|\\d+ ?%|\\d/\\d+";
/** How well somebody knows a thing is no part of its name. */
const LEVEL = new RegExp(
  `(?:\\s?\\(\\s?(?=[^()]*\\)$)|(?:^|\\s?:\\s?|\\s(?!master))(?=[^()]*$))((?:${LEVELS})(?: knowledge| kenntnisse)?)[):]?$`,
  "i",
);
export const isLevel = (text: string) => LEVEL.exec(text)?.index === 0;
/** "English good" */
export const hasLevel = (text: string) => (LEVEL.exec(text)?.index ?? 0) > 0;
const LEVEL_BEFORE =
  /^(?:(?:proficient|experienced|skilled) (?:in|with)|familiar with|(?:\p{L}+ )?(?:knowledge of|kenntnisse in|umgang mit)|some|a little|etwas|ein wenig|(?:ein )?bisschen) /iu;
/** "Paediatric first aid (renewed March 2024)" */
const VALIDITY = / \(([^()]*\b(?:19|20)\d\d)\)$/;
/** "No smoking", "ไม่สูบบุหรี่": what somebody does not do is no skill. */
const DENIED = /^(?:(?:no|not|never|keine?|nicht) |non-?smoker|nichtraucher|ไม่)/i;
const LONGEST = 60;
const MOST_WORDS = 6;

/** Words that head a part of a list and name nothing that anybody can do. */
const GROUP =
  /^(?:(?:frameworks?|libraries|databases|platforms|operating systems|methods|methodologies|front-?end|back-?end|others?|อื่น ?ๆ|datenbanken|betriebssysteme|methoden|anwendungen)(?: (?:&|and|und) |$))+$/i;
/** What stands around a name in a list and is no part of it. */
const TRIMMINGS = /^(?:and|und) |^[^\p{L}\p{N}.("“„#+]+|(?:^| )(?:etc|usw|u\. ?a)\.?$|\.$/gu;
const RATING = /[○◯★☆□◇]/g;
/** An icon font's stars come out as some letter, full ones and then empty ones. */
const ICONS = /^(?=.{5,10}$)(\p{L})\1*(\p{L})\2*$/u;
/** So much larger than the list is the type of a label. */
const LARGER = 1.25;

export function skillsListedIn(section: readonly Line[]): ListedSkills {
  const found: ListedSkills = { skills: [], labels: [], sentences: [] };
  const cells = section.flatMap((line) => line.cells);
  // Of two looks with as many items the later is the list's: a label comes first.
  const listLook = commonest(cells.toReversed(), lookOf, ({ text }) => text.split(ITEM_BREAK).length) ?? "";
  const listSize = cells.find((cell) => lookOf(cell) === listLook)?.size ?? 0;
  const lines = section.flatMap(withKeywordsApart).flatMap((line) => withLabelsApart(line, listSize));
  const areTags = lines.some(
    (line) => !ITEM_BREAK.test(wordsOf(line)) && line.cells.some(({ text }) => tagsIn(text, true).length > 2),
  );
  let above = "";
  lines.forEach((line, at) => {
    const { from } = line;
    if (namesGroup(line, lines[at + 1], listLook)) {
      above = wordsOf(line).replace(/:$/, "");
      found.labels.push({ text: above, from });
      return;
    }
    const [label, texts] = labelled(line);
    const isList = ITEM_BREAK.test(texts.join(" "));
    const named = texts.flatMap(itemsIn).flatMap((item) => (isList && isThai(item) ? item : tagsIn(item, areTags)));
    const items = named.filter((item) => !DENIED.test(item));
    const hasDenied = items.length < named.length;
    const names = items.filter((item) => {
      const name = REMARK_BEHIND.exec(item)?.[1] ?? item;
      return name.length <= LONGEST && name.split(" ").length <= MOST_WORDS;
    });
    const isTold = names.length <= items.length / 2 || isSentence(names.join(", ")) || isOfForm(line);
    if (isTold || hasDenied || names.length < items.length) found.sentences.push(passageOf(line));
    if (isTold) {
      // "• Teamwork: I have …"
      if (items.length && label && line.mark && !isGroupName(label) && !isOfForm(line))
        found.skills.push({ text: label, level: "", group: above, from });
      return;
    }
    let group = label || above;
    for (const item of names) {
      const [name, level] = withLevelApart(item);
      const [text = "", nextGroup] = name.split(": ", 2).reverse();
      group = nextGroup ?? group;
      const last = found.skills.at(-1);
      if (text) found.skills.push({ text, level, group, from });
      // "Excel: advanced" names a skill and no group.
      else if (label && items.length === 1) found.skills.push({ text: label, level, group: above, from });
      else if (last && !last.level) Object.assign(last, { level, from: [...new Set([...last.from, ...from])] });
      else found.labels.push({ text: item, from });
    }
  });
  return found;
}

const hasWords = (text: string) => /[\p{L}\p{N}]/u.test(text) && !ICONS.test(text);
const isGroupName = (text: string) => GROUP.test(text) || knownHeading(text) !== null;

/** "Data: Expert   Keywords: SQL, R" is a skill with its level, and then a list of further ones. */
function withKeywordsApart(line: Line): Line[] {
  const [first] = line.cells;
  const parts = wordsOf(line).split(KEYWORDS_LABEL, 2);
  if (!first || parts.length < 2) return [line];
  const spanOf = (text: string) => first.spans.slice(0, 1).map((span) => ({ ...span, text }));
  return parts
    .map((text) => text.trim())
    .flatMap((text) => (text ? { ...line, cells: [{ ...first, text, spans: spanOf(text) }] } : []));
}

/** Lists side by side put the label of one on a line with the items of another. */
function withLabelsApart(line: Line, listSize: number): Line[] {
  const cells = line.cells.filter(({ text }) => hasWords(text));
  if (!cells.length) return [line];
  const labels = cells.filter(({ size }) => size > listSize * LARGER);
  if (!labels.some((label) => label !== cells[0])) return [{ ...line, cells }];
  const parts = [...labels.map((label) => [label]), cells.filter((cell) => !labels.includes(cell))];
  return parts.filter(({ length }) => length).map((part) => ({ ...line, cells: part }));
}

/** "Māori – conversational, used every day": behind the dash a small letter says how well, if something else parts the list. */
const REMARK_BEHIND = /^([^,–—]{2,40}) [–—-] (\p{Ll}.*)$/u;

function withLevelApart(item: string): [name: string, level: string] {
  const [, named, remark] = REMARK_BEHIND.exec(item) ?? [];
  if (named && remark) return [named, remark];
  const [before] = LEVEL_BEFORE.exec(item) ?? [];
  if (before) return [item.slice(before.length), before.trim()];
  const behind = VALIDITY.exec(item) ?? LEVEL.exec(item);
  return [item.slice(0, behind?.index).trim(), behind?.[1] ?? ""];
}

/** "Excel, HEC-RAS. White Card, forklift licence": within a list a full stop only parts two groups. */
const STOP = /(?<=\p{L}{3}|\))\. (?=\p{Lu})/u;

function partsOf(text: string): string[] {
  const groups = text.split(/;\s+/);
  const hasRemark = (group: string) => REMARK_BEHIND.exec(group)?.[2]?.includes(",");
  if (groups.length > 1 && groups.some(hasRemark))
    return groups.flatMap((group) => (hasRemark(group) ? group : partsOf(group)));
  const parts = text.split(ITEM_BREAK);
  return parts.length > 2 ? parts.flatMap((part) => part.split(STOP)) : parts;
}

/** The names in a list, without what stands around them. */
export function itemsIn(text: string): string[] {
  return partsOf(text)
    .map((item) => item.replace(RATING, "").trim().replace(TRIMMINGS, ""))
    .filter(hasWords)
    .flatMap(bracketsApart)
    .flatMap((item) => {
      const [before = ""] = LEVEL_BEFORE.exec(item) ?? [];
      const both = item.slice(before.length).split(/ (?:and|und|&) /);
      const isKnown = before !== "" || both.some(skillOf);
      const areNames = both.every(skillOf) || (isKnown && both.every((name) => SHORT_NAME.test(name)));
      const [first, ...others] = both;
      return others.length && !skillOf(item) && areNames ? [`${before}${first}`, ...others] : item;
    });
}

const SHORT_NAME = /^\p{Lu}\S*(?: \p{Lu}\S*)?$/u;

/** "Microsoft Office (Word, Excel)" names three programs, "SAP (MM, SD)" one. */
function bracketsApart(item: string): string[] {
  const [, name = "", list = ""] = /^([^()]+) \(([^()]+)\)$/.exec(item) ?? [];
  const parts = list.split(/, ?/);
  return skillOf(name.replace(LEVEL_BEFORE, "")) && parts.length > 1 && parts.every(skillOf)
    ? [name, ...parts]
    : [item];
}

/** The words of the European grid of language levels, which forms print among the skills. */
const GRID =
  /\b(?:understanding|speaking|listening|spoken (?:interaction|production)|(?:basic|independent|proficient) user|verstehen|sprechen|hören|lesen|an gesprächen|zusammenhängendes|[ABC]1(?:\/| und )[ABC]?2)\b/gi;

function isOfForm(line: Line): boolean {
  const text = wordsOf(line);
  return (
    /^(?:driving licen[cs]e|führerschein)\b.{1,20},/i.test(text) ||
    (!text.includes(",") && (text.match(GRID)?.length ?? 0) > 1)
  );
}

const isSentence = (text: string) =>
  /(?:^|\s)(?:I|my|ich|meine?n?)\s/.test(text) ||
  text.split(ITEM_BREAK).some((item) => (item.match(/(?<!\S)\p{Ll}/gu)?.length ?? 0) > 7);
const isList = (line: Line) => line.cells.length > 1 || ITEM_BREAK.test(wordsOf(line));

/** A sub-heading: alone on its line, and set otherwise than the list below it. */
function namesGroup(line: Line, next: Line | undefined, listLook: string): boolean {
  const text = wordsOf(line);
  if (!next || line.cells.length !== 1 || text.length > LONGEST || /[,;|•·]|: ./.test(text)) return false;
  if (text.endsWith(":") || (!line.mark && isGroupName(text) && !skillOf(text))) return true;
  const look = lookOf(line.cells[0]);
  // Thai and Latin letters come in fonts of their own.
  if (look && look !== listLook && isThai(text) === isThai(wordsOf(next))) {
    const isBeside = next.from === line.from;
    return isBeside || (look !== lookOf(next.cells[0]) && LEVEL.exec(wordsOf(next))?.index !== 0);
  }
  if (look || line.mark || skillOf(text)) return false;
  // Above a line with commas "Stock counts" is one more item, and "Cloud & DevOps" a field that has them all.
  return next.mark
    ? wordsOf(next).split(" ").length <= 4
    : isList(next) && !wordsOf(next).includes(":") && /^\S+ (?:&|and|und) \S+$/.test(text);
}

/** "Tools: Git, Jira", or the same in two cells of a table or in two fonts. */
function labelled({ cells }: Line): [label: string, texts: string[]] {
  const texts = cells.map(({ text }) => text);
  const [first = "", ...others] = texts;
  const [, label, rest = ""] = /^([^,:]{2,45}):(?:\s+(.*))?$/.exec(first) ?? [];
  if (label) return [label, [rest, ...others]];
  const [opening, ...later] = cells[0]?.spans ?? [];
  const list = later.map(({ text }) => text).join("");
  if (opening && !opening.text.includes(",") && list.includes(",")) return [opening.text.trim(), [list, ...others]];
  const isSetApart = isSetLikeLabel(cells) && LEVEL.exec(others[0] ?? "")?.index !== 0;
  const isLabel =
    others.length > 0 &&
    !first.includes(",") &&
    (isSetApart || isGroupName(first) || (others.length === 1 && itemsIn(others[0] ?? "").length > 1));
  return isLabel ? [first, others] : ["", texts];
}

/** Skills set as tags side by side have only a space between them in a text. */
function tagsIn(run: string, areTags: boolean): string[] {
  const words = run.split(" ");
  if (words.length < 2 || words.length > 40 || skillOf(run)) return [run];
  // Thai has no spaces between the words of a name.
  const thai = words.filter((word) => /^[\u0e00-\u0e7f]/.test(word));
  if (thai.length === words.length || (thai.length > 2 && thai.every((word) => word.length < 30))) return words;
  const tags: { text: string; isKnown: boolean }[] = [];
  for (let at = 0; at < words.length; ) {
    const ends = [4, 3, 2, 1].map((length) => at + length).filter((end) => end <= words.length);
    const known = ends.find((end) => skillOf(words.slice(at, end).join(" ")));
    const next = words.findIndex((word, i) => i > at && /^[\p{Lu}\u0e00-\u0e7f]/u.test(word));
    const end = known ?? (next < 0 ? words.length : next);
    tags.push({ text: words.slice(at, end).join(" "), isKnown: known !== undefined });
    at = end;
  }
  const known = tags.filter(({ isKnown }) => isKnown).length;
  const isRun = words.length > MOST_WORDS ? known >= tags.length / 2 && known > 1 : areTags && known === tags.length;
  return isRun && tags.every(({ text }) => !/^\p{Ll}+\b/u.test(text) || skillOf(text))
    ? tags.map(({ text }) => text)
    : [run];
}
