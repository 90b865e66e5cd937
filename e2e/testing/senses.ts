import type { Page } from "playwright-core";
import { expect } from "vitest";
import { callOn } from "./calls";

/** In the page: its microphones, and the browser's recognition with what the test has it hear. */
interface Senses {
  microphones: MediaStreamTrack[];
  hear: ((text: string) => void) | null;
}
declare global {
  interface Window {
    senses: Senses;
  }
}

/** For `addInitScript`: Chromium has no recognition of its own without its maker's servers. */
export function standInForTheSenses(): void {
  const senses: Senses = { microphones: [], hear: null };
  window.senses = senses;
  const capture = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
  navigator.mediaDevices.getUserMedia = async (constraints) => {
    const stream = await capture(constraints);
    senses.microphones.push(...stream.getTracks());
    return stream;
  };
  class Recognition {
    onresult: ((event: object) => void) | null = null;
    onend: (() => void) | null = null;
    start() {
      senses.hear = (transcript) =>
        this.onresult?.({ resultIndex: 0, results: [{ isFinal: true, 0: { transcript } }] });
    }
    abort() {
      senses.hear = null;
      setTimeout(() => this.onend?.());
    }
  }
  Object.assign(window, { SpeechRecognition: Recognition });
}

/** Says something as soon as she listens after these words of hers. */
export async function answer(page: Page, words: string, text: string): Promise<void> {
  await expect.poll(async () => (await callOn(page)).turns.at(-1)).toContain(words);
  await page.waitForFunction(() => window.senses.hear);
  await page.evaluate((said) => window.senses.hear?.(said), text);
}
