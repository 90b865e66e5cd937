import type { Claim } from "../../contract/deliverable";
import { type Facts, statementsOf } from "../../evidence/facts";
import type { LanguageCode } from "../../text/language";
import { sentencesIn, sharedStems, stemsOf } from "../../text/words";
import { enlargesClaim } from "../../wording/claim-size";
import { unsupported } from "../guard/guard";
import { withoutStop } from "../sentences";
import type { Edit } from "./merge";

/** Of a line's telling words, so many stand in a summary that retells it. */
const LEAST_RETOLD = 0.6;

/**
 * The texts that a change took out because the person no longer stands by them: their card is gone, or says less or
 * something else now. No score may bring them back. `claims` are those of the version before.
 */
export function withdrawnIn(edits: readonly Edit[], claims: readonly Claim[], facts: Facts, language: LanguageCode) {
  const confirmed = new Map(statementsOf(facts).map(({ cardId, claim }) => [cardId, claim]));
  const cardOf = new Map(claims.map(({ text, cardId }) => [text, cardId]));
  const gone = claims.filter(({ cardId }) => cardId && !confirmed.has(cardId)).map(({ text }) => stemsOf(text));

  function retellsGone(text: string): boolean {
    const stems = stemsOf(text);
    return gone.some((line) => sharedStems(line, stems) / line.size >= LEAST_RETOLD);
  }

  function isWithdrawn({ old, new: text }: Edit): boolean {
    const cardId = cardOf.get(old);
    if (cardId) {
      const claim = confirmed.get(cardId);
      if (claim === undefined || (enlargesClaim(old, claim) && enlargesClaim(old, text))) return true;
    } else if (retellsGone(old) && !retellsGone(text)) return true;
    // What the new text says too, such as the years that the writer counted, is not why the old one went.
    return unsupported(old, facts, { language }).some(({ written }) => !text.includes(written));
  }
  // Of a summary, only the sentences that went.
  const lostIn = ({ old, new: text }: Edit) => sentencesIn(old).filter((part) => !text.includes(withoutStop(part)));
  return edits.filter((edit) => edit.old && isWithdrawn(edit)).flatMap(lostIn);
}
