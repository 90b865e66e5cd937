/*
 * Covers work with customers and travellers, by phone, at a desk, on tour or on board, as static
 * rows. customer adviser is a meeting point between tables: shop assistant in RETAIL and both
 * salesperson and customer success manager in SALES name it in near, and it names the first two in
 * return. Changing that key therefore touches several files. Within this table travel adviser
 * leads to customer adviser and tour guide, and tour guide has no near list, so a walk can simply
 * end there.
 */
import type { TradeRow } from "../trade";

/**
 * "steward" alone belongs to flight attendant, but "event steward" is a security guard in SECURITY
 * and "shop steward" a union representative in PUBLIC, so comparing only the last word of a title
 * would pick the wrong trade. In the same way "museum guide" is here and "museum attendant" is in
 * SECURITY. Both spellings are listed where they differ, as in adviser and advisor or call centre
 * and call center, and work.en repeats the second pair because it is a separate list. Strings such
 * as "hôtesse de l'air" hold an apostrophe, which double quotes allow without escaping.
 */
export const SERVICE: Readonly<Record<string, TradeRow>> = {
  "customer adviser": {
    untrained: true,
    en: `
      customer adviser, customer advisor, customer service adviser, customer service advisor,
      customer service representative, customer service agent, customer service assistant, customer service manager,
      customer service specialist, customer service team lead, customer support agent, customer support specialist,
      customer support representative, customer support team lead, call centre agent, call center agent,
      call centre operator, telephone operator, switchboard operator, customer care agent,
      customer relations officer, contact centre agent, customer service officer, telephonist, complaints handler,
      customer care representative, call handler, customer service executive`,
    de: `
      Kundenberater, Kundenbetreuer, Kundenservice-Mitarbeiter, Callcenter-Agent, Sachbearbeiter Kundenservice,
      Kundendienstmitarbeiter, Telefonist, Kundenservicemitarbeiter, Kaufmann für Dialogmarketing,
      Servicefachkraft für Dialogmarketing, Teamleitung Kundenservice, Servicemitarbeiter Callcenter,
      Reklamationsbearbeiter, Call-Center-Agent, Kundendienstleiter`,
    th: `
      เจ้าหน้าที่บริการลูกค้า, พนักงานบริการลูกค้า, เจ้าหน้าที่ลูกค้าสัมพันธ์, พนักงานคอลเซ็นเตอร์,
      เจ้าหน้าที่คอลเซ็นเตอร์, พนักงานรับโทรศัพท์, แอดมินเพจ, แอดมินตอบแชท`,
    fr: "conseiller clientèle, téléconseiller",
    es: "agente de atención al cliente, teleoperador",
    work: {
      en: "customer service, customer support, customer care, call centre, call center",
      de: "Kundenservice, Kundendienst, Kundenbetreuung, Kundenberatung, Callcenter",
      th: "บริการลูกค้า, ลูกค้าสัมพันธ์",
    },
    near: ["office administrator", "receptionist", "shop assistant", "salesperson"],
    shows: ["Customer service"],
  },
  "travel adviser": {
    en: `
      travel adviser, travel agent, travel consultant, tour operator, travel agency manager, tourism officer,
      tourist information officer, ticketing agent, destination manager, tourism manager, tour coordinator,
      travel counsellor, travel advisor`,
    de: `
      Reiseberater, Reiseverkehrskaufmann, Tourismuskaufmann, Reisebürokaufmann, Tourismusmanager, Touristiker,
      Reiseveranstalter, Reisebüroleiter, Touristinformation`,
    th: `
      เจ้าหน้าที่ขายทัวร์, พนักงานบริษัททัวร์, เจ้าหน้าที่การท่องเที่ยว, เจ้าหน้าที่จองตั๋ว, พนักงานขายทัวร์,
      เจ้าหน้าที่ท่องเที่ยว`,
    fr: "agent de voyages",
    es: "agente de viajes",
    work: { en: "tourism, tourism management", de: "Tourismus, Touristik", th: "การท่องเที่ยว" },
    near: ["customer adviser", "receptionist", "tour guide"],
    shows: ["Travel sales"],
  },
  "tour guide": {
    en: `
      tour guide, tourist guide, city guide, museum guide, tour leader, tour manager, holiday rep,
      holiday representative, safari guide, trek leader, expedition leader, gallery guide, holiday animator,
      entertainment team member, tour escort`,
    de: `
      Reiseleiter, Stadtführer, Gästeführer, Fremdenführer, Museumsführer, Animateur, Touristenführer,
      Reisebegleiter`,
    th: "มัคคุเทศก์, ไกด์, ไกด์ทัวร์, ไกด์นำเที่ยว, หัวหน้าทัวร์",
    fr: "guide touristique, accompagnateur de voyages",
    es: "guía turístico, animador turístico",
    shows: ["Tour guiding"],
  },
  "flight attendant": {
    en: `
      flight attendant, cabin crew, cabin crew member, air hostess, air steward, air stewardess, stewardess, purser,
      cabin attendant, cabin manager, steward, ship steward, cruise ship steward, yacht steward, yacht stewardess`,
    de: "Flugbegleiter, Steward, Stewardess, Purser, Purserette, Schiffssteward",
    th: "พนักงานต้อนรับบนเครื่องบิน, ลูกเรือ, แอร์โฮสเตส, สจ๊วตบนเครื่องบิน",
    fr: "hôtesse de l'air, personnel navigant",
    es: "auxiliar de vuelo, azafata, tripulante de cabina",
    near: ["waiter", "receptionist"],
    shows: ["Cabin service"],
  },
};
