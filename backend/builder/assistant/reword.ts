/*
 * Answers one request to reword a passage, either with a new field text or with a note on why
 * nothing changed. The wish is read first: a request for more content is turned away, a known rule
 * is applied directly, and the rest goes to the model unless the caller already brings its answer.
 * What the model says is used only after checkProposal has passed it. If that yields nothing
 * usable, a named operation falls back on the rules through rewordInTurn, while a free instruction
 * ends in a note or a Refusal.
 */
import type { AssistedText, AssistOp } from "../../../core/contract/assist";
import type { Facts } from "../../../core/evidence/facts";
import { reasonFor } from "../../../core/wording/reasons";
import { applyRules, within } from "../../../core/wording/rule";
import { gistIn, wishIn } from "../../../core/wording/wishes";
import { noteOnWords, whyUnchanged } from "../../../core/writing/assistant/by-rules";
import { NOTES } from "../../../core/writing/assistant/notes";
import type { Passage } from "../../../core/writing/assistant/passage";
import { checkProposal, fieldWith, markedWords } from "../../../core/writing/assistant/proposal";
import { withDetail } from "../../../core/writing/assistant/suggestions";
import { textsOfFacts, textsOfStatement } from "../../../core/writing/guard/true-texts";
import { hasFigure } from "../../../core/writing/lines";
import type { Circumstances } from "../../actions/action";
import { Refusal } from "../../http/refusal";
import { type Asker, hasModel } from "../../model/ask";
import { wordedByModel } from "../../model/wording";
import { rewordInTurn } from "./rules-in-turn";

export type Assisting = Asker & Pick<Circumstances, "language">;

interface Request {
  passage: Passage;
  op: AssistOp;
  /**
   * Read only when op is "custom".
   */
  instruction: string;
  /** The evidence; asked for only when a wording can draw on it or has to be held against it. */
  facts(): Promise<Facts | undefined>;
  /** What the model made of it when several were asked about together; null when it did not answer, "" when nothing true came. */
  proposed?: string | null;
}

const unchanged = (...notes: string[]): AssistedText => ({
  ok: true,
  unchanged: true,
  note: notes.filter(Boolean).join(" "),
});

const changed = (fieldText: string, removedFigures: number, ...notes: string[]): AssistedText => ({
  ok: true,
  unchanged: false,
  fieldText,
  removedFigures,
  note: notes.filter(Boolean).join(" "),
});

/** A model hears all of an instruction. Without one its gist is better than nothing. */
const wishFor = ({ services }: Assisting, instruction: string, words: string) =>
  wishIn(instruction, words) ?? (hasModel(services) ? null : gistIn(instruction, words));

