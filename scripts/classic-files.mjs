// Files that pages ask for under fixed names: the blocking head script, the dictionaries and the fonts.
// Vite builds the rest; these come from their own makers, in the build as in development.
import { createHash } from "node:crypto";
import { build } from "vite";
import { fallbackTexts, withFirstPaint } from "./first-paint.mjs";
import { root } from "./product.mjs";

async function headScript() {
  const [result] = await build({
    root,
    configFile: false,
    logLevel: "error",
    build: {
      write: false,
      target: "es2022",
      lib: { entry: "client/head/head.ts", formats: ["iife"], name: "zmHead", fileName: () => "head.js" },
    },
  });
  return [{ path: "head.js", content: result.output[0].code }];
}

/** Each maker gives its files when asked; in development it is asked at every request. */
const makers = [
  { serves: /^head\.js$/, make: headScript },
  { serves: /^i18n\//, make: async () => (await import("./dictionaries.mjs")).dictionaryFiles() },
  { serves: /^fonts\//, make: async () => (await import("./font-files.mjs")).fontFiles() },
];

const TYPES = { js: "text/javascript", css: "text/css", woff2: "font/woff2", woff: "font/woff", ttf: "font/ttf" };

export function classicFiles() {
  let version = "dev";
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
        const path = (request.url ?? "").split("?")[0].replace("/zelmora/", "");
        const maker = makers.find(({ serves }) => serves.test(path));
        if (!maker) return next();
        try {
          const file = (await maker.make()).find((made) => made.path === path);
          if (!file) return next();
          response.setHeader("Content-Type", TYPES[path.split(".").at(-1)] ?? "application/octet-stream");
          response.setHeader("Access-Control-Allow-Origin", "*");
          response.end(file.content);
        } catch (failure) {
          next(failure);
        }
      });
    },
  };
}
