import { isRegionAlone } from "../reading/words/regions";
import { isThai } from "../text/thai";
import { inPlainTitles } from "../trades/everyday-names";
import { fold, inFull } from "../trades/forms";
import { occupationOf } from "../trades/occupations";
import { withoutOwners } from "../trades/practices";
import { withoutOtherForms } from "../trades/read-title";
import { partsOf } from "../trades/title-parts";
import { titleEvidence } from "../trades/titles";
import { type AskedCondition, conditionsIn, NOT } from "./conditions";
import { countryOf, isNamesake } from "./places";
import { searchWords } from "./search-words";
import { withWishesSpelt } from "./wish-slips";

/** They ask for a job, not for which. */
const ASKING = new Set(
  searchWords(
    `a an the for in at near me as and or only of job jobs vacancy vacancies career careers work hiring position positions role roles
    wanted looking need i want to do my any anything some something whatever around close
    gesucht suche ich will möchte etwas irgendwas irgendein irgendeine egal was ein eine einen mit zu
    als in bei im am für und oder nur der die das als nach nähe umgebung umkreis gegend
    stelle stellen stellenangebote stellenangebot jobangebote arbeit arbeiten
    งาน หางาน สมัครงาน รับสมัคร ตำแหน่ง ที่ ใน และ แถว ใกล้ ย่าน จังหวัด อยาก หา อะไรก็ได้`,
  ),
);
/** Any job is open to them: "lady mechanic". A "lunch lady" needs the word. */
const ANYBODY = searchWords("lady ladies female male woman women man men frau frauen mann männer ผู้หญิง ผู้ชาย");
const IS_ANYBODY = new Set(ANYBODY);
/** Beside a trade they may name another one, as a student nurse does, but who looks for "Minijob Rentner" takes any. */
const IS_WHOEVER = new Set([
  ...ANYBODY,
  ...searchWords(
    `student students pensioner pensioners retired retirees mum mums studenten studentin schüler schülerin rentner rentnerin
    mütter นักศึกษา นักเรียน ผู้เกษียณ`,
  ),
]);
const ASKING_IN_THAI = /^(?:หางาน|สมัครงาน|รับสมัคร|ตำแหน่ง|งานใน|งาน)(?=.{3})|(?:ที่|ใน|แถว|ใกล้|ย่าน|จังหวัด)$/g;
/** Towns by a river: "Frankfurt am Main". */
const BY_A_RIVER = /(?<=\p{L}) (?:am|an der) \p{L}+/giu;
const SHORTEST_THAI_PLACE = 4;
/** Few postings say so, and any open one may begin soon. */
const AT_ONCE =
  /(?<![\p{L}\p{M}])(?:immediate start|start(?:ing)? (?:immediately|now)|asap|(?:ab )?sofort)(?![\p{L}\p{M}])|เริ่มงาน(?:ได้)?ทันที|รับด่วน/giu;
/** "Elektriker Raum Stuttgart", "chef greater Manchester area" */
const AROUND_A_TOWN = /(?<!\p{L})(?:groß)?raum (?=\p{L}{3})/giu;
const NOT_THE_WORK = [BY_A_RIVER, AT_ONCE, AROUND_A_TOWN];

export interface TypedSearch {
  words: readonly string[];
  /** What a posting has to state beside its work, such as its hours, or must not. */
  conditions: readonly AskedCondition[];
  /** What the job shall have nothing to do with: "order picker, no forklift". */
  unwanted: readonly string[];
}

const REFUSING = new RegExp(NOT, "iu");

export function typedSearch(typed: string): TypedSearch {
  const { conditions, rest } = conditionsIn(withWishesSpelt(typed));
  const [before = "", ...after] = rest.split(REFUSING);
  if (!after.length || !occupationOf(inPlainTitles(before))) {
    const words = typedWords(rest);
    const others = words.filter((word) => !IS_WHOEVER.has(word));
    const isForAnyWork = conditions.length > 0 && others.every((word) => countryOf(word));
    return { words: isForAnyWork ? others : words, conditions, unwanted: [] };
  }
  const refused = typedWords(after.join(" "));
  const isPlace = (word: string) => countryOf(word) !== "";
  return {
    words: [...typedWords(before), ...refused.filter(isPlace)],
    conditions,
    unwanted: refused.filter((word) => !isPlace(word)),
  };
}

