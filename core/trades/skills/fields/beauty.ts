import type { SkillRow } from "../skill-row";

// biome-ignore format: one row a skill
export const BEAUTY = [
  { en: ["Hairdressing", "hair styling"], de: ["Friseurhandwerk", "Frisieren", "Haarstyling"], th: ["การทำผม"] },
  { en: ["Haircutting", "cutting hair"], de: ["Haarschnitt", "Haarschnitte", "Haare schneiden"], th: ["การตัดผม"], within: ["Hairdressing"] },
  { en: ["Hair colouring", "hair coloring"], de: ["Haarfärbung", "Coloration", "Haarcoloration"], th: ["การทำสีผม"], within: ["Hairdressing"] },
  { en: ["Balayage"], de: ["Balayage"], th: ["บาลายาจ"], within: ["Hair colouring"] },
  { en: ["Barbering", "beard trimming"], de: ["Herrenfriseur", "Bartpflege"], th: ["การตัดผมชาย"], within: ["Hairdressing"] },
  { en: ["Beauty treatments", "facials", "facial treatments"], de: ["Kosmetikbehandlungen", "Gesichtsbehandlungen"], th: ["การทำทรีตเมนต์ใบหน้า"] },
  { en: ["Make-up", "make-up artistry"], de: ["Make-up", "Visagistik"], th: ["การแต่งหน้า"] },
  { en: ["Manicure", "manicures"], de: ["Maniküre"], th: ["การทำเล็บมือ"] },
  { en: ["Nail design", "gel nails"], de: ["Nageldesign", "Gelnägel"], th: ["การเพนต์และต่อเล็บ"], near: ["Manicure"] },
  { en: ["Pedicure", "pedicures"], de: ["Pediküre"], th: ["การทำเล็บเท้า"], near: ["Manicure"] },
  { en: ["Podiatry"], de: ["Podologie"], th: ["การรักษาเท้า"] },
  { en: ["Foot care"], de: ["Fußpflege"], th: ["การดูแลเท้า"], near: ["Podiatry", "Pedicure"] },
  { en: ["Hair removal", "waxing"], de: ["Haarentfernung", "Waxing"], th: ["การกำจัดขน"] },
  { en: ["Spa treatments", "spa therapy"], de: ["Spa-Anwendungen", "Wellnessbehandlungen"], th: ["การทำสปา"], near: ["Massage therapy"] },
  { en: ["Eyelash extensions"], de: ["Wimpernverlängerung"], th: ["การต่อขนตา"] },
  { en: ["Eyebrow shaping", "eyebrow styling"], de: ["Augenbrauenstyling", "Augenbrauen zupfen"], th: ["การตกแต่งคิ้ว"] },
  { en: ["Funeral services", "funeral arrangement"], de: ["Bestattungswesen", "Bestattungsorganisation"], th: ["งานจัดพิธีศพ"] },
] as const satisfies readonly SkillRow[];
