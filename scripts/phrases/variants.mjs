// Works out which texts an expression of the sources can give.

/** Typed or bracketed expressions mean what they hold. */
export const WRAPPERS = /^(?:TSAs|TSSatisfies|TSNonNull|Parenthesized)/;

export const isNode = (value) => typeof value?.type === "string" && typeof value.start === "number";
export const childrenOf = (node) => Object.values(node).flat().filter(isNode);

/** "page + 1" counts, "first" + "second" writes. */
const isJoined = ({ type, operator, left, right }) =>
  type === "BinaryExpression" && operator === "+" && typeof (left.value ?? right.value) !== "number";

const isPlural = ({ type, callee }) => type === "CallExpression" && /^(?:s|oneOrMany)$/.test(callee.name);

const combine = (parts) =>
  parts.reduce((texts, choices) => texts.flatMap((text) => choices.map((next) => text + next)), [""]);

/** What an expression can give, with `{n}` for filled-in values. `isOne` says of each count whether it is one. */
function choices(node, isOne) {
  const inner = (child) => choices(child, isOne);
  if (WRAPPERS.test(node.type)) return inner(node.expression);
  if (node.type === "Literal" && typeof node.value === "string") return [node.value];
  if (node.type === "ConditionalExpression") return [node.consequent, node.alternate].flatMap(inner);
  if (isJoined(node)) return combine([node.left, node.right].map(inner));
  if (node.type === "TemplateLiteral") {
    return combine(
      node.quasis.flatMap(({ value }, at) => [
        [value.cooked ?? ""],
        at in node.expressions ? inner(node.expressions[at]) : [""],
      ]),
    );
  }
  if (!isPlural(node)) return ["{n}"];
  const [count, one, many] = node.arguments;
  if (!one) return [isOne(count) ? "" : "s"];
  return inner(isOne(count) ? one : many);
}

const pluralsIn = (node) => [...(isPlural(node) ? [node] : []), ...childrenOf(node).flatMap(pluralsIn)];

/** Every text that an expression can give. Words that follow the same count change together. */
export function variantsOf(node, source) {
  const nameOfCount = ({ start, end }) => source.slice(start, end);
  const counts = [...new Set(pluralsIn(node).map((plural) => nameOfCount(plural.arguments[0])))];
  const cases = Array.from({ length: 2 ** counts.length }, (_, bits) => bits);
  const texts = cases.flatMap((bits) =>
    choices(node, (count) => Boolean((bits >> counts.indexOf(nameOfCount(count))) & 1)),
  );
  return [...new Set(texts.map((text) => text.trim()))];
}

export const holdsText = (node, source) => variantsOf(node, source).some((text) => text.replaceAll("{n}", "") !== "");
