/*
 * Supplies the English vocabulary for reading a CV: words around dates, labels before titles and
 * employers, verbs that tell of work done, and names of places. The plain lists come first and
 * flow into one exported record, which is data only and leaves the matching to its reader. Longer
 * lists are built by crossing short ones, for point labels, grades, verb forms and counties. That
 * happens once, while the module loads, so a list has to be declared above the expression that
 * uses it. Spelling variants are not derived, which is why "analyse" and "analyze" both appear.
 */
import type { Patterns } from "./language";

// biome-ignore format: a list to read
const VERBS = [
  "achieve", "act", "adapt", "administer", "advise", "analyse", "analyze", "answer", "arrange", "assemble", "assess",
  "assist", "attend", "audit", "automate", "balance", "book", "build", "calculate", "care", "carry", "check", "clean",
  "coach", "collaborate", "collect", "communicate", "compile", "complete", "conduct", "configure", "contribute",
  "coordinate", "count", "cover", "create", "debug", "define", "deliver", "demonstrate", "deploy", "design", "develop",
  "diagnose", "direct", "document", "draft", "drive", "edit", "educate", "enforce", "engage", "ensure", "establish",
  "evaluate", "examine", "expand", "explain", "facilitate", "file", "fit", "fix", "follow", "formulate", "generate",
  "greet", "guide", "handle", "help", "host", "identify", "implement", "improve", "increase", "inform", "inspect",
  "install", "instruct", "interview", "introduce", "investigate", "keep", "launch", "lead", "liaise", "load", "look",
  "maintain", "make", "manage", "measure", "meet", "mentor", "migrate", "monitor", "motivate", "negotiate", "observe",
  "operate", "order", "organise", "organize", "oversee", "own", "pack", "participate", "perform", "plan", "prepare",
  "present", "prevent", "price", "process", "produce", "promote", "provide", "purchase", "read", "receive", "recommend",
  "reconcile", "record", "recruit", "reduce", "repair", "replace", "report", "represent", "research", "resolve",
  "respond", "review", "run", "schedule", "sell", "serve", "set", "solve", "speak", "start", "supervise", "supply",
  "support", "take", "teach", "test", "train", "translate", "troubleshoot", "update", "use", "utilise", "utilize",
  "verify", "visit", "work", "write",
];

// biome-ignore format: a list to read
const TOWNS = [
  "Munich", "Cologne", "Frankfurt", "Hanover", "Nuremberg", "Vienna", "Zurich", "Geneva", "Basel", "Lucerne",
  "London", "Birmingham", "Manchester", "Leeds", "Liverpool", "Bristol", "Sheffield", "Edinburgh", "Glasgow",
  "Cardiff", "Belfast", "Newcastle", "Nottingham", "Cambridge", "Oxford", "York", "Derby", "Hull", "Dublin",
  "Cork", "Galway", "New York", "New York City", "Los Angeles", "Chicago", "Houston", "San Francisco",
  "Seattle", "Boston", "Austin", "Dallas", "Denver", "Atlanta", "Miami", "Philadelphia", "Phoenix",
  "San Antonio", "San Jose", "Las Vegas", "Cleveland", "Orlando", "Sacramento", "Minneapolis", "Detroit", "Baltimore", "Pittsburgh",
  "Washington DC", "San Diego", "Portland", "Toronto", "Montreal", "Vancouver", "Sydney", "Melbourne",
  "Brisbane", "Auckland", "Wellington", "Singapore", "Hong Kong", "Dubai", "Amsterdam", "Rotterdam",
  "Utrecht", "The Hague", "Brussels", "Paris", "Lyon", "Marseille", "Madrid", "Barcelona", "Valencia",
  "Lisbon", "Porto", "Rome", "Milan", "Athens", "Warsaw", "Krakow", "Prague", "Budapest", "Bucharest",
  "Sofia", "Belgrade", "Zagreb", "Copenhagen", "Stockholm", "Oslo", "Helsinki", "Tallinn", "Riga", "Vilnius",
  "Istanbul", "Ankara", "Kyiv", "Moscow", "Cairo", "Lagos", "Nairobi", "Johannesburg", "Cape Town", "Mumbai",
  "Delhi", "New Delhi", "Bangalore", "Bengaluru", "Hyderabad", "Chennai", "Pune", "Tokyo", "Osaka", "Seoul",
  "Shanghai", "Beijing", "Taipei", "Manila", "Jakarta", "Kuala Lumpur", "Hanoi", "Ho Chi Minh City",
  "Bangkok", "Chiang Mai", "Phuket", "Pattaya", "Khon Kaen", "Nonthaburi",
];

