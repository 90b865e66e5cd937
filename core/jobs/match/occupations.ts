import { anyOf, atsNorm } from "../../ats/text";
import type { SkillField, SkillName } from "../../reading/skills/vocabulary";

export interface Occupation {
  name: string;
  field: SkillField;
  /** Occupations whose people can change into this one, and the other way round. */
  near: readonly string[];
  /** Nobody may do this work without a licence or state examination. */
  licensed: boolean;
  /** What everybody with such a title does, so that a résumé need not spell it out. */
  shows: readonly SkillName[];
}

interface Row {
  name: string;
  field: SkillField;
  near?: readonly string[];
  licensed?: true;
  shows?: readonly SkillName[];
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
  { name: "teacher", field: "education", near: ["early years educator", "trainer", "tutor"], licensed: true, shows: ["Lesson planning", "Classroom management"], words: "teacher|head of department|teaching", pieces: "lehrkraft|lehrer|fachbereichsleitung|หัวหน้ากลุ่มสาระ|ครู" },
  { name: "early years educator", field: "education", shows: ["Early years education"], words: "nursery assistant|early years|nursery manager|childcare|nanny|nursery", pieces: "erzieher|kinderpfleg|kita|ครูอนุบาล" },
  { name: "trainer", field: "education", near: ["hr adviser"], words: "trainer|instructor|lecturer", pieces: "dozent|วิทยากร" },
  { name: "tutor", field: "education", words: "tutor|peer tutor|teaching assistant", pieces: "nachhilfe|ติวเตอร์" },
  { name: "researcher", field: "science", near: ["laboratory technician", "data scientist"], words: "professor|assistant professor|postdoctoral researcher|postdoc|research fellow|research associate|researcher|research intern|research assistant|phd candidate", pieces: "doktorand|wissenschaftliche|akademischer rat|นักวิจัย" },
  { name: "laboratory technician", field: "science", near: ["quality engineer"], words: "laboratory|laboratory technician|lab technician|lab assistant|senior scientist", pieces: "laborant|laborleitung|ห้องปฏิบัติการ" },
  { name: "electrician", field: "crafts", licensed: true, shows: ["Electrical installation"], words: "electrician|electrical foreman", pieces: "elektriker|elektroniker|elektromeister|elektroinstallat|obermonteur elektro|ช่างไฟฟ้า" },
  { name: "joiner", field: "crafts", shows: ["Joinery"], words: "joiner|carpenter|cabinet maker", pieces: "tischler|schreiner|zimmerer|ช่างไม้" },
  { name: "plumber", field: "crafts", shows: ["Plumbing"], words: "plumber|plumbing|plumbing and heating engineer|heating engineer", pieces: "anlagenmechaniker|shk|installateur|ช่างแอร์|ช่างประปา" },
  { name: "landscape gardener", field: "crafts", shows: ["Landscaping"], words: "gardener|landscaper|landscaping", pieces: "gärtner|galabau|คนสวน" },
  { name: "vehicle technician", field: "vehicles", shows: ["Vehicle servicing"], words: "vehicle technician|car mechanic|mechanic|workshop manager", pieces: "kfz|werkstattmeister|ช่างยนต์" },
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
  { name: "graphic designer", field: "design", words: "graphic designer|brand designer|art director|visual designer", pieces: "grafikdesign|mediengestalt|art-direkt|กราฟิกดีไซเนอร์" },
  { name: "product manager", field: "product", near: ["project manager"], shows: ["Product management"], words: "product manager|product owner|head of product", pieces: "produktmanag" },
  { name: "project manager", field: "product", shows: ["Project management"], words: "project manager|project coordinator|programme manager|program manager", pieces: "projektmanag|projektleit|projektassistenz|programmleitung|ผู้จัดการโครงการ" },
  { name: "marketing manager", field: "marketing", near: ["editor", "graphic designer"], words: "marketing|marketing manager|marketing assistant|brand manager|social media manager|seo manager", pieces: "marketing|การตลาด" },
  { name: "editor", field: "media", words: "editor|managing editor|editorial assistant|journalist|translator|copywriter", pieces: "redakt|übersetz|lektor|บรรณาธิการ|นักแปล" },
  { name: "salesperson", field: "sales", near: ["customer adviser"], words: "account executive|business developer|business development|account manager|sales manager|sales representative|sales development representative|head of sales|regional sales manager", pieces: "vertrieb|key-account|พนักงานขาย|เจ้าหน้าที่ขาย|ฝ่ายขาย" },
  { name: "shop assistant", field: "retail", near: ["customer adviser", "waiter"], shows: ["Retail sales", "Customer service"], words: "sales assistant|shop assistant|store manager|retail|cashier|employé de commerce|responsable de magasin|dependiente|dependiente/a|responsable de tienda", pieces: "verkäufer|einzelhandel|filialleitung|พนักงานขายหน้าร้าน|ผู้จัดการสาขา|แคชเชียร์" },
  { name: "customer adviser", field: "service", near: ["office administrator", "receptionist"], shows: ["Customer service"], words: "customer support|customer service|customer support agent|customer service team lead|customer support team lead|call centre|call center", pieces: "kundenservice|kundenberat|บริการลูกค้า" },
  { name: "cook", field: "hospitality", shows: ["Cooking"], words: "chef|commis chef|chef de partie|sous chef|head chef|cook|chef de cuisine|cocinero|cocinero/a|jefe/a de cocina", pieces: "koch|köchin|küchenchef|souschef|กุ๊ก|เชฟ" },
  { name: "receptionist", field: "hospitality", near: ["office administrator", "waiter"], shows: ["Reception"], words: "front desk|front desk agent|guest relations|front office|front office manager|hotel receptionist|receptionist|recepcionista|jefe/a de recepción|hotel", pieces: "rezeption|hotelfach|empfangsleitung|แผนกต้อนรับ|ต้อนรับส่วนหน้า" },
  { name: "waiter", field: "hospitality", shows: ["Table service"], words: "waiter|waitress|head waiter|restaurant manager", pieces: "servicekraft|restaurantfach|restaurantleit|kellner|พนักงานเสิร์ฟ|ผู้จัดการร้านอาหาร" },
  { name: "barista", field: "hospitality", near: ["waiter"], words: "barista|bartender", pieces: "barkeeper|บาริสต้า" },
  { name: "kitchen porter", field: "hospitality", near: ["cook"], words: "kitchen porter|kitchen assistant|dishwasher", pieces: "küchenhilfe|spülkraft|พนักงานล้างจาน" },
  { name: "office administrator", field: "administration", words: "office assistant|office administrator|office manager|office junior|executive assistant|secretary|medical secretary|personal assistant|assistant administratif", pieces: "bürokraft|büromanagement|büroleitung|assistenz der geschäftsführung|sekretär|ธุรการ|เลขานุการ" },
  { name: "hr adviser", field: "people", near: ["office administrator"], words: "hr|hr assistant|hr advisor|hr business partner|human resources|recruiter|head of people|talent acquisition", pieces: "personalsachbearb|personalreferent|personalleit|recruit|ฝ่ายบุคคล" },
  { name: "social worker", field: "social", words: "social worker|support worker|service manager|youth worker", pieces: "sozialpädagog|sozialarbeit|einrichtungsleitung|สังคมสงเคราะห์" },
  { name: "policy officer", field: "social", near: ["office administrator"], words: "policy officer|administrative officer|head of division|civil servant", pieces: "verwaltungsfach|sachgebietsleitung|ข้าราชการ" },
];

const spellings = (listed: string) => anyOf(listed.split("|").map(atsNorm));

const OCCUPATIONS = ROWS.map(({ words, pieces, ...row }) => ({
  occupation: { near: [], licensed: false, shows: [], ...row } satisfies Occupation,
  written: new RegExp(`(?<![\\p{L}-])(?:${spellings(words)})(?![\\p{L}-])|(?:${spellings(pieces)})`, "giu"),
}));

/** The occupation that a job title names: the one that covers most of the title. */
export function occupationOf(title: string): Occupation | undefined {
  const text = atsNorm(title);
  let best: { occupation: Occupation; length: number } | undefined;
  for (const { occupation, written } of OCCUPATIONS) {
    const length = Math.max(0, ...(text.match(written) ?? []).map((found) => found.length));
    if (length > (best?.length ?? 0)) best = { occupation, length };
  }
  return best?.occupation;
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

export function kinship(of: Occupation, to: Occupation): number {
  if (of === to) return KINSHIP.same;
  if (of.near.includes(to.name) || to.near.includes(of.name)) return KINSHIP.near;
  return of.field === to.field ? KINSHIP.field : KINSHIP.none;
}
