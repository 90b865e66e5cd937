import { isSmallWord } from "../../../text/words";
import { isJobTitle } from "../../../trades/titles";
import { type Known, wordsOf } from "./words";

/** Within a sentence nothing else has a capital, whatever a dictionary says: "Grace", "Mark", "Shell". */
const NAME = /(?<=[\p{L}\d,;)’'] |\b(?:Mrs?|Ms|Dr|Prof)\. )\p{Lu}[\p{L}\p{M}\d'’-]+/gu;
/** The last ones are for chef, nurse, pilot and concierge. */
const PERSON = /(?:er|or|ist|ian|ant|ent|man|woman|ee|yst|ef|se|ot|ge)$/;

/** Behind "as" stands who somebody is. */
const ONESELF =
  /(?<!\p{L})as (?:an? |its )?(?!(?:well|needed|required|part|far|soon|long|many|much|usual|possible|if|it|one|team|of)(?!\p{L}))\p{L}+/giu;

/** No honest wording brings in a profession, whosoever it is, or a word that no dictionary has. */
export function namedInEnglish(text: string, { has, hasKin, isOrdinary }: Known): string[] {
  const isNew = (word: string) => {
    const one = word.replace(/(?<=[^s])s$/, "");
    const isProfession = PERSON.test(one) && isJobTitle(one) && !hasKin(one);
    return isProfession || (isOrdinary?.(word) === false && !hasKin(word) && !/\d/.test(word));
  };
  return [
    ...(text.match(NAME) ?? []),
    ...(text.match(ONESELF) ?? []).flatMap((said) => said.split(" ").slice(-1)),
    ...wordsOf(text).filter(isNew),
  ].filter((word) => !isSmallWord(word) && !has(word));
}
