/*
 * Drives the block for self-made voices through recording, naming and creating, with the backend,
 * the recorder and the microphone replaced. The takes run on fake timers, so their time limits are
 * reached without waiting. The microphone's stop is one shared spy, and its calls are counted to
 * prove that the device is released after a take and on leaving.
 */
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ceApi } from "../../access/ce-api";
import { AdOdalieOwnVoice } from "./AdOdalieOwnVoice";

vi.mock("../../access/ce-api", () => ({ ceApi: vi.fn() }));

const microphone = { stop: vi.fn() };

/** Delivers one piece when it is stopped, as browsers do. */
class Recorder extends EventTarget {
  static isTypeSupported = () => true;
  state = "inactive";
  mimeType = "audio/webm;codecs=opus";
  start() {
    this.state = "recording";
  }
  stop() {
    this.state = "inactive";
    // The piece has to come before the stop event, since a real recorder delivers its last data
    // first.
    this.dispatchEvent(Object.assign(new Event("dataavailable"), { data: new Blob(["hello"]) }));
    this.dispatchEvent(new Event("stop"));
  }
}

const REPLIES: Record<string, object> = {
  ce_voice_custom_list: { voices: [{ id: "v1", name: "Mia" }, { id: "v2" }] },
  ce_voice_custom_phrases: { phrases: [{ language: "de", phrase: "Ich stimme zu." }] },
  ce_voice_custom_create: { voiceId: "v3" },
  ce_voice_custom_delete: {},
};

beforeEach(() => {
  // Only these two are faked; the clock and the other timers stay real.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  microphone.stop.mockClear();
  vi.stubGlobal("MediaRecorder", Recorder);
  vi.stubGlobal("navigator", { mediaDevices: { getUserMedia: async () => ({ getTracks: () => [microphone] }) } });
  vi.mocked(ceApi).mockImplementation(async (action) => REPLIES[action] ?? {});
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const button = (name: string) => screen.getByRole<HTMLButtonElement>("button", { name });
const press = async (name: string) => {
  await act(async () => fireEvent.click(button(name)));
};
/**
 * The async form lets promises settle between timers, and act makes React apply the updates before
 * the test goes on.
 */
const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

test("two takes that end by themselves make a voice, and the microphone is free after each", async () => {
  const onChoose = vi.fn();
  await act(async () => render(<AdOdalieOwnVoice chosen="v2" onChoose={onChoose} />));
  screen.getByText("“Ich stimme zu.”");
  // v2 is the chosen voice, so its Remove button is the locked one.
  expect(screen.getAllByRole<HTMLButtonElement>("button", { name: "Remove" }).map(({ disabled }) => disabled)).toEqual([
    false,
    true,
  ]);

  for (const [name, seconds] of [
    ["Record the consent phrase", 20],
    ["Record the sample (10–30 seconds)", 29],
  ] as const) {
    await press(name);
    // One millisecond short of the limit the take must still run: 19,999 ms for the phrase and
    // 28,999 ms for the sample. One more ends it.
    await pass(seconds * 1_000 - 1);
    expect(microphone.stop).not.toHaveBeenCalled();
    await pass(1);
    await vi.waitFor(() => expect(screen.queryByRole("button", { name: "Stop recording" })).toBeNull());
    expect(microphone.stop).toHaveBeenCalledOnce();
    microphone.stop.mockClear();
  }

  // Trimmed, this name has one character, below the minimum of two; Mo is just enough.
  fireEvent.change(screen.getByLabelText("Name"), { target: { value: " M " } });
  expect(button("Create the voice").disabled).toBe(true);
  fireEvent.change(screen.getByLabelText("Name"), { target: { value: " Mo " } });
  await press("Create the voice");
  // Matches a data URL without the codecs part of the recorder's type, and with at least one
  // character of content.
  const clip = expect.stringMatching(/^data:audio\/webm;base64,./);
  expect(ceApi).toHaveBeenCalledWith("ce_voice_custom_create", {
    name: "Mo",
    language: "en",
    consentAudio: clip,
    sampleAudio: clip,
  });
  expect(onChoose).toHaveBeenCalledWith("v3");
});

test("leaving while a take runs frees the microphone", async () => {
  const { unmount } = await act(async () => render(<AdOdalieOwnVoice chosen="" onChoose={() => {}} />));
  await press("Record the consent phrase");
  unmount();
  // Nobody presses stop here, so the release has to come from the unmount.
  await vi.waitFor(() => expect(microphone.stop).toHaveBeenCalledOnce());
});
