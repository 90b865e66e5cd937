/*
 * Pages made by hand are read as a whole, and the tests compare the lines, roles, schools, skills
 * or headings that come out. A test lays out runs of text whose baselines count upwards from the
 * bottom edge, printOf turns the pages into a print, and readResume reads it; forms are written as
 * rows of text for printed instead. The positions carry the meaning: a gap, a shared baseline or
 * another font can be the one thing that tells two layouts apart, so a changed number can change
 * what a test proves. No state passes from one test to the next.
 */
import { expect, test } from "vitest";
import { readResume } from "../read";
import { printed } from "../testing/printed";
import { tidyTextOf } from "../tidy-text";
import type { PdfTextItem } from "./pdf-lines";
import { printOf } from "./runs";

/**
 * A letter is 5 wide whatever its size, so the right end of a run is x plus five times its length:
 * "Education" at 105 ends at 150. Tests that turn on a narrow gap reckon with this, and those that
 * need another width set it over this one.
 */
const text = (str: string, x: number, y: number, h = 10): PdfTextItem => ({
  str,
  transform: [h, 0, 0, h, x, y],
  width: str.length * 5,
});

/**
 * The first text stands at 700 and the others follow downwards: with a leading of 14 the fourth is
 * at 658. Two columns with the same leading share their baselines; with different ones, such as 14
 * and 17, they meet at 700 and then drift apart.
 */
const column = (texts: readonly string[], x: number, leading: number) =>
  texts.map((str, at) => text(str, x, 700 - at * leading));

/**
 * Seven texts that differ in their last letter, enough lines to make a column. With an empty word
 * it serves as a mere count of seven.
 */
const several = (word: string) => [..."abcdefg"].map((letter) => `${word} ${letter}`);
/**
 * Takes one list of runs for each page. Where printOf gives nothing, an empty list is read in its
 * place, so a page without text yields no lines instead of an error.
 */
const linesOf = (...pages: PdfTextItem[][]) => readResume(printOf(pages) ?? []).lines;

test("each column is read to its end, through all pages, and the one with the name first", () => {
  // The name stands at 250, above the right column, and so that column has to come first although
  // the skills are further left. Leadings of 14 and 17 leave the two columns a single baseline in
  // common, the one at 700.
  const first = [
    text("Ann Lee", 250, 730, 24),
    ...column(several("Job in a long line"), 250, 14),
    ...column(["Skills", ...several("Skill")], 40, 17),
  ];
  // Both runs share a baseline, yet they must not meet in one line: "last job" goes on from the
  // jobs of the first page, and "last skill" from its skills.
  const second = [text("last job", 250, 700), text("last skill", 40, 700)];
  expect(linesOf(first, second)).toEqual([
    "Ann Lee",
    ...several("Job in a long line"),
    "last job",
    "Skills",
    ...several("Skill"),
    "last skill",
  ]);
});

test("dates stay beside their jobs, and a heading in the margin opens its section", () => {
  // Years and jobs have the same leading, so there is a date beside every job. The line at index 1
  // pairs the second of each, "2011 – 2012" with the job that ends in b; read as two columns, the
  // dates would come out without their jobs.
  const years = several("").map((_, at) => `${2010 + at} – ${2011 + at}`);
  expect(linesOf([...column(years, 40, 14), ...column(several("Job in a long line"), 250, 14)])[1]).toBe(
    "2011 – 2012   Job in a long line b",
  );

  // "Skills" stands at 700 - 5 * 14 = 630, the baseline of the sixth job. The section has to open
  // there, in the middle of the right column, which leaves the last two of the seven texts as
  // skills.
  const margin = [text("Experience", 40, 700), text("Skills", 40, 700 - 5 * 14)];
  const jobs = several("Job");
  const { skills } = readResume(printOf([[...margin, ...column(jobs, 250, 14)]]) ?? []);
  expect(skills.map((skill) => skill.text)).toEqual(jobs.slice(5));
  expect(linesOf([])).toEqual([]);
});

test("a table's column of dates is none to read alone, though its heads are words of headings", () => {
  // The leading of 0 does not matter: these runs lend their text and width to the rows below,
  // which give them a new position. Just the first, the heading "Work", keeps its place at 700.
  const left = [text("Work", 40, 700), ...column(["Year", "2018 – 2021", "2012 – 2018", "2010 – 2012"], 40, 0)];
  // Row 0 holds the heads "Year" and "Work", so "Work" occurs both as a heading and as the head of
  // a column. The later rows put two points 14 and 27 below their job, and the next row follows 15
  // below the last point: the spacing alone does not show where a row ends.
  const rows = ["Work", "Keeper of swiftlet houses, Leeds", "Fishing crew", "Packer"].flatMap((job, at) => [
    { ...left[at + 1], transform: [10, 0, 0, 10, 40, 680 - at * 42] } as PdfTextItem,
    text(job, 200, 680 - at * 42),
    ...(at
      ? [text(`- Task of a long day ${at}`, 210, 666 - at * 42), text(`- Another task ${at}`, 210, 653 - at * 42)]
      : []),
  ]);
  const { roles } = readResume(printOf([[text("Ann Lee", 185, 740, 20), ...left.slice(0, 1), ...rows]]) ?? []);
  expect(roles.map(({ title, period }) => [title, period?.written])).toEqual([
    ["Keeper of swiftlet houses", "2018 – 2021"],
    ["Fishing crew", "2012 – 2018"],
    ["Packer", "2010 – 2012"],
  ]);
});

test("a table without lines, and a column with baselines of its own, are read whole", () => {
  // Both cells of a row start on the same baseline and go down by 12, each for as many lines as it
  // has. Rows are told by the wider step between them: the first ends at 676 and the second begins
  // at 640.
  const row = (y: number, title: string[], employer: string[]) => [
    ...title.map((str, at) => text(str, 40, y - at * 12)),
    ...employer.map((str, at) => text(str, 300, y - at * 12)),
  ];
  // Here a line break falls inside a bracket in the first column and inside an employer's name in
  // the second. Read line by line, "Bahnhof" would be parted from "Filiale", and the dates would
  // stand in the middle of the bracket. The title is expected without its bracket.
  const table = [
    text("Beruf:", 40, 740),
    ...row(
      700,
      ["Filialleiterin", "(Bestellung und Dienstplan, neun", "Verkäuferinnen)"],
      ["Backhaus Okapi", "2019 - 2021"],
    ),
    ...row(640, ["Verkäuferin"], ["Nachtschwalbe GmbH, Filiale", "Bahnhof", "2016 - 2019"]),
  ];
  const { roles } = readResume(printOf([table]) ?? []);
  expect(roles.map(({ title, organisation, period }) => [title, organisation, period?.written])).toEqual([
    ["Filialleiterin", "Backhaus Okapi", "2019 - 2021"],
    ["Verkäuferin", "Nachtschwalbe GmbH, Filiale Bahnhof", "2016 - 2019"],
  ]);

  // Steps of 15 and 17 give the columns one common baseline, at 700. The first six lines must be
  // the jobs in their order, with nothing of the studies between them.
  const jobs = column(["Porter", "Okapi Hotel", "2018 – 2021", "Waiter", "Nightjar Inn", "2016 – 2018"], 40, 15);
  const studies = column(["BA History", "Leeds University", "left in 2016", "First Aid", "passed in 2020"], 300, 17);
  expect(linesOf([...jobs, ...studies]).slice(0, 6)).toEqual(jobs.map(({ str }) => str));
});

