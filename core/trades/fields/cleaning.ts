/*
 * Maps cleaning, chimney and pest control trades to their titles in five languages, as plain
 * constant data. The rows differ mainly in their flags: one is marked untrained, another licensed,
 * and the third carries neither.
 */
import type { TradeRow } from "../trade";

/**
 * An absent flag reads as undefined, not false, so test it for truth rather than comparing it with
 * false. Readonly is checked at compile time only and covers just the row slots; the object is not
 * frozen at run time.
 */
export const CLEANING: Readonly<Record<string, TradeRow>> = {
  cleaner: {
    untrained: true,
    en: `
      cleaner, cleaning operative, office cleaner, domestic cleaner, cleaning assistant, cleaning supervisor,
      cleaning manager, window cleaner, industrial cleaner, house cleaner, housekeeping cleaner, domestic assistant,
      car washer, car valeter, cleaning lady, hospital cleaner`,
    de: `
      Reinigungskraft, Gebäudereiniger, Raumpfleger, Putzkraft, Putzfrau, Putzhilfe, Glasreiniger, Fensterputzer,
      Unterhaltsreiniger, Industriereiniger, Vorarbeiter Reinigung, Fahrzeugaufbereiter, Gebäudereinigungskraft`,
    th: "พนักงานทำความสะอาด, แม่บ้านทำความสะอาด, แม่บ้านสำนักงาน, พนักงานล้างรถ",
    fr: "agent d'entretien, femme de ménage",
    es: "limpiador, personal de limpieza",
    work: { en: "cleaning", de: "Gebäudereinigung", th: "ทำความสะอาด" },
    near: ["housekeeper"],
    shows: ["Cleaning"],
  },
  "chimney sweep": {
    en: "chimney sweep",
    de: "Schornsteinfeger, Bezirksschornsteinfeger, Kaminkehrer, Rauchfangkehrer",
    th: "ช่างทำความสะอาดปล่องไฟ",
    fr: "ramoneur",
    es: "deshollinador",
    licensed: true,
    shows: ["Chimney sweeping"],
  },
  "pest controller": {
    en: "pest controller, pest control technician, exterminator, fumigator",
    de: "Schädlingsbekämpfer, Kammerjäger",
    th: "พนักงานกำจัดปลวก, พนักงานกำจัดแมลง",
    fr: "dératiseur",
    es: "técnico de control de plagas",
    near: ["cleaner"],
    shows: ["Pest control"],
  },
};
