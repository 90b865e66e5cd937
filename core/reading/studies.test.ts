/*
 * Puts short education sections through the whole reader and checks what comes out: degree and
 * school, period, notes, and what goes to the certificates instead. Each case is one string, with
 * ⏎ between the lines of the résumé and wide gaps between its columns. Most results are compared
 * as "title @ school", where an empty half means that this part was not found. Because the whole
 * reader runs, a change in how lines or dates are read can fail here too.
 */
import { expect, test } from "vitest";
import { readWhole } from "./testing/read-whole";

// "Bachelor of Arts" does not say in what, so "History" beside it is joined on; "First Class" is a
// remark and is not. "Master thesis on fish" begins like a degree, but "thesis" marks it as a
// remark, and the title stays empty. "High School Diploma" loses its first two words before the
// check for a school, so that it is not taken for one. "distance learning" begins with a small
// letter and therefore goes to the title, not to the school.
test.each([
  ["Leeds University   2010 – 2014⏎History⏎Bachelor of Arts", "Bachelor of Arts, History @ Leeds University"],
  ["Leeds College   2010 – 2014⏎• Cookery⏎• Diploma", "Diploma, Cookery @ Leeds College"],
  ["Leeds College   2010 – 2014⏎• BA in History⏎• Rowed", "BA in History @ Leeds College"],
  ["Leeds College   2010 – 2014⏎• Rowed in the first boat.⏎• Master thesis on fish", " @ Leeds College"],
  ["BSc | Leeds University | First Class | 2014", "BSc @ Leeds University"],
  ["2010 – 2014⏎Qualification   HND Logistics⏎Institute   Okapi College", "HND Logistics @ Okapi College"],
  ["Nightjar   2014⏎B.Com", "B.Com @ Nightjar"],
  ["BA History, Leeds University, 2011⏎March 3, 2021   Ann Lee · Résumé   1", "BA History @ Leeds University"],
  ["2014   Nursing⏎M.A. · Leeds", "M.A., Nursing @ "],
  ["Boise College   Expected Graduation: May 2026⏎BSc in Nursing⏎Rank: 4/90", "BSc in Nursing @ Boise College"],
  ["Valley High School, Elk Grove, California⏎2016 – 2020", " @ Valley High School"],
  [
    "Valley High School   2020⏎• High School Diploma in progress",
    "High School Diploma in progress @ Valley High School",
  ],
  ["1999   Todmorden High School, 5 GCSEs inc. Maths", "5 GCSEs inc. Maths @ Todmorden High School"],
  ["Meisterprüfung im Friseurhandwerk⏎HWK Ulm   2016", "Meisterprüfung im Friseurhandwerk @ HWK Ulm"],
  ["2017   Meisterschule⏎Handwerkskammer Ulm⏎Abschluss: Malermeister", "Malermeister @ Handwerkskammer Ulm"],
  [
    "2016   Anerkennung als Altenpfleger⏎• Regierung von Oberbayern, München",
    "Anerkennung als Altenpfleger @ Regierung von Oberbayern",
  ],
  ["Meisterschule Maschinenbau   2011 – 2013⏎WIFI Innsbruck", "Meisterschule Maschinenbau @ WIFI Innsbruck"],
  ["2007 – 2010   Ausbildung zur Köchin⏎Gasthof Vogt, Jena", "Ausbildung zur Köchin @ Gasthof Vogt"],
  ["2008   Gymnasium am Markt, Hameln⏎Abitur (Note: 2,1)", "Abitur @ Gymnasium am Markt"],
  ["Office Work – Sales   (diploma), Collège Okapi   2015", "Office Work – Sales (diploma) @ Collège Okapi"],
  ["2018   Grundkurs Einkauf, okapi.ch (6 Tage)", "Grundkurs Einkauf @ okapi.ch (6 Tage)"],
  ["1988 – 1992   Ausbildung zum Gärtner, abgeschlossen", "Ausbildung zum Gärtner @ "],
  ["School   Okapi College, Leeds⏎Highest grade passed   Grade 12 (Matric), 2025", "Grade 12 (Matric) @ Okapi College"],
  ["Examination   University / Board, Year, Result⏎B.Com   Okapi College, 2015, 8.1 CGPA", "B.Com @ Okapi College"],
  ["Abitur", "Abitur @ "],
  [
    "2021   QQI Level 6 Childcare, Ennis (evening course) - Distinction",
    "QQI Level 6 Childcare, Ennis (evening course) - Distinction @ ",
  ],
  [
    "A levels: Biology (C), History (B), Hadley Sixth Form, 2013",
    "A levels: Biology (C), History (B) @ Hadley Sixth Form",
  ],
  ["Okapi Academy, Leeds: 6 GCSEs including Maths, 2016", "6 GCSEs including Maths @ Okapi Academy"],
  ["Certificate in Feline Nursing, distance learning, 2024", "Certificate in Feline Nursing, distance learning @ "],
  ["2005 – 2008   Ausbildung Maler und Lackierer, Gesellenbrief", "Ausbildung Maler und Lackierer, Gesellenbrief @ "],
  ["Security+   2021, renewed 2024", "Security+ @ "],
  ["2562   วิทยาลัยเทคนิคลำพูน⏎ปวส. ช่างยนต์", "ปวส. ช่างยนต์ @ วิทยาลัยเทคนิคลำพูน"],
])("degree and school in %s", (text, study) => {
  const { education } = readWhole(`Ann Lee⏎Education⏎${text}`);
  // One entry is expected from each case, so a line split off as a second study fails it too.
  expect(education.map(({ title, organisation }) => `${title} @ ${organisation}`)).toEqual([study]);
});

