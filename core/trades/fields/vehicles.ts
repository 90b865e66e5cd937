/*
 * Covers the trades around cars, aircraft and bicycles: repairing, painting, servicing and selling
 * them. Mechanics are split by what they work on, while the service desk and the showroom have
 * rows of their own. near links the two sides, since "service adviser" names both "car
 * salesperson" and "vehicle technician". The technician's row is the widest, from lorries to
 * tyres, and tells these apart through kinds instead of further keys. Only "aircraft mechanic" is
 * marked licensed here.
 */
import type { TradeRow } from "../trade";

/**
 * In kinds, an array entry is one kind, and the commas inside it part its names in several
 * languages: "HGV, lorry" and "Lkw" share an entry, and the technician's row has four. Splitting
 * an entry would turn names for one thing into separate kinds. Titles that stem() cannot bring
 * together stand side by side: "salesmen" and "salesman" both become "salesma", but "saleswoman"
 * becomes "saleswoma" and "salesperson" becomes "salesperso". In Thai, fold() drops the mark above
 * the last letter of "เซลล์" and "เซลส์", yet their consonants still differ, so both spellings are
 * listed.
 */
export const VEHICLES: Readonly<Record<string, TradeRow>> = {
  "vehicle technician": {
    en: `
      vehicle technician, car mechanic, auto mechanic, automotive technician, mechanic, motor mechanic,
      workshop manager, diesel mechanic, HGV mechanic, motorcycle mechanic, tyre fitter, MOT tester,
      auto electrician`,
    de: `
      Kfz-Mechatroniker, Kfz-Mechaniker, Automechaniker, Automechatroniker, Kraftfahrzeugmechatroniker, Kfz-Meister,
      Kfz-Techniker, Kfz-Elektriker, Zweiradmechaniker, Zweiradmechatroniker, Nutzfahrzeugmechatroniker,
      Land- und Baumaschinenmechatroniker, Landmaschinenmechaniker, Reifenmonteur, Werkstattmeister,
      Werkstattleiter`,
    th: "ช่างยนต์, ช่างซ่อมรถยนต์, ช่างซ่อมรถ, ช่างมอเตอร์ไซค์, หัวหน้าช่างยนต์, ช่างเครื่องยนต์, ช่างดีเซล",
    fr: "mécanicien automobile, garagiste",
    es: "mecánico de automóviles, mecánico",
    work: { en: "vehicle servicing, automotive", de: "Kfz" },
    kinds: [
      "HGV, lorry, lorries, truck, Nutzfahrzeug, Lkw, รถบรรทุก",
      "motorcycle, motorbike, Zweirad, Motorrad, มอเตอร์ไซค์",
      "tyre, tire, Reifen, ยางรถ",
      "agricultural, tractor, Landmaschinen, Baumaschinen, รถไถ",
    ],
    near: ["car body repairer", "maintenance technician"],
    shows: ["Vehicle repair", "Vehicle servicing"],
  },
  "car body repairer": {
    en: `
      car body repairer, panel beater, vehicle body repairer, body shop technician, car painter, vehicle painter,
      auto body technician`,
    de: "Karosseriebauer, Karosserie- und Fahrzeugbaumechaniker, Fahrzeuglackierer, Autolackierer, Karosserielackierer",
    th: "ช่างเคาะพ่นสี, ช่างพ่นสีรถยนต์, ช่างตัวถัง",
    fr: "carrossier",
    es: "chapista",
    shows: ["Body repair"],
  },
  "aircraft mechanic": {
    en: `
      aircraft mechanic, aircraft engineer, aircraft technician, aircraft maintenance engineer,
      aircraft maintenance technician, avionics technician, aviation mechanic, licensed aircraft engineer`,
    de: "Fluggerätmechaniker, Flugzeugmechaniker, Fluggerätelektroniker, Flugzeugbauer",
    th: "ช่างซ่อมบำรุงอากาศยาน, ช่างอากาศยาน, ช่างเครื่องบิน",
    fr: "mécanicien aéronautique",
    near: ["vehicle technician", "maintenance technician"],
    licensed: true,
    shows: ["Aircraft maintenance"],
  },
  "bicycle mechanic": {
    en: "bicycle mechanic, bike mechanic, cycle mechanic",
    de: "Fahrradmechaniker, Fahrradmonteur",
    th: "ช่างซ่อมจักรยาน",
    near: ["vehicle technician"],
    shows: ["Bicycle repair"],
  },
  "service adviser": {
    en: `
      service advisor, service adviser, vehicle service advisor, parts advisor, parts manager`,
    de: "Kfz-Serviceberater, Serviceberater Kfz, Teiledienstleiter",
    th: "ที่ปรึกษางานบริการรถยนต์",
    near: ["car salesperson", "vehicle technician"],
  },
  "car salesperson": {
    en: `
      car salesperson, car salesman, car saleswoman, car sales executive, car sales consultant, car sales advisor,
      vehicle sales executive, car sales manager, car dealer, automotive sales consultant`,
    de: "Automobilverkäufer, Autoverkäufer, Automobilkaufmann, Automobilberater, Autohändler, Verkaufsleiter Automobile",
    th: `
      ที่ปรึกษาการขายรถยนต์, พนักงานขายรถยนต์, พนักงานขายรถ, เซลล์ขายรถ, เซลส์ขายรถ, เซลล์รถ, เซลล์รถยนต์, เซลส์รถยนต์,
      ผู้จัดการฝ่ายขายรถยนต์`,
    fr: "vendeur automobile",
    es: "vendedor de coches",
    work: { en: "car sales, vehicle sales", de: "Automobilverkauf", th: "ขายรถยนต์" },
    near: ["salesperson"],
    shows: ["Vehicle sales"],
  },
};
