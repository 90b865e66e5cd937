// Files that pages ask for under fixed names: the blocking head script, the dictionaries and the fonts.
// Vite builds the rest; these come from their own makers, in the build as in development.
import { createHash } from "node:crypto";
import { extname } from "node:path";
import { classicScript } from "./classic-script.mjs";
import { fallbackTexts, withFirstPaint } from "./first-paint.mjs";

/** @typedef {{ path: string, content: string | Buffer }} ClassicFile */

const headScript = async () => [{ path: "head.js", content: await classicScript("client/head/head.ts", "zmHead") }];

const bookingWidget = async () => [
  { path: "booking-widget.js", content: await classicScript("client/voice/booking/stand-in.ts", "zmBookingStandIn") },
];

/**
 * Each maker gives its files when asked; in development it is asked at every request.
 * @type {{ serves: RegExp, make: () => Promise<ClassicFile[]> }[]}
 */
const makers = [
  { serves: /^head\.js$/, make: headScript },
  { serves: /^booking-widget\.js$/, make: bookingWidget },
  { serves: /^i18n\//, make: async () => (await import("./dictionaries.mjs")).dictionaryFiles() },
  { serves: /^fonts\//, make: async () => (await import("./font-files.mjs")).fontFiles() },
];

/** @type {Record<string, string>} */
const TYPES = { js: "text/javascript", css: "text/css", woff2: "font/woff2", woff: "font/woff", ttf: "font/ttf" };

/** @returns {import("vite").Plugin} */
export function classicFiles() {
  let version = "dev";
  /** @type {ClassicFile[]} */
  let built = [];
  return {
    name: "classic-files",
    async buildStart() {
      if (this.environment?.mode === "dev") return;
      built = (await Promise.all(makers.map(({ make }) => make()))).flat();
      const sum = createHash("sha256");
      for (const { content } of built) sum.update(content);
      version = sum.digest("hex").slice(0, 10);
    },
    generateBundle() {
      for (const { path, content } of built) this.emitFile({ type: "asset", fileName: path, source: content });
    },
    transformIndexHtml: {
      order: "post",
      async handler(html) {
        const { firstPaintTable } = await import("./dictionaries.mjs");
        return withFirstPaint(html, firstPaintTable(fallbackTexts(html))).replace(
          "/zelmora/head.js",
          `/zelmora/head.js?v=${version}`,
        );
      },
    },
    configureServer(server) {
      server.middlewares.use(async (request, response, next) => {
        const path = (request.url ?? "").replace(/^\/zelmora\/|\?.*/g, "");
        const maker = makers.find(({ serves }) => serves.test(path));
        if (!maker) return next();
        try {
          const file = (await maker.make()).find((made) => made.path === path);
          if (!file) return next();
          response.setHeader("Content-Type", TYPES[extname(path).slice(1)] ?? "application/octet-stream");
          response.setHeader("Access-Control-Allow-Origin", "*");
          response.end(file.content);
        } catch (failure) {
          next(failure);
        }
      });
    },
  };
}
