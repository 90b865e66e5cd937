// Every folder of client/pages/ is a static page, served as /zelmora/<folder>/. A page brings its title and its <main>;
// frame.html lays head, header and footer around them. Each has a German version at /zelmora/<folder>/de/, made of its
// phrases, for people who search in German; Thai, and any page on request, is painted in the browser.
import { mkdirSync, readdirSync, readFileSync, renameSync, rmdirSync, writeFileSync } from "node:fs";
import { basename, dirname, join } from "node:path";
import { inGerman } from "./phrases/german-pages.mjs";
import { root } from "./product.mjs";

const FOLDER = join(root, "client", "pages");
const PART = /<!-- part: (\w+) -->/g;
/** The one that greets whoever comes to /zelmora/de/. */
const GERMAN_START = "product";

const pageNames = () =>
  readdirSync(FOLDER, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map((entry) => entry.name);

/** @param {string} name */
const read = (name) => readFileSync(join(FOLDER, `${name}.html`), "utf8");

/** A page with a frame of its own, or that nobody searches for, has no German address. @param {string} name */
function hasGermanVersion(name) {
  const page = read(`${name}/index`);
  return !page.startsWith("<!doctype") && !page.includes("noindex");
}

/**
 * @param {string} page
 * @param {string} name
 */
function framed(page, name) {
  const main = page.indexOf("<main");
  const whole = page.startsWith("<!doctype")
    ? page
    : read("frame")
        .replace("<!-- the page's head -->", () => page.slice(0, main))
        .replace("<!-- the page -->", () => page.slice(main));
  const html = whole.replace(PART, (_, part) => read(part));
  return hasGermanVersion(name) ? html.replaceAll('"/zelmora/de/"', `"/zelmora/${name}/de/"`) : html;
}

/**
 * Writes the German version beside each built page.
 * @param {string} folder
 */
function writeGermanPages(folder) {
  const names = pageNames().filter(hasGermanVersion);
  for (const name of names) {
    const german = inGerman(readFileSync(join(folder, name, "index.html"), "utf8"), name, names);
    for (const place of name === GERMAN_START ? [join(name, "de"), "de"] : [join(name, "de")]) {
      mkdirSync(join(folder, place), { recursive: true });
      writeFileSync(join(folder, place, "index.html"), german);
    }
  }
}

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
      handler: (html, { filename }) =>
        dirname(dirname(filename)) === FOLDER ? framed(html, basename(dirname(filename))) : html,
    },
    writeBundle({ dir = "" }) {
      for (const name of pageNames()) renameSync(join(dir, "pages", name), join(dir, name));
      rmdirSync(join(dir, "pages"));
      writeGermanPages(dir);
    },
    configureServer(server) {
      server.middlewares.use((request, _, next) => {
        const [, name = ""] = /^\/zelmora\/([\w-]+)\/(?:de\/)?(?:\?|$)/.exec(request.url ?? "") ?? [];
        const page = name === "de" ? GERMAN_START : name;
        if (pageNames().includes(page)) request.url = `/zelmora/pages/${page}/`;
        next();
      });
    },
  };
}
