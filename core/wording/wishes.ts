// The free instructions that rules can follow, taken by what they ask for, in whatever words. What leaves something over
// is for a language model; without one, its gist is followed where the rest only gives reasons.

import { literally } from "../resume/marked-words";
import { pattern } from "../text/pattern";
import { singleSpaced } from "../text/spacing";
import { isThai } from "../text/thai";
import { endsWithDeed, withTold } from "./additions";
import { correctedBy, withEszett } from "./corrections";
import { type Dialect, inDialect } from "./english/dialects";
import * as englishOpenings from "./english/openings";
import { asVerbPhrase } from "./english/verb-phrase";
import { type VerbForm, verbOf } from "./english/verbs";
import { withFittingArticle } from "./english/words";
import * as germanOpenings from "./german/openings";
import * as germanRecasts from "./german/recast";
import type { Operation } from "./operations";
import { anyOf, inCaseOf, type Rule, type Swap, signSwaps, swaps, WHOLE, wordsOf } from "./rule";

/** A correction puts one figure in another's place: only the owner knows which is right. */
type Wish = { operation: Operation } | { rule: Rule; isCorrection?: boolean } | { asksForMore: true };

/** They only wrap the wish. */
const WRAPPING = new Set(
  wordsOf(`please can could would you i want like need make it this that the line lines text sentence sentences word words
    wording a an bit little much more lot way too is are sound sounds be read reads use put write in into to and or with so
    for me my somewhat slightly just really very than now of tone language style version as should must english no without remove cant can't said say with there any that's pls still do ok okay right
    like my nan gran grandma grandmother mum mom mother child kid everyone anyone would
    da drin drinnen stimmt geht als so alles
    bitte kannst können könntest du sie mach mache machen mir es das den die der diesen diese dieser zeile satz text etwas
    ein eine einen bisschen viel zu ist klingt formulieren formuliere schreib schreibe schreiben sprache und oder mehr
    ausdrücken ausgedrückt klingen lassen ohne`),
);

/** By which words each wish is known. */
const ASKED: Record<Operation | "past" | "present", ReadonlySet<string>> = {
  shorter: new Set(
    wordsOf(`short shorter shorten concise brief briefer tight tighter tighten trim condense compact crisp snappy snappier long longwinded
      wordy fewer less rambling cut down kurz kurze kurzer kürzer kürze kürzen knapp knapper lang weniger straffen straffer kompakter`),
  ),
  plainer: new Set(
    wordsOf(`plain plainer simple simpler simplify clear clearer easy easier understand understandable jargon clunky awkward holprig sperrig everyday normal
      stiff stilted stuffy complicated fancy steif steifer hölzern gestelzt geschwollen förmlich kompliziert umständlich
      einfach einfacher klar klarer verständlich verständlicher leicht leichter vereinfachen
      amt amtlich amtsdeutsch beamtendeutsch behörde bürokratisch bureaucratic corporate posh fachwörter`),
  ),
  stronger: new Set(
    wordsOf(`strong stronger active punchy punchier powerful confident impactful impact impressive weak boring passive schwach langweilig passiv beeindruckender nichtssagend lahm dull bland vague action verb verbs voice convincing
      stark stärker aktiv aktiver überzeugend überzeugender kraftvoller selbstbewusster`),
  ),
  fix: new Set(
    wordsOf(`fix correct check proofread typo typos spelling spelt spelled grammar mistake mistakes error errors punctuation korrigieren
      korrigiere prüfen tippfehler fehler rechtschreibung rechtschreibfehler grammatik verbessern`),
  ),
  rewrite: new Set(
    wordsOf(`rewrite rephrase reword improve better nicer weird strange odd komisch seltsam professional polish formal umformulieren umschreiben verbessern
      verbessere besser schöner professionell professioneller`),
  ),
  past: new Set(wordsOf("past tense vergangenheit")),
  present: new Set(wordsOf("present tense gegenwart präsens")),
};

/** "Not so stiff" asks for what "too stiff" does; "not so short" would be the opposite of "short". */
const NOT_SO = new RegExp(
  `(?:nicht|not|less|weniger) (?:(?:ganz )?so |as |too |zu |that )?(?=${anyOf(`long lang langatmig wordy rambling stiff stilted stuffy
    complicated fancy steif hölzern gestelzt geschwollen förmlich kompliziert umständlich weak boring passive schwach
    langweilig passiv`)}(?: klingen| schreiben)?$)`,
  "i",
);

/**
 * Thai words run together, so these are looked for anywhere in the wish, and the first row that
 * matches decides. A wish for both short (สั้น) and easy (ง่าย) therefore comes out as "shorter",
 * while styleIn makes "plainer" of the same pair in English.
 */
