/*
 * Runs small made-up résumés in English, German and Thai through readResume and compares the
 * roles, courses, skills and headings that come out. Input goes in either as plain text or as
 * positioned print, where place, size and bold type carry meaning that the words alone lack. The
 * positioned pages come from pageOf, which headsIn wraps for a section of work, or from the shared
 * printed helper. The cases share no state, and the expected arrays follow the order of the
 * result, so a split, a merge or a swap of entries shows up as a failure.
 */
import { expect, test } from "vitest";
import type { PdfTextItem } from "../print/pdf-lines";
import { printOf } from "../print/runs";
import { readResume } from "../read";
import { printed } from "../testing/printed";

/** Lines from the left edge; what stands between stars is bold, and a size may stand before it: "14*Education*". */
function pageOf(lines: readonly string[], left = 40): PdfTextItem[] {
  // The index sets the height on the page, so an empty string prints nothing but still leaves a
  // gap of 14 units. The cases use that gap to part one entry from the next.
  return lines.flatMap((line, at) => {
    // Two digits count as a size just where a star follows at once. "14*Education*" gives 14,
    // while "2000 – 2001: Moved" keeps its digits as text and is set in 10.
    const [, size = "10", text = ""] = /^(\d\d(?=\*))?(.*)$/.exec(line) ?? [];
    const h = Number(size);
    let x = left;
    // Splitting at the stars leaves bold text at the odd places. "*Nurse* (part-time)" gives "",
    // "Nurse" and " (part-time)", and the empty first piece is dropped below after it has kept the
    // count right.
    return text.split("*").flatMap((written, part): PdfTextItem[] => {
      // A character is taken to be half the size wide. Blanks in front move the start instead of
      // staying in the text: at size 10 "Nurse" runs from 40 to 65, and " (part-time)" starts at
      // 70.
      const [str, start] = [written.trim(), x + (written.length - written.trimStart().length) * 0.5 * h];
      x += written.length * 0.5 * h;
      const transform = [h, 0, 0, h, start, 780 - 14 * at];
      return str ? [{ str, transform, width: x - start, fontName: part % 2 ? "bold" : "plain" }] : [];
    });
  });
}

/**
 * The first string of each role joins its names with " @ ". A missing employer or place leaves an
 * empty part, and a note that was split off would add a further one, so a wrong division of the
 * names cannot pass. The strings after it are the points of the role.
 */
const headsIn = (...lines: string[]) =>
  readResume(printOf([pageOf(["20*Ann Lee*", "", "14*Experience*", ...lines])]) ?? []).roles.map(
    ({ title, organisation, place, notes, lines }) => [
      [title, organisation, place, ...notes].join(" @ "),
      ...lines.map(({ text }) => text),
    ],
  );

// The bracketed or trailing words hold bait: "since 2012" and "from 2002" look like dates of the
// job, and "Co. Cork" has a full stop inside a place. Behind "Miller." the plain text is a point,
// because it tells of the work. The last two entries have no employer, so their whole text has to
// stand as the title.
test("terms, earlier titles and signs stay where their owner set them", () => {
  expect(
    headsIn(
      ...["*Nurse* (part-time, 20 hours)", "Okapi Hospital, Leeds", "2015 – 2018", ""],
      ...["*Foreman* (since 2012), before that Welder", "Tapir Steel Ltd, Hull", "2008 – 2015", ""],
      ...["*Miller*. 3-axis work, small series in steel", "Kestrel Tools Ltd, Hull", "2005 – 2008", ""],
      ...["*Laboratory Analyst*", "Kestrel Dairies, Co. Cork • 2003 – 2005", ""],
      ...["*Groundsman, then Climber*", "(from 2002)", "Okapi Trees, Leeds • 2001 – 2003", ""],
      ...["2000 – 2001: Moved to Ireland, settling in, English course", ""],
      "2001 to 2003: home with my children; part-time bookkeeping for the family flooring business",
    ),
  ).toEqual([
    ["Nurse (part-time, 20 hours) @ Okapi Hospital @ Leeds"],
    ["Foreman (since 2012), before that Welder @ Tapir Steel Ltd @ Hull"],
    ["Miller @ Kestrel Tools Ltd @ Hull", "3-axis work, small series in steel"],
    ["Laboratory Analyst @ Kestrel Dairies @ Co. Cork"],
    ["Groundsman, then Climber (from 2002) @ Okapi Trees @ Leeds"],
    ["Moved to Ireland, settling in, English course @  @ "],
    ["home with my children; part-time bookkeeping for the family flooring business @  @ "],
  ]);
});

