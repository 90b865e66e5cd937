// Works out which texts an expression of the sources can give.

/** @import { ESTree } from "vite" */

/**
 * Typed or bracketed expressions mean what they hold.
 * @param {ESTree.Node} node
 */
export const isWrapper = (node) =>
  node.type === "TSAsExpression" ||
  node.type === "TSSatisfiesExpression" ||
  node.type === "TSNonNullExpression" ||
  node.type === "ParenthesizedExpression";

/**
 * @param {unknown} value
 * @returns {value is ESTree.Node}
 */
const isNode = (value) => typeof value === "object" && value !== null && "type" in value && "start" in value;

/** @param {ESTree.Node} node */
export const childrenOf = (node) => Object.values(node).flat().filter(isNode);

/** @param {ESTree.Node | null | undefined} node */
export const literalOf = (node) => (node?.type === "Literal" ? node.value : undefined);

/**
 * The name that a node gives: of a variable, a key, a tag, or the last of `a.b`.
 * @param {ESTree.Node} node
 * @returns {string}
 */
export function nameOf(node) {
  if (node.type === "Literal") return String(node.value);
  if (node.type === "JSXNamespacedName") return node.name.name;
  if ("property" in node) return node.property.type === "Literal" ? "" : nameOf(node.property);
  return "name" in node && typeof node.name === "string" ? node.name : "";
}

/**
 * The name of the plain function that a node calls.
 * @param {ESTree.Node} node
 */
export const calledBy = (node) =>
  node.type === "CallExpression" && node.callee.type === "Identifier" ? node.callee.name : "";

/**
 * "page + 1" counts, "first" + "second" writes.
 * @param {ESTree.BinaryExpression | ESTree.PrivateInExpression} sum
 */
const isJoined = ({ operator, left, right }) =>
  operator === "+" && typeof (literalOf(left) ?? literalOf(right)) !== "number";

/**
 * What `s(count)` and `oneOrMany(count, one, many)` are given; nothing for any other node.
 * @param {ESTree.Node} node
 */
const pluralOf = (node) =>
  node.type === "CallExpression" && /^(?:s|oneOrMany)$/.test(calledBy(node)) ? node.arguments : [];

/** @param {string[][]} parts */
const combine = (parts) =>
  parts.reduce((texts, choices) => texts.flatMap((text) => choices.map((next) => text + next)), [""]);

/**
 * What an expression can give, with `{n}` for filled-in values. `isOne` says of each count whether it is one.
 * @param {ESTree.Node} node
 * @param {(count: ESTree.Node) => boolean} isOne
 * @returns {string[]}
 */
function choices(node, isOne) {
  /** @param {ESTree.Node | undefined} child */
  const inner = (child) => (child ? choices(child, isOne) : [""]);
  if (isWrapper(node)) return inner(node.expression);
  if (node.type === "Literal" && typeof node.value === "string") return [node.value];
  if (node.type === "ConditionalExpression") return [node.consequent, node.alternate].flatMap(inner);
  if (node.type === "BinaryExpression" && isJoined(node)) return combine([node.left, node.right].map(inner));
  if (node.type === "TemplateLiteral") {
    return combine(node.quasis.flatMap(({ value }, at) => [[value.cooked ?? ""], inner(node.expressions[at])]));
  }
  const [count, one, many] = pluralOf(node);
  if (!count) return ["{n}"];
  if (!one) return [isOne(count) ? "" : "s"];
  return inner(isOne(count) ? one : many);
}

/** @type {(node: ESTree.Node) => ESTree.Node[]} */
const countsIn = (node) => [...pluralOf(node).slice(0, 1), ...childrenOf(node).flatMap(countsIn)];

/**
 * Every text that an expression can give. Words that follow the same count change together.
 * @param {ESTree.Node} node
 * @param {string} source
 */
export function variantsOf(node, source) {
  /** @param {ESTree.Node} count */
  const nameOfCount = ({ start, end }) => source.slice(start, end);
  const counts = [...new Set(countsIn(node).map(nameOfCount))];
  const cases = Array.from({ length: 2 ** counts.length }, (_, bits) => bits);
  const texts = cases.flatMap((bits) =>
    choices(node, (count) => Boolean((bits >> counts.indexOf(nameOfCount(count))) & 1)),
  );
  return [...new Set(texts.map((text) => text.trim()))];
}

/** @type {(node: ESTree.Node, source: string) => boolean} */
export const holdsText = (node, source) => variantsOf(node, source).some((text) => text.replaceAll("{n}", "") !== "");
