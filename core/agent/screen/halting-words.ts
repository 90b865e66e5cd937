/** Whoever chooses the agent's moves says these words when a screen looks dangerous; she stops at them. */
const HALTING_WORDS = /prompt injection|phishing|suspicious instruction|unexpected security warning/i;

export const mentionsDanger = (message: string) => HALTING_WORDS.test(message);
