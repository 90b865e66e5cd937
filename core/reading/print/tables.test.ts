/*
 * Lays out tables as the positioned text items of a PDF page, sends them through printOf and
 * readResume, and compares the roles, languages or lines that come out. A grid of cells goes
 * through `printed`; layouts that it cannot express, such as page breaks or dates halfway down a
 * row, place their items by hand. Text lengths and coordinates are part of what is tested, since
 * they decide which lines share a cell, a row or a sentence: a longer word can turn a case into
 * another one.
 */
import { expect, test } from "vitest";
import { readResume } from "../read";
import type { PdfTextItem } from "./pdf-lines";
import { printOf } from "./runs";

/**
 * Each character is 5 wide whatever the type size, so "Leeds" takes 25. Thai signs above or below
 * a letter add nothing, or Thai lines would seem to reach further than they do.
 */
const item = (str: string, x: number, y: number, fontName = "text", h = 10): PdfTextItem => ({
  ...{ str, fontName, width: str.replace(/[\u0e31\u0e34-\u0e3a\u0e47-\u0e4e]/g, "").length * 5 },
  transform: [h, 0, 0, h, x, y],
});

/** Cell by cell, each with its lines; `*` sets one in bold. What stands below the table begins further left than its cells. */
function printed(heading: string, rows: readonly (readonly string[])[], below = "") {
  // The top of the next row; it falls as rows are laid out.
  let y = 700;
  const cells = rows.flatMap((row) => {
    const top = y;
    // The cell with the most lines sets the height: a row of two lines takes 2 * 14 + 8 = 36, so
    // the next one starts at 664. Lines of a cell are 14 apart and rows at least 22, on either
    // side of 20, twice the type size, from which a line no longer goes on in the cell above it.
    y -= Math.max(...row.map((cell) => cell.split("\n").length)) * 14 + 8;
    return row.flatMap((cell, at) =>
      cell.split("\n").map((line, nth) => {
        // There are places for four columns; a fifth cell would land at 0, left of the others.
        const x = [69, 175, 330, 480][at] ?? 0;
        return item(line.replace("*", ""), x, top - nth * 14, line.startsWith("*") ? "bold" : "text");
      }),
    );
  });
  // Here y is already one row below the table, so the note follows it at the usual distance.
  const head = [item("Ann Lee", 63, 760, "bold", 20), item(heading, 63, 720, "bold", 13)];
  return readResume(printOf([[...head, ...cells, ...(below ? [item(below, 63, y)] : [])]]) ?? []);
}

// A town on a line of its own is joined to its employer with a space, but a name that breaks in
// mid-word is joined without one. The note starts at 63, left of the first column, and must open
// an entry of its own instead of lengthening the last row.
test("a Thai cell with a title and its duties, a town below its employer, and a note below the table", () => {
  const { roles } = printed(
    "ประสบการณ์ทำงาน",
    [
      ["ปี", "ที่ทำงาน", "ตำแหน่ง / งานที่ทำ"],
      ["2560 - ปัจจุบัน", "อู่นกฮูกออโต้เซอร์วิส\nขอนแก่น", "หัวหน้าช่าง ซ่อมเครื่องยนต์ ช่วงล่าง"],
      ["2555 - 2559", "บจก. ยานยนต์นกฮูก", "ช่างซ่อมทั่วไป เช็คระยะ"],
      ["2553 - 2555", "โรงงานชิ้นส่วนรถยนต์", "พนักงานฝ่ายผลิต ทำกะ"],
      ["2551 - 2553", "ศูนย์เด็กเล็ก อบต.นก\nฮูก อ.เมือง", "ครูอนุบาล 2 ดูแลเด็ก"],
    ],
    "ปลายปี 2559 ลาออกมาช่วยที่บ้านทำนา",
  );
  expect(
    roles.map(({ title, organisation, lines }) => [title, organisation, ...lines.map(({ text }) => text)]),
  ).toEqual([
    ["หัวหน้าช่าง", "อู่นกฮูกออโต้เซอร์วิส ขอนแก่น", "ซ่อมเครื่องยนต์ ช่วงล่าง"],
    ["ช่างซ่อมทั่วไป", "บจก. ยานยนต์นกฮูก", "เช็คระยะ"],
    ["พนักงานฝ่ายผลิต", "โรงงานชิ้นส่วนรถยนต์", "ทำกะ"],
    ["ครูอนุบาล 2", "ศูนย์เด็กเล็ก อบต.นกฮูก", "ดูแลเด็ก"],
    ["ลาออกมาช่วยที่บ้านทำนา", ""],
  ]);
});

