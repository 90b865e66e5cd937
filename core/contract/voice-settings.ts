import { z } from "zod";
import { id, language } from "./fields";
import {
  FIXED_RULES,
  LONGEST_AGENT_NAME,
  LONGEST_INSTRUCTIONS,
  LONGEST_WELCOME_GREETING,
  MEETING_MINUTES,
  MINUTES_PER_DAY,
} from "./voice-bounds";

/** "embed" is the page of an outside booking service, "api" the app's own slot picker. */
const bookingWay = z.enum(["off", "embed", "api"]);
export type BookingWay = z.infer<typeof bookingWay>;

/** "" is each caller's own. */
const greetingLanguage = language.or(z.literal(""));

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
  greeting_language: greetingLanguage.default(""),
  /** "" is the best there is: the configured language model, else the fixed rules. */
  backend_model: z.enum(["", FIXED_RULES]).default(""),
  landing_guide_oneclick: z.boolean().default(true),
  landing_guide_generator: z.boolean().default(true),
  /** The id of one of the voices on offer, fixed when a call starts; "" is the first of them. */
  voice: z.string().max(100).default(""),
  scheduler: bookingWay.default("api"),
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
export function bookingMode({ scheduler, cal_link }: VoiceSettings): BookingWay {
  return scheduler === "embed" && !cal_link ? "off" : scheduler;
}

const text = z.string().max(LONGEST_INSTRUCTIONS);

/** The settings as the administrators' form sends them; the backend holds them against the bounds above. */
export const voiceSettingsChange = z.object({
  /** `EVERYBODY`, or the id of the administrator's own account. */
  scope: id,
  /** The revision that the page last saw. When there is a newer one, it is refused and names that as `revision`. */
  replaces: z.int().optional(),
  enabled: z.boolean(),
  agentName: text,
  minutesPerDay: z.number(),
  greetingLanguage,
  backendModel: text,
  landingGuideOneclick: z.boolean(),
  landingGuideGenerator: z.boolean(),
  voice: text,
  scheduler: bookingWay,
  meetingMinutes: z.number(),
  /** The handle, or the whole address that it stands in. */
  calLink: text,
  calEventTypeId: z.number(),
  welcomeGreeting: text,
  instructions: text,
  backendInstructions: text,
});
export type VoiceSettingsChange = z.infer<typeof voiceSettingsChange>;

/** With the number that counts its saves; 0 when nobody has saved it. */
export type SavedVoiceSettings = VoiceSettings & { revision: number };

export interface VoiceOnOffer {
  id: string;
  name: string;
  accent: string;
  /** "natural" was recorded from a person, "generated" was made. */
  source: string;
}

/** A call as administrators see it: what it cost and what it brought, not what was said. */
export interface RecentCall {
  id: string;
  seconds: number;
  answers_saved: number;
  agenda_total: number;
  voice: string;
  /** "" while the call is open. */
  close_reason: string;
  started_at: string;
  owner_key: string;
}

/** As the form shows them: with names for what is left open in the record. */
export interface ShownVoiceSettings extends Omit<SavedVoiceSettings, "backend_model"> {
  backend_model: string;
  /** What she speaks on. */
  live_model: string;
}

export type VoiceSettingsReply =
  | { admin: false }
  | {
      admin: true;
      settings: ShownVoiceSettings;
      voices: VoiceOnOffer[];
      backendModels: string[];
      mode: BookingWay;
      /** For the administrator's own account other settings are in force. */
      hasOwnSettings: boolean;
      /** Whether an outside booking service has its key; left out where the app's own calendar keeps the times. */
      calKeySet?: boolean;
      calls: RecentCall[];
    };

/** Voices made from a person's recordings, where a connected service can make them. */
export interface OwnVoices {
  available?: boolean;
  /** False where no service is connected that could be given the right to make them. */
  hasProvider?: boolean;
  voices?: { id: string; name?: string }[];
}

/** What a person reads aloud to agree that a voice is made of theirs. Services name it in either form. */
export type ConsentPhrases =
  { language?: string; lang?: string; phrase?: string; text?: string }[] | Partial<Record<string, string>>;
