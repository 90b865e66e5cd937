import { z } from "zod";
import { type AppSettings, appSettings } from "../app-settings";
import { id, language, MEGABYTE } from "../fields";
import { PROMO_TYPES, type PromoSlot } from "../promo";
import { type ConsentPhrases, type OwnVoices, type VoiceSettingsReply, voiceSettingsChange } from "../voice-settings";
import { type ActionTable, reply } from "./table";

/** As a data address: half a minute has some 500 KB. */
const recording = z.string().max(4 * MEGABYTE);

export const executionVersion = z.enum(["v2", "v3"]);
export type ExecutionVersion = z.infer<typeof executionVersion>;

/** What administrators set, and how everybody reads it. */
export const ADMIN_ACTIONS = {
  ce_app_settings: { right: "open", reply: reply<AppSettings>() },

  /**
   * One setting at a time; the reply holds it as it is kept now. With `replaces`, the setting as the page last saw it, the
   * change is refused when another administrator has saved meanwhile: the refusal holds their setting under `current`.
   */
  ce_app_settings_set: {
    right: "admin",
    request: appSettings.partial().extend({ replaces: appSettings.partial().optional() }),
    reply: reply<Partial<AppSettings>>(),
  },

  /** Whether the caller sees the opportunity features. */
  ce_execution_version: { right: "owner", reply: reply<{ version: ExecutionVersion }>() },

  ce_execution_settings: {
    right: "admin",
    request: z.object({ accountIds: z.array(id).max(1_000) }),
    /** Only accounts with a version of their own are listed. */
    reply: reply<{ global: ExecutionVersion; settings: { scope: string; version: ExecutionVersion }[] }>(),
  },

  ce_execution_version_set: {
    right: "admin",
    /** The scope is "global" or an account's id. */
    request: z.object({ scope: id, version: executionVersion.or(z.literal("inherit")) }),
  },

  /** Announces a film or a picture for the promo panels; its bytes go to the address in the reply. */
  ce_ads_upload: {
    right: "admin",
    request: z.object({ contentType: z.enum(PROMO_TYPES), size: z.int().min(1) }),
    reply: reply<PromoSlot>(),
  },

  ce_ads_delete: { right: "admin", request: z.object({ path: id }) },

  /** Anybody signed in may ask; only administrators get more than the word that they are none. */
  ce_voice_settings: { right: "signed-in", reply: reply<VoiceSettingsReply>() },

  ce_voice_settings_set: {
    right: "admin",
    request: voiceSettingsChange,
    reply: reply<VoiceSettingsReply>(),
  },

  /** Opens an untracked test meeting for the administrator who asks, for an hour. */
  ce_voice_meeting_test_ticket: { right: "admin", reply: reply<{ testTicket: string }>() },

  ce_voice_custom_list: { right: "admin", reply: reply<OwnVoices>() },

  ce_voice_custom_phrases: { right: "admin", reply: reply<{ phrases?: ConsentPhrases }>() },

  ce_voice_custom_create: {
    right: "admin",
    load: "pictures",
    request: z.object({
      name: z.string().trim().min(2).max(40),
      language,
      consentAudio: recording,
      sampleAudio: recording,
    }),
    reply: reply<{ voiceId?: string }>(),
  },

  ce_voice_custom_delete: { right: "admin", request: z.object({ voiceId: id }) },
} satisfies ActionTable;
