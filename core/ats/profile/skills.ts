import { skillOf, skillsNamedIn } from "../../reading/skills/vocabulary";
import { segmentsOf } from "./columns";

const ITEM_BREAK = /[,;|•·▪\n]|\s{3,}|\s[-–]\s/;
const LABEL = /^[^,:]{2,40}:\s+/;
/** How well somebody knows a thing is no part of its name. */
const LEVEL =
  /\s*[(:]?\s*\b(?:expert|advanced|intermediate|beginner|basic|fluent|good|very good|excellent|experte|fortgeschritten|grundkenntnisse|gute?|sehr gute?|ดีมาก|ดี|พอใช้)(?: knowledge| kenntnisse)?\s*\)?$/i;
const LONGEST = 50;
const MOST_WORDS = 6;

/** A line of about this length was cut by the page; a shorter one ends where its writer ended it. */
const WRAPPED = /(?<=.{40})\n(?=\p{Ll})/gu;

/** The skills that a person lists; without such a section those that stand alone somewhere, or that the text speaks of. */
export function skillsIn(section: readonly string[], text: string): string[] {
  const runs = section
    .map(withoutLabel)
    .join("\n")
    .replace(WRAPPED, " ")
    .split(ITEM_BREAK)
    .map((item) => item.trim().replace(LEVEL, "").replace(/\.$/, ""));
  // Where commas part the skills, or each has its line, "Adobe InDesign" is one of them.
  const areLabels = runs.some((run) => apart(run, true).length > 2);
  const listed = runs
    .flatMap((run) => apart(run, areLabels))
    .filter((item) => /[\p{L}\p{N}]/u.test(item) && item.length <= LONGEST && item.split(/\s+/).length <= MOST_WORDS);
  if (listed.length) return unique(listed);
  const alone = text.split(ITEM_BREAK).filter(skillOf);
  return unique(alone.length ? alone.map((item) => item.trim()) : skillsNamedIn(text).map(({ name }) => name));
}

/** Skills set as labels side by side have only a space between them in a text. */
function apart(run: string, areLabels: boolean): string[] {
  const words = run.split(/\s+/);
  if (words.length < 2 || skillOf(run)) return [run];
  // Thai has no spaces between the words of a name.
  if (words.every((word) => /^[\u0e00-\u0e7f]/.test(word))) return words;
  const items: { text: string; isKnown: boolean }[] = [];
  for (let at = 0; at < words.length; ) {
    const ends = [5, 4, 3, 2, 1].map((length) => at + length).filter((end) => end <= words.length);
    const known = ends.find((end) => skillOf(words.slice(at, end).join(" ")));
    const next = words.findIndex((word, i) => i > at && /^[\p{Lu}\u0e00-\u0e7f]/u.test(word));
    const end = known ?? (next < 0 ? words.length : next);
    items.push({ text: words.slice(at, end).join(" "), isKnown: known !== undefined });
    at = end;
  }
  const isRun =
    words.length > MOST_WORDS || run.length > LONGEST || (areLabels && items.every(({ isKnown }) => isKnown));
  return isRun ? items.map(({ text }) => text) : [run];
}

/** "Tools: Git, Jira", or the same in two cells of a table. */
function withoutLabel(line: string): string {
  const [first = "", ...others] = segmentsOf(line);
  const labelled = others.length === 1 && !first.includes(",") && others[0]?.includes(",");
  return (labelled ? (others[0] ?? "") : line).replace(LABEL, "");
}

function unique(items: readonly string[]): string[] {
  const seen = new Set<string>();
  return items.filter((item) => {
    const key = item.toLowerCase();
    return !seen.has(key) && seen.add(key);
  });
}
