// Rows of a section that are sections of their own, or say something of the person.
import { datesIn } from "../dates";
import { type Line, passageOf, withText } from "../lines/line";
import { personalIn } from "../person/details";
import { isDetails } from "../person/person";
import type { Heading, SectionKind } from "../reading";
import { knownHeading } from "./heading-words";
import type { Part } from "./part";

/** Reads them, and gives the others. */
export function readAsides(
  { reading, lines, readAs }: Part,
  kinds: readonly SectionKind[],
  isOwn: (line: Line) => boolean = () => false,
): Line[] {
  return lines.filter((line) => {
    if (isOwn(line)) return true;
    const personal = personalIn(line);
    reading.person.details.push(...personal);
    const aside = personal.length ? null : asideIn(line);
    // "Persönliches: geboren 1988, verheiratet" among the rest.
    if (aside?.heading.kind === "contact" && !isDetails(aside.line))
      reading.person.details.push({ kind: "other", label: aside.heading.text, ...passageOf(aside.line) });
    else if (!aside || !kinds.includes(aside.heading.kind)) return !personal.length;
    else readAs(aside.heading, [aside.line]);
    return false;
  });
}

const IN_FORMS: readonly SectionKind[] = ["languages", "interests", "education", "certificates", "references"];

/** A form asks for languages, hobbies and the last school among the personal details. Gives the other rows. */
export function withoutLists(lines: readonly Line[], readAs: Part["readAs"]): Line[] {
  return lines.filter((line) => {
    const aside = asideIn(line);
    if (!aside || !IN_FORMS.includes(aside.heading.kind)) return true;
    readAs(aside.heading, [aside.line]);
    return false;
  });
}

/** "Voluntary work: Weimar fire brigade", "Hobbies   Chess": a row of its own kind among others. */
function asideIn(line: Line): { heading: Heading; line: Line } | null {
  const [first, ...beside] = line.cells;
  if (!first) return null;
  // "Volunteer   2018 – 2020" begins an entry.
  const isRow = beside.length > 0 && !beside.some(({ text }) => datesIn(text)[0]?.at === 0);
  const [, label = "", rest = ""] =
    /^([^,:]{2,45}):(?:\s+(.*))?$/.exec(first.text) ?? (isRow ? [first.text, first.text] : []);
  const kind = knownHeading(label);
  if (!kind || !(rest || beside.length)) return null;
  const cells = rest ? [withText(first, rest), ...beside] : beside;
  return { heading: { kind, text: label, from: line.from }, line: { ...line, mark: "", cells } };
}
