/*
 * Holds withoutContacts to both of its duties, taking out ways to reach somebody and leaving
 * figures, tools and employers alone, and then checks that optionOf and proofPayload agree on
 * which parts of a card are news beside its claim.
 */
import { expect, test } from "vitest";
import { cardOf } from "../../evidence/cards";
import { withoutContacts } from "./contacts";
import { optionOf, proofPayload } from "./proof-pack";

// The number is how many contacts were taken out. Punctuation after a link has to survive, and
// LinkedIn.com goes because a path follows it, while a bare company name may stay.
test.each([
  ["Write to priya.sharma+jobs@mail.co.th, or call +66 81 234 5678.", "Write to …, or call ….", 2],
  ["อีเมลsomchai@mail.com โทร 081-234-5678", "อีเมล… โทร …", 2],
  ["Talks: https://example.com/talks?id=1. Code (github.com/priya/tool)", "Talks: …. Code (…)", 2],
  ["My page is priya-sharma.dev, my profile LinkedIn.com/in/priya", "My page is …, my profile …", 2],
  ["See anna-berg.berlin/projekte, lena.blog/recipes and jan.photography", "See …, … and …", 3],
  ["Ring 6123-4567 or 800-555-0100", "Ring … or …", 2],
  ["Tel. (030) 123 45 678 oder 0171 2345678", "Tel. … oder …", 2],
])("%s keeps no way to reach somebody", (written, text, removed) => {
  expect(withoutContacts(written)).toEqual({ text, removed });
});

// Each looks close to a contact: 12.000.000 and 250000000 are amounts, and 1500-2000 is a range
// because both ends are round and the second is larger.
test.each([
  "Cut costs at Booking.com by 12.000.000 € from 2019-2021",
  "Moved 250000000 rows and 1 200 000 000 events to PostgreSQL 16.2",
  "Wrote the chat in Node.js/Express, ASP.NET; led CI/CD and/or QA",
  "Raised output from 1500-2000 to 2500-3000 parts, and 10.000-12.000 orders a month",
  "ISO 27001, 24/7 support, 99.95% uptime, 01.02.2020 - 31.12.2023",
])("%s stays as it is", (written) => {
  expect(withoutContacts(written)).toEqual({ text: written, removed: 0 });
});

test("a part that the claim says already is not shown below it", () => {
  // The result and the metric both occur word for word in the claim, so neither is news.
  const claim = "Cut late deliveries from 9% to 3% in 2022 by calling drivers at noon";
  const parts = { result: "Cut late deliveries from 9% to 3% in 2022", metric: "from 9% to 3%", context: "", role: "" };
  const card = { ...cardOf({ text: claim, source: "Resume", home: null }, "late"), ...parts };
  const told = { ...card, context: "Drivers waited at closed gates" };
  expect(optionOf(card)).toEqual({ id: "late", claim });
  expect(optionOf(told)).toEqual({ id: "late", claim, context: told.context });
  // The result is asked for here and still left out, since `include` can only narrow what
  // partsBeside has kept.
  const [item] = proofPayload("Dispatcher", [{ card: told, include: { result: true, context: true } }]).items;
  expect(item).toMatchObject({ claim, context: told.context });
  expect(item).not.toHaveProperty("result");
});
