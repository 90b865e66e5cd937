/*
 * Saves and deletes the cards of the resume in work. A save first refuses blanks that were left in
 * and looks up the job, then loads or creates the card, applies the patch, checks the room and
 * stores it, all within one change of the evidence. A card that cannot be found ends in the same
 * 404 for both actions.
 */
import { randomUUID } from "node:crypto";
import { MEGABYTE } from "../../core/contract/fields";
import { ownCard, patched, shownCard } from "../../core/evidence/card-changes";
import type { KeptCard } from "../../core/evidence/cards";
import { jobNamed } from "../../core/evidence/place-line";
import { MOST_CARDS } from "../../core/evidence/statements";
import { hasBlank } from "../../core/evidence/topics";
import { action } from "../actions/action";
import { type Asker, settledReading } from "../ats/readings";
import { Refusal } from "../http/refusal";
import { cardsOfResume, findCard, removeCard, saveCard, sizeOfCards } from "../store/cards";
import type { Database } from "../store/engine/database";
import { findInWork } from "../store/resumes";
import { changeEvidence } from "./in-work";

/** Every load of the workspace carries them all. */
const ROOM = { cards: MOST_CARDS + 200, length: 2 * MEGABYTE };

export const cardActions = [
  action("ce_save_card", async ({ card: patch }, owner) => {
    // Flattened by one level, so that texts inside list fields are searched for blanks too.
    const told = Object.values(patch).flat();
    if (told.some((text) => typeof text === "string" && hasBlank(text)))
      throw new Refusal(400, "Replace what stands in [brackets] with your own words.");
    const job = patch.place ? await jobInWork(owner, patch.place) : undefined;
    return changeEvidence(owner, async (evidence) => {
      const { database } = owner.services;
      // A patch without an id makes a new card under a random id; one with an id must find its
      // card in this resume.
      const before = patch.id ? await storedCard(database, evidence.resumeId, patch.id) : ownCard(randomUUID());
      const card = patched(before, patch, job);
      // Judged on the patched card, so a patch may leave the claim out as long as the stored card
      // has one.
      if (!card.claim) throw new Refusal(400, "Say what you did before you save the card.");
      // A patch that leaves the claim alone and does not make the card longer skips the check, so
      // small changes still work when the evidence is full.
      if (!patch.id || patch.claim !== undefined || JSON.stringify(card).length > JSON.stringify(before).length) {
        const { count, length } = await sizeOfCards(database, evidence.resumeId);
        // The number of cards only stops new ones, the length stops edits too. It is the length
        // before this save, so the last card let in may go past it.
        if ((!patch.id && count >= ROOM.cards) || length >= ROOM.length)
          throw new Refusal(409, "This evidence is full. Start a new one for further cards.");
      }
      await saveCard(database, evidence, card);
      return { card: shownCard(card) };
    });
  }),

  action("ce_delete_card", ({ id }, owner) =>
    changeEvidence(owner, async (evidence) => {
      if (!(await removeCard(owner.services.database, evidence, id))) throw cardIsGone();
    }),
  ),
];

/** Reading a long text takes a while, so it is done before the change. */
async function jobInWork(asker: Asker, name: string) {
  // Without a resume in work there is no job to find, which ends in the same refusal as an unknown
  // name.
  const resume = await findInWork(asker.services.database, asker.ownerKey);
  const cards = resume ? await cardsOfResume(asker.services.database, resume.id) : [];
  const job = resume && jobNamed(await settledReading(asker, resume), name, cards);
  if (!job) throw new Refusal(409, "This job is not in your resume any more. Choose another one.");
  return job;
}

async function storedCard(database: Database, resumeId: string, id: string): Promise<KeptCard> {
  const card = await findCard(database, resumeId, id);
  if (!card) throw cardIsGone();
  return card;
}

const cardIsGone = () => new Refusal(404, "This card is not there any more. Reload the page.");
