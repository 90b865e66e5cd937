/*
 * Builds the German sentences of plan, questions, letter and report, as fixed strings and as small
 * functions that set the caller's values into a sentence. Nothing here keeps state or needs an
 * order of calls; the result depends on the arguments alone. Wording from the posting or the
 * résumé goes through `quote` and `list`, which fix the language to "de", while a parameter called
 * `skills` arrives as finished text and is inserted as it is. Some texts are also read back:
 * for-letter.ts knows a letter question by the way `tale`, `why` and the `enclosed` questions
 * open.
 */
import { listed, quoted } from "../../evidence/quoting";
import { oneOrMany } from "../../text/plural";
import { LONGEST_ASKED, LONGEST_TALE, type Particulars, type Words } from "./words";

/**
 * `quotes[0]` and `quotes[at]` are undefined where the array is too short; the default hands
 * `quoted` an empty string instead.
 */
const quote = (text = "", longest?: number) => quoted(text, "de", longest);
const list = (items: readonly string[]) => listed(items, "de");
/**
 * Pairs by position, so `quotes[at]` has to be the person's wording for `terms[at]`. Terms ["CRM"]
 * with quotes ["Kundendatei"] give one entry: CRM (bei Ihnen Kundendatei), both names passed
 * through `quote`.
 */
const renamings = ({ terms, quotes }: Particulars) =>
  list(terms.map((term, at) => `${quote(term)} (bei Ihnen ${quote(quotes[at])})`));
/** "" where a line rose for what came of it. */
const asked = ({ demand, terms }: Particulars) =>
  demand ? `In der Anzeige steht ${quote(demand, 140)}.` : terms.length ? `Die Anzeige verlangt: ${list(terms)}.` : "";

