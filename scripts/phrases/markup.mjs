// Two habits of the markup that the translation of painted texts relies on.
import { parseSync } from "vite";
import { childrenOf, nameOf } from "./variants.mjs";

/** @import { ESTree } from "vite" */
/** @import { Source } from "../import-graph.mjs" */
/** @typedef {ESTree.JSXElement | ESTree.JSXFragment} Element */

/**
 * @param {ESTree.Node} node
 * @returns {Generator<Element>}
 */
function* elementsIn(node) {
  if (node.type === "JSXElement" || node.type === "JSXFragment") yield node;
  for (const child of childrenOf(node)) yield* elementsIn(child);
}

/** @param {ESTree.JSXChild} child */
const hasWords = (child) => child.type === "JSXText" && /[a-z]{2}/.test(child.value);

/**
 * Filled-in values; elements, conditions and `children` are no part of the sentence beside them.
 * @param {ESTree.JSXChild} child
 */
function isValue(child) {
  if (child.type !== "JSXExpressionContainer") return false;
  const { expression } = child;
  if (expression.type === "Literal") return /\S/.test(String(expression.value));
  if (expression.type === "Identifier") return !/^children$|icon$/i.test(expression.name);
  if (expression.type === "CallExpression") return nameOf(expression.callee) !== "map";
  return /^(?:MemberExpression|TemplateLiteral|BinaryExpression)$/.test(expression.type);
}

/** @param {Element} element */
const isInPieces = ({ children }) =>
  children.some(
    (child, at) => hasWords(child) && [children[at - 1], children[at + 1]].some((beside) => beside && isValue(beside)),
  );

/** @param {Element} element */
const lacksValue = (element) =>
  element.type === "JSXElement" &&
  nameOf(element.openingElement.name) === "option" &&
  !element.openingElement.attributes.some((one) => one.type === "JSXSpreadAttribute" || nameOf(one.name) === "value");

/**
 * The faults of components, one line each.
 * @param {Source[]} files
 */
export function markupFaults(files) {
  return files
    .filter(({ path }) => path.endsWith(".tsx"))
    .flatMap(({ path, source }) =>
      [...elementsIn(parseSync(path, source).program)].flatMap((element) => {
        const place = `${path}:${source.slice(0, element.start).split("\n").length}`;
        return [
          isInPieces(element) && `${place} paints a sentence in pieces: write it whole, {\`\${count} saved\`}`,
          lacksValue(element) && `${place} has an option without a value: its translation would be stored`,
        ].filter((fault) => fault !== false);
      }),
    );
}
