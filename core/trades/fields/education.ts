/*
 * Describes teaching, training and school support trades as constant rows keyed by trade name.
 * Besides titles and work terms, the rows grade their relations to other trades in two lists,
 * `close` and `near`, and some carry a marker for trades tied to a subject. A consumer reaches a
 * related row by using a listed name as the next key, so renaming a key means changing the lists
 * that mention it too. Coverage is uneven: English, German and Thai titles are present throughout,
 * while French and Spanish ones are often left out.
 */
import type { TradeRow } from "../trade";

/**
 * `bySubject` has two set forms: `true` on "teacher", "language teacher" and "lecturer", and
 * "wholly" on "corporate trainer". Both are truthy, so code that must tell them apart has to
 * compare with the string. `close` and `near` do not overlap within a row, and either may be
 * missing: "school administrator" has only `close`, "head teacher" has neither. A key need not
 * open its title list; "corporate trainer" starts with "trainer". Similar Thai titles are split
 * deliberately by exact wording: "ครูผู้ช่วย" is under "teacher", "ครูผู้ช่วยสอน" under "teaching
 * assistant". `beside` occurs only on "primary teacher", holding bare words such as "primary"
 * without the job noun.
 */
export const EDUCATION: Readonly<Record<string, TradeRow>> = {
  teacher: {
    en: `
      teacher, schoolteacher, school teacher, class teacher, classroom teacher, form teacher, form tutor, subject teacher,
      supply teacher, substitute teacher, secondary teacher, secondary school teacher, high school teacher,
      middle school teacher, grammar school teacher, homeroom teacher, early career teacher,
      newly qualified teacher, NQT, head of department, head of year, lead teacher, student teacher,
      trainee teacher`,
    de: `
      Lehrer, Lehrkraft, Klassenlehrer, Fachlehrer, Gymnasiallehrer, Realschullehrer, Hauptschullehrer,
      Gesamtschullehrer, Mittelschullehrer, Vertretungslehrer, Studienrat, Oberstudienrat, Referendar,
      Studienreferendar, Lehramtsanwärter, Fachbereichsleitung, Quereinsteiger Lehramt`,
    th: `
      ครู, ครูผู้สอน, ครูผู้ช่วย, ครูประจำชั้น, ครูอัตราจ้าง, ครูมัธยม, ครูชำนาญการ, ครูชำนาญการพิเศษ, ครูพิเศษ,
      หัวหน้ากลุ่มสาระ, อาจารย์โรงเรียน, ครูฝึกสอน`,
    fr: "enseignant, professeur des écoles",
    es: "maestro, profesor de secundaria",
    work: { en: "teaching, PGCE, teacher training", de: "Lehramt", th: "ครุศาสตร์, ศึกษาศาสตร์" },
    close: ["primary teacher", "vocational teacher", "head teacher", "special needs teacher"],
    near: ["early years educator", "corporate trainer", "tutor", "language teacher", "lecturer"],
    licensed: true,
    shows: ["Lesson planning", "Classroom management"],
    bySubject: true,
  },
  "primary teacher": {
    en: `
      primary teacher, primary school teacher, elementary teacher, elementary school teacher, infant teacher,
      key stage teacher`,
    de: "Grundschullehrer, Volksschullehrer, Primarlehrer, Grundschullehrkraft",
    th: "ครูประถม, ครูประถมศึกษา",
    work: { en: "primary education", de: "Grundschullehramt", th: "การประถมศึกษา" },
    beside: { en: "primary, elementary", de: "Grundschule, Volksschule, Primarschule", th: "ประถม" },
    close: ["special needs teacher", "head teacher"],
    near: ["early years educator", "tutor", "language teacher"],
    licensed: true,
    shows: ["Lesson planning", "Classroom management"],
  },
  "vocational teacher": {
    en: `
      vocational teacher, further education teacher, further education lecturer, FE lecturer,
      vocational school teacher, vocational trainer`,
    de: "Berufsschullehrer, Fachpraxislehrer, Werkstattlehrer, Ausbilder, Ausbildungsleiter, Ausbildungsmeister",
    th: "ครูอาชีวะ, ครูอาชีวศึกษา, ครูช่าง, อาจารย์อาชีวศึกษา",
    near: ["corporate trainer", "lecturer"],
  },
  "special needs teacher": {
    en: `
      special needs teacher, special education teacher, SEN teacher, SEND teacher, SENCO, SENDCO,
      learning support teacher`,
    de: "Sonderpädagoge, Förderschullehrer, Förderlehrer, Sonderschullehrer, Heilpädagoge",
    th: "ครูการศึกษาพิเศษ, ครูสอนเด็กพิเศษ",
    work: { en: "special education", de: "Sonderpädagogik, Heilpädagogik", th: "การศึกษาพิเศษ" },
    near: ["social worker", "support worker"],
    licensed: true,
    shows: ["Special educational needs"],
  },
  "head teacher": {
    en: `
      head teacher, headteacher, headmaster, headmistress, school principal, deputy head teacher,
      assistant principal, vice principal, school director`,
    de: "Schulleiter, Rektor, Konrektor, Schulleitung, Oberstudiendirektor, Schuldirektor",
    th: "ผู้อำนวยการโรงเรียน, ครูใหญ่, รองผู้อำนวยการโรงเรียน",
    licensed: true,
    shows: ["Classroom management", "Team leadership"],
  },
  "early years educator": {
    en: `
      early years educator, early years practitioner, early years teacher, nursery nurse, nursery assistant,
      nursery manager, nursery practitioner, nursery teacher, preschool teacher, pre-school teacher,
      kindergarten teacher, childcare worker, childcare assistant, childminder, daycare worker, daycare teacher,
      after-school club leader, playworker`,
    de: `
      Erzieher, Kinderpfleger, Kindergärtner, Kita-Leitung, Kitaleitung, Kitaleiter, Frühpädagoge,
      Kindheitspädagoge, Kindergartenleitung, Krippenerzieher, Tagesmutter, Tagesvater, Kindertagespflegeperson,
      Sozialassistent, Kindergartenleiter`,
    th: "ครูอนุบาล, ครูพี่เลี้ยง, ครูปฐมวัย, ครูเนอสเซอรี่",
    fr: "éducateur de jeunes enfants, auxiliaire de puériculture",
    es: "educador infantil",
    work: {
      en: "early childhood education, childcare, early years education",
      de: "Frühpädagogik, Kita",
      th: "การศึกษาปฐมวัย",
    },
    kinds: ["childminder, childminding, Tagesmutter, Tagesvater, Kindertagespflege"],
    near: ["nanny", "teaching assistant", "youth worker"],
    shows: ["Early years education", "Childcare"],
  },
  "teaching assistant": {
    en: `
      teaching assistant, classroom assistant, learning support assistant, teacher's aide, teacher aide,
      paraprofessional, cover supervisor, special educational needs assistant, SEN assistant, school assistant, TA,
      HLTA`,
    de: `
      Schulbegleiter, Integrationshelfer, Schulassistent, Inklusionsassistent, Pädagogische Hilfskraft,
      Lernbegleiter, Schulhelfer`,
    th: "ผู้ช่วยครู, พี่เลี้ยงเด็กพิเศษ, ครูผู้ช่วยสอน",
    work: { en: "learning support", de: "Schulbegleitung" },
    kinds: ["SEN, special needs, special educational needs, Inklusion, เด็กพิเศษ"],
    near: ["tutor", "support worker"],
  },
  tutor: {
    en: "tutor, private tutor, peer tutor, maths tutor, homework tutor",
    de: "Nachhilfelehrer, Hausaufgabenbetreuer, Privatlehrer, Tutor",
    th: "ติวเตอร์, ครูสอนพิเศษ, ครูติว",
    near: ["language teacher"],
    shows: ["Private tuition"],
  },
  "language teacher": {
    en: `
      language teacher, language instructor, EFL teacher, ESL teacher, TEFL teacher, ESOL teacher, language trainer,
      ESL instructor`,
    de: "Sprachlehrer, Sprachtrainer, DaF-Lehrer, DaF-Lehrkraft, DaZ-Lehrkraft, Integrationskursleiter",
    th: "อาจารย์สอนภาษา, ครูโรงเรียนสอนภาษา",
    fr: "professeur de langue",
    near: ["translator"],
    shows: ["Lesson planning"],
    bySubject: true,
  },
  lecturer: {
    en: `
      lecturer, university lecturer, senior lecturer, professor, assistant professor, associate professor,
      adjunct professor, visiting professor, reader, dean, university dean, teaching fellow`,
    de: `
      Professor, Juniorprofessor, Hochschullehrer, Hochschuldozent, Privatdozent, Lehrbeauftragter,
      Akademischer Rat, Dekan`,
    th: "อาจารย์มหาวิทยาลัย, ศาสตราจารย์, รองศาสตราจารย์, ผู้ช่วยศาสตราจารย์, อาจารย์พิเศษ, คณบดี",
    fr: "maître de conférences",
    es: "profesor universitario",
    close: ["researcher"],
    near: ["corporate trainer"],
    bySubject: true,
  },
  "corporate trainer": {
    en: `
      trainer, corporate trainer, training manager, learning and development manager,
      learning and development specialist, training officer, training coordinator, instructional designer,
      facilitator, workshop leader, e-learning developer`,
    de: `
      Dozent, Seminarleiter, Kursleiter, Trainer Erwachsenenbildung, Weiterbildungsreferent,
      Referent für Weiterbildung, Erwachsenenbildner, Personalentwickler, Workshopleiter`,
    th: "วิทยากร, เจ้าหน้าที่ฝึกอบรม, นักพัฒนาบุคลากร, ผู้ฝึกอบรม",
    fr: "formateur",
    es: "formador",
    work: {
      en: "learning and development, adult education",
      de: "Erwachsenenbildung, Personalentwicklung",
      th: "ฝึกอบรม",
    },
    bySubject: "wholly",
    near: ["hr adviser", "career coach"],
    shows: ["Training delivery"],
  },
  "driving instructor": {
    en: "driving instructor, driving teacher, driving examiner, driver trainer",
    de: "Fahrlehrer, Fahrprüfer, Fahrertrainer",
    th: "ครูสอนขับรถ",
    fr: "moniteur d'auto-école",
    es: "profesor de autoescuela",
    near: ["corporate trainer"],
    licensed: true,
  },
  "music teacher": {
    en: `
      music teacher, piano teacher, guitar teacher, violin teacher, singing teacher, vocal coach, drum teacher,
      music tutor`,
    de: `
      Musiklehrer, Klavierlehrer, Gitarrenlehrer, Geigenlehrer, Gesangslehrer, Musikpädagoge, Schlagzeuglehrer,
      Musikschullehrer`,
    th: "ครูสอนดนตรี, ครูดนตรี, ครูสอนเปียโน, ครูสอนกีตาร์, ครูสอนร้องเพลง",
    fr: "professeur de musique",
    es: "profesor de música",
    near: ["musician", "teacher"],
    shows: ["Music teaching"],
  },
  "art teacher": {
    en: "art tutor, pottery teacher, drama teacher, craft teacher",
    de: "Kunstpädagoge, Theaterpädagoge, Museumspädagoge, Werklehrer",
    th: "ครูสอนศิลปะ, ครูศิลปะ, ครูสอนการแสดง",
    near: ["artist", "teacher"],
  },
  "careers adviser": {
    en: `
      careers adviser, career adviser, career counsellor, career counselor, guidance counselor, guidance counsellor,
      school counselor, admissions officer, student adviser, academic adviser, academic advisor, student counsellor`,
    de: "Berufsberater, Studienberater, Bildungsberater, Schullaufbahnberater",
    th: "ครูแนะแนว, นักแนะแนว, ที่ปรึกษาการศึกษา",
    near: ["counsellor", "hr adviser"],
    shows: ["Careers advice"],
  },
  "school administrator": {
    en: `
      school administrator, school secretary, education officer, education manager, school business manager,
      exams officer, education administrator, course administrator, programme administrator`,
    de: "Schulsekretär, Bildungsreferent, Schulverwalter, Hochschulreferent, Studiengangskoordinator",
    th: "นักวิชาการศึกษา, เจ้าหน้าที่ทะเบียน, ธุรการโรงเรียน",
    close: ["office administrator"],
  },
};
