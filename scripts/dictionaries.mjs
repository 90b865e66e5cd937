// The phrases of every area become the dictionaries that the translation runtime loads. An area keeps its own in a
// phrases.json: the exact English text, with {n} for what is filled in → ["German", "Thai"].
import { readdirSync, readFileSync } from "node:fs";
import { join, posix } from "node:path";
import { importGraph } from "./phrases/imports.mjs";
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

export const SEPARATOR = / · | — | – | \| |: /;

/** How a text and the key of its phrase meet: numbers and filled-in values look alike. */
export const formOf = (text) => text.replace(/\s+/g, " ").replace(/(?:\{\w+\}|\d+(?:[.,]\d+)*)(?:\s*%)?/g, "{n}");

/** What runs on the app page before anything else is fetched. */
const START_ENTRIES = ["client/head/head.ts", "client/app/main.tsx"];

export function startScripts({ scripts }) {
  return importGraph(scripts).arrivingWith(scripts.filter(({ path }) => START_ENTRIES.includes(path)));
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

/** The phrases that some English texts can be painted with; the runtime reads texts in a row one by one. */
function phrasesFor(texts, phrases) {
  const forms = new Set(texts.flatMap((text) => [text, ...text.split(SEPARATOR)]).map(looseFormOf));
  return Object.fromEntries(Object.entries(phrases).filter(([english]) => forms.has(looseFormOf(english))));
}

const looseFormOf = (text) => formOf(text).toLowerCase();
const wordingsOf = (texts) => texts.map(({ text }) => text);

/**
 * The phrases of the whole "app", of its "start" or of the static "pages". A first paint waits for the last two, so of
 * the shared phrases they hold only those that they paint.
 */
export function phrasesOf(bundle, product) {
  const files = byBundle(product.phrases, product);
  const shared = merged(files.app);
  if (bundle === "app") return shared;
  if (bundle === "start") return phrasesFor(wordingsOf(textsOf(startScripts(product))), shared);
  const scripts = importGraph(product.scripts).arrivingWith(byBundle(product.scripts, product).pages);
  const texts = [...textsOf(scripts), ...textsOfPages(byBundle(product.pages, product).pages)];
  return { ...phrasesFor(wordingsOf(texts), shared), ...merged(files.pages) };
}

/** Only a whole dictionary makes its language complete. */
const BUNDLES = {
  app: { ending: "", serves: "app", call: "ZM_I18N_REGISTER" },
  start: { ending: ".start", serves: "app's start page", call: "ZMI18N.register" },
  pages: { ending: ".pages", serves: "static pages", call: "ZM_I18N_REGISTER" },
};

function dictionary({ serves, call }, phrases, { code, name }, at) {
  const entries = Object.keys(phrases)
    .sort()
    .map((english) => `${JSON.stringify(english)}:${JSON.stringify(phrases[english][at])}`);
  return [
    `// ${name} for the ${serves}, keyed by the English text.`,
    "// Generated from the phrases.json files; not edited by hand.",
    `${call}("${code}", {\n${entries.join(",\n")}\n});\n`,
  ].join("\n");
}

/** The files of phrases as {path, content}, in the folder where the runtime looks for them. */
export function dictionaryFiles() {
  const product = readProduct();
  return Object.entries(BUNDLES).flatMap(([name, bundle]) => {
    const phrases = phrasesOf(name, product);
    return LANGUAGES.map((language, at) => ({
      path: `i18n/${language.code}${bundle.ending}.js`,
      content: dictionary(bundle, phrases, language, at),
    }));
  });
}

/** What the app page carries so that its first content shows in the visitor's language before the dictionary is there. */
export function firstPaintTable(englishTexts) {
  const phrases = Object.entries(phrasesFor(englishTexts, phrasesOf("app", readProduct())));
  return Object.fromEntries(
    LANGUAGES.map(({ code }, at) => [
      code,
      Object.fromEntries(phrases.map(([english, translations]) => [english, translations[at]])),
    ]),
  );
}
