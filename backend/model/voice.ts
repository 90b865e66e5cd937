import { VOICES } from "../../core/contract/workspace";
import { evidenceOf } from "../store/evidences";
import { resumeInWork } from "../store/resumes";
import type { Asker } from "./ask";

/** How the person wants to sound, as a part of the instructions; "" for the usual way. */
export async function voiceFor({ services: { database }, ownerKey }: Asker): Promise<string> {
  const { target } = await evidenceOf(database, await resumeInWork(database, ownerKey));
  const [usual, ...others] = VOICES;
  const voice = others.find((one) => one === target.voice);
  return voice ? ` Sound ${voice} rather than ${usual}, by the choice of words alone: it adds no statement.` : "";
}
