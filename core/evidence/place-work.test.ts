/*
 * Checks where an answer that somebody has typed ends up once it is gathered with a résumé: under
 * a job or an unpaid post, among the lines that wait for a place, or nowhere because it is told
 * already. Each test sends its answers through `factsOfReading` together with a parsed plain-text
 * résumé and looks only at the facts that come back. The tests lean on the exact wording and order
 * of that résumé, so a change to it can shift several expectations.
 */
import { expect, test } from "vitest";
import { readResume } from "../reading/read";
import { NONE_OF_THESE, withOwnLine } from "./answer-lines";
import { nameOf } from "./entries";
import { entriesOf, type Facts } from "./facts";
import { factsOfReading } from "./gather";
import type { KeptAnswer, Topic } from "./topics";

/**
 * The last test to look at statements expects the rota line to be the first of the first job, and
 * another test swaps out the first "Volunteering" it finds.
 */
const COOK = `Ines Wolf
ines@example.org
Experience
Cook, Hotel Lindenhof   2019 – Present
• Rota since 2023
• Cook for 120 guests a day
Volunteering
Youth leader, Mountain Rescue Keswick   2015 – Present
• Lead hikes for 12 teenagers
Interests
Lifeboat, chess
Certificates
Food Hygiene Level 2 (2024)
Education
Keswick School, 2010 – 2015
• 9 GCSEs including Maths (B) and English (C)`;

const TASK: Topic = { kind: "demand", asked: "Run a team", names: [], isHeld: false };
const PAPER: Topic = { kind: "demand", asked: "Valid food hygiene certificate", names: [], isHeld: true };

/**
 * Reads the résumé afresh on each call, since placing a line changes the facts in place; two
 * results can so be compared without one answer showing up in the other.
 */
function factsWith(answer: string, topic = TASK): Facts {
  const given: KeptAnswer = { key: "q", question: "q", answer, topic, source: "guided", updated_at: "2026-03-02" };
  return factsOfReading(readResume(COOK), { answers: [given] });
}

/**
 * Compares whole claims, so a line that was reworded on its way in is not found.
 */
const placeOf = (facts: Facts, claim: string) =>
  entriesOf(facts).find(({ statements }) => statements.some((one) => one.claim === claim));

test.each([
  ["Trained six new starters", "Cook, Hotel Lindenhof"],
  ["Trained six new starters at the mountain rescue", "Youth leader, Mountain Rescue Keswick"],
])("“%s” stands under %s", (answer, name) => {
  // The words that name the place may be dropped once the line stands there, so the shortened
  // wording is tried before the full one.
  const entry = placeOf(factsWith(answer), answer.replace(/ at .*/, "")) ?? placeOf(factsWith(answer), answer);
  expect(entry && nameOf(entry)).toBe(name);
});

test.each([
  "Trained six new starters at the football club",
  "Repaired ten bicycles for neighbours",
  "Cooked puréed food for my mother from 2020 to 2024",
  "Captain of the lifeboat since 2021",
])("“%s” is of no job: its place is asked for, and may be none", (answer) => {
  const { waiting } = factsWith(answer);
  const names = ["Cook, Hotel Lindenhof", "Youth leader, Mountain Rescue Keswick", "None of these"];
  expect(waiting[0]?.places).toEqual(expect.arrayContaining(names));
  expect(waiting[0]?.likely).toBeUndefined();
  // Gives the same answer again, this time with its place chosen.
  const chosen = (place: string) => factsWith(withOwnLine(answer, "deed", "en", place));
  expect(chosen(NONE_OF_THESE.en).further.map(({ claim }) => claim)).toEqual([answer]);
  for (const name of names.slice(0, 2))
    expect(placeOf(chosen(name), answer)).toMatchObject({ title: name.split(",")[0] });
});

test("of several jobs, the only one whose lines speak of the same is likely, else the latest", () => {
  // Ends with the heading that it replaces, so the job lands above it and the volunteering part
  // stays whole.
  const shop = "Shop assistant, Lakes Outdoor   2016 – 2019\n• Sold footwear\nVolunteering";
  const likelyFor = (answer: string) => {
    const given: KeptAnswer = {
      key: "q",
      question: "q",
      answer,
      topic: TASK,
      source: "guided",
      updated_at: "2026-03-02",
    };
    const reading = readResume(COOK.replace("Volunteering", shop));
    // One item for each waiting line: `[undefined]` means that a line waits without a likely
    // place, `[]` that none waits.
    return factsOfReading(reading, { answers: [given] }).waiting.map(({ likely }) => likely);
  };
  expect(likelyFor("Fitted children with footwear")).toEqual(["Shop assistant, Lakes Outdoor"]);
  expect(likelyFor("Trained six new starters")).toEqual(["Cook, Hotel Lindenhof"]);
  for (const elsewhere of ["in 1998", "at Sainsbury", "in my old job", "for my mother"])
    expect(likelyFor(`Trained six new starters ${elsewhere}`)).toEqual([undefined]);
});

test("what the résumé says already is neither added nor asked about, and more of the same joins its line", () => {
  const before = factsWith("No");
  const claims = (facts: Facts) => facts.roles[0]?.statements.map(({ claim }) => claim);
  expect(claims(factsWith("I cook for 120 guests a day at the Lindenhof"))).toEqual(claims(before));
  for (const answer of ["Yes, valid until 2027", "Yes, English C and Maths B"]) {
    const { certificates, waiting } = factsWith(answer, PAPER);
    expect([certificates, waiting]).toEqual([before.certificates, []]);
  }
  const { roles } = factsWith(withOwnLine("Rota: 7 people, holidays, sick cover", "deed", "en"));
  // The answer has taken the place of "Rota since 2023" and keeps its words in front.
  expect(roles[0]?.statements[0]?.answers).toMatchObject([
    { answer: "Rota since 2023: 7 people, holidays, sick cover" },
  ]);
});

test("a yes with a but names the paper for the person to confirm, and a no adds nothing", () => {
  const licence: Topic = { kind: "demand", asked: "Valid driving licence (company cars)", names: [], isHeld: true };
  expect(factsWith("Yes, but no car of my own", licence).waiting).toMatchObject([{ draft: "driving licence" }]);
  expect(factsWith("No, I don't drive", licence).waiting).toEqual([]);
});
