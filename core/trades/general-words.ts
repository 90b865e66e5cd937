import type { Titles } from "./trade";

/** They name a job, but not which: "manager" of what? A trade's title that stands here too names the trade only alone. */
export const GENERAL_TITLES: Titles = {
  en: `
    accountable manager, acct, adviser, advisor, administrator, agent, aide, ambassador, analyst, appraiser,
    apprentice, architect, artist, asst, assembler, assistant, associate, attendant, board member, broker, builder,
    business partner, captain, chair, chairman, chairwoman, chairperson, chief, chief operating officer, clerk, coach,
    consultant, contractor, controller, coordinator, co-ordinator, counsel, crew member, deputy, designer, developer,
    director, dispatcher, doctor, driver, editor, educator, employee, engineer, estimator, examiner, executive,
    expert, facilitator, fellow, fitter, foreman, forewoman, freelancer, generalist, guard, guide, handler, head of,
    helper, host, hostess, inspector, installer, instructor, intern, internship, investigator, keeper, lead, leader, leading hand,
    maker, manager, mechanic, mentor, merchant, mgr, minijobber, observer, officer, operative, operator, organiser, organizer,
    owner, partner, planner, practitioner, president, principal, producer, professional, programme lead, rep,
    representative, researcher, scholar, scientist, secretary general, server, specialist, strategist,
    student assistant, superintendent, supervisor, surgeon, surveyor, teacher, team member, technician, technologist,
    temp, tester, therapist, trainee, trainer, treasurer, vice president, vp, volunteer, warden, worker,
    working student, writer, ceo, cfo, coo, cto, cmo, cio, chief executive officer, founder, co-founder, entrepreneur,
    business owner, managing director, general manager`,
  de: `
    Angestellter, Analyst, Arbeiter, Assistent, Assistenz, Aushilfe, Aushilfskraft, Auszubildender, Azubi,
    Beauftragter, Begleiter, Betriebswirt, Fachwirt, Wirtschaftsfachwirt, Projektingenieur, Berater, Betreuer,
    Bereichsleiter, Betriebsleiter, Abteilungschef, Coach, Consultant, Controller, Designer, Direktor, Disponent,
    Entwickler, Experte, Fachfrau, Fachkraft, Fachmann, Fachberater, Fahrer, Führungskraft, Geschäftsführer,
    Geschäftsführung, Geschäftsleitung, Gesellschafter, Geselle, Gestalter, Gründer, Gruppenleiter, Handwerker,
    Helfer, Hilfskraft, Händler, Hilfsarbeiter, Ingenieur, Inhaber, Kauffrau, Kaufmann, Koordinator, Lehrer, Leiter,
    Leitung, Manager, Management-Trainee, Meister, Mitarbeiter, Monteur, Obermonteur, Pfleger, Planer, Praktikant, Praktikum,
    Prokurist, Prüfer, Redner, Referent, Sachbearbeiter, Schichtleiter, Spezialist, Sprecher, Student,
    Studentische Hilfskraft, Techniker, Teamleiter, Therapeut, Trainee, Trainer, Verantwortlicher, Vertreter,
    Verwalter, Volontär, Vorarbeiter, Vorstand, Vorsitzender, Werkstudent, Werkstudententätigkeit,
    Zivildienstleistender, Bundesfreiwilligendienst, Ehrenamtlicher, Freiwilliger, FSJ, Freiwilliges Soziales Jahr,
    Minijob, Minijobber, Nebenjob, Ferienjob, Ferienjobber, Führer`,
  th: `
    กรรมการผู้จัดการ, กรรมการ, ครู, ช่าง, ช่างเทคนิค, ที่ปรึกษา, นัก, นักวิชาการ, นักศึกษาฝึกงาน, นักวิเคราะห์, นักออกแบบ,
    ผู้จัดการ, ผู้ช่วย, ผู้ตรวจสอบ, ผู้ประสานงาน, ผู้อำนวยการ, ผู้เชี่ยวชาญ, ผู้ดูแล, ผู้ควบคุม, ผู้บริหาร,
    ผู้ประกอบการ, ประธาน, พนักงาน, พนักงานทั่วไป, รองผู้จัดการ, ลูกจ้าง, วิศวกร, หัวหน้า, หัวหน้างาน, หัวหน้าแผนก,
    หัวหน้าทีม, อาจารย์, เจ้าหน้าที่, เจ้าของกิจการ, เจ้าของธุรกิจ, เจ้าของร้าน, เด็กฝึกงาน, ฝึกงาน, ดีไซเนอร์,
    อาสาสมัคร`,
  fr: `
    responsable, directeur, assistant, employé, technicien, ingénieur, chef d'équipe, chef de service, conseiller,
    stagiaire, apprenti, chargé de`,
  es: `
    responsable, director, asistente, empleado, técnico, ingeniero, jefe, encargado, becario, aprendiz, asesor,
    consultor, auxiliar`,
};

