// Whether a résumé may tell of a skill that it does not name. Nobody is told that such a skill was not found.
import { ATS_GENERIC } from "../../text/terms";
import { stemsOf } from "../../text/words";
import { kinNamed } from "../../trades/skills/kin";
import { mentionsIn, SKILLS, type Skill, skillOf } from "../../trades/skills/vocabulary";
import { isPaper } from "./posting-asks";
import { tellingWordsOf } from "./tellers";

const MOST_WORDS = 3;
/** "Maintenance" belongs to so many skills that it tells of none. */
const MOST_SKILLS = 8;
/** Of a licence only the rarest words tell: all of them are for driving. */
const MOST_PAPERS = 4;
/** So many letters of a longer word make it another form or a part of it: "Pflanzung" and "Bepflanzung". */
const SHORTEST_PART = 6;
const SHORTEST_OF_PAPER = 3;

const GENERIC = stemsOf(ATS_GENERIC.join(" "));
let shared: ReadonlyMap<string, number> | undefined;

function skillsByWord(): ReadonlyMap<string, number> {
  const counts = new Map<string, number>();
  for (const { spellings } of SKILLS)
    for (const word of new Set(spellings.flatMap(tellingWordsOf))) counts.set(word, (counts.get(word) ?? 0) + 1);
  return counts;
}

const wordsOfSkills = new Map<Skill, readonly string[]>();

/** The words that may tell of a skill: those of its names, and of what is named as its neighbour. */
function wordsOf(skill: Skill): readonly string[] {
  const known = wordsOfSkills.get(skill);
  if (known) return known;
  shared ??= skillsByWord();
  const most = skill.isPaper ? MOST_PAPERS : MOST_SKILLS;
  const names = [...skill.spellings, ...(skill.isPaper ? [] : kinNamed(skill))].flatMap(tellingWordsOf);
  const rare = names.filter((word) => !GENERIC.has(word) && (shared?.get(word) ?? 0) <= most);
  const words = [...new Set([...rare, ...skill.toldBy.flatMap(tellingWordsOf)])];
  wordsOfSkills.set(skill, words);
  return words;
}

/** A longer one is no word, and its endings would fill the memory. */
const LONGEST_WORD = 60;

const endingsOf = (word: string) =>
  Array.from({ length: Math.max(0, word.length - SHORTEST_PART) }, (_, at) => word.slice(at + 1));

/** Also of a part of a compound, or of the same word with another ending. */
function holderOf(text: string): (word: string) => boolean {
  const own = tellingWordsOf(text).filter(({ length }) => length <= LONGEST_WORD);
  const whole = new Set(own);
  const beginnings = new Set(own.flatMap((word) => (word.length < SHORTEST_PART ? [] : word.slice(0, SHORTEST_PART))));
  const endings = new Set(own.flatMap(endingsOf));
  return (word) =>
    whole.has(word) ||
    beginnings.has(word.slice(0, SHORTEST_PART)) ||
    endings.has(word) ||
    endingsOf(word).some((end) => whole.has(end));
}

/** "Solar conversions" hint at photovoltaics, for which "solar installation" is another name. */
export function hintsIn(text: string): (term: string) => boolean {
  const known = new Map<string, boolean>();
  let holds: ReturnType<typeof holderOf> | undefined;
  let papers: ReadonlySet<string> | undefined;
  const hints = (term: string): boolean => {
    const skill = skillOf(term);
    if (skill ? skill.isProduct : term.split(" ").length > MOST_WORDS) return false;
    if (skill?.isPaper) {
      // "School bus endorsement" may be the bus licence; to have driven a bus is not.
      papers ??= new Set(text.split("\n").filter(namesPaper).flatMap(tellingWordsOf));
      return wordsOf(skill).some((word) => word.length >= SHORTEST_OF_PAPER && papers?.has(word));
    }
    holds ??= holderOf(text);
    return (skill ? wordsOf(skill) : tellingWordsOf(term).filter((word) => !GENERIC.has(word))).some(holds);
  };
  return (term) => {
    const found = known.get(term) ?? hints(term);
    known.set(term, found);
    return found;
  };
}

const namesPaper = (line: string) => isPaper(line) || mentionsIn(line).some(({ skill }) => skill.isPaper);
