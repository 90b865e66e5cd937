import { segmentsOf } from "./columns";
import { skillsNamedIn } from "./vocabulary";
import { joinWrapped } from "./wrapped-lines";

const ITEM_BREAK = /[,;|•·▪\n]|\s{3,}|\s[-–]\s/;
const LABEL = /^[^,:]{2,40}:\s+/;
/** How well somebody knows a thing is no part of its name. */
const LEVEL =
  /\s*[(:]?\s*\b(?:expert|advanced|intermediate|beginner|basic|fluent|good|very good|excellent|experte|fortgeschritten|grundkenntnisse|gute?|sehr gute?|ดีมาก|ดี|พอใช้)(?: knowledge| kenntnisse)?\s*\)?$/i;
const LONGEST = 50;
const MOST_WORDS = 6;

/** The skills that a person lists; without a list those that the text names by their usual terms. */
export function skillsIn(section: readonly string[], text: string): string[] {
  const listed = joinWrapped(section.map(withoutLabel))
    .flatMap((line) => line.split(ITEM_BREAK))
    .map((item) => item.trim().replace(LEVEL, "").replace(/\.$/, ""))
    .filter((item) => item && item.length <= LONGEST && item.split(/\s+/).length <= MOST_WORDS);
  return unique(listed.length ? listed : skillsNamedIn(text).map(({ name }) => name));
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
