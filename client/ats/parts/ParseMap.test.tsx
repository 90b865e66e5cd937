/*
 * Renders the parse map of a three-line résumé in German and checks which details are kept from
 * translation. The dictionary is registered and the language set before rendering.
 */
import { cleanup, render, screen } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import { atsParseMap } from "../../../core/ats/parse-map";
import checkPhrases from "../../../core/ats/phrases.json";
import jobPhrases from "../../../core/jobs/phrases.json";
import { startLanguage } from "../../head/language/start";
import { ZmParseMap } from "./ParseMap";

// The runtime watches the page, also while the test's window closes.
afterEach(cleanup);

test("the map speaks German and leaves the résumé's own words as they are", async () => {
  startLanguage();
  const phrases = Object.entries({ ...jobPhrases, ...checkPhrases });
  // Each entry's value is a list whose first item is the German text; an empty list gives an empty
  // string.
  window.ZMI18N?.register("de", Object.fromEntries(phrases.map(([english, [german = ""]]) => [english, german])));
  window.ZMI18N?.set("de");
  render(<ZmParseMap map={atsParseMap({ text: "Mara Berg\nBerlin, Germany\nmara@example.org" })} />);
  await screen.findByText("Keine Telefonnummer im Text.");
  // The missing phone quotes nothing from the résumé, so its detail is not among these.
  expect([...document.querySelectorAll('li [translate="no"]')].map((detail) => detail.textContent)).toEqual([
    "Eine Zeile, die wie ein Name aussieht, wurde gefunden: „Mara Berg“.",
    "Gefunden: mara@example.org.",
    "Ein Ort wurde gefunden: „Berlin, Germany“.",
  ]);
});
