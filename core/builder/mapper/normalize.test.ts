/*
 * Runs the text mapper on short invented résumés and compares what comes out: the whole mapping
 * first, then name and headline, contact details and work entries by themselves. The tables put
 * their input into the test's title, so a failure shows the text that caused it.
 */
import { expect, test } from "vitest";
import { zmBuilderExperience } from "./experience";
import { zmBuilderNormalizeResume } from "./normalize";
import { zmBuilderContact } from "./person";

test("a résumé is mapped into person and sections", () => {
  const data = zmBuilderNormalizeResume(
    `Ann Walker\r\nLeeds, England\nDispatcher\nEmail: ann@example.org | +44 113 496 0000\nOpen to moving.
    Skills:\nExcel, SQL • Routing\nHobbies\n- Rowing\nLinks\nexample.org/ann
    Experience\nDispatcher at Kestrel, 03/2019 – 04/2023\n• Planned routes\nEducation`,
  );
  expect(data?.identity).toEqual({ name: "Ann Walker", headline: "Dispatcher" });
  // "Leeds, England" reads as a place, so the headline passes over it to "Dispatcher" and it is
  // left among the details. The numbers in "interests-1" and "other-2" come from one counter for
  // all plain lists. Education has no lines under it and gives no section.
  expect(data?.sections.map(({ id, column, items }) => [id, column, items])).toEqual([
    ["contact", "side", expect.arrayContaining([{ label: "Phone", value: "+44 113 496 0000" }])],
    ["header-details", "main", ["Leeds, England", "Open to moving."]],
    ["skills", "side", ["Excel", "SQL", "Routing"]],
    ["interests-1", "side", ["Rowing"]],
    ["other-2", "side", ["example.org/ann"]],
    [
      "experience",
      "main",
      [{ title: "Dispatcher", org: "Kestrel", location: "", dates: "03/2019 – 04/2023", lines: ["Planned routes"] }],
    ],
  ]);
  // "Links" is missing because its section gets the role "other".
  expect(data?.precheck.recognizedSections).toEqual(["Skills:", "Hobbies", "Experience"]);
  expect(zmBuilderNormalizeResume(" \r\n ")).toBeNull();
});

// Bare labels are passed over, three spaces or a bar part the cells of a line, and "Walker, Ann"
// is turned round after "Name". "6 Orchard Quay" looks like a street, which leaves the headline
// empty.
test.each([
  ["Curriculum Vitae\nPersonal Details\nAnn Walker\nDispatcher", "Ann Walker", "Dispatcher"],
  ["Ann Walker   ann@example.org\nNight Dispatcher", "Ann Walker", "Night Dispatcher"],
  ["Ann Walker | Dispatcher | Routing", "Ann Walker", "Dispatcher"],
  ["Name   Walker, Ann\n6 Orchard Quay", "Ann Walker", ""],
  ["สมชาย ใจดี\nวิศวกร", "สมชาย ใจดี", "วิศวกร"],
])("name and headline in %j", (text, name, headline) => {
  expect(zmBuilderNormalizeResume(text)?.identity).toEqual({ name, headline });
});

// The first address is found twice, as an email and behind its label, but counts once: without the
// full stop at its end both values are the same.
test.each([
  ["Email: ann@example.org.", [["Email", "ann@example.org"]]],
  ["(see www.github.com/ann)", [["GitHub", "www.github.com/ann"]]],
  ["Wohnort – Köln", [["Location", "Köln"]]],
  ["Buyer, Acme 2019 - 2021", []],
  ["Room 12 34 567", []],
])("the contact details of %j", (line, details) => {
  const { items, used } = zmBuilderContact([line]);
  expect(items.map(({ label, value }) => [label, value])).toEqual(details);
  expect(used.has(line)).toBe(details.length > 0);
});

test("roles take their heading from the date's line or from those above it", () => {
  const lines = [
    "Ten years.",
    "Buyer, Acme 2021 to currently",
    "- Bought steel",
    "Clerk",
    "Globex",
    "2019 – 2021",
    "Filed",
  ];
  expect(zmBuilderExperience(lines).body.items).toMatchObject([
    { title: "Buyer, Acme", dates: "2021 to currently", lines: ["Ten years.", "Bought steel"] },
    { title: "Clerk · Globex", dates: "2019 – 2021", lines: ["Filed"] },
  ]);
});

// Each case sits in an array of its own, so that its lines arrive as one argument.
test.each([[["Clerk", "Globex", "Leeds", "2019 – 2021"]], [["Filed it all.", "2019 – 2021"]], [["2019 – 2021"]]])(
  "without a heading to trust, %j stays a list",
  (lines) => expect(zmBuilderExperience(lines).body).toEqual({ type: "list", items: lines }),
);
