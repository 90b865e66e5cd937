/*
 * Handles the requests to reword text on a résumé page. A request names a document; from it come
 * the passage that was marked and the facts that may back a new wording. One action rewords a
 * single passage by a given operation, the other collects suggestions for several passages and
 * sums them up in one note. Bad passages are refused with 422 before any rewording starts on them.
 */
import { type Facts, statementsOf } from "../../../core/evidence/facts";
import { NOTES } from "../../../core/writing/assistant/notes";
import { type Asked, type Passage, passageOf } from "../../../core/writing/assistant/passage";
import { markedWords } from "../../../core/writing/assistant/proposal";
import { action } from "../../actions/action";
import { Refusal } from "../../http/refusal";
import { hasModel } from "../../model/ask";
import { findResumeDocument, resumeOfDocument } from "../../store/documents";
import { findResume } from "../../store/resumes";
import { factsInWork, factsOfResume } from "../../workspace/facts";
import { type Assisting, reword } from "./reword";
import { suggest } from "./suggest";

/** Of one field. Every rule runs on each line, and a page holds fewer. */
const MOST_LINES = 100;

/** A draft is stored nowhere: then the sent words are all there is, and its evidence is the one in work. */
async function openDocument(context: Assisting, id: string) {
  const { services, ownerKey, language } = context;
  // The lookup goes by the owner's key, so an id that is not found under it, such as somebody
  // else's, leaves doc undefined and is handled as a draft with the caller's own evidence.
  const doc = (await findResumeDocument(services.database, ownerKey, id))?.content.doc;
  return {
    passageAt(asked: Asked): Passage {
      if (!asked.fieldText.trim()) throw new Refusal(422, "That part of the page cannot be edited on its own.");
      // Counts pieces, not line breaks: 99 breaks make 100 lines and pass, 100 breaks make 101 and
      // are refused.
      if (asked.fieldText.split("\n").length > MOST_LINES)
        throw new Refusal(422, "This text has too many lines for the assistant. Split it into smaller parts.");
      const passage = passageOf(asked, doc, language);
      if (passage) return passage;
      throw new Refusal(
        422,
        "Those words appear more than once in this line, or not as marked. Mark a shorter, unique phrase.",
      );
    },
    /** None for a résumé of the builder, which has no evidence. */
    async facts(): Promise<Facts | undefined> {
      if (!doc) return (await factsInWork(context)).facts;
      const resumeId = await resumeOfDocument(services.database, ownerKey, id);
      const resume = resumeId && (await findResume(services.database, ownerKey, resumeId));
      return resume ? factsOfResume(context, resume) : undefined;
    },
  };
}

export const assistantActions = [
  action("ce_assist_scope", (_, { services }) => ({ ok: true, takesAnyWish: hasModel(services) })),

  action("ce_assist_text", async ({ deliverableId, op, instruction, ...asked }, context) => {
    const document = await openDocument(context, deliverableId);
    // The facts go along as a function that has not been called, so their lookups wait until
    // reword asks for them.
    return reword(context, { passage: document.passageAt(asked), op, instruction, facts: document.facts });
  }),

  action("ce_assist_rewrite", async ({ deliverableId, passages }, context) => {
    const document = await openDocument(context, deliverableId);
    // Loaded once and shared by all passages, which then run side by side. Promise.all keeps their
    // order, and one refused passage fails the whole request.
    const facts = await document.facts();
    const answers = await Promise.all(
      passages.map(async (asked) => {
        // One mark on a rule or an empty field does not spoil the others.
        if (passages.length > 1 && !asked.fieldText.trim())
          return { path: asked.path, before: "", options: [], dropped: false };
        const passage = document.passageAt(asked);
        return { path: asked.path, before: markedWords(passage), ...(await suggest(context, passage, facts)) };
      }),
    );
    const hasCards = facts && statementsOf(facts).some(({ cardId }) => cardId);
    const hasOptions = answers.some(({ options }) => options.length);
    // Options without any card behind the facts give noCards; cards without any options give
    // nothingInCards. Missing facts count as no cards.
    const why = hasOptions ? (hasCards ? "fromCards" : "noCards") : hasCards ? "nothingInCards" : "noCardsAtAll";
    return {
      ok: true,
      groups: answers.map(({ dropped, ...group }) => group),
      note: NOTES[why][context.language],
      dropped: answers.some(({ dropped }) => dropped),
    };
  }),
];
