import type { ShownVoiceSettings, VoiceSettingsChange } from "../../../core/contract/voice-settings";

/** What a card of the form needs: the record as it is on screen, and a way to change some of its fields. */
export interface FormCardProps {
  draft: ShownVoiceSettings;
  change: (fields: Partial<ShownVoiceSettings>) => void;
}

/** The form as it is sent. */
export function changeOf(draft: ShownVoiceSettings, scope: string): VoiceSettingsChange {
  return {
    scope,
    enabled: draft.enabled,
    voice: draft.voice,
    agentName: draft.agent_name,
    backendModel: draft.backend_model,
    minutesPerDay: draft.minutes_per_day,
    greetingLanguage: draft.greeting_language,
    welcomeGreeting: draft.welcome_greeting,
    scheduler: draft.scheduler,
    calLink: draft.cal_link,
    calEventTypeId: draft.cal_event_type_id,
    meetingMinutes: draft.meeting_minutes,
    instructions: draft.instructions,
    backendInstructions: draft.backend_instructions,
    landingGuideOneclick: draft.landing_guide_oneclick,
    landingGuideGenerator: draft.landing_guide_generator,
  };
}
