// biome-ignore-all lint/suspicious/noTemplateCurlyInString: the strings are sources

import { describe, expect, test } from "vitest";
import { phraseFaults } from "./check-phrases.mjs";
import { textsOf } from "./phrases/painted-texts.mjs";

/** @param {string} source */
const painted = (source) =>
  textsOf([{ path: "client/jobs/Job.tsx", source }])
    .filter((text) => text.painted)
    .map(({ text }) => text);

describe("texts are found", () => {
  // A row is a name, a source and the texts expected in order. The row on both numbers gives two
  // texts, not four: the ending of "job" and the choice of "fits" or "fit" switch together.
  test.each([
    ["between tags", "<p>\n  Two lines\n  &amp; one text\n</p>", ["Two lines & one text"]],
    ["in every branch", 'const a = <p>{busy ? "Saving…" : saved && "Saved"}</p>', ["Saving…", "Saved"]],
    ["with gaps", "<p>{`${job.title} at ${job.company}`}</p>", ["{n} at {n}"]],
    ["in both numbers", "<p>{`${n} job${s(n)} ${oneOrMany(n, 'fits', 'fit')}`}</p>", ["{n} jobs fit", "{n} job fits"]],
    ["in labels, not in other attributes", '<a title="Open it" href="Not This One">{icon}</a>', ["Open it"]],
    ["on buttons", '<input type="submit" value="Send" />', ["Send"]],
    ["in tables", 'const STEPS = [{ id: "Read", label: "Read" }]', ["Read"]],
    ["in failures", 'throw new Error("The file is empty.")', ["The file is empty."]],
    ["as sentences anywhere", 'fail(400, "Choose a file first.")', ["Choose a file first."]],
    ["behind a painted name", 'const ago = () => "just now"; const a = <p>{ago()}</p>', ["just now"]],
  ])("%s", (_, source, texts) => {
    // The whole list is compared, so a text too many fails just as a missing one does.
    expect(painted(source)).toEqual(texts);
  });

  // In the last row a blank line parts the comment at the top from the code, and neither constant
  // may appear; in the row before, the comment stands directly above its constant.
  test.each([
    ["what a person wrote", '<p translate="no"><b title="Some label">Some text</b></p>'],
    ["comparisons, keys and logs", 'if (key === "Arrow down") { TABLE["Some key"]; console.log("Some text here") }'],
    ["types and classes", 'type A = "Some text here"; const a = <p className="Some class here" />'],
    ["texts in three languages", 'const a = { en: "Some text", de: "Ein Text" }'],
    ["what is exempt with a reason", '// not translated: words to look for\nconst labels = ["Some text"]'],
    ["a whole exempt file", '// not translated: a résumé\n\nconst title = "Some text";\nconst label = "Other text"'],
  ])("but not %s", (_, source) => {
    // The helper has already dropped what textsOf returns as not painted, so an empty list does
    // not mean that textsOf found nothing.
    expect(painted(source)).toEqual([]);
  });
});

test("each fault is named once, with the line where it is mended", () => {
  /** @type {(path: string, source: string | object) => import("./import-graph.mjs").Source} */
  const file = (path, source) => ({
    path,
    source: typeof source === "string" ? source : JSON.stringify(source, null, 1),
  });
  // "Save · {n} days ago" needs no phrase of its own because both halves have one. Save on the
  // about page finds its translation among the shared phrases, since client/jobs is not the folder
  // of a static page.
  const faults = phraseFaults({
    scripts: [
      file("client/jobs/Job.tsx", "<p>\n<b>Save</b>\n<i>Share</i><i>Share</i>{`Save · ${n} days ago`}</p>"),
      file("client/jobs/Form.tsx", "<p>{count} saved<option>Open</option></p>"),
      file("client/app/main.tsx", 'afterDictionary(() => import("../jobs/Form"));\nlazy(() => import("../jobs/Job"))'),
      file("client/pages/page.ts", 'import "../jobs/Job"; const label = "Start"'),
    ],
    pages: [
      file("client/index.html", "<h1>Save</h1>"),
      file("client/about/index.html", "<h1>About us</h1><p>Save</p>"),
    ],
    phrases: [
      file("client/jobs/phrases.json", {
        Save: ["Speichern", "บันทึก"],
        "{n} days ago": ["vor Tagen", "{n} วันก่อน"],
        saved: ["gespeichert", ""],
        Open: ["Offen", "เปิด"],
        Gone: ["Weg", "ไป"],
      }),
      file("core/phrases.json", { Save: ["Sichern", "บันทึก"] }),
      file("client/pages/phrases.json", { Start: ["Start", "เริ่ม"] }),
    ],
  });
  // The order is that in which phraseFaults joins its lists: phrases, missing texts of the app and
  // then of the pages, unused phrases, early chunks, markup. The import of Form is absent because
  // afterDictionary wraps it.
  expect(faults).toEqual([
    'client/jobs/phrases.json:6 "{n} days ago" has other gaps in German, or in another order',
    'client/jobs/phrases.json:10 "saved" has no Thai',
    'core/phrases.json:2 "Save" is translated differently in client/jobs/phrases.json:2',
    'client/jobs/Job.tsx:3 has no phrase: "Share"',
    'client/about/index.html:1 has no phrase: "About us"',
    'client/jobs/phrases.json:18 is painted nowhere any more: "Gone"',
    "client/app/main.tsx:2 would show client/jobs/Job.tsx in English first: use afterDictionary",
    "client/jobs/Form.tsx:1 paints a sentence in pieces: write it whole, {`${count} saved`}",
    "client/jobs/Form.tsx:1 has an option without a value: its translation would be stored",
  ]);
});
