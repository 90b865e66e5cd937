// Is every painted text there in German and Thai? Each fault names the line where it is mended.
import { fileURLToPath } from "node:url";
import { byBundle, formOf, phrasesIn, phrasesOf, readProduct, SEPARATOR, startScripts } from "./dictionaries.mjs";
import { arrivingWith, importGraph } from "./import-graph.mjs";
import { markupFaults } from "./phrases/markup.mjs";
import { textsOfPages } from "./phrases/page-texts.mjs";
import { textsOf } from "./phrases/painted-texts.mjs";

/** @import { Phrases, Product } from "./dictionaries.mjs" */
/** @import { Source } from "./import-graph.mjs" */
/** @import { Text } from "./phrases/painted-texts.mjs" */

/** What visitors never read, or read in the language it was written in. */
const NOT_TRANSLATED = [
  "backend/mail/", // letters, which bring their own German and Thai
  "backend/store/", // faults for the log
  "backend/model/", // prompts and traces
  "backend/voice/turn/", // the same
  "backend/voice/speech/", // sound and how it is made
  "backend/actions/register.ts", // a fault for developers
  "core/contract/", // the same
  "core/chance.ts", // the same
  "backend/heavy/proofreader.ts", // names of rules
  "backend/jobs/samples/", // postings and people, each in one language
  "core/ats/profile/", // levels and modes of work, looked for in résumés
  "core/trades/", // skills, which bring their own German and Thai
  "core/reading/", // roles, likewise
  "core/ats/headings.ts", // headings looked for in résumés
  "core/trades/", // titles and skills looked for in résumés and postings
  "core/jobs/match/patterns/", // words looked for in postings
  "core/pages/catalogue/sample-document.ts", // a résumé
  "core/pages/generated/", // names and descriptions, which bring their own German and Thai
  "core/resume/cv-page.ts", // a résumé
  "core/evidence/linkedin/", // a profile as text, and words looked for in profiles
  "core/evidence/list-answers.ts", // headings put above an answer so that it can be read
  "core/evidence/diagnosis/", // findings, which bring their own German and Thai
  "core/evidence/help/", // the same
  "core/evidence/brief-words.ts", // the same
  "core/evidence/contradictions.ts", // the same
  "core/writing/", // documents and notes on them, which bring their own German and Thai
  "core/wording/", // the same
  "core/builder/", // the same, a sample résumé, and words looked for in résumés
  "core/agent/", // what Odalie says and hears, likewise, and descriptions of tools for a language model
  "core/jobs/advert/patterns/", // words looked for in adverts
  "core/tailoring/", // plans, reports and letters, likewise
  "core/opportunity/review/", // fit reviews, likewise
  "core/opportunity/replies/", // mails of employers, in their languages
  "client/head/language/", // names of languages, for people who cannot read the page
  "client/kit/gallery/", // for developers
  "client/kit.html",
];

const quoted = JSON.stringify;
/** @param {string} text */
const capitalised = (text) => text.charAt(0).toUpperCase() + text.slice(1);
/** @param {string} text */
const gapsOf = (text) => (text.match(/\{[A-Za-z]\w*\}/g) ?? []).join(" ");

/**
 * What is wrong with one phrase, as the end of a sentence about it.
 * @param {string} english
 * @param {string[]} translations
 */
function* faultsOfPhrase(english, translations) {
  if (english !== english.trim()) yield "begins or ends with a space";
  if (/\}\s*%/.test(english)) yield 'needs no "%" after the gap: a painted number brings it along';
  for (const [at, language] of ["German", "Thai"].entries()) {
    const translation = translations[at]?.trim();
    if (!translation) yield `has no ${language}`;
    else if (gapsOf(translation) !== gapsOf(english)) yield `has other gaps in ${language}, or in another order`;
  }
}

/** @param {Source[]} files */
function faultsOfPhrases(files) {
  const faults = [];
  /** @type {Map<string, { place: string, translations: string[] }>} */
  const first = new Map();
  for (const file of files) {
    for (const [english, translations] of Object.entries(phrasesIn(file))) {
      const place = `${file.path}:${lineOf(file.source, english)}`;
      for (const fault of faultsOfPhrase(english, translations)) faults.push(`${place} ${quoted(english)} ${fault}`);
      const before = first.get(english);
      if (!before) first.set(english, { place, translations });
      else if (quoted(before.translations) !== quoted(translations)) {
        faults.push(`${place} ${quoted(english)} is translated differently in ${before.place}`);
      }
    }
  }
  return faults;
}