const THAI_WISHES: [asked: RegExp, operation: Operation][] = [
  [/สั้น|กระชับ|ย่อ/, "shorter"],
  [/ง่าย/, "plainer"],
  [/หนักแน่น|น่าสนใจ|เก่ง/, "stronger"],
  [/คำผิด|สะกด|ตรวจ/, "fix"],
  [/เขียนใหม่|ปรับปรุง|ให้ดีขึ้น|มืออาชีพ|ทางการ|สุภาพ/, "rewrite"],
];

/** Behind "and" these are work and no part of a thing's name, as "stock" is in "stock levels". */
const HANDS_ON = new Set(
  wordsOf(
    "answer change check clean cook deliver drive feed help load make pack paint prepare repair sell serve sweep wash",
  ),
);

/** Whoever asks for a tense says that the line opens with a verb, even where the word may be a noun. */
function openingVerbIn(line: string, to: VerbForm): string | null {
  // The group in the split keeps the separators, so listed alternates between separator and piece:
  // "Cook meals, serve guests and clean rooms" gives "Cook meals", then ", ", "serve guests", "
  // and ", "clean rooms". The full stop goes here, and inTense puts it back.
  const [first = "", ...listed] = line.replace(/\.$/, "").split(/(,? and |, )/);
  const opening = /^\p{L}+/u.exec(first)?.[0] ?? "";
  // A line that opens in neither of these two forms gives null, and so does one that already has
  // the form asked for; inTense then leaves it as it is.
  const from = (["base", "third"] as const).find((form) => verbOf(opening, form));
  if (!from || from === to) return null;
  const others = listed.map((piece, index) => {
    const [word = "", object] = piece.split(" ");
    // Odd places hold the pieces. One counts as a further deed only if its first word is a verb in
    // the same form as the opening and something follows it; a lone word is kept as it stands.
    const verb = index % 2 ? verbOf(word, from) : undefined;
    if (!verb || !object) return piece;
    // Outside HANDS_ON such a word may as well be a noun. One doubtful piece makes the whole
    // answer null, because a line with half of its verbs turned would be worse than the old one.
    return HANDS_ON.has(verb.base) ? verb[to] + piece.slice(word.length) : null;
  });
  return others.includes(null) ? null : [verbOf(opening, from)?.[to], first.slice(opening.length), ...others].join("");
}

const inTense = (form: "past" | "base"): Rule => ({
  kind: "wish",
  apply(sentence) {
    const deed = sentence.replace(/^I (?:also )?(?=\p{Ll})/u, "");
    // asVerbPhrase goes first because it refuses what may be no deed at all, such as "Lead
    // engineer for payments". The looser reading gets its turn only after that refusal.
    const phrase = asVerbPhrase(deed, form) ?? openingVerbIn(deed, form);
    // Both readings return the phrase without its full stop and with a small first letter, so case
    // and stop are taken from the old sentence.
    return phrase ? inCaseOf(sentence, phrase) + (sentence.endsWith(".") ? "." : "") : sentence;
  },
});

