import { type FormEvent, useEffect, useRef, useState } from "react";
import type { LONGEST_SAID } from "../../../core/contract/voice-channel";
import { watchSize } from "../../common/watch-size";
import { Button } from "../../kit/buttons/Button";
import { Field } from "../../kit/fields/Field";
import { PERSONS_OWN } from "../page/guards";
import "./conversation.css";

const LONGEST_TYPED: typeof LONGEST_SAID = 2_000;

/** What is typed counts as said by the person, so only the person types here. */
export function Typing({ onSend }: { onSend: (text: string) => void }) {
  const [text, setText] = useState("");
  const form = useRef<HTMLFormElement>(null);

  // A card that comes while somebody types must not push the field out of sight.
  useEffect(() => {
    const follow = () => {
      if (form.current?.contains(document.activeElement)) form.current.scrollIntoView({ block: "nearest" });
    };
    return watchSize(document.body, follow);
  }, []);

  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (!text.trim()) return;
    setText("");
    onSend(text);
  };
  return (
    <form ref={form} className="zmv-typing" onSubmit={submit} {...PERSONS_OWN}>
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
