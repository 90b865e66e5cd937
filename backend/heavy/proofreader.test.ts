/*
 * Runs lines as people type them in a resume through `proofread` with the real `proofreader`, so
 * the word lists, the grammar checker and the wording rules are tested together and nothing is
 * mocked. A table pairs typed lines with the text they must become, a second test holds lines that
 * must come back unchanged, and a third looks up the wording's own verbs in the same word lists.
 * All three share the idle processes behind `proofreader`: the first question to each one starts
 * it and later ones reuse it, hence the long timeouts.
 */
import { expect, test } from "vitest";
import type { LanguageCode } from "../../core/text/language";
import { VERBS } from "../../core/wording/english/verbs";
import { DEED_WORDS } from "../../core/wording/german/deeds";
import { HANDIWORK } from "../../core/wording/german/infinitives";
import { proofread } from "../../core/wording/proofread";
import { proofreader } from "./proofreader";

/**
 * Uses `proofreader` itself and not `proofreaderFor`, since no sender is here for whom to give
 * way. Only the text is handed back, so whatever else `proofread` returns goes unchecked by these
 * tests.
 */
const read = async (text: string, language: LanguageCode) =>
  (await proofread(text, { language, elsewhere: "" }, proofreader)).text;

// biome-ignore format: a table to read
test.each<[LanguageCode, string, string]>([
  ["en", "Served upto 400 customers and stacked shelfs", "Served up to 400 customers and stacked shelves"],
  ["en", "I has reduced breakdowns in there own garage", "I have reduced breakdowns in their own garage"],
  ["en", "Sold more extras then any other barristas", "Sold more extras than any other baristas"],
  ["en", "A software en gineer for in frastructure", "A software engineer for infrastructure"],
  ["en", "Installed 40 boiler in rural area's and send them reports", "Installed 40 boilers in rural areas and sent them reports"],
  ["en", "Answered 60 customer a day and led three driver, with 200 order per week", "Answered 60 customers a day and led three drivers, with 200 orders per week"],
  ["en", "Helped guests with they luggage, whith care for propertys", "Helped guests with their luggage, with care for properties"],
  ["en", "Oversaw oil an gas plants, sorted doors an laid tiles", "Oversaw oil and gas plants, sorted doors and laid tiles"],
  ["en", "Striked a balance between responsibities and begginers", "Struck a balance between responsibilities and beginners"],
  ["en", "Helped to asses new arrivals, montly and every friday", "Helped to assess new arrivals, monthly and every Friday"],
  ["en", "Persued unpaid invoices and enjoy to work with a RF scanner", "Pursued unpaid invoices and enjoy working with an RF scanner"],
  ["en", "Self employed since 3 years, on fridays in a restaraunt ( two sites)", "Self-employed for 3 years, on Fridays in a restaurant (two sites)"],
  ["en", "Liasing with machine drivers", "Liaising with machine drivers"],
  ["en", "Drew plans in AutoCAD and preparing bids, Febuary 2024", "Drew plans in AutoCAD and prepared bids, February 2024"],
  ["en", "Managed stock and place orders for privat clients the same day day", "Managed stock and placed orders for private clients the same day"],
  ["en", "Marked there work, a Diploma in Buisness, sold in Leeds an York", "Marked their work, a Diploma in Business, sold in Leeds and York"],
  ["en", "Did the payrole in a friendly maner at diffrent sites", "Did the payroll in a friendly manner at different sites"],
  ["en", "Posted on the social media's of the brand, windows where cleaned", "Posted on the social media of the brand, windows were cleaned"],
  ["de", "Palleten gestapelt, Dachrinen und Kontrolgänge, teilweisse Inventur", "Paletten gestapelt, Dachrinnen und Kontrollgänge, teilweise Inventur"],
  ["de", "Bei Veranstalltungen geholfen, was dazu führte das es pünktlich los ging", "Bei Veranstaltungen geholfen, was dazu führte, dass es pünktlich los ging"],
  ["de", "Schreiben von Rechnugen im Früh und Spätdienst, auch auf Qualtät", "Schreiben von Rechnungen im Früh- und Spätdienst, auch auf Qualität"],
  ["de", "Ausbildungzum Koch, Hilfe beim der Weinlese nach nach Plan", "Ausbildung zum Koch, Hilfe bei der Weinlese nach Plan"],
  ["de", "bedreut außerdem die Vorschulkinder", "betreut außerdem die Vorschulkinder"],
  ["de", "Verkürtzte die Wartezeit, Umsatz um 11 % gesteigerd", "Verkürzte die Wartezeit, Umsatz um 11 % gesteigert"],
  ["de", "Abschluß der Warenanahme, Kolegen angeleitet", "Abschluss der Warenannahme, Kollegen angeleitet"],
  ["de", "Schwerpunk Montage nach Kundenwunch, Kassenabrechung und Behandlungpflege", "Schwerpunkt Montage nach Kundenwunsch, Kassenabrechnung und Behandlungspflege"],
  ["de", "Betreuung von 25 Kinder und Koordination von Handwerker", "Betreuung von 25 Kindern und Koordination von Handwerkern"],
  ["de", "Unterstützung des Bauleiter bei die Planung mit neue Kunden", "Unterstützung des Bauleiters bei der Planung mit neuen Kunden"],
  ["de", "Seit 2019 Zuständig für ein Portal, dass Termine vergibt, und bei den Jugendamt", "Seit 2019 zuständig für ein Portal, das Termine vergibt, und bei dem Jugendamt"],
  ["de", "Steuern und überwachen der Anlage, Wartungs und Reinigungs arbeiten", "Steuern und Überwachen der Anlage, Wartungs- und Reinigungsarbeiten"],
  ["de", "Bedienung der Abfüllmaschiene im Streudinst, Busfahrer im Stadverkehr", "Bedienung der Abfüllmaschine im Streudienst, Busfahrer im Stadtverkehr"],
  ["de", "Ich habe seid Mai 2019 in eine Wäscherei gearbeitet.", "Ich habe seit Mai 2019 in einer Wäscherei gearbeitet."],
  ["de", "Küche mit 300 Portion am Tag, Planung für 5 Veranstaltung im Jahr", "Küche mit 300 Portionen am Tag, Planung für 5 Veranstaltungen im Jahr"],
  ["de", "Kunden Beratung im Buchhaltung, Pflege von Hecken und Obstbäume", "Kundenberatung in der Buchhaltung, Pflege von Hecken und Obstbäumen"],
  ["de", "Arbeit mit eine Kollegin und mit dem Behörden, Pause nach jeden Wechsel", "Arbeit mit einer Kollegin und mit den Behörden, Pause nach jedem Wechsel"],
  ["de", "Oktobr 2017 Kurs in einer Zahnarzt Praxis, auch Samstags", "Oktober 2017 Kurs in einer Zahnarztpraxis, auch samstags"],
  ["de", "Ich habe gelernt, das man Geräte vor der Ladungsicherung prüfen muss", "Ich habe gelernt, dass man Geräte vor der Ladungssicherung prüfen muss"],
  ["de", "Aufbau von Gerüste, Betreuung von kranken Bewohner und Speisen zum mitnehmen", "Aufbau von Gerüsten, Betreuung von kranken Bewohnern und Speisen zum Mitnehmen"],
  ["th", "มีประสพการณ์ดูแลลูกค้า", "มีประสบการณ์ดูแลลูกค้า"],
  ["th", "ปี 2568เปลี่ยนปั๊ม 6 เครื่อง", "ปี 2568 เปลี่ยนปั๊ม 6 เครื่อง"],
  ["de", "Mir ist wichtig das Gäste gern wiederkommen und sich wohl fühlen können.", "Mir ist wichtig, dass Gäste gern wiederkommen und sich wohl fühlen können."],
  ["de", "Mir ist wichtig das Wasser sauber zu halten.", "Mir ist wichtig das Wasser sauber zu halten."],
  ["de", "Abfüllung in Fässer, im Sommer Aushilfe in der Schank", "Abfüllung in Fässer, im Sommer Aushilfe in der Schank"],
  ["de", "Ein Schnuppertag bei der Spitex, danach Klavierstimmung nach Werckmeister III", "Ein Schnuppertag bei der Spitex, danach Klavierstimmung nach Werckmeister III"],
])("%s: %s", { timeout: 60_000 }, async (language, typed, right) => {
  // The whole line is compared, so a row fails when one slip of several is missed and also when a
  // neighbouring word is touched: "Sold more extras then any other barristas" needs both "than"
  // and "baristas", and nothing else may move. A row whose two texts are equal, such as the one
  // with "das Wasser sauber zu halten", guards against a mend; it stands beside "das Gäste gern
  // wiederkommen", where the same word must become ", dass".
  expect(await read(typed, language)).toBe(right);
});