test("dates that stand nearer to what is below them date that, whatever stands above the first", () => {
  const { roles } = readResume(
    printed([
      ...["40|*Ann Lee", "", "40|*Employment", "", "40|*Flowers and more", ""],
      ...["40|since May 2021", "40|*Florist, Okapi Flowers, Leeds", "40|Bouquets, weddings, window displays", ""],
      ...["40|2018 – 2021", "40|*Shop work at Heron Flowers", "40|Help on Mother's Day", ""],
      ...["40|2013 – 2018", "40|*Season hand, Hotel Gnu, Leith", "40|Service and flowers"],
    ]),
  );
  // "Flowers and more" must not turn up as an employer. If the first dates were tied to what is
  // above them, each later date would slip to the wrong job too, and the pairs here would no
  // longer match.
  expect(roles.map(({ organisation, period, lines }) => [organisation, period?.written, lines.length])).toEqual([
    ["Okapi Flowers", "since May 2021", 1],
    ["Heron Flowers", "2018 – 2021", 1],
    ["Hotel Gnu", "2013 – 2018", 1],
  ]);
});

test("who works on a maternity ward is not on leave", () => {
  // The word "Maternity" belongs to the employer's unit here, so it has to stay in the
  // organisation and must not turn the entry into a time of leave.
  const jobs = ["*Staff Midwife* (part-time)", "Maternity Unit, Okapi Hospital, Leeds", "2019 to date"];
  expect(headsIn(...jobs)).toEqual([["Staff Midwife (part-time) @ Maternity Unit, Okapi Hospital @ Leeds"]]);
});

test("what was no post at the employer above has no employer", () => {
  const { roles } = readResume(`Ann Lee
ann@okapi.example
Employment
Okapi Foods Ltd, Leeds
Shift Leader – March 2021 to present
• Run the line
Machine Operator – June 2017 to March 2021
• Tool changes
Tapir Pressings, Hull
Press Operator – Feb 2007 to May 2017
• Power presses
Various shop and temp work – 2005 to 2007`);
  // "Machine Operator" and "Various shop and temp work" both follow the points of another job
  // without an employer line of their own. The first takes over Okapi Foods Ltd, but the second
  // must not take over Tapir Pressings.
  expect(roles.map(({ title, organisation }) => [title, organisation])).toEqual([
    ["Shift Leader", "Okapi Foods Ltd"],
    ["Machine Operator", "Okapi Foods Ltd"],
    ["Press Operator", "Tapir Pressings"],
    ["Various shop and temp work", ""],
  ]);

  // The same rule with the dates on top: the second block holds just dates and a title, and "Okapi
  // Ltd" from the block above may not be carried down to it.
  const datesFirst = readResume(`Ann Lee
Experience
2018 – 2021
Okapi Ltd, Leeds
Electrician
• Wired panels
2016 – 2018
Electrician's mate
• Pulled cables`);
  expect(datesFirst.roles.map(({ organisation }) => organisation)).toEqual(["Okapi Ltd", ""]);
});

test("a certificate that is set like the headings of a side column is a course, and a list of courses none of its points", () => {
  // Both columns count their lines from the same top, so "Skills" here and "Experience" in the
  // main column share a height. The two blank strings in front bring that about.
  const side = ["", "", "11*Skills*", "Baking", "Selling", "", "11*Languages*", "English", "Irish"];
  const main = [
    ...[
      "20*Ann Lee*",
      "",
      "14*Experience*",
      "11*Shop Assistant*",
      "Okapi Foods, Leeds • 2015 – 2018",
      "Sold bread",
      "",
    ],
    ...["14*Education*", "11*BSc Food Science*", "Leeds University • 2012 – 2015", ""],
    ...["11*Leaving Certificate*", "2012 • 455 points", "Short courses: lone working, first aid, fire safety"],
  ];
  const { education, certificates, headings } = readResume(printOf([[...pageOf(side), ...pageOf(main, 240)]]) ?? []);
  // "Leaving Certificate" is bold in size 11, just like "Skills" and "Languages", yet it may not
  // be listed as a heading. The main column's headings come first although the side column's items
  // are handed in first.
  expect(headings.map(({ text }) => text)).toEqual(["Experience", "Education", "Skills", "Languages"]);
  expect(education.map(({ period, lines }) => [period?.written, lines])).toEqual([
    ["2012 – 2015", []],
    ["2012", []],
  ]);
  // The list of short courses stands right below the certificate's dates, but it belongs here and
  // leaves the lines of that entry empty.
  expect(certificates.map(({ text }) => text)).toEqual(["Short courses: lone working, first aid, fire safety"]);
});

