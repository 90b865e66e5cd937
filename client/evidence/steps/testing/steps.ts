import { fireEvent, screen } from "@testing-library/react";
import { afterEach } from "vitest";
import type { AtsProfile, AtsState } from "../../../../core/contract/ats";
import { stateOf } from "../../../ats/testing/backend-double";
import type { AgentProps } from "../props";

// The test's page has no layout.
Element.prototype.scrollIntoView = () => {};
Element.prototype.scrollTo = () => {};

// Drafts outlive their step.
afterEach(() => sessionStorage.clear());

export const NO_AGENT: AgentProps = { go: () => {}, odalieDetached: false, onOdalieDetach: () => {} };

export const RESUME = "Mara Berg\nWarehouse Supervisor\nLed a shift of twelve at Nordwind";

/** The device's state after a check of `RESUME` that read this from it. */
export function checkedResume(read: Partial<AtsProfile>): AtsState {
  const state = stateOf({ rawText: RESUME });
  const profile = { ...state.profile, jobTitles: [], locations: [], file: { name: "cv.pdf" }, ...read };
  return { ...state, profile, quality: { ...state.quality, detectedRoleFocus: null } };
}

/** Chooses a text file. The files of the test's page cannot tell their text by themselves. */
export function chooseFile(label: string, name: string, text: string): void {
  const file = Object.assign(new File([], name), { text: async () => text });
  fireEvent.change(screen.getByLabelText(label), { target: { files: [file] } });
}
