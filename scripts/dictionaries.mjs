// The phrases of every area become the dictionaries that the translation runtime loads. An area keeps its own in a
// phrases.json: the exact English text, with {n} for what is filled in → ["German", "Thai"].
import { readdirSync, readFileSync } from "node:fs";
import { join, posix } from "node:path";
import { IMPORT } from "./check-layers.mjs";
import { textsOfPages } from "./phrases/page-texts.mjs";
import { textsOf } from "./phrases/painted-texts.mjs";
import { root } from "./product.mjs";

const LANGUAGES = [
  { code: "de", name: "German" },
  { code: "th", name: "Thai" },
];

/** Files of the three layers by their path from the root. */
function filesLike(pattern) {
  return ["core", "client", "backend"]
    .flatMap((top) =>
      readdirSync(join(root, top), { recursive: true }).map((path) => `${top}/${path.replaceAll("\\", "/")}`),
    )
    .filter((path) => pattern.test(path) && !path.startsWith("client/public/"))
    .map((path) => ({ path, source: readFileSync(join(root, path), "utf8") }));
}

/** Everything that holds texts or their phrases, as lists of {path, source}. Tests and their doubles paint nothing. */
export function readProduct() {
  return {
    phrases: filesLike(/(?:^|\/)phrases\.json$/),
    scripts: filesLike(/^(?!.*(?:\.test|\.bench|\/testing\/)).*\.tsx?$/),
    pages: filesLike(/\.html$/),
  };
}

/** Each static page has a folder of its own; the app page stands above all folders. */
export function byBundle(files, { pages }) {
  const folders = pages.map(({ path }) => `${posix.dirname(path)}/`).filter((folder) => folder !== "client/");
  const isStatic = ({ path }) => folders.some((folder) => path.startsWith(folder));
  return { app: files.filter((file) => !isStatic(file)), pages: files.filter(isStatic) };
}

/** How a text and the key of its phrase meet: numbers and filled-in values look alike. */
export const formOf = (text) => text.replace(/\s+/g, " ").replace(/(?:\{\w+\}|\d+(?:[.,]\d+)*)(?:\s*%)?/g, "{n}");

/** The scripts of the static pages and everything these import. */
function scriptsOfPages(product) {
  const byImportName = new Map(product.scripts.map((file) => [file.path.replace(/\.tsx?$/, ""), file]));
  const reached = new Set(byBundle(product.scripts, product).pages);
  for (const { path, source } of reached) {
    for (const [, target] of source.matchAll(IMPORT)) {
      const imported = byImportName.get(posix.join(posix.dirname(path), target));
      if (imported) reached.add(imported);
    }
  }
  return [...reached];
}

/** The phrases of one file: English text → [German, Thai]. */
export function phrasesIn({ path, source }) {
  try {
    return JSON.parse(source);
  } catch (failure) {
    throw new Error(`${path} cannot be read: ${failure.message}`);
  }
}

const merged = (files) => Object.assign({}, ...files.map(phrasesIn));

/** Static pages wait for their dictionary, so of the shared phrases it holds only those that they paint. */
export function phrasesOf(bundle, product) {
  const files = byBundle(product.phrases, product);
  const shared = merged(files.app);
  if (bundle === "app") return shared;
  const texts = [...textsOf(scriptsOfPages(product)), ...textsOfPages(byBundle(product.pages, product).pages)];
  const painted = new Set(texts.map(({ text }) => formOf(text)));
  const borrowed = Object.entries(shared).filter(([english]) => painted.has(formOf(english)));
  return { ...Object.fromEntries(borrowed), ...merged(files.pages) };
}

function dictionary(bundle, phrases, { code, name }, at) {
  const entries = Object.keys(phrases)
    .sort()
    .map((english) => `${JSON.stringify(english)}:${JSON.stringify(phrases[english][at])}`);
  return [
    `// ${name} for the ${bundle === "app" ? "app" : "static pages"}, keyed by the English text.`,
    "// Generated from the phrases.json files; not edited by hand.",
    `ZM_I18N_REGISTER("${code}", {\n${entries.join(",\n")}\n});\n`,
  ].join("\n");
}

/** The four dictionaries as {path, content}, in the folder where the runtime looks for them. */
export function dictionaryFiles() {
  const product = readProduct();
  return ["app", "pages"].flatMap((bundle) => {
    const phrases = phrasesOf(bundle, product);
    return LANGUAGES.map((language, at) => ({
      path: `i18n/${language.code}${bundle === "pages" ? ".pages" : ""}.js`,
      content: dictionary(bundle, phrases, language, at),
    }));
  });
}

/** What the app page carries so that its first content shows in the visitor's language before the dictionary is there. */
export function firstPaintTable(englishTexts) {
  const forms = new Set(englishTexts.map(formOf));
  const phrases = Object.entries(phrasesOf("app", readProduct())).filter(([english]) => forms.has(formOf(english)));
  return Object.fromEntries(
    LANGUAGES.map(({ code }, at) => [
      code,
      Object.fromEntries(phrases.map(([english, translations]) => [english, translations[at]])),
    ]),
  );
}