function styleIn(instruction: string): Wish | null {
  const words = instruction.toLowerCase().match(/\p{L}+(?:['’]\p{L}+)?/gu) ?? [];
  const telling = words.filter((word) => !WRAPPING.has(word));
  if (!telling.length) return null;
  // Every telling word has to be known under the given names. A single stranger makes the wish
  // unreadable here, so that no part of it is dropped in silence.
  const fits = (...names: (keyof typeof ASKED)[]) =>
    telling.every((word) => names.some((name) => ASKED[name].has(word)));
  if (fits("past")) return { rule: inTense("past") };
  if (fits("present")) return { rule: inTense("base") };
  // The order decides for words that stand in more than one set: "verbessern" is under both "fix"
  // and "rewrite", and alone it means "fix".
  const operations = ["fix", "shorter", "plainer", "stronger", "rewrite"] as const;
  const only = operations.find((operation) => fits(operation));
  if (only) return { operation: only };
  // What is made plainer loses its filler too, and "rewrite" does all.
  if (fits("plainer", "shorter")) return { operation: "plainer" };
  // Wishes of different kinds, such as "shorter and stronger", fit no single set and become a full
  // rewrite. A tense mixed with one of them gives null, since the tenses are not among the
  // operations.
  return fits(...operations) ? { operation: "rewrite" } : null;
}

const QUOTE = `["“”„'‘’«»]`;
/**
 * It holds exactly one capturing group, and the patterns below count on that: where WORDS stands
 * twice, group 1 is the first and group 2 the second. Anything added to it, to USE or to INSTEAD
 * must not capture. The lazy match leaves the closing quote and comma outside the words.
 */
const WORDS = `(?:the (?:words?|phrase) |das wort |die wörter |คำว่า ?)?${QUOTE}?(.+?)${QUOTE}?,?`;
const USE =
  "(?:use|say|write|put|take|prefer|nimm|nehmen sie|verwenden?(?: sie)?|nutzen?(?: sie)?|schreib(?:en?)?(?: sie)?|sag)";
/**
 * "and not" has to be offered beside "not": without it "use vans and not cars" would take "vans
 * and" for the new words.
 */
const INSTEAD = "(?:instead of|rather than|in place of|and not|not|statt|anstatt|anstelle von|und nicht)";

/** "new" and "old" say in which order the two stand. */
const REPLACING: [order: "old-new" | "new-old", pattern: RegExp][] = (
  [
    ["old-new", `(?:replace|swap|exchange|change|turn) ${WORDS} (?:with|by|for|to|into) ${WORDS}`],
    ["old-new", `(?:ersetzen?|tauschen?|ändern?)(?: sie)? ${WORDS} (?:durch|mit|gegen|in|zu) ${WORDS}`],
    ["old-new", `${WORDS} (?:durch|mit) ${WORDS} (?:ersetzen|austauschen)`],
    ["old-new", `aus ${WORDS} (?:mach|machen sie) ${WORDS}`],
    ["old-new", `(?:instead of|statt|anstatt|anstelle von) ${WORDS},? (?:${USE}|lieber|besser) ${WORDS}`],
    ["old-new", `${WORDS} should (?:be|say|read) ${WORDS}`],
    ["old-new", `(?:เปลี่ยน|แทนที่|แก้) ?${WORDS} ?(?:เป็น|ด้วย) ?${WORDS}`],
    ["old-new", `(?:not|nicht|ไม่ใช่) ?${WORDS}(?:, | (?:but|sondern) |เป็น|แต่เป็น) ?${WORDS}`],
    ["new-old", `${USE} ${WORDS} ${INSTEAD} ${WORDS}`],
    ["new-old", `${WORDS} (?:instead of|statt|anstatt|anstelle von) ${WORDS}`],
    ["new-old", `${WORDS},? not ${WORDS}`],
    ["new-old", `ใช้ ?${WORDS} ?แทน ?${WORDS}`],
  ] as const
).map(([order, pattern]) => [order, new RegExp(`^${pattern}$`, "iu")]);

const REMOVING = [
  `(?:remove|delete|drop|erase|take out|leave out|leave off|cut out|get rid of|lose) ${WORDS}`,
  `(?:take|leave|cut|get) ${WORDS} (?:out|off|away)(?: of (?:it|this|there|here))?`,
  `(?:without|no need for|no|ohne|keine?n?) ${WORDS}`,
  `i (?:hate|dislike|don['’]?t (?:like|want)) ${WORDS}`,
  `(?:i )?(?:never|didn['’]?t|did not) (?:\\p{Ll}+ )?${WORDS}`,
  `${WORDS} (?:hab|habe) ich nie \\p{Ll}+`,
  `(?:streichen?|entfernen?|löschen?)(?: sie)? ${WORDS}`,
  `(?:lass|lassen sie|nimm|nehmen sie) ${WORDS} (?:weg|raus|heraus)`,
  `${WORDS} (?:streichen|entfernen|löschen|weglassen|rausnehmen|weg|raus)`,
  `(?:ลบ|ตัด|เอา|ไม่เอา|ไม่ต้องมี) ?${WORDS}(?: ?(?:ออก|ทิ้ง))?`,
].map((pattern) => new RegExp(`^${pattern}$`, "iu"));

const FORMS: VerbForm[] = ["past", "gerund", "third", "base"];

/** "It should be shorter" names no word of the text. */
const POINTS = /^(?:it|this|that|es|das|(?:the|this|der|dieser) (?:line|text|sentence|satz))$/i;

/** The words as the text has them. "Use teach instead of train" also means "trained", which becomes "taught". */
function standingIn(text: string, old: string, by: string): [words: string, by: string] | null {
  // Without this "it should be shorter" would put the word "shorter" in the place of an "it" in
  // the line.
  if (POINTS.test(old)) return null;
  const inText = (words: string) => {
    // The borders keep a figure whole: "6" is found neither in "16" nor in "1.6" or "6.5", though
    // it is before a full stop. Thai gets no borders, since its words touch.
    const [start, end] = isThai(words) ? ["", ""] : ["(?<!\\p{L}|\\d[.,]?)", "(?!\\p{L}|[.,]?\\d)"];
    return new RegExp(start + literally(words) + end, "iu").exec(text)?.[0];
  };
  const found = inText(old);
  if (found) return [found, inCaseOf(found, by)];
  const [from, to] = [old, by].map((word) => FORMS.map((form) => verbOf(word, form)).find(Boolean));
  // Both verbs are looked up in whatever form the wish names them; then the form that the text
  // uses is applied to both. With "train" and "teach" and a text that says "Trained staff", the
  // past is found and the pair becomes "trained" and "taught".
  const form = from && to && FORMS.find((one) => inText(from[one]));
  if (form) return [from[form], to[form]];
  // "Stiefel statt Schuhe" where the text has "Schuhen"
  const ending = ["n", "s"].find((one) => by && /[er]l?$/.test(old) && /[erl]$/.test(by) && inText(old + one));
  // The same ending goes on both words: "Schuhen" in the text turns the pair "Schuhe" and
  // "Stiefel" into "Schuhen" and "Stiefeln".
  return ending ? [old + ending, by + ending] : null;
}

/** "…, never did those" */
const WHY = /[,.;] ?(?:(?:i|ich|das) )?(?:never|nie|did ?n['’o]?t|habe?)(?!\p{L}).*$/iu;

/**
 * The g flag lets both ends go in one replace. Keep this pattern to replace: with test or exec a
 * global pattern remembers its position from one call to the next.
 */
const THE_PART =
  /^(?:(?:the |das |den )?(?:bits?|parts?|thing|stuff|teil|das) )?(?:about|with|mit|über) | (?:bit|part|thing|stuff)$/gi;
const ITS_START = /^(?:(?:to|in|at|for|the|an?|my|de[rnm]|die|das|dies\p{Ll}{1,2}) )+/iu;

/** "The bit about the accidents" means "accident", and "das mit dem Reinigen" the "Geräte gereinigt" of a list. */
function unwantedIn(text: string, asked: string): string | undefined {
  const part = asked.replace(THE_PART, "");
  const named = part.replace(ITS_START, "");
  const stem = named.toLowerCase().replace(/(?:en|ing|ung|s)$/, "");
  // The first piece is no candidate, because it opens the line and the others hang on it.
  const [, ...further] = text.replace(/\.$/, "").split(/, | and | und /);
  const deeds = further.filter(
    (member) =>
      stem.length > 3 &&
      member.toLowerCase().includes(stem) &&
      (verbOf(member.split(" ")[0] ?? "", "past") || endsWithDeed(member)),
  );
  // A whole member goes only if the wish spoke of a part ("the bit about …") and exactly one
  // member fits. For "das mit dem Reinigen" the stem is "reinig", which "Geräte gereinigt"
  // contains.
  if (part !== asked && deeds.length === 1) return deeds[0];
  return [asked, named, named.replace(/s$/, "")].map((words) => standingIn(text, words, "")?.[0]).find(Boolean);
}

function replacing(wish: string, text: string): Wish | null {
  // The order of REPLACING matters. "Use vans instead of cars" fits the pattern that starts with
  // USE and also the bare "… instead of …" behind it, which would take "use vans" for the new
  // words. A match whose old words are not in the text does not end the search.
  for (const [order, pattern] of REPLACING) {
    const [, first, second] = pattern.exec(wish) ?? [];
    if (!first || !second) continue;
    const found = order === "old-new" ? standingIn(text, first, second) : standingIn(text, second, first);
    // Another figure or another form of the same word changes what is claimed, not how it is put,
    // so it is marked as a correction.
    if (found) return { rule: swapOf(...found), isCorrection: found.every(isFigure) || isOtherForm(...found) };
  }
  const asked = wish.replace(WHY, "");
  const removed = REMOVING.map((pattern) => pattern.exec(asked)?.[1]).find(Boolean);
  // "The number" names no words of the line; it is taken for the line's figure, provided that
  // there is just one.
  const words = removed && (THE_FIGURE.test(removed) ? onlyFigureIn(text) : unwantedIn(text, removed));
  return words ? leavingOut(words, text) : null;
}

/**
 * The lookbehind makes a figure end in a digit, so "1,200" is one figure and the comma in "20,
 * then" stays outside. Like WORDS it must not capture, since the patterns below put their own
 * groups around it.
 */
const FIGURE = "[$€£]?\\d[\\d.,’']*(?<=\\d)(?: ?%)?";
const THE_FIGURE = /^(?:the |die )?(?:number|figure|percentage|zahl|prozentzahl)$/i;

function onlyFigureIn(text: string): string | undefined {
  const figures = text.match(new RegExp(FIGURE, "g")) ?? [];
  return figures.length === 1 ? figures[0] : undefined;
}

/** "it was 8 people, not 6" */
const CORRECTING = new RegExp(
  `^(?:(?:it|there|es|das|จริง ?ๆ)? ?(?:was|were|is|are|waren|war|sind|มี)|จริง ?ๆ) (?:actually |eigentlich |only |just |nur )?(${FIGURE})(?: ?[\\p{L}\\p{M}]+)?(?:,? (?:and |und )?(?:not|nicht) (${FIGURE}))?$`,
  "iu",
);

/** "5 years not 3" */
const RATHER = new RegExp(
  `^(${FIGURE})(?: [\\p{L}]+)?,? (?:and |und )?(?:not|nicht|statt|instead of) (${FIGURE})(?: [\\p{L}]+)?$`,
  "iu",
);

const THAI_CORRECTING = new RegExp(`^ไม่ใช่ ?(${FIGURE})[^\\d]+(${FIGURE})(?: ?[\\p{L}\\p{M}]+)?$`, "u");

function correcting(wish: string, text: string): Wish | null {
  const [, not, but] = THAI_CORRECTING.exec(wish) ?? [];
  // The Thai pattern names the wrong figure first and the others the right one, so its two
  // captures come in as defaults. "It was 8 people, not 6" gives 8 and 6; "it was 8" takes the
  // line's only figure as the wrong one. With two figures in the line, or none, there is no
  // telling which is meant, and the result is null.
  const [, right = but, wrong = not ?? onlyFigureIn(text)] = CORRECTING.exec(wish) ?? RATHER.exec(wish) ?? [];
  const found = right && wrong && standingIn(text, wrong, right);
  return found ? { rule: swapOf(...found), isCorrection: true } : null;
}

/** "Kellnerin" and "Kellner": the same word, which its owner may bend. */
const isOtherForm = (old: string, by: string) =>
  Math.min(old.length, by.length) > 3 && /^(?:e|s|es|in|innen)$/.test(by.replace(old, "") || old.replace(by, ""));

const isFigure = (words: string) => new RegExp(`^${FIGURE}$`).test(words);

const PREPOSITION = anyOf(`by of to in at from for with on over about through during within across near without ohne
  um von auf im am an bei beim für mit aus nach zu zum zur über durch`);
const AND = anyOf("and or und oder sowie");
const ARTICLE = anyOf("the a an my our der die das den dem des ein eine einen einem einer");
/** Behind these words a phrase is over; in German also before its verb. */
const ENDS = `(?=$|[.,;)]| (?:${PREPOSITION}|${AND}|while|\\p{Ll}*ge\\p{Ll}+t|\\p{Ll}+iert)(?!\\p{L}))`;

const PIECE = `(?:${PREPOSITION}|${AND}|${ARTICLE})`;
/** What tells that something is missing behind it: "dryers and at homes", "the shop in". */
const LOOSE_END = new RegExp(
  `(?<!\\p{L})(?:${PIECE}(?=$|[.,;)])|${AND} (?:${PREPOSITION}|${AND})(?!\\p{L})|${PREPOSITION} ${AND}(?!\\p{L}))|, ?[,.;]`,
  "iu",
);

/** What the verb before it was done to. */
function isObject(words: string, text: string): boolean {
  const [before = "", after = ""] = text.split(words);
  const verb = /(\p{L}+) $/u.exec(before)?.[1] ?? "";
  // The words are an object only if the phrase ends with them and no list goes on. "Sold cars in
  // Leeds" would lose what was sold without "cars", but in "Sold cars and vans" the vans remain.
  const isOnly = new RegExp(`^${ENDS}`, "u").test(after) && !new RegExp(`^(?:,| ${AND} )`, "u").test(after);
  const isNoThing = new RegExp(`^(?:${PREPOSITION} |\\p{L}+ly$)`, "iu").test(words);
  return isOnly && !isNoThing && FORMS.some((form) => verbOf(verb, form));
}

/** Leaves words out only where the rest is a sound line. */
function leavingOut(words: string, text: string): Wish | null {
  const opened = withoutOpening(words, text);
  if (opened) return opened;
  const wish = isObject(words, text) ? null : cutOut(words, text);
  // The rule is tried out on the text before it is offered. "Worked in the shop" without "shop"
  // would leave the single word "Worked", so the wish is refused. A loose end counts against the
  // result only if the line did not have one before.
  const rest = wish && "rule" in wish ? wish.rule.apply(text, { tense: "past", margins: WHOLE }) : text;
  const isSound = (rest.includes(" ") || isThai(rest)) && (LOOSE_END.test(text) || !LOOSE_END.test(rest));
  return isSound ? wish : null;
}

const asWish = (rules: readonly Rule[]): Rule => ({
  kind: "wish",
  // Each rule gets what the one before it left, and together they count as a single change of the
  // kind "wish".
  apply: (sentence, setting) => rules.reduce((text, rule) => rule.apply(text, setting), sentence),
});

/** Without "responsible" the line opens with the work itself. */
function withoutOpening(words: string, text: string): Wish | null {
  const rule = asWish([englishOpenings.weakOpening, germanOpenings.weakOpening]);
  const rest = rule.apply(text, { tense: "past", margins: WHOLE });
  // The opening has to take the unwanted words with it, and they must not be found at the eighth
  // character or later: "for" in "Responsible for the shop" stands at 12 and does not bring the
  // opening down. A search that finds nothing gives -1, which passes.
  return rest !== text && !rest.toLowerCase().includes(words.toLowerCase()) && text.search(literally(words)) < 8
    ? { rule }
    : null;
}

const NO_I = pattern("i")`
  ^(?:(?:write|say|put) (?:it|this) )?(?:(?:ohne|without|no|drop|remove|delete|take out|leave out|get rid of|
  streichen?|lass|entfernen?)(?: all)?(?: the| das)?(?: words?| wort)? ?["“„']?(?:ich|i|first person|
  ich-form)(?:['’]?s)?["”“']?(?: weg| raus| in (?:it|there|this))?|
  (?:das )?["“„']?ich["”“']? (?:soll |muss |kann )?(?:weg|raus))$`;

/** Null where a sentence needs its subject. */
function withoutSubject(text: string): Wish | null {
  const rule = asWish([
    englishOpenings.firstPerson,
    englishOpenings.firstPersonNow,
    germanRecasts.recast,
    germanOpenings.asNote,
  ]);
  // The rules are tried on the text first. If an "I" or "ich" is still there, the wish cannot be
  // met in full and nothing is offered.
  return /(?<!\p{L})(?:I|[Ii]ch)(?!\p{L})/u.test(rule.apply(text, { tense: "past", margins: WHOLE })) ? null : { rule };
}

/** Takes words out with what cannot stand without them: "by" before "12%", "for" behind "Responsible". */
function cutOut(words: string, text: string): Wish | null {
  const cut = literally(words);
  // A Thai "and" or "or" beside the words goes with them, on one side only, so that two remaining
  // neighbours stay joined.
  if (isThai(text)) return { rule: signSwaps("wish", [[` ?(?:และ|หรือ) ?${cut}|${cut} ?(?:และ|หรือ)? ?`, ""]]) };
  // The first row that matches is the one used, so the closer patterns stand before the looser. In
  // "Sold cars, vans and bikes" the vans go by the row for the middle of a list, which leaves
  // "Sold cars and bikes"; the cars go by the row that wants a word before them, which leaves
  // "Sold vans and bikes".
  const rows: Swap[] = [
    [`^${cut} ${PREPOSITION} (?:${ARTICLE} )?`, ""],
    [`(?<!\\p{L})${cut}['’]s (?=[^\\P{Ll}aeiou]\\p{Ll}*(?<!s)(?!\\p{L}))`, "a "],
    [`,? ${PREPOSITION} (?:${ARTICLE} )?${cut}${ENDS}`, ""],
    // Not "to sell cars" or "by selling cars", which say more than the cars.
    [`,? (?!to )${PREPOSITION} (?:(?!${AND} |${PREPOSITION} |\\p{Ll}+ing )[\\p{Ll}\\d]+ ){1,2}${cut}${ENDS}`, ""],
    // "dryers, irons and lamps" without the lamps is "dryers and irons".
    [`, ([^,]+?),? (${AND}) ${cut}${ENDS}`, " $2 $1"],
    [`, ${cut}(?=,| ${AND} )`, ""],
    [`,? ${AND} ${cut}${ENDS}`, ""],
    [`(?<=\\p{L} )${cut}, (?=[^,]+(?:,| ${AND} ))`, ""],
    [`(?<!\\p{L})${cut},? ${AND} `, ""],
    [`,? ?${cut}(?=[.,;]|$)`, ""],
  ];
  const row = rows.find(([pattern]) => new RegExp(pattern, "u").test(text));
  // "Cut 12% of the costs" would come to say more, and "Sold cars and ran the shop" would lose what was sold.
  const [, of, next = ""] = new RegExp(`${cut}(?:( of )|(?:,? ${AND}|,) (\\p{L}+))`, "u").exec(text) ?? [];
  if (of || verbOf(next, "past")) return null;
  // Words inside a phrase, like "large" in "Built large sites", fit no row and need nothing else
  // taken out with them.
  if (!row) return { rule: swapOf(words, "") };
  const { kind, apply } = signSwaps("wish", [row]);
  // Some rows take the first word of the line, so the case of the old line is carried over to the
  // new opening.
  return { rule: { kind, apply: (sentence, setting) => inCaseOf(sentence, apply(sentence, setting)) } };
}

function swapOf(words: string, by: string): Rule {
  // The new words are used as a replacement template, in which "$" has a meaning of its own.
  // Doubling keeps an amount like "$5" as written; the function is needed because "$$" given as a
  // plain string would shrink to one "$" again.
  const swap: Swap = [literally(words), by.replaceAll("$", () => "$$")];
  return isThai(words) ? signSwaps("wish", [swap]) : swaps("wish", [swap], withFittingArticle);
}

const FULL_STOP =
  /^(?:(?:remove|no|without|drop|delete) (?:the )?(?:full stop|period)(?: at the end)?|ohne punkt(?: am ende)?|punkt (?:weg|entfernen|streichen))$/i;
/**
 * The g flag takes courtesies off both ends in one replace, so this too is for replace alone. The
 * patterns for wishes are mostly tied to the start, and "wrong, it was 8" is read as a correction
 * only once "wrong," is gone.
 */
const POLITE =
  /^(?:(?:please|pls|bitte|ช่วย|โปรด|ผิด(?:ค่ะ|ครับ)|can (?:yo)?u|could (?:yo)?u|kannst du|können sie|i want you to|actually|eigentlich|just|wrong,|falsch,) ?)+|(?:,? ?(?:please|pls|plz|actually|eigentlich|thanks|thx|bitte|danke|หน่อย|ด้วย|นะ|ค่ะ|คะ|ครับ|ได้ไหม|ได้มั้ย|ให้ที))*[.!?\s]*$/giu;

const NO_SUCH_START = /^don['’]?t (?:start|open|begin) (?:it )?with ["“']?(\p{L}+)["”']?$/iu;

const NO_LONGER =
  /^i (?:(?:don['’]?t|do not) (?:work there|do (?:it|that|this)) any ?more|no longer (?:work there|do (?:it|that|this)))$/i;

const STILL =
  /^i (?:still|do still) (?:work there|do (?:it|that|this))(?:,? ?(?:so )?(?:(?:use|in|into) )?(?:the )?present(?: tense)?)?$/i;

const SPELLINGS: [asked: RegExp, rule: Rule][] = [
  ...(
    [
      ["british|uk|english \\(uk\\)", "british"],
      ["american|us|english \\(us\\)", "american"],
    ] as [string, Dialect][]
  ).map(([names, dialect]): [RegExp, Rule] => [
    new RegExp(
      `^(?:(?:use|in|into|make it|change to|with) )?(?:the )?(?:${names})(?: english)?(?: spelling)?$|^spell it the (?:${names}) way$|\\b(?:${names}) (?:english|spelling)\\b`,
      "i",
    ),
    inDialect(dialect),
  ]),
  [
    /^(?:in )?(?:schweizer(?:ische)?[rn]? (?:schreibweise|rechtschreibung)|ohne ß|ss statt ß|swiss (?:german )?spelling)$/i,
    signSwaps("spelling", [["ß", "ss"]]),
  ],
  [
    /^(?:(?:wieder |alles )?mit (?:dem )?(?:ß|scharfem s|eszett)|ß statt ss|deutsche (?:schreibweise|rechtschreibung))$/i,
    withEszett,
  ],
];

/** What could be added, only the person knows. */
const FOR_MORE = pattern("i")`
  ^(?:(?:add|include|put in|give) (?:a |an |some |more )*(?:numbers?|figures?|results?|details?|examples?|facts?)|
  (?:make (?:it|this) )?longer|(?:more|mehr) (?:details?|facts|numbers|infos?|zahlen)|
  (?:what|was) .*(?:add|write|say|else|dazu|noch|ergänzen|schreiben).*|(?:mach (?:es|das) )?länger|
  (?:füge? )?(?:eine )?zahl(?:en)? (?:hinzu|rein|dazu))$`;

const bare = (instruction: string) => singleSpaced(instruction).trim().replace(POLITE, "").trim();

/** A wish for one certain change. */
function changeIn(wish: string, text: string): Wish | null {
  // The answer is final even when it is null. Further down, "remove I" would be taken as a plain
  // word to cut, which leaves a sentence without its subject.
  if (NO_I.test(wish)) return withoutSubject(text);
  const unwanted = NO_SUCH_START.exec(wish)?.[1];
  if (unwanted) return withoutOpening(unwanted, text);
  // This has to come before replacing. There "5 years not 3" would put "5 years" in the place of
  // "3" and make "5 years years" of "3 years"; here only the figures are exchanged.
  const corrected = correcting(wish, text);
  if (corrected) return corrected;
  if (NO_LONGER.test(wish)) return { rule: inTense("past") };
  if (STILL.test(wish)) return { rule: inTense("base") };
  // "ss statt ß" also has the shape of a swap in replacing, which would look for "ß" as a word by
  // itself and miss it inside "Straße".
  const spelling = SPELLINGS.find(([asked]) => asked.test(wish));
  if (spelling) return { rule: spelling[1], isCorrection: true };
  // The stop stays where it belongs to "etc." or ends a row of dots.
  if (FULL_STOP.test(wish)) return { rule: signSwaps("wish", [["(?<!\\.|etc)\\.$", ""]]) };
  const right = correctedBy(wish, text) ?? withTold(wish, text);
  // The corrected text was worked out for this very line, so the rule leaves any other line as it
  // is.
  if (right) return { rule: { kind: "wish", apply: (line) => (line === text ? right : line) }, isCorrection: true };
  return replacing(wish, text);
}

const NEGATED = /\b(?:don['’]?t|do not|nicht|kein)\b|ไม่/i;

/** A wish for another manner of writing. */
function mannerIn(wish: string, read: (wish: string) => Wish | null): Wish | null {
  const told = wish.replace(NOT_SO, "");
  // A negation that NOT_SO did not take away turns the wish round, so "don't make it shorter" must
  // not be read as "shorter". "Nicht so steif" passes, because only "steif" is left of it.
  if (told === wish && NEGATED.test(wish)) return null;
  const thai = isThai(wish) && THAI_WISHES.find(([asked]) => asked.test(wish))?.[1];
  return thai ? { operation: thai } : read(told);
}

/** What the rules can do of an instruction; null where anything in it is left over. */
export function wishIn(instruction: string, text: string): Wish | null {
  const wish = bare(instruction);
  // Asked first, since nothing below can supply facts that only the person has.
  if (FOR_MORE.test(wish)) return { asksForMore: true };
  return changeIn(wish, text) ?? mannerIn(wish, styleIn);
}

/** Where a reason may begin or end: "shorter, it does not fit". Thai has only the blank. */
const PART = /[,;.!?:()]+(?: |$)| [-–—] | (?:because|cos|cause|since|weil|denn|dann|then|and also)(?= )/i;
/**
 * The joining word goes with the blank, so that the part behind it begins with its own words. The
 * group must not capture, or split would return the joining words as parts.
 */
const THAI_PART = / (?:แล้ว|และ)?/;
/**
 * Having no room counts as a wish for "shorter" even where no word asks for it, as in "it won't
 * fit on one page".
 */
const NO_ROOM =
  /\b(?:cv|resume|résumé|lebenslauf)\b.*\b(?:pages|seiten|long|lang)\b|\b(?:fits?|passt|passen)\b.*\b(?:line|page|zeile|seite|rein|drauf)\b/i;
/** It asks for words that are not in the line yet. */
const TELLS =
  /\b(?:add|mention|include|put|write|say|tell|schreib\w*|erwähn\w*|ergänz\w*|füg\w*|dazu|rein|date|year|name|datum|jahr|translate|übersetz\w*)\b|ใส่|เพิ่ม|เขียนว่า|บอกว่า|แปล|\d/i;

/** What an instruction comes to when its reasons and asides are passed over; null where it asks for something else too. */
export function gistIn(instruction: string, text: string): Wish | null {
  const parts = bare(instruction)
    .split(isThai(instruction) ? THAI_PART : PART)
    .map(bare)
    .filter(Boolean);
  const changes = parts.map((part) => changeIn(part, text));
  const wishes = parts.map(
    (part, at) =>
      changes[at] ??
      (NO_ROOM.test(part) ? { operation: "shorter" as const } : mannerIn(part, (told) => looselyIn(told, text))),
  );
  // A part that nobody could read is passed over as a reason, unless it seems to ask for new
  // content. Then the whole instruction is given up, so that it is not half followed.
  if (parts.some((part, at) => !wishes[at] && TELLS.test(part))) return null;
  // One wish comes back, and a certain change goes before a manner: of "shorter, use vans instead
  // of cars" the swap is followed if the line has "cars".
  return changes.find(Boolean) ?? wishes.find(Boolean) ?? null;
}

/** "Klingt wie vom Amt": known by its telling words, unless others speak of the line itself or of something new. */
function looselyIn(wish: string, text: string): Wish | null {
  const words = wish.toLowerCase().match(/\p{L}+(?:['’]\p{L}+)?/gu) ?? [];
  const isAsked = (word: string) => Object.values(ASKED).some((known) => known.has(word));
  const strange = words.filter((word) => !isAsked(word) && !WRAPPING.has(word));
  const own = new Set(text.toLowerCase().match(/\p{L}+/gu));
  // Strange words are tolerated as long as they neither tell something new nor occur in the line.
  // "The shop sounds dull" gives null for a line with "shop" in it, since it may speak of the
  // shop. In "Klingt wie vom Amt" the words "wie" and "vom" are passed over, and "amt" alone leads
  // to "plainer".
  if (strange.length > 0 && (TELLS.test(wish) || strange.some((word) => own.has(word)))) return null;
  return styleIn(words.filter(isAsked).join(" "));
}
