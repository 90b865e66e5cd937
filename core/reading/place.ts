import { anyOf } from "../text/plain";
import { isThai } from "../text/thai";
import { isJobTitle } from "../trades/titles";
import { th } from "./patterns/th";
import { US_STATE_CODE } from "./words/codes";
import { isEmployer } from "./words/organisations";
import {
  countryCodeOfPlace,
  isCity,
  isCountry,
  isDistrict,
  isState,
  sitesOf,
  thaiCityIn,
  townAround,
} from "./words/places";
import { countryCodeByPost, LETTERED_POSTCODE } from "./words/postcodes";
import { regionsNamed } from "./words/regions";

const STREET = /\d.*\p{L}|\p{L}.*\d|\b(?:street|road|avenue|lane)\b|stra(?:ß|ss)e|\bstr\.|ถนน|ซอย/iu;
const POSTCODE_AND_CITY = /^(?:[A-Z]{1,2}[- ])?\d{4,5}(?:\s+[A-Z]{2})?\s+(?=.{0,4}\p{L}{2})(\p{Lu}.*)$/u;
/** A postcode behind the town, as in "Sheffield S7 1AB" or "Bangkok 10110". */
const CITY_AND_POSTCODE = new RegExp(
  `^(\\p{Lu}[\\p{L} -]+?)\\s+(?:(?:[A-Z]{2,3} )?\\d{5}|[A-Z]{2,3} \\d{4}|\\d{4},? NZ|${LETTERED_POSTCODE}|(?:[A-Z]{2}\\d|[A-Z]\\d\\d)\\d?)$`,
  "u",
);
const STATE = new RegExp(`^(${US_STATE_CODE})(?:\\s+\\d{5}(?:-\\d{4})?)?(?:\\s+USA?)?$`);
/** The number comes first and looks like a postcode: "2712 Broadway St". */
const NUMBERED_STREET =
  /^\d+\w? (?:\S+ ){1,3}(?:St(?:reet)?|Ave(?:nue)?|Rd|Road|Blvd|Boulevard|Dr(?:ive)?|Lane|Way)\b\.?/;
const POSTCODE = new RegExp(`^(?:\\d{4,6}|\\d{3}-\\d{3,4}|${LETTERED_POSTCODE})$`);
const CAPITALISED = /^(?=.{0,6}\p{L}{2})\p{Lu}[\p{L}\p{M}.'’-]*(?:\s+[\p{L}(][\p{L}\p{M}.'’()-]*){0,3}$/u;

const POSTCODE_BEHIND = / (?:\d{4,5}(?:-\d{4})?|[A-Z]\d[A-Z] ?\d[A-Z]\d|[A-Z]{1,2}\d[\dA-Z]?(?: ?\d[A-Z]{2})?)$/;

/** "Naas, Kildare": a town there makes a region of what may be something else. */
const isIn = (town: string, region: string) => {
  const countries = regionsNamed(region).map(({ country }) => country);
  return countries.length > 0 && sitesOf(town).some(({ country }) => countries.includes(country));
};

const COUNTRIES = new Intl.DisplayNames("en", { type: "region" });

/** The town, with its state or country where given, of a line that holds a place; empty for any other line. */
export function placeIn(text: string): string {
  const place = townIn(text);
  const country = place && !place.includes(",") ? countryCodeByPost(text) : undefined;
  // Whoever reads only "Perth" thinks of Australia.
  return country && countryCodeOfPlace(place) !== country ? `${place}, ${COUNTRIES.of(country)}` : place;
}

function townIn(text: string): string {
  if (isThaiPlace(text)) return text;
  const parts = partsOf(text);
  const withRegion = parts.flatMap((part, i) => {
    const after = (parts[i + 1] ?? "").replace(POSTCODE_BEHIND, "");
    const town = POSTCODE_AND_CITY.exec(part)?.[1] ?? CITY_AND_POSTCODE.exec(part)?.[1] ?? part;
    const region = STATE.exec(after)?.[1] ?? (isRegion(after) || isIn(town, after) ? after : "");
    // "Ballina/Killaloe"
    return region && town.split("/").every((one) => CAPITALISED.test(one)) && !STREET.test(town) && !isEmployer(town)
      ? [`${town}, ${region}`]
      : [];
  });
  const posted = parts
    .map((part) => (POSTCODE_AND_CITY.exec(part) ?? CITY_AND_POSTCODE.exec(part))?.[1] ?? "")
    .filter((town) => !STATE.test(town));
  return (
    withRegion[0] ??
    posted.find((town) => town && !STREET.test(town)) ??
    // "Blackpool, Cork": a part of the town stands before it.
    parts.findLast(isCity) ??
    (cityInAddress(text) || thaiCityIn(text) || townBeforePostcode(parts) || parts.map(townAround).find(isCity) || "")
  );
}

