/*
 * Gives the fit review its German sentences, chosen when the reader's language is "de". It has the
 * same keys and parameters as the other languages, but its sentences are built differently: terms,
 * names and numbers are set in as they come, so the wording around them has to work without
 * inflecting them. That is why several sentences put the inserted part behind a colon. Whoever
 * rewords one should try it with a single term and with a list.
 */
import { oneOrMany } from "../../../text/plural";
import type { ReviewWords } from "./words";

/**
 * Rounds down to whole years, so 2.9 gives "2 Jahre". The plural is "Jahre" and never "Jahren", so
 * a sentence that uses this must not call for the dative.
 */
const years = (count: number) =>
  count < 1 ? "weniger als ein Jahr" : `${Math.floor(count)} ${oneOrMany(Math.floor(count), "Jahr", "Jahre")}`;

export const GERMAN: ReviewWords = {
  fields: {
    work: "Art der Arbeit",
    licence: "Berufszulassung",
    education: "Ausbildung",
    experience: "Berufsjahre",
    level: "Stufe",
    language: "Sprache",
    place: "Arbeitsort",
    permit: "Arbeitserlaubnis",
    workMode: "Remote oder vor Ort",
  },
  // A count of 0 means that the dates are missing, and gets the second sentence. Any other count
  // below one year reads "weniger als ein Jahr".
  workDone: (count) =>
    count
      ? `Die nächstliegende Arbeit in Ihrem Lebenslauf umfasst ${years(count)}.`
      : "Ihr Lebenslauf nennt verwandte Arbeit, aber keine Zeitangaben dazu.",
  workLongAgo: (count) =>
    `Ihre letzte solche Arbeit liegt ${oneOrMany(count, "ein Jahr", `${count} Jahre`)} zurück. Legen Sie sich zurecht, was Sie auf dem Stand gehalten hat.`,
  otherSubject:
    "Solche Arbeit haben Sie gemacht, aber dieses Fachgebiet nennt Ihr Lebenslauf nicht. Fragen Sie, ob Ihres passt.",
  workUnclear:
    "Ihr Lebenslauf zeigt keine Arbeit unter einer solchen Bezeichnung. Schreiben Sie ins Anschreiben, was Sie mitbringen.",
  workNever: "Ihr Lebenslauf zeigt keine solche Arbeit, und die Anzeige richtet sich nicht an Einsteiger.",
  licence: (isMet) =>
    isMet
      ? "Sie haben diesen zulassungspflichtigen Beruf gelernt oder ausgeübt."
      : "Diese Arbeit braucht eine Zulassung, die Ihr Lebenslauf nicht zeigt.",
  education: (asked, isMet, mayCount) => {
    // All three stand in the accusative, as the object of "verlangt". A new kind of paper needs
    // its article in that case too.
    const paper = { doctorate: "eine Promotion", degree: "ein Studium", training: "eine Ausbildung" }[asked];
    // "einen Abschluss" fits all three papers, so no pronoun has to agree with the gender of the
    // one asked for.
    if (isMet) return `Die Anzeige verlangt ${paper}, und Ihr Lebenslauf zeigt einen Abschluss.`;
    // "nichts dergleichen" likewise avoids a pronoun that would have to change between Promotion,
    // Studium and Ausbildung.
    const lacking = `Die Anzeige verlangt ${paper}, und Ihr Lebenslauf zeigt nichts dergleichen.`;
    return mayCount ? `${lacking} Ihre Berufsjahre können dafür zählen.` : lacking;
  },
  masterAsked: "Verlangt ist ein Masterabschluss, Ihr Lebenslauf zeigt einen Bachelor. Fragen Sie, ob er genügt.",
  // The colons let the numbers stand without a verb that governs them: years(5, 3.8) gives
  // "Verlangt: 5 Jahre. Ihr Lebenslauf zeigt: 3 Jahre in solcher Arbeit."
  years: (asked, had) => `Verlangt: ${years(asked)}. Ihr Lebenslauf zeigt: ${years(had)} in solcher Arbeit.`,
  noDates: "Zu solcher Arbeit fehlen im Lebenslauf die Zeitangaben, deshalb lassen sich die Jahre nicht zählen.",
  // False means clearly below. A level that fits has no sentence here.
  level: (isAbove) =>
    isAbove
      ? "Die Stelle liegt deutlich über der Stufe, die Ihr Lebenslauf zeigt."
      : "Die Stelle liegt deutlich unter der Stufe, die Ihr Lebenslauf zeigt. Man wird fragen, warum Sie sie möchten.",
  language: (name, isWritten, isMet) => {
    // The name follows a colon in the first form, so it needs neither article nor ending. Both
    // forms close with a full stop, and the next line therefore adds a sentence of its own.
    const asked = isWritten ? `Die Anzeige ist in dieser Sprache verfasst: ${name}.` : `Die Anzeige verlangt ${name}.`;
    return isMet ? `${asked} Das sprechen Sie.` : `${asked} Ihr Lebenslauf nennt das nicht.`;
  },
  place: {
    anywhere: "Diese Arbeit können Sie von Ihrem Wohnort aus machen.",
    "same town": "Die Stelle ist in Ihrer Nähe.",
    nearby: "Die Stelle ist nicht weit von Ihrem Wohnort.",
    "same country":
      "Die Stelle ist in Ihrem Land, aber nicht an Ihrem Ort. Sie wissen, ob Sie umziehen oder pendeln würden.",
    abroad:
      "Die Stelle ist in einem anderen Land. Machen Sie klar, dass Sie umziehen würden, oder fragen Sie, ob das nötig ist.",
    unknown: "Die Anzeige oder Ihr Lebenslauf sagt nicht, wo.",
  },
  permit: {
    met: "Nach Ihren Angaben ist das geklärt.",
    refused: "Sie brauchen Unterstützung beim Visum, und der Arbeitgeber bietet keine.",
    open: "Die Stelle ist in einem anderen Land. Klären Sie vor der Bewerbung, ob Sie dort arbeiten dürfen.",
  },
  workMode: (isRemote) =>
    isRemote
      ? "Sie suchen Remote-Arbeit, und diese Stelle ist remote."
      : "Sie suchen Remote-Arbeit, und diese Stelle ist vor Ort.",

  priority: { required: "Verlangt", welcome: "Gern gesehen, nicht verlangt", skill: "Teil der Arbeit" },
  shown: (terms) => `Ihr Lebenslauf zeigt ${terms}.`,
  // terms and missing are both objects of "zeigt", so either may be one term or a list without the
  // verb changing.
  partlyShown: (terms, missing) => `Ihr Lebenslauf zeigt ${terms}, aber nicht ${missing}.`,
  expected: (terms) => `Ihre Art von Arbeit bringt meist ${terms} mit sich.`,
  // "es" refers to the whole of what is claimed, so it holds for one term as well as for several.
  claimed: (terms) => `Sie geben ${terms} an, aber Ihr Lebenslauf zeigt es nicht.`,
  missing: (terms) => `Ihr Lebenslauf zeigt nichts zu ${terms}.`,
  open: "Das können wir aus Ihrem Lebenslauf nicht ablesen. Überlegen Sie sich, was Sie dazu sagen.",
  similar: "Ihr Lebenslauf erzählt von ähnlicher Arbeit.",
  elsewhere: "Anderswo im Lebenslauf",

  // With the colon, "fehlt" can stay in the singular whether one term follows or many.
  confirm: (terms) =>
    `Im Lebenslauf fehlt: ${terms}. Wenn Sie damit gearbeitet haben, schreiben Sie es ins Anschreiben, oder passen Sie den Lebenslauf noch einmal an und antworten Sie dort.`,
  leftOut:
    "Was kein Lebenslauf zeigen kann, etwa der Umgang mit Menschen, bleibt hier außen vor. Lesen Sie es in der Anzeige nach.",
  noRequirements:
    "Die Anzeige sagt kaum, was es braucht. Ob es passt, können nur Sie beurteilen. Fragen Sie den Arbeitgeber.",
  closed:
    "Die Anzeige wurde entfernt. Fragen Sie, ob der Arbeitgeber noch jemanden sucht, bevor Sie etwas vorbereiten.",
  notReached: "Die Quelle der Stelle ließ sich nicht prüfen. Vergewissern Sie sich selbst, dass sie noch offen ist.",
};
