/*
 * Sends small printed pages through the whole reader and checks which printed lines come back as
 * one text and which stay apart. A page is a list of strings: the number before a bar says where a
 * cell begins, a star sets the cell in a second type, three spaces part the cells of one row, and
 * an empty string or a plus entry sets space between rows. The strings go through printed into
 * readResume, and the expectations look at the finished reading, so a change in an earlier step
 * can move these results as well as one in the joining rules. The tests share no state, and each
 * builds its own page.
 */
import { expect, test } from "vitest";
import { readResume } from "../read";
import { printed } from "../testing/printed";

/**
 * Flattens jobs first and education second, each as one head string followed by its lines. A
 * missing part becomes an empty string and keeps its slashes, so a job without a place reads
 * "Painter / Benny Hale Painting /  / 2021 - now". Notes and other fields do not show here, so a
 * test that cares about them has to read them itself.
 */
const heads = ({ roles, education }: ReturnType<typeof readResume>) =>
  [...roles, ...education].map(({ title, organisation, place, period, lines }) => [
    [title, organisation, place, period?.written].join(" / "),
    ...lines.map(({ text }) => text),
  ]);

// Two signs pull against each other here. "Geländerbau" begins with a capital below a town and has
// to start the job's text, while "und Notdienst" begins small and has to continue it. In the
// second job "stellv." ends in a point without ending a sentence, so the capital of
// "Werkstattleitung" must not open a new point.
test("an employer with a town is whole, though the next word would not have fitted behind", () => {
  const reading = readResume(
    printed([
      ...["40|*Lea Ott", "", "40|*Berufserfahrung"],
      "40|04/2017 – heute   160|*Metallbauerin",
      "160|Ruprecht Stahl und Blech, Senden",
      "160|Geländerbau, Treppen, Tore, Montage",
      "160|und Notdienst, Betreuung der Lehrlinge",
      "",
      "40|2012 – 2017   160|*Metallbauerin",
      "160|Gebr. Winkelhag GmbH, Dülmen",
      "160|Reparaturen, Wartung von Maschinen, ab 2014 stellv.",
      "160|Werkstattleitung",
    ]),
  );
  expect(heads(reading)).toEqual([
    [
      "Metallbauerin / Ruprecht Stahl und Blech / Senden / 04/2017 – heute",
      "Geländerbau, Treppen, Tore, Montage und Notdienst, Betreuung der Lehrlinge",
    ],
    [
      "Metallbauerin / Gebr. Winkelhag GmbH / Dülmen / 2012 – 2017",
      "Reparaturen, Wartung von Maschinen, ab 2014 stellv. Werkstattleitung",
    ],
  ]);
});

// The first line of the course is in the second type and "berufsbegleitend" is not, so the joined
// cell keeps a span for each. The joining code adds the space to the end of the earlier span;
// without it, a reader that puts the spans together would get
// "Verwaltungsmanagementberufsbegleitend".
test("a text that goes on in another type keeps the space between its words", () => {
  const course = ["40|2005 – 2009", "40|*FH-Studium Verwaltungsmanagement", "40|berufsbegleitend, Linz"];
  const others = ["40|1997 – 2002", "40|*Handelsakademie Okapi in Linz-Urfahr", "40|Matura"];
  const { education } = readResume(printed(["40|*Lea Ott", "", "40|*Ausbildung", ...course, "", ...others]));
  expect(education[0]?.organisation).toBe("FH-Studium Verwaltungsmanagement berufsbegleitend");
});

