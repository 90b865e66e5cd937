// The static pages share their head, header and footer. A page names a part as <!-- part: header -->.
import { readFileSync } from "node:fs";

const PART = /<!-- part: (\w+) -->/g;

export function pageParts() {
  const read = (name) => readFileSync(new URL(`../client/pages/${name}.html`, import.meta.url), "utf8");
  return {
    name: "page-parts",
    // Before Vite reads the page, so that the parts may name styles and scripts.
    transformIndexHtml: { order: "pre", handler: (html) => html.replace(PART, (_, name) => read(name)) },
  };
}
