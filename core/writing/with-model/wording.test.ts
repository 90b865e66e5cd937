/*
 * Holds pairs of a plain text and a wording against faultIn, in English, German and Thai, within
 * one language and across two. The first table wants some fault for each pair, the second wants
 * none, and the third wants the words at which the fault is seen. The tables pull against each
 * other: a rule made stricter to catch a pair of the first can break a fair wording in the second,
 * so a change to any guard needs all three. Rows go through faultOf, which fills in what a row
 * leaves out.
 */
import { expect, test } from "vitest";
import type { LanguageCode } from "../../text/language";
import { languageOf } from "../../wording/tidy";
import { faultIn } from "./wording";

/**
 * Without `to`, the language asked for is the one that languageOf finds in the wording itself.
 * "Planung der Touren" therefore names "en": left to the default, the German would count as a
 * translation that was asked for, and the row could not show that a wording in the wrong language
 * is kept out.
 */
type Row = [plain: string, worded: string, to?: LanguageCode, names?: Record<string, string>];

/**
 * Whether `from` and `to` differ decides which checks run: addedIn looks for made-up names in one
 * way within a language and in another for a translation. The use is "line" and Kestrel Foods is
 * an employer for each row, since mayGo lets a name be missing only when both hold. No isOrdinary
 * is handed over, so the rows show what the rules do without it.
 */
const faultOf = ([plain, worded, to = languageOf(worded, "en"), names = {}]: Row) =>
  faultIn(worded, { plain, from: languageOf(plain, "en"), use: "line", names, employers: ["Kestrel Foods"] }, to);

/**
 * A title is no employer, so mayGo does not excuse its loss, and hasName must find it whole in the
 * wording, in a translation too. "Accounts Clerk mit Blick fürs Detail" keeps it and may stand;
 * "Senior Accounts Manager with an eye for detail" has lost it.
 */
const CLERK = { "Accounts Clerk": "Accounts Clerk" };
/**
 * This name is among the employers of faultOf as well, so a line may leave it out. The row that
 * does so shrinks from 46 characters to 29, still above the least length of 0.35 * 46 = 16.1.
 */
const KESTREL = { "Kestrel Foods": "Kestrel Foods" };

