/*
 * Supplies ready sentences for sample job postings in English, German, Thai, French and Spanish,
 * as data with no logic. A posting takes its rows from one language: sentences to open and close
 * with, a set of headings, and lines on experience, offers and terms. Names in braces, such as
 * {name} or {city}, are plain text here and have to be replaced before anyone reads the sentence.
 * English postings can come from many regions, so holidays, pensions and insurance for them sit in
 * a second table, keyed by region. Both tables are typed as full records, so a new language or
 * region without its rows does not compile.
 */
import type { Country } from "./countries";
import type { SampleLanguage } from "./language";

/**
 * Placeholders differ by language, so a value made for one does not fit another. Only English
 * openings use {a}, the article before the title; the German ones avoid it with a colon, as in
 * "sucht: {title}". English writes "in {field}", while German, French and Spanish leave the
 * preposition to the value: with 3 and "in der Pflege", "Mindestens {n} Jahre Berufserfahrung
 * {field}" becomes "Mindestens 3 Jahre Berufserfahrung in der Pflege". Outside Thai the word for
 * years is a fixed plural, so {n} reads properly from 2 upwards. A list may be empty: {local}
 * sentences exist in English alone.
 */
interface Wording {
  /** First sentences around the job's main `{task}`, for when the area's own has been used. */
  openings: readonly string[];
  /** What any employer can say of itself. */
  about: readonly string[];
  /** Headings for tasks, needs and offers; a company keeps to one set. */
  headings: readonly (readonly [tasks: string, needs: string, offers: string])[];
  /** The sentence about experience; `{n}` years in `{field}`. */
  experience: readonly string[];
  /** For beginners. */
  beginners: readonly string[];
  /** For work that needs no training. */
  untrained: readonly string[];
  /** About the country's own language, `{local}`, where the posting is in another one. */
  local: readonly string[];
  /** Language asked for beside the posting's own. */
  second: readonly string[];
  /**
   * Short phrases for the list of benefits, with no placeholder and no full stop, so they can be
   * shown as they are. The English row leaves out holiday allowance, pension and health insurance,
   * because these depend on the region and stand in REGIONAL_OFFERS; adding "30 days of holiday"
   * here could give a posting two different allowances. The other languages have no such second
   * table and name these things directly, as "30 Tage Urlaub" does. Lengths run from 5 rows in
   * French and Spanish to 19 in German, so a draw without repeats cannot ask for more than 5
   * everywhere.
   */
  offers: readonly string[];
  /**
   * Lines for work done away from the office. Several promise that the whole job can be done from
   * home, so they suit only a posting that is remote, not one tied to a place such as a ward or a
   * kitchen. Thai, French and Spanish have a single row each: a choice among them gives the same
   * text every time, and an index that runs past the first entry gives undefined. The rows carry
   * no placeholder, so the country is not named even where the German text says "im ganzen Land".
   */
  remote: readonly string[];
  /**
   * Lines for contract work with an end, mostly six or nine months. They contradict rows in other
   * lists: "Contract: permanent" among the facts, or paid leave among the offers, would make no
   * sense beside "Freelance, about three days a week for six months". Nothing in the types
   * prevents such a pair, so whoever combines the lists has to keep them apart. The length and the
   * days are written into the text and cannot be set from outside; data that states another length
   * would disagree with it.
   */
  freelance: readonly string[];
  /**
   * Lines for shorter hours, again with the numbers fixed in the text: 20 to 30 hours in English
   * and German, 20 to 28 in French and Spanish, none in Thai. Two German facts state a full week
   * of 38,5 or 40 hours and cannot stand beside these. A pay figure shown with such a line has to
   * be understood as pay for the shorter week, or the posting contradicts itself.
   */
  partTime: readonly string[];
  /**
   * Rows of a label and a value, split by a colon, for the plain details of a job. Some share a
   * label and exclude each other: English has "Start: as soon as possible" and "Start: by
   * agreement", German has two weekly hours. Drawing two rows at random can therefore put both
   * starts into one posting, so at most one row for each label makes sense. French sets a space
   * before the colon, as its spelling wants, which matters to anything that splits the rows at ":
   * ".
   */
  facts: readonly string[];
  /**
   * Full sentences for the end of a posting. {contact} appears in some rows of English, German,
   * French and Spanish; the Thai ones send people to the personnel department instead, so a
   * posting in Thai never shows the contact's name through this list. Several English rows give
   * the contact, and two of them together repeat the name. The answer within five working days is
   * kept out of this list on purpose of its meaning: it is a single string of its own, so an
   * ordinary posting cannot pick it up by chance, and a similar sentence added here would blur
   * that difference.
   */
  closing: readonly string[];
  /** The promise that makes a posting special. */
  promise: string;
}

