import type { ColorToken } from "../../contract/design";
import { rtEnsure, rtMix } from "../colour";
import type { Shade } from "./hues";

const PAPER = "#ffffff";
const NIGHT = "#121212";
/** What small print needs; every text of a generated design gets it, large ones too. */
const TEXT_CONTRAST = 4.5;

/** Which of the page's surfaces are filled with the deep colour; the others are tinted. */
interface Surfaces {
  isBandDark: boolean;
  isSideDark: boolean;
}

/** A whole set of colours out of two. Every text is readable on what it stands on. */
export function paletteOf({ main, partner }: Shade, { isBandDark, isSideDark }: Surfaces): Record<ColorToken, string> {
  const deep = rtMix(main, NIGHT, 0.22);
  const tint = rtMix(main, PAPER, 0.92);
  const ink = rtMix(main, NIGHT, 0.84);
  const muted = rtEnsure(rtMix(main, "#626262", 0.8), tint, TEXT_CONTRAST);
  const accent = rtEnsure(main, tint, TEXT_CONTRAST);
  const onDeep = (colour: string, paleness: number) => rtEnsure(rtMix(colour, PAPER, paleness), deep, TEXT_CONTRAST);
  return {
    page: PAPER,
    ink,
    muted,
    accent,
    accent2: accent,
    rule: rtMix(main, PAPER, 0.8),
    nameInk: deep,
    headingInk: accent,
    dateInk: muted,
    markerInk: partner,
    bulletInk: partner,
    labelBg: accent,
    ...(isBandDark ? { bandBg: deep, bandInk: PAPER } : { bandBg: rtMix(main, PAPER, 0.88), bandInk: deep }),
    ...(isSideDark
      ? { sideBg: deep, sideInk: onDeep(main, 0.95), sideMuted: onDeep(main, 0.75), sideHeading: onDeep(partner, 0.55) }
      : { sideBg: tint, sideInk: ink, sideMuted: muted, sideHeading: accent }),
  };
}
