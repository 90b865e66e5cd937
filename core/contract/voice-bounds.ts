/** The scope of the settings that hold for everybody; any other one is an account's id. */
export const EVERYBODY = "global";

export const MINUTES_PER_DAY = { least: 1, most: 120 } as const;
export const MEETING_MINUTES = { least: 5, most: 120 } as const;
export const LONGEST_AGENT_NAME = 40;
export const LONGEST_WELCOME_GREETING = 1_400;
export const LONGEST_INSTRUCTIONS = 40_000;

/** Chosen as thinking model, it keeps a configured language model out of her turns. */
export const FIXED_RULES = "fixed rules";