test("a course keeps all that was taken at its school, and the names that its lines hold", () => {
  const PROFILE = "I am looking for a job where I can learn a trade, and get on with people of any age.";
  // An entry that was kept as its owner set it shows the texts of its parts; otherwise its title,
  // school and place are shown. The shape of each expected array therefore also tells which of the
  // two readings was chosen.
  const studied = (...lines: string[]) =>
    readResume(printed(["40|*Lea Ott", `40|${PROFILE}`, "", "40|*Education", "", ...lines])).education.map(
      ({ title, organisation, place, asSet }) => asSet?.parts.map(({ text }) => text) ?? [title, organisation, place],
    );
  // One school with two qualifications has no single title, so all its lines stay together and the
  // dates remain inside the school's text.
  expect(
    studied(
      ...["40|*Carr Valley College (2023 – 2025)", "40|BTEC Level 3 Engineering – Merit", "40|A Level Geography – D"],
      ...["", "40|*Nightjar Academy (2018 – 2023)", "40|GCSE Maths"],
    ),
  ).toEqual([
    ["Carr Valley College (2023 – 2025)", "BTEC Level 3 Engineering – Merit", "A Level Geography – D"],
    ["Nightjar Academy (2018 – 2023)", "GCSE Maths"],
  ]);
  // With one course to each school the names can be told apart, even though the school stands
  // first, and the course becomes the title.
  expect(
    studied(
      ...["40|*Okapi Community College   420|Dublin, GA", "40|A.A.S. Hospitality Management, GPA 3.4   420|05/2018"],
      ...["", "40|*Valley High School   420|Byron, GA", "40|Diploma   420|05/2010"],
    ),
  ).toEqual([
    ["A.A.S. Hospitality Management, GPA 3.4", "Okapi Community College", "Dublin, GA"],
    ["Diploma", "Valley High School", "Byron, GA"],
  ]);
  // The sentence about work has dates but names no course. It is an entry of its own with a single
  // part, and does not join the diploma above as a point.
  expect(
    studied(
      ...["40|*Diploma, Systems and Security   420|2017 – 2019", "40|Okapi Community College   420|Dublin, GA", ""],
      "40|2012 – 2016 worked in England on the buildings.",
    ),
  ).toEqual([
    ["Diploma, Systems and Security", "Okapi Community College", "Dublin, GA"],
    ["2012 – 2016 worked in England on the buildings"],
  ]);
});

test("below dates on a line of their own, what began later and how a course ended are told of the same entry", () => {
  const { roles, education, certificates } = readResume(
    printed([
      ...["40|*Lea Ott", "", "40|*Beruf", "40|2020 – heute", "40|*Köchin", "40|Hotel Kauz, Ulm", ""],
      ...["40|2018 – 2020", "40|*Karenz", "40|ab 2019 geringfügig im Café Okapi, Linz", ""],
      ...["40|2015 – 2018", "40|*Köchin", "40|Gasthof Otter, Wels", ""],
      ...["40|*Ausbildung", "40|2012 – 2015", "40|*Lehre Köchin", "40|Gasthof Otter, Wels"],
      ...["40|Lehrabschlussprüfung mit gutem Erfolg", "", "40|2008 – 2012", "40|Hauptschule Wels"],
    ]),
  );
  // "ab 2019" lies within 2018 – 2020, so it has to be told as a point of "Karenz" and may not
  // open a fourth role.
  expect(roles.map(({ title, lines }) => [title, ...lines.map(({ text }) => text)])).toEqual([
    ["Köchin"],
    ["Karenz", "ab 2019 geringfügig im Café Okapi, Linz"],
    ["Köchin"],
  ]);
  expect(education[0]?.lines.map(({ text }) => text)).toEqual(["Lehrabschlussprüfung mit gutem Erfolg"]);
  // The final exam is a line of the apprenticeship. Were it read as a certificate, the second
  // array would not be empty.
  expect([education.length, certificates]).toEqual([2, []]);
});

