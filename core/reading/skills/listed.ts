// The skills of a section that lists them, in the person's words and groups.
import { bodyLookOf, type Line, lookOf, passageOf, wordsOf } from "../lines/line";
import type { Passage, Skill } from "../reading";
import { knownHeading } from "../sections/heading-words";
import { skillOf } from "./vocabulary";

export interface ListedSkills {
  skills: Skill[];
  /** The lines that name a group. */
  labels: Passage[];
  /** What is told in sentences instead of listed. */
  sentences: Passage[];
}

const ITEM_BREAK = /[,;|•·▪●■◆](?![^(]{0,80}\))|\s[-–/]\s(?![^(]{0,80}\))/;
const LEVELS =
  "expert|advanced|intermediate|beginner|basic|basics|fluent|proficient|master|good|very good|excellent|experte|expertin|fortgeschritten|grundkenntnisse|grundlagen|gute?|sehr gute?|ดีมาก|ดี|พอใช้|\\d+\\+? (?:years?|jahre?)|\\d+ ?%|\\d/\\d+";
/** How well somebody knows a thing is no part of its name. */
const LEVEL = new RegExp(`(?:^|\\s?[(:]\\s?|\\s(?!master))((?:${LEVELS})(?: knowledge| kenntnisse)?)\\)?$`, "i");
const LONGEST = 60;
const MOST_WORDS = 6;

export function skillsListedIn(lines: readonly Line[]): ListedSkills {
  const found: ListedSkills = { skills: [], labels: [], sentences: [] };
  const listLook = bodyLookOf(lines);
  const areTags = lines.some(
    (line) => !ITEM_BREAK.test(wordsOf(line)) && line.cells.some(({ text }) => tagsIn(text, true).length > 2),
  );
  let above = "";
  lines.forEach((line, at) => {
    if (namesGroup(line, lines[at + 1], listLook)) {
      above = wordsOf(line).replace(/:$/, "");
      found.labels.push({ text: above, from: line.from });
      return;
    }
    const [label, texts] = labelled(line);
    const items = texts
      .flatMap((text) => text.split(ITEM_BREAK))
      .map((item) => item.trim().replace(/^(?:and|und) |\.$/g, ""));
    const named = items.flatMap((item) => tagsIn(item, areTags)).filter((item) => /[\p{L}\p{N}]/u.test(item));
    const isName = (item: string) => item.length <= LONGEST && item.split(" ").length <= MOST_WORDS;
    if (!named.length || !named.every(isName)) found.sentences.push(passageOf(line));
    if (named.filter(isName).length <= named.length / 2 || isSentence(texts.join(" "))) {
      if (named.length && named.every(isName)) found.sentences.push(passageOf(line));
      return;
    }
    for (const item of named.filter(isName)) {
      const rated = LEVEL.exec(item);
      const level = rated?.[1] ?? "";
      const text = item.slice(0, rated?.index).trim();
      const last = found.skills.at(-1);
      // "Excel: advanced" names a skill and no group.
      if (text || (label && named.length === 1))
        found.skills.push({ text: text || label, level, group: (text && label) || above, from: line.from });
      else if (last && !last.level) Object.assign(last, { level, from: [...new Set([...last.from, ...line.from])] });
      else found.labels.push({ text: item, from: line.from });
    }
  });
  return found;
}

const isSentence = (text: string) =>
  /(?:^|\s)(?:I|my|ich|meine?n?)\s/.test(text) ||
  text.split(ITEM_BREAK).some((item) => (item.match(/(?<!\S)\p{Ll}/gu)?.length ?? 0) > 7);
const isList = (line: Line) => line.cells.length > 1 || ITEM_BREAK.test(wordsOf(line));

/** A sub-heading: alone on its line, and set otherwise than the list below it. */
function namesGroup(line: Line, next: Line | undefined, listLook: string): boolean {
  const text = wordsOf(line);
  if (!next || line.cells.length !== 1 || text.length > LONGEST || /[,;|•·]|: ./.test(text)) return false;
  if (text.endsWith(":")) return true;
  const look = lookOf(line.cells[0]);
  if (look) return look !== listLook && look !== lookOf(next.cells[0]) && !(LEVEL.exec(wordsOf(next))?.index === 0);
  if (line.mark || skillOf(text)) return false;
  return (
    knownHeading(text) !== null ||
    (next.mark
      ? wordsOf(next).split(" ").length <= 4
      : isList(next) && !wordsOf(next).includes(":") && text.split(" ").length <= 3)
  );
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
  const isSetApart = lookOf(cells[0]) !== lookOf(cells[1]) && LEVEL.exec(others[0] ?? "")?.index !== 0;
  const isLabel =
    others.length > 0 &&
    !first.includes(",") &&
    (isSetApart || knownHeading(first) || (others.length === 1 && ITEM_BREAK.test(others[0] ?? "")));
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
