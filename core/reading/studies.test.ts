import { expect, test } from "vitest";
import { readWhole } from "./testing/read-whole";

test.each([
  ["Leeds University   2010 – 2014⏎History⏎Bachelor of Arts", "Bachelor of Arts, History @ Leeds University"],
  ["Leeds College   2010 – 2014⏎• Cookery⏎• Diploma", "Diploma, Cookery @ Leeds College"],
  ["Leeds College   2010 – 2014⏎• BA in History⏎• Rowed", "BA in History @ Leeds College"],
  ["Leeds College   2010 – 2014⏎• Rowed in the first boat.⏎• Master thesis on fish", " @ Leeds College"],
  ["BSc | Leeds University | First Class | 2014", "BSc @ Leeds University"],
  ["2010 – 2014⏎Qualification   HND Logistics⏎Institute   Okapi College", "HND Logistics @ Okapi College"],
  ["Nightjar   2014⏎B.Com", "B.Com @ Nightjar"],
  ["BA History, Leeds University, 2011⏎March 3, 2021   Ann Lee · Résumé   1", "BA History @ Leeds University"],
])("degree and school in %s", (text, study) => {
  const { education } = readWhole(`Ann Lee⏎Education⏎${text}`);
  expect(education.map(({ title, organisation }) => `${title} @ ${organisation}`)).toEqual([study]);
});
