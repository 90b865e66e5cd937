/*
 * Holds the typed prompt, its status line and a busy flag for one form, and sends the prompt
 * through the call object, which gets the status setter to report progress.
 */
import { useState } from "react";
import { messageOf } from "../../../common/texts";
import { zmvCall } from "../../core/zmv-call";

/** What an administrator types in place of speaking, and what became of it. */
export function useTestPrompt() {
  const [testPrompt, setPrompt] = useState("");
  const [testPromptStatus, setStatus] = useState("");
  const [testPromptBusy, setBusy] = useState(false);

  async function submitTestPrompt() {
    if (testPromptBusy) return;
    setBusy(true);
    setStatus("Sending the synthetic prompt to Odalie.");
    try {
      await zmvCall.sendAdminTestInput(testPrompt, setStatus);
      // Cleared only after a successful send, so a failed prompt stays in the field for another
      // try.
      setPrompt("");
      setStatus("Odalie's reply has started in the conversation.");
    } catch (failure) {
      setStatus(messageOf(failure, "The test input could not be sent."));
    }
    // Reached after success and failure alike, because the catch does not rethrow.
    setBusy(false);
  }

  return {
    testPrompt,
    testPromptStatus,
    testPromptBusy,
    onTestPromptSubmit: () => void submitTestPrompt(),
    onTestPromptChange(text: string) {
      setPrompt(text);
      setStatus("");
    },
  };
}
