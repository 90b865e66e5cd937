/*
 * Checks the reading of profile files from CSV rows up to readProfileFile. The lower tests fix how
 * cells, headers and short rows are treated; the upper ones pass built files through the whole
 * path and compare the profile, the text or the error. The files are made in memory from the
 * shared export tables.
 */
import { expect, test } from "vitest";
import { exportTables, PROFILE_CSV, zipOf } from "../testing/export-files";
import { ceCsvObjects, ceCsvRows } from "./csv";
import { readProfileFile } from "./profile-file";

/** The test's page has files that cannot be read back. */
function fileOf(name: string, content: string | Uint8Array<ArrayBuffer>): File {
  // Encoding first gives the File its true size in bytes, on which the size limits depend, while
  // reading is answered by the two replaced methods.
  const bytes = typeof content === "string" ? new TextEncoder().encode(content) : content;
  return Object.assign(new File([bytes], name), {
    arrayBuffer: async () => bytes.buffer,
    text: async () => String(content),
  });
}

// The first case joins a byte order mark, a comma, doubled quotes and a line break within quotes,
// and a last row without a line end. Its row " , " holds only blanks and is dropped. The second
// has lone carriage returns as line ends and keeps the empty cell after a trailing comma.
test.each([
  ['\ufeffa,"b, ""c""\nd"e\r\n , \r\nf', [["a", 'b, "c"\nde'], ["f"]]],
  [
    "a, b\rc,\r",
    [
      ["a", " b"],
      ["c", ""],
    ],
  ],
  ["", []],
])("the rows of %j", (text, rows) => expect(ceCsvRows(text)).toEqual(rows));

// "Thai" lacks a second cell and gets "" for level; "more" stands beyond the two columns and is
// cut.
test("the header is found below notes, and rows are cut or filled to it", () => {
  expect(ceCsvObjects("Notes: private\n Name ,Level\n Thai \nGerman,C1,more", "name")).toEqual([
    { name: "Thai", level: "" },
    { name: "German", level: "C1" },
  ]);
});

test("an export becomes a profile and its text, wherever its tables lie", async () => {
  // Positions are taken out to be put back in a folder under an upper-case name. "MyPositions.csv"
  // comes first in the archive, so a looser match on names would bring the astronaut into the
  // text.
  const { "Positions.csv": positions, ...others } = exportTables();
  const archive = zipOf({
    "MyPositions.csv": "Title\nAstronaut",
    ...others,
    "export/POSITIONS.CSV": positions,
    "Education.csv": "School Name,Start Date,End Date,Degree Name\nUniversidade do Porto,,2009,BSc\n,2001,2002,None",
    "Projects.csv": "Title,Description,Started On,Finished On\nNight gate,Opened it,2020,",
    "Languages.csv": "Name,Proficiency\nPortuguese,Native\nEnglish,",
    "Certifications.csv": "Name,Authority\nGreen Belt,ASQ",
  });
  const { text, profile, ...rest } = await readProfileFile(fileOf("export.ZIP", archive));
  expect(rest).toEqual({ fileName: "export.ZIP", export: true });
  expect(profile?.importCoverage).toMatchObject({
    profileOnly: false,
    files: expect.arrayContaining(["export/POSITIONS.CSV"]),
  });
  // The education row without a school is gone, the open position ends in "Present" but the open
  // project does not, and English stands without brackets because it has no proficiency.
  expect(text).toBe(`LINKEDIN PROFILE
Name: Rafael Duarte
Headline: Operations Manager at Porto Cargo
Location: Porto, Portugal
Industry: Logistics

About
I keep goods and people moving.

Experience
- Operations Manager | Porto Cargo | Apr 2019 – Present | Porto
  Runs 3 terminals, day and night.
- Warehouse Clerk | Atlantic Fruits | Jun 2009 – Jan 2014 | Matosinhos

Education
- Universidade do Porto | BSc | 2009

Projects
- Night gate | 2020
  Opened it

Skills: SAP, Team Leadership
Certifications: Green Belt, ASQ
Languages: Portuguese (Native), English`);
});

test("Profile.csv alone is a profile without positions; another table goes on as its text", async () => {
  expect((await readProfileFile(fileOf("Profile.CSV", PROFILE_CSV))).profile).toMatchObject({
    name: "Rafael Duarte",
    exportFields: [{ "birth date": "Mar 3, 1985" }],
    importCoverage: { files: ["Profile.CSV"], profileOnly: true },
  });
  const text = exportTables()["Positions.csv"];
  // toEqual passes over undefined properties, so the absent profile need not be listed.
  expect(await readProfileFile(fileOf("Positions.csv", text))).toEqual({
    text,
    fileName: "Positions.csv",
    export: true,
  });
});

const TOO_MUCH = "far more than a LinkedIn profile";

test.each([
  ["pdf", PROFILE_CSV, "Upload a PDF, a DOCX, a CSV"],
  ["large.pdf", new Uint8Array(9_437_184), "That file is 9.0 MB. The limit is 8 MB."],
  ["empty.zip", "", "That file is empty."],
  ["short.csv", "x".repeat(79), "almost no readable text"],
  ["renamed.zip", PROFILE_CSV, "isn't a ZIP LinkedIn created"],
  [
    "other.zip",
    zipOf({ "Skills.csv": "Name\nSAP", "Profile.csv": "First Name,Headline" }),
    "has no Profile.csv or Positions.csv",
  ],
  ["bomb.zip", zipOf({ "Profile.csv": "0".repeat(2_000_000) }), TOO_MUCH],
  ["rows.csv", "a,b\n".repeat(100_000), TOO_MUCH],
])("%s ends in a sentence", async (name, content, sentence) => {
  await expect(readProfileFile(fileOf(name, content))).rejects.toThrow(sentence);
});
