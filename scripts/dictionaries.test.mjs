import { runInNewContext } from "node:vm";
import { expect, test } from "vitest";
import { dictionaryFiles, phrasesOf } from "./dictionaries.mjs";

test("each dictionary is one registration of sorted lines, with the same keys in German and Thai", () => {
  /** @type {Record<string, string[]>} */
  const keys = {};
  for (const { path, content } of dictionaryFiles()) {
    /** @type {[string, number][]} */
    const calls = [];
    /** @type {(code: string, table: object) => void} */
    const register = (code, table) => calls.push([code, Object.keys(table).length]);
    runInNewContext(content, path.includes(".start") ? { ZMI18N: { register } } : { ZM_I18N_REGISTER: register });
    const lines = content.split("\n").filter((line) => line.startsWith('"'));
    keys[path] = lines.flatMap((line) => Object.keys(JSON.parse(`{${line.replace(/,$/, "")}}`)));
    expect(calls).toEqual([[/\/(\w+)/.exec(path)?.[1], lines.length]]);
    expect(keys[path]).toEqual(keys[path].toSorted());
  }
  expect(keys["i18n/th.js"]).toEqual(keys["i18n/de.js"]);
  expect(keys["i18n/th.pages.js"]).toEqual(keys["i18n/de.pages.js"]);
  // The static pages wait for theirs, so it leaves out what only the app paints.
  expect(keys["i18n/de.js"]).toContain("Open navigation");
  expect(keys["i18n/de.pages.js"]).not.toContain("Open navigation");
});

test("the start phrases are those of the files that arrive with the entry", () => {
  const words = ["Entry", "Imported", "Passed on", "Offered", "Only typed", "Fetched later"];
  const sources = {
    "app/main": `import "./a"; import type { T } from "./typed"; import("./late"); export { b } from "./b";
      import.meta.glob("../*/offer.ts", { eager: true }); const label = "Entry"`,
    "app/a": 'const label = "Imported"',
    "app/b": 'const label = "Passed on"',
    "jobs/offer": 'const label = "Offered"',
    "app/typed": 'const label = "Only typed"',
    "app/late": 'const label = "Fetched later"',
  };
  const product = {
    scripts: Object.entries(sources).map(([name, source]) => ({ path: `client/${name}.tsx`, source })),
    phrases: [
      { path: "client/app/phrases.json", source: JSON.stringify(Object.fromEntries(words.map((word) => [word, []]))) },
    ],
    pages: [],
  };
  expect(Object.keys(phrasesOf("start", product))).toEqual(words.slice(0, 4));
});