test("where the file tells how its lines end, no word has to: short texts go on, full ones are over, and typed breaks stay", () => {
  // Both skills end in a blank and so count as cut below, yet they have to stay two items. The
  // rule for a cut line also asks that the next word had no room as far as the page's lines reach,
  // and behind such short words it had plenty.
  const main = [
    ...["40|*Lea Ott", "", "40|*Ausbildung"],
    ...["40|Diplom Landmaschinentechnik, Fachschule Senden, 2013 (abends)", "40|Realschulabschluss, Dülmen, 2010"],
    ...["", "40|*Kenntnisse", "40|Excel ", "40|Word "],
  ];
  // The side column comes from a second call, so its runs follow all those of the main column
  // instead of alternating with them row by row.
  const print = [...printed(main), ...printed(["", "", "400|*Interessen", "400|Chor, alte ", "400|Postkarten"])];
  // A blank at the end of a string is this test's own sign for a line that the width cut; a string
  // without one was ended by its owner. The const assertion keeps the two values as literal types
  // instead of widening them to string.
  const ended = print.map((run) => ({ ...run, lineEnd: run.text.endsWith(" ") ? "cut" : "over" }) as const);
  const { education, sections, skills } = readResume(ended);
  // The diploma's line is long and the next begins with a capital, but it is marked as over and
  // has no open end, so the school below remains an entry of its own.
  expect(education).toHaveLength(2);
  expect(sections.flatMap(({ lines }) => lines.map(({ text }) => text))).toEqual(["Chor, alte Postkarten"]);
  expect(skills.map(({ text }) => text)).toEqual(["Excel", "Word"]);
});

// Three cuts have to heal: "& Co." above "KG", "bis zu 3" above what it counts, and a comma above
// the rest of its list. "Treppenbau in Wohnhäusern," has 26 characters and so passes the minimum
// of 24 that an open end needs where its line is not full. The second job has its employer beside
// the dates and in plain type, so the legal form must find its name without help from the type.
test("a narrow column parts no legal form, no number from what it counts, and no list at its comma", () => {
  const reading = readResume(
    printed([
      ...["40|*Lea Ott", "", "40|*Berufserfahrung"],
      "40|04/2017 – heute   160|*Metallbauerin",
      "160|Ruprecht Stahlbau GmbH & Co.",
      "160|KG, Senden",
      "160|Treppenbau in Wohnhäusern,",
      "160|Reparaturen, Anleitung von bis zu 3",
      "160|Lehrlingen",
      "40|04/2012 – 03/2017   160|Schlosserin, Winkelhag Metallbau",
      "160|GmbH, Senden",
      "160|- Tore und Zäune",
    ]),
  );
  expect(heads(reading)).toEqual([
    [
      "Metallbauerin / Ruprecht Stahlbau GmbH & Co. KG / Senden / 04/2017 – heute",
      "Treppenbau in Wohnhäusern, Reparaturen, Anleitung von bis zu 3 Lehrlingen",
    ],
    ["Schlosserin / Winkelhag Metallbau GmbH / Senden / 04/2012 – 03/2017", "Tore und Zäune"],
  ]);
});

test("no name begins with its legal form, and each language is an item of its own", () => {
  const main = [
    ...["*Berufserfahrung", "04/2018 – heute   300|Fachkraft für Lagerlogistik, Okapi Haustechnik-Großhandel"],
    ...["300|GmbH, Leer", "300|Wareneingang, Inventur"],
  ];
  const aside = ["*Sprachen", "Deutsch", "Englisch - TOEIC 615 (2024)", "Chinesisch - etwas"];
  // Puts one line of the side column before each line of the main one. A main line that brings its
  // own position keeps it, as "300|GmbH, Leer" does; "04/2018 – heute   300|…" has a slash before
  // its first bar, fails the pattern and is set at 200.
  const rows = main.map((text, at) => `20|${aside[at]}   ${/^\d+\|/.test(text) ? text : `200|${text}`}`);
  const reading = readResume(printed(["200|*Lea Ott", "", ...rows]));
  expect(heads(reading)[0]?.[0]).toBe(
    "Fachkraft für Lagerlogistik / Okapi Haustechnik-Großhandel GmbH / Leer / 04/2018 – heute",
  );
  // "Deutsch: " also pins that a language without a level has an empty string there, because
  // undefined would be printed as a word.
  expect(reading.languages.map(({ text, level }) => `${text}: ${level}`)).toEqual([
    "Deutsch: ",
    "Englisch: TOEIC 615 (2024)",
    "Chinesisch: etwas",
  ]);
  // The layout keeps the item as it was printed, hyphen included, while the list of languages
  // splits it into name and level. Both views have to survive a change to either.
  expect(reading.layout?.flatMap(({ items }) => items.map(({ text }) => text))).toContain(
    "Englisch - TOEIC 615 (2024)",
  );
});