test("cards stand side by side under one heading, and a heading that nobody knows is no employer", () => {
  // The cards form two rows of two, at 45 and 300. Within a card the lines are 12 apart, and 36
  // lie between the last line of one card and the first of the card below. Titles are sorted
  // before they are compared, so the order in which the cards are read stays open.
  const card = (x: number, y: number, ...texts: string[]) => texts.map((str, at) => text(str, x, y - at * 12));
  const cards = [
    text("Experience", 40, 740),
    ...card(45, 710, "Cook", "Okapi Hotel", "2020 – 2022"),
    ...card(300, 710, "Waiter", "Nightjar Inn", "2018 – 2020"),
    ...card(45, 650, "Porter", "Kestrel Lodge", "2016 – 2018"),
    ...card(300, 650, "Page", "Lido Club", "2014 – 2016"),
    text("Education", 40, 600),
    ...card(45, 570, "GCSEs", "Leeds School", "2014"),
  ];
  const { roles, education } = readResume(printOf([cards]) ?? []);
  expect([roles, education].map((entries) => entries.map(({ title }) => title).sort())).toEqual([
    ["Cook", "Page", "Porter", "Waiter"],
    ["GCSEs"],
  ]);

  // The title is bold like the heading above the first role, and in the same size. That heading
  // uses words no section is known by, so it could pass for the employer of the first job, which
  // names none; the expected value there is an empty text. The other two employers follow the "•"
  // in their titles.
  const row = (y: number, title: string, dates: string) => [
    text(dates, 40, y),
    { ...text(title, 140, y), fontName: "b" },
    text("Wrote for breweries, a zoo and two banks", 140, y - 12),
  ];
  const story = [
    text("Ann Lee", 40, 780, 20),
    text("ann@example.com", 40, 760),
    { ...text("THE STORY SO FAR", 40, 730), fontName: "b" },
    ...row(710, "Freelance Copywriter", "2021 – 2023"),
    ...row(680, "Copywriter • Okapi Studio", "2018 – 2021"),
    ...row(650, "Clerk • Nightjar Ltd", "2016 – 2018"),
  ];
  expect(readResume(printOf([story]) ?? []).roles.map(({ organisation }) => organisation)).toEqual([
    "",
    "Okapi Studio",
    "Nightjar Ltd",
  ]);
});

test("brackets hold the employers where no other name does", () => {
  // The rest begins 5 behind the end of the title, the width of one letter: "Surveyor" ends at 80
  // and its bracket opens at 85. Title and employer are thus one line of text, parted by the font
  // and the brackets.
  const row = (y: number, title: string, rest: string) => [
    { ...text(title, 40, y), fontName: "b" },
    text(rest, 45 + title.length * 5, y),
  ];
  const jobs = [...row(700, "Surveyor", "(Okapi Homes), 2018 – 2021"), ...row(680, "Clerk", "(Nightjar), 2016 – 2018")];
  const { roles } = readResume(printOf([[text("Experience", 40, 720), ...jobs]]) ?? []);
  expect(roles.map(({ title, organisation }) => [title, organisation])).toEqual([
    ["Surveyor", "Okapi Homes"],
    ["Clerk", "Nightjar"],
  ]);
});

test("type tells headings and names where words do not, and the tidy text keeps what it told", () => {
  const set = (str: string, y: number, size: number, fontName: string, x = 40) => ({
    ...text(str, x, y, size),
    fontName,
  });
  // Employer, title and dates have one size and differ in font alone. The point is broken at
  // "purch-", and the pattern in the expected lines holds only if the hyphen goes and the two
  // halves become "purchasing".
  const role = (y: number, employer: string, title: string, dates: string) => [
    set(employer, y, 10, "bold"),
    set(dates, y, 10, "regular", 450),
    set(title, y - 12, 10, "italic"),
    set(
      "Cut the time that every order spends between the first call and the van by a third through purch-",
      y - 24,
      10,
      "regular",
    ),
    set("asing earlier.", y - 36, 10, "regular"),
  ];
  // "Odds and Ends" shares size 14 and the bold font with "Experience", and must become a section
  // of its own by that look. The page number at the foot must not turn into a line of the last
  // school, whose lines are expected to be empty.
  const print =
    printOf([
      [
        set("Ann Cook", 780, 22, "bold"),
        set("Experience", 740, 14, "bold"),
        ...role(720, "Nightjar", "Buyer", "2020 – 2022"),
        ...role(660, "Okapi", "Fixer", "2018"),
        set("Odds and Ends", 600, 14, "bold"),
        set("Chess captain", 580, 10, "regular"),
        set("Education", 550, 14, "bold"),
        set("BA History, Leeds University", 530, 10, "regular"),
        set("1 / 1", 30, 8, "regular", 280),
      ],
    ]) ?? [];
  const lines = [{ text: expect.stringMatching(/^Cut .* purchasing earlier\.$/) }];
  // The second round reads the tidy text made from the print. It has no fonts or positions like
  // those set above, so the same result shows that headings, titles and employers were written
  // into the text in a way that can be read again.
  for (const resume of [print, tidyTextOf(print)]) {
    expect(readResume(resume)).toMatchObject({
      roles: [
        { title: "Buyer", organisation: "Nightjar", lines },
        { title: "Fixer", organisation: "Okapi", lines },
      ],
      sections: [{ heading: { text: "Odds and Ends" } }],
      education: [{ title: "BA History", lines: [] }],
    });
  }
  expect(readResume(print).person.name?.text).toBe("Ann Cook");
});

/**
 * Puts a name in size 24 on top of the page, so that the tests that follow need to lay out just
 * what is below it. It is part of the result: their lists of lines begin with it.
 */
const readPage = (...items: PdfTextItem[]) => readResume(printOf([[text("Ann Lee", 200, 760, 24), ...items]]) ?? []);

test("a heading that touches the first line of its section opens it", () => {
  // Both headings end at 150 and the text begins at 152: "Experience" is ten letters from 100,
  // "Education" nine from 105. A gap of 2 is less than a letter, so size 12 against 10 is what
  // sets the heading off from the line it runs into.
  const { roles, education } = readPage(
    text("Experience", 100, 700, 12),
    text("2018-2021: Okapi Ltd", 152, 700),
    text("Education", 105, 660, 12),
    text("2014-2017: Leeds University", 152, 660),
  );
  expect([...roles, ...education].map(({ organisation }) => organisation)).toEqual(["Okapi Ltd", "Leeds University"]);
});

test("an unknown town is one where it is set like the towns of the other roles", () => {
  // Both towns stand 15 below their names in size 8. The first is a well-known city and the second
  // is made up; the same place in the layout has to be enough for the second. One line for each
  // role means that the town is not counted among the things done.
  const role = (y: number, names: string, town: string) => [
    text(names, 40, y, 12),
    text(town, 40, y - 15, 8),
    text("Bought all the fish that the forty shops in the north of the country needed.", 40, y - 30),
  ];
  const { roles } = readPage(
    text("Experience", 40, 720, 16),
    ...role(700, "Buyer at Okapi | 2018 – 2021", "Berlin"),
    ...role(640, "Clerk at Nightjar | 2016 – 2018", "Kleinhausen"),
  );
  expect(roles.map(({ place, lines }) => [place, lines.length])).toEqual([
    ["Berlin", 1],
    ["Kleinhausen", 1],
  ]);
});

test("dates in the middle of their table's cell open the role beside them", () => {
  // The text has baselines at y, y - 12, y - 24 and y - 36, and the dates at y - 18, halfway
  // between the second and the third. They share a baseline with no line and stand below the
  // title, yet the role must begin at the title and keep both of its tasks.
  const role = (y: number, title: string, employer: string, dates: string) => [
    ...[title, employer, "Bought fish for the shops", "Sold it"].map((str, at) => text(str, 150, y - 12 * at)),
    text(dates, 40, y - 18),
  ];
  const { roles } = readPage(
    text("Experience", 40, 720, 14),
    ...role(700, "Buyer", "Okapi Ltd", "2018 – 2021"),
    ...role(630, "Clerk", "Nightjar Ltd", "2016 – 2018"),
  );
  expect(roles.map(({ title, organisation, lines }) => [title, organisation, lines.length])).toEqual([
    ["Buyer", "Okapi Ltd", 2],
    ["Clerk", "Nightjar Ltd", 2],
  ]);
});

/** The cells of a table as it draws them: row by row, each cell's lines in the middle of its row. */
const table = (top: number, edges: readonly number[], rows: readonly (readonly string[])[]) => {
  let y = top;
  // The rows have to be taken in order, since each one moves y down for the next. The first counts
  // as the head and is set in bold.
  return rows.flatMap((row, at) => {
    // A bar parts the lines of a cell. An empty cell is left with no lines at all instead of one
    // empty run, so the page has a true hole there.
    const cells = row.map((cell) => cell.split("|").filter(Boolean));
    const height = Math.max(...cells.map(({ length }) => length));
    // Shorter cells are centred in the height of the row. In a row of two lines at 700, a cell
    // with two has them at 700 and 688, while a cell with one has it at 694, a baseline that the
    // other cell does not use.
    const items = cells.flatMap((lines, column) =>
      lines.map((line, below) => ({
        ...text(line, edges[column] ?? 0, y - 12 * (below + (height - lines.length) / 2)),
        fontName: at ? "regular" : "bold",
      })),
    );
    // The gap of 6 comes on top of the lines: after a head of one line at 700 the next row starts
    // at 682, and after a row of two lines there at 652.
    y -= 12 * height + 6;
    return items;
  });
};

