/*
 * Each list pairs patterns with their replacements, and `swaps` makes one rule of it. Around the
 * words to be replaced, lookaheads and lookbehinds name the neighbours that must or must not be
 * there, so that a phrase stays where the swap would bend its sense or its grammar. What has to
 * survive, such as an ending or an article, is captured and put back as `$1`. The operations take
 * the lists separately: shortening uses `wordiness`, plainer wording adds `filler` and
 * `plainWords`, and `strongerVerbs` recasts how a duty begins.
 */
import { anyOf, swaps } from "../rule";

/** Whom somebody looks after. Nobody cares so for the post. */
const CARED_FOR =
  anyOf(`Kunden Gäste Kinder Bewohner Patienten Tiere Pferde Hunde Pflanzen Schüler Praktikanten Lehrlinge Azubis
  Auszubildenden Mandanten Senioren Angehörigen`);

/** "Sehr gute Kenntnisse" is a level and "erfolgreich abgeschlossen" a fact: neither is filler. */
export const filler = swaps("filler", [
  [
    "(?<!nicht )(?:eigentlich(?! (?:alle[srnm]?|immer|nie|jede[srnm]?|nichts|überall)(?!\\p{L}))|quasi|sozusagen|gewissermaßen|im Grunde(?: genommen)?)",
    "",
  ],
  [
    "^erfolgreiche(?= (?:Einführung|Implementierung|Umsetzung|Durchführung|Leitung|Planung|Entwicklung|Betreuung|Senkung|Steigerung) )",
    "",
  ],
  ["auf (täglich|wöchentlich|monatlich)er Basis", "$1"],
]);

/**
 * Both "aufgrund der Tatsache, dass" and "weil" send the verb to the end, so the rest of the
 * clause can stay. An open list is closed with "und" before its last capitalised word: "wie Word,
 * Excel usw." becomes "wie Word und Excel", and the full stop goes too if it ends the text.
 */
export const wordiness = swaps("filler", [
  ["(?<!^)in (?:enger )?Zusammenarbeit mit", "zusammen mit"],
  ["(?:mit Hilfe|mithilfe|unter Verwendung|unter Einsatz|unter Zuhilfenahme) von", "mit"],
  ["(?<=(?:Budget|Umsatz|Volumen|Etat|budget|umsatz|volumen) )in Höhe von", "von"],
  ["(Team|Teams|Gruppe) bestehend aus", "$1 aus"],
  ["(?<=von )insgesamt(?= \\d)", ""],
  ["in einem Zeitraum von", "in"],
  [
    "((?:wie|z\\. ?B\\.|zum Beispiel|unter anderem) [^.;]*\\p{L}),? (?!und )(\\p{Lu}[\\p{L}-]+),? (?:usw|etc)(?:\\.(?=$))?",
    "$1 und $2",
  ],
  ["in regelmäßigen Abständen", "regelmäßig"],
  ["aufgrund der Tatsache, dass", "weil"],
  ["zum (?:jetzigen|gegenwärtigen) Zeitpunkt", "derzeit"],
  [
    "^Durchführung der (Planung|Bearbeitung|Erstellung|Wartung|Prüfung|Analyse|Montage|Kontrolle|Abrechnung|Installation)(?= (?:von|der|des) )",
    "$1",
  ],
]);

/**
 * The noun that follows must keep its form when the article changes. The words in `CARED_FOR` are
 * the same after "um die" and in the genitive plural, so "Kümmern um die Kunden" can become
 * "Betreuung der Kunden".
 */
export const strongerVerbs = swaps("verb", [
  ["^Durchführung von Schulungen für(?= (?:\\d+ )?(?:Kunden|Kollegen|Führungskräften)(?!\\p{L}))", "Schulung von"],
  ["^Durchführung von (Analyse|Kontrolle|Reparatur|Prüfung|Wartung)e?n (?:der|an den)", "$1 der"],
  ["^Durchführung von (Reparatur|Prüfung|Wartung)en (?:an|von)(?= \\p{Lu})", "$1 von"],
  [`^(?:Kümmern|Sich kümmern) um die(?= ${CARED_FOR}\\.?$)`, "Betreuung der"],
  [`^(?:Ich habe|Habe) mich um die (${CARED_FOR}) gekümmert(?=\\.?$)`, "Betreuung der $1"],
  [`^(?:Ich kümmerte|Kümmerte) mich um die(?= ${CARED_FOR}\\.?$)`, "Betreuung der"],
  ["^(?:Machen|Anfertigen) (von|der)", "Erstellung $1"],
  ["^(?:Mithilfe|Hilfe|Helfen) (bei|beim)", "Unterstützung $1"],
]);

/** A noun is replaced only by one of the same gender, so that articles and adjectives still fit. */
export const plainWords = swaps("plain", [
  [
    "Implementierung(?= (?:eines|einer|neuer|von neuen) (?:neuen )?\\p{L}*(?:[Pp]rozess|[Ss]trategie|[Kk]onzept|[Rr]ichtlinie))",
    "Einführung",
  ],
  ["Inanspruchnahme", "Nutzung"],
  ["Evaluierung", "Bewertung"],
  ["Eruierung", "Ermittlung"],
  ["Realisierung(?= (?:\\S+ ){1,2}\\p{L}*(?:[Pp]rojekt|[Kk]onzept))", "Umsetzung"],
  ["Akquirierung", "Gewinnung"],
  ["Konzeptionierung", "Konzeption"],
  ["Aufgabenstellungen", "Aufgaben"],
  ["Thematiken", "Themen"],
  ["Räumlichkeiten(?<=(?:der|die) Räumlichkeiten)", "Räume"],
  ["seitens(?= der \\p{Lu}\\p{L}+ung)", "von"],
  ["mittels(?= \\p{Lu}{2}| Excel)", "mit"],
  // An adjective after "alle" would need another ending.
  ["sämtliche(r|n)?(?= \\p{Lu}| \\p{Ll}+en )", "alle$1"],
  ["zirka|circa", "etwa"],
  ["evaluiert(e|en)?", "bewertet$1"],
  ["adäquate(r|n|s|m)?", "passende$1"],
]);
