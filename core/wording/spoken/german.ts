/*
 * Turns a spoken German sentence into a résumé line that ends in its deed, and judges the result.
 * `plain` comes first, as it spells out "habe", on which `withoutPerson` relies. That one tries
 * the perfect, then a past form that can stand as it is, then the present, which it turns into an
 * infinitive at the end. What fits none of these comes back unchanged, so that `talk` can find the
 * "ich" in it.
 */
import { startsWithAction, tellsDeed } from "../../text/deeds";
import { anyWord, wordsIn } from "../../text/words";
import { type Speech, swapped } from "./speech";

/**
 * The order counts: "hab" becomes "habe" before the rows that look for "habe ich", and "so 50"
 * becomes "etwa 50" before the last row shortens ", das sind etwa 50" to ", etwa 50".
 */
const WRITTEN = [
  [/^(?:(?:aber|also|naja|na ja|ja|gut|und|ach|eigentlich|auch),? )+/i, ""],
  [/ (?:halt|eigentlich|damals|einfach|sozusagen|quasi)(?= |,|$)/gi, ""],
  [/(?<!\p{L})(h)ab(?!\p{L})/giu, "$1abe"],
  [/^da (?=habe ich )/i, ""],
  [/^((?:als|während|nachdem) [^,]+?) (?=habe ich )/i, "$1, "],
  [/^ich kümmere? mich um /i, "Zuständig für "],
  [/, (?:((?:19|20)\d\d) war das|das war (?:in |im Jahr )?((?:19|20)\d\d))(?=,|$)/g, " ($1$2)"],
  [/(?<!\p{L})selber(?!\p{L})/gu, "selbst"],
  [/(?<!\p{L})'?ne(?!\p{L})/gu, "eine"],
  [/(?<!\p{L})'?nen(?!\p{L})/gu, "einen"],
  [/(?<!\p{L})so (?:ungefähr |circa |ca\. |etwa |um die )?(?=\d)/giu, "etwa "],
  [/, (?:das sind|es sind|sind) (?:immer |meist |meistens )?(?=etwa|ca|rund|\d)/g, ", "],
] as const;

/** What adds a number to a deed behind a comma. */
const ASIDE =
  /(?:, (?:bei|etwa|rund|ca\.?|circa|ungefähr|bis zu|über|davon|darunter|insgesamt|zuletzt|jeweils|\d)[^,]*| \(\d{4}\))$/;
const SINCE = / ?(?<!\p{L})(seit (?:\d{4}|[^,]{2,20} (?:Jahren|Monaten)))(?!\p{L})/iu;
const PREFIX = / (ab|an|auf|aus|bei|ein|fest|her|mit|nach|um|vor|weiter|zu|zurück|zusammen)$/;
/**
 * With these the deed is in another word: "ich kann Stapler fahren" would end as "Stapler fahren
 * kannen".
 */
const NO_MAIN_VERB =
  /^(?:bin|war|habe|hatte|kann|konnte|muss|musste|darf|durfte|soll|sollte|will|wollte|möchte|mag|weiß|werde|wurde|würde|denke|glaube|finde|kenne)$/;
/** "ich plante" and "ich leite" end alike. */
const PRESENT_IN_TE =
  /(?:[aeiouäöü]|richt|halt|walt|stalt|schalt|wert|wart|ntwort|leist|test|rbeit)te?$|(?:[aeiouäöü]|rich|hal|wal|stal|schal|wer|war|ntwor|leis|tes)te$/;
/** A second verb of the person: "… und telefoniere mit Kunden". */
const SECOND_VERB = / und \p{Ll}+e (?=(?:mit|für|in|im|an|am|auf|bei|zu|den|die|das|dem|der|\d)(?: |\d))/u;

/**
 * "sammle" gives "sammeln" and "liefere" gives "liefern", but "stelle", "zähle" and "repariere"
 * only take an "n". The letters shut out before "le" and "ere" make that difference.
 */
function infinitiveOf(verb: string): string {
  if (/[^aeiouäöülhr]le$/.test(verb)) return verb.replace(/le$/, "eln");
  if (/[^i]ere$/.test(verb)) return verb.replace(/ere$/, "ern");
  return verb.endsWith("e") ? `${verb}n` : `${verb}en`;
}

/** "berate Kunden am Telefon" as "Kunden am Telefon beraten". */
function asInfinitive(verb: string, rest: string): string | undefined {
  // "plante" is past, and adding an "n" would give no infinitive, so it is refused; "leite"
  // passes.
  if (NO_MAIN_VERB.test(verb) || (/te$/.test(verb) && !PRESENT_IN_TE.test(verb))) return undefined;
  const aside = ASIDE.exec(rest)?.[0] ?? "";
  const told = rest.slice(0, rest.length - aside.length);
  const [, since] = SINCE.exec(told) ?? [];
  const object = told.replace(SINCE, "").trim();
  // A second clause would need another verb.
  if (!object || /,|(?<!\p{L})(?:seit|mich|mir)(?!\p{L})/iu.test(object) || SECOND_VERB.test(object)) return undefined;
  const [, prefix = ""] = PREFIX.exec(object) ?? [];
  // "räume" with "seit 2019 die Regale ein, etwa 50 am Tag" gives "die Regale einräumen (seit
  // 2019), etwa 50 am Tag": the prefix goes back to its verb, and the figure stays last.
  return `${object.replace(PREFIX, "")} ${prefix}${infinitiveOf(verb)}${since ? ` (${since})` : ""}${aside}`;
}

function withoutPerson(sentence: string): string {
  const perfect =
    /^(?:(.{2,80}?) (?:habe|hatte) ich|(?:Ich )?(?:habe|hatte)(?: ich)?) (?!ich |mich |mir |es )(.+)$/i.exec(sentence);
  // A comma in the first part means a clause with its own verb, "Nachdem der Chef ging, habe ich
  // …", which cannot simply be joined to the participle.
  if (perfect && !/,/.test(perfect[1] ?? ""))
    return [perfect[1], perfect[2]?.replace(/,? und (?:ich )?habe (?:ich )?/g, " und ")].filter(Boolean).join(" ");
  const past = /^Ich (\p{Ll}+ .+)$/iu.exec(sentence)?.[1];
  if (past && startsWithAction(past)) return past;
  const [, verb = "", rest = ""] = /^Ich (\p{Ll}+) (.+)$/iu.exec(sentence) ?? [];
  if (verb) return asInfinitive(verb, rest) ?? sentence;
  // The verb stands before "ich" when something else opens the sentence: "Morgens räume ich die
  // Regale ein" becomes "Morgens die Regale einräumen".
  const [, before = "", turned = "", after = ""] = /^([^,]{2,80}?) (\p{Ll}+) ich (.+)$/u.exec(sentence) ?? [];
  return (turned && asInfinitive(turned, `${before} ${after}`)) || sentence;
}

const DEED_AT_END =
  /(?<= )(?:(?:ab|an|auf|aus|bei|ein|her|hin|mit|nach|um|vor|zu|zusammen|neu|weiter)?(?:ge|be|ver|er|ent|zer|über|unter|durch|wieder)\p{L}{2,}(?:t|en)|\p{L}{2,}iert|\p{Ll}{3,}(?:en|ern|eln))$/u;

/** What is left of a line but for when and where: "Bei der alten Firma jeden Tag benutzt" does not say what. */
const WHEN_AND_WHERE =
  /(?<!\p{L})(?:jede\p{L}*|alle|täglich\p{L}*|bei|im|in|der|die|das|dem|den|alt\p{L}*|Firma|Tage?|Wochen?|Monate?|Jahre?|seit|immer|oft|schon|lange|selbst)(?!\p{L})/giu;
/**
 * It has no "g" flag because `plain` calls `test` on it: with one, the regex would remember its
 * place from one sentence to the next.
 */
const LAST_YEAR = / ?(?<!\p{L})(?:letztes|voriges|(?:im )?(?:letzten|vorigen|vergangenen)) Jahr(?!\p{L})/iu;
const THIS_YEAR = / ?(?<!\p{L})dieses Jahr(?!\p{L})/iu;

export const german: Speech = {
  plain(sentence, year) {
    const ago = LAST_YEAR.test(sentence) ? 1 : THIS_YEAR.test(sentence) ? 0 : undefined;
    // "This year" is 0 years ago, so `ago` is held against undefined and not just tested for
    // truth.
    if (!year || ago === undefined) return swapped(sentence, WRITTEN);
    // Said in 2024, "Letztes Jahr habe ich Azubis angelernt" becomes "habe ich Azubis angelernt
    // (2023)". The trim lets the rows that are tied to the start still fit.
    const undated = sentence.replace(LAST_YEAR, "").replace(THIS_YEAR, "").trim();
    return `${swapped(undated, WRITTEN)} (${year - ago})`;
  },
  withoutPerson,
  talk: new RegExp(
    [
      anyWord(`ich bin würde? hätte mich mir mein\\p{L}* wir uns unser\\p{L}* du man habe hatte krieg\\p{L}* halt mal bisschen irgendwie
        irgendwas sowas eh super toll neulich da weil einer gewesen geworden
        hat haben gehabt ist sind war waren musste konnte nur nie nicht also gerade im_letzten_Jahr letztes_Jahr dieses_Jahr
        letzte\\p{L}?_Woche letzte\\p{L}?_Monat alte\\p{L}?_Firma`),
      "^(?:ja|nein|offiziell|nur|beruflich|seither|weil|dass)(?!\\p{L})",
      ", (?:die|das|der|es|er|sie|denen|dann) ",
    ].join("|"),
    "iu",
  ),
  pointsBack: new RegExp(
    `${anyWord("dort damit dafür dabei es")}|(?<!\\p{L})das alles(?!\\p{L})|^(?:den|die|das) (?:\\d|(?:in|im|seit|schon|auch|bei|beim|mit|für|auf|am|zu|zum|zur|nach|immer|oft|jede[nms]?|täglich) |(?:Schein|Kurs|Lehrgang|Prüfung|Ausbildung|Schulung|Zertifikat|Abschluss)(?!\\p{L}))`,
    "iu",
  ),
  tellsWork(line) {
    // Two cuts, since a line may end in both: "Azubis angelernt (2023), etwa 5" must come down to
    // "Azubis angelernt" before its last word can be tested as a deed.
    const head = line.replace(ASIDE, "").replace(/ \(\d{4}\)$/, "");
    const isOfSomething = wordsIn(head.replace(WHEN_AND_WHERE, "")).length > 1;
    return isOfSomething && (tellsDeed(head) || DEED_AT_END.test(head));
  },
  joint: /, (?:und |aber |da )?| und (?=(?:ich|es|das|keiner|niemand|alle)\b)/i,
};
