import type { LanguageCode } from "../../../core/text/language";
import type { Sound } from "../media/messages";

/** Turns a sentence into sound. */
export interface Mouth {
  /** It only keeps the time in which a sentence is read; the browser may have a voice for it. */
  isSilent?: true;
  say(sentence: string, language: LanguageCode): Promise<Sound>;
  /** The call is over. */
  rest(): void;
}

/** Turns what a person said into text; "" when there were no words in it. */
export interface Ears {
  hear(sound: Sound, language: LanguageCode): Promise<string>;
}

export interface Speech {
  mouth: Mouth;
  /** Null: the browser's own recognition has to do. */
  ears: Ears | null;
}
