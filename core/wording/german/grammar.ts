/*
 * Mends slips in German résumé lines with two sets of rules, one labelled spelling and one
 * labelled grammar, both built by swaps from rows that pair a pattern with its replacement. Where
 * a slip is itself a German word, its row names neighbours in lookbehinds and lookaheads, which
 * are tested but stay out of the replacement. Longer rows are glued together from shared
 * fragments; $1 and $2 count groups over the whole joined string, so a capturing group added to a
 * fragment shifts them. The grammar rows look for "dass" and do not match "daß", which the
 * spelling set turns into "dass".
 */
import { anyOf, capitalised, type Swap, swaps, wordSwaps, wordsOf } from "../rule";

/** Too short or too far off for a dictionary to mend. */
const MISSPELT = wordSwaps(`udn,und dre,der mti,mit fur,für Standart,Standard Standarts,Standards Addresse,Adresse
  Resourcen,Ressourcen Kentnisse,Kenntnisse Kenntnise,Kenntnisse Reperatur,Reparatur Reperaturen,Reparaturen
  Aquise,Akquise Akquiese,Akquise Maschiene,Maschine Maschienen,Maschinen Managment,Management Projeckt,Projekt
  Exel,Excel Rythmus,Rhythmus seperat,separat vorraus,voraus wiederspiegeln,widerspiegeln verantwortlig,verantwortlich
  Motorad,Motorrad Emails,E-Mails daß,dass Sekreteriat,Sekretariat fliesend,fließend
  wärend,während warscheinlich,wahrscheinlich vieleicht,vielleicht nähmlich,nämlich entgültig,endgültig Rhytmus,Rhythmus
  Terasse,Terrasse Terassen,Terrassen Labtop,Laptop Hobbies,Hobbys Parties,Partys Babies,Babys Entgeld,Entgelt
  Auszubildene,Auszubildende Auszubildenen,Auszubildenden Artzt,Arzt Ärtzte,Ärzte Ärtzten,Ärzten Hygene,Hygiene Higiene,Hygiene Servis,Service Beume,Bäume
  Kaffe,Kaffee Coktail,Cocktail Coktails,Cocktails abkasiert,abkassiert abkasieren,abkassieren Planzen,Pflanzen
  Packet,Paket Packete,Pakete Paketten,Paletten unnd,und unt,und uund,und Power_Point,PowerPoint zuviel,zu_viel zuwenig,zu_wenig desweiteren,des_Weiteren`);

/** Written small they are verbs, which a dictionary lets pass; some only as an order, which no résumé gives. */
const SMALL_NOUNS: Swap[] = [
  ...wordsOf("pflege kontrolle suche").map(
    (noun): Swap => [`(?<=(?:für die|bei der|in der|und) )${noun}(?= (?:der|des|von|nach) )`, capitalised(noun)],
  ),
  ...wordsOf("verkauf einkauf ankauf versand aufbau abbau umbau ausbau einbau").map(
    (noun): Swap => [`(?<!\\p{Ll}t und )${noun}`, capitalised(noun)],
  ),
];

/**
 * Groups carry over what must survive: "Kundenkentnisse" splits into "Kundenk" and the misspelt
 * rest and gives "Kundenkenntnisse". Lookarounds spare the correct use. "seid 2015" becomes "seit
 * 2015", but "ihr seid" stays; "bis zum 20 Personen" loses its m, while "bis zum 31. Dezember"
 * keeps it, because the full stop breaks the digits-then-space test; "im wesentlichen Teil" stays
 * small, since a following noun not ending in "en" or "s" marks an adjective. Vampiren and
 * Saphiren are shut out of the "iren" row. In the "das" rows the optional comma is swallowed, so
 * "gesorgt das alles" and "gesorgt, das alles" both give "gesorgt, dass alles".
 */
