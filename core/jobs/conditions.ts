// What a posting states beside its work, and what people type beside a trade: "waitress weekends", "MFA Teilzeit".
import { writtenLanguage } from "../text/written-language";
import { occupationOf } from "../trades/occupations";

interface Condition {
  /** A word that all such jobs are stored with. Nobody can type it. */
  mark: string;
  /** By a word of it a search asks for the condition. */
  asked: readonly string[];
  /** These ask for it too, but say nothing in a posting: "parents may stay the night". */
  onlyAsked?: readonly string[];
  /** What a posting meets it by: its title and employment type, or what its board says of it. Else a sentence of its text. */
  by?: "title" | ((posting: PostingText) => boolean);
}

export interface PostingText {
  title: string;
  /** Employment type, such as "Full-time". */
  type: string;
  description: string;
  seniority: string;
  remote: boolean;
}

const LEARNERS = [
  ...["apprentice", "apprentices", "apprenticeship-", "trainee", "trainees", "traineeship-", "azubi", "azubis"],
  ...["auszubildende-", "lehrling-", "lehrstelle-", "lehre", "ausbildung", "ausbildungsplatz", "ausbildungsstelle"],
  "ฝึกหัด",
];

/** A hyphen stands where a word may go on. Thai has no spaces to part its words. */
export const CONDITIONS: readonly Condition[] = [
  {
    mark: "@@part-time",
    by: "title",
    asked: [
      ...["part time", "part-time", "parttime", "teilzeit-", "minijob-", "mini-job-", "halbtags", "geringfügig-"],
      ...["พาร์ทไทม์", "พาร์ตไทม์", "พาร์ทไทม", "พาทไทม์", "พาร์ท", "นอกเวลา", "ไม่เต็มเวลา"],
    ],
    // "80%", "20 Stunden"; who works around the clock works in shifts.
    onlyAsked: [
      "[1-9]\\d ?(?:%|prozent|percent)",
      "(?!24)(?:\\d|[12]\\d|3[0-4]) ?(?:h|hrs|hours|std|stunden|wochenstunden)",
    ],
  },
  {
    mark: "@@full-time",
    by: "title",
    asked: ["full time", "full-time", "fulltime", "vollzeit-", "ฟูลไทม์", "เต็มเวลา", "งานประจำ"],
  },
  {
    mark: "@@freelance",
    by: "title",
    asked: ["freelance", "freelancer", "freiberuflich-", "freie mitarbeit", "ฟรีแลนซ์", "รับจ้างอิสระ"],
  },
  {
    mark: "@@nights",
    asked: [
      ...["nights", "night shift-", "night work", "night duty", "night duties", "overnight"],
      ...["nachts", "nachtschicht-", "nachtdienst-", "nachtarbeit", "nacht", "กะดึก", "เวรดึก", "กะกลางคืน", "กลางคืน"],
    ],
    onlyAsked: ["night"],
  },
  {
    mark: "@@mornings",
    asked: [
      "mornings",
      "early shift-",
      "vormittags",
      "vormittagen",
      "frühschicht-",
      "frühdienst-",
      "morgens",
      "กะเช้า",
      "ช่วงเช้า",
    ],
    onlyAsked: ["morning"],
  },
  {
    mark: "@@evenings",
    asked: [
      ...["evenings", "evening shift-", "late shift-", "evening work"],
      ...["abends", "abenddienst-", "abend- und", "spätschicht-", "spätdienst-", "กะบ่าย", "ช่วงเย็น"],
    ],
    onlyAsked: ["evening"],
  },
  {
    mark: "@@weekends",
    asked: [
      ...["weekend", "weekends", "saturdays", "sundays", "wochenend-"],
      ...["am wochenende", "samstags", "sonntags", "เสาร์อาทิตย์", "เสาร์-อาทิตย์", "วันหยุดสุดสัปดาห์"],
    ],
  },
  {
    mark: "@@remote",
    by: ({ remote }) => remote,
    asked: [],
    // No posting is called so, but people type it: "remote accountant".
    onlyAsked: [
      ...["remote", "home[ -]?office", "(?:work(?:ing)? )?(?:from|at) home", "telearbeit"],
      ...["von (?:zu hause|daheim)(?: aus)?", "(?:ทำงาน)?(?:ที่|จาก)บ้าน"],
    ],
  },
  {
    mark: "@@beginners",
    by: ({ seniority }) => seniority === "Junior",
    asked: [],
    onlyAsked: [
      ...["entry[ -]level", "freshers?", "school leavers?", "(?:berufs|quer)einst(?:ieg|eiger(?:in)?)", "ungelernt-"],
      ...["(?:no|without|zero) experience(?: (?:needed|required|necessary))?", "ohne (?:berufs)?erfahrung"],
      ...["(?:เด็ก|นักศึกษา)?จบใหม่", "ไม่(?:ต้อง)?มีประสบการณ์"],
      ...LEARNERS,
    ],
  },
  // Who still learns a trade cannot take the job of somebody who has learnt it; a beginner's job comes closest.
  { mark: "@@learners", by: "title", asked: LEARNERS },
];

