// One thing in one way, before two wordings are held against each other: "nahm … an" is "Annahme", and "four times a year" is
// "quarterly".
import type { LanguageCode } from "../../text/language";
import { anyOf } from "../../wording/rule";

const words = (table: string) =>
  new RegExp(`(?<![\\p{L}\\d-])${anyOf(table).replaceAll("_", "[ -]")}(?![\\p{L}\\d])`, "giu");

/** How often and how long, each by the word or the figure that stands for all of its ways. */
const TIMES: Readonly<Record<"en" | "de", readonly (readonly [ways: RegExp, one: string])[]>> = {
  en: [
    [
      words(`(?:(?:once_)?(?:every|each|per|a)|once_a)_fortnight fortnightly bi-?weekly every_(?:other|second)_week
        every_(?:two|2)_weeks every_(?:14|fourteen)_days`),
      "fortnightly",
    ],
    [
      words(`quarterly (?:four|4)_times_(?:a|per|every|each)_year once_a_quarter (?:once_)?(?:every|each|per)_quarter
        every_(?:three|3)_months`),
      "quarterly",
    ],
    [
      words(
        "half_yearly (?:twice|two_times)_(?:a|per|every|each)_year twice_yearly every_(?:six|6)_months bi-?annual(?:ly)?",
      ),
      "half-yearly",
    ],
    [words("days(?=_(?:a|per|every|each)_week)"), "times"],
    [words("half_an_hour half_hour"), "30 minutes"],
    [words("an_hour_and_a_half one_and_a_half_hours"), "90 minutes"],
    [words("half_a_year"), "6 months"],
    [words("a_year_and_a_half one_and_a_half_years"), "18 months"],
  ],
  de: [
    [
      words(`alle_(?:zwei|2)_wochen alle_(?:14|vierzehn)_tage jede_zweite_woche (?:14|vierzehn)-?täg(?:ig|lich)(?:e[mnrs]?)?
        (?:zwei|2)-?wöchentlich(?:e[mnrs]?)?`),
      "zweiwöchentlich",
    ],
    [
      words(`vierteljährlich(?:e[mnrs]?)? quartalsweise (?:viermal|vier_mal|4-?mal|4_mal)_(?:im_jahr|pro_jahr|jährlich)
        (?:einmal_)?(?:im|pro|je|jedes)_quartal alle_(?:drei|3)_monate`),
      "vierteljährlich",
    ],
    [
      words(`halbjährlich(?:e[mnrs]?)? (?:zweimal|zwei_mal|2-?mal|2_mal)_(?:im_jahr|pro_jahr|jährlich) alle_(?:sechs|6)_monate
        (?:jedes|pro)_halb(?:e_)?jahr`),
      "halbjährlich",
    ],
    [words("tagen?(?=_(?:die|pro|in_der|je)_woche)"), "Mal"],
    [words("e-?mail"), "Mail"],
    [words("ab_und_zu hin_und_wieder"), "gelegentlich"],
    [words("(?:eine_)?halbe_stunde"), "30 Minuten"],
    [words("(?:anderthalb|eineinhalb)_stunden"), "90 Minuten"],
    [words("(?:ein_)?halbes_jahr"), "6 Monate"],
    [words("(?:anderthalb|eineinhalb)_jahren?"), "18 Monate"],
  ],
};

/** German sets them behind all that the verb is done to. */
const PARTICLE =
  anyOf(`ab an auf aus bei dabei bereit durch ein entgegen fest fort her heraus herein hin hinauf hinaus hinein hinunter herunter hoch hinzu los mit nach
  raus rauf rein runter statt teil um vor weg weiter wieder zu zurück zusammen`);
const PARTICLE_AT_END = new RegExp(
  `(?<=[\\p{L}\\d%)]),? (?:(?<and>und|oder) )?(?<particle>${PARTICLE})(?=$|[,.;:!?)\\n]| (?:und|oder|sowie) )`,
  "gu",
);
/** All of them; the other verbs end in "-te". */
const STRONG_PAST = `aß band barg bat befahl begann biss blieb blies bog bot brach briet buk drang empfahl fand fiel fing flocht flog floss fraß fror fuhr gab galt ging glich goss griff grub half
  hielt hing hob kam klang kroch lag las lief lieh ließ litt lud maß mied molk nahm pries quoll rang rief riet rieb riss ritt roch sah sang sank saß schied schien schlief schliff
  schloss schlug schmolz schnitt schob schoss schrieb schritt schuf schwamm schwang sog sprach sprang stach stahl stand stieg stieß strich stritt tat traf trank trat trieb trug
  verdarb verlor wand warb warf war wich wies wog wuchs wurde wusch zog zwang`;
const PAST = `\\p{L}\\p{Ll}+te(?:n|st)?|\\p{L}?\\p{Ll}*${anyOf(STRONG_PAST)}(?:en)?`;
const PAST_AT_START = new RegExp(`(?<=^(?:Ich )?|(?:[,:]|und|oder|sowie|ich) )(?:${PAST})(?!\\p{L})`, "giu");
const SMALL_PAST = new RegExp(`(?<!\\p{L})(?=\\p{Ll})(?:${PAST})(?!\\p{L})`, "gu");
const SENTENCE_START = /(?<=[.;!?\n] ?)(?=\p{L})/u;
const FIRST_WORD = /(?<=^(?:Ich )?)\p{L}+/gu;

/** No sentence has more, and each looks for its verb. */
const MOST_PARTICLES = 20;

/** "Nahm Pakete an" as "annahm Pakete", which "Annahme von Paketen" is kin to. */
function withWholeVerbs(sentence: string): string {
  const joined = new Map<number, string>();
  const edits: { at: number; end: number; by: string }[] = [];
  const particles = [...sentence.matchAll(PARTICLE_AT_END)].slice(0, MOST_PARTICLES);
  for (const { 0: written, index, groups: { and, particle = "" } = {} } of particles) {
    const before = sentence.slice(0, index);
    const verb = [PAST_AT_START, SMALL_PAST, FIRST_WORD].flatMap((one) => [...before.matchAll(one)].slice(-1))[0];
    if (!verb) continue;
    // "Baute die Bühne auf und ab"
    const isSecond = and !== undefined || joined.has(verb.index);
    const by = isSecond ? ` ${and ?? "und"} ${particle}${verb[0].toLowerCase()}` : "";
    edits.push({ at: index, end: index + written.length, by });
    if (isSecond) continue;
    joined.set(verb.index, particle);
    edits.push({ at: verb.index, end: verb.index + 1, by: particle + (verb[0][0] ?? "").toLowerCase() });
  }
  return edits
    .sort((one, other) => other.at - one.at)
    .reduce((whole, { at, end, by }) => whole.slice(0, at) + by + whole.slice(end), sentence);
}

/** A text in which the same is said in the same way. */
export function saidAlike(text: string, language: Exclude<LanguageCode, "th">): string {
  const timed = TIMES[language].reduce((said, [ways, one]) => said.replace(ways, one), text);
  return language === "de" ? timed.split(SENTENCE_START).map(withWholeVerbs).join("") : timed;
}