/** An "IT admin" administers computers, and a "payroll admin" wages; who is only an admin works in an office. */
const SHORT_ENDS: readonly (readonly [short: RegExp, whole: string])[] = [
  [/admin(?!\p{L})/iu, "administrator"],
  [/(?<!\p{L})tech(?!\p{L})/iu, "technician"],
  // What an officer of the state is called.
  [/^นักวิชาการ(?=.)/, "เจ้าหน้าที่"],
];

/** Who names no title beside it wants to sell in a shop: "Verkauf Metzgerei". */
const SELLING = /(?<!\p{L})(?:im )?verkauf(?!\p{L})/iu;
const isTitled = (typed: string) => partsOf(fold(typed)).some(({ known }) => known?.trade || known?.isGeneral);

function withWholeEnds(typed: string): string {
  if (SELLING.test(typed) && !isTitled(typed)) return typed.replace(SELLING, "Verkäufer");
  for (const [short, end] of SHORT_ENDS) {
    const whole = typed.replace(short, end);
    if (whole !== typed && occupationOf(whole)) return whole;
  }
  return typed;
}

/** The words of a search as somebody types it: "Stellen als Lehrer/in in Köln" asks for "lehrer" and "köln". */
function typedWords(typed: string): string[] {
  const named = NOT_THE_WORK.reduce(
    (text, words) => text.replace(words, " "),
    withWholeEnds(withoutOtherForms(inFull(typed))),
  );
  const words = searchWords(inPlainTitles(withoutOwners(named)))
    .flatMap((word) => (isThai(word) ? apart(word) : word))
    .filter((word) => word && !ASKING.has(word));
  const others = words.filter((word) => !IS_ANYBODY.has(word));
  return withWholeTowns(occupationOf(others.join(" ")) ? inOneWord(others) : words);
}

const GENERAL_IN_GERMAN = /^(?:sachbearbeiter|referent|assistent|leiter|helfer)(?:in)?$/;

/** "Sachbearbeiterin Personal" is a "Personalsachbearbeiterin", and postings write either. */
function inOneWord([first = "", field = "", ...others]: readonly string[]): string[] {
  const whole = `${field}${first}`;
  const isTitle = GENERAL_IN_GERMAN.test(first) && field !== "" && !countryOf(field) && titleEvidence(whole) === 1;
  return [...(isTitle ? [whole] : [first, field]), ...others].filter(Boolean);
}

const LONGEST_REGION = 3;

/** "New York" is one place, and so is "North Carolina": whoever looks for York means another. */
function withWholeTowns(words: readonly string[]): string[] {
  const whole: string[] = [];
  for (let at = 0; at < words.length; ) {
    const lengths = Array.from({ length: LONGEST_REGION - 1 }, (_, less) => LONGEST_REGION - less);
    const length = lengths.find((one) => {
      const place = words.slice(at, at + one).join(" ");
      return at + one <= words.length && (isRegionAlone(place) || (one === 2 && isNamesake(place) && countryOf(place)));
    });
    whole.push(words.slice(at, at + (length ?? 1)).join(" "));
    at += length ?? 1;
  }
  return whole;
}

/** What somebody sells belongs to the work: "เซลล์ขายประกัน" sells insurance. */
const SELLS = /^(เซลล์|เซลส์|เซลล์แมน|พนักงานขาย|ตัวแทนขาย)(?:ขาย)?(.{2,})$/;

/** Thai writes "งานพยาบาลกรุงเทพ" as one word. */
function apart(run: string): string[] {
  if (titleEvidence(run) === 1) return [run];
  const [, seller, goods] = SELLS.exec(run) ?? [];
  if (seller && goods && !countryOf(goods)) return [seller, goods];
  for (let at = 0; at <= run.length - SHORTEST_THAI_PLACE; at++) {
    const place = run.slice(at);
    if (countryOf(place)) return [run.slice(0, at).replace(ASKING_IN_THAI, ""), place];
  }
  return [run.replace(ASKING_IN_THAI, "")];
}
