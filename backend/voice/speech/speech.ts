import type { VoiceSettings } from "../../../core/contract/voice-settings";
import type { LanguageCode } from "../../../core/text/language";
import type { Settings } from "../../settings";
import { SAMPLE_RATE } from "../media/messages";
import { builtInVoice } from "./built-in-voice";
import type { Mouth, Speech } from "./ears-and-mouth";
import { speechServer } from "./speech-server";

type Greeting = Pick<VoiceSettings, "greeting_language">;

/** The conversation is held in the language of its greeting. */
export const languageOfCall = ({ greeting_language }: Greeting, wanted: LanguageCode): LanguageCode =>
  greeting_language || wanted;

/** The same where she has to be heard: guides show no text, and of the built-in voice's languages there is one. */
export const spokenLanguage = ({ speech }: Settings, greeting: Greeting, wanted: LanguageCode): LanguageCode =>
  speech ? languageOfCall(greeting, wanted) : "en";

const READ_CHARACTERS_A_SECOND = 15;

/** Sentence after sentence appears as fast as it would be said. */
const writing: Mouth = {
  isSilent: true,
  say: async (sentence) => new Int16Array(Math.round((SAMPLE_RATE * sentence.length) / READ_CHARACTERS_A_SECOND)),
  rest() {},
};

/** What one call speaks and hears with. `voice` is a name that the speech server knows. */
export function speechFor({ speech }: Settings, voice: string, firstSentence: string, language: LanguageCode): Speech {
  if (!speech) return { mouth: language === "en" ? builtInVoice(firstSentence) : writing, ears: null };
  const server = speechServer(speech, voice);
  return { mouth: server, ears: server };
}
