// What was set right in a copy is kept with the résumé, so that whatever is written later has it too.
import type { AtsProfile } from "../../core/contract/ats";
import type { EntryHead } from "../../core/contract/correction";
import type { Deliverable } from "../../core/contract/deliverable";
import type { ResumeDoc } from "../../core/contract/resume";
import type { OwnText } from "../../core/evidence/own-texts";
import { answersWith, cardsWith, withNewConfirmed } from "../../core/tailoring/set-right";
import type { Circumstances } from "../actions/action";
import { type Asker, readingOfText } from "../ats/readings";
import { cardsOfResume, replaceCards } from "../store/cards";
import { evidenceOf, ownersWordOf, saveInEvidence } from "../store/evidences";
import { changeResumes, findResume } from "../store/resumes";
import { followCareer } from "../workspace/career";
import { settingRight } from "./apart";

/** The edit itself is saved already. What is not taken over now is offered on the way to further documents. */
export const keepSetRight = (...edit: Parameters<typeof takeOver>) =>
  takeOver(...edit).catch((failure) => {
    console.warn(`An edited copy was not taken into its owner's record. ${failure}`);
    return undefined;
  });

/** The profile of the text that was checked, as it stands now; nothing where the edit was for this job alone. */
async function takeOver(
  context: Asker & Circumstances,
  { content, change_log: changes }: Deliverable<"tailored_resume">,
  after: ResumeDoc,
  confirmed?: EntryHead,
): Promise<{ text: string; profile: AtsProfile } | undefined> {
  const { services, ownerKey, sender } = context;
  const { database, now } = services;
  const resume = content.resumeUid ? await findResume(database, ownerKey, content.resumeUid) : undefined;
  if (!resume?.text) return undefined;
  const { reading } = await readingOfText(context, resume.text);
  const evidence = { ownerKey, resumeId: resume.id };

  async function keep(): Promise<OwnText[] | undefined> {
    const word = await ownersWordOf(database, evidence.resumeId);
    const edit = { before: content.doc, after, changes, ...(confirmed && { confirmed }) };
    const made = await settingRight(sender, { edit, known: { reading, word, today: now() } });
    if (!made) return undefined;
    const isKept = await changeResumes(database, ownerKey, async () => {
      // Their career was corrected on another page meanwhile: what is said there stays.
      if (JSON.stringify(await ownersWordOf(database, evidence.resumeId)) !== JSON.stringify(word)) return false;
      const { corrections, texts } = made;
      await saveInEvidence(database, evidence, "corrections", corrections);
      const { answers } = await evidenceOf(database, evidence.resumeId);
      await saveInEvidence(database, evidence, "answers", answersWith(texts, answers));
      const cards = await cardsOfResume(database, evidence.resumeId);
      if (cards.length) await replaceCards(database, evidence, cardsWith(texts, cards));
      return true;
    });
    return isKept ? made.texts : keep();
  }
  const texts = await keep();
  if (!texts) return undefined;
  const profile = await followCareer(context, resume);
  await changeResumes(database, ownerKey, async () => {
    const cards = await cardsOfResume(database, evidence.resumeId);
    if (cards.length) await replaceCards(database, evidence, withNewConfirmed(texts, cards));
  });
  return { text: resume.text, profile };
}