export const GERMAN: Words = {
  steps: {
    words: {
      title: "Die Begriffe der Anzeige verwenden",
      area: "Kenntnisse",
      change: (step) => `${renamings(step)} in die Kenntnisse aufnehmen.`,
      why: () => "Sie zeigen das unter anderem Namen. Eine Suche nach dem Begriff der Anzeige fände Sie nicht.",
      done: (step) => `Begriffe der Anzeige aufgenommen: ${renamings(step)}.`,
    },
    order: {
      title: "Mit der passenden Arbeit beginnen",
      area: "Berufserfahrung",
      change: ({ quotes }) => `In jeder Station die passenden Zeilen nach oben stellen, etwa ${quote(quotes[0])}.`,
      // With neither demand nor terms `asked` gives "", and `trim` takes away the space left in
      // front, so that the text starts at "Gelesen".
      why: (step) => `${asked(step)} Gelesen werden vor allem die ersten Zeilen einer Station.`.trim(),
      done: ({ quotes }) => `Die passenden Zeilen stehen jetzt weiter oben, etwa ${quote(quotes[0])}.`,
    },
    skills: {
      title: "Die verlangten Kenntnisse zuerst nennen",
      area: "Kenntnisse",
      change: ({ terms }) => `An den Anfang der Kenntnisse stellen: ${list(terms)}.`,
      why: () => "Wer Ihre Liste mit der Anzeige vergleicht, findet sie sofort.",
      done: ({ terms }) => `Am Anfang Ihrer Kenntnisse steht jetzt: ${list(terms)}.`,
    },
  },
  // All three sentences are built and `form` picks one. The parameter hides the helper `asked`
  // above. The opening has to stay different from that of `tale`, or `isForLetter` would count
  // these questions among those for the letter.
  question: (asked, form = "used") =>
    ({
      used: `In der Anzeige steht ${quote(asked, LONGEST_ASKED)}. Haben Sie damit gearbeitet?`,
      held: `In der Anzeige steht ${quote(asked, LONGEST_ASKED)}. Haben Sie das?`,
      willing: `In der Anzeige steht ${quote(asked, LONGEST_ASKED)}. Würden Sie das machen? Falls Sie es schon haben, schreiben Sie es dazu.`,
    })[form],
  choices: { used: ["Ja", "Nein"], held: ["Ja", "Nein"], willing: ["Habe ich schon", "Würde ich machen", "Nein"] },
  ownChoice: {
    before: "In der Anzeige steht",
    behind:
      "Was spricht für Sie und steht noch nicht im Lebenslauf? Schreiben Sie es so, wie ein Arbeitgeber es lesen soll, oder lassen Sie das Feld leer.",
  },
  example: {
    leads: "Zwei Jahre lang ein Team von acht Leuten geleitet",
    teaches: "Zwei Auszubildende bis zur Prüfung begleitet",
    sells: "Wochenumsatz von 9.000 auf 14.000 Euro gesteigert",
    saves: "Wareneinsatz von 33 % auf 29 % gesenkt",
    improves: "Ausschuss in einem Jahr von 6 % auf 3 % gesenkt",
    serves: "Täglich rund 30 Kunden beraten",
    mends: "Jeden Monat 12 Maschinen gewartet",
    checks: "200 Teile pro Schicht geprüft",
    records: "Wochenbericht für drei Standorte geschrieben",
    plans: "Dienstpläne für 20 Personen erstellt",
  },
  letter: {
    salary: "Meine Gehaltsvorstellung liegt bei ___ brutto.",
    pay: "Mein derzeitiges Gehalt liegt bei ___ brutto.",
    start: "Anfangen kann ich ab ___.",
    notice: "Meine Kündigungsfrist beträgt ___.",
    hours: "Ich möchte ___ pro Woche arbeiten.",
  },
  enclosed: {
    references: {
      question:
        "Die Anzeige wünscht Referenzen. Wer ist das, und wie sind sie zu erreichen? Das kommt ins Anschreiben.",
      heading: "Referenzen",
    },
    documents: {
      question: "Die Anzeige wünscht Zeugnisse oder Proben. Welche legen Sie bei? Das kommt ins Anschreiben.",
      heading: "Anlagen",
    },
  },
  // for-letter.ts calls this with a mark and keeps what stands before the mark as the opening to
  // look for. Some fixed words must therefore precede the quotation: an empty opening would match
  // every question. After a change to these first words, answers kept under the old ones are
  // recognised only if the old opening joins FORMER.
  tale: (asked) =>
    `Die Anzeige sagt ${quote(asked, LONGEST_TALE)}. Schreiben Sie Ihre Antwort in ganzen Sätzen: Sie kommt genau so ins Anschreiben.`,
  why: "Warum möchten Sie diese Stelle? Schreiben Sie ein, zwei ganze Sätze: Sie kommen genau so ins Anschreiben.",
  points: "Welche Zeilen aus Ihrem Lebenslauf soll das Anschreiben nennen? Sie stehen dort Wort für Wort.",
  toConfirm: {
    line: "Schreiben Sie Ihre Zeile dazu. Aufgenommen wird nur, was Sie schreiben.",
    choice: "Beantworten Sie die Frage dazu. Ohne Ihr Ja wird nichts ergänzt.",
  },
  // `why` is put together from two halves, and the second brings the full stop in either case. No
  // demand and an empty `closeTo` give "Die Anzeige verlangt es."
  confirm: (skill, demand, closeTo) => ({
    title: `${quote(skill)} bestätigen`,
    why:
      (demand ? `In der Anzeige steht ${quote(demand, 140)}` : "Die Anzeige verlangt es") +
      (closeTo ? `, und Ihr Lebenslauf nennt Ähnliches: ${quote(closeTo)}.` : "."),
  }),
  // Empty `skills` selects the second sentence, and `title` is then ignored. An empty title only
  // drops the quotation: "Die Anzeige verlangt: …".
  asks: (title, skills) =>
    skills
      ? `${title ? `Die Anzeige ${quote(title)}` : "Die Anzeige"} verlangt: ${skills}.`
      : "Die Anzeige nennt keine bestimmten Kenntnisse, also zählen ihre Aufgaben.",
  shown: (skills, isAll) => (isAll ? "Das alles bringen Sie mit." : `Davon bringen Sie mit: ${skills}.`),
  noFooting: "Ihr Lebenslauf zeigt von dieser Arbeit noch nichts.",
  onlyIfConfirmed: "Alles Weitere kommt nur hinzu, wenn Sie es bestätigen.",
  youConfirmed: "Das haben Sie bestätigt.",
  added: (skills) => `Nach Ihrer Bestätigung aufgenommen: ${skills}.`,
  replaced: (lines) => `Ihre neuen Angaben ersetzen ${lines}.`,
  // `lines` is a count here, whereas `replaced` takes text. The noun has to agree with it, hence
  // both forms.
  tidied: (lines) => `${lines} ${oneOrMany(lines, "Zeile", "Zeilen")} besser formuliert.`,
  nothingChanged: "Wir haben keine Zeile geändert: Ihr Material gibt für diese Stelle nicht mehr her.",
  editsKept: "Grundlage ist die von Ihnen bearbeitete Fassung, Ihre Formulierungen bleiben.",
  notInOriginal: (text) => `${quote(text)} steht nicht in Ihrem ursprünglichen Lebenslauf.`,
  suggest: {
    confirm: (skills) => `Noch offen: ${skills}. Wenn Sie damit Erfahrung haben, beantworten Sie die Fragen dazu.`,
    task: (demand) =>
      `Die Anzeige nennt auch ${quote(demand, 140)}. Wenn Sie das gemacht haben, sollte es in einer Zeile stehen.`,
    figure: (line) => `${quote(line)} passt zur Stelle. Eine echte Zahl oder ein Ergebnis würde die Zeile stärken.`,
  },
};
