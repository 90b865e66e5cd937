/*
 * Tells apart the people who teach, train, judge, play or watch over sport. Many of the titles end
 * in the same few words, such as coach, instructor or teacher, which do not say what is taught, so
 * whole phrases are listed: "surf instructor" and "ski instructor" lead to different keys. near
 * knits the rows together. Several point to "sports coach", the broadest of these trades, and
 * others lead out of the table, as "diver" does, whose row is in TRAVEL. Nothing here is called; a
 * reader takes a row by its key and follows near to further keys.
 */
import type { TradeRow } from "../trade";

/**
 * Rows may have gaps: "dance teacher", "sports scientist" and "lifeguard" have no fr or es, and
 * reading those gives undefined, not an empty text. The key type is plain string, so a misspelled
 * key compiles and also finds undefined. Variants that forms.ts levels need no entry: fold() turns
 * "Fußballtrainer" and "Fussballtrainer" alike into "fussballtrainer", and stem() turns
 * "monitrice" into "moniteur" by putting "teur" for "trice". An apostrophe is dropped without a
 * gap, so "moniteur d'équitation" folds to two words, "moniteur dequitation". near runs one way:
 * "swimming teacher" names "lifeguard", which names only "sports coach".
 */
export const SPORT: Readonly<Record<string, TradeRow>> = {
  "yoga teacher": {
    en: `
      yoga teacher, yoga instructor, pilates teacher, pilates instructor, meditation teacher, mindfulness teacher,
      tai chi teacher`,
    de: "Yogalehrer, Yoga-Lehrer, Pilatestrainer, Pilateslehrer, Meditationslehrer, Entspannungstrainer",
    th: "ครูสอนโยคะ, ครูโยคะ, ครูพิลาทิส, ครูสอนพิลาทิส",
    fr: "professeur de yoga",
    es: "profesor de yoga",
    near: ["fitness trainer"],
  },
  "fitness trainer": {
    en: `
      fitness trainer, fitness instructor, personal trainer, gym instructor, gym manager, aerobics instructor,
      group exercise instructor, strength and conditioning coach, fitness coach, fitness manager`,
    de: `
      Fitnesstrainer, Fitness-Trainer, Personal Trainer, Fitnessökonom, Fitnesskaufmann,
      Kaufmann für Sport und Fitness, Kaufmann Sport Fitness, Gesundheitstrainer`,
    th: "เทรนเนอร์ฟิตเนส, ครูฝึกฟิตเนส, เทรนเนอร์ส่วนตัว, เทรนเนอร์",
    fr: "coach sportif",
    es: "entrenador personal",
    near: ["sports coach"],
  },
  "sports coach": {
    en: `
      sports coach, football coach, athletics coach, basketball coach, rugby coach, cricket coach, volleyball coach,
      hockey coach, athletic coach, sports development officer, sports instructor, soccer coach, gymnastics coach`,
    de: `
      Sporttrainer, Fußballtrainer, Übungsleiter, Jugendtrainer, Handballtrainer, Leichtathletiktrainer,
      Vereinstrainer, Turntrainer, Sportreferent`,
    th: "โค้ชฟุตบอล, ผู้ฝึกสอนกีฬา, โค้ชกีฬา, ครูฝึกกีฬา, โค้ชวอลเลย์บอล",
    fr: "entraîneur sportif, éducateur sportif",
    es: "entrenador deportivo, entrenador de fútbol",
    near: ["sports scientist"],
  },
  "swimming teacher": {
    en: "swimming teacher, swimming instructor, swim instructor, swimming coach, aqua aerobics instructor",
    de: "Schwimmlehrer, Schwimmtrainer",
    th: "ครูสอนว่ายน้ำ, โค้ชว่ายน้ำ",
    fr: "maître-nageur",
    es: "monitor de natación",
    near: ["lifeguard", "sports coach"],
  },
  "tennis coach": {
    en: "tennis coach, tennis instructor, badminton coach, golf coach, golf professional, golf instructor, padel coach",
    de: "Tennislehrer, Tennistrainer, Golflehrer, Badmintontrainer",
    th: "ครูสอนเทนนิส, โปรกอล์ฟ, ครูสอนกอล์ฟ, โค้ชแบดมินตัน",
    fr: "professeur de tennis, professeur de golf",
    es: "profesor de tenis, profesor de golf",
    near: ["sports coach"],
  },
  "riding instructor": {
    en: "riding instructor, horse riding instructor, riding teacher",
    de: "Reitlehrer, Voltigierlehrer",
    th: "ครูสอนขี่ม้า",
    fr: "moniteur d'équitation",
    es: "profesor de equitación",
    near: ["horse groom"],
  },
  "martial arts instructor": {
    en: `
      martial arts instructor, boxing coach, karate instructor, judo coach, self-defence instructor,
      Muay Thai trainer, martial arts teacher`,
    de: "Kampfsportlehrer, Kampfsporttrainer, Boxtrainer, Karatelehrer, Judotrainer, Selbstverteidigungstrainer",
    th: "ครูมวย, ครูสอนมวยไทย, ครูสอนเทควันโด, เทรนเนอร์มวย",
    fr: "professeur d'arts martiaux",
    es: "instructor de artes marciales",
    near: ["fitness trainer", "sports coach"],
  },
  referee: {
    en: "referee, umpire, sports official, match official",
    de: "Schiedsrichter, Kampfrichter",
    th: "กรรมการกีฬา, ผู้ตัดสินกีฬา",
    fr: "arbitre",
    es: "árbitro",
    near: ["sports coach"],
  },
  "sports scientist": {
    en: "sports scientist, exercise physiologist, sports manager, kinesiologist",
    de: "Sportwissenschaftler, Sportmanager, Sportökonom, Sporttherapeut, Bewegungstherapeut",
    th: "นักวิทยาศาสตร์การกีฬา, ผู้จัดการทีมกีฬา",
    work: { en: "sports science, sport management", de: "Sportwissenschaft, Sportmanagement", th: "วิทยาศาสตร์การกีฬา" },
    near: ["fitness trainer", "physiotherapist"],
  },
  "ski instructor": {
    en: "ski instructor, ski teacher, snowboard instructor",
    de: "Skilehrer, Snowboardlehrer",
    th: "ครูสอนสกี",
    fr: "moniteur de ski",
    es: "monitor de esquí",
    near: ["outdoor instructor"],
  },
  "outdoor instructor": {
    en: `
      outdoor instructor, outdoor activities instructor, mountain guide, climbing instructor, adventure guide,
      outdoor education instructor, rafting guide, outdoor guide`,
    de: "Bergführer, Kletterlehrer, Erlebnispädagoge, Outdoortrainer, Wanderführer, Klettertrainer",
    th: "ครูสอนปีนผา, ไกด์เดินป่า",
    fr: "guide de haute montagne, moniteur d'escalade",
    es: "guía de montaña, monitor de escalada",
    near: ["sports coach", "tour guide"],
  },
  "water sports instructor": {
    en: `
      surf instructor, surf teacher, sailing instructor, kitesurf instructor, water sports instructor,
      windsurfing instructor, kayak instructor`,
    de: "Surflehrer, Segellehrer, Kitelehrer, Wassersportlehrer",
    th: "ครูสอนเซิร์ฟ, ครูสอนเรือใบ, ครูสอนกีฬาทางน้ำ",
    fr: "moniteur de voile, moniteur de surf",
    es: "instructor de surf, monitor de vela",
    near: ["diving instructor", "swimming teacher"],
  },
  "diving instructor": {
    en: `
      diving instructor, dive instructor, scuba instructor, scuba diving instructor, divemaster, dive master,
      PADI instructor`,
    de: "Tauchlehrer, Divemaster",
    th: "ครูสอนดำน้ำ, ไดฟ์มาสเตอร์",
    fr: "moniteur de plongée",
    es: "instructor de buceo",
    near: ["sports coach", "diver"],
  },
  "dance teacher": {
    en: "dance teacher, dance instructor, ballet teacher, zumba instructor",
    de: "Tanzlehrer, Tanzpädagoge, Ballettlehrer",
    th: "ครูสอนเต้น, ครูสอนบัลเลต์, ครูนาฏศิลป์",
    near: ["dancer", "fitness trainer"],
  },
  athlete: {
    en: `
      athlete, professional athlete, footballer, professional footballer, jockey, racing driver, boxer,
      e-sports player, cyclist`,
    de: "Profisportler, Leistungssportler, Fußballprofi, Profifußballer, Jockey, Rennfahrer, Sportsoldat, Radprofi",
    th: "นักกีฬา, นักฟุตบอล, นักมวย",
    fr: "sportif professionnel, footballeur",
    es: "deportista profesional, futbolista",
    near: ["sports coach"],
  },
  lifeguard: {
    en: `
      lifeguard, pool attendant, beach lifeguard, leisure centre assistant, leisure assistant,
      leisure centre manager, recreation assistant`,
    de: "Rettungsschwimmer, Bademeister, Schwimmmeister, Fachangestellter für Bäderbetriebe, Schwimmbadleiter",
    th: "ไลฟ์การ์ด, พนักงานสระว่ายน้ำ, เจ้าหน้าที่ช่วยชีวิตทางน้ำ",
    near: ["sports coach"],
  },
};
