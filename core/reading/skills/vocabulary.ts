import { atsNorm, composed } from "../../text/plain";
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
  filing storage architecture valuation networking inbound sourcing picking wiring planting differentiation
  facilitation regression bookings renewals newsletter`,
);
/** These are products only with a capital letter: "in React", but not "react quickly". */
const PROPER_WORDS = wordSet(
  "react excel word swift rust spring spark node opera sage flask helm java ruby rails angular intercom looker asana jest snowflake workday playwright cypress airflow selenium",
);
const THAI = /[\u0e00-\u0e7f]/;

function wordSet(words: string): ReadonlySet<string> {
  return new Set(words.split(/\s+/));
}

/** The dot of ".NET" is part of its name. */
const TOKEN = /(?:(?<![\p{L}\p{N}])\.(?=net\b))?[\p{L}\p{N}+#]+/giu;
const ADDRESS =
  /(?<![\w.+-])(?:[\w.+-]+@\S+|https?:\/\/\S+|www\.\S+|(?!asp\.net)[\w.-]+\.(?:com|org|net|io|de|dev)\b\S*)/gi;
/** "ALS" and "SAFe" are skills; "als" and "safe" are words. */
const ABBREVIATION = /^\p{Lu}{2,4}e?$/u;
/** These abbreviations are no word of any language, however they are written. */
const ONLY_ABBREVIATIONS = wordSet("sql aws abap css html php seo crm sap etl gdpr ifrs hvac itil cnc plc");

function tokensOf(text: string): string[] {
  return composed(text).match(TOKEN) ?? [];
}

interface Spelling {
  /** As the table writes them. */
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

for (const skill of SKILLS) for (const spelling of skill.spellings) addSpelling(spelling, skill);
for (const spellings of byFirstWord.values()) spellings.sort((a, b) => b.tokens.length - a.tokens.length);
thaiSpellings.sort(([a], [b]) => b.length - a.length);

function addSpelling(written: string, skill: Skill): void {
  const spelling = atsNorm(written);
  if (bySpelling.has(spelling)) return;
  bySpelling.set(spelling, skill);
  if (THAI.test(spelling)) {
    thaiSpellings.push([spelling, skill]);
    return;
  }
  const tokens = tokensOf(written);
  const first = tokens[0]?.toLowerCase() ?? "";
  byFirstWord.set(first, [...(byFirstWord.get(first) ?? []), { tokens, skill }]);
}

/** The skill that a term of a list names, in any of its spellings. */
export function skillOf(term: string): Skill | undefined {
  const wanted = atsNorm(term).replace(/[.:]$/, "");
  return bySpelling.get(wanted) ?? bySpelling.get(wanted.replace(/s$/, "")) ?? bySpelling.get(`${wanted}s`);
}

/** A skill in the words that a text has for it. */
export interface Mention {
  written: string;
  skill: Skill;
}

/** The skills that a text names, in the order in which they first appear. */
export function skillsNamedIn(text: string): Skill[] {
  return [...new Set(mentionsIn(text).map(({ skill }) => skill))];
}

export function mentionsIn(text: string): Mention[] {
  const items = text.replace(ADDRESS, ",").split(/[,;:|•·()\n]/);
  const mentions = items.flatMap((item) => {
    const skill = skillOf(item);
    return skill ? { written: item.trim().replace(/\.$/, ""), skill } : mentionsInWords(composed(item));
  });
  return [...mentions, ...thaiMentionsIn(text)];
}

function mentionsInWords(text: string): Mention[] {
  const found = [...text.matchAll(TOKEN)];
  const words = found.map(([word]) => word.toLowerCase());
  // In a line of capitals every word looks like an abbreviation.
  const hasSmallLetters = /\p{Ll}/u.test(text);
  const isMeant = (token: string, written: string) => {
    const word = token.toLowerCase();
    if (ABBREVIATION.test(token)) return ONLY_ABBREVIATIONS.has(word) || (hasSmallLetters && written.startsWith(token));
    return !ORDINARY_WORDS.has(word) && (!PROPER_WORDS.has(word) || /^\p{Lu}/u.test(written));
  };
  const names = ({ tokens }: Spelling, at: number) =>
    tokens.every((token, index) => {
      const word = words[at + index] ?? "";
      const forms = index === tokens.length - 1 ? [word, ...singularsOf(word)] : [word];
      return forms.includes(token.toLowerCase()) && (tokens.length > 1 || isMeant(token, found[at]?.[0] ?? ""));
    });
  const mentions: Mention[] = [];
  for (let at = 0; at < words.length; at++) {
    const word = words[at] ?? "";
    const candidates = [word, ...singularsOf(word)].flatMap((form) => byFirstWord.get(form) ?? []);
    const hit = candidates.find((spelling) => names(spelling, at));
    const [first, last] = [found[at], found[at + (hit?.tokens.length ?? 0) - 1]];
    if (!hit || !first || !last) continue;
    mentions.push({ written: text.slice(first.index, last.index + last[0].length), skill: hit.skill });
    at += hit.tokens.length - 1;
  }
  return mentions;
}

const PLURALS = ["s", "n", "en", "e"];
const SHORTEST_WITH_PLURAL = 4;

/** The word without each English or German plural ending it may carry. */
function singularsOf(word: string): string[] {
  return PLURALS.filter((ending) => word.endsWith(ending) && word.length - ending.length >= SHORTEST_WITH_PLURAL).map(
    (ending) => word.slice(0, -ending.length),
  );
}

function thaiMentionsIn(text: string): Mention[] {
  if (!THAI.test(text)) return [];
  let rest = atsNorm(text);
  const found: Mention[] = [];
  for (const [spelling, skill] of thaiSpellings) {
    if (!rest.includes(spelling)) continue;
    found.push({ written: spelling.replaceAll("\u0e4d\u0e32", "\u0e33"), skill });
    // Taken out, so that a shorter name inside a longer one does not count as well.
    rest = rest.replaceAll(spelling, " ");
  }
  return found;
}
