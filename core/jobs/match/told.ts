// What a line tells without naming it: "Checked in 90 guests a day" is check-in, "Lead a shift of 22" is leading a team.

import { guidesOthers } from "../../text/guides-others";
import { remembering } from "../../text/remembering";
import { stemsOf } from "../../text/words";
import { fold } from "../../trades/forms";
import { skillOf } from "../../trades/skills/vocabulary";
import { showsGuiding } from "./guiding";

/** What is done with a thing whenever a line speaks of it, and what "Führerschein CE" does without. */
const GENERIC = stemsOf(
  `erstellung bearbeitung durchfuhrung abwicklung erfassung handling processing klasse abgeschlossene abgeschlossenes
  completed recognised valid current วุฒิ จบ`,
);
/** "Auftragsbearbeitung" is work on orders. */
const GENERIC_ENDING = /(?<=\p{L}{4})s?(?:bearbeitung|erstellung|abwicklung|erfassung)$/u;
/** "Hydraulik" and "hydraulischen". */
const OF_A_FIELD = /(?<=\p{L}{5})(?:ik|isch(?:e[mnrs]?)?)$/u;
const MOST_LINES = 300;
const SHORTEST = 5;
/** So much of a common beginning makes one word: "Angebote" and "Angeboten". */
const SAME_SHARE = 0.75;

const wordsOf = remembering((text): readonly string[] =>
  [...stemsOf(fold(text))]
    .filter((word) => !GENERIC.has(word))
    .map((word) => word.replace(GENERIC_ENDING, "").replace(OF_A_FIELD, "")),
);

function isSameWord(one: string, other: string): boolean {
  if (one === other) return true;
  let same = 0;
  while (same < one.length && one[same] === other[same]) same++;
  return same >= SHORTEST && same >= SAME_SHARE * Math.max(one.length, other.length);
}

/** "Dokumentation in Vivendi" tells of "Pflegedokumentation". */
const isEndOf = (own: string, word: string) => own.length >= SHORTEST && word.endsWith(own);

/** "Fachkraft (Elektro)" has both halves of "Elektrofachkraft". */
const isInHalves = (own: readonly string[], word: string) =>
  own.some((end) => word.endsWith(end) && end.length >= SHORTEST && own.includes(word.slice(0, -end.length)));

/**
 * Whether the lines tell of a term. It is reason enough not to ask, and none to write the term. For a `close` one, of which
 * the résumé names a kin, all lines together will do, and the end of a compound.
 */
export function toldIn(text: string): (term: string, isClose: boolean) => boolean {
  const lines = text.split("\n").slice(0, MOST_LINES);
  const single = lines.map(wordsOf);
  const together = [single.flat()];
  // "Checked in 90 guests" and "Handled complaints" beside each other tell of guest complaints.
  const pairs = single.map((words, at) => [...words, ...(single[at + 1] ?? [])]);
  const guiding = lines.filter(guidesOthers);
  return (term, isClose) => {
    if (guidesOthers(term) && showsGuiding(term, { titles: [], lines: guiding })) return true;
    const isSame = (own: string, word: string) => isSameWord(own, word) || (isClose && isEndOf(own, word));
    // Of "loading and unloading" one is enough.
    const parts = fold(term)
      .split(/ (?:and|und|or|oder|sowie) |[,/]/)
      .map(wordsOf)
      .filter((words) => words.join("").length >= SHORTEST);
    const tells = (own: readonly string[]) =>
      parts.some((words) => words.every((word) => own.some((one) => isSame(one, word)) || isInHalves(own, word)));
    // A forklift here and a driving licence there make no forklift licence.
    const texts = skillOf(term)?.isPaper ? single : isClose ? together : pairs;
    return texts.some(tells);
  };
}
