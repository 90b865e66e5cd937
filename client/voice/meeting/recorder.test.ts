/*
 * Checks that a recording which fails on its last step undoes what it had opened, and that a
 * picture is cropped rather than stretched. The browser's canvas, audio and recorder are replaced
 * by small stubs, so the first test follows the real `start` up to the failure.
 */
import { expect, test, vi } from "vitest";
import { reasonToStay } from "./leave-guard";
import { meetingRecorder } from "./recorder";
import { coveringPart } from "./recording-frame";

test("a recording that cannot begin leaves nothing running and holds nobody back", () => {
  const track = { stop: vi.fn() };
  const close = vi.fn(async () => {});
  const pictures = { getTracks: () => [track] };
  HTMLCanvasElement.prototype.captureStream = () => pictures as unknown as MediaStream;
  HTMLCanvasElement.prototype.getContext = (() => ({ fillRect() {}, fillText() {} })) as never;
  const frames = vi.spyOn(window, "cancelAnimationFrame");
  vi.stubGlobal("MediaStream", class {});
  vi.stubGlobal(
    "AudioContext",
    class {
      close = close;
      resume = async () => {};
      createMediaStreamDestination = () => ({ stream: { getTracks: () => [] } });
    },
  );
  class Recorder extends EventTarget {
    static isTypeSupported = () => true;
    /**
     * Fails after the canvas, the audio and the drawing loop are already running, so there is
     * something of each to release.
     */
    start() {
      throw new Error("No encoder is free.");
    }
  }
  vi.stubGlobal("MediaRecorder", Recorder);

  const recorder = meetingRecorder();
  recorder.start({ odalie: () => null, person: () => null }, []);
  expect(recorder.state.get()).toMatchObject({ isRecording: false, error: "No encoder is free." });
  expect(reasonToStay(recorder.state.get())).toBe("");
  expect([track.stop, close, frames].map((released) => released.mock.calls.length)).toEqual([1, 1, 1]);
});

test("a picture covers its place without being stretched", () => {
  const wide = { width: 1_280, height: 720 };
  // The scale is the larger of 1280/240 and 720/400, about 5.33. The full width stays, 720/5.33 =
  // 135 rows are used, and (400 - 135)/2 = 132.5 are skipped above.
  expect(coveringPart({ width: 240, height: 400 }, wide)).toEqual({ x: 0, y: 132.5, width: 240, height: 135 });
  expect(coveringPart({ width: 2_560, height: 720 }, wide)).toEqual({ x: 640, y: 0, width: 1_280, height: 720 });
});
