// The phrases of every area become the dictionaries that the translation runtime loads. An area keeps its own in a
// phrases.json: the exact English text, with {n} for what is filled in → ["German", "Thai"].
import { posix } from "node:path";
import { arrivingWith, importGraph, sourcesLike } from "./import-graph.mjs";
import { textsOfPages } from "./phrases/page-texts.mjs";
import { textsOf } from "./phrases/painted-texts.mjs";

/** @import { Source } from "./import-graph.mjs" */
/** @typedef {{ phrases: Source[], scripts: Source[], pages: Source[] }} Product */
/** @typedef {Record<string, [german: string, thai: string]>} Phrases by their English text */

const LANGUAGES = [
  { code: "de", name: "German" },
  { code: "th", name: "Thai" },
];

/**
 * Everything that holds texts or their phrases. Tests, their doubles and generated files paint nothing of their own.
 * @returns {Product}
 */
export function readProduct() {
  return {
    phrases: sourcesLike(/(?:^|\/)phrases\.json$/),
    scripts: sourcesLike(/^(?!.*(?:\.test|\.bench|\.generated|\/testing\/)).*\.tsx?$/),
    pages: sourcesLike(/\.html$/),
  };
}

/**
 * Each static page has a folder of its own; the app page stands above all folders.
 * @template {{ path: string }} File
 * @param {File[]} files
 * @param {Product} product
 */
export function byBundle(files, { pages }) {
  const folders = pages.map(({ path }) => `${posix.dirname(path)}/`).filter((folder) => folder !== "client/");
  /** @param {File} file */
  const isStatic = ({ path }) => folders.some((folder) => path.startsWith(folder));
  return { app: files.filter((file) => !isStatic(file)), pages: files.filter(isStatic) };
}

export const SEPARATOR = / · | — | – | \| |: /;

/**
 * How a text and the key of its phrase meet: numbers and filled-in values look alike.
 * @param {string} text
 */
export const formOf = (text) => text.replace(/\s+/g, " ").replace(/(?:\{\w+\}|\d+(?:[.,]\d+)*)(?:\s*%)?/g, "{n}");

/** What runs on the app page before anything else is fetched. */
const START_ENTRIES = ["client/head/head.ts", "client/app/main.tsx"];

/** @type {(entries: string[], product: Product) => Source[]} */
function scriptsArrivingWith(entries, { scripts }) {
  const paths = arrivingWith(importGraph(scripts), entries);
  return scripts.filter(({ path }) => paths.has(path));
}

/** @param {Product} product */
export const startScripts = (product) => scriptsArrivingWith(START_ENTRIES, product);

/**
 * @param {Source} file
 * @returns {Phrases}
 */
export function phrasesIn({ path, source }) {
  try {
    return JSON.parse(source);
  } catch (failure) {
    throw new Error(`${path} cannot be read: ${failure}`);
  }
}

/** @type {(files: Source[]) => Phrases} */
const merged = (files) => Object.assign({}, ...files.map(phrasesIn));

/**
 * The phrases that some English texts can be painted with; the runtime reads texts in a row one by one.
 * @param {string[]} texts
 * @param {Phrases} phrases
 */
function phrasesFor(texts, phrases) {
  const forms = new Set(texts.flatMap((text) => [text, ...text.split(SEPARATOR)]).map(looseFormOf));
  return Object.fromEntries(Object.entries(phrases).filter(([english]) => forms.has(looseFormOf(english))));
}

/** @param {string} text */
const looseFormOf = (text) => formOf(text).toLowerCase();
/** @param {{ text: string }[]} texts */
const wordingsOf = (texts) => texts.map(({ text }) => text);

/**
 * The phrases of the whole "app", of its "start" or of the static "pages". A first paint waits for the last two, so of
 * the shared phrases they hold only those that they paint.
 * @param {"app" | "start" | "pages"} bundle
 * @param {Product} product
 */
export function phrasesOf(bundle, product) {
  const files = byBundle(product.phrases, product);
  const shared = merged(files.app);
  if (bundle === "app") return shared;
  if (bundle === "start") return phrasesFor(wordingsOf(textsOf(startScripts(product))), shared);
  const entries = byBundle(product.scripts, product).pages.map(({ path }) => path);
  const scripts = scriptsArrivingWith(entries, product);
  const texts = [...textsOf(scripts), ...textsOfPages(byBundle(product.pages, product).pages)];
  return { ...phrasesFor(wordingsOf(texts), shared), ...merged(files.pages) };
}

/** @typedef {{ name: "app" | "start" | "pages", ending: string, serves: string, call: string }} Bundle */

/**
 * Only a whole dictionary makes its language complete.
 * @type {Bundle[]}
 */
const BUNDLES = [
  { name: "app", ending: "", serves: "app", call: "ZM_I18N_REGISTER" },
  { name: "start", ending: ".start", serves: "app's start page", call: "ZMI18N.register" },
  { name: "pages", ending: ".pages", serves: "static pages", call: "ZM_I18N_REGISTER" },
];

/** @type {(bundle: Bundle, phrases: Phrases, language: { code: string, name: string }, at: number) => string} */
function dictionary({ serves, call }, phrases, { code, name }, at) {
  const entries = Object.keys(phrases)
    .sort()
    .map((english) => `${JSON.stringify(english)}:${JSON.stringify(phrases[english]?.[at])}`);
  return [
    `// ${name} for the ${serves}, keyed by the English text.`,
    "// Generated from the phrases.json files; not edited by hand.",
    `${call}("${code}", {\n${entries.join(",\n")}\n});\n`,
  ].join("\n");
}

/** The files of phrases as {path, content}, in the folder where the runtime looks for them. */
export function dictionaryFiles() {
  const product = readProduct();
  return BUNDLES.flatMap((bundle) => {
    const phrases = phrasesOf(bundle.name, product);
    return LANGUAGES.map((language, at) => ({
      path: `i18n/${language.code}${bundle.ending}.js`,
      content: dictionary(bundle, phrases, language, at),
    }));
  });
}

/**
 * What the app page carries so that its first content shows in the visitor's language before the dictionary is there.
 * @param {string[]} englishTexts
 */
export function firstPaintTable(englishTexts) {
  const phrases = Object.entries(phrasesFor(englishTexts, phrasesOf("app", readProduct())));
  return Object.fromEntries(
    LANGUAGES.map(({ code }, at) => [
      code,
      Object.fromEntries(phrases.map(([english, translations]) => [english, translations[at]])),
    ]),
  );
}
