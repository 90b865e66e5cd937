import type { SkillRow } from "../skill-row";

// biome-ignore format: one row a skill
export const TRAVEL = [
  { en: ["Aircraft flying", "flying aeroplanes"], de: ["Führen von Flugzeugen"], th: ["การขับเครื่องบิน"] },
  { en: ["Air traffic control"], de: ["Flugverkehrskontrolle", "Flugsicherung"], th: ["การควบคุมจราจรทางอากาศ"] },
  { en: ["Aircraft ground handling", "ground handling"], de: ["Flugzeugabfertigung", "Bodenabfertigung"], th: ["การบริการภาคพื้นสนามบิน"] },
  { en: ["Passenger check-in", "airport check-in"], de: ["Fluggastabfertigung", "Passagierabfertigung"], th: ["การเช็กอินผู้โดยสาร"] },
  { en: ["Ticket inspection", "checking tickets"], de: ["Fahrscheinkontrolle", "Fahrkartenkontrolle"], th: ["การตรวจตั๋ว"] },
  { en: ["Ticket sales", "selling tickets"], de: ["Fahrkartenverkauf", "Ticketverkauf"], th: ["การขายตั๋ว"] },
  { en: ["Ship navigation", "marine navigation"], de: ["Schiffsnavigation", "Nautik"], th: ["การเดินเรือ"] },
  { en: ["Deck work", "deckhand work"], de: ["Decksdienst", "Decksarbeiten"], th: ["งานลูกเรือฝ่ายปากเรือ"] },
  { en: ["Marine engineering"], de: ["Schiffsbetriebstechnik", "Schiffstechnik"], th: ["วิศวกรรมเรือ"] },
  { en: ["Private pilot licence", "PPL"], de: ["Privatpilotenlizenz", "PPL"], th: ["ใบอนุญาตนักบินส่วนบุคคล"], isPaper: true, within: ["Aircraft flying"] },
  { en: ["Commercial pilot licence", "CPL"], de: ["Berufspilotenlizenz", "CPL"], th: ["ใบอนุญาตนักบินพาณิชย์ตรี"], isPaper: true, within: ["Private pilot licence"] },
  { en: ["Airline transport pilot licence", "ATPL"], de: ["Verkehrspilotenlizenz", "ATPL"], th: ["ใบอนุญาตนักบินพาณิชย์เอก"], isPaper: true, within: ["Commercial pilot licence"] },
  { all: ["STCW", "STCW Basic Safety Training"], isPaper: true },
  { en: ["Seafarer's book", "seaman's book"], de: ["Seefahrtsbuch", "Seediensttauglichkeitszeugnis"], th: ["หนังสือคนประจำเรือ"], isPaper: true },
] as const satisfies readonly SkillRow[];
