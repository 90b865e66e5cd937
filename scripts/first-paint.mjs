// The app page shows readable content before the app starts. So that it shows in the visitor's language at once, its
// phrases travel inside the page.

const FALLBACK = /<!-- fallback -->([\s\S]*?)<!-- \/fallback -->/;

/** @type {Record<string, string>} */
const ENTITIES = { "&amp;": "&", "&lt;": "<", "&gt;": ">", "&quot;": '"', "&#39;": "'" };

/**
 * Every English text of the page's title and its static content.
 * @param {string} html
 */
export function fallbackTexts(html) {
  const title = /<title>([^<]*)<\/title>/.exec(html)?.[1] ?? "";
  const markup = FALLBACK.exec(html)?.[1] ?? "";
  const labels = [...markup.matchAll(/\s(?:aria-label|alt|title)="([^"]+)"/g)].map(([, label = ""]) => label);
  const texts = markup.replace(/<svg[\s\S]*?<\/svg>/g, "").split(/<[^>]*>/);
  return [title, ...labels, ...texts]
    .map((text) =>
      text
        .replace(/&(?:amp|lt|gt|quot|#39);/g, (entity) => ENTITIES[entity] ?? entity)
        .replace(/\s+/g, " ")
        .trim(),
    )
    .filter((text, at, all) => /[A-Za-z]{2}/.test(text) && all.indexOf(text) === at);
}

/**
 * @param {string} html
 * @param {object} table
 */
export function withFirstPaint(html, table) {
  const json = JSON.stringify(table).replaceAll("<", "\\u003c");
  return html.replace(
    "<!-- fallback -->",
    () => `<script type="application/json" id="seo-first-paint">${json}</script><!-- fallback -->`,
  );
}
