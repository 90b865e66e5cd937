// Finds the English texts that source files paint. A text counts by the place where it stands: every word between the
// tags of an element; a capitalised word or a phrase under a name that speaks of text (`label`) or that is itself painted
// somewhere (`{ago(hours)}`); a whole phrase anywhere else.
//
// What needs no phrase is named with its reason right before it: `// not translated: words to look for`.
// Before a file's first statement, with an empty line after it, such a comment speaks for the whole file.
import { readFileSync } from "node:fs";
import { parseSync } from "vite";
import { childrenOf, holdsText, isNode, variantsOf, WRAPPERS } from "./variants.mjs";

/** What the translation runtime paints and what it leaves alone. */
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
/** Calls that put some of their arguments in the page as they are. */
const PAINTING_CALLS = { t: () => true, buttonElement: (index) => index === 0, element: (index) => index >= 2 };
/** Calls whose arguments are compared, looked up or logged; a start fault is read in the terminal. */
const READING_CALLS =
  /^(?:StartFault|includes|startsWith|endsWith|indexOf|split|replace|replaceAll|match|matchAll|test|get|has|querySelector|querySelectorAll|closest|matches|log|warn|debug|info)$/;
const COMPARISONS = /^(?:[!=]==?|[<>]=?|in|instanceof)$/;

const ENTITIES = { "&amp;": "&", "&lt;": "<", "&gt;": ">", "&quot;": '"', "&apos;": "'", "&nbsp;": "\u00a0" };

const nameOf = (node) => String(node?.name?.name ?? node?.name ?? node?.property?.name ?? node?.value ?? "");

/** Whether a text between two tags has words that differ from language to language. */
export const needsPhrase = (text) => isReadable(text, SHOWN);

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

const isTextItself = ({ type, operator, callee }) =>
  /^(?:Literal|TemplateLiteral)$/.test(type) ||
  (type === "BinaryExpression" && operator === "+") ||
  (type === "CallExpression" && callee.name === "oneOrMany");

/** As the compiler joins the lines between two tags. */
function textBetweenTags(text) {
  const lines = text.split("\n").map((line) => line.trim());
  return lines
    .filter(Boolean)
    .join(" ")
    .replace(/&\w+;/g, (entity) => ENTITIES[entity] ?? entity);
}

const attributesOf = ({ openingElement }) =>
  Object.fromEntries(openingElement.attributes.map(({ name, value }) => [nameOf(name), value?.value ?? ""]));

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

const isInThreeLanguages = ({ properties }) => {
  const keys = properties.map(({ key }) => nameOf(key));
  return keys.includes("en") && keys.includes("de");
};

/** Parts of a node that stand at the same place. */
const at = (place, ...parts) => parts.map((part) => [part, place]);
const branches = ({ test, consequent, alternate }, place) => [...at(NEVER, test), ...at(place, consequent, alternate)];

/**
 * Where the parts of a node stand; parts left out hold nothing to read. `under` gives the place that a name gives to its
 * value. What is not listed hands its own place on to all its parts.
 */
const STEPS = {
  ImportDeclaration: () => [],
  ExportAllDeclaration: () => [],
  ExportNamedDeclaration: ({ declaration }, place) => at(place, declaration),
  ExpressionStatement: ({ expression }) => at(ELSEWHERE, expression),
  VariableDeclarator: ({ id, init }, _, under) => [...at(ELSEWHERE, id), ...at(under(id), init)],
  FunctionDeclaration: ({ id, params, body }, _, under) => [...at(ELSEWHERE, ...params), ...at(under(id), body)],
  PropertyDefinition: ({ key, value }, _, under) => at(under(key), value),
  AssignmentExpression: ({ left, right }, _, under) => at(under(left), right),
  AssignmentPattern: ({ left, right }, _, under) => at(under(left), right),
  Property: ({ key, value }, place, under) => at(under(key, place), value),
  ObjectExpression: (node, place) => at(isInThreeLanguages(node) ? NEVER : place, ...node.properties),
  MemberExpression: ({ object, property, computed }, place) => [
    ...at(place, object),
    ...(computed ? at(NEVER, property) : []),
  ],
  BinaryExpression: ({ operator, left, right }, place) => at(COMPARISONS.test(operator) ? NEVER : place, left, right),
  ConditionalExpression: branches,
  IfStatement: branches,
  LogicalExpression: ({ operator, left, right }, place) => [
    ...at(operator === "&&" ? NEVER : place, left),
    ...at(place, right),
  ],
  SwitchCase: ({ test, consequent }, place) => [...at(NEVER, test), ...at(place, ...consequent)],
  TaggedTemplateExpression: ({ quasi }) => at(NEVER, quasi),
  NewExpression: ({ callee, arguments: values }, place, under) =>
    at(READING_CALLS.test(nameOf(callee)) ? NEVER : under(callee, Math.min(place, NAMED)), ...values),
  CallExpression({ callee, arguments: values }, place, under) {
    const name = nameOf(callee);
    if (name === "setAttribute")
      return at(painted.attributes.includes(values[0]?.value) ? SHOWN : ELSEWHERE, values[1]);
    const given = READING_CALLS.test(name) ? NEVER : under(callee, Math.min(place, NAMED));
    const paints = Object.hasOwn(PAINTING_CALLS, name) ? PAINTING_CALLS[name] : () => false;
    return [...at(place, callee), ...values.map((value, index) => [value, paints(index) ? SHOWN : given])];
  },
  JSXElement(node, place, under) {
    const { openingElement, children } = node;
    const isComponent = !/^[a-z]/.test(nameOf(openingElement.name));
    const isButton = /^(?:submit|button|reset)$/.test(attributesOf(node).type);
    const isHidden = place === NEVER || isUnread(node);
    const placeOf = (name) => {
      if (isHidden) return NEVER;
      if (painted.attributes.includes(nameOf(name)) || (isButton && nameOf(name) === "value")) return SHOWN;
      return isComponent || NAMES_OF_STYLE.test(nameOf(name)) ? under(name) : ELSEWHERE;
    };
    return [
      ...openingElement.attributes.map(({ name, value, argument }) => [value ?? argument, placeOf(name)]),
      ...at(isHidden ? NEVER : SHOWN, ...children),
    ];
  },
  JSXFragment: ({ children }) => at(SHOWN, ...children),
};

