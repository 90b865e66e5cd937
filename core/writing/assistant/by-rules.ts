import type { LanguageCode } from "../../text/language";
import type { InSteps } from "../../text/steps";
import { namesOnlyField } from "../../wording/empty-words";
import { type Operation, rulesOf } from "../../wording/operations";
import { type Proofreader, slipsIn } from "../../wording/proofread";
import { applying, type ChangeKind, type Worded, within } from "../../wording/rule";
import { isSound } from "../../wording/sound";
import { figuresIn } from "../guard/figures";
import { unsupportedBy } from "../guard/guard";
import { NOTES } from "./notes";
import type { Passage } from "./passage";

const MOST_GUESSES = 3;

/** The whole field as the operation leaves it. */
interface Reworded extends Worded {
  /** In no dictionary, each with what may have been meant. */
  unknownWords: string[];
}

/** What tells that a rewritten line is what somebody asked for who wanted it plainer or stronger. */
const FULFILS: Partial<Record<Operation, readonly ChangeKind[]>> = {
  plainer: ["opening", "first-person", "plain", "split"],
  stronger: ["opening", "verb", "result"],
};
const CLEARLY_SHORTER = 0.9;

/** Where an operation's own rules find nothing, a full rewording may still be what was asked for. */
function wholeRewriteFor(operation: Operation, field: string, rewritten: Worded): Worded {
  const isWanted =
    operation === "shorter"
      ? rewritten.text.length <= CLEARLY_SHORTER * field.length
      : rewritten.changes.some((kind) => FULFILS[operation]?.includes(kind));
  return isWanted ? rewritten : { text: field, changes: [] };
}

export async function rewordByRules(
  passage: Passage,
  operation: Operation,
  proofreader: Proofreader | null,
  inSteps: InSteps,
): Promise<Reworded> {
  const { field, language, register, elsewhere } = passage;
  const asItWas = { text: field, changes: [] };
  if (register === "fact") return { ...asItWas, unknownWords: [] };
  const about = { language, isTitle: register === "label", elsewhere: elsewhere.join("\n") };
  const { rules, unknown, perhaps } = await slipsIn(field, about, proofreader, inSteps);
  const by = (one: Operation, text = field) =>
    inSteps(applying(text, rulesOf(one, language, register, rules), passage));
  const own = await by(operation);
  // A skill that was misspelt is the person's word all the same.
  const fixed = operation === "fix" ? own : await by("fix");
  // Whatever else was asked for, nobody wants a new wording with the old slips.
  const spelt = own.text === field ? own : await by(operation, fixed.text);
  const reworded = spelt.text === field ? wholeRewriteFor(operation, field, await by("rewrite")) : spelt;
  const isOffered =
    unsupportedBy(reworded.text, [field, fixed.text], { from: language }).length === 0 &&
    (await isSound(fixed.text, reworded.text, about, proofreader));
  // What does not hold is not offered; the right spelling alone is.
  const offered = isOffered ? reworded : fixed;
  const isWanted = operation !== "shorter" || offered.text.length < field.length;
  const worded = isWanted ? offered : asItWas;
  const marked = within(worded.text, passage.margins);
  const unknownWords = unknown.flatMap((word) => {
    const meant = perhaps.get(word.toLowerCase())?.slice(0, MOST_GUESSES) ?? [];
    if (!marked.includes(word)) return [];
    return meant.length ? `${word} (${meant.join(", ")}?)` : word;
  });
  return { ...worded, unknownWords };
}

const VAGUE_OPENING =
  /^(?:I |Ich )?(?:was |war )?(?:responsible|in charge|duties|tasked|tätigkeiten|worked on|involved|helped with|assisted with|participated|verantwortlich|zuständig|mitarbeit|beteiligt)\b/i;
const MOST_WORDS_NAMED = 5;

export const noteOnWords = (words: string[], language: LanguageCode) =>
  words.length > 0 ? `${NOTES.unknownWords[language]} ${words.slice(0, MOST_WORDS_NAMED).join(", ")}` : "";

/** Why an operation has nothing to offer, and what only the person can do about it. */
export function whyUnchanged(
  passage: Passage,
  operation: Operation,
  language: LanguageCode,
  isDetailShown = false,
): string {
  if (passage.register === "fact") return NOTES.fact[language];
  if (passage.language === "th") return NOTES.thai[language];
  const why = NOTES[operation][language];
  if (passage.register !== "duty" || (operation !== "stronger" && operation !== "rewrite")) return why;
  if (VAGUE_OPENING.test(passage.field) || namesOnlyField(passage.field)) return NOTES.sayWhat[language];
  if (isDetailShown) return `${why} ${NOTES.shownApart[language]}`;
  return figuresIn(passage.field).length > 0 ? why : `${why} ${NOTES.sayResult[language]}`;
}
