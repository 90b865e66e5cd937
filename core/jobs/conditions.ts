// What a posting states beside its work, and what people type beside a trade: "waitress weekends", "MFA Teilzeit".
import { writtenLanguage } from "../text/written-language";
import { occupationOf } from "../trades/occupations";

/** What people wish for beside the work, or refuse. */
interface Wish {
  /** A word that all jobs are stored with that grant it. Nobody can type it. */
  mark: string;
  /** People and postings both say it so. */
  words: readonly string[];
  /** People type these too, but they say nothing in a posting: "parents may stay the night". */
  typed?: readonly string[];
  /** Only postings say it so. */
  stated?: readonly string[];
  /** They say the opposite without a "no". */
  opposite?: readonly string[];
  /** What a posting grants it by: its title and employment type, or what its board says of it. Else a sentence of its text. */
  by?: "title" | ((posting: PostingText) => boolean);
  /** What a posting that does not grant it so refuses it by. */
  unless?: string;
  /** Unless it is refused it belongs to the work: a "phone job" is one. */
  isOnlyRefused?: true;
}

export interface PostingText {
  title: string;
  /** Employment type, such as "Full-time". */
  type: string;
  description: string;
  skills: readonly string[];
  seniority: string;
  remote: boolean;
}

/** Who drives so far sleeps in the cab. A team's nights out and a lesson at a distance are none of it. */
const AWAY = [
  ...["long[ -]distance", "long[ -]haul", "tramping", "nights? out (?:a|per|each) week", "nights? away"],
  ...["fernverkehr-", "fernfahrer-", "fernfahrten", "(?:วิ่ง|ขับ|ขนส่ง|เส้น)(?:รถ|งาน)?ทางไกล", "ต้องค้างคืน"],
];
const HOME_EVERY_NIGHT = [
  ...["home (?:every|each) (?:night|nite|evening|day)", "home (?:daily|nightly)", "own bed (?:every|each) night"],
  ...["(?:jede[nr]? (?:tag|abend|nacht)|täglich|abends) (?:wieder )?(?:zu ?hause|daheim)"],
  ...["กลับบ้านทุกวัน", "ไป-?กลับ(?:ใน|ภายใน)?วันเดียว"],
];

/** "Local driver", "lorry driver regional", but no "regional sales manager" */
const LOCAL = [
  "(?<=driv(?:ers?|ing) )(?:local|regional)",
  "(?:local|regional)(?= (?:\\p{L}+ )?(?:driv|haul|rou(?:te|nd)))",
];

const WITHOUT_TRAINING = [
  ...[
    "unskilled",
    "untrained",
    "(?:no|without an?y?) (?:qualifications?|training|degree)(?: (?:needed|required|necessary))?",
  ],
  ...["ungelernt-", "ohne (?:abgeschlossene )?(?:ausbildung|lehre|berufsausbildung)", "quereinst(?:ieg|eiger(?:in)?)"],
  "ไม่(?:จำกัด|ใช้|ต้องมี)วุฒิ",
];

const LEARNERS = [
  ...["apprentice", "apprentices", "apprenticeship-", "azubi", "azubis", "auszubildende-", "lehrling-", "lehrstelle-"],
  ...["lehre", "ausbildung", "ausbildungsplatz", "ausbildungsstelle", "ฝึกหัด"],
];

/** "At least 2 years in a warehouse", "2 Jahre Erfahrung", "ประสบการณ์งานขาย 3 ปีขึ้นไป" */
const YEARS_ASKED = [
  "\\d\\+? (?:or more )?years?['’]?(?: or (?:more|longer))? (?:of |in |as |experience)",
  "(?:worked|experience) [^.\\n]*\\d\\+? (?:or more )?years",
  "\\d\\+? jahre [^.\\n]*(?:erfahrung|praxis)",
  "ประสบการณ์[^\\n]*\\d ?ปี",
].join("|");
const TRAINING_ASKED = `(?:${[
  ...["completed (?:training|apprenticeship)", "(?:trade|recognised|professional) qualification", "time-served"],
  ...["degree in", "abgeschlossene \\p{L}*(?:ausbildung|lehre|studium)", "ausbildung als"],
  ...["(?:kaufmännische|technische) ausbildung", "ปวช", "ปวส", "ปริญญา"],
].join("|")})(?![^.\\n]*(?:quereinst|career chang))`;

