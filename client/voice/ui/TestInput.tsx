/*
 * Draws a form for typed test prompts. The caller owns the text, its status and the busy flag, and
 * hears of changes and of the submit through two callbacks.
 */
import { type FormEvent, useId } from "react";
import { Button } from "../../kit/buttons/Button";
import { TextArea } from "../../kit/fields/TextArea";

const LONGEST = 400;
/**
 * A fixed id, unlike the one for the remark, so only one such form may be on a page at a time.
 */
const FIELD = "zmv-admin-test-input";
const STATUS = `${FIELD}-status`;

export interface TestInputProps {
  testPrompt: string;
  testPromptStatus: string;
  testPromptBusy: boolean;
  onTestPromptChange: (text: string) => void;
  onTestPromptSubmit: () => void;
}

/** An administrator tries Odalie without speaking. */
export function TestInput(props: TestInputProps) {
  const { testPrompt, testPromptStatus, testPromptBusy, onTestPromptChange, onTestPromptSubmit } = props;
  const remark = useId();
  const submit = (event: FormEvent) => {
    // Without this the browser would submit the form itself and load the page anew.
    event.preventDefault();
    // No text is handed over, because the caller already holds it.
    onTestPromptSubmit();
  };
  return (
    <form className="zmv-test" aria-label="Temporary administrator test input" onSubmit={submit}>
      <TextArea
        id={FIELD}
        label="Temporary admin test input"
        aria-describedby={`${remark} ${STATUS}`}
        rows={2}
        maxLength={LONGEST}
        placeholder="Enter the prompt you want Odalie to receive…"
        value={testPrompt}
        onChange={onTestPromptChange}
      />
      <p id={remark}>Typed text is synthetic, not microphone speech.</p>
      <div>
        <p id={STATUS} role="status">
          {testPromptStatus ||
            `${testPrompt.length}/${LONGEST} · Synthetic text does not count as spoken answer evidence.`}
        </p>
        <Button small type="submit" busy={testPromptBusy} disabled={!testPrompt.trim()}>
          {testPromptBusy ? "Sending…" : "Send to Odalie"}
        </Button>
      </div>
    </form>
  );
}
