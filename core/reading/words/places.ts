import list from "#towns";
import { anyOf, atsNorm } from "../../text/plain";
import { isThai } from "../../text/thai";
import { sharedStart } from "../../text/words";
import { PATTERNS } from "../patterns/patterns";
import { twoLetterCodes } from "./codes";
import { isRegionAlone } from "./regions";
import { townKey } from "./town-name";

const ABBREVIATIONS = [
  "UK",
  "U.K.",
  "USA",
  "U.S.A.",
  "US",
  "UAE",
  "United States of America",
  "Great Britain",
  "Czech Republic",
  "Turkey",
  "ประเทศไทย",
  "England",
  "Scotland",
  "Wales",
  "Northern Ireland",
];
/** Most people leave it away: "Neustadt a. d. Weinstraße", "Freiburg i. Br.", "Halle (Saale)". */
const ADDITION = / (?:(?:an?|i|o|v)\. ?(?:[dm]\. ?)?(?:\p{Lu}.*)?|\(\p{Lu}\p{Ll}+\.?\))$/u;
/** Many towns of one name are told apart by theirs. */
const RIVERS = new Set(
  "Aller Donau Eder Elbe Ems Fulda Havel Inn Lahn Leine Lippe Luhe Main Neckar Oder Rhein Ruhr Saale Spree Weser Wümme".split(
    " ",
  ),
);
export const isRiver = (text: string): boolean => RIVERS.has(text);
const TOWN_NAMES = new Set(PATTERNS.flatMap(({ towns }) => towns).map(townKey));
let moreTowns: { names: readonly string[]; first: ReadonlyMap<string, number> } | undefined;

/** Towns of one name stand together. Each name with its first place in the list; made on first use, since it takes a moment. */
function townNames() {
  if (!moreTowns) {
    const names = list.towns ? list.towns.split("\n") : [];
    moreTowns = { names, first: new Map(names.map((name, at) => [name, at] as const).toReversed()) };
  }
  return moreTowns;
}

/** "GB"; "gb" where the town's name says something else as well, as "Reading" does, and "gB" where few know the town. */
const countryAt = (at: number) => list.countries.slice(2 * at, 2 * at + 2);
const isOnlyTown = (code: string) => /^[A-Z]/.test(code);

const firstInList = (town: string) => townNames().first.get(townKey(town.replace(ADDITION, "")));

/** The code of the country where a town lies; nothing for one that no list has, or whose name says something else as well. */
export function countryCodeOfTown(town: string): string | undefined {
  const at = firstInList(town);
  return at !== undefined && isOnlyTown(countryAt(at)) ? countryAt(at) : undefined;
}

/** The same where nothing but a place can stand: then "Reading" is the town. */
export function countryCodeOfPlace(town: string): string | undefined {
  const at = firstInList(town);
  return at !== undefined && !/^[a-z][A-Z]/.test(countryAt(at)) ? countryAt(at).toUpperCase() : undefined;
}

export interface Site {
  /** Its code: "GB". */
  country: string;
  /** The number of its state or province. */
  region: string;
  north: number;
  east: number;
}

/** Each town stands on a grid: two digits to the base of 36 from south to north, two from west to east. */
const GRID = { base: 36, steps: 36 ** 2 };

/** Where the towns of that name lie, the best known first; none when no list has it. */
export function sitesOf(town: string): Site[] {
  const first = firstInList(town);
  if (first === undefined) return [];
  const { names } = townNames();
  const sites: Site[] = [];
  for (let at = first; names[at] === names[first]; at++) {
    const degrees = (from: number, all: number) =>
      (Number.parseInt(list.sites.slice(4 * at + from, 4 * at + from + 2), GRID.base) / GRID.steps) * all;
    const region = list.regions.slice(3 * at, 3 * at + 3);
    sites.push({ country: countryAt(at).toUpperCase(), region, north: degrees(0, 180) - 90, east: degrees(2, 360) });
  }
  return sites;
}

const KM_A_DEGREE = 111;

/** How far two places lie apart, to some fifteen kilometres. */
export function kmApart(from: Site, to: Site): number {
  const narrowing = Math.cos((from.north * Math.PI) / 180);
  return KM_A_DEGREE * Math.hypot(from.north - to.north, (from.east - to.east) * narrowing);
}

/** How far the best known towns of two names lie apart; nothing when no list has one of them. */
export function kmBetween(one: string, other: string): number | undefined {
  const [from, to] = [one, other].map((town) => sitesOf(town)[0]);
  return from && to && kmApart(from, to);
}

let countries: Set<string> | undefined;

