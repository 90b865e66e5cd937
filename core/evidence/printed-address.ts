// An address in one line, of the lines in which it was read.
import { datesIn } from "../reading/dates";
import { joinedTexts } from "../reading/lines/hyphens";
import { isPlace } from "../reading/place";
import { isCountry } from "../reading/words/places";
import { isThai } from "../text/thai";

/** Thai sets a space between the parts of an address, also before its postcode, and none where a narrow column cut a name. */
function inOneLine(address: string, part: string): string {
  if (!address) return part;
  if (!isThai(address.slice(-1)) || !/^[\d\u0e00-\u0e7f]/.test(part)) return `${address}, ${part}`;
  return isPlace(part.split(" ")[0] ?? "") ? `${address} ${part}` : joinedTexts(address, part);
}

/** A form prints its commas also around the fields that were left empty. */
const withoutEmptyFields = (address: string) =>
  address
    .split(",")
    .map((part) => part.trim())
    .filter(Boolean)
    .reduce(inOneLine, "");

/** "3362 Mauer bei Amstetten", "จ.เชียงใหม่ 50290" */
const ENDS_ADDRESS = /(?<!\d)\d{4,5} \p{Lu}|(?<!\d)\d{5}$/u;

/** Behind the postcode and its town stands the country, and else what was misread: the place of birth, a date. */
function upToTown(address: readonly string[]): readonly string[] {
  const isUndated = (line: string) => !datesIn(line).length;
  // "4500 Oak Avenue" opens with the number of its house.
  const end = address.findIndex(
    (line, at) => ENDS_ADDRESS.test(at ? line : line.replace(/^\d+/, "")) && isUndated(line),
  );
  const isOfAddress = (line: string) => isCountry(line) || (/\d/.test(line) && isUndated(line));
  return end < 0 ? address : address.filter((line, at) => at <= end || isOfAddress(line));
}

export const printedAddress = (lines: readonly string[]): string =>
  upToTown(lines).map(withoutEmptyFields).filter(Boolean).reduce(inOneLine, "");