// The counterpart of the table: a rule that mends more must not reach these lines. Many are near
// misses of a slip that the table mends: "three driver" gains its s there, while "three
// maintenance" stays here, and "then any other" becomes "than", while "butcher then butcher" is
// kept. Some do hold misspellings, such as "sewars", "invations" and "finnish"; they are expected
// back as typed. "Find out" and "te reo" are the words that `RULES` in proofreader.ts names as
// harmed by the checker's other rules, so widening that list shows up here.
test("right lines of many trades stay, and so does what could be two words", { timeout: 60_000 }, async () => {
  // Partial, so a language without such lines needs no entry, and one that is added here is read
  // by the loop below without further change.
  const lines: Partial<Record<LanguageCode, string[]>> = {
    en: [
      "Prepared credit files for 90 clients",
      "First article inspection, various paperwork and a variety of correspondence",
      "Lead climber on the rope access team, Dec 2020",
      "Graded eggs and packed them for supermarkets",
      "Attended to injured players and gave classes to elderly people",
      "Class 1 driver in Leeds, under 12 team coach with 3 silver medals",
      "Helped pupils form a band, read music and play at the tailor's in Hove",
      "Ordering, rotas and banking incl. the float",
      "Worked as a barback, tempered couverture and genotyped fin clips",
      "Supervised bachelor's and master's theses, a can opener beside the config",
      "Find out after three months how te reo classes went, a level that she's proud of",
      "Scaling and root planing for eight patients a day, boards planed by hand",
      "Carte blanche for the foley artist, nightfill at a shop, checked an xml file and took breaks in the van",
      "Worked there part-time, with a crew of 12 and up to 90 crew at sea, translating from Polish to English",
      "Repaired boilers and water plants, from start to finnish, surveyed sewars and printed invations",
      "Rode a boda boda, sold tools and cleaning products, halving waste",
      "Loading and unloading trailers, curtain siders and box",
      "Returned their in-house catalogue and took the team off the pitch",
      "Lead six people: one deputy, two lettings and three maintenance",
      "Led a team of two warehouse, three office and a driver",
      "Trained a crew of two kitchen and three reception, later four maintenance",
      "In charge of three maintenance",
      "Clinics were one afternoon a week, now it's two and usually full",
      "Trainee butcher then butcher: being there early, knowing everybody",
      "Everyday questions and the everyday, sympathy and wedding orders",
    ],
    de: [
      "Bildungszentrum Metall Siegen, begleitet seit 1991 Kinder und ihre Eltern",
      "Über Zeitarbeit, versch. Einsätze in Fulda",
      "Heft gemacht: Umstiege, Aufzüge, wen man bei Störung anruft",
      "Schafe geschoren, Klauen gepflegt",
      "Leitungen verlegt, Dosen gesetzt, Räume verkabelt",
      "Stuhlhussen gemangelt",
      "Besetzungszeit für offene Stellen verkürzt",
      "Ab 2006 Betreuung der Lehrlinge, danach Linie 4 Wartung und Umbau",
      "Auskunft unter ausbildung@okapi.example",
      "Grössere Massnahmen begleitet",
      "Speisen für bis zu 150 Gäste, mit Freude serviert",
      "Transport von Kohle und Wasser mit Anhänger für Bessler",
      "Allgemein beeidigte Übersetzerin, Dossierführung ad interim",
      "Bleche mit Fasen gefräst, große Maschinen der Klinik Alderbrock gewartet und neue Kollegen angeleitet",
      "Termine des Vorsitzenden und des Bürgermeisters an beiden Flughäfen geplant",
      "Kassierin bei einem Händler, Schank und Service, Schankanlage gereinigt",
      "Stationsärztliche Betreuung, Kreditorenbuchhalterin, Kennzeichen ausgegeben",
      "Bergung mit Seilwinde, Verladung mit Kran und Seilwinde, bei Tage",
      "Arbeiten im und am Haus, Patienten vom Krankenhaus nach Hause gefahren",
      "Wissenschafterin in jeder Lebenslage, Wände kacheln, der Reihe nach das Geschäft geöffnet, Besprechungen organisiert",
      "Alle zur Bearbeitung erforderlichen Akten geholt, GNU Free Documentation License von innen öffnen",
      "Eine App, mit dem Landwirte planen, und ein Laden, in dem Kunden abfüllen",
      "Bücher verkauft, Remittenden zurückgeschickt, Geschichten für Jung und Alt",
      "Team mit sechs Leuten: zwei Vermietung und drei Wartung",
      "Leitung von zwei Beratung, drei Empfang und einer Aushilfe",
      "Waren auspreisen, Beiträge posten und Gäste zum Tisch führen",
      "Beschneiung im Nachtdienst, Pflästerungen in Hinterstoder, Überführungstörns, Fischen am Bodensee",
    ],
  };
  // The lines of one language are asked all at once, the languages one after the other. That is
  // sound because a process answers in the order of asking and `Promise.all` keeps the order of
  // the lines, so each answer is compared with its own line. A failure shows every changed line of
  // that language together, but it ends the test, so the languages after it are not read. The cast
  // is needed because `Object.entries` gives its keys as plain strings.
  for (const [language, all = []] of Object.entries(lines))
    expect(await Promise.all(all.map((line) => read(line, language as LanguageCode)))).toEqual(all);
});

