/*
 * Holds the tables that give an invented company its place in the world. inventCompany deals one
 * row of COUNTRIES by share and then takes city, proper name and contact from that same row, so
 * whatever a row lists has to fit together. A posting in Thai builds its name from THAI_NAMES
 * instead of the row's own parts. The two city tables are looked up with the spelling used in the
 * rows and change only how a city reads inside a text.
 */
import type { SampleLanguage } from "./language";

/**
 * One row of COUNTRIES. Shares are weights and need not add up to 100: the rows come to 111.2, so
 * Germany with 17 gets about 15 percent of the companies, and a new row makes all the others a
 * little rarer. The share within own is different: it is a fraction from 0 to 1, because
 * inventCompany gives English whatever it leaves, such as 0.3 beside Germany's 0.7. A row without
 * own gets English postings only.
 */
export interface Country {
  /**
   * Has to be unique among the rows. inventCompany builds the names of its deals from it, as in
   * "kinds in Germany", and evenDealer keeps one tally for each such name. Two rows with the same
   * name would share tallies, although their lists of languages may differ in length and order.
   */
  name: string;
  /** How many of the companies are there. */
  share: number;
  /**
   * Written in English, whatever the language of the posting. American cities carry their state
   * because place is just "{city}" there, so "Austin, TX" is complete as it stands; cityName takes
   * the state off again for running text, which then says "Austin". Singapore and Hong Kong use
   * the bare "{city}" too, as city and country would otherwise repeat each other. A city that has
   * another name in Thai or German is looked up by exactly this spelling.
   */
  cities: readonly string[];
  /** How boards write a place: "{city}, UK". */
  place: string;
  /**
   * The currency of both pay and leastPay, so the three must be changed together. The factors pay
   * and untrainedPay turn yearly euros into yearly local money even where per is "mo"; leastPay,
   * in contrast, is meant for the advertised period. In Thailand, work worth 50,000 euros a year
   * in Germany comes to 50,000 × 8.4 = 420,000 baht a year, or 35,000 a month, and it is this
   * monthly figure that compares with the 10,400 of leastPay.
   */
  cur: string;
  /** Pay is advertised by year or by month. */
  per: "yr" | "mo";
  /** Local pay, per year, for one euro earned in Germany. */
  pay: number;
  /** The same for work that needs no training, where that is paid better or worse than elsewhere. */
  untrainedPay?: number;
  /** What the law lets nobody earn less than, full-time and in the same period. */
  leastPay?: number;
  /** The language people speak at work besides the posting's; empty where postings are in it anyway. */
  local: string;
  /** Share of companies that write their postings in a language other than English. */
  own?: { language: SampleLanguage; share: number };
  /** Beginnings of invented proper names that sound as if they came from there, and endings to go with them. */
  names: readonly string[];
  /**
   * Joined to a beginning without anything in between, so an ending that is a word of its own
   * brings its space along: "Blue" and " Creek" give "Blue Creek", while "Blue" and "brook" give
   * "Bluebrook". Where endings are left out, names holds whole names, and their number is all the
   * variety there is: three in Mexico, against 18 × 14 = 252 combinations in Germany. Leave the
   * field out rather than giving an empty list, because an empty list still counts as present in
   * properName.
   */
  endings?: readonly string[];
  /**
   * One of them becomes the contact of a company and stays so for all its postings. The choice
   * ignores the posting's language, so a Thai text gets its contact from this list as well, in
   * Latin letters.
   */
  people: readonly string[];
  /** Job boards where its companies advertise. */
  boards: readonly string[];
  /**
   * Picks the regional list that inventCompany adds to the general offers, and only for companies
   * that write in English; for a German posting from Berlin, "eu" adds nothing. The groups follow
   * the kind of offer rather than the map alone: Canada shares "us" with the United States, and
   * Ireland is "eu" while the United Kingdom has a group to itself. A new group needs its own
   * entry in REGIONAL_OFFERS, since that entry is spread into the list.
   */
  offers: "uk" | "us" | "eu" | "asia" | "pacific" | "gulf" | "latin";
}