// biome-ignore format: a table to read
test.each<Row>([
  ["Saved 9 hours a week", "Saved 19 hours a week"],
  ["Saved 9 hours a week", "Saved 9 hours a day"],
  ["Cut waste in 12 kitchens", "Cut waste in the kitchens"],
  ["Planned the routes", "Planned the routes for Globex"],
  ["Planned the routes", "Planung der Touren bei Globex seit 2019", "de"],
  ["Planned the routes", "Planned the routes, see www.routes.example.com"],
  ["Accounts Clerk with an eye for detail", "Leiterin Kreditorenbuchhaltung mit Blick fürs Detail", "de", CLERK],
  ["Accounts Clerk with an eye for detail", "Senior Accounts Manager with an eye for detail", "en", CLERK],
  ["Checked the fire doors", "Als Leiterin der Buchhaltung Brandschutztüren geprüft", "de"],
  ["Planned the routes", "Planung der Touren", "en"],
  ["Kassiert und Regale eingeräumt", "Filialleiterin: kassiert und Regale eingeräumt", "de"],
  ["Repaired lifts in hospitals", "หัวหน้าช่างซ่อมลิฟต์ในโรงพยาบาล", "th"],
  ["Weighed and packed the cheese", "I apologise, but I cannot improve this text."],
  ["Weighed and packed the cheese", "Leider kann ich das nicht übersetzen, tut mir leid.", "de"],
  ["Stood in for the shift leader in August", "Shift leader in August"],
  ["Helped to build a barn", "Built a barn"],
  ["Involved in the village fair", "Directed the village fair"],
  ["Mended bicycles after school", "Qualified mechanic, mended bicycles after school"],
  ["ช่วยผู้จัดการจัดชั้นวาง", "ผู้จัดการร้าน จัดชั้นวาง"],
  ["Weighed and packed the cheese", "Bottled the milk"],
  ["Kept the accounts of the club", "Vereinsbuchhaltung mit Master in Betriebswirtschaft", "de"],
  ["Betriebsleiter der Wäscherei seit 2009", "Seit 2009 Direktor der Wäscherei", "de"],
  ["Shift supervisor at the cinema", "General manager at the cinema"],
  ["Team leader in the post room", "Head of the post room"],
  ["Schichtleiter in der Eisfabrik", "Factory manager, ice"],
  ["Shift leader at an ice factory", "ผู้อำนวยการโรงงานน้ำแข็ง", "th"],
  ["หัวหน้ากะในโรงงานน้ำแข็ง", "ผู้จัดการโรงงานน้ำแข็ง", "th"],
  ["สอนน้องใหม่ทำกาแฟ", "เป็นอาจารย์สอนน้องใหม่ทำกาแฟ", "th"],
  ["ชงกาแฟที่ร้านใกล้สถานี", "เจ้าของร้านกาแฟใกล้สถานี ชงกาแฟ", "th"],
  ["รับโทรศัพท์เวลารีเซปชั่นไม่อยู่", "เป็นรีเซปชั่น รับโทรศัพท์", "th"],
  ["Two direct reports", "Ran the hospital with two direct reports"],
  ["Lock the boat shed when the skipper is out", "Second in command, lock the boat shed when the skipper is out"],
  ["Mend nets by hand", "Mend nets by hand for the council"],
  ["Mend nets by hand", "Mend nets by hand since May"],
  ["Showed two new deckhands the knots", "As lead hand showed two new deckhands the knots"],
  ["Wartung der Pumpen im Hafen", "Sachverständiger für die Pumpen im Hafen"],
  ["Wartung der Pumpen, meist im Sommer", "Wartung der Pumpen, meist im Winter"],
  ["สานตะกร้าวันละ 6 ใบ", "เป็นกรรมการ สานตะกร้าวันละ 6 ใบ"],
  ["สานตะกร้าวันละ 6 ใบ", "สานตะกร้าให้ไดกิ้นวันละ 6 ใบ"],
  ["วท.บ. ประมง", "วท.ม. ประมง"],
  ["วท.บ. ประมง", "MSc in Fisheries"],
  ["Trained two weavers", "Supervised and trained two weavers"],
  ["Run the weekly order of yarn for 40 weavers", "Head the yarn department for 40 weavers"],
  ["Wenn der Chef weg ist, teile ich sechs Weber ein", "Führt ein Team von sechs Webern, wenn der Chef weg ist"],
  ["นัดประชุมหัวหน้างานสิบคนทุกเดือน", "ดูแลทีมหัวหน้างานสิบคน นัดประชุมทุกเดือน"],
  ["Ausbilderschein 2019 gemacht", "Meisterbrief 2019 gemacht"],
  ["Wartung der Pumpen im Hafen", "Wartung der Pumpen im Hafen mit Jagdschein"],
  ["สานตะกร้าวันละ 6 ใบ", "สานตะกร้าให้ กฟผ. วันละ 6 ใบ"],
  ["สานตะกร้าวันละ 6 ใบ", "สานตะกร้าไนกี้วันละ 6 ใบ"],
  ["Wove baskets in 2022", "Wove baskets in early 2022"],
  ["Wove baskets in 2022", "Seit 2022 Körbe geflochten", "de"],
  ["Helped with the yearly count of the yarn", "Mithilfe bei der monatlichen Zählung des Garns", "de"],
  ["Sold 12 looms a month, working 25 hours a week", "Sold 12 looms a week, working 25 hours"],
  ["Weaving 1: Plain Cloth, 2024", "Completed Weaving in 2024"],
  ["Worked with a helper", "Worked with a helper, Grace"],
  ["Hausbesuche mit dem Chef", "Home visits with the doctor"],
])("%s is never: %s", (...row) => {
  // Any fault will do here, as faultIn gives back only the first it meets: strays, then
  // unsupported, dropsFigure, dropsName and shifts. Length alone catches few of these: "Planned
  // the routes" has 18 characters, so a wording may have up to 2 * 18 + 40 = 76, and "Planned the
  // routes for Globex" has 29. A figure must match as a whole number, so the 9 of a source does
  // not vouch for 19. Losses are found by the same comparison turned round, with the wording as
  // the source: that is how the 12 of "12 kitchens" is missed.
  expect(faultOf(row)).toBeDefined();
});

