/*
 * Job titles in several languages are mapped here onto one fixed table of occupations, and
 * occupations are compared with each other. When the module loads, each row becomes an occupation
 * object paired with one pattern made of its spellings. A title is normalised in the same way as
 * those spellings, tried against every pattern, and given to the row with the longest find. The
 * subject beside the work and the search mark both start from that answer. Occupations are
 * compared by object identity, so code has to pass on the objects from this table and not copies
 * of them.
 */
import { anyOf, atsNorm } from "../../text/plain";
import type { SkillField, SkillName } from "../../trades/skills/skill-table";
import { searchWords } from "../search-words";

/**
 * What a title resolves to. There is one object a row, built once and handed out again on each
 * lookup, so two titles of the same work yield the very same object and === is enough to tell so.
 * A spread or a round trip through JSON would make an object that equals none in the table.
 */
export interface Occupation {
  /**
   * Serves as a key: other rows point to it in their near lists, and occupationMark writes it into
   * the mark. It has to be unique in the table. Renaming one means changing each near list that
   * mentions it, and marks made under the old name no longer equal the new ones.
   */
  name: string;
  /**
   * The trade in the widest sense. Two occupations with the same field are still weakly akin when
   * neither lists the other, so moving a row to another field changes its kinship to all rows of
   * both fields.
   */
  field: SkillField;
  /** Occupations whose people can change into this one, and the other way round. */
  near: readonly string[];
  /** Nobody may do this work without a licence or state examination. */
  licensed: boolean;
  /** What everybody with such a title does, so that a résumé need not spell it out. */
  shows: readonly SkillName[];
  /** The same title is other work in another subject: a hydrologist does not study cells. */
  bySubject: boolean;
}

/**
 * How a row is written down, shorter than the Occupation made of it: what is left out gets its
 * default when the table is built. The spellings serve only to build the pattern and do not reach
 * the Occupation.
 */
interface Row {
  name: string;
  field: SkillField;
  /**
   * It is enough to name a neighbour on one side, since kinship looks in both lists: nurse names
   * carer, carer names nobody, and they are near either way round. These are plain strings, so the
   * compiler does not notice a misspelt name; the pair would then quietly fall back to what their
   * fields give.
   */
  near?: readonly string[];
  /**
   * A row either says true or leaves this out, and leaving it out comes to false in the finished
   * Occupation.
   */
  licensed?: true;
  shows?: readonly SkillName[];
  /**
   * Set where the title alone does not tell what the work is about. It switches on subjectIn,
   * which gives an empty list for the titles of all other rows.
   */
  bySubject?: true;
  /** Whole words of English, French and Spanish titles. */
  words: string;
  /** Pieces of German and Thai titles, which join their words. */
  pieces: string;
}

