import { anyOf, capitalised, type Swap, swaps, wordSwaps, wordsOf } from "../rule";

/** Too short or too far off for a dictionary to mend. */
const MISSPELT = wordSwaps(`udn,und dre,der mti,mit fur,für Standart,Standard Standarts,Standards Addresse,Adresse
  Resourcen,Ressourcen Kentnisse,Kenntnisse Kenntnise,Kenntnisse Reperatur,Reparatur Reperaturen,Reparaturen
  Aquise,Akquise Akquiese,Akquise Maschiene,Maschine Maschienen,Maschinen Managment,Management Projeckt,Projekt
  Exel,Excel Rythmus,Rhythmus seperat,separat vorraus,voraus wiederspiegeln,widerspiegeln verantwortlig,verantwortlich
  Motorad,Motorrad Emails,E-Mails daß,dass Sekreteriat,Sekretariat fliesend,fließend`);

/** Written small they are verbs, which a dictionary lets pass; some only as an order, which no résumé gives. */
const SMALL_NOUNS: Swap[] = [
  ...wordsOf("pflege kontrolle suche").map(
    (noun): Swap => [`(?<=(?:für die|bei der|in der|und) )${noun}(?= (?:der|des|von|nach) )`, capitalised(noun)],
  ),
  ...wordsOf("verkauf einkauf ankauf versand aufbau abbau umbau ausbau einbau").map(
    (noun): Swap => [`(?<!\\p{Ll}t und )${noun}`, capitalised(noun)],
  ),
];

export const typos = swaps("spelling", [
  ...MISSPELT,
  ...SMALL_NOUNS,
  ["(\\p{L}{3,}k)entn(?:iss?e|isse?)(n?)", "$1enntnisse$2"],
  ["(?<!\\b[Ii]hr )seid(?= (?:\\d|(?!Ihr )\\p{Lu}|eine[mr]|zwei|drei|vier|fünf|de[mr] |über |mehr als ))", "seit"],
  ["([Ww])ieder((?:spr[uüa]ch|st[aä]nd|spieg|leg|ruf)\\p{Ll}*)", "$1ider$2"],
  ["wider(?= (?:in|als|im|an|am|auf|bei|beim|mit|zu|voll|ganz) )", "wieder"],
  ["Flies(band|bands|bänder|bändern|text)", "Fließ$1"],
  ["and(?= (?:eine[mr]|de[mr]) )", "an"],
  ["nah(?= (?:\\p{Lu}{2,}|Plan|Vorgabe|Absprache|Bedarf)(?!\\p{L}))", "nach"],
  ["(?<=\\p{Lu}\\p{Ll}+ )so wie(?= \\p{Lu}\\p{Ll}+ung )", "sowie"],
  ["bis zum(?= \\d+ \\p{Lu})", "bis zu"],
  ["(gesorgt|sichergestellt|geachtet),? das(?= (?:die|der|das|alle|keine) )", "$1, dass"],
  // Behind these a noun in the plural opens a clause, and its verb closes it.
  [
    "(wichtig|klar|sicher|froh|überzeugt),? das(?= (?:\\p{Lu}\\p{Ll}+(?:en|er|e|n)|ich|wir|sie|man|alle) [^.!?]{1,80}(?:dürfen|können|sollen|müssen|werden|sind|haben)(?: und |[,.!?]|$))",
    "$1, dass",
  ],
]);

const COUNTED = "(?<=\\b(?:mit|von|bei|aus|seit) (?:bis zu |über |rund |ca\\. )?(?:[2-9]|\\d{2,4}) (?:\\p{Ll}+en )?)";

export const grammar = swaps("grammar", [
  [`(${anyOf("und von mit für im bei zur zum")}) \\1`, "$1"],
  [
    `${COUNTED}(${anyOf("Mitarbeiter Teilnehmer Schüler Kinder Bewohner Länder Jahre Monate Projekte Standorte Gäste")})(?![:*]| \\p{Lu})`,
    "$1n",
  ],
  [
    "(?<=^| )(?!(?:so|ohne|und|oder|als|anstatt|statt|außer|aber|auch|nur|nicht|noch) )(\\p{L}+) (dass|sodass|wodurch|indem)",
    "$1, $2",
  ],
  ["(für|durch|gegen|ohne|auf|über) denn", "$1 den"],
  ["(?<=(?:\\p{Ll}t|\\p{Ll}en), )in dem(?= (?:ich|wir) )", "indem"],
  ["(?<=\\b(?:mehr|weniger|schneller|höher) )wie(?= \\d)", "als"],
]);
