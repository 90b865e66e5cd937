import type { LanguageCode } from "../../core/text/language";
import { ordinaryWordsIn } from "../../core/writing/guard/named/ordinary";
import type { IsOrdinary } from "../../core/writing/guard/named/words";
import { proofreaderFor } from "../heavy/proofreader";
import type { Asker } from "./ask";

/** Which words of some wordings are ordinary ones, by the product's dictionaries where it runs with them. */
export async function ordinaryWords(
  { services: { proofreader }, sender }: Asker,
  wordings: Iterable<string>,
  language: LanguageCode,
): Promise<IsOrdinary | undefined> {
  return proofreader
    ? ordinaryWordsIn([...wordings], language, proofreaderFor(sender, proofreader).dictionary)
    : undefined;
}
