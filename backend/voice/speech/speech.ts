import type { VoiceSettings } from "../../../core/contract/voice-settings";
import type { LanguageCode } from "../../../core/text/language";
import type { Settings } from "../../settings";
import { builtInVoice } from "./built-in-voice";
import type { Speech } from "./ears-and-mouth";
import { speechServer } from "./speech-server";

/** The conversation is held in the language of its greeting. The built-in voice knows only one. */
export const spokenLanguage = (
  { speech }: Settings,
  { greeting_language }: Pick<VoiceSettings, "greeting_language">,
  wanted: LanguageCode,
): LanguageCode => (speech ? greeting_language || wanted : "en");

/** What one call speaks and hears with. `voice` is a name that the speech server knows. */
export function speechFor({ speech }: Settings, voice: string, firstSentence: string): Speech {
  if (!speech) return { mouth: builtInVoice(firstSentence), ears: null };
  const server = speechServer(speech, voice);
  return { mouth: server, ears: server };
}
