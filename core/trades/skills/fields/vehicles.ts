import type { SkillRow } from "../skill-row";

// biome-ignore format: one row a skill
export const VEHICLES = [
  { en: ["Vehicle diagnostics", "diagnostic tools"], de: ["Fahrzeugdiagnose", "Kfz-Diagnose"], th: ["การวิเคราะห์ปัญหารถยนต์"] },
  { en: ["On-board diagnostics", "OBD"], de: ["On-Board-Diagnose", "OBD"], th: ["ระบบ OBD"], within: ["Vehicle diagnostics"] },
  { en: ["Vehicle servicing", "vehicle maintenance", "car servicing"], de: ["Fahrzeugwartung", "Fahrzeuginspektion", "Inspektion von Fahrzeugen"], th: ["การซ่อมบำรุงรถยนต์"] },
  { en: ["Vehicle repair", "car repair"], de: ["Fahrzeugreparatur", "Autoreparatur", "Kfz-Reparatur"], th: ["การซ่อมรถยนต์", "ซ่อมรถยนต์"], near: ["Vehicle servicing"] },
  { en: ["Brakes and suspension", "brakes"], de: ["Bremsen und Fahrwerk", "Bremsanlagen"], th: ["ระบบเบรกและช่วงล่าง", "ระบบเบรก"], within: ["Vehicle repair"] },
  { en: ["Brake repair"], de: ["Bremsenreparatur", "Bremsenservice"], th: ["การซ่อมเบรก"], within: ["Brakes and suspension"] },
  { en: ["Tyre fitting", "tyre changes", "tire changes"], de: ["Reifenservice", "Reifenwechsel", "Reifenmontage"], th: ["การเปลี่ยนยาง"], near: ["Vehicle servicing"] },
  { en: ["Roadworthiness tests", "MOT preparation"], de: ["Vorbereitung der Hauptuntersuchung", "HU-Vorbereitung"], th: ["การเตรียมตรวจสภาพรถ"], near: ["Vehicle servicing"] },
  { en: ["MOT tester", "MOT testing"], de: ["MOT-Prüfer"], th: ["ผู้ตรวจสภาพรถของอังกฤษ"], isPaper: true, near: ["Roadworthiness tests"] },
  { en: ["High-voltage systems", "high-voltage vehicle systems"], de: ["Hochvolttechnik", "Hochvoltsysteme"], th: ["ระบบไฟฟ้าแรงสูงในรถยนต์"] },
  { en: ["High-voltage vehicle qualification"], de: ["Hochvoltschein", "Fachkundiger für Hochvoltsysteme", "HV-Schein"], th: ["ใบรับรองงานไฟฟ้าแรงสูงในรถยนต์"], isPaper: true, within: ["High-voltage systems"] },
  { en: ["Electric vehicle repair", "EV repair", "electric vehicles"], de: ["Reparatur von Elektrofahrzeugen", "Elektrofahrzeuge"], th: ["การซ่อมรถยนต์ไฟฟ้า"], near: ["High-voltage systems"] },
  { en: ["Engine repair"], de: ["Motorreparatur", "Motorinstandsetzung"], th: ["การซ่อมเครื่องยนต์"], within: ["Vehicle repair"] },
  { en: ["Engine overhaul"], de: ["Motorüberholung"], th: ["การโอเวอร์ฮอลเครื่องยนต์"], within: ["Engine repair"] },
  { en: ["Gearbox repair", "transmission repair"], de: ["Getriebereparatur", "Getriebeinstandsetzung"], th: ["การซ่อมเกียร์"], within: ["Vehicle repair"] },
  { en: ["Body repair", "panel beating", "bodywork repair"], de: ["Karosseriebau", "Karosseriearbeiten", "Karosserieinstandsetzung"], th: ["การซ่อมตัวถังรถยนต์", "เคาะพ่นสี"] },
  { en: ["Vehicle painting", "car painting"], de: ["Fahrzeuglackierung", "Autolackierung"], th: ["การพ่นสีรถยนต์"], near: ["Spray painting", "Body repair"] },
  { en: ["Vehicle electrics", "vehicle electronics", "auto electrics"], de: ["Fahrzeugelektrik", "Fahrzeugelektronik", "Kfz-Elektrik"], th: ["ระบบไฟฟ้ารถยนต์"] },
  { en: ["Commercial vehicle repair", "truck repair", "HGV maintenance"], de: ["Nutzfahrzeugreparatur", "Nutzfahrzeugtechnik"], th: ["การซ่อมรถบรรทุก"], near: ["Vehicle repair"] },
  { en: ["Agricultural machinery repair"], de: ["Landmaschinentechnik", "Landmaschinenreparatur"], th: ["การซ่อมเครื่องจักรกลการเกษตร"], near: ["Commercial vehicle repair"] },
  { en: ["Motorcycle repair"], de: ["Motorradreparatur", "Zweiradmechanik"], th: ["การซ่อมรถจักรยานยนต์"], near: ["Vehicle repair"] },
  { en: ["Bicycle repair", "bike repair"], de: ["Fahrradreparatur"], th: ["การซ่อมจักรยาน"] },
  { en: ["Aircraft maintenance"], de: ["Flugzeugwartung", "Luftfahrzeugwartung"], th: ["การซ่อมบำรุงอากาศยาน"] },
  { all: ["EASA Part-66", "Part-66 licence", "Part 66"], isPaper: true, within: ["Aircraft maintenance"] },
] as const satisfies readonly SkillRow[];
