/*
 * Gathers the vocabulary of policing, fire service, custody and private guarding into constant
 * rows. Alongside titles and subject words, two flags mark a row as a whole: licensed on police
 * officer and firefighter, untrained on crossing guard. They are written only where true, so a
 * missing flag reads as undefined and has to be treated like false. The near links contain a loop
 * from police officer to security guard to private detective and back, while firefighter names no
 * neighbour at all. Code that reads them must cope with both a cycle and a missing list.
 */
import type { TradeRow } from "../trade";

/**
 * Languages draw the line between detectives differently. English "detective" alone belongs to
 * police officer, with "private detective" and "store detective" in the last row, whereas German
 * "Detektiv" alone is already in that last row. A title therefore cannot be moved by translating
 * its neighbour. "Sicherheitsdienst" stands both in the security guard's de titles and in its
 * work.de, so one word can hit the same row twice and would count double in a plain sum.
 * Abbreviations sit beside their long forms, as with "police community support officer" and
 * "PCSO". The first en title is not always the key: crossing guard starts with "school crossing
 * patrol".
 */
export const SECURITY: Readonly<Record<string, TradeRow>> = {
  "police officer": {
    en: `
      police officer, police constable, constable, detective, police sergeant, police inspector, sheriff,
      patrol officer, police community support officer, PCSO, detective constable, criminal investigator, policeman,
      policewoman, traffic warden, parking enforcement officer, detective sergeant, police detective, state trooper,
      civil enforcement officer, deputy sheriff, crime scene investigator, community safety officer,
      special constable, law enforcement officer`,
    de: `
      Polizist, Polizeibeamter, Polizeikommissar, Kriminalkommissar, Polizeimeister, Kriminalbeamter,
      Polizeihauptmeister, Kriminalhauptkommissar, Ordnungsamtsmitarbeiter, Politesse, Bundespolizist,
      Polizeivollzugsbeamter, Polizeioberkommissar, Polizeiobermeister, Verkehrspolizist, Mitarbeiter Ordnungsamt,
      Polizeianwärter, Kommissaranwärter`,
    th: "ตำรวจ, เจ้าหน้าที่ตำรวจ, นายตำรวจ, พนักงานสอบสวน, เทศกิจ, นักสืบ, ตำรวจจราจร, ร้อยตำรวจตรี, ดาบตำรวจ",
    fr: "policier, gendarme, gardien de la paix",
    es: "policía, agente de policía, guardia civil",
    work: { en: "policing", de: "Polizei", th: "ตำรวจ" },
    near: ["security guard", "prison officer"],
    licensed: true,
    shows: ["Police work"],
  },
  firefighter: {
    en: `
      firefighter, fireman, fire officer, watch manager, volunteer firefighter, retained firefighter, fire captain,
      fire chief, fire inspector, fire safety inspector`,
    de: `
      Feuerwehrmann, Brandmeister, Berufsfeuerwehrmann, Werkfeuerwehrmann, Oberbrandmeister, Brandinspektor,
      Brandreferendar, Feuerwehrkommandant, Brandmeisteranwärter, Brandoberinspektor`,
    th: "พนักงานดับเพลิง, นักดับเพลิง, เจ้าหน้าที่ดับเพลิง",
    fr: "pompier, sapeur-pompier",
    es: "bombero",
    licensed: true,
    shows: ["Firefighting"],
  },
  "prison officer": {
    en: `
      prison officer, correctional officer, probation officer, prison guard, corrections officer, detention officer,
      parole officer, custody officer, prison warden`,
    de: "Justizvollzugsbeamter, Vollzugsbeamter, Bewährungshelfer, Justizwachtmeister, Gefängniswärter",
    th: "ผู้คุม, เจ้าหน้าที่ราชทัณฑ์, พนักงานคุมประพฤติ, เจ้าหน้าที่คุมประพฤติ",
    fr: "surveillant pénitentiaire",
    es: "funcionario de prisiones",
    near: ["security guard", "social worker"],
  },
  "security guard": {
    en: `
      security guard, security officer, security supervisor, security manager, door supervisor, bouncer, doorman,
      bodyguard, close protection officer, CCTV operator, watchman, night watchman, event steward, gatekeeper,
      museum attendant, security agent, security patrol officer, event security, airport security officer,
      security operative, gate guard`,
    de: `
      Sicherheitsmitarbeiter, Wachmann, Sicherheitskraft, Türsteher, Werkschutzmitarbeiter,
      Fachkraft für Schutz und Sicherheit, Servicekraft für Schutz und Sicherheit, Personenschützer, Pförtner,
      Luftsicherheitsassistent, Objektschützer, Wachschutz, Museumsaufsicht, Schutz- und Sicherheitskraft,
      Sicherheitsdienst, Wachdienstmitarbeiter, Ordner, Nachtwächter, Leibwächter, Geldtransportfahrer,
      Museumswärter, Luftsicherheitskontrollkraft`,
    th: "พนักงานรักษาความปลอดภัย, รปภ, เจ้าหน้าที่รักษาความปลอดภัย, บอดี้การ์ด, ยาม, หัวหน้า รปภ",
    fr: "agent de sécurité, vigile",
    es: "vigilante de seguridad, guardia de seguridad",
    work: { en: "security", de: "Sicherheitsdienst, Objektschutz", th: "รักษาความปลอดภัย" },
    near: ["caretaker", "private detective"],
    shows: ["Security guarding"],
  },
  "crossing guard": {
    untrained: true,
    en: "school crossing patrol, crossing guard, school crossing guard, lollipop lady, lollipop man, lollipop person",
    de: "Schulweghelfer, Schülerlotse, Verkehrshelfer",
    th: "พนักงานโบกรถหน้าโรงเรียน",
    near: ["teaching assistant", "security guard"],
  },
  "private detective": {
    en: `
      private investigator, private detective, store detective, loss prevention officer, fraud investigator,
      investigator, insurance investigator`,
    de: "Detektiv, Ladendetektiv, Kaufhausdetektiv, Privatdetektiv, Ermittler, Privatermittler",
    th: "นักสืบเอกชน, เจ้าหน้าที่ตรวจสอบการทุจริต",
    fr: "détective privé",
    es: "detective privado",
    near: ["police officer"],
  },
};