// "interior and exterior" begins small and would look like the rest of a sentence, but the line
// above ends with a period, which closes a head. Below a bullet the opposite holds: "(2018-2019)"
// stands at 47 under a bullet at 40, so it belongs to the point's text and must not become the
// dates of another job.
test("dates end a head though the next line begins small; years in brackets behind a point begin none", () => {
  const reading = readResume(
    printed([
      ...["40|*Ann Lee", "", "40|*Work"],
      "40|Painter, Benny Hale Painting 2021 - now",
      "40|interior and exterior, some drywall",
      "",
      "40|Fitter, Okapi Supplies 2015 - 2021",
      "40|• Worked with outside firms, including the new hospital wing",
      "47|(2018-2019)",
      "40|• Kept the stores",
      "40|• Trained the new fitters of all four workshops and led them",
      "47|since 2019",
    ]),
  );
  expect(heads(reading)).toEqual([
    ["Painter / Benny Hale Painting /  / 2021 - now", "interior and exterior, some drywall"],
    [
      "Fitter / Okapi Supplies /  / 2015 - 2021",
      "Worked with outside firms, including the new hospital wing (2018-2019)",
      "Kept the stores",
      "Trained the new fitters of all four workshops and led them since 2019",
    ],
  ]);
});

// "career." stands alone on a short line with an empty line behind it, much as a heading would.
// The skills below are short lines set as close as those of a text, and they must not run together
// for that.
test("the last word of a sentence is no heading, and a list keeps its items apart", () => {
  const { summary, skills } = readResume(
    printed([
      ...["40|Lea Ott", "", "", "40|*Profile"],
      ...["40|Cook with ten years in hotels", "40|looking for the next step in my", "40|career.", ""],
      ...["40|*Languages", "40|English", "", "40|German", "", "40|Polish", "", "40|*Skills"],
      ...["40|Sauces", "40|Fish and butchery", "40|Ordering and stocktaking", "40|Allergens, HACCP", "40|Bread"],
    ]),
  );
  // Joining without an argument puts a comma between texts, so a last word split off would give
  // "in my,career." and fail the pattern.
  expect(summary.map(({ text }) => text).join()).toMatch(/in my career\.$/);
  // Five printed lines give six skills, because the comma in "Allergens, HACCP" parts two items
  // within one line.
  expect(skills.map(({ text }) => text)).toEqual([
    ...["Sauces", "Fish and butchery", "Ordering and stocktaking", "Allergens", "HACCP", "Bread"],
  ]);
});

// The first cut falls inside the word "ตัวอักษร". Thai sets no space between words, so both joints
// have to close without one; the expected text has spaces only where the page had them within a
// line.
test("what somebody says under a greeting is one text, however narrow its column", () => {
  const { summary } = readResume(
    printed([
      ...["40|*Lea Ott", "", "40|*Hello!", "40|ชอบอบขนมปัง และชอบดูตัว", "40|อักษรไทย แมว ต้นไม้ ขยัน", "40|หางานประจำ"],
      ...["", "40|*Skills", "40|Sourdough", "", "40|*Languages", "40|English"],
    ]),
  );
  expect(summary.map(({ text }) => text)).toEqual(["ชอบอบขนมปัง และชอบดูตัวอักษรไทย แมว ต้นไม้ ขยันหางานประจำ"]);
});

test("a course set apart on one line is no part of the school above it, and its year stands where the others do", () => {
  const { education } = readResume(
    printed([
      ...["40|*Lea Ott", "", "40|*Education", "40|Tailor and cutter, diploma", "40|Lyceum of Light Industry, Poltava"],
      ...["40|2004 – 2007", "", "40|ESOL Level 1, Leeds, 2024"],
    ]),
  );
  // The course keeps its wording in asSet, without the year, and the year moves to the period as
  // it does for the school. Matching by object leaves the entries' other fields open, but the
  // number of entries is fixed at two.
  expect(education).toMatchObject([
    { organisation: "Lyceum of Light Industry", place: "Poltava", period: { written: "2004 – 2007" } },
    { asSet: { parts: [{ text: "ESOL Level 1, Leeds" }], isDatedApart: true }, period: { written: "2024" } },
  ]);
});