test("a table is read by its columns, however many lines its cells take and whatever heads them", () => {
  // The steward's row has no company, and the one from the row above is expected for it. Sign-on
  // and sign-off dates make one period, whereas the ship and the reason for leaving add no lines
  // to a role. In the second table a column of running numbers comes first, which must not be
  // taken for the course.
  const { roles, education } = readPage(
    { ...text("SEA SERVICE", 40, 720), fontName: "bold" },
    ...table(
      700,
      [40, 120, 180, 300, 370, 440],
      [
        ["VESSEL", "RANK", "COMPANY", "SIGN ON", "SIGN OFF", "REASON"],
        ["Coral|Pennant", "Chief|Cook", "Okapi Crew and|Shipping Ltd", "08-Mar-2023", "14-Dec-2023", "Contract|ended"],
        ["Harbour Lilac", "Waiter", "Nightjar Manning|Corp.", "15-Jul-2020", "30-Sep-2021", "Promoted"],
        ["Harbour Lilac", "Steward", "", "21-Sep-2018", "19-Jun-2019", "Illness"],
      ],
    ),
    { ...text("EDUCATION", 40, 560), fontName: "bold" },
    ...table(
      540,
      [40, 80, 180, 330, 400],
      [
        ["No.", "Course", "Institution", "Year", "Marks"],
        ["1", "Diploma in|Catering", "Leeds Arts and|Science College", "2009", "54 %"],
        ["2", "High School", "Valley School", "2006", "61 %"],
      ],
    ),
  );
  expect(
    roles.map(({ title, organisation, period, lines }) => [title, organisation, period?.written, lines.length]),
  ).toEqual([
    ["Chief Cook", "Okapi Crew and Shipping Ltd", "08-Mar-2023 – 14-Dec-2023", 0],
    ["Waiter", "Nightjar Manning Corp.", "15-Jul-2020 – 30-Sep-2021", 0],
    ["Steward", "Nightjar Manning Corp.", "21-Sep-2018 – 19-Jun-2019", 0],
  ]);
  expect(education.map(({ title, organisation }) => [title, organisation])).toEqual([
    ["Diploma in Catering", "Leeds Arts and Science College"],
    ["High School", "Valley School"],
  ]);
});

test("dates in narrow columns stay apart, though but a space is left between them", () => {
  // Ten signs are 50 wide, so the date at 300 ends at 350 and the next column begins at 353; the
  // following pair is 403 and 406. The gap of 3 is smaller than one letter, which leaves the
  // shared left edges and the heads to tell the columns.
  const { roles } = readPage(
    { ...text("SEA SERVICE", 40, 720), fontName: "bold" },
    ...table(
      700,
      [40, 120, 180, 300, 353, 406],
      [
        ["VESSEL", "RANK", "COMPANY", "SIGN ON", "SIGN OFF", "REASON"],
        ["Pennant", "Cook", "Okapi Shipping", "08.03.2023", "14.12.2023", "Contract over"],
        ["Lilac", "Steward", "Nightjar Manning", "15.07.2020", "30.09.2021", "Promoted"],
      ],
    ),
  );
  expect(roles.map(({ title, organisation, period }) => [title, organisation, period?.written])).toEqual([
    ["Cook", "Okapi Shipping", "08.03.2023 – 14.12.2023"],
    ["Steward", "Nightjar Manning", "15.07.2020 – 30.09.2021"],
  ]);
});

test("an employer right below a heading and as bold is no part of it; dates of its own make it no role", () => {
  const set = (str: string, x: number, y: number, fontName: string) => ({ ...text(str, x, y), fontName });
  // From the heading down to the last line of the second job the lines are 12 apart, so no space
  // parts the heading from the employer. The employer's dates, 2016 to 2021, span both positions
  // below it: two roles must come out, not three. The school has the same form, with its own dates
  // and the degree beneath.
  const { roles, education } = readPage(
    set("EXPERIENCE", 40, 700, "bold"),
    ...[set("Okapi Ltd", 40, 688, "bold"), set("2016 – 2021", 450, 688, "regular")],
    ...[set("Senior Buyer", 40, 676, "regular"), set("2018 – 2021", 450, 676, "regular")],
    set("Bought fish for the forty shops in the north", 60, 664, "regular"),
    set("Led six people who did the same in the south", 60, 652, "regular"),
    ...[set("Buyer", 40, 640, "regular"), set("2016 – 2018", 450, 640, "regular")],
    set("Sold what the forty shops had left over", 60, 628, "regular"),
    set("EDUCATION", 40, 604, "bold"),
    ...[set("Leeds University", 40, 592, "bold"), set("2012 – 2015", 450, 592, "regular")],
    set("BA History", 40, 580, "regular"),
  );
  expect(roles.map(({ title, organisation, lines }) => [title, organisation, lines.length])).toEqual([
    ["Senior Buyer", "Okapi Ltd", 2],
    ["Buyer", "Okapi Ltd", 1],
  ]);
  expect(education).toMatchObject([{ title: "BA History", organisation: "Leeds University" }]);
});

test("a title in a table's column ends at its first full stop, and what was done follows", () => {
  // The third column mixes the title with the work, and nothing but the full stop parts them. The
  // second job has no stop at its end, so its last words must not get lost, and its commas must
  // not split the one line into several.
  const rows = [
    ["Dates", "Company", "Work"],
    [
      "2012 - 2015",
      "Okapi Diving Ltd",
      "Air diver. Platform inspection, marine growth cleaning, riser clamps, anodes.",
    ],
    ["2010 - 2012", "Kestrel Marine Ltd", "Inshore diver. Sheet pile burning, lock gates, propeller clearance, nets"],
  ].flatMap((cells, at) => cells.map((str, column) => text(str, 40 + 110 * column, 680 - 20 * at)));
  const { roles } = readResume(
    printOf([[text("Ann Lee", 40, 760, 24), text("Experience", 40, 700, 14), ...rows]]) ?? [],
  );
  expect(roles.map(({ title }) => title)).toEqual(["Air diver", "Inshore diver"]);
  expect(roles[1]?.lines.map(({ text }) => text)).toEqual([
    "Sheet pile burning, lock gates, propeller clearance, nets",
  ]);
});

test("years that were drawn one after the other belong to a row each", () => {
  // In the order of the runs both years come after both schools. Their baselines, 686 and 672, are
  // those of the two schools, and these have to decide; by order alone the last school could get
  // both years.
  const schools = ["Education", "Okapi Farriery School", "Willow Fork High School"].map((str, at) =>
    text(str, 40, 700 - 14 * at),
  );
  const years = ["2013", "2010"].map((str, at) => text(str, 400, 686 - 14 * at));
  const { education } = readResume(printOf([[text("Ann Lee", 40, 760, 24), ...schools, ...years]]) ?? []);
  expect(education.map(({ organisation, period }) => [organisation, period?.written])).toEqual([
    ["Okapi Farriery School", "2013"],
    ["Willow Fork High School", "2010"],
  ]);
});

test("a quotation mark drawn below the line stays in its sentence", () => {
  // The mark stands 7 below the baseline of its sentence, in the gap between 85 and 93. It has to
  // come back into that line at its own place, and as the opening mark „ although the run holds a
  // closing one.
  const items = [text("Thesis on", 40, 700), text("”", 88, 693), text("Cold steel“ in Ulm", 93, 700)];
  expect(readPage(...items).lines).toEqual(["Ann Lee", "Thesis on „Cold steel“ in Ulm"]);
});

test("a hyphen that another font drew over its gap stands in its word", () => {
  // The text has spaces where the page shows hyphens. A letter is 5 wide, so the sign at index n
  // begins at 40 + 5n, and the hyphen, 3 wide and set 1 further in, lies wholly within the space.
  const line = text("ยื่นภาษีผ่าน e Filing โทร 081 555 0199", 40, 700);
  const over = (at: number) => ({ ...text("-", 40 + at * 5 + 1, 700), width: 3 });
  // A space gets a hyphen if "e" or a digit stands before it, which gives three: one before
  // "Filing" and two in the number. The other spaces have nothing drawn over them and must stay
  // spaces.
  const hyphens = [..."ยื่นภาษีผ่าน e Filing โทร 081 555 0199"].flatMap((sign, at, all) =>
    sign === " " && (all[at - 1] === "e" || /\d/.test(all[at - 1] ?? "")) ? over(at) : [],
  );
  expect(linesOf([line, ...hyphens])).toEqual(["ยื่นภาษีผ่าน e-Filing โทร 081-555-0199"]);
});

