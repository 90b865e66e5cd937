/*
 * Tells from a heading's words which kind of section it opens, using tables of words in several
 * languages. Most questions go through nameOf, which brings a text to the plain form that the
 * tables are kept in. kindOfHeading takes for granted that it has a heading, so one telling word
 * is enough; knownHeading asks whether the words alone make it a heading, and leaves the kind to
 * kindOfHeading. The smaller tests pick out times, side work and personal phrasing, and
 * headingApart uses the same vocabulary to put lost gaps back. Tables and patterns are built once
 * on loading, so each must stand below what it is built from.
 */
import { anyOf, withoutThaiMarks } from "../../text/plain";
import { remembering } from "../../text/remembering";
import type { SectionKind } from "../reading";
import { speller } from "./misspelt";

/**
 * The words that headings are made of; `*` stands for the rest of a word. Of several in one heading the first row
 * decides: "Language Skills" are languages, "Career Objective" is a summary.
 */
// biome-ignore format: one row a kind
const TELLING: [SectionKind, string][] = [
  ["summary", `summary profile profil objective objectives statement about overview introduction synopsis *profil zusammenfassung
    übersicht mich berufsziel ziel motivation perfil profilo สรุป สรุปประสบการณ์ สรุปประวัติ เกี่ยวกับ* ประวัติโดยย่อ ข้อมูลโดยสรุป จุดมุ่งหมาย* เป้าหมาย* วัตถุประสงค์* โปรไฟล์ แนะนำตัว*`],
  ["volunteering", "volunteer volunteering voluntary community ehrenamt* engagement จิตอาสา อาสาสมัคร งานอาสา*"],
  ["projects", "projects project *projekte projekterfahrung portfolio projets proyectos progetti โครงการ โปรเจกต์"],
  ["skills", "programming programmier* computer computers edv* software techs"],
  ["languages", `languages language tongue tongues sprache sprachen sprachkenntnis* fremdsprache* muttersprache* langues
    idiomas lingue ภาษา ทักษะภาษา ทักษะทางภาษา ทักษะด้านภาษา ความสามารถทางภาษา ความสามารถด้านภาษา`],
  ["interests", `interests interest hobbies hobby hobbys pastimes leisure *interessen freizeit freizeitakt* freizeitgest* freizeitbesch* loisirs intérêt intérêts
    intereses interessi งานอดิเรก ความสนใจ`],
  ["skills", `skills skill skillset competencies competences competence expertise technologies tools toolbox stack strengths werkzeug*
    knowledge knowledges proficiencies abilities *kenntnisse *fähigkeiten *kompetenzen fertigkeiten stärken compétences
    habilidades competenze โปรแกรม โปรแกรมที่ใช้* โปรแกรมคอมพิวเตอร์ คอมพิวเตอร์ ทักษะ* ความสามารถ* ความเชี่ยวชาญ`],
  ["certificates", `certifications certification certificates certificate tickets licenses licences licensure courses credentials
    zertifi* weiterbildung* fortbildung* kurse lehrgänge schulungen seminare lizenzen *scheine nachweise certificats ใบรับรอง* ใบเซอร์* การฝึกอบรม การอบรม อบรม ผ่านอบรม* ผ่านการอบรม*
    ประวัติการฝึกอบรม *ประกาศนียบัตร ใบอนุญาต*`],
  ["education", `education educational studies schooling learning degrees qualifications *bildung bildungs* lehre prüfungen studium schule schulisch*
    schullaufbahn abschlüsse schulen hochschul* universitäten formation formations études educación formación istruzione formazione *การศึกษา`],
  ["experience", `*experience experiences employment employments employers arbeitgeber appointments positions jobs internships *erfahrung *erfahrungen
    werdegang berufspraxis berufliches berufstätigkeit* tätigkeiten stationen stellen arbeitsstellen anstellungen praktika praktikum laufbahn beschäftigung* expérience expériences
    experiencia experiência esperienza esperienze ประสบการณ์* *การทำงาน *การรับราชการ *ก่อนรับราชการ *การฝึกงาน งานที่เคยทำ งานที่ทำ* *งานที่ผ่านมา ทำงานมาแล้ว* เคยทำงาน* ผ่านงาน*`],
  ["certificates", "training trainings"],
  ["awards", `awards award honours honors achievements accomplishments recognition grants scholarships fellowships prizes
    distinctions auszeichnungen preise stipendien erfolge รางวัล*`],
  ["publications", `publications papers patents talks presentations conferences posters publikationen veröffentlich*
    vorträge ผลงานตีพิมพ์ สิ่งตีพิมพ์ สิ่งพิมพ์`],
  ["references", `references reference referees refs referenz referenzen referenzgeber* referenzpers* références
    notfallkontakt* บุคคลอ้างอิง ผู้รับรอง ผู้ติดต่อ* บุคคลติดต่อ* บุคคลที่ติดต่อ* บุคคลที่สามารถติดต่อ* *ฉุกเฉิน`],
  ["contact", `contact contacts links kontakt* person personalien persönliches *ติดต่อ ข้อมูลส่วนตัว ข้อมูลส่วนบุคคล ข้อมูลทั่วไป
    ประวัติส่วนตัว`],
  ["other", `activities memberships affiliations declaration miscellaneous misc extracurricular coursework membership mitgliedschaften
    sonstiges sonst daneben außerdem weiteres verschiedenes aktivitäten wehrdienst zivildienst *freiwilligendienst กิจกรรม*`],
];

