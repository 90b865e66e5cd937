/*
 * Offers the built-in voices as cards and, beneath them, a second chooser for an own voice. Both
 * get the same current value and the same callback, so they work on the single `voice` field of
 * the draft.
 */
import type { VoiceOnOffer } from "../../../core/contract/voice-settings";
import { ChoiceCards } from "../../kit/fields/ChoiceCards";
import { Card } from "../../kit/page/layout";
import { AdOdalieOwnVoice } from "./AdOdalieOwnVoice";
import type { FormCardProps } from "./form";
import { VOICE_GROUP } from "./voice-group";

export function VoiceCard({ draft, change, voices }: FormCardProps & { voices: readonly VoiceOnOffer[] }) {
  // Shared by both choosers: a pick in either one replaces whatever was picked in the other, since
  // only one id is kept.
  const choose = (voice: string) => change({ voice });
  return (
    <Card title="Her voice">
      <p className="dim">
        These are the voices of her live voice model that read as female. Natural ones were recorded from a person,
        generated ones were made. Her voice is fixed when a call starts, so a change takes effect on the next call.
      </p>
      <ChoiceCards
        hideLabel
        label="Her voice"
        name={VOICE_GROUP}
        options={voices.map(({ id, name, accent, source }) => ({
          value: id,
          title: <span translate="no">{name}</span>,
          text: `${accent} · ${source} · api name ${id}`,
        }))}
        value={draft.voice}
        onChoose={choose}
      />
      <AdOdalieOwnVoice chosen={draft.voice} onChoose={choose} />
    </Card>
  );
}
