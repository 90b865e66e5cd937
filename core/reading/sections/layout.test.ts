/*
 * Builds small one-page résumés from text at chosen positions, has them read, and checks what
 * comes out as roles, education, sections, layout lists and personal details. The pages are made
 * either from placed text items that go through printOf or from rows that go through printed, and
 * readResume reads the result; the last test hands finished lines straight to sectionsOf. No state
 * is shared, so the tests can run in any order. Position and size are part of each case: a changed
 * coordinate, blank row or string length can turn it into a different layout.
 */
import { expect, test } from "vitest";
import { type Line, wordsOf } from "../lines/line";
import type { PdfTextItem } from "../print/pdf-lines";
import { printOf } from "../print/runs";
import { readResume } from "../read";
import { printed } from "../testing/printed";
import { sectionsOf } from "./sections";

/**
 * Each character counts as 5 wide whatever the height, so a text ends at x + 5 × its length: 18
 * characters at x 40 end at 130. Work out gaps between neighbours with this before moving anything
 * or changing a string. A larger y stands higher on the page.
 */
const text = (str: string, x: number, y: number, h = 10): PdfTextItem => ({
  str,
  transform: [h, 0, 0, h, x, y],
  width: str.length * 5,
});

/** A page with these rows below a letterhead; an empty one leaves space. */
function pageOf(...rows: (string | string[])[]) {
  const head = [text("Ann Lee", 40, 780, 24), text("ann@example.com", 40, 755)];
  // Rows stand 12 apart from y 720 down and columns 110 apart, at x 40, 150, 260 and so on. An
  // empty string prints nothing but still uses up its row or column: in "SKILLS", "", "Pruning"
  // the item lands at 696, 24 below its heading.
  const body = rows.flatMap((row, at) =>
    [row].flat().flatMap((str, column) => (str ? text(str, 40 + 110 * column, 720 - 12 * at) : [])),
  );
  return readResume(printOf([[...head, ...body]]) ?? []);
}

/**
 * Gives one array for each list, its heading first and its items after it, so a wrong heading and
 * a wrongly split item both show in one comparison. It is undefined when the reading has no
 * layout.
 */
const setIn = (...rows: (string | string[])[]) =>
  pageOf(...rows).layout?.map(({ heading, items }) => [heading.text, ...items.map((item) => item.text)]);

// "EWP" is in capitals like the headings, but it stands 12 from the rows above and below it, while
// "TICKETS" has two empty rows above it and one below.
test("a list stands line by line: a ticket in capitals heads nothing, and a date belongs to the line above", () => {
  expect(
    setIn("SKILLS", "", "Pruning", "", "", "TICKETS", "", "Chainsaw, 2017", "EWP", "Growsafe", "May 2022 to May 2025"),
  ).toEqual([
    ["SKILLS", "Pruning"],
    ["TICKETS", "Chainsaw, 2017", "EWP", "Growsafe, May 2022 to May 2025"],
  ]);
});

test("a prize keeps the year below it, and hobbies side by side are one list", () => {
  const hobbies = [["Fonts", "Cats", "Markets"], ["Pottery"]];
  // The hobbies fill three columns of one row and the first column of the next, and are still
  // expected as a single line.
  const { sections } = pageOf("AWARDS", "", "Baker of the Year", "2019 (rye loaf)", "", "I LIKE", "", ...hobbies);
  expect(sections.map(({ heading, lines }) => [heading.kind, ...lines.map(({ text }) => text)])).toEqual([
    ["awards", "Baker of the Year 2019 (rye loaf)"],
    ["interests", "Fonts, Cats, Markets, Pottery"],
  ]);
});

test("a standard goes on with what stands beside it, and a sum does not", () => {
  // The sum is 24 characters, 120 wide, and ends at x 160, beyond the second column at 150. The
  // empty cell moves its neighbour to 260 so that the two don't overlap.
  const rows = [
    ["26,000 baht (negotiable)", "", "Notice of 30 days"],
    ["ISO 9001", "Internal auditor"],
  ];
  expect(setIn("ADDITIONAL INFORMATION", "", ...rows)).toEqual([
    ["ADDITIONAL INFORMATION", "26,000 baht (negotiable)", "Notice of 30 days", "ISO 9001, Internal auditor"],
  ]);
});

