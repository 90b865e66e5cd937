// What stands around somebody's name: what they call themselves, where they live, what the paper is called.

import { sharedStems, stemsOf } from "../../text/words";
import { isJobTitle } from "../../trades/titles";
import { DOCUMENT_TITLE } from "../lines/furniture";
import type { Entry, Passage, Person } from "../reading";

interface Introduced {
  person: Person;
  unplaced: Passage[];
  /** What the paper is called. */
  titles: Passage[];
}

/** Their jobs tell which line below the name is their calling, and which one their town. */
export function withCallingAndHome(person: Person, lines: readonly Passage[], roles: readonly Entry[]): Introduced {
  const isLabelled = person.details.some(
    ({ label, text }) => label && person.headline && text.startsWith(person.headline.text),
  );
  const isNoHeadline = person.headline && !isLabelled && !isCalling(person.headline, roles);
  const unplaced = isNoHeadline && person.headline ? [person.headline, ...lines] : lines;
  const headline = isNoHeadline ? null : person.headline;
  const calling = headline
    ? undefined
    : (unplaced.find((line) => namesWorkOf(line, roles) || isBelowName(line, person.name, roles)) ??
      unplaced.find((line) => areLettersOfName(line, person.name)));
  // "Feilding, Manawatū": no list has the town, and somebody has worked there.
  const home = person.place ? undefined : unplaced.find((line) => line !== calling && isTownOf(line, roles));
  const known = { ...person, headline: calling ?? headline, place: home ?? person.place };
  const others = unplaced.filter((line) => line !== calling && line !== home);
  const titles = others.filter((line) => isTitleOfPaper(line, known));
  return { person: known, unplaced: others.filter((line) => !titles.includes(line)), titles };
}

/** "Bewerbungsdossier", "ใบประวัติย่อ / RESUME": what stands above all that introduces somebody, and tells nothing of them, names the paper. */
function isTitleOfPaper({ text, from }: Passage, { name, headline, place, details }: Person): boolean {
  const told = [name, headline, place, ...details].flatMap((passage) => passage?.from ?? []);
  const isOnTop = name !== null && from.every((at) => at < Math.min(...told)) && !/\d/.test(text);
  return isOnTop || (from.some((at) => name?.from.includes(at)) && DOCUMENT_TITLE.test(text));
}

/** Under a name stand labels of a form and hobbies too; a trade that no list knows is one that the person has worked in. */
const isCalling = ({ text }: Passage, roles: readonly Entry[]) =>
  !roles.length || isJobTitle(text) || roles.some(({ title }) => sharedStems(stemsOf(text), stemsOf(title)) > 0);

/** "Board Certified Ocularist" above an ocularist's jobs is what the person is, though no list knows the trade. */
function namesWorkOf({ text }: Passage, roles: readonly Entry[]): boolean {
  // "Bricklayer EFZ" above a bricklayer's jobs
  if (text.length < 60 && roles.some(({ title }) => title.length > 3 && text.startsWith(`${title} `))) return true;
  const last = /(?<=^|\s)\p{Lu}[\p{L}\p{M}]{4,}(?=$| \([^()]+\)$)/u.exec(text)?.[0];
  // "Rettungspatrouilleur" is a "Patrouilleur".
  const isSame = (word: string) =>
    word === last || (word.length >= SAME_BEGINNING && last?.toLowerCase().endsWith(word.toLowerCase()));
  return last !== undefined && text.length < 60 && roles.some(({ title }) => title.split(/[\s,]+/).some(isSame));
}

/** "Vergolderin-Einrahmerin EFZ" right below the name of somebody whose jobs were all about gilding. */
function isBelowName({ text, from }: Passage, name: Passage | null, roles: readonly Entry[]): boolean {
  // Beside a column of contact details both may stand in one line.
  const [line = -1, last] = [from[0], Math.max(...(name?.from ?? []))];
  if (line < last || line > last + 1) return false;
  const told = roles.flatMap(({ title, organisation, lines }) => [
    title,
    organisation,
    ...lines.map((line) => line.text),
  ]);
  if (isTownOf({ text, from }, roles)) return false;
  const trades = text.match(/\p{L}{7,}/gu) ?? [];
  const isOfWork = (word: string) =>
    told.join("\n").toLowerCase().includes(word.slice(0, SAME_BEGINNING).toLowerCase());
  return /^\p{Lu}[^\d.:!?]{3,50}$/u.test(text) && trades.some(isOfWork);
}

/** "BSc" and "MPharm, MPSI" behind a name, or right below it: such a word has more than one capital. */
const areLettersOfName = ({ text, from: [line = -1] }: Passage, name: Passage | null) =>
  name !== null &&
  [0, 1].includes(line - Math.max(...name.from)) &&
  text.split(", ").every((word) => /^(?:\p{Ll}*\p{Lu}){2}\p{L}{0,6}$/u.test(word));

const isTownOf = ({ text }: Passage, roles: readonly Entry[]) =>
  roles.some(({ place }) => place !== "" && (text === place || text.startsWith(`${place}, `)));

/** "Vergolderin" and "Vergoldung" */
const SAME_BEGINNING = 7;