/** Where the comments "not translated: reason" hold: in the whole file, or in the first node after each. */
function exemptionsOf({ comments, program }, source) {
  const start = program.body[0]?.start ?? 0;
  return comments
    .filter(({ value }) => /^[\s*]*not translated: \S/.test(value))
    .map(({ end }) =>
      end < start && /^\s*\n\s*\n/.test(source.slice(end)) ? { from: 0, to: source.length } : { from: end },
    );
}

/** Walks a parsed file and reports every text and every name with the place where it stands. */
function walkFile({ path, source, parsed }, isPaintedName, onText, onName) {
  const exemptions = exemptionsOf(parsed, source);

  function under(name, place = ELSEWHERE) {
    const word = nameOf(name);
    if (NAMES_OF_STYLE.test(word)) return NEVER;
    if (NAMES_OF_DATA.test(word)) return Math.min(place, ELSEWHERE);
    return NAMES_OF_TEXT.test(word) || isPaintedName(word) ? Math.max(place, NAMED) : place;
  }

  function report(node, texts, place) {
    const isExempt = exemptions.some(({ from, to }) => from <= node.start && node.end <= to);
    const line = source.slice(0, node.start).split("\n").length;
    for (const text of texts) {
      onText({ path, line, text, painted: !isExempt && isReadable(text, place), isGuess: place === ELSEWHERE });
    }
  }

  function walk(node, place) {
    if (!isNode(node) || (node.type.startsWith("TS") && !WRAPPERS.test(node.type))) return;
    if (node.type === "JSXText" && !node.value.trim()) return;
    for (const exemption of exemptions) if (node.start >= exemption.from) exemption.to ??= node.end;

    if (node.type === "Identifier") onName(node.name, place);
    else if (node.type === "JSXText") report(node, [textBetweenTags(node.value)], place);
    else if (isTextItself(node) && holdsText(node, source)) {
      report(node, variantsOf(node, source), place);
      for (const child of childrenOf(node)) walk(child, holdsText(child, source) ? NEVER : ELSEWHERE);
    } else {
      const steps = STEPS[node.type]?.(node, place, under) ?? at(place, ...childrenOf(node));
      for (const [part, next] of steps) walk(part, next);
    }
  }
  walk(parsed.program, ELSEWHERE);
}

const importedNames = ({ program }) =>
  program.body.flatMap(({ type, specifiers }) =>
    type === "ImportDeclaration" ? specifiers.map(({ local }) => local.name) : [],
  );

/**
 * All texts of TypeScript sources, given as {path, source}, with their lines; `painted` are those that a person may read.
 * `isGuess` marks texts whose place says nothing: they may be parts of longer ones.
 */
export function textsOf(files) {
  const parsedFiles = files.map((file) => ({ ...file, parsed: parseSync(file.path, file.source), names: new Set() }));
  /** Painted by a file that has them from another one. */
  const passedOn = new Set();
  for (const file of parsedFiles) {
    const imported = new Set(importedNames(file.parsed));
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
  const texts = [];
  for (const file of parsedFiles) {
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
