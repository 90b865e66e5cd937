/*
 * Resolves the many ways of writing a country or town to one English name, and a known town to its
 * country. The names of countries come from the Intl data of the runtime, and the two lists here
 * add short forms, other spellings and towns. Both sides of each lookup must go through
 * `placeKey`, which drops accents and punctuation, so that "Málaga" and "Malaga" meet. The first
 * call of `placeNames` fills four maps, and later calls return the same object, so a caller that
 * changed a map would change it for all others.
 */
import { twoLetterCodes } from "../reading/words/codes";
import { searchWords } from "./search-words";

/** The feed names places in English; people also write them in their own language, or short. */
// biome-ignore format: a list to read
const OTHER_NAMES: [written: string, english: string][] = [
  ["UK", "United Kingdom"], ["Great Britain", "United Kingdom"], ["Großbritannien", "United Kingdom"], ["USA", "United States"], ["US", "United States"],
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

/** Towns that people write without their country, and that a browser knows as well. */
// biome-ignore format: one row a country
const TOWNS: Record<string, string> = {
  Germany: "Berlin|Hamburg|Munich|Cologne|Frankfurt|Stuttgart|Düsseldorf|Leipzig|Dortmund|Essen|Bremen|Dresden|Hanover|Nuremberg|Duisburg|Bochum|Wuppertal|Bielefeld|Bonn|Münster|Karlsruhe|Mannheim|Augsburg|Wiesbaden|Mainz|Kiel|Aachen|Halle|Magdeburg|Freiburg|Lübeck|Erfurt|Jena|Rostock|Kassel|Potsdam|Heidelberg|Darmstadt|Regensburg|Würzburg|Ulm",
  Austria: "Vienna|Graz|Linz|Salzburg|Innsbruck",
  Switzerland: "Zurich|Geneva|Basel|Bern|Lausanne|Lucerne|St. Gallen",
  "United Kingdom": "London|Birmingham|Manchester|Leeds|Liverpool|Bristol|Sheffield|Edinburgh|Glasgow|Cardiff|Belfast|Newcastle|York|Nottingham|Cambridge|Oxford|Norwich",
  Ireland: "Dublin|Cork|Galway",
  "United States": "New York|New York City|Los Angeles|Chicago|Houston|San Francisco|Seattle|Boston|Austin|Dallas|Denver|Atlanta|Miami|Philadelphia|San Diego|Portland|Washington",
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
/** One way of writing for all names of places. */
export const placeKey = (name: string) => searchWords(name).join(" ");

/**
 * The keys of all four maps come from `placeKey`, while the values keep their normal spelling. A
 * value has to go through `placeKey` again before it can serve as a key in another map: "München"
 * gives "Munich", and "munich" then gives "Germany".
 */
interface Names {
  /** English name by every other one. */
  english: Map<string, string>;
  /**
   * The English name of a country by its own key, "germany" to "Germany". A hit also tells that
   * the name is a country and not a town, which `english` cannot tell, since it holds both.
   */
  countries: Map<string, string>;
  /** And the other way round. */
  others: Map<string, string[]>;
  /** The country of each town. */
  towns: Map<string, string>;
}
let names: Names | undefined;

/** Made on first use, since it takes a moment. */
export function placeNames(): Names {
  if (names) return names;
  // With the fallback "none", `of` returns undefined for a code without a name. By default it
  // would return the code itself, which would then pass for the name of a country.
  const [english, ...others] = ["en", "de", "th"].map(
    (language) => new Intl.DisplayNames([language], { type: "region", fallback: "none" }),
  );
  // Set before the loops fill it. Nothing here awaits, so no other caller can run in between and
  // find the maps half full.
  names = { english: new Map(), others: new Map(), countries: new Map(), towns: new Map() };
  for (const code of twoLetterCodes()) {
    const name = english?.of(code);
    if (!name) continue;
    // `maximize` adds the likeliest language of a country: "und-PL" becomes Polish, so "Polska"
    // leads to "Poland" although Polish is not among the three languages above.
    const own = new Intl.DisplayNames([new Intl.Locale(`und-${code}`).maximize().language], {
      type: "region",
      fallback: "none",
    });
    for (const list of [own, ...others]) names.english.set(placeKey(list.of(code) ?? ""), name);
    names.countries.set(placeKey(name), name);
  }
  // Runs after the names from Intl, so an entry of the list replaces one from there that has the
  // same key.
  for (const [written, name] of OTHER_NAMES) {
    names.english.set(placeKey(written), name);
    // One English name can have several others, so each is added to those before it: "munich" has
    // only "München", but "vienna" or "bangkok" may gain more rows. They stay as written, because
    // `sitesNamed` looks up sites by these spellings.
    names.others.set(placeKey(name), [...(names.others.get(placeKey(name)) ?? []), written]);
  }
  // The country must be spelled just as Intl names it in English, since `siteIn` in places.ts
  // compares the two strings and would otherwise find no site. Towns stand under their English
  // names because `countryNamed` translates before it looks here. A key holds one country, so a
  // town listed under two would keep the later one.
  for (const [country, towns] of Object.entries(TOWNS)) {
    for (const town of towns.split("|")) names.towns.set(placeKey(town), country);
  }
  return names;
}
