/*
 * Holds the invented employers behind the sample jobs as one constant table: for every kind of
 * company its share, its range of staff numbers and its wording in up to five languages. Nothing
 * is computed here. The texts are templates that fit into each other: a proper name goes into a
 * name pattern, and the finished company name then goes into the sentences about it, together with
 * city, headcount and year. The types tie the parts together, so that each kind must have a row
 * and each row must at least have English texts.
 */
import type { SampleLanguage } from "./language";

/**
 * The keys of `EMPLOYERS`. Because that table is a `Record` over this union, a kind added here
 * without a row, or a row without a kind here, does not compile. The union is gone at run time, so
 * code that has to walk through the kinds must take the keys of the table. Neighbouring kinds
 * differ in size as well as in trade: a `workshop` has 6 to 55 people and a `builder` 40 to 900, a
 * `practice` 5 to 40 and a `hospital` 380 to 4200. A new kind also adds to the sum of the shares
 * and so makes the others relatively rarer.
 */
export type EmployerKind =
  | "hospital"
  | "careHome"
  | "practice"
  | "pharmacy"
  | "school"
  | "nursery"
  | "trainingCentre"
  | "workshop"
  | "garage"
  | "builder"
  | "architects"
  | "logistics"
  | "factory"
  | "engineering"
  | "utility"
  | "bank"
  | "insurer"
  | "accountants"
  | "lawFirm"
  | "studio"
  | "software"
  | "shop"
  | "hotel"
  | "restaurant"
  | "office"
  | "council"
  | "charity"
  | "lab"
  | "publisher"
  | "property"
  | "university"
  | "cleaningFirm"
  | "household"
  | "wasteFirm"
  | "securityFirm"
  | "salon"
  | "animalCare"
  | "stables"
  | "forestry"
  | "delivery"
  | "railway"
  | "atelier"
  | "bar"
  | "bakery"
  | "opticians"
  | "foodMaker"
  | "farm";

/**
 * Filling takes two steps, in this order: "Klinikum {n}" with "Linden" gives "Klinikum Linden",
 * and that whole string replaces `{name}` in "{name} versorgt mit {people} Mitarbeitenden {city}
 * und das Umland." A sentence may use just some of the placeholders, and a few do without
 * `{name}`. Any name of a row can meet any sentence of the same language, so grammar has to fit
 * across both lists: "L'{name}" works because the French hotel name starts with "Hôtel", and "An
 * der {name}" because "Hochschule" and "Universität" are both feminine. Thai sets placeholders
 * against the next word without a space, which is intended spelling there.
 */
interface EmployerText {
  /** `{n}` stands for the invented proper name. */
  names: readonly string[];
  /** `{name}`, `{city}`, `{people}` and `{year}` are filled in. */
  about: readonly string[];
}

/**
 * The shares are relative and not percentages: they add up to 166, so `software` with 10 stands
 * for about 6 in 100 companies and `architects` with 1.5 for about 1 in 100. Changing one shifts
 * the weight of all the others. In `people` the smaller number comes first. No range starts below
 * 3, which keeps plural sentences such as "{name} is {people} people" correct at the low end. Some
 * sentences also carry fixed figures, such as the 240 vehicles of `logistics`, so a changed range
 * should still sound plausible beside them.
 */
interface Employer {
  /** How common it is among the companies. */
  share: number;
  /** Smallest and largest number of people. */
  people: readonly [number, number];
  /**
   * The intersection makes `en` compulsory and leaves the other languages optional, so a lookup by
   * language can give undefined and English is the one text that is there for every kind. German
   * is filled in throughout as well, but the type does not promise it. Thai is absent for
   * `insurer` and `university`; French and Spanish exist just for `hospital`, `software`, `shop`,
   * `hotel`, `restaurant` and `office`. Names are not unique across kinds: "Casa {n}" is both a
   * Spanish shop and a Spanish restaurant, so a kind cannot be read back from a name.
   */
  texts: { en: EmployerText } & Partial<Record<SampleLanguage, EmployerText>>;
}

