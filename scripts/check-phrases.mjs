// Is every painted text there in German and Thai? Each fault names the line where it is mended.
import { fileURLToPath } from "node:url";
import { byBundle, formOf, phrasesIn, phrasesOf, readProduct, SEPARATOR, startScripts } from "./dictionaries.mjs";
import { importGraph } from "./phrases/imports.mjs";
import { markupFaults } from "./phrases/markup.mjs";
import { textsOfPages } from "./phrases/page-texts.mjs";
import { textsOf } from "./phrases/painted-texts.mjs";

/** What visitors never read, or read in the language it was written in. */
const NOT_TRANSLATED = [
  "backend/mail/", // letters, which bring their own German and Thai
  "backend/store/", // faults for the log
  "backend/actions/register.ts", // a fault for developers
  "core/contract/", // the same
  "backend/jobs/samples/", // postings and people, each in one language
  "core/ats/profile/",
  "core/reading/", // skills and roles, which bring their own German and Thai
  "core/ats/headings.ts", // headings looked for in résumés
  "core/jobs/match/occupations.ts", // titles and skills looked for in résumés and postings
  "core/pages/catalogue/sample-document.ts", // a résumé
  "core/resume/cv-page.ts", // a résumé
  "client/head/language/", // names of languages, for people who cannot read the page
  "client/kit/gallery/", // for developers
  "client/kit.html",
];

const quoted = (text) => JSON.stringify(text);
const capitalised = (text) => text.charAt(0).toUpperCase() + text.slice(1);
const gapsOf = (text) => (text.match(/\{[A-Za-z]\w*\}/g) ?? []).join(" ");

/** What is wrong with one phrase, as the end of a sentence about it. */
function* faultsOfPhrase(english, translations) {
  if (english !== english.trim()) yield "begins or ends with a space";
  if (/\}\s*%/.test(english)) yield 'needs no "%" after the gap: a painted number brings it along';
  for (const [at, language] of ["German", "Thai"].entries()) {
    const translation = translations[at]?.trim();
    if (!translation) yield `has no ${language}`;
    else if (gapsOf(translation) !== gapsOf(english)) yield `has other gaps in ${language}, or in another order`;
  }
}

function faultsOfPhrases(files) {
  const faults = [];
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

function lineOf(source, english) {
  const before = source.slice(0, Math.max(0, source.indexOf(`${quoted(english)}:`)));
  return before.split("\n").length;
}

/** Painted texts without a phrase, each at the first place that paints it. */
function missingPhrases(texts, phrases) {
  const forms = new Set(Object.keys(phrases).flatMap((english) => [formOf(english), capitalised(formOf(english))]));
  const allForms = [...forms].join("\n");
  const isKnown = (text) => forms.has(formOf(text)) || !/[a-z]{2}/.test(text.replace(/\{\w+\}/g, ""));
  const isPartOfPhrase = (text) => allForms.includes(formOf(text).replace(/^\{n\} | \{n\}$/g, ""));
  const missing = new Map();
  for (const { path, line, text, painted, isGuess } of texts) {
    if (!painted || NOT_TRANSLATED.some((folder) => path.startsWith(folder))) continue;
    // The runtime reads texts in a row one by one.
    if (isKnown(text) || text.split(SEPARATOR).every(isKnown) || (isGuess && isPartOfPhrase(text))) continue;
    if (!missing.has(text)) missing.set(text, `${path}:${line} has no phrase: ${quoted(text)}`);
  }
  return [...missing.values()];
}

/** Phrases whose text stands nowhere in the sources any more: neither whole nor with values filled in, alone or in a row. */
function unusedPhrases(files, texts) {
  const forms = new Set(
    texts.flatMap(({ text }) => [text, ...text.split(SEPARATOR)]).map((text) => formOf(text).toLowerCase()),
  );
  const withValues = [...forms].filter((form) => /[a-z]{4}/.test(form) && form.includes("{n}")).map(expressionOf);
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

function expressionOf(form) {
  const fixed = form.split("{n}").map((text) => text.replace(/[.*+?^${}()|[\]\\]/g, "\\$&"));
  return new RegExp(`^${fixed.join(".+")}$`);
}

/** Chunks with words that the start page fetches without waiting for their phrases. `offer` waits by itself. */
function earlyChunks(product, texts) {
  const graph = importGraph(product.scripts);
  const start = startScripts(product);
  const painting = new Set(texts.filter(({ painted }) => painted).map(({ path }) => path));
  const paints = (chunk) =>
    graph.arrivingWith([chunk]).some((file) => !start.includes(file) && painting.has(file.path));
  return start.flatMap((file) =>
    graph.fetchedBy(file).flatMap(({ fetched, at }) => {
      const before = file.source.slice(0, at);
      if (/\b(?:afterDictionary|offer)\(\s*\(\) =>\s*$/.test(before) || !paints(fetched)) return [];
      return `${file.path}:${before.split("\n").length} would show ${fetched.path} in English first: use afterDictionary`;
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
