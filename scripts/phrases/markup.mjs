// Two habits of the markup that the translation of painted texts relies on.
import { parseSync } from "vite";
import { childrenOf } from "./variants.mjs";

function* elementsIn(node) {
  if (node.type === "JSXElement" || node.type === "JSXFragment") yield node;
  for (const child of childrenOf(node)) yield* elementsIn(child);
}

const hasWords = ({ type, value }) => type === "JSXText" && /[a-z]{2}/.test(value);

/** Filled-in values; elements, conditions and `children` are no part of the sentence beside them. */
function isValue({ type, expression }) {
  if (type !== "JSXExpressionContainer") return false;
  if (expression.type === "Literal") return /\S/.test(expression.value);
  if (expression.type === "Identifier") return !/^children$|icon$/i.test(expression.name);
  return (
    /^(?:MemberExpression|TemplateLiteral|BinaryExpression|CallExpression)$/.test(expression.type) &&
    !/^map$/.test(expression.callee?.property?.name)
  );
}

const isInPieces = ({ children }) =>
  children.some(
    (child, at) => hasWords(child) && [children[at - 1], children[at + 1]].some((beside) => beside && isValue(beside)),
  );

const lacksValue = ({ openingElement }) =>
  openingElement?.name.name === "option" &&
  !openingElement.attributes.some(({ name }) => !name || name.name === "value");

/** The faults of components, given as {path, source}, one line each. */
export function markupFaults(files) {
  return files
    .filter(({ path }) => path.endsWith(".tsx"))
    .flatMap(({ path, source }) =>
      [...elementsIn(parseSync(path, source).program)].flatMap((element) => {
        const place = `${path}:${source.slice(0, element.start).split("\n").length}`;
        return [
          isInPieces(element) && `${place} paints a sentence in pieces: write it whole, {\`\${count} saved\`}`,
          lacksValue(element) && `${place} has an option without a value: its translation would be stored`,
        ].filter(Boolean);
      }),
    );
}
