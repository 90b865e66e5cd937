// What is learned from example sentences and mails, so that nobody has to wait for it.
import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { loadModule } from "./load-module.mjs";
import { root } from "./product.mjs";

/** @type {(path: string) => string[]} */
const filesIn = (path) =>
  statSync(path).isDirectory() ? readdirSync(path).flatMap((name) => filesIn(join(path, name))) : [path];

/**
 * Learns anew where the examples or the way of learning have changed: that takes some seconds.
 * @param {string} folder
 * @param {string[]} sources
 * @param {() => Promise<object>} learned
 */
async function keep(folder, sources, learned) {
  const file = join(root, folder, "weights.generated.json");
  const hash = createHash("sha256");
  for (const path of ["core/text/sorter.ts", "core/text/words.ts", ...sources.map((name) => join(folder, name))])
    for (const source of filesIn(join(root, path))) hash.update(readFileSync(source));
  const madeBy = hash.digest("hex");
  if (existsSync(file) && JSON.parse(readFileSync(file, "utf8")).madeBy === madeBy) return;
  writeFileSync(file, JSON.stringify({ madeBy, ...(await learned()) }));
}

/** What people want who talk with Odalie. */
const intents = () =>
  keep("core/agent", ["sorter.ts", "ideas.ts", "numbers.ts", "examples"], async () => {
    const [{ learn }, { lessonsIn }] = await Promise.all([
      /** @type {Promise<typeof import("../core/agent/sorter")>} */ (loadModule("core/agent/sorter.ts")),
      /** @type {Promise<typeof import("../core/agent/examples/lessons")>} */ (
        loadModule("core/agent/examples/lessons.ts")
      ),
    ]);
    const [en, de, th] = /** @type {const} */ (["en", "de", "th"]).map((language) => learn(lessonsIn(language)));
    return { en, de, th };
  });

/** What an employer's answer does. */
const replies = () =>
  keep("core/opportunity/replies", ["marks.ts", "ideas", "examples"], async () => {
    const { exampleMails, learnFrom } = /** @type {typeof import("../core/opportunity/replies/examples/lessons")} */ (
      await loadModule("core/opportunity/replies/examples/lessons.ts")
    );
    return learnFrom(exampleMails);
  });

export const writeLearned = () => Promise.all([intents(), replies()]);
