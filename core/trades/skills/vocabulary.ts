import type { LanguageCode } from "../../text/language";
import { atsNorm, composed } from "../../text/plain";
import { remembering } from "../../text/remembering";
import { isThai } from "../../text/thai";
import { withoutDenied } from "./denied";
import { NO_PROGRAMS, ONLY_ABBREVIATIONS, ORDINARY_WORDS, PROPER_WORDS, SHARED_NAMES } from "./everyday-words";
import { isOfThoseServed } from "./served";
import type { SkillRow } from "./skill-row";
import { SKILL_TABLE, type SkillField, type SkillName } from "./skill-table";

/** One skill, whatever it is called. */
export interface Skill {
  /** The English name, which is also its identity. */
  name: SkillName;
  field: SkillField;
  /** In each language its name and the other words for it. */
  names: Readonly<Record<LanguageCode, readonly string[]>>;
  spellings: readonly string[];
  /** As in its row. */
  toldBy: readonly string[];
  /** It has one name everywhere: one works *with* SAP, and *in* bookkeeping. */
  isProduct: boolean;
  /** A licence or certificate: nobody works with or in it. */
  isPaper: boolean;
  /** As in its row. */
  ofCraft: SkillRow["ofCraft"];
}

/** The dot of ".NET" is part of its name. */
const TOKEN = /(?:(?<![\p{L}\p{N}])\.(?=net\b))?[\p{L}\p{N}+#]+/giu;
const ADDRESS =
  /(?<![\w.+-])(?:[\w.+-]+@\S+|https?:\/\/\S+|www\.\S+|(?!asp\.net)[\w.-]+\.(?:com|org|net|io|de|dev)\b\S*)/gi;
/** "ALS" and "SAFe" are skills; "als" and "safe" are words. */
const ABBREVIATION = /^\p{Lu}{2,4}e?$/u;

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
  const isPaper = row.isPaper === true;
  const isProduct = "all" in row && !isPaper;
  const names = "all" in row ? { en: row.all, de: row.all, th: row.all } : { en: row.en, de: row.de, th: row.th };
  const spellings = [...new Set(Object.values(names).flat())];
  return {
    name: names.en[0] as SkillName,
    field,
    names,
    spellings,
    toldBy: row.toldBy ?? [],
    isProduct,
    isPaper,
    ofCraft: row.ofCraft,
  };
}

const SHORTEST_OF_SEVERAL = 3;

const keyOf = (term: string) => atsNorm(term).replace(/[.:]$/, "");

const bySpelling = new Map<string, Skill>();
/** Spellings of languages that part their words, by first word, longest first. */
const byFirstWord = new Map<string, Spelling[]>();
/** Thai is written without spaces: its names are looked for at every letter, by their first ones, longest first. */
const byFirstThaiLetters = new Map<string, [name: string, skill: Skill][]>();
const FIRST_THAI_LETTERS = 3;
/** A shorter verb stands inside other words: "ขาย". */
const SHORTEST_THAI_VERB = 7;

for (const skill of SKILLS) for (const spelling of skill.spellings) addSpelling(spelling, skill);
for (const spellings of byFirstWord.values()) spellings.sort((a, b) => b.tokens.length - a.tokens.length);
for (const names of byFirstThaiLetters.values()) names.sort(([a], [b]) => b.length - a.length);

function listUnder<Item>(lists: Map<string, Item[]>, key: string, item: Item): void {
  const list = lists.get(key);
  if (list) list.push(item);
  else lists.set(key, [item]);
}

function addSpelling(written: string, skill: Skill): void {
  if (isThai(written)) {
    for (const name of thaiFormsOf(keyOf(written))) {
      if (bySpelling.has(name)) continue;
      bySpelling.set(name, skill);
      listUnder(byFirstThaiLetters, name.slice(0, FIRST_THAI_LETTERS), [name, skill]);
    }
    return;
  }
  bySpelling.set(keyOf(written), skill);
  const tokens = tokensOf(written);
  listUnder(byFirstWord, tokens[0]?.toLowerCase() ?? "", { tokens, skill });
}

/** "การดูแลแผล" is the caring for wounds, and "ดูแลแผล" is to care for them. */
function thaiFormsOf(name: string): string[] {
  const verb = name.replace(/^การ/, "");
  return verb !== name && verb.length >= SHORTEST_THAI_VERB ? [name, verb] : [name];
}