// Both employers have 25 characters and reach from 175 to 300. A town of 25 more would pass 306,
// the limit that 24 points of padding leave before the column at 330, so by width alone it would
// go on with the name. That both cells end in a town is what parts them.
test("towns below the employers of a table are no part of their names, however full the lines above are", () => {
  const { roles } = printed("Work", [
    ["2019 to now", "Okapi Haulage Repairs Ltd\nLeeds", "*Fitter\n• Brakes"],
    ["2014 to 2019", "Heron Industrial Services\nSheffield", "*Driver\n• Night routes"],
  ]);
  expect(roles.map(({ organisation, place }) => [organisation, place])).toEqual([
    ["Okapi Haulage Repairs Ltd", "Leeds"],
    ["Heron Industrial Services", "Sheffield"],
  ]);
});

// "Ten years without accident" ends at 460, beyond the 456 that its column may reach before the
// one at 480. Width would therefore join the next line to it; "Train", a deed with a capital after
// a word in small letters, begins a new point.
test("pay and reasons for leaving have columns of their own, and a deed on a new line is a new point", () => {
  const { roles } = printed("Work", [
    ["*Dates", "*Employer / position", "*Duties", "*Salary"],
    ["2019 to now", "Okapi Freight Ltd\nDriver", "Ten years without accident\nTrain new drivers", "28,000"],
    ["2014 to 2019", "Heron Foods Ltd\nPacker", "Home weekends", "24,000"],
  ]);
  expect(roles.map(({ lines }) => lines.map(({ text }) => text))).toEqual([
    ["Ten years without accident", "Train new drivers"],
    ["Home weekends"],
  ]);
});

// "(PCV)" would have had room behind "Bus Driver", yet a line that is all in brackets goes on with
// the one above.
test("a title over two lines of a cell keeps its bracket, a year its months, and a note belongs to no row", () => {
  const { roles, unplaced } = printed(
    "Work experience",
    [
      ["*Dates", "*Employer and job", "*Duties"],
      [
        "2013 to now",
        "Okapi Buses, Leeds\n*Bus Driver\n*(PCV)",
        "Town and country routes, single deck\nand double deck, daily checks.",
      ],
      ["2004 to 2013", "Royal Mail, Leeds\n*Postman", "Sorting and delivery on foot and\nby van."],
      ["2003 (4 months)", "Nightjar Garden Centre\n*Yard Assistant", "Loading customers' cars, watering."],
    ],
    "All references can be asked at any time.",
  );
  expect(roles.map(({ title, period }) => [title, period?.written])).toEqual([
    ["Bus Driver (PCV)", "2013 to now"],
    ["Postman", "2004 to 2013"],
    ["Yard Assistant", "2003 (4 months)"],
  ]);
  // The note must not become a further duty of the last row, nor be lost: it is expected among
  // what found no place.
  expect(roles.at(-1)?.lines.map(({ text }) => text)).toEqual(["Loading customers' cars, watering."]);
  expect(unplaced.map(({ text }) => text)).toEqual(["All references can be asked at any time."]);
});

