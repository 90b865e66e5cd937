import type { LanguageCode } from "../../../core/contract/language";
import type { Settings } from "../../settings";
import { builtInVoice } from "./built-in-voice";
import type { Speech } from "./ears-and-mouth";
import { speechServer } from "./speech-server";

/** The built-in voice knows one language, so the conversation is held in it. */
export const spokenLanguage = ({ speech }: Settings, wanted: LanguageCode): LanguageCode => (speech ? wanted : "en");

/** What one call speaks and hears with. `voice` is a name that the speech server knows. */
export function speechFor({ speech }: Settings, voice: string, firstSentence: string): Speech {
  if (!speech) return { mouth: builtInVoice(firstSentence), ears: null };
  const server = speechServer(speech, voice);
  return { mouth: server, ears: server };
}
