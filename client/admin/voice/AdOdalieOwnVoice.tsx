/*
 * Lets an administrator record two takes, turn them into a custom voice, and pick or remove such
 * voices. useOwnVoices loads the list first and the consent phrases once voices turn out to be
 * available, while useTakes holds the recordings. Creating and removing both go through run, which
 * marks the work under way and shows a failure in the message line; after a success both load the
 * list again. The choice itself belongs to the parent, which learns of it through onChoose.
 */
import { useCallback, useEffect, useState } from "react";
import type { ConsentPhrases, OwnVoices } from "../../../core/contract/voice-settings";
import { LANGUAGE_CODES, type LanguageCode } from "../../../core/text/language";
import { ceApi } from "../../access/ce-api";
import { messageOf } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { ChoiceCards } from "../../kit/fields/ChoiceCards";
import { Field } from "../../kit/fields/Field";
import { Select } from "../../kit/fields/Select";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import { Columns, Stack } from "../../kit/page/layout";
import { consentPhraseOf } from "./consent-phrase";
import { type TakeKind, useTakes } from "./use-takes";
import { VOICE_GROUP } from "./voice-group";

/**
 * The Record type demands a name for each language code, so a new code does not compile until it
 * has one here.
 */
const OWN_NAMES: Record<LanguageCode, string> = { en: "English", de: "Deutsch", th: "ไทย" };
const LANGUAGES = LANGUAGE_CODES.map((value) => ({ value, label: OWN_NAMES[value], isName: true }));
/**
 * Counted in the trimmed name, so spaces alone do not unlock the button.
 */
const SHORTEST_NAME = 2;

const BUTTONS: Record<TakeKind, { first: string; again: string }> = {
  consent: { first: "Record the consent phrase", again: "Record the consent again" },
  sample: { first: "Record the sample (10–30 seconds)", again: "Record the sample again" },
};

interface Props {
  chosen: string;
  onChoose: (voice: string) => void;
}

