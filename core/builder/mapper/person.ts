import type { ContactItem } from "../../contract/builder";
import { emailIn, phoneIn } from "../../text/contact";
import { BETWEEN_CELLS, isBareLabel } from "../old-layout";
import { isTitleLike } from "./groups";

const WEB_ADDRESS = /(?:https?:\/\/|www\.|(?:linkedin|github)\.com\/)[^\s,;]+/i;
const SITES = ["LinkedIn", "GitHub", "Portfolio"];

/** What people write before a detail, by the label that it gets. */
const LABELS = {
  Location: ["location", "based in", "city", "standort", "wohnort"],
  Address: ["address", "adresse"],
  LinkedIn: ["linkedin"],
  GitHub: ["github"],
  Portfolio: ["portfolio"],
  Website: ["website"],
  Phone: ["phone", "telefon"],
  Email: ["email", "e-mail"],
};
const LABELLED = Object.entries(LABELS).map(([label, words]) => ({
  label,
  start: new RegExp(`^(?:${words.join("|")})\\s*[:–—-]`, "i"),
}));

function detailsIn(line: string): [label: string, value: string | null | undefined][] {
  const site = SITES.find((name) => line.toLowerCase().includes(name.toLowerCase()));
  const labelled = LABELLED.find(({ start }) => start.test(line));
  return [
    ["Email", emailIn(line)],
    ["Phone", phoneIn(line)],
    [site ?? "Website", WEB_ADDRESS.exec(line)?.[0]],
    [labelled?.label ?? "", labelled && line.replace(labelled.start, "")],
  ];
}

/** The contact details among some lines, and the lines that they were found in. */
export function zmBuilderContact(lines: readonly string[]): { items: ContactItem[]; used: Set<string> } {
  const items = new Map<string, ContactItem>();
  const used = new Set<string>();
  for (const sourceLine of lines) {
    for (const [label, found] of detailsIn(sourceLine)) {
      if (!found) continue;
      used.add(sourceLine);
      const value = found.trim().replace(/(?<![),.;])[),.;]+$/, "");
      if (value && !items.has(value.toLowerCase())) items.set(value.toLowerCase(), { label, value, sourceLine });
    }
  }
  return { items: [...items.values()], used };
}

/** Thai names have marks above and below their letters. */
const NAME = /^[\p{L}\p{M}'’.-]+(?:\s+[\p{L}\p{M}'’.-]+){1,3}$/u;
const PLACE = /^\p{Lu}[\p{L} .'’-]{1,35},\s*\p{Lu}[\p{L} .'’-]{1,35}$|\b\d{4,6}\b/u;
const STREET = /^\d+ \p{Lu}|\p{L}\.? \d+,?$|^ad+ress/iu;

/** Further down, what opens a row of a table is its label. */
const TOP_LINES = 3;

const cellsOf = (line: string) =>
  line
    .replace(/^name[:\s]+([^\s,]+), (.+)/i, "$2 $1")
    .replace(/^name:/i, "")
    .split(BETWEEN_CELLS)
    .map((cell) => cell.trim())
    .filter((cell) => cell && !isBareLabel(cell));

/** Name and headline among the lines above the first heading, and what is left of those. */
export function identityIn(header: readonly string[], used: ReadonlySet<string>) {
  const lines = header.filter((line) => !isBareLabel(line));
  const nameLine = lines.find((line, at) => {
    const [first = "", ...beside] = cellsOf(line);
    return NAME.test(first) && (at < TOP_LINES || !beside.length);
  });
  const [name = "", ...beside] = cellsOf(nameLine ?? "");
  const others = lines.filter((line) => !used.has(line)).flatMap((line) => (line === nameLine ? beside : line));
  const headline = others.find((line) => isTitleLike(line) && !PLACE.test(line) && !STREET.test(line)) ?? "";
  return { identity: { name, headline }, remainder: others.filter((line) => line !== headline) };
}
