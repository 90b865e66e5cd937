// German makes new words all the time: what is made of known parts is right, though no list has it. A slip is mended
// into the word that people write by far the most often among those that it can be, and the more the typed word looks
// like one of its own, the more common that has to be.
import { byUse, type Candidates, likeliest, meantBy, type Reach } from "../likeliest";
import { capitalised, isCapitalised, uncapitalised, wordsOf } from "../rule";
import { doubledAnew, doublings, edited, mistyped, slipsOf, soundingLike } from "../slips";
import type { Dictionary, KnownWords } from "../word-list";

const SAID_ALIKE =
  "d,t d,dt b,p g,k c,k v,f ie,i ä,e äu,eu tz,z zi,ti ck,k dt,t ss,ß s,ß ah,a eh,e oh,o uh,u äh,ä öh,ö üh,ü hl,ll v,w lig,lich";
const LETTERS = [..."abcdefghijklmnopqrstuvwxyzäöüß"];
const VOWELS = [..."aeiouäöü"];

const PREFIXES = wordsOf(`be ver er ent zer ge ab an auf aus bei ein mit nach vor zu um über unter hinter wider wieder
  durch her hin los weg fort zusammen miss un re de inter vorzu auszu abzu anzu aufzu einzu`);
const NOUN_ENDINGS = /(?<=.{4})(?:ung(?:en|s)?|[hk]eit(?:en)?|er(?:s|n|in)?|chen|ens?|es)$/;
const OTHER_ENDINGS = /(?<=.{4})(?:e[nrsm]?|s?t|te[nrst]?|tet|ende?[nrsm]?|end|bare?[nrs]?|lich)$/;
/** So a first word ends that is no noun: "Stationsärztliche Betreuung". */
const DESCRIBING = /(?:lich|isch|ig|bar|sam)e[nrsm]?$/;
const INFINITIVES = ["en", "eln", "ern", "n"];
/** Behind these a compound always has an "s". */
const WITH_S = /^(.{2,}(?:ung|heit|keit|schaft|tät))(?!en|er)(.{4,})$/;
/** So people call themselves in Austria and Switzerland. */
const SCHOLAR = /schafter(?:in|innen|n|s)?$/;

const NEW_WORD: Reach = { slip: Number.POSITIVE_INFINITY, guess: 30_000 };
const SHORT_WORD: Reach = { slip: 65_000, guess: 30_000 };
const MADE_WORD: Reach = { slip: 30_000, guess: 1_500 };
const LONG_MADE_WORD: Reach = { slip: 60_000, guess: 30_000 };
const JOINED_WORD: Reach = { slip: 60_000, guess: 40_000 };
const PART: Reach = { slip: Number.POSITIVE_INFINITY, guess: 20_000 };
const SHORT_MADE_WORD: Reach = { slip: 3_000, guess: 0 };
const LIKE_A_NAME: Reach = { slip: 40_000, guess: 5_000 };
const POSSIBLE_NAME: Reach = { slip: 30_000, guess: 0 };

/** So no name ends: what was meant to be such a word may have a capital anywhere. */
const NO_NAME = /(?:ung|[hk]eit|schaft|tät|ion|kunft|ment|nis|kauf|geld|ial|arbeit|dienst|betrieb)(?:en|se|s|e)?$/;
/** A word that nobody counted is meant only if nothing else can be. */
const SHORTEST_UNCOUNTED = 11;

const ENDS_ALIKE = 3;
const SHORTEST_SLIP = 5;
const SHORTEST_NAMELIKE = 6;
const SHORTEST_PART = 4;
const SHORTEST_HEAD = 6;
const SHORTEST_JOINED = 10;
/** Shorter ones with a capital may be names. */
const SHORTEST_NOUN = 8;
const SHORTEST_WITH_WRONG_VOWEL = 9;
/** So long a word is seldom another one by chance. */
const LONG = 13;

const ENDING = /^(?:e[nrsm]?|[ns]|in(?:nen)?)?$/;
/** "Bürgermeisters" and "Bürgermeister" differ by their grammar alone. */
function isSameWord(one: string, other: string): boolean {
  const at = [...one].findIndex((letter, index) => letter !== other.charAt(index));
  const end = at < 0 ? one.length : at;
  // The last letters that both have may belong to the ending: "-en" and "-er".
  return [end, end - 1].some((from) => ENDING.test(one.slice(from)) && ENDING.test(other.slice(from)));
}
const withoutUmlauts = (word: string) => word.normalize("NFD").replaceAll("\u0308", "");

