// The job that somebody's note belongs to: the one whose employer it names, in as few words as people use among themselves.
import { isThai } from "../text/thai";
import { anyWord, isSmallWord } from "../text/words";
import { isSameOrganisation, LEGAL_FORMS, type MarkedEntry } from "./entries";
import everyday from "./everyday-words.generated.json";

const EVERYDAY = new Set(everyday.split(" "));
export const isEveryday = (word: string): boolean => EVERYDAY.has(word);
const SHORTEST_NAME = 4;
/** "Messebau" and "Orgelwerkstatt" say what is done there, and there may be several. */
const SAYS_WHAT =
  /.{3}(?:bau|werke?|werkstatt|betriebe?|haus|heim|schule|praxis|laden|markt|handel|dienst|zentrum|büro|verein|amt|hof|ei)$/;
const isName = (word: string) => word.length >= SHORTEST_NAME && !EVERYDAY.has(word) && !isKind(word);
/** Not "Vollmerhaus": what stands before has to be a word, too. */
const isKind = (word: string) =>
  SAYS_WHAT.test(word) &&
  [...word].some(
    (_, at) => at > 2 && EVERYDAY.has(word.slice(0, at).replace(/s$/, "")) && EVERYDAY.has(word.slice(at)),
  );

const WORD = /[\p{L}\p{M}\p{N}]+(?:['’]\p{L}+)?/gu;
/** "Chayo's", "chayos" */
const bare = (word: string) => word.toLowerCase().replace(/['’]/g, "").replace(/s$/, "");
const bareWords = (text: string) => (text.match(WORD) ?? []).map(bare);

const REMARK = /\([^)]*\)?/g;
/** Shorter runs of Thai letters are everyday words. */
const SHORTEST_THAI = 8;

const wordsOfName = (organisation: string) =>
  bareWords(organisation.replace(REMARK, " ")).filter((word) => !LEGAL_FORMS.has(word) && !isSmallWord(word));

/** What of an employer's name is said in a text: its words that are no others', or two everyday ones that stand together. */
export function saidOfName(text: string, organisation: string): string[] {
  if (isThai(organisation)) return thaiPiece(text, organisation.replace(REMARK, " "));
  const known = wordsOfName(organisation);
  const said = bareWords(text);
  const pairs = known.flatMap((word, at) => {
    const next = known[at + 1];
    const isSaid = next !== undefined && said.some((one, place) => one === word && said[place + 1] === next);
    return isSaid ? [word, next] : [];
  });
  return [...new Set([...pairs, ...known.filter((word) => isName(word) && said.includes(word))])];
}

function thaiPiece(text: string, name: string): string[] {
  const letters = name.replace(/^(?:บริษัท|โรงแรม|ร้าน|โรงเรียน|โรงพยาบาล) ?/, "");
  const pieces = letters.split(/[^\p{L}\p{M}]+/u).flatMap((word) =>
    Array.from(word, (_, from) => {
      let length = 0;
      while (from + length < word.length && text.includes(word.slice(from, from + length + 1))) length++;
      return word.slice(from, from + length);
    }),
  );
  const longest = pieces.reduce((one, other) => (other.length > one.length ? other : one), "");
  return longest.length >= SHORTEST_THAI ? [longest] : [];
}

/** "Same place, when they shut it …" is said of the note before. */
export const SAME_PLACE = new RegExp(
  `^(?:${anyWord("same_(?:place|job|firm|company|shop|school) gleiche[rs]?_(?:firma|stelle|betrieb) ebenda")}|ที่เดิม|ที่เดียวกัน)[ ,.:–-]*`,
  "iu",
);

/** "Two friends from the Anchor" */
const COMES_FROM = /(?<!\p{L})(?:from|since|after|von|seit|nach|aus) (?:the |der |dem )?\S+(?: \p{Lu}\S+)?/gu;
const YEAR = /(?<!\d)(?:19|20)\d\d(?!\d)/g;

/** Undefined where a note names no employer, or several. Of several posts there, the one of its year, or else the latest. */
export function jobNoted<Job extends Pick<MarkedEntry, "title" | "organisation" | "period">>(
  note: string,
  jobs: readonly Job[],
): Job | undefined {
  const text = note.replace(COMES_FROM, "");
  const titles = jobs.map(({ title }) => title.toLowerCase()).join("\n");
  // "Pattern shop" is where every pattern maker works.
  const named = jobs.filter(({ organisation }) =>
    saidOfName(text, organisation).some((word) => !titles.includes(word)),
  );
  const [first, ...others] = named;
  if (!first || !others.every((other) => isSameOrganisation(first.organisation, other.organisation))) return undefined;
  const years = (text.match(YEAR) ?? []).map(Number);
  const isThen = ({ period }: Job) =>
    period && years.length && years.every((year) => year >= (period.start.y ?? year) && year <= (period.end.y ?? year));
  return named.find(isThen) ?? first;
}