const MINIJOB = [
  "minijob-",
  "mini-job-",
  "geringfügig-",
  "(?:450|520|538|556|603)[ -]?(?:€|euro)(?:[ -](?:job|basis|kraft))?",
];

/** Who wants something beside school, studies or another job: any trade will do, but no whole week. */
const BESIDE_ANOTHER_JOB = [
  ...["side (?:job|hustle|gig)s?", "second jobs?", "casual (?:work|jobs?)", "(?:holiday|summer|student|weekend) jobs?"],
  ...["nebenjob-", "nebentätigkeit-", "nebenbei", "nebenverdienst-", "zuverdienst-", "aushilfe-", "aushilfs-"],
  ...["(?:ferien|schüler|studenten|wochenend)jobs?", "งานเสริม", "รายได้เสริม", "งานพิเศษ"],
];

/** A hyphen stands where a word may go on. Thai has no spaces to part its words. */
export const WISHES: readonly Wish[] = [
  {
    mark: "@@part-time",
    by: "title",
    words: [
      ...["part time", "part-time", "parttime", "teilzeit-", "halbtags"],
      ...["พาร์ทไทม์", "พาร์ตไทม์", "พาร์ทไทม", "พาทไทม์", "พาร์ท", "นอกเวลา", "ไม่เต็มเวลา"],
    ],
    // "80%", "20 Stunden"; who works around the clock works in shifts.
    typed: [
      "[1-9]\\d ?(?:%|prozent|percent)",
      "(?!24)(?:\\d|[12]\\d|3[0-4]) ?(?:h|hrs|hours|std|stunden|wochenstunden)",
      ...BESIDE_ANOTHER_JOB,
    ],
    stated: [...MINIJOB, "aushilfe-", "aushilfs-"],
  },
  // Its pay has a limit, and whoever may earn no more is not helped by any other part-time job.
  { mark: "@@minijob", by: "title", words: MINIJOB },
  {
    mark: "@@full-time",
    by: "title",
    words: ["full time", "full-time", "fulltime", "vollzeit-", "ฟูลไทม์", "เต็มเวลา", "งานประจำ"],
  },
  {
    mark: "@@freelance",
    by: "title",
    words: ["freelance", "freelancer", "freiberuflich-", "freie mitarbeit", "ฟรีแลนซ์", "รับจ้างอิสระ"],
  },
  {
    mark: "@@nights",
    words: [
      ...["nights(?! out)", "night shift-", "night work", "night duty", "night duties", "overnight"],
      ...[
        "nachts",
        "nachtschicht-",
        "nachtdienst-",
        "nachtarbeit",
        "nachtwache-",
        "nacht",
        "กะดึก",
        "เวรดึก",
        "กะกลางคืน",
        "กลางคืน",
      ],
    ],
    typed: ["night", "nites?"],
    opposite: [
      ...HOME_EVERY_NIGHT,
      ...[
        "days only",
        "only days",
        "day shifts?(?: only)?",
        "nur tagsüber",
        "(?:nur )?tagschicht-",
        "(?:nur )?tagdienst-",
      ],
      ...["เฉพาะกลางวัน", "กะกลางวัน"],
    ],
  },
  {
    mark: "@@away",
    words: AWAY,
    opposite: [...HOME_EVERY_NIGHT, "nahverkehr", ...LOCAL],
    isOnlyRefused: true,
  },
  {
    mark: "@@mornings",
    words: [
      ...["mornings", "early shift-", "vormittags", "vormittagen", "frühschicht-", "frühdienst-", "morgens"],
      ...["กะเช้า", "ช่วงเช้า"],
    ],
    typed: ["morning"],
  },
  {
    mark: "@@evenings",
    words: [
      ...["evenings", "evening shift-", "late shift-", "evening work"],
      ...["abends", "abenddienst-", "abend- und", "spätschicht-", "spätdienst-", "กะบ่าย", "ช่วงเย็น"],
    ],
    typed: ["evening"],
  },
  {
    mark: "@@weekends",
    words: [
      ...["weekend", "weekends", "saturdays", "sundays", "wochenend-", "am wochenende", "samstags", "sonntags"],
      ...["เสาร์อาทิตย์", "เสาร์-อาทิตย์", "วันเสาร์", "วันอาทิตย์", "วันหยุดสุดสัปดาห์"],
    ],
    opposite: [
      ...["weekends? (?:off|free)", "(?:weekdays|mon(?:day)?s?(?: to | ?[-–] ?)fri(?:day)?s?)(?: only)?"],
      ...[
        "(?:wochenenden?|samstage?|sonntage?|samstags|sonntags) frei",
        "freie[sn]? wochenenden?",
        "(?:nur )?mo(?:ntag)?s?(?: bis | ?[-–] ?)fr(?:eitag)?s?",
      ],
      ...["หยุด(?:ทุก)?(?:วัน)?เสาร์(?: ?- ?)?(?:อาทิตย์)?", "จันทร์ ?(?:-|–|ถึง) ?(?:วัน)?ศุกร์"],
    ],
  },
  {
    mark: "@@shifts",
    words: [
      ...[
        "shifts",
        "shift work",
        "shift pattern-",
        "rotating shift-",
        "schichtarbeit",
        "schichtdienst-",
        "schichtbetrieb",
      ],
      ...["schichtbereitschaft", "schichtsystem", "wechselschicht-", "เข้ากะ", "เป็นกะ", "งานกะ"],
    ],
    typed: ["shift", "schicht-", "กะ"],
    isOnlyRefused: true,
  },
  {
    mark: "@@lodging",
    words: [
      ...["live[ -]in", "(?:accommodation|lodging) (?:provided|included)", "(?:with|staff) accommodation"],
      ...["mit (?:\\p{L}*wohnung|unterkunft|zimmer)", "dienstwohnung", "zimmer für mitarbeitende"],
      ...["อยู่ประจำ", "(?:มี|พร้อม|ให้)(?:หอพัก|ที่พัก|ห้องพัก|บ้านพัก)"],
    ],
  },
  {
    mark: "@@live-in",
    words: ["live[ -]in", "mit (?:unterkunft|dienstwohnung)", "อยู่ประจำ", "พักประจำ", "ค้างคืน"],
    opposite: ["live[ -]out", "ไป(?:เช้าเย็น| ?-? ?)กลับ"],
    isOnlyRefused: true,
  },
  {
    mark: "@@school-hours",
    words: ["school hours", "term[ -]time(?: only)?", "während der schulzeit", "schulzeiten", "เวลาเรียน"],
    typed: ["school holidays(?: off)?"],
  },
  {
    mark: "@@phone",
    words: [
      ...[
        "phones?",
        "telephones?",
        "by phone",
        "phone calls?",
        "call handling",
        "calls",
        "call cent(?:re|er)s?",
        "hotline",
      ],
      ...["telefon-", "anrufe-", "anrufer-", "โทรศัพท์", "รับสาย"],
    ],
    typed: ["calling", "phoning"],
    isOnlyRefused: true,
  },
  {
    mark: "@@remote",
    by: ({ remote }) => remote,
    words: [],
    // No posting is called so, but people type it: "remote accountant".
    typed: [
      ...["remote", "home[ -]?office", "(?:work(?:ing)? )?(?:from|at) home", "telearbeit"],
      ...["(?:von|im) (?:zu ?hause|daheim)(?: aus)?", "heimarbeit", "(?:ทำงาน)?(?:ที่|จาก)บ้าน"],
    ],
  },
  {
    mark: "@@beginners",
    by: ({ seniority }) => seniority === "Junior",
    unless: YEARS_ASKED,
    words: [],
    typed: [
      ...["entry[ -]level", "freshers?", "school leavers?", "trainee-", "berufseinst(?:ieg|eiger(?:in)?)"],
      ...["(?:no|without|zero) experience(?: (?:needed|required|necessary))?", "(?:ohne|keine) (?:berufs)?erfahrung"],
      ...["(?:เด็ก|นักศึกษา)?จบใหม่", "ไม่(?:ต้อง)?มีประสบการณ์"],
      ...WITHOUT_TRAINING,
    ],
  },
  {
    mark: "@@untrained",
    by: ({ title }) => occupationOf(title)?.untrained === true,
    unless: TRAINING_ASKED,
    words: [],
    typed: WITHOUT_TRAINING,
  },
  {
    // The mark of a posting's language.
    mark: "@@in-english",
    by: () => false,
    words: [],
    typed: [
      ...["english[ -]speaking", "englischsprachig-", "auf englisch", "ใช้ภาษาอังกฤษ"],
      "(?:no|without|ohne|keine?) (?:german|thai|deutsch)(?:kenntnisse| language)?(?: (?:needed|required|skills))?",
    ],
  },
  // Who still learns a trade cannot take the job of somebody who has learnt it, and any other posting is for one.
  { mark: "@@learners", by: "title", words: LEARNERS, unless: "" },
];