function candidatesFor(word: string, { isPart = false, mayBeName = false } = {}): Candidates {
  const small = uncapitalised(word);
  const asTyped = isCapitalised(word) ? capitalised : (one: string) => one;
  const isLong = small.length >= SHORTEST_WITH_WRONG_VOWEL;
  const meant = (words: string[]) =>
    [...new Set(words)]
      .filter((one) => !isSameWord(one, small) || (!isPart && !isCapitalised(word) && one === `${small}n`))
      .map(asTyped);
  const slips = mayBeName
    ? [...doublings(small), small.replace("ß", "ss"), small.replace("ß", "s")]
    : [...slipsOf(small), ...soundingLike(small, isLong ? `${SAID_ALIKE} a,e` : SAID_ALIKE)];
  const leftOut = edited(small, (rest) => LETTERS.map((letter) => letter + rest));
  const others = edited(small, (rest) =>
    rest
      ? [rest.slice(1), ...(isLong && VOWELS.includes(rest.charAt(0)) ? VOWELS.map((one) => one + rest.slice(1)) : [])]
      : [],
  );
  return { slips: meant(slips), guesses: meant(isPart ? leftOut : [...leftOut, ...others, ...mistyped(small)]) };
}

/** Other endings as short stand behind anything by chance. */
const SHORT_TAILS = new Set(wordsOf("amt art bad bau hof ort rat tag tal typ uhr weg"));

const cutsOf = (word: string, shortest: number) =>
  [...word].flatMap((_, at) => {
    const tail = word.slice(at);
    return at >= shortest && (tail.length >= SHORTEST_PART || SHORT_TAILS.has(tail))
      ? [[word.slice(0, at), tail] as const]
      : [];
  });

/** What may stand first in a compound: "Schul", "Mess", "Arbeits", as the words that it comes from. */
const headsOf = (head: string) =>
  [head, `${head}en`, `${head}e`, ...(head.length > SHORTEST_PART ? [head.replace(/s$/, "")] : [])].flatMap((one) => [
    capitalised(one),
    one,
  ]);

/** The ways in which a word may be made of known ones: "Dossierführung", "beeidigt" like "vereidigt", "Befundung". */
function makingsOf(word: string): string[][] {
  const small = uncapitalised(word);
  const asTyped = isCapitalised(word) ? capitalised : (one: string) => one;
  const stem = small.replace(isCapitalised(word) ? NOUN_ENDINGS : OTHER_ENDINGS, "");
  return [
    ...cutsOf(small, 3).flatMap(([head, tail]) => headsOf(head).flatMap((one) => [[asTyped(tail), one]])),
    ...(stem === small
      ? []
      : [
          ...(/[hk]eit/.test(small.slice(stem.length)) ? [] : [capitalised(stem)]),
          stem,
          ...INFINITIVES.map((ending) => stem + ending),
        ].map((one) => [one])),
    ...PREFIXES.filter((prefix) => small.startsWith(prefix) && small.length - prefix.length >= SHORTEST_PART).flatMap(
      (prefix) => ["", ...PREFIXES].map((other) => [asTyped(other + small.slice(prefix.length))]),
    ),
    [asTyped(small.replace(/([aou])e/g, "$1\u0308").normalize())],
  ];
}

const isMade = (makings: string[][], known: KnownWords) =>
  makings.some(([last = "", head]) => {
    if (known.get(last)?.kind !== "listed") return false;
    const kind = head === undefined ? "listed" : known.get(head)?.kind;
    return kind === "listed" || (kind === "joined" && (head ?? "").length > SHORTEST_SLIP);
  });

/** "Kundenwunch": one part is known, and the other has the slip. */
async function joinedAnew(word: string, known: KnownWords, lookUp: (words: string[]) => Promise<KnownWords>) {
  const isWord = (one: string) => (known.get(one)?.kind ?? "seen") !== "seen";
  const cuts = cutsOf(uncapitalised(word), SHORTEST_PART).flatMap(([head, tail]) => {
    const isHead =
      [head, head.replace(/s$/, "")].some((one) => isWord(one) || isWord(capitalised(one))) ||
      headsOf(head).some((one) => known.get(one)?.kind === "listed");
    const isTail = known.get(capitalised(tail))?.kind === "listed";
    if (isHead === isTail) return [];
    const part = capitalised(isHead ? tail : head);
    if (known.has(part) || part.length < (isHead ? SHORTEST_SLIP : SHORTEST_HEAD)) return [];
    const candidates = candidatesFor(part, { isPart: true });
    return {
      // What stands first may be a name or another trade's word: "Schankanlage" has nothing of a "Schrank".
      candidates: isHead ? candidates : { ...candidates, guesses: [] },
      join: (one: string) => (isHead ? capitalised(head) + uncapitalised(one) : one + tail),
    };
  });
  const all = await lookUp(cuts.flatMap(({ candidates }) => [...candidates.slips, ...candidates.guesses]));
  const found = new Map(
    cuts.flatMap(({ candidates, join }) => {
      const meant = meantBy(candidates, all, PART);
      return meant ? [[join(meant.word), { kind: "listed", rank: meant.rank }] as const] : [];
    }),
  );
  return likeliest([...found.keys()], found, PART.slip)?.word ?? null;
}

