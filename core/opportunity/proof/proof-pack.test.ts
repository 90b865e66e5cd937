import { expect, test } from "vitest";
import { withoutContacts } from "./contacts";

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

test.each([
  "Cut costs at Booking.com by 12.000.000 € from 2019-2021",
  "Moved 250000000 rows and 1 200 000 000 events to PostgreSQL 16.2",
  "Wrote the chat in Node.js/Express, ASP.NET; led CI/CD and/or QA",
  "Raised output from 1500-2000 to 2500-3000 parts, and 10.000-12.000 orders a month",
  "ISO 27001, 24/7 support, 99.95% uptime, 01.02.2020 - 31.12.2023",
])("%s stays as it is", (written) => {
  expect(withoutContacts(written)).toEqual({ text: written, removed: 0 });
});