/** An instruction that a rule knows is followed to the letter. For the rest the model is asked, then the rules. */
export async function reword(context: Assisting, request: Request): Promise<AssistedText> {
  const { passage, op, instruction } = request;
  const { language } = context;
  const wish = op === "custom" ? wishFor(context, instruction, markedWords(passage)) : { operation: op };
  // A typed instruction that wishIn or gistIn recognises as an operation is treated from here on
  // like that operation chosen directly. Null is left for rules and free wishes.
  const operation = wish && "operation" in wish ? wish.operation : null;

  if (wish && "asksForMore" in wish) return unchanged(NOTES.onlyYou[language]);

  async function check(words: string) {
    const facts = await request.facts();
    const known = [...passage.elsewhere, ...(facts ? textsOfFacts(facts) : [])];
    // An operation keeps to the line's own facts; the person may ask for any of the résumé's.
    const grounds = operation ? { mayUse: [], alsoTrue: known } : { mayUse: known, alsoTrue: [], mayDropFigures: true };
    return checkProposal(words, passage, grounds);
  }

  if (wish && "rule" in wish) {
    const { text, changes } = applyRules(passage.field, [wish.rule], passage);
    if (text === passage.field) return unchanged(NOTES.custom[language]);
    const words = within(text, passage.margins).trimEnd();
    // A correction is taken as it is. Any other rule result has to come back from the check word
    // for word, because a text that was cut would no longer be what the person asked for.
    const holds = wish.isCorrection || (await check(words)).text === words;
    return holds ? changed(text, 0, reasonFor(changes, language)) : unchanged(NOTES.withheld[language]);
  }

  // Stands after the rule branch, so a rule can still change a line of facts, while the model and
  // the general rewrites cannot.
  if (passage.register === "fact") return unchanged(NOTES.fact[language]);
  async function askModel() {
    const texts = await wordedByModel(context, [markedWords(passage)], {
      task: operation ?? "custom",
      language: passage.language,
      ...(markedWords(passage) !== passage.field.trimEnd() && { partOf: passage.field }),
      ...(!operation && { wish: instruction, facts: passage.entry?.lines ?? [] }),
    });
    // Only one text was sent, so only the first answer counts. An empty string passes through ??
    // unchanged and keeps its meaning, that nothing true came.
    return texts?.[0] ?? null;
  }
  // Undefined means that nobody has asked yet. Null means that the model was asked and stayed
  // silent, so it is not asked a second time.
  const proposed = request.proposed === undefined ? await askModel() : request.proposed;
  const checked = proposed ? await check(proposed) : undefined;
  const removedFigures = checked?.removedFigures ?? 0;
  // For "shorter" the wording must really lose characters: against 40 marked characters, a
  // proposal of 40 is passed over and one of 39 is taken.
  const isWanted = (words: string) =>
    words !== markedWords(passage) && (operation !== "shorter" || words.length < markedWords(passage).length);
  if (checked?.text && isWanted(checked.text))
    return changed(fieldWith(passage, checked.text), removedFigures, NOTES.byModel[language]);

  const wasWithheld = proposed === "" || (checked !== undefined && checked.text !== proposed);
  if (!operation) {
    // Free wishes have no rules to fall back on, so silence of the model is an error here. For an
    // operation the code below still has an answer.
    if (proposed === null) throw cannotFollow(context);
    return unchanged(NOTES[wasWithheld ? "withheld" : "custom"][language]);
  }
  const { text, changes, unknownWords } = await rewordInTurn(context, passage, operation);
  const onWords = noteOnWords(operation === "fix" ? unknownWords : [], language);
  const facts = operation === "rewrite" || operation === "stronger" ? await request.facts() : undefined;
  const line = within(text, passage.margins).trimEnd();
  // A line that already has a figure gets no detail from a card.
  const detailed = facts && !hasFigure(line) ? withDetail(line, passage, facts) : null;
  if (detailed && !detailed.isShown) {
    const grounds = { mayUse: [line, ...textsOfStatement(detailed.card)], alsoTrue: [] };
    // The detail may draw on this line and its own card only, and it is used whole or not at all.
    if (checkProposal(detailed.text, passage, grounds).text === detailed.text) {
      const why = [reasonFor(changes, language), NOTES.addsDetail[language]];
      return changed(fieldWith(passage, detailed.text), removedFigures, ...why);
    }
  }
  if (text !== passage.field) return changed(text, removedFigures, reasonFor(changes, language), onWords);
  // A wording that was held back is the more telling reason, so it comes before the general
  // explanation.
  const why = wasWithheld ? NOTES.withheld[language] : whyUnchanged(passage, operation, language, detailed?.isShown);
  return unchanged(why, onWords);
}

/**
 * Trying again helps only where a model is connected, so without one the message lists what the
 * rules understand.
 */
function cannotFollow({ services }: Assisting): Refusal {
  return hasModel(services)
    ? new Refusal(422, "The language model did not answer. Try again, or choose one of the rewrites.")
    : new Refusal(
        422,
        "No language model is connected, so only simple requests work: “shorter”, “plainer”, “past tense”, “replace … with …”, “remove …”. What is new you can type into the line yourself.",
      );
}
