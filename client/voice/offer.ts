/*
 * Hands three groups of names to `offer`, each with a function that imports its module only when
 * called.
 */
import { offer } from "../common/surface";

offer(
  () => import("./area"),
  [
    "zmvCall",
    "useVoiceCall",
    "VoiceCallBar",
    "OdalieSheet",
    "OdalieDraftEditor",
    "OdalieCard",
    "OdalieMeetingBadge",
    "VoiceAgentPanel",
  ],
);
offer(() => import("./meeting/area"), ["VoiceMeetingPage"]);
offer(() => import("./persona/area"), ["ZMOdalieMic"]);
