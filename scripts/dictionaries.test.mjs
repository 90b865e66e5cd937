import { runInNewContext } from "node:vm";
import { expect, test } from "vitest";
import { dictionaryFiles } from "./dictionaries.mjs";

test("each dictionary is one registration of sorted lines, with the same keys in German and Thai", () => {
  const keys = {};
  for (const { path, content } of dictionaryFiles()) {
    const calls = [];
    runInNewContext(content, { ZM_I18N_REGISTER: (code, table) => calls.push([code, Object.keys(table).length]) });
    const lines = content.split("\n").filter((line) => line.startsWith('"'));
    keys[path] = lines.map((line) => Object.keys(JSON.parse(`{${line.replace(/,$/, "")}}`))[0]);
    expect(calls).toEqual([[/\/(\w+)/.exec(path)[1], lines.length]]);
    expect(keys[path]).toEqual(keys[path].toSorted());
  }
  expect(keys["i18n/th.js"]).toEqual(keys["i18n/de.js"]);
  expect(keys["i18n/th.pages.js"]).toEqual(keys["i18n/de.pages.js"]);
  // The static pages wait for theirs, so it leaves out what only the app paints.
  expect(keys["i18n/de.js"]).toContain("Open navigation");
  expect(keys["i18n/de.pages.js"]).not.toContain("Open navigation");
});
