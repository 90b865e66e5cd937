// Finds the English texts that source files paint. A text counts by the place where it stands: every word between the
// tags of an element; a capitalised word or a phrase under a name that speaks of text (`label`) or that is itself painted
// somewhere (`{ago(hours)}`); a whole phrase anywhere else.
//
// What needs no phrase is named with its reason right before it: `// not translated: words to look for`.
// Before a file's first statement, with an empty line after it, such a comment speaks for the whole file.
import { readFileSync } from "node:fs";
import { parseSync } from "vite";
import { calledBy, childrenOf, holdsText, isWrapper, literalOf, nameOf, variantsOf } from "./variants.mjs";

/** @import { ESTree, ParseResult } from "vite" */
/** @import { Source } from "../import-graph.mjs" */
/**
 * @typedef {object} Text
 * @property {string} path
 * @property {number} line
 * @property {string} text
 * @property {boolean} painted whether a person may read it
 * @property {boolean} [isGuess] Its place says nothing: it may be part of a longer text.
 */
/** @typedef {ESTree.Node | null | undefined} Part */
/** @typedef {{ part: Part, place: number }} Step */
/** @typedef {(name: ESTree.Node | null, place?: number) => number} Under The place that a name gives to its value. */

/**
 * What the translation runtime paints and what it leaves alone.
 * @type {typeof import("../../client/head/language/painted.json")}
 */
export const painted = JSON.parse(
  readFileSync(new URL("../../client/head/language/painted.json", import.meta.url), "utf8"),
);

/** How surely a text at a place is painted, ascending. */
const NEVER = 0;
const ELSEWHERE = 1;
const NAMED = 2;
const SHOWN = 3;

const NAMES_OF_TEXT =
  /(?:label|title|text|message|detail|fix|hint|note|heading|headline|caption|tip|placeholder|sentence|question|answer|reason|lead|summary|description|error|help|textContent)s?$/i;
const NAMES_OF_DATA = /^(?:id|key|type|kind|route|href|src|icon|value|name|lang|role|art)$/;
const NAMES_OF_STYLE = /(?:class(?:Name|es)?|style|css)$/i;
/**
 * Calls that put some of their arguments in the page as they are.
 * @type {Record<string, (index: number) => boolean>}
 */
const PAINTING_CALLS = { t: () => true, buttonElement: (index) => index === 0, element: (index) => index >= 2 };
/** Calls whose arguments are compared, looked up or logged; a start fault is read in the terminal, a note by Odalie. */
const READING_CALLS =
  /^(?:StartFault|toldOdalie|includes|startsWith|endsWith|indexOf|split|replace|replaceAll|match|matchAll|test|get|has|querySelector|querySelectorAll|closest|matches|log|warn|debug|info)$/;
const COMPARISONS = /^(?:[!=]==?|[<>]=?|in|instanceof)$/;

/** @type {Record<string, string>} */
const ENTITIES = { "&amp;": "&", "&lt;": "<", "&gt;": ">", "&quot;": '"', "&apos;": "'", "&nbsp;": "\u00a0" };

/**
 * Whether a text between two tags has words that differ from language to language.
 * @param {string} text
 */
export const needsPhrase = (text) => isReadable(text, SHOWN);

/**
 * @param {string} text
 * @param {number} place
 */
