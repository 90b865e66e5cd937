import { VOICES } from "../../core/contract/workspace";
import type { LanguageCode } from "../../core/text/language";
import { evidenceOf } from "../store/evidences";
import { resumeInWork } from "../store/resumes";
import type { Asker } from "./ask";

type Voice = (typeof VOICES)[number];

/** Voices of one language. In the others the person sounds as usual. */
const OF_ONE_LANGUAGE: Partial<Record<Voice, { language: LanguageCode; sound: string }>> = {
  "formal German": { language: "de", sound: "formal" },
  "conversational English": { language: "en", sound: "conversational" },
  "simple Thai": { language: "th", sound: "simple" },
};

const THAI: Partial<Record<string, string>> = {
  formal: " Write formal Thai.",
  conversational: " Write conversational Thai.",
};

/** How the person wants to sound in a document's language, as a part of the instructions; "" for the usual way. */
export async function voiceFor({ services: { database }, ownerKey }: Asker, language: LanguageCode): Promise<string> {
  const { target } = await evidenceOf(database, await resumeInWork(database, ownerKey));
  const [usual, ...others] = VOICES;
  const voice = others.find((one) => one === target.voice);
  const own = voice && OF_ONE_LANGUAGE[voice];
  const sound = own ? own.language === language && own.sound : voice;
  const wish = sound ? ` Sound ${sound} rather than ${usual}, by the choice of words alone: it adds no statement.` : "";
  return wish + ((language === "th" && THAI[target.thaiFormality ?? ""]) || "");
}