test("a heading in small capitals is one, the name of a list of schools is one, and a point of a job is none", () => {
  // Two texts make up one word: the first is 5 characters at height 14 and ends at 40 + 25 = 65,
  // just where the second begins at height 9. Both share y 560, so only the size changes within
  // the word.
  const small = [text("EDV-K", 40, 560, 14), text("ENNTNISSE", 65, 560, 9)];
  const page = [
    ...[text("Ann Lee", 40, 780, 24), text("ann@example.com", 40, 755)],
    ...[text("BERUFSERFAHRUNG", 40, 710, 14), text("2018 – 2024", 40, 690), text("Köchin", 150, 690)],
    ...[
      text("Okapi Gasthof GmbH, Hull", 150, 678),
      text("• Einkauf", 150, 666),
      text("• Lehrlingsausbildung", 150, 654),
    ],
    ...[text("2012 – 2018", 40, 630), text("Köchin", 150, 630), text("Heron Hotel GmbH, Leith", 150, 618)],
    ...[
      text("INSTITUTIONS ATTENDED", 40, 600, 14),
      text("2008 – 2012", 40, 585),
      text("Valley School, Leith", 150, 585),
    ],
    ...[...small, text("Excel", 40, 540)],
  ];
  const { roles, education, skills } = readResume(printOf([page]) ?? []);
  // Both employers have to be found, so the bullet "Lehrlingsausbildung" between them must not end
  // the list of jobs.
  expect(roles.map(({ organisation }) => organisation)).toEqual(["Okapi Gasthof GmbH", "Heron Hotel GmbH"]);
  // One entry of education shows that the list of schools was recognised by its heading and that
  // the bullet added none. The single skill shows that the heading in two sizes was read, and that
  // none of it was left over as an item.
  expect([education.length, skills.map((skill) => skill.text)]).toEqual([1, ["Excel"]]);
});

test("jobs under a heading that names no section stand among the jobs alone", () => {
  const row = (y: number, dates: string, names: string) => [text(dates, 40, y), text(names, 150, y)];
  const page = [
    ...[text("Ann Lee", 40, 780, 24), text("ann@example.com", 40, 755)],
    ...[text("Tickets", 40, 710, 16), text("Radio operator", 40, 690)],
    text("Afloat and ashore", 40, 650, 16),
    ...row(630, "2018 – 2024", "Deckhand, Okapi Shipping Ltd, Hull"),
    ...row(616, "2012 – 2018", "Cook, Heron Ferries Ltd, Leith"),
    ...[text("Languages", 40, 580, 16), text("Dutch", 40, 560)],
  ];
  const { roles, layout } = readResume(printOf([page]) ?? []);
  expect(roles.map(({ title }) => title)).toEqual(["Deckhand", "Cook"]);
  // The jobs must be missing here: they are already among the roles, and listing them under their
  // own heading too would show them twice.
  expect(layout?.flatMap(({ items }) => items.map((item) => item.text))).toEqual(["Radio operator", "Dutch"]);
});

test.each([
  ["Now", "Before that"],
  ["Aktuell", "Davor"],
  ["ปัจจุบัน", "ก่อนหน้านี้"],
])("jobs may be headed by their time: %s, %s", (now, before) => {
  const { roles, education, layout } = readResume(
    printed([
      ...["40|*Ann Lee", "40|ann@okapi.example", ""],
      ...[`40|*${now}`, "40|Stagehand", "40|Okapi Theatre, Leeds", "40|2023 – present", "40|– Rigging", ""],
      ...[`40|*${before}`, "40|Casual crew", "40|Tapir Playhouse, Hull", "40|2016 – 2020", "40|– Follow spot", ""],
      ...["40|*Training", "40|BA Theatre, Okapi College, 2016"],
    ]),
  );
  // The notes are spread into the row, so a point that landed among them would add a third element
  // and fail the comparison.
  expect(roles.map(({ title, organisation, notes }) => [title, organisation, ...notes])).toEqual([
    ["Stagehand", "Okapi Theatre"],
    ["Casual crew", "Tapir Playhouse"],
  ]);
  // The layout must exist and hold no items: an undefined layout would not equal the empty array.
  // This also catches a time heading that slips through as an item.
  expect([education.length, layout?.flatMap(({ items }) => items)]).toEqual([1, []]);
});

