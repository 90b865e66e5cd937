import { isSmallWord } from "../../../text/words";
import { deedIn } from "../../../wording/german/deeds";
import { capitalised, wordsOf as listOf } from "../../../wording/rule";
import { NUMBER_WORDS } from "../number-words";
import { isLargerDeed, type Known, type LargerDeeds, wordsOf } from "./words";

const WORD = /[\p{L}\p{M}\d][\p{L}\p{M}\d'’-]*/gu;

/** What joins words, and what any work has. How often and how long something is, is looked at with its times. */
const SAYS_NOTHING = new Set(
  listOf(`aber ab alles also am andere anderen anderer anderes außerdem bevor beide beiden bis bisher dabei dadurch dafür damit danach deutlich deutliche deutlicher dann darin
    darunter daran dass davon davor dazu denen deren derzeit dessen dies diese diesem diesen dieser dieses doch dort durch ebenso
    einschließlich er es etwas für gegen gemeinsam gern gut heute hier hinter ihm ihn ihnen ihrem ihren ihrer im indem infolge innerhalb inklusive
    insgesamt inzwischen je jeweils jetzt laut man mehrere mehreren mehrerer mir mich mittels nach nachdem neben noch nun nur ob oder ohne per
    pro rund samt schon sein seine seinen seiner seit seitdem sich so sobald sodass somit sonstige sonstiger sowie statt uns unser unsere unserer unter
    verschiedene verschiedenen verschiedener vor vorher während weil weitere weiteren weiterer welchem wenn wobei wodurch worden wurde wurden zudem
    zuerst zuletzt zurzeit zusammen zusätzlich zuvor zwischen aktuell zeitweise telefonisch telefonische telefonischen
    bin bist hatte hatten hätte kann konnte können muss musste müssen soll sollte war waren werde werden wird
    täglich tägliche täglichen täglicher wöchentlich wöchentliche wöchentlichen monatlich monatliche monatlichen jährlich jährliche jährlichen
    Abstimmung Anleitung Anzahl Arbeit Arbeiten Art Aufgabe Aufgaben Bearbeitung Bedarf Beginn Bereich Bereiche Bereichen Betreuung Betrieb Dienst Dauer Durchführung Einsatz Einsätze
    Erfahrung Erfahrungen Erledigung Erstellung Funktion Hilfe Jahr Jahre Jahren Jahres Kollege Kollegen Kollegin Kolleginnen Kunde Kunden Leute Leuten Minuten Mithilfe Mitarbeit Mitglied Monat Monate Monaten Nutzung Person Personen
    Position Projekt Projekte Projekten Rahmen Reduzierung Rolle Rückgang Senkung Steigerung Erhöhung Verbesserung Verkürzung Verringerung Stelle Stück Stunde Stunden System Systeme Tag Tage Tagen Tätigkeit Tätigkeiten Team Teams Teil Uhr Umgang
    Unterstützung Versorgung Verwendung Vorbereitung Woche Wochen Wochenende Wochenenden Zeit Zeiten Zusammenarbeit`),
);

const LARGER: LargerDeeds = [
  [
    "entwickel entworfen entwarf gebaut baue programmier geschrieben schreib erfunden gegründet gründe",
    "gemacht mach erstell",
  ],
  ["ausgebildet geschult schule unterricht", "eingearbeitet eingelernt angeleitet anleit gezeigt erklär"],
  ["eingestellt ausgewählt"],
  ["geplant plane organisier koordinier", "plan gemacht mach"],
  ["geprüft prüfe bestanden gewonnen genehmig abgenommen"],
  ["verhandel gekauft kaufe eingekauft verkauft verkaufe gesteigert steiger"],
];

const SHORTEST_OPENING = 5;
const SHORTEST_REST = 4;
const IN_FIRST_PERSON = /(?<!\p{L})ich(?!\p{L})/iu;
const BEFORE_NOUN = /^ (?:\p{Ll}+e[mnrs]? )*\p{Lu}/u;
const BEHIND_ARTICLE = /(?<!\p{L})(?:d(?:er|ie|as|e[mns])|[ksm]?eine?[mnrs]?|ihre?[mnrs]?|\p{L}+e[mnrs]) $/iu;

/** Verbs have small letters, as adjectives do, which stand before their noun or have no ending of a verb. */
function isDeed(word: string, before: string, after: string, isOwnVoice: boolean): boolean {
  // "Einarbeitung neuer Kollegen" opens a line in place of "eingearbeitet"; as a further thing it would be other work.
  if (/^\p{Lu}/u.test(word))
    return before === "" && deedIn(word) !== undefined && /^ \p{L}/u.test(after) && !/^ und /.test(after);
  if (/(?:t|te|ten|iert)$/.test(word) && !(BEFORE_NOUN.test(after) && /(?:te|ten)$/.test(word) && !isOwnVoice))
    return true;
  if (/[^aeiou]en$|ern$|eln$/.test(word)) return !BEFORE_NOUN.test(after);
  return isOwnVoice && /e$/.test(word) && !(BEFORE_NOUN.test(after) && BEHIND_ARTICLE.test(before));
}

/** "Meisterbrief" names more than "Meister" does. */
function isLonger(noun: string, own: string): boolean {
  const opening = wordsOf(own).find((word) => word.length >= SHORTEST_OPENING && noun.toLowerCase().startsWith(word));
  const rest = opening && noun.slice(opening.length).replace(/^(?:e?s|n|en)(?=\p{L}{4})/u, "");
  return rest !== undefined && rest.length >= SHORTEST_REST && !SAYS_NOTHING.has(capitalised(rest));
}

export function namedInGerman(text: string, known: Known): string[] {
  const { has, hasKin } = known;
  const isOwnVoice = IN_FIRST_PERSON.test(text);
  return [...text.matchAll(WORD)].flatMap(({ 0: word, index }) => {
    const [before, after] = [text.slice(0, index), text.slice(index + word.length)];
    if (/^\d/.test(word) || isSmallWord(word) || has(word) || (hasKin(word) && !isLonger(word, known.text))) return [];
    const isNoun = /^\p{Lu}/u.test(word) && !/^$|[.!?:•–] $/.test(before);
    const isLight = SAYS_NOTHING.has(word) || (!isNoun && SAYS_NOTHING.has(word.toLowerCase()));
    const isFree =
      isLight ||
      NUMBER_WORDS.has(word.toLowerCase()) ||
      (isDeed(word, before, after, isOwnVoice) && !isLargerDeed(deedIn(word) ?? word, LARGER, known));
    return isFree ? [] : [word];
  });
}
