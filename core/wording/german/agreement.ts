// What must follow from the words around it: a case, a capital, a hyphen. The word list tells whether the form exists.
import { isPlace } from "../../reading/place";
import type { Finding, Look } from "../agreement";
import { anyOf, capitalised, uncapitalised } from "../rule";
import { WAS_ADJECTIVE } from "./deeds";

const phrase = (before: string, words: string, after = "(?![\\p{L}\\p{N}:*/_'’-])") =>
  new RegExp(`(?<=(?:^|[^\\p{L}\\p{N}.,:-])${before})${words}${after}`, "gu");

const DATIVE = "(?:von|mit|bei|aus|nach|(?<![Bb]is )zu|seit)";
/** Not "der Reihe nach" and "von hier aus". */
const GOVERNING = "(?:von|mit|bei|(?<!von \\p{L}+ )aus|(?<!(?:de[rmn]|\\p{Ll}+er) \\p{Lu}\\p{L}+ )nach)";
const SEVERAL = `(?:(?:bis zu|über|rund|etwa|circa|ca\\.|mehr als|insgesamt|jeweils|täglich) )?(?:[2-9]|[1-9]\\d|[1-9]\\d\\d|[\\d.]+\\.\\d{3}|${anyOf(
  "zwei drei vier fünf sechs sieben acht neun zehn elf zwölf zwanzig dreißig",
)})`;
const NOUN = "\\p{Lu}\\p{Ll}{2,}";
/** The noun ends its phrase, so that it is no name's first word and no piece of a measure. */
const ENDS = "(?![\\p{L}\\p{N}:*/_'’-]| \\p{Lu}| & )";
const OF = `(?:des|${anyOf("eines meines seines ihres unseres")})`;
const TO = anyOf("dem einem meinem seinem ihrem unserem diesem jedem vom beim zum im am");
const FEMININE = `\\p{Lu}\\p{Ll}*(?:ung|heit|keit|schaft|ion|tät|enz|anz|ik)`;

/** These are surely feminine; "Sprung" and "Schwung" are not. */
const SURELY_FEMININE = `(?:\\p{Lu}\\p{Ll}*(?:(?<![Ss]pr|[Ss]chw|[Ss]ams)ung|[hk]eit|(?<=\\p{L})schaft|[ts]ion|tät|erei)|\\p{L}*(?:${anyOf(
  "[Pp]raxis [Ff]irma [Kk]linik [Ff]abrik [Ss]chule [Kk]irche [Kk]üche [Aa]potheke [Ww]erkstatt [Kk]anzlei [Aa]gentur [Bb]ehörde [Hh]omepage [Ww]ebseite",
)}))(?![\\p{L}\\p{N}:*/_-])`;
/** "im" stands for "in dem". */
const CONTRACTED: Record<string, string> = {
  im: "in der",
  vom: "von der",
  zum: "zur",
  beim: "bei der",
  am: "an der",
  dem: "der",
  des: "der",
};
const WITHOUT_ARTICLE: Record<string, string> = { im: "in", vom: "von", zum: "zu", beim: "bei", am: "an" };
/** The phrase ends or goes on with another one, so that no verb belongs to its noun. */
const NEXT_PHRASE = `(?=$|[.,;]| ${anyOf("auf in im an am für mit bei beim aus nach der des von vom zum zur sowie")}(?!\\p{L}))`;
/** In a line that ends with a verb two nouns may stand side by side. */
const NO_VERB_AT_END = "(?!.* \\p{Ll}{3,}(?:t|en)(?:$|[.,;?!]))";

/** "25 Meter" and "zwei Drittel" may stay as they are. */
const MEASURE = /(?:meter|liter|viertel|drittel)$/i;
/** Their bearers are seldom meant by the trade. */
const FAMILY_NAME = new RegExp(
  `^${anyOf("Müller Schneider Fischer Weber Becker Wagner Bauer Richter Schäfer Köhler Maier Meier")}$`,
);
/** Foreign words do without the "s" of the genitive. */
const MAY_LACK_S = /(?:ing|ment|net|vice|office|april|august|[aiouy])$/i;

/** Whoever has a female form is a person, and nobody speaks "von Maurer" of one. */
const asPersons = (noun: string): Finding | null =>
  FAMILY_NAME.test(noun) ? null : { by: `${noun}n`, known: [`${noun}n`, `${noun}in`] };

/** "des Bürgen" and "des Vorsitzenden" are right; these things in "-en" are no persons. */
const THING_IN_EN = /(?:nehmen|fahren|wesen|haben|schreiben|garten|laden|hafen|wagen|rahmen)$/i;

function asGenitive(noun: string): Finding | null {
  if (MAY_LACK_S.test(noun) || (noun.endsWith("en") && !THING_IN_EN.test(noun))) return null;
  const isShort = !/[aeiouäöü][^aeiouäöü]+[aeiouäöü]/i.test(noun) && !/e[ar]/.test(noun);
  const by = noun + (isShort ? "es" : "s");
  return { by, known: [by] };
}

