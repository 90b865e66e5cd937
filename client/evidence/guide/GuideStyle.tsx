/*
 * Joins five style sheets in a fixed order, where the later of equally specific rules wins, and
 * renders them inline.
 */
import intro from "./intro.css?inline";
import overlay from "./player/overlay.css?inline";
import player from "./player/player.css?inline";
import sheet from "./sheet.css?inline";
import strip from "./strip.css?inline";

export const ZMEG_CSS = [player, overlay, strip, sheet, intro].join("\n");

/** The guide's rules travel with its pieces. */
export const GuideStyle = () => <style>{ZMEG_CSS}</style>;
