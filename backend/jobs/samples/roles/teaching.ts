/*
 * Supplies a fixed table of sample job roles in education, from schools and nurseries to adult
 * courses, universities and classroom support. It is plain data with no logic, and the type import
 * leaves no trace at run time. As a role is split into shared figures, areas and per-language
 * `texts`, one subject's wording can change without touching the rest. Language versions are
 * written separately rather than translated word for word: the primary class has 22 children in
 * `en`, 21 in `de` and at most 25 in `th`. A number changed in one language thus need not change
 * in the others.
 */
import type { Role } from "../role";

/**
 * Optional fields are simply left out, so a reader must cope with their absence: `remote` appears
 * only on the trainingCentre role, at 0.4, and `untrained` and `partTime` only on the last two.
 * Those two also offer no Mid or Senior title. The last role is the smallest case: one area, `en`
 * alone, a single Junior title and an empty `leading` list, so taking a first item from `leading`
 * yields undefined there. German `field` texts carry their own preposition ("im Schuldienst")
 * while English ones do not ("teaching"), so a sentence built around `field` must differ by
 * language.
 */
export const TEACHING: readonly Role[] = [
  {
    employers: ["school"],
    pay: 56,
    skills: ["Lesson planning", "Classroom management", "Student assessment", "Parent communication"],
    areas: [
      {
        skills: ["Mathematics teaching", "Differentiated instruction"],
        en: {
          name: "Mathematics",
          opening: "Our maths department writes its own problems and argues about the best way to introduce fractions.",
          tasks: [
            "Teach mathematics to pupils aged 11 to 16 in groups of at most 26",
            "Run the Thursday support hour for pupils who lost the thread",
          ],
        },
        de: {
          name: "Mathematik",
          opening:
            "Die Fachschaft Mathematik bereitet gemeinsam vor und teilt alles, vom Einstieg bis zur Klassenarbeit.",
          tasks: [
            "Mathematikunterricht in den Klassen 5 bis 10",
            "Förderstunde für Schülerinnen und Schüler mit Lücken",
          ],
        },
        th: {
          name: "วิชาคณิตศาสตร์",
          opening: "กลุ่มสาระคณิตศาสตร์ของเรามีครู 9 คน เตรียมสอนร่วมกันทุกสัปดาห์",
          tasks: ["สอนคณิตศาสตร์ระดับมัธยมศึกษาตอนต้น", "จัดชั่วโมงเสริมสำหรับนักเรียนที่ตามไม่ทัน"],
        },
      },
      {
        skills: ["Science teaching"],
        en: {
          name: "Physics and Chemistry",
          opening: "Two laboratories, one technician and a budget for things that fizz.",
          tasks: [
            "Teach science through experiments that pupils do themselves",
            "Prepare candidates for their final examinations",
          ],
        },
        de: {
          name: "Physik und Chemie",
          opening: "Zwei gut ausgestattete Fachräume warten auf jemanden, der gern experimentiert.",
          tasks: ["Experimenteller Unterricht in Physik und Chemie", "Betreuung der Jugend-forscht-Gruppe"],
        },
      },
      {
        skills: ["English teaching", "Exam preparation"],
        en: {
          name: "English",
          opening: "Pupils from 31 nations read, argue and put on a play every spring.",
          tasks: ["Teach literature and writing across two year groups", "Direct or support the spring production"],
        },
        de: {
          name: "Englisch",
          opening: "Englisch ist bei uns auch Arbeitssprache: Erdkunde und Geschichte laufen ab Klasse 7 bilingual.",
          tasks: ["Englischunterricht in der Mittel- und Oberstufe", "Vorbereitung auf Cambridge-Zertifikate"],
        },
        th: {
          name: "วิชาภาษาอังกฤษ",
          opening: "โรงเรียนเปิดหลักสูตรสองภาษาตั้งแต่ ป.1 มีครูไทยและครูต่างชาติสอนคู่กัน",
          tasks: ["สอนภาษาอังกฤษเน้นฟังและพูด", "เตรียมนักเรียนสอบ Cambridge"],
        },
      },
      {
        skills: ["Phonics", "Differentiated instruction"],
        en: {
          name: "Primary",
          opening:
            "You will have one class of 22 seven-year-olds, a teaching assistant every morning and a door to the playground.",
          tasks: ["Teach all core subjects to your own class", "Get every child reading by the summer"],
        },
        de: {
          name: "Grundschule",
          opening: "Sie übernehmen eine erste Klasse mit 21 Kindern; vormittags ist immer eine zweite Kraft im Raum.",
          tasks: ["Klassenleitung und Anfangsunterricht in Deutsch und Mathematik", "Enge Zusammenarbeit mit dem Hort"],
        },
        th: {
          name: "ระดับประถมศึกษา",
          opening: "ห้องเรียนละไม่เกิน 25 คน มีครูผู้ช่วยทุกห้อง",
          tasks: ["เป็นครูประจำชั้น ป.1 ถึง ป.3", "สอนอ่านเขียนและติดตามพัฒนาการรายบุคคล"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Early Career Teacher", Mid: "Teacher", Senior: "Lead Teacher", Lead: "Head of Department" },
        field: "teaching",
        tasks: [
          "Plan lessons with two colleagues who teach the same year",
          "Give feedback pupils can use the next day",
          "Be a form tutor: the first person a child turns to",
          "Meet parents in November and whenever it matters",
          "Use tablets where they help and paper where it helps more",
        ],
        leading: ["Observe lessons and coach colleagues", "Keep the curriculum map and the department's budget"],
        needs: [
          "A teaching qualification recognised in this country",
          "A degree in your subject",
          "Clear safeguarding checks",
          "Humour, above all in the last lesson on Friday",
        ],
      },
      de: {
        titles: { Junior: "Lehrkraft, Berufseinstieg", Mid: "Lehrkraft", Lead: "Fachbereichsleitung" },
        field: "im Schuldienst",
        tasks: [
          "Unterrichtsplanung im Jahrgangsteam",
          "Leistungsbewertung mit verständlichen Rückmeldungen",
          "Klassenleitung und Elterngespräche",
          "Mitarbeit an Projektwochen und Klassenfahrten",
        ],
        leading: ["Leitung der Fachkonferenz und Unterrichtsbesuche"],
        needs: [
          "Erstes und zweites Staatsexamen oder vergleichbarer Abschluss",
          "Freude an heterogenen Klassen",
          "Quereinstieg ist in Mangelfächern möglich",
        ],
      },
      th: {
        titles: { Junior: "ครูผู้ช่วย", Mid: "ครู", Lead: "หัวหน้ากลุ่มสาระ" },
        field: "การสอน",
        tasks: [
          "จัดทำแผนการสอนและสื่อการเรียนรู้",
          "วัดและประเมินผลนักเรียน",
          "ดูแลนักเรียนประจำชั้นและประสานงานผู้ปกครอง",
          "ร่วมกิจกรรมของโรงเรียน",
        ],
        leading: ["นิเทศการสอนและดูแลงบประมาณกลุ่มสาระ"],
        needs: ["วุฒิปริญญาตรีสาขาที่เกี่ยวข้อง", "มีใบประกอบวิชาชีพครู", "รักเด็กและมีความอดทน"],
      },
    },
  },
  {
    employers: ["nursery"],
    pay: 41,
    skills: ["Early years education", "Observation and documentation", "Parent communication"],
    areas: [
      {
        skills: ["Observation and documentation"],
        en: {
          name: "Under-Threes",
          opening: "Ten toddlers, three adults and a settling-in period that takes as long as it takes.",
          tasks: ["Be the key person for three or four children", "Turn nappy changes and meals into unhurried time"],
        },
        de: {
          name: "Krippe",
          opening:
            "In unserer Krippengruppe betreuen drei Fachkräfte zehn Kinder; eingewöhnt wird nach dem Berliner Modell.",
          tasks: [
            "Eingewöhnung und Bezugsbetreuung von drei bis vier Kindern",
            "Achtsame Pflege- und Essenssituationen",
          ],
        },
      },
      {
        skills: ["Language support"],
        en: {
          name: "Pre-School",
          opening:
            "Our oldest children build, cook, ask why the moon follows them home, and spend Wednesdays in the wood.",
          tasks: [
            "Plan projects from the questions children ask",
            "Prepare the move to school with the teachers there",
          ],
        },
        de: {
          name: "Elementarbereich",
          opening: "Mittwochs ist Waldtag, donnerstags wird gekocht, und dazwischen bestimmen die Kinder mit.",
          tasks: ["Projekte aus den Fragen der Kinder entwickeln", "Alltagsintegrierte Sprachförderung"],
        },
        th: {
          name: "ระดับอนุบาล",
          opening: "โรงเรียนอนุบาลแนวเรียนปนเล่น ห้องละ 15 คน ครูสองคน",
          tasks: ["จัดกิจกรรมพัฒนากล้ามเนื้อ ภาษา และสังคม", "บันทึกพัฒนาการและสื่อสารกับผู้ปกครองทุกวัน"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Nursery Assistant", Mid: "Early Years Educator", Lead: "Nursery Manager" },
        field: "early years settings",
        tasks: [
          "Watch closely, then decide whether to step in",
          "Write learning stories parents love to read",
          "Sing, even if not well",
          "Keep children safe without keeping them from climbing",
        ],
        leading: ["Lead a team of eight and speak with the inspectorate"],
        needs: [
          "A childcare or early years qualification at level 3 or above",
          "First aid for children (we arrange the course)",
          "A good pair of wellington boots",
        ],
      },
      de: {
        titles: { Junior: "Kinderpfleger", Mid: "Erzieher", Lead: "Kita-Leitung" },
        field: "in der Kita",
        tasks: [
          "Begleitung der Kinder im offenen Konzept",
          "Beobachtung und Bildungsdokumentation",
          "Entwicklungsgespräche mit Eltern",
          "Gestaltung von Festen und Ausflügen",
        ],
        leading: ["Leitung eines Teams von acht Fachkräften und Zusammenarbeit mit dem Träger"],
        needs: [
          "Staatliche Anerkennung als Erzieher oder Kinderpfleger",
          "Masernschutz und erweitertes Führungszeugnis",
          "Geduld und wetterfeste Kleidung",
        ],
      },
      th: {
        titles: { Mid: "ครูอนุบาล" },
        field: "การศึกษาปฐมวัย",
        tasks: ["ดูแลเด็กตลอดวันอย่างใกล้ชิด", "เตรียมสื่อและกิจกรรม", "พูดคุยกับผู้ปกครองช่วงรับส่ง"],
        leading: ["ดูแลครูผู้ช่วย"],
        needs: ["วุฒิปริญญาตรีการศึกษาปฐมวัยหรือเทียบเท่า", "ยิ้มง่าย เสียงดังฟังชัด"],
      },
    },
  },
  {
    employers: ["trainingCentre"],
    pay: 40,
    remote: 0.4,
    skills: ["Training delivery", "Lesson planning", "Curriculum development"],
    areas: [
      {
        skills: ["English teaching", "Exam preparation"],
        en: {
          name: "English",
          opening:
            "Our learners are nurses, engineers and hotel staff who need English for work next month, not some day.",
          tasks: [
            "Teach groups of four to ten adults, on site and online",
            "Prepare learners for IELTS and workplace interviews",
          ],
        },
        th: {
          name: "ภาษาอังกฤษ",
          opening: "ผู้เรียนของเราคือคนทำงานที่ต้องใช้ภาษาอังกฤษจริงในที่ทำงาน",
          tasks: ["สอนกลุ่มเล็ก 4 ถึง 8 คน ทั้งในห้องเรียนและออนไลน์", "เตรียมผู้เรียนสอบ IELTS และ TOEIC"],
        },
      },
      {
        skills: ["Language support"],
        en: {
          name: "German",
          opening: "We bring newcomers from first words to level B2 and celebrate every passed test with cake.",
          tasks: [
            "Teach integration and vocational language courses",
            "Correct writing so that people want to write again",
          ],
        },
        de: {
          name: "Deutsch als Zweitsprache",
          opening: "Wir führen Menschen aus über 40 Ländern von den ersten Wörtern bis zum Niveau B2.",
          tasks: [
            "Integrations- und Berufssprachkurse unterrichten",
            "Teilnehmende auf die telc- und DTZ-Prüfung vorbereiten",
          ],
        },
      },
      {
        skills: ["Microsoft Office", "Microsoft Excel"],
        en: {
          name: "Office Software",
          opening: "We teach spreadsheets to people who were told they would never get them. They do.",
          tasks: ["Run one- and two-day courses for companies", "Write exercises from the participants' own files"],
        },
        de: {
          name: "Office-Anwendungen",
          opening: "Unsere Kurse beginnen mit den Dateien der Teilnehmenden statt mit Folien.",
          tasks: ["Ein- und zweitägige Firmenschulungen durchführen", "Übungsmaterial entwickeln"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Trainer", Senior: "Senior Trainer" },
        field: "adult education",
        tasks: [
          "Find out what learners need before the first hour",
          "Design course plans and materials",
          "Give honest progress reports",
          "Try out new formats with the team twice a year",
        ],
        leading: ["Review colleagues' courses and hire new trainers"],
        needs: [
          "A teaching certificate for adults",
          "A voice and a pace people can follow",
          "Your own ideas on how grown-ups learn",
        ],
      },
      de: {
        titles: { Mid: "Dozent", Senior: "Fachbereichsleitung" },
        field: "in der Erwachsenenbildung",
        tasks: ["Bedarf vor Kursbeginn klären", "Kurse und Materialien entwickeln", "Lernstände ehrlich zurückmelden"],
        leading: ["Auswahl und Begleitung der Honorarkräfte"],
        needs: ["Zulassung für Integrationskurse oder Nachweis der Fachkunde", "Erfahrung mit gemischten Gruppen"],
      },
      th: {
        titles: { Mid: "วิทยากร" },
        field: "การสอนผู้ใหญ่",
        tasks: ["ออกแบบหลักสูตรตามความต้องการของผู้เรียน", "จัดทำสื่อการสอน", "ประเมินความก้าวหน้าและให้คำแนะนำ"],
        leading: ["ดูแลคุณภาพการสอนของทีม"],
        needs: ["วุฒิปริญญาตรีขึ้นไป", "คะแนน TOEIC 850 ขึ้นไปหรือเทียบเท่าสำหรับครูภาษา"],
      },
    },
  },
  {
    employers: ["university"],
    pay: 66,
    skills: ["Scientific writing", "Statistics", "Data analysis"],
    areas: [
      {
        skills: ["Environmental monitoring", "Python"],
        en: {
          name: "Earth and Environment",
          opening: "Our group measures rivers, aquifers and how towns drink them dry.",
          tasks: [
            "Plan and run field campaigns and model what they show",
            "Teach two courses a year, one of them outdoors",
          ],
        },
        de: {
          name: "Umweltwissenschaften",
          opening: "Unsere Gruppe misst Flüsse und Grundwasser und was Städte daraus machen.",
          tasks: ["Planung und Auswertung von Feldmessungen", "Lehre im Umfang von vier Semesterwochenstunden"],
        },
      },
      {
        skills: ["Cell culture", "PCR", "Laboratory techniques"],
        en: {
          name: "Life Sciences",
          opening: "We study how bacteria talk each other into surviving antibiotics.",
          tasks: ["Design experiments and repeat them until they hold", "Supervise bachelor's and master's theses"],
        },
        de: {
          name: "Biowissenschaften",
          opening: "Wir untersuchen, wie Bakterien einander vor Antibiotika warnen.",
          tasks: ["Planung und Durchführung eigener Experimente", "Betreuung von Abschlussarbeiten"],
        },
      },
      {
        skills: ["Policy analysis", "R"],
        en: {
          name: "Social Sciences",
          opening: "Eleven thousand households answer our questions every year, and some of them ask back.",
          tasks: ["Analyse survey data and publish with the group", "Give lectures and hold seminars"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Research Assistant",
          Mid: "Postdoctoral Researcher",
          Senior: "Assistant Professor",
          Lead: "Professor",
        },
        field: "research",
        tasks: [
          "Publish, and share data and code",
          "Apply for grants with the group",
          "Present results at two conferences a year",
          "Talk to people outside the university about your work",
        ],
        leading: ["Lead a group and examine doctoral theses"],
        needs: [
          "A master's degree or doctorate in the subject",
          "Publications suited to your career stage",
          "Good written English",
        ],
      },
      de: {
        titles: {
          Junior: "Wissenschaftliche Hilfskraft",
          Mid: "Wissenschaftlicher Mitarbeiter",
          Senior: "Akademischer Rat",
        },
        field: "in der Forschung",
        tasks: ["Veröffentlichung der Ergebnisse", "Mitarbeit an Drittmittelanträgen", "Vorträge auf Fachtagungen"],
        leading: ["Leitung einer Nachwuchsgruppe"],
        needs: ["Wissenschaftlicher Hochschulabschluss, gern Promotion", "Sehr gutes Englisch"],
      },
    },
  },
  {
    employers: ["school", "charity"],
    pay: 33,
    untrained: true,
    partTime: 0.6,
    skills: ["Childcare", "Behaviour management", "Safeguarding", "Empathy"],
    areas: [
      {
        at: ["school"],
        skills: ["Reading instruction"],
        en: {
          name: "Primary",
          opening: "Twenty-eight children, one teacher, and at the round table by the window there is you.",
          tasks: ["Read with small groups and hear the slow reader first", "Prepare paint, paper and plasters"],
        },
        de: {
          name: "Grundschule",
          opening: "28 Kinder, eine Lehrerin, und am runden Tisch beim Fenster sitzen Sie.",
          tasks: ["Unterstützung kleiner Gruppen beim Lesen und Rechnen", "Vorbereitung von Material"],
        },
        th: {
          name: "ประถม",
          opening: "ห้องเรียนละ 25 คน ทำงานคู่กับครูประจำชั้น หยุดเสาร์อาทิตย์และปิดเทอม",
          tasks: ["ช่วยครูดูแลกลุ่มย่อยและตรวจการบ้าน", "เตรียมสื่อการสอน"],
        },
      },
      {
        skills: ["Special educational needs", "Inclusive education"],
        en: {
          name: "SEN",
          opening: "Some children need a quieter corner, a picture timetable, or simply you.",
          tasks: [
            "Support one child with special educational needs through the school day",
            "Calm things down before they boil over",
          ],
        },
        de: {
          name: "Inklusion",
          opening: "Manche Kinder brauchen eine ruhigere Ecke, einen Plan mit Bildern oder einfach Sie.",
          tasks: [
            "Begleitung eines Kindes mit Förderbedarf durch den Schultag",
            "Unterstützung bei Pausen und Ausflügen",
          ],
        },
        th: {
          name: "เด็กพิเศษ",
          opening: "ดูแลนักเรียนที่มีความต้องการพิเศษ 1 ต่อ 1 มีครูการศึกษาพิเศษให้คำปรึกษา",
          tasks: ["ช่วยเหลือนักเรียนระหว่างเรียนและพัก", "บันทึกพัฒนาการรายวัน"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Teaching Assistant", Lead: "Lead Teaching Assistant" },
        field: "work with children",
        tasks: [
          "Watch the playground with both eyes",
          "Help children to do it themselves",
          "Tell the teacher what you noticed today",
          "Change displays before the corners curl",
        ],
        leading: ["Plan the support for three classes"],
        needs: [
          "Patience and a sense of humour",
          "Good English and everyday maths",
          "Term time only: you have the school holidays off",
          "Clean criminal record check",
        ],
      },
      de: {
        titles: { Junior: "Schulbegleiter", Lead: "Leitung Schulbegleitung" },
        field: "in der Arbeit mit Kindern",
        tasks: ["Pausenaufsicht", "Hilfe zur Selbsthilfe", "Täglicher Austausch mit der Lehrkraft"],
        leading: ["Einsatzplanung für drei Schulen"],
        needs: ["Geduld und Humor", "Erweitertes Führungszeugnis", "Arbeitszeit während der Schulzeit, Ferien frei"],
      },
      th: {
        titles: { Junior: "ผู้ช่วยครู" },
        field: "การดูแลเด็ก",
        tasks: ["ดูแลความปลอดภัยของนักเรียน", "ช่วยจัดกิจกรรมและบอร์ดห้องเรียน"],
        leading: ["ประสานงานผู้ช่วยครู"],
        needs: ["วุฒิ ม.6 ขึ้นไป", "รักเด็ก ใจเย็น"],
      },
    },
  },
  {
    employers: ["council", "school"],
    pay: 32,
    untrained: true,
    partTime: 1,
    skills: ["Childcare", "Reliability"],
    areas: [
      {
        skills: ["Childcare"],
        en: {
          name: "School Crossing",
          opening: "The school bell decides when you are needed, and 200 children say your name.",
          tasks: ["Stop the traffic and see children across the road", "Tell us where a crossing has become dangerous"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "School Crossing Patrol" },
        field: "road safety",
        tasks: [
          "Wear the bright coat and carry the sign",
          "Stand there in rain too",
          "Remind children to look both ways",
        ],
        leading: [],
        needs: [
          "Good eyes, good ears and good humour",
          "Always on time: the school bell does not wait",
          "Clean criminal record check",
        ],
      },
    },
  },
];