const THAI = /[ก-ฮ]/;

/** The longest first: "am Wochenende" leaves no "am". */
const formsOf = (words: readonly string[]): string =>
  words
    .toSorted((one, other) => other.length - one.length)
    .map((word) => {
      if (THAI.test(word)) return word;
      const goesOn = word.endsWith("-");
      return `(?<![\\p{L}\\p{M}])${goesOn ? word.slice(0, -1) : word}${goesOn ? "\\p{L}*" : "(?![\\p{L}\\p{M}])"}`;
    })
    .join("|");

export const NOT =
  "(?:(?<!\\p{L})(?:no|not|never|without|keine?n?|nicht|ohne|nie)(?!\\p{L})|ไม่(?:ต้อง|เข้า|มี|ทำ|เอา|ใช้)*)";
/** "No night work", "Nachtdienste gibt es hier nicht" */
const DENIED = new RegExp(NOT, "iu");

const READ = CONDITIONS.map(({ mark, by, asked, onlyAsked = [] }) => ({
  ...{ mark, by },
  /** "No weekends", "ไม่เข้ากะดึก" */
  asked: new RegExp(`(?<not>${NOT}\\s*)?(?:${formsOf([...asked, ...onlyAsked])})`, "giu"),
  stated: new RegExp(formsOf(asked), "iu"),
}));

const SENTENCE_END = /[.!?;\n]+/;

/** What a search wants of a job beside its work, or does not want. */
export interface AskedCondition {
  mark: string;
  isRefused: boolean;
}

/** The conditions that a search names, and the rest of it. */
export function conditionsIn(typed: string): { conditions: readonly AskedCondition[]; rest: string } {
  let rest = typed;
  const conditions = READ.flatMap(({ mark, asked, by }) => {
    const [found] = typed.matchAll(asked);
    // A night porter does other work than a porter.
    if (!found || (!by && occupationOf(typed.replace(asked, " ")) !== occupationOf(typed))) return [];
    rest = rest.replace(asked, " ");
    return [{ mark, isRefused: found.groups?.not !== undefined }];
  });
  return { conditions, rest };
}

export const languageMark = (language: string): string => `@@in-${language.toLowerCase()}`;

/** Its language is told by its beginning. */
const TELLING_CHARS = 1_500;

/** The mark of a posting that says the opposite. */
export const deniedMark = (mark: string): string => `${mark}-denied`;

/** What a posting states, as the marks that it is stored with: its conditions and the language that it is written in. */
export function statedMarks(posting: PostingText): string[] {
  const { title, type, description } = posting;
  const marksBy = ({ mark, stated, by }: (typeof READ)[number]): string[] => {
    if (by === "title") return `${type}\n${title}`.search(stated) < 0 ? [] : [mark];
    if (by) return by(posting) ? [mark] : [];
    if (description.search(stated) < 0) return [];
    const telling = description.split(SENTENCE_END).filter((sentence) => sentence.search(stated) >= 0);
    return [telling.every((sentence) => DENIED.test(sentence)) ? deniedMark(mark) : mark];
  };
  return [languageMark(writtenLanguage(`${title}\n${description.slice(0, TELLING_CHARS)}`)), ...READ.flatMap(marksBy)];
}
