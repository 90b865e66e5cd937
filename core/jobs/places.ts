import {
  countryCodeOfPlace,
  countryCodeOfTown,
  isDistrict,
  kmApart,
  type Site,
  sitesOf,
  townAround,
} from "../reading/words/places";
import { countryCodeByPost } from "../reading/words/postcodes";
import { isRegionAlone, type Region, regionsNamed, regionsOf } from "../reading/words/regions";
import { remembering } from "../text/remembering";
import { isThai } from "../text/thai";
import { placeKey, placeNames } from "./place-names";

/** Thai sets only a space between a town and its province. */
const BETWEEN_PARTS = /[,;/()]|(?<=[\u0e00-\u0e7f.]) (?=[\u0e00-\u0e7f])/;
const KIND_OF_PLACE = /^(?:ประเทศ|จังหวัด|จ\.|co(?:unty|\.) )(?=.)| (?:am|an der|im|in der|bei|ob der|vor) \p{L}+$/giu;

/** Each part of a place by its English name: "München, Deutschland" gives "munich" and "germany". */
function partsOf(place: string): string[] {
  return place
    .split(BETWEEN_PARTS)
    .map((part) => placeKey(inEnglish(part.trim().replace(KIND_OF_PLACE, ""))))
    .filter(Boolean);
}

const inEnglish = (part: string) => placeNames().english.get(placeKey(part)) ?? part;

/** Where the towns of that name lie, in whatever language it is written. */
function sitesNamed(town: string): Site[] {
  const names = new Set([town, inEnglish(town), ...(placeNames().others.get(placeKey(town)) ?? [])]);
  return [...names].flatMap(sitesOf);
}

/** A town called after another: "New York". */
export const isNamesake = (place: string): boolean => /^new ./i.test(place);

const markOf = ({ name }: Region) => `@in-${placeKey(name).replaceAll(" ", "-")}`;

/** New York is a town first. */
const regionMeant = (part: string): Region | undefined =>
  isRegionAlone(part) && !placeNames().towns.has(part) ? regionsNamed(part)[0] : undefined;

/** The words to look a place up by. All places of a region have its mark: postings name a town in Texas, and not Texas. */
export function placeWords(place: string): string[] {
  const words = partsOf(place).flatMap((part) => {
    const region = regionMeant(part);
    if (region) return markOf(region);
    return isNamesake(part) ? part : part.split(" ");
  });
  return [...new Set(words)];
}

/** The words that a place is found by. */
export function wordsOfPlace(place: string): string[] {
  const { site } = locate(place);
  const regions = site ? regionsOf(site.country).filter((region) => isWithin(site, region)) : [];
  return [...new Set([...placeWords(place), ...regions.map(markOf)])];
}

/** Before or behind a town: "PE21 8QR", "10115", "N6A 3K7", "D02 X285", "Dublin 8". */
const POSTCODE =
  /^(?:[A-Z]{1,2}-?)?\d{4,5}(?: (?=\p{L})|$)|(?:^| )(?:\d{1,6}|\d{5}-\d{4}|[A-Z]{1,2}\d[\dA-Z]?(?: \d[A-Z]{2})?|[A-Z]\d[A-Z] \d[A-Z]\d|[A-Z]\d[\dW] [\dA-Z]{4})$/gu;
/** "Perth WA", "Wattwil SG" */
const TOWN_AND_CODE = /^(.+\p{Ll}) (\p{Lu}{2,3})$/u;

/** The parts of an address without what only the post needs, from the narrowest to the widest. */
const addressOf = (place: string): string[] =>
  place
    .split(BETWEEN_PARTS)
    .flatMap((part) => {
      const named = part.trim().replace(POSTCODE, "").trim();
      if (regionsNamed(named).length) return named;
      const [, town, code = ""] = TOWN_AND_CODE.exec(named) ?? [];
      return town && regionsNamed(code).length ? [town, code] : townAround(named) || named;
    })
    .filter(Boolean);

