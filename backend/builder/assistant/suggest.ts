/*
 * Gathers rewrite options for one passage from three sources: the model, a detail out of an
 * evidence card, and the plain rewrite by rules. The rules and the model run side by side, and the
 * rules' line is then the base for the card detail and for the checks. Proposals from the model
 * and the cards go through checkProposal, and duplicates or texts equal to the present field are
 * removed at the end. The result also says whether a proposal was dropped, so that the caller can
 * tell.
 */
import type { RewriteOption } from "../../../core/contract/assist";
import type { Facts } from "../../../core/evidence/facts";
import { reasonFor } from "../../../core/wording/reasons";
import { within } from "../../../core/wording/rule";
import { NOTES } from "../../../core/writing/assistant/notes";
import type { Passage } from "../../../core/writing/assistant/passage";
import { checkProposal, fieldWith, markedWords } from "../../../core/writing/assistant/proposal";
import { type Card, cardOf, withDetail } from "../../../core/writing/assistant/suggestions";
import { textsOfFacts, textsOfStatement } from "../../../core/writing/guard/true-texts";
import { covers } from "../../../core/writing/lines";
import { giveWay } from "../../http/give-way";
import { wordedByModel } from "../../model/wording";
import type { Assisting } from "./reword";
import { rewordInTurn } from "./rules-in-turn";

interface Proposal {
  text: string;
  why: string;
  card: Card | undefined;
}

async function proposalOfModel(context: Assisting, passage: Passage, card: Card | undefined): Promise<Proposal[]> {
  if (passage.register === "fact") return [];
  const words = markedWords(passage);
  // Where a card says no more than the line, there is nothing to work in.
  const facts = [...new Set(card ? textsOfStatement(card) : [])].filter((fact) => fact && !covers(words, fact));
  const texts = await wordedByModel(context, [words], {
    language: passage.language,
    ...(words !== passage.field.trimEnd() && { partOf: passage.field }),
    ...(facts.length ? { task: "evidence", facts } : { task: "rewrite" }),
  });
  // A model that did not answer gives an empty list, and the other two sources still stand.
  return (texts ?? []).map((text) => ({ text, why: NOTES.byModel[context.language], card }));
}

/** The options for one passage, each held against the passage and the one card that it names. */
export async function suggest(context: Assisting, passage: Passage, facts: Facts | undefined) {
  const { language, sender } = context;
  // Each half goes through all cards, and six passages may come at once.
  await giveWay(sender.network);
  const [worded, ofModel] = await Promise.all([
    rewordInTurn(context, passage, "rewrite"),
    proposalOfModel(context, passage, facts && cardOf(passage, facts)),
  ]);
  await giveWay(sender.network);
  const line = within(worded.text, passage.margins).trimEnd();
  const detailed = facts && withDetail(line, passage, facts);
  const ofCards = detailed && !detailed.isShown ? [{ ...detailed, why: NOTES.addsDetail[language] }] : [];
  // The wider evidence is handed over as true but not as usable; only the line and the proposal's
  // own card go into mayUse.
  const alsoTrue = [...passage.elsewhere, ...(facts ? textsOfFacts(facts) : [])];

  let dropped = false;
  const options = [...ofModel, ...ofCards].flatMap(({ text: proposed, why, card }): RewriteOption[] => {
    const mayUse = [line, ...(card ? textsOfStatement(card) : [])];
    // An empty proposal skips the check and counts as dropped.
    const { text, removedFigures } = proposed
      ? checkProposal(proposed, passage, { mayUse, alsoTrue })
      : { text: null, removedFigures: 0 };
    // Also set when the check cut a proposal back to the very words already marked, as nothing of
    // it is left to offer.
    dropped ||= text === null || (text !== proposed && text === markedWords(passage));
    if (text === null) return [];
    // The card is named only if the text says more than the line did without it.
    const evidence = card && !covers(line, text) ? [{ id: card.cardId, claim: card.claim }] : [];
    return [{ text, fieldText: fieldWith(passage, text), why, evidence, removedFigures }];
  });
  const wordingOnly = {
    text: line,
    fieldText: worded.text,
    why: reasonFor(worded.changes, language),
    evidence: [],
    removedFigures: 0,
  };
  // The first of equal texts wins, so the model's come before the card's and the plain rewrite
  // comes last. With the field at A and texts B, B, A, only the first B stays.
  const distinct = [...options, wordingOnly].filter(
    ({ fieldText }, at, all) =>
      fieldText !== passage.field && all.findIndex((other) => other.fieldText === fieldText) === at,
  );
  return { options: distinct, dropped };
}