/** What somebody is in a firm, whatever its trade: a row a position, by all its names. */
export const POSITIONS: readonly Titles[] = [
  {
    en: "owner, co-owner, proprietor, founder, co-founder, entrepreneur",
    de: "Inhaber, Eigentümer, Besitzer, Gründer, Unternehmer",
    th: "เจ้าของ, ผู้ก่อตั้ง, ผู้ประกอบการ",
  },
  {
    en: "director, president, chairman, chairwoman, ceo",
    de: "Direktor, Geschäftsführer, Geschäftsführung, Geschäftsleiter, Geschäftsleitung, Vorstand",
    th: "ผู้อำนวยการ, กรรมการผู้จัดการ, ประธาน, ผู้บริหาร",
  },
  {
    en: "manager, head, lead, leader, supervisor, superintendent, foreman, forewoman",
    de: "Leiter, Leitung, Vorarbeiter, Manager",
    th: "หัวหน้า, ผู้จัดการ, ผู้ควบคุม",
  },
];

/** Whoever is called so leads others who do the work: whole words, in German also the ends of words. */
export const LEADING_WORDS: Titles = {
  en: "manager, head, director, chief, foreman, forewoman, chargehand, lead, leader, supervisor, superintendent, master",
  de: "PDL, manager, managerin, leiter, leiterin, leitung, direktor, direktorin, meister, meisterin, Vorarbeiter, Vorarbeiterin, Obermonteur, Obermonteurin, Küchenchef, Küchenchefin",
  th: "หัวหน้า, ผู้จัดการ, ผู้อำนวยการ",
  fr: "responsable, directeur, directrice, cadre",
  es: "responsable, jefe, jefa, director, directora, supervisor, supervisora",
};

/** They look after something, and nobody reports to them. */
export const MANAGERS_OF_NOBODY = "account manager, relationship manager, business development manager, case manager";

/** They stand beside a title and change only its level or its terms, or join it to another. */
export const RANK_WORDS: Titles = {
  en: `
    and, as, a, an, my, senior, junior, head, lead, leading, chief, deputy, assistant, associate, acting, interim,
    principal, graduate, trainee, apprentice, student, master, staff, qualified, certified, chartered, registered,
    licensed, experienced, professional, freelance, self-employed, independent, part-time, full-time, temporary,
    seasonal, mobile, general, relief, night, day, shift, group, global, regional, national, international, area,
    district, executive, sr, jr, I, II, III, vice`,
  de: `
    und, als, Ober, Haupt, Jung, Hilfs, Vize, Fach, leitender, stellvertretender, stellv, selbstständiger,
    selbständiger, freiberuflicher, freier, angehender, erfahrener, examinierter, geprüfter, staatlich, anerkannter,
    ausgebildeter, gelernter, ungelernter, angestellter, angestellt, Diplom, Dipl, erster, kaufmännischer,
    technischer, operativer, Teilzeit, Vollzeit, Ausbildung, Umschulung`,
  th: "และ, เอกชน, รัฐบาล, อาวุโส, ฝึกหัด, จบใหม่, ประจำ, ฝ่าย, แผนก, รอง, ชั่วคราว, พาร์ทไทม์, อิสระ, ระดับสูง",
  fr: "et, principal, confirmé, adjoint, en chef, diplômé",
  es: "y, sénior, júnior, principal, adjunto, titulado",
};

/** Small words between the parts of a title. */
export const LINKS: Titles = {
  en: "of, for, to, in, at, the, with, on",
  de: "für, im, in, von, der, die, das, des, den, zur, zum, am, bei, mit, an",
  th: "โรงเรียน, ด้าน, งาน, การ, สอน, ประจำ",
  fr: "de, du, des, la, le, les, d, l, en",
  es: "de, del, la, el, los, las, en",
};

/** Words that end like a title and are none. */
export const NO_TITLES = `
    Anleitung, Einleitung, Ableitung, Begleitung, Weiterleitung, Überleitung, Zuleitung, Umleitung, Fernleitung,
    Rohrleitung, Wasserleitung, Stromleitung, Fahrleitung, โรงพยาบาล, จ่าย, สยาม`;

/** Families are called so too. Beside a name that nobody knows they are more likely one. */
export const FAMILY_NAMES = `
    baker, cook, butcher, carpenter, mason, cooper, smith, taylor, tailor, fisher, gardener, gardner, farmer, porter,
    painter, potter, miller, weaver, carter, hunter, shepherd, barber, parker, page, bishop, dean, judge, major,
    sergeant, chandler, fletcher, sawyer, turner, wright, skinner, glover, spicer, sadler, brewer, archer, piper,
    koch, müller, schneider, fischer, weber, bauer, becker, schmied, gärtner, maler, bäcker, metzger, förster, jäger,
    zimmermann, richter, kaufmann, krämer, wirt, köhler, schäfer, schuster, wagner, kellner, maurer, schreiner,
    fleischer, töpfer, winzer, schlosser, seiler, binder, glaser, gerber, vogt, tischler, ziegler, dreher, drechsler,
    pfarrer, meister, bote, berger, bader, sänger, imker, hirt, sattler, böttcher, küfer, senn, arzt, fahrer`;