/**
 * GENERAL_BOARDS is this very array under another name, so a change here changes that too. The
 * rows of COUNTRIES repeat these names as plain strings, and as boards is typed as a list of
 * strings, the compiler does not notice a misspelt one; rename a board in both places. Repeats
 * within a row are deliberate weights for a choice that treats entries alike: three of Thailand's
 * four entries are the same board.
 */
const ATS_BOARDS = ["lever", "greenhouse", "ashby", "smartrecruiters", "workable"] as const;

// biome-ignore format: one row a list
export const COUNTRIES: readonly Country[] = [
  { name: "Germany", share: 17, cities: ["Berlin", "Hamburg", "Munich", "Cologne", "Leipzig", "Hanover", "Freiburg", "Nuremberg", "Bremen", "Dresden"], place: "{city}, Germany", cur: "EUR", per: "yr", pay: 1, leastPay: 30_400, local: "German", own: { language: "de", share: 0.7 },
    names: ["Alder", "Brand", "Dorn", "Ehren", "Falken", "Gers", "Holl", "Immen", "Kirn", "Loh", "Nieder", "Oster", "Rosen", "Stein", "Tann", "Uhlen", "Wiesen", "Zander"], endings: ["moor", "huber", "felder", "tal", "hain", "mann", "reuth", "brügger", "wald", "heimer", "horst", "brock", "bach", "kamp"],
    people: ["Miriam Vogt", "Jonas Reiter", "Aylin Demir", "Katharina Lenz", "Tobias Ahrens", "Svenja Korte"], boards: ["personio", "arbeitnow", "workable", "smartrecruiters", "teamtailor", "arbeitnow", "personio"], offers: "eu" },
  { name: "United Kingdom", share: 13, cities: ["London", "Manchester", "Leeds", "Bristol", "Glasgow", "Birmingham", "Cardiff", "Norwich", "Sheffield"], place: "{city}, UK", cur: "GBP", per: "yr", pay: 0.72, untrainedPay: 0.88, leastPay: 24_800, local: "",
    names: ["Ash", "Bram", "Calder", "Dun", "Elms", "Fen", "Grey", "Har", "Ingle", "Kes", "Lark", "Mar", "Nether", "Oak", "Pem", "Quil", "Raven", "Thorn", "Wex", "Yar"], endings: ["combe", "well", "stone", "mere", "worth", "bury", "holt", "lowe", "beck", "field", "hanger", "den", "wick", "by"],
    people: ["Helen Marsh", "Sanjay Patel", "Grace Okafor", "Tom Whitlock", "Fiona Reid"], boards: ["reed", "reed", "reed", "themuse", "workable", "greenhouse", "lever"], offers: "uk" },
  { name: "United States", share: 13, cities: ["New York, NY", "Austin, TX", "Denver, CO", "Chicago, IL", "Portland, OR", "Atlanta, GA", "Boston, MA", "Minneapolis, MN", "Raleigh, NC", "Tucson, AZ"], place: "{city}", cur: "USD", per: "yr", pay: 1.55, untrainedPay: 1.1, local: "",
    names: ["Alder", "Blue", "Cedar", "Drift", "Ever", "Fox", "Granite", "Iron", "Juniper", "Kettle", "Lode", "Meadow", "Pine", "Quarry", "Red", "Silver", "Tamarack", "Wheat"], endings: [" Creek", " Ridge", " Hollow", "brook", "field", "wood", " Harbor", "line", " Prairie"],
    people: ["Dana Whitfield", "Marcus Hill", "Elena Ruiz", "Priya Nair", "Caleb Stone"], boards: ["greenhouse", "lever", "bamboohr", "gem", "themuse", "ashby", "bamboohr", "gem"], offers: "us" },
  { name: "Thailand", share: 13, cities: ["Bangkok", "Chiang Mai", "Phuket", "Khon Kaen", "Rayong", "Chonburi", "Hat Yai", "Ayutthaya"], place: "{city}, Thailand", cur: "THB", per: "mo", pay: 8.4, untrainedPay: 4.8, leastPay: 10_400, local: "Thai", own: { language: "th", share: 0.7 },
    names: ["Sri", "Thana", "Rattana", "Chai", "Noppa", "Suwan", "Pim", "Kanchana", "Wanla", "Siri"], endings: ["varin", "wit", "kit", "yakorn", "rat", "phum", "jai", "nok", "pha", "mongkol"],
    people: ["Khun Araya", "Khun Nattapong", "Khun Siriporn", "Khun Worawit"], boards: ["jobthai", "jobthai", "jobthai", "workable"], offers: "asia" },
  { name: "Austria", share: 3, cities: ["Vienna", "Graz", "Linz", "Salzburg", "Innsbruck"], place: "{city}, Austria", cur: "EUR", per: "yr", pay: 0.95, local: "German", own: { language: "de", share: 0.75 },
    names: ["Ach", "Hoch", "Inner", "Moos", "Ober", "Traun", "Wörgl"], endings: ["leitner", "kogl", "wald", "brugger", "lechner", "feld", "hof"], people: ["Magdalena Huber", "Florian Egger", "Selma Kovac"], boards: ["personio", "arbeitnow", "smartrecruiters"], offers: "eu" },
  { name: "Switzerland", share: 3, cities: ["Zurich", "Bern", "Basel", "Lucerne", "St. Gallen"], place: "{city}, Switzerland", cur: "CHF", per: "yr", pay: 1.75, untrainedPay: 1.5, local: "German", own: { language: "de", share: 0.6 },
    names: ["Aeber", "Bären", "Grünen", "Rüti", "Schwendi", "Zum"], endings: ["sold", "gut", "feld", "hof", "mann", "stein"], people: ["Regula Frei", "Luca Bernasconi", "Nina Wyss"], boards: ["personio", "smartrecruiters", "workable"], offers: "eu" },
  { name: "Netherlands", share: 3, cities: ["Amsterdam", "Utrecht", "Rotterdam", "Eindhoven", "Groningen"], place: "{city}, Netherlands", cur: "EUR", per: "yr", pay: 0.97, leastPay: 29_800, local: "Dutch",
    names: ["Ooster", "Blauw", "Hoog", "Meer", "Noorder", "Zilver", "Wilgen"], endings: ["veld", "kapel", "zand", "dijk", "licht", "meeuw", "hof"], people: ["Sanne de Groot", "Bram Visser", "Yasmin El Amrani"], boards: ["recruitee", "recruitee", "lever", "landingjobs"], offers: "eu" },
  { name: "France", share: 3, cities: ["Paris", "Lyon", "Nantes", "Toulouse", "Lille"], place: "{city}, France", cur: "EUR", per: "yr", pay: 0.8, leastPay: 21_900, local: "French", own: { language: "fr", share: 0.75 },
    names: ["Belle", "Clair", "Fontan", "Grand", "Val", "Mont"], endings: ["roche", "mont", "elle", "pré", "brune", "faucon"], people: ["Camille Laurent", "Mehdi Benali", "Chloé Martin"], boards: ["smartrecruiters", "workable", "landingjobs"], offers: "eu" },
  { name: "Spain", share: 3, cities: ["Madrid", "Barcelona", "Valencia", "Seville", "Málaga"], place: "{city}, Spain", cur: "EUR", per: "yr", pay: 0.62, untrainedPay: 0.55, leastPay: 17_000, local: "Spanish", own: { language: "es", share: 0.7 },
    names: ["Buena", "Canta", "Oliva", "Peña", "Riba", "Torre"], endings: ["ventura", "rrana", "res", "clara", "alta", "alba"], people: ["Lucía Romero", "Javier Ortega", "Nuria Vidal"], boards: ["landingjobs", "workable", "smartrecruiters"], offers: "eu" },
  { name: "Portugal", share: 2, cities: ["Lisbon", "Porto", "Braga"], place: "{city}, Portugal", cur: "EUR", per: "yr", pay: 0.48, untrainedPay: 0.4, local: "Portuguese",
    names: ["Azinheira", "Boavento", "Caravela", "Montelago", "Ribamar"], people: ["Inês Carvalho", "Tiago Moreira"], boards: ["landingjobs", "landingjobs", "lever"], offers: "eu" },
  { name: "Italy", share: 1.5, cities: ["Milan", "Bologna", "Turin"], place: "{city}, Italy", cur: "EUR", per: "yr", pay: 0.68, local: "Italian",
    names: ["Acquachiara", "Belfiore", "Montedoro", "Valserena"], people: ["Giulia Ferri", "Marco Conti"], boards: ["smartrecruiters", "landingjobs"], offers: "eu" },
  { name: "Ireland", share: 2, cities: ["Dublin", "Cork", "Galway"], place: "{city}, Ireland", cur: "EUR", per: "yr", pay: 1.05, untrainedPay: 0.9, leastPay: 28_700, local: "",
    names: ["Ballycarrow", "Clonmere", "Glenarra", "Kilbrack", "Rathdoon"], people: ["Aoife Brennan", "Cian Doyle"], boards: ["greenhouse", "workable", "bamboohr"], offers: "eu" },
  { name: "Poland", share: 2, cities: ["Warsaw", "Kraków", "Wrocław", "Gdańsk"], place: "{city}, Poland", cur: "PLN", per: "mo", pay: 2.6, local: "Polish",
    names: ["Bursztyn", "Jaworski", "Lipowa", "Modrzew", "Zielona"], people: ["Magda Nowicka", "Piotr Zieliński"], boards: ["recruitee", "smartrecruiters", "landingjobs"], offers: "eu" },
  { name: "Sweden", share: 2, cities: ["Stockholm", "Gothenburg", "Malmö"], place: "{city}, Sweden", cur: "SEK", per: "mo", pay: 9.6, local: "Swedish",
    names: ["Björkholm", "Havsvik", "Lindbacka", "Norrsken", "Älvdala"], people: ["Elin Bergström", "Oskar Lund"], boards: ["teamtailor"], offers: "eu" },
  { name: "Denmark", share: 1.5, cities: ["Copenhagen", "Aarhus", "Odense"], place: "{city}, Denmark", cur: "DKK", per: "mo", pay: 8.9, local: "Danish",
    names: ["Egelund", "Fjordbo", "Havrekær", "Klintholt"], people: ["Freja Holm", "Mads Kjær"], boards: ["teamtailor"], offers: "eu" },
  { name: "Norway", share: 1.2, cities: ["Oslo", "Bergen", "Trondheim"], place: "{city}, Norway", cur: "NOK", per: "yr", pay: 12.2, local: "Norwegian",
    names: ["Bjerkenes", "Fossdal", "Nordfjell", "Solvik"], people: ["Ingrid Haugen", "Lars Moen"], boards: ["teamtailor", "recruitee"], offers: "eu" },
  { name: "Finland", share: 1.2, cities: ["Helsinki", "Tampere", "Turku"], place: "{city}, Finland", cur: "EUR", per: "mo", pay: 0.87, local: "Finnish",
    names: ["Aallotar", "Koivula", "Revontuli", "Saaristo"], people: ["Aino Virtala", "Mikko Salo"], boards: ["teamtailor"], offers: "eu" },
  { name: "Singapore", share: 4, cities: ["Singapore"], place: "{city}", cur: "SGD", per: "mo", pay: 1.02, untrainedPay: 0.75, local: "",
    names: ["Angsana", "Bukit", "Kingfisher", "Merbau", "Rain Tree", "Selat", "Tembusu"], endings: [" Lane", " Bay", " Point", "", " Hill"], people: ["Tan Wei Ling", "Ravi Menon", "Nurul Huda"], boards: ["mycareersfuture", "mycareersfuture", "mycareersfuture", "greenhouse"], offers: "asia" },
  { name: "Malaysia", share: 2, cities: ["Kuala Lumpur", "Penang", "Johor Bahru"], place: "{city}, Malaysia", cur: "MYR", per: "mo", pay: 1, untrainedPay: 0.72, local: "Malay",
    names: ["Cahaya Timur", "Damar", "Kelapa Biru", "Seri Meranti"], people: ["Aisyah Rahman", "Lim Chee Hong"], boards: ["workable", "smartrecruiters"], offers: "asia" },
  { name: "Indonesia", share: 1.5, cities: ["Jakarta", "Surabaya", "Denpasar"], place: "{city}, Indonesia", cur: "IDR", per: "mo", pay: 1950, untrainedPay: 1_450, local: "Indonesian",
    names: ["Bintang Laut", "Cendana", "Merapi Jaya", "Teratai"], people: ["Dewi Lestari", "Budi Santoso"], boards: ["workable", "smartrecruiters"], offers: "asia" },
  { name: "Philippines", share: 1.5, cities: ["Manila", "Cebu City", "Davao"], place: "{city}, Philippines", cur: "PHP", per: "mo", pay: 8.6, untrainedPay: 6, local: "Filipino",
    names: ["Amihan", "Bayani", "Luntian", "Sampaguita"], people: ["Maricel Santos", "Paolo Reyes"], boards: ["workable", "bamboohr"], offers: "asia" },
  { name: "Vietnam", share: 1.2, cities: ["Ho Chi Minh City", "Hanoi", "Da Nang"], place: "{city}, Vietnam", cur: "VND", per: "mo", pay: 3650, untrainedPay: 2_600, local: "Vietnamese",
    names: ["An Khê", "Hoa Sen Trắng", "Sông Xanh"], people: ["Linh Pham", "Minh Tran"], boards: ["workable", "smartrecruiters"], offers: "asia" },
  { name: "Hong Kong", share: 1.2, cities: ["Hong Kong"], place: "{city}", cur: "HKD", per: "mo", pay: 8.3, untrainedPay: 5.4, local: "Cantonese",
    names: ["Harbour Crane", "Lantern Bay", "Jade Ferry"], people: ["Karen Lau", "Jason Cheung"], boards: ["greenhouse", "smartrecruiters"], offers: "asia" },
  { name: "Japan", share: 1.5, cities: ["Tokyo", "Osaka", "Fukuoka"], place: "{city}, Japan", cur: "JPY", per: "yr", pay: 96, untrainedPay: 80, local: "Japanese",
    names: ["Aokawa", "Hinodeya", "Kumonoue", "Shiranami"], people: ["Yuki Arai", "Kenta Mori"], boards: ["greenhouse", "workable"], offers: "asia" },
  { name: "India", share: 4, cities: ["Bengaluru", "Pune", "Hyderabad", "Chennai", "Mumbai"], place: "{city}, India", cur: "INR", per: "yr", pay: 14, untrainedPay: 6.5, local: "Hindi",
    names: ["Chandan", "Deep", "Kaveri", "Mal", "Neel", "Surya", "Amrit", "Shan"], endings: ["van", "shikha", "dhar", "har", "giri", "daya", "tara"], people: ["Ananya Rao", "Vikram Shetty", "Meera Iyer"], boards: ["greenhouse", "lever", "smartrecruiters", "workable"], offers: "asia" },
  { name: "Australia", share: 3, cities: ["Melbourne", "Sydney", "Brisbane", "Adelaide", "Perth"], place: "{city}, Australia", cur: "AUD", per: "yr", pay: 1.85, untrainedPay: 1.55, local: "",
    names: ["Banksia", "Coola", "Gum", "Kurra", "Red", "Salt", "Wattle"], endings: ["bah", "nut", "jong", "gum", "bush", " Bay"], people: ["Kylie Barnes", "Hamish Lowe"], boards: ["lever", "workable", "bamboohr"], offers: "pacific" },
  { name: "Canada", share: 3, cities: ["Toronto", "Vancouver", "Calgary", "Halifax", "Ottawa"], place: "{city}, Canada", cur: "CAD", per: "yr", pay: 1.5, untrainedPay: 1.15, local: "",
    names: ["Birch", "Loon", "Maple", "Tide", "Wolfe", "Spruce"], endings: ["bark", " Lake", " Ridge", "water", " Island", " Bay"], people: ["Emily Tremblay", "Arjun Gill"], boards: ["bamboohr", "lever", "greenhouse", "ashby"], offers: "us" },
  { name: "Mexico", share: 1.2, cities: ["Mexico City", "Guadalajara", "Monterrey"], place: "{city}, Mexico", cur: "MXN", per: "mo", pay: 4.7, untrainedPay: 3.1, local: "Spanish", own: { language: "es", share: 0.7 },
    names: ["Agavero", "Colibrí", "Jacaranda"], people: ["Ximena Flores", "Diego Cruz"], boards: ["workable", "smartrecruiters"], offers: "latin" },
  { name: "Brazil", share: 1.2, cities: ["São Paulo", "Curitiba", "Recife"], place: "{city}, Brazil", cur: "BRL", per: "mo", pay: 1.25, untrainedPay: 0.72, local: "Portuguese",
    names: ["Araucária", "Beija-Flor", "Serra Azul"], people: ["Larissa Souza", "Bruno Lima"], boards: ["workable", "lever"], offers: "latin" },
  { name: "United Arab Emirates", share: 1.5, cities: ["Dubai", "Abu Dhabi"], place: "{city}, UAE", cur: "AED", per: "mo", pay: 2.2, untrainedPay: 1, local: "Arabic",
    names: ["Al Noor Bay", "Falaj", "Ghaf Tree", "Saffron Creek"], people: ["Layla Haddad", "Omar Khalil"], boards: ["smartrecruiters", "workable"], offers: "gulf" },
];