// biome-ignore format: a list to read
const REGIONS = [
  "Alabama", "Alaska", "Arizona", "Arkansas", "California", "Colorado", "Connecticut", "Delaware", "Florida",
  "Georgia", "Hawaii", "Idaho", "Illinois", "Indiana", "Iowa", "Kansas", "Kentucky", "Louisiana", "Maine",
  "Maryland", "Massachusetts", "Michigan", "Minnesota", "Mississippi", "Missouri", "Montana", "Nebraska",
  "Nevada", "New Hampshire", "New Jersey", "New Mexico", "New York", "North Carolina", "North Dakota", "Ohio",
  "Oklahoma", "Oregon", "Pennsylvania", "Rhode Island", "South Carolina", "South Dakota", "Tennessee",
  "Texas", "Utah", "Vermont", "Virginia", "Washington", "West Virginia", "Wisconsin", "Wyoming",
  "Puerto Rico", "Ontario", "Quebec", "Alberta", "British Columbia", "Manitoba", "Saskatchewan",
  "Nova Scotia", "New Brunswick", "New South Wales", "NSW", "Queensland", "QLD", "VIC", "South Australia",
  "Western Australia", "Tasmania", "England", "Scotland", "Wales", "Northern Ireland", "Bedfordshire",
  "Berkshire", "Buckinghamshire", "Cambridgeshire", "Cheshire", "Cornwall", "Cumbria", "Derbyshire", "Devon",
  "Dorset", "Durham", "East Sussex", "East Yorkshire", "Essex", "Gloucestershire", "Greater London",
  "Greater Manchester", "Hampshire", "Herefordshire", "Hertfordshire", "Isle of Wight", "Kent", "Lancashire",
  "Leicestershire", "Lincolnshire", "Merseyside", "Middlesex", "Norfolk", "North Yorkshire",
  "Northamptonshire", "Northumberland", "Nottinghamshire", "Oxfordshire", "Rutland", "Shropshire", "Somerset",
  "South Yorkshire", "Staffordshire", "Suffolk", "Surrey", "Sussex", "Tyne and Wear", "Tyne & Wear",
  "Warwickshire", "West Midlands", "West Sussex", "West Yorkshire", "Wiltshire", "Worcestershire",
  "Yorkshire", "Aberdeenshire", "Ayrshire", "Fife", "Lanarkshire", "Perthshire", "Scottish Borders",
  "Gwynedd", "Powys", "Pembrokeshire", "Glamorgan", "Gwent", "Dyfed", "Antrim", "Armagh", "Fermanagh",
  "Tyrone",
];

// biome-ignore format: a list to read
const IRISH_COUNTIES = [
  "Carlow", "Cavan", "Clare", "Cork", "Donegal", "Dublin", "Galway", "Kerry", "Kildare", "Kilkenny", "Laois", "Leitrim",
  "Limerick", "Longford", "Louth", "Mayo", "Meath", "Monaghan", "Offaly", "Roscommon", "Sligo", "Tipperary", "Waterford",
  "Westmeath", "Wexford", "Wicklow", "Antrim", "Armagh", "Down", "Fermanagh", "Londonderry", "Tyrone", "Durham",
];

/**
 * Bare names for a heading over a list of points, kept apart from the qualifiers that may precede
 * them. `POINTS_LABELS` pairs each entry with seven prefixes, so one name added here yields seven
 * labels: "duties" gives "duties", "key duties", "main duties" and so on to "detailed duties". An
 * entry of two words is treated the same way, which gives "key role outline". Entries need no
 * leading space, since the prefix brings its own, and they are lower case like the prefixes, so
 * the joined label is uniform. A phrase that should take no qualifier goes directly into
 * `POINTS_LABELS`.
 */
const LABELLED = [
  "highlights",
  "achievements",
  "accomplishments",
  "responsibilities",
  "duties",
  "tasks",
  "description",
  "role outline",
];
/**
 * For each prefix, `flatMap` runs through the whole of `LABELLED` and flattens the result into one
 * list of strings; a plain `map` would leave arrays inside it. Seven prefixes times eight names
 * make 56 labels, and the fixed phrase at the end makes 57. The empty prefix keeps the bare names:
 * without it "key tasks" would be listed but "tasks" alone would not. The other prefixes end in a
 * space because the two parts are joined as they are, so "job" without it would give
 * "jobdescription". One prefix is applied at a time, so "key job duties" is not produced.
 */
