import type { VoiceOnOffer } from "../../core/contract/voice-settings";

/** What Odalie can speak with. The first one is hers until an administrator chooses another. */
export const VOICES: readonly [VoiceOnOffer, ...VoiceOnOffer[]] = [
  { id: "slt", name: "Odalie", accent: "American English", source: "generated" },
];