test.each([
  ["Okapi Hair, Patrick Street, Leeds", true],
  ["Praxis Dr. Kauz, Internist, Ulm", true],
  ["Okapi Hair, Leeds, part-time", undefined],
])("whether the place stands behind the notes in %s", (names, isPlaceLast) => {
  const { roles } = readResume(`Lea Ott\n\nExperience\nSenior Stylist\n${names}\n2015 – 2019\n- Cut hair`);
  // The match is strict: where "part-time" follows the town the flag has to be undefined, and
  // false would fail.
  expect(roles[0]?.isPlaceLast).toBe(isPlaceLast);
});

test("a Thai word that needs another goes on in the next line", () => {
  const { skills } = readResume(
    printed(["20|*Lea Ott", "", "20|*ทักษะ", "20|SAP B1", "20|ระบบเอกสารกรมการค้าต่าง", "20|ประเทศ", "20|Canva"]),
  );
  // Thai puts no blanks between words, so the two lines are joined without one. The short lines
  // "SAP B1" and "Canva" around them must stay skills of their own.
  expect(skills.map(({ text }) => text)).toEqual(["SAP B1", "ระบบเอกสารกรมการค้าต่างประเทศ", "Canva"]);
});

test.each([
  ["Experience", "Machine Operator", "(Contract)", "Okapi Staffing Ltd, Leeds", "Okapi Staffing Ltd / Leeds"],
  [
    "Berufserfahrung",
    "Maschinenbediener",
    "(Zeitarbeit)",
    "Okapi Personal GmbH, Nienburg",
    "Okapi Personal GmbH / Nienburg",
  ],
  ["Berufserfahrung", "Gärtnerin", "(Saison)", "Gartenbau Okapi, Verden (Aller)", "Gartenbau Okapi / Verden (Aller)"],
  ["ประสบการณ์ทำงาน", "เจ้าหน้าที่ QC อาวุโส", "(Senior QC)", "บริษัท นกฮูกฟู้ดส์ จำกัด จ.ระยอง", "บริษัท นกฮูกฟู้ดส์ จำกัด / จ.ระยอง"],
])(
  "%s: what stands in brackets behind a title stays there, in whatever type: %s %s",
  (heading, title, note, employer, names) => {
    // Puts the note one blank behind the title, at 5 units a character: "Gärtnerin" has 9, so its
    // note starts at 160 + 5 * 10 = 210. It has no star, so the bold type ends with the title.
    const behind = 160 + 5 * (title.length + 1);
    const { roles } = readResume(
      printed([
        ...["40|*Lea Ott", "", `40|*${heading}`, `40|03/2019 – 06/2022   160|*${title}   ${behind}|${note}`],
        ...[`160|${employer}`, "160|- Okapi"],
      ]),
    );
    // In "Verden (Aller)" the brackets are part of the town, so they must end up in the place and
    // not beside "(Saison)" in the title.
    expect(roles.map(({ title, organisation, place }) => [title, `${organisation} / ${place}`])).toEqual([
      [`${title} ${note}`, names],
    ]);
  },
);

test("a Thai resort or guest house below a title employed somebody", () => {
  const { roles } = readResume(
    printed([
      ...["40|*สมชาย ใจดี", "", "40|*ประวัติการทำงาน", "", "40|*Receptionist", "40|นกฮูก บีช รีสอร์ท อ่าวไทร จ.ตราด (40 ห้อง)"],
      ...["40|พ.ย. 2566 – ปัจจุบัน", "46|• รับจองห้องทางโทรศัพท์", "46|• ปิดยอดประจำกะ", "+20", "40|*พนักงานต้อนรับ"],
      ...["40|บ้านสวนกระต่าย เกสต์เฮาส์ จ.ตราด (9 ห้อง)", "40|มิ.ย. 2565 – ต.ค. 2566", "46|• ดูแลแขกคนเดียวในแต่ละกะ", "+20"],
      ...["40|*ขายขนมออนไลน์", "40|2564 – พ.ค. 2565 (ช่วงโรงแรมไม่รับคน)"],
    ]),
  );
  // The counts cover the marked points alone. An employer that was not recognised as one could
  // show up as an extra line, and so could the remark in brackets behind the last dates.
  expect(roles.map(({ title, lines }) => [title, lines.length])).toEqual([
    ["Receptionist", 2],
    ["พนักงานต้อนรับ", 1],
    ["ขายขนมออนไลน์", 0],
  ]);
});

