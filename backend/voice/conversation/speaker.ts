import type { LanguageCode } from "../../../core/text/language";
import { sentencesIn } from "../../../core/text/words";
import { SAMPLE_RATE, type Sound } from "../media/messages";
import type { Mouth } from "../speech/ears-and-mouth";

const LONGEST_SPOKEN = 1_500;

/** Stands for a sentence whose sound could not be made, so that its text keeps its place. */
const SILENCE: Sound = new Int16Array(SAMPLE_RATE / 5);

interface Sentence {
  id: number;
  text: string;
}

interface Stage {
  language: LanguageCode;
  mouth: Mouth;
  play(id: number, sound: Sound): void;
  hush(): void;
  /** A sentence begins to sound. */
  said(text: string): void;
  /** She has begun to speak, or stopped. */
  turned(isTalking: boolean): void;
  failed(): void;
}

/** Says one sentence after the other, and can be interrupted at any time. */
export function speaker({ language, mouth, play, hush, said, turned, failed }: Stage) {
  /** From the one that is heard now to the last. */
  let unsaid: Sentence[] = [];
  /** What she was saying, or about to say, when the person began to speak. */
  let interrupted: Sentence[] = [];
  let heardNow = 0;
  let count = 0;
  let isTalking = false;
  /** One sentence after the other is made, also when she is cut short: somebody else may wait for the same voice. */
  let line = Promise.resolve();
  let whenSilent: (() => void) | undefined;

  async function prepare(sentence: Sentence): Promise<void> {
    if (!unsaid.includes(sentence)) return;
    const sound = await mouth.say(sentence.text, language).catch(() => {
      failed();
      return SILENCE;
    });
    if (unsaid.includes(sentence)) play(sentence.id, sound.length ? sound : SILENCE);
  }

  function say(...texts: string[]): void {
    interrupted = [];
    // The first can be heard while the next is still being made.
    for (const text of texts.flatMap((spoken) => sentencesIn(spoken.slice(0, LONGEST_SPOKEN)))) {
      const sentence = { id: ++count, text };
      unsaid.push(sentence);
      line = line.then(() => prepare(sentence));
    }
  }

  function turn(talking: boolean): void {
    if (talking === isTalking) return;
    isTalking = talking;
    turned(talking);
  }

  function stop(): void {
    hush();
    unsaid = [];
    interrupted = [];
    turn(false);
  }

  return {
    say,
    stop,
    isTalking: () => isTalking,

    playing(id: number): void {
      const at = unsaid.findIndex((sentence) => sentence.id === id);
      const sentence = unsaid[at];
      if (!sentence) return;
      unsaid = unsaid.slice(at);
      heardNow = id;
      turn(true);
      said(sentence.text);
    },

    /** The connection has nothing left to play; the next sentence may still be on its way from the voice. */
    quiet(): void {
      if (unsaid.length !== 1 || unsaid[0]?.id !== heardNow) return;
      unsaid = [];
      turn(false);
      whenSilent?.();
      whenSilent = undefined;
    },

    /** The person begins to speak. */
    interrupt(): void {
      if (!unsaid.length) return;
      const rest = unsaid;
      stop();
      interrupted = rest;
    },

    /** It was a cough and no word. */
    resume(): void {
      if (!isTalking && unsaid.length === 0) say(...interrupted.map(({ text }) => text));
    },

    afterwards(work: () => void): void {
      whenSilent = work;
    },
  };
}
