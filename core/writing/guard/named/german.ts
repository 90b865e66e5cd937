import { isCity } from "../../../reading/words/places";
import { isSmallWord } from "../../../text/words";
import { isJobTitle } from "../../../trades/titles";
import { clausesOf, type Known, plain, wordsOf } from "./words";

/** Behind these stands who somebody is, for whom they work and where. */
const NAMING =
  /^(?:als|bin|ist|war|wurde|für|von|vom|bei|beim|der|des|durch|unter|mit|laut|an|am|und|den|in|im|aus|nach|zwischen|um|seit|ab|frau|herrn?|dr|firma|\d+)$/i;
/** Articles and adjectives may stand between. */
const BETWEEN = /^(?:die|das|dem|eine?[mnrs]?|\p{L}{3,}(?:e[mnrs]|(?:ig|lich|isch|[en]t|cht|nd|tsch)e))$/u;
const BARE = /^(?:von|bei|laut)$/;
const BEFORE_PERSON = /^(?:Frau|Herrn?|Dr|Firma)$/;
const OF_TOWN = /(?<=.{4})er$/;
const BEFORE_TOWN = /^(?:in|nach|aus|zwischen|bei|um)$/;
/** A first word has its capital whatever it is; before these it is a noun, */
const BEHIND_NOUN = /^(?:für|bei|beim|von|vom|der|des|im|in|mit|am|an|zur|zum|und|aller|einer|eines|)$/;
/** unless it says how or does something: "Zuständig für", "Baut mit". */
const NO_NOUN = /(?:ig|lich|isch|bar|sam|haft|et|[rulgbmhdf]t|nnt|llt)$/;

const PERSON = /(?:er|in|or|ent|ant|ist|eur|ier|frau|mann|kraft|chef|herr)$/;
/** What one is given when one has learnt something: "Jagdschein", "Gesellenbrief". */
const CREDENTIAL = /.{3}(?:schein|brief|patent|nachweis|diplom)(?:e|en|s|es)?$/;
/** Deeds, states and most plurals: "Annahme", "Werkstücke", but neither "Pate" nor "Experte". */
const THING =
  /(?:ung|heit|keit|ion|schaft|tat|nis|ment|ik|atur|age|anz|enz|tum|en|ern|eln)(?:en|s)?$|(?<!og|urg|ert|ell|at|ot|agt|lich|end|amt)e$/;
const EVERYDAY = `abschluss alltag anfahrt anstieg arbeit auszubildende bau bereich betrieb bestand dienst kauf satz ergebnis erfolg
  fahrt fall falle filiale fuhrerschein gast gerat gesprach hilfe kontakt kunde leute mal moment monat jahr tag woche stunde minute
  uhr nacht note anfang ende platz preis schicht schluss stelle team teil umgang unterricht versand transport bedarf hand vergleich verlauf
  wert zahl zeit ziel pflege kontrolle analyse reparatur montage service training ware schnitt fahrzeug geschaft buro kuche
  werkstatt haus raum`;
const NAMES_NOBODY = new RegExp(`${THING.source}|(?:${EVERYDAY.split(/\s+/).join("|")})(?:e|s|es)?$`);

export function namedInGerman(text: string, { has, hasKin, isOrdinary, text: own }: Known): string[] {
  /** "Bau von Leitungen" for "Leitungsbau" */
  const endsOwnWord = (noun: string) => wordsOf(own).some((one) => one.endsWith(noun.toLowerCase()));
  const isNew = (noun: string, before: string) => {
    if (has(noun)) return false;
    if (isJobTitle(noun) || (CREDENTIAL.test(plain(noun)) && !hasKin(noun))) return true;
    if (endsOwnWord(noun)) return false;
    // "Von Waren" and "bei Bedarf", but "von Boss" and "bei Telekom"
    if (isOrdinary?.(noun)) return BARE.test(before) && !NAMES_NOBODY.test(plain(noun)) && !hasKin(noun);
    if (isOrdinary) return PERSON.test(plain(noun)) || !hasKin(noun);
    const name = plain(noun);
    // "Von Waren", but "von Rewe"
    const isBare = BARE.test(before) && name.endsWith("e");
    return hasKin(noun) ? PERSON.test(name) && !NAMES_NOBODY.test(name) : isBare || !NAMES_NOBODY.test(name);
  };
  return clausesOf(text).flatMap((clause) => {
    const words = wordsOf(clause);
    return words.filter((word, at) => {
      if (!/^\p{Lu}/u.test(word) || isSmallWord(word)) return false;
      const last = words[at - 1] ?? "";
      // "In Köln", "im Kölner Dom"
      const isTown = BEFORE_TOWN.test(last) ? isCity(word) : OF_TOWN.test(word) && isCity(word.replace(OF_TOWN, ""));
      if (BEFORE_PERSON.test(last) || isTown) return !has(word);
      const before = words.findLastIndex((one, place) => place < at && (NAMING.test(one) || !BETWEEN.test(one)));
      const isAtHead = before < 0 && BEHIND_NOUN.test(words[at + 1] ?? "") && !(at === 0 && NO_NOUN.test(word));
      // Of two nouns side by side the second is the name of the first. What no dictionary has is a name anywhere.
      const isBehindNoun = at > 1 && /^\p{Lu}\p{Ll}/u.test(last);
      const isStrange = (at > 0 && isOrdinary?.(word) === false) || CREDENTIAL.test(plain(word));
      const isNamed = isAtHead || isBehindNoun || isStrange || NAMING.test(words[before] ?? "");
      return isNamed && word.split("-").some((part) => isNew(part, last));
    });
  });
}
