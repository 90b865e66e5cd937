// Browsers do not read `@custom-media` yet: this writes the kit's named widths into every style sheet that asks for one.
import { readFileSync } from "node:fs";

const declared = readFileSync(new URL("../client/kit/page/breakpoints.css", import.meta.url), "utf8");
const QUERIES = new Map([...declared.matchAll(/@custom-media (\S+) (.+?);/g)].map(([, name, query]) => [name, query]));

/** @type {Exclude<import("vite").CSSOptions["postcss"], string | undefined>} */
export const breakpoints = {
  plugins: [
    {
      postcssPlugin: "breakpoints",
      AtRule: {
        media(rule) {
          rule.params = rule.params.replace(/\((--[\w-]+)\)/g, (_, name) => {
            const query = QUERIES.get(name);
            if (!query) throw rule.error(`${name} is none of the widths in client/kit/page/breakpoints.css.`);
            return query;
          });
        },
      },
    },
  ],
};