// biome-ignore format: one row an occupation
const ROWS: readonly Row[] = [
  { name: "nurse", field: "nursing", near: ["carer"], licensed: true, shows: ["Patient care"], words: "nurse|nursing|ward manager|midwife|infirmier|infirmière|cadre de santé|enfermero|enfermera|enfermero/a|enfermería", pieces: "pflegefach|krankenpfleg|krankenschwester|stationsleitung|hebamme|พยาบาล|หัวหน้าหอผู้ป่วย" },
  { name: "carer", field: "nursing", shows: ["Personal care"], words: "care assistant|healthcare assistant|health care assistant|carer|caregiver|care home deputy manager|care home", pieces: "pflegehelf|pflegehilf|altenpfleg|wohnbereichsleitung|betreuungskraft|ผู้ช่วยพยาบาล|ผู้ดูแลผู้สูงอายุ" },
  { name: "doctor", field: "health", licensed: true, shows: ["Patient care"], words: "doctor|physician|resident physician|senior physician|surgeon|general practitioner|consultant in medicine", pieces: "facharzt|fachärzt|oberarzt|oberärzt|assistenzarzt|assistenzärzt|นายแพทย์|แพทย์" },
  { name: "physiotherapist", field: "health", licensed: true, shows: ["Physiotherapy"], words: "physiotherapist|physical therapist", pieces: "physiotherap|กายภาพบำบัด" },
  { name: "pharmacist", field: "health", licensed: true, words: "pharmacist|pharmacy manager|pharmacy", pieces: "apotheke|filialleitung apotheke|เภสัชกร" },
  { name: "medical assistant", field: "health", near: ["office administrator", "nurse"], words: "medical assistant|dental assistant|practice manager", pieces: "medizinische fachangestellte|arzthelfer|praxismanag|ผู้ช่วยทันตแพทย์" },
  { name: "teacher", field: "education", near: ["early years educator", "trainer", "tutor"], licensed: true, shows: ["Lesson planning", "Classroom management"], words: "teacher|head of department|teaching", pieces: "lehrkraft|lehrer|fachbereichsleitung|หัวหน้ากลุ่มสาระ|ครู|sonderpädagog" },
  { name: "early years educator", field: "education", shows: ["Early years education"], words: "nursery assistant|early years|nursery manager|childcare|nanny|nursery", pieces: "erzieher|kinderpfleg|kita|ครูอนุบาล|kindergärtner" },
  { name: "trainer", field: "education", near: ["hr adviser"], words: "trainer|instructor|lecturer", pieces: "dozent|วิทยากร" },
  { name: "tutor", field: "education", words: "tutor|peer tutor|teaching assistant", pieces: "nachhilfe|ติวเตอร์" },
  { name: "researcher", field: "science", near: ["laboratory technician", "data scientist"], bySubject: true, words: "professor|assistant professor|postdoctoral researcher|postdoc|research fellow|research associate|researcher|research intern|research assistant|phd candidate", pieces: "doktorand|wissenschaftliche|akademischer rat|นักวิจัย" },
  { name: "laboratory technician", field: "science", near: ["quality engineer"], words: "laboratory|laboratory technician|lab technician|lab assistant|senior scientist", pieces: "laborant|laborleitung|ห้องปฏิบัติการ" },
  { name: "electrician", field: "crafts", licensed: true, shows: ["Electrical installation"], words: "electrician|electrical foreman", pieces: "elektriker|elektroniker|elektromeister|elektroinstallat|obermonteur elektro|elektromonteur|ช่างไฟฟ้า" },
  { name: "joiner", field: "crafts", shows: ["Joinery"], words: "joiner|carpenter|cabinet maker", pieces: "tischler|schreiner|zimmerer|ช่างไม้" },
  { name: "plumber", field: "crafts", shows: ["Plumbing"], words: "plumber|plumbing|plumbing and heating engineer|heating engineer", pieces: "anlagenmechaniker|shk|installateur|ช่างแอร์|ช่างประปา" },
  { name: "landscape gardener", field: "crafts", shows: ["Landscaping"], words: "gardener|landscaper|landscaping", pieces: "gärtner|galabau|คนสวน" },
  { name: "vehicle technician", field: "vehicles", shows: ["Vehicle servicing"], words: "vehicle technician|car mechanic|mechanic|workshop manager", pieces: "kfz|werkstattmeister|ช่างยนต์|kfz-mechatronik|kraftfahrzeugmechatronik" },
  { name: "warehouse worker", field: "logistics", near: ["driver"], words: "warehouse|forklift|forklift operator|storekeeper|stock clerk", pieces: "lagerhelf|lagerlogistik|lagerist|schichtleitung lager|คลังสินค้า" },
  { name: "driver", field: "logistics", licensed: true, words: "driver|driver trainer|courier", pieces: "kraftfahrer|fahrertrainer|ขับรถ" },
  { name: "supply chain planner", field: "logistics", near: ["warehouse worker"], words: "supply chain|logistics|purchasing|purchaser|procurement|buyer|shift planner|operations manager|demand planner", pieces: "supply-chain|logistik|einkäuf|disponent|ซัพพลายเชน|จัดซื้อ|โลจิสติกส์" },
  { name: "machinist", field: "manufacturing", near: ["quality engineer"], words: "machinist|cnc|machine shop|toolmaker", pieces: "zerspan|industriemechanik|ช่าง cnc|ช่างกลโรงงาน" },
  { name: "quality engineer", field: "manufacturing", near: ["production engineer"], words: "quality engineer|quality technician|quality manager|quality inspector|quality", pieces: "qualitätsingenieur|qualitätsmanagement|qualitätsprüf|qc|วิศวกรคุณภาพ|ฝ่ายคุณภาพ" },
  { name: "production engineer", field: "manufacturing", near: ["mechanical engineer"], words: "process engineer|production manager|production engineer|production", pieces: "prozessingenieur|produktionsleit|วิศวกรการผลิต|ฝ่ายผลิต" },
  { name: "mechanical engineer", field: "engineering", near: ["quality engineer"], words: "mechanical engineer|mechanical design engineer|design engineer|design engineering", pieces: "konstrukteur|konstruktion|วิศวกรเครื่องกล|วิศวกรออกแบบเครื่องกล|ฝ่ายวิศวกรรม" },
  { name: "electrical engineer", field: "engineering", near: ["electrician", "mechanical engineer"], words: "electrical engineer|automation engineer|engineering manager, electrical", pieces: "elektroingenieur|ingenieur elektrotechnik|projektingenieur elektrotechnik|elektroplanung|วิศวกรไฟฟ้า" },
  { name: "site manager", field: "construction", near: ["project manager", "civil engineer"], words: "site manager|assistant site manager|construction|construction director|construction manager|construction project manager|site engineer", pieces: "bauleit|วิศวกรสนาม|วิศวกรโครงการ|ผู้จัดการโครงการก่อสร้าง" },
  { name: "civil engineer", field: "construction", words: "civil engineer|structural engineer|graduate civil engineer", pieces: "bauingenieur|prüfstatik|วิศวกรโยธา" },
  { name: "architect", field: "construction", near: ["civil engineer"], words: "architect|architectural assistant|associate architect|project architect", pieces: "architekt|projektleitung architektur|สถาปนิก" },
  { name: "facilities manager", field: "property", near: ["site manager"], words: "facilities manager|head of facilities|property manager|building manager|caretaker", pieces: "objektmanag|facility-management|hausmeister|ผู้จัดการอาคาร" },
  { name: "accountant", field: "finance", near: ["financial analyst", "auditor", "payroll specialist"], shows: ["Bookkeeping"], words: "accountant|accounts assistant|bookkeeper|accounting|finance manager|comptable|contable|contabilidad", pieces: "buchhalt|rechnungswesen|steuerfachangestellte|บัญชี" },
  { name: "financial analyst", field: "finance", near: ["credit analyst", "auditor", "data analyst"], words: "financial analyst|junior financial analyst|financial controller|controller|head of finance", pieces: "controller|controlling|นักวิเคราะห์การเงิน|ฝ่ายการเงิน" },
  { name: "payroll specialist", field: "finance", near: ["hr adviser"], shows: ["Payroll"], words: "payroll", pieces: "gehaltsbuchhalt|lohnbuchhalt|entgeltabrechnung|เงินเดือน" },
  { name: "credit analyst", field: "finance", words: "credit and risk analyst|credit analyst|risk analyst|junior analyst|claims handler|team lead, risk", pieces: "schadenanalyst|marktfolge|สินเชื่อ" },
  { name: "auditor", field: "finance", shows: ["Auditing"], words: "auditor|audit trainee|audit senior|audit manager", pieces: "wirtschaftsprüf|prüfungsassist|prüfungsleit|ผู้สอบบัญชี" },
  { name: "lawyer", field: "legal", licensed: true, words: "lawyer|attorney|solicitor|senior counsel|head of legal|legal counsel", pieces: "rechtsanwalt|rechtsanwält|syndikus|นิติกร|ทนายความ" },
  { name: "paralegal", field: "legal", near: ["office administrator", "lawyer"], words: "paralegal|legal assistant|legal secretary", pieces: "rechtsanwaltsfach|rechtsfachwirt|renofach" },
  { name: "software engineer", field: "software", near: ["platform engineer", "software tester", "data scientist"], words: "software engineer|software developer|software architect|solutions architect|solution architect|web developer|developer|programmer|engineering team lead|engineering manager|director of engineering|vp engineering|frontend|backend|développeur|desarrollador|desarrollador/a", pieces: "softwareentwick|softwarearchitekt|fullstack|โปรแกรมเมอร์|วิศวกรซอฟต์แวร์" },
  { name: "platform engineer", field: "software", near: ["it administrator", "security analyst"], words: "devops|devops engineer|site reliability engineer|platform engineer|head of infrastructure|cloud engineer|cloud architect", pieces: "devops" },
  { name: "software tester", field: "software", words: "qa engineer|software tester|test engineer|test manager", pieces: "softwaretest|testmanag" },
  { name: "it administrator", field: "software", near: ["security analyst"], words: "it support|it administrator|it support technician|systems administrator|it manager|service desk|helpdesk", pieces: "it-support|it-administrat|it-leitung|systemadministrat|ไอที" },
  { name: "security analyst", field: "software", words: "security analyst|security engineer|information security", pieces: "it-sicherheit|informationssicherheit" },
  { name: "data analyst", field: "data", near: ["data scientist", "researcher"], shows: ["Data analysis"], words: "data analyst|analytics|analytics lead|bi developer|business analyst|intern data", pieces: "datenanalyst|นักวิเคราะห์ข้อมูล" },
  { name: "data scientist", field: "data", words: "data scientist|data engineer|machine learning engineer", pieces: "data science" },
  { name: "ux designer", field: "design", near: ["graphic designer", "product manager"], words: "ux designer|ux/ui designer|ui designer|product designer|head of design|interaction designer", pieces: "ux-design" },
  { name: "graphic designer", field: "design", words: "graphic designer|brand designer|art director|visual designer|web designer", pieces: "grafikdesign|mediengestalt|art-direkt|กราฟิกดีไซเนอร์|webdesign" },
  { name: "product manager", field: "product", near: ["project manager"], shows: ["Product management"], words: "product manager|product owner|head of product", pieces: "produktmanag" },
  { name: "project manager", field: "product", shows: ["Project management"], words: "project manager|project coordinator|programme manager|program manager", pieces: "projektmanag|projektleit|projektassistenz|programmleitung|ผู้จัดการโครงการ" },
  { name: "marketing manager", field: "marketing", near: ["editor", "graphic designer"], words: "marketing|marketing manager|marketing assistant|brand manager|social media manager|seo manager", pieces: "marketing|การตลาด" },
  { name: "editor", field: "media", words: "editor|managing editor|editorial assistant|journalist|translator|copywriter", pieces: "redakt|übersetz|lektor|บรรณาธิการ|นักแปล|journalist|นักข่าว" },
  { name: "salesperson", field: "sales", near: ["customer adviser"], words: "account executive|business developer|business development|account manager|sales manager|sales representative|sales development representative|head of sales|regional sales manager", pieces: "vertrieb|key-account|พนักงานขาย|เจ้าหน้าที่ขาย|ฝ่ายขาย" },
  { name: "shop assistant", field: "retail", near: ["customer adviser", "waiter"], shows: ["Retail sales", "Customer service"], words: "sales assistant|shop assistant|store manager|retail|cashier|employé de commerce|responsable de magasin|dependiente|dependiente/a|responsable de tienda", pieces: "verkäufer|einzelhandel|filialleitung|พนักงานขายหน้าร้าน|ผู้จัดการสาขา|ผู้จัดการร้าน|แคชเชียร์" },
  { name: "customer adviser", field: "service", near: ["office administrator", "receptionist"], shows: ["Customer service"], words: "customer support|customer service|customer support agent|customer service team lead|customer support team lead|call centre|call center", pieces: "kundenservice|kundenberat|บริการลูกค้า" },
  { name: "cook", field: "hospitality", shows: ["Cooking"], words: "chef|commis chef|chef de partie|sous chef|head chef|cook|chef de cuisine|cocinero|cocinero/a|jefe/a de cocina", pieces: "koch|köchin|küchenchef|souschef|กุ๊ก|เชฟ" },
  { name: "receptionist", field: "hospitality", near: ["office administrator", "waiter"], shows: ["Reception"], words: "front desk|front desk agent|guest relations|front office|front office manager|hotel receptionist|receptionist|recepcionista|jefe/a de recepción|hotel|guest service agent|guest services|night auditor", pieces: "rezeption|hotelfach|empfangsleitung|แผนกต้อนรับ|ต้อนรับส่วนหน้า|empfangschef|empfangskraft|empfangsmitarbeit|พนักงานต้อนรับ" },
  { name: "waiter", field: "hospitality", shows: ["Table service"], words: "waiter|waitress|head waiter|restaurant manager", pieces: "servicekraft|restaurantfach|restaurantleit|kellner|พนักงานเสิร์ฟ|ผู้จัดการร้านอาหาร" },
  { name: "barista", field: "hospitality", near: ["waiter"], words: "barista|bartender", pieces: "barkeeper|บาริสต้า" },
  { name: "kitchen porter", field: "hospitality", near: ["cook"], words: "kitchen porter|kitchen assistant|dishwasher", pieces: "küchenhilfe|spülkraft|พนักงานล้างจาน" },
  { name: "office administrator", field: "administration", words: "office assistant|office administrator|office manager|office junior|executive assistant|secretary|medical secretary|personal assistant|assistant administratif|commercial clerk", pieces: "bürokraft|büromanagement|büroleitung|assistenz der geschäftsführung|sekretär|ธุรการ|เลขานุการ|industriekauf|kaufmännische angestellte|kaufmännischer angestellter" },
  { name: "hr adviser", field: "people", near: ["office administrator"], words: "hr|hr assistant|hr advisor|hr business partner|human resources|recruiter|head of people|talent acquisition", pieces: "personalsachbearb|personalreferent|personalleit|recruit|ฝ่ายบุคคล" },
  { name: "social worker", field: "social", words: "social worker|support worker|service manager|youth worker", pieces: "sozialpädagog|sozialarbeit|einrichtungsleitung|สังคมสงเคราะห์" },
  { name: "policy officer", field: "social", near: ["office administrator"], words: "policy officer|administrative officer|head of division|civil servant", pieces: "verwaltungsfach|sachgebietsleitung|ข้าราชการ" },
  { name: "dentist", field: "health", licensed: true, shows: ["Patient care"], words: "dentist|dental surgeon", pieces: "zahnarzt|zahnärzt|ทันตแพทย์" },
  { name: "veterinarian", field: "health", licensed: true, words: "vet|veterinarian|veterinary surgeon", pieces: "tierarzt|tierärzt|สัตวแพทย์" },
  { name: "occupational therapist", field: "health", near: ["physiotherapist"], licensed: true, words: "occupational therapist|speech therapist|speech and language therapist", pieces: "ergotherap|logopäd|นักกิจกรรมบำบัด" },
  { name: "paramedic", field: "health", near: ["nurse"], licensed: true, words: "paramedic|emergency medical technician|ambulance technician", pieces: "notfallsanit|rettungssanit|rettungsassist|เวชกิจฉุกเฉิน" },
  { name: "environmental scientist", field: "science", near: ["researcher"], words: "hydrologist|geologist|ecologist|meteorologist|environmental scientist|environmental consultant", pieces: "hydrolog|geolog|ökolog|umweltberat|umweltingenieur|นักธรณีวิทยา|นักวิชาการสิ่งแวดล้อม" },
  { name: "life scientist", field: "science", near: ["laboratory technician", "researcher"], words: "chemist|biologist|biochemist|microbiologist", pieces: "chemiker|biolog|นักเคมี|นักชีววิทยา" },
  { name: "painter and decorator", field: "crafts", words: "painter and decorator|decorator|house painter", pieces: "maler und lackierer|malermeister|ช่างทาสี" },
  { name: "bricklayer", field: "crafts", words: "bricklayer|stonemason|plasterer", pieces: "maurer|stuckateur|ช่างปูน" },
  { name: "roofer", field: "crafts", near: ["joiner"], words: "roofer", pieces: "dachdecker|ช่างมุงหลังคา" },
  { name: "hairdresser", field: "crafts", words: "hairdresser|hair stylist|barber|beautician", pieces: "friseur|kosmetiker|ช่างตัดผม|ช่างเสริมสวย" },
  { name: "farmer", field: "crafts", near: ["landscape gardener"], words: "farmer|farm manager|farm worker", pieces: "landwirt|winzer|เกษตรกร" },
  { name: "metalworker", field: "manufacturing", near: ["machinist"], words: "welder|metalworker|sheet metal worker", pieces: "schweißer|metallbauer|schlosser|ช่างเชื่อม" },
  { name: "maintenance technician", field: "manufacturing", near: ["electrician", "machinist"], words: "maintenance technician|maintenance engineer|mechatronics technician", pieces: "mechatronik|instandhalt|ช่างซ่อมบำรุง" },
  { name: "estate agent", field: "property", near: ["salesperson"], words: "estate agent|real estate agent|letting agent|realtor", pieces: "immobilienmakler|immobilienkauf|นายหน้าอสังหา" },
  { name: "cleaner", field: "property", words: "cleaner|cleaning operative|janitor", pieces: "reinigungskraft|gebäudereinig|raumpfleg|พนักงานทำความสะอาด" },
  { name: "tax adviser", field: "finance", near: ["accountant", "auditor"], licensed: true, words: "tax adviser|tax advisor|tax consultant", pieces: "steuerberat|ที่ปรึกษาภาษี" },
  { name: "bank adviser", field: "finance", near: ["credit analyst", "customer adviser"], words: "bank clerk|bank teller|personal banker", pieces: "bankkauf|bankberat|privatkundenberat|เจ้าหน้าที่ธนาคาร" },
  { name: "insurance broker", field: "finance", near: ["credit analyst", "salesperson"], words: "insurance broker|insurance agent|underwriter", pieces: "versicherungskauf|versicherungsmakler|ตัวแทนประกัน" },
  { name: "management consultant", field: "product", near: ["project manager"], words: "management consultant|business consultant|strategy consultant", pieces: "unternehmensberat|ที่ปรึกษาธุรกิจ" },
  { name: "photographer", field: "media", near: ["graphic designer"], words: "photographer|videographer|video editor", pieces: "fotograf|kameramann|ช่างภาพ" },
  { name: "librarian", field: "administration", near: ["office administrator"], words: "librarian|library assistant|archivist", pieces: "bibliothekar|archivar|บรรณารักษ์" },
  { name: "baker", field: "hospitality", near: ["cook"], words: "baker|confectioner", pieces: "bäcker|konditor|ช่างทำขนมปัง" },
  { name: "butcher", field: "hospitality", near: ["cook", "shop assistant"], words: "butcher", pieces: "fleischer|metzger|คนแล่เนื้อ" },
  { name: "housekeeper", field: "hospitality", near: ["cleaner"], words: "housekeeper|housekeeping|room attendant", pieces: "hausdame|hauswirtschaft|zimmermädchen|แม่บ้าน" },
  { name: "event manager", field: "hospitality", near: ["marketing manager", "project manager"], words: "event manager|events manager|event coordinator|event planner", pieces: "eventmanag|veranstaltungskauf|veranstaltungsmanag|ผู้จัดงานอีเวนต์" },
  { name: "travel adviser", field: "service", near: ["customer adviser", "receptionist"], words: "travel agent|travel consultant|tour guide", pieces: "tourismuskauf|reiseverkehrskauf|reiseberat|มัคคุเทศก์" },
  { name: "flight attendant", field: "service", near: ["waiter", "receptionist"], words: "flight attendant|cabin crew", pieces: "flugbegleit|พนักงานต้อนรับบนเครื่องบิน|ลูกเรือ" },
  { name: "security guard", field: "service", words: "security guard|security officer", pieces: "sicherheitsmitarbeit|sicherheitskraft|wachschutz|พนักงานรักษาความปลอดภัย" },
  { name: "psychologist", field: "social", near: ["social worker"], words: "psychologist|psychotherapist|counsellor", pieces: "psycholog|psychotherap|นักจิตวิทยา" },
];