test("words in a typewriter's font are one sentence, though they begin at the same places in every line", () => {
  // The words are 5 apart, a single space: "Cut" ends at 55 and "the" begins at 60. Five lines
  // with equal left edges look like a table of three columns, and the narrow gaps are what speaks
  // against it.
  const line = (y: number) => ["Cut", "the", "Cost"].map((word, at) => text(word, 40 + 20 * at, y));
  expect(readPage(...[700, 680, 660, 640, 620].flatMap(line)).lines.slice(1)).toEqual(Array(5).fill("Cut the Cost"));
});

test("employers that are set like headings open roles, not sections", () => {
  // The employer has size 16, the same as "Experience" and "Skills". By look alone it would open a
  // section and take the job with it; "Skills" further down must still do so, which the single
  // skill shows.
  const role = (y: number, employer: string, dates: string) => [
    text(employer, 40, y, 16),
    text("Buyer", 40, y - 20),
    text(dates, 40, y - 34),
    text("Bought all the fish that the forty shops in the north needed.", 40, y - 54),
  ];
  const { roles, skills } = readPage(
    text("Experience", 40, 720, 16),
    ...role(690, "Okapi", "2018 – 2021"),
    ...role(600, "Nightjar", "2016 – 2018"),
    text("Skills", 40, 500, 16),
    text("Excel", 40, 480),
  );
  expect(roles.map(({ organisation }) => organisation)).toEqual(["Okapi", "Nightjar"]);
  expect(skills).toHaveLength(1);
});

test("what is set like the known headings is one, though its words name a trade or a school, or it stands below the headline", () => {
  // All headings are in size 14 with 22 to their first row, so the known ones vouch for the
  // others. "Wood & Bone" has a dated job below it and "Around the school" names a school, but
  // neither may count as a firm or a school. "Carver", in size 12 below the name, must not appear
  // in the list.
  const part = (y: number, heading: string, ...rows: string[]) => [
    text(heading, 40, y, 14),
    ...rows.map((row, at) => text(row, 40, y - 22 - at * 14)),
  ];
  const { headings } = readResume(
    printOf([
      [
        ...[text("Ann Lee", 40, 780, 22), text("Carver", 40, 755, 12)],
        ...part(710, "Wood & Bone", "Carver, Okapi Theatre, Leeds, 2018 – 2021", "Masks and stairs"),
        ...part(640, "Education", "BA History, Leeds University, 2006 – 2009"),
        ...part(580, "Professional reading", "Two papers a week"),
        ...part(520, "Skills", "Excel"),
        ...part(460, "Around the school", "Chess"),
        ...part(400, "Languages", "Dutch"),
      ],
    ]) ?? [],
  );
  expect(headings.map((heading) => heading.text)).toEqual([
    ...["Wood & Bone", "Education", "Professional reading", "Skills", "Around the school", "Languages"],
  ]);
});

test("a heading in larger letters ends two columns, whatever it says", () => {
  const main = ["Experience", "Carver, Okapi Theatre, Leeds", "2018 – 2021", "Education", "BA History"];
  const aside = ["Skills", "Carving in oak and lime", "Excel", "Languages", "Dutch"];
  const below = "Masks, hats and stairs for The Tapir, Kestrels and other plays at the Okapi Theatre";
  // The two columns end at 644. The heading below is in size 16 while those in the columns have
  // 10, and the line after it is 83 letters long, from 40 to 455, so it passes the left edge of
  // the second column at 400. Both must come after the last item of that column, not in the
  // middle.
  const page = [
    text("Ann Lee", 40, 780, 22),
    ...[...column(main, 40, 14), ...column(aside, 400, 14)],
    ...[text("Plays (some)", 40, 600, 16), text(below, 40, 575)],
  ];
  expect(linesOf(page)).toEqual(["Ann Lee", ...main, ...aside, "Plays (some)", below]);
});

test("points whose bullets are drawn stay apart, also where one fills its line", () => {
  // The runs hold no bullet signs; what marks the points is that they begin at 60, further in than
  // the job at 40. The first is the longer line, 240 wide against 185, and so looks like a full
  // line that goes on in the next. They must not be joined.
  const points = ["Führung von 17 Beschäftigten in Keller und Labor", "Senkung des Verbrauchs um ein Fünftel"];
  const { roles } = readPage(
    text("Berufserfahrung", 40, 720, 16),
    text("Brauer, Okapi GmbH | 2018 – 2021", 40, 700, 12),
    ...points.map((point, at) => text(point, 60, 680 - 13 * at)),
  );
  expect(roles[0]?.lines.map((line) => line.text)).toEqual(points);
});

test("short lists side by side keep their items apart", () => {
  // With two items to a list there is little to show a column, and the shared baselines invite
  // reading "Excel" and "Pest management" as one item. The result is sorted, so the order of the
  // lists is left open.
  const lists = [...column(["Excel", "Jira"], 40, 13), ...column(["Pest management", "Condition reporting"], 300, 13)];
  const { skills } = readPage(text("Skills", 40, 720, 16), ...lists);
  expect(skills.map((skill) => skill.text).sort()).toEqual(["Condition reporting", "Excel", "Jira", "Pest management"]);
});

test("an item of a list keeps the end that the page's edge cut, and the year above it", () => {
  // The second row has no year at 40, and its text at 160 is itself a year. Taken for a date it
  // would open an item; it has to end the sentence above, which breaks off at "autumn of".
  const rows = [
    ["2025", "Master craftsman, evening course, exam expected in the autumn of"],
    ["", "2027"],
    ["2019", "First Aid"],
  ].flatMap(([year = "", course = ""], at) => [
    ...(year ? [text(year, 40, 700 - at * 13)] : []),
    text(course, 160, 700 - at * 13),
  ]);
  // The other way round: here the year is a line of its own in the same column as the text, and
  // belongs to the item below it. The lines are 13 apart throughout, so the space does not tell
  // which two go together.
  const stacked = ["2025", "Forklift licence", "2024", "Hygiene course"].map((str, at) => text(str, 40, 600 - at * 13));
  const itemsOf = (runs: PdfTextItem[]) =>
    readPage(text("Courses", 40, 720, 16), ...runs).layout?.flatMap(({ items }) => items.map((item) => item.text));
  expect(itemsOf(rows)).toEqual([
    "2025 Master craftsman, evening course, exam expected in the autumn of 2027",
    "2019 First Aid",
  ]);
  expect(itemsOf(stacked)).toEqual(["2025 Forklift licence", "2024 Hygiene course"]);
});

test("jobs that stand side by side are read one after the other, up to the next heading", () => {
  const job = (title: string, employer: string, dates: string) => [
    title,
    employer,
    dates,
    "Sold fish",
    "Kept the till",
  ];
  // The left column goes on past its jobs to "Skills" at 560, while the right one ends at 644.
  // Simply putting the right column behind the left would place the cook's job under "Skills". It
  // has to come before that heading, and after both jobs on the left.
  const left = [...job("Buyer", "Okapi Ltd", "2018 – 2021"), ...job("Clerk", "Nightjar Ltd", "2012 – 2015")];
  const right = job("Cook", "Heron Ltd", "2015 – 2018");
  const page = [
    text("Ann Lee", 40, 750, 20),
    text("Experience", 40, 720),
    ...column([...left, "Skills", "Excel"], 40, 14),
    ...column(right, 300, 14),
  ];
  const { roles, skills } = readResume(printOf([page]) ?? []);
  expect(roles.map(({ organisation }) => organisation)).toEqual(["Okapi Ltd", "Nightjar Ltd", "Heron Ltd"]);
  expect(skills).toMatchObject([{ text: "Excel" }]);
});