/** Voices made from recordings of one person. Choosing one only fills in the form around this block. */
export function AdOdalieOwnVoice({ chosen, onChoose }: Props) {
  const { list, phrases, reload } = useOwnVoices();
  const [language, setLanguage] = useState<LanguageCode>("en");
  const [name, setName] = useState("");
  const [work, setWork] = useState<"creating" | "removing" | null>(null);
  const [message, setMessage] = useState("");
  const { takes, recording, toggle, drop } = useTakes(setMessage);
  const phrase = consentPhraseOf(phrases, language);

  // Clears the old message before the task starts, so a message that the task sets itself stays.
  // work returns to null after a failure too, which unlocks the buttons again.
  async function run(kind: "creating" | "removing", task: () => Promise<void>) {
    setWork(kind);
    setMessage("");
    try {
      await task();
    } catch (failure) {
      setMessage(messageOf(failure, "That did not work. Try again."));
    }
    setWork(null);
  }

  const create = (consentAudio: string, sampleAudio: string) =>
    run("creating", async () => {
      const fields = { name: name.trim(), language, consentAudio, sampleAudio };
      const { voiceId } = await ceApi("ce_voice_custom_create", fields);
      setMessage(
        "Created. Choose it below to give it to Odalie; a call already running keeps the voice it started with.",
      );
      // Reached only when the request has succeeded. If it throws, the takes and the name stay for
      // another attempt.
      drop();
      setName("");
      await reload();
      // Comes after the reload, so that the list has been read again before the new voice is
      // chosen. reload does not throw when the list request fails, so this line is reached even
      // then.
      if (voiceId) onChoose(voiceId);
    });

  // The button for the chosen voice is disabled, which keeps the form from holding the id of a
  // voice removed here.
  const remove = (voiceId: string) =>
    run("removing", async () => {
      await ceApi("ce_voice_custom_delete", { voiceId });
      await reload();
    });

  const takeRow = (kind: TakeKind) => {
    // While one kind records, the button of the other is locked, so the two takes cannot overlap.
    // The button of the running take stays usable, as it is the one that stops it.
    const take = takes[kind];
    const { first, again } = BUTTONS[kind];
    return (
      <div className="voice-take">
        <Button icon="mic" disabled={recording !== null && recording !== kind} onClick={() => toggle(kind)}>
          {recording === kind ? "Stop recording" : take ? again : first}
        </Button>
        {/* biome-ignore lint/a11y/useMediaCaption: what somebody has just said into their own microphone */}
        {take && <audio controls src={take.audio} />}
      </div>
    );
  };

  const { consent, sample } = takes;
  return (
    <Stack className="voice-own" gap={3}>
      <h3>A voice of her own</h3>
      {!list && <p role="status">Looking…</p>}
      {list?.available === false && <NotAvailable {...list} />}
      {list && list.available !== false && (
        <>
          <p className="dim">
            Two recordings of the same person, in a quiet room: one reading the consent phrase, one of ordinary speech
            between ten and thirty seconds. The voice service builds the voice and returns it. Zelmora keeps no copy of
            the audio.
          </p>
          {list.voices && list.voices.length > 0 && (
            <ChoiceCards
              hideLabel
              label="Her own voices"
              name={VOICE_GROUP}
              options={list.voices.map((voice) => ({
                value: voice.id,
                title: <span translate="no">{voice.name || voice.id}</span>,
                text: `her own voice · ${voice.id}`,
                action: (
                  <Button
                    small
                    variant="ghost"
                    disabled={work !== null || voice.id === chosen}
                    onClick={() => void remove(voice.id)}
                  >
                    Remove
                  </Button>
                ),
              }))}
              value={chosen}
              onChoose={onChoose}
            />
          )}
          <Columns least={160}>
            <Field label="Name" placeholder="Odalie" value={name} onChange={setName} />
            <Select label="Consent language" options={LANGUAGES} value={language} onChange={setLanguage} />
          </Columns>
          {phrase && <blockquote translate="no">{`“${phrase}”`}</blockquote>}
          {takeRow("consent")}
          {takeRow("sample")}
          <Button
            variant="primary"
            disabled={!consent || !sample || name.trim().length < SHORTEST_NAME || work !== null}
            busy={work === "creating"}
            onClick={() => consent && sample && void create(consent.audio, sample.audio)}
          >
            {work === "creating" ? "Sending to the voice service…" : "Create the voice"}
          </Button>
        </>
      )}
      {message && <p role="status">{message}</p>}
    </Stack>
  );
}

interface VoiceList extends OwnVoices {
  /** Why the list could not be had. */
  error?: string;
}

function useOwnVoices() {
  const [list, setList] = useState<VoiceList | null>(null);
  const [phrases, setPhrases] = useState<ConsentPhrases>();

  const reload = useCallback(async () => {
    // null brings back the waiting text and hides the form meanwhile. Name, language and takes
    // survive, as their state sits in the component and not in the hidden fields.
    setList(null);
    // A failure is turned into an unavailable list that carries its reason, so callers need no
    // catch.
    setList(
      await ceApi("ce_voice_custom_list").catch((failure) => ({ available: false, error: messageOf(failure, "") })),
    );
  }, []);
  useEffect(() => void reload(), [reload]);

  // Voices count as available unless the field is exactly false. After a failed phrase request
  // this stays true, so the effect does not ask again until a reload has set the list to null and
  // back.
  const needsPhrases = list !== null && list.available !== false && !phrases;
  useEffect(() => {
    // Without a phrase on screen a voice can still be made.
    if (needsPhrases)
      ceApi("ce_voice_custom_phrases").then(
        (reply) => setPhrases(reply.phrases),
        () => {},
      );
  }, [needsPhrases]);

  return { list, phrases, reload };
}

/**
 * Only an explicit false means that no service is connected. A failed list request leaves
 * hasProvider unset and ends in the second note, with the standard sentence if the reason is
 * empty.
 */
function NotAvailable({ error, hasProvider }: VoiceList) {
  if (hasProvider === false)
    return (
      <ZmInfo icon="mic">
        No service that makes voices is connected to this installation. The voices above are the choice.
      </ZmInfo>
    );
  return (
    <ZmInfo icon="mic">
      <p>{error || "The voice service cannot make custom voices yet."}</p>
      <p>The service may first have to allow them for your key. Until then the voices above are the choice.</p>
    </ZmInfo>
  );
}
