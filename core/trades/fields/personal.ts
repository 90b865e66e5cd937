/*
 * Collects household, funeral, gaming, leisure, street and casual jobs, trades with little in
 * common, which is why the rows hardly refer to one another. None of the `near` keys used here is
 * a key of this table; "care assistant", for example, is a row of the nursing table, so the links
 * work only once the tables are looked up together. Undertaker, homemaker and fortune teller have
 * no links at all, and a reader must accept that as an ordinary row. Titles are given in all five
 * languages throughout, while `work` appears for waste collector alone.
 */
import type { TradeRow } from "../trade";

/**
 * Several titles here resemble ones filed elsewhere, and only the full wording keeps them apart.
 * "Maternity nurse" is a nanny title, though "nurse" alone is a row in the nursing table;
 * "recycling centre operative" goes to waste collector, while "recycling operative" is listed
 * under production worker in manufacturing. Before adding a title, search the other tables for it,
 * because the compiler rejects a repeated key within one literal but can't see the same title in
 * two strings. If tables are merged by spreading, a key used in two of them keeps only the later
 * row. Keys with spaces or hyphens, such as "odd-job worker", need their quotes.
 */
export const PERSONAL: Readonly<Record<string, TradeRow>> = {
  nanny: {
    en: `
      nanny, babysitter, au pair, governess, childcare provider, live-in nanny, maternity nurse, mother's help,
      nanny housekeeper, baby sitter`,
    de: "Kindermädchen, Babysitter, Au-pair, Kinderfrau, Gouvernante, Nanny, Leihoma",
    th: "พี่เลี้ยงเด็ก, คนเลี้ยงเด็ก, พนักงานเลี้ยงเด็ก, ออแพร์",
    fr: "nounou, garde d'enfants, assistante maternelle, baby-sitter",
    es: "niñera, canguro, au pair",
    near: ["housekeeper", "care assistant"],
    shows: ["Childcare"],
  },
  undertaker: {
    en: `
      undertaker, funeral director, embalmer, mortician, funeral arranger, gravedigger, funeral assistant,
      funeral service assistant, crematorium technician, mortuary assistant, cemetery worker`,
    de: `
      Bestatter, Bestattungsfachkraft, Totengräber, Bestattungshelfer, Sargträger, Thanatopraktiker,
      Bestattungsgehilfe`,
    th: "สัปเหร่อ, พนักงานจัดพิธีศพ",
    fr: "conseiller funéraire, thanatopracteur, croque-mort",
    es: "tanatopractor, empleado de funeraria, enterrador",
  },
  homemaker: {
    en: `
      homemaker, housewife, househusband, stay-at-home parent, stay-at-home mum, stay-at-home mom, stay-at-home dad,
      full-time parent, family carer`,
    de: "Hausfrau, Hausmann, Pflegender Angehöriger, Familienmanager",
    th: "แม่บ้านดูแลครอบครัว, พ่อบ้าน",
    fr: "femme au foyer, mère au foyer, père au foyer",
    es: "ama de casa, amo de casa",
  },
  croupier: {
    en: `
      croupier, casino dealer, betting shop assistant, bookmaker, casino host, betting clerk, gaming supervisor,
      bingo caller, casino manager`,
    de: "Croupier, Spielhallenaufsicht, Buchmacher, Spielhallenmitarbeiter, Spielhallenleiter",
    th: "พนักงานคาสิโน, เจ้ามือคาสิโน",
    fr: "croupier",
    es: "crupier",
    near: ["waiter", "shop assistant"],
  },
  "leisure attendant": {
    en: `
      cinema assistant, amusement park attendant, ride operator, theme park attendant, usher, cloakroom attendant,
      cinema manager, front of house assistant, zoo attendant, funfair worker`,
    de: "Kinomitarbeiter, Platzanweiser, Garderobenkraft, Schausteller, Einlasser, Freizeitparkmitarbeiter, Kinoleiter",
    th: "พนักงานโรงภาพยนตร์, พนักงานสวนสนุก",
    fr: "ouvreur, agent d'accueil de loisirs",
    es: "acomodador",
    near: ["waiter", "ticket clerk"],
  },
  "fortune teller": {
    en: "astrologer, fortune teller, tarot reader, psychic",
    de: "Astrologe, Wahrsager, Kartenleger",
    th: "หมอดู, นักโหราศาสตร์, โหร",
    fr: "voyant, astrologue",
    es: "astrólogo, vidente",
  },
  "waste collector": {
    en: `
      refuse collector, waste collector, street cleaner, street sweeper, garbage collector, bin man,
      recycling worker, dustman, sanitation worker, waste operative, recycling centre operative`,
    de: "Müllwerker, Müllmann, Straßenreiniger, Müllentsorger, Stadtreiniger, Straßenkehrer, Abfallwerker",
    th: "พนักงานเก็บขยะ, พนักงานกวาดถนน, คนเก็บขยะ, คนกวาดถนน",
    fr: "éboueur, balayeur",
    es: "basurero, barrendero",
    work: { en: "refuse collection, waste collection", de: "Müllabfuhr, Abfallentsorgung", th: "เก็บขยะ" },
    near: ["cleaner"],
    shows: ["Waste collection"],
  },
  "odd-job worker": {
    en: `
      odd-job person, odd job man, errand runner, leaflet distributor, newspaper deliverer, newspaper carrier,
      meter reader, paper boy, leafleter, flyer distributor, promoter, day labourer, vending machine attendant,
      casual worker`,
    de: `
      Prospektverteiler, Zeitungszusteller, Zeitungsausträger, Zählerableser, Tagelöhner, Flyerverteiler, Promoter,
      Automatenbefüller, Gelegenheitsarbeiter`,
    th: "พนักงานแจกใบปลิว, พนักงานจดมิเตอร์, รับจ้างทั่วไป, รับจ้าง",
    fr: "distributeur de prospectus, homme à tout faire",
    es: "repartidor de publicidad, lector de contadores",
    near: ["delivery driver"],
  },
};
