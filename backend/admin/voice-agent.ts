/*
 * Reads and changes the settings of the voice agent, for everybody or as an administrator's
 * private trial. A change is checked for scope and voice, turned into a record by `recordOf`,
 * checked against the schema and written in turn with other saves. `overview` builds the reply for
 * reading and saving alike. The two are counterparts: `recordOf` stores an empty text where the
 * default model or voice was chosen, and `overview` fills in whichever is the default at the time
 * of asking.
 */
import { EVERYBODY, FIXED_RULES, MEETING_MINUTES, MINUTES_PER_DAY } from "../../core/contract/voice-bounds";
import {
  bookingMode,
  type SavedVoiceSettings,
  type VoiceSettings,
  type VoiceSettingsChange,
  type VoiceSettingsReply,
  voiceSettings,
} from "../../core/contract/voice-settings";
import { action, adminAct } from "../actions/action";
import { Refusal } from "../http/refusal";
import type { Services } from "../services";
import type { AccountRow } from "../store/accounts";
import { inTurn } from "../store/engine/in-turn";
import { latestCalls } from "../store/voice-calls";
import {
  deleteOwnVoiceSettings,
  hasOwnVoiceSettings,
  readVoiceSettings,
  writeVoiceSettings,
} from "../store/voice-settings";
import { issueTestTicket } from "../voice/test-ticket";
import { voicesOnOffer } from "../voice/voices";
import { savedMeanwhile } from "./saved-meanwhile";

/** What is wrong with a field that the form cannot keep within its bounds. */
const OUT_OF_BOUNDS: Partial<Record<PropertyKey, string>> = {
  agent_name: "Give her a name of at most 40 characters.",
  minutes_per_day: `A person can have ${MINUTES_PER_DAY.least} to ${MINUTES_PER_DAY.most} minutes a day.`,
  meeting_minutes: `A meeting can last ${MEETING_MINUTES.least} to ${MEETING_MINUTES.most} minutes.`,
};

const MOST_CALLS = 20;

const noOwnVoices = () => new Refusal(503, "No service that makes voices is connected to this installation.");

/** How administrators set up Odalie and try her. */
export const voiceAgentActions = [
  // The form starts at "everybody", so it shows that record: a private one would be published with the next save.
  action("ce_voice_settings", async (_, { services, account }) =>
    account.role === "admin"
      ? overview(services, account, await readVoiceSettings(services.database))
      : { admin: false },
  ),

  adminAct("ce_voice_settings_set", "Voice agent settings changed", async (change, { services, account }) => {
    // A private trial can be set up for one's own account, not for somebody else's.
    if (change.scope !== EVERYBODY && change.scope !== account.id)
      throw new Refusal(400, "Voice settings are for everybody or for your own account.");
    // Checked on the change itself, because the record below no longer names the voice when it is
    // the default one.
    if (!voicesOnOffer(services.settings).some(({ id }) => id === change.voice))
      throw new Refusal(400, "Choose one of the voices on offer.");
    // The first issue decides the sentence: its field is looked up in OUT_OF_BOUNDS, and a field
    // without an entry there is reported as a text that is too long.
    const read = voiceSettings.safeParse(recordOf(change, services));
    if (!read.success)
      throw new Refusal(
        400,
        OUT_OF_BOUNDS[read.error.issues[0]?.path[0] ?? ""] ?? "One of the texts is too long to be saved.",
      );
    const { database } = services;
    // Reading the revision, comparing it and writing happen in one turn. Otherwise two saves could
    // both read revision 4, both find it unchanged, and the second would overwrite the first
    // unnoticed.
    return inTurn(database, "voice settings", async () => {
      // This is the revision of everybody's record, also when the scope is private, because that
      // is the record the form was filled from.
      const { revision } = await readVoiceSettings(database);
      // A change that names no revision is written without this comparison.
      if (change.replaces !== undefined && change.replaces !== revision) throw savedMeanwhile({ revision });
      // What is settled for everybody ends the administrator's own trial.
      if (change.scope === EVERYBODY) await deleteOwnVoiceSettings(database, account.id);
      return overview(services, account, await writeVoiceSettings(database, change.scope, read.data));
    });
  }),

  adminAct("ce_voice_meeting_test_ticket", "Test meeting opened", async (_, { services, account }) => ({
    testTicket: await issueTestTicket(services, account),
  })),

  action("ce_voice_custom_list", () => ({ available: false, hasProvider: false })),
  action("ce_voice_custom_phrases", () => ({})),
  action("ce_voice_custom_create", () => {
    throw noOwnVoices();
  }),
  action("ce_voice_custom_delete", () => {
    throw noOwnVoices();
  }),
];

