// Odalie: the call engine, and the screens that show it.
import { publish } from "../common/surface";
import { useVoiceCall } from "./core/use-voice-call";
import { zmvCall } from "./core/zmv-call";
import { OdalieMeetingBadge } from "./ui/badge/OdalieMeetingBadge";
import { OdalieCard } from "./ui/card/OdalieCard";
import { OdalieDraftEditor } from "./ui/OdalieDraftEditor";
import { OdalieDraftEmpty } from "./ui/OdalieDraftEmpty";
import { OdaliePortrait } from "./ui/OdaliePortrait";
import { OdalieSheet } from "./ui/OdalieSheet";
import { VoiceAgentPanel } from "./ui/panel/VoiceAgentPanel";
import { VoiceSlotPicker } from "./ui/slots/VoiceSlotPicker";
import { VoiceAgenda } from "./ui/VoiceAgenda";
import { VoiceCallBar } from "./ui/VoiceCallBar";
import { VoiceConversation } from "./ui/VoiceConversation";
import { VoiceOdalie } from "./ui/VoiceOdalie";

/**
 * Kept apart from the other published names because the type of this object also declares them on
 * Surface. A piece added here is published and typed at once.
 */
const PIECES = {
  useVoiceCall,
  OdalieDraftEmpty,
  OdaliePortrait,
  VoiceAgentPanel,
  VoiceAgenda,
  VoiceConversation,
  VoiceOdalie,
  VoiceSlotPicker,
};

/**
 * An interface can extend a named object type but not a typeof expression, hence the alias.
 */
type Pieces = typeof PIECES;

declare module "../common/surface" {
  // Merges with the Surface declared in that module and adds to it, so its other members stay.
  interface Surface extends Pieces {}
}
publish({ zmvCall, OdalieCard, OdalieDraftEditor, OdalieMeetingBadge, OdalieSheet, VoiceCallBar, ...PIECES });
