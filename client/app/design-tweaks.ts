/** What the design tweak panel changes. */
interface DesignTweaks extends Record<string, unknown> {
  accent: string;
  /** Pixels of the large match score. */
  scoreSize: number;
  corners: "rounded" | "sharp";
}

export const TWEAK_DEFAULTS: DesignTweaks = { accent: "#e8543f", scoreSize: 56, corners: "rounded" };

const RADII = { rounded: [7, 11, 16], sharp: [3, 4, 6] } as const;

/** The tweaks as style variables of the root element. */
export function tweakVariables({ accent, scoreSize, corners }: DesignTweaks): Record<string, string> {
  const mix = (percent: number, other: string) => `color-mix(in srgb, ${accent} ${percent}%, ${other})`;
  const [small, medium, large] = RADII[corners];
  return {
    "--coral": accent,
    "--coral-ink": mix(78, "black"),
    "--coral-soft": mix(11, "white"),
    "--coral-soft-2": mix(22, "white"),
    "--score-size": `${scoreSize}px`,
    "--r-sm": `${small}px`,
    "--r-md": `${medium}px`,
    "--r-lg": `${large}px`,
  };
}
