/*
 * Turns a person's text, or nothing for a blank page, into a stored résumé within one request. The
 * slow part runs first: the look is chosen, then the text is read, turned into facts, proofread
 * and written. Only the short storing part runs in the owner's turn, after a second look at the
 * cooldown, because requests of the same owner may run side by side until then. Document, build
 * entry and the dropping of the reading follow in that order, and the answer is the résumé as it
 * was stored.
 */
import { buildNotes, withUnplaced } from "../../core/builder/build";
import { emptyPage } from "../../core/builder/empty-page";
import type { ReadActionFields } from "../../core/contract/actions/all";
import { isEnoughToBuild } from "../../core/contract/builder";
import { factsOfReading, languageOfReading } from "../../core/evidence/gather";
import { settled } from "../../core/evidence/settled";
import { RT_CATALOG } from "../../core/pages/catalogue/catalogue";
import type { Reading } from "../../core/reading/reading";
import type { LanguageCode } from "../../core/text/language";
import { skillName } from "../../core/trades/skills/vocabulary";
import type { Look } from "../../core/writing/resume/resume";
import type { Written } from "../../core/writing/written";
import { action, type Circumstances } from "../actions/action";
import { read, refuseEndless } from "../ats/read";
import { digestOf, ownersWordOn } from "../ats/readings";
import type { Owner } from "../ats/resume-in-work";
import { writing } from "../documents/apart";
import { proofreadFor } from "../heavy/proofread-facts";
import { giveWay } from "../http/give-way";
import { Refusal } from "../http/refusal";
import { noteDocumentReady } from "../store/account-mails";
import { addBuild } from "../store/builds";
import { designsOf } from "../store/designs";
import { addDocument } from "../store/documents";
import { inOwnersTurn } from "../store/owner-keys";
import { dropUnusedReading, findReading } from "../store/readings";
import { demandFor } from "../workspace/demand";
import { builtResume } from "./built-resume";
import { cooldownOf, refuseWhileCooling } from "./cooldown";

type Order = ReadActionFields<"ce_oneclick_generate">;
/**
 * This language is the one the person reads notes in. The language of the résumé comes with the
 * order, and the two may differ.
 */
type Context = Owner & Pick<Circumstances, "sender"> & { language: LanguageCode };

/** A design that is gone meanwhile gives way to the writer's own. */
async function lookOf({ template: choice }: Order, { services, ownerKey }: Context): Promise<Look> {
  // The rowId is looked for only among the designs fetched for this owner key. A search that finds
  // nothing gives undefined, also when no template was chosen at all.
  const chosen =
    choice?.source === "generated"
      ? (await designsOf(services.database, ownerKey)).find(({ rowId }) => rowId === choice.rowId)
      : RT_CATALOG.find(({ id }) => id === choice?.id);
  return { template: chosen };
}

/** Of an uploaded file more was read than its text shows. */
async function readingOnce(context: Context, text: string): Promise<Reading> {
  const { services, ownerKey, sender } = context;
  // Looked up by the digest of the text, so text that was read before need not be read again.
  const kept = await findReading(services.database, ownerKey, digestOf(text));
  const { reading } = kept ?? (await read(sender, text));
  return settled(reading, await ownersWordOn(context, text));
}

/** The person is promised that their text is neither kept nor sent on: so no model is asked, and no change is logged. */
async function fromText(order: Order, look: Look, context: Context): Promise<{ written: Written; notes: string[] }> {
  const { kind, language, role } = order;
  const text = order.resumeData?.sourceText ?? "";
  const { services, sender, language: reader } = context;
  // Both checks stand before the reading, so refused text costs no heavy work.
  if (!isEnoughToBuild(text)) throw new Refusal(400, "Add your resume first: upload it or paste its text.");
  refuseEndless(text);
  const reading = await readingOnce(context, text);
  const target = { roles: role };
  const terms = role ? (await demandFor(services, target, reading)).terms : [];
  // Skill names must match the words of the text, not those of the order: a German text ordered in
  // English gets its target terms in German here, while the writing below is told "en".
  const own = languageOfReading(reading);
  await giveWay(sender.network);
  const read = factsOfReading(reading, { target, targetTerms: terms.map(({ skill }) => skillName(skill, own)) });

  // Kept in a variable because the notes need facts.mended, which tells what the proofreading
  // changed.
  const facts = await proofreadFor(context, withUnplaced(read, reading, language));
  // With no wordings, the facts alone decide where this runs. A thousand texts of 20 characters
  // count 1000 × (20 + 10) = 30,000, more than the 25,000 done in this process, so they go through
  // the queue to the child.
  const { written } = await writing(context, {
    order: { kind, language },
    material: { facts, resumeId: null, look },
    options: { language, reader, today: services.now() },
    wordings: new Map(),
  });
  // The notes are made from written as it came back, with its change log. Only the copy that gets
  // stored has the lists emptied.
  return {
    written: { ...written, change_log: [], blocked: [] },
    notes: buildNotes(reading, written, { mended: facts.mended, language, reader }),
  };
}

export const buildAction = action("ce_oneclick_generate", async (order, context) => {
  const { services, ownerKey } = context;
  const { database, now } = services;
  // Asked early so that somebody who has to wait does not set off a reading. It cannot settle the
  // matter alone, since another build may finish meanwhile.
  await refuseWhileCooling(context);
  const look = await lookOf(order, context);
  const { kind, language } = order;
  const { written, notes } = order.blank
    ? { written: emptyPage({ kind, language, look, today: now() }), notes: [] }
    : await fromText(order, look, context);

  return inOwnersTurn(database, ownerKey, async () => {
    // Another tab may have been quicker.
    await refuseWhileCooling(context);
    // With resumeId null the document belongs to no résumé on the shelf until adopt files it under
    // one.
    const { id } = await addDocument(database, ownerKey, written, { resumeId: null }, now());
    await addBuild(database, ownerKey, id, now());
    // The person was promised that what they uploaded for this is not kept.
    await dropUnusedReading(database, ownerKey, digestOf(order.resumeData?.sourceText ?? ""));
    // An empty page is a beginning, no document that somebody waits for.
    if (!order.blank) await noteDocumentReady(database, ownerKey, now());
    // Asked after the build was added, so this build counts. With builds at 10:00, 10:10 and
    // 10:20, the third answer already says that the next one can start at 10:30.
    return { deliverable: await builtResume(context, id), notes, ...(await cooldownOf(context)) };
  });
});