/** Country names in English, German and Thai as the platform knows them; made on first use, since it takes a moment. */
function countryNames(): Set<string> {
  if (countries) return countries;
  const codes = twoLetterCodes();
  const names = ["en", "de", "th"].flatMap((language) => {
    const regions = new Intl.DisplayNames([language], { type: "region", fallback: "none" });
    return codes.map((code) => regions.of(code) ?? "");
  });
  countries = new Set([...names, ...ABBREVIATIONS].filter(Boolean).map(atsNorm));
  return countries;
}

export function isCountry(text: string): boolean {
  return countryNames().has(atsNorm(text).replace(/^the /, ""));
}

/** What a country's name loses and gains for its people: "Österreicherin", "Portugiesin", "Kosovarin". */
const OF_PEOPLE = /^(?:e|n|er|r|ar|ier|ies|en)?(?:e|in|isch|isch[er])?$/;
const SHORTEST_STEM = 4;

/** "Schweizerin", "deutsch": somebody's nationality in one word. */
export function isNationality(text: string): boolean {
  const word = atsNorm(text);
  // Thai names a country's people like the country: what is shorter is another word.
  if (isThai(word)) return false;
  return [...countryNames()].some((country) => {
    const at = sharedStart(word, country);
    const isStem = at > SHORTEST_STEM || (at === SHORTEST_STEM && country.length <= at + 3);
    return isStem && !country.includes(" ") && country !== word && OF_PEOPLE.test(word.slice(at));
  });
}

export function isState(text: string): boolean {
  // Victoria is a town as well.
  return isRegionAlone(text) || /^(?:AB|BC|MB|N[BLSTU]|ON|PE|QC|SK|YT|Victoria)$/.test(text);
}

const LONGEST_TOWN = 50;

export function isCity(text: string): boolean {
  if (text.length > LONGEST_TOWN || !/^[\p{Lu}\u0e00-\u0e7f]/u.test(text)) return false;
  const name = townKey(/[.(]/.test(text) ? text.replace(ADDITION, "") : text);
  // "Hamburg-Altona"
  const [whole = ""] = name.split("-");
  if (TOWN_NAMES.has(whole)) return true;
  // There is a town called California.
  if (isRegionAlone(name)) return false;
  const at = townNames().first.get(name);
  if (at !== undefined && isOnlyTown(countryAt(at))) return true;
  return /^\p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+)? City$/u.test(text);
}

/** "near Leeds", "Greater Boston Area", "Landkreis Rosenheim", "Nürnberg und Umgebung", "Freiburg im Breisgau", "Hamburg-Altona" */
const AROUND =
  /^(?:near|close to|(?:just )?outside|nahe|(?:in der )?nähe(?: von)?|bei|(?:based|living|wohnhaft|lives) in|city of|greater|(?:(?:south|north) ?)?(?:east|west|south|north|central|inner|outer)|(?:groß)?raum|(?:land)?kreis|lkr\.|region|bezirk|(?:luther|hanse|landeshaupt)?stadt) (?=\p{L})| (?:city|county|(?:bay |metropolitan |metro )?area|metroplex|(?:und|&) (?:umgebung|umland)|(?:am|an der|im|in der|ob der|bei|vor) \p{Lu}[\p{L} ]+)$|(?<=^[^-/]+)[-/]\p{Lu}[\p{L} ]+$/giu;

/** The town that a text names with what lies around it or within; empty for any other text. */
export function townAround(text: string): string {
  if (text.length > 2 * LONGEST_TOWN) return "";
  const town = text.replace(AROUND, "");
  return town !== text && (isCity(town) || sitesOf(town).length) ? town : "";
}

const DISTRICT = `(?:${anyOf(PATTERNS.flatMap(({ partsOfAddress }) => partsOfAddress))}) ?[\\p{Lu}\\u0e00-\\u0e7f][\\p{L}\\p{M}-]*`;
/** "อ.เมือง จ.ลำปาง", "Kanton Uri" */
const DISTRICTS = new RegExp(`^${DISTRICT}(?: ${DISTRICT})*(?: \\d{5})?$`, "u");

export const isDistrict = (text: string): boolean => DISTRICTS.test(text);

const THAI_PROVINCE = /(?:^|\s)(?:จ\.|จังหวัด)\s?([\u0e00-\u0e7f]+)/;

/** Thai addresses name the province among other words, without commas. */
export function thaiCityIn(text: string): string {
  const [, province] = THAI_PROVINCE.exec(text) ?? [];
  return (
    province ??
    text
      .split(/[\s()]+/)
      .map((word) => word.replace(/^เมือง(?=.)/, ""))
      .find((word) => /^[\u0e00-\u0e7f]/.test(word) && TOWN_NAMES.has(townKey(word))) ??
    ""
  );
}
