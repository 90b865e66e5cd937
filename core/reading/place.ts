import { isEmployer } from "./words/organisations";
import { isCity, isCountry, isState, thaiCityIn } from "./words/places";

const STREET = /\d.*\p{L}|\p{L}.*\d|\b(?:street|road|avenue|lane)\b|stra(?:ß|ss)e|\bstr\.|ถนน|ซอย/iu;
const POSTCODE_AND_CITY = /^(?:[A-Z]{1,2}[- ])?\d{4,5}(?:\s+[A-Z]{2})?\s+(\p{Lu}.*)$/u;
/** A postcode behind the town, as in "Sheffield S7 1AB" or "Bangkok 10110". */
const CITY_AND_POSTCODE =
  /^(\p{Lu}[\p{L} -]+?)\s+(?:(?:[A-Z]{2,3} )?\d{5}|[A-Z]{2,3} \d{4}|[A-Z]{1,2}\d[\dA-Z]?\s*\d[A-Z]{2})$/u;
const STATE =
  /^(A[KLRZ]|C[AOT]|D[CE]|FL|GA|HI|I[ADLN]|K[SY]|LA|M[ADEINOST]|N[CDEHJMVY]|O[HKR]|PA|RI|S[CD]|T[NX]|UT|V[AT]|W[AIVY])(?:\s+\d{5}(?:-\d{4})?)?$/;
const CAPITALISED = /^\p{Lu}[\p{L}\p{M}.'’-]*(?:\s+[\p{L}(][\p{L}\p{M}.'’()-]*){0,3}$/u;

/** The town, with its state or country where given, of a line that holds a place; empty for any other line. */
export function placeIn(text: string): string {
  const parts = text.split(/\s*,\s*/).filter(Boolean);
  const withRegion = parts.flatMap((part, i) => {
    const after = (parts[i + 1] ?? "").replace(/(?<=\p{Ll}) \d{5}$/u, "");
    const region = STATE.exec(after)?.[1] ?? (isCountry(after) || isState(after) ? after : "");
    const town = POSTCODE_AND_CITY.exec(part)?.[1] ?? CITY_AND_POSTCODE.exec(part)?.[1] ?? part;
    return region && CAPITALISED.test(town) && !STREET.test(town) && !isEmployer(town) ? [`${town}, ${region}`] : [];
  });
  const posted = parts
    .map((part) => (POSTCODE_AND_CITY.exec(part) ?? CITY_AND_POSTCODE.exec(part))?.[1] ?? "")
    .filter((town) => !STATE.test(town));
  return (
    withRegion[0] ??
    posted.find((town) => town && !STREET.test(town)) ??
    parts.find(isCity) ??
    (cityInAddress(text) || thaiCityIn(text))
  );
}

/** Where no comma sets the town apart: "3 Harbour Wynd Edinburgh EH6 6QN". */
function cityInAddress(text: string): string {
  if (!/\d/.test(text) || text.length > LONGEST_PLACE) return "";
  const words = text.split(/[\s,]+/);
  const isStreet = (at: number) => /^(?:road|street|avenue|lane|rd|st|str)\b|^stra(?:ß|ss)e/i.test(words[at + 1] ?? "");
  return words.findLast((word, at) => isCity(word) && !isStreet(at)) ?? "";
}

const NO_TOWN = /^\(?(?:remote|hybrid|on-?site|home-?office|vor ort)\)?$/i;
const LONGEST_PLACE = 80;

const isRegion = (text: string) => STATE.test(text) || isCountry(text) || isState(text);

/** Whether a text is a place and nothing else. */
export function isPlace(text: string): boolean {
  if (text.length > LONGEST_PLACE) return false;
  const parts = text.split(/\s*,\s*|\s+\(|\)$/).filter(Boolean);
  const isTown = (part: string) => isCity(part) || NO_TOWN.test(part) || POSTCODE_AND_CITY.test(part);
  const [first = "", second = ""] = parts;
  if (parts.every((part) => isTown(part) || isRegion(part))) return parts.length > 0;
  if (/\d/.test(first) && STREET.test(text) && placeIn(text)) return true;
  // Any town is one before its region, but "Harbour Foods, Munich, Germany" has a name before the town.
  const isShort =
    first.split(" ").length <= (parts.length > 2 ? 1 : 2) || /^(?:San|St|New|Fort|Bad|Grand)\b/.test(first);
  return isShort && CAPITALISED.test(first) && parts.length > 1 && !isCity(second) && parts.slice(1).every(isRegion);
}

/** A name, and the place that stands behind it after a comma or in brackets; "" where none does. */
export function splitPlace(text: string): [name: string, place: string] {
  for (const { index, 0: gap } of text.matchAll(/,\s+|\s+\(|\s+in\s+/g)) {
    const behind = text.slice(index + gap.length);
    const place = gap.includes("(") ? behind.replace(/\)$/, "") : behind;
    if (isPlace(place) && !isEmployer(place)) return [text.slice(0, index), place];
  }
  return [text, ""];
}
