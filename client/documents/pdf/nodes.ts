// What the PDF definitions are put together from.
import type { CanvasLine, Content, ContentText, Margins, Style, TDocumentDefinitions } from "pdfmake/interfaces";
import { printedRuns, THAI } from "../../templates/pdf/runs";

export const FONT = "Roboto";

/** The generator drops what its font lacks without a word: Thai gets a font of its own, an arrow is spelt out. */
const runsOf = (value: string) => printedRuns(value, FONT);

/** Every text of a definition is made here, so that none loses letters. */
export const text = (value: string, style: Omit<ContentText, "text"> = {}): ContentText => ({
  text: runsOf(value),
  ...style,
  // Spacing moves Thai vowels and tone marks off their letters.
  ...(THAI.test(value) && { characterSpacing: 0 }),
});

/** One paragraph of stretches in different styles. The generator does not hand a stretch's style on to runs inside it. */
export function mixed(stretches: readonly (readonly [string, Style?])[], style: Style = {}): ContentText {
  return { text: stretches.flatMap(([value, own]) => runsOf(value).map((run) => ({ ...run, ...own }))), ...style };
}

export function rule(width: number, look: Pick<CanvasLine, "lineWidth" | "lineColor">, margin: Margins = 0): Content {
  return { canvas: [{ type: "line", x1: 0, y1: 0, x2: width, y2: 0, ...look }], margin };
}

export type Node = Extract<Content, Style>;

/** Space below the last node would begin an empty page when the node ends at the foot of one. */
export const flushEnd = (nodes: readonly Node[]): Node[] =>
  nodes.map((node, at) => (at === nodes.length - 1 ? { ...node, marginBottom: 0 } : node));

/** Marks what does not count as content below a heading: the heading's own pieces, and the footer. */
export const NO_CONTENT = { style: "no-content" } as const;

/** A first-level heading never stands alone at the bottom of a page. */
export const keepHeadingsWithContent: NonNullable<TDocumentDefinitions["pageBreakBefore"]> = (node, around) =>
  node.headlineLevel === 1 && around.getFollowingNodesOnPage().every(({ style }) => style === NO_CONTENT.style);

const CHARACTERS_A_LINE = 70;
const MOST_LINES_KEPT_TOGETHER = 32;

/** The generator cuts off what must stay on one page and is taller than one, so only short texts may ask for it. */
export function fitsOnePage(texts: readonly string[]): boolean {
  const lines = texts.flatMap((one) => one.split("\n"));
  return (
    lines.reduce((sum, line) => sum + Math.ceil((line.length + 1) / CHARACTERS_A_LINE), 0) <= MOST_LINES_KEPT_TOGETHER
  );
}