const COUNTRIES = new Intl.DisplayNames(["en"], { type: "region", fallback: "none" });
const nameOf = (code: string) => (/^[A-Z]{2}$/.test(code) ? COUNTRIES.of(code) : undefined) ?? "";

interface Location {
  /** Its English name; empty when it does not tell. */
  country: string;
  /** Where its town lies, if any list has it. */
  site: Site | undefined;
}

/** Farther from its middle few towns belong to a region, and a town of that name in another country may be meant. */
const COUNTRY_KM = 900;
/** Within this a town is a part of another, "Camden, London", unless the other name is also a region's. */
const PART_OF_TOWN_KM = 40;
const RATHER_REGION_KM = 100;

interface Candidate extends Location {
  /** The nearer, the likelier is it meant. */
  km: number;
}

/** What a wider part says of the town before it: there is a Boston in Massachusetts, and one in Lincolnshire. */
function namesakesIn(wider: string, sites: readonly Site[]): Candidate[] {
  const country = placeNames().countries.get(placeKey(inEnglish(wider))) || nameOf(wider);
  const [around] = sitesNamed(wider);
  return sites.flatMap((site) => {
    const ofSite = nameOf(site.country);
    const regions = regionsNamed(wider).filter((region) => region.country === site.country);
    const kms = [
      ...regions.map((region) => kmFrom(region, site)),
      ...(ofSite === country ? [COUNTRY_KM] : []),
      ...(around && kmApart(site, around) <= PART_OF_TOWN_KM ? [RATHER_REGION_KM] : []),
    ];
    return kms.length ? { country: ofSite, site, km: Math.min(...kms) } : [];
  });
}

/** As far as a landscape or a county reaches from its middle. */
const AROUND_KM = 60;
const NOT_IN_REGION_KM = 2_000;

/** What lies in a region is nearer to it than all that does not. */
function kmFrom(region: Region, site: Site): number {
  const middle = middleOf(region);
  if (!middle) return 0;
  return kmApart(site, middle) + (isWithin(site, region) ? 0 : NOT_IN_REGION_KM);
}

function isWithin(site: Site, region: Region): boolean {
  const middle = middleOf(region);
  if (!middle) return false;
  return region.isAround ? kmApart(site, middle) <= AROUND_KM : site.region === middle.region;
}

const middles = new Map<Region, Site | undefined>();

function middleOf(region: Region): Site | undefined {
  if (!middles.has(region))
    middles.set(
      region,
      sitesNamed(region.middle).find(({ country }) => country === region.country),
    );
  return middles.get(region);
}

const isCapitalised = (text: string) => /^\p{Lu}/u.test(text);

/** The country of a name that stands alone, or that is all there is to go by. */
function countryNamed(name: string): string {
  const { countries, towns } = placeNames();
  const english = placeKey(inEnglish(name));
  const known = countries.get(english) ?? towns.get(english);
  if (known) return known;
  // "เขตบางรัก"
  if (isThai(name) && isDistrict(name)) return nameOf("TH");
  const [region] = regionsNamed(name);
  const code = isCapitalised(name)
    ? ((isRegionAlone(name) ? undefined : countryCodeOfPlace(name)) ?? region?.country)
    : isRegionAlone(name)
      ? region?.country
      : countryCodeOfTown(name);
  return nameOf(code ?? "");
}

/** A feed has thousands of places, and each is compared with the one that is searched. */
const MOST_PLACES = 20_000;