// The first heading names two subjects and the second one, and the third card below it opens a
// section of its own in both cases. Neither card may count as a school, so two schools are
// expected each time.
test.each([
  ["Education and Skills", "Skills"],
  ["Education", "Languages"],
])("columns of jobs end where the next part has columns too: %s", (heading, title) => {
  const card = (x: number, y: number, title: string, ...texts: string[]) => [
    { ...text(title, x, y), fontName: "b" },
    ...texts.map((str, at) => text(str, x, y - 14 - at * 14)),
  ];
  // The cards of both parts begin at 40, 200 and 360, so the columns seem to run through the
  // heading at 620. Read that way, the jobs would take in the schools below them; the number of
  // lines for each employer shows that they end at their own points.
  const page = [
    text("Ann Lee", 40, 780, 20),
    text("Experience", 40, 740, 13),
    ...card(40, 715, "Buyer", "Okapi Foods Ltd", "2020 – now", "• Rice", "• Tea"),
    ...card(200, 715, "Porter", "Tapir Steel Ltd", "2016 – 2020", "• Vans"),
    ...card(360, 715, "Cook", "Heron Hotel", "2012 – 2016", "• Soup"),
    text(heading, 40, 620, 13),
    ...card(40, 595, "BA History", "University of Hull", "2012"),
    ...card(200, 595, "A levels", "Valley High School", "2009"),
    ...card(360, 595, title, "• English", "• French"),
  ];
  const { roles, education } = readResume(printOf([page]) ?? []);
  expect(roles.map(({ organisation, lines }) => [organisation, lines.length])).toEqual([
    ["Okapi Foods Ltd", 2],
    ["Tapir Steel Ltd", 1],
    ["Heron Hotel", 1],
  ]);
  expect(education.map(({ organisation }) => organisation)).toEqual(["University of Hull", "Valley High School"]);
});

test("a word stays whole whatever its runs: small raised letters, Thai vowels that stand off", () => {
  // Widths are given by hand here because the gaps are the matter of the test. The raised "th" is
  // smaller and 3 higher, and starts where "7" ends; "grade" follows after 1.2 and gets a space.
  const run = (str: string, x: number, width: number, h = 10, y = 700) => ({ ...text(str, x, y, h), width });
  const raised = [run("7", 40, 5), run("th", 45, 5, 6, 703), run("grade", 51.2, 30)];
  // The gap alone does not decide. The two Thai pieces here are 4 apart and still one word, and so
  // are those in the next line at 1.5; yet the same 1.5 before a digit, from 55 to 56.5, must give
  // a space.
  const thai = [run("ฝ่", 40, 6, 10, 680), run("ายบุคคล", 50, 40, 10, 680)];
  const food = [run("ฟู้", 40, 6, 10, 660), run("ดส์", 47.5, 15, 10, 660)];
  const group = [run("หมู่", 40, 15, 10, 640), run("7", 56.5, 5, 10, 640)];
  expect(linesOf([...raised, ...thai, ...food, ...group])).toEqual(["7th grade", "ฝ่ายบุคคล", "ฟู้ดส์", "หมู่ 7"]);
});

test("referees side by side are none of the person's lines, though all letters have one size", () => {
  const wide = "Walking the dog on the moor, singing alto in a choir that meets on Mondays, baking and reading";
  const top = ["Ann Lee", "Buyer", "Interests", wide, "Referees", "Mr R. Hay", "Okapi Ltd", "Marsh Barton, Exeter"];
  const beside = ["Mrs P. Venn", "(formerly Nightjar Solicitors)", "Topsham, Devon"];
  // The offset of 5 puts the second referee on the baselines of the first, from 630 down. Above
  // them a long line of interests passes 300, so the second column exists for three lines only.
  // Towns and firms found there must not become the person's place or details.
  const lower = beside.map((str, at) => text(str, 300, 700 - (at + 5) * 14));
  const { person, sections } = readResume(printOf([[...column(top, 40, 14), ...lower]]) ?? []);
  expect(person).toMatchObject({ name: { text: "Ann Lee" }, headline: { text: "Buyer" }, place: null, details: [] });
  expect(sections.map(({ heading }) => heading.kind)).toEqual(["interests", "references"]);
});

test("two headings side by side begin two columns, though the dates above leave the same gap", () => {
  // The dates at 400 leave a gap in the row above that overlaps the one between the lists below.
  // The split has to begin at the two headings, which share the baseline 650 and have size 12
  // against 10 for their items.
  const { languages, skills } = readPage(
    text("Education", 40, 700, 12),
    text("BA History, Leeds University", 40, 685),
    text("2010 – 2014", 400, 685),
    ...["Languages", "English: native", "Malay: native", "Plattdeutsch: fluent"].map((str, at) =>
      text(str, 40, 650 - 15 * at, at ? 10 : 12),
    ),
    ...["Skills", "Opera PMS", "Excel"].map((str, at) => text(str, 300, 650 - 15 * at, at ? 10 : 12)),
  );
  expect(languages.map(({ text, level }) => [text, level])).toEqual([
    ["English", "native"],
    ["Malay", "native"],
    ["Plattdeutsch", "fluent"],
  ]);
  expect(skills.map(({ text }) => text)).toEqual(["Opera PMS", "Excel"]);
});

test("below two columns the page goes on as one, though its dates stand where the second column was", () => {
  // The lists end at 655 and "Experience" follows at 625. The dates at 480 are to the right of
  // where the skills began, so a column kept open too long would take them away from the teacher's
  // job. The last line runs from 40 to 445 and thereby crosses the old gap.
  const { roles, skills } = readPage(
    ...["Registration", "Teaching council", "Driving licence", "First aid"].map((str, at) =>
      text(str, 40, 700 - 15 * at),
    ),
    ...["Skills", "Phonics", "Swimming", "Behaviour support"].map((str, at) => text(str, 300, 700 - 15 * at)),
    text("Experience", 40, 625),
    text("Teacher, Okapi School", 40, 610),
    text("2019 – 2024", 480, 610),
    text("Taught all subjects but music to two classes of the first year, and led the choir", 40, 595),
  );
  expect(skills.map(({ text }) => text)).toEqual(["Phonics", "Swimming", "Behaviour support"]);
  expect(roles.map(({ title, period }) => [title, period?.written])).toEqual([["Teacher", "2019 – 2024"]]);
});

test("levels beside their languages are no column, though the file draws them last; referees side by side are two", () => {
  // The position in this list sets the height: languages are at 3 to 5, the first referee at 9 and
  // 10, with the telephone number as row 11. The pieces at 150 and 260 are given the same rows
  // through the last argument of beside.
  const sections = [
    ...["Experience", "Pharmacist, Okapi Chemists Ltd, 2016 – 2024, with all the night duties of the town"],
    ...["Languages", "Romansh", "German", "French", "Interests", "Skiing", "References", "Urs Hay", "Okapi Ltd"],
  ];
  const beside = (texts: string[], x: number, from: number) =>
    texts.map((str, at) => text(str, x, 700 - (from + at) * 14));
  // The levels come last among the runs, behind the referees, so the order of drawing is no help.
  // Names at 40 and levels at 150 have the equal edges that withLevelsBeside asks of at least two
  // pairs; the second referee at 260 has to stay a column.
  const reading = readResume(
    printOf([
      [
        text("Ann Lee", 40, 760, 24),
        ...sections.map((str, at) => text(str, 40, 700 - at * 14)),
        text("0171 555 0139", 40, 700 - 11 * 14),
        ...beside(["Eva Venn", "Nightjar Ltd", "0171 555 0140"], 260, 9),
        ...beside(["native", "native", "B2 (2021)"], 150, 3),
      ],
    ]) ?? [],
  );
  expect(reading.languages.map(({ text, level }) => `${text}: ${level}`)).toEqual([
    "Romansh: native",
    "German: native",
    "French: B2 (2021)",
  ]);
  expect(reading.sections.at(-1)?.lines.map((line) => line.text)).toEqual([
    "Urs Hay, Okapi Ltd, 0171 555 0139",
    "Eva Venn, Nightjar Ltd, 0171 555 0140",
  ]);
});