/** The models that may think for her, the one that does so by itself first. */
function modelsOf({ settings: { model } }: Services): [string, ...string[]] {
  // The list has at least one entry, which lets `recordOf` and `overview` take the first without a
  // check. With no model connected, the fixed rules are the best choice.
  return model ? [model.name, FIXED_RULES] : [FIXED_RULES];
}

/**
 * Turns the form's names into the store's. The defaults become empty texts: with "wordsmith"
 * connected, choosing it stores "" and choosing the fixed rules stores their name. The voice is
 * treated the same way. Values stay unknown until the schema has read them.
 */
function recordOf(change: VoiceSettingsChange, services: Services): Record<keyof VoiceSettings, unknown> {
  const [bestModel] = modelsOf(services);
  return {
    enabled: change.enabled,
    agent_name: change.agentName,
    minutes_per_day: change.minutesPerDay,
    greeting_language: change.greetingLanguage,
    // Nobody who leaves the best model chosen wants to keep out a better one that is connected later.
    backend_model: change.backendModel === bestModel ? "" : change.backendModel,
    landing_guide_oneclick: change.landingGuideOneclick,
    landing_guide_generator: change.landingGuideGenerator,
    voice: change.voice === voicesOnOffer(services.settings)[0].id ? "" : change.voice,
    scheduler: change.scheduler,
    meeting_minutes: change.meetingMinutes,
    cal_link: bookingHandle(change.calLink),
    cal_event_type_id: change.calEventTypeId,
    welcome_greeting: change.welcomeGreeting,
    instructions: change.instructions,
    backend_instructions: change.backendInstructions,
  };
}

/** "zelmora/odalie", also when the whole address of that page was pasted. */
function bookingHandle(link: string): string {
  // Drops the scheme and whatever follows a question mark or hash, so a pasted address and a typed
  // one look alike from here on.
  const address = link.trim().replace(/^https?:\/\/|[?#].*/g, "");
  // Empty pieces go, and with them a slash at the end. A first piece with a dot is taken for the
  // host and left out: host, "zelmora" and "odalie" become "zelmora/odalie". A blank link has no
  // pieces and gives "".
  const [first = "", ...rest] = address.split("/").filter(Boolean);
  return (first.includes(".") ? rest : [first, ...rest]).join("/");
}

async function overview(
  services: Services,
  account: AccountRow,
  settings: SavedVoiceSettings,
): Promise<VoiceSettingsReply> {
  const { speech } = services.settings;
  const backendModels = modelsOf(services);
  const voices = voicesOnOffer(services.settings);
  // Taken across all accounts, up to MOST_CALLS; their start times are turned into ISO texts for
  // the reply below.
  const calls = await latestCalls(services.database, MOST_CALLS);
  return {
    admin: true,
    settings: {
      ...settings,
      // One that is not on offer any more is not spoken with either.
      voice: voices.some(({ id }) => id === settings.voice) ? settings.voice : voices[0].id,
      backend_model: settings.backend_model || backendModels[0],
      live_model: speech ? new URL(speech.url).host : "the built-in voice",
    },
    voices: [...voices],
    backendModels,
    mode: bookingMode(settings),
    hasOwnSettings: await hasOwnVoiceSettings(services.database, account.id),
    calls: calls.map(({ started_at, ...call }) => ({ ...call, started_at: started_at.toISOString() })),
  };
}
