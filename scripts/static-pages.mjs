// Every folder of client/pages/ is a static page, served as /zelmora/<folder>/. The pages share their head, header and
// footer: a page names a part as <!-- part: header -->.
import { readdirSync, readFileSync, renameSync, rmdirSync } from "node:fs";
import { join } from "node:path";
import { root } from "./product.mjs";

const FOLDER = join(root, "client", "pages");
const PART = /<!-- part: (\w+) -->/g;

const pageNames = () =>
  readdirSync(FOLDER, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map((entry) => entry.name);

/** @returns {import("vite").Plugin} */
export function staticPages() {
  return {
    name: "static-pages",
    config() {
      const pages = pageNames().map((name) => join(FOLDER, name, "index.html"));
      return { build: { rollupOptions: { input: [join(root, "client", "index.html"), ...pages] } } };
    },
    transformIndexHtml: {
      // Before Vite reads the page, so that the parts may name styles and scripts.
      order: "pre",
      handler: (html) => html.replace(PART, (_, name) => readFileSync(join(FOLDER, `${name}.html`), "utf8")),
    },
    writeBundle({ dir = "" }) {
      for (const name of pageNames()) renameSync(join(dir, "pages", name), join(dir, name));
      rmdirSync(join(dir, "pages"));
    },
    configureServer(server) {
      server.middlewares.use((request, _, next) => {
        const [, name = ""] = /^\/zelmora\/([\w-]+)\/(?:\?|$)/.exec(request.url ?? "") ?? [];
        if (pageNames().includes(name)) request.url = request.url?.replace("/zelmora/", "/zelmora/pages/");
        next();
      });
    },
  };
}