// Length alone cannot settle these items. "Auto" has 4 letters below 29 characters and "Brot" has
// 4 below 18, so both are within the half that the rule for the rest of an item allows. They
// differ in room: "Brot" with its space would make a line of 23 characters, less than the 29 that
// this column reaches elsewhere.
test("one word that had no room in a narrow column is the rest of its item; what would have fitted is the next one", () => {
  const main = [
    "*Work",
    "Cook, Alder Ltd",
    "2018 – 2024",
    "Lunch for two hundred people, menus and orders",
    "for the week",
  ];
  const aside = [
    ...["*Weiteres", "Führerausweis Kat. B, eigenes", "Auto", "Ausbilderprüfung", "Nichtraucher"],
    ...["*Kurse", "Erste Hilfe am Kind und", "Säugling 2024", "Kaffee und Barista", "Brot"],
    ...["*Kenntnisse", "Wochenplanung und Einkauf", "Excel", "Backen"],
  ];
  // The main column has five lines and the side column fourteen, so from the sixth row on only the
  // side cell is printed.
  const rows = aside.map((text, at) => [...(main[at] ? [`40|${main[at]}`] : []), `420|${text}`].join("   "));
  const { layout } = readResume(printed(["40|*Lea Ott", "", ...rows]));
  const items = Object.fromEntries(
    (layout ?? []).map(({ heading, items }) => [heading.text, items.map(({ text }) => text)]),
  );
  // Other sections, such as the one with the job, may be there without failing the test, but each
  // list named here must match in length and order.
  expect(items).toMatchObject({
    Weiteres: ["Führerausweis Kat. B, eigenes Auto", "Ausbilderprüfung", "Nichtraucher"],
    Kurse: ["Erste Hilfe am Kind und Säugling 2024", "Kaffee und Barista", "Brot"],
    Kenntnisse: ["Wochenplanung und Einkauf", "Excel", "Backen"],
  });
});

// The first job has a short cell of dates beside its text, which by itself parts the next line.
// The rules for open ends are asked earlier, so "zwei" still reaches "Kleinbetriebe"; changing the
// order of the rules would break this. In the second part "(2010 bis 2013)" closes the head,
// although "Gesellenstück" hangs below the bullet's text like a continuation.
test("beside a column of dates a text goes on where its number is still to count something, and ends with the dates of a head", () => {
  const reading = readResume(
    printed([
      ...["40|*Lea Ott", "", "40|*Berufserfahrung"],
      "40|2018 – 2020   160|Karenz, danach geringfügig Buchhaltung für zwei",
      "160|Kleinbetriebe",
      "40|2015 – 2018   160|Buchhalterin, Okapi GmbH, Wien",
      "",
      "40|*Ausbildung",
      "40|– Lehre Köchin, Gasthof Kauz, Ulm (2010 bis 2013)",
      "52|Gesellenstück im Saal",
      "40|– Realschule Ulm (2004 bis 2010)",
    ]),
  );
  // Notes are read here because the text of the leave may land in them, and the organisation
  // stands in where an entry has no title.
  const texts = [...reading.roles, ...reading.education].map(({ title, organisation, notes, lines }) => [
    [title || organisation, ...notes].join(", "),
    ...lines.map(({ text }) => text),
  ]);
  expect(texts).toEqual([
    ["Karenz, danach geringfügig Buchhaltung für zwei Kleinbetriebe"],
    ["Buchhalterin"],
    ["Lehre Köchin", "Gesellenstück im Saal"],
    ["Realschule Ulm"],
  ]);
});

// Two strong signs of an end have to yield in the first publication: a full stop above and another
// type below. The journal's line stands at 52, under the text of the number at 40, and that makes
// it a continuation. In the last entry the dash of "2017–" is open, and the joined period has no
// space.
test("a title in italics goes on below the text of its number, and a period that a narrow column cut is whole", () => {
  const { sections } = readResume(
    printed([
      ...["40|Lea Ott", "", "40|*Publications", ""],
      "40|1. Ott, L. and Kauz, K. (2020) Low-cost sensors: a long field test on the river.",
      "52|*Hydrological Methods Letters 6, 201–214.",
      "40|2. Ott, L. (2016) Bank erosion behind the storm of 2015, seen from the upper mill.",
      ...["", "40|*Volunteering", "", "40|Club secretary, 2017–", "40|2022"],
    ]),
  );
  expect(
    sections.flatMap(({ lines, entries }) => [
      ...lines.map(({ text }) => text),
      ...entries.map((entry) => entry.period?.written),
    ]),
  ).toEqual([
    "Ott, L. and Kauz, K. (2020) Low-cost sensors: a long field test on the river. Hydrological Methods Letters 6, 201–214.",
    "Ott, L. (2016) Bank erosion behind the storm of 2015, seen from the upper mill.",
    "2017–2022",
  ]);
});

