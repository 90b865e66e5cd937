/*
 * Edits three long texts of one draft: the greeting for booked meetings, the conversation prompt
 * and the instructions for the thinking model. The text areas are controlled: their text comes
 * from `draft`, and each edit calls `change` with that one field. The placeholder lists only tell
 * the administrator what can be typed; nothing here fills them in or checks a text for them.
 */
import { LONGEST_INSTRUCTIONS, LONGEST_WELCOME_GREETING } from "../../../core/contract/voice-bounds";
import { Button } from "../../kit/buttons/Button";
import { TextArea } from "../../kit/fields/TextArea";
import { Card } from "../../kit/page/layout";
import type { FormCardProps } from "./form";
import { ZMV_WELCOME_SUGGESTION } from "./welcome-suggestion";

/**
 * The keys are the names exactly as they are typed between the double braces. `Placeholders` takes
 * its type from them, so a name without a meaning here does not compile.
 */
const MEANINGS = {
  userName: "the person's first name",
  agentName: "her own name",
  openCount: "how many questions are still open",
};

/** What the backend fills in when a call begins. */
function Placeholders({ names }: { names: readonly (keyof typeof MEANINGS)[] }) {
  // In the template literal only the inner `${name}` is replaced and the braces around it are
  // plain text: "userName" comes out as {{userName}}. `translate="no"` keeps a page translator
  // from changing a name that has to be typed literally.
  return (
    <ul className="voice-placeholders">
      {names.map((name) => (
        <li key={name}>
          <code className="mono" translate="no">{`{{${name}}}`}</code> <span className="dim">{MEANINGS[name]}</span>
        </li>
      ))}
    </ul>
  );
}

/**
 * The suggestion goes through the same `change` as typing and overwrites the whole greeting at
 * once, without asking. The button's wording is the only warning: it says "Replace" as soon as the
 * draft holds any text, and "Use" when it is empty.
 */
export function WelcomeCard({ draft, change }: FormCardProps) {
  return (
    <Card title="Welcome greeting for scheduled meetings">
      <p className="dim">
        Her first-turn cue when she joins a booked meeting. It guides her greeting and is no script that she reads out.
        Leave it blank for her usual Evidence greeting, which opens with the person's name too.
      </p>
      <Placeholders names={["userName", "agentName", "openCount"]} />
      <TextArea
        hideLabel
        label="Welcome greeting for scheduled meetings"
        rows={6}
        spellCheck={false}
        maxLength={LONGEST_WELCOME_GREETING}
        value={draft.welcome_greeting}
        onChange={(welcome_greeting) => change({ welcome_greeting })}
      />
      <Button small onClick={() => change({ welcome_greeting: ZMV_WELCOME_SUGGESTION })}>
        {draft.welcome_greeting ? "Replace with the suggested wording" : "Use the suggested wording"}
      </Button>
    </Card>
  );
}

/**
 * Both texts share one upper length, but each is measured by itself. Only the first card lists a
 * placeholder, the agent's name.
 */
export function InstructionCards({ draft, change }: FormCardProps) {
  return (
    <>
      <Card title="What she is told">
        <p className="dim">
          Her conversation prompt. Keep the headings "Backchannel policy", "Interruption policy" and "Delegation
          policy": her live voice model relies on them.
        </p>
        <Placeholders names={["agentName"]} />
        <TextArea
          hideLabel
          label="What she is told"
          rows={8}
          spellCheck={false}
          maxLength={LONGEST_INSTRUCTIONS}
          value={draft.instructions}
          onChange={(instructions) => change({ instructions })}
        />
      </Card>
      <Card title="What the thinking model is told">
        <p className="dim">
          The backend behind her: it records what the person said against the question it answers, and nothing else.
        </p>
        <TextArea
          hideLabel
          label="What the thinking model is told"
          rows={6}
          spellCheck={false}
          maxLength={LONGEST_INSTRUCTIONS}
          value={draft.backend_instructions}
          onChange={(backend_instructions) => change({ backend_instructions })}
        />
      </Card>
    </>
  );
}