test("in a table with a column of labels, dates among them begin a job and end the list above", () => {
  const { roles, layout } = readResume(
    printed([
      ...["40|*Ann Lee", "", "40|Contact   180|ann@example.com", "", "40|Skills   180|Stocktaking", "180|Forklift"],
      ...["", "40|2018 – 2024   180|Storekeeper", "180|Okapi Freight Ltd, Hull", "180|Counted the stock every week"],
      ...["", "40|2012 – 2018   180|Driver", "180|Heron Ferries Ltd, Leith"],
      ...["", "40|Languages   180|Dutch"],
    ]),
  );
  // Only the first job has a sentence below its employer, hence one line against none. A title or
  // employer counted as a line would raise these numbers.
  expect(roles.map(({ title, lines }) => [title, lines.length])).toEqual([
    ["Storekeeper", 1],
    ["Driver", 0],
  ]);
  expect(layout?.flatMap(({ items }) => items.map(({ text }) => text))).toEqual(["Stocktaking", "Forklift", "Dutch"]);
});

test("what a row says is one item: each mark under its head, and all classes of a licence", () => {
  // The empty first cell puts the three heads at x 150, 260 and 370, right above their marks,
  // while the language stands at 40 with no head.
  const grid = [
    ["", "Listening", "Reading", "Writing"],
    ["English", "B1", "A2", "A1"],
  ];
  expect(setIn("LANGUAGES", "", ...grid, "", "", "LICENCES", "", "Driving: B | C")).toEqual([
    ["LANGUAGES", "English: Listening B1, Reading A2, Writing A1"],
    ["LICENCES", "Driving: B, C"],
  ]);
});

test.each<[string, string[], string[]]>([
  [
    "short items of one distance are one each, however wide the next one is",
    ["Sauces", "Grill", "Ordering and stock", "Allergens, HACCP", "Team work"],
    ["Sauces", "Grill", "Ordering and stock", "Allergens, HACCP", "Team work"],
  ],
  [
    "a year in brackets belongs to what it dates",
    ["Boat licence", "(2019)", "Diving"],
    ["Boat licence (2019)", "Diving"],
  ],
  [
    "brackets behind a comma go on with the list",
    ["Chess", "Hiking, brass band", "(clarinet), baking"],
    ["Chess", "Hiking, brass band (clarinet), baking"],
  ],
])("in a narrow column %s", (_, rows, items) => {
  const letterhead = [text("Ann Lee", 40, 780, 24), text("ann@example.com", 40, 755)];
  // The heading stands at 700 and the first item at 678, 22 lower; from there each item is 14
  // below the last. The even distance leaves only the wording to tell a new item from a continued
  // one.
  const list = ["SKILLS", ...rows].map((row, at) => text(row, 40, 700 - 14 * at - (at ? 8 : 0)));
  const work = ["EXPERIENCE", "Cook, Okapi Ltd   2018 - 2021", "Fed all of the guests who came in late at night"];
  // The second column starts at x 240, level with the name. The widest item on the left has 18
  // characters and ends at 130, which leaves 110 free between the columns.
  const beside = work.map((row, at) => text(row, 240, 780 - 14 * at));
  const reading = readResume(printOf([[...letterhead, ...list, ...beside]]) ?? []);
  expect(reading.layout?.find(({ heading }) => heading.text === "SKILLS")?.items.map((item) => item.text)).toEqual(
    items,
  );
});

