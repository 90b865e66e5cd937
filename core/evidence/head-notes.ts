// What a head says besides names, place and dates: some of it is printed, the rest only set up the old page.
import { isPeriod } from "../reading/dates";
import { POINTS_LABEL } from "../reading/entries/labels";
import { listsTerms } from "../reading/entries/recurring";
import { isPlace } from "../reading/place";
import type { Entry } from "../reading/reading";
import { saysWhyItEnded, tellsPay, tellsWhyItEnded } from "../reading/words/leaving";

/** What a layout or an export put among the lines: a label for those below, a duration by itself. */
export const NO_NOTE =
  /[:?]$|^highest (?:standard|grade) passed$|^(?:(?:main|key|wichtigste) )?(?:highlights|activities|responsibilities|achievements|duties|tasks|courses|aufgaben|tätigkeiten|erfolge)(?: (?:and|und) \S+)?$|^\(?(?:\d+ (?:years?|yrs?|months?|mos?|days?|jahre?|monate?)(?:,? (?:and |und )?|\)?$))+$/i;
const DURATION = /^\(?\d+ (?:years?|yrs?|months?|mos?|days?|jahre?|monate?)\b/i;
/** What a course of study ended with, which is no place. */
const GRADE = /^\(?(?:c?gpax?|grade|note|notendurchschnitt|abschlussnote|เกรดเฉลี่ย)(?!\p{L})/iu;
const WEB_ADDRESS = /^(?:https?:\/\/|www\.)\S+$/;

/** "Part-time, remote" stands beside the place, a list of tools does not. */
const FEWEST_TERMS = 3;

const LONGEST_BESIDE = 40;
const LONGEST_IN_BRACKETS = 80;

/** "Gesellenprüfung: Note 2" */
const LABELLED = /^\p{L}[\p{L} ]+: \S/u;

/** "nr Hale" */
const NEAR_TOWN = /^\p{Ll}{1,4}\.? \p{Lu}\S+$/u;

/** "520 cows, 80 of them young", "from 2007 as deputy": beside a town it would read like a part of its name. */
function tellsMore(note: string, place: string): boolean {
  const bare = note.replace(/ \([^()]*\)$/, "");
  if (tellsWhyItEnded(note) || LABELLED.test(note)) return true;
  if (note.startsWith("(") || saysWhyItEnded(note)) return note.length > LONGEST_IN_BRACKETS;
  if (NEAR_TOWN.test(bare) || isPlace(bare)) return false;
  return (place !== "" && /, |^\p{Ll}{2}.* /u.test(bare)) || bare.length > LONGEST_BESIDE;
}

/** The notes that a document prints: `below` the head as lines of their own, the others `beside` its place. */
export function printedNotes({ organisation, place, notes }: Pick<Entry, "organisation" | "place" | "notes">) {
  // A project's address shows the person's work, an employer's or a school's does not.
  const printed = notes.filter(
    (note) =>
      !NO_NOTE.test(note) &&
      !DURATION.test(note) &&
      !POINTS_LABEL.test(note) &&
      !tellsPay(note) &&
      // How long somebody was with an employer in all, above two posts with dates of their own.
      !isPeriod(note) &&
      !(organisation && WEB_ADDRESS.test(note)),
  );
  const below = printed.filter(
    (note) => GRADE.test(note) || (!saysWhyItEnded(note) && listsTerms([note], FEWEST_TERMS)) || tellsMore(note, place),
  );
  const beside = printed.filter((note) => !below.includes(note));
  return { beside: beside.map((note) => (saysWhyItEnded(note) && !note.startsWith("(") ? `(${note})` : note)), below };
}

/** A bracket follows what it is about; "Patrick Street, Leeds" stays in its owner's order. */
export const printedPlace = (
  { place, isPlaceLast }: Pick<Entry, "place" | "isPlaceLast">,
  beside: readonly string[],
) =>
  isPlaceLast && place && beside.length
    ? [...beside, place].join(", ")
    : [place, ...beside].filter(Boolean).join(" · ").replaceAll(" · (", " (");
