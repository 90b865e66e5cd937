// What must follow from the words around it: a case, a capital, a hyphen. The word list tells whether the form exists.
import type { Finding, Look } from "../agreement";
import { anyOf, capitalised, uncapitalised } from "../rule";

const phrase = (before: string, words: string, after = "(?![\\p{L}\\p{N}:*/_-])") =>
  new RegExp(`(?<=(?:^|[^\\p{L}\\p{N}.,:-])${before})${words}${after}`, "gu");

const DATIVE = "(?:von|mit|bei|aus|nach|(?<![Bb]is )zu|seit)";
const SEVERAL = `(?:(?:bis zu|über|rund|etwa|circa|ca\\.|mehr als|insgesamt|jeweils|täglich) )?(?:[2-9]|[1-9]\\d|[1-9]\\d\\d|[\\d.]+\\.\\d{3}|${anyOf(
  "zwei drei vier fünf sechs sieben acht neun zehn elf zwölf zwanzig dreißig",
)})`;
const NOUN = "\\p{Lu}\\p{Ll}{2,}";
/** The noun ends its phrase, so that it is no name's first word and no piece of a measure. */
const ENDS = "(?![\\p{L}\\p{N}:*/_-]| \\p{Lu}| & )";
const OF = `(?:des|${anyOf("eines meines seines ihres unseres")})`;
const TO = anyOf("dem einem meinem seinem ihrem unserem diesem jedem vom beim zum im am");
const FEMININE = `\\p{Lu}\\p{Ll}*(?:ung|heit|keit|schaft|ion|tät|enz|anz|ik)`;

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
const singularOf = (stem: string) => stem.replace(/[äöü](?=u?[^aeiouäöü]+$)/, (umlaut) => UMLAUTS[umlaut] ?? umlaut);

const infinitiveAsNoun = (verb: string): Finding => ({ by: capitalised(verb), known: [verb] });
const INFINITIVE = "(?!werden )\\p{Ll}{3,}(?:en|ern|eln)";
const OF_SOMETHING = "(?= (?:der|des|von) (?:\\p{Ll}+ )?\\p{Lu})";