export const typos = swaps("spelling", [
  ...MISSPELT,
  ...SMALL_NOUNS,
  // "Einräumen der Wahren"
  ["(?<=\\b(?:der|die|von|den|mit|aller|frische[rn]?|neue[rn]?|und) )Wahren(?! (?:der|des|von)(?!\\p{L}))", "Waren"],
  ["Wahre(n?)(?= (?:an|ein|aus|ab|ver|be|ge)\\p{Ll}+(?:t|en)(?:$|[.,]| und ))", "Ware$1"],
  ["([Kk]om)(?:mis|is|iss)(ionier\\p{Ll}+)", "$1miss$2"],
  [
    "([Kk]affe)(?!e)(\\p{L}*(?:maschine|spezialität|bar|automat|küche|pause|rösterei|zubereitung|getränk)\\p{Ll}*)",
    "$1e$2",
  ],
  ["z\\. ?[Bb]\\.?(?= )|zb(?= )", "z. B."],
  ["u\\. ?s\\. ?w\\.?", "usw."],
  ["(\\p{L}{3,}k)entn(?:iss?e|isse?)(n?)", "$1enntnisse$2"],
  ["(\\p{L}[\\p{L}-]*aschi)e(nen?)", "$1$2"],
  ["((?:\\p{L}*[^BbPp\\P{L}])?[Rr]ech)(ung(?:en|s\\p{L}+)?)", "$1n$2"],
  ["(\\p{L}[\\p{L}-]*-)Standart(s?)", "$1Standard$2"],
  ["Standart-(?= )", "Standard-"],
  ["(?<=\\bim )in- und Ausland", "In- und Ausland"],
  // Behind a short vowel: "Ladenschluß"
  ["(\\p{L}*(?:[Ss]chlu|[Pp]roze|[Ii]mbi|[Ee]inla|[Aa]nla|[Kk]ongre|[Ff]lu|[Mm]u))ß", "$1ss"],
  // "Ausbildungzum Dachdecker"
  ["(\\p{Lu}\\p{Ll}+(?:ung|heit|keit|schaft|tät))(zum|zur|und|mit|für|bei|von)(?= \\p{L})", "$1 $2"],
  ["(?<=(?:im Urlaub|krank|abwesend|nicht da|geschlossen|zuständig|verantwortlich) )wahr(?=$|[.,])", "war"],
  ["(?<=, \\p{Lu}\\p{Ll}+ )uns(?= \\p{Lu}\\p{Ll}+$)", "und"],
  ["(?<=[\\p{Ll}\\d)] )Pro(?= (?:Schicht|Tag|Woche|Monat|Jahr|Stunde|Nacht|Person)(?!\\p{L}))", "pro"],
  ["(?<=der )klasse(?= [A-Z]{1,2}\\d?(?!\\p{L}))", "Klasse"],
  ...wordsOf("ende anfang").map((noun): Swap => [`(?<=\\bam )${noun}(?= (?:de[rs]|jede[rs]) )`, capitalised(noun)]),
  ["(?<=\\p{Ll}er )Man", "Mann"],
  ["(?<!\\b[Ii]hr )seid(?= (?:\\d|(?!Ihr )\\p{Lu}|eine[mr]|zwei|drei|vier|fünf|de[mr] |über |mehr als ))", "seit"],
  ["([Ww])ieder((?:spr[uüa]ch|st[aä]nd|spieg|leg|ruf)\\p{Ll}*)", "$1ider$2"],
  ["([Ww])ider((?:einstieg|eröffnung|herstellung|aufnahme|aufbau|verwertung|holung)\\p{Ll}*)", "$1ieder$2"],
  ["(\\p{Lu}\\p{L}+)irung(en)?", "$1ierung$2"],
  ["(?!\\p{L}*(?:amp|aph|ouven)iren)(\\p{L}{3,})iren", "$1ieren"],
  ["Fließen(leger|arbeiten|verlegung)(\\p{Ll}*)", "Fliesen$1$2"],
  ["(?<=\\b[Vv]erleg(?:en|ung|t) (?:von |der )?)Fließen", "Fliesen"],
  ["(ein|zwei|drei|vier|fünf|mehr) mal(?= (?:im|pro|in der|am|täglich|wöchentlich|monatlich|jährlich) )", "$1mal"],
  ["(?<=(?:beim|das|dem|vom|des|im|zum) )rote(n?)(?= Kreuz(?:es)?(?!\\p{L}))", "Rote$1"],
  ["im wesentlichen(?! \\p{Lu}\\p{L}*(?<!en|s)(?!\\p{L}))", "im Wesentlichen"],
  ["wider(?= (?:in|als|im|an|am|auf|bei|beim|mit|zu|voll|ganz) )", "wieder"],
  ["Flies(band|bands|bänder|bändern|text)", "Fließ$1"],
  ["and(?= (?:eine[mr]|de[mr]) )", "an"],
  ["nah(?= (?:\\p{Lu}{2,}|Plan|Vorgabe|Absprache|Bedarf)(?!\\p{L}))", "nach"],
  ["(?<=\\p{Lu}\\p{Ll}+ )so wie(?= \\p{Lu}\\p{Ll}+ung )", "sowie"],
  ["bis zum(?= \\d+ \\p{Lu})", "bis zu"],
  [
    "(gesorgt|sichergestellt|geachtet|aufgepasst|geschaut|geguckt),? das(?= (?:die|der|das|alle|alles|immer|nichts|niemand|jeder|man|wir|keine) )",
    "$1, dass",
  ],
  // "dafür zuständig gewesen das die Zimmer sauber sind", "was dazu führte das es losging"
  [
    "(dafür|darum|dazu|darauf|daran|davon|dabei|(?<=\\b(?:dafür|darum|dazu|darauf|daran|davon)(?: \\p{Ll}+){0,2} )\\p{Ll}+),? das(?= (?:die|der|das|es|er|sie|ich|wir|man|alle|alles|jeder|immer|niemand|nichts) )",
    "$1, dass",
  ],
  // Behind these a noun in the plural opens a clause, and its verb closes it.
  [
    "(wichtig|klar|sicher|froh|überzeugt),? das(?= (?:\\p{Lu}\\p{Ll}+(?:en|er|e|n)|ich|wir|sie|man|alle) [^.!?]{1,80}(?:dürfen|können|sollen|müssen|werden|sind|haben)(?: und |[,.!?]|$))",
    "$1, dass",
  ],
]);

