import { isEmployer } from "./words/organisations";
import { isCity, isCountry, thaiCityIn } from "./words/places";

const STREET = /\d.*\p{L}|\p{L}.*\d|\b(?:street|road|avenue|lane)\b|stra(?:ß|ss)e|\bstr\.|ถนน|ซอย/iu;
const POSTCODE_AND_CITY = /^(?:[A-Z]{1,2}-)?\d{4,5}(?:\s+[A-Z]{2})?\s+(\p{Lu}.*)$/u;
/** A postcode behind the town, as in "Sheffield S7 1AB" or "Bangkok 10110". */
const CITY_AND_POSTCODE = /^(\p{Lu}[\p{L} -]+?)\s+(?:\d{5}|[A-Z]{1,2}\d[\dA-Z]?\s*\d[A-Z]{2})$/u;
const STATE =
  /^(A[KLRZ]|C[AOT]|D[CE]|FL|GA|HI|I[ADLN]|K[SY]|LA|M[ADEINOST]|N[CDEHJMVY]|O[HKR]|PA|RI|S[CD]|T[NX]|UT|V[AT]|W[AIVY])(?:\s+\d{5}(?:-\d{4})?)?$/;
const CAPITALISED = /^\p{Lu}[\p{L}\p{M}.'’-]*(?:\s+[\p{L}(][\p{L}\p{M}.'’()-]*){0,3}$/u;

/** The town, with its state or country where given, of a line that holds a place; empty for any other line. */
export function placeIn(text: string): string {
  const parts = text.split(/\s*,\s*/).filter(Boolean);
  const withRegion = parts.flatMap((part, i) => {
    const after = parts[i + 1] ?? "";
    const region = STATE.exec(after)?.[1] ?? (isCountry(after) ? after : "");
    const town = POSTCODE_AND_CITY.exec(part)?.[1] ?? CITY_AND_POSTCODE.exec(part)?.[1] ?? part;
    return region && CAPITALISED.test(town) && !STREET.test(town) && !isEmployer(town) ? [`${town}, ${region}`] : [];
  });
  const posted = parts.map((part) => (POSTCODE_AND_CITY.exec(part) ?? CITY_AND_POSTCODE.exec(part))?.[1] ?? "");
  return withRegion[0] ?? posted.find((town) => town && !STREET.test(town)) ?? parts.find(isCity) ?? thaiCityIn(text);
}

export function isPlace(text: string): boolean {
  return text.length <= 80 && (isCountry(text) || placeIn(text) !== "");
}
