/*
 * Judges single lines of a résumé: whether one states a quantity, opens with a known verb of
 * action, or begins with a bullet sign. The three tests do not call each other and keep no state,
 * so they may be asked in any order.
 */
import { ATS_RANGE } from "./dates";
import { atsNorm } from "./text";

// biome-ignore format: a list to read
export const ATS_ACTION_VERBS = [
  "led", "built", "created", "designed", "developed", "delivered", "launched", "managed", "improved", "increased",
  "reduced", "implemented", "introduced", "negotiated", "coordinated", "automated", "migrated", "grew", "trained",
  "planned", "organised", "organized", "analysed", "analyzed", "owned", "drove", "established", "optimised",
  "optimized", "restructured", "scaled", "shipped", "won", "achieved", "supported", "prepared", "handled",
  "leitete", "entwickelte", "baute", "führte", "verantwortete", "steigerte", "senkte", "reduzierte", "optimierte",
  "implementierte", "koordinierte", "betreute", "gestaltete", "erstellte", "konzipierte", "etablierte",
  "automatisierte", "verhandelte", "plante", "organisierte",
];

const ACTIONS = new Set(ATS_ACTION_VERBS);
const LEADING_BULLETS = /^[\s\-–•▪■●*·◦]+/;
/**
 * Global, so that replace takes out each year of a line. With test it would carry lastIndex from
 * one call to the next.
 */
const YEAR = /\b(?:19|20)\d\d\b/g;

/** What a number in a line of work can state: a share, an amount, a count. */
const QUANTITIES = [
  /\d\s?%/,
  /\d\s?(?:k|m|mio|million|mrd|billion|x)(?![\p{L}\p{N}])/iu,
  /[$€£฿]\s?\d|\d\s?[$€£฿]/,
  /(?<![\p{L}\p{N}])\d{2,}(?![\p{L}\p{N}])/u,
  /\d\s+(?:people|clients|customers|users|projects|countries|stores|team|employees|hours|days|weeks)/i,
  /\d\s+(?:mitarbeiter|kunden|projekte|länder|stunden|tage)/i,
];

export function isQuantified(line: string): boolean {
  // Dates go first, because the pattern for two or more digits would take a year for a count:
  // "Joined in 2019" has no digits left and is not quantified, "Served 40 guests" still is.
  const undated = line.replace(ATS_RANGE, " ").replace(YEAR, " ");
  return QUANTITIES.some((quantity) => quantity.test(undated));
}

export function startsWithAction(line: string): boolean {
  const [firstWord = ""] = atsNorm(line).replace(LEADING_BULLETS, "").split(" ");
  return ACTIONS.has(firstWord);
}

/**
 * The sign has to be the very first character. LEADING_BULLETS also takes spaces before it, this
 * does not, so an indented "- Sold" is a bullet only after trimming.
 */
export function isBullet(line: string): boolean {
  return /^[-–•▪■●*·◦]/.test(line);
}
