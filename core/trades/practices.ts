// Places of work that are called after a profession: whoever looks for a job there need not be a doctor.
import { LANGUAGE_CODES, type LanguageCode } from "../text/language";
import { isThai } from "../text/thai";
import { inPlainTitles } from "./everyday-names";
import { fold, wordsIn } from "./forms";
import { titleAmong } from "./marks";
import { occupationOf } from "./occupations";
import { titlesIn } from "./trade";
import { TRADES } from "./trades";

type Names = Record<LanguageCode, string>;

interface Practice {
  /** The trade of those who receive people and write letters there. */
  staff: string;
  /** What the place is called without the profession. */
  neutral: Names;
  places: Names;
  /** Beside a receptionist they name the place too: "receptionist for a dentist". */
  owners: Names;
}

const PRACTICE: Names = { en: "practice", de: "Praxis", th: "คลินิก" };

const PRACTICES: readonly Practice[] = [
  {
    staff: "medical assistant",
    neutral: PRACTICE,
    places: {
      en: `gp surgery, gp practice, gp clinic, doctors surgery, doctors office, doctors practice, medical practice,
        medical centre, medical center, health centre`,
      de: "Arztpraxis, Hausarztpraxis, Facharztpraxis, Kinderarztpraxis, Ordination",
      th: "คลินิก",
    },
    owners: { en: "gp, doctor, doctors, surgery, clinic, medical", de: "Arzt, Hausarzt", th: "หมอ, แพทย์" },
  },
  {
    staff: "dental assistant",
    neutral: PRACTICE,
    places: {
      en: "dental practice, dental surgery, dental clinic, dental office",
      de: "Zahnarztpraxis",
      th: "คลินิกทันตกรรม, คลินิกทำฟัน, คลินิกหมอฟัน",
    },
    owners: { en: "dentist, dentists, dental", de: "Zahnarzt", th: "หมอฟัน, ทันตแพทย์" },
  },
  {
    staff: "veterinary nurse",
    neutral: PRACTICE,
    places: {
      en: "vet practice, vets practice, veterinary practice, vet clinic, veterinary clinic, vet surgery",
      de: "Tierarztpraxis",
      th: "คลินิกสัตว์, คลินิกรักษาสัตว์, โรงพยาบาลสัตว์",
    },
    owners: { en: "vet, vets, veterinary", de: "Tierarzt", th: "สัตวแพทย์" },
  },
  {
    staff: "paralegal",
    neutral: { en: "firm", de: "Kanzlei", th: "สำนักงาน" },
    places: {
      en: "law firm, law office, solicitors office, solicitors firm",
      de: "Anwaltskanzlei, Rechtsanwaltskanzlei",
      th: "สำนักงานกฎหมาย, สำนักงานทนายความ, สำนักงานทนาย",
    },
    owners: { en: "solicitor, solicitors, lawyer, lawyers", de: "Anwalt, Rechtsanwalt", th: "ทนาย, ทนายความ" },
  },
];
const AT_THE_DESK = new Set(["office receptionist", "receptionist", "office administrator", "executive assistant"]);

interface Name {
  name: RegExp;
  length: number;
  isOwner: boolean;
  neutral: string;
  staff: string;
}
let names: readonly Name[] | undefined;

/** "Zahnarztpraxis" before "Zahnarzt". */
function longestFirst(): readonly Name[] {
  names ??= PRACTICES.flatMap(({ staff, places, owners, neutral }) =>
    LANGUAGE_CODES.flatMap((language) => {
      const [title = ""] = titlesIn(TRADES.find(({ name }) => name === staff)?.[language]);
      const named = (isOwner: boolean) => (text: string) => {
        const name = fold(text);
        const whole = isThai(text) ? name : `(?<!\\p{L})${name}(?!\\p{L})`;
        return { name: new RegExp(whole, "u"), length: name.length, isOwner, neutral: neutral[language], staff: title };
      };
      return [...titlesIn(places[language]).map(named(false)), ...titlesIn(owners[language]).map(named(true))];
    }),
  ).sort((one, other) => other.length - one.length);
  return names;
}

/**
 * A search with a place of work in place of the profession that it is called after: a "receptionist, gp surgery" is a medical
 * assistant, and a "cleaner, law firm" no lawyer. Who names nothing but the place is shown its staff.
 */
export function withoutOwners(typed: string): string {
  const folded = fold(typed);
  for (const { name, isOwner, neutral, staff } of longestFirst()) {
    if (!name.test(folded)) continue;
    const others = wordsIn(fold(inPlainTitles(folded.replace(name, " "))));
    const trade = occupationOf(others.join(" "));
    if (trade && AT_THE_DESK.has(trade.name)) {
      const { at, length } = titleAmong(others) ?? { at: 0, length: 0 };
      return others.toSpliced(at, length, staff).join(" ");
    }
    if (!isOwner) return [...others, trade ? neutral : staff].join(" ");
  }
  return typed;
}
