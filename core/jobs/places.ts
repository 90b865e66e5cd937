import { twoLetterCodes, US_STATE_CODE } from "../reading/words/codes";
import { countryCodeOfTown, kmBetween } from "../reading/words/places";
import { searchWords } from "./search-words";

/** The feed names places in English; people also write them in their own language, or short. */
// biome-ignore format: a list to read
const OTHER_NAMES: [written: string, english: string][] = [
  ["UK", "United Kingdom"], ["England", "United Kingdom"], ["Scotland", "United Kingdom"], ["Wales", "United Kingdom"],
  ["Großbritannien", "United Kingdom"], ["USA", "United States"], ["US", "United States"],
  ["UAE", "United Arab Emirates"], ["Holland", "Netherlands"], ["The Netherlands", "Netherlands"],
  ["New Delhi", "Delhi"], ["München", "Munich"], ["Köln", "Cologne"], ["Nürnberg", "Nuremberg"], ["Hannover", "Hanover"], ["Wien", "Vienna"],
  ["Luzern", "Lucerne"], ["Genf", "Geneva"], ["Lissabon", "Lisbon"], ["Lisboa", "Lisbon"], ["Mailand", "Milan"],
  ["Milano", "Milan"], ["Sevilla", "Seville"], ["Warschau", "Warsaw"], ["Warszawa", "Warsaw"], ["Krakau", "Kraków"],
  ["Kopenhagen", "Copenhagen"], ["København", "Copenhagen"], ["Göteborg", "Gothenburg"],
  ["กรุงเทพ", "Bangkok"], ["กรุงเทพฯ", "Bangkok"], ["กรุงเทพมหานคร", "Bangkok"], ["เชียงใหม่", "Chiang Mai"],
  ["ภูเก็ต", "Phuket"], ["ขอนแก่น", "Khon Kaen"], ["ระยอง", "Rayong"], ["ชลบุรี", "Chonburi"], ["หาดใหญ่", "Hat Yai"],
  ["อยุธยา", "Ayutthaya"], ["พระนครศรีอยุธยา", "Ayutthaya"], ["โคราช", "Nakhon Ratchasima"],
  ["นครราชสีมา", "Nakhon Ratchasima"], ["เชียงราย", "Chiang Rai"], ["อุดรธานี", "Udon Thani"], ["อุดร", "Udon Thani"],
  ["อุบลราชธานี", "Ubon Ratchathani"], ["อุบล", "Ubon Ratchathani"], ["สงขลา", "Songkhla"], ["พิษณุโลก", "Phitsanulok"],
  ["นครสวรรค์", "Nakhon Sawan"], ["สุราษฎร์ธานี", "Surat Thani"], ["นครศรีธรรมราช", "Nakhon Si Thammarat"],
  ["นครปฐม", "Nakhon Pathom"], ["สมุทรปราการ", "Samut Prakan"], ["สมุทรสาคร", "Samut Sakhon"], ["นนทบุรี", "Nonthaburi"],
  ["ปทุมธานี", "Pathum Thani"], ["พัทยา", "Pattaya"], ["ฉะเชิงเทรา", "Chachoengsao"], ["ราชบุรี", "Ratchaburi"],
  ["กาญจนบุรี", "Kanchanaburi"], ["ลำปาง", "Lampang"], ["ลำพูน", "Lamphun"], ["สระบุรี", "Saraburi"], ["ลพบุรี", "Lopburi"],
  ["กระบี่", "Krabi"], ["ตรัง", "Trang"], ["หัวหิน", "Hua Hin"], ["ศรีราชา", "Si Racha"], ["บุรีรัมย์", "Buriram"],
];

/** Towns, regions and states that people write without their country. Georgia is a country too. */
// biome-ignore format: one row a country
const TOWNS: Record<string, string> = {
  Germany: "Berlin|Hamburg|Munich|Cologne|Frankfurt|Stuttgart|Düsseldorf|Leipzig|Dortmund|Essen|Bremen|Dresden|Hanover|Nuremberg|Duisburg|Bochum|Wuppertal|Bielefeld|Bonn|Münster|Karlsruhe|Mannheim|Augsburg|Wiesbaden|Mainz|Kiel|Aachen|Halle|Magdeburg|Freiburg|Lübeck|Erfurt|Jena|Rostock|Kassel|Potsdam|Heidelberg|Darmstadt|Regensburg|Würzburg|Ulm|Bayern|Bavaria|Hessen|Sachsen|Thüringen|Niedersachsen|Schleswig-Holstein|Brandenburg|Saarland|Rheinland-Pfalz|Baden-Württemberg|Nordrhein-Westfalen|NRW|Sachsen-Anhalt|Mecklenburg-Vorpommern",
  Austria: "Vienna|Graz|Linz|Salzburg|Innsbruck|Tirol|Vorarlberg|Kärnten|Steiermark|Burgenland|Oberösterreich|Niederösterreich",
  Switzerland: "Zurich|Geneva|Basel|Bern|Lausanne|Lucerne|St. Gallen|Aargau|Thurgau|Graubünden|Wallis|Solothurn|Tessin|Baselland",
  "United Kingdom": "London|Birmingham|Manchester|Leeds|Liverpool|Bristol|Sheffield|Edinburgh|Glasgow|Cardiff|Belfast|Newcastle|York|Nottingham|Cambridge|Oxford|Norwich",
  Ireland: "Dublin|Cork|Galway",
  "United States": "New York|New York City|Los Angeles|Chicago|Houston|San Francisco|Seattle|Boston|Austin|Dallas|Denver|Atlanta|Miami|Philadelphia|San Diego|Portland|Alabama|Alaska|Arizona|Arkansas|California|Colorado|Connecticut|Delaware|Florida|Hawaii|Idaho|Illinois|Indiana|Iowa|Kansas|Kentucky|Louisiana|Maine|Maryland|Massachusetts|Michigan|Minnesota|Mississippi|Missouri|Montana|Nebraska|Nevada|New Hampshire|New Jersey|New Mexico|North Carolina|North Dakota|Ohio|Oklahoma|Oregon|Pennsylvania|Rhode Island|South Carolina|South Dakota|Tennessee|Texas|Utah|Vermont|Virginia|Washington|West Virginia|Wisconsin|Wyoming",
  Canada: "Toronto|Montreal|Vancouver|Ottawa|Calgary",
  Australia: "Sydney|Melbourne|Brisbane|Perth|Adelaide",
  Netherlands: "Amsterdam|Rotterdam|Utrecht|Den Haag|Eindhoven",
  France: "Paris|Lyon|Marseille|Toulouse|Nantes|Lille",
  Spain: "Madrid|Barcelona|Valencia|Seville|Málaga",
  Portugal: "Lisbon|Porto|Braga",
  Italy: "Rome|Milan|Turin|Bologna",
  Thailand: "Bangkok|Chiang Mai|Phuket|Khon Kaen|Rayong|Chonburi|Hat Yai|Ayutthaya|Nonthaburi|Pattaya|Pathum Thani|Samut Prakan|Samut Sakhon|Nakhon Pathom|Chiang Rai|Nakhon Ratchasima|Udon Thani|Ubon Ratchathani|Songkhla|Phitsanulok|Nakhon Sawan|Surat Thani|Nakhon Si Thammarat|Chachoengsao|Ratchaburi|Kanchanaburi|Lampang|Lamphun|Saraburi|Lopburi|Krabi|Trang|Hua Hin|Si Racha|Buriram",
  Singapore: "Singapore",
  India: "Mumbai|Delhi|Bangalore|Bengaluru|Hyderabad|Chennai|Pune",
};
const US_STATE = new RegExp(`, (${US_STATE_CODE})$`);