test("where dates stand above each job, so may 'before that', and a title there may read like a sentence", () => {
  const { roles } = readResume(
    printed([
      ...[
        "40|*Ann Lee",
        "",
        "40|*Work",
        "40|*2019 – now",
        "40|*Payroll Officer, Okapi Ltd",
        "40|Weekly pays and super.",
      ],
      ...["", "40|*2017 – 2019", "40|*Temp accounts roles, through Rigg Street Staffing", "40|A school and a council."],
      ...["", "40|*BEFORE THAT", "40|Call centre, video shop"],
    ]),
  );
  // The title as written is preferred where there is one. "BEFORE THAT" stands where the other
  // jobs have their dates, and is joined with the line below it into one title.
  expect(roles.map(({ title, written }) => written?.title ?? title)).toEqual([
    "Payroll Officer",
    "Temp accounts roles, through Rigg Street Staffing",
    "Before that: Call centre, video shop",
  ]);
});

test.each([
  ["Okapi Foods Ltd, Leeds   2018 – present", "Team Leader since March 2021, before that Clerk"],
  ["Okapi GmbH, Köln   07/2018 – heute", "seit 2021 Teamleiter, zuvor Sachbearbeiter"],
  ["บริษัท นกฮูก จำกัด   ก.ค. 2561 - ปัจจุบัน", "หัวหน้าคลัง (ตั้งแต่ ม.ค. 2564) เดิม เจ้าหน้าที่คลัง"],
])("“%s” dates the job, and not since when it has been “%s”", (employer, title) => {
  // Three blanks part the columns in the table above. The name goes to the left edge and the dates
  // to 350, so the range stands on the employer's row and the "since" date on the title's.
  const [name = "", dates = ""] = employer.split("   ");
  const { roles } = readResume(
    printed(["40|*Ann Lee", "", "40|*Work experience", "", `40|${name}   350|${dates}`, `40|${title}`, "50|• Won"]),
  );
  expect(roles.map((role) => [role.title, role.period?.written])).toEqual([[title, dates]]);
});

test("an employer with a line on what it does is no post, and centred lines are no points", () => {
  const jobsOf = (...lines: string[]) =>
    readResume(printed(["40|*Ann Lee", "", "40|*Work", "", ...lines])).roles.map(({ title, organisation, lines }) =>
      [title, organisation, ...lines.map(({ text }) => text)].join(" | "),
    );
  // The line on claims software stands between the employer and the first post. It must become
  // neither a role nor a point, and both posts below still get the employer.
  expect(
    jobsOf(
      ...["40|*Okapi Insurance Systems, Leeds", "40|Claims software for 40 insurers, 350 staff"],
      ...["40|*Test Lead · 2021 – now", "52|• Planned releases", "40|*Tester · 2018 – 2021", "52|• Wrote scripts"],
    ),
  ).toEqual([
    "Test Lead | Okapi Insurance Systems | Planned releases",
    "Tester | Okapi Insurance Systems | Wrote scripts",
  ]);
  // Centres a text on 300 at 5 units a character, leaving out the star, which is not printed.
  // "Hygienist, 2017 to 2020" has 23 characters and starts at 242.5; "Okapi Dental, Leeds" has 19
  // and starts at 252.5. The employer thus looks indented below its title, as a point would.
  const centred = (text: string) => `${300 - 2.5 * text.replace("*", "").length}|${text}`;
  expect(
    jobsOf(
      ...[centred("*Hygienist, 2017 to 2020"), centred("Okapi Dental, Leeds"), "52|• Cleanings"],
      ...[centred("*Dental Assistant, 2014 to 2017"), centred("Dr. R. Heron Dentistry"), "52|• X-rays"],
      ...[centred("*Receptionist, 2012 to 2014"), centred("Dr. R. Heron Dentistry")],
    ),
  ).toEqual([
    "Hygienist | Okapi Dental | Cleanings",
    "Dental Assistant | Dr. R. Heron Dentistry | X-rays",
    "Receptionist | Dr. R. Heron Dentistry",
  ]);
});