// The three rows end in the three things that close a line of contact details: a number, which the
// second row has, a mail address in the first, and a web address with a path in the third. Each is
// followed by a capital letter, which the rule needs to part the lines.
test.each([
  ["Mobile: 085 555 0199 | Email: nora.tullamore@letterbox.example", "Full clean driving licence (B, BE)"],
  ["E-Mail: nora.tullamore@briefkasten.example | Mobil: 0171 5550199", "Eigener Pkw und Führerschein B"],
  ["nora.tullamore@letterbox.example | linkedin.com/in/nora-tullamore", "Full clean driving licence"],
])("what stands below %s is a line of its own: %s", (ways, text) => {
  const { person, unplaced } = readResume(
    printed([
      ...["40|*Nora Tullamore", "", "40|4 Mill Lane, Athlone", `40|${ways}`, `40|${text}`, "", "40|*Experience"],
      "40|Buyer, Okapi Motors, Athlone   420|2018 – 2021",
      "40|Ordered parts for the workshop and for the trade customers of two counties",
    ]),
  );
  // The licence must not slip into the personal details, and it must not be lost either, so the
  // second expectation finds it among the unplaced lines exactly as printed.
  expect(person.details.filter(({ kind }) => kind === "other")).toEqual([]);
  expect(unplaced.map((line) => line.text)).toEqual([text]);
});

// A small first letter does not decide alone. "seit 2021" follows a line of 41 characters, too
// short for the exception that lets long sentences be cut early, and that exception leaves out
// words for since anyway. "schleifen" follows "und", which leaves its line open, so it goes on.
test("a line behind which the next word had room is whole, and what began later in a job is a point of it", () => {
  const reading = readResume(
    printed([
      ...["40|*Lea Ott", "40|Uhlenweg 3, 24937 Flensburg", "40|geb. am 3.4.1990 in Husum, ledig", ""],
      "40|*Berufserfahrung",
      "40|04/2017 – heute   160|*Bootsbauerin, Okapi Werft GmbH, Kiel",
      "160|Rumpfbau, Ausbau von Kajüten, Reparaturen",
      "160|seit 2021 Anleitung der Lehrlinge in der Lackiererei",
      "40|2012 – 2017   160|*Bootsbauerin, Gebr. Winkelhag GmbH, Husum",
      "160|Instandsetzung von Jollen und Kuttern, Abdichten und",
      "160|schleifen",
    ]),
  );
  expect(heads(reading)).toEqual([
    [
      "Bootsbauerin / Okapi Werft GmbH / Kiel / 04/2017 – heute",
      "Rumpfbau, Ausbau von Kajüten, Reparaturen",
      "seit 2021 Anleitung der Lehrlinge in der Lackiererei",
    ],
    [
      "Bootsbauerin / Gebr. Winkelhag GmbH / Husum / 2012 – 2017",
      "Instandsetzung von Jollen und Kuttern, Abdichten und schleifen",
    ],
  ]);
  expect(reading.person.details.map(({ text }) => text)).toContain("geb. am 3.4.1990 in Husum, ledig");
});

test("a short word below the widest line is its end, and a level alone belongs to the language above", () => {
  const widest = "2019 – 2020 | Bologna, danach Rückkehr an den See und Aushilfe in einer Bäckerei";
  const main = [
    ...["*Erfahrung", "*Reise und Sprachaufenthalt", widest, "Thun", ""],
    ...["*Köchin", "2015 – 2019 | Hotel Kauz, Ulm"],
  ];
  const aside = ["*Sprachen", "ไทย", "อังกฤษ อ่าน-เขียน ดี พูด", "พอใช้", "Deutsch (gut), Französisch"];
  // An empty string in either column prints no cell, so the fifth row has only the side column and
  // the last two have only the main one.
  const rows = main.map((text, at) => [...(aside[at] ? [`20|${aside[at]}`] : []), ...(text ? [`200|${text}`] : [])]);
  const { roles, languages } = readResume(printed(["200|*Lea Ott", "", ...rows.map((cells) => cells.join("   "))]));
  // Searching the whole entry as text leaves open which field holds the sentence; only the joint
  // before the town is pinned.
  expect(JSON.stringify(roles[0])).toContain("einer Bäckerei Thun");
  // Four lines below the heading give four names for two reasons that offset each other: the level
  // alone adds no language, and the last line names two.
  expect(languages.map(({ name }) => name)).toEqual(["Thai", "English", "German", "French"]);
});

