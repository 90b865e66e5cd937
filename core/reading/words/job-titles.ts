// What a job is called, by its last or telling word. Compounds of German are found by their ending.

// biome-ignore format: a list to read
const ENGLISH = [
  "accountant", "adviser", "advisor", "administrator", "agent", "aide", "analyst", "apprentice", "architect", "artist",
  "assembler", "assistant", "associate", "attendant", "attorney", "auditor", "baker", "barista", "bartender",
  "bookkeeper", "broker", "builder", "business partner", "butcher", "buyer", "carer", "caregiver", "caretaker",
  "carpenter", "cashier", "chair", "chef", "chief", "clerk", "cleaner", "coach", "consultant", "controller", "cook",
  "coordinator", "co-ordinator", "copywriter", "counsel", "counsellor", "counselor", "courier", "curator", "dentist",
  "designer", "developer", "director", "dispatcher", "doctor", "driver", "economist", "editor", "electrician",
  "engineer", "estimator", "executive", "expert", "facilitator", "farmer", "fellow", "fitter", "founder", "freelancer",
  "foreman", "medic", "sister", "captain", "governess", "statistician", "chemist", "biologist", "geologist", "actuary",
  "scholar", "student assistant", "sommelier", "concierge", "paraprofessional", "educator", "co-founder", "webmaster", "crew member", "team member",
  "gardener", "generalist", "guard", "guide", "hairdresser", "handyman", "head of", "host", "hostess", "housekeeper",
  "illustrator", "inspector", "installer", "instructor", "intern", "internship", "interpreter", "janitor", "joiner",
  "journalist", "labourer", "laborer", "lawyer", "lead", "leader", "lecturer", "librarian", "machinist", "manager",
  "marketer", "mechanic", "mentor", "merchandiser", "midwife", "musician", "nanny", "nurse", "nutritionist", "officer",
  "operative", "operator", "optician", "orderly", "owner", "packer", "painter", "paralegal", "paramedic", "partner",
  "pharmacist", "photographer", "physician", "physicist", "physiotherapist", "picker", "pilot", "planner", "plumber",
  "porter", "postdoc", "practitioner", "president", "principal", "producer", "professor", "programmer",
  "psychologist", "receptionist", "recruiter", "representative", "rep", "reporter", "researcher", "salesman",
  "salesperson", "saleswoman", "scientist", "scrum master", "secretary", "server", "specialist", "strategist",
  "stylist", "superintendent", "supervisor", "surgeon", "surveyor", "teacher", "technician", "technologist", "teller",
  "tester", "therapist", "trainee", "trainer", "translator", "treasurer", "tutor", "underwriter", "veterinarian",
  "videographer", "volunteer", "waiter", "waitress", "warden", "welder", "worker", "working student", "writer",
  "conservator", "registrar", "archivist", "bookbinder", "deckhand", "novelist", "brewer", "ceo", "cfo", "coo", "cto", "cmo", "cio", "vp",
];

// biome-ignore format: a list to read
const GERMAN_ENDINGS = [
  "analyst", "angestellter", "angestellte", "anwalt", "anwältin", "apotheker", "arbeiter", "architekt", "arzt",
  "ärztin", "assistent", "assistenz", "aushilfe", "auszubildender", "auszubildende", "azubi", "beamter", "beamtin",
  "beauftragter", "beauftragte", "bäcker", "berater", "betreuer", "buchhalter", "chef", "controller", "designer",
  "direktor", "disponent", "doktorand", "dozent", "einkäufer", "elektriker", "elektroniker", "entwickler", "erzieher",
  "fachfrau", "fachkraft", "fachmann", "fahrer", "forscher", "friseur", "führer", "(?<!ein|aus)führung", "gestalter", "gärtner",
  "handwerker", "helfer", "hilfskraft", "händler", "informatiker", "ingenieur", "journalist", "kauffrau", "kaufmann",
  "kellner", "koch", "köchin", "konstrukteur", "koordinator", "krankenschwester", "lagerist", "lehrer", "lehrkraft",
  "leiter", "(?<!an|ein|beg)leitung", "makler", "maler", "manager", "maurer", "mechaniker", "mechatroniker", "meister", "mitarbeiter",
  "monteur", "pfleger", "pflegefachfrau", "pflegefachmann", "pharmazeut", "physiotherapeut", "planer", "praktikant",
  "praktikum", "professor", "programmierer", "prüfer", "psychologe", "psychologin", "redakteur", "referent",
  "sachbearbeiter", "schlosser", "schreiner", "sekretär", "servicekraft", "spezialist", "steward", "techniker",
  "texter", "therapeut", "tischler", "trainee", "trainer", "verkäufer", "vertreter", "volontär", "werkstudent",
  "recruiter", "hausdame", "brauer", "wissenschaftler", "zerspaner", "übersetzer",
];