const UMLAUTS: Record<string, string> = { ä: "a", ö: "o", ü: "u" };
/** "Verträg" as "Vertrag". */
const singularOf = (stem: string) =>
  /(?:getränk|gerät|geschäft)$/i.test(stem)
    ? stem
    : stem.replace(/[äöü](?=u?[^aeiouäöü]+$)/, (umlaut) => UMLAUTS[umlaut] ?? umlaut);

/** Nouns in "-e" that are surely several: a "Seilwinde" is one, though there is a "Wind" too. */
const SEVERAL_IN_E =
  /[äöü]u?[^aeiouäöü]+e$|(?:mente|[eu]kte|kete|zerte|räte|gramme|steme|[ik]ate|briefe|stoffe|teile|werke|zeuge|stücke|kurse|tiere|gebote|dienste|termine|texte|filme|rohre|steine|tische|schuhe|pferde|hunde|schweine|schafe|brote|preise|busse|betriebe|bescheide|geräte|berichte)$/i;
/** No "Fahrer", who may be one. */
const SEVERAL_IN_ER = /(?:kind|kleid|bild|feld|lied|schild|brett|ei|geld)er$/i;
/** They are feminine, so that no genitive tells their singular: "Wand", "Kuh". */
const SEVERAL_FEMININE = /(?:wänd|händ|bänk|städt|küh|nächt|würst|kräft|frücht|nüss|näht)e$/i;

function asDativePlural(noun: string, stem = ""): Finding | null {
  if (
    [WAS_ADJECTIVE, SEVERAL_FEMININE, SEVERAL_IN_ER].some((sign) =>
      sign.test(sign === WAS_ADJECTIVE ? `${noun}n` : noun),
    )
  )
    return { by: `${noun}n`, known: [] };
  const singular = singularOf(stem);
  const isSeveral = noun.endsWith("er") ? singular !== stem : SEVERAL_IN_E.test(noun);
  return isSeveral
    ? {
        by: `${noun}n`,
        known: [`${noun}n`, singular, /(?:s|st|tz|zt|ft)$/.test(singular) ? `${singular}es` : `${singular}s`],
      }
    : null;
}

const infinitiveAsNoun = (verb: string): Finding => ({ by: capitalised(verb), known: [verb] });
const INFINITIVE = "(?!(?:werden|wegen|neben|gegen|zwischen|waren|einen|anderen)(?!\\p{L}))\\p{Ll}{3,}(?:en|ern|eln)";
const OF_SOMETHING = "(?= (?:der|des|von) (?:\\p{Ll}+ )?\\p{Lu})";

/** Two nouns that are one: "Jahres Inventur". */
function asOneNoun(first: string, second: string): Finding {
  const whole = first + uncapitalised(second);
  return { by: whole, known: [whole] };
}

/** What can follow "dass", and never the article "das". */
const CLAUSE_OPENS = `(?:${anyOf("man ich wir nur er sie alle viele jeder jede jedes die der das den eine einer kein keine mein meine unser unsere")} )`;

const WITH_THE = "(?:[Mm]it|[Vv]on|[Bb]ei|[Zz]u) den ";
const THING_ENDS = "(?= \\p{Ll}|[.,]|$)";