/** Headings whose words say something else, or nothing, one by one. */
// biome-ignore format: one row a kind
const WHOLE: [SectionKind, string][] = [
  ["summary", "highlights of qualifications, summary of qualifications, qualifications summary, qualifications profile, career highlights, key qualifications, highlights, bio, basics, basisinformationen"],
  ["experience", `current post, current position, current role, current job, present post, present position, aktuelle stelle, aktuelle position, งานปัจจุบัน, ตำแหน่งปัจจุบัน, sea service, work, career, earlier career, work history, career history, job history, professional history, professional background,
    professional career, profession, beruf, arbeit, arbeitsleben, praxis, beruflicher hintergrund, ทำงาน,
    berufliche praxis, berufliche tätigkeit, berufliche entwicklung, berufsweg, software development experience, งาน,
    internship, work placement, work placements, placements, side jobs, side job, ferialpraxis, ferialpraktika, nebentätigkeit, nebentätigkeiten, nebenjob, nebenjobs, ฝึกงาน, สหกิจศึกษา, งานเสริม, อาชีพเสริม, งานพิเศษ`],
  ["education", `เรียน, lehre, lehrzeit, apprenticeship, apprenticeships, study, studies, school, schools, schools attended, institutions attended, schools attended with dates, institutions attended with dates, college, university, academic background, academic profile, academic details, educational profile, academic qualification, academic history, academic record, academics, akademischer werdegang,
    aus- und weiterbildung, aus- und fortbildung`],
  ["certificates", "papers, professional learning, professional development, continuing professional development"],
  ["skills", "it, pc, program, programs, programme, pc und edv, edv und pc, technical, technisches, fachliches, qualifikationen, zusatzqualifikationen, weitere qualifikationen"],
  ["contact", `personal, personal details, personal information, personal data, personal info, details, info, address,
    persönliche daten, persönliche angaben, persönliche informationen`],
  ["references", `referee details, referee contact details, referee contacts, referee information, emergency contact,
    emergency contacts, emergency contact details, in case of emergency`],
  ["interests", "nebenbei, on the side, privat, private life, outside work, outside school, away from work"],
  ["other", "additional, additional information, other information, other, außerdem, sonst noch, teaching, judging, research, military service, driving licence, driving license, driver's license, führerschein, führerausweis, fahrausweis, อื่น ๆ, อื่นๆ, ผลงาน, ผลงานที่ผ่านมา, เหตุผลที่หางานใหม่, สอน, งานสอน"],
];