/** Behind these a verb at the end belongs to them. */
const NO_CLAUSE_YET = `(?<=^(?:(?!,|(?<!\\p{L})${anyOf("wenn dass weil ob wo was wie als damit muss mussten? müssen kann können konnten? soll sollen sollten? will wollen wollten? möchten darf durften? würden werden")}(?!\\p{L})).)*)`;
/**
 * Takes a noun for a plural by its ending alone, as in "Kunden" or "Kinder". The words ruled out
 * in front are capitalised at the start of a line and end the same way, so "Viele die" would
 * otherwise pass for a noun with its clause. The ending also fits a singular such as "Lehrer",
 * which is why the row using this fragment asks for a plural verb from IS_FINITE as well.
 */
const SEVERAL = `(?!${anyOf("Sie Diese Alle Viele Einige Andere Meine Unsere Seine Ihre")} )\\p{Lu}\\p{Ll}+(?:en|er|n|te|e)`;
/**
 * Plural verb forms that may close a relative clause. Finding one shows where the clause ends, and
 * so where its second comma belongs: "Betreuung von Gästen die Hilfe brauchten und Verkauf" gives
 * "Gästen, die Hilfe brauchten, und Verkauf". Between "die" and the verb there may be 2 to 60
 * characters without a comma or full stop. A singular form added here would weaken the check on
 * SEVERAL.
 */
const IS_FINITE = anyOf("sind waren haben hatten brauchen brauchten kommen kamen wollten wurden werden");
/**
 * Words that can follow "die" when it opens a clause rather than standing before a noun. Behind
 * "von", "mit", "für", "bei" or "und" and a noun in n, the clause must begin with one of these or
 * consist of a lower-case verb alone. So "mit Kunden die Ware prüfen" is left as it is: "Ware" is
 * neither, and "die" is its article. A word added here must not be one that commonly stands
 * between an article and its noun.
 */
const OPENS_CLAUSE = anyOf(
  "noch nicht sich kein keine keinen schon gerne gern oft nur zum im in aus bei unter an allein neu",
);

/** "Seit 1991 Kinder betreut" counts nobody. */
const COUNTED =
  "(?<=\\b(?:mit|von|bei|aus|seit) (?:bis zu |über |rund |ca\\. )?(?:[2-9]|\\d{2,3}|(?!19|20)\\d{4}) (?:\\p{Ll}+en )?)";

/**
 * Each pair of noun part and clause part yields two rows. Before "und" or "sowie" the clause gets
 * a closing comma; at the end of the line, or before words like "beim" and "mit", it gets only the
 * opening one. The noun part must hold exactly one capturing group and the clause part none. "dass
 * dass" before a capital has its own row ahead of the general one, which matches the same text.
 * Behind COUNTED a plural takes its dative n, "mit 5 Mitarbeiter" giving "mit 5 Mitarbeitern", but
 * a following ":" or "*" blocks that, as in "Mitarbeiter:innen".
 */
