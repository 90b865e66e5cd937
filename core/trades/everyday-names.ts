// What people call a trade in talk: they look for work by these words, and no posting or résumé is headed so.
import type { LanguageCode } from "../text/language";
import { isThai } from "../text/thai";
import { fold, stem, wordsIn } from "./forms";
import { titleAmong } from "./marks";
import { occupationOf } from "./occupations";
import { partsOf } from "./title-parts";
import { titlesIn } from "./trade";
import { TRADES } from "./trades";
import { WORK_NAMES } from "./work-names";

/** By the trade's name. Some name no person but what the work is about: "jobs with horses". */
export const EVERYDAY_NAMES: Readonly<Record<string, Partial<Record<LanguageCode, string>>>> = {
  accountant: { en: "bean counter, number cruncher", de: "Zahlenmensch", th: "ทำบัญชี, คนทำบัญชี" },
  actor: { en: "film extra", de: "Komparse, Statist", th: "ตัวประกอบ" },
  "animal keeper": {
    en: "walk dogs, walking dogs, dog walking, dog sitter, cat sitter, look after animals, work with animals, animals, work with dogs, with dogs",
    de: "Hundesitter, Hunde ausführen, Gassigeher, mit Tieren, mit Hunden",
    th: "เลี้ยงสัตว์, พาหมาเดินเล่น, รับเลี้ยงหมา",
  },
  arborist: {
    en: "cut trees, cutting trees, tree cutting, tree felling, fell trees",
    de: "Bäume fällen, Bäume schneiden",
    th: "ตัดต้นไม้, ตัดกิ่งไม้",
  },
  baker: { en: "bake bread", de: "Bäckersgeselle, Backstube", th: "คนทำขนม, ทำขนมปัง, ทำเบเกอรี่" },
  "bank adviser": { en: "bank job", de: "Banker, Bänker", th: "พนักงานแบงก์, งานแบงก์, สาวแบงค์, สาวแบงก์" },
  barista: { en: "make coffee, coffee maker", de: "Kaffee machen", th: "คนชงกาแฟ, ชงกาแฟ, พนักงานชงกาแฟ" },
  bartender: { en: "pulling pints, pint puller, bar work, bar job", de: "Schankhilfe, Tresenkraft", th: "เด็กชงเหล้า" },
  beautician: {
    en: "nail tech, lash tech, nails",
    de: "Nageldesignerin, Nägel",
    th: "ช่างเล็บ, ช่างทำเล็บ, ทำเล็บ, ต่อขนตา",
  },
  bricklayer: { en: "brickie, brickies, hod carrier", de: "Mauerer, Mauern", th: "ช่างก่ออิฐ, ก่ออิฐ, ช่างก่อ" },
  "bus driver": {
    en: "drive a bus, busman",
    de: "Buschauffeur, Autobuschauffeur, Buslenker",
    th: "ขับรถเมล์, ขับรถตู้, คนขับรถตู้",
  },
  butcher: { en: "meat cutter", de: "Fleischhauer, Fleischhacker, Schlachter", th: "คนขายหมู, แล่หมู, ตัดแต่งเนื้อ" },
  cardiologist: { en: "heart doctor", de: "Herzspezialist, Herzdoktor", th: "หมอหัวใจ" },
  "care assistant": {
    en: "home care, home carer, home help, look after old people, looking after the elderly, care work, old people's home",
    de: "Altenhilfe, Omas betreuen, alte Leute betreuen, Seniorenhilfe",
    th: "ดูแลคนแก่, ดูแลผู้สูงอายุ, เฝ้าไข้, ดูแลผู้ป่วย",
  },
  caretaker: {
    en: "fix things, maintenance man",
    de: "Hauswart, Abwart, Mädchen für alles, Haustechniker",
    th: "ช่างซ่อมทั่วไป, ช่างประจำตึก, ช่างประจำอาคาร",
  },
  cleaner: {
    en: "char, charlady, char lady, charwoman, cleaning lady",
    de: "putzen, sauber machen, saubermachen, Putze, Putzfee, Putzstelle, Putzjob, Putzmann, Bedienerin, Reinemachefrau, Raumkosmetikerin",
    th: "แม่บ้านคอนโด, แม่บ้านทำความสะอาด, คนทำความสะอาด, ทำความสะอาด, ล้างห้องน้ำ",
  },
  "construction worker": { en: "navvy, building site", de: "Bauhelfer, auf dem Bau", th: "งานก่อสร้าง, คนงานก่อสร้าง" },
  cook: { en: "kitchen hand cook, cooking", de: "Küchenbulle, kochen", th: "คนทำอาหาร, ทำอาหาร, แม่ครัวโรงเรียน" },
  "customer adviser": {
    en: "answering phones, phone job",
    de: "Telefonjob, telefonieren",
    th: "รับโทรศัพท์, ตอบแชท, ตอบแชทลูกค้า",
  },
  "delivery driver": {
    en: "white van man, van man, parcel delivery, delivering parcels, food delivery, pizza delivery",
    de: "Pizzabote, Pizzafahrer, Essenslieferant, Pakete ausfahren, Paketfahrer, Velokurier, Ausfahrer",
    th: "ขับรถส่งของ, คนส่งของ, ส่งของ, ส่งอาหาร, คนส่งพัสดุ, ขับรถกระบะ",
  },
  "data entry clerk": { en: "data entry, typing job", de: "Dateneingabe, Datenerfassung, Datenpflege", th: "คีย์ข้อมูล" },
  dermatologist: { en: "skin doctor", de: "Hautdoktor", th: "หมอผิวหนัง, หมอสิว" },
  dentist: { en: "tooth doctor", de: "Zahndoktor", th: "หมอฟัน" },
  doctor: { en: "doc", de: "Doktor, Primararzt, Spitalarzt", th: "คุณหมอ" },
  "early years educator": {
    en: "nursery school, kindergarten, work with kids, work with toddlers, playgroup",
    de: "Kindergartentante, Kindergartenpädagogin, mit Kindern, Kindergarten, Krippe",
    th: "ครูเด็กเล็ก, ครูเนิร์สเซอรี่",
  },
  electrician: { en: "sparks, leccy, wiring", de: "Strippenzieher, Stromer", th: "เดินสายไฟ, ช่างเดินสายไฟ" },
  "estate agent": { en: "house seller, selling houses, letting agent", de: "Häuser verkaufen", th: "ขายบ้าน, ขายคอนโด" },
  "executive assistant": { en: "girl friday", de: "Chefsekretärin, Vorzimmerdame" },
  "farm worker": {
    en: "fruit picking, berry picking, farm work, milking cows, cowhand, cowboy",
    de: "Erntehelfer, Spargelstecher, Melker, Knecht, Magd, auf dem Bauernhof",
    th: "เก็บผลไม้, กรีดยาง, ทำสวน, ทำไร่, ทำนา",
  },
  firefighter: { en: "smoke eater", de: "Feuerwehr", th: "ดับเพลิง" },
  "eye and ear specialist": { en: "eye doctor", de: "Augendoktor", th: "หมอตา" },
  "fitness trainer": { en: "gym instructor, gym job", de: "Fitnessstudio", th: "ครูฝึกฟิตเนส, เทรนเนอร์" },
  "flight attendant": { en: "trolley dolly, air steward", de: "Stewardess", th: "แอร์โฮสเตส, แอร์สาว" },
  gynaecologist: { en: "woman's doctor", de: "Frauendoktor", th: "หมอสูติ" },
  hairdresser: {
    en: "cutting hair, hair salon, hair stylist",
    de: "Coiffeur, Coiffeuse, Frisöse, Haarschneider",
    th: "ช่างทำผม, ร้านเสริมสวย, ตัดผม",
  },
  "horse groom": {
    en: "horses, with horses, stable girl, stable lad, stable boy",
    de: "mit Pferden, Pferde, Stallhilfe, Stallbursche",
    th: "เลี้ยงม้า",
  },
  housekeeper: {
    en: "hotel cleaning, making beds",
    de: "Zimmerfrau, Zimmer machen",
    th: "ทำห้องพัก, ปูเตียง, งานบ้าน, ทำงานบ้าน",
  },
  "it support technician": {
    en: "fix computers, fixing computers, computer guy, something with computers, with computers, tech support, IT guy",
    de: "Computer reparieren, was mit Computern, mit Computern, Computerfachmann, PC-Doktor",
    th: "ซ่อมคอม, ช่างคอม, ช่างซ่อมคอม",
  },
  joiner: { en: "chippie, wood work", de: "Schreinerei, mit Holz", th: "งานไม้, ทำเฟอร์นิเจอร์" },
  journalist: { en: "newshound, newspaperman", de: "Zeitungsmann, Reporterin", th: "คนทำข่าว" },
  "kitchen porter": {
    en: "pot washer, pot wash, pot washing, washing dishes, washing up, washer-upper, kp, kitchen help, kitchen hand",
    de: "Tellerwäscher, Spüler, Spülhilfe, Abwäscher, Abwasch, Küchenmädchen, Küchenhilfskraft",
    th: "ล้างจาน, คนล้างจาน, ลูกมือครัว, ลูกมือในครัว, ผู้ช่วยในครัว, ผู้ช่วยครัว",
  },
  "laboratory technician": { en: "lab work, lab rat, lab job", de: "im Labor, Laborjob", th: "งานแล็บ, ทำแล็บ" },
  "landscape gardener": {
    en: "gardening, mowing lawns, grass cutting",
    de: "Rasen mähen, Gartenhilfe",
    th: "ตัดหญ้า, ดูแลสวน, จัดสวน",
  },
  lawyer: { en: "legal eagle", de: "Advokat" },
  machinist: { en: "CNC guy", th: "คุมเครื่องซีเอ็นซี, ช่างซีเอ็นซี" },
  "massage therapist": { en: "masseuse", de: "Masseuse, massieren", th: "นวดแผนไทย, นวดไทย, พนักงานนวด" },
  "medical assistant": { de: "Arzthilfe, Ordinationshilfe", th: "ผู้ช่วยหมอ" },
  nanny: {
    en: "mother's help, mind children, minding children, look after kids, looking after children, childminding",
    de: "Kinderfrau, Kinder hüten, Kinderbetreuung zu Hause, Leihoma",
    th: "เลี้ยงเด็ก, ดูแลเด็ก, รับเลี้ยงเด็ก, คนเลี้ยงเด็ก",
  },
  nurse: {
    en: "sister on the ward",
    de: "Schwester im Krankenhaus, Krankenschwester, Diplomkrankenschwester",
    th: "นางพยาบาล",
  },
  "office administrator": {
    en: "admin, pen pusher, office work, paperwork, desk job, office job",
    de: "Tippse, Bürohengst, Bürojob, Schreibtischjob, Aktenhengst",
    th: "งานเอกสาร, คีย์เอกสาร, สาวออฟฟิศ, งานออฟฟิศ",
  },
  receptionist: { en: "hotel reception, hotel desk", de: "Hotelempfang", th: "ต้อนรับโรงแรม" },
  "office receptionist": { en: "front desk job, reception", de: "Empfang", th: "รีเซปชั่น, นั่งเคาน์เตอร์" },
  "painter and decorator": {
    en: "decorator, painting houses",
    de: "Anstreicher, Tüncher, Weißeler, streichen",
    th: "ทาสี, ช่างสี, รับทาสี",
  },
  paediatrician: { en: "baby doctor, children's doctor", de: "Kinderdoktor", th: "หมอเด็ก" },
  paralegal: {
    en: "solicitor's secretary, solicitors secretary, lawyer's secretary",
    de: "Anwaltsgehilfe, Anwaltssekretärin",
  },
  "pest controller": { en: "rat catcher, rat man", de: "Rattenfänger, Desinfektor", th: "ฉีดปลวก, กำจัดปลวก" },
  physiotherapist: { en: "physio job", de: "Krankengymnastin", th: "กายภาพ" },
  plumber: { en: "gas man, fix pipes, boiler man", de: "Heizungsmann, Rohre verlegen", th: "ซ่อมท่อ, ช่างท่อ, ช่างซ่อมท่อ" },
  "police officer": { en: "copper, cop, bobby", de: "Schupo, Gendarm" },
  "postal worker": {
    en: "mailman, mail man, delivering letters",
    de: "Pöstler, Postler, Postfrau, Briefe austragen",
    th: "คนส่งจดหมาย, ส่งจดหมาย",
  },
  "production worker": {
    en: "factory hand, factory work, factory job, assembly line, mill hand, line work",
    de: "Fließband, Fabrikarbeit, in der Fabrik, Bandarbeiter, Akkordarbeiter, Fabrikler",
    th: "สาวโรงงาน, หนุ่มโรงงาน, คนงานโรงงาน, งานโรงงาน, ทำงานโรงงาน",
  },
  psychotherapist: { en: "shrink", th: "หมอจิตวิทยา" },
  "security guard": {
    en: "night watchman, nightwatchman, door staff, security",
    de: "Türsteher, Nachtwächter, Wachmann, Security",
    th: "ยาม, คนเฝ้าประตู, เฝ้าโกดัง, การ์ด",
  },
  "shop assistant": {
    en: "shop girl, checkout girl, till work, on the tills, shop job, stacking shelves, shelf stacking, shop floor",
    de: "Regale einräumen, Ladenmädchen, Kassiererin, an der Kasse, Kasse",
    th: "พนักงานขายห้าง, พนักงานขายในห้าง, พนักงานห้าง, ขายของในห้าง, ขายของ, ขายของหน้าร้าน, เฝ้าร้าน, คิดเงิน, คนขายของ",
  },
  "social worker": { de: "SozPäd, Soz-Päd, Sozpäd, Jugendamt", en: "child protection", th: "งานสังคมสงเคราะห์" },
  "software engineer": {
    en: "coding, techie, programming job",
    de: "programmieren, Coder, Programmierjob",
    th: "เขียนโปรแกรม, เขียนโค้ด, เขียนเว็บ",
  },
  tailor: {
    en: "sewing, sewing clothes, dressmaking, stitcher",
    de: "nähen, Änderungsschneiderei, Näherin",
    th: "เย็บผ้า, คนเย็บผ้า, ช่างเย็บผ้า",
  },
  "taxi driver": { en: "cabbie, cabby, cab driving", de: "Taxler, Taxilenker", th: "ขับแท็กซี่, ขับแกร็บ" },
  teacher: { en: "schoolmaster, schoolmistress, teach", de: "Pauker, Schulmeister, Lehrperson", th: "คุณครู, สอนหนังสือ" },
  "teaching assistant": {
    en: "TA, classroom help",
    de: "Schulhelfer",
    th: "ผู้ช่วยคุณครู",
  },
  "truck driver": {
    en: "cdl a, class a cdl, lorry driving, truckie, wagon driver, artic driver, long-haul driver",
    de: "Brummifahrer, Brummi, Trucker, Lasterfahrer, Lastwagenfahrer, Lastwagenchauffeur, Chauffeur Kat, Lkw-Lenker, Kapitän der Landstraße",
    th: "ขับรถบรรทุก, ขับสิบล้อ, คนขับสิบล้อ, คนขับรถสิบล้อ, ขับรถพ่วง, คนขับรถพ่วง, ขับเทรลเลอร์, คนขับรถเทรลเลอร์",
  },
  undertaker: { en: "gravedigger, funeral home", de: "Totengräber, Leichenwäscher", th: "งานศพ" },
  "vehicle technician": {
    en: "grease monkey, fix cars, fixing cars, car repairs, garage mechanic",
    de: "Autoschrauber, Schrauber, Autos reparieren, Kfz-Schlosser, Autoschlosser",
    th: "ซ่อมรถ, ซ่อมมอเตอร์ไซค์, อู่ซ่อมรถ",
  },
  veterinarian: { en: "animal doctor", de: "Tierdoktor, Viehdoktor", th: "หมอหมา, หมอสัตว์, หมอแมว" },
  waiter: {
    en: "waiting tables, waiting on tables, wait staff, table service",
    de: "Serviertochter, Saaltochter, Servierkraft, kellnern, Bedienung",
    th: "เสิร์ฟอาหาร, เสิร์ฟ, คนเสิร์ฟ",
  },
  "warehouse worker": {
    en: "packing boxes, packing, lifting and carrying, warehouse lad",
    de: "Kisten packen, Lagerjob",
    th: "คนงานโกดัง, งานโกดัง, แพ็คของ, แพ็คสินค้า, คนแพ็คของ, คนยกของ",
  },
  "waste collector": {
    en: "bin man, binman, bin men, dustbin man, garbage man, garbageman, garbage collector, trash collector, rubbish collector, bin lorry",
    de: "Müllmann, Müllabfuhr, Müllkutscher, Mistkübler",
    th: "คนเก็บขยะ, เก็บขยะ",
  },
  welder: { en: "welding", de: "schweißen, Schweisser", th: "เชื่อมเหล็ก, ช่างอ๊อก" },
};

