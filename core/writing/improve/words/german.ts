/*
 * Gives the German wording under the same keys as the English, addressing the reader as “Sie”.
 * Because the object is declared as typeof ENGLISH, the compiler rejects a missing or an extra
 * key. ENGLISH is imported as a type only, so no sentence falls back to English at run time. Where
 * English often needs just an added “s”, German changes articles, endings or verbs, so whole
 * phrases are handed to `oneOrMany`.
 */
import { oneOrMany } from "../../../text/plural";
import type { ENGLISH } from "./english";

/**
 * Parameters get their types from the English functions by position, not by name. Swapping two
 * strings such as `where` and `text` would still compile and put each in the other's place.
 */
export const GERMAN: typeof ENGLISH = {
  fromYou: "Aus Ihren Antworten und bestätigten Nachweisen.",
  emptyPraise: "Das könnte jeder von sich sagen, daher ist es gestrichen.",
  takenOut: "Nach Ihren bestätigten Nachweisen gehört das nicht mehr hierher.",
  held: (where, text) =>
    `Unter ${where} haben Sie selbst geändert, daher bleibt es so. Wenn Sie möchten, ergänzen Sie im Editor: ${text}`,
  unsettled: "Noch zu klären",
  mendable: "Was Sie bestätigt haben, genügt uns, um das zu verbessern.",
  // The same test as in English: an empty `text` leaves only the old wording to name, with
  // “entfällt” in place of “wird”.
  example: (old, text) => (text ? `Aus ${old} wird ${text}.` : `${old} entfällt.`),
  ownEdit: "Das kommt von einer Änderung, die Sie im Editor gemacht haben, und die lassen wir stehen.",
  left: "Sie möchten das so lassen.",
  // 1 gives “Das bringt 1 Punkt.” and 5 gives “Das bringt 5 Punkte.”
  worth: (points) => `Das bringt ${oneOrMany(points, "1 Punkt", `${points} Punkte`)}.`,
  advice: {
    design:
      "Das liegt am Design, das nur Sie ändern: Wählen Sie ein schlichtes einspaltiges, oder geben Sie Bewerbungssystemen Ihren ATS-Lebenslauf.",
    // After “in” the phrase stands in the dative, hence “einer weiteren Zeile” and “weiteren
    // Zeilen” here, but “eine weitere Zeile” and “weitere Zeilen” in the next text.
    results: (lines) =>
      `Bestanden ist die Prüfung mit einer Zahl in ${oneOrMany(lines, "einer weiteren Zeile", `${lines} weiteren Zeilen`)}.`,
    // The count is asked twice because “damit” stands between noun and verb. Both calls need the
    // same number: 1 gives “eine weitere Zeile damit beginnt”, 3 gives “3 weitere Zeilen damit
    // beginnen”.
    actions: (lines) =>
      `Bestanden ist die Prüfung, wenn ${oneOrMany(lines, "eine weitere Zeile", `${lines} weitere Zeilen`)} damit ${oneOrMany(lines, "beginnt", "beginnen")}, was Sie getan haben.`,
    skills: "Ab acht Kenntnissen ist die Prüfung bestanden.",
    // The verb comes before the count and changes with it, so it is part of both phrases: 1 gives
    // “Es fehlt noch ein Wort über Ihre Arbeit.”, 40 gives “Es fehlen etwa 40 Wörter über Ihre
    // Arbeit.”
    longer: (words) => `Es ${oneOrMany(words, "fehlt noch ein Wort", `fehlen etwa ${words} Wörter`)} über Ihre Arbeit.`,
    shorter: (role) => `Was wegfällt, entscheiden nur Sie: Kürzen Sie ältere Stationen im Editor, zuerst ${role}.`,
    voice: (lines) =>
      `Streichen Sie im Editor „ich“ und „mein“ aus ${lines}, und ersetzen Sie allgemeine Wörter durch ein Beispiel.`,
  },
  ask: {
    email: "Sie kommt in Ihre Kontaktdaten.",
    phone: "Mit Ländervorwahl, etwa +49 151 1234 5678. Sie kommt in Ihre Kontaktdaten.",
    months: (entry, known) => `${entry}${known && ` (${known})`}: von welchem Monat bis zu welchem?`,
    monthsLike: "Etwa „03/2019 – 06/2021“ oder „03/2019 – heute“.",
    work: (role) => `Was gehörte bei ${role} noch zu Ihrer Arbeit?`,
    // Without verbs the clause goes together with its comma, and the sentence ends after “wie
    // viel”.
    workLike: (verbs) =>
      `Schreiben Sie Zeile für Zeile. Nennen Sie dabei, für wen und wie viel${verbs && `, und beginnen Sie mit einem Wort wie ${verbs}`}.`,
    measure: (line) => `${line}: um wie viel?`,
    outcome: (line) => `${line}: Was wurde dadurch besser, und um wie viel?`,
    size: (line) => `${line}: wie viele oder wie oft, und was kam dabei heraus?`,
    figureLike:
      "Eine Anzahl, ein Betrag oder Prozent, in Ziffern. Eine ehrliche Schätzung genügt. Sie kommt in diese Zeile.",
    // An empty `role` drops “als” as well, so the question ends in “nutzen Sie?”.
    skills: (role) => `Welche weiteren Werkzeuge, Methoden und Kenntnisse nutzen Sie${role && ` als ${role}`}?`,
    skillsLike: "Trennen Sie sie mit Kommas.",
    skillsWanted: (terms) => `Zu Ihrer Stelle würden ${terms} passen; nennen Sie nur, was Sie wirklich können.`,
    roles: "Wo haben Sie bisher gearbeitet?",
    rolesLike: "Eine Station je Zeile, etwa „Kassierer, Eckladen GmbH, 03/2021 – 06/2023“.",
    education: "Welche Schule, Ausbildung oder welches Studium haben Sie abgeschlossen?",
    educationLike: "Ein Abschluss je Zeile, etwa „B.Sc. Biologie, Universität Leipzig, 10/2015 – 09/2018“.",
    summary: "Wer sind Sie im Beruf, und welche Stelle suchen Sie?",
    summaryLike: "Zwei Sätze. Sie werden Ihr Profil.",
  },
  unused: {
    blank: (answer) => `Ihre Antwort ${answer} hat noch eine Lücke in eckigen Klammern. Füllen oder streichen Sie sie.`,
    place: (answer) =>
      `Wir erkennen nicht, zu welcher Zeile ${answer} gehört. Antworten Sie damit auf eine der Fragen, oder ergänzen Sie es im Editor.`,
    email: (answer) => `In ${answer} haben wir keine E-Mail-Adresse gefunden.`,
    phone: (answer) => `In ${answer} haben wir keine Telefonnummer gefunden. Sie braucht mindestens acht Ziffern.`,
    months: (answer) => `${answer} nennt nicht Beginn und Ende mit Monat und Jahr, daher bleiben die Zeitangaben.`,
    figure: (answer) =>
      `${answer} enthält keine Zahl, die der Check zählt: Prozent, einen Betrag oder eine Anzahl in Ziffern wie „12 Kunden“.`,
    skills: (answer) => `In ${answer} haben wir keine Kenntnisse gefunden. Zählen Sie sie mit Kommas auf.`,
    entry: (answer) => `Aus ${answer} konnten wir keine Bezeichnung und keine Einrichtung lesen.`,
  },
};