// biome-ignore format: one row a text
export const WORDING: Record<SampleLanguage, Wording> = {
  en: {
    openings: ["{name} needs {a} {title} to {task}.", "As {title} at {name} you will {task}.", "{name} is hiring {a} {title}. Above all, you will {task}.", "Join {name} as {title}. You will {task}.", "We are looking for {a} {title} who can {task}."],
    about: ["{name} employs {people} people in {city}.", "{name} has been based in {city} since {year}.", "Founded in {year}, {name} is an independent employer with {people} staff.", "{name} has grown steadily since {year}.", "Most of our {people} colleagues have been with {name} for more than five years."],
    headings: [["What you'll do", "Who you are", "What we offer"], ["Responsibilities", "Requirements", "Benefits"], ["Your role", "Qualifications", "What we offer"], ["The role", "Requirements", "What we offer"]],
    experience: ["{n}+ years of experience in {field}", "At least {n} years in {field}", "{n} or more years of experience in {field}", "Minimum {n} years' experience in {field}", "You have worked in {field} for {n} years or longer", "Proven experience in {field} ({n} years or more)"],
    beginners: ["First experience in {field}, for example an internship", "Suitable as a first job in {field}", "You have finished your training, or will soon"],
    untrained: ["No experience needed: we show you everything", "Experience is welcome, not required", "No qualifications needed; a colleague stays with you for the first two weeks"],
    local: ["English at work; {local} helps with customers", "{local} at level B1 or above, English for the rest", "Fluent English; {local} is a plus", "You speak {local} and English with confidence"],
    second: ["Another language is welcome"],
    offers: ["Budget for training you choose yourself", "Working hours planned a month ahead", "Paid overtime", "Structured induction over eight weeks", "A mentor in your first year", "Cycle-to-work scheme", "Regular feedback talks", "Extra day off for moving house", "Confidential counselling service", "Discounts with partner companies", "Sabbatical after three years", "A pay review every year", "All equipment provided", "Time off for volunteering, two days a year", "Trial day before you decide", "Support with childcare", "Health check every two years", "Long-service bonus"],
    remote: ["Work from wherever you work well; we meet twice a year", "Remote, with four hours a day in common with the team", "Remote first, with a budget for your desk at home", "Fully remote; there is an office, but nobody has to see it"],
    freelance: ["Freelance, about three days a week for six months", "A contract for nine months with the chance of more", "Invoice monthly, paid within two weeks"],
    partTime: ["Part-time, 20 to 30 hours; you choose the days", "Job sharing is possible", "Four mornings a week"],
    facts: ["Start: as soon as possible", "Start: by agreement", "Contract: permanent", "Reports to: head of department", "Reference: please name the job title", "Interviews: in person or by video"],
    closing: ["Send your CV to {contact}. A cover letter is not required.", "{contact} answers questions before you apply.", "Apply online with your CV and certificates.", "Please tell us your notice period and the pay you have in mind.", "Contact: {contact}.", "After a first call with {contact} we invite you to meet the team.", "We review applications as they arrive, so it pays to be early.", "We welcome applications from people of every age, origin, faith, gender and ability.", "You do not meet every requirement? Apply all the same.", "Applications in English, please.", "The process: a call, a meeting, an offer. It usually takes three weeks."],
    promise: "You will have an answer within five working days. That is a promise.",
  },
  de: {
    openings: ["{name} sucht: {title}. Ihr Schwerpunkt: {task}.", "{task}: Darum geht es bei {name} in der Stelle als {title}.", "Verstärken Sie {name} als {title}. Im Mittelpunkt: {task}."],
    about: ["{name} beschäftigt in {city} {people} Menschen.", "{name} hat seit {year} seinen Sitz in {city}.", "{name} wächst seit {year} aus eigener Kraft.", "Viele unserer {people} Kolleginnen und Kollegen sind seit über zehn Jahren bei {name}.", "{name} ist anerkannter Ausbildungsbetrieb in {city}."],
    headings: [["Ihre Aufgaben", "Ihr Profil", "Wir bieten"], ["Das erwartet Sie", "Das bringen Sie mit", "Das bekommen Sie"], ["Ihre Tätigkeiten", "Ihre Qualifikation", "Unser Angebot"]],
    experience: ["Mindestens {n} Jahre Berufserfahrung {field}", "{n} Jahre Erfahrung {field} oder mehr", "Etwa {n} Jahre Praxis {field}"],
    beginners: ["Berufseinstieg willkommen, wir arbeiten Sie gründlich ein", "Erste Erfahrung {field}, zum Beispiel aus einem Praktikum"],
    untrained: ["Erfahrung ist willkommen, aber nicht nötig", "Ohne Ausbildung möglich, wir lernen Sie gründlich an", "Vorkenntnisse brauchen Sie nicht"],
    local: [],
    second: ["Deutschkenntnisse mindestens auf Niveau B2", "Gute Deutschkenntnisse, Englisch von Vorteil", "Deutsch sicher in Wort und Schrift (C1)"],
    offers: ["30 Tage Urlaub", "Heiligabend und Silvester frei", "Bezahlung nach Tarif", "Weihnachts- und Urlaubsgeld", "Zuschuss zur Fahrkarte", "Betriebliche Altersvorsorge", "Fortbildungen nach Ihren Wünschen", "Jobrad", "Strukturierte Einarbeitung", "Vier-Tage-Woche möglich", "Kostenlose Parkplätze", "Vermögenswirksame Leistungen", "Betriebliches Gesundheitsmanagement", "Arbeitszeitkonto, jede Überstunde zählt", "Kantine mit frisch gekochtem Essen", "Mitarbeiterrabatte", "Sicherer Arbeitsplatz in einem wachsenden Betrieb", "Arbeitskleidung wird gestellt", "Möglichkeit zum Probearbeiten"],
    remote: ["Mobiles Arbeiten im ganzen Land, zwei Treffen im Jahr", "Homeoffice nach Absprache, gern auch ganz", "Vollständig im Homeoffice, die Ausstattung stellen wir"],
    freelance: ["Freie Mitarbeit, etwa drei Tage pro Woche für sechs Monate", "Projektvertrag über neun Monate mit Option auf Verlängerung"],
    partTime: ["Teilzeit mit 20 bis 30 Stunden, Tage nach Absprache", "Arbeitszeit an vier Vormittagen"],
    facts: ["Beginn: ab sofort", "Beginn: nach Absprache", "Vertrag: unbefristet", "Arbeitszeit: 38,5 Stunden pro Woche", "Arbeitszeit: 40 Stunden pro Woche"],
    closing: ["Ihre Bewerbung richten Sie bitte an {contact}.", "Fragen vorab beantwortet {contact} gern.", "Sie erfüllen nicht jeden Punkt? Bewerben Sie sich trotzdem.", "Ein Anschreiben ist nicht nötig, der Lebenslauf genügt.", "Bitte nennen Sie Ihren frühesten Eintrittstermin und Ihre Gehaltsvorstellung.", "Menschen mit Schwerbehinderung werden bei gleicher Eignung bevorzugt.", "Wir freuen uns auf Ihre Unterlagen.", "Nach einem kurzen Telefonat laden wir Sie zum Kennenlernen ein."],
    promise: "Sie erhalten innerhalb von fünf Arbeitstagen eine Antwort. Versprochen.",
  },
  th: {
    openings: ["{name} รับสมัคร{title} เพื่อ{task}", "{name} ต้องการ{title} งานหลักคือ{task}", "เปิดรับ{title} ทำหน้าที่{task}"],
    about: ["{name} มีพนักงาน {people} คนใน{city}", "{name} ก่อตั้งเมื่อปี {year}", "{name} เติบโตต่อเนื่องและเปิดรับเพื่อนร่วมงานเพิ่ม"],
    headings: [["หน้าที่ความรับผิดชอบ", "คุณสมบัติผู้สมัคร", "สวัสดิการ"], ["ลักษณะงาน", "คุณสมบัติ", "สิ่งที่เรามอบให้"]],
    experience: ["มีประสบการณ์ด้าน{field}อย่างน้อย {n} ปี", "ประสบการณ์{field} {n} ปีขึ้นไป"],
    beginners: ["ยินดีรับนักศึกษาจบใหม่", "ไม่มีประสบการณ์ก็สมัครได้ มีพี่เลี้ยงสอนงาน"],
    untrained: ["ไม่จำเป็นต้องมีประสบการณ์ มีพี่เลี้ยงสอนงาน", "ไม่มีประสบการณ์ก็สมัครได้"],
    local: [],
    second: ["สื่อสารภาษาอังกฤษได้ในระดับทำงาน", "ภาษาอังกฤษพอใช้"],
    offers: ["ประกันสังคมและประกันสุขภาพกลุ่ม", "กองทุนสำรองเลี้ยงชีพ", "โบนัสประจำปีตามผลงาน", "วันลาพักร้อน 10 วัน", "ค่าเดินทางและเบี้ยขยัน", "อาหารกลางวันฟรี", "อบรมพัฒนาทักษะทุกปี", "ตรวจสุขภาพประจำปี", "ค่าอยู่เวรและค่าล่วงเวลา"],
    remote: ["ทำงานจากที่บ้านได้ ประชุมทีมเดือนละครั้ง"],
    freelance: ["งานฟรีแลนซ์ สัญญา 6 เดือน"],
    partTime: ["งานพาร์ตไทม์ เลือกวันได้"],
    facts: ["เริ่มงาน: ทันที", "เริ่มงาน: ตามตกลง"],
    closing: ["ส่งประวัติพร้อมรูปถ่ายมาที่ฝ่ายบุคคล", "สอบถามรายละเอียดกับฝ่ายบุคคลได้ก่อนสมัคร", "ผู้ผ่านการคัดเลือกจะได้รับการติดต่อเพื่อนัดสัมภาษณ์"],
    promise: "เราตอบกลับทุกใบสมัครภายใน 5 วันทำการ",
  },
  fr: {
    openings: ["{name} recrute : {title}. Votre première mission : {task}.", "Rejoignez {name} comme {title} pour {task}."],
    about: ["{name} emploie {people} personnes à {city}.", "{name} est installé à {city} depuis {year}."],
    headings: [["Vos missions", "Votre profil", "Nous vous offrons"], ["Au quotidien", "Ce que vous apportez", "Vos avantages"]],
    experience: ["Au moins {n} ans d'expérience {field}", "{n} ans ou plus {field}"],
    beginners: ["Débutants bienvenus, nous vous formons", "Une première expérience {field}, un stage par exemple"],
    untrained: ["Débutants bienvenus, nous vous formons sur place"],
    local: [],
    second: ["L'anglais est un plus"],
    offers: ["Titres-restaurant et mutuelle", "Cinq semaines de congés et RTT", "Remboursement des transports", "Formations au choix", "Prime annuelle"],
    remote: ["Télétravail complet, deux rencontres par an"],
    freelance: ["Mission en indépendant, six mois, trois jours par semaine"],
    partTime: ["Temps partiel, 20 à 28 heures"],
    facts: ["Prise de poste : dès que possible", "Contrat : CDI"],
    closing: ["Envoyez votre CV à {contact}, la lettre n'est pas obligatoire.", "{contact} répond à vos questions avant la candidature."],
    promise: "Vous aurez une réponse sous cinq jours ouvrés, c'est promis.",
  },
  es: {
    openings: ["{name} busca {title} para {task}.", "Únete a {name} como {title}. Tu tarea principal: {task}."],
    about: ["{name} emplea a {people} personas en {city}.", "{name} está en {city} desde {year}."],
    headings: [["Tus funciones", "Tu perfil", "Qué ofrecemos"], ["El día a día", "Qué buscamos", "Condiciones"]],
    experience: ["Al menos {n} años de experiencia {field}", "{n} años o más {field}"],
    beginners: ["No hace falta experiencia, te enseñamos", "Primera experiencia {field}, por ejemplo unas prácticas"],
    untrained: ["No hace falta experiencia, te enseñamos todo"],
    local: [],
    second: ["Se valora el inglés"],
    offers: ["Horario intensivo en verano", "Dos días libres seguidos", "Formación a tu elección", "Seguro médico", "Ayuda al transporte"],
    remote: ["Trabajo en remoto, con dos encuentros al año"],
    freelance: ["Colaboración freelance de seis meses, tres días por semana"],
    partTime: ["Media jornada, 20 a 28 horas"],
    facts: ["Incorporación: inmediata", "Contrato: indefinido"],
    closing: ["Envía tu currículum a {contact}; la carta es opcional.", "{contact} responde a tus dudas antes de la candidatura."],
    promise: "Tendrás respuesta en cinco días laborables, prometido.",
  },
};

/** What postings in English add by region. */
// biome-ignore format: one row a region
export const REGIONAL_OFFERS: Record<Country["offers"], readonly string[]> = {
  uk: ["28 days' holiday plus bank holidays", "A workplace pension with 8 per cent from us", "Season ticket loan", "Enhanced parental leave", "Free flu jabs and an eye test"],
  us: ["Medical, dental and vision insurance from day one", "401(k) with a 5 per cent match", "Twenty days of paid leave plus holidays", "Sixteen weeks of parental leave", "Tuition support after one year"],
  eu: ["30 days of holiday", "A public transport ticket", "A company pension", "Help with moving and with the first forms at the town hall", "Two paid days a year for training"],
  asia: ["Provident fund and group health insurance", "Annual bonus of one to two months' pay", "Fifteen days of leave plus public holidays", "Health cover for your family", "Transport allowance"],
  pacific: ["Four weeks of leave plus your birthday", "Superannuation above the minimum", "A rostered day off every month", "Novated leasing"],
  gulf: ["Housing and transport allowance", "Yearly flight home", "Family health insurance", "30 days of leave"],
  latin: ["Private health insurance", "Meal vouchers", "Christmas bonus above the legal one", "Short Fridays"],
};