// Guards the wording tables and not the proofreader: a misspelt form in them fails here, before it
// can be put into somebody's text.
test("the verbs that a wording puts in exist in all their forms", { timeout: 60_000 }, async () => {
  // Verbs excused from the lookup. Only the beginning is matched, so "onboarded" and "onboarding"
  // are both let through, but so is a misspelt ending of either; keep this list short.
  const younger = /^(?:architect|onboard)/;
  // Asks the dictionary directly, without `proofread`, and so takes only the two languages that
  // have word lists. It gives back the words that fail, in the order given.
  const unknownOf = async (words: string[], language: "en" | "de") => {
    // One question for the whole list, so hundreds of forms cost a single trip to the process.
    // Words that are not known are simply absent from the map.
    const known = await proofreader.dictionary(words, language);
    // Two cases count as unknown: a word absent from the map, which the fallback turns into
    // "seen", and one that only the lists of use contain, which really is of the kind "seen".
    // Being used somewhere is thus no proof that a form exists. "listed" and "joined" both pass,
    // so a German verb that the word list only puts together from parts is accepted.
    return words.filter((word) => (known.get(word)?.kind ?? "seen") === "seen" && !younger.test(word));
  };
  // Takes every value of each entry, whatever its key, so a form added to a verb is looked up
  // without a change here.
  const verbs = VERBS.flatMap((verb) => Object.values(verb));
  // Compared with an empty list and not by length, so that a failure names the missing forms.
  expect(await unknownOf(verbs, "en")).toEqual([]);
  // `HANDIWORK` can hold null among its words, which is no word to look up, so those are dropped
  // before the question is sent.
  expect(await unknownOf([...DEED_WORDS, ...[...HANDIWORK].filter((word) => word !== null)], "de")).toEqual([]);
});
