import { COMPUTED_COLOR_TOKENS, RT_COLOR_TOKENS } from "../contract/design";
import { asText } from "../contract/values";
import { rtKebab } from "../text/html";

const READ_AT_MOST = 6_000;
const KEPT_AT_MOST = 4_000;

/** What loads, runs or leaves the page. Each repeats until nothing is left: taking one away can put another together. */
const FORBIDDEN: readonly (readonly [pattern: RegExp, instead: string])[] = [
  [/@import[^;]*(?:;|$)/gi, ""],
  // An image set loads a quoted address without url(); an open bracket is closed by the end of the sheet.
  [/(?:url|(?:-webkit-)?image-set|src)\s*\([^)]*(?:\)|$)/gi, "none"],
  [/expression\s*\([^)]*(?:\)|$)/gi, ""],
  [/javascript:|behavior\s*:|-moz-binding/gi, ""],
  [/\/\*[\s\S]*?(?:\*\/|$)/g, ""],
  [/@font-face[^}]*(?:\}|$)/gi, ""],
  [/position\s*:\s*fixed/gi, "position:absolute"],
];

function withoutForbidden(css: string): string {
  let text = css;
  for (let before = ""; text !== before; ) {
    before = text;
    for (const [pattern, instead] of FORBIDDEN) text = text.replace(pattern, instead);
  }
  return text;
}

/** Every selector must begin with one of the page's own classes. */
const PAGE_SELECTOR = /^\.rt[\w-]*(?=$|[\s.:#>+~[])/;

function rule(piece: string): string | undefined {
  const open = piece.indexOf("{");
  if (open < 1) return undefined;
  const selectors = piece
    .slice(0, open)
    .split(",")
    .map((selector) => selector.trim())
    .filter(Boolean);
  // Without its braces `u{rl(` is an address again.
  const declarations = rtMapCssVars(withoutForbidden(piece.slice(open + 1).replaceAll("{", "")));
  if (!declarations || !selectors.length || !selectors.every((selector) => PAGE_SELECTOR.test(selector)))
    return undefined;
  return `${selectors.join(",")}{${declarations}}`;
}

/** A design's own style rules, confined to the page and without anything that could load, run or escape. */
export function rtSanitizeCss(css: unknown): string {
  const text = asText(css)
    .replace(/\/\*[\s\S]*?(?:\*\/|$)/g, "")
    .slice(0, READ_AT_MOST)
    .replace(/[<>\\]/g, "");
  return withoutForbidden(text)
    .split("}")
    .flatMap((piece) => rule(piece.trim()) ?? [])
    .join("\n")
    .slice(0, KEPT_AT_MOST);
}

export const RT_CSS_FONT_VARS: Readonly<Record<string, string>> = {
  fontBody: "--rt-f-body",
  fontHeading: "--rt-f-heading",
  fontName: "--rt-f-name",
};

const COLOURS: readonly string[] = [...RT_COLOR_TOKENS, ...COMPUTED_COLOR_TOKENS];

function pageVariable(name: string): string | undefined {
  if (Object.hasOwn(RT_CSS_FONT_VARS, name)) return RT_CSS_FONT_VARS[name];
  return COLOURS.includes(name) ? `--rt-${rtKebab(name)}` : undefined;
}

/** Lets a design write `var(--accent)` for a token; a declaration with any other foreign variable goes. */
export function rtMapCssVars(declarations: string): string {
  const kept: string[] = [];
  for (const declaration of declarations.split(";")) {
    let known = true;
    const mapped = declaration.trim().replace(/var\(\s*--([a-z\d-]+)\s*(?:,[^)]*)?\)/gi, (reference, name: string) => {
      if (name.startsWith("rt-")) return reference;
      const variable = pageVariable(name);
      known &&= variable !== undefined;
      return `var(${variable})`;
    });
    if (mapped && known) kept.push(mapped);
  }
  return kept.join(";");
}
