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
  /** A posting meets it by its employment type or its title; otherwise a sentence of its text has to say so. */
  isType?: true;
}

/** A hyphen stands where a word may go on. Thai has no spaces to part its words. */
export const CONDITIONS: readonly Condition[] = [
  {
    mark: "@@part-time",
    isType: true,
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
    isType: true,
    asked: ["full time", "full-time", "fulltime", "vollzeit-", "ฟูลไทม์", "เต็มเวลา", "งานประจำ"],
  },
  {
    mark: "@@freelance",
    isType: true,
    asked: ["freelance", "freelancer", "freiberuflich-", "freie mitarbeit", "ฟรีแลนซ์", "รับจ้างอิสระ"],
  },
  {
    mark: "@@nights",
    asked: [
      ...["nights", "night shift-", "night work", "night duty", "night duties", "overnight"],
      ...["nachts", "nachtschicht-", "nachtdienst-", "nachtarbeit", "nacht", "กะดึก", "กะกลางคืน", "กลางคืน"],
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
      ...["weekend", "weekends", "saturdays", "sundays", "wochenende", "wochenenden", "wochenenddienst-", "wochenends"],
      ...["am wochenende", "samstags", "sonntags", "เสาร์อาทิตย์", "เสาร์-อาทิตย์", "วันหยุดสุดสัปดาห์"],
    ],
  },
];

const THAI = /[ก-ฮ]/;

/** The longest first: "am Wochenende" leaves no "am". */
function anyOf(words: readonly string[]): RegExp {
  const forms = words
    .toSorted((one, other) => other.length - one.length)
    .map((word) => {
      if (THAI.test(word)) return word;
      const goesOn = word.endsWith("-");
      return `(?<![\\p{L}\\p{M}])${goesOn ? word.slice(0, -1) : word}${goesOn ? "\\p{L}*" : "(?![\\p{L}\\p{M}])"}`;
    });
  return new RegExp(forms.join("|"), "giu");
}

const READ = CONDITIONS.map(({ mark, isType, asked, onlyAsked = [] }) => ({
  ...{ mark, isType },
  asked: anyOf([...asked, ...onlyAsked]),
  stated: anyOf(asked),
}));

/** "No night work", "Nachtdienste gibt es hier nicht" */
const DENIED = /(?<!\p{L})(?:no|not|never|without|keine?n?|nicht|ohne|nie)(?!\p{L})|ไม่/iu;
const SENTENCE_END = /[.!?;\n]+/;

/** The conditions that a search names, by their marks, and the rest of it. */
export function conditionsIn(typed: string): { marks: readonly string[]; rest: string } {
  let rest = typed;
  const marks = READ.flatMap(({ mark, asked, isType }) => {
    const without = rest.replace(asked, " ");
    // A night porter does other work than a porter.
    if (without === rest || (!isType && occupationOf(without) !== occupationOf(rest))) return [];
    rest = without;
    return [mark];
  });
  return { marks, rest };
}

export interface PostingText {
  title: string;
  /** Employment type, such as "Full-time". */
  type: string;
  description: string;
}

export const languageMark = (language: string): string => `@@in-${language.toLowerCase()}`;

/** Its language is told by its beginning. */
const TELLING_CHARS = 1_500;

/** What a posting states, as the marks that it is stored with: its conditions and the language that it is written in. */
export function statedMarks({ title, type, description }: PostingText): string[] {
  const kind = `${type}\n${title}`;
  const states = ({ stated, isType }: (typeof READ)[number]) => {
    if (isType) return kind.search(stated) >= 0;
    if (description.search(stated) < 0) return false;
    return description.split(SENTENCE_END).some((sentence) => sentence.search(stated) >= 0 && !DENIED.test(sentence));
  };
  return [
    languageMark(writtenLanguage(`${title}\n${description.slice(0, TELLING_CHARS)}`)),
    ...READ.filter(states).map(({ mark }) => mark),
  ];
}
