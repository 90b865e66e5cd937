import type { Role } from "../role";

/** Offices, people teams, public service, charities and laboratories. */
export const OFFICE: readonly Role[] = [
  {
    employers: ["office", "lawFirm", "school", "charity", "architects", "council", "hospital"],
    pay: 42,
    remote: 0.08,
    skills: ["Office management", "Microsoft Office", "Correspondence", "Filing"],
    areas: [
      {
        at: ["office", "lawFirm", "architects"],
        skills: ["Diary management", "Travel arrangements", "Minute taking"],
        en: {
          name: "Executive Support",
          opening:
            "Two managing directors, three time zones, and one person who knows what really happens on Thursday.",
          tasks: [
            "Keep two diaries and protect the lunch break in them",
            "Prepare meetings so that they can end early",
          ],
        },
        de: {
          name: "Geschäftsführung",
          opening:
            "Zwei Geschäftsführerinnen, drei Zeitzonen und eine Person, die weiß, was am Donnerstag wirklich stattfindet.",
          tasks: ["Terminkoordination und Reiseplanung", "Vorbereitung und Protokoll von Sitzungen"],
        },
        th: {
          name: "เลขานุการผู้บริหาร",
          opening: "ดูแลงานเลขานุการให้กรรมการผู้จัดการชาวต่างชาติ",
          tasks: ["จัดตารางนัดหมายและการเดินทาง", "จดบันทึกการประชุมเป็นภาษาอังกฤษ"],
        },
      },
      {
        skills: ["Invoicing", "Data entry", "Reception"],
        en: {
          name: "",
          opening: "The office runs because somebody orders paper before it is gone. That somebody retires in June.",
          tasks: [
            "Answer the phone, the door and the question where things are",
            "Check invoices and pass them on for payment",
          ],
        },
        de: {
          name: "",
          opening:
            "Unser Büro läuft, weil jemand Papier bestellt, bevor es ausgeht. Diese Kollegin geht im Juni in Rente.",
          tasks: ["Empfang und Telefonzentrale", "Rechnungsprüfung und Ablage"],
        },
        th: {
          name: "งานธุรการ",
          opening: "สำนักงานขนาด 40 คน บรรยากาศเป็นกันเอง",
          tasks: ["รับโทรศัพท์และต้อนรับผู้มาติดต่อ", "จัดทำเอกสารและเบิกจ่ายวัสดุสำนักงาน"],
        },
        fr: {
          name: "",
          opening: "Le bureau tourne parce que quelqu'un commande le papier avant qu'il n'y en ait plus.",
          tasks: ["Accueillir, répondre et orienter", "Vérifier les factures et classer les dossiers"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Office Assistant",
          Mid: "Office Administrator",
          Senior: "Executive Assistant",
          Lead: "Office Manager",
        },
        field: "office administration",
        tasks: [
          "Write letters and mails that get answers",
          "Keep files so that others find them",
          "Organise the small things that make a place pleasant",
          "Prepare figures in spreadsheets",
        ],
        leading: ["Lead the front office and its budget"],
        needs: ["Commercial training or office experience", "Safe spelling and a tidy mind", "Discretion"],
      },
      de: {
        titles: {
          Junior: "Bürokraft",
          Mid: "Kaufmann für Büromanagement",
          Senior: "Assistenz der Geschäftsführung",
          Lead: "Büroleitung",
        },
        field: "im Büro",
        tasks: [
          "Korrespondenz in Deutsch und Englisch",
          "Pflege von Daten und Akten",
          "Organisation von Besprechungen",
          "Auswertungen in Excel",
        ],
        leading: ["Leitung des Empfangs und Budgetverantwortung"],
        needs: ["Kaufmännische Ausbildung", "Sicherer Umgang mit MS Office", "Verschwiegenheit"],
      },
      th: {
        titles: { Mid: "เจ้าหน้าที่ธุรการ", Senior: "เลขานุการผู้บริหาร" },
        field: "งานธุรการ",
        tasks: ["โต้ตอบอีเมลและจัดเก็บเอกสาร", "จัดประชุมและเตรียมห้อง", "ทำรายงานด้วย Excel"],
        leading: ["ดูแลทีมธุรการ"],
        needs: ["วุฒิ ปวส. หรือปริญญาตรี", "ใช้ Microsoft Office ได้คล่อง", "ภาษาอังกฤษพอใช้ขึ้นไป"],
      },
      fr: {
        titles: { Mid: "Assistant administratif (H/F)", Lead: "Office manager (H/F)" },
        field: "en administration",
        tasks: ["Rédiger courriers et comptes rendus", "Organiser réunions et déplacements"],
        leading: ["Piloter l'accueil et son budget"],
        needs: ["Bonne orthographe", "Maîtrise de Word et d'Excel"],
      },
    },
  },
  {
    employers: ["office", "factory", "hospital", "logistics", "software"],
    pay: 54,
    remote: 0.15,
    skills: ["HR administration", "Employee relations", "Recruitment"],
    areas: [
      {
        skills: ["Candidate sourcing", "Interviewing"],
        en: {
          name: "Recruitment",
          opening: "We answer every application. With 4,000 a year that takes a system, and you.",
          tasks: [
            "Write adverts people recognise the job in",
            "Interview in a structured way and give feedback afterwards",
          ],
        },
        de: {
          name: "Recruiting",
          opening: "Wir beantworten jede Bewerbung. Bei 4.000 im Jahr braucht das System und Sie.",
          tasks: ["Stellenanzeigen und Active Sourcing", "Strukturierte Bewerbungsgespräche"],
        },
        th: {
          name: "สรรหาบุคลากร",
          opening: "บริษัทขยายสาขา ปีนี้รับพนักงานใหม่ 200 อัตรา",
          tasks: ["ลงประกาศ คัดเลือก และสัมภาษณ์ผู้สมัคร", "ประสานงานหัวหน้าแผนก"],
        },
      },
      {
        skills: ["Onboarding", "Employment law"],
        en: {
          name: "Generalist",
          opening: "Contracts, babies, conflicts and anniversaries: 260 people bring you all of it.",
          tasks: ["Advise managers before they send that mail", "Look after staff from the first day to the last"],
        },
        de: {
          name: "Personalreferat",
          opening: "Verträge, Elternzeit, Konflikte und Jubiläen: 260 Menschen kommen mit allem zu Ihnen.",
          tasks: ["Beratung der Führungskräfte in arbeitsrechtlichen Fragen", "Zusammenarbeit mit dem Betriebsrat"],
        },
        th: {
          name: "บุคคลทั่วไป",
          opening: "ดูแลพนักงาน 300 คนตั้งแต่วันแรกจนวันลาออก",
          tasks: ["ดูแลทะเบียนประวัติ ประกันสังคม และสวัสดิการ", "จัดกิจกรรมพนักงานสัมพันธ์"],
        },
      },
      {
        at: ["factory", "logistics"],
        skills: ["Learning and development", "Training delivery"],
        en: {
          name: "Learning",
          opening: "Our shift leaders were promoted for their hands. Now they need words.",
          tasks: ["Build a training programme for first-time leaders", "Find out after three months what stuck"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "HR Assistant", Mid: "HR Advisor", Senior: "HR Business Partner", Lead: "Head of People" },
        field: "human resources",
        tasks: [
          "Keep personnel files correct and confidential",
          "Prepare contracts and references",
          "Talk with people before they resign",
        ],
        leading: ["Shape pay, growth and culture with the board"],
        needs: [
          "Training or degree in human resources",
          "Good knowledge of employment law",
          "An open door and a closed mouth",
        ],
      },
      de: {
        titles: { Junior: "Personalsachbearbeiter", Mid: "Personalreferent", Lead: "Personalleitung" },
        field: "im Personalwesen",
        tasks: ["Vertragswesen und Zeugnisse", "Ansprechperson für Mitarbeitende", "Pflege der Personalakten"],
        leading: ["Gestaltung von Vergütung und Entwicklung"],
        needs: ["Kaufmännische Ausbildung oder Studium mit Schwerpunkt Personal", "Kenntnisse im Arbeitsrecht"],
      },
      th: {
        titles: { Mid: "เจ้าหน้าที่ฝ่ายบุคคล", Lead: "ผู้จัดการฝ่ายบุคคล" },
        field: "งานบุคคล",
        tasks: ["จัดทำสัญญาจ้างและเอกสารพนักงาน", "ปฐมนิเทศพนักงานใหม่"],
        leading: ["วางนโยบายค่าตอบแทนและพัฒนาคน"],
        needs: ["วุฒิปริญญาตรีสาขาบริหารทรัพยากรมนุษย์หรือเกี่ยวข้อง", "มีความรู้กฎหมายแรงงาน"],
      },
    },
  },
  {
    employers: ["charity", "council"],
    pay: 47,
    skills: ["Social work", "Counselling", "Needs assessment"],
    areas: [
      {
        skills: ["Youth work", "Crisis intervention"],
        en: {
          name: "Young People",
          opening: "Nine young people live here, and every one of them has a reason for being angry.",
          tasks: ["Be the steady adult in a shared flat", "Agree plans with families, schools and the youth office"],
        },
        de: {
          name: "Kinder- und Jugendhilfe",
          opening: "In unserer Wohngruppe leben neun Jugendliche, und jeder hat gute Gründe für schlechte Laune.",
          tasks: ["Betreuung und Alltagsgestaltung in der Wohngruppe", "Hilfeplangespräche mit Jugendamt und Eltern"],
        },
      },
      {
        skills: ["Counselling"],
        en: {
          name: "Advice Centre",
          opening: "People come with an envelope they have not dared to open. We open it together.",
          tasks: ["Advise on debts, benefits and housing", "Go along to the office when it is needed"],
        },
        de: {
          name: "Sozialberatung",
          opening: "Viele kommen mit einem Brief, den sie sich nicht zu öffnen trauen. Wir öffnen ihn gemeinsam.",
          tasks: ["Beratung zu Schulden, Leistungen und Wohnen", "Begleitung zu Behörden"],
        },
        th: {
          name: "ศูนย์ให้คำปรึกษา",
          opening: "มูลนิธิช่วยเหลือครอบครัวเปราะบางในชุมชนเมือง",
          tasks: ["เยี่ยมบ้านและประเมินความต้องการ", "ประสานสิทธิสวัสดิการ"],
        },
      },
      {
        at: ["charity"],
        skills: ["Fundraising", "Volunteer coordination"],
        en: {
          name: "Volunteers and Funding",
          opening: "Three hundred volunteers read to children on Tuesdays. Somebody has to make Tuesday happen.",
          tasks: ["Recruit, train and thank volunteers", "Write grant applications and report honestly on the money"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Support Worker",
          Mid: "Social Worker",
          Senior: "Senior Social Worker",
          Lead: "Service Manager",
        },
        field: "social work",
        tasks: [
          "Listen first and write reports second, but write them",
          "Work with a caseload you can know by name",
          "Use weekly supervision",
        ],
        leading: ["Lead the team and speak for the service"],
        needs: [
          "Degree or recognised qualification in social work",
          "Registration where the law asks for it",
          "Boundaries, and humour",
        ],
      },
      de: {
        titles: { Mid: "Sozialpädagoge", Lead: "Einrichtungsleitung" },
        field: "in der Sozialen Arbeit",
        tasks: ["Einzelfallhilfe und Gruppenangebote", "Dokumentation und Berichte", "Teilnahme an Supervision"],
        leading: ["Leitung des Teams und Vertretung der Einrichtung"],
        needs: ["Studium der Sozialen Arbeit mit staatlicher Anerkennung", "Belastbarkeit und Humor"],
      },
      th: {
        titles: { Mid: "นักสังคมสงเคราะห์" },
        field: "งานสังคมสงเคราะห์",
        tasks: ["ให้คำปรึกษารายบุคคล", "จัดทำรายงานและติดตามผล"],
        leading: ["ดูแลทีมภาคสนาม"],
        needs: ["วุฒิปริญญาตรีสังคมสงเคราะห์ศาสตร์", "ลงพื้นที่ได้"],
      },
    },
  },
  {
    employers: ["council"],
    pay: 55,
    skills: ["Public administration", "Policy analysis"],
    areas: [
      {
        skills: ["Stakeholder management", "Data analysis"],
        en: {
          name: "Transport",
          opening: "The tram extension has 2,300 objections. Someone has to read them, and not only to file them.",
          tasks: ["Prepare decisions for the council in readable papers", "Hold public meetings and stay friendly"],
        },
        de: {
          name: "Verkehrsplanung",
          opening: "Zur neuen Straßenbahn gibt es 2.300 Einwendungen. Jemand muss sie lesen, und zwar gern.",
          tasks: ["Erarbeitung von Beschlussvorlagen", "Durchführung von Bürgerbeteiligung"],
        },
      },
      {
        skills: ["Environmental monitoring"],
        en: {
          name: "Environment",
          opening: "Our river is cleaner than in 1990 and warmer than in 2010.",
          tasks: ["Analyse measurements and propose rules", "Explain both to farmers and anglers"],
        },
      },
      {
        skills: ["Issuing official notices", "Data entry"],
        en: {
          name: "Permits",
          opening: "People wait eleven weeks for a permit. We promised the mayor six.",
          tasks: ["Examine applications and decide them", "Simplify letters until nobody has to call about them"],
        },
        de: {
          name: "Bürgeramt",
          opening: "Unsere Wartezeit liegt bei elf Tagen. Versprochen haben wir fünf.",
          tasks: ["Bearbeitung von Anträgen und Bescheiden", "Persönliche Beratung im Amt"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Administrative Officer",
          Mid: "Policy Officer",
          Senior: "Senior Policy Officer",
          Lead: "Head of Division",
        },
        field: "public administration",
        tasks: [
          "Work out what a rule does to the people it is for",
          "Answer enquiries from citizens and the press",
          "Coordinate with other departments",
        ],
        leading: ["Lead a division of fifteen and its budget"],
        needs: [
          "Degree in public administration, law or a related subject",
          "Clear, neutral writing",
          "Citizenship or a work permit as the post requires",
        ],
      },
      de: {
        titles: { Mid: "Verwaltungsfachkraft", Senior: "Sachgebietsleitung" },
        field: "in der öffentlichen Verwaltung",
        tasks: [
          "Rechtssichere und verständliche Bescheide",
          "Beantwortung von Bürgeranfragen",
          "Abstimmung mit anderen Ämtern",
        ],
        leading: ["Führung des Sachgebiets"],
        needs: [
          "Ausbildung als Verwaltungsfachangestellter oder Studium Public Management",
          "Kenntnisse im Verwaltungsrecht",
        ],
      },
    },
  },
  {
    employers: ["lab", "factory"],
    pay: 46,
    skills: ["Laboratory techniques", "Sample preparation", "Good laboratory practice"],
    areas: [
      {
        at: ["lab"],
        skills: ["HPLC"],
        en: {
          name: "Analytical Chemistry",
          opening: "Drinking water, olive oil and the occasional mystery from customs arrive every morning at eight.",
          tasks: ["Prepare samples and run HPLC and GC-MS", "Check results before you believe them"],
        },
        de: {
          name: "Analytik",
          opening:
            "Trinkwasser, Olivenöl und gelegentlich ein Rätsel vom Zoll: Die Proben kommen jeden Morgen um acht.",
          tasks: ["Probenvorbereitung und HPLC-Analysen", "Wartung und Kalibrierung der Geräte"],
        },
        th: {
          name: "เคมีวิเคราะห์",
          opening: "ห้องปฏิบัติการได้รับรอง ISO 17025 ตรวจอาหารและน้ำดื่ม",
          tasks: ["เตรียมตัวอย่างและวิเคราะห์ด้วย HPLC", "สอบเทียบเครื่องมือ"],
        },
      },
      {
        at: ["lab"],
        skills: ["PCR", "Cell culture"],
        en: {
          name: "Molecular Biology",
          opening: "We develop tests that tell a doctor within an hour which antibiotic works.",
          tasks: ["Run PCR and cell culture experiments", "Keep a notebook that others can repeat"],
        },
        de: {
          name: "Molekularbiologie",
          opening: "Wir entwickeln Tests, die in einer Stunde zeigen, welches Antibiotikum wirkt.",
          tasks: ["PCR-Analysen und Zellkultur", "Auswertung und Dokumentation der Versuche"],
        },
      },
      {
        at: ["factory"],
        skills: ["Microbiology", "Food safety"],
        en: {
          name: "Microbiology",
          opening: "If it grows, we find it; preferably before the yoghurt leaves the dairy.",
          tasks: ["Test products and surfaces for germs", "Tell production quickly and clearly"],
        },
        th: {
          name: "จุลชีววิทยา",
          opening: "โรงงานอาหารแช่แข็งส่งออก ตรวจสินค้าก่อนส่งทุกล็อต",
          tasks: ["ตรวจเชื้อในผลิตภัณฑ์และพื้นผิว", "รายงานผลให้ฝ่ายผลิต"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Laboratory Assistant",
          Mid: "Laboratory Technician",
          Senior: "Senior Scientist",
          Lead: "Laboratory Manager",
        },
        field: "a laboratory",
        tasks: [
          "Follow methods exactly and question them afterwards",
          "Look after instruments as if you had paid for them",
          "Order chemicals and dispose of them properly",
        ],
        leading: ["Validate methods and lead the team"],
        needs: [
          "Training as a laboratory technician or a degree in a natural science",
          "Steady hands and legible labels",
        ],
      },
      de: {
        titles: { Mid: "Chemielaborant", Senior: "Wissenschaftlicher Mitarbeiter Labor", Lead: "Laborleitung" },
        field: "im Labor",
        tasks: ["Arbeiten nach Prüfanweisung", "Dokumentation nach GLP", "Bestellung und Entsorgung von Chemikalien"],
        leading: ["Methodenvalidierung und Führung des Teams"],
        needs: ["Ausbildung als Chemie-, Biologielaborant oder MTLA", "Genauigkeit"],
      },
      th: {
        titles: { Mid: "เจ้าหน้าที่ห้องปฏิบัติการ" },
        field: "งานห้องปฏิบัติการ",
        tasks: ["ทำงานตามวิธีทดสอบมาตรฐาน", "บันทึกผลและดูแลสารเคมี"],
        leading: ["ตรวจสอบความถูกต้องของผล"],
        needs: ["วุฒิปริญญาตรีเคมี ชีววิทยา หรือวิทยาศาสตร์การอาหาร", "ละเอียดและซื่อสัตย์"],
      },
    },
  },
];
