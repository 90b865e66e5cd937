// British and American spelling, where a word has both. "Meter", "license" and "tire" are left: there the meaning decides.
import { inCaseOf, type Rule, wordsOf } from "../rule";
import { type VerbForm, verbOf } from "./verbs";

export type Dialect = "british" | "american";

/** Beginnings of words: American, British. Their endings are the same. */
const PAIRS = wordsOf(`color,colour flavor,flavour behavior,behaviour favor,favour labor,labour neighbor,neighbour
  harbor,harbour honor,honour humor,humour rumor,rumour endeavor,endeavour center,centre theater,theatre fiber,fibre
  liter,litre kilometer,kilometre catalog,catalogue gray,grey aluminum,aluminium jewelry,jewellery plow,plough
  pajama,pyjama defense,defence offense,offence pediatric,paediatric gynecolog,gynaecolog anesthe,anaesthe
  orthopedic,orthopaedic archeolog,archaeolog fulfillment,fulfilment enrollment,enrolment skillful,skilful mustache,moustache
  cozy,cosy`).map((row) => row.split(","));
/**
 * The optional "l" lets one pattern read both spellings: "traveled" and "travelled" each split
 * into "travel" and "ed", and the replacement decides whether the second "l" goes back. Bare
 * "travel" has no ending and does not match.
 */
const DOUBLING = /^(cancel|counsel|fuel|label|level|model|panel|signal|total|travel)l?(ed|ing|ers?)$/;
const FORMS: VerbForm[] = ["base", "third", "past", "gerund"];
/**
 * Group 1 keeps the vowel, so that "organize" and "analyze" share one pattern; group 2 keeps the
 * ending, and only the "s" or "z" between them changes.
 */
const IZED = /([iy])[sz](e[drs]?|ing|ations?|ational|ers?)$/;

/**
 * Expects a word in lower case and tries three ways in turn: the listed pairs, the doubled "l",
 * then "-ise" against "-ize". The first that applies decides. Pairs match by beginning, so
 * "colorful" becomes "colour" plus "ful". The `" "` stands in for a missing column, since no word
 * starts with a space.
 */
function speltIn(dialect: Dialect, word: string): string {
  const [from, to] = dialect === "british" ? [0, 1] : [1, 0];
  const pair = PAIRS.find((one) => word.startsWith(one[from] ?? " "));
  // "fibres" and "centred", but "fibers" and "centered".
  if (pair) return pair[to] + word.slice(pair[from]?.length).replace(/^(?=d$)/, pair[to]?.endsWith("er") ? "e" : "");
  // An unchanged result means either no match or the right spelling already, and the word goes on
  // to the verb test.
  const doubled = word.replace(DOUBLING, dialect === "british" ? "$1l$2" : "$1$2");
  if (doubled !== word) return doubled;
  // Nouns are led back to their verb before the lookup: "organisations" and "organisers" both
  // become "organise". Inflected verbs such as "organised" stay as they are, which is why several
  // forms are tried next.
  const asVerb = word.replace(/ation(?:s|al)?$/, "e").replace(/ers?$/, "e");
  const hasBoth = FORMS.some(
    (form) => /[iy][sz]e$/.test(verbOf(asVerb, form)?.base ?? "") && isSpeltTwice(asVerb, form),
  );
  // The original word is respelt, not `asVerb`, so "organizations" keeps its ending and becomes
  // "organisations".
  return hasBoth ? word.replace(IZED, dialect === "british" ? "$1s$2" : "$1z$2") : word;
}

/** "Advise" and "supervise" have an "s" everywhere. */
const isSpeltTwice = (word: string, form: VerbForm) =>
  Boolean(verbOf(word.replace(IZED, "$1z$2"), form) && verbOf(word.replace(IZED, "$1s$2"), form));

export const inDialect = (dialect: Dialect): Rule => ({
  kind: "spelling",
  // Takes words of four letters or more with lower case after the first letter, so "COLOR" is
  // passed over. The lookarounds skip parts of addresses, paths and hyphenated words; a full stop
  // blocks a match only when a letter follows it, so the last word of a sentence is still respelt.
  apply: (sentence) =>
    sentence.replace(/(?<![\p{L}.@/-])\p{L}\p{Ll}{3,}(?![\p{L}@/-]|\.\p{L})/gu, (word) =>
      inCaseOf(word, speltIn(dialect, word.toLowerCase())),
    ),
});