export const GERMAN_LOOKS: readonly Look[] = [
  // "beim der Weinlese"
  [
    phrase("", `(?:beim|vom|zum|im|am)(?= (?:de[rnm]|(?:ein|mein|sein|ihr|unser)e[rm]) (?:\\p{Ll}+en )?\\p{Lu})`),
    (word) => ({ by: WITHOUT_ARTICLE[word] ?? word, known: [] }),
  ],
  // "zu Thema Demenz", "Weiterbildung zu Praxisanleiterin"
  [phrase("", "zu(?= Thema \\p{Lu})"), () => ({ by: "zum", known: [] })],
  [
    phrase("(?:Ausb|Weiterb|Fortb)ildung ", `zu(?= ${NOUN}(?:er|ist|or|ent|ant)in(?!\\p{L}))`),
    () => ({ by: "zur", known: [] }),
  ],
  [
    phrase("(?:Ausb|Weiterb|Fortb)ildung ", `zu(?= (${NOUN}(?:er|ist|or|ent|wirt|mann))(?!\\p{L}))`),
    (_, noun = "") => ({ by: "zum", known: [noun] }),
  ],
  // "mit dem Ärzten"
  [
    phrase(
      `(?<!, )${GOVERNING} `,
      `dem(?= \\p{L}*(?:${anyOf("[Ää]rzten [Gg]ästen [Kk]indern Eltern [Ll]ehrern [Ss]chülern [Mm]itarbeitern [Bb]ewohnern [Ff]ahrern [Hh]andwerkern [Ll]euten")})(?!\\p{L}))`,
    ),
    () => ({ by: "den", known: [] }),
  ],
  // "Kenntnisse der deutsche Sprache"
  [
    phrase("(?<!, )der ", `(\\p{Ll}{3,}e)(?= (?:${SURELY_FEMININE}|Sprache(?!\\p{L})))`),
    (adjective) => ({ by: `${adjective}n`, known: [`${adjective}n`, `${adjective}s`] }),
  ],
  // "Einarbeitung neue Kolleginnen"
  [
    phrase(
      "^\\p{Lu}\\p{Ll}*ung ",
      `(?:neue|junge|weitere|externe)(?= (?:\\p{Lu}\\p{Ll}+innen|${anyOf("Mitarbeiter Kollegen Kunden Mitglieder Teammitglieder")})${ENDS})`,
    ),
    (adjective) => ({ by: `${adjective}r`, known: [] }),
  ],
  // "im Früh und Spätdienst"
  [
    phrase(
      "(?<!\\+)",
      `${anyOf("Früh Spät Alt Neu Tief Kalt Warm Außen Ober Unter")}(?= (?:und|oder|bzw\\.) \\p{Lu}\\p{Ll}{6})`,
    ),
    (first) => ({ by: `${first}-`, known: [] }),
  ],
  // "die Patienten Morgens gewaschen"
  [
    phrase(
      "(?<!(?:des|eines|jedes) )(?<=[\\p{L}\\d] )",
      `${anyOf("Montags Dienstags Mittwochs Donnerstags Freitags Samstags Sonntags Morgens Abends Nachts Vormittags Nachmittags")}(?=$|[.,]| \\p{Ll})`,
    ),
    (word) => ({ by: uncapitalised(word), known: [] }),
  ],
  // "in Deutsch und englisch", "Zuverlässig, Pünktlich und belastbar"
  [
    phrase("(?:in|auf) (?:\\p{Lu}\\p{Ll}+sch(?:, | und | oder ))+", "(?:\\p{Ll}{3,}isch|deutsch)(?=$|[.,])"),
    (word) => ({ by: capitalised(word), known: [] }),
  ],
  [
    phrase("^\\p{Lu}\\p{Ll}+(?:ig|lich|sam|bar), ", "\\p{Lu}\\p{Ll}+(?:ig|lich|sam|bar)(?= und \\p{Ll})"),
    (word) => ({ by: uncapitalised(word), known: [uncapitalised(word)] }),
  ],
  // "Mehr als zehn Jahren Erfahrung", "für ein Etat"
  [
    phrase(`^(?:Mehr als|Über|Fast|Rund|Knapp) (?:\\d+|\\p{Ll}+) `, "Jahren(?= (?:Berufse|E)rfahrung)"),
    () => ({ by: "Jahre", known: [] }),
  ],
  [
    phrase("für ", `ein(?= ${anyOf("Etat Umsatz Bereich Betrieb Zeitraum Verein Laden Fuhrpark")}(?!\\p{L}))`),
    () => ({ by: "einen", known: [] }),
  ],
  // "im Buchhaltung", "in einem Zahnarztpraxis", "des Homepage"
  [
    phrase(
      "(?<!, (?:\\p{Ll}+ )?)",
      `(?:${Object.keys(CONTRACTED).join("|")}|(${anyOf("ein mein sein ihr unser dies jed")})e[ms])(?= (?:\\p{Ll}+en )?${SURELY_FEMININE})`,
    ),
    (article, stem) => ({ by: CONTRACTED[article] ?? `${stem}er`, known: [] }),
  ],
  // "mit dem Behörden"
  [
    phrase(
      `(?<!, )${GOVERNING} `,
      "dem(?= \\p{Lu}\\p{Ll}*(?:ungen|[hk]eiten|schaften|[ts]ionen|täten|innen|örden)(?!\\p{L}))",
    ),
    () => ({ by: "den", known: [] }),
  ],
  // "in eine Wäscherei gearbeitet"
  [
    phrase(
      "in ",
      `(?:(eine?)|die)(?= ${NOUN}(?!\\p{L})(?:(?! und )[^,.;])* ${anyOf("gearbeitet beschäftigt tätig angestellt ausgeholfen gejobbt")}(?!\\p{L}))`,
    ),
    (article) => ({ by: article === "die" ? "der" : article === "ein" ? "einem" : "einer", known: [] }),
  ],
  // "Mitarbeit in einen Team", "nach jeden Wechsel", "mit eine Kollegin"
  [
    phrase(
      `${anyOf("[Mm]itarbeit [Tt]ätig [Tt]ätigkeit [Aa]ngestellt [Bb]eschäftigt [Aa]rbeite [Aa]rbeitete")} in `,
      "ein(e?)n?(?= (?:\\p{Ll}+en )?\\p{Lu})",
    ),
    (article) => ({ by: article === "eine" ? "einer" : "einem", known: [] }),
  ],
  [
    phrase(`(?:${GOVERNING}|seit) `, "(ein|jed)(?:en?)(?= (?:\\p{Ll}+en )?\\p{Lu})"),
    (article, stem) => ({ by: stem + (article.endsWith("n") ? "em" : "er"), known: [] }),
  ],
  // "neue Mitarbeiterinen"
  [phrase("", "(\\p{Lu}\\p{Ll}+in)en"), (_, one = "") => ({ by: `${one}nen`, known: [one, `${one}nen`] })],
  // "Montage von Möbel"
  [
    phrase("(?:von|mit|bei) ", `\\p{L}*(?:[Mm]öbel|[Aa]rtikel|mittel)(?:${NEXT_PHRASE}|(?= und \\p{Lu}))`),
    (noun) => ({ by: `${noun}n`, known: [] }),
  ],
  // "für die Mitarbeiter einen Hotels"
  [
    phrase(`${NOUN} `, `einen(?= (?:\\p{Ll}+en )?(?!\\p{L}*kurs)(${NOUN}[^s])s${ENDS})`),
    (_, noun = "") => ({ by: "eines", known: [noun, `${noun}s`] }),
  ],
  // "Reinigung vom Büros"
  [phrase("", `vom(?= (${NOUN}[ao])s${ENDS})`), (_, noun = "") => ({ by: "von", known: [noun, `${noun}s`] })],
  // "Einarbeitung neuen Kolleginnen"
  [
    phrase(
      "(?:^|^\\p{Lu}\\p{Ll}+,? (?:und )?)\\p{Lu}\\p{Ll}*(?:ung|ahl|flege|tur|kauf) ",
      `(?!\\p{Ll}{3,}(?:t|en)en )(\\p{Ll}{3,})en(?= ${NOUN}(?:e|en|innen)${ENDS})`,
    ),
    (_, stem = "") => ({ by: `${stem}er`, known: ["er", "es", "em"].map((ending) => stem + ending) }),
  ],
  // "Pflege von Hecken und Obstbäume"; behind a comma the list may have left the "von"
  [phrase("(?:von|mit) \\p{Lu}\\p{L}+ (?:und|oder|sowie) ", `(\\p{Lu}\\p{Ll}{3,})er?${NEXT_PHRASE}`), asDativePlural],
  // "Jahres Inventur", "Kunden Beratung"
  [
    phrase(
      `(?<!${OF} )`,
      `(${anyOf("Jahres Tages Landes Betriebs Verkaufs Einkaufs Vertriebs Geschäfts Arbeits Berufs Auftrags")}) (${NOUN})(?![\\p{L}-])${NO_VERB_AT_END}`,
    ),
    (_, first = "", second = "") => asOneNoun(first, second),
  ],
  [
    phrase(
      "",
      `(${anyOf("Kunden Patienten Mandanten Klienten Lieferanten Personen Sanitär Stahl Holz Metall Büro Dienst Lager Küchen")}) ((?!Heizung)${NOUN}(?:ung|en|ern|e))(?![\\p{L}-])${NO_VERB_AT_END}`,
    ),
    // "Bildungszentrum Metall Siegen"
    (_, first = "", second = "") => (isPlace(second) ? null : asOneNoun(first, second)),
  ],
  // "entgegen genommen", "ein geräumt"
  [
    phrase(
      // "von zu Hause aus gearbeitet", "nach und nach gebaut"
      "(?<!(?<!\\p{L})(?:[Vv]on (?!mir |uns )(?:\\S+ ){1,2}|nach und |ab und |durch und ))",
      `(${anyOf("entgegen zurück weiter zusammen frei ab an auf aus ein vor nach um mit heraus herunter hinein hinaus herein hinzu voran vorbei weg nieder auseinander bereit fest los teil statt")}) (ge\\p{Ll}{2,}(?:t|en))(?=$|[.,]| (?:und|sowie|oder) )`,
    ),
    (_, first = "", done = "") => ({ by: first + done, known: [first + done] }),
  ],
  // "Betreuung von Touristen Gruppen", "Hilfe bei Rücken Schmerzen"
  [
    phrase(
      "(?:von|mit|für|bei) (?:\\p{Ll}+en )?",
      `(${NOUN}(?:en|er)) (${NOUN}(?:en|er|e|n))(?=$|[.,]| (?:und|sowie|im|in|am|an|auf|aus) )${NO_VERB_AT_END}`,
    ),
    (_, first = "", second = "") =>
      isPlace(second) || isPlace(first)
        ? null
        : { by: first + uncapitalised(second), known: [first + uncapitalised(second), first, second] },
  ],
  // "Zahnarzt Praxis", "Französisch Kenntnisse", "Stapler Schein", "Motorsägen Kurs"
  [
    phrase("", `(?!(?:Ein|Der|Den|Dem|Mein|Unser|Im|Vom|Zum|Beim)(?!\\p{L}))(${NOUN}) (Praxis|Laden)`),
    (_, first = "", second = "") => asOneNoun(first, second),
  ],
  [
    phrase(
      "",
      `((?:\\p{Lu}\\p{Ll}+isch|Deutsch)(?= Kenntnisse)|${NOUN}(?= Schein)|(?<!^)${NOUN}en(?= Kurs)) (Kenntnisse|Schein|Kurs)`,
    ),
    (_, first = "", second = "") => {
      const whole = first + uncapitalised(second);
      return { by: whole, known: second === "Kenntnisse" ? [whole] : [first] };
    },
  ],
  // "CNC Fräsmaschinen", "PC Kenntnisse"
  [
    phrase(
      "",
      `(${anyOf("CNC SAP PC EDV IT LKW PKW Lkw Pkw CAD SPS ERP CRM WIG MAG MIG")}) (?=\\p{L}*${anyOf("[Kk]enntnisse [Aa]bteilung [Ff]ahrer(?:in)? [Ff]ührerschein [Mm]aschinen? [Ss]ysteme? [Bb]ereich [Ss]upport [Ss]teuerung [Aa]nlagen? [Tt]echnik [Vv]erfahren")}(?!\\p{L}))`,
      "",
    ),
    (_, letters = "") => ({ by: `${letters}-`, known: [] }),
  ],
  // "in Deutsch und englisch"
  [
    phrase("in \\p{Lu}\\p{Ll}+(?:isch|tsch) und ", "\\p{Ll}+(?:isch|tsch)(?=$|[.,;]| (?:in|an|am|für|mit|auf) )"),
    (language) => ({ by: capitalised(language), known: [capitalised(language)] }),
  ],
  // "im alter von", "aus warmen speisen"
  [
    phrase("(?:im|vom|zum|beim) ", `(?!${anyOf("und oder sowie bis")} )\\p{Ll}{3,}(?<!en|st)${NEXT_PHRASE}`),
    (noun) => ({ by: capitalised(noun), known: [capitalised(noun)] }),
  ],
  [
    phrase("von (?!innen|außen)\\p{Ll}+en (?:und \\p{Ll}+en )?", `\\p{Ll}{4,}en${NEXT_PHRASE}`),
    (noun) => ({ by: capitalised(noun), known: [capitalised(noun), noun] }),
  ],
  // "Speisen zum mitnehmen"
  [
    phrase("(?:zum|beim) ", `(?!\\p{Ll}+sten|${anyOf("zweiten dritten vierten")})${INFINITIVE}${NEXT_PHRASE}`),
    (verb) => ({ by: capitalised(verb), known: [verb, `${verb}d`] }),
  ],
  // "Kochen und das annähen von Knöpfen"
  [
    phrase("(?<!, )(?:das|beim) ", INFINITIVE, "(?= (?:der|des|von|vom) (?:\\p{Ll}+ )?\\p{Lu})"),
    (verb) => ({ by: capitalised(verb), known: [verb, `${verb}d`] }),
  ],
  // "Füttern und ausmisten"
  [
    phrase("^.*, (\\p{Lu}\\p{Ll}+(?:en|ern|eln)) und ", `${INFINITIVE}(?=\\.?$)`),
    (verb, first = "") => ({ by: capitalised(verb), known: [verb, uncapitalised(first)] }),
  ],
  // "zuverlässig und Belastbar"
  [
    phrase(
      "\\p{Ll}+(?:ig|lich|sam|bar|iert|haft) (?:und|sowie) ",
      "\\p{Lu}\\p{Ll}+(?:lich|sam|haft|fähig|lässig|willig|freudig|iert|[^ch]bar)(?=$|[.,;])",
    ),
    (word) => ({ by: uncapitalised(word), known: [uncapitalised(word)] }),
  ],
  // "der Jährlichen Inventur"
  [
    phrase("de[rmsn] ", "(?:Täglich|Wöchentlich|Monatlich|Jährlich)en(?= \\p{Lu})"),
    (word) => ({ by: uncapitalised(word), known: [] }),
  ],
  // "aus dem englischen", "deutsch (C1)"
  [
    phrase("(?:aus dem|ins) ", "(?:\\p{Ll}{3,}isch|deutsch)en?(?= ins |[.,]|$)"),
    (word) => ({ by: capitalised(word), known: [] }),
  ],
  [
    phrase(
      "",
      "(?:\\p{Ll}{3,}isch|deutsch)",
      ` ?\\((?=[ABC][12]|${anyOf("Mutter fließend verhandlung Grund gut sehr")})`,
    ),
    (words) => ({ by: capitalised(words), known: [] }),
  ],
  // "auch Samstags"
  [
    phrase(
      `${anyOf("auch und oder immer nur meist meistens jeweils sowie")} `,
      `${anyOf("Montags Dienstags Mittwochs Donnerstags Freitags Samstags Sonntags Morgens Abends Nachts Vormittags Nachmittags")}`,
    ),
    (word) => ({ by: uncapitalised(word), known: [] }),
  ],
  // "Sonntag's", "PKW's"
  [phrase("", "(\\p{Lu}\\p{Ll}+tag|Mittwoch)['’]s"), (_, day = "") => ({ by: `${uncapitalised(day)}s`, known: [] })],
  [phrase("", "(\\p{Lu}{2,4})['’]s"), (_, letters = "") => ({ by: `${letters}s`, known: [] })],
  // "eines Team's"
  [phrase(`${OF} (?:\\p{Ll}+en )?`, `(${NOUN})['’]s`), (_, noun = "") => ({ by: `${noun}s`, known: [`${noun}s`] })],
  // "mehr Umsatz gemacht wie im Vorjahr"
  [
    phrase(
      `${anyOf("mehr weniger besser schneller höher größer")} (?:[\\p{L}\\d]+ ){0,4}`,
      `(?<!so )wie(?= ${anyOf("im_Vorjahr im_letzten vorher zuvor früher jeder_andere alle_anderen").replaceAll("_", " ")}(?!\\p{L}))`,
    ),
    () => ({ by: "als", known: [] }),
  ],
  // "in Verkauf einer Bäckerei", "in öffentlichen Dienst"
  [
    phrase(
      "",
      `in(?= (?:\\p{L}*(?:[Vv]erkauf|[Ee]inkauf|[Vv]ersand|[Vv]ertrieb|[Dd]ienst|[Bb]ereich|[Ss]ervice) (?:der|des|eine[rs]) |\\p{Ll}+(?:lich|isch|al)en (?:Dienst|Bereich|Raum|Sektor)(?!\\p{L})))`,
    ),
    () => ({ by: "im", known: [] }),
  ],
  // "Verantwortlich die Ausgabe der Werkzeuge"
  [
    phrase("^", `(?:Verantwortlich|Zuständig)(?= (?:die|das|den) \\p{Lu})${NO_VERB_AT_END}`),
    (word) => ({ by: `${word} für`, known: [] }),
  ],
  // "Seit 2017 arbeitete ich"
  [
    phrase("^Seit (?:(?:\\p{Lu}\\p{Ll}+ )?\\d{4}|(?:de|meine)[rm] \\p{Lu}\\p{Ll}+) ", "(\\p{Ll}+?)e?te(?= ich )"),
    (_, stem = "") => ({ by: `${stem}e`, known: [`${stem}e`] }),
  ],
  // "von 25 Kinder"
  [
    phrase(`${DATIVE} ${SEVERAL} (?:\\p{Ll}+en )?`, `${NOUN}(?:er|el|e)`, ENDS),
    (noun) => (MEASURE.test(noun) ? null : { by: `${noun}n`, known: [`${noun}n`] }),
  ],
  // "Koordination von Handwerker", "Pflege von kranken Bewohner"
  [phrase("von (?:\\p{Ll}+en )?", `${NOUN}er`, ENDS), asPersons],
  [phrase("von ", `(${NOUN})e`, ENDS), (noun, stem) => ({ by: `${noun}n`, known: [`${noun}n`, `${stem}in`] })],
  // "für neue Mitarbeitern"
  [
    phrase("(?:für|durch|ohne|gegen) (?:\\p{Ll}+e )?", `(?!(?:Bay|Bau|Pomm)ern)(${NOUN}er)n`),
    (_, noun = "") => ({ by: noun, known: [noun, `${noun}in`] }),
  ],
  // "300 Portion"; but "Linie 4 Wartung der Anlagen", "um 7 Betreuung der Kinder", "zwei Beratung und drei Verwaltung"
  [
    phrase(
      `(?<!^|(?:\\p{Lu}\\p{L}*|${anyOf("ab seit bis um gegen vor nach und")}) )${SEVERAL} (?:\\p{Ll}+en? )?`,
      FEMININE,
      `${ENDS}(?! (?:der|des|von) |,? (?:und )?${SEVERAL} )`,
    ),
    (noun) => ({ by: `${noun}en`, known: [`${noun}en`, noun], pluralOf: noun }),
  ],
  // "Ausliefern von Pakete", "Aufbau von Gerüste"; not "von Blüte zu Blüte"
  [
    phrase("(?:(?:von|mit|bei) (?:\\p{Ll}+en )?|von \\p{Lu}\\p{Ll}+en und )", `(${NOUN})e(?! zu )`, ENDS),
    asDativePlural,
  ],
  [
    phrase("(?:von|mit) ", `(${NOUN})e(?! zu )`, ENDS),
    (noun, stem = "") => (SEVERAL_IN_E.test(noun) ? { by: `${noun}n`, known: [`${noun}n`, stem, `${stem}s`] } : null),
  ],
  // "Beschriftung von Schilder"
  [
    phrase("von ", `(${NOUN})er`, ENDS),
    (noun, stem = "") => (FAMILY_NAME.test(noun) ? null : { by: `${noun}n`, known: [`${noun}n`, singularOf(stem)] }),
  ],
  // "mit neue Mitarbeitern"
  [
    phrase(
      `(?!zu )${DATIVE} `,
      `(?!${anyOf("eine keine jede viele wenige heute gerne lange ohne")} )\\p{Ll}{2,}e(?= ${NOUN}(?:en|ern|eln)(?!\\p{L}))`,
    ),
    (adjective) => ({ by: `${adjective}n`, known: [`${adjective}n`] }),
  ],
  // "mit dem behandelndem Arzt", "eines neues Produkts"
  [phrase(`${TO} `, "(\\p{Ll}{3,})em(?= \\p{Lu})"), (_, stem) => ({ by: `${stem}en`, known: [`${stem}en`] })],
  [
    phrase(`${OF} `, "(\\p{Ll}{3,})es(?= \\p{Lu}\\p{Ll}*s(?!\\p{L}))"),
    (_, stem) => ({ by: `${stem}en`, known: [`${stem}en`] }),
  ],
  // "des Umsatz"
  [phrase(`${OF} `, `${NOUN}tz`, ENDS), (noun) => ({ by: `${noun}es`, known: [`${noun}es`] })],
  // "des Bauleiter"
  [phrase(`${OF} (?:\\p{Ll}+en )?`, `${NOUN}(?<![esßxz])`, ENDS), asGenitive],
  // "dem Kunde", "einen Praktikant"; but "am Bodensee"
  [
    // "eine App, mit dem Landwirte planen": a clause may begin there.
    phrase(
      `(?<!, (?:\\p{Ll}+ )?)(?:${TO}|${anyOf("des einen meinen seinen ihren unseren")}) (?:\\p{Ll}+en )?`,
      `(${NOUN}(?<!e))e`,
      ENDS,
    ),
    (noun, stem) => ({ by: `${noun}n`, known: [`${noun}n`, `${stem}in`] }),
  ],
  [
    phrase(
      `(?:${TO}|${OF}|${anyOf("einen meinen seinen ihren unseren")}) (?:\\p{Ll}+en )?`,
      `${NOUN}(?:ent|ant|ist|ekt)`,
      ENDS,
    ),
    (noun) => ({ by: `${noun}en`, known: [`${noun}en`, `${noun}in`] }),
  ],
  // "bei die Behandlung", "für der Abrechnung"
  [phrase(`${GOVERNING} `, `die(?= ${FEMININE}(?!\\p{L}))`), () => ({ by: "der", known: [] })],
  [phrase(`${GOVERNING} `, `die(?= (?:\\p{Ll}+en )?${NOUN}en(?!\\p{L}))`), () => ({ by: "den", known: [] })],
  [phrase(`${GOVERNING} `, "das(?= \\p{Lu})"), () => ({ by: "dem", known: [] })],
  [phrase("(?:für|durch|ohne|gegen) ", `der(?= ${FEMININE}(?!\\p{L}))`), () => ({ by: "die", known: [] })],
  // "Reinigungs arbeiten", "Wartungs und Reparaturarbeiten", "In und Ausland"
  [
    /(?<!\p{L})(\p{Lu}\p{L}*(?:ungs|heits|keits|schafts|ions|täts)) (?!und |oder |bzw)(\p{L}{3,})(?!\p{L})/gu,
    (_, first = "", second = "") => ({
      by: first + uncapitalised(second),
      known: [first + uncapitalised(second)],
    }),
  ],
  [
    new RegExp(
      `(?<!\\p{L})(?:\\p{Lu}\\p{L}*(?:ungs|heits|keits|schafts|ions|täts)|${anyOf("Vor In Be An Ein Aus Ab Nah Innen Hoch")})(?= (?:und|oder|bzw\\.) (?!Alles)\\p{Lu}\\p{Ll}{3})`,
      "gu",
    ),
    (first) => ({ by: `${first}-`, known: [] }),
  ],
  // "und weiterleitung": the list has it small, as the end of longer words.
  [
    /(?<![\p{L}\u00AD./@-])\p{Ll}{3,}(?:ung(?:en)?|[hk]eit(?:en)?|schaft(?:en)?|tion(?:en)?)(?![\p{L}@-])/gu,
    (noun) => ({ by: capitalised(noun), known: [capitalised(noun)] }),
  ],
  // "Das bewässern der Anlagen", "das be- und entladen der Wagen"
  [phrase("^Das (?:\\p{Lu}\\p{Ll}+en und )?", `${INFINITIVE}${OF_SOMETHING}`), infinitiveAsNoun],
  [
    phrase("(?:[Dd]as|[Bb]eim|[Zz]um) ", `(\\p{Ll}{2,6}- und )(${INFINITIVE})`, "(?= (?:der|des|von) |[.,]|$)"),
    (_, first = "", verb = "") => ({ by: capitalised(first) + capitalised(verb), known: [capitalised(verb)] }),
  ],
  // "Hilfe beim aufstehen, waschen und anziehen"
  [
    phrase(
      "(?:[Bb]eim|[Zz]um|[Dd]as) (?:\\p{L}+(?:en|ern|eln)(?:,| und) )*",
      `${INFINITIVE}(?=, \\p{L}+en und \\p{L}+en(?:$|[.,])| und \\p{L}+en(?:$|[.,])|$|[.,](?! \\p{Ll}))`,
    ),
    infinitiveAsNoun,
  ],
  // "den Bewohnern beim essen geholfen", "beim waschen und anziehen unterstützt"
  [
    phrase("(?:beim|zum) (?:\\p{Ll}+en und )?", `${INFINITIVE}(?= (?:und \\p{Ll}+en )?\\p{Ll}+(?:t|en)(?:$|[.,]))`),
    infinitiveAsNoun,
  ],
  // "Mit den Kinder", "mit Angehörige"
  // Whoever has a female form is a person, and there were several.
  [
    phrase("(?:[Mm]it|[Vv]on|[Bb]ei|[Zz]u) ", `den (${NOUN}er)`, THING_ENDS),
    (words, noun) => ({ by: `${words}n`, known: [`${noun}n`, `${noun}in`] }),
  ],
  [phrase(WITH_THE, "(\\p{Lu}\\p{Ll}+)er?", THING_ENDS), asDativePlural],
  [phrase("^(?:Mit|Von|Bei) ", "(\\p{Lu}\\p{Ll}+)er?", "(?= \\p{Ll}+(?:t|en)(?:$|[.,]))"), asDativePlural],
  // "Verantwortlich für die Einarbeitung neue Kolleginnen"
  [
    phrase(
      "(?:die|der|bei|zur) \\p{Lu}\\p{Ll}*ung ",
      `(?:neue|junge|weitere)(?= (?:\\p{Lu}\\p{Ll}+innen|${anyOf("Mitarbeiter Kollegen Kunden Mitglieder")})${ENDS})`,
    ),
    (adjective) => ({ by: `${adjective}r`, known: [] }),
  ],
  // "Reisen gebucht und Abgerechnet"
  [
    phrase("\\p{Ll}+(?:t|en) und ", "\\p{Lu}\\p{Ll}*ge\\p{Ll}+t(?=$|[.,])"),
    (deed) => ({ by: uncapitalised(deed), known: [uncapitalised(deed)] }),
  ],
  // "Proben analysiert und die Ergebnisse Dokumentiert"
  [
    phrase("\\p{Ll}+(?:t|en) und (?:die |den |das )?(?:\\p{Lu}\\p{Ll}+ )?", "\\p{Lu}\\p{Ll}{3,}iert(?=$|[.,])"),
    (deed) => ({ by: uncapitalised(deed), known: [uncapitalised(deed)] }),
  ],
  // "Leitung vom Kinderchor"
  [
    phrase(
      "(?:Leitung|Pflege|Verwaltung|Reinigung|Wartung|Betreuung|Reparatur|Kontrolle|Organisation|Planung|\\p{Lu}\\p{Ll}+füllen) ",
      `vom (${NOUN}(?<![esßxz]))`,
      `${ENDS}(?! und de)`,
    ),
    (_, noun = "") => {
      const genitive = asGenitive(noun);
      return genitive && { ...genitive, by: `des ${genitive.by}` };
    },
  ],
  // "wegen dem Übergang"
  [
    phrase("wegen ", `dem (${NOUN}(?<![esßxz]))`, ENDS),
    (_, noun = "") => {
      const genitive = asGenitive(noun);
      return genitive && { ...genitive, by: `des ${genitive.by}` };
    },
  ],
  // "Photovoltaik Anlagen"
  [
    phrase("", `(${anyOf("Photovoltaik Solar Heizungs Klima Alarm Telefon Lüftungs")}) (Anlagen?|Technik)`),
    (_, first = "", second = "") => asOneNoun(first, second),
  ],
  // "Steuern und überwachen der Anlage", "selbstständiges arbeiten"
  [
    phrase(
      "(?:und|sowie|,|das|beim|zum) ",
      `(?!.* (?:zu|um|werden|wurden?|habe|kann|ist|sind) )${INFINITIVE}${OF_SOMETHING}`,
    ),
    infinitiveAsNoun,
  ],
  [phrase("(?:das|beim) \\p{Lu}\\p{Ll}+en und ", INFINITIVE), infinitiveAsNoun],
  [
    phrase(
      `(?:[Ss]elbst|[Ee]igen)\\p{Ll}+es `,
      `${INFINITIVE}(?=$|[.,]| (?:nach|von|mit|im|in|an|am|auf|und)(?!\\p{L}))`,
    ),
    infinitiveAsNoun,
  ],
  [
    phrase("\\p{Lu}\\p{Ll}+(?:en|ern|eln), ", `${INFINITIVE}(?= und \\p{Lu}\\p{Ll}+(?:en|ern|eln) (?:der|des|von) )`),
    infinitiveAsNoun,
  ],
  // "mit den Handscanner": several would end in "n" or "s".
  [
    phrase(`${GOVERNING} `, `den(?= (${NOUN}(?<![enszßx]))${ENDS})`),
    (_, noun = "") => ({ by: "dem", known: [`${noun}s`] }),
  ],
  // "Seit 2021 Verantwortlich für"
  [/(?<=[\p{Ll}\d],? )(?:Verantwortlich|Zuständig)(?= für )/gu, (word) => ({ by: uncapitalised(word), known: [] })],
  // "eines Programms, dass Rechnungen prüft": nothing is said by a thing.
  [
    phrase(
      `ein(?:e[ms])? (?:\\p{Ll}+e[nms] )?\\p{L}*(?:${anyOf("[Pp]rogramm [Pp]rojekt [Ss]ystem [Kk]onzept [Gg]erät [Ww]erkzeug [Tt]ool [Pp]ortal [Tt]eam [Uu]nternehmen [Uu]mfeld [Hh]aus")})(?:e?s)?, `,
      "dass",
    ),
    () => ({ by: "das", known: [] }),
  ],
  // "Ich habe gelernt, das man pünktlich sein muss"
  [
    phrase(
      `${anyOf("weiß weiss gelernt gezeigt erfahren verstanden gemerkt bemerkt denke glaube finde hoffe meine gesagt bewiesen")}, `,
      `das(?= (?:${CLAUSE_OPENS}|${SURELY_FEMININE}).* \\p{Ll}+(?:t|en|ss|nn|ll|ist|at|ar)(?:$|[.,!]))`,
    ),
    () => ({ by: "dass", known: [] }),
  ],
  // "Sicherstellung, das alle kommen"
  [
    phrase(
      `(?:[Ss]ichergestellt|Sicherstellung|Gewährleistung|sicher|gestellt|sichergestellt|sicherstellen|gewährleistet|geachtet|achten|darauf|dafür|gesorgt|sorgen),? `,
      `das(?= (?:${CLAUSE_OPENS}|\\p{Lu}))(?!.* zu \\p{Ll}+n(?:$|[.,]))`,
    ),
    () => ({ by: "dass", known: [] }),
  ],
];
