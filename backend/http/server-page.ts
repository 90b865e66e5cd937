/*
 * Builds a complete HTML document around a title and some content, with its styles inline, so that
 * it shows without any script or stylesheet of the app. The style text is put together once, when
 * the module loads, and is the same in each page.
 */
import { html, raw } from "hono/html";
import type { HtmlEscapedString } from "hono/utils/html";

/**
 * The html tag gives a promise when one of the values inside it is a promise, so whoever takes
 * this must be ready to wait for it.
 */
export type Markup = HtmlEscapedString | Promise<HtmlEscapedString>;

/**
 * The weight picks the file as well as the rule: 600 loads archivo-latin-600-normal.woff2. A
 * weight without such a file falls back to the next font in the body's list.
 */
const fontFace = (weight: number) =>
  `@font-face { font-family: Archivo; font-weight: ${weight}; src: url(/zelmora/fonts/archivo/files/archivo-latin-${weight}-normal.woff2); }`;

/**
 * Goes into the page unescaped, so it may hold only fixed text, never anything from a request. The
 * width of main leaves 16px on either side of a small screen: 328px of 360px, and 560px from a
 * width of 592px on.
 */
const STYLE = `
  ${[400, 600, 700].map(fontFace).join("\n  ")}
  body { margin: 0; background: #faf8f4; color: #1c1b19; font: 400 15px/1.5 Archivo, "Noto Sans Thai", system-ui, sans-serif; }
  main { width: min(560px, 100% - 32px); margin: 32px auto 72px; }
  .mark { display: inline-flex; align-items: center; gap: 8px; margin-bottom: 32px; color: inherit; font-weight: 700; text-decoration: none; }
  .mark b { display: grid; place-items: center; width: 32px; height: 32px; border-radius: 7px; background: #1c1b19; color: #fff; font-size: 13.5px; }
  h1 { margin: 0 0 8px; font-size: 28px; font-weight: 700; line-height: 1.12; letter-spacing: -.018em; text-wrap: balance; }
  h2 { margin: 0; font-size: 18px; font-weight: 600; }
  p { margin: 0; color: #57524a; text-wrap: pretty; }
  article, form { margin: 24px 0 0; padding: 24px; border: 1px solid #e4dfd5; border-radius: 16px; background: #fff; }
  pre { margin: 16px 0 0; white-space: pre-wrap; overflow-wrap: anywhere; font: inherit; }
  a { color: #b54231; }
  label { display: block; margin: 0 0 16px; font-weight: 600; }
  input:not([type=checkbox]) { display: block; box-sizing: border-box; width: 100%; min-height: 40px; margin-top: 4px; padding: 0 12px; border: 1px solid #cbc4b7; border-radius: 11px; color: inherit; font: inherit; font-weight: 400; }
  textarea { display: block; box-sizing: border-box; width: 100%; margin-top: 4px; padding: 8px 12px; border: 1px solid #cbc4b7; border-radius: 11px; color: inherit; font: inherit; font-weight: 400; }
  summary { margin-top: 16px; cursor: pointer; font-weight: 600; }
  input[type=checkbox] { accent-color: #c84836; }
  button { min-height: 40px; margin: 0 8px 0 0; padding: 0 16px; border: 1px solid #cbc4b7; border-radius: 11px; background: #fff; box-shadow: 0 2px 0 #cbc4b7; color: inherit; font: inherit; font-weight: 600; cursor: pointer; }
  button.main { border-color: #9f3527; background: #c84836; box-shadow: 0 2px 0 #9f3527; color: #fff; }
  :focus-visible { outline: 2.5px solid #e8543f; outline-offset: 2px; }
`;

/** The few pages that the backend writes itself: plain, without scripts, readable on a phone. */
export function serverPage(title: string, content: Markup, language = "en"): Markup {
  // The tag escapes plain strings, so the title may hold any characters in both places; content is
  // markup already and stays as it is. The styles need raw, because a browser does not decode
  // entities inside a style element and the quotes around "Noto Sans Thai" would break the font
  // rule.
  return html`<!doctype html>
    <html lang="${language}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width" />
        <meta name="robots" content="noindex" />
        <link rel="icon" href="/zelmora/icon.svg" type="image/svg+xml" />
        <title>${title}</title>
        <style>${raw(STYLE)}</style>
      </head>
      <body>
        <main>
          <a class="mark" href="/zelmora/"><b>ZM</b>Zelmora</a>
          <h1>${title}</h1>
          ${content}
        </main>
      </body>
    </html>`;
}
