import type { LanguageCode } from "./language";
import { pattern } from "./pattern";

interface Signs {
  /** What is done with people who are led or taught. */
  deed: RegExp;
  /** Without them, "led" may be a migration and "trained" a course that somebody took. */
  people: RegExp;
  /** Others did it, and the person was led or taught. */
  received: RegExp;
}

const SIGNS: Record<LanguageCode, Signs> = {
  en: {
    deed: /\b(?:led|lead|leads|leading|managed?|managing|ran|run|running|headed|direct(?:ed|ing)?|supervis(?:ed?|ing)|oversaw|mentor(?:ed|ing)?|coach(?:ed|ing)?|train(?:ed|ing)?|taught|teaching|guid(?:ed|ing)|onboard(?:ed|ing)|chair(?:ed|ing)|in charge of)\b/i,
    people: pattern("i")`
  \b(?:apprentices|assistants|baristas|brigade|carers|chefs|cleaners|clerks|colleagues|committee|cooks|crews?|
  developers|drivers|electricians|employees|engineers|fitters|graduates|hands(?!-)|hires|interns|joiners|juniors|
  learners|mechanics|nurses|operatives|operators|people|pupils|staff|starters|students|subcontractors|supervisors|
  teachers|teams?|technicians|trainees|volunteers|waiters|welders|workers)\b|\bshift of \d`,
    received:
      /\b(?:was|were|been|being) \w+|\b(?:trained|mentored|coached|taught|supervised|led|guided) (?:by|in|on)\b/i,
  },
  de: {
    deed: pattern("iu")`
  (?<!\p{L})(?:geleitet|leitete|leitung|teamleitung|schichtleitung|geführt|führte|führung|personalführung|
  führungserfahrung|angeleitet|(?:praxis)?anleitung|leite|führe|eingearbeitet|einarbeitung|ausgebildet|geschult|
  schulung|betreuung|betreute|begleite(?:te?)?|begleitung|
  durch die (?:lehre|ausbildung|prüfung) (?:gebracht|begleitet))(?!\p{L})`,
    people: pattern("iu")`
  (?<!\p{L})(?:teams?|azubis?|auszubildenden?r?|aushilfen|beschäftigten?|fachkräften?|gruppen?|hilfskräften?|
  kolleg(?:en|innen)|lernenden?|leuten?|mitarbeiter(?:n|[:*]?innen)?|mitarbeitenden?|monteuren?|personals?|
  personalführung|führungserfahrung|pflegekräften?|praktikant(?:en|innen)|schichtleitung|teamleitung|
  werkstudent(?:en|innen))(?!\p{L})`,
    received:
      /(?<!\p{L})(?:wurden?|teilnahme|teilgenommen|durch(?! die (?:lehre|ausbildung|prüfung) )|von der|vom)(?!\p{L})/iu,
  },
  th: {
    deed: /นำ|ดูแล|บริหาร|ควบคุม|สอนงาน|ฝึกอบรม|อบรม|เป็นหัวหน้า/u,
    people: /ทีม|พนักงาน|ลูกน้อง|นักศึกษาฝึกงาน|เป็นหัวหน้า/u,
    received: /รับการ|เข้าร่วม|เข้าอบรม/u,
  },
};

/** Whoever stands in for a leader leads, and so does who leads a shift: "Acting supervisor when Craig is away". */
const STANDS_IN = new RegExp(
  [
    "\\b(?:act(?:s|ed|ing)?|cover(?:s|ed|ing)?|stood|stands?|standing|stepp?(?:ed|ing)?|deputi[sz](?:ed?|ing)|fill(?:ed|ing)?)\\b.{0,20}\\b(?:supervisor|manager|head|lead(?:er)?|foreman|chargehand|chef|matron|boss)\\b",
    "\\b(?:ran|run|running|led|managed|in charge of) the .{2,40}\\b(?:while|when|during) .{2,40}\\b(?:away|off|leave|holiday|ill|sick)\\b",
    "\\b(?:when|while) (?:the |my )?(?:boss|manager|owner|head|foreman|supervisor|farmer|chef)(?: is| was|['’]s) (?:away|off|out|on leave|on holiday|ill|sick)\\b",
    "\\b(?:lead(?:s|ing)?|led|run(?:s|ning)?|ran|manag(?:ed?|ing)|supervis(?:ed?|ing)) (?:a|the|our|my|whole|each|every) (?:\\w+ )?shifts?(?! work| plan)\\b",
    "(?<!\\p{L})(?:vertrete|vertreten|vertrat|vertretung|stellvertret\\p{L}*|tagesverantwortung|schichtverantwortung)(?!\\p{L})",
    "(?:รักษาการ|ทำหน้าที่|ดูแล)แทน(?:หัวหน้า|ผู้จัดการ)|รักษาการ(?:หัวหน้า|ผู้จัดการ)",
  ].join("|"),
  "iu",
);

/** Whether a text speaks of colleagues, and not only of a shift or its budget. */
export const namesColleagues = (text: string): boolean => Object.values(SIGNS).some(({ people }) => people.test(text));

/** Whether a line of work tells that the person led, trained or guided others. */
export const guidesOthers = (line: string): boolean =>
  STANDS_IN.test(line) ||
  Object.values(SIGNS).some(
    ({ deed, people, received }) => deed.test(line) && people.test(line) && !received.test(line),
  );