test("skills side by side are no parts of each other, and a column of labels names what stands beside it", () => {
  const head = [text("Ann Lee", 40, 780, 24), text("ann@example.com", 40, 755), text("SKILLS", 40, 720)];
  const setAs = (...rows: [string, number][][]) =>
    readResume(
      printOf([[...head, ...rows.flatMap((row, at) => row.map(([str, x]) => text(str, x, 690 - 14 * at)))]]) ?? [],
    ).layout?.flatMap(({ items }) => items.map((item) => item.text));
  // Neighbours are 20 apart in both rows: 60 to 80, 100 to 120, and 75 to 95 below. The second
  // row's 95 lines up with no start above it, so these are running words and not columns.
  expect(
    setAs(
      [
        ["Sage", 40],
        ["Xero", 80],
        ["Excel basic", 120],
      ],
      [
        ["Outlook", 40],
        ["Land search", 95],
      ],
    ),
  ).toEqual(["Sage, Xero, Excel basic, Outlook, Land search"]);
  // The 12 characters at 120 end at 180, again 20 before the next text. A last row with a single
  // skill must still join the list.
  expect(
    setAs(
      [
        ["Sage", 40],
        ["Xero", 80],
        ["Cold calling", 120],
        ["Excel", 200],
      ],
      [["Route planning", 40]],
    ),
  ).toEqual(["Sage, Xero, Cold calling, Excel, Route planning"]);
  // Starts at 40 and 150 repeat in both rows, with a wide gap between them, and the left texts are
  // short names without commas.
  expect(
    setAs(
      [
        ["IT", 40],
        ["Sage, Xero", 150],
      ],
      [
        ["Driving", 40],
        ["Vans", 150],
      ],
    ),
  ).toEqual(["IT: Sage, Xero", "Driving: Vans"]);
  // The positions are those of the case before, so the words alone make the difference: the first
  // cell on the left is itself a list with a comma, and no cell may become a label.
  expect(
    setAs(
      [
        ["Sage, Xero", 40],
        ["PAYE, VAT", 150],
      ],
      [
        ["Pensions", 40],
        ["Journals", 150],
      ],
    ),
  ).toEqual(["Sage, Xero", "PAYE, VAT", "Pensions", "Journals"]);
});

test("a list with commas that fills the page goes on in the next line", () => {
  // This line has 74 characters and is 370 wide, which sets how far text reaches on the page. The
  // list below has 72 and is 360 wide, so it counts as full. Shortening either string can undo the
  // case.
  const filler = "Kept the books of four shops and paid all of their bills each week, in two";
  const list = "Sage, Excel, Outlook, bookkeeping, payroll, invoices, 10-key, Ohio";
  expect(
    setIn("WORK", "", `${filler}`, "towns of Ohio", "", "", "SKILLS", "", `${list} State`, "Notary Public")?.at(-1),
  ).toEqual(["SKILLS", `${list} State Notary Public`]);
});

test.each([
  ["REFERENCES", "Contact"],
  ["REFEREE CONTACT DETAILS", "Manager"],
  ["PEOPLE WHO KNOW MY WORK", "Manager"],
  ["EMERGENCY CONTACT", "Brother"],
])("a number under %s is not the applicant's own", (heading, below) => {
  // The first number stands above every heading and must be kept, so the test also fails if all
  // numbers are dropped.
  const { person } = pageOf(
    "0700 000 100",
    "",
    "SKILLS",
    "",
    "Customs",
    "",
    "",
    heading,
    "",
    "Tom Juma",
    below,
    "0700 000 391",
  );
  expect(person.details.map((detail) => detail.text)).toEqual(["ann@example.com", "0700 000 100"]);
});

test("referees whose heading ended the column before are none of the applicant's details either", () => {
  // Both columns start at y 740, so the heading of the referees, fifth on the left at 684, stands
  // lower than the first referee at the top right. Only reading column by column brings them
  // together.
  const column = (x: number, rows: string[]) => rows.flatMap((row, at) => (row ? text(row, x, 740 - 14 * at) : []));
  const work = [
    "EXPERIENCE",
    "Cook, Okapi Ltd, Leeds    2018 - 2021",
    "Fed all of the guests who came in late",
    "",
    "REFERENCES",
  ];
  const beside = [
    "Tom Juma, Manager",
    "0700 000 391",
    "tom@example.org",
    "",
    "CONTACT",
    "0700 000 100",
    "ann@example.com",
  ];
  const page = [text("Ann Lee", 40, 790, 24), ...column(40, work), ...column(400, beside)];
  const { person } = readResume(printOf([page]) ?? []);
  // The details return with "CONTACT", whose heading ends what belongs to the referee. The
  // expected order is that of the right column, number before address.
  expect(person.details.map((detail) => detail.text)).toEqual(["0700 000 100", "ann@example.com"]);
});