interface Circumstances {
  /** It stands where no name can. */
  isSurelyNoun: boolean;
  isSwiss: boolean;
}

interface Meaning {
  /** What the word was surely meant to be, or itself; null if nobody can tell. */
  correction: string | null;
  /** What else it may have been meant to be. */
  perhaps: string[];
}

/** Those that are made of others themselves, as "Naturstein" is for "Natursein". */
function amongJoined(word: string, { slips, guesses }: Candidates, known: KnownWords): Candidates {
  const isWritten = Number.isFinite(known.get(word)?.rank ?? Number.POSITIVE_INFINITY);
  const isJoined = (one: string) =>
    !isWritten && known.get(one)?.kind === "joined" && one.length > word.length && !isSameWord(one, word);
  return { slips: slips.filter(isJoined), guesses: guesses.filter(isJoined) };
}

const withoutDoubles = (word: string) => word.toLowerCase().replace(/(.)\1+/g, "$1");
const isSameButDoubles = (one: string, other: string) => withoutDoubles(one) === withoutDoubles(other);

/** "Beschneiung" is made on ski slopes: whoever typed a word that no list has seldom meant a rare one. */
const RAREST_NOUN = 20_000;

/** For a word that is not in the list. */
export async function germanCorrection(word: string, dictionary: Dictionary, about: Circumstances): Promise<Meaning> {
  const meaning = await meaningOf(word, dictionary, about);
  const { correction } = meaning;
  if (!correction || correction === word || !isCapitalised(word)) return meaning;
  const { kind, rank = 0 } = (await dictionary([correction], "de")).get(correction) ?? {};
  const isSure = kind === "joined" || (kind === "listed" && rank <= RAREST_NOUN) || isSameButDoubles(word, correction);
  return isSure ? meaning : { correction: null, perhaps: [correction, ...meaning.perhaps] };
}

