/*
 * Words the whole advice in German, addressing the reader as "Sie". The object is checked against
 * the shape of the English one, so a key that is missing or unknown stops the build. Its functions
 * take finished strings, numbers and one flag, set them into sentences and return the result; they
 * share no state and can be called in any order. Where a count changes the grammar, oneOrMany
 * picks between whole words, because German plurals do not come from one common ending.
 */
import { oneOrMany } from "../../../text/plural";
import type { Advice } from "./english";

/**
 * The annotation does more than check the keys: it gives the parameters their types and makes the
 * two strings of a problem a pair. Without it, the parameters would be untyped and the arrays
 * would become string[].
 */
export const GERMAN: Advice = {
  title: "LinkedIn-Texte",
  strengths: {
    // The role is set in without article or ending, and "danach" refers back to it whatever its
    // gender, so any job title fits unchanged.
    headline: (role) => `Ihr Profil-Slogan nennt ${role}. Wer danach sucht, kann Sie finden.`,
    about: (opening) => `Sie haben einen Info-Text in eigenen Worten: ${opening}`,
    agreeing: (roles) => `Titel, Arbeitgeber und Zeitangaben stimmen bei ${roles} mit Ihrem Lebenslauf überein.`,
    result: (line) => `Ein bestätigtes Ergebnis steht schon dort, mit Zahl: ${line}`,
    wantedSkills: (role, skills) => `Sie nennen Kenntnisse, die für ${role} zählen: ${skills}.`,
    skills: (skills) => `Ihr Lebenslauf belegt Kenntnisse aus Ihrem Profil: ${skills}.`,
  },
  problems: {
    noHeadline: () => [
      "Das Profil hat keinen Slogan.",
      "Er steht in jedem Suchergebnis neben Ihrem Namen. Übernehmen Sie einen der Vorschläge unten.",
    ],
    // The role is the subject of "fehlt" and needs no article. As in English, the option must be
    // the number shown to the reader, since it is printed as given.
    headlineLacksRole: (headline, role, option) => [
      `In Ihrem Slogan ${headline} fehlt ${role}.`,
      `Recruiter suchen nach Berufsbezeichnungen. Vorschlag ${option} unten nennt sie.`,
    ],
    bareHeadline: (headline, skills) => [
      `Ihr Slogan ${headline} nennt keine Ihrer Kenntnisse.`,
      `Ergänzen Sie ${skills}, wie in den Vorschlägen unten.`,
    ],
    noAbout: () => [
      "Das Profil hat keinen Info-Abschnitt.",
      "Übernehmen Sie den Text unten. Er sagt, wer Sie sind, bevor jemand zu Ihren Stationen scrollt.",
    ],
    shortAbout: (about) => [
      `Ihr Info-Text ist kurz und belegt nichts: ${about}`,
      "Ergänzen Sie ihn um den Text unten.",
    ],
    // A single string among pairs, as in English: code that takes a problem apart into issue and
    // fix cannot be used on it.
    aboutWaits: () =>
      "Ein neuer Text braucht mehr als Aufgaben: Schreiben Sie auf eine Karte, was Ihre Arbeit gebracht hat, geben Sie sie zur Veröffentlichung frei und prüfen Sie erneut.",
    disputed: (roles) => [
      `Lebenslauf und Profil widersprechen sich bei ${roles}.`,
      "Recruiter lesen beides nebeneinander. Korrigieren Sie die falsche Angabe; die Unterschiede sind hier aufgeführt.",
    ],
    outdated: (roles) => [
      `Im Profil steht noch, wogegen Sie sich entschieden haben, bei ${roles}.`,
      "Berichtigen Sie es dort. Die Schritte nennen die Änderungen.",
    ],
    absentRoles: (roles) => [
      `Im Lebenslauf, aber nicht im Profil: ${roles}.`,
      "Ergänzen Sie das unter „Berufserfahrung“, mit den Zeitangaben Ihres Lebenslaufs.",
    ],
    // The flag chooses the fix for all the roles together: with true the reader is to paste a text
    // from below, with false to write two or three lines and learns what a ready text depends on.
    bareRoles: (roles, isWritten) => [
      `Im Profil ohne Beschreibung: ${roles}.`,
      isWritten
        ? "Fügen Sie den Text ein, der unten bei den Stationen steht."
        : "Schreiben Sie in zwei, drei Zeilen, was Sie dort getan haben. Sind die Nachweise einer Station bestätigt und freigegeben, steht unten ein Text dafür.",
    ],
    untoldResult: (line) => [
      `Eines Ihrer stärksten Ergebnisse fehlt im Profil: ${line}`,
      "Der neue Info-Text enthält es.",
    ],
    // The word in German quotation marks is the name of a section that the reader has to find on
    // the screen. It must follow LinkedIn's German wording, not a freer translation.
    wantedSkills: (role, skills) => [
      `Sie haben Kenntnisse für ${role}, die im Profil fehlen: ${skills}.`,
      "Ergänzen Sie sie unter „Kenntnisse“; danach filtern Recruiter.",
    ],
    noSkills: (skills) => ["Das Profil nennt keine Kenntnisse.", `Beginnen Sie mit ${skills}.`],
    profileOnly: () => [
      "Ihre Datei enthielt die Berufserfahrung des Profils nicht. Stationen und Kenntnisse wurden deshalb nicht geprüft.",
      "Importieren Sie die ganze ZIP-Datei oder die Profil-PDF und prüfen Sie erneut.",
    ],
  },
  // Same order as in English, the right one first: "2019 statt 2018".
  instead: (right, there) => `${right} statt ${there}`,
  featured: {
    link: (address) => `Ihr Link ${address}`,
    story: (result) => `Ein kurzer Beitrag oder eine Fallstudie zu ${result}`,
    proof: (what) => `Ein Link oder ein Bild als Beleg für ${what}`,
  },
  confirm: {
    nothingConfirmed: () =>
      "Sie haben noch keine Nachweise bestätigt, deshalb nennen die Texte keine Ergebnisse. Bestätigen Sie Ihre Karten und prüfen Sie erneut.",
    // Noun and verb change together, "1 bestätigte Karte ist" but "3 bestätigte Karten sind". The
    // adjective keeps its form, and "daraus" serves one card as well as several, so one choice is
    // enough where English needs two.
    withheld: (count) =>
      `${count} bestätigte ${oneOrMany(count, "Karte ist", "Karten sind")} nicht für die Öffentlichkeit freigegeben; daraus wird nichts Neues veröffentlicht. Geben Sie frei, was öffentlich sein darf, und prüfen Sie erneut.`,
    answered: (lines) =>
      `Aus Ihren Antworten und bisher nicht öffentlich: ${lines}. Übernehmen Sie das nur, wenn Ihr Arbeitgeber nichts dagegen hat.`,
    // The dash between question and sides is the shorter one with spaces, as German typography has
    // it; English uses the long one.
    which: (what, sides) => `Was stimmt? ${what} – ${sides}`,
    lines: (lines) =>
      `Im Profil, aber nicht unter Ihren bestätigten Nachweisen und deshalb nicht in den neuen Texten: ${lines}. Behalten Sie nur, was stimmt.`,
    roles: (roles) => `Im Profil, aber nicht im Lebenslauf: ${roles}. Entscheiden Sie, ob es in beide gehört.`,
    // Keeps the condition of the English text: the reader is to add the role only if the resume
    // does not already name it differently.
    unsureRoles: (roles) =>
      `In Ihrem Profil steht ${roles}. Falls der Lebenslauf das nicht schon unter anderem Namen nennt, ergänzen Sie es dort.`,
    noted: () =>
      "Der Info-Text erzählt aus Ihren Notizen, in Ihren Worten. Lesen Sie ihn einmal wie ein Fremder: Hätte jemand, von dem die Rede ist, etwas dagegen?",
    talked: (lines) =>
      `Geschrieben, wie man spricht, und deshalb nicht in den Texten: ${lines}. Schreiben Sie es auf der Karte in einem ganzen Satz.`,
    announces: (option) => `Slogan-Vorschlag ${option} zeigt allen, dass Sie suchen, auch Ihrem Arbeitgeber.`,
  },
  steps: {
    begin:
      "Schalten Sie in den LinkedIn-Einstellungen unter „Sichtbarkeit“ vorerst aus, dass Ihr Netzwerk von Profiländerungen erfährt.",
    correct: (corrections) => `Berichtigen Sie unter „Berufserfahrung“: ${corrections}.`,
    settle: (roles) => `Bereinigen Sie die Unterschiede bei ${roles}, im Profil oder im Lebenslauf.`,
    headline: "Öffnen Sie Ihr Profil, wählen Sie den Stift neben Ihrem Namen und fügen Sie den gewählten Slogan ein.",
    addAbout: "Wählen Sie „Profil ergänzen“, dann „Info“, und fügen Sie den Info-Text ein.",
    replaceAbout:
      "Wählen Sie den Stift bei „Info“ und fügen Sie den neuen Text ein. Behalten Sie persönliche Sätze des alten, die Ihnen gefallen.",
    addRoles: (roles) => `Wählen Sie bei „Berufserfahrung“ das + und ergänzen Sie ${roles}.`,
    descriptions:
      "Bearbeiten Sie unter „Berufserfahrung“ jede Station, für die oben ein neuer Text steht, und fügen Sie ihn als Beschreibung ein.",
    skills: "Ergänzen und entfernen Sie unter „Kenntnisse“ wie aufgeführt und stellen Sie die wichtigsten nach oben.",
    // The verb is split, "tragen Sie ... ein", so the titles stand in the middle of the sentence
    // and must not bring a full stop.
    projects: (titles) => `Wählen Sie „Profil ergänzen“, dann „Projekte“, und tragen Sie ${titles} ein.`,
    featured: (suggestions) =>
      `Wählen Sie „Profil ergänzen“, dann „Im Fokus“. Zeigen könnten Sie dort: ${suggestions}.`,
    end: "Lesen Sie das Profil einmal ganz. Importieren Sie es dann hier erneut, damit Ihre Nachweise aktuell bleiben.",
  },
  platformNote:
    "Wir kennen nur, was in Ihrer Datei stand: Die Profil-PDF von LinkedIn etwa nennt nur Ihre drei wichtigsten Kenntnisse. Die Menüs dort ändern sich gelegentlich. Wir melden uns nie bei LinkedIn an und posten nichts für Sie.",
  quality: {
    // Zero takes the sentence without a number. Otherwise the noun is chosen whole: 1 gives "in 1
    // Angabe", 3 gives "in 3 Angaben".
    contradictions: (count) =>
      count
        ? `Lebenslauf und Profil unterscheiden sich in ${count} ${oneOrMany(count, "Angabe", "Angaben")}.`
        : "Kein Titel, Arbeitgeber oder Datum im Profil widerspricht Ihrem Lebenslauf.",
    // The number stands behind the colon, so no verb has to agree with it and only the noun
    // changes: "1 Punkt", "4 Punkte".
    open: (count) =>
      count
        ? `Vor dem Veröffentlichen zu entscheiden: ${count} ${oneOrMany(count, "Punkt", "Punkte")}.`
        : "Es ist nichts mehr zu entscheiden.",
  },
};