/**
 * A listed name made ready for comparing. inPlainTitles takes one of two ways with it: a Thai name
 * is looked for by its pattern anywhere in the text, a name in another script word by word, with
 * room for endings. Either way, what was found gives place to `title`.
 */
interface EverydayName {
  /**
   * Folded like the search itself, or the two would not compare. Joined with blanks, they also
   * give the length that the lists are sorted by and that is held against the longest title in the
   * search. That goes for Thai names too, though these are not matched by their words.
   */
  words: readonly string[];
  /** Thai sets no spaces between the name and a word for who or what it is. */
  thai: RegExp | undefined;
  /**
   * The first title that the trade has in the language of the list the name comes from:
   * "Brummifahrer" is listed under `de`, so it becomes "Berufskraftfahrer" and not an English
   * title. It is empty where that language yields no title.
   */
  title: string;
}
/** "Walking dogs" before "dogs". */
const longestFirst = (names: typeof EVERYDAY_NAMES): readonly EverydayName[] =>
  TRADES.flatMap((trade) =>
    Object.entries(names[trade.name] ?? {}).flatMap(([language, list]) =>
      titlesIn(list).map((name) => ({
        words: wordsIn(fold(name)),
        thai: isThai(name) ? new RegExp(`(?:คน|งาน|รับ|พนักงาน)?${name}`) : undefined,
        title: titlesIn(trade[language as LanguageCode])[0] ?? "",
      })),
    ),
  ).sort((one, other) => other.words.join(" ").length - one.words.join(" ").length);

