import { type FormEvent, useState } from "react";
import type { LONGEST_SAID } from "../../../core/contract/voice-channel";
import { Button } from "../../kit/buttons/Button";
import { Field } from "../../kit/fields/Field";
import { PERSONS_OWN } from "../page/guards";
import "./conversation.css";

const LONGEST_TYPED: typeof LONGEST_SAID = 2_000;

/** What is typed counts as said by the person, so only the person types here. */
export function Typing({ onSend }: { onSend: (text: string) => void }) {
  const [text, setText] = useState("");
  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (!text.trim()) return;
    setText("");
    onSend(text);
  };
  return (
    <form className="zmv-typing" onSubmit={submit} {...PERSONS_OWN}>
      <Field
        label="Message Odalie"
        hideLabel
        placeholder="Type a reply to Odalie…"
        maxLength={LONGEST_TYPED}
        autoComplete="off"
        value={text}
        onChange={setText}
      />
      <Button type="submit" icon="send" disabled={!text.trim()}>
        Send
      </Button>
    </form>
  );
}