/** The same in somebody's own words. People understand them, hiring software does not. */
// biome-ignore format: one row a kind
const OWN_WORDS: [SectionKind, string][] = [
  ["summary", "was ich mache, was ich tue, what i do, hello, hi, hi there, hallo, สวัสดี, สวัสดีครับ, สวัสดีค่ะ"],
  ["experience", "where i have worked, where i've worked, what i've done, what i have done, my journey"],
  ["languages", "i speak, spricht, ich spreche"],
  ["education", "learnt, learned, where i learned it, where i learnt it, what i learned, gelernt"],
  ["certificates", "bits of paper"],
  ["skills", "what i bring, what i know, what i can do, can do, things i'm good at, good at, kann, kann ich, das kann ich, งานที่ทำได้, ทำอะไรได้บ้าง"],
  ["contact", "say hi, say hello, get in touch, reach me"],
  ["interests", "i like, things i like, what i like, สิ่งที่ชอบ, สิ่งที่สนใจ"],
];

/**
 * Tables and headings both have to pass through this. An entry left in another form would never
 * equal a name that nameOf has made.
 */
const plainly = (text: string) => withoutThaiMarks(text.toLowerCase());

/** Some head their jobs by when they were. */
const TIMES = new Set(
  plainly(`now, right now, currently, at present, at the moment, these days, today, before, before that, before now, earlier, earlier on,
    previously, formerly, in the past, aktuell, derzeit, zurzeit, zur zeit, momentan, gegenwärtig, jetzt, heute, davor, früher, vorher, zuvor,
    bisher, ปัจจุบัน, ตอนนี้, ขณะนี้, ก่อนหน้านี้, ก่อนหน้า, ก่อนหน้านั้น, เมื่อก่อน, ที่ผ่านมา, อดีต`).split(/,\s+/),
);
/** "Before that": most of these words end dates as well, so that only their place shows a heading. */
export const headsTime = (text: string): boolean => TIMES.has(nameOf(text));

/** Work beside the career, or before it. */
const SIDE_WORK =
  /internship|placement|praktik(?:um|a)(?!\p{L})|ferialpraxis|side jobs?$|neben(?:tätigkeit|job)|ฝึกงาน|สหกิจศึกษา|งานเสริม|อาชีพเสริม|งานพิเศษ/iu;

/** "Career Objective": what somebody looks for sums nothing up. */
export const headsAim = (text: string): boolean =>
  /^(?:(?:career|professional|job) )?objectives?$|^(?:berufs)?ziele?$/i.test(text);

/** "Projekterfahrung" */
export const headsExperience = (text: string): boolean => /experience|erfahrung|ประสบการณ์/i.test(text);

/** "Praktika" below "Berufserfahrung": a recruiter looks for neither under the name of the other. */
export const headsSideWork = (text: string): boolean =>
  SIDE_WORK.test(text) && (!AND.test(text) || headsSomeWork(text));

/** "Nebenbei" */
export const headsAnythingBeside = (text: string): boolean => /^(?:nebenbei|on the side)$/.test(nameOf(text));

/** Whether a heading or a title tells that somebody was there to learn: "Internships", "Praktikantin". */
export const tellsPlacement = (text: string): boolean =>
  /(?<!\p{L})intern(?:ship)?s?(?!\p{L})|placement|praktik|ferialpraxis|ฝึกงาน|สหกิจศึกษา/iu.test(text);

