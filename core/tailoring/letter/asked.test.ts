/*
 * Checks which sentences askedOfLetter takes as a request to the applicant, mostly in pairs of
 * like wording in English, German and Thai.
 */
import { expect, test } from "vitest";
import { askedOfLetter } from "./asked";

test.each([
  ["Our guests tell us why they come back: it is the bread.", false],
  ["Apply with a short letter telling us why you bake.", true],
  ["Unsere Gäste sagen uns, warum sie wiederkommen.", false],
  ["Schreiben Sie uns, warum Sie gern backen.", true],
  ["Schick uns deinen Lebenslauf oder schreib uns per WhatsApp: 0171 5550 61", false],
  ["Schreib uns per Mail, warum du gern backst.", true],
  ["เรากำลังมองหาเพื่อนร่วมงานที่รักการเล่าเรื่อง มีประสบการณ์", false],
  ["ช่วยเล่าให้เราฟังว่าทำไมถึงอยากทำขนม", true],
])("a letter answers only what the applicant is asked to tell: %s", (advert, isAsked) => {
  // Only whether anything is asked counts here; which sentences come back is left open.
  expect(askedOfLetter(advert).length > 0).toBe(isAsked);
});
