/*
 * Sets up a person for tests through the same actions that a browser would call: sign in, bring a
 * résumé, read its cards and confirm them one after the other. The requests it hands back carry
 * that person's access token, fetched anew for each call.
 */
import type { EvidenceCard } from "../../../core/contract/workspace";
import { signedInPerson, type TestBackend } from "../../testing/backend";
import { browserOf } from "../../testing/browser";

/** Somebody signed in who has brought a résumé and confirmed all its cards. */
export async function applicant(backend: TestBackend, cvText: string) {
  const { account, accessToken, sessionToken, ownerKey } = await signedInPerson(backend);
  const ask = (action: string, fields: object = {}) => browserOf(backend).ask(action, fields, accessToken());
  await ask("ce_diagnose", { cvText, acknowledgeSensitive: true });
  const { cards, evidence }: { cards: EvidenceCard[]; evidence: { id: string } } = await ask("ce_get_workspace");
  for (const { id } of cards) await ask("ce_save_card", { card: { id, confidence: "confirmed" } });
  return {
    ask,
    account,
    accessToken,
    sessionToken,
    ownerKey,
    resumeId: evidence.id,
    // The first card whose claim contains the words, or undefined. It searches the cards as read
    // before they were confirmed.
    cardId: (words: string) => cards.find(({ claim }) => claim.includes(words))?.id,
    generate: (fields: object = {}) => ask("ce_generate", { kind: "ats_resume", language: "en", ...fields }),
  };
}