const THAI = /[ก-ฮ]/;

/** The longest first: "am Wochenende" leaves no "am". One look at what stands before serves all words: postings are long. */
function formsOf(words: readonly string[]): string {
  const ordered = words.toSorted((one, other) => other.length - one.length);
  const latin = ordered
    .filter((word) => !THAI.test(word))
    .map((word) => (word.endsWith("-") ? `${word.slice(0, -1)}\\p{L}*` : word));
  const spaced = latin.length ? [`(?<![\\p{L}\\p{M}])(?:${latin.join("|")})(?![\\p{L}\\p{M}])`] : [];
  return [...spaced, ...ordered.filter((word) => THAI.test(word))].join("|");
}

export const NOT =
  "(?:(?<!\\p{L})(?:no|not|never|without|keine?n?|nicht|ohne|nie)(?!\\p{L})|ไม่(?:ต้อง|เข้า|มี|ทำ|เอา|ใช้|รับ)*)";
/** "No night work", "Nachtdienste gibt es hier nicht" */
const DENIED = new RegExp(NOT, "iu");
/** "No weekends", "ไม่เข้ากะดึก", "no work at night" */
const REFUSED = new RegExp(`${NOT}\\s*(?:(?:work(?:ing)?|any|on|at|by|the|in der|am|im|mehr)\\s+)*$`, "iu");
/** "No nights or weekends" refuses both. */
const AND_SO = /^\s*(?:,|or|and|nor|oder|und|&|\/|หรือ|และ)?\s*$/i;

