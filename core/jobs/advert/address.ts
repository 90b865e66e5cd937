// Where an employer gets its post, as an advert names it.
import { datesIn } from "../../reading/dates";

export interface PostalAddress {
  street: string;
  /** With its postcode, as the country writes it. */
  town: string;
}

/** The full stop of "St." belongs to it, the one behind "Altenburg. Fragen" ends the sentence. */
const WORD = "\\p{Lu}(?:[\\p{L}'’-]|(?<!\\p{L}{4}(?<!str))\\.){0,40}";
/** "Schulstraße 2, 31228 Peine", "Auf der Hütte 3a, 5020 Salzburg", also on two lines */
const STREET_FIRST = new RegExp(
  `(?<![\\p{L}\\d])(${WORD} (?:(?:${WORD}|de[rmns]|die|zu[mr]|am|im) ){0,4}\\d{1,4} ?[a-z]?(?:[-–/]\\d{1,3})?)(?:, ?| ?\\n| [·|•] )(?:[A-Z]{1,2}-)?(\\d{4,5} ${WORD}(?: (?:am|an der|im|bei|ob der|${WORD}))?(?: ${WORD})?)(?![\\p{L}\\d])`,
  "gu",
);
const ROAD =
  "(?:Road|Street|Lane|Avenue|Way|Drive|Close|Place|Square|Hill|Court|Quay|Terrace|Parade|Crescent|Boulevard|Highway|Parkway|Pike|Rd|St|Ave|Ln|Dr|Blvd|Hwy|Pkwy)\\.?";
/** "12 Mill Lane, Leeds LS1 4AB", "900 Causeway Rd, Sandusky, OH 44870" */
const NUMBER_FIRST = new RegExp(
  `(?<![\\d-])(\\d{1,5}[A-Za-z]? (?:${WORD} ){1,4}?${ROAD})(?:, ?| ?\\n)(${WORD}(?: ${WORD}){0,2}(?:,? [A-Z]{2,3} \\d{4,5}|,? [A-Z]{1,2}\\d{1,2}[A-Z]? \\d[A-Z]{2}|,? [A-Z]{2} [A-Z]\\d[A-Z] \\d[A-Z]\\d))(?![\\p{L}\\d])`,
  "gu",
);

/** "Opening date: December 14, 2026 Closing date: …" */
const isDay = (street: string) => /^\p{L}/u.test(street) && datesIn(`${street}, 2026`)[0]?.at === 0;

/** Nothing where it names none or several, of which only the employer knows the right one. */
export function addressIn(advert: string): PostalAddress | undefined {
  const found = [STREET_FIRST, NUMBER_FIRST]
    .flatMap((pattern) =>
      [...advert.matchAll(pattern)].map(([, street = "", town = ""]) => ({ street: street.trim(), town: town.trim() })),
    )
    .filter(({ street }) => !isDay(street));
  const [address, ...others] = found;
  return others.every((other) => other.street === address?.street) ? address : undefined;
}

/** "Kassel" of "Gasse 3, 34131 Kassel", "Leeds" of "12 Mill Lane, Leeds LS1 4AB" */
export const townOfAddress = (advert: string): string =>
  addressIn(advert)?.town.replace(/^\d+ |,? [A-Z]{1,3} ?\d.*$/g, "") ?? "";

/** "Mit Sitz in Österreich" */
const REGION =
  /(?:deutschland|österreich|schweiz|europa|bayern|franken|sachsen|hessen|westfalen|württemberg|pfalz|holstein|tirol|kärnten|vorarlberg)$/i;
const SEAT = new RegExp(
  `(?<!\\p{L})(?:Haupt|Firmen|Unternehmens|Geschäfts)?[Ss]itz(?: ist)?(?: in|:) ((?:(?:Bad|Sankt|St\\.) )?${WORD}(?: (?:am|an der|im|bei|ob der) ${WORD})?)(?!,? (?:(?:und|oder|&) )?\\p{Lu}|[\\p{L}\\d-])`,
  "gu",
);

/** "Familienbetrieb mit Sitz in Asten": the post itself may be elsewhere. */
export function seatIn(advert: string): string {
  const [seat = "", ...others] = new Set(Array.from(advert.matchAll(SEAT), ([, town = ""]) => town.replace(/\.$/, "")));
  return others.length || REGION.test(seat) ? "" : seat;
}

/** "Kassel" as "34131 Kassel", where the advert has one postcode for it. */
export function withPostcode(town: string, advert: string): string {
  const codes = advert
    .split(town)
    .flatMap((before) => /(?:^|[\n,·•|]|(?<!\p{L})in) ?(?:[A-Z]{1,2}-)?(\d{4,5}) $/u.exec(before)?.[1] ?? []);
  const [code, ...others] = new Set(codes);
  return code && !others.length ? `${code} ${town}` : town;
}