const POINTS_LABELS = [
  ...["", "key ", "main ", "job ", "selected ", "major ", "detailed "].flatMap((which) =>
    LABELLED.map((name) => which + name),
  ),
  "activities and responsibilities",
];

// biome-ignore format: a list to read
const TITLE_LABELS = [
  "title", "job title", "position", "position held", "role", "designation", "occupation", "occupation or position held",
  "degree", "qualification", "qualifications", "qualification awarded", "title of qualification awarded",
  "title of qualification", "acquired qualification", "acquired qualifications", "course", "course of study", "programme",
];

/**
 * `grades` crosses five prefixes with four names and adds four whole labels, 24 in all, "final
 * grade" among them. `deeds` holds three forms for each verb, dropping one final e before "ing":
 * "manage" gives "manage", "manages" and "managing". `regions` gains 99 entries, three words
 * before each of 33 counties, so "County Down" is listed while the everyday word "Down" is not. A
 * word such as "for" stands in several lists, among them `worksFor`, `linksName` and `endsNoName`;
 * they are independent, so a change to one leaves the others as they were. The "…" in two
 * organisation labels is a single character, not three dots.
 */
export const en: Patterns = {
  since: ["since"],
  from: ["from"],
  until: ["to", "till", "until", "through"],
  expected: ["exp.", "expected"],
  onwards: ["onward", "onwards"],
  era: [],
  datesLabels: ["date", "dates", "period", "duration", "year", "years"],
  pointsLabels: POINTS_LABELS,
  timeUnits: ["year", "years", "yr", "yrs", "month", "months", "mo", "mos"],
  beforeDatesInSentence: ["in", "from", "between", "during", "for", "of", "by", "until"],
  labels: {
    title: TITLE_LABELS,
    organisation: [
      "employer",
      "name and address of employer",
      "company",
      "company name",
      "name of company",
      "name of employer",
      "organisation",
      "organization",
      "institution",
      "institute",
      "school",
      "college",
      "university",
      "name and type of organisation …",
      "name and type of organization …",
    ],
    place: ["location"],
  },
  opensTitle: [],
  opensEmployer: ["at", "at the", "@"],
  worksAs: ["working as", "worked as", "employed as", "work as"],
  worksFor: ["in", "at", "with", "for"],
  terms: [
    "full time",
    "full-time",
    "fulltime",
    "part time",
    "part-time",
    "parttime",
    "permanent",
    "contract",
    "temporary",
  ],
  grades: [
    ...["", "overall ", "cumulative ", "class ", "final "].flatMap((which) =>
      ["gpa", "cgpa", "grade", "rank"].map((name) => which + name),
    ),
    ...["eqf", "isced", "expected graduation", "anticipated graduation"],
  ],
  abbreviations: ["Asst", "Assoc", "Prof", "Dept", "Univ"],
  linksName: ["of", "in", "for", "and", "&"],
  endsNoName: ["of", "for", "the", "and", "&"],
  joinsHalves: ["and", "or", "to"],
  endsNoLine: ["and", "or", "of", "for", "the", "a", "an", "to", "in", "with", "by", "at", "on", "from"],
  duties: ["Responsible for", "In charge of"],
  pages: ["page", "p."],
  ofPages: ["of"],
  documentTitles: ["curriculum vitae", "curriculum vitæ", "résumé", "resumé", "résume", "resume"],
  updated: ["last updated", "last modified", "updated"],
  signedOn: [],
  declares: ["i hereby declare", "i declare that", "i hereby certify", "i certify that"],
  courses: ["Courses", "Coursework"],
  and: ["and", "&"],
  contactLabels: ["phone", "telephone", "mobile", "email", "e-mail", "linkedin", "website"],
  deeds: VERBS.flatMap((verb) => [verb, `${verb}s`, `${verb.replace(/e$/, "")}ing`]),
  opensOrganisation: [],
  towns: TOWNS,
  regions: [...REGIONS, ...["Co", "Co.", "County"].flatMap((word) => IRISH_COUNTIES.map((name) => `${word} ${name}`))],
  partsOfAddress: [],
};