export const grammar = swaps("grammar", [
  ["nix", "nichts"],
  // "hat sie vorbereitet gehabt"
  ["(?<=\\b[Hh]abe? .*)(\\p{Ll}+(?:t|en)) gehabt(?=\\.?$)", "$1"],
  // "schauen das nichts passiert"
  [
    `(${anyOf("schauen gucken aufpassen achten kontrollieren prüfen sorgen geschaut geguckt aufgepasst geachtet kontrolliert geprüft gesorgt")}),? das(?= (?:nichts|alles|alle|niemand|keiner|jeder|die|der|das|es|sie|man) )`,
    "$1, dass",
  ],
  // "mit Kindern die Probleme haben beim Schreiben", "von Kindern die noch nicht lesen können"; the clause has an end, too.
  ...[
    [`${NO_CLAUSE_YET}(${SEVERAL}(?: \\p{Ll}+(?:t|en))?) die`, ` (?!.* (?:die|das|der|den) )[^,.]{2,60} ${IS_FINITE}`],
    [
      `(?<=(?:von|mit|für|bei|und) )(\\p{Lu}\\p{Ll}+n) die`,
      ` (?:${OPENS_CLAUSE} (?:[^,.]+? )?)?\\p{Ll}+(?:en|ern|eln)`,
    ],
  ].flatMap(([before, clause]): Swap[] => [
    [`${before}(${clause})(?= (?:und|sowie) (?!(?:mit|in|im|bei|beim) ))`, "$1, die$2,"],
    [`${before}(${clause})(?=\\.?$| (?:beim?|mit|in|im) )`, "$1, die$2"],
  ]),
  [`(usw\\.|etc\\.) (wodurch|sodass|dass|weil|damit)`, "$1, $2"],
  // "so dass dass Team", "und das das Lager voll ist"
  ["dass dass(?= \\p{Lu})", "dass das"],
  ["dass dass", "dass"],
  ["([Vv]erantwortlich|[Zz]uständig),? das(?= (?:die|der|das|alle|alles) )", "$1 dafür, dass"],
  ["vor ort", "vor Ort"],
  ["(zu|nach) hause", "$1 Hause"],
  ["(?<=Beratung (?:von|der) \\p{Lu}\\p{Ll}+ )(?:hinsichtlich|bezüglich) von", "zu"],
  // "Gerüst auf und abgebaut"
  ["(auf|ein|an|vor|hin|be) und(?= (?:ab|aus|ent|nach|her|zurück)ge\\p{Ll}+(?:t|en)(?!\\p{L}))", "$1- und"],
  ["(?<=\\b(?:und|so|dafür|darauf|wichtig|gesorgt|geachtet),? )das das(?= \\p{Lu})", "dass das"],
  // "die Angehörigen gepflegt und Sie beraten"
  ["(?<= und )Sie(?= (?:(?:be|ver|er|ge|unter|an|ein|auf|aus)\\p{Ll}+(?:t|en)|\\p{Ll}+iert)(?:$|[.,]))", "sie"],
  ["(?<=(?:\\p{Ll}t|\\p{Ll}en) und )Ihnen(?= )", "ihnen"],
  ["zusammen (ge(?:stell|bau|fass|räum|setz|leg)t|gearbeitet)", "zusammen$1"],
  ["(fertig|bereit) (ge(?:stell|leg)t)", "$1$2"],
  // A clause of its own begins there.
  [
    `(?!(?:${anyOf("und auch immer außer nur selbst als wie sogar oder aber besonders vor erst")}) )(\\p{L}+) wenn(?= (?:[\\p{L}\\d]+ ){1,8}\\p{Ll}+(?:\\.?$|,))`,
    "$1, wenn",
  ],
  ["(gezeigt|gelernt|erklärt|beigebracht)(?= wie (?:man|sie|er|es|die|der|das) )", "$1,"],
  ["(gezeigt|erklärt|beraten|gefragt|geprüft|kontrolliert|informiert|entschieden)(?= (?:welche[rsmn]?|ob) )", "$1,"],
  [
    "(\\p{Ll}+(?:t|en)) (der|die|das)(?= (?:jetzt|heute|nun|inzwischen|später) .*(?:ist|sind|war|waren|hat|haben)\\.?$)",
    "$1, $2",
  ],
  [
    `(${anyOf("und von mit für im bei zur zum als nach in an auf aus ist ein eine einer einem wie zu am vom beim sowie oder")}) \\1`,
    "$1",
  ],
  [
    `${COUNTED}(${anyOf("Mitarbeiter Teilnehmer Schüler Kinder Bewohner Länder Jahre Monate Projekte Standorte Gäste")})(?![:*]| \\p{Lu})`,
    "$1n",
  ],
  [
    "(?<=^| )(?!(?:so|ohne|und|oder|als|anstatt|statt|außer|aber|[Aa]uch|[Nn]ur|[Nn]icht|noch|[Kk]aum|eben|[Gg]erade|vielleicht|schon|allem) )(\\p{L}+) (dass|sodass|wodurch|indem|weil|obwohl)",
    "$1, $2",
  ],
  ["(für|durch|gegen|ohne|auf|über) denn", "$1 den"],
  ["(?<=(?:\\p{Ll}t|\\p{Ll}en), )in dem(?= (?:ich|wir) )", "indem"],
  ["(?<=\\b(?:mehr|weniger|schneller|höher) )wie(?= \\d)", "als"],
]);
