/*
 * Wraps a title and some content in a complete HTML document with its own inline style, so the
 * page needs no stylesheet from elsewhere. Hono's `html` escapes plain strings and leaves markup
 * as it is, which is why content has to arrive as markup.
 */
import { html, raw } from "hono/html";
import type { HtmlEscapedString } from "hono/utils/html";

/**
 * Hono's `html` gives a promise as soon as something within it is one, so callers have to expect
 * either.
 */
export type Markup = HtmlEscapedString | Promise<HtmlEscapedString>;

/**
 * Goes into the page unescaped, so it must stay a constant without anything from a request.
 */
const STYLE = `
  body { margin: 0; background: #faf8f4; color: #1c1b19; font: 400 15px/1.5 "Archivo Variable", "Noto Sans Thai", system-ui, sans-serif; }
  main { width: min(640px, 100% - 32px); margin: 48px auto; }
  h1 { margin: 0 0 8px; font-size: 28px; line-height: 1.12; letter-spacing: -.018em; }
  h2 { margin: 0; font-size: 18px; }
  p { margin: 0 0 16px; color: #57524a; }
  article, form { margin: 16px 0; padding: 24px; border: 1px solid #e4dfd5; border-radius: 16px; background: #fff; }
  pre { margin: 16px 0 0; white-space: pre-wrap; overflow-wrap: anywhere; font: inherit; }
  a { color: #b54231; }
  label { display: block; margin: 0 0 16px; font-weight: 600; }
  input:not([type=checkbox]) { display: block; box-sizing: border-box; width: 100%; min-height: 40px; margin-top: 4px; padding: 0 12px; border: 1px solid #cbc4b7; border-radius: 11px; font: inherit; }
  button { min-height: 40px; margin-right: 8px; padding: 0 16px; border: 1px solid #cbc4b7; border-radius: 11px; background: #fff; font: 600 14px/1 inherit; cursor: pointer; }
  button.main { border-color: #c84836; background: #c84836; color: #fff; }
  :focus-visible { outline: 2.5px solid #e8543f; outline-offset: 2px; }
`;

/** The few pages that the backend writes itself: plain, without scripts, readable on a phone. */
export function serverPage(title: string, content: Markup, language = "en"): Markup {
  // The title is escaped in both places. The style needs `raw`: escaping would turn the quotes
  // around font names into entities, which browsers do not decode inside a style element.
  return html`<!doctype html>
    <html lang="${language}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width" />
        <meta name="robots" content="noindex" />
        <title>${title}</title>
        <style>${raw(STYLE)}</style>
      </head>
      <body>
        <main>
          <h1>${title}</h1>
          ${content}
        </main>
      </body>
    </html>`;
}