test("Thai and Latin headings have a font each, and the end of the letterhead is no part of the second column", () => {
  const inFont = (item: PdfTextItem, fontName: string) => ({ ...item, fontName });
  // The last part of the letterhead begins at 313 and the second column at 312, so they seem to be
  // in line. Yet the town in it belongs to the person, and the school must come out with an empty
  // place. Runs without a font get one at the end: bold for size 13, the body font for the rest.
  const page = [
    inFont(text("มาลี ทองดี", 40, 760, 24), "thai bold"),
    ...[text("081-555-0199", 40, 740), text("malee@example.com", 160, 740), text("อ.เมือง จ.ตรัง", 313, 740)],
    ...["Experience", "ข้อมูลส่วนตัว"].map((str, at) =>
      inFont(text(str, 40, at ? 620 : 700, 13), at ? "thai bold" : "bold"),
    ),
    ...["แม่ครัว", "โรงแรมนกฮูก ตรัง", "2560 – 2566"].map((str, at) => text(str, 40, 680 - at * 14)),
    ...[text("โสด", 40, 600), text("Education", 312, 700, 13), text("ปวช. คหกรรม", 312, 680)],
    ...[text("วิทยาลัยนกแก้ว", 312, 666), text("2557 – 2560", 312, 652), text("Language", 312, 620, 13)],
    ...[text("ไทย", 312, 600), text("อังกฤษ", 312, 586)],
    ...[inFont(text("เงินเดือนที่คาดหวัง", 312, 554, 13), "thai bold"), text("20,000 บาท", 312, 534)],
  ].map((item) => ("fontName" in item ? item : inFont(item, item.transform[0] === 13 ? "bold" : "body")));
  // The Thai headings share their size with the Latin ones but not their font. The list must hold
  // both kinds, and the last one closes the languages, which are the section before it.
  const { person, headings, education } = readResume(printOf([page]) ?? []);
  expect(headings.map((heading) => heading.text)).toEqual([
    ...["Experience", "ข้อมูลส่วนตัว", "Education", "Language"],
    "เงินเดือนที่คาดหวัง",
  ]);
  expect(person.place?.text).toContain("ตรัง");
  expect(education.map(({ place }) => place)).toEqual([""]);
});

test("a column whose employers have their dates behind them is one, beside a narrow list too", () => {
  const heads = [
    "Freelancer, Leeds (2020 – 2023)",
    "Buyer, Okapi Ltd (2016 – 2020)",
    "Clerk, Nightjar Ltd (2012 – 2016)",
  ];
  // Leadings of 19 and 16 give the two columns one baseline in common, the first. The heads end in
  // years in brackets at different places, which must not look like a column of dates torn off
  // from the jobs.
  const jobs = [
    "Ann Lee",
    "Work",
    ...heads.flatMap((head) => [head, "• Won"]),
    "Education",
    "BA, Leeds College (2012)",
  ];
  const list = ["Contact", "07700 900123", "ann@example.org", "Skills", "Illustrator", "Figma", "Photoshop", "Sketch"];
  const { roles, skills } = readResume(printOf([[...column(jobs, 40, 19), ...column(list, 420, 16)]]) ?? []);
  expect(roles.map(({ title }) => title)).toEqual(["Freelancer", "Buyer", "Clerk"]);
  expect(skills.map((skill) => skill.text)).toEqual(list.slice(4));
});

test("a narrow column tears no award in two: the items of its other lists stand further apart", () => {
  // Items of the lists are 20 apart, but the two lines of the award 13, from 580 to 567. That
  // smaller step is what tells one item on two lines from two items, and neither line would show
  // it by its words.
  const heights = [700, 680, 660, 640, 600, 580, 567, 530, 510, 490];
  const list = [
    "Skills",
    "Lettering",
    "Photoshop",
    "Illustrator",
    "Awards",
    "Runner-up, Best Label",
    "Fish Guild 2024",
  ];
  const column = [...list, "Interests", "Chess", "Pots"].map((str, at) => text(str, 40, heights[at] ?? 0));
  const { sections } = readResume(printOf([[text("Ann Lee", 40, 760, 24), ...column]]) ?? []);
  expect(sections[0]?.lines.map(({ text }) => text)).toEqual(["Runner-up, Best Label Fish Guild 2024"]);
});

test("a table's cell keeps its paragraphs, though the cells beside it stand in the middle of their height", () => {
  // In a row at 670 the title is at 670, the dates at 640, the employer at 646 and 633, and the
  // points at 644 and 631: no two cells share a baseline. Sorted by height alone the cells would
  // be mixed.
  const row = (y: number, dates: string, names: readonly string[], points: readonly string[]) => [
    text(dates, 40, y - 30),
    ...names.map((str, at) => text(str, 160, y - 24 - 13 * at)),
    text(points[0] ?? "", 320, y),
    ...points.slice(1).map((str, at) => text(str, 320, y - 26 - 13 * at)),
  ];
  // The step of 26 below the title is twice the 13 between lines, and so parts it from the work.
  // The lines after it are expected as one text. "New Plymouth" is broken over two lines and must
  // not leave "New" behind in the employer.
  const { roles } = readPage(
    text("Experience", 40, 720, 12),
    ...[["When", 40] as const, ["Where", 160] as const, ["What I did", 320] as const].map(([str, x]) =>
      text(str, x, 700),
    ),
    ...row(
      670,
      "2016 - 2020",
      ["Okapi Dairy Ltd, New", "Plymouth"],
      ["Process Operator", "Ran a spray dryer for whole milk", "powder, 9 tonnes an hour."],
    ),
    ...row(
      595,
      "2009 - 2016",
      ["Nightjar Dairy Ltd, New", "Plymouth"],
      ["Packing Operator", "Ran the bag line and the metal", "detector."],
    ),
  );
  expect(roles.map(({ title, organisation, lines }) => [title, organisation, lines.map(({ text }) => text)])).toEqual([
    ["Process Operator", "Okapi Dairy Ltd", ["Ran a spray dryer for whole milk powder, 9 tonnes an hour."]],
    ["Packing Operator", "Nightjar Dairy Ltd", ["Ran the bag line and the metal detector."]],
  ]);
});

test("headings that nobody knows are told by the look of one that is known, and dated rows below them are work", () => {
  // The headings have size 9, less than the 10 of the rows, so it is the bold font that lifts them
  // out and not their size.
  const part = (y: number, heading: string, ...rows: readonly (readonly [name: string, dates: string])[]) => [
    { ...text(heading, 40, y, 9), fontName: "bold" },
    ...rows.flatMap(([name, dates], at) => [text(name, 40, y - 18 - at * 14), text(dates, 450, y - 18 - at * 14)]),
  ];
  const { roles, education } = readResume(
    printOf([
      [
        { ...text("Ann Lee", 40, 780, 22), fontName: "bold" },
        ...part(730, "guiding", ["Okapi House, the river and its boats", "since 2019"], ["Nightjar", "2014 – 2019"]),
        ...part(650, "teaching", ["Leeds Grammar School", "2012 – 2014"]),
        ...part(590, "schooling", ["BA History, Leeds University", "2006 – 2009"]),
        ...part(530, "and besides", ["Chess", "Rowing"]),
      ],
    ]) ?? [],
  );
  // Roles below a heading that is not known carry the doubt "section", since it is the dates that
  // make them work. "Chess" and "Rowing" stand in the same kind of row without dates, and must add
  // no role.
  expect(roles.map(({ period, doubts }) => [period?.written, doubts.includes("section")])).toEqual([
    ["since 2019", true],
    ["2014 – 2019", true],
    ["2012 – 2014", true],
  ]);
  expect(education).toHaveLength(1);
});

test("in a table of two columns the employer, the town and the dates belong together, and the work stands beside", () => {
  // The left cell has three lines, 14 apart, and the title stands beside the first of them at 216.
  // Reading the page as two columns would put both titles behind both employers, and the pairs
  // would be lost.
  const row = (y: number, ...lines: readonly string[]) => lines.map((line, at) => text(line, 60, y - at * 14));
  const { roles } = readResume(
    printOf([
      [
        text("Ann Lee", 40, 780, 22),
        text("Work experience", 40, 730, 14),
        ...row(700, "Okapi Hotel", "Leeds", "2018 - 2021"),
        text("Cook for 80 guests", 216, 700),
        ...row(640, "Nightjar Fish", "Hull", "2014 - 2018"),
        text("Packer", 216, 640),
      ],
    ]) ?? [],
  );
  expect(roles.map(({ title, organisation, place, period }) => [title, organisation, place, period?.written])).toEqual([
    ["Cook for 80 guests", "Okapi Hotel", "Leeds", "2018 - 2021"],
    ["Packer", "Nightjar Fish", "Hull", "2014 - 2018"],
  ]);
});