/**
 * The list is split before it is normalised, so the bars still separate the spellings whatever
 * atsNorm does to punctuation. A bar can therefore never be part of a spelling, while commas and
 * slashes can, as in "team lead, risk" or "enfermero/a".
 */
const spellings = (listed: string) => anyOf(listed.split("|").map(atsNorm));

/**
 * Defaults come before the spread, so that what a row states wins over them. In the pattern, words
 * must have neither a letter nor a hyphen on either side: "vet" is not found in "veteran", nor
 * "hr" inside a longer word. Pieces may stand anywhere, as "pflegehelf" does in
 * "Altenpflegehelferin", so a short piece can turn up in unrelated words. The g flag makes match
 * return all finds and replace remove all of them; both start from the beginning, whereas test or
 * exec would carry a position over from one title to the next.
 */
const OCCUPATIONS = ROWS.map(({ words, pieces, ...row }) => ({
  occupation: { near: [], licensed: false, shows: [], bySubject: false, ...row } satisfies Occupation,
  written: new RegExp(`(?<![\\p{L}-])(?:${spellings(words)})(?![\\p{L}-])|(?:${spellings(pieces)})`, "giu"),
}));

/** The occupation that a job title names: the one that covers most of the title. */
export function occupationOf(title: string): Occupation | undefined {
  // The spellings in the patterns went through atsNorm too. Both sides need the same treatment, or
  // a spelling that it changes would no longer be found in a title that contains it.
  const text = atsNorm(title);
  let best: { occupation: Occupation; length: number } | undefined;
  // No row ends the search early, because a later one may have the longer find. In "Event Manager
  // Marketing" the marketing row comes first with 9 characters, and the event manager row further
  // down takes over with 13.
  for (const { occupation, written } of OCCUPATIONS) {
    // What counts is the longest single find, not the sum of them, so a row gains nothing by
    // matching several short words. Without a find, match returns null, which becomes an empty
    // list; the leading 0 then keeps Math.max from returning -Infinity. Of two spellings that fit
    // at the same place the pattern takes the one that stands first in it, and only that one is
    // measured.
    const length = Math.max(0, ...(text.match(written) ?? []).map((found) => found.length));
    // "Zahnarzthelferin" contains "arzthelfer" with 10 characters and "zahnarzt" with 8, so it
    // goes to the medical assistant and not to the dentist. The comparison is strict: a row
    // without a find never becomes the best, and on a tie the earlier row stays. "Nurse and Tutor"
    // has 5 against 5 and yields the nurse, which makes the order of the rows matter.
    if (length > (best?.length ?? 0)) best = { occupation, length };
  }
  // Undefined when no row has a find. Callers have to expect this for titles that the table does
  // not cover.
  return best?.occupation;
}