/** "Early career", "Summer jobs", "Weitere Stationen": how people tell some of their work from the rest. */
const WHICH_WORK = anyOf(
  `early earlier previous past former prior other further additional recent older first paid contract agency freelance freelancing self-employed
  part-time full-time temporary temp casual seasonal summer holiday vacation weekend evening student college
  frühe frühere vorherige vorige ehemalige andere weitere sonstige bisherige freiberufliche selbstständige selbständige befristete geringfügige
  studentische saisonale erste letzte feste nebenberufliche`.split(/\s+/),
);
const ANY_WORK = anyOf(
  `career work jobs job roles posts positions employment employers appointments gigs stellen stationen jobs tätigkeit tätigkeiten anstellung
  anstellungen beschäftigung beschäftigungen positionen arbeiten arbeitsstellen arbeitgeber laufbahn`.split(/\s+/),
);
/** "Ferienjobs", "Aushilfstätigkeiten", "Festanstellung" */
const WORK_IN_ONE_WORD =
  "(?:ferien|studenten|schüler|mini|neben|aushilfs|saison|gelegenheits|werkstudenten|teilzeit|zeit)-?(?:jobs?|tätigkeit(?:en)?|arbeit(?:en)?|stellen?)|aushilfen|festanstellung(?:en)?|selbstst?ändigkeit|freiberuflichkeit|berufsleben|erwerbsleben|freelancing|self-employment|งานอิสระ|งานฟรีแลนซ์|งานชั่วคราว|งานพาร์ทไทม์|งานก่อนหน้า(?:นี้)?";
/**
 * The backslashes are doubled because this is a string that becomes part of SOME_WORK, whose "u"
 * flag \p{L} needs. There it may only follow a word for work, as in "jobs while at college".
 */
const BESIDE_STUDIES = "(?:neben|während) (?:dem|der|des) \\p{L}+|while \\p{L}+(?: \\p{L}+)?|during (?:my )?studies";
const SIDE_BY_SIDE = /, | (?:and|und|&|or|oder) |และ/;
/**
 * These count only as one part of several in namesSomeWork. "Internships" alone gets its kind from
 * TELLING instead.
 */
const SIDE_NAMES = new RegExp(
  withoutThaiMarks(
    "^(?:internships?|(?:work )?placements?|praktik(?:um|a)|ferialpraxis|ferialpraktika|งานเสริม|อาชีพเสริม|งานพิเศษ|ฝึกงาน)$",
  ),
);
/**
 * Anchored at both ends and without a flag for case, so it must be given a name from nameOf. A
 * general word such as "jobs" needs something that narrows it, before it ("my earlier jobs") or
 * after it ("jobs during my studies"); alone it does not match.
 */
const SOME_WORK = new RegExp(
  `^(?:(?:my |meine )?(?:(?:${WHICH_WORK}|other|and|und|&) )+(?:${ANY_WORK})|(?:${ANY_WORK}) (?:${BESIDE_STUDIES})|(?:${withoutThaiMarks(WORK_IN_ONE_WORD)})(?: ?(?:${BESIDE_STUDIES}))?|(?:neben|während) (?:dem|des) studiums?)$`,
  "u",
);

function namesSomeWork(name: string): boolean {
  const parts = name.split(SIDE_BY_SIDE);
  // The whole name is tried first because a joining word may stand between two adjectives: "early
  // and recent work" matches as it is, while its first part "early" would match nothing. "Summer
  // jobs and internships" goes the other way: the whole fails, but the parts pass, one by
  // SOME_WORK and one by SIDE_NAMES.
  return (
    SOME_WORK.test(name) || (parts.length > 1 && parts.every((part) => SOME_WORK.test(part) || SIDE_NAMES.test(part)))
  );
}

/** "Summer jobs", and not "Employment": it leaves open what else there was. */
export const headsSomeWork = (text: string): boolean => namesSomeWork(nameOf(text));

/**
 * Words that may stand in a heading without deciding its kind. knownHeading lets them pass, so a
 * word added here makes more texts count as headings; one made of nothing else, like "Key areas",
 * still ends up without a kind.
 */
const BESIDE = new Set(
  `top professional relevant selected key core technical additional other further personal work working career academic my me
  research teaching industry industrial previous earlier recent current practical clinical related leadership history background
  information details areas area by functional of in and executive soft hard it digital tech set foreign mother general special continuing
  management communication organisational organizational social job-related service involvement development open source side
  lehre beruflich berufliche beruflicher berufliches praktische weitere besondere sonstige persönliche persönliches ausgewählte
  akademische fachliche technische digitale soziales bisherige relevante über zur angaben und professionnelle
  professionnelles profesional laboral professionale lavorativa et y e centres known short evening online internal mandatory kurze interne externe`.split(
    /\s+/,
  ),
);

