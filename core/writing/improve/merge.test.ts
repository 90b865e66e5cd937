/*
 * Merges small résumés and checks which text ends up in them, what is reported as an edit and what
 * is held back. The table and the test after it share one last writing of two lines, A and B, and
 * vary what stands there now and what the writer brings today. The summary test builds its own
 * three versions, since there the section id has to do the matching.
 */
import { expect, test } from "vitest";
import type { ResumeDoc } from "../../contract/resume";
import { merged } from "./merge";

const [A, B, C] = ["Planned routes for vans", "Trained drivers in safety", "Wrote the weekly report"];
const A_ANSWERED = `${A} (about 60 a day)`;
const OWN = "Kept every customer happy";

function docOf(lines: string[], dates = "2019 – 2021"): ResumeDoc {
  const items = [{ title: "Dispatcher", org: "Kestrel", location: "", dates, lines }];
  return {
    variant: "ats",
    language: "en",
    identity: { name: "Ada", headline: "" },
    template: null,
    sections: [{ id: "experience", title: "Experience", role: "experience", column: "main", type: "entries", items }],
  };
}

/**
 * Without claims there are no cards to match by, so these lines are paired by their words alone.
 */
const merge = (own: ResumeDoc, fresh: ResumeDoc, reorders = false) =>
  merged({ doc: docOf([A, B]), claims: [] }, own, { doc: fresh, claims: [] }, { reorders });

// A row holds its name, the person's lines, today's lines, `reorders`, the lines expected and the
// number of changes held.
test.each([
  ["an answer changes its line", [A, B], [A_ANSWERED, B], false, [A_ANSWERED, B], 0],
  ["a new line follows its neighbour, an own line stays", [A, OWN, B], [A, B, C], false, [A, OWN, B, C], 0],
  ["an edited line stays, and the answer is held", [`${A} daily`, B], [A_ANSWERED, B], true, [`${A} daily`, B], 1],
  ["a deleted line does not come back", [B], [A_ANSWERED, B], true, [B], 1],
  ["a line that is no fact any more goes", [A, B], [A], false, [A], 0],
  ["but not once the person has made it theirs", [A, `${B} and care`], [A], true, [A, `${B} and care`], 0],
  ["what the person has typed already is not doubled", [A, B, `${C}.`], [A, B, C], false, [A, B, `${C}.`], 0],
  ["an improvement keeps the order", [A, B], [B, A], false, [A, B], 0],
  ["a rewrite orders anew around own lines", [A, OWN, B], [B, A], true, [B, OWN, A], 0],
  ["but keeps an order of the person's", [B, A], [A_ANSWERED, B], true, [B, A_ANSWERED], 0],
])("%s", (_, own, fresh, reorders, lines, held) => {
  const result = merge(docOf(own), docOf(fresh), reorders);
  expect(result.doc.sections).toMatchObject(docOf(lines).sections);
  expect(result.held).toHaveLength(held);
  // Held changes do not count: the row of the deleted line holds one, and its résumé is still
  // unchanged.
  expect(result.isChanged).toBe(lines.join() !== own.join());
});

test("heading, name, design and portrait stay the person's while the dates change", () => {
  const own = docOf([A, B]);
  const identity = { name: "Ada L.", headline: "", photo: "data:image/png;base64,AA" };
  const sections = own.sections.map((section) => ({ ...section, title: "My road", visible: false }));
  const { doc, edits } = merge(
    { ...own, identity, sections, theme: { accent: "#aa0000" } },
    docOf([A, B], "03/2019 – 06/2021"),
  );
  expect(doc).toMatchObject({
    identity,
    theme: { accent: "#aa0000" },
    sections: [{ title: "My road", visible: false }],
  });
  // The job is matched although its dates differ, so this is one edit of a field, not one job gone
  // and another come.
  expect(edits).toEqual([{ where: "Kestrel", old: "2019 – 2021", new: "03/2019 – 06/2021" }]);
});

test("a summary that the person has edited gets no second one beside it", () => {
  const withSummary = (text: string): ResumeDoc => ({
    ...docOf([]),
    sections: [{ id: "summary", title: "Summary", role: "summary", column: "main", type: "text", items: [text] }],
  });
  const version = (text: string) => ({ doc: withSummary(text), claims: [] });
  // The old and the new summary share no word and meet only because merged() gives both the
  // section id as their origin. The person's text differs from the old one, so the new one is
  // held.
  const { isChanged, held } = merged(version(A), withSummary(`${A} daily`), version(C), { reorders: true });
  expect([isChanged, held.length]).toEqual([false, 1]);
});
