import type { LanguageCode } from "../../../core/text/language";

/**
 * The browser's own voice, for languages in which Odalie's side has none. Without one on this device she writes: other
 * voices would send a person's words to a stranger's server.
 */
export function browserMouth() {
  const speech = window.speechSynthesis as SpeechSynthesis | undefined;
  const voiceOf = (language: LanguageCode) =>
    speech?.getVoices().find(({ lang, localService }) => localService && lang.toLowerCase().startsWith(language));
  // Browsers load their voices when they are asked for them first.
  voiceOf("en");
  const unsaid = new Set<SpeechSynthesisUtterance>();
  let whenQuiet = () => {};

  function settle(): void {
    if (unsaid.size) return;
    const work = whenQuiet;
    whenQuiet = () => {};
    work();
  }

  return {
    /** False when there is no voice for it. */
    say(text: string, language: LanguageCode): boolean {
      const voice = voiceOf(language);
      if (!voice) return false;
      const sentence = new SpeechSynthesisUtterance(text);
      Object.assign(sentence, { voice, lang: voice.lang });
      const ended = () => unsaid.delete(sentence) && settle();
      sentence.onend = ended;
      sentence.onerror = ended;
      unsaid.add(sentence);
      speech?.speak(sentence);
      return true;
    },
    /** At once when she is silent. Only the latest work is done. */
    onceQuiet(work: () => void): void {
      whenQuiet = work;
      settle();
    },
    hush(): void {
      unsaid.clear();
      speech?.cancel();
      settle();
    },
  };
}
