/** The name of the radio buttons of both lists of voices: one is chosen out of all. */
export const VOICE_GROUP = "zmv-voice";