export const GERMAN_LOOKS: readonly Look[] = [
  // "von 25 Kinder"
  [
    phrase(`${DATIVE} ${SEVERAL} (?:\\p{Ll}+en )?`, `${NOUN}(?:er|el|e)`, ENDS),
    (noun) => (MEASURE.test(noun) ? null : { by: `${noun}n`, known: [`${noun}n`] }),
  ],
  // "Koordination von Handwerker"
  [phrase("von ", `${NOUN}er`, ENDS), asPersons],
  [phrase("von ", `(${NOUN})e`, ENDS), (noun, stem) => ({ by: `${noun}n`, known: [`${noun}n`, `${stem}in`] })],
  [phrase("mit ", `${NOUN}er(?= und \\p{Lu})`), asPersons],
  // "für neue Mitarbeitern"
  [
    phrase("(?:für|durch|ohne|gegen) (?:\\p{Ll}+e )?", `(?!(?:Bay|Bau|Pomm)ern)(${NOUN}er)n`),
    (_, noun = "") => ({ by: noun, known: [noun, `${noun}in`] }),
  ],
  // "300 Portion"; but "Linie 4 Wartung der Anlagen", "um 7 Betreuung der Kinder"
  [
    phrase(
      `(?<!(?:\\p{Lu}\\p{L}*|${anyOf("ab seit bis um gegen vor nach")}) )${SEVERAL} (?:\\p{Ll}+en? )?`,
      FEMININE,
      `${ENDS}(?! (?:der|des|von) )`,
    ),
    (noun) => ({ by: `${noun}en`, known: [`${noun}en`] }),
  ],
  // "Ausliefern von Pakete"
  [
    phrase("(?:(?:von|mit|bei) |von \\p{Lu}\\p{Ll}+en und )", `(?!(?:Kohle|Rinde|Freude)(?!\\p{L}))(${NOUN})e`, ENDS),
    (noun, stem = "") => ({
      by: `${noun}n`,
      known: [`${noun}n`, ...["", "s"].map((ending) => singularOf(stem) + ending)],
    }),
  ],
  // "Beschriftung von Schilder"
  [
    phrase("von ", `(${NOUN})er`, ENDS),
    (noun, stem = "") => (FAMILY_NAME.test(noun) ? null : { by: `${noun}n`, known: [`${noun}n`, singularOf(stem)] }),
  ],
  // "mit neue Mitarbeitern"
  [
    phrase(
      `${DATIVE} `,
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
  // "des Bauleiter"
  [phrase(`${OF} (?:\\p{Ll}+en )?`, `${NOUN}(?<![esßxz])`, ENDS), asGenitive],
  // "dem Kunde", "einen Praktikant"
  [
    phrase(`(?:${TO}|${anyOf("des einen meinen seinen ihren unseren")}) (?:\\p{Ll}+en )?`, `(${NOUN})e`, ENDS),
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
  [phrase("(?:von|mit|bei|aus|nach) ", `die(?= ${FEMININE}(?!\\p{L}))`), () => ({ by: "der", known: [] })],
  [
    phrase("(?:von|mit|bei|aus|nach) ", `die(?= (?:\\p{Ll}+en )?${NOUN}en(?!\\p{L}))`),
    () => ({ by: "den", known: [] }),
  ],
  [phrase("(?:von|mit|bei|aus|nach) ", "das(?= \\p{Lu})"), () => ({ by: "dem", known: [] })],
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
      `(?<!\\p{L})(?:\\p{Lu}\\p{L}*(?:ungs|heits|keits|schafts|ions|täts)|${anyOf("Vor In Be An Ein Aus Ab Nah Innen Hoch")})(?= (?:und|oder|bzw\\.) \\p{Lu}\\p{Ll}{3})`,
      "gu",
    ),
    (first) => ({ by: `${first}-`, known: [] }),
  ],
  // "und weiterleitung": the list has it small, as the end of longer words.
  [
    /(?<![\p{L}\u00AD./@-])\p{Ll}{3,}(?:ung(?:en)?|[hk]eit(?:en)?|schaft(?:en)?|tion(?:en)?)(?![\p{L}@-])/gu,
    (noun) => ({ by: capitalised(noun), known: [capitalised(noun)] }),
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
    phrase("(?:von|mit|bei|aus|nach) ", `den(?= (${NOUN}(?<![enszßx]))${ENDS})`),
    (_, noun = "") => ({ by: "dem", known: [`${noun}s`] }),
  ],
  // "Seit 2021 Verantwortlich für"
  [/(?<=[\p{Ll}\d],? )(?:Verantwortlich|Zuständig)(?= für )/gu, (word) => ({ by: uncapitalised(word), known: [] })],
  // "eines Programms, dass Rechnungen prüft": nothing is said by a thing.
  [
    phrase(
      `ein(?:e[ms])? (?:\\p{Ll}+e[nms] )?\\p{L}*(?:${anyOf("[Pp]rogramm [Pp]rojekt [Ss]ystem [Kk]onzept [Gg]erät [Ww]erkzeug [Tt]ool [Pp]ortal")})(?:e?s)?, `,
      "dass",
    ),
    () => ({ by: "das", known: [] }),
  ],
  // "Sicherstellung, das alle kommen"
  [
    phrase(
      `(?:[Ss]ichergestellt|Sicherstellung|Gewährleistung|sicher|gestellt|sichergestellt|sicherstellen|gewährleistet|geachtet|achten|darauf|dafür|gesorgt|sorgen),? `,
      "das(?= \\p{L}+ )(?!.* zu \\p{Ll}+n(?:$|[.,]))",
    ),
    () => ({ by: "dass", known: [] }),
  ],
];
