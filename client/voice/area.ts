// Odalie: the call engine, and the screens that show it.
import { publish } from "../common/surface";
import { useVoiceCall } from "./core/use-voice-call";
import { zmvCall } from "./core/zmv-call";
import { OdaliePortrait } from "./ui/OdaliePortrait";
import { VoiceAgenda } from "./ui/VoiceAgenda";
import { VoiceConversation } from "./ui/VoiceConversation";
import { VoiceOdalie } from "./ui/VoiceOdalie";

const PIECES = { useVoiceCall, OdaliePortrait, VoiceAgenda, VoiceConversation, VoiceOdalie };

type Pieces = typeof PIECES;

declare module "../common/surface" {
  interface Surface extends Pieces {}
}
publish({ zmvCall, ...PIECES });
