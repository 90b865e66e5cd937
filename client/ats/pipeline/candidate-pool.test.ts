/*
 * Pins down which searches a profile leads to, including their order, since the lists are compared
 * whole.
 */
import { expect, test } from "vitest";
import { searchesFor } from "./candidate-pool";
import { wholeProfile } from "./whole-records";

// A headline repeated among the job titles is searched once, and places that mention remote are
// dropped, which leaves Berlin. One skill without a title makes no query, so the last row ends in
// a single search without even its location.
test.each([
  [
    "titles with skills and field",
    {
      headline: "Data Analyst",
      jobTitles: ["Data Analyst", "BI Analyst"],
      skills: ["SQL", "Excel", "Tableau"],
      industries: ["Retail"],
    },
    [
      { q: "Data Analyst" },
      { q: "BI Analyst" },
      { q: "Data Analyst SQL" },
      { q: "SQL Excel Tableau" },
      { q: "Data Analyst Retail" },
    ],
  ],
  [
    "skills alone, around home, and for work from there",
    { skills: ["SQL", "Excel"], remotePreference: "Remote", location: "Remote", locations: ["Berlin", "Remote (EU)"] },
    [
      { q: "SQL Excel", location: "Berlin" },
      { q: "SQL Excel", remote: true, location: "Berlin" },
    ],
  ],
  ["nothing to go by", { skills: ["SQL"], location: "Berlin" }, [{}]],
])("jobs are searched by %s", (_name, profile, searches) => {
  expect(searchesFor(wholeProfile(profile))).toEqual(searches);
});

test("who would move is shown jobs elsewhere too", () => {
  const profile = wholeProfile({ headline: "Nurse", location: "Leeds" });
  // The second search comes from the résumé's text alone: the profile names no other place.
  expect(searchesFor(profile, "Nurse in Leeds, willing to relocate")).toEqual([
    { q: "Nurse", location: "Leeds" },
    { q: "Nurse" },
  ]);
});
