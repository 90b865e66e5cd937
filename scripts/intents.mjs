// What Odalie learns from the example sentences, so that no call has to wait for it.
import { createHash } from "node:crypto";
import { existsSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { loadModule } from "./load-module.mjs";
import { root } from "./product.mjs";

const AGENT = join(root, "core", "agent");
const FILE = join(AGENT, "weights.generated.json");

/** Learns anew where the sentences or the way of learning have changed: that takes some seconds. */
export async function writeIntents() {
  const examples = readdirSync(join(AGENT, "examples")).map((name) => join("examples", name));
  const hash = createHash("sha256");
  for (const path of ["sorter.ts", "numbers.ts", ...examples]) hash.update(readFileSync(join(AGENT, path)));
  const madeBy = hash.digest("hex");
  if (existsSync(FILE) && JSON.parse(readFileSync(FILE, "utf8")).madeBy === madeBy) return;
  const [{ learn }, { lessonsIn }] = await Promise.all([
    /** @type {Promise<typeof import("../core/agent/sorter")>} */ (loadModule("core/agent/sorter.ts")),
    /** @type {Promise<typeof import("../core/agent/examples/lessons")>} */ (
      loadModule("core/agent/examples/lessons.ts")
    ),
  ]);
  const [en, de, th] = /** @type {const} */ (["en", "de", "th"]).map((language) => learn(lessonsIn(language)));
  writeFileSync(FILE, JSON.stringify({ madeBy, en, de, th }));
}
