import { atsNorm } from "../../text/plain";
import { twoLetterCodes } from "./codes";

// Cities that people write without a country. Any city is a place when its country stands beside it.
// biome-ignore format: a list to read
const CITIES = [
  "Berlin", "Hamburg", "München", "Munich", "Köln", "Cologne", "Frankfurt", "Frankfurt am Main", "Stuttgart",
  "Düsseldorf", "Leipzig", "Dortmund", "Essen", "Bremen", "Dresden", "Hannover", "Hanover", "Nürnberg", "Nuremberg",
  "Duisburg", "Bochum", "Wuppertal", "Bielefeld", "Bonn", "Münster", "Karlsruhe", "Mannheim", "Augsburg", "Wiesbaden",
  "Mainz", "Kiel", "Aachen", "Halle", "Magdeburg", "Freiburg", "Lübeck", "Erfurt", "Jena", "Rostock", "Kassel",
  "Potsdam", "Heidelberg", "Darmstadt", "Regensburg", "Würzburg", "Ulm", "Wien", "Vienna", "Graz", "Linz", "Salzburg",
  "Innsbruck", "Zürich", "Zurich", "Genf", "Geneva", "Basel", "Bern", "Lausanne", "Luzern",
  "London", "Birmingham", "Manchester", "Leeds", "Liverpool", "Bristol", "Sheffield", "Edinburgh", "Glasgow", "Cardiff",
  "Belfast", "Newcastle", "Nottingham", "Cambridge", "Oxford", "Dublin", "Cork", "Galway",
  "New York", "New York City", "Los Angeles", "Chicago", "Houston", "San Francisco", "Seattle", "Boston", "Austin",
  "Dallas", "Denver", "Atlanta", "Miami", "Philadelphia", "Washington, DC", "San Diego", "Portland", "Toronto",
  "Montreal", "Vancouver", "Sydney", "Melbourne", "Brisbane", "Auckland", "Singapore", "Hong Kong", "Dubai",
  "Amsterdam", "Rotterdam", "Utrecht", "Den Haag", "Brussels", "Paris", "Lyon", "Marseille", "Madrid", "Barcelona",
  "Valencia", "Lisbon", "Lissabon", "Porto", "Rome", "Rom", "Milan", "Mailand", "Athens", "Warsaw", "Warschau",
  "Krakow", "Prague", "Prag", "Budapest", "Bucharest", "Sofia", "Belgrade", "Zagreb", "Copenhagen", "Kopenhagen",
  "Stockholm", "Oslo", "Helsinki", "Tallinn", "Riga", "Vilnius", "Istanbul", "Ankara", "Kyiv", "Cairo", "Lagos",
  "Nairobi", "Johannesburg", "Cape Town", "Mumbai", "Delhi", "Bangalore", "Bengaluru", "Hyderabad", "Chennai", "Pune",
  "Tokyo", "Seoul", "Shanghai", "Beijing", "Taipei", "Manila", "Jakarta", "Kuala Lumpur", "Hanoi", "Ho Chi Minh City",
  "Bangkok", "Chiang Mai", "Phuket", "Pattaya", "Khon Kaen", "Nonthaburi",
  "กรุงเทพมหานคร", "กรุงเทพฯ", "กรุงเทพ", "เชียงใหม่", "เชียงราย", "ภูเก็ต", "ชลบุรี", "พัทยา", "ระยอง", "ขอนแก่น", "นครราชสีมา",
  "อุดรธานี", "อุบลราชธานี", "สงขลา", "หาดใหญ่", "สุราษฎร์ธานี", "นนทบุรี", "ปทุมธานี", "สมุทรปราการ", "สมุทรสาคร", "นครปฐม",
  "พระนครศรีอยุธยา", "พิษณุโลก", "ลำปาง", "กระบี่",
];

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
const STATES = new Set(
  `alabama, alaska, arizona, arkansas, california, colorado, connecticut, delaware, florida, georgia, hawaii, idaho,
  illinois, indiana, iowa, kansas, kentucky, louisiana, maine, maryland, massachusetts, michigan, minnesota, mississippi,
  missouri, montana, nebraska, nevada, new hampshire, new jersey, new mexico, new york, north carolina, north dakota, ohio,
  oklahoma, oregon, pennsylvania, rhode island, south carolina, south dakota, tennessee, texas, utah, vermont, virginia,
  washington, west virginia, wisconsin, wyoming, ontario, quebec, alberta, british columbia, nsw, vic, qld`.split(
    /,\s+/,
  ),
);
const CITY_NAMES = new Set(CITIES.map(atsNorm));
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

export function isState(text: string): boolean {
  return STATES.has(text.toLowerCase()) || /^(?:ON|BC|QC)$/.test(text);
}

export function isCity(text: string): boolean {
  return CITY_NAMES.has(atsNorm(text)) || /^\p{Lu}\p{Ll}+(?: \p{Lu}\p{Ll}+)? City$/u.test(text);
}

const THAI_PROVINCE = /(?:^|\s)(?:จ\.|จังหวัด)\s?([\u0e00-\u0e7f]+)/;

/** Thai addresses name the province among other words, without commas. */
export function thaiCityIn(text: string): string {
  const [, province] = THAI_PROVINCE.exec(text) ?? [];
  if (province) return province;
  return CITIES.find((city) => /^[\u0e00-\u0e7f]/.test(city) && text.split(/\s+/).includes(city)) ?? "";
}
