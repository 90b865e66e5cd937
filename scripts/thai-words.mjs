// The Thai words that the product itself writes. No dictionary of Thai comes with it, and whatever it never says is mostly a
// name: that of a person, a firm or a brand.
import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { root } from "./product.mjs";

const FILE = join(root, "core", "writing", "guard", "named", "thai-words.generated.json");
const SOURCE = /(?:^|[\\/])(?:phrases\.json|(?!.*\.test\.)[^\\/]+\.ts)$/;
const THAI = /[\u0e00-\u0e7f]+/g;

export function writeThaiWords() {
  const segmenter = new Intl.Segmenter("th", { granularity: "word" });
  const words = new Set();
  for (const folder of ["core", "client"])
    for (const name of readdirSync(join(root, folder), { recursive: true, encoding: "utf8" })) {
      if (!SOURCE.test(name) || /[\\/]testing[\\/]/.test(name)) continue;
      for (const [run] of readFileSync(join(root, folder, name), "utf8").matchAll(THAI))
        for (const { segment } of segmenter.segment(run)) if (segment.length > 1) words.add(segment);
    }
  writeFileSync(FILE, JSON.stringify([...words].sort()));
}