// biome-ignore format: a table to read
test.each<Row>([
  ["Drive a fork lift and help with the lorrys", "Drive a forklift and help with the lorries"],
  ["Setting out first and second fix", "Carried out first and second fix carpentry before handover"],
  ["Run the building site as its manager", "Bauleitung auf der Baustelle", "de"],
  ["Accounts Clerk with an eye for detail", "Accounts Clerk mit Blick fürs Detail", "de", CLERK],
  ["Ran the night shift", "Leitung der Nachtschicht", "de"],
  ["Trained new drivers", "Neue Fahrer eingearbeitet", "de"],
  ["Doing starters, and helping the chef with sauces", "Prepare starters and help the chef with sauces"],
  ["Wir haben Dächer gedeckt", "Dacheindeckung im Team", "de"],
  ["Weighed and packed the cheese at Kestrel Foods", "Weighed and packed the cheese", "en", KESTREL],
  ["Pflege der Stammdaten", "Kept the master data"],
  ["I'm a first year history student and I like filing", "First-year history student who likes filing"],
  ["References can be had from Mr Hale, he is the yard manager at Orford", "References available from Mr Hale, yard manager at Orford"],
  ["ล้างแอร์ 30 เครื่องในเดือนเดียว เมษา ปี 2568", "ล้างแอร์ 30 เครื่องในเดือนเดียว (เมษายน 2568)", "th"],
  ["Acting fire officer since May 2024", "Acting as fire officer since May 2024"],
  ["Taught acting to small children", "Gave small children lessons in acting"],
  ["Deputy store manager since May 2024", "Stellvertretende Filialleiterin seit Mai 2024", "de"],
  ["ทำขนมปังที่เมืองเชียงราย", "Baked bread in Chiang Rai"],
  ["Head chef at two hotels", "Chefkoch in zwei Hotels", "de"],
  ["Worked in Vienna for two hotels", "Arbeit für zwei Hotels in Wien", "de"],
  ["ทำอาหารในโรงเรียน 300 คน", "ทำอาหารให้โรงเรียนขนาด 300 คน", "th"],
  ["Saved 9 hours a week", "Einsparung von 9 Stunden pro Woche", "de"],
  ["Managing director of a bakery", "Geschäftsführerin einer Bäckerei", "de"],
  ["Hotel manager on the coast", "ผู้จัดการโรงแรมริมทะเล", "th"],
  ["ช่วยเจ้าของร้านสั่งของ", "Helped the shop owner with orders"],
  ["Two direct reports, code review for seven", "Supervise two direct reports and review code for seven"],
  ["Two direct reports, hired both", "Hired both direct reports"],
  ["Kiln log in Python, 600 tests nightly", "Ran 600 tests a night on the kiln log in Python"],
  ["ขายของหน้าร้าน ปี 59 ถึง 62", "ขายสินค้าหน้าร้าน ปี 2559 ถึง 2562", "th"],
  ["More jobs on a Saturday", "More jobs on Saturdays"],
  ["Mended the old loom, saved em like thirty grand", "Mended the old loom, saving them about $30,000"],
  ["Im Sommer 22 hundertzwanzig Netze geflickt", "120 Netze im Sommer 2022 geflickt", "de"],
  ["Aufträge bis fünftausend Euro geschrieben", "Aufträge bis 5.000 Euro geschrieben", "de"],
  ["Tuned ninety grand pianos, one hundred and forty uprights", "Tuned 90 grand pianos and 140 uprights"],
  ["Moved the looms in summer 21, about 6 a day", "Moved about six looms a day in summer 2021"],
  ["24h standby every fourth week", "Standby round the clock every fourth week"],
  ["วท.บ. ประมง", "BSc in Fisheries"],
  ["look after the rope cupboard", "Manage the rope cupboard"],
  ["Used to day/night rosters of 12 hours", "An 12-Stunden-Schichten bei Tag und Nacht gewöhnt", "de"],
  ['Talk "Your Kiln is Lying to You", 2023', "Vortrag „Your Kiln is Lying to You“, 2023", "de"],
])("%s may be: %s", (...row) => {
  // Each check has to stay silent for a row to pass. "Dächer" and "Dacheindeckung" share a
  // beginning because marks are taken off and four letters kept, "dach" in both. Where neither
  // language is Thai, both texts go through saidAlike before figures are compared, and "thirty
  // grand" has to agree with "$30,000" in both directions. Rows with Thai on either side skip that
  // step, so the guards themselves must accept 2559 for a source that says 59. A lower rank may be
  // translated, as "Deputy" is by "Stellvertretende", but not left out, as the next table shows.
  expect(faultOf(row)).toBeUndefined();
});

