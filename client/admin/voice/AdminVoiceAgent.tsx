/*
 * Loads the voice agent's settings, keeps an edited draft beside the saved state and writes the
 * draft back when Save is pressed. The cards that edit settings share this draft and alter it
 * through change, and the save bar sends it. When the settings for everybody are saved, the
 * revision last seen goes along, so that the backend can refuse to overwrite a newer state.
 * Someone who is not an administrator gets a notice instead of the form.
 */
import { useEffect, useRef, useState } from "react";
import { EVERYBODY, FIXED_RULES } from "../../../core/contract/voice-bounds";
import type { ShownVoiceSettings, VoiceSettingsReply } from "../../../core/contract/voice-settings";
import { useAuth } from "../../access/auth";
import { ceApi } from "../../access/ce-api";
import { BackendError } from "../../access/workspace-request";
import { send } from "../../common/events";
import { messageOf } from "../../common/texts";
import { useLeaveWarning } from "../../common/use-leave-warning";
import { Button } from "../../kit/buttons/Button";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import { Columns } from "../../kit/page/layout";
import { SaveBar } from "../parts/SaveBar";
import { useDraft } from "../parts/use-draft";
import type { TabProps } from "../workspace/tab-props";
import { BookingCard } from "./BookingCard";
import { changeOf } from "./form";
import { MeetingTestCard } from "./MeetingTestCard";
import { InstructionCards, WelcomeCard } from "./PromptCards";
import { RecentCalls } from "./RecentCalls";
import { TalkCard } from "./TalkCard";
import { VoiceCard } from "./VoiceCard";
import "./voice.css";

/** Sets up Odalie for everybody, tries her in a meeting and shows what her calls brought. */
export function AdminVoiceAgent({ onError }: Pick<TabProps, "onError">) {
  const { account } = useAuth();
  const [data, setData] = useState<VoiceSettingsReply | null>(null);
  const { draft, saved, edit, keep } = useDraft<ShownVoiceSettings>();
  // TalkCard can switch this; it decides what changeOf builds and whether a revision is sent with
  // it.
  const [scope, setScope] = useState(EVERYBODY);
  const [saving, setSaving] = useState(false);
  const [done, setDone] = useState("");
  /** Of the record for everybody, as it was last seen here. */
  const revision = useRef(0);
  // Compares the two objects by identity, not field by field.
  useLeaveWarning(draft !== saved);

  useEffect(() => {
    // Turned off on unmount and before the effect runs again, so that a late reply is ignored. The
    // effect depends on onError: a caller that passed a new function on each drawing would have
    // the settings loaded again each time.
    let open = true;
    ceApi("ce_voice_settings").then(
      (reply) => {
        if (!open) return;
        setData(reply);
        // Without admin rights no draft is set, and the notice below takes the place of the form.
        if (!reply.admin) return;
        keep(reply.settings, null);
        revision.current = reply.settings.revision;
      },
      (failure) => open && onError(messageOf(failure, "Could not load the voice agent settings.")),
    );
    return () => {
      open = false;
    };
  }, [keep, onError]);

  if (!data) return <p role="status">Loading the voice agent…</p>;
  if (!data.admin || !draft) return <p>The voice agent is set by administrators.</p>;

  // Also clears the success note, which no longer fits once the draft has moved on from what was
  // saved.
  function change(fields: Partial<ShownVoiceSettings>) {
    setDone("");
    edit((current) => ({ ...current, ...fields }));
  }

  // Works on the copy passed in, as the draft can change while the request runs; keep gets that
  // copy beside the reply.
  async function save(sent: ShownVoiceSettings) {
    setSaving(true);
    setDone("");
    onError("");
    try {
      // Any other scope sends no revision, since the one held here belongs to the record for
      // everybody.
      const replaces = scope === EVERYBODY ? { replaces: revision.current } : {};
      const reply = await ceApi("ce_voice_settings_set", { ...changeOf(sent, scope), ...replaces });
      setData(reply);
      if (reply.admin) {
        keep(reply.settings, sent);
        if (scope === EVERYBODY) revision.current = reply.settings.revision;
        setDone(`Saved as revision ${reply.settings.revision}. The next call uses it.`);
      }
      send("zm:voice-settings");
    } catch (failure) {
      // Another administrator was faster. A second press replaces their settings knowingly.
      if (failure instanceof BackendError && typeof failure.data.revision === "number")
        revision.current = failure.data.revision;
      // The draft is not touched on a failure, so what was typed stays. With revision 1 held and 2
      // in the refusal, the next press for everybody sends 2.
      onError(messageOf(failure, "Could not save."));
    }
    setSaving(false);
  }

  const form = { draft, change };
  return (
    <>
      <Columns least={340}>
        <TalkCard
          {...form}
          models={data.backendModels}
          hasOwnSettings={data.hasOwnSettings}
          accountId={account?.id}
          scope={scope}
          setScope={setScope}
        />
        <VoiceCard {...form} voices={data.voices} />
      </Columns>
      <BookingCard {...form} mode={data.mode} calKeySet={data.calKeySet} />
      <MeetingTestCard enabled={draft.enabled} onStart={() => onError("")} />
      {draft.backend_model === FIXED_RULES && (
        <ZmInfo tone="warn" title="Fixed rules think for her">
          The texts below are for a language model. While fixed rules think for her, they are kept and change nothing.
        </ZmInfo>
      )}
      <WelcomeCard {...form} />
      <InstructionCards {...form} />
      <SaveBar>
        <Button variant="coral" busy={saving} onClick={() => void save(draft)}>
          {saving ? "Saving…" : "Save"}
        </Button>
        <span className="dim">{`Revision ${saved?.revision ?? 0}`}</span>
        {done && <span role="status">{done}</span>}
      </SaveBar>
      <RecentCalls calls={data.calls} />
    </>
  );
}
