// Whether somebody tells of something that they did or do themselves: "I ran the till", "die Lieferungen nehm ich an".

import { tellsDeed } from "../text/deeds";
import type { LanguageCode } from "../text/language";
import { pattern } from "../text/pattern";
import { wordsIn } from "../text/words";
import { verbOf } from "../wording/english/verbs";

const ENGLISH_DEED =
  /(?<!\p{L})(?:i|we|i've|we've|i have|we have)(?: (?:also|always|just|then|mostly|usually|even|used to|had to|did|can))* (?!(?:have|need|want|got) to )(\p{L}+)/giu;
const GERMAN_DEED = pattern("iu")`
  (?<!\p{L})ich (?!habe|hätte|würde|werde|suche|brauche|möchte|glaube|denke|hoffe|meine|komme|gehe|heiße|frage|
  wäre)\p{L}{3,}e(?!\p{L})|(?<!\p{L})(?:ich|wir) (?:war|mach\p{L}*)(?!\p{L})|
  (?<!\p{L})(?:(?:ich|wir) (?:hab\p{L}*|hatten?)|hab\p{L}* (?:ich|wir))(?!\p{L})[^.;!?]* (?:\p{L}*ge|be|ver|er|ent|
  zer|über|unter)\p{L}{2,}(?:t|en)(?!\p{L})`;

/** "Die Lieferungen nehm ich an", "ich bin seit 2018 Schichtleiter". */
const GERMAN_OWN =
  /(?<!\p{L})(?!hab|hatt|hätt|glaub|denk|dach|sag|weiß|wuss|find|mein|will|woll|muss|soll|möcht|kann|könnt|konnt|würd|wär|bin|war|geh|komm|schau|guck|nehme ich an)\p{Ll}{3,} ich(?!\p{L})|(?<!\p{L})[Ii]ch (?:bin|war)(?: (?:\p{Ll}+|\d+))* (?!Urlaub)\p{Lu}\p{Ll}{3,}|^\P{L}*\p{Lu}\p{Ll}{4,} (?:war|bin) ich(?!\p{L})/u;

const namesDeed: Readonly<Record<LanguageCode, (text: string) => boolean>> = {
  en: (text) =>
    [...text.matchAll(ENGLISH_DEED)].some(([, verb = ""]) => verbOf(verb, "past") ?? verbOf(verb, "base")) ||
    (verbOf(wordsIn(text)[0] ?? "", "past") ?? verbOf(wordsIn(text)[0] ?? "", "gerund")) !== undefined,
  de: (text) => GERMAN_DEED.test(text) || GERMAN_OWN.test(text) || tellsDeed(text),
  th: (text) => text.split(/\s+|ผม|ฉัน|เคย|ก็/).some(tellsDeed),
};

/** "I worked at the docks in Hull" */
export const tellsDeedOf = (text: string, language: LanguageCode): boolean => namesDeed[language](text);
