import { type ReactNode, useState } from "react";
import { messageOf } from "../../common/texts";
import { Button } from "../buttons/Button";
import { Field } from "../fields/Field";
import { Notice } from "../notice/Notice";
import { Sentence } from "../page/Sentence";
import { ZmDialog } from "./ZmDialog";

interface TypedConfirmationProps {
  title: string;
  /** What will be gone. */
  children: ReactNode;
  /** What the person has to type: a word in capitals, or an e-mail address in any. */
  expected: string;
  /** The way out, and what cannot be undone. */
  keepLabel: string;
  removeLabel: string;
  /** For a failure that brings no sentence. */
  failedText: string;
  onClose: () => void;
  /** Gets the text as it was typed. The host shows the outcome; after a failure the person can try again. */
  onConfirm: (typed: string) => Promise<void>;
}

const MONOSPACED = { fontFamily: "var(--font-mono)" };

/** Asks for a typed word before work is destroyed. While that runs, nothing closes the dialog. */
export function TypedConfirmation(props: TypedConfirmationProps) {
  const { title, children, expected, keepLabel, removeLabel, failedText, onClose, onConfirm } = props;
  const [typed, setTyped] = useState("");
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState("");
  const isAddress = expected.includes("@");
  const isMeant = isAddress ? typed.trim().toLowerCase() === expected.toLowerCase() : typed === expected;

  async function confirm() {
    setBusy(true);
    setError("");
    try {
      await onConfirm(typed.trim());
    } catch (failure) {
      setError(messageOf(failure, failedText));
    }
    setBusy(false);
  }

  return (
    <ZmDialog
      art="reset"
      title={title}
      onClose={busy ? undefined : onClose}
      actions={
        <>
          <Button disabled={busy} onClick={onClose}>
            {keepLabel}
          </Button>
          <Button variant="danger" disabled={!isMeant} busy={busy} onClick={() => void confirm()}>
            {busy ? "Deleting…" : removeLabel}
          </Button>
        </>
      }
    >
      {children}
      <Field
        label={
          isAddress ? (
            <Sentence text="Type {name} to confirm" name={<strong>{expected}</strong>} />
          ) : (
            `Type ${expected} to confirm`
          )
        }
        style={isAddress ? undefined : MONOSPACED}
        value={typed}
        onChange={(text) => setTyped(isAddress ? text : text.toUpperCase())}
        placeholder={isAddress ? expected : undefined}
        disabled={busy}
        autoComplete="off"
        autoCapitalize={isAddress ? "none" : "characters"}
        spellCheck={false}
      />
      <Notice>{error}</Notice>
    </ZmDialog>
  );
}

interface RemovedDialogProps {
  title: string;
  /** What is gone. */
  children: ReactNode;
  onClose: () => void;
}

/** What follows such a confirmation: the work is destroyed, and there is nothing left to decide. */
export function RemovedDialog({ title, children, onClose }: RemovedDialogProps) {
  return (
    <ZmDialog
      art="reset"
      title={title}
      onClose={onClose}
      actions={
        <Button variant="coral" onClick={onClose}>
          Close
        </Button>
      }
    >
      {children}
    </ZmDialog>
  );
}