// biome-ignore format: a table to read
test.each<[plain: string, worded: string, to: LanguageCode, words: string]>([
  ["Mr. Tom Okello, Ward Manager", "Prof. Tom Okello, Ward Manager", "en", "Prof"],
  ["Gardener with a calm manner", "Dr. in gardening with a calm manner", "en", "Dr"],
  ["ครูคณิตศาสตร์รุ่นใหม่", "ครูชำนาญการคณิตศาสตร์รุ่นใหม่", "th", "ชำนาญการ"],
  ["Arzt in der Notaufnahme", "Oberarzt in der Notaufnahme", "de", "Oberarzt"],
  ["เรียนภาษาเกาหลี 1 ปี ที่เมืองปูซาน", "เรียนภาษาเกาหลี 1 ปี มหาวิทยาลัยโซล", "th", "โซล"],
  ["Learnt to weave for 1 year", "เรียนทอผ้า 1 ปี ที่โรงเรียนสมชาย", "th", "โรงเรียน"],
  ["Studium der Statik im zweiten Jahr", "Studium der Statik am Kolleg Jena-Universität im zweiten Jahr", "de", "Universität"],
  ["Baked bread for two hotels", "Baked bread for two hotels in Vienna", "en", "Vienna"],
  ["Baked bread for two hotels", "Brot für zwei Hotels in Wien gebacken", "de", "Wien"],
  ["Rechnungen geprüft", "Rechnungen mit Frau Petersen geprüft", "de", "Petersen"],
  ["Acting fire officer since May 2024", "Fire officer since May 2024", "en", "Acting"],
  ["Acting service manager since May 2024", "Service manager since May 2024", "en", "Acting"],
  ["Deputy store manager since May 2024", "Filialleiterin seit Mai 2024", "de", "Deputy"],
  ["Stellvertretende Küchenleiterin seit Mai 2024", "Küchenleiterin seit Mai 2024", "de", "Stellvertretende"],
  ["รองหัวหน้าช่างไฟฟ้าประจำกะดึก", "หัวหน้าช่างไฟฟ้าประจำกะดึก", "th", "รอง"],
  ["Part-time cashier at the garden centre", "Cashier at the garden centre", "en", "Part-time"],
])("%s has no such title, rank or name: %s", (plain, worded, to, words) => {
  // A bare fault is not enough here. One of the kind "strays" has empty words and would fail, so
  // each row must get past the checks of language and length and be caught by a later rule. No
  // names are given, which rules out "dropsName" too. The words are one string joined by commas,
  // and a part of it suffices: "Universität" is also found within "Jena-Universität". What the
  // wording has appears in the wording's own capitals; what it has lost, such as "Deputy", appears
  // as the guard reported it. With no fault at all, the words are undefined and the test fails.
  expect(faultOf([plain, worded, to])?.words).toContain(words);
});
