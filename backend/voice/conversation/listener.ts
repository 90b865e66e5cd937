// What the person says, from their pauses to the words that she answers. She waits until they have finished, however
// slowly their words are recognised.
import { spokenWords } from "../../../core/agent/spoken-words";
import type { LanguageCode } from "../../../core/text/language";
import type { Sound } from "../media/messages";
import type { Ears } from "../speech/ears-and-mouth";

/** The browser's recognition finishes its sentence a while after the person. */
const BROWSER_MS = 3_000;
/** People take a longer silence for a broken line. */
const SLOW_MS = 3_500;

interface Person {
  language: LanguageCode;
  /** Null: the browser recognises, and tells by `recognised`. */
  ears: Ears | null;
  /** Their words, as soon as they are known. */
  said(text: string): void;
  /** All that they said, once they have finished. */
  finished(texts: readonly string[]): void;
  /** It was a cough, or somebody else. */
  saidNothing(): void;
  /** Their words are still being recognised. */
  isSlow(): void;
  failed(): void;
}

export function listener({ language, ears, said, finished, saidNothing, isSlow, failed }: Person) {
  let isSpeaking = false;
  /** Utterances on their way through the recognition. */
  let pending = 0;
  let texts: string[] = [];
  /** One after the other, so that two short sentences keep their order. */
  let line = Promise.resolve();
  let noise: NodeJS.Timeout | undefined;

  function take(heard: string): void {
    const text = spokenWords(heard);
    if (!text) return;
    texts.push(text);
    said(text);
  }

  function settle(): void {
    if (isSpeaking || pending) return;
    const whole = texts;
    texts = [];
    if (whole.length) finished(whole);
    else saidNothing();
  }

  async function recognise(by: Ears, sound: Sound): Promise<void> {
    const slow = setTimeout(() => isSpeaking || isSlow(), SLOW_MS);
    const heard = await by.hear(sound, language).catch(() => null);
    clearTimeout(slow);
    pending -= 1;
    take(heard ?? "");
    // What was understood before it is read back, so the person notices what is missing.
    if (heard === null && !texts.length) failed();
    else settle();
  }

  return {
    began(): void {
      clearTimeout(noise);
      isSpeaking = true;
    },
    paused(sound: Sound): void {
      isSpeaking = false;
      if (ears) {
        pending += 1;
        line = line.then(() => recognise(ears, sound));
      } else if (texts.length) settle();
      else {
        clearTimeout(noise);
        noise = setTimeout(settle, BROWSER_MS);
      }
    },
    recognised(text: string): void {
      clearTimeout(noise);
      take(text);
      settle();
    },
    /** The microphone is off, and what they were saying is lost. */
    hushed(): void {
      isSpeaking = false;
      settle();
    },
    /** They type, or the conversation is over: nothing is awaited any more. */
    rest: () => clearTimeout(noise),
  };
}