test("what stands under a referee's name belongs to the referee", () => {
  // Two empty cells put the second referee at x 370, well apart from the first.
  const referees = [
    ["Mr Juma", "", "", "Mrs Achieng"],
    ["Manager", "", "", "Lecturer"],
    ["0700 000 391", "", "", "achieng@example.org"],
  ];
  const { person, sections } = pageOf("SKILLS", "", "Customs", "", "", "REFEREES", "", ...referees);
  expect(person.details.map((detail) => detail.text)).toEqual(["ann@example.com"]);
  // The address must not vanish with the filtering: it is no detail of the applicant, yet still
  // has to be found in the last section.
  expect(
    sections
      .at(-1)
      ?.lines.map((line) => line.text)
      .join("\n"),
  ).toContain("achieng@example.org");
});

test("each of two referees side by side is one item, though only one gives a number", () => {
  const { sections } = readResume(
    printed([
      ...["40|*Ann Lee", "40|ann@okapi.example", "", "40|*Skills", "40|Baking", "", "40|*References"],
      ...["40|Tom Juma   300|Mary Achieng", "40|Head Baker   300|former Manager", "40|0700 000 391   300|Okapi Foods"],
    ]),
  );
  expect(sections.at(-1)?.lines.map(({ text }) => text)).toEqual([
    "Tom Juma, Head Baker, 0700 000 391",
    "Mary Achieng, former Manager, Okapi Foods",
  ]);
});

test("in a side column languages stay one a line, and a short heading below them opens its own list", () => {
  // "PC" has only 13 below it, the same distance as between items, so the space under it does not
  // mark it as a heading. What sets it apart is the 21 above it, from 654 to 633, and its height
  // of 12 against 10.
  const side: [string, number][] = [
    ["SPRACHEN", 700],
    ["Deutsch, Muttersprache", 680],
    ["Rätoromanisch, gut", 667],
    ["Italienisch, B1", 654],
    ["PC", 633],
    ["Word, Excel", 620],
    ["Kassensystem", 607],
    ["FREIZEIT", 580],
    ["Chor", 560],
  ];
  const letterhead = [text("Anna Berg", 40, 780, 24), text("anna@example.com", 40, 755)];
  const heads = /^(?:SPRACHEN|PC|FREIZEIT)$/;
  const list = side.map(([str, y]) => text(str, 40, y, heads.test(str) ? 12 : 10));
  const work = ["BERUFSPRAXIS", "Köchin, Okapi AG   2018 - 2021", "Kochte für alle Gäste, die am Abend noch kamen"];
  const beside = work.map((str, at) => text(str, 240, 780 - 14 * at, at ? 10 : 12));
  const { layout } = readResume(printOf([[...letterhead, ...list, ...beside]]) ?? []);
  const lists = layout?.map(({ heading, items }) => [heading.text, ...items.map((item) => item.text)]);
  expect(lists).toContainEqual(["SPRACHEN", "Deutsch, Muttersprache", "Rätoromanisch, gut", "Italienisch, B1"]);
  expect(lists).toContainEqual(["PC", "Word, Excel", "Kassensystem"]);
});

