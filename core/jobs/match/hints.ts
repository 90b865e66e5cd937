// Whether a résumé may tell of a skill that it does not name. Nobody is told that such a skill was not found.
import { ATS_GENERIC } from "../../text/terms";
import { stemsOf } from "../../text/words";
import { SKILLS, skillOf } from "../../trades/skills/vocabulary";
import { tellingWordsOf } from "./tellers";

const MOST_WORDS = 3;
/** "Maintenance" belongs to so many skills that it tells of none. */
const MOST_SKILLS = 8;

const GENERIC = stemsOf(ATS_GENERIC.join(" "));
let shared: ReadonlyMap<string, number> | undefined;

function skillsByWord(): ReadonlyMap<string, number> {
  const counts = new Map<string, number>();
  for (const { spellings } of SKILLS)
    for (const word of new Set(spellings.flatMap(tellingWordsOf))) counts.set(word, (counts.get(word) ?? 0) + 1);
  return counts;
}

/** "Solar conversions" hint at photovoltaics, for which "solar installation" is another name. */
export function hintsIn(text: string): (term: string) => boolean {
  let own: ReadonlySet<string> | undefined;
  return (term) => {
    const skill = skillOf(term);
    if (skill ? skill.isPaper || skill.isProduct : term.split(" ").length > MOST_WORDS) return false;
    shared ??= skillsByWord();
    own ??= new Set(tellingWordsOf(text));
    const words = (skill?.spellings ?? [term]).flatMap(tellingWordsOf);
    return words.some((word) => own?.has(word) && !GENERIC.has(word) && (shared?.get(word) ?? 0) <= MOST_SKILLS);
  };
}
