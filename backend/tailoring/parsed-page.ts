// A page that somebody sent, parsed as a browser would and never run.
import { type DefaultTreeAdapterTypes, parse } from "parse5";
import type { HtmlPart } from "../../core/resume/read-cv-page";
import { Refusal } from "../http/refusal";

type Node = DefaultTreeAdapterTypes.Node;

/** Ours is eight deep. Searching takes time that grows with the square of it. */
const DEEPEST = 24;
const UNSEEN = new Set(["script", "style", "head", "noscript"]);
/** Within a line these part nothing. */
const INLINE = new Set(["b", "strong", "i", "em", "u", "font", "a"]);

const childrenOf = (node: Node): Node[] => ("childNodes" in node && !UNSEEN.has(node.nodeName) ? node.childNodes : []);
const below = (node: Node): Node[] => childrenOf(node).flatMap((child) => [child, ...below(child)]);
const classesOf = (node: Node) =>
  ("attrs" in node && node.attrs.find(({ name }) => name === "class")?.value.split(/\s+/)) || [];

function textOf(node: Node): string {
  if ("value" in node) return node.value;
  const text = childrenOf(node).map(textOf).join("");
  // Typing leaves spans without a class in the middle of a word.
  const isInline = INLINE.has(node.nodeName) || (node.nodeName === "span" && !classesOf(node).length);
  return isInline ? text : ` ${text} `;
}

/** Knows tags and classes, descendants and lists of them: all that the reader asks for. */
function found(node: Node, selector: string): Node[] {
  const fits = (one: Node, step: string) =>
    step[0] === "." ? classesOf(one).includes(step.slice(1)) : one.nodeName === step;
  const follow = (path: string) =>
    path.split(" ").reduce((nodes, step) => nodes.flatMap(below).filter((one) => fits(one, step)), [node]);
  const hits = new Set(selector.split(", ").flatMap(follow));
  return below(node).filter((one) => hits.has(one));
}

function partOf(node: Node): HtmlPart {
  return {
    get textContent() {
      return textOf(node).replace(/\s+/g, " ");
    },
    querySelector: (selector) => found(node, selector).map(partOf)[0] ?? null,
    querySelectorAll: (selector) => found(node, selector).map(partOf),
  };
}

const isDeeperThan = (depth: number, node: Node): boolean =>
  depth < 0 || childrenOf(node).some((child) => isDeeperThan(depth - 1, child));

export function parsedPage(html: string): HtmlPart {
  const page = parse(html);
  if (isDeeperThan(DEEPEST, page))
    throw new Refusal(422, "This page cannot be read. Paste your text without formatting.");
  return partOf(page);
}