/** The country of a place, and where in it: that in which both the town and what stands behind it exist. */
const locate = remembering(
  (place): Location => {
    const [town = "", ...wider] = addressOf(place);
    const alone = countryNamed(town);
    const sites = sitesNamed(town);
    const posted = nameOf(countryCodeByPost(place) ?? "");
    if (posted) return { country: posted, site: siteIn(posted, [town, ...wider].flatMap(sitesNamed)) };
    for (const part of wider.toReversed()) {
      // "Berlin, DE" is not in Delaware.
      if (alone && alone === nameOf(part)) return { country: alone, site: siteIn(alone, sites) };
      const [best] = namesakesIn(part, sites).toSorted((one, other) => one.km - other.km);
      if (best) return best;
      const country = countryNamed(part);
      // "Camden, London"
      if (country) return { country, site: regionsNamed(part).length ? undefined : siteIn(country, sitesNamed(part)) };
    }
    return { country: alone, site: siteIn(alone, sites) };
  },
  { most: MOST_PLACES },
);

const siteIn = (country: string, sites: readonly Site[]) => sites.find((site) => nameOf(site.country) === country);

/** The English name of the country that a place names or lies in; empty when it does not tell. */
export const countryOf = (place: string): string => locate(place).country;

/** From where somebody may travel for a weekend, and knows the small towns. */
const KNOWN_AROUND_HOME_KM = 150;

/** Who lives in Dundee and types "Perth" does not think of Australia. */
export function asMeantAt(home: string, town: string): string {
  const { country, site } = locate(home);
  const typed = countryOf(town);
  if (!site || !typed || typed === country) return town;
  const isNear = sitesNamed(town).some(
    (other) => other.country === site.country && kmApart(site, other) <= KNOWN_AROUND_HOME_KM,
  );
  return isNear ? `${town}, ${country}` : town;
}

/** Country codes of telephone numbers, by the code of the country. */
const DIALLED: Record<string, string> = {
  "49": "DE",
  "43": "AT",
  "41": "CH",
  "44": "GB",
  "353": "IE",
  "66": "TH",
  "33": "FR",
  "34": "ES",
  "39": "IT",
  "31": "NL",
  "32": "BE",
  "48": "PL",
  "351": "PT",
  "45": "DK",
  "46": "SE",
  "47": "NO",
  "61": "AU",
  "64": "NZ",
  "65": "SG",
  "91": "IN",
};
/** Endings that people choose for their sound. */
const NO_COUNTRY = /\.(?:io|me|co|ai|tv|eu|to|ly|cc)$/;

/** Where somebody lives whose town names no country, by the number and the address they are reached at; else empty. */
export function countryOfContact({ phone = "", email = "" }: { phone?: string; email?: string }): string {
  const [, number = ""] = /^(?:\+|00)([\d ()-]+)/.exec(phone) ?? [];
  const digits = number.replace(/\D/g, "");
  const dialled = Object.keys(DIALLED).find((code) => digits.startsWith(code));
  const [, ending = ""] = NO_COUNTRY.test(email) ? [] : (/\.([a-z]{2})$/.exec(email) ?? []);
  const code = dialled ? DIALLED[dialled] : ending === "uk" ? "GB" : ending.toUpperCase();
  return code ? (new Intl.DisplayNames(["en"], { type: "region", fallback: "none" }).of(code) ?? "") : "";
}

/** As far as people travel to work and back each day. */
export const MOST_KM_A_DAY = 75;

/** How far the towns that two places of one country begin with are from each other; no number of km where a list lacks one. */
export function kmBetweenTowns(one: string, other: string): number {
  const [from, to] = [locate(one).site, locate(other).site];
  return from && to ? kmApart(from, to) : Number.POSITIVE_INFINITY;
}

export const areNear = (one: string, other: string): boolean => kmBetweenTowns(one, other) <= MOST_KM_A_DAY;

/** Whether two places begin with the same town, and not with two of one name. */
export function sameTown(one: string, other: string): boolean {
  const [town] = partsOf(one);
  if (town === undefined || town !== partsOf(other)[0]) return false;
  const [from, to] = [locate(one), locate(other)];
  if (from.site && to.site) return kmApart(from.site, to.site) <= PART_OF_TOWN_KM;
  return !from.country || !to.country || from.country === to.country;
}