// biome-ignore format: a list to read
const THAI = [
  "กรรมการผู้จัดการ", "ครู", "ช่าง", "ที่ปรึกษา", "ทนายความ", "ธุรการ", "นัก", "นิติกร", "บรรณาธิการ", "บาริสต้า",
  "ผู้จัดการ", "ผู้ช่วย", "ผู้ตรวจสอบ", "ผู้ประสานงาน", "ผู้อำนวยการ", "พนักงาน", "พยาบาล", "พ่อครัว", "แม่ครัว", "แพทย์",
  "ล่าม", "เลขานุการ", "วิศวกร", "สถาปนิก", "หัวหน้า", "อาจารย์", "เจ้าหน้าที่", "เภสัชกร", "โปรแกรมเมอร์", "ดีไซเนอร์",
];

/**
 * Each language has its own bounds. An English title must stand alone, with no letter or hyphen on
 * either side, so "lead-time" is no "lead"; a plural "s" and "-in-Training" are allowed for. A
 * German one needs only its end to be free, which finds "leiter" in "Filialleiter", and the
 * optional "in" lets "Filialleiterin" and "Verkäufer:in" through. The lookbehinds in that list
 * keep out "Einführung" and "Anleitung". A Thai title must open the text or follow a space, but
 * may run on, as in "พนักงานขาย". Without a "g" flag, test keeps no position between calls.
 */
const JOB = new RegExp(
  [
    `(?<![\\p{L}-])(?:${ENGLISH.join("|")})s?(?:-in-\\p{L}+)?(?![\\p{L}-])`,
    `(?:${GERMAN_ENDINGS.join("|")})(?:[*:_/-]*in(?:nen)?)?(?:\\s*\\([mwdfx/|\\s]+\\))?(?![\\p{L}-])`,
    `(?:^|\\s)(?:${THAI.join("|")})`,
  ].join("|"),
  "iu",
);
/**
 * Counted between spaces after the text has been shortened: eight words still pass, nine do not. A
 * lone "&" counts as a word, and a Thai title written without spaces is a single one.
 */
const MOST_WORDS = 8;

/** What stands among the roles and has no employer. */
export const SELF_EMPLOYED = /self-?employed|freelanc|independent|selbst(?:st)?ändig|freiberuflich|อิสระ/i;
/**
 * Bound to the beginning, unlike SELF_EMPLOYED: "Sabbatical in Peru" is time off, but "Manager,
 * parental leave cover" is a job. The end is open, so anything may follow.
 */
export const TIME_OFF =
  /^(?:career break|parental leave|maternity leave|sabbatical|gap year|elternzeit|arbeitssuchend|auszeit)/i;

/** Whether a short text names a job rather than an employer, a place or what somebody did. */
export function isJobTitle(whole: string): boolean {
  // "Project Officer, Department of Meteorological Sciences, Research Division"
  const text =
    whole.length > 60 ? whole.slice(0, 200).replace(/,.*/, "") : whole.replace(/(?<=\b(?:Inc|Ltd|Corp|Co))\.$/, "");
  // A job word is not enough, since sentences and dated lines contain them too. A closing ".", "!"
  // or "?" marks a sentence, and two digits in a row a year or an amount: "Operator 2" passes,
  // "Buyer 2019" does not. That is why the dot of a closing "Ltd." is taken off above, or "Buyer,
  // Acme Ltd." would be refused as a sentence. In a text of more than 60 characters these tests
  // see only what stands before the first comma, so a year further on does no harm; without a
  // comma its first 200 characters must pass as a whole.
  return JOB.test(text) && !/[.!?]$|\d{2}|%/.test(text) && text.split(/\s+/).length <= MOST_WORDS;
}