const NOTHING = "(?!)";
const READ = WISHES.map(({ words, typed = [], stated = [], opposite = [], unless = NOTHING, ...wish }) => {
  const contrary = formsOf(opposite) || NOTHING;
  return {
    ...wish,
    asked: new RegExp(`(?<opposite>${contrary})|${formsOf([...words, ...typed])}`, "giu"),
    stated: new RegExp(`${contrary}|${formsOf([...words, ...stated]) || NOTHING}`, "iu"),
    opposite: new RegExp(contrary, "iu"),
    unless: new RegExp(unless, "iu"),
  };
});

const SENTENCE_END = /[.!?;\n]+/;

/** What a search wants of a job beside its work, or does not want. */
export interface AskedCondition {
  mark: string;
  isRefused: boolean;
}

interface Named extends AskedCondition {
  from: number;
  end: number;
}

/** Every wish that stands in a text, in its order. Of "night shift" the shift says nothing more. */
function namedIn(typed: string): Named[] {
  const found = READ.flatMap(({ asked, ...wish }) =>
    Array.from(typed.matchAll(asked), ({ 0: text, index, groups }) => ({
      ...{ wish, asked, from: index, end: index + text.length, isOpposite: groups?.opposite !== undefined },
    })),
  ).toSorted((one, other) => one.from - other.from);
  const whole = found.filter(
    ({ from, end }) => !found.some((one) => one.from <= from && one.end >= end && one.end - one.from > end - from),
  );
  let before = { end: 0, isTurned: false };
  return whole.flatMap(({ wish, asked, from, end, isOpposite }) => {
    const between = typed.slice(before.end, from);
    const isSame = from < before.end;
    const refusal = REFUSED.exec(between)?.index;
    const isTurned = refusal !== undefined || (before.isTurned && (isSame || AND_SO.test(between)));
    const isRefused = isTurned !== isOpposite;
    if (wish.isOnlyRefused && !isRefused) return [];
    // A night porter does other work than a porter.
    if (!wish.by && !isRefused && occupationOf(typed.replace(asked, " ")) !== occupationOf(typed)) return [];
    const start = isSame ? from : isTurned ? before.end + (refusal ?? 0) : from;
    before = { end, isTurned };
    return [{ mark: wish.mark, isRefused, from: start, end }];
  });
}

