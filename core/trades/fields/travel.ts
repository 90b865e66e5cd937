/*
 * Lists those who run, staff and steer trains, cable cars, aircraft and boats, from the ticket
 * window to the bridge. Work afloat is split over several rows, joined by near: "boat driver"
 * leads to "ship's officer" and "seafarer", and the officer leads to "seafarer" too. Some rows
 * carry licensed, and the others leave it out instead of saying false, so a reader meets true or
 * undefined and can test it as a plain condition. The object is built once when the module loads
 * and is shared by whoever imports it, so a row changed at run time would be changed for them all.
 */
import type { TradeRow } from "../trade";

/**
 * "captain" alone stands in GENERAL_TITLES, so the English captains here name their craft:
 * "airline captain" belongs to "pilot", "ferry captain" to "ship's officer" and "yacht captain" to
 * "boat driver". For titles, fold() drops the apostrophe and stem() the "s", so "ship's" and
 * "ship" both come to "ship"; a key looked up as it stands gets no such help and needs its
 * apostrophe. "Kapitänin" shows why stem() goes round twice: "kapitanin" loses "in", then
 * "kapitan" loses "n", and "kapita" is what "Kapitän" gives as well. After one round the two would
 * still differ.
 */
export const TRAVEL: Readonly<Record<string, TradeRow>> = {
  "train conductor": {
    en: `
      train conductor, train guard, ticket inspector, bus conductor, revenue protection officer, train manager,
      ticket collector, railway conductor`,
    de: `
      Zugbegleiter, Schaffner, Fahrkartenkontrolleur, Kundenbetreuer im Nahverkehr, Kaufmann für Verkehrsservice,
      Fahrausweisprüfer`,
    th: "พนักงานเก็บค่าโดยสาร, กระเป๋ารถเมล์, พนักงานตรวจตั๋ว",
    fr: "contrôleur de train",
    es: "revisor de tren",
    near: ["customer adviser", "flight attendant"],
  },
  "ticket clerk": {
    en: `
      ticket clerk, station assistant, station manager, toll collector, parking attendant, car park attendant,
      ticket seller, box office assistant`,
    de: "Fahrkartenverkäufer, Bahnhofsmanager, Parkplatzwächter, Kartenverkäufer",
    th: "พนักงานจำหน่ายตั๋ว, พนักงานเก็บเงินค่าผ่านทาง, เจ้าหน้าที่สถานีรถไฟฟ้า, พนักงานขายตั๋ว, พนักงานลานจอดรถ",
    fr: "guichetier",
    es: "taquillero",
    near: ["shop assistant", "train conductor"],
  },
  "cable car operator": {
    en: "cable car operator, ropeway operator, ski lift operator, lift attendant, ropeway technician, chairlift operator",
    de: `
      Seilbahner, Seilbahnmitarbeiter, Seilbahntechniker, Seilbahnmaschinist, Liftmitarbeiter, Liftwart,
      Seilbahnfachmann, Betriebsleiter Seilbahn`,
    th: "พนักงานควบคุมกระเช้า, พนักงานกระเช้าลอยฟ้า",
    fr: "conducteur de téléphérique, agent de remontées mécaniques",
    es: "operador de teleférico",
    near: ["maintenance technician"],
  },
  pilot: {
    en: `
      pilot, airline pilot, commercial pilot, helicopter pilot, airline captain, co-pilot, flight instructor,
      drone pilot, flight engineer`,
    de: `
      Pilot, Flugzeugführer, Berufspilot, Verkehrspilot, Kopilot, Fluglehrer, Hubschrauberpilot, Drohnenpilot,
      Flugkapitän, Verkehrsflugzeugführer`,
    th: "นักบิน, กัปตันเครื่องบิน, นักบินผู้ช่วย, ครูการบิน",
    fr: "pilote de ligne, pilote",
    es: "piloto de avión, piloto",
    near: ["air traffic controller"],
    licensed: true,
  },
  "air traffic controller": {
    en: "air traffic controller, flight dispatcher, air traffic control officer",
    de: "Fluglotse, Flugdienstberater, Vorfeldlotse",
    th: "เจ้าหน้าที่ควบคุมการจราจรทางอากาศ, เจ้าหน้าที่อำนวยการบิน",
    fr: "contrôleur aérien",
    es: "controlador aéreo",
    licensed: true,
  },
  "ground handler": {
    en: `
      airport operations officer, airport manager, ramp agent, ground handling agent, aircraft marshaller,
      airport operations manager, ramp supervisor, baggage handler, ground handler, aircraft refueller`,
    de: `
      Luftverkehrskaufmann, Bodenabfertiger, Flugzeugabfertiger, Servicekaufmann im Luftverkehr, Flugzeugenteiser,
      Gepäckabfertiger, Flughafenmitarbeiter`,
    th: "พนักงานลานจอด, นักวิชาการขนส่งทางอากาศ, พนักงานขนกระเป๋าสนามบิน, เจ้าหน้าที่ลานจอดอากาศยาน",
    fr: "agent de piste, bagagiste",
    es: "agente de handling",
    near: ["passenger service agent", "warehouse worker"],
  },
  "passenger service agent": {
    en: `
      passenger service agent, check-in agent, airline customer service agent, ground staff,
      airport customer service agent, gate agent, airline ticket agent`,
    de: "Check-in-Agent, Passagierabfertiger, Mitarbeiter Passagierabfertigung, Bodensteward",
    th: "พนักงานภาคพื้น, เจ้าหน้าที่ภาคพื้น, พนักงานเช็คอิน, เจ้าหน้าที่บริการผู้โดยสาร",
    fr: "agent d'escale",
    es: "agente de facturación, agente de pasajeros",
    near: ["flight attendant", "customer adviser", "receptionist"],
    shows: ["Customer service"],
  },
  "ship's officer": {
    en: `
      ship's captain, ship captain, ship master, ship's officer, deck officer, chief mate, first mate,
      marine engineer, ship engineer, ship's engineer, harbour master, harbour pilot, third officer, second officer,
      ferry captain, merchant navy officer, maritime officer`,
    de: `
      Kapitän, Nautischer Offizier, Steuermann, Schiffsingenieur, Lotse, Hafenkapitän, Nautiker, Schiffsoffizier,
      Schiffsbetriebstechniker`,
    th: "ต้นเรือ, ต้นกล, กัปตันเรือ, ต้นหน, นายประจำเรือ",
    fr: "capitaine de navire, officier de marine marchande",
    es: "capitán de barco, oficial de marina mercante",
    near: ["seafarer"],
    licensed: true,
  },
  seafarer: {
    en: `
      seafarer, sailor, deckhand, able seaman, able seafarer, boatman, bosun, boatswain, merchant seaman,
      ordinary seaman, yacht crew, ship's cook`,
    de: "Seemann, Matrose, Schiffsmechaniker, Bootsmann, Decksmann, Schiffskoch",
    th: "กะลาสี, ลูกเรือเดินทะเล, คนประจำเรือ",
    fr: "matelot, marin pêcheur",
    es: "marinero",
    near: ["fisher"],
  },
  "boat driver": {
    en: `
      boat captain, skipper, boat driver, ferry operator, barge operator, barge skipper, yacht captain,
      speedboat driver`,
    de: "Schiffsführer, Binnenschiffer, Skipper, Bootsführer, Fährmann",
    th: "คนขับเรือ, นายท้ายเรือ, พนักงานขับเรือ, คนขับเรือหางยาว",
    fr: "batelier",
    es: "patrón de barco",
    near: ["ship's officer", "seafarer"],
    licensed: true,
  },
  diver: {
    en: "diver, commercial diver, professional diver, offshore diver",
    de: "Taucher, Berufstaucher, Industrietaucher",
    th: "นักดำน้ำ, นักประดาน้ำ",
    fr: "plongeur professionnel, scaphandrier",
    es: "buzo, buceador profesional",
    licensed: true,
  },
};
