/*
 * Checks that lines under a heading for certificates become one passage each, with issuer and date
 * behind the name, however they are set. The first table compares the texts read from plain lines;
 * the second reads a print and makes sure that courses do not end up under the school above them.
 */
import { expect, test } from "vitest";
import { readResume } from "../read";
import { printed } from "../testing/printed";
import { readWhole } from "../testing/read-whole";

test.each([
  ["Certificates⏎First Aid⏎Red Cross⏎2019⏎CKA⏎Okapi⏎2020", ["First Aid, Red Cross, 2019", "CKA, Okapi, 2020"]],
  ["Certificates⏎PMP   2019⏎PMI⏎CSM   2018⏎Nightjar", ["PMP, 2019, PMI", "CSM, 2018, Nightjar"]],
  ["Certificates⏎• PMP, 2019⏎• CSM⏎• CKA, 2020⏎• ITIL", ["PMP, 2019", "CSM", "CKA, 2020", "ITIL"]],
  ["Certificates⏎BLS, ACLS   •   CMSRN, 2021 • WTA, 2016", ["BLS, ACLS", "CMSRN, 2021", "WTA, 2016"]],
  ["Certificates⏎• ใบขับขี่⏎• Internal Auditor⏎• First Aid", ["ใบขับขี่", "Internal Auditor", "First Aid"]],
  [
    "Certificates⏎Food hygiene (2019)⏎Leading at Okapi Ltd (2020)",
    ["Food hygiene (2019)", "Leading at Okapi Ltd (2020)"],
  ],
  ["Weiterbildung⏎2019⏎Kinesiotaping⏎2010⏎Atemtherapie", ["Kinesiotaping, 2019", "Atemtherapie, 2010"]],
  ["Weiterbildung⏎2019   AdA-Schein IHK⏎2010   Staplerschein", ["AdA-Schein IHK, 2019", "Staplerschein, 2010"]],
  [
    "Certificates⏎Blasting, Ulm, 2012⏎First aid⏎Digger up to 20 t⏎Crane⏎⏎Clean licence",
    ["Blasting, Ulm, 2012", "First aid", "Digger up to 20 t", "Crane", "Clean licence"],
  ],
  ["Awards & Certifications⏎• Certified Buyer⏎• Best Buyer", ["Certified Buyer"]],
])("the certificates in %s", (text, certificates) => {
  expect(readWhole(`Ann Lee⏎${text}`).certificates.map(({ text }) => text)).toEqual(certificates);
});

test.each([
  ["EDUCATION", "2012   110|Leaving Certificate, Okapi College, Leeds", "Short courses", "Manual Handling (2025)"],
  ["AUSBILDUNG", "2012   110|Lehre als Bäckerin, Bäckerei Okapi, Leer", "Kurze Lehrgänge", "Staplerschein (2025)"],
  ["การศึกษา", "2555   110|ปวส. การบัญชี วิทยาลัยเทคนิคชลบุรี", "การอบรม", "การปฐมพยาบาล (2566)"],
])("courses under a smaller heading of their own belong to no school above: %s", (heading, school, courses, course) => {
  // The Thai heading is the fallback, so a further language needs its own key here. `work` is used
  // again below to find the runs that are enlarged.
  const work = { EDUCATION: "EXPERIENCE", AUSBILDUNG: "BERUFSERFAHRUNG" }[heading] ?? "ประสบการณ์ทำงาน";
  const print = printed([
    ...["40|*Lea Ott", "40|lea.ott@example.org", "", `40|*${work}`, "40|2015 – 2020   110|Okapi Ltd, Leeds", ""],
    ...[`40|*${heading}`, `40|${school}`, "+20", `40|*${courses}`, `46|- ${course}`, "46|- Excel"],
  ]).map((run) => ([work, heading].includes(run.text) ? { ...run, size: 12 } : run));
  const { education, certificates } = readResume(print);
  // One empty list means exactly one school, with no course among its lines.
  expect(education.map(({ lines }) => lines)).toEqual([[]]);
  expect(certificates.map(({ text }) => text)).toEqual([course, "Excel"]);
});
