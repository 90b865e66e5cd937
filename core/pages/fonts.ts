/**
 * Holds a table of typefaces, each with its family name, a CSS generic family, its weights and
 * whether it has italics. The helpers sans, serif and mono build the entries, so that the generic
 * follows from the helper chosen. RT_FONTS files them under ids, and FontId is derived from those
 * ids, so adding an entry widens the type by itself.
 */
interface Font {
  family: string;
  generic: "sans-serif" | "serif" | "monospace";
  /** A lowest and a highest weight in steps of 100, or a list. */
  weights: readonly number[];
  italic: boolean;
}

/**
 * Italics are assumed unless the third argument is false, as for Manrope or Oswald. The serif and
 * mono helpers take no such argument and set italics for every family.
 */
const sans = (family: string, weights: readonly number[], italic = true): Font => ({
  family,
  generic: "sans-serif",
  weights,
  italic,
});
const serif = (family: string, weights: readonly number[]): Font => ({
  family,
  generic: "serif",
  weights,
  italic: true,
});
const mono = (family: string, weights: readonly number[]): Font => ({
  family,
  generic: "monospace",
  weights,
  italic: true,
});

/**
 * Two numbers are the ends of a range, so [300, 700] covers 300, 400, 500, 600 and 700, whereas
 * Lato's three are a plain list. The satisfies clause checks each entry but keeps the literal
 * keys, which a Record annotation would widen to string.
 */
export const RT_FONTS = {
  inter: sans("Inter", [300, 800]),
  "source-sans-3": sans("Source Sans 3", [300, 800]),
  lato: sans("Lato", [300, 400, 700]),
  "work-sans": sans("Work Sans", [300, 800]),
  "ibm-plex-sans": sans("IBM Plex Sans", [300, 700]),
  "dm-sans": sans("DM Sans", [300, 800]),
  manrope: sans("Manrope", [300, 800], false),
  outfit: sans("Outfit", [300, 800], false),
  "nunito-sans": sans("Nunito Sans", [300, 800]),
  rubik: sans("Rubik", [300, 800]),
  archivo: sans("Archivo", [300, 800]),
  barlow: sans("Barlow", [300, 800]),
  roboto: sans("Roboto", [300, 800]),
  "barlow-condensed": sans("Barlow Condensed", [300, 800]),
  "roboto-condensed": sans("Roboto Condensed", [300, 800]),
  oswald: sans("Oswald", [300, 700], false),
  "archivo-narrow": sans("Archivo Narrow", [400, 700]),
  montserrat: sans("Montserrat", [300, 800]),
  poppins: sans("Poppins", [300, 800]),
  "josefin-sans": sans("Josefin Sans", [300, 700]),
  "space-grotesk": sans("Space Grotesk", [300, 700], false),
  "bricolage-grotesque": sans("Bricolage Grotesque", [300, 800], false),
  literata: serif("Literata", [300, 800]),
  merriweather: serif("Merriweather", [300, 800]),
  "playfair-display": serif("Playfair Display", [400, 800]),
  "source-serif-4": serif("Source Serif 4", [300, 800]),
  "eb-garamond": serif("EB Garamond", [400, 800]),
  fraunces: serif("Fraunces", [300, 800]),
  "libre-baskerville": serif("Libre Baskerville", [400, 700]),
  "cormorant-garamond": serif("Cormorant Garamond", [300, 700]),
  spectral: serif("Spectral", [300, 800]),
  "noto-serif": serif("Noto Serif", [300, 800]),
  "ibm-plex-mono": mono("IBM Plex Mono", [300, 700]),
  "jetbrains-mono": mono("JetBrains Mono", [300, 800]),
} satisfies Record<string, Font>;

export type FontId = keyof typeof RT_FONTS;