/**
 * @param {string} source
 * @param {string} english
 */
function lineOf(source, english) {
  const before = source.slice(0, Math.max(0, source.indexOf(`${quoted(english)}:`)));
  return before.split("\n").length;
}

/**
 * Painted texts without a phrase, each at the first place that paints it.
 * @param {Text[]} texts
 * @param {Phrases} phrases
 */
function missingPhrases(texts, phrases) {
  const forms = new Set(Object.keys(phrases).flatMap((english) => [formOf(english), capitalised(formOf(english))]));
  const allForms = [...forms].join("\n");
  /** @param {string} text */
  const isKnown = (text) => forms.has(formOf(text)) || !/[a-z]{2}/.test(text.replace(/\{\w+\}/g, ""));
  /** @param {string} text */
  const isPartOfPhrase = (text) => allForms.includes(formOf(text).replace(/^\{n\} | \{n\}$/g, ""));
  /** @type {Map<string, string>} */
  const missing = new Map();
  for (const { path, line, text, painted, isGuess } of texts) {
    if (!painted || NOT_TRANSLATED.some((folder) => path.startsWith(folder))) continue;
    // The runtime reads texts in a row one by one.
    if (isKnown(text) || text.split(SEPARATOR).every(isKnown) || (isGuess && isPartOfPhrase(text))) continue;
    if (!missing.has(text)) missing.set(text, `${path}:${line} has no phrase: ${quoted(text)}`);
  }
  return [...missing.values()];
}

/**
 * Phrases whose text stands nowhere in the sources any more: neither whole nor with values filled in, alone or in a row.
 * @param {Source[]} files
 * @param {Text[]} texts
 */
function unusedPhrases(files, texts) {
  const forms = new Set(
    texts.flatMap(({ text }) => [text, ...text.split(SEPARATOR)]).map((text) => formOf(text).toLowerCase()),
  );
  const withValues = [...forms].filter((form) => /[a-z]{4}/.test(form) && form.includes("{n}")).map(expressionOf);
  /** @type {(form: string) => boolean} */
  const stands = (form) =>
    forms.has(form) ||
    withValues.some((expression) => expression.test(form)) ||
    [...form.matchAll(/[,;]? /g)].some(
      ({ 0: gap, index }) => forms.has(form.slice(0, index)) && stands(form.slice(index + gap.length)),
    );
  return files.flatMap((file) =>
    Object.keys(phrasesIn(file))
      .filter((english) => !stands(formOf(english).toLowerCase()))
      .map((english) => `${file.path}:${lineOf(file.source, english)} is painted nowhere any more: ${quoted(english)}`),
  );
}

/** @param {string} form */
function expressionOf(form) {
  const fixed = form.split("{n}").map((text) => text.replace(/[.*+?^${}()|[\]\\]/g, "\\$&"));
  return new RegExp(`^${fixed.join(".+")}$`);
}

/**
 * Chunks with words that the start page fetches without waiting for their phrases. `offer` waits by itself.
 * @param {Product} product
 * @param {Text[]} texts
 */
function earlyChunks(product, texts) {
  const graph = importGraph(product.scripts);
  const start = startScripts(product);
  const painting = new Set(texts.filter(({ painted }) => painted).map(({ path }) => path));
  /** @param {string} chunk */
  const paints = (chunk) =>
    [...arrivingWith(graph, [chunk])].some((path) => painting.has(path) && !start.some((file) => file.path === path));
  return start.flatMap((file) =>
    graph(file.path).flatMap(({ target, arrives, at }) => {
      const before = file.source.slice(0, at);
      if (arrives !== "later" || /\b(?:afterDictionary|offer)\(\s*\(\) =>\s*$/.test(before) || !paints(target))
        return [];
      return `${file.path}:${before.split("\n").length} would show ${target} in English first: use afterDictionary`;
    }),
  );
}

/** All faults of a product's texts and phrases, one line each. */
export function phraseFaults(product = readProduct()) {
  const texts = [...textsOf(product.scripts), ...textsOfPages(product.pages)];
  const painted = byBundle(texts, product);
  return [
    ...faultsOfPhrases(product.phrases),
    ...missingPhrases(painted.app, phrasesOf("app", product)),
    ...missingPhrases(painted.pages, phrasesOf("pages", product)),
    ...unusedPhrases(product.phrases, texts),
    ...earlyChunks(product, texts),
    ...markupFaults(product.scripts),
  ];
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const faults = phraseFaults();
  for (const fault of faults) console.error(fault);
  process.exit(faults.length ? 1 : 0);
}