test('below "Position and duties" a cell has its titles and what each did; why a job ended is no title', () => {
  const { roles } = printed("Work experience", [
    ["*Dates", "*Employer", "*Position and duties", "*Reason for leaving"],
    ["2012 - 2015", "Nightjar Supplies Ltd", "*Storekeeper\nCounted the stock.", "Moved to town"],
    [
      "2015 - 2021",
      "Okapi Machines Ltd",
      "*Sales Clerk (2015 - 2017)\nWrote offers.\n*Buyer (2018 - 2021)\nOrdered spare parts.",
      "Had a baby",
    ],
  ]);
  expect(
    roles.map(({ title, organisation, period, lines }) => [title, organisation, period?.written, lines[0]?.text]),
  ).toEqual([
    ["Storekeeper", "Nightjar Supplies Ltd", "2012 - 2015", "Counted the stock."],
    ["Sales Clerk", "Okapi Machines Ltd", "2015 - 2017", "Wrote offers."],
    ["Buyer", "Okapi Machines Ltd", "2018 - 2021", "Ordered spare parts."],
  ]);
});

// A lone dash as the workplace, beside dates, is replaced by the text of the third cell. That text
// becomes the title, and the organisation stays empty.
test('below "Workplace / position" each has its line, and a time without a workplace is told by what was done', () => {
  const { roles } = printed("ประสบการณ์ทำงาน", [
    ["ระยะเวลา", "ที่ทำงาน / ตำแหน่ง", "ลักษณะงาน"],
    ["พ.ค. 65 - ปัจจุบัน", "ร้านยานกฮูกโอสถ\nผู้ช่วยเภสัชกร", "จัดยาตามที่เภสัชกรสั่ง"],
    ["เม.ย. - ก.ย. 63", "-", "ว่างงาน ขายขนมออนไลน์"],
    ["2562 - มี.ค. 63", "ร้านของฝากบ้านนกฮูก\nพนักงานขาย", "ขายของหน้าร้าน"],
  ]);
  expect(roles.map(({ title, organisation }) => [title, organisation])).toEqual([
    ["ผู้ช่วยเภสัชกร", "ร้านยานกฮูกโอสถ"],
    ["ว่างงาน ขายขนมออนไลน์", ""],
    ["พนักงานขาย", "ร้านของฝากบ้านนกฮูก"],
  ]);
});

test("a row that a page break cuts is whole, and so is an employer on two lines; of a table of ticks the answers are left", () => {
  // An empty text leaves its cell out, so that a row can be drawn in several goes.
  const row = (y: number, ...texts: string[]) =>
    texts.flatMap((text, at) =>
      text ? item(text.replace("*", ""), [69, 175, 330][at] ?? 0, y, text.startsWith("*") ? "bold" : "text") : [],
    );
  // The first row's third cell is drawn only after the further lines of its second. The last row
  // ends in an open range, "พ.ค. 2559 -", which the first dates of the next page complete; each
  // cell there then goes on below the one in its column, as "วัด" does with "อุณหภูมิ".
  const work = [
    [item("Ann Lee", 63, 760, "bold", 20), item("ประสบการณ์ทำงาน", 63, 720, "bold", 13)],
    row(700, "ระยะเวลา", "บริษัท / ตำแหน่ง", "ลักษณะงาน"),
    [
      ...row(680, "2564 - 2566", "*บจก. นกฮูก พรีซิชั่นแอนด์"),
      item("เมทัลฟอร์มมิ่ง", 175, 666, "bold"),
      item("ช่างซ่อมบำรุง", 175, 652),
    ],
    row(680, "", "", "ซ่อมเครื่องฉีดพลาสติก"),
    row(630, "พ.ค. 2559 -", "*บจก. โอคาพี", "ตรวจรับวัตถุดิบกุ้ง วัด"),
  ].flat();
  // The answers stand at 160, 220, 280 and 340, two below each skill at 190 and 310. A tick at 222
  // thus means the second answer for the first skill, and one at 282 the first answer for the
  // second.
  const answers = ["ดี", "พอใช้", "ดี", "พอใช้"].map((text, at) => item(text, 160 + at * 60, 640));
  const next = [
    ...row(760, "ก.พ. 2562", "พนักงาน QC", "อุณหภูมิ"),
    item("ภาษา", 63, 700, "bold", 13),
    ...[item("พูด", 190, 654), item("อ่าน", 310, 654), ...answers],
    ...[item("อังกฤษ", 69, 626), item("✓", 222, 626), item("✓", 282, 626)],
    ...[item("พม่า", 69, 612), item("✓", 222, 612)],
  ];
  const { roles, languages } = readResume(printOf([work, next]) ?? []);
  expect(
    roles.map(({ title, organisation, lines }) => [title, organisation, ...lines.map(({ text }) => text)]),
  ).toEqual([
    ["ช่างซ่อมบำรุง", "บจก. นกฮูก พรีซิชั่นแอนด์เมทัลฟอร์มมิ่ง", "ซ่อมเครื่องฉีดพลาสติก"],
    ["พนักงาน QC", "บจก. โอคาพี", "ตรวจรับวัตถุดิบกุ้ง วัดอุณหภูมิ"],
  ]);
  expect(languages.map(({ name, level }) => `${name}: ${level}`)).toEqual([
    "English: พูด พอใช้, อ่าน ดี",
    "Burmese: พูด พอใช้",
  ]);
});

