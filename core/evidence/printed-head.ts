// The head of a job or a course of study as documents print it, and what its owner's form begins with.
import type { CareerForm } from "../contract/career";
import { isPeriod } from "../reading/dates";
import type { Entry, WrittenHead } from "../reading/reading";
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

/** "Ran the servers of 450 desks" beside a town is something that was done there, and begins among the points. */
export function formOf(entry: Entry, print: Print): CareerForm {
  const { title, organisation } = entry;
  const { beside, below } = printedNotes(entry);
  const told = beside.filter(isClaim);
  const place = printedPlace(
    entry,
    beside.filter((note) => !told.includes(note)),
  );
  const lines = entry.lines.map(({ text }) => text);
  const dates = datesIn(entry, print);
  const form = { title, organisation, place, dates, lines: [...told, ...below, ...lines] };

  const printed = printedHead(entry, print);
  const said = lettersOf(Object.values(form).flat().join(" "));
  const isWhole = wordsIn(`${printed.title} ${printed.below}`).every((word) => said.includes(lettersOf(word)));
  const isInOrder =
    !entry.written || lettersOf(printed.title).includes(lettersOf(title)) || (isJobTitle(title) && !isClaim(title));
  if (isWhole && isInOrder) return form;
  // What was parted wrongly is better whole.
  const isDone = isClaim(printed.below);
  return {
    title: printed.title,
    organisation: isDone ? "" : printed.below,
    place: "",
    dates,
    lines: isDone ? [printed.below, ...lines] : lines,
  };
}