/**
 * Words that may be left beside the work in a title and yet say nothing about its subject, such as
 * a rank or "research" itself. They are compared as whole words and exactly, so an entry works
 * only in the form that searchWords returns. Words of up to three letters need no entry, since
 * subjectIn drops them by their length.
 */
const NO_SUBJECT = new Set(
  "science sciences research studies senior junior lead fellow mitarbeiter mitarbeiterin hilfskraft".split(" "),
);

/** The subject that a title names beside the work, where the work depends on it: "Postdoctoral Researcher, Life Sciences". */
export function subjectIn(title: string): string[] {
  // The lookup returns the occupation alone, but the pattern is needed below to cut the work out
  // of the title, so the entry is found again by identity. For an unknown title occupationOf gives
  // undefined, which equals no entry, and nothing is found.
  const named = OCCUPATIONS.find(({ occupation }) => occupation === occupationOf(title));
  // Only the researcher row sets bySubject, so a title of any other work ends here, as does an
  // unknown one. An empty list therefore means that no subject matters or that none is named.
  if (!named?.occupation.bySubject) return [];
  // All finds of the pattern are cut out, not just the longest, and a space takes their place so
  // that the words on both sides do not run together. From "Postdoctoral Researcher, Life
  // Sciences" the first two words go; of "life" and "sciences" the second is in NO_SUBJECT, and
  // "life" stays with its four letters. A subject of three letters, such as "law", is lost to the
  // length rule.
  return searchWords(atsNorm(title).replace(named.written, " ")).filter(
    (word) => word.length > 3 && !NO_SUBJECT.has(word),
  );
}