async function meaningOf(
  word: string,
  dictionary: Dictionary,
  { isSurelyNoun, isSwiss }: Circumstances,
): Promise<Meaning> {
  const lookUp = (words: string[]) => dictionary([...new Set(words)], "de");
  const small = uncapitalised(word);
  const makings = makingsOf(word);
  const mayBeName = isCapitalised(word) && word.length < SHORTEST_NOUN && !isSurelyNoun;
  const anew = mayBeName
    ? []
    : doubledAnew(small)
        .filter((one) => !isSameWord(one, small))
        .map(isCapitalised(word) ? capitalised : (one) => one);
  const candidates = candidatesFor(word, { mayBeName });
  const [, linked = "", tail = ""] = (isCapitalised(word) && WITH_S.exec(word)) || [];
  const toLink = [linked, `${linked}en`, capitalised(tail)];
  const known = await lookUp([
    word,
    small,
    ...makings.flat(),
    ...toLink,
    capitalised(tail.slice(1)),
    ...anew,
    ...candidates.slips,
    ...candidates.guesses,
  ]);

  const surely = (correction: string): Meaning => ({ correction, perhaps: [] });
  // "Bildungspaten" has nothing to do with a "Spaten".
  const isLinked = tail.startsWith("s") && known.has(capitalised(tail.slice(1)));
  if (linked && !isLinked && toLink.every((one) => known.has(one))) return surely(`${linked}s${tail}`);
  // "teilweisse" is no "teilweiße".
  const isRightInSwitzerland = (meant: string) =>
    meant.replaceAll("ß", "ss") === word && known.has(meant) && known.get(word.replace("ss", "s"))?.kind !== "listed";
  const kind = known.get(word)?.kind ?? known.get(small)?.kind;
  // "nach Mass", where it is no Swiss who writes; "Weiss" may be a name.
  const sharp = word.replace("ss", "ß");
  if (!isSwiss && kind !== "listed" && sharp !== word && (isSurelyNoun || !mayBeName)) {
    const { kind: sharpKind } = (await lookUp([sharp])).get(sharp) ?? {};
    if (sharpKind === "listed" || (sharpKind === "joined" && kind !== "joined")) return surely(sharp);
  }
  if (
    kind === "listed" ||
    kind === "seen" ||
    SCHOLAR.test(word) ||
    (isSwiss && candidates.slips.some(isRightInSwitzerland))
  )
    return surely(word);
  // "Kontrolgänge"; but "Himmelblasses" has nothing of "Himmelblasess".
  const isCompound = (one: string) =>
    isCapitalised(word) && candidates.slips.includes(one) && one.slice(-ENDS_ALIKE) === word.slice(-ENDS_ALIKE);
  const [same, another] = anew.filter((one) => {
    const found = known.get(one)?.kind;
    return found === "listed" || (found === "joined" && isCompound(one));
  });
  const hasRival = byUse([...candidates.slips, ...candidates.guesses], known).some(
    (one) => one.word !== same && Number.isFinite(one.rank),
  );
  if (same && !another && !hasRival && !kind && !isMade(makings, known)) return surely(same);
  if (kind || isMade(makings, known)) {
    const reachOfLong = !kind && word.length >= LONG ? LONG_MADE_WORD : MADE_WORD;
    const reach = word.length < SHORTEST_WITH_WRONG_VOWEL ? SHORT_MADE_WORD : reachOfLong;
    // "Flughäfen" is the plural of "Flughafen".
    // and "Mitgliedsstaaten" that of "Mitgliedsstaat", which some write with one "s".
    const plainly = (one: string) => withoutUmlauts(one).replaceAll("ss", "s");
    // "Besetzungszeit" is as right as "Besatzungszeit": whoever typed a word of known parts meant its vowels.
    const consonants = (one: string) => one.replace(/[aeiouäöü]/gi, "");
    const isOther = (one: string) =>
      one.length > word.length ||
      (plainly(one) !== plainly(word) && (one.length < word.length || consonants(one) !== consonants(word)));
    const others = { slips: candidates.slips.filter(isOther), guesses: candidates.guesses.filter(isOther) };
    const meant = meantBy(others, known, reach) ?? meantBy(amongJoined(word, others, known), known, JOINED_WORD);
    // "Lebenslange" is no noun, so that no "Lebenslage" was meant to be one.
    const isNoun = !meant || !isCapitalised(word) || known.get(meant.word)?.kind === "listed";
    const describes = !isNoun && (await lookUp([uncapitalised(meant.word)])).get(uncapitalised(meant.word));
    return surely(meant && !(describes && describes.kind === "listed") ? meant.word : word);
  }
  const reachOfShort = isCapitalised(word) && !isSurelyNoun ? LIKE_A_NAME : SHORT_WORD;
  const reachOfAll = word.length < SHORTEST_JOINED ? reachOfShort : NEW_WORD;
  const reach = mayBeName ? POSSIBLE_NAME : reachOfAll;
  const whole =
    word.length < (mayBeName ? SHORTEST_NAMELIKE : SHORTEST_SLIP) ? null : meantBy(candidates, known, reach);
  // "Remittenden" are no "Remittenten": both are rare, and each has its own sound.
  const isHeard =
    whole && !Number.isFinite(whole.rank) && whole.word.replaceAll("t", "d") === word.replaceAll("t", "d");
  if (whole) return surely(isHeard ? word : whole.word);
  if (isCapitalised(word) && word.length >= SHORTEST_NAMELIKE) {
    const { slips, guesses } = mayBeName ? candidatesFor(word) : candidates;
    const nouns = {
      slips: slips.filter((one) => NO_NAME.test(one)),
      guesses: guesses.filter((one) => NO_NAME.test(one)),
    };
    const all = mayBeName ? await lookUp([...nouns.slips, ...nouns.guesses]) : known;
    const noun = meantBy(nouns, all, NEW_WORD);
    if (noun) return surely(noun.word);
    const [only, ...others] = byUse([...nouns.slips, ...nouns.guesses], all);
    if (only && !others.length && word.length >= SHORTEST_UNCOUNTED && !/ierung(?:en)?$/.test(word))
      return surely(only.word);
  }
  const isLongNoun = isCapitalised(word) && word.length >= SHORTEST_JOINED && !DESCRIBING.test(word);
  const joined = isLongNoun ? await joinedAnew(word, known, lookUp) : null;
  // "Maintainer" is no "Maintrainer".
  const correction = joined && !(await dictionary([small], "en")).has(small) ? joined : null;
  const near = byUse([...candidates.slips, ...candidates.guesses], known).filter(({ rank }) => Number.isFinite(rank));
  return { correction, perhaps: near.map((one) => one.word) };
}
