import { expect, test } from "vitest";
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
  ["Weiterbildung⏎2019   AdA-Schein IHK⏎2010   Staplerschein", ["AdA-Schein IHK, 2019", "Staplerschein, 2010"]],
  [
    "Certificates⏎Blasting, Ulm, 2012⏎First aid⏎Digger up to 20 t⏎Crane⏎⏎Clean licence",
    ["Blasting, Ulm, 2012", "First aid", "Digger up to 20 t", "Crane", "Clean licence"],
  ],
  ["Awards & Certifications⏎• Certified Buyer⏎• Best Buyer", ["Certified Buyer"]],
])("the certificates in %s", (text, certificates) => {
  expect(readWhole(`Ann Lee⏎${text}`).certificates.map(({ text }) => text)).toEqual(certificates);
});