/** The skill that a term of a list names, in any of its spellings. */
export function skillOf(term: string): Skill | undefined {
  const wanted = keyOf(term);
  const one = bySpelling.get(wanted) ?? bySpelling.get(wanted.replace(/s$/, ""));
  // A driving licence of class T is no TS.
  return one ?? (wanted.length < SHORTEST_OF_SEVERAL ? undefined : bySpelling.get(`${wanted}s`));
}

/** How a language writes a skill. */
export const skillName = (skill: Skill, language: LanguageCode): string => skill.names[language][0] ?? skill.name;

/** A skill in the words that a text has for it. */
export interface Mention {
  written: string;
  skill: Skill;
  /** The word means other things too, and nothing beside it speaks for the skill. */
  isDoubtful?: boolean;
}

/** A program whose name alone does not show that it is meant. */
export const hasSharedName = (term: string): boolean => SHARED_NAMES.has(keyOf(term));

/** A program or a licence, written as a name is: "Python" is one, and "pythons" are snakes. */
export function isByName({ written, skill }: Mention): boolean {
  const isSpelled = skill.spellings.some((name) => keyOf(name) === keyOf(written));
  return (
    skill.isPaper || (skill.isProduct && isSpelled && (/\p{Lu}/u.test(written) || skill.spellings.includes(written)))
  );
}

/** The skills that a text names, in the order in which they first appear. */
export function skillsNamedIn(text: string): Skill[] {
  return [...new Set(mentionsIn(text).map(({ skill }) => skill))];
}

export function mentionsIn(text: string): Mention[] {
  const own = withoutDenied(text);
  const lines = own.replace(ADDRESS, ",").split("\n");
  return [...lines.flatMap(mentionsInLine), ...thaiMentionsIn(own)];
}

const mentionsInLine = remembering((line): readonly Mention[] => {
  const mentions = line.split(/[,;:|•·()]/).flatMap((item) => {
    const skill = skillOf(item);
    return skill ? { written: item.trim().replace(/\.$/, ""), skill } : mentionsInWords(composed(item));
  });
  const isBesideItsField = ({ skill }: Mention) =>
    mentions.some((other) => other.skill !== skill && other.skill.field === skill.field);
  return mentions
    .filter(({ written }) => !isOfThoseServed(written, line))
    .map((mention) =>
      isShared(mention) && !isBesideItsField(mention) && !isAlone(mention, line)
        ? { ...mention, isDoubtful: true }
        : mention,
    );
});

/** "Pythons" and "swifts" are animals, whatever the list of spellings makes of their ends. */
const isShared = ({ written, skill }: Mention) =>
  skill.isProduct && (hasSharedName(written) || hasSharedName(written.replace(/s$/i, "")));

/** A list may have a line for each of its items. */
const isAlone = ({ written }: Mention, line: string) => keyOf(line.replace(/^[^\p{L}]+/u, "")) === keyOf(written);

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
    const apart = hit ? undefined : skillWrittenApart(words, at);
    const skill = hit?.skill ?? apart;
    const length = hit?.tokens.length ?? 2;
    const [first, last] = [found[at], found[at + length - 1]];
    if (!skill || !first || !last) continue;
    if (length === 1 && NO_PROGRAMS.test(text.slice(first.index))) continue;
    mentions.push({ written: text.slice(first.index, last.index + last[0].length), skill });
    at += length - 1;
  }
  return mentions;
}

const SHORTEST_WRITTEN_APART = 8;

/** "Fork lift", "book keeping". */
function skillWrittenApart(words: readonly string[], at: number): Skill | undefined {
  const [first = "", second = ""] = words.slice(at, at + 2);
  const word = first + second;
  if (word.length < SHORTEST_WRITTEN_APART || ORDINARY_WORDS.has(word) || PROPER_WORDS.has(word)) return undefined;
  return byFirstWord.get(word)?.find(({ tokens }) => tokens.length === 1)?.skill;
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
  if (!isThai(text)) return [];
  const letters = atsNorm(text);
  const found: Mention[] = [];
  for (let at = 0; at < letters.length; at++) {
    const candidates = byFirstThaiLetters.get(letters.slice(at, at + FIRST_THAI_LETTERS));
    const [name, skill] = candidates?.find(([one]) => letters.startsWith(one, at)) ?? [];
    if (!name || !skill) continue;
    found.push({ written: name.replaceAll("\u0e4d\u0e32", "\u0e33"), skill });
    at += name.length - 1;
  }
  return found;
}
