import type { LanguageCode } from "../../core/text/language";
import { ordinaryWordsIn } from "../../core/writing/guard/named/ordinary";
import thaiWords from "../../core/writing/guard/named/thai-words.generated.json";
import type { IsOrdinary } from "../../core/writing/guard/named/words";
import { proofreaderFor } from "../heavy/proofreader";
import type { Asker } from "./ask";

const thai = new Set(thaiWords);

/** Which words of some wordings are ordinary ones. Without the product's dictionaries fewer wordings pass, and none fails. */
export async function ordinaryWords(
  { services: { proofreader }, sender }: Asker,
  wordings: Iterable<string>,
  language: LanguageCode,
): Promise<IsOrdinary | undefined> {
  if (language === "th") return (word) => thai.has(word);
  if (!proofreader) return undefined;
  const { dictionary } = proofreaderFor(sender, proofreader);
  return ordinaryWordsIn([...wordings], language, dictionary).catch(() => undefined);
}
