/*
 * Collects skills from the notes and lines of an entry where the label before a colon is a heading
 * for skills, and keeps that label as their group.
 */
import type { Entry, Skill } from "../reading";
import { kindOfHeading } from "../sections/heading-words";
import { itemsIn } from "./listed";

const LABELLED_LIST = /^([^,:]{2,30}):\s+(\S.*)$/;
const MOST_WORDS = 4;

/** "Techs: Go, SQL" below a role names skills that may stand nowhere else. */
export function skillsUnder({ notes, lines, from }: Entry): Skill[] {
  return [...notes.map((text) => ({ text, from })), ...lines].flatMap((passage) => {
    const [, group = "", list = ""] = LABELLED_LIST.exec(passage.text) ?? [];
    if (kindOfHeading(group) !== "skills") return [];
    const items = itemsIn(list);
    // One item of five words, or one that ends like a sentence, makes the whole list prose, and
    // none of it is taken.
    const areNames = items.every((item) => item.split(" ").length <= MOST_WORDS && !/[.!?]$/.test(item));
    return areNames ? items.map((text) => ({ text, level: "", group, from: passage.from })) : [];
  });
}