test("columns of one width hold an item each, a rating stands behind its item, and a table's head is none", () => {
  const setAs = (...lines: string[]) =>
    readResume(printed(["40|*Lea Ott", "", "40|*Skills", "", ...lines])).layout?.flatMap(({ items }) =>
      items.map((item) => item.text),
    );
  // Starts at 40, 200 and 360 are 160 apart in both rows. The last item has no rating and must
  // still stand alone.
  expect(
    setAs("40|Word – good   200|Sage – basic   360|Zoom – good", "40|Excel – good   200|Xero – basic   360|Typing"),
  ).toEqual(["Word – good", "Sage – basic", "Zoom – good", "Excel – good", "Xero – basic", "Typing"]);
  // Here too the starts are 80 apart, but every second cell is nothing but a rating and so joins
  // the item to its left.
  expect(setAs("40|Rostering   120|●●●●●   200|Power BI   280|●●○○○")).toEqual(["Rostering ●●●●●", "Power BI ●●○○○"]);
  // The words of the first row must not appear in the result: they name the columns, and the rows
  // below take their first cell as label and their last as level.
  expect(
    setAs(
      "40|*Area   120|*Products   420|*Level",
      "40|*Network   120|Switches, VPN   420|good",
      "40|*Scripts   120|PowerShell, some Python   420|basic",
    ),
  ).toEqual(["Network: Switches, VPN – good", "Scripts: PowerShell, some Python – basic"]);
  const cut = ["40|*Code", "40|Python   79|•   92|Java   120|•   133|C++   157|•", "40|JavaScript"];
  // Joining without a space shows where the items are cut: two languages left in one item would
  // bring their own separator into the string. The two group names are expected among the items.
  expect(setAs(...cut, "+6", "40|*Methods", "40|Agile • Scrum • Kanban")?.join()).toBe(
    "Code,Python,Java,C++,JavaScript,Methods,Agile,Scrum,Kanban",
  );
});

// The nine strings of each set fill the callback's parameters in order, from label to leisure, so
// both sets must keep the same order. The first one also fills the test's name.
test.each([
  [
    "Occupation",
    "Gardener, foreman",
    "EXPERIENCE",
    "EDUCATION",
    "Okapi Gardens Ltd, Leeds",
    "OTHER",
    "Languages",
    "English",
    "Interests",
  ],
  [
    "Beruf",
    "Gärtner EFZ, Vorarbeiter",
    "BERUFSERFAHRUNG",
    "AUSBILDUNG",
    "Gartenbau Okapi AG, Thun",
    "WEITERES",
    "Sprachen",
    "Deutsch",
    "Freizeit",
  ],
])(
  "where headings stand out, the row “%s” of a form heads no section",
  (label, calling, work, studies, employer, other, languages, language, leisure) => {
    const { person, roles } = readResume(
      printed([
        ...[
          "40|*Lea Ott",
          "+20",
          `40|${label}   160|${calling}`,
          "40|E-Mail   160|lea.ott@example.org",
          "40|Tel.   160|0171 5550199",
        ],
        ...["+30", `40|*${work}`, "+20", `40|2019 – 2021   160|${employer}`, "+30", `40|*${studies}`, "+20"],
        ...[
          "40|2016 – 2019   160|Okapi College, Leeds",
          "+30",
          `40|*${other}`,
          "+20",
          `40|${languages}   160|${language}`,
        ],
        ...["40|PC   160|Excel, Word", `40|${leisure}   160|Chess`],
      ]),
    );
    expect(person).toMatchObject({ name: { text: "Lea Ott" }, headline: { text: calling } });
    // Two rows carry a span of years, one at work and one at college; a count of one shows that
    // the studies were not taken for a job.
    expect(roles).toHaveLength(1);
  },
);

test("two lists that a table holds in one row keep a heading each", () => {
  // Every cell is 60 wide and of size 10, so the font number, 1 for headings and 0 for the rest,
  // is the only difference in print between them.
  const cell = (text: string, x: number, font: number) => ({ text, x, end: x + 60, size: 10, spans: [{ text, font }] });
  const row = (cells: Line["cells"], at: number): Line => ({
    mark: "",
    cells,
    gap: 0.7,
    page: 0,
    column: 0,
    from: [at],
  });
  // The third row holds the end of one list and the heading of another. Three of its cells share x
  // 40, so their order in the array counts, and "English" below belongs to the heading at the same
  // x, 300.
  const sections = sectionsOf([
    row([cell("Education", 40, 1)], 0),
    row([cell("BSc, Leeds, 2018", 40, 0)], 1),
    row([cell("Skills", 40, 1), cell("Knitting", 40, 0), cell("Sewing", 40, 0), cell("Languages", 300, 1)], 2),
    row([cell("English", 300, 0)], 3),
  ]);
  // The first section is skipped because the expected headings start with the second one.
  expect(sections.slice(1).map(({ heading, lines }) => [heading?.text, ...lines.map(wordsOf)])).toEqual([
    ["Education", "BSc, Leeds, 2018"],
    ["Skills", "Knitting", "Sewing"],
    ["Languages", "English"],
  ]);
});
