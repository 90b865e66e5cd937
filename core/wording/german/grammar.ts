import { anyOf, capitalised, type Swap, swaps, wordSwaps, wordsOf } from "../rule";

/** Too short or too far off for a dictionary to mend. */
const MISSPELT = wordSwaps(`udn,und dre,der mti,mit fur,für Standart,Standard Standarts,Standards Addresse,Adresse
  Resourcen,Ressourcen Kentnisse,Kenntnisse Kenntnise,Kenntnisse Reperatur,Reparatur Reperaturen,Reparaturen
  Aquise,Akquise Akquiese,Akquise Maschiene,Maschine Maschienen,Maschinen Managment,Management Projeckt,Projekt
  Rythmus,Rhythmus seperat,separat vorraus,voraus wiederspiegeln,widerspiegeln verantwortlig,verantwortlich
  Emails,E-Mails daß,dass Sekreteriat,Sekretariat`);

/** Written small they are verbs, which a dictionary lets pass. */
const SMALL_NOUNS = wordsOf("pflege kontrolle suche").map(
  (noun): Swap => [`(?<=(?:für die|bei der|in der) )${noun}(?= (?:der|des|von|nach) )`, capitalised(noun)],
);

export const typos = swaps("spelling", [
  ...MISSPELT,
  ...SMALL_NOUNS,
  ["(\\p{L}{3,}k)entn(?:iss?e|isse?)(n?)", "$1enntnisse$2"],
  ["seid(?= (?:\\d|dem |über |Beginn|Anfang|mehr als ))", "seit"],
  ["(gesorgt|sichergestellt|geachtet),? das(?= (?:die|der|das|alle|keine) )", "$1, dass"],
]);

const COUNTED = "(?<=\\b(?:mit|von|bei|aus|seit) (?:bis zu |über |rund |ca\\. )?(?:[2-9]|\\d{2,4}) (?:\\p{Ll}+en )?)";

export const grammar = swaps("grammar", [
  [`(${anyOf("und von mit für im bei zur zum")}) \\1`, "$1"],
  [
    `${COUNTED}(${anyOf("Mitarbeiter Teilnehmer Schüler Kinder Bewohner Länder Jahre Monate Projekte Standorte Gäste")})(?![:*]| \\p{Lu})`,
    "$1n",
  ],
  [
    "(?<=^| )(?!(?:so|ohne|und|oder|als|anstatt|statt|außer|aber|auch|nur) )(\\p{L}+) (dass|sodass|wodurch|indem)",
    "$1, $2",
  ],
  ["(?<=\\b(?:mehr|weniger|schneller|höher) )wie(?= \\d)", "als"],
]);