test("items that stand further apart than the lines of a text are items, however small they begin", () => {
  const tight = [
    "40|*Lea Ott",
    "",
    "40|*Kontakt",
    "40|Uhlenweg 3, 24937 Flensburg",
    "40|0171 5550199, gerne ab 18 Uhr",
    "",
  ];
  const items = ["40|*Stärken", "40|ruhig auch wenn es laut wird", "40|genau", "40|teamfähig"];
  const top = 760 - tight.length * 12;
  // Stretches only what lies below the first six rows. Top is 760 - 6 * 12 = 688, so a run at 676
  // moves to 673.6, which makes 14.4 of a distance of 12, while a run at 688 or higher stays where
  // it is.
  const print = printed([...tight, ...items]).map((run) => ({
    ...run,
    y: run.y < top ? top - (top - run.y) * 1.2 : run.y,
  }));
  expect(readResume(print).skills.map(({ text }) => text)).toEqual([
    ...["ruhig auch wenn es laut wird", "genau", "teamfähig"],
  ]);
});

// Brackets with a year could be taken for the dates of the next job, and a single word in brackets
// for an item. Both belong to the line above, which was too full to hold them.
test("brackets that had no room end the text above them, and no job begins with their dates", () => {
  const reading = readResume(
    printed([
      ...["40|*Lea Ott", "", "40|*Berufserfahrung"],
      "40|2020 – heute   160|*Drogistin, Okapi Drogerie AG, Thun",
      "160|Beratung und Verkauf, Bestellungen, Betreuung der Lernenden",
      "160|(seit 2023)",
      "40|2017 – 2020   160|Elternzeit, daneben Buchhaltung im Betrieb meines Mannes",
      "160|(Fliesenleger)",
      "40|2012 – 2017   160|*Drogistin, Drogerie Kauz, Bern",
      "160|Verkauf von Tee und Kräutern, Schaufenster, Inventur und das",
      "160|wöchentliche Lager",
    ]),
  );
  const [today, leave] = heads(reading);
  expect(today?.slice(1)).toEqual(["Beratung und Verkauf, Bestellungen, Betreuung der Lernenden (seit 2023)"]);
  // Joining head and lines first means that the test does not fix whether the text of the leave
  // counts as its head or as a line below it.
  expect(leave?.join()).toContain("Betrieb meines Mannes (Fliesenleger)");
});

test.each([
  [
    ["Languages", "French", "German"],
    ["Skills", "Word, Excel basics", "Stocktakes, ordering"],
  ],
  [
    ["Sprachen", "Deutsch", "Englisch"],
    ["Kenntnisse", "Word, Excel Grundlagen", "Kassensysteme, Bestellungen"],
  ],
  [
    ["ภาษา", "ไทย", "อังกฤษ"],
    ["ทักษะ", "Microsoft Word, Excel", "Extranet ของโรงแรม"],
  ],
])(
  "where single items stand as close as the lines of a text, no line goes on with the item above it: %s",
  (languages, skills) => {
    // The first string of each group is its heading and the rest are items, set directly below one
    // another with no extra space. Closeness therefore looks just as it does in running text and
    // cannot show that a line goes on.
    const listed = ([heading, ...items]: readonly string[]) => [
      "",
      `20|*${heading}`,
      ...items.map((item) => `20|${item}`),
    ];
    const { layout } = readResume(
      printed([
        ...["20|*Lea Ott", "20|lea.ott@example.org", "+6", "20|0171 5550199", "+6", "20|24937 Flensburg"],
        ...[languages, skills].flatMap(listed),
      ]),
    );
    // The layout keeps a printed line as one item even where it has a comma, so the expected items
    // are the group's strings without its heading.
    expect(layout?.at(-1)?.items.map(({ text }) => text)).toEqual(skills.slice(1));
  },
);

