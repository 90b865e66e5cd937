/**
 * Holds the catalogue of fonts a design can use and answers questions about them: whether a font
 * has an italic, which weights it offers, which of these is nearest to a wanted one, and its CSS
 * family list. Callers pass plain strings, and each answer goes through one lookup that replaces
 * an unknown id with Source Sans 3, so none of them fails on an odd id. The table and the groups
 * belong together, because the lookup accepts only ids that stand in a group.
 */
type Generic = "sans-serif" | "serif" | "monospace";

/** The weights are a lowest and a highest one in steps of 100, or a list. */
type Font = readonly [family: string, generic: Generic, weights: readonly number[], italic: boolean];

/**
 * `as const` keeps the keys literal, so that `FontId` can be derived from them, while `satisfies`
 * still checks each row. Every row must offer 400, since `rtSnap` starts from it without looking.
 */
export const RT_FONTS = {
  inter: ["Inter", "sans-serif", [300, 800], true],
  "source-sans-3": ["Source Sans 3", "sans-serif", [300, 800], true],
  lato: ["Lato", "sans-serif", [300, 400, 700], true],
  "work-sans": ["Work Sans", "sans-serif", [300, 800], true],
  "ibm-plex-sans": ["IBM Plex Sans", "sans-serif", [300, 700], true],
  "dm-sans": ["DM Sans", "sans-serif", [300, 800], true],
  manrope: ["Manrope", "sans-serif", [300, 800], false],
  outfit: ["Outfit", "sans-serif", [300, 800], false],
  "nunito-sans": ["Nunito Sans", "sans-serif", [300, 800], true],
  rubik: ["Rubik", "sans-serif", [300, 800], true],
  archivo: ["Archivo", "sans-serif", [300, 800], true],
  barlow: ["Barlow", "sans-serif", [300, 800], true],
  roboto: ["Roboto", "sans-serif", [300, 800], true],
  "barlow-condensed": ["Barlow Condensed", "sans-serif", [300, 800], true],
  "roboto-condensed": ["Roboto Condensed", "sans-serif", [300, 800], true],
  oswald: ["Oswald", "sans-serif", [300, 700], false],
  "archivo-narrow": ["Archivo Narrow", "sans-serif", [400, 700], true],
  montserrat: ["Montserrat", "sans-serif", [300, 800], true],
  poppins: ["Poppins", "sans-serif", [300, 800], true],
  "josefin-sans": ["Josefin Sans", "sans-serif", [300, 700], true],
  "space-grotesk": ["Space Grotesk", "sans-serif", [300, 700], false],
  "bricolage-grotesque": ["Bricolage Grotesque", "sans-serif", [300, 800], false],
  literata: ["Literata", "serif", [300, 800], true],
  merriweather: ["Merriweather", "serif", [300, 800], true],
  "playfair-display": ["Playfair Display", "serif", [400, 800], true],
  "source-serif-4": ["Source Serif 4", "serif", [300, 800], true],
  "eb-garamond": ["EB Garamond", "serif", [400, 800], true],
  fraunces: ["Fraunces", "serif", [300, 800], true],
  "libre-baskerville": ["Libre Baskerville", "serif", [400, 700], true],
  "cormorant-garamond": ["Cormorant Garamond", "serif", [300, 700], true],
  spectral: ["Spectral", "serif", [300, 800], true],
  "noto-serif": ["Noto Serif", "serif", [300, 800], true],
  "ibm-plex-mono": ["IBM Plex Mono", "monospace", [300, 700], true],
  "jetbrains-mono": ["JetBrains Mono", "monospace", [300, 800], true],
} as const satisfies Record<string, Font>;

export type FontId = keyof typeof RT_FONTS;

/**
 * The compiler refuses an unknown id here but does not notice a font left out. Such a font would
 * be treated as "source-sans-3" by `fontOf`.
 */
export const RT_FONT_GROUPS: readonly (readonly [group: string, fonts: readonly FontId[]])[] = [
  [
    "Sans",
    [
      "inter",
      "source-sans-3",
      "lato",
      "work-sans",
      "ibm-plex-sans",
      "dm-sans",
      "manrope",
      "outfit",
      "nunito-sans",
      "rubik",
      "archivo",
      "barlow",
      "roboto",
    ],
  ],
  ["Condensed", ["barlow-condensed", "roboto-condensed", "oswald", "archivo-narrow"]],
  ["Geometric and display", ["montserrat", "poppins", "josefin-sans", "space-grotesk", "bricolage-grotesque"]],
  [
    "Serif",
    [
      "literata",
      "merriweather",
      "playfair-display",
      "source-serif-4",
      "eb-garamond",
      "fraunces",
      "libre-baskerville",
      "cormorant-garamond",
      "spectral",
      "noto-serif",
    ],
  ],
  ["Mono", ["ibm-plex-mono", "jetbrains-mono"]],
];

export const FONT_IDS = RT_FONT_GROUPS.flatMap(([, fonts]) => fonts);

const REGULAR = 400;
const STEP = 100;

function fontOf(id: string): Font {
  // Comparing with the listed ids, not indexing with the raw string, keeps inherited names such as
  // "toString" from matching and gives the result the type `FontId`.
  return RT_FONTS[FONT_IDS.find((known) => known === id) ?? "source-sans-3"];
}

export function hasItalic(id: string): boolean {
  return fontOf(id)[3];
}

export function rtWeights(id: string): readonly number[] {
  const weights = fontOf(id)[2];
  const [first = REGULAR, last = REGULAR] = weights;
  // Three or more weights are a list already, as in Lato. Two that are at most one step apart have
  // nothing between them to fill in.
  if (weights.length !== 2 || last - first <= STEP) return weights;
  // Both ends count, hence the 1: [300, 800] gives 6 weights, 300 to 800.
  return Array.from({ length: (last - first) / STEP + 1 }, (_, step) => first + step * STEP);
}

/** The available weight nearest to the wanted one; a tie keeps the regular one, else the lighter. */
export function rtSnap(id: string, wanted: number): number {
  // Only a strictly nearer weight replaces the best so far, and weights come in ascending order.
  // For Inter, 350 stays at 400 and 650 gives 600.
  return rtWeights(id).reduce(
    (best, weight) => (Math.abs(weight - wanted) < Math.abs(best - wanted) ? weight : best),
    REGULAR,
  );
}

/** The families of a font: the face the page loads, the installed one, the Thai face, then the system's. */
export function rtStack(id: string): string {
  const [family, generic] = fontOf(id);
  // The generic name stays unquoted, as CSS would take a quoted one for a font's name.
  return `"rt-${id}", "${family}", "rt-thai", ${generic}`;
}