test("a heading that runs on behind the text above it opens its section all the same", () => {
  const heading = (str: string, x: number, y: number) => ({ ...text(str, x, y, 12), fontName: "caps" });
  // "Work Experience" begins at 302, just 2 behind a sentence of 52 letters that ends at 300, and
  // "Skills" at 230 is 5 behind its own neighbour. Each has to be cut off from a line that belongs
  // to the section before it; the font and size 12 are the signs.
  const { roles, skills } = readResume(
    printOf([
      [
        text("Ann Lee", 40, 780, 20),
        heading("Education", 40, 740),
        text("BA History, Leeds University, 2012. It took a while.", 40, 720),
        heading("Work Experience", 302, 720),
        text("Cook, Okapi Hotel, Leeds, 2013 – 2019", 40, 690),
        heading("Skills", 230, 690),
        text("Pastry, Bread", 40, 660),
      ],
    ]) ?? [],
  );
  expect(roles.map(({ organisation }) => organisation)).toEqual(["Okapi Hotel"]);
  expect(skills.map((skill) => skill.text)).toEqual(["Pastry", "Bread"]);
});

test("below the points of a job another position, and a journey that a line tells about, are entries of their own", () => {
  const name = (str: string, y: number) => ({ ...text(str, 170, y, 10), fontName: "bold" });
  // The second position begins 16 below the last point, hardly more than the 14 between points,
  // but at 170 and not at 174. It names no employer and takes the one above. "Travelling" is bold
  // like an employer, yet must be a title, with none carried over to it.
  const { roles } = readPage(
    text("Experience", 40, 700, 10),
    name("Okapi AG, Bern", 700),
    text("Head of Cheese", 170, 686),
    text("July 2021 – today", 170, 672, 8),
    text("– Ran the dairy of a valley", 174, 656),
    text("– Brought in a soft cheese with herbs, which sells best in our shop", 174, 642),
    text("Cheesemaker", 170, 626),
    text("April 2018 – June 2021", 170, 612, 8),
    name("Travelling", 584),
    text("New Zealand and Chile, with work on two farms", 170, 570),
    text("May 2016 – March 2018", 170, 556, 8),
  );
  expect(roles.map(({ title, organisation, period }) => [title, organisation, period?.written])).toEqual([
    ["Head of Cheese", "Okapi AG", "July 2021 – today"],
    ["Cheesemaker", "Okapi AG", "April 2018 – June 2021"],
    ["Travelling", "", "May 2016 – March 2018"],
  ]);
});

test("a heading that its list follows on the same line opens a section where it is set like the others", () => {
  const bold = (str: string, y: number) => ({ ...text(str, 40, y), fontName: "bold" });
  // "Languages" ends at 85 and its list begins at 90, a space apart on one baseline. The heading
  // "Skills" has the same bold font and left edge but stands alone, and so shows how the other is
  // to be read.
  const { skills, languages } = readPage(
    bold("Skills", 700),
    text("Welding", 40, 686),
    text("Soldering", 40, 672),
    bold("Languages", 640),
    text("English, Malay", 90, 640),
  );
  expect(skills.map((skill) => skill.text)).toEqual(["Welding", "Soldering"]);
  expect(languages.map(({ name }) => name)).toEqual(["English", "Malay"]);
});

test("where one column names employer and position, the first line of a cell is the one and the rest the other", () => {
  // The first cell of this kind has lines at 682, 670 and 658, and the dates are centred at 670,
  // beside "Night Porter" instead of the employer. The order within the cell must decide, and
  // "(part-time)" stays with the title.
  const { roles } = readPage(
    { ...text("EXPERIENCE", 40, 720), fontName: "bold" },
    ...table(
      700,
      [40, 140, 300],
      [
        ["Dates", "Employer / Position", "Duties"],
        ["2019 – 2023", "Coral Bay Bungalow|Night Porter|(part-time)", "Carried bags and locked up"],
        ["2016 – 2019", "Okapi Hotel|Porter", "Carried bags"],
      ],
    ),
  );
  expect(roles.map(({ title, organisation }) => [title, organisation])).toEqual([
    ["Night Porter (part-time)", "Coral Bay Bungalow"],
    ["Porter", "Okapi Hotel"],
  ]);
});

/** Of a form: a label, and beside it the lines of its value. */
const row = (label: string, ...[first, ...lines]: string[]) => [
  `40|${label}   160|${first}`,
  ...lines.map((line) => `160|${line}`),
  "+7",
];

test("the rows of a form are no columns, though dates end a text on both sides", () => {
  // Labels stand at 40 and values at 160. Dates occur on the left as periods and on the right in
  // the row about the children, so they could suggest a column edge on either side. The parental
  // leave has a period but no employer, and is expected as a role with an empty one.
  const { person, roles } = readResume(
    printed([
      ...["40|*Persönliche Daten", "+7", ...row("Name", "Lea Ott"), ...row("Geburtsdatum", "17.05.1991, Thun")],
      ...[
        ...row("Familienstand", "verheiratet, 2 Kinder (2018 und 2021)"),
        ...row("Adresse", "Mühlgasse 9, 3600 Thun"),
      ],
      ...[
        ...row("Telefon", "0171 5550199"),
        ...row("E-Mail", "lea.ott@example.org"),
        "+12",
        "40|*Berufserfahrung",
        "+7",
      ],
      ...row("09/2023 – dato", "*Floristin (30 Std.)", "Blumen Okapi, Thun", "Beratung und Verkauf, Sträuße für Feste"),
      ...row("02/2021 – 08/2023", "Elternzeit"),
      ...row("03/2020 – 01/2021", "*Floristin (20 Std.)", "Gärtnerei Kauz, Bern", "Verkauf, Kasse, Inventur"),
    ]),
  );
  expect(person.name?.text).toBe("Lea Ott");
  expect(roles.map(({ organisation }) => organisation)).toEqual(["Blumen Okapi", "", "Gärtnerei Kauz"]);
});

// In each case one text on the left is long: first the dates, 22 letters against 11, then the
// heading, 28 against 10. Either can close the gap between labels and values for a row, and the
// rows around it must still be read across.
test.each([
  ["Ausbildung", "August 2016 – Mai 2020"],
  ["Ausbildung und Weiterbildung", "2016 – 2020"],
])("a piece of a form is none of two columns, where “%s” or “%s” reaches the values", (heading, dates) => {
  const { roles } = readResume(
    printed([
      ...row("Name", "Lea Ott"),
      ...[
        ...row("Adresse", "Mühlgasse 9, 3600 Thun"),
        ...row("Telefon", "079 555 01 99"),
        ...row("E-Mail", "lea.ott@example.org"),
        ...row("Zivilstand", "verheiratet, zwei Kinder (2011 und 2014)"),
      ],
      ...["+12", "40|*Berufserfahrung", "+7"],
      ...row("seit August 2021", "Floristin, 60 %", "Blumen Okapi, Thun", "- Verkauf", "- Kränze", "- Lieferung"),
      ...row("2020 – 2021", "Familienzeit"),
      ...row(dates, "Floristin, 100 %", "Nachtigall AG, Bern"),
      ...["+12", `40|*${heading}`, "+7", ...row("2013 – 2016", "Lehre als Floristin, Thun")],
    ]),
  );
  expect(roles.map(({ organisation }) => organisation)).toEqual(["Blumen Okapi", "", "Nachtigall AG"]);
});

test("two lists in a row keep their own labels, which end in line", () => {
  // The labels begin 5 apart, at 65 and 70 on the left and at 315 and 310 on the right. The right
  // lists begin at 353, 353.2 and 353.4, within the 1.5 that areInLine allows. The second row has
  // no labels, so it goes on with both lists above it; the expected items have each right list
  // below its left one.
  const rows = [
    "50|*Ann Lee",
    "108|*Skills",
    "65|Systems   108|Linux, Windows Server,   315|Office   353|Excel,   403|Outlook,   463|Visio,",
    // A justified line begins a hair beside the others.
    "108|macOS   353.2|Teams",
    "70|Tables   108|SQL, Access   310|Network   353.4|DNS, DHCP",
    "108|*Languages",
    "108|German",
  ];
  expect(readResume(printed(rows)).layout?.[0]?.items.map((item) => item.text)).toEqual([
    "Systems: Linux, Windows Server, macOS",
    "Office: Excel, Outlook, Visio, Teams",
    "Tables: SQL, Access",
    "Network: DNS, DHCP",
  ]);
});