// The word stands where an end date would: "dato" leaves the period open, while the other two tell
// how the course ended and must not make it last until now.
test.each([
  ["2019 – dato", true],
  ["2019 – completed", false],
  ["2019 – abgebrochen", false],
])("what stands behind the dash of “%s” may say until when, or how it ended", (dates, isPresent) => {
  const { education } = readWhole(`Ann Lee⏎Education⏎${dates}   BSc Physics, Leeds University`);
  expect(Boolean(education[0]?.period?.end.present)).toBe(isPresent);
});

test("a figure in a table is told with the name of its column", () => {
  const { education } = readWhole(
    "Ann Lee⏎Education⏎Year          Qualification       Institute       Mark⏎2015 – 2018   Diploma in Baking   Okapi College   82",
  );
  // The list must hold just this entry, but fields that are not named here are not compared. Year,
  // qualification and institute have fields of their own; 82 has none, and would mean nothing
  // without "Mark" before it.
  expect(education).toMatchObject([{ title: "Diploma in Baking", organisation: "Okapi College", notes: ["Mark 82"] }]);
});

// Studies stay in education, and other trainings move to the certificates with their whole text,
// such as "Forklift licence, refreshed 2024". Six points in a row can be two studies of three
// points each: degree, school, years. "Gesellenprüfung: befriedigend" opens no study of its own
// and appears in neither list.
test.each([
  [
    "• NVQ Level 2 in Care (2022)⏎• Lifting, refreshed May 2026⏎• Fire Safety⏎• GCSEs – Leeds High School",
    ["NVQ Level 2 in Care @ ", "GCSEs @ Leeds High School"],
    ["Lifting, refreshed May 2026", "Fire Safety"],
  ],
  [
    "BA History, Leeds University, 2012 – 2015⏎• Rowed⏎A levels, Valley High School, 2012⏎First Aid Certificate (current)",
    ["BA History @ Leeds University", "A levels @ Valley High School"],
    ["First Aid Certificate (current)"],
  ],
  [
    "NVQ Level 2 in Care, 2012⏎NVQ Level 3 in Care, 2016⏎GCSEs x 6",
    ["NVQ Level 2 in Care @ ", "NVQ Level 3 in Care @ ", "GCSEs x 6 @ "],
    [],
  ],
  [
    "Leeds High School, 1991 – 1996, GCSEs⏎NVQ Level 2 in Care, 2018⏎First Aid at Work, 2023⏎Disability awareness, 2022",
    ["GCSEs @ Leeds High School", "NVQ Level 2 in Care @ ", "First Aid at Work @ ", "Disability awareness @ "],
    [],
  ],
  [
    "NVQ Level 2 in Warehousing, 2020⏎Forklift licence, refreshed 2024⏎6 GCSEs, Leeds High School, 2016",
    ["NVQ Level 2 in Warehousing @ ", "6 GCSEs @ Leeds High School"],
    ["Forklift licence, refreshed 2024"],
  ],
  [
    "2002 – 2006   Ausbildung zum Tischler⏎Tischlerei Vogt, Jena⏎Gesellenprüfung: befriedigend⏎1996 – 2002   Realschule Jena",
    ["Ausbildung zum Tischler @ Tischlerei Vogt", " @ Realschule Jena"],
    [],
  ],
  [
    "• BA History⏎• Leeds University⏎• 2012 – 2015⏎• A levels⏎• Valley High School⏎• 2010 – 2012",
    ["BA History @ Leeds University", "A levels @ Valley High School"],
    [],
  ],
  [
    "Joinery (Okapi College of Trades)⏎Site card (blue) expires 08/2028⏎Ladder towers⏎GCSEs in Maths, English and Art",
    ["Joinery (Okapi College of Trades) @ ", "GCSEs in Maths, English and Art @ "],
    ["Site card (blue) expires 08/2028", "Ladder towers"],
  ],
  [
    "Valley School Diploma, Leeds, 1986⏎Early Childhood Care, Okapi College (1 year, not completed)",
    ["Valley School Diploma @ ", "Early Childhood Care @ Okapi College (1 year, not completed)"],
    [],
  ],
  [
    "ป.6 โรงเรียนบ้านอัลเดอร์⏎กศน. ม.3 (2555)⏎อบรมผู้สัมผัสอาหาร (2568)",
    ["ป.6 @ โรงเรียนบ้านอัลเดอร์", "กศน. ม.3 @ ", "อบรมผู้สัมผัสอาหาร @ "],
    [],
  ],
])("qualifications that fill a line each in %s", (text, studies, trainings) => {
  const { education, certificates } = readWhole(`Ann Lee⏎Education⏎${text}`);
  expect(education.map(({ title, organisation }) => `${title} @ ${organisation}`)).toEqual(studies);
  // Compared even where nothing is expected, so that a study cannot turn up as a training as well.
  expect(certificates.map(({ text }) => text)).toEqual(trainings);
});

test("an abbreviation among titles in small letters keeps its capitals; where all titles have them, none does", () => {
  const titles = (text: string) => readWhole(`Ann Lee⏎⏎Education⏎${text}`).education.map(({ title }) => title);
  // The small letters of the diploma show that capitals are not the style of all titles here, so
  // those of "WHMIS" are its own. In the next check both titles are in capitals throughout, and
  // "ABITUR" is rewritten.
  expect(titles("Diploma in Nursing, Leeds College, 2011⏎WHMIS   2025")).toContain("WHMIS");
  expect(titles("DIPLOMA IN NURSING, Leeds College, 2011⏎ABITUR, Valley High School, 2008")).toContain("Abitur");
});

test("what somebody has been since a year holds no course of a later one", () => {
  // "Since 2018" has no end, so by its dates alone it would cover the workshop of 2022. All three
  // must stay entries of their own, in the order of the text.
  const { education } = readWhole(
    "Ann Lee⏎Education⏎Diploma in Law   2017⏎Okapi College, Leeds⏎⏎Commissioner for Oaths, Province of Manitoba   Since 2018⏎⏎Probate Workshop (one day)   2022",
  );
  expect(education.map(({ period }) => period?.written)).toEqual(["2017", "Since 2018", "2022"]);
});
