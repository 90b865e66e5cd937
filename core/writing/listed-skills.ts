// Lists where a summary was looked for: under "Technical profile" or "Highlights".
import type { Facts, Statement } from "../evidence/facts";
import { isObjective } from "../evidence/objective";
import { itemsIn } from "../reading/skills/listed";
import { startsWithAction } from "../text/deeds";
import { sentencesIn } from "../text/words";
import { skillsNamedIn } from "../trades/skills/vocabulary";
import { isJobTitle } from "../trades/titles";
import { withoutStop } from "./sentences";

/** "Buses: SPI, BLE" */
const GROUP = /^(\p{L}[^:.,]{2,30}): +/u;
const FEWEST_ITEMS = 3;
const MOST_WORDS = 4;
const FEWEST_KNOWN = 2;

export function skillsListedBy(line: string): Facts["skills"] {
  const [label = "", group = ""] = GROUP.exec(line) ?? [];
  return itemsIn(withoutStop(line.slice(label.length))).map((name) => ({ name, group, level: "" }));
}

/** "Carpenter, 20 years, roofs and stairs" and "Certified forklift operator: reach truck" say who somebody is. */
function isListed(line: string): boolean {
  const items = skillsListedBy(line);
  const [first] = items;
  const isShort = ({ name }: { name: string }) => name.split(" ").length <= MOST_WORDS && !startsWithAction(name);
  return (
    items.length >= (first?.group ? 1 : FEWEST_ITEMS) &&
    items.every(isShort) &&
    !isJobTitle(first?.group || first?.name || "")
  );
}

export const isList = (text: string): boolean => sentencesIn(text).every(isListed);

/** Those of a summary that list skills. Beside one whose skills are known, other lists name some too. */
export function skillListsIn(summary: readonly Statement[]): Statement[] {
  const lists = summary.filter(({ claim }) => !isObjective(claim) && isList(claim));
  return lists.some(({ claim }) => skillsNamedIn(claim).length >= FEWEST_KNOWN) ? lists : [];
}