const key = (name: string) => searchWords(name).join(" ");

interface Names {
  /** English name by every other one. */
  english: Map<string, string>;
  countries: Map<string, string>;
}
let names: Names | undefined;

/** Made on first use, since it takes a moment. */
function placeNames(): Names {
  if (names) return names;
  const [english, ...others] = ["en", "de", "th"].map(
    (language) => new Intl.DisplayNames([language], { type: "region", fallback: "none" }),
  );
  names = { english: new Map(), countries: new Map() };
  for (const code of twoLetterCodes()) {
    const name = english?.of(code);
    if (!name) continue;
    for (const list of others) names.english.set(key(list.of(code) ?? ""), name);
    names.countries.set(key(name), name);
  }
  for (const [written, name] of OTHER_NAMES) names.english.set(key(written), name);
  for (const [country, towns] of Object.entries(TOWNS)) {
    for (const town of towns.split("|")) names.countries.set(key(town), country);
  }
  return names;
}

/** Thai sets only a space between a town and its province. */
const BETWEEN_PARTS = /[,;/()]|(?<=[\u0e00-\u0e7f.]) (?=[\u0e00-\u0e7f])/;

/** Each part of a place by its English name: "München, Deutschland" gives "munich" and "germany". */
function partsOf(place: string): string[] {
  return place
    .split(BETWEEN_PARTS)
    .map((part) => {
      const written = key(part).replace(
        /^(?:ประเทศ|จังหวัด|จ\.|co(?:unty|\.) )(?=.)| (?:am|an der|im|in der|bei|ob der|vor) \p{L}+$/gu,
        "",
      );
      return key(placeNames().english.get(written) ?? written);
    })
    .filter(Boolean);
}

/** A town called after another: "New York". */
export const isNamesake = (place: string): boolean => /^new ./i.test(place);

/** The words to look a place up by. */
export function placeWords(place: string): string[] {
  return [...new Set(partsOf(place).flatMap((part) => (isNamesake(part) ? part : part.split(" "))))];
}

/** The English name of the country that a place names or lies in; empty when it does not tell. */
export function countryOf(place: string): string {
  const { countries } = placeNames();
  const named = partsOf(place)
    .reverse()
    .map((part) => countries.get(part))
    .find(Boolean);
  const state = US_STATE.exec(place)?.[1];
  if (!state) return named ?? countryOfTowns(place);
  // "Cambridge, MA" is not in England, but "Berlin, DE" is not in Delaware.
  return named && named === new Intl.DisplayNames(["en"], { type: "region" }).of(state) ? named : "United States";
}

/** By the long list of towns, which only the backend has. */
function countryOfTowns(place: string): string {
  // "Halifax, NS" is another town than Halifax.
  if (/, \p{Lu}{2}$/u.test(place)) return "";
  const codes = place.split(BETWEEN_PARTS).map((part) => countryCodeOfTown(part.trim()));
  // "Chesterton, Staffordshire": there is one in Indiana too, and only the wider part tells which is meant.
  const code = codes.length > 1 ? codes.slice(1).findLast(Boolean) : codes[0];
  return code ? (new Intl.DisplayNames(["en"], { type: "region" }).of(code) ?? "") : "";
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
const MOST_KM_A_DAY = 75;

/** Whether the towns that two places of one country begin with are near each other. */
export function areNear(one: string, other: string): boolean {
  const [from = "", to = ""] = [one, other].map((place) => partsOf(place)[0]);
  const km = from && to ? kmBetween(from, to) : undefined;
  return km !== undefined && km <= MOST_KM_A_DAY;
}

/** Whether two places begin with the same town. */
export function sameTown(one: string, other: string): boolean {
  const [town] = partsOf(one);
  return town !== undefined && town === partsOf(other)[0];
}
