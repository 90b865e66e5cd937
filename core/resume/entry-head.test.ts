/*
 * Checks which entry heads isPlainHead lets print without bold. The answer for one item can depend
 * on its neighbours and on the section's role, so the helper builds a whole section from short
 * strings and asks about each item in turn.
 */
import { expect, test } from "vitest";
import { isPlainHead } from "./entry-head";

/** "title / employer / a line"; what is printed plain comes back in lower case. */
function printed(role: string, ...heads: string[]): string[] {
  const items = heads.map((head) => {
    // A doubled separator leaves the employer empty: "Driver /  / Drove" gives title "Driver", org
    // "" and the line "Drove", and that line is enough to keep the head bold.
    const [title = "", org = "", ...lines] = head.split(" / ");
    return { title, org, location: "", dates: "2019", lines };
  });
  const section = { id: "one", title: "", role, column: "main", type: "entries", items } as const;
  return items.map((item, at) => (isPlainHead(item, section) ? (heads[at] ?? "").toLowerCase() : (heads[at] ?? "")));
}

// "First Aid" stays bold although nothing stands below it, because "BSc" beside it has an org and
// the role is not "experience".
test.each<[what: string, role: string, heads: string[], shown: string[]]>([
  [
    "a time at home among jobs",
    "experience",
    ["Baker / Okapi Foods", "Home with my twins", "Driver /  / Drove"],
    ["Baker / Okapi Foods", "home with my twins", "Driver /  / Drove"],
  ],
  ["lines of which none has anything below it", "education", ["Abitur, Jena", "Lehre"], ["abitur, jena", "lehre"]],
  ["a course beside a degree", "education", ["BSc / Leeds", "First Aid"], ["BSc / Leeds", "First Aid"]],
  [
    "remarks, whatever stands below them",
    "other",
    ["Systems: Word. Trustee of a garden. /  / More", "Choir / Selby", "Treasurer of the village choir since 2019."],
    ["systems: word. trustee of a garden. /  / more", "Choir / Selby", "treasurer of the village choir since 2019."],
  ],
])("only a title is bold: %s", (_, role, heads, shown) => {
  expect(printed(role, ...heads)).toEqual(shown);
});
