// A résumé is read once. What was read is kept with its text, and everything later is written from it.
import { hash } from "node:crypto";
import type { AtsProfile } from "../../core/contract/ats";
import { NOTHING_SAID, type OwnersWord } from "../../core/evidence/corrections";
import { settled } from "../../core/evidence/settled";
import type { Reading } from "../../core/reading/reading";
import type { KeptReading } from "../../core/reading/tidy-text";
import { Refusal } from "../http/refusal";
import type { Sender } from "../http/sender";
import { ownersWordOf } from "../store/evidences";
import { contentOf } from "../store/files";
import { inOwnersTurn } from "../store/owner-keys";
import { earlierSourceOf, findReading, saveReading } from "../store/readings";
import { saveProfile } from "../store/resume-checks";
import type { ResumeRow } from "../store/resumes";
import { layerOf } from "./ocr/text-of-pdf";
import { profileOf, read } from "./read";
import { type Owner, resumeOfText } from "./resume-in-work";

/** A handler's context. */
export type Asker = Owner & { sender: Sender };

/** Names a text. */
export const digestOf = (text: string) => hash("sha256", text);

/** Keeps what was read with the text by which it is asked for later. */
export async function keepReading({ services, ownerKey }: Owner, text: string, made: KeptReading): Promise<void> {
  const { database, now } = services;
  try {
    await inOwnersTurn(database, ownerKey, () => saveReading(database, ownerKey, digestOf(text), made, now()));
  } catch (failure) {
    // Whoever has used up their room for today is still told what we read.
    if (!(failure instanceof Refusal)) throw failure;
  }
}

/** What was read from a text, before any corrections. One that is not known yet is read, once. */
export async function readingOfText(asker: Asker, text: string): Promise<KeptReading> {
  const kept = await findReading(asker.services.database, asker.ownerKey, digestOf(text));
  if (kept) return kept;
  const made = (await readEarlierFile(asker, text)) ?? (await read(asker.sender, text));
  await keepReading(asker, text, made);
  return made;
}

/** Work from before readings were kept: where its file is still there, that says more than its text. */
async function readEarlierFile(asker: Asker, text: string): Promise<KeptReading | undefined> {
  const { services, ownerKey, sender } = asker;
  const { file, tidyText } = await earlierSourceOf(services.database, ownerKey, digestOf(text));
  const layer = file
    ? await layerOf(await contentOf(services.database, file), sender).catch(() => undefined)
    : undefined;
  if (layer?.text.trim()) return layer.made;
  return tidyText ? read(sender, tidyText) : undefined;
}

/** What a résumé says, as its owner has set it right. */
export async function settledReading(asker: Asker, { id, text }: Pick<ResumeRow, "id" | "text">): Promise<Reading> {
  const { reading } = await readingOfText(asker, text);
  return settled(reading, await ownersWordOf(asker.services.database, id));
}

/** What its owner has said of a text that may be a newer version of a résumé. */
export async function ownersWordOn(asker: Asker, text: string): Promise<OwnersWord> {
  const resume = await resumeOfText(asker, text);
  return resume ? ownersWordOf(asker.services.database, resume.id) : NOTHING_SAID;
}

/** The profile in a text that has just been read. */
export async function profileOfText(
  asker: Asker,
  text: string,
  made: KeptReading,
  fileName?: string | null,
): Promise<AtsProfile> {
  return settledProfile(asker, made, await ownersWordOn(asker, text), fileName);
}

/** The profile of a résumé's check, after its owner has said more about themselves. */
export async function renewProfile(asker: Asker, { id, text, file_name }: ResumeRow): Promise<AtsProfile> {
  const { database } = asker.services;
  const made = await readingOfText(asker, text);
  const profile = await settledProfile(asker, made, await ownersWordOf(database, id), file_name);
  await saveProfile(database, id, text, profile);
  return profile;
}

const settledProfile = (
  { sender, services }: Asker,
  { reading, tidyText }: KeptReading,
  word: OwnersWord,
  fileName?: string | null,
) => profileOf(sender, settled(reading, word), { fileName, tidyText, today: services.now() });
