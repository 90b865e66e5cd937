/*
 * Describes nursing and care trades, and adds to the multilingual titles some facts that set the
 * rows apart: `licensed` on nurse, geriatric nurse and midwife, `untrained` on care assistant, and
 * `kinds` that divide a trade into settings. A flag is left out where it doesn't apply, not
 * written as false, so readers must treat absence as a normal case. The rows lean on each other by
 * key: nurse has geriatric nurse as `close`, and nursing assistant has care assistant, while the
 * looser `near` also reaches trades outside this table, such as "paramedic".
 */
import type { TradeRow } from "../trade";

/**
 * Unlike the title fields, a `kinds` string mixes languages: one nurse entry runs from "intensive
 * care" through "Intensiv" to "réanimation", so each string is one setting and splitting it in two
 * would make two settings. Kinds only make sense within their row, since "home visits" and
 * "ambulant" occur under both nurse and care assistant. Some words are deliberately usable twice:
 * "OP-Pfleger" is a nurse title and also part of the theatre kind, and "Pflegeheim" is in care
 * assistant's `workplace` and its second kind, so changing one copy leaves the other as it was.
 * Repeated `shows` phrases such as "Patient care" need identical spelling to stay one value.
 */
export const NURSING: Readonly<Record<string, TradeRow>> = {
  nurse: {
    en: `
      nurse, registered nurse, staff nurse, charge nurse, ward nurse, ward manager, ward sister, nursing sister,
      matron, RN, licensed practical nurse, LPN, nurse practitioner, community nurse, district nurse, school nurse,
      practice nurse, director of nursing, nurse manager, RGN, RMN`,
    de: `
      Krankenpfleger, Krankenschwester, Pfleger, Gesundheits- und Krankenpfleger,
      Gesundheits- und Kinderkrankenpfleger, Pflegefachkraft, Pflegefachmann, Pflegefachperson, Intensivpfleger,
      Stationsleitung, Stationsleiter, Pflegedienstleitung, Pflegedirektor, Praxisanleiter, Fachkrankenpfleger,
      OP-Pfleger, OP-Schwester, Pflegekraft, GuK, GKP, PFK, PDL`,
    th: "พยาบาล, พยาบาลวิชาชีพ, หัวหน้าหอผู้ป่วย, หัวหน้าพยาบาล, พยาบาลเทคนิค",
    fr: "infirmier, infirmier diplômé d'état, cadre de santé",
    es: "enfermero, enfermera, supervisor de enfermería",
    work: { en: "nursing", de: "Krankenpflege, Pflegedienst, Gesundheits- und Krankenpflege", es: "enfermería" },
    kinds: [
      "children, child, paediatric, pediatric, Kinder, Pädiatrie, เด็ก, กุมาร, pédiatrie, pediatría",
      "theatre, theater, operating room, scrub, OP, OP-Pfleger, ห้องผ่าตัด, bloc opératoire, quirófano",
      "intensive care, critical care, ICU, ITU, Intensiv, ไอซียู, วิกฤต, réanimation, cuidados intensivos",
      "emergency, A&E, Notaufnahme, Notfall, ฉุกเฉิน, urgences, urgencias",
      "community, district, home visits, ambulant, ชุมชน, เยี่ยมบ้าน",
      "dialysis, renal, Dialyse, ไตเทียม, ฟอกไต",
    ],
    close: ["geriatric nurse"],
    near: ["care assistant", "midwife", "paramedic", "nursing assistant"],
    licensed: true,
    shows: ["Patient care"],
  },
  "geriatric nurse": {
    en: "geriatric nurse, aged care nurse, care home nurse",
    de: "Altenpfleger, Seniorenpfleger, Wohnbereichsleitung, Heimleitung, Heimleiter",
    th: "พยาบาลผู้สูงอายุ",
    work: { en: "geriatric care", de: "Altenpflege" },
    near: ["care assistant", "nursing assistant"],
    licensed: true,
    shows: ["Patient care", "Elderly care", "Personal care"],
  },
  "nursing assistant": {
    en: `
      nursing assistant, nurse aide, nurse's aide, certified nursing assistant, CNA, nursing auxiliary,
      healthcare assistant, health care assistant, healthcare support worker, HCA, ward assistant,
      patient care assistant, patient care technician`,
    de: `
      Pflegehelfer, Krankenpflegehelfer, Altenpflegehelfer, Pflegeassistent, Pflegeassistenz, Pflegefachassistent,
      Pflegehilfskraft, Stationshilfe, Stationsassistent, Nachtwache`,
    th: "ผู้ช่วยพยาบาล, ผู้ช่วยเหลือคนไข้, พนักงานช่วยการพยาบาล",
    fr: "aide-soignant",
    es: "auxiliar de enfermería",
    close: ["care assistant"],
    shows: ["Personal care"],
  },
  "hospital porter": {
    en: "hospital porter, hospital orderly, patient transport porter",
    de: "Patientenbegleiter, Patientenbegleitservice, Mitarbeiter Patiententransport",
    th: "พนักงานเปล, เจ้าหน้าที่เปล",
    fr: "brancardier",
    es: "celador",
    near: ["nursing assistant"],
  },
  "care assistant": {
    untrained: true,
    en: `
      care assistant, carer, caregiver, care worker, home carer, home care worker, home health aide,
      personal care assistant, live-in carer, domiciliary care worker, care home deputy manager, care home manager,
      care coordinator, personal care aide`,
    de: `
      Betreuungskraft, Alltagsbegleiter, Betreuungsassistent, Seniorenbetreuer, Pflegehilfe, Hauspfleger,
      Persönlicher Assistent, Demenzbetreuer`,
    th: "ผู้ดูแลผู้สูงอายุ, ผู้ดูแลผู้ป่วย, พนักงานดูแลผู้สูงอายุ, คนดูแลผู้สูงอายุ, คนดูแลคนแก่",
    fr: "auxiliaire de vie",
    es: "gerocultor, cuidador",
    workplace: {
      en: "care home, nursing home, residential home",
      de: "Altenheim, Altersheim, Pflegeheim, Seniorenheim",
      th: "บ้านพักคนชรา",
    },
    kinds: [
      "home visits, home care, domiciliary, ambulant, mobile Pflege, เยี่ยมบ้าน",
      `care home, nursing home, residential, dementia unit, Altenheim, Altersheim, Pflegeheim, Seniorenheim, Wohnbereich,
        บ้านพักคนชรา`,
    ],
    near: ["support worker"],
    shows: ["Personal care"],
  },
  midwife: {
    en: "midwife, community midwife",
    de: "Hebamme, Entbindungspfleger",
    th: "ผดุงครรภ์, พยาบาลผดุงครรภ์",
    fr: "sage-femme",
    es: "matrona",
    work: { en: "midwifery" },
    licensed: true,
    shows: ["Midwifery", "Patient care"],
  },
};