function isReadable(text, place) {
  const words = text.replace(/\{\w+\}/g, "7").trim();
  // Abbreviations, addresses and code are the same in every language.
  if (place === NEVER || !/[a-z]{2}/.test(words) || /^\S+[/@_.#:]\S+$|[<>{}=\\]|;(?! [a-z])/.test(words)) return false;
  if (place === SHOWN) return true;
  if (place === NAMED) return /^[A-Z]|\w\s+[a-z]{2}/.test(words);
  return (
    /^(?:["“(]?[A-Z]|\d+ ?[a-z]).*\s[a-z]{2}/s.test(words) && !/\b(?:SELECT|INSERT|UPDATE|DELETE|CREATE)\b/.test(words)
  );
}

/** @param {ESTree.Node} node */
const isTextItself = (node) =>
  /^(?:Literal|TemplateLiteral)$/.test(node.type) ||
  (node.type === "BinaryExpression" && node.operator === "+") ||
  calledBy(node) === "oneOrMany";

/**
 * As the compiler joins the lines between two tags.
 * @param {string} text
 */
function textBetweenTags(text) {
  const lines = text.split("\n").map((line) => line.trim());
  return lines
    .filter(Boolean)
    .join(" ")
    .replace(/&\w+;/g, (entity) => ENTITIES[entity] ?? entity);
}

/** @param {ESTree.JSXElement} element */
const attributesOf = ({ openingElement }) =>
  Object.fromEntries(
    openingElement.attributes
      .filter((attribute) => attribute.type === "JSXAttribute")
      .map(({ name, value }) => [nameOf(name), String(literalOf(value) ?? "")]),
  );

/** @param {ESTree.JSXElement} element */
function isUnread(element) {
  const attributes = attributesOf(element);
  return (
    attributes.translate === "no" ||
    attributes["data-i18n"] === "off" ||
    painted.neverIn.elements.includes(nameOf(element.openingElement.name)) ||
    String(attributes.className)
      .split(" ")
      .some((name) => painted.neverIn.classes.includes(name))
  );
}

/** @param {ESTree.ObjectExpression} object */
const isInThreeLanguages = ({ properties }) => {
  const keys = properties.map((property) => "key" in property && nameOf(property.key));
  return keys.includes("en") && keys.includes("de");
};

/**
 * Parts of a node that stand at the same place.
 * @type {(place: number, ...parts: Part[]) => Step[]}
 */
const at = (place, ...parts) => parts.map((part) => ({ part, place }));

/** @type {(call: ESTree.CallExpression | ESTree.NewExpression, place: number, under: Under) => Step[]} */
function stepsOfCall({ type, callee, arguments: values }, place, under) {
  const name = nameOf(callee);
  if (name === "setAttribute") {
    return at(painted.attributes.includes(String(literalOf(values[0]))) ? SHOWN : ELSEWHERE, values[1]);
  }
  const given = READING_CALLS.test(name) ? NEVER : under(callee, Math.min(place, NAMED));
  if (type === "NewExpression") return at(given, ...values);
  const paints = Object.hasOwn(PAINTING_CALLS, name) ? PAINTING_CALLS[name] : undefined;
  return [...at(place, callee), ...values.flatMap((value, index) => at(paints?.(index) ? SHOWN : given, value))];
}

/** @type {(element: ESTree.JSXElement, place: number, under: Under) => Step[]} */
function stepsOfElement(element, place, under) {
  const { openingElement, children } = element;
  const isComponent = !/^[a-z]/.test(nameOf(openingElement.name));
  const isButton = /^(?:submit|button|reset)$/.test(attributesOf(element).type ?? "");
  const isHidden = place === NEVER || isUnread(element);
  /** @param {ESTree.JSXAttributeItem} attribute */
  const placeOf = (attribute) => {
    if (isHidden) return NEVER;
    if (attribute.type === "JSXSpreadAttribute") return ELSEWHERE;
    const name = nameOf(attribute.name);
    if (painted.attributes.includes(name) || (isButton && name === "value")) return SHOWN;
    return isComponent || NAMES_OF_STYLE.test(name) ? under(attribute.name) : ELSEWHERE;
  };
  return [
    ...openingElement.attributes.flatMap((one) => at(placeOf(one), "value" in one ? one.value : one.argument)),
    ...at(isHidden ? NEVER : SHOWN, ...children),
  ];
}

/**
 * Where the parts of a node stand; parts left out hold nothing to read.
 * @type {(node: ESTree.Node, place: number, under: Under) => Step[]}
 */
function stepsOf(node, place, under) {
  switch (node.type) {
    case "ImportDeclaration":
    case "ExportAllDeclaration":
      return [];
    case "ExportNamedDeclaration":
      return at(place, node.declaration);
    case "ExpressionStatement":
      return at(ELSEWHERE, node.expression);
    case "VariableDeclarator":
      return [...at(ELSEWHERE, node.id), ...at(under(node.id), node.init)];
    case "FunctionDeclaration":
      return [...at(ELSEWHERE, ...node.params), ...at(under(node.id), node.body)];
    case "PropertyDefinition":
      return at(under(node.key), node.value);
    case "AssignmentExpression":
    case "AssignmentPattern":
      return at(under(node.left), node.right);
    case "Property":
      return at(under(node.key, place), node.value);
    case "ObjectExpression":
      return at(isInThreeLanguages(node) ? NEVER : place, ...node.properties);
    case "MemberExpression":
      return [...at(place, node.object), ...(node.computed ? at(NEVER, node.property) : [])];
    case "BinaryExpression":
      return at(COMPARISONS.test(node.operator) ? NEVER : place, node.left, node.right);
    case "ConditionalExpression":
    case "IfStatement":
      return [...at(NEVER, node.test), ...at(place, node.consequent, node.alternate)];
    case "LogicalExpression":
      return [...at(node.operator === "&&" ? NEVER : place, node.left), ...at(place, node.right)];
    case "SwitchCase":
      return [...at(NEVER, node.test), ...at(place, ...node.consequent)];
    case "TaggedTemplateExpression":
      return at(NEVER, node.quasi);
    case "NewExpression":
    case "CallExpression":
      return stepsOfCall(node, place, under);
    case "JSXElement":
      return stepsOfElement(node, place, under);
    case "JSXFragment":
      return at(SHOWN, ...node.children);
    default:
      return at(place, ...childrenOf(node));
  }
}

/**
 * Where the comments "not translated: reason" hold: in the whole file, or in the first node after each.
 * @type {(parsed: ParseResult, source: string) => { from: number, to?: number }[]}
 */
function exemptionsOf({ comments, program }, source) {
  const start = program.body[0]?.start ?? 0;
  return comments
    .filter(({ value }) => /^[\s*]*not translated: \S/.test(value))
    .map(({ end }) =>
      end < start && /^\s*\n\s*\n/.test(source.slice(end)) ? { from: 0, to: source.length } : { from: end },
    );
}

/**
 * Walks a parsed file and reports every text and every name with the place where it stands.
 * @param {Source & { parsed: ParseResult }} file
 * @param {(name: string) => boolean} isPaintedName
 * @param {(text: Text) => void} onText
 * @param {(name: string, place: number) => void} onName
 */
function walkFile({ path, source, parsed }, isPaintedName, onText, onName) {
  const exemptions = exemptionsOf(parsed, source);

  /** @type {Under} */
  function under(name, place = ELSEWHERE) {
    const word = name ? nameOf(name) : "";
    if (NAMES_OF_STYLE.test(word)) return NEVER;
    if (NAMES_OF_DATA.test(word)) return Math.min(place, ELSEWHERE);
    return NAMES_OF_TEXT.test(word) || isPaintedName(word) ? Math.max(place, NAMED) : place;
  }

  /** @type {(node: ESTree.Node, texts: string[], place: number) => void} */
  function report(node, texts, place) {
    const isExempt = exemptions.some(({ from, to = from }) => from <= node.start && node.end <= to);
    const line = source.slice(0, node.start).split("\n").length;
    for (const text of texts) {
      onText({ path, line, text, painted: !isExempt && isReadable(text, place), isGuess: place === ELSEWHERE });
    }
  }

  /** @type {(node: Part, place: number) => void} */
  function walk(node, place) {
    if (!node || (node.type.startsWith("TS") && !isWrapper(node))) return;
    if (node.type === "JSXText" && !node.value.trim()) return;
    for (const exemption of exemptions) if (node.start >= exemption.from) exemption.to ??= node.end;

    if (node.type === "Identifier") onName(node.name, place);
    else if (node.type === "JSXText") report(node, [textBetweenTags(node.value)], place);
    else if (isTextItself(node) && holdsText(node, source)) {
      report(node, variantsOf(node, source), place);
      for (const child of childrenOf(node)) walk(child, holdsText(child, source) ? NEVER : ELSEWHERE);
    } else {
      for (const step of stepsOf(node, place, under)) walk(step.part, step.place);
    }
  }
  walk(parsed.program, ELSEWHERE);
}

/** @param {ParseResult} parsed */
const importedNames = ({ module }) =>
  module.staticImports.flatMap(({ entries }) => entries.map(({ localName }) => localName.value));

/**
 * All texts of TypeScript sources, with their lines.
 * @param {Source[]} files
 */
export function textsOf(files) {
  const parsedFiles = files.map((file) => ({ ...file, parsed: parseSync(file.path, file.source), names: new Set() }));
  /** Painted by a file that has them from another one. */
  const passedOn = new Set();
  for (const file of parsedFiles) {
    const imported = new Set(importedNames(file.parsed));
    /** @type {(name: string, place: number) => void} */
    const note = (name, place) => {
      if (place === SHOWN) (imported.has(name) ? passedOn : file.names).add(name);
    };
    walkFile(
      file,
      () => false,
      () => {},
      note,
    );
  }
  /** @type {Text[]} */
  const texts = [];
  for (const file of parsedFiles) {
    /** @param {string} name */
    const isPaintedName = (name) => file.names.has(name) || passedOn.has(name);
    walkFile(
      file,
      isPaintedName,
      (text) => texts.push(text),
      () => {},
    );
  }
  return texts;
}
