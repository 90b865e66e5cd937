/*
 * Checks the reading of résumés from end to end, from a file or a short text to the finished
 * profile. Two folders of sample files are compared with lists of expected fields, and the result
 * is a map from file name to whatever went wrong, so that one run shows the trouble of all files
 * at once. A table of short texts then pins single decisions, each on just the fields it concerns.
 * The last tests cover extreme input: one very long line, and a text that says almost nothing.
 */
import { readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import * as pdfReader from "pdfjs-dist/legacy/build/pdf.mjs";
import { expect, test } from "vitest";
import { ceReadDocx } from "../../../client/intake/read-docx";
import fileFields from "../../../e2e/resumes/expected.json";
import { printOf } from "../../reading/print/runs";
import { readResume } from "../../reading/read";
import { unaccountedIn } from "../../reading/testing/accounting";
import { atsReadPdf } from "../pdf-text";
import { missesOf, WRITTEN_ON } from "../testing/profile-fields";
import textFields from "../testing/resumes/expected.json";
import { atsProfileFromText } from "./profile";

const FILES = fileURLToPath(new URL("../../../e2e/resumes/", import.meta.url));
const TEXTS = fileURLToPath(new URL("../testing/resumes/", import.meta.url));

/** Pictures of text are recognised by the backend, and a locked file is read by nobody. */
const { "scan.pdf": _scan, "locked.pdf": _locked, ...readable } = fileFields;

/**
 * Brings each kind of file into what atsProfileFromText accepts: a PDF as its print, the others as
 * a string. A PDF that yields no print counts as empty text, so it is compared like the rest
 * instead of stopping the run. What is neither PDF nor DOCX is decoded as UTF-8.
 */
async function textOf(path: string) {
  const bytes = readFileSync(path);
  if (path.endsWith(".pdf")) return printOf((await atsReadPdf(bytes, pdfReader)).pageItems) ?? "";
  if (path.endsWith(".docx")) return (await ceReadDocx(new File([bytes], "word.docx"))).text;
  return bytes.toString();
}

/**
 * The keys of the expected fields are file names and are joined directly to the folder, which must
 * therefore end in a slash. Only files listed there are read; a sample without an entry goes
 * unnoticed.
 */
async function misses(folder: string, expected: Record<string, Record<string, unknown>>) {
  const found: Record<string, string[]> = {};
  for (const [name, fields] of Object.entries(expected)) {
    const resume = await textOf(folder + name);
    // Two checks share one list: fields that differ from the expected ones, and what the reading
    // itself leaves unaccounted for. The fixed day keeps jobs that run until today from growing
    // longer with every run.
    const wrong = [
      ...missesOf(atsProfileFromText(resume, { today: WRITTEN_ON }), fields),
      ...unaccountedIn(readResume(resume)),
    ];
    // Files without trouble get no key, so an empty object means that everything passed.
    if (wrong.length) found[name] = wrong;
  }
  return found;
}

// Fifteen fields a résumé. What is listed is what the reading gets wrong or does not account for.
test("files of every kind are read into the right fields", async () => {
  expect(await misses(FILES, readable)).toEqual({});
});

test("résumés written in many ways are read into the right fields", async () => {
  // The comparison is exact in both directions: a new miss fails the test, and so does a reading
  // that gets these schools right, in which case the entry has to go.
  expect(await misses(TEXTS, textFields)).toEqual({ "trades.txt": ["schools"] });
});

// Each row is a text and the part of the profile that it decides. The sums of years show how
// periods add up: 2003 – 2011 and 2012 – 2020 give 17, the span from 2003 to 2020 without a gap,
// while 2002 to 2013 plus 2016 to 2020 gives 11 + 4 = 15. With months, 09/2010 – 08/2014 and
// 09/2014 – 08/2020 are 4 + 6 = 10. A dated job inside a bullet leaves the years at null rather
// than 5.
test.each([
  ["Jörg Koch\njoerg.koch@example.de", { name: "Jörg Koch", headline: "" }],
  ["Sous Chef\nbookings.chef@example.org", { name: "", headline: "Sous Chef" }],
  ["URSULA VON DER HEIDE", { name: "Ursula von der Heide" }],
  [
    "Experience\nBuyer / Harbour Foods 2019 – 2020\nDesigner / Developer, Okapi 2017 – 2018",
    { jobTitles: ["Buyer", "Designer / Developer"] },
  ],
  ["Berufserfahrung\nEmpfangschefin, Hotel Isar 2019 – 2020", { seniority: "Lead" }],
  ["Experience\nSous Chef, Hotel Isar 2016 – 2020", { seniority: "" }],
  [
    "Ann Lee\n\nProfil\nImkermeisterin mit 130 Völkern.\n\nBerufserfahrung\nImkerei Tannhof, Ulm – selbständig\n2011 bis heute\n\nStadtbücherei Ulm – Bibliothekarin\n2005 – 2011",
    { headline: "Imkermeisterin", jobTitles: ["Bibliothekarin"] },
  ],
  [
    "Reto Arnold\nRope splicer, trained butcher\n\nExperience\nRope splicer, Tell Ropes Ltd 2012 – 2020\nButcher, Dorfladen AG 2003 – 2011",
    { headline: "Rope splicer", seniority: "", years: 17 },
  ],
  [
    "Experience\nHead ice maker, Prairie Curling Club 2016 – 2020\nSchool custodian, Crocus School 2004 – 2013\nAssistant ice maker, Okapi Rinks 2002 – 2003",
    { headline: "Head ice maker", seniority: "Lead", years: 15 },
  ],
  ["Ann Lee\n14 Reed Lane, Levin 5510 - 021 555 0139", { phone: "021 555 0139" }],
  [
    "ประสบการณ์ทำงาน\nโรงงานปลากระป๋องแห่งหนึ่ง\nก.พ. 2558 - ปัจจุบัน\n- คัดปลา",
    { headline: "", workHistory: [{ title: "", company: "โรงงานปลากระป๋องแห่งหนึ่ง" }] },
  ],
  [
    "Experience\nWhen      Where                    What I did\n2016 - 2020      Puniu Dairy Ltd      Process operator",
    { workHistory: [{ title: "Process operator", company: "Puniu Dairy Ltd" }] },
  ],
  [
    "ประสบการณ์ทำงาน\n2562 - ปัจจุบัน   ปางช้างดอยดี จ.ลำปาง ควาญช้าง ต่อมาเป็นหัวหน้าควาญ",
    { headline: "ควาญช้าง", jobTitles: ["ควาญช้าง"] },
  ],
  ["โปรแกรม\nIllustrator\nProcreate", { skills: ["Illustrator", "Procreate"] }],
  [
    "Experience\nShop assistant, Reed's Corner, Tralee, Co. Kerry 2019 – 2022",
    { workHistory: [{ company: "Reed's Corner" }] },
  ],
  [
    "Berufserfahrung\n08/2003 – 01/2008   Bauzeichnerin, Planungsbüro Anna Roth, Baunatal\n   Entwürfe, Bauanträge, Empfang",
    { workHistory: [{ company: "Planungsbüro Anna Roth", details: ["Entwürfe, Bauanträge, Empfang"] }] },
  ],
  [
    "Education\nLevel 2 Food Preparation, 2007\nLevel 3 Food Safety in Catering, 2019\nAllergen Awareness 2021\n• Enhanced DBS",
    { certifications: ["Enhanced DBS"] },
  ],
  ["Skills\nKnitting, dyeing\nAvailable: from May, also part-time", { skills: ["Knitting", "dyeing"] }],
  ["ทักษะ\nทอผ้า, ย้อมผ้า\nเริ่มงานได้หลังสงกรานต์", { skills: ["ทอผ้า", "ย้อมผ้า"] }],
  ["Bewerberin: Lena Vogt, 98693 Ilmenau\nMobil 0171 3920053", { name: "Lena Vogt", location: "Ilmenau" }],
  [
    "Experience\nThatcher, Reed & Sons 09/2014 – 08/2020\nApprentice thatcher, Reed & Sons 09/2010 – 08/2014",
    { years: 10 },
  ],
  [
    "Berufserfahrung\nWildhüter, Amt für Wald 09/2014 – 08/2020\nAusbildung Pflege HF, Spital Altdorf 09/2010 – 08/2014",
    { years: 10 },
  ],
  ["Experience\nCook, Hotel Isar 2016 – 2020\n• Fische, Wild, Saucen", { jobTitles: ["Cook"] }],
  [
    "Experience\nSnake catcher, Reed Rescue 2016 – 2020\n• Caught pythons, gave talks to an aged care home\n• Records in Excel",
    { skills: ["Excel"] },
  ],
  [
    "นายธีรเดช ดีงาม (ครูเดช)\nอ.บางปะหัน จ.ลำปาง\n\nประสบการณ์\n2557 – 2560  ช่างทำหัวโขน บ้านดีงาม\n- ปั้นหุ่น",
    { name: "นายธีรเดช ดีงาม (ครูเดช)", workHistory: [{ title: "ช่างทำหัวโขน", company: "บ้านดีงาม" }] },
  ],
  ["Experience\nBus driver, Okapi Coaches 2015 – 2020\n• Cook, Hotel Isar (2008 – 2014)", { years: null }],
  ["Skills\nAdobe InDesign, SAP PM", { skills: ["Adobe InDesign", "SAP PM"] }],
  ["Experience\nTeller 2019 – 2020\nStraits Bank, Singapore", { workHistory: [{ company: "Straits Bank" }] }],
  [
    "Experience\nBuyer, Acme 2019 – 2020\n• Cut the cost of two-\nstep deliveries\n• Won\nTools: Excel",
    { workHistory: [{ details: ["Cut the cost of two-step deliveries", "Won", "Tools: Excel"] }] },
  ],
])("words that could be taken for something else: %j", (text, fields) => {
  // Fields that a row does not name are not compared, but a named list must have the same length:
  // ["Cook"] also proves that "Wild" became no job title. No day is passed here, so the current
  // date applies, and rows that expect a number of years need periods that have ended.
  expect(atsProfileFromText(text)).toMatchObject(fields);
});

test("one endless line does not hold up the backend", () => {
  // The length is the point, not the name. A pattern that starts again at each of the 200,000
  // dashes and runs to the end of the line would need about 20 billion steps.
  expect(atsProfileFromText(`Ann Lee\nExperience\n2019 - 2020 X${"-".repeat(200_000)}x`).name).toBe("Ann Lee");
});

test("what a text does not say stays empty", () => {
  // Compares the whole profile, so a new field with a default value has to be added here. Unknown
  // years are null, not 0, and tidyText must be absent or undefined.
  expect(atsProfileFromText("Looking for work.")).toEqual({
    name: "",
    email: "",
    phone: "",
    headline: "",
    summary: "",
    jobTitles: [],
    skills: [],
    industries: [],
    location: "",
    locations: [],
    remotePreference: "",
    years: null,
    seniority: "",
    workHistory: [],
    education: [],
    certifications: [],
    languages: [],
    completeness: 0,
    file: { name: "" },
  });
});
