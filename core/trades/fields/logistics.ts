/*
 * Collects the trades that store, move, plan and buy goods, along with postal work, in one
 * constant keyed by trade. Titles in several languages sit next to optional flags, word groups and
 * links to other trades. The links join planning and buying in a ring: "logistics coordinator"
 * names "supply chain planner", which names "buyer", which names "logistics coordinator" again.
 * "delivery driver" and "office administrator" are link targets without a row here, so links are
 * resolved against more than this table. Manager titles share a row with the hands-on ones, so
 * "warehouse manager" and "order picker" both belong to "warehouse worker".
 */
import type { TradeRow } from "../trade";

/**
 * Readonly stops code from replacing or adding rows at compile time, but it is shallow and does
 * not freeze the object at run time, so importers share the same rows and a change made to one
 * would be seen by the others. The untrained flag is true on "warehouse worker", "removals worker"
 * and "postal worker" and omitted elsewhere, docker included; test for true, since a missing flag
 * is undefined. "supply chain planner" has no French or Spanish titles, so code that splits those
 * lists must allow for a missing string. British and American spellings, such as "fulfilment
 * associate" and "fulfillment associate", are both listed.
 */
export const LOGISTICS: Readonly<Record<string, TradeRow>> = {
  "warehouse worker": {
    untrained: true,
    en: `
      warehouse worker, warehouse operative, warehouse assistant, warehouse associate, warehouse specialist,
      warehouse manager, warehouse supervisor, warehouse shift leader, forklift operator, forklift driver,
      storekeeper, stores assistant, stores manager, stores person, stores operative, stores controller, stock clerk, stock controller, order picker, picker, picker packer, storeman, stock keeper,
      goods-in operative, inventory clerk, inventory controller, loader, material handler, fulfilment associate, fulfillment associate,
      forklift truck driver, FLT driver`,
    de: `
      Lagerhelfer, Lagerarbeiter, Lagermitarbeiter, Lagerist, Fachkraft für Lagerlogistik, Fachlagerist,
      Staplerfahrer, Gabelstaplerfahrer, Kommissionierer, Lagerleiter, Schichtleitung Lager, Lagerverwalter,
      Versandmitarbeiter, Lagerfachkraft, Lagerlogistiker, Materialdisponent, Bestandsmanager`,
    th: `
      พนักงานคลังสินค้า, พนักงานโกดัง, เจ้าหน้าที่คลังสินค้า, พนักงานสโตร์, พนักงานขับรถโฟล์คลิฟท์, เจ้าหน้าที่สต๊อก,
      พนักงานขับโฟล์คลิฟท์, คนขับโฟล์คลิฟท์, คนขับรถโฟล์คลิฟท์, หัวหน้ากะคลังสินค้า, พนักงานจัดสินค้า, พนักงานยกของ, พนักงานสต๊อก, เจ้าหน้าที่สโตร์`,
    fr: "magasinier, préparateur de commandes, cariste",
    es: "mozo de almacén, almacenero, carretillero",
    work: { en: "warehouse, warehousing", de: "Lager, Lagerlogistik", th: "คลังสินค้า" },
    kinds: [
      "picker, picking, packer, Kommission, จัดสินค้า, แพ็ค",
      "goods in, Wareneingang, รับสินค้า",
      "forklift, fork lift, FLT, Stapler, Gabelstapler, โฟล์คลิฟท์",
    ],
    near: ["delivery driver", "logistics coordinator"],
    shows: ["Warehousing"],
  },
  docker: {
    en: "docker, dock worker, stevedore, longshoreman",
    de: "Hafenarbeiter, Fachkraft für Hafenlogistik",
    th: "คนงานท่าเรือ, พนักงานท่าเรือ",
    fr: "docker",
    es: "estibador",
    near: ["warehouse worker"],
  },
  "removals worker": {
    untrained: true,
    en: "removals worker, removal man, removals operative, furniture mover",
    de: "Umzugshelfer, Möbelpacker, Fachkraft für Möbel-, Küchen- und Umzugsservice",
    th: "พนักงานขนย้าย, พนักงานขนของ",
    fr: "déménageur",
    es: "mozo de mudanzas",
    near: ["warehouse worker", "delivery driver"],
  },
  "logistics coordinator": {
    en: `
      logistics coordinator, logistics manager, transport manager, freight forwarder, shipping clerk,
      shipping coordinator, fleet manager, dispatcher, transport coordinator, import export clerk,
      import coordinator, export coordinator, customs broker, customs clerk, customs agent, logistics officer,
      logistics assistant, logistics specialist, distribution manager, traffic office clerk, freight broker,
      head of logistics`,
    de: `
      Disponent, Speditionskaufmann, Kaufmann für Spedition und Logistikdienstleistung, Logistikleiter,
      Logistikmanager, Sachbearbeiter Logistik, Fuhrparkleiter, Zolldeklarant, Exportsachbearbeiter,
      Zollsachbearbeiter, Transportdisponent, Schifffahrtskaufmann, Logistiker, Logistikplaner,
      Sachbearbeiter Import, Versandleiter, Speditionssachbearbeiter, Verkehrsleiter, Fuhrparkmanager,
      Schichtplaner`,
    th: `
      เจ้าหน้าที่โลจิสติกส์, เจ้าหน้าที่ขนส่ง, ผู้จัดการโลจิสติกส์, เจ้าหน้าที่นำเข้าส่งออก, ชิปปิ้ง,
      เจ้าหน้าที่ชิปปิ้ง, เจ้าหน้าที่จัดส่ง, ผู้จัดการขนส่ง, เจ้าหน้าที่เอกสารนำเข้าส่งออก`,
    fr: "affréteur, transitaire, responsable logistique",
    es: "coordinador de logística, transitario",
    work: { en: "logistics, transport, shipping", de: "Logistik, Spedition, Fuhrpark", th: "โลจิสติกส์, ขนส่ง" },
    close: ["supply chain planner"],
    near: ["office administrator"],
  },
  "supply chain planner": {
    en: `
      supply chain planner, supply chain manager, supply chain analyst, supply chain specialist, demand planner,
      supply planner, materials planner, supply chain coordinator, head of supply chain, operations manager,
      operations coordinator, operations director, head of operations, S&OP manager, shift planner,
      material planner`,
    de: `
      Supply-Chain-Manager, Supply-Chain-Spezialist, Leitung Supply Chain, Bedarfsplaner, Materialplaner,
      Operations Manager, Leiter Operations, Supply Chain Planner`,
    th: "เจ้าหน้าที่ซัพพลายเชน, ผู้จัดการซัพพลายเชน, เจ้าหน้าที่วางแผนวัตถุดิบ, ผู้จัดการฝ่ายปฏิบัติการ",
    work: {
      en: "supply chain, supply chain management, operations",
      de: "Supply Chain, Supply-Chain-Management",
      th: "ซัพพลายเชน, ห่วงโซ่อุปทาน",
    },
    near: ["buyer", "warehouse worker"],
    shows: ["Supply chain management"],
  },
  buyer: {
    en: `
      buyer, purchaser, purchasing manager, procurement manager, purchasing officer, procurement officer,
      procurement specialist, category manager, sourcing manager, purchasing agent, strategic buyer,
      purchasing assistant, purchasing clerk, retail buyer, head of procurement, head of purchasing, fashion buyer`,
    de: `
      Einkäufer, Strategischer Einkäufer, Einkaufsleiter, Sachbearbeiter Einkauf, Beschaffer, Operativer Einkäufer,
      Technischer Einkäufer, Leitung Einkauf, Einkaufssachbearbeiter, Kategoriemanager`,
    th: "เจ้าหน้าที่จัดซื้อ, พนักงานจัดซื้อ, เจ้าหน้าที่พัสดุ, ผู้จัดการฝ่ายจัดซื้อ",
    fr: "acheteur",
    es: "comprador, responsable de compras",
    work: { en: "purchasing, procurement, buying", de: "Einkauf, Beschaffung", th: "จัดซื้อ" },
    near: ["logistics coordinator"],
    shows: ["Procurement"],
  },
  "postal worker": {
    untrained: true,
    en: `
      postal worker, postman, postwoman, postie, mail carrier, letter carrier, mail sorter, post office clerk,
      mail clerk, mailroom assistant, postmaster, parcel sorter`,
    de: `
      Postbote, Briefträger, Briefzusteller, Postzusteller, Fachkraft für Kurier-,
      Express- und Postdienstleistungen, Postangestellter, Briefsortierer, Poststellenmitarbeiter, Postbeamter`,
    th: "บุรุษไปรษณีย์, พนักงานไปรษณีย์, เจ้าหน้าที่ไปรษณีย์",
    fr: "facteur, postier",
    es: "cartero",
    shows: ["Postal delivery"],
  },
};