// biome-ignore format: one row a text
export const EMPLOYERS: Record<EmployerKind, Employer> = {
  hospital: { share: 7, people: [380, 4200], texts: {
    en: { names: ["{n} General Hospital", "{n} Medical Centre"], about: ["{name} in {city} treats people of every income and has been teaching nurses and doctors since {year}.", "With {people} colleagues, {name} is big enough for every specialty and small enough to greet each other in the corridor.", "{name} is a non-profit hospital; surpluses go into staff and equipment."] },
    de: { names: ["Klinikum {n}", "Krankenhaus {n}", "Klinik {n}"], about: ["{name} versorgt mit {people} Mitarbeitenden {city} und das Umland.", "{name} ist gemeinnützig und bildet seit {year} in eigenen Schulen aus."] },
    th: { names: ["โรงพยาบาล{n}"], about: ["{name} เป็นโรงพยาบาลเอกชนใน{city} มีบุคลากร {people} คน", "{name} เปิดให้บริการมาตั้งแต่ปี {year} และกำลังขยายอาคารใหม่"] },
    fr: { names: ["Clinique {n}", "Centre hospitalier {n}"], about: ["{name} emploie {people} personnes à {city} et forme des soignants depuis {year}."] },
    es: { names: ["Hospital {n}", "Clínica {n}"], about: ["{name} da trabajo a {people} personas en {city} y forma a profesionales desde {year}."] },
  } },
  careHome: { share: 4, people: [35, 220], texts: {
    en: { names: ["{n} House", "{n} Care", "The {n} Residence"], about: ["{name} is home to 64 people in {city}, with a garden, a cat and a piano.", "{name} has been family-run since {year}, and the owner still knows every resident's birthday."] },
    de: { names: ["Haus {n}", "Pflegedienst {n}", "Seniorenzentrum {n}"], about: ["{name} liegt mitten in {city} und ist seit {year} in Familienhand.", "Bei {name} arbeiten {people} Menschen aus 17 Ländern."] },
    th: { names: ["ศูนย์ดูแลผู้สูงอายุ{n}"], about: ["{name} ดูแลผู้สูงอายุใน{city} ด้วยทีมงาน {people} คน"] },
  } },
  practice: { share: 4, people: [5, 40], texts: {
    en: { names: ["{n} Clinic", "{n} Practice", "{n} Health"], about: ["{name} is a team of {people} in the middle of {city}.", "We opened {name} in {year} because we wanted more time per patient, and we still take it."] },
    de: { names: ["Praxis {n}", "Praxis Dr. {n}", "Therapiezentrum {n}"], about: ["{name} ist ein Team von {people} Leuten im Zentrum von {city}.", "Wir haben {name} {year} gegründet, um mehr Zeit für Patienten zu haben."] },
    th: { names: ["คลินิก{n}"], about: ["{name} ตั้งอยู่ใจกลาง{city} เดินทางสะดวก", "{name} มีทีมงาน {people} คน ทำงานกันแบบพี่น้อง"] },
  } },
  pharmacy: { share: 2, people: [6, 45], texts: {
    en: { names: ["{n} Pharmacy", "{n} Chemists"], about: ["{name} has served its corner of {city} since {year}.", "{name} runs three branches in {city}; you would have a home branch."] },
    de: { names: ["{n}-Apotheke"], about: ["Die {name} gibt es in {city} seit {year}.", "Zur {name} gehören drei Filialen in {city}."] },
    th: { names: ["ร้านยา{n}"], about: ["{name} มี 4 สาขาใน{city}"] },
  } },
  school: { share: 6, people: [40, 210], texts: {
    en: { names: ["{n} School", "{n} Academy", "{n} International School"], about: ["{name} is a school of 780 pupils in {city}, with a staff room people actually sit in.", "{name} was founded in {year}; its corridors smell of paint and lunch."] },
    de: { names: ["{n}-Schule", "{n}-Gymnasium", "Freie Schule {n}"], about: ["An der {name} in {city} lernen 640 Kinder und Jugendliche.", "{name}: {people} Kolleginnen und Kollegen, ein offenes Lehrerzimmer und gute Technik."] },
    th: { names: ["โรงเรียน{n}"], about: ["{name} ตั้งอยู่ที่{city} เปิดสอนตั้งแต่อนุบาลถึงมัธยมปลาย", "{name} ก่อตั้งเมื่อปี {year} มีบุคลากร {people} คน"] },
  } },
  nursery: { share: 3, people: [8, 60], texts: {
    en: { names: ["{n} Nursery", "Little {n}"], about: ["{name} has 54 places, a vegetable patch and a waiting list.", "{name} in {city} belongs to its parents and staff."] },
    de: { names: ["Kita {n}", "Kinderhaus {n}"], about: ["{name} in {city} bietet Platz für 70 Kinder.", "{name} wird seit {year} von einem Elternverein getragen."] },
    th: { names: ["โรงเรียนอนุบาล{n}"], about: ["{name} อยู่ในย่านที่พักอาศัยของ{city}"] },
  } },
  trainingCentre: { share: 2, people: [12, 90], texts: {
    en: { names: ["{n} Language Centre", "{n} Learning", "{n} Institute"], about: ["{name} has taught adults in {city} since {year}.", "{name} works with 120 companies and two job centres."] },
    de: { names: ["Sprachinstitut {n}", "Akademie {n}"], about: ["{name} unterrichtet in {city} seit {year} Erwachsene.", "{name} ist zertifizierter Träger mit {people} Mitarbeitenden."] },
    th: { names: ["สถาบัน{n}"], about: ["{name} สอนผู้ใหญ่ใน{city} มาตั้งแต่ปี {year}"] },
  } },
  workshop: { share: 6, people: [6, 55], texts: {
    en: { names: ["{n} & Sons", "{n} Trades", "{n} Building Services"], about: ["{name} is a family business of {people} in {city}.", "{name} has worked in and around {city} since {year}; most customers come because of a neighbour."] },
    de: { names: ["{n} Haustechnik", "{n} & Söhne", "Meisterbetrieb {n}"], about: ["{name} ist ein Meisterbetrieb mit {people} Leuten in {city}.", "{name} arbeitet seit {year} in {city} und Umgebung, meist auf Empfehlung."] },
    th: { names: ["บริษัท {n} เอ็นจิเนียริ่ง จำกัด", "ห้างหุ้นส่วนจำกัด {n} การช่าง"], about: ["{name} มีทีมช่าง {people} คน รับงานใน{city}และปริมณฑล", "{name} ทำงานต่อเนื่องมาตั้งแต่ปี {year}"] },
  } },
  garage: { share: 2, people: [5, 48], texts: {
    en: { names: ["{n} Motors", "{n} Garage"], about: ["{name} has kept {city} moving since {year}.", "{name} is {people} people, nine lifts and one very good coffee machine."] },
    de: { names: ["Autohaus {n}", "Kfz-Werkstatt {n}"], about: ["{name} ist seit {year} in {city} zu Hause.", "Bei {name} arbeiten {people} Menschen und kein Callcenter."] },
    th: { names: ["{n} ออโต้เซอร์วิส"], about: ["{name} ให้บริการใน{city} มาตั้งแต่ปี {year}"] },
  } },
  builder: { share: 7, people: [40, 900], texts: {
    en: { names: ["{n} Construction", "{n} Build", "{n} Contractors"], about: ["{name} builds homes, schools and halls from {city}, with {people} of its own people.", "Since {year}, {name} has finished more projects early than late. It is close, but we counted."] },
    de: { names: ["{n} Bau", "Bauunternehmung {n}"], about: ["{name} baut von {city} aus mit {people} eigenen Leuten.", "Seit {year} baut {name} Wohnungen, Schulen und Hallen."] },
    th: { names: ["บริษัท {n} คอนสตรัคชั่น จำกัด"], about: ["{name} รับงานก่อสร้างทั่วประเทศ มีพนักงาน {people} คน"] },
  } },
  architects: { share: 1.5, people: [7, 70], texts: {
    en: { names: ["{n} Architects", "Studio {n}"], about: ["{name} is a practice of {people} with a model workshop in the basement.", "{name} draws in {city} and builds within a day's train ride."] },
    de: { names: ["{n} Architekten", "Büro {n}"], about: ["{name} ist ein Büro mit {people} Köpfen in {city}."] },
    th: { names: ["{n} อาร์คิเทค"], about: ["{name} เป็นสตูดิโอออกแบบใน{city} ทีมงาน {people} คน"] },
  } },
  logistics: { share: 5, people: [60, 1800], texts: {
    en: { names: ["{n} Logistics", "{n} Freight", "{n} Transport"], about: ["{name} moves food, furniture and spare parts from {city}.", "{name} began in {year} with one lorry; today {people} people and 240 vehicles are on the move."] },
    de: { names: ["Spedition {n}", "{n} Logistik"], about: ["{name} bewegt von {city} aus Lebensmittel, Möbel und Ersatzteile.", "{name} begann {year} mit einem Lkw; heute sind wir {people} Leute."] },
    th: { names: ["บริษัท {n} โลจิสติกส์ จำกัด", "บริษัท {n} ทรานสปอร์ต จำกัด"], about: ["{name} ให้บริการขนส่งและคลังสินค้า มีพนักงาน {people} คน", "{name} มีศูนย์กระจายสินค้าที่{city}"] },
  } },
  factory: { share: 8, people: [90, 3200], texts: {
    en: { names: ["{n} Industries", "{n} Manufacturing", "{n} Components"], about: ["{name} makes things in {city} that most people use and nobody notices.", "{people} people work at {name}; the canteen is better than it looks.", "{name} has produced in {city} since {year} and invested in two new lines last year."] },
    de: { names: ["{n} Werke", "{n} Maschinenbau", "{n} Technik"], about: ["{name} fertigt in {city} Teile, die jeder nutzt und niemand bemerkt.", "{name} ist seit {year} inhabergeführt und beschäftigt {people} Menschen."] },
    th: { names: ["บริษัท {n} อินดัสตรี จำกัด", "บริษัท {n} แมนูแฟคเจอริ่ง จำกัด"], about: ["{name} เป็นโรงงานผลิตที่{city} มีพนักงาน {people} คน", "{name} ผลิตเพื่อส่งออกมาตั้งแต่ปี {year}"] },
  } },
  engineering: { share: 3, people: [18, 420], texts: {
    en: { names: ["{n} Engineering", "{n} Systems"], about: ["{name} plans and builds technical systems from its office in {city}.", "At {name}, {people} engineers and technicians work on about thirty projects at a time."] },
    de: { names: ["{n} Engineering", "Ingenieurbüro {n}"], about: ["{name} plant und baut von {city} aus technische Anlagen.", "Bei {name} arbeiten {people} Fachleute an rund 30 Projekten."] },
    th: { names: ["บริษัท {n} เอ็นจิเนียริ่ง จำกัด"], about: ["{name} ออกแบบและติดตั้งระบบวิศวกรรม ทีมงาน {people} คน"] },
  } },
  utility: { share: 2, people: [150, 2600], texts: {
    en: { names: ["{n} Energy", "{n} Water and Power"], about: ["{name} keeps the lights on for 400,000 households around {city}.", "{name} wants to supply only renewable power within six years, and has the diggers to show for it."] },
    de: { names: ["Stadtwerke {n}", "{n} Energie"], about: ["{name} versorgt 400.000 Haushalte rund um {city}.", "{people} Menschen arbeiten bei {name} daran, dass niemand über Strom und Wasser nachdenken muss."] },
    th: { names: ["บริษัท {n} เอ็นเนอร์ยี่ จำกัด"], about: ["{name} พัฒนาโรงไฟฟ้าพลังงานแสงอาทิตย์และลม"] },
  } },
  bank: { share: 3, people: [120, 5400], texts: {
    en: { names: ["{n} Bank", "{n} Savings"], about: ["{name} lends to people and firms it can visit by bicycle.", "{name} has {people} employees and, since {year}, the same idea: explain it or do not sell it."] },
    de: { names: ["{n} Bank", "Volkskasse {n}"], about: ["{name} finanziert Menschen und Betriebe in der Region {city}."] },
    th: { names: ["ธนาคาร{n}"], about: ["{name} ให้บริการลูกค้ารายย่อยและเอสเอ็มอี มีพนักงาน {people} คน"] },
  } },
  insurer: { share: 1.5, people: [200, 3900], texts: {
    en: { names: ["{n} Mutual", "{n} Insurance"], about: ["{name} belongs to its 600,000 members and has no shareholders to please.", "{name} insures homes, cars and bicycles from {city}."] },
    de: { names: ["{n} Versicherung", "{n} Versicherungsverein"], about: ["{name} ist ein Verein auf Gegenseitigkeit mit {people} Mitarbeitenden."] },
  } },
  accountants: { share: 3, people: [8, 160], texts: {
    en: { names: ["{n} Accountants", "{n} & Partners"], about: ["{name} looks after shops, farms and founders in {city}.", "{name} is a firm of {people}; partners make their own coffee."] },
    de: { names: ["{n} Steuerberatung", "{n} und Partner"], about: ["{name} betreut von {city} aus Handwerk, Ärzte und Gründer.", "In unserer Kanzlei {name} arbeiten {people} Menschen digital und ohne Aktenberge."] },
    th: { names: ["สำนักงานบัญชี{n}", "บริษัท {n} การบัญชี จำกัด"], about: ["{name} ตั้งอยู่ที่{city} ดูแลลูกค้าหลากหลายธุรกิจ"] },
  } },
  lawFirm: { share: 2, people: [5, 130], texts: {
    en: { names: ["{n} Legal", "{n} & Hale", "{n} Law"], about: ["{name} advises companies and private clients in {city}.", "{name} left a larger firm in {year} and took only the good habits."] },
    de: { names: ["Kanzlei {n}", "{n} Rechtsanwälte"], about: ["{name} berät von {city} aus Unternehmen und Privatpersonen."] },
    th: { names: ["สำนักงานกฎหมาย{n}"], about: ["{name} ให้คำปรึกษากฎหมายใน{city} ทีมงาน {people} คน"] },
  } },
  studio: { share: 2.5, people: [6, 110], texts: {
    en: { names: ["{n} Studio", "{n} Creative", "Agency {n}"], about: ["{name} is {people} people, one long table and a strict rule about Friday afternoons.", "{name} works from {city} for museums, food brands and the odd politician."] },
    de: { names: ["Agentur {n}", "Studio {n}"], about: ["{name} ist eine Agentur mit {people} Leuten in {city}."] },
    th: { names: ["{n} สตูดิโอ", "{n} ครีเอทีฟ"], about: ["{name} เป็นเอเจนซีขนาด {people} คนใน{city}"] },
  } },
  software: { share: 10, people: [14, 1400], texts: {
    en: { names: ["{n}", "{n} Labs", "{n} Software"], about: ["{name} is {people} people in {city} and elsewhere, profitable since its third year.", "{name} makes one product and has done so since {year}.", "{name} grew out of a student project in {city} and never took money it did not need."] },
    de: { names: ["{n} Software", "{n} Digital", "{n}"], about: ["{name} entwickelt mit {people} Leuten in {city} ein einziges Produkt, das dafür richtig.", "{name} ist seit {year} unabhängig und profitabel."] },
    th: { names: ["บริษัท {n} ดิจิทัล จำกัด", "บริษัท {n} เทคโนโลยี จำกัด"], about: ["{name} พัฒนาซอฟต์แวร์ในประเทศไทย ทีมงาน {people} คน", "{name} ก่อตั้งปี {year} สำนักงานอยู่ที่{city}"] },
    fr: { names: ["{n} Logiciels", "{n}"], about: ["{name}, ce sont {people} personnes à {city} et un seul produit, bien fait."] },
    es: { names: ["{n} Digital", "{n}"], about: ["{name} son {people} personas en {city} y un solo producto, bien hecho."] },
  } },
  shop: { share: 6, people: [15, 2900], texts: {
    en: { names: ["{n} Stores", "{n} Market", "{n} Supplies"], about: ["{name} has shops in {city} and nine other towns.", "{name} opened its first shop in {year}, and the first customer still drops in."] },
    de: { names: ["{n} Markt", "Kaufhaus {n}", "{n} Handel"], about: ["{name} betreibt Filialen in {city} und neun weiteren Städten.", "{name} ist seit {year} ein Familienunternehmen mit {people} Beschäftigten."] },
    th: { names: ["{n} มาร์เก็ต", "บริษัท {n} รีเทล จำกัด"], about: ["{name} มีสาขาใน{city}และจังหวัดใกล้เคียง", "{name} มีพนักงาน {people} คน เติบโตทุกปี"] },
    fr: { names: ["Maison {n}", "{n} Marché"], about: ["{name} tient ses magasins à {city} et alentour depuis {year}."] },
    es: { names: ["Mercados {n}", "Casa {n}"], about: ["{name} tiene tiendas en {city} y alrededores desde {year}."] },
  } },
  hotel: { share: 7, people: [18, 480], texts: {
    en: { names: ["Hotel {n}", "The {n}", "{n} Resort"], about: ["{name} in {city} has belonged to the same family since {year}.", "{name} employs {people} people, trains its own and offers staff accommodation."] },
    de: { names: ["Hotel {n}", "Gasthof {n}", "Parkhotel {n}"], about: ["{name} in {city} ist seit {year} in Familienhand.", "{name} beschäftigt {people} Menschen und bietet Zimmer für Mitarbeitende."] },
    th: { names: ["โรงแรม{n}", "{n} รีสอร์ท"], about: ["{name} ตั้งอยู่ที่{city} มีพนักงาน {people} คน", "{name} เปิดมาตั้งแต่ปี {year} มีหอพักและอาหารให้พนักงาน"] },
    es: { names: ["Hotel {n}"], about: ["{name}, en {city}, es de la misma familia desde {year}."] },
    fr: { names: ["Hôtel {n}"], about: ["L'{name}, à {city}, appartient à la même famille depuis {year}."] },
  } },
  restaurant: { share: 4, people: [8, 85], texts: {
    en: { names: ["{n} Kitchen", "{n} & Salt", "Café {n}"], about: ["{name} is closed on Sundays and Mondays, and so are we.", "{name} has cooked in {city} since {year} and shares tips with the kitchen."] },
    de: { names: ["Restaurant {n}", "Wirtshaus {n}", "Café {n}"], about: ["{name} in {city} hat sonntags und montags geschlossen.", "Das Trinkgeld teilen bei {name} Service und Küche."] },
    th: { names: ["ร้านอาหาร{n}", "{n} คาเฟ่"], about: ["{name} อยู่ใจกลาง{city} ลูกค้าแน่นทุกสุดสัปดาห์"] },
    fr: { names: ["Table {n}", "Bistrot {n}"], about: ["{name} est fermé le dimanche et le lundi, et nous aussi."] },
    es: { names: ["Casa {n}", "Taberna {n}"], about: ["{name} cierra domingos y lunes, y el equipo también."] },
  } },
  office: { share: 6, people: [25, 1900], texts: {
    en: { names: ["{n} Group", "{n} Trading", "{n} Holdings"], about: ["{name} trades in garden tools, paper and pumps from {city}.", "{name} has {people} employees in four countries; the head office is in {city}.", "{name} is a wholesaler with short decisions and long-standing staff."] },
    de: { names: ["{n} Gruppe", "{n} Handelsgesellschaft"], about: ["{name} handelt von {city} aus mit Werkzeug, Papier und Pumpen.", "{name} beschäftigt {people} Menschen; entschieden wird in {city}."] },
    th: { names: ["บริษัท {n} เทรดดิ้ง จำกัด", "บริษัท {n} กรุ๊ป จำกัด"], about: ["{name} นำเข้าและจัดจำหน่ายสินค้าอุปโภค มีพนักงาน {people} คน", "{name} สำนักงานใหญ่อยู่ที่{city}"] },
    fr: { names: ["Groupe {n}", "{n} Distribution"], about: ["{name} distribue depuis {city} des outils, du papier et des pompes."] },
    es: { names: ["Grupo {n}", "{n} Distribución"], about: ["{name} distribuye desde {city} herramientas, papel y bombas."] },
  } },
  council: { share: 4, people: [80, 3500], texts: {
    en: { names: ["{n} Borough Council", "{n} District Office", "{n} Regional Authority"], about: ["{name} looks after parks, permits and 90,000 people.", "{name} offers work that shows: you pass the result on your way home."] },
    de: { names: ["Bezirksamt {n}", "Stadtbezirk {n}"], about: ["{name}: {people} Beschäftigte, 90.000 Einwohner und kurze Wege.", "Bei uns sehen Sie das Ergebnis Ihrer Arbeit auf dem Heimweg."] },
    th: { names: ["เทศบาล{n}"], about: ["{name} ดูแลถนน สวนสาธารณะ และโรงเรียนในพื้นที่ มีเจ้าหน้าที่ {people} คน"] },
  } },
  charity: { share: 3, people: [10, 480], texts: {
    en: { names: ["{n} Trust", "{n} Foundation", "The {n} Project"], about: ["{name} has worked with people in {city} since {year}, funded by grants and 4,000 small donations.", "{name} is {people} staff and many more volunteers."] },
    de: { names: ["{n} Stiftung", "Verein {n}"], about: ["{name} arbeitet seit {year} in {city}, getragen von Fördermitteln und 4.000 kleinen Spenden.", "{name}: {people} Hauptamtliche und viele Ehrenamtliche."] },
    th: { names: ["มูลนิธิ{n}"], about: ["{name} ทำงานกับชุมชนใน{city} มาตั้งแต่ปี {year}"] },
  } },
  lab: { share: 2, people: [14, 600], texts: {
    en: { names: ["{n} Laboratories", "{n} Diagnostics", "{n} Bio"], about: ["{name} analyses 1,200 samples a day in {city}.", "{name} was spun out of the university in {year}; the seminar habit stayed."] },
    de: { names: ["Labor {n}", "{n} Analytik"], about: ["{name} untersucht in {city} täglich 1.200 Proben."] },
    th: { names: ["ห้องปฏิบัติการ{n}", "บริษัท {n} แล็บ จำกัด"], about: ["{name} ให้บริการตรวจวิเคราะห์ใน{city} ทีมงาน {people} คน"] },
  } },
  publisher: { share: 1.5, people: [9, 260], texts: {
    en: { names: ["{n} Press", "The {n} Post", "{n} Media"], about: ["{name} publishes from {city} and belongs to its readers.", "{name} has printed since {year} and now earns more online."] },
    de: { names: ["{n} Verlag", "{n} Zeitung"], about: ["{name} erscheint seit {year} in {city}, inzwischen vor allem digital."] },
    th: { names: ["สำนักพิมพ์{n}"], about: ["{name} ผลิตหนังสือและสื่อออนไลน์"] },
  } },
  property: { share: 2, people: [12, 340], texts: {
    en: { names: ["{n} Properties", "{n} Estates"], about: ["{name} manages 3,100 flats and offices around {city}.", "{name} keeps buildings instead of flipping them."] },
    de: { names: ["{n} Immobilien", "Hausverwaltung {n}"], about: ["{name} verwaltet rund um {city} 3.100 Wohnungen und Büros."] },
    th: { names: ["บริษัท {n} พร็อพเพอร์ตี้ จำกัด"], about: ["{name} บริหารอาคารใน{city} กว่า 20 แห่ง"] },
  } },
  university: { share: 2.5, people: [900, 7800], texts: {
    en: { names: ["{n} University", "University of {n}"], about: ["{name} teaches 14,000 students in {city}.", "{name} was founded in {year} and still argues about where the library should be."] },
    de: { names: ["Hochschule {n}", "Universität {n}"], about: ["An der {name} in {city} studieren 14.000 Menschen."] },
  } },
  cleaningFirm: { share: 4, people: [25, 900], texts: {
    en: { names: ["{n} Cleaning", "{n} Cleaning Services"], about: ["{name} cleans offices, schools and stairwells in {city}, with {people} people on its own payroll.", "{name} has had the keys to half of {city} since {year} and has never lost one."] },
    de: { names: ["{n} Gebäudereinigung", "{n} Reinigungsservice"], about: ["{name} reinigt in {city} Büros, Schulen und Treppenhäuser, mit {people} fest angestellten Kräften.", "{name} bezahlt auch die Wege zwischen zwei Häusern."] },
    th: { names: ["บริษัท {n} คลีนนิ่ง จำกัด"], about: ["{name} ดูแลอาคารใน{city}กว่า 60 แห่ง มีพนักงาน {people} คน"] },
  } },
  household: { share: 4, people: [4, 25], texts: {
    en: { names: ["{n} Household Staff", "{n} Home Help"], about: ["{name} brings families in {city} together with people they can trust.", "{name} knows every family it works for and visits them twice a year."] },
    de: { names: ["{n} Haushaltshilfen", "Familienservice {n}"], about: ["{name} vermittelt in {city} feste, angemeldete Stellen in Privathaushalten.", "{name} kennt jede Familie persönlich."] },
    th: { names: ["ศูนย์จัดหาแม่บ้าน{n}", "บริษัท {n} โฮมแคร์ จำกัด"], about: ["{name} ดูแลครอบครัวใน{city} ไม่หักค่านายหน้าจากพนักงาน"] },
  } },
  wasteFirm: { share: 2, people: [60, 1400], texts: {
    en: { names: ["{n} Waste Services", "{n} Recycling"], about: ["{name} empties the bins of 120,000 homes around {city}.", "{name} turns two thirds of what it collects into something useful."] },
    de: { names: ["{n} Entsorgung", "{n} Recycling"], about: ["{name} leert die Tonnen von 120.000 Haushalten rund um {city}."] },
    th: { names: ["บริษัท {n} รีไซเคิล จำกัด"], about: ["{name} เก็บและคัดแยกขยะใน{city} มีรถ 45 คัน"] },
  } },
  securityFirm: { share: 4, people: [40, 2400], texts: {
    en: { names: ["{n} Security", "{n} Guarding"], about: ["{name} guards factories, shops and concerts in and around {city}.", "{name} trains its {people} guards itself and pays for it."] },
    de: { names: ["{n} Sicherheit", "Wachdienst {n}"], about: ["{name} bewacht in {city} Betriebe, Läden und Konzerte.", "{name} bildet seine {people} Leute selbst aus."] },
    th: { names: ["บริษัท รักษาความปลอดภัย {n} จำกัด"], about: ["{name} มีพนักงาน {people} คน ดูแลหมู่บ้าน โรงงาน และห้างใน{city}"] },
  } },
  salon: { share: 3, people: [3, 40], texts: {
    en: { names: ["{n} Hair", "Salon {n}", "{n} & Comb"], about: ["{name} has cut hair in {city} since {year}.", "{name} is {people} people, good coffee and no hurry."] },
    de: { names: ["Salon {n}", "{n} Friseure"], about: ["{name} schneidet in {city} seit {year} Haare.", "{name}: {people} Leute, guter Kaffee, keine Hektik."] },
    th: { names: ["ร้านทำผม{n}", "{n} แฮร์สตูดิโอ"], about: ["{name} เปิดใน{city}มาตั้งแต่ปี {year}"] },
  } },
  animalCare: { share: 2.5, people: [5, 45], texts: {
    en: { names: ["{n} Animal Centre", "{n} Kennels"], about: ["{name} looks after animals near {city} while their people are away or still to be found.", "{name} has had animals in its care since {year}."] },
    de: { names: ["Tierheim {n}", "Tierpension {n}"], about: ["{name} betreut bei {city} Tiere, deren Menschen verreist oder noch nicht gefunden sind."] },
    th: { names: ["{n} เพ็ทแคร์"], about: ["{name} ดูแลสัตว์เลี้ยงใน{city} มีสัตวแพทย์ประจำ"] },
  } },
  stables: { share: 2, people: [4, 30], texts: {
    en: { names: ["{n} Stables", "{n} Equestrian Centre"], about: ["{name} lies half an hour from {city}, between meadows and a sand track."] },
    de: { names: ["Reiterhof {n}", "Gestüt {n}"], about: ["{name} liegt eine halbe Stunde von {city} zwischen Koppeln und Feldwegen."] },
    th: { names: ["{n} สนามขี่ม้า"], about: ["{name} อยู่ชานเมือง{city} มีคอกม้าและสนามฝึก"] },
  } },
  forestry: { share: 3, people: [6, 120], texts: {
    en: { names: ["{n} Estate", "{n} Woodlands"], about: ["{name} looks after woods, avenues and gardens around {city}.", "{name} has planted more trees than it has felled since {year}."] },
    de: { names: ["Forstbetrieb {n}", "{n} Baum und Garten"], about: ["{name} pflegt rund um {city} Wälder, Alleen und Gärten."] },
    th: { names: ["สวนป่า{n}"], about: ["{name} ดูแลสวนและป่าปลูกใกล้{city}"] },
  } },
  delivery: { share: 4, people: [30, 3000], texts: {
    en: { names: ["{n} Post", "{n} Couriers"], about: ["{name} brings letters, parcels and groceries to 80,000 doors in and around {city}.", "{name} employs its drivers; nobody has to bring a van."] },
    de: { names: ["{n} Post", "{n} Kurier"], about: ["{name} bringt in {city} Briefe, Pakete und Einkäufe an 80.000 Türen.", "Bei {name} sind alle fest angestellt, auch die Fahrerinnen und Fahrer."] },
    th: { names: ["บริษัท {n} เอ็กซ์เพรส จำกัด"], about: ["{name} ส่งจดหมายและพัสดุทั่ว{city} มีพนักงาน {people} คน"] },
  } },
  railway: { share: 1.5, people: [180, 2600], texts: {
    en: { names: ["{n} Rail", "{n} Railways"], about: ["{name} runs 190 trains a day from {city}, most of them to the minute."] },
    de: { names: ["{n}-Bahn", "Regiobahn {n}"], about: ["{name} fährt täglich 190 Züge rund um {city}, die meisten auf die Minute."] },
    th: { names: ["บริษัท {n} เรลเวย์ จำกัด"], about: ["{name} ให้บริการเดินรถไฟฟ้า มีพนักงาน {people} คน"] },
  } },
  atelier: { share: 2, people: [3, 35], texts: {
    en: { names: ["{n} Tailoring", "{n} & Thread"], about: ["{name} has altered and made clothes in {city} since {year}."] },
    de: { names: ["Schneiderei {n}", "Maßatelier {n}"], about: ["{name} näht und ändert in {city} seit {year}."] },
    th: { names: ["ห้องเสื้อ{n}"], about: ["{name} รับตัดเย็บเสื้อผ้าใน{city}มาตั้งแต่ปี {year}"] },
  } },
  bar: { share: 2, people: [4, 40], texts: {
    en: { names: ["The {n} Arms", "{n} Tavern"], about: ["{name} has poured drinks in {city} since {year} and throws people out kindly."] },
    de: { names: ["Bar {n}", "Kneipe {n}"], about: ["{name} schenkt in {city} seit {year} aus, und das Trinkgeld bleibt im Team."] },
    th: { names: ["{n} บาร์"], about: ["{name} เป็นบาร์ดนตรีสดใจกลาง{city}"] },
  } },
  bakery: { share: 2, people: [8, 300], texts: {
    en: { names: ["{n} Bakery", "{n} Bread"], about: ["{name} bakes in {city} every night and sells in six shops."] },
    de: { names: ["Bäckerei {n}", "Backhaus {n}"], about: ["{name} backt in {city} jede Nacht selbst und verkauft in sechs Filialen."] },
    th: { names: ["{n} เบเกอรี่"], about: ["{name} อบขนมสดทุกวัน มี 6 สาขาใน{city}"] },
  } },
  opticians: { share: 1.5, people: [4, 60], texts: {
    en: { names: ["{n} Opticians", "{n} Eyewear"], about: ["{name} has helped {city} to see since {year}."] },
    de: { names: ["Optik {n}", "{n} Augenoptik"], about: ["{name} sorgt in {city} seit {year} für klare Sicht."] },
    th: { names: ["ร้านแว่น{n}", "{n} ออพติค"], about: ["{name} มีช่างวัดสายตาประจำทุกสาขาใน{city}"] },
  } },
  foodMaker: { share: 4, people: [60, 1500], texts: {
    en: { names: ["{n} Foods", "{n} Preserves"], about: ["{name} cooks soup, sauces and jam in {city} for shops all over the country.", "{name} has filled jars since {year} and still tastes every batch."] },
    de: { names: ["{n} Feinkost", "{n} Lebensmittelwerke"], about: ["{name} kocht in {city} Suppen, Saucen und Marmelade für Läden im ganzen Land."] },
    th: { names: ["บริษัท {n} ฟู้ดส์ จำกัด"], about: ["{name} ผลิตอาหารสำเร็จรูปที่{city} มีพนักงาน {people} คน"] },
  } },
  farm: { share: 2, people: [4, 60], texts: {
    en: { names: ["{n} Farm", "{n} Orchards"], about: ["{name} has fed {city} since {year}.", "{name} lies half an hour from {city} and sells most of its harvest there."] },
    de: { names: ["Hof {n}", "Obsthof {n}"], about: ["{name} versorgt {city} seit {year}.", "{name} liegt eine halbe Stunde von {city} und verkauft dort auf drei Märkten."] },
    th: { names: ["{n} ฟาร์ม", "สวน{n}"], about: ["{name} อยู่ใกล้{city} ส่งผลผลิตเข้าตลาดทุกวัน"] },
  } },
};