/**
 * A word that all jobs of an occupation are found by, whatever their titles say and in whatever language. Nobody can type
 * it, so that a typed search stays with the words people see.
 */
export function occupationMark(title: string): string {
  const occupation = occupationOf(title);
  return occupation ? `@${occupation.name}` : "";
}

/** How close one occupation is to another: the same work, one that people change into, the same trade, none of it. */
export const KINSHIP = { same: 1, near: 0.55, field: 0.25, none: 0 } as const;

/**
 * The order of the two arguments makes no difference. The closest relation is tested first, and
 * the first that holds decides.
 */
export function kinship(of: Occupation, to: Occupation): number {
  // Compares objects, not names: a copy of an occupation would miss this and drop to near or
  // field.
  if (of === to) return KINSHIP.same;
  // Has to come before the comparison of fields: nurse and carer share the field nursing and would
  // otherwise get 0.25 instead of 0.55. Nearness does not pass on from one to the next. Paralegal
  // is near both lawyer and office administrator, yet those two have nothing in common here and
  // get 0.
  if (of.near.includes(to.name) || to.near.includes(of.name)) return KINSHIP.near;
  // A roofer and a plumber do not list each other but are both in crafts, which gives 0.25.
  return of.field === to.field ? KINSHIP.field : KINSHIP.none;
}
