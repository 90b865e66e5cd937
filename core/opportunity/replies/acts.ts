import { ENGLISH } from "./patterns/english";
import { GERMAN } from "./patterns/german";
import type { ReplyAct, ReplyPatterns, Sign } from "./patterns/patterns";
import { THAI } from "./patterns/thai";

const LANGUAGES: readonly ReplyPatterns[] = [ENGLISH, GERMAN, THAI];

/** These speak of what is to come for this person; a condition or a general rule takes the word back. */
const PERSONAL: readonly ReplyAct[] = ["refuses", "seemsToRefuse", "offersJob", "invites", "asksForTime", "praises"];
const NOT_WHILE_PENDING: readonly ReplyAct[] = ["refuses", "seemsToRefuse"];
/** "Thank you for your application, which has reached us." */
const THANKED_FOR: readonly ReplyAct[] = ["confirmsReceipt", "isAway"];

/** So long a line is one that a mail program has wrapped. */
const WRAPPED_FROM = 55;

/** A point after a number or an abbreviation ends no sentence: "am 14. Mai", "9.30", "z. B." */
const SENTENCE_ENDS = /\n+|(?<=[!?])\s+|(?<=[^\d\s.]{3}\.|[\d)]\d\d\.)\s+(?=[\p{Lu}„“"(])/u;

function sentencesOf(text: string): string[] {
  const unwrapped = text.replace(/([^\n]+)\n(?=\S)/g, (line, words: string) =>
    words.length >= WRAPPED_FROM && !/[.!?:]\s*$/.test(words) ? `${words} ` : line,
  );
  return unwrapped
    .replace(/[’‘`´]/g, "'")
    .split(SENTENCE_ENDS)
    .map((sentence) => sentence.replace(/\s+/g, " ").trim().toLowerCase())
    .filter(Boolean);
}

/** Names, greetings and what is left of thanks say nothing by themselves. */
const SHORTEST_STATEMENT = { words: 4, thai: 20 };
const saysNothing = (sentence: string) =>
  sentence.split(/[^\p{L}\p{M}\d']+/u).filter(Boolean).length < SHORTEST_STATEMENT.words &&
  sentence.replace(/[^\u0e00-\u0e7f]/g, "").length < SHORTEST_STATEMENT.thai;

export interface ReplyActs {
  does: ReadonlySet<ReplyAct>;
  /** A decision or a meeting may be meant, though none is plain. */
  hasHints: boolean;
  /** There is no sentence but those of any receipt. */
  isRoutine: boolean;
}

/** What a text does, sentence by sentence. */
export function actsIn(text: string): ReplyActs {
  const does = new Set<ReplyAct>();
  let [hasHints, isRoutine] = [false, true];
  for (const sentence of sentencesOf(text)) {
    if (LANGUAGES.some(({ signOff }) => signOff.test(sentence))) break;
    const polite = LANGUAGES.reduce((rest, { courtesy }) => rest.replace(courtesy, " "), sentence);
    const said = LANGUAGES.reduce((rest, { general }) => rest.replace(general, " "), polite);
    const isPending = LANGUAGES.some(({ pending }) => pending.test(said));
    const here = new Set<ReplyAct>();
    for (const { acts, hints } of LANGUAGES) {
      for (const [act, signs] of Object.entries(acts) as [ReplyAct, readonly Sign[]][]) {
        if (isPending && NOT_WHILE_PENDING.includes(act)) continue;
        const heard = PERSONAL.includes(act) ? said : THANKED_FOR.includes(act) ? sentence : polite;
        if (signs.some((sign) => sign.every((idea) => idea.test(heard)))) here.add(act);
      }
      hasHints ||= hints.test(said);
    }
    // "Which days would suit you for a chat?" has to be answered first.
    if (here.has("asksForTime")) here.delete("invites");
    for (const act of here) does.add(act);
    isRoutine &&=
      isPending ||
      here.has("confirmsReceipt") ||
      here.has("isAutomatic") ||
      saysNothing(said) ||
      LANGUAGES.some(({ routine }) => routine.test(said));
  }
  return { does, hasHints, isRoutine };
}
