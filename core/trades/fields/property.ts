/*
 * Supplies the titles for running, letting, selling and looking after buildings, as static rows
 * keyed by trade. The rows form a one-way chain through close and near: facilities manager leads
 * to property manager, then to estate agent, and from there to salesperson, which is a key of
 * SALES. A lookup that follows these links therefore has to reach beyond this table.
 */
import type { TradeRow } from "../trade";

/**
 * Trades here share many words, so the whole title decides the row: "real estate manager" belongs
 * to property manager, "real estate agent" to estate agent, and the bare "real estate" is a work
 * term of estate agent. Shortening a title to its common part would blur those rows. facilities
 * manager puts property manager in close and leaves it out of near, so code reading near alone
 * does not see that link. Language fields are optional in practice: facilities manager has no fr
 * or es, and property manager has no work.
 */
export const PROPERTY: Readonly<Record<string, TradeRow>> = {
  "facilities manager": {
    en: `
      facilities manager, facility manager, head of facilities, building manager, estate manager, estates manager,
      facilities coordinator, facilities assistant`,
    de: `
      Facility-Manager, Objektmanager, Objektleiter, Gebäudemanager, Leitung Facility-Management, Objektbetreuer,
      Technischer Objektleiter`,
    th: "ผู้จัดการอาคาร, เจ้าหน้าที่อาคาร, ผู้จัดการอาคารและสถานที่",
    work: { en: "facility management, facilities", de: "Facility-Management, Gebäudemanagement" },
    close: ["property manager"],
    near: ["site manager", "caretaker"],
    shows: ["Facility management"],
  },
  "property manager": {
    en: `
      property manager, property administrator, lettings manager, housing manager, housing officer, leasing manager,
      block manager, real estate manager, tenancy officer, leasing consultant, relocation manager, appraiser,
      land developer`,
    de: `
      Immobilienverwalter, Hausverwalter, Immobilienmanager, WEG-Verwalter, Mietverwalter, Property Manager,
      Asset Manager Immobilien`,
    th: "ผู้จัดการนิติบุคคล, ผู้จัดการหมู่บ้าน, เจ้าหน้าที่นิติบุคคล, ผู้จัดการอสังหาริมทรัพย์",
    fr: "gestionnaire immobilier",
    es: "administrador de fincas",
    near: ["estate agent"],
    shows: ["Property management"],
  },
  "estate agent": {
    en: `
      estate agent, real estate agent, letting agent, lettings negotiator, sales negotiator, realtor,
      real estate broker, property consultant, property valuer, real estate appraiser`,
    de: "Immobilienmakler, Makler, Immobilienkaufmann, Immobilienberater, Immobilienbewerter, Immobilienfachwirt",
    th: "นายหน้าอสังหาริมทรัพย์, นายหน้าขายบ้าน, ที่ปรึกษาอสังหาริมทรัพย์, พนักงานขายโครงการ, พนักงานขายบ้าน",
    fr: "agent immobilier",
    es: "agente inmobiliario",
    work: { en: "real estate", de: "Immobilien", th: "อสังหาริมทรัพย์" },
    near: ["salesperson"],
    shows: ["Property sales"],
  },
  caretaker: {
    en: `
      caretaker, janitor, handyman, maintenance worker, building caretaker, site caretaker, school caretaker,
      handyperson, custodian, building superintendent`,
    de: "Hausmeister, Hauswart, Schulhausmeister, Haustechniker, Hausmeistergehilfe, Platzwart",
    th: "ช่างอาคาร, ช่างประจำอาคาร, ภารโรง, นักการภารโรง",
    fr: "gardien d'immeuble, concierge d'immeuble",
    es: "conserje, portero de finca",
    near: ["cleaner", "maintenance technician"],
    shows: ["Caretaking"],
  },
};