test("items of a side column that stand further apart than the lines of a text are no lines of one", () => {
  const items = ["Payroll", "Excel", "Kronos", "Multi-state payroll", "Garnishments", "Union dues", "Year end"];
  // The first four items have the wider space above them and the last three the narrower one, so
  // the column has no single distance that a rule could take for granted.
  const apart = (item: string, at: number) => [at > 3 ? "+8" : "+12", `20|${item}`];
  const { layout } = readResume(
    printed([
      ...["200|*Lea Ott", "", "200|*Experience", "200|*Payroll Clerk, Okapi Ltd, Leeds   420|2015 – 2020"],
      ...["200|Weekly payroll for 400 people in three counties and their pensions", ""],
      ...["20|*Skills", ...items.flatMap(apart)],
    ]),
  );
  expect(layout?.at(-1)?.items.map(({ text }) => text)).toEqual(items);
});

// A colon usually ends a text, and "Raclette" has a capital letter. Here a sentence ends before
// the label "Eigene Idee:" on the same line, which makes the label an open end.
test("what a label names stands below it, where the label ends its line", () => {
  const reading = readResume(
    printed([
      ...["40|*Lea Ott", "", "40|*Berufserfahrung", "40|04/2017 – heute   160|*Käserin", "160|Käserei Okapi, Senden"],
      "160|Herstellung von Bergkäse, Kellerarbeiten. Eigene Idee:",
      "160|Raclette mit Bärlauch.",
    ]),
  );
  expect(heads(reading)[0]?.slice(1)).toEqual([
    "Herstellung von Bergkäse, Kellerarbeiten. Eigene Idee: Raclette mit Bärlauch.",
  ]);
});

// The second line is set 7 below the first, and the first 10 below its heading. Only this
// comparison shows that they belong together, since Thai has no small letters to show it; the cut
// also falls within a word, so no space is put in.
test("Thai lines that stand closer than the text does to its heading are one text, though far apart", () => {
  const lines = [
    "รู้เส้นทางภาคอีสาน ซ่อมรถเบื้องต้นได้ ไม่ดื่มเหล้า ไม่สูบบุหรี่ ไม่ยุ่งเกี่ยวกับยาเสพติด มีคนค้ำ",
    "ประกัน เริ่มงานได้หลังแจ้งลาออก 15 วัน",
  ];
  const { sections } = readResume(
    printed([
      ...["40|*Lea Ott", "", "40|*การศึกษา", "+10", `40|ปวส. ช่างยนต์ วิทยาลัยเทคนิคลำพูน 2562 ${"และอบรม".repeat(8)}`],
      ...["", "", "40|*อื่นๆ", "+10", `40|${lines[0]}`, "+7", `40|${lines[1]}`],
    ]),
  );
  expect(sections.at(-1)?.lines.map(({ text }) => text)).toEqual([lines.join("")]);
});

// Each paragraph begins at 70 and goes on at 40. Such an indent counts only where it occurs more
// than once on the page, so cutting this sample down to one paragraph would change what it tests.
test("a life told like a letter keeps its paragraphs whole and in their order", () => {
  const { summary } = readResume(
    printed([
      ...["40|*นายสมชาย ใจดี", "40|โทร. 08 1555 0101", ""],
      "70|ผมทำสวนผลไม้มาสิบกว่าปี ตอนนี้เป็นหัวหน้าคนงานอยู่ที่สวน",
      ...["40|มะม่วงลุงดำ อ.เมือง ทำมาตั้งแต่ปี 2558 ดูแลคนงานและการส่งผลไม้", "40|ไปตลาด", "+18"],
      ...["70|ก่อนหน้านี้อยู่สวนส้มโอป้าแดง อ.สามพราน ตั้งแต่ปี 2541 ถึง 2554", "40|เริ่มจากเป็นคนงานรดน้ำ", "+18"],
      ...["70|ขับรถกระบะได้ มีใบขับขี่ พูดภาษาพม่าได้นิดหน่อยพอสั่งงานได้ ไม่", "40|ดื่มเหล้า ไม่สูบบุหรี่"],
    ]),
  );
  expect(summary.map(({ text }) => text.slice(0, 8))).toEqual(["ผมทำสวนผ", "ก่อนหน้า", "ขับรถกระ"]);
  expect(summary.at(-1)?.text).toContain("ไม่ดื่มเหล้า ไม่สูบบุหรี่");
});

