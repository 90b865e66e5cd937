/*
 * Renders the panel on a backend double with nobody signed in, puts an ended call with nothing
 * saved into the shared call store, and checks what the person then reads.
 */
import { act, cleanup, render, screen } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import { ZMAuth } from "../../../access/auth";
import { backendDouble, NOBODY } from "../../../access/testing/backend-double";
import { patch, startAfresh } from "../../core/call-store";
import { VoiceAgentPanel } from "./VoiceAgentPanel";

afterEach(() => {
  cleanup();
  startAfresh();
});

test("whoever ends a call before the yes to their only answer is told that it is not saved", async () => {
  const backend = backendDouble({ "/auth/session": NOBODY });
  await ZMAuth.boot(true);
  backend.replies.ce_voice_brief = { enabled: true, agenda: [] };
  render(<VoiceAgentPanel />);
  await screen.findByText("Talk it through");
  // act lets React render the store change before the synchronous queries below look for it.
  act(() => patch({ phase: "ended", saved: 0, leftUnsaved: "Ninety a day." }));
  expect(screen.getByText("Ninety a day.")).toBeTruthy();
  expect(screen.queryByText(/Your next resumes use/)).toBeNull();
});
