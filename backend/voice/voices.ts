import type { VoiceOnOffer } from "../../core/contract/voice-settings";
import type { Settings } from "../settings";

type Voices = readonly [VoiceOnOffer, ...VoiceOnOffer[]];

const BUILT_IN: Voices = [{ id: "slt", name: "Odalie", accent: "American English", source: "generated" }];

const served = (id: string, name: string): VoiceOnOffer => ({
  id,
  name,
  accent: "English, German and Thai",
  source: "generated",
});

/** The names that speech servers of the common protocol share, as far as they read as female. */
const SERVED: Voices = [
  served("alloy", "Alloy"),
  served("coral", "Coral"),
  served("nova", "Nova"),
  served("sage", "Sage"),
  served("shimmer", "Shimmer"),
];

/** What Odalie can speak with. The first one is hers until an administrator chooses another. */
export const voicesOnOffer = ({ speech }: Settings): Voices => (speech ? SERVED : BUILT_IN);
