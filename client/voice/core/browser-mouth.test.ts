/*
 * Drives the browser's voice with a stubbed speech engine that never ends a sentence by itself, so
 * the test decides when each one is over. Voices without `localService` must stay unused, and
 * waiting work must start only when no sentence is left unsaid.
 */
import { afterEach, expect, test, vi } from "vitest";
import { browserMouth } from "./browser-mouth";

afterEach(() => vi.unstubAllGlobals());

test("a voice of this device reads out her sentences, and she listens only after the last", () => {
  const spoken: SpeechSynthesisUtterance[] = [];
  const voices = [
    { lang: "de-DE", localService: false },
    { lang: "de-AT", localService: true },
    { lang: "th-TH", localService: false },
  ];
  vi.stubGlobal("SpeechSynthesisUtterance", class {});
  vi.stubGlobal("speechSynthesis", {
    getVoices: () => voices,
    speak: (sentence: SpeechSynthesisUtterance) => spoken.push(sentence),
    cancel() {},
  });
  const mouth = browserMouth();
  const listen = vi.fn();
  mouth.say("Guten Tag.", "de");
  mouth.say("Was machen Sie?", "de");
  expect(mouth.say("สวัสดีค่ะ", "th"), "her words would go to a stranger's server").toBe(false);
  expect(spoken.map(({ lang }) => lang)).toEqual(["de-AT", "de-AT"]);
  mouth.onceQuiet(listen);
  // The second sentence is still unsaid, so the work has to wait until `hush` drops it.
  spoken[0]?.onend?.({} as SpeechSynthesisEvent);
  expect(listen).not.toHaveBeenCalled();
  mouth.hush();
  expect(listen).toHaveBeenCalledOnce();
});
