// Titles that people of several trades have: a machinist turns valves or sews awnings.
import { readTitle } from "./read-title";
import { namingOf } from "./same-job";

/** What tells that somebody does the work that the table of trades takes the title for. */
const TOLD: Readonly<Record<string, RegExp>> = {
  machinist:
    /(?<!\p{L})(?:cnc|lathes?|mill(?:s|ed|ing)?|turn(?:ed|ing)|grind(?:s|ing)?|drill(?:s|ed|ing)?|machin(?:ed|ing)|metals?|steel|alumini?um|brass|titanium|tolerances?|toolroom|engines?|engineering|aerospace)(?!\p{L})/iu,
  cutter: /(?<!\p{L})(?:films?|videos?|schnitt\p{L}*|edit\p{L}*|tv|fernseh\p{L}*|premiere|avid|final cut)(?!\p{L})/iu,
  packer:
    /(?<!\p{L})(?:foods?|factory|production|lines?|warehouse|orders?|goods|products?|pallets?|parcels?|box(?:es|ed)|labels?|machines?|shifts?|conveyor|produktion|waren?|lager|schicht|paletten?|ware|maschinen?)(?!\p{L})/iu,
  porter: /(?<!\p{L})(?:hotels?|guests?|luggage|lobby|concierge)(?!\p{L})/iu,
  steward: /(?<!\p{L})(?:flights?|cabin|aircraft|airlines?|airways|in-flight)(?!\p{L})/iu,
};

/** Whether a title may be that of another trade, and what is told of the work does not say which. */
export function isOfSeveralTrades(title: string, told: string): boolean {
  const [name = ""] = title.split(/[,(]/);
  const { words } = namingOf(name);
  // "Jacquard card cutter": what no list knows before such a title makes another trade of it.
  const sign = TOLD[words.join(" ")] ?? (readTitle(name).evidence < 1 ? TOLD[words.at(-1) ?? ""] : undefined);
  return sign !== undefined && !sign.test(`${name}\n${told}`);
}