test("what is drawn below two boxes side by side belongs to neither", () => {
  // The boxes begin at 45 and 300 and end at 658, and the text below starts at 640 from 40. Its
  // short first line would fit into the left box, and then "Land" would come after it. Only the
  // line that follows is wide enough to pass 300.
  const boxes = [
    text("Ann Lee", 40, 740, 20),
    ...column(["Animals", "Milking", "Calving", "Lame cows"], 45, 14),
    ...column(["Land", "Tractor", "Fencing", "Irrigator"], 300, 14),
  ];
  const below = ["Who I am", "I grew up on a farm in the hills, turn up on time and do not mind the rain or the mud"];
  expect(linesOf([...boxes, ...below.map((str, at) => text(str, 40, 640 - at * 14))])).toEqual([
    ...boxes.map(({ str }) => str),
    ...below,
  ]);
});

test("a sentence that ends in years beside a margin of dates is no job, and papers leave the schools their heading", () => {
  // "2017 – 2018." stands on a line of its own at 160, where the titles stand, but it ends the
  // sentence above and has no date beside it at 40. A third role would be wrong. Further down, the
  // papers go to the certificates and leave one entry for "Education".
  const rows = [
    ...["40|*Ann Lee", "", "40|*Experience", "", "40|2016 – 2020   160|*Cook, Okapi Hotel, Leeds"],
    ...["160|Ran the kitchen and ordered the goods. Cared for my mother", "160|2017 – 2018."],
    ...[
      "",
      "40|2010 – 2016   160|*Waiter, Nightjar Inn, Hull",
      "160|Served guests.",
      "",
      "40|*Qualifications and Training",
    ],
    ...[
      "40|• First Aid, 2021",
      "40|• Food Safety, 2019",
      "",
      "40|*Education",
      "40|Valley High School, Leeds, 2005 – 2010",
    ],
  ];
  const { roles, certificates, education } = readResume(printed(rows));
  expect(roles.map(({ period }) => period?.written)).toEqual(["2016 – 2020", "2010 – 2016"]);
  expect([certificates.length, education.length]).toEqual([2, 1]);
});

test("two lists below the rows of a form each keep their heading", () => {
  // The form has its values at 158, whereas the second list below begins at 314. Both parts share
  // the left edge 45, so the columns have to be found anew under the form; otherwise "Interests"
  // would be read as a value beside "Skills".
  const rows = [
    ...[{ ...text("Work", 45, 700, 15), fontName: "bold" }, text("2018 – 2022", 45, 680)],
    ...[text("Cook, Okapi Hotel", 158, 680), text("2016 – 2018", 45, 660), text("Waiter, Nightjar Inn", 158, 660)],
    ...[{ ...text("Education", 45, 620, 15), fontName: "bold" }, text("2012 – 2016", 45, 600)],
    text("Leeds High School", 158, 600),
  ];
  const list = (x: number, heading: string, ...items: readonly string[]) => [
    { ...text(heading, x, 560, 15), fontName: "bold" },
    ...items.map((str, at) => text(str, x, 540 - at * 15)),
  ];
  const lists = [
    ...list(45, "Skills", "Sauces", "Pastry", "Butchery"),
    ...list(314, "Interests", "Rowing", "Chess", "Brass band"),
  ];
  const { skills, sections } = readPage(...rows, ...lists);
  expect(skills.map((skill) => skill.text)).toEqual(["Sauces", "Pastry", "Butchery"]);
  expect(sections.flatMap(({ lines }) => lines.map((line) => line.text))).toContain("Rowing");
});

test("a heading in the margin on top of a page is no end of the text before it", () => {
  // An empty heading or date adds no run, so the row has a real hole in that column. Headings have
  // the size and font of everything else here, and what sets them apart is the margin at 45.
  const row = (y: number, heading: string, dates: string, ...lines: readonly string[]) => [
    ...(heading ? [text(heading, 45, y)] : []),
    ...(dates ? [text(dates, 147, y)] : []),
    ...lines.map((line, at) => text(line, 277, y - at * 14)),
  ];
  const first = [
    text("Ann Lee", 277, 760, 20),
    ...row(700, "work", "2016 – 2020", "Okapi Architects, Leeds", "Draughtswoman"),
    ...row(650, "education", "2012 – 2016", "Leeds College"),
    ...row(620, "languages", "", "English, German"),
    ...row(590, "besides", "", "Choir singing, linocuts"),
  ];
  // The second page begins at the top with a row whose text at 277 could go on from the last line
  // of the first page. "projects" in the margin has to stand as a heading between the two.
  const second = row(760, "projects", "2019 – 2020", "Nightjar House, Hull", "Stairs and roof");
  const { headings } = readResume(printOf([first, second]) ?? []);
  expect(headings.map((heading) => heading.text)).toContain("projects");
});

test("a side column printed on every page is read once, and jobs that stand alike on two pages are two", () => {
  const contact = ["ann@okapi.example", "Leeds"];
  // The side column is put on both pages with the same texts at the same places, and so should
  // count once.
  const side = [text("Ann Lee", 40, 760, 20), ...column([...contact, "Skills", "Welding", "Sewing"], 40, 20)];
  // Title, school and town are also equal on both pages, at the same heights. The dates and the
  // task differ, and that must be enough to keep the second job. The first check runs without the
  // side column, the second with it, and the jobs have to be the same in both.
  const job = (dates: string, task: string) => [
    ...column(["Supply Teacher", "Okapi School", "Hull"], 250, 14),
    text(dates, 450, 700),
    text(task, 250, 658),
  ];
  const first = [text("Experience", 250, 730, 14), ...job("2019 – 2020", "Taught maths to ten classes")];
  const second = job("2015 – 2016", "Taught art to small groups");
  const readOf = (...pages: PdfTextItem[][]) => {
    const { roles, skills } = readResume(printOf(pages) ?? []);
    return [...roles.map(({ title, period }) => `${title}, ${period?.written}`), ...skills.map((skill) => skill.text)];
  };
  const jobs = ["Supply Teacher, 2019 – 2020", "Supply Teacher, 2015 – 2016"];
  expect(readOf([text("Ann Lee", 250, 760, 20), ...first], second)).toEqual(jobs);
  expect(readOf([...side, ...first], [...side, ...second])).toEqual([...jobs, "Welding", "Sewing"]);
});

// The lines break in the name of the host, before its dot, within its ending, and after a hyphen
// that belongs to the address or number. The two parts have to meet without a space and with that
// hyphen kept, unlike a word broken at the end of a line.
test.each([
  ["ann.lee@mail.exampl", "e"],
  ["ann.lee@exa", "mple.com"],
  ["ann.lee@example", ".com"],
  ["ann.lee@example.co", "m"],
  ["linkedin.com/in/ann-", "lee-1a2b"],
  ["Phone 08-", "4555-0133"],
])("“%s” goes on below in a narrow column", (above, below) => {
  expect(linesOf([text("Ann Lee", 40, 730, 24), ...column([above, below], 40, 14)])).toContain(above + below);
});

test("an address that is whole ends where its line does", () => {
  // An ending that could go on, next to a line that could be its rest, is no reason to join when
  // the address is complete. The sign put between the lines occurs in none of them, so the check
  // fails if two of the first four are merged or another line comes between.
  const lines = ["ann@example.design", "example.design", "bo@example.com", "married", "2019-", "2021 Porter"];
  expect(linesOf([text("Ann Lee", 40, 730, 24), ...column(lines, 40, 14)]).join("⏎")).toContain(
    lines.slice(0, 4).join("⏎"),
  );
});

test("endless lines of numbers below each other hold nobody up", () => {
  // A text has 481 signs, below LONGEST_RUN, and the page 40 * 60 = 2,400 runs, below MOST_RUNS,
  // so neither limit is reached. The last run of a row ends in "x": it looks like numbers up to
  // its final sign, which is costly for a pattern that has to go back and try again.
  const numbers = (at: number) => "1 ".repeat(240) + (at < 39 ? "1" : "x");
  // The width of 12 replaces the one reckoned from the length, which would be 2,405. So the runs
  // stand edge to edge, 40 to a row, without overlapping.
  const row = (y: number) =>
    Array.from({ length: 40 }, (_, at) => ({ ...text(numbers(at), 40 + at * 12, y), width: 12 }));
  // The bound of ten seconds is wide on purpose of speed differences between machines; what it
  // catches is time that grows out of all proportion. The test itself may take 60 seconds, so a
  // slow run ends at the comparison and not at the time limit of the test runner.
  const start = performance.now();
  linesOf(Array.from({ length: 60 }, (_, at) => row(800 - at * 12)).flat());
  expect(performance.now() - start).toBeLessThan(10_000);
}, 60_000);