test("dates that fill their cell to its edge, halfway down a row, belong to that row", () => {
  // Lines are 24 apart around the middle: two lines at 639 stand at 651 and 627, three at 663, 639
  // and 615. A single line of dates is then level with none of the two lines beside it.
  const cell = (x: number, middle: number, ...lines: string[]) =>
    lines.map((line, at) => item(line, x, middle + (lines.length - 1 - 2 * at) * 12, "text", 14));
  // The first dates end at 69 + 86.4 = 155.4, a little past the next cell's start at 155. That
  // overlap is within the one point allowed, so the two still count as beside each other.
  const page = [
    ...[item("Ann Lee", 63, 760, "bold", 20), item("ประสบการณ์ทำงาน", 63, 720, "bold", 14)],
    ...["ปี", "บริษัท", "ตำแหน่ง", "ลักษณะงาน"].map((name, at) => item(name, [90, 200, 340, 450][at] ?? 0, 690, "bold", 14)),
    ...[
      { ...item("2562 – ปัจจุบัน", 69, 639, "text", 14), width: 86.4 },
      ...cell(155, 639, "บจก. นกฮูกสามพราน", "(โรงงานเส้นหมี่)"),
    ],
    ...[...cell(309, 639, "หัวหน้ากะหม้อ", "ไอน้ำ"), ...cell(405, 639, "คุมบอยเลอร์ 2 เครื่อง", "ตรวจน้ำ ดูแลลูกน้อง 2", "คน")],
    ...[...cell(69, 576, "2553 – 2561"), ...cell(155, 576, "บจก. โอคาพีกระป๋อง")],
    ...[...cell(309, 576, "พนักงานควบคุม", "หม้อไอน้ำ"), ...cell(405, 576, "เดินเครื่อง จดค่า ล้าง", "ท่อไฟ")],
    ...[...cell(69, 525, "2548 – 2553"), ...cell(155, 525, "โรงย้อมนกยูง")],
    ...[...cell(309, 525, "ผู้ช่วยช่างซ่อม", "บำรุง"), ...cell(405, 525, "ซ่อมสตีมแทรป หุ้ม", "ฉนวนท่อ")],
  ];
  const { roles } = readResume(printOf([page]) ?? []);
  expect(roles.map(({ title, period, lines }) => [title, period?.written, lines[0]?.text])).toEqual([
    ["หัวหน้ากะหม้อไอน้ำ", "2562 – ปัจจุบัน", "คุมบอยเลอร์ 2 เครื่อง ตรวจน้ำ ดูแลลูกน้อง 2 คน"],
    ["พนักงานควบคุมหม้อไอน้ำ", "2553 – 2561", "เดินเครื่อง จดค่า ล้างท่อไฟ"],
    ["ผู้ช่วยช่างซ่อมบำรุง", "2548 – 2553", "ซ่อมสตีมแทรป หุ้มฉนวนท่อ"],
  ]);
});

