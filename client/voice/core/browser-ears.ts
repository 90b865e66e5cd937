import type { ClientEvent } from "../../../core/contract/voice-channel";
import type { LanguageCode } from "../../../core/text/language";

/** The part of the browser's speech recognition that is used here; the platform's types leave it out. */
interface Recognition {
  lang: string;
  continuous: boolean;
  onresult: ((event: Recognised) => void) | null;
  onerror: ((event: { error: string }) => void) | null;
  onend: (() => void) | null;
  start(): void;
  abort(): void;
}

interface Recognised {
  /** The first result that is new. */
  resultIndex: number;
  results: ArrayLike<{ isFinal: boolean; 0?: { transcript: string } }>;
}

declare global {
  interface Window {
    SpeechRecognition?: new () => Recognition;
    webkitSpeechRecognition?: new () => Recognition;
  }
}

/** Recognition ends by itself after a silence, which is no failure. */
const USUAL_ENDS = ["no-speech", "aborted"];
const MOST_FAILURES = 3;
const NEXT_TRY_MS = 500;

const recognitionOfBrowser = () => window.SpeechRecognition ?? window.webkitSpeechRecognition;

export const canBrowserHear = () => recognitionOfBrowser() !== undefined;

/**
 * The browser's own speech recognition as Odalie's ears, where no speech server listens: it hears when she asks for it
 * and sends her each finished sentence. `deaf` is called once when the browser cannot do it, or gives up.
 */
export function browserEars(send: (event: ClientEvent) => unknown, deaf: () => void) {
  const Recognition = recognitionOfBrowser();
  const recognition = Recognition && new Recognition();
  let isWanted = false;
  let isRunning = false;
  let failures = 0;

  function listen(): void {
    if (!recognition || !isWanted || isRunning || failures >= MOST_FAILURES) return;
    isRunning = true;
    recognition.start();
  }

  if (recognition) {
    recognition.continuous = true;
    recognition.onresult = ({ results, resultIndex }) => {
      failures = 0;
      for (const result of Array.from(results).slice(resultIndex)) {
        const text = result.isFinal && result[0]?.transcript.trim();
        if (text && isWanted) send({ type: "session.input_text", text });
      }
    };
    recognition.onerror = ({ error }) => {
      if (USUAL_ENDS.includes(error)) return;
      failures += 1;
      if (failures !== MOST_FAILURES) return;
      send({ type: "session.recognition.available", available: false });
      deaf();
    };
    recognition.onend = () => {
      isRunning = false;
      setTimeout(listen, failures ? NEXT_TRY_MS : 0);
    };
  }
  send({ type: "session.recognition.available", available: Boolean(recognition) });
  if (!recognition) deaf();

  return {
    /** What is heard from now on counts only while `listening`. */
    follow(listening: boolean, language: LanguageCode): void {
      isWanted = listening;
      if (!recognition) return;
      recognition.lang = window.ZMI18N?.langs[language].locale ?? language;
      if (listening) listen();
      else recognition.abort();
    },
    stop(): void {
      isWanted = false;
      recognition?.abort();
    },
  };
}
