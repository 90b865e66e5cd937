import { z } from "zod";
import { LANGUAGE_CODES } from "./language";

export const MINUTES_PER_DAY = { least: 1, most: 120 } as const;
export const MEETING_MINUTES = { least: 5, most: 120 } as const;
export const LONGEST_AGENT_NAME = 40;
export const LONGEST_WELCOME_GREETING = 1_400;
const LONGEST_INSTRUCTIONS = 40_000;

/** Chosen as thinking model, it keeps a configured language model out of her turns. */
export const FIXED_RULES = "fixed rules";

const minutes = ({ least, most }: { least: number; most: number }) => z.int().min(least).max(most);

/**
 * What administrators decide about Odalie; calls, booked meetings and the landing-page guide follow it. A field that
 * nobody has saved yet has its default.
 */
export const voiceSettings = z.object({
  enabled: z.boolean().default(true),
  /** Stands for "{{agentName}}" in the texts below. */
  agent_name: z.string().trim().min(1).max(LONGEST_AGENT_NAME).default("Odalie"),
  /** The most call minutes one person may use a day. */
  minutes_per_day: minutes(MINUTES_PER_DAY).default(30),
  greeting_language: z.enum(LANGUAGE_CODES).default("en"),
  /** "" is the best there is: the configured language model, else the fixed rules. */
  backend_model: z.enum(["", FIXED_RULES]).default(""),
  landing_guide_oneclick: z.boolean().default(true),
  landing_guide_generator: z.boolean().default(true),
  /** The id of one of the voices on offer, fixed when a call starts; "" is the first of them. */
  voice: z.string().max(100).default(""),
  /** "embed" is the page of an outside booking service, "api" the app's own slot picker. */
  scheduler: z.enum(["off", "embed", "api"]).default("api"),
  meeting_minutes: minutes(MEETING_MINUTES).default(30),
  /** The handle of the meeting type on the outside booking service. */
  cal_link: z.string().max(200).default(""),
  cal_event_type_id: z.int().min(0).default(0),
  /** Her first-turn cue in a booked meeting; knows "{{userName}}", "{{agentName}}" and "{{openCount}}". */
  welcome_greeting: z.string().max(LONGEST_WELCOME_GREETING).default(""),
  /** Her conversation prompt. */
  instructions: z.string().max(LONGEST_INSTRUCTIONS).default(""),
  /** The prompt of the model that records answers. */
  backend_instructions: z.string().max(LONGEST_INSTRUCTIONS).default(""),
});

export type VoiceSettings = z.infer<typeof voiceSettings>;

/** How a meeting can be booked now. A way that lacks what it needs counts as "off". */
export function bookingMode({ scheduler, cal_link }: VoiceSettings): VoiceSettings["scheduler"] {
  return scheduler === "embed" && !cal_link ? "off" : scheduler;
}
