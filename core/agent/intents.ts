// What somebody wants with a sentence, by the example sentences that are the most like it.
import type { LanguageCode } from "../text/language";
import type { Intent } from "./examples/lessons";
import { guess } from "./sorter";
import weights from "./weights.generated.json";

export type { Intent };

/** About her questions and their answers. */
const TALKING = ["answer", "yes", "no", "repeat", "next", "back", "goOn", "goodbye"] as const;

/** Done with the tools of the page. */
const ORDERS = [
  ...(["write", "show", "change", "save", "download", "missing", "contact", "documents", "account", "mail"] as const),
  ...(["jobs", "score", "book", "move", "cancel", "meetings"] as const),
];

type Talking = (typeof TALKING)[number];
export type Order = (typeof ORDERS)[number];
/** She has a sentence for each, and does nothing. */
export type Remark = Exclude<Intent, Talking | Order>;

const isOneOf = <One extends Intent>(some: readonly One[], intent: Intent): intent is One =>
  (some as readonly Intent[]).includes(intent);
export const isOrder = (intent: Intent): intent is Order => isOneOf(ORDERS, intent);
export const isRemark = (intent: Intent): intent is Remark => !isOrder(intent) && !isOneOf(TALKING, intent);

export interface Meaning {
  intent: Intent;
  /** From 0 to 1. */
  chance: number;
  /** That it is an answer, or tells of their work otherwise. */
  tells: number;
}

/** What she waits for is likelier than usual. */
export type Likelier = Partial<Record<Intent, number>>;

export function meaningOf(sentence: string, language: LanguageCode, likelier?: Likelier): Meaning {
  const guesses = guess<Intent>(weights[language], sentence, likelier);
  const { intent, chance } = guesses[0] ?? { intent: "offTopic", chance: 0 };
  return { intent, chance, tells: guesses.find((one) => one.intent === "answer")?.chance ?? 0 };
}