/**
 * Only the words of these kinds, with those of BESIDE, are given to the speller. Words of the
 * other kinds, such as "awards", count when they are spelt as in the table.
 */
const OFTEN_HEADED: readonly SectionKind[] = [
  ...(["experience", "education", "skills", "languages", "certificates", "references", "interests"] as const),
];
const spelt = speller([...TELLING.flatMap(([kind, words]) => (OFTEN_HEADED.includes(kind) ? words : [])), ...BESIDE]);
/**
 * kindOfWords and its KINDS are declared further down. That works because this runs only when a
 * heading is asked about, after the module has loaded; a call while loading would throw.
 */
const isHeadingWord = (word: string) => BESIDE.has(word) || kindOfWords([word]) !== undefined;

/**
 * One anchored pattern a row, with `*` turned into ".*": "sprachkenntnis*" takes
 * "sprachkenntnisse". The order of the rows is kept, and a kind with two rows keeps both places.
 * So "Programming languages" are skills, by the early row with "programming", although the later
 * skills row stands below languages.
 */
const KINDS = TELLING.map(([kind, words]) => {
  const forms = plainly(words).replaceAll("*", ".*").split(/\s+/);
  return { kind, word: new RegExp(`^(?:${forms.join("|")})$`) };
});
/**
 * Names are split at commas, not at spaces as the words of TELLING are, since a name may have
 * several words. A name can therefore contain no comma itself.
 */
const namesIn = (table: typeof WHOLE) =>
  table.flatMap(([kind, names]) =>
    plainly(names)
      .split(/,\s+/)
      .map((name) => [name, kind] as const),
  );
/**
 * Kept as a map of its own because isInOwnWords has to tell these from the usual names. For the
 * kind of a heading they are merged into WHOLE_NAMES, where a name in both tables would take its
 * kind from here, as later entries replace earlier ones.
 */
const OWN_NAMES = new Map(namesIn(OWN_WORDS));
const WHOLE_NAMES = new Map([...namesIn(WHOLE), ...OWN_NAMES]);
const LONGEST_HEADING = 60;
/**
 * Signs divide with or without spaces, but the Latin words need a space on either side, or "Brand"
 * would be cut at its "and".
 */
const AND = /[&,/+|]|\s(?:and|und|u\.|et)\s|และ/;

