// Odalie: the call engine, and the screens that show it.
import { publish } from "../common/surface";
import { useVoiceCall } from "./core/use-voice-call";
import { zmvCall } from "./core/zmv-call";

declare module "../common/surface" {
  interface Surface {
    useVoiceCall: typeof useVoiceCall;
  }
}
publish({ zmvCall, useVoiceCall });
