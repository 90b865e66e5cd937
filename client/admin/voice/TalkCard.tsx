/*
 * Draws the main switches of the voice agent: whether it is on, its name, daily minutes, greeting
 * language, thinking model and the two pages where it greets. These fields are read from `draft`
 * and written through `change`, one field at a time. Whom the settings apply to is kept apart from
 * the draft and travels through `scope` and `setScope`. The card stores nothing itself, so the
 * parent has to keep both and hand them back.
 */
import { EVERYBODY, LONGEST_AGENT_NAME, MINUTES_PER_DAY } from "../../../core/contract/voice-bounds";
import { ENGLISH_NAMES, LANGUAGE_CODES } from "../../../core/text/language";
import { Field } from "../../kit/fields/Field";
import { Select } from "../../kit/fields/Select";
import { Tick } from "../../kit/fields/Tick";
import { Card, Columns } from "../../kit/page/layout";
import { NumberField } from "../parts/NumberField";
import type { FormCardProps } from "./form";

/**
 * The empty value is a choice of its own, the caller's language, and comes first. The rest follows
 * `LANGUAGE_CODES` in its order, so a code added there appears here by itself.
 */
const LANGUAGES = [
  { value: "", label: "the caller's language" },
  ...LANGUAGE_CODES.map((value) => ({ value, label: ENGLISH_NAMES[value] })),
] as const;

interface Props extends FormCardProps {
  /**
   * Each entry serves as both the stored value and the visible label.
   */
  models: readonly string[];
  /**
   * Only adds the note at the bottom of the card; it locks no control and does not change the
   * scope.
   */
  hasOwnSettings: boolean;
  /**
   * Undefined when there is no account to save for, and then the narrower scope is not offered.
   */
  accountId: string | undefined;
  /** Whose record the next save writes. */
  scope: string;
  /**
   * Takes the chosen option's value, which is either `EVERYBODY` or the account id itself.
   */
  setScope: (scope: string) => void;
}

/** Whether Odalie is there, for how long, and who thinks for her. */
export function TalkCard({ draft, change, models, hasOwnSettings, accountId, scope, setScope }: Props) {
  // Built anew at each draw, so the `push` below touches no shared list. Without an account there
  // is one option; with the id "a1" there are two, `EVERYBODY` and "a1".
  const scopes = [{ value: EVERYBODY, label: "everybody" }];
  if (accountId) scopes.push({ value: accountId, label: "my account only" });
  // While `draft.enabled` is off the two greeting ticks are disabled but keep their values, so
  // switching the agent on again brings back the earlier choice. The speaking model is shown as
  // plain text, since this card offers no way to change it.
  return (
    <Card title="Talk it through">
      <p className="dim">
        She reads what the check measured, what a system pulled out, the confirmed evidence and the timeline, and asks
        the person the questions only they can answer. Their words are saved as ordinary answers, and both resumes are
        written from those.
      </p>
      <Tick label="On" checked={draft.enabled} onChange={(enabled) => change({ enabled })} />
      <Columns least={160}>
        <Field
          label="Her name"
          maxLength={LONGEST_AGENT_NAME}
          value={draft.agent_name}
          onChange={(agent_name) => change({ agent_name })}
        />
        <NumberField
          label="Minutes a person a day"
          {...MINUTES_PER_DAY}
          value={draft.minutes_per_day}
          onChange={(minutes_per_day) => change({ minutes_per_day })}
        />
        <Select
          label="Greets in"
          hint="The built-in voice speaks English only."
          options={LANGUAGES}
          value={draft.greeting_language}
          onChange={(greeting_language) => change({ greeting_language })}
        />
        <Select
          label="Thinking model"
          options={models.map((value) => ({ value, label: value }))}
          value={draft.backend_model}
          onChange={(backend_model) => change({ backend_model })}
        />
      </Columns>
      <p className="dim">{`She speaks on ${draft.live_model}.`}</p>
      <Tick
        label="Greet people on the one-click resume page"
        disabled={!draft.enabled}
        checked={draft.landing_guide_oneclick}
        onChange={(landing_guide_oneclick) => change({ landing_guide_oneclick })}
      />
      <Tick
        label="Greet people on the resume generator page"
        disabled={!draft.enabled}
        checked={draft.landing_guide_generator}
        onChange={(landing_guide_generator) => change({ landing_guide_generator })}
      />
      <p className="dim">
        She greets on those two pages only. There she explains what the page does and can do nothing else, because that
        session is made without tools. Each page gives a visitor two minutes a day, counted by the backend.
      </p>
      <Select label="Applies to" options={scopes} value={scope} onChange={setScope} />
      {hasOwnSettings && (
        <p className="dim">Your own account uses settings of its own. They end when you save for everybody.</p>
      )}
    </Card>
  );
}