const nameOf = (text: string) =>
  plainly(text)
    .replace(/^(?:(?:section|part|teil|abschnitt|ส่วนที่) )?(?:\d{1,2}|(?!i )[ivx]{1,4})[.):]? |\(.*\)/g, "")
    .replace(/^[^\p{L}]+|[\s:.!#=_|•·*~–—-]+$/gu, "")
    .replace(/\s+/g, " ");

/**
 * One list of words for each side of an "and" or a sign. A word that is known already is never
 * given to the speller, so that it cannot be turned into another. A sign at the end, as in "Skills
 * &", leaves an empty list, which those who use the parts have to bear.
 */
const partsOf = (name: string): string[][] =>
  name.split(AND).map((part) =>
    part
      .split(" ")
      .filter(Boolean)
      .map((word) => (isHeadingWord(word) ? word : spelt(word))),
  );

/**
 * The first row with a match decides, not the first word: "Hobbies languages" are languages,
 * because that row stands above the interests. No words give undefined.
 */
const kindOfWords = (words: readonly string[]) => KINDS.find(({ word }) => words.some((one) => word.test(one)))?.kind;

/**
 * The name of a part goes before its words: "professional learning" is listed whole under
 * certificates, while "learning" by itself would make it education.
 */
const kindOfNamed = (words: readonly string[]) => WHOLE_NAMES.get(words.join(" ")) ?? kindOfWords(words);
/**
 * For counting kinds in headsSeveral, where a part that nobody knows must still differ from a
 * known one. Elsewhere kindOfNamed is used, since "other" would hide that nothing was found.
 */
const kindOfPart = (words: readonly string[]) => kindOfNamed(words) ?? "other";

/** "Awards / Workshops": none of our headings says both. */
export const headsSeveral = (text: string): boolean =>
  new Set(partsOf(nameOf(text)).flatMap((words) => (words.length ? kindOfPart(words) : []))).size > 1;

/** "Where I have worked", "Was ich gelernt habe", "My working life so far", "Why I am writing" */
const IN_FIRST_PERSON =
  /^(?:(?:what|where|why|jobs|places) (?:that )?i(?:['’]ve|['’]m)? |(?:was|wo|warum) ich |my |meine? )/;
/**
 * Tried from top to bottom, and only on names that IN_FIRST_PERSON has let through. The space at
 * the start of most patterns makes them begin with a word, so that "overworked" is not taken for
 * "worked".
 */
const DOINGS: [SectionKind, RegExp][] = [
  ["summary", /^(?:why|warum) /],
  ["education", / (?:learn(?:t|ed)|studied|gelernt|studiert)(?: |$)/],
  ["experience", / (?:worked|done|gearbeitet|gemacht)(?: |$)|^(?:where i work|wo ich (?:arbeite|war))$/],
  ["experience", /^(?:jobs|places) (?:that )?i(?: have|['’]ve)? (?:had|worked)/],
  ["experience", / (?:work|jobs?|career|working life|arbeitsleben|berufsleben|berufsweg)(?: so far| bisher)?$/],
];
const MOST_WORDS_OF_OWN = 6;

function kindOfOwnWords(name: string): SectionKind | undefined {
  if (!IN_FIRST_PERSON.test(name) || name.split(" ").length > MOST_WORDS_OF_OWN) return undefined;
  return DOINGS.find(([, words]) => words.test(name))?.[0];
}

const PICTURED = /toolbox|werkzeugk/;

/** "My journey", "What I studied", "Toolbox", "Before that": whoever looks for a section's usual name finds none. */
export function isInOwnWords(heading: string): boolean {
  const name = nameOf(heading);
  // This does not ask whether the text is a heading at all; that has to be settled before.
  // PICTURED looks anywhere in the name, so longer words and phrases around it count too.
  return OWN_NAMES.has(name) || TIMES.has(name) || PICTURED.test(name) || kindOfOwnWords(name) !== undefined;
}

/** The kind that a heading's words point to, given that it is a heading. */
export function kindOfHeading(text: string): SectionKind | null {
  if (text.length > LONGEST_HEADING) return null;
  const name = nameOf(text);
  // Has to come before the tables: "work" is in no row of TELLING, so "Holiday work" would find no
  // kind by its words.
  if (TIMES.has(name) || namesSomeWork(name)) return "experience";
  // From the most certain to the least: the whole name, then its parts, then phrases in the first
  // person. Among parts the leftmost with a kind wins, so "Hobbies and languages" are interests,
  // whereas within a single part the order of the rows would decide.
  return WHOLE_NAMES.get(name) ?? partsOf(name).map(kindOfNamed).find(Boolean) ?? kindOfOwnWords(name) ?? null;
}

/**
 * The kind of a text that is a heading by its words alone: "Awards & Recognition", but not "Graduate Sales Training". What
 * looks for columns asks for every text again and again.
 */
export const knownHeading = remembering((text): SectionKind | null => {
  // Stricter than kindOfHeading: a comma or semicolon at the end shows that the text goes on, and
  // three digits in a row belong to a year or a number, as in "Training 2019".
  if (text.length > LONGEST_HEADING || /[,;]$|\d\d\d/.test(text)) return null;
  const name = nameOf(text);
  // These name a field of work as often as they head a section.
  if (/^(?:[a-z]+ )?(?:development|project|programming|computer|community|engagement)$/.test(name))
    return name === "professional development" || name === "engagement" || name === "soziales engagement"
      ? kindOfHeading(text)
      : null;
  // A word that ends in a hyphen is the first half of a German pair, like "PC-" in "PC- und
  // Sprachkenntnisse", and its rest stands in the next part. The result is a boolean, a kind or
  // undefined, and serves only as true or false.
  const isOfHeading = (word: string) => BESIDE.has(word) || word.endsWith("-") || kindOfWords([word]);
  // "Schools and Licenses"
  const isNamed = (words: readonly string[]) => WHOLE_NAMES.has(words.join(" ")) || words.every(isOfHeading);
  // Each word of each part has to be known here, where kindOfHeading is content with one. An empty
  // part passes, as it has no word to fail; a text without any letters therefore gets this far,
  // and only kindOfHeading turns it into null.
  return WHOLE_NAMES.has(name) || namesSomeWork(name) || kindOfOwnWords(name) || partsOf(name).every(isNamed)
    ? kindOfHeading(text)
    : null;
});

const OF_JOBS_TOO: ReadonlySet<SectionKind | null> = new Set(["awards", "projects", "skills"]);

/** "Achievements:" further down in the cell of a table: there it heads what somebody did in one job. */
export const opensSection = (text: string, isOnTop: boolean): boolean => {
  const kind = knownHeading(text);
  // "Education" opens a section wherever it stands, "Skills" only on top. The place is weighed
  // here and not in knownHeading, whose answer rests on the text alone.
  return kind !== null && (isOnTop || !OF_JOBS_TOO.has(kind));
};

/** Beside the words that tell a heading's kind: "Outside of work", "Who I am", "Was ich mitbringe". */
const LITTLE_WORDS = `outside beyond the for to with on at from am i do did who how why out off spare time free
  my life so far been habe bisher wo mein meine mich ich bin was wer kann mitbringe außerhalb der die das des mit für von`;
/**
 * Splitting at `*` as well leaves the bare stem: "ehrenamt*" adds "ehrenamt" and none of its
 * longer forms. It also leaves an empty string in the set, which does no harm, because
 * headingApart looks up nothing shorter than one letter.
 */
const VOCABULARY = new Set(
  plainly([...[...TELLING, ...WHOLE, ...OWN_WORDS].map(([, words]) => words), ...BESIDE, LITTLE_WORDS].join(" ")).split(
    /[\s,*]+/,
  ),
);

/** "OUTSIDEOFWORK", as wide letters leave a heading whose gaps are lost, in the fewest words that headings have. */
export function headingApart(text: string): string {
  const letters = plainly(text);
  // Words are looked up in `letters` but cut out of `text`, to keep its capitals, so positions
  // must agree in both. Where plain writing has changed the length, as dropped Thai marks do, the
  // text is returned as it came.
  if (letters.length !== text.length || letters.length > LONGEST_HEADING) return text;
  /** For each length, the words that fill it. */
  const filled: (string[] | undefined)[] = [[]];
  // Every shorter length is settled before `end` is reached, so each step adds one last word to
  // the best filling before it. For "OUTSIDEOFWORK" length 7 gets "OUTSIDE", length 9 adds "OF"
  // and length 13 adds "WORK".
  for (let end = 1; end <= letters.length; end++)
    for (let start = 0; start < end; start++) {
      const before = filled[start];
      if (!before || !VOCABULARY.has(letters.slice(start, end))) continue;
      // "OUT" and "SIDE" fill seven letters too, but two words do not beat the one found before.
      // At equal counts the earlier find stays, the one with the longer last word.
      if (before.length + 1 < (filled[end]?.length ?? Number.POSITIVE_INFINITY))
        filled[end] = [...before, text.slice(start, end)];
    }
  // Unless words fill the text to its last letter it is returned unchanged. That includes a text
  // that still has a space, since no word in the vocabulary contains one.
  return filled[letters.length]?.join(" ") ?? text;
}
