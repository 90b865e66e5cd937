// Titles that people of several trades have: a machinist turns valves or sews awnings.
import { namingOf } from "./same-job";

/** What tells that somebody does the work that the table of trades takes the title for. */
const TOLD: Readonly<Record<string, RegExp>> = {
  machinist:
    /(?<!\p{L})(?:cnc|lathes?|mill(?:s|ed|ing)?|turn(?:ed|ing)|grind(?:s|ing)?|drill(?:s|ed|ing)?|machin(?:ed|ing)|metals?|steel|alumini?um|brass|titanium|tolerances?|toolroom|engines?|engineering|aerospace)(?!\p{L})/iu,
  porter: /(?<!\p{L})(?:hotels?|guests?|luggage|lobby|concierge)(?!\p{L})/iu,
  steward: /(?<!\p{L})(?:flights?|cabin|aircraft|airlines?|airways|in-flight)(?!\p{L})/iu,
};

/** Whether a title may be that of another trade, and what is told of the work does not say which. */
export function isOfSeveralTrades(title: string, told: string): boolean {
  const [name = ""] = title.split(/[,(]/);
  const sign = TOLD[namingOf(name).words.join(" ")];
  return sign !== undefined && !sign.test(told);
}
