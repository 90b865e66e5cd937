import { isCity } from "../../../reading/words/places";
import { isSmallWord } from "../../../text/words";
import { isJobTitle } from "../../../trades/titles";
import { type Known, plain, wordsOf } from "./words";

const PERSON = /(?:er|in|or|ent|ant|ist|eur|ier|frau|mann|kraft|chef|herr)$/;
/** What one is given when one has learnt something: "Jagdschein", "Gesellenbrief". */
const CREDENTIAL = /.{3}(?:schein|brief|patent|nachweis|diplom)(?:e|en|s|es)?$/;
/** Whoever works somewhere has them, and they are no profession. */
const COLLEAGUE = /^(?:Mitarbeiter|Kolleg|Auszubildende|Azubi)/;
/** Whatever a dictionary says of the next word, it is a name. */
export const BEFORE_NAME = /(?<!\p{L})(?:Frau|Herrn?|Dr|Firma|Familie|Marke|Hotel|Restaurant|Schloss|Burg)$/u;
const BEFORE_TOWN = /^(?:in|nach|aus|zwischen|bei|um)$/;
const OF_TOWN = /(?<=.{4})er$/;
/** "Bei Kunden", "von Waren" and "bei Bedarf", but "bei Telekom" and "von Boss" */
const BARE = /^(?:von|bei|laut)$/;
const MASS = /(?:ung|heit|keit|ion|schaft|tat|nis|ment|ik|e|en|ern|eln|bedarf|hand)$/;

/** Every noun has a capital: a name is one that no dictionary has, or that stands where only names stand without an article. */
export function namedInGerman(text: string, { has, hasKin, isOrdinary, text: own }: Known): string[] {
  const words = wordsOf(text);
  /** "Bau von Leitungen" for "Leitungsbau" */
  const endsOwnWord = (noun: string) => wordsOf(own).some((one) => one.endsWith(noun.toLowerCase()));
  const isNew = (noun: string, before: string, isFirst: boolean) => {
    if (has(noun)) return false;
    if ((isJobTitle(noun) && !COLLEAGUE.test(noun)) || (CREDENTIAL.test(plain(noun)) && !hasKin(noun))) return true;
    if (endsOwnWord(noun)) return false;
    if (BARE.test(before) && !MASS.test(plain(noun))) return true;
    return !isFirst && isOrdinary?.(noun) === false && (PERSON.test(plain(noun)) || !hasKin(noun));
  };
  return words.filter((word, at) => {
    if (!/^\p{Lu}/u.test(word) || isSmallWord(word)) return false;
    const before = words[at - 1] ?? "";
    const isTown = BEFORE_TOWN.test(before) ? isCity(word) : OF_TOWN.test(word) && isCity(word.replace(OF_TOWN, ""));
    if (BEFORE_NAME.test(before) || isTown) return !has(word);
    return word.split("-").some((part) => isNew(part, before, at === 0));
  });
}