// A line below several cells normally joins the one it stands under. Behind a bar or a bullet it
// joins the last of the run instead: "licence" begins at 40, yet it completes the cell at 360.
test("a line goes on with the last of several things side by side, and ends behind a whole list", () => {
  const { layout, education } = readResume(
    printed([
      ...["40|*Lea Ott", "40|lea.ott@example.org", "", "40|*Profile"],
      "40|Nurse with ten years on children's wards, the last four of them in charge of nights.",
      ...["", "40|*Education"],
      ...["40|*Diploma in Nursing", "40|Leeds, 2014 – 2016", "", "40|*Leaving Cert, 2014", "", "40|*Certificates"],
      ...["40|First Aid, 2023   200|| Fire warden   360|| Victorian driver", "40|licence", "", "40|*Papers"],
      ...[
        "40|Okapi Diploma (2024)   200|• Nights (2021)   360|• Hoist and sling",
        "40|4 Plus (2022)",
        "",
        "40|*Languages",
      ],
      ...["40|Thai / Lao / English (some)", "40|Karen", "", "40|*Sonstiges"],
      ...[
        "40|Mit meinen Kindern in den",
        "40|Bergen, Backen, Musikverein",
        "",
        "",
        "40|References available on request.",
      ],
    ]),
  );
  expect(education.map(({ period }) => period?.written)).toEqual(["2014 – 2016", "2014"]);
  // The first two sections are the profile and the education. The closing sentence about
  // references gives a section with a heading and no items, which is why its row holds the kind
  // alone.
  expect(layout?.slice(2).map(({ heading, items }) => [heading.kind, ...items.map(({ text }) => text)])).toEqual([
    ["certificates", "First Aid, 2023", "Fire warden", "Victorian driver licence"],
    ["certificates", "Okapi Diploma (2024)", "Nights (2021)", "Hoist and sling 4 Plus (2022)"],
    ["languages", "Thai / Lao / English (some)", "Karen"],
    ["other", "Mit meinen Kindern in den Bergen, Backen, Musikverein"],
    ["references"],
  ]);
});

// The two long lines in the first section show how far text reaches on this page. Measured against
// them, the volunteer's line stops early, and in Thai that is the one sign that it is finished.
test("a Thai line that ends far from where the others reach is whole", () => {
  const long = "ดูแลสวนผลไม้และคนงานทุกวัน ".repeat(4);
  const { sections } = readResume(
    printed([
      ...["40|*Lea Ott", "", "40|*ประวัติโดยย่อ", `40|${long}`, `40|${long}`, ""],
      ...["40|*อื่น ๆ", "40|อาสาสมัครอ่านหนังสือเสียงให้ผู้พิการทางสายตา ชอบปลูกต้นไม้และเดินป่าไกล", "40|ยินดีส่งตัวอย่างงานให้ดู"],
    ]),
  );
  expect(sections.flatMap(({ lines }) => lines.map(({ text }) => text))).toEqual([
    "อาสาสมัครอ่านหนังสือเสียงให้ผู้พิการทางสายตา ชอบปลูกต้นไม้และเดินป่าไกล",
    "ยินดีส่งตัวอย่างงานให้ดู",
  ]);
});

// "ขับ" is a verb whose object, "รถยนต์", opens the next line. The result has to be a single item,
// joined without a space.
test("a verb alone at the end of a line has what it is done to below", () => {
  const lines = ["เชื่อมไฟฟ้า ต่อตู้คอนโทรล ขับ", "รถยนต์ รถจักรยานยนต์ (มีใบขับขี่)"];
  const { layout } = readResume(printed(["40|*สมชาย ใจดี", "", "40|*ความสามารถ", ...lines.map((line) => `40|${line}`)]));
  expect(layout?.[0]?.items.map(({ text }) => text)).toEqual([lines.join("")]);
});
