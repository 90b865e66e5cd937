// What a stranger's markup says, as lines of text.
import { readMarkup } from "./markup";

/** Beyond this no posting says anything of the job. */
const MOST_MARKUP = 200_000;
const MOST_TEXT = 20_000;

/** Between these parts a browser leaves room, between those it only begins a line. */
const PARTS = new Set([
  "p",
  "h1",
  "h2",
  "h3",
  "h4",
  "h5",
  "h6",
  "ul",
  "ol",
  "dl",
  "table",
  "blockquote",
  "section",
  "hr",
]);
const LINES = new Set(["div", "tr", "dt", "dd", "article", "header", "footer", "main", "figure", "pre"]);
const LISTS = new Set(["ul", "ol"]);

const MARKUP = /<\/?[a-z][^<>]*>/i;
const ESCAPED_MARKUP = /&lt;\/?[a-z]/i;
const LINE_ENDS = /\r\n?|\n/g;
/** They turn the reading direction, join words or are not seen at all. Two of them hold letters and emoji together. */
const INVISIBLE = /(?![\n\u200c\u200d])[\p{Cc}\p{Cf}]/gu;
const HALF_SIGN = /[\ud800-\udbff]$/;

/** Headings, paragraphs and points, each on a line of its own. */
export function plainText(markup: string): string {
  const given = markup.slice(0, MOST_MARKUP);
  // Some boards escape their markup once more.
  const html = !MARKUP.test(given) && ESCAPED_MARKUP.test(given) ? charactersOf(given) : given;
  return cut(linesOf(MARKUP.test(html) ? html : html.replace(LINE_ENDS, "<br>")), MOST_TEXT);
}

/** A title or a name: one line, without markup. */
export const plainLine = (markup: string, most: number): string =>
  cut(linesOf(markup.slice(0, 10 * most)).replace(/\s+/g, " "), most);

/** Half an emoji cannot be stored. */
const cut = (text: string, most: number) => text.slice(0, most).replace(HALF_SIGN, "").trim();

function linesOf(html: string): string {
  let text = "";
  let lineEnds = 0;
  let isPoint = false;
  let isApart = false;
  let lists = 0;
  const endLine = (ends: number) => {
    // The paragraph inside a point belongs to its bullet.
    if (!isPoint) lineEnds = Math.max(lineEnds, Math.min(ends, lists ? 1 : 2));
    isApart = false;
  };
  const part = (name: string) => {
    if (name === "br") endLine(lineEnds + 1);
    else if (PARTS.has(name)) endLine(2);
    else if (LINES.has(name)) endLine(1);
    else if (name === "td" || name === "th") isApart = true;
  };
  const point = (begins: boolean) => {
    isPoint = false;
    endLine(1);
    isPoint = begins;
  };
  readMarkup(html, "html", {
    begin(name) {
      if (name === "li") point(true);
      else part(name);
      if (LISTS.has(name)) lists++;
    },
    end(name) {
      if (LISTS.has(name)) lists = Math.max(0, lists - 1);
      if (name === "li") point(false);
      else part(name);
    },
    characters(characters) {
      for (const piece of characters.replace(INVISIBLE, (sign) => (sign === "\t" ? " " : "")).split(/(\s+)/)) {
        if (!piece.trim()) {
          isApart ||= piece !== "";
          continue;
        }
        if (text) text += lineEnds ? "\n".repeat(lineEnds) : isApart ? " " : "";
        if (isPoint) text += "• ";
        text += piece;
        lineEnds = 0;
        isPoint = false;
        isApart = false;
      }
    },
  });
  return text;
}

function charactersOf(html: string): string {
  let text = "";
  readMarkup(html, "html", {
    begin() {},
    end() {},
    characters(characters) {
      text += characters;
    },
  });
  return text;
}
