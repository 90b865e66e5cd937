import { sayNow } from "../common/lang";

/** A file about the person's documents speaks the language that they read here. Its lines break without soft hyphens. */
export const say = (text: string, gaps: Record<string, string | number> = {}) =>
  sayNow(text, gaps).replaceAll("\u00ad", "");