/** Boards that list only work from anywhere. */
export const REMOTE_BOARDS = [
  "remotefirstjobs",
  "remotejobs",
  "remotive",
  "remoteok",
  "jobicy",
  "himalayas",
  "workingnomads",
  "weworkremotely",
] as const;

/** Boards that any company may also use. */
export const GENERAL_BOARDS = ATS_BOARDS;

/** For postings in Thai. */
export const THAI_NAMES = {
  starts: ["ศรี", "ธน", "รัตน", "ชัย", "นพ", "สุวรรณ", "พิมพ์", "กาญจน", "วัฒน", "ทรัพย์", "แสง", "บุญ", "เพชร", "เอื้อ", "ดาว"],
  endings: ["วิทย์", "กิจ", "ไพศาล", "เจริญ", "พร", "รุ่งเรือง", "ทอง", "ไพลิน", "มงคล", "อารีย์"],
} as const;
/**
 * Covers all eight cities in Thailand's row. The keys must match that row letter by letter,
 * including the space in "Hat Yai"; a city added there but not here keeps its English name in the
 * middle of a Thai sentence, because cityName falls back to the name it was given. Only the city
 * among a company's facts is translated, while the city field of the company stays English.
 */
export const THAI_CITIES: Readonly<Record<string, string>> = {
  Bangkok: "กรุงเทพฯ",
  "Chiang Mai": "เชียงใหม่",
  Phuket: "ภูเก็ต",
  "Khon Kaen": "ขอนแก่น",
  Rayong: "ระยอง",
  Chonburi: "ชลบุรี",
  "Hat Yai": "หาดใหญ่",
  Ayutthaya: "อยุธยา",
};
/**
 * Lists only the cities whose German name differs from the English one; Berlin, Graz or Basel are
 * found missing by cityName and pass through unchanged. The table goes by language, not by
 * country, so it serves Germany, Austria and Switzerland together: Munich becomes "München",
 * Vienna "Wien" and Zurich "Zürich". An English posting from Munich never consults it and keeps
 * "Munich". A new city in any of the three rows needs an entry here only if its German spelling is
 * different.
 */
export const GERMAN_CITIES: Readonly<Record<string, string>> = {
  Munich: "München",
  Cologne: "Köln",
  Hanover: "Hannover",
  Nuremberg: "Nürnberg",
  Vienna: "Wien",
  Zurich: "Zürich",
  Lucerne: "Luzern",
};
