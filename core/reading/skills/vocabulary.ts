import { atsTokens } from "../../ats/terms";
import { atsNorm } from "../../ats/text";
import { SKILL_TABLE, type SkillRow } from "./skill-table";

export type SkillField = keyof typeof SKILL_TABLE;

/** The English name of a skill. */
export type SkillName = (typeof SKILL_TABLE)[SkillField][number][0];

/** One skill, whatever it is called. */
export interface Skill {
  /** The English name, which is also its identity. */
  name: string;
  de: string;
  th: string;
  field: SkillField;
  /** All names and other words for it, the names first. */
  spellings: readonly string[];
}

/** These words name a skill only where they stand alone between commas: "Python, Go, SQL", but not "go to market". */
const ORDINARY_WORDS = wordSet(
  `go r rest peak outlook containers till cleaning interviews reporting grading marking induction lean proposals editing
  prototypes demos presentation presentations beratung texten empfang ablage recherche kochen backen cooking baking
  filing storage`,
);
/** These are products only with a capital letter: "in React", but not "react quickly". */
const PROPER_WORDS = wordSet(
  "react excel word swift rust spring spark node opera sage flask helm java ruby rails angular intercom looker asana",
);
const THAI = /[\u0e00-\u0e7f]/;

function wordSet(words: string): ReadonlySet<string> {
  return new Set(words.split(/\s+/));
}

interface Spelling {
  tokens: string[];
  skill: Skill;
}

export const SKILLS: readonly Skill[] = (Object.entries(SKILL_TABLE) as [SkillField, readonly SkillRow[]][]).flatMap(
  ([field, rows]) => rows.map((row) => skillIn(row, field)),
);

function skillIn(row: SkillRow, field: SkillField): Skill {
  const [name, de, th] = row;
  return { name, de: de || name, th: th || name, field, spellings: row.flatMap((spelling) => spelling || []) };
}

const bySpelling = new Map<string, Skill>();
/** Spellings of languages that part their words, by first word, longest first. */
const byFirstWord = new Map<string, Spelling[]>();
/** Thai is written without spaces, so its spellings are looked for anywhere in the text. */
const thaiSpellings: [spelling: string, skill: Skill][] = [];

for (const skill of SKILLS) for (const spelling of skill.spellings) addSpelling(atsNorm(spelling), skill);
for (const spellings of byFirstWord.values()) spellings.sort((a, b) => b.tokens.length - a.tokens.length);
thaiSpellings.sort(([a], [b]) => b.length - a.length);

function addSpelling(spelling: string, skill: Skill): void {
  if (bySpelling.has(spelling)) return;
  bySpelling.set(spelling, skill);
  if (THAI.test(spelling)) {
    thaiSpellings.push([spelling, skill]);
    return;
  }
  const tokens = atsTokens(spelling);
  const first = tokens[0] ?? "";
  byFirstWord.set(first, [...(byFirstWord.get(first) ?? []), { tokens, skill }]);
}

/** The skill that a term of a list names, in any of its spellings. */
export function skillOf(term: string): Skill | undefined {
  const wanted = atsNorm(term).replace(/[.:]$/, "");
  return bySpelling.get(wanted) ?? bySpelling.get(wanted.replace(/s$/, "")) ?? bySpelling.get(`${wanted}s`);
}

/** The skills that a text names, in the order in which they first appear. */
export function skillsNamedIn(text: string): Skill[] {
  const found = new Set<Skill>();
  for (const item of text.split(/[,;:|•·()\n]/)) {
    const alone = skillOf(item);
    for (const skill of alone ? [alone] : skillsInWords(item)) found.add(skill);
  }
  for (const skill of thaiSkillsIn(text)) found.add(skill);
  return [...found];
}

function skillsInWords(text: string): Skill[] {
  const words = atsTokens(text);
  const capitalised = new Set(text.match(/\p{Lu}[\p{L}\d]*/gu)?.map((word) => word.toLowerCase()));
  const names = ({ tokens }: Spelling, at: number) => {
    const [only] = tokens;
    if (tokens.length === 1 && only !== undefined) {
      if (ORDINARY_WORDS.has(only) || (PROPER_WORDS.has(only) && !capitalised.has(only))) return false;
    }
    return tokens.every((token, index) => {
      const word = words[at + index];
      return word === token || (index === tokens.length - 1 && singularsOf(word ?? "").includes(token));
    });
  };
  const found: Skill[] = [];
  for (let at = 0; at < words.length; at++) {
    const word = words[at] ?? "";
    const candidates = [word, ...singularsOf(word)].flatMap((form) => byFirstWord.get(form) ?? []);
    const hit = candidates.find((spelling) => names(spelling, at));
    if (!hit) continue;
    found.push(hit.skill);
    at += hit.tokens.length - 1;
  }
  return found;
}

const PLURALS = ["s", "n", "en", "e"];
const SHORTEST_WITH_PLURAL = 4;

/** The word without each English or German plural ending it may carry. */
function singularsOf(word: string): string[] {
  return PLURALS.filter((ending) => word.endsWith(ending) && word.length - ending.length >= SHORTEST_WITH_PLURAL).map(
    (ending) => word.slice(0, -ending.length),
  );
}

function thaiSkillsIn(text: string): Skill[] {
  if (!THAI.test(text)) return [];
  let rest = atsNorm(text);
  const found: Skill[] = [];
  for (const [spelling, skill] of thaiSpellings) {
    if (!rest.includes(spelling)) continue;
    found.push(skill);
    // Taken out, so that a shorter name inside a longer one does not count as well.
    rest = rest.replaceAll(spelling, " ");
  }
  return found;
}