/** The conditions that a search names, and the rest of it. */
export function conditionsIn(typed: string): { conditions: readonly AskedCondition[]; rest: string } {
  const named = namedIn(typed);
  let [rest, read] = ["", 0];
  for (const { from, end } of named) {
    if (from >= read) rest += `${typed.slice(read, from)} `;
    read = Math.max(read, end);
  }
  rest += typed.slice(read);
  const byMark = new Map(named.toReversed().map(({ mark, isRefused }) => [mark, { mark, isRefused }]));
  // Where there is none, the other short hours come closest.
  if (byMark.get("@@minijob")?.isRefused === false)
    byMark.set("@@part-time", { mark: "@@part-time", isRefused: false });
  // Who refuses nights does not want to sleep in a cab either.
  if (byMark.get("@@nights")?.isRefused) byMark.set("@@away", { mark: "@@away", isRefused: true });
  return { conditions: WISHES.flatMap(({ mark }) => byMark.get(mark) ?? []), rest };
}

export const languageMark = (language: string): string => `@@in-${language.toLowerCase()}`;

/** Its language is told by its beginning. */
const TELLING_CHARS = 1_500;

/** The mark of a posting that says the opposite. */
export const deniedMark = (mark: string): string => `${mark}-denied`;

/** In "No nights, weekends or shifts" the first part speaks for the others; in "two shifts, no nights" it does not. */
const GOES_ON = /^\s*(?:(?:\p{L}+ )?(?:or|nor|oder|and|und) )?$/iu;

/** Whether each part of a sentence that names a wish says that there is no such thing. */
function deniesAll(sentence: string, stated: RegExp, opposite: RegExp): boolean {
  let isDenied = false;
  return sentence.split(",").every((part) => {
    const at = part.search(stated);
    isDenied = DENIED.test(part) || (isDenied && at >= 0 && GOES_ON.test(part.slice(0, at)));
    return at < 0 || isDenied || opposite.test(part);
  });
}

/** What a posting states, as the marks that it is stored with: its conditions and the language that it is written in. */
export function statedMarks(posting: PostingText): string[] {
  const { title, type, description, skills } = posting;
  const text = [title, description, ...skills].join("\n");
  const marksBy = ({ mark, stated, opposite, by, unless }: (typeof READ)[number]): string[] => {
    if (by) {
      const isGranted = by === "title" ? stated.test(`${type}\n${title}`) : by(posting);
      if (isGranted) return [mark];
      return unless.test(description) ? [deniedMark(mark)] : [];
    }
    if (text.search(stated) < 0) return [];
    const isDenied = text.split(SENTENCE_END).every((sentence) => deniesAll(sentence, stated, opposite));
    return [isDenied ? deniedMark(mark) : mark];
  };
  return [languageMark(writtenLanguage(`${title}\n${description.slice(0, TELLING_CHARS)}`)), ...READ.flatMap(marksBy)];
}