/** The parts of an address but for a numbered street, also where no comma stands behind the street. */
function partsOf(address: string): string[] {
  return address
    .split(/,(?! NZ$)|(?<=\p{L}\.? \d{1,3}\w?) (?=\d{4,5} \p{Lu})/u)
    .map((part) =>
      part
        .trim()
        .replace(NUMBERED_STREET, "")
        .replace(/^ (?:[NS][EW]?|[EW])\b/, "")
        .trim(),
    )
    .flatMap((part) => {
      const [, town = "", region = ""] = TOWN_AND_CODE.exec(part) ?? [];
      return town && isIn(town, region) ? [town, region] : part;
    })
    .filter(Boolean);
}

/** "Newcastle NSW 2300", "Wattwil SG"; behind a name "AG" is a company more often than Aargau. */
const TOWN_AND_CODE = /^(\p{Lu}[\p{L}. '-]*\p{Ll}) \(?(?!AG)([A-Z]{2,3})\)?(?: \d{4,5})?$/u;

/** Whether the words could be a town's, if something else says that a town stands here. */
export function couldBeTown(text: string): boolean {
  return text.split(", ").every((part) => CAPITALISED.test(part) && !STREET.test(part) && !isEmployer(part));
}

/** "Frome, Somerset, BA11 1AA" */
function townBeforePostcode(parts: readonly string[]): string {
  const at = parts.findLastIndex((part, index) => index > 0 && POSTCODE.test(part) && !/^(?:19|20)\d\d$/.test(part));
  return parts
    .slice(Math.max(0, at - 2), Math.max(0, at))
    .filter(couldBeTown)
    .join(", ");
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

/** "Ballina, Co. Mayo" */
const COUNTY = /^Co\. \p{Lu}\p{Ll}+$/u;
const isRegion = (text: string) => STATE.test(text) || COUNTY.test(text) || isCountry(text) || isState(text);

/** "Hull Docks", "Leeds City Centre": where in a town, and nobody's name. */
const PART_OF_TOWN =
  / (?:Docks?|Quays?|Harbour|(?:Industrial|Trading) Estate|(?:Business|Retail) Park|(?:City|Town) Centre|Downtown|Innenstadt|Hafen|Gewerbe(?:park|gebiet))$/;

/** "Wattwil SG"; behind a name "AG" is a company more often than Aargau. */
const SWISS_CANTON = / (?:A[IR]|B[ELS]|FR|G[ELR]|JU|LU|N[EW]|OW|S[GHOZ]|T[GI]|UR|V[DS]|Z[GH])$/;

/** "บ้านบึง ชลบุรี": a town and its province, between which Thai sets no comma. */
function isThaiPlace(text: string): boolean {
  const words = text.split(" ");
  const isTown = (word: string) => isCity(word) || isDistrict(word);
  return words.length > 1 && isThai(text) && isState(words.at(-1) ?? "") && words.every(isTown);
}

/** Behind a comma no list has to know the town: "…, ลาดกระบัง กรุงเทพฯ". */
function couldBeThaiPlace(text: string): boolean {
  const [town = "", province = "", ...others] = text.split(" ", 3);
  return !others.length && isThai(town) && isState(province) && !THAI_FIRM.test(town) && !isJobTitle(town);
}

/** Whether a text is a place and nothing else. */
export function isPlace(text: string): boolean {
  if (text.length > LONGEST_PLACE) return false;
  if (PART_OF_TOWN.test(text) && isCity(text.replace(PART_OF_TOWN, ""))) return true;
  if (isCity(text) || isDistrict(text) || isThaiPlace(text)) return true;
  const parts = text.split(/\s*,\s*|(?:^|\s+)\(|\)$/).filter(Boolean);
  const isTown = (part: string) =>
    isCity(part.replace(SWISS_CANTON, "")) ||
    NO_TOWN.test(part) ||
    POSTCODE_AND_CITY.test(part) ||
    TOWN_IN_STATE.test(part);
  const [first = "", second = ""] = parts;
  // "AB" is Alberta, and somebody's monogram.
  if (parts.every((part) => isTown(part) || isRegion(part))) return text.length > 2 || isCountry(text);
  // "Level 6 Childcare, Ennis" has its number where no house has one.
  if (/^\W?\d|\d[\d/ -]*\p{L}?$/u.test(first) && STREET.test(text) && placeIn(text)) return true;
  // "New Zealand, Southland"
  if (parts.length === 2 && isCountry(first) && CAPITALISED.test(second) && !isEmployer(second) && !isJobTitle(second))
    return true;
  // Any town is one before its region, but "Harbour Foods, Munich, Germany" has a name before the town.
  const isShort =
    first.split(" ").length <= (parts.length > 2 ? 1 : 2) || /^(?:San|St|New|Fort|Bad|Grand)\b/.test(first);
  return (
    isShort &&
    !isEmployer(first) &&
    CAPITALISED.test(first) &&
    parts.length > 1 &&
    !isCity(second) &&
    parts.slice(1).every(isRegion) &&
    // "Macon, GA", but not "Waitress, Devon"
    (STATE.test(second) || !isJobTitle(first))
  );
}

/** "Kestrel Foods, New Orleans, LA, Buyer": the names around a place that stands between them, or before the only one. */
export function splitAroundPlace(text: string): [before: string, place: string, after: string] | null {
  const parts = text.split(/,\s+/);
  if (parts.length < 2 || parts.length > MOST_PARTS) return null;
  for (let length = Math.min(3, parts.length - 1); length > 0; length--) {
    for (let at = 0; at + length < parts.length; at++) {
      const place = parts.slice(at, at + length).join(", ");
      const isBetween = at > 0 || length > 1;
      if (isBetween && isPlace(place) && !isEmployer(place))
        return [parts.slice(0, at).join(", "), place, parts.slice(at + length).join(", ")];
    }
  }
  return null;
}

const MOST_PARTS = 8;
/** "Hay NSW", "Melfort SK"; "AB" ends the name of a Swedish company too. */
const TOWN_IN_STATE =
  /^(?:\p{Lu}\p{Ll}+ ){1,3}(?:(?:NSW|VIC|QLD|TAS|ACT|WA|SA|NT)(?: \d{4})?|BC|MB|NB|NL|NS|ON|PEI?|QC|SK|YT)$/u;

/** Thai sets no comma before a province: "โรงพยาบาลแพร่ จ.แพร่", "โรงแรมธารา (40 ห้อง) แพร่". */
const PLACE_FOLLOWS = new RegExp(
  `,\\s+|\\s+\\((?![^()]*\\).)|(?<=\\))\\s+|\\s+in\\s+|\\s+(?=${anyOf(th.partsOfAddress)})`,
  "g",
);

const THAI_FIRM = new RegExp(`^(?:${anyOf(th.opensOrganisation)})`);
const THAI_FIRM_ALONE = new RegExp(`${THAI_FIRM.source}$`);
/** "บริษัท … จำกัด": such a name is over there. */
const BEHIND_LIMITED = /^(.*?จำกัด(?: \(มหาชน\))?) ([\u0e00-\u0e7f][\u0e00-\u0e7f. ]+)$/;
const LAST_WORD = /^(.+) ([\u0e00-\u0e7f]+)$/;

/** "บริษัท นกฮูก จำกัด ปทุมธานี", "ร้านดินสอสี เชียงใหม่": only a space parts a firm from its town. */
function splitThaiPlace(text: string): [name: string, place: string] | null {
  if (!THAI_FIRM.test(text)) return null;
  for (const behind of [BEHIND_LIMITED, LAST_WORD]) {
    const [, name = "", place = ""] = behind.exec(text) ?? [];
    const [first = "", ...others] = place.split(" ");
    const isNamed = [first, ...others].some((word) => isCity(word) || isDistrict(word));
    if (isNamed && !THAI_FIRM_ALONE.test(name) && others.length < MOST_PARTS) return [name, place];
  }
  return null;
}

/** A name, and the place that stands behind it after a comma or in brackets; "" where none does. */
export function splitPlace(text: string): [name: string, place: string] {
  for (const { index, 0: gap } of text.matchAll(PLACE_FOLLOWS)) {
    const behind = text.slice(index + gap.length);
    const place = gap.includes("(") ? behind.replace(/\)$/, "") : behind;
    // "Military service (engineers, Bath)"
    const isWithin = () => /\([^()]*$/.test(text.slice(0, index));
    // "เจ้าหน้าที่อาวุโส (Senior QC)" says the same in English, and nothing of Quebec.
    const isTranslated = gap.includes("(") && isThai(text.slice(0, index)) && !isThai(place) && !isCity(place);
    // "บจก. นกฮูก (ประเทศไทย)", "Okapi Foods (Thailand)"
    const isOfFirm = gap.includes("(") && isCountry(place) && isEmployer(text.slice(0, index));
    if (isOfFirm) continue;
    const isOne = (isPlace(place) && !isTranslated) || (gap.startsWith(",") && couldBeThaiPlace(place));
    if (isOne && !isEmployer(place) && !isWithin()) return [text.slice(0, index), place];
  }
  return splitThaiPlace(text) ?? [text, ""];
}
