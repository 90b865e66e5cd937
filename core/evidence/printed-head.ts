// The head of a job or a course of study as documents print it, and what its owner's form begins with.
import type { CareerForm } from "../contract/career";
import { isPeriod } from "../reading/dates";
import type { Entry, WrittenHead } from "../reading/reading";
import { isEmployer } from "../reading/words/organisations";
import type { LanguageCode } from "../text/language";
import { isThai } from "../text/thai";
import { lettersOf, wordsIn } from "../text/words";
import { isJobTitle } from "../trades/titles";
import { capitalised } from "../wording/rule";
import { isClaim } from "./entries";
import { printedNotes, printedPlace } from "./head-notes";
import { printedDates } from "./printed-dates";

/** The language of the résumé itself: a document in another one has words of its own. */
interface Print {
  own: LanguageCode;
  today: Date;
}

const datesIn = ({ period }: Entry, { own, today }: Print) => printedDates(period, { own, language: own, today });

export function printedHead(entry: Entry, print: Print): WrittenHead {
  const { title, organisation, place, notes, asSet, written } = entry;
  const dates = datesIn(entry, print);
  if (asSet) {
    const [first = "", ...others] = asSet.parts.map(({ text }) => text);
    return { title: first, below: others.join(" · "), dates: asSet.isDatedApart ? dates : "" };
  }
  const { beside, below } = printedNotes(entry);
  const isShown = beside.length + below.length === notes.filter((note) => !isPeriod(note)).length;
  if (written && isShown) return written;
  const whereabouts = [organisation, printedPlace(entry, beside)].filter(Boolean);
  return {
    title: capitalised(title),
    below: whereabouts.join(isThai(place) ? " " : ", ").replace(", (", " ("),
    dates,
  };
}

/** A shorter note beside a town is a department, a street, a share of the week. */
const LONGEST_BESIDE = 40;

/** "Ran the servers and the network of 450 desks" beside a town is something that was done there. */
const tellsDeed = (note: string) => note.length > LONGEST_BESIDE && !note.startsWith("(") && !isJobTitle(note);

/** "Supporter, Okapi School" above what was done there, which was taken for the title. */
function partedAnew({ title, organisation, written }: Entry): Pick<Entry, "title" | "organisation"> | undefined {
  const [first = "", ...others] = organisation.split(", ");
  const employer = others.join(", ");
  const isBelow = written?.below === title && isClaim(title) && !isJobTitle(title.split(" ")[0] ?? "");
  return isBelow && isEmployer(employer) && !isEmployer(first) ? { title: first, organisation: employer } : undefined;
}

/** Its fields together say all that is printed. What was done begins among the points, wherever it was read. */
export function formOf(entry: Entry, print: Print): CareerForm {
  const { beside, below } = printedNotes(entry);
  const anew = partedAnew(entry);
  const deeds = [...(anew ? [entry.title] : []), ...(entry.written ? beside.filter(tellsDeed) : [])];
  const place = printedPlace(
    entry,
    beside.filter((note) => !deeds.includes(note)),
  );
  const { title, organisation } = anew ?? entry;
  const dates = datesIn(entry, print);
  const lines = entry.lines.map(({ text }) => text);
  const form = { title, organisation, place, dates, lines: [...deeds, ...below, ...lines] };

  const printed = printedHead(entry, print);
  const isIn = (text: string, part: string) => lettersOf(text).includes(lettersOf(part));
  const said = Object.values(form).flat().join(" ");
  if (wordsIn(`${printed.title} ${printed.below}`).every((word) => isIn(said, word))) return form;
  // A head that says more than its parts is better whole. Many name the employer first.
  const isTurned = organisation !== "" && isIn(printed.title, organisation) && !isIn(printed.title, title);
  const [first, second] = isTurned ? [printed.below, printed.title] : [printed.title, printed.below];
  const others = below.filter((note) => !isIn(`${first} ${second}`, note));
  return { title: first, organisation: second, place: "", dates, lines: [...others, ...lines] };
}