/**
 * Filled by the first call of inPlainTitles and kept for later ones, so that folding, sorting and
 * compiling the Thai patterns happen once; a change to the tables after that has no effect. The
 * two lists stay apart because names of work, such as "tiling", are left out where the search
 * already names a trade or a workplace, while names of people are tried in either case.
 */
let names: { ofPeople: readonly EverydayName[]; ofWork: readonly EverydayName[] } | undefined;

/** "Brummifahrerin" is a form of "Brummifahrer", and "Putz" none of "Putze". */
const isForm = (word: string, name: string) => word === name || (word.startsWith(name) && stem(word) === stem(name));

/** A search with the trade's own title in place of an everyday name, unless a longer part of it is a title already. */
export function inPlainTitles(typed: string): string {
  // Names are compared in this form, but `typed` is still needed beside it: the Thai patterns run
  // on the text as it was written, and a search without an everyday name goes back untouched.
  const folded = fold(typed);
  // The answer for a name that is not Thai is put together from these words, so what surrounds the
  // name comes back folded: "Brummifahrerin Graz" gives "Berufskraftfahrer graz".
  const words = wordsIn(folded);
  // Of "Autoschlosser" only the end is a title.
  const titles = partsOf(folded).filter(({ known, isGlued }) => known?.trade && (!isGlued || isThai(folded)));
  // Thai may set a space within a name: "พนักงานขาย ห้าง".
  const joined = typed.replace(/(?<=[\u0e00-\u0e7f]) +(?=[\u0e00-\u0e7f])/g, "");
  // Counted in characters with the blanks, the same measure as for the names below. The 0 stands
  // for a search without a title and lets any name pass that has a word in it. Where "investment
  // banker" is found as a title it counts 17, so the listed "Banker" with its 6 cannot replace a
  // part of it.
  const longestTitle = Math.max(0, ...titles.map(({ text }) => text.length));
  // Each list is sorted by itself, so a name for a person goes before even a longer name of work:
  // where both stand in one search, the person decides.
  names ??= { ofPeople: longestFirst(EVERYDAY_NAMES), ofWork: longestFirst(WORK_NAMES) };
  // A "care home" is more than care.
  const isNamed = titles.length > 0 || occupationOf(typed) !== undefined || titleAmong(words)?.isWorkplace;
  // Names of work join in only if the search names nothing yet: "tiling leeds" becomes "tiler
  // leeds", while "tiling shop manager" stays. They can simply follow the names of people, without
  // being sorted in among them, because a single title already makes `isNamed` true: whenever they
  // are tried, `longestTitle` is 0, and no name that has words ends the loop before their turn.
  for (const { words: name, thai, title } of [...names.ofPeople, ...(isNamed ? [] : names.ofWork)]) {
    // Within a list the names run from long to short, so after the first that is no longer than
    // the title the rest cannot be longer either, and the loop may end. At equal length the title
    // wins. The check has to come before the matching: a name without words has length 0 and ends
    // the loop here, whereas the word comparison below would find it at the very first word.
    if (name.join(" ").length <= longestTitle) break;
    if (thai) {
      // The text as typed goes first, so that its blanks survive where the name stands in one
      // piece. The joined text has lost the blanks between Thai letters throughout, and serves for
      // names that are written apart. The patterns must stay without a "g" flag: with it, `test`
      // would remember its place from one text to the next and could miss a name.
      const written = [typed, joined].find((one) => thai.test(one));
      // The pattern also takes in a word such as "คน" right before the name, so that no remnant of
      // it is left in front of the title. The blanks set the title off from letters that touched
      // the name, and come on top of those already there: for "คนงานโกดัง ระยอง" the answer begins
      // with a blank and has two before "ระยอง".
      if (written !== undefined) return written.replace(thai, ` ${title} `);
      // A Thai name is judged by its pattern alone: without this, one that was not found would go
      // on to the comparison of words.
      continue;
    }
    // The first place from which all the name's words follow one another, each as it is or as a
    // form of it. Past the end of the search "" stands in, which is a form of no word, so a name
    // of two words cannot match at the last one. In "Brummifahrerin Graz" the name "brummifahrer"
    // fits at 0, since the first word begins with it and has the same stem.
    const at = words.findIndex((_, from) => name.every((word, next) => isForm(words[from + next] ?? "", word)));
    // 0 is a hit as well, for a name that opens the search. As many words as the name has give way
    // to the title, which may itself have several, and the first name found settles the answer: a
    // second one further on stays as it is.
    if (at >= 0) return words.toSpliced(at, name.length, title).join(" ");
  }
  // Also reached when the loop ends early because of a long title. The text keeps its capitals and
  // signs here: "Putz" comes back as "Putz", not in folded form.
  return typed;
}