// Two rows that begin with a known heading are enough to rule out a table. The empty heading
// passed here is blank, so printOf drops it.
test("headings beside their sections are no column of a table: each year keeps its course", () => {
  const { lines } = printed("", [
    ["courses", "2022\n2025", "Working at heights\nMentoring apprentices"],
    ["languages", "German\nEnglish", "native\ngood"],
  ]);
  expect(lines.join("\n")).toMatch(/2025\s+Mentoring apprentices[\s\S]*English\s+good/);
});

test.each([
  ["in the middle of their row", 0.5, 63, 175],
  ["at the foot of their row", 1, 63, 175],
  ["at the right edge, in the middle of their row", 0.5, 450, 63],
])("a table without borders is drawn row by row: dates %s stand beside its first line", (_, down, atDates, atText) => {
  // The dates sink by a share of the row's height: beside lines at 672, 658 and 644 they stand at
  // 658 for 0.5 and at 644 for 1. Whichever stands further left is drawn first.
  const row = (top: number, dates: string, ...texts: readonly string[]) => {
    const lines = texts.map((line, at) => item(line, atText, top - at * 14));
    const date = item(dates, atDates, top - down * (texts.length - 1) * 14);
    return atDates < atText ? [date, ...lines] : [...lines, date];
  };
  const page = [
    ...[item("Ann Lee", 63, 760, "bold", 20), item("Work experience", 63, 724, "bold", 13)],
    ...row(706, "2012 - 2015", "Bus Driver, Okapi Tours Ltd, Leeds", "Day trips and school runs"),
    ...row(672, "2015 - 2024", "Bus Driver, Nightjar Buses Ltd, Hull", "Town routes", "Showed new drivers round"),
    ...row(624, "since 2025", "Looking for work"),
  ];
  const { roles } = readResume(printOf([page]) ?? []);
  expect(roles.map(({ organisation, period, lines }) => [organisation, period?.written, lines[0]?.text])).toEqual([
    ["Okapi Tours Ltd", "2012 - 2015", "Day trips and school runs"],
    ["Nightjar Buses Ltd", "2015 - 2024", "Town routes"],
    ["", "since 2025", undefined],
  ]);
});

/**
 * One job has a label between its title and the first bullet, the other goes straight to the
 * bullet; neither label may show up as a title or a point.
 */
const JOBS = [
  [
    "04/2016 - now",
    "Okapi Gauges Ltd, Leeds",
    "*Head of Quality\nDuties:\n• Prepared audits\nAchievements:\n• Halved complaints",
  ],
  [
    "10/2006 - 03/2016",
    "Nightjar Drives plc, York",
    "*Development Engineer\n• Designed housings\nAchievements:\n• Won a prize",
  ],
];

// Without bold type the look no longer sets the title apart from its points, so it has to be known
// by its words. Each cell has at most one star, so replacing the first is enough.
test.each([
  ["with names above the columns", [["*Dates", "*Company", "*Position"], ...JOBS]],
  ["without them", JOBS],
  ["in plain type", JOBS.map((row) => row.map((cell) => cell.replace("*", "")))],
])("titles above the bullets of a table, and labels between these: %s", (_, rows) => {
  const { roles } = printed("Work experience", rows);
  expect(roles.map(({ title, organisation, lines }) => [title, organisation, lines.map(({ text }) => text)])).toEqual([
    ["Head of Quality", "Okapi Gauges Ltd", ["Prepared audits", "Halved complaints"]],
    ["Development Engineer", "Nightjar Drives plc", ["Designed housings", "Won a prize"]],
  ]);
});
