/*
 * Holds the job templates for finance and legal work, from bookkeeping and payroll to auditing,
 * law practice and bank counters, as plain data with no logic. Each role joins shared facts
 * (employers, pay, skills) with two layers of wording: areas give a specialism its opening and
 * first tasks, while texts give the titles, general tasks, leading duties and needs for the whole
 * role. Both layers are keyed by language, so a complete advert in one language needs an entry in
 * each. The wording is written separately per language rather than translated line by line, so
 * figures and task counts differ between languages.
 */
import type { Role } from "../role";

/**
 * Rules the entries keep: every language used in an area also appears in that role's texts, every
 * area has English, every titles object has Mid, and every employer in an area's "at" is listed in
 * the role's employers. The reverse does not hold: the first role has French texts, but its
 * "accountants" area has no French, so French pairs only with the office, factory, hotel and
 * charity area. Skills can repeat across levels, as "Payroll" does in the payroll role and its
 * area, so joining both lists yields duplicates. The readonly modifier blocks changes to the array
 * at compile time only.
 */
export const MONEY_AND_LAW: readonly Role[] = [
  {
    employers: ["accountants", "office", "factory", "hotel", "charity"],
    pay: 52,
    remote: 0.12,
    skills: ["Bookkeeping", "Month-end closing", "Account reconciliation", "Microsoft Excel"],
    areas: [
      {
        at: ["office", "factory", "hotel", "charity"],
        skills: ["Accounts payable", "Accounts receivable"],
        en: {
          name: "",
          opening: "Our books close on the fourth working day, and nobody stays late for it.",
          tasks: [
            "Post and reconcile payables, receivables and bank accounts",
            "Chase overdue invoices politely and successfully",
          ],
        },
        de: {
          name: "Finanzbuchhaltung",
          opening: "Unser Monatsabschluss steht am vierten Arbeitstag, und niemand bleibt dafür länger.",
          tasks: ["Bearbeitung der Kreditoren-, Debitoren- und Bankbuchhaltung", "Mahnwesen mit freundlichem Ton"],
        },
        th: {
          name: "บัญชีเจ้าหนี้และลูกหนี้",
          opening: "แผนกบัญชีมีทีมงาน 6 คน ปิดงบได้ภายในวันที่ 5 ของเดือน",
          tasks: ["บันทึกบัญชีเจ้าหนี้ ลูกหนี้ และกระทบยอดธนาคาร", "จัดทำใบสำคัญจ่ายและติดตามลูกหนี้"],
        },
        fr: {
          name: "comptabilité générale",
          opening: "Nous clôturons les comptes au cinquième jour ouvré, sans nuit blanche.",
          tasks: ["Tenir les comptes fournisseurs, clients et banque", "Relancer les factures en retard"],
        },
        es: {
          name: "contabilidad general",
          opening: "Cerramos el mes en cinco días laborables y sin horas extra.",
          tasks: ["Registrar proveedores, clientes y bancos", "Reclamar facturas vencidas con buen tono"],
        },
      },
      {
        at: ["accountants"],
        skills: ["Annual financial statements", "VAT returns", "Tax returns"],
        en: {
          name: "Statutory Accounts",
          opening: "You take over 25 clients, from the bakery to the family trust, and stay their person.",
          tasks: ["Prepare year-end accounts and tax returns", "Explain to clients what their figures say"],
        },
        de: {
          name: "Jahresabschluss",
          opening: "Sie betreuen 25 Mandate, von der Bäckerei bis zur Familienstiftung.",
          tasks: [
            "Erstellung von Jahresabschlüssen und Steuererklärungen in DATEV",
            "Umsatzsteuervoranmeldungen und Rückfragen der Finanzämter",
          ],
        },
        th: {
          name: "บัญชีและภาษี",
          opening: "สำนักงานบัญชีดูแลลูกค้าเอสเอ็มอีกว่า 80 ราย",
          tasks: ["จัดทำงบการเงินประจำปีและยื่นภาษี ภ.พ.30 ภ.ง.ด.3 และ 53", "ให้คำแนะนำลูกค้าเรื่องเอกสารและภาษี"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Accounts Assistant",
          Mid: "Accountant",
          Senior: "Senior Accountant",
          Lead: "Finance Manager",
        },
        field: "accounting",
        tasks: [
          "Prepare the monthly closing with accruals and notes",
          "File VAT returns on time",
          "Keep fixed assets up to date",
          "Answer auditors with documents, not stories",
          "Improve one step of the process every quarter",
        ],
        leading: ["Review closings and train the team", "Present results to the managing director"],
        needs: [
          "Vocational training or a degree in accounting",
          "Confident use of spreadsheets and one accounting system",
          "Exactness without pedantry",
        ],
      },
      de: {
        titles: {
          Junior: "Buchhalter, Berufseinstieg",
          Mid: "Buchhalter",
          Senior: "Bilanzbuchhalter",
          Lead: "Leitung Rechnungswesen",
        },
        field: "in der Buchhaltung",
        tasks: [
          "Vorbereitung der Monatsabschlüsse nach HGB",
          "Pflege der Anlagenbuchhaltung",
          "Abstimmung der Konten",
          "Ansprechperson für Wirtschaftsprüfer",
        ],
        leading: ["Fachliche Führung des Teams und Berichte an die Geschäftsführung"],
        needs: [
          "Kaufmännische Ausbildung oder Weiterbildung zum Bilanzbuchhalter",
          "Sicherer Umgang mit DATEV oder SAP und Excel",
          "Sorgfalt",
        ],
      },
      th: {
        titles: { Junior: "พนักงานบัญชี (จบใหม่)", Mid: "เจ้าหน้าที่บัญชี", Senior: "นักบัญชีอาวุโส", Lead: "สมุห์บัญชี" },
        field: "บัญชี",
        tasks: ["ปิดบัญชีรายเดือนและจัดทำรายงาน", "จัดทำภาษีหัก ณ ที่จ่ายและภาษีมูลค่าเพิ่ม", "ตรวจนับสินทรัพย์ถาวร", "ประสานงานผู้สอบบัญชี"],
        leading: ["ตรวจสอบงานทีมและรายงานผู้บริหาร"],
        needs: ["วุฒิปริญญาตรีสาขาการบัญชี", "ใช้โปรแกรมบัญชี Express หรือเทียบเท่าและ Excel ได้ดี", "ละเอียดรอบคอบ"],
      },
      fr: {
        titles: { Mid: "Comptable (H/F)", Lead: "Responsable comptable (H/F)" },
        field: "en comptabilité",
        tasks: [
          "Préparer la clôture mensuelle",
          "Établir les déclarations de TVA",
          "Justifier les comptes",
          "Répondre aux commissaires aux comptes",
        ],
        leading: ["Encadrer l'équipe et présenter les résultats"],
        needs: ["Diplôme en comptabilité (BTS, DCG ou équivalent)", "Maîtrise d'Excel et d'un logiciel comptable"],
      },
      es: {
        titles: { Mid: "Contable", Lead: "Responsable de contabilidad" },
        field: "en contabilidad",
        tasks: [
          "Preparar el cierre mensual",
          "Presentar el IVA en plazo",
          "Conciliar cuentas",
          "Atender a los auditores",
        ],
        leading: ["Coordinar al equipo y presentar resultados"],
        needs: ["Formación en contabilidad o administración de empresas", "Dominio de Excel y de un programa contable"],
      },
    },
  },
  {
    employers: ["office", "factory", "software", "utility"],
    pay: 70,
    remote: 0.15,
    skills: ["Management accounting", "Budgeting", "Financial forecasting", "Variance analysis", "Microsoft Excel"],
    areas: [
      {
        skills: ["Financial modelling"],
        en: {
          name: "FP&A",
          opening: "The board asks good questions about the numbers. We need somebody who enjoys answering them.",
          tasks: ["Own the forecast and the model behind it", "Turn the monthly figures into three decisions"],
        },
        de: {
          name: "Unternehmenscontrolling",
          opening: "Unsere Geschäftsführung stellt gute Fragen zu den Zahlen. Sie beantworten sie gern.",
          tasks: ["Verantwortung für Planung und Forecast", "Monatsberichte mit klaren Empfehlungen"],
        },
      },
      {
        at: ["factory"],
        skills: ["SAP FI"],
        en: {
          name: "Plant Controlling",
          opening: "What does one housing really cost? Four people have four answers.",
          tasks: ["Calculate product costs and explain deviations on the shop floor", "Support investment decisions"],
        },
        de: {
          name: "Werkscontrolling",
          opening: "Was kostet ein Gehäuse wirklich? Vier Leute haben vier Antworten.",
          tasks: ["Kalkulation der Herstellkosten und Abweichungsanalyse", "Begleitung von Investitionen"],
        },
        th: {
          name: "บัญชีต้นทุน",
          opening: "โรงงานกำลังวางระบบต้นทุนมาตรฐานใหม่ทั้งหมด",
          tasks: ["คำนวณต้นทุนผลิตภัณฑ์และวิเคราะห์ผลต่าง", "จัดทำรายงานสินค้าคงเหลือ"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Junior Financial Analyst",
          Mid: "Financial Controller",
          Senior: "Senior Financial Controller",
          Lead: "Head of Finance",
        },
        field: "controlling or financial analysis",
        tasks: [
          "Plan the yearly budget with twelve department heads",
          "Build reports people open twice",
          "Question figures that look too good",
          "Support pricing with real margins",
        ],
        leading: ["Advise the board and lead a small team"],
        needs: [
          "Degree in business, economics or accounting",
          "Excellent spreadsheet skills",
          "Curiosity about how the business works",
        ],
      },
      de: {
        titles: { Mid: "Controller", Senior: "Senior Controller", Lead: "Leitung Controlling" },
        field: "im Controlling",
        tasks: [
          "Budgetplanung mit den Fachbereichen",
          "Berichtswesen und Abweichungsanalysen",
          "Kostenstellenrechnung",
          "Ad-hoc-Auswertungen",
        ],
        leading: ["Beratung der Geschäftsführung"],
        needs: ["Studium der Betriebswirtschaft oder vergleichbar", "Sehr gute Excel-Kenntnisse, SAP von Vorteil"],
      },
      th: {
        titles: { Mid: "นักวิเคราะห์การเงิน", Lead: "ผู้จัดการฝ่ายการเงิน" },
        field: "การเงินหรือบัญชีต้นทุน",
        tasks: ["จัดทำงบประมาณประจำปี", "วิเคราะห์กำไรขั้นต้นรายผลิตภัณฑ์", "นำเสนอผู้บริหาร"],
        leading: ["บริหารทีมการเงิน"],
        needs: ["วุฒิปริญญาตรีการเงินหรือบัญชี", "Excel ขั้นสูง", "ภาษาอังกฤษดี"],
      },
    },
  },
  {
    employers: ["accountants", "office", "council"],
    pay: 46,
    remote: 0.1,
    skills: ["Payroll", "HR administration", "Microsoft Excel"],
    areas: [
      {
        skills: ["Payroll"],
        en: {
          name: "",
          opening:
            "Eight hundred people rely on you once a month, and they notice nothing because everything is right.",
          tasks: ["Run payroll from time sheets to payslips", "Report to tax and social security offices"],
        },
        de: {
          name: "",
          opening: "800 Menschen verlassen sich einmal im Monat auf Sie und merken nichts davon, weil alles stimmt.",
          tasks: [
            "Entgeltabrechnung von der Zeiterfassung bis zum Lohnzettel",
            "Meldungen an Krankenkassen und Finanzamt",
          ],
        },
        th: {
          name: "",
          opening: "ดูแลเงินเดือนพนักงาน 600 คน จ่ายตรงเวลาทุกสิ้นเดือน",
          tasks: ["คำนวณเงินเดือน โอที และประกันสังคม", "จัดทำ ภ.ง.ด.1 และ 50 ทวิ"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Payroll Specialist", Lead: "Payroll Manager" },
        field: "payroll",
        tasks: [
          "Answer questions about payslips in plain words",
          "Prepare joiners, leavers and parental leave",
          "Check every run against last month",
          "Follow changes in tax and labour rules",
        ],
        leading: ["Choose and introduce the next payroll system"],
        needs: ["Commercial training with a focus on payroll", "Discretion"],
      },
      de: {
        titles: { Mid: "Lohn- und Gehaltsbuchhalter", Lead: "Leitung Entgeltabrechnung" },
        field: "in der Lohnbuchhaltung",
        tasks: [
          "Beratung der Mitarbeitenden zu ihrer Abrechnung",
          "Bescheinigungswesen",
          "Begleitung von Lohnsteuer- und SV-Prüfungen",
        ],
        leading: ["Einführung eines neuen Abrechnungssystems"],
        needs: ["Kaufmännische Ausbildung", "Kenntnisse in DATEV LODAS oder SAP HCM", "Diskretion"],
      },
      th: {
        titles: { Mid: "เจ้าหน้าที่เงินเดือน" },
        field: "งานเงินเดือน",
        tasks: ["ตอบข้อซักถามพนักงาน", "จัดทำรายงานค่าใช้จ่ายบุคลากร", "อัปเดตข้อมูลพนักงานในระบบ"],
        leading: ["ตรวจทานข้อมูลก่อนโอนเงินเดือน"],
        needs: ["วุฒิปริญญาตรีบัญชีหรือบริหารบุคคล", "รักษาความลับได้"],
      },
    },
  },
  {
    employers: ["bank", "insurer"],
    pay: 60,
    skills: ["Credit analysis", "Anti-money laundering", "Microsoft Excel"],
    areas: [
      {
        at: ["bank"],
        skills: ["Financial modelling", "Annual financial statements"],
        en: {
          name: "Business Lending",
          opening: "A joinery wants a new hall, a clinic wants a scanner. You work out whether they can pay it back.",
          tasks: ["Analyse accounts, plans and securities", "Write credit papers that a committee can decide on"],
        },
        de: {
          name: "Firmenkunden",
          opening: "Die Tischlerei braucht eine Halle, die Praxis ein MRT. Sie rechnen, ob es sich trägt.",
          tasks: ["Analyse von Jahresabschlüssen und Businessplänen", "Erstellung von Kreditvorlagen"],
        },
        th: {
          name: "สินเชื่อธุรกิจ",
          opening: "ทีมสินเชื่อเอสเอ็มอีดูแลลูกค้าในพื้นที่ภาคเหนือ",
          tasks: ["วิเคราะห์งบการเงินและเยี่ยมชมกิจการ", "จัดทำรายงานเสนอคณะกรรมการสินเชื่อ"],
        },
      },
      {
        at: ["bank"],
        skills: ["Anti-money laundering"],
        en: {
          name: "Financial Crime",
          opening: "Most alerts are harmless. You find the ones that are not.",
          tasks: ["Investigate unusual payments and write reports", "Improve detection rules with the data team"],
        },
      },
      {
        at: ["insurer"],
        skills: ["Insurance claims"],
        en: {
          name: "Claims",
          opening: "People call us on a bad day. A good claims handler makes it end better.",
          tasks: ["Check cover, reserve and settle claims", "Commission experts and read their reports critically"],
        },
        de: {
          name: "Schadenregulierung",
          opening: "Wer uns anruft, hatte meist einen schlechten Tag. Sie machen ihn besser.",
          tasks: ["Prüfung der Deckung und Regulierung von Sachschäden", "Beauftragung von Gutachtern"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Junior Analyst",
          Mid: "Credit and Risk Analyst",
          Senior: "Senior Credit and Risk Analyst",
          Lead: "Team Lead, Risk",
        },
        field: "banking or insurance",
        tasks: [
          "Talk with customers before you judge their papers",
          "Keep files complete for internal and external audit",
          "Watch existing cases for early signs of trouble",
        ],
        leading: ["Decide cases up to your own limit and coach analysts"],
        needs: ["Bank training or a degree in finance", "Clear written language"],
      },
      de: {
        titles: { Mid: "Kredit- und Schadenanalyst", Lead: "Teamleitung Marktfolge" },
        field: "in Bank oder Versicherung",
        tasks: ["Gespräche mit Kundinnen und Kunden", "Vollständige Aktenführung", "Früherkennung von Risiken"],
        leading: ["Entscheidungen im Rahmen eigener Kompetenz"],
        needs: ["Ausbildung als Bank- oder Versicherungskaufmann oder Studium", "Analytisches Denken"],
      },
      th: {
        titles: { Mid: "เจ้าหน้าที่วิเคราะห์สินเชื่อ" },
        field: "สินเชื่อ",
        tasks: ["ตรวจสอบเอกสารและหลักประกัน", "ติดตามคุณภาพหนี้", "ให้คำปรึกษาลูกค้า"],
        leading: ["อนุมัติวงเงินตามอำนาจและดูแลทีม"],
        needs: ["วุฒิปริญญาตรีการเงินหรือบัญชี", "มีรถยนต์ส่วนตัว"],
      },
    },
  },
  {
    employers: ["accountants"],
    pay: 62,
    skills: ["Auditing", "Internal controls", "Annual financial statements"],
    areas: [
      {
        skills: ["IFRS"],
        en: {
          name: "",
          opening:
            "From October to April you see twelve companies from the inside. From May to September we plan, train and take long weekends.",
          tasks: [
            "Audit sections on your own and discuss findings with the client",
            "Test controls instead of ticking them",
          ],
        },
        de: {
          name: "",
          opening: "Von Oktober bis April sehen Sie zwölf Unternehmen von innen, im Sommer bauen Sie Überstunden ab.",
          tasks: ["Eigenständige Prüfung einzelner Bereiche nach HGB und IFRS", "Beurteilung interner Kontrollen"],
        },
        th: {
          name: "",
          opening: "สำนักงานสอบบัญชีขนาดกลาง ลูกค้าหลากหลายอุตสาหกรรม",
          tasks: ["ตรวจสอบงบการเงินตามมาตรฐาน TFRS", "ตรวจนับสินค้าและทดสอบการควบคุมภายใน"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Audit Trainee", Mid: "Auditor", Senior: "Audit Senior", Lead: "Audit Manager" },
        field: "auditing",
        tasks: [
          "Plan the audit around what could really go wrong",
          "Document so that a stranger could follow",
          "Write management letters that help",
        ],
        leading: ["Lead teams of three to five on site"],
        needs: [
          "Degree in accounting or business",
          "On the way to, or holding, a professional qualification such as ACCA or CPA",
        ],
      },
      de: {
        titles: { Junior: "Prüfungsassistent", Mid: "Wirtschaftsprüfungsassistent", Lead: "Prüfungsleiter" },
        field: "in der Wirtschaftsprüfung",
        tasks: [
          "Prüfungsplanung nach Risiken",
          "Nachvollziehbare Dokumentation",
          "Besprechung der Ergebnisse mit dem Mandanten",
        ],
        leading: ["Leitung von Teams vor Ort"],
        needs: ["Studium mit Schwerpunkt Rechnungswesen", "Interesse am Berufsexamen, das wir fördern"],
      },
      th: {
        titles: { Mid: "ผู้ช่วยผู้สอบบัญชี" },
        field: "การสอบบัญชี",
        tasks: ["จัดทำกระดาษทำการ", "สรุปประเด็นที่พบกับลูกค้า"],
        leading: ["นำทีมตรวจสอบภาคสนาม"],
        needs: ["วุฒิปริญญาตรีสาขาการบัญชี", "เดินทางต่างจังหวัดได้"],
      },
    },
  },
  {
    employers: ["lawFirm", "office", "software"],
    pay: 85,
    remote: 0.08,
    skills: ["Contract drafting", "Legal research"],
    areas: [
      {
        at: ["lawFirm"],
        skills: ["Commercial law", "Due diligence"],
        en: {
          name: "Commercial",
          opening: "Family firms sell, merge and fall out. We are there for all three.",
          tasks: [
            "Draft and negotiate supply and share purchase agreements",
            "Run due diligence without drowning the client in paper",
          ],
        },
        de: {
          name: "Gesellschaftsrecht",
          opening: "Familienunternehmen verkaufen, fusionieren und streiten. Wir begleiten alles drei.",
          tasks: [
            "Gestaltung und Verhandlung von Gesellschafts- und Lieferverträgen",
            "Begleitung von Unternehmenskäufen",
          ],
        },
        th: {
          name: "กฎหมายธุรกิจ",
          opening: "สำนักงานกฎหมายให้คำปรึกษาบริษัทต่างชาติที่ลงทุนในไทย",
          tasks: ["ร่างและตรวจสัญญาสองภาษา", "จดทะเบียนบริษัทและขอใบอนุญาต"],
        },
      },
      {
        at: ["lawFirm"],
        skills: ["Employment law", "Litigation"],
        en: {
          name: "Employment",
          opening: "Half our clients are employers, half employees, never in the same case.",
          tasks: [
            "Advise on dismissals, contracts and works agreements",
            "Represent clients before the employment tribunal",
          ],
        },
        de: {
          name: "Arbeitsrecht",
          opening: "Wir vertreten Unternehmen und Betriebsräte, nur nie im selben Fall.",
          tasks: [
            "Beratung zu Kündigungen, Verträgen und Betriebsvereinbarungen",
            "Vertretung vor den Arbeitsgerichten",
          ],
        },
      },
      {
        at: ["office", "software"],
        skills: ["Data protection", "Compliance"],
        en: {
          name: "Data Protection",
          opening: "Our engineers ask before they build. That makes your job possible, and pleasant.",
          tasks: ["Review new features and vendor contracts", "Answer requests from data subjects and authorities"],
        },
        de: {
          name: "Datenschutz",
          opening: "Unsere Entwicklung fragt, bevor sie baut. Das macht Ihre Arbeit möglich.",
          tasks: ["Prüfung neuer Verfahren und Verträge", "Bearbeitung von Betroffenenanfragen"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Junior Lawyer", Mid: "Lawyer", Senior: "Senior Counsel", Lead: "Head of Legal" },
        field: "legal practice",
        tasks: [
          "Give advice in one page, with the answer first",
          "Keep deadlines, then keep the file in order",
          "Speak with clients yourself from the first week",
        ],
        leading: ["Lead matters and develop your own clients"],
        needs: ["Law degree and admission to the bar", "Precise, plain writing", "Business sense"],
      },
      de: {
        titles: { Junior: "Rechtsanwalt, Berufseinstieg", Mid: "Rechtsanwalt", Senior: "Syndikusrechtsanwalt" },
        field: "in Kanzlei oder Rechtsabteilung",
        tasks: [
          "Verständliche Beratung mit klarer Empfehlung",
          "Fristenkontrolle und saubere Aktenführung",
          "Direkter Mandantenkontakt ab der ersten Woche",
        ],
        leading: ["Eigenverantwortliche Führung von Mandaten"],
        needs: ["Zwei juristische Staatsexamina", "Gutes Englisch", "Unternehmerisches Denken"],
      },
      th: {
        titles: { Mid: "นิติกร", Senior: "ทนายความอาวุโส" },
        field: "กฎหมาย",
        tasks: ["ค้นคว้ากฎหมายและให้ความเห็น", "ติดต่อหน่วยงานราชการ", "จัดการเอกสารคดี"],
        leading: ["ดูแลคดีและลูกความหลัก"],
        needs: ["วุฒินิติศาสตรบัณฑิต", "มีใบอนุญาตว่าความจะพิจารณาเป็นพิเศษ", "ภาษาอังกฤษดีมาก"],
      },
    },
  },
  {
    employers: ["lawFirm"],
    pay: 42,
    skills: ["Legal case management", "Legal correspondence", "Diary management"],
    areas: [
      {
        skills: ["Litigation"],
        en: {
          name: "",
          opening: "Four lawyers, one library that is mostly used for lunch, and a filing system that needs you.",
          tasks: ["Prepare court bundles and watch deadlines", "Draft standard letters and pleadings"],
        },
        de: {
          name: "",
          opening: "Vier Anwälte, kurze Wege und eine Aktenführung, die Sie in die Hand nehmen.",
          tasks: ["Fristen- und Terminkontrolle", "Vorbereitung von Schriftsätzen und Gebührenrechnungen nach RVG"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Paralegal", Senior: "Senior Paralegal" },
        field: "a law office",
        tasks: [
          "Welcome clients and calm the nervous ones",
          "Keep electronic files complete",
          "Prepare invoices from time sheets",
        ],
        leading: ["Organise the office and train new staff"],
        needs: ["Paralegal training or equivalent experience", "Fast, faultless typing"],
      },
      de: {
        titles: { Mid: "Rechtsanwaltsfachangestellter", Senior: "Rechtsfachwirt" },
        field: "in einer Kanzlei",
        tasks: [
          "Empfang und Betreuung der Mandantschaft",
          "Elektronische Aktenführung mit RA-MICRO",
          "Zwangsvollstreckung",
        ],
        leading: ["Büroleitung und Ausbildung"],
        needs: ["Abgeschlossene Ausbildung als ReNo oder ReFa", "Sichere Rechtschreibung"],
      },
    },
  },
  {
    employers: ["accountants"],
    pay: 43,
    remote: 0.45,
    skills: ["Tax returns", "Bookkeeping", "VAT returns", "Payroll", "Annual financial statements"],
    areas: [
      {
        skills: ["Income tax"],
        en: {
          name: "Private Clients",
          opening: "Between January and May people bring us shoeboxes. You turn them into refunds.",
          tasks: [
            "Prepare income tax returns and chase the missing receipt",
            "Check tax assessments and object where it pays",
          ],
        },
        de: {
          name: "Privatmandate",
          opening: "Manche bringen uns ihre Belege im Schuhkarton. Sie machen eine Erstattung daraus.",
          tasks: ["Erstellung von Einkommensteuererklärungen", "Prüfung von Steuerbescheiden und Einsprüche"],
        },
        th: {
          name: "ลูกค้าเอสเอ็มอี",
          opening: "ดูแลลูกค้า 60 ราย งานส่วนใหญ่ยื่นออนไลน์ ทำงานจากที่บ้านได้บางวัน",
          tasks: ["จัดทำและยื่น ภ.ง.ด. และ ภ.พ.30", "ตรวจเอกสารภาษีซื้อและภาษีขาย"],
        },
      },
      {
        skills: ["Month-end closing"],
        en: {
          name: "Small Businesses",
          opening: "A bakery, two dentists and a bicycle shop wait for your call rather than for the tax office's.",
          tasks: ["Keep the books of twenty small firms", "File VAT returns on time"],
        },
        de: {
          name: "Handwerk und Praxen",
          opening: "Eine Bäckerei, zwei Zahnärztinnen und ein Fahrradladen freuen sich auf Ihren Anruf.",
          tasks: [
            "Finanzbuchhaltung und Lohnabrechnung für 20 Mandate",
            "Umsatzsteuervoranmeldungen und Vorbereitung der Jahresabschlüsse",
          ],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Trainee Tax Clerk", Mid: "Tax Clerk", Senior: "Senior Tax Clerk" },
        field: "a tax or accounting office",
        tasks: [
          "Explain to clients what they are signing",
          "Keep deadlines in view, and reminders polite",
          "Scan instead of stacking paper",
          "Read what has changed in the law since last year",
        ],
        leading: ["Review colleagues' returns before they are filed"],
        needs: [
          "Training in tax, accounting or office work",
          "Discretion with other people's money",
          "Confident with accounting software",
        ],
      },
      de: {
        titles: { Mid: "Steuerfachangestellter", Senior: "Steuerfachwirt" },
        field: "in einer Steuerkanzlei",
        tasks: [
          "Ansprechperson für Ihre Mandate",
          "Digitale Belegverarbeitung mit DATEV",
          "Fristenkontrolle",
          "Korrespondenz mit dem Finanzamt",
        ],
        leading: ["Durchsicht der Abschlüsse im Team"],
        needs: [
          "Abgeschlossene Ausbildung als Steuerfachangestellter",
          "Sicherer Umgang mit DATEV",
          "Verschwiegenheit",
        ],
      },
      th: {
        titles: { Mid: "เจ้าหน้าที่ภาษี" },
        field: "งานบัญชีภาษี",
        tasks: ["ประสานงานกรมสรรพากร", "แนะนำลูกค้าเรื่องเอกสาร"],
        leading: ["ตรวจสอบแบบก่อนยื่น"],
        needs: ["วุฒิ ปวส. หรือปริญญาตรีบัญชี", "ใช้ Excel ได้ดี"],
      },
    },
  },
  {
    employers: ["bank"],
    pay: 43,
    skills: ["Bank customer advice", "Cash handling", "Customer service", "Know your customer"],
    areas: [
      {
        skills: ["Bank customer advice"],
        en: {
          name: "Branch",
          opening: "Some people come to pay in coins, some to buy their first house. You have a chair for both.",
          tasks: ["Serve customers at the counter and open accounts", "Explain online banking with patience"],
        },
        de: {
          name: "Filiale",
          opening: "Manche bringen Kleingeld, manche kaufen ihr erstes Haus. Bei Ihnen dürfen beide sitzen.",
          tasks: ["Service am Schalter und Kontoeröffnungen", "Geduldige Einführung ins Online-Banking"],
        },
        th: {
          name: "ประจำสาขา",
          opening: "สาขาในห้าง เปิดรับเด็กจบใหม่ มีอบรมก่อนเริ่มงาน 1 เดือน",
          tasks: ["ให้บริการฝาก ถอน โอน ที่เคาน์เตอร์", "แนะนำบัญชีและแอปของธนาคาร"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Trainee Bank Clerk", Mid: "Bank Clerk", Lead: "Bank Branch Manager" },
        field: "a bank or with customers",
        tasks: [
          "Notice when somebody is being cheated, and say so",
          "Check identities and sign for what you checked",
          "Balance the till in the evening",
          "Book an adviser when it gets complicated",
        ],
        leading: ["Lead nine colleagues and know the neighbours"],
        needs: [
          "Commercial training or a good school certificate",
          "Accurate with figures and kind with people",
          "A clean credit record",
        ],
      },
      de: {
        titles: { Mid: "Bankkaufmann", Lead: "Filialleiter Bank" },
        field: "in einer Bank",
        tasks: ["Erkennen und Ansprechen von Betrugsversuchen", "Legitimationsprüfung", "Kassenabschluss"],
        leading: ["Führung von neun Mitarbeitenden"],
        needs: ["Abgeschlossene Ausbildung als Bankkaufmann", "Genauigkeit und Freundlichkeit"],
      },
      th: {
        titles: { Junior: "พนักงานธนาคาร (จบใหม่)", Mid: "พนักงานธนาคาร", Lead: "ผู้จัดการสาขาธนาคาร" },
        field: "งานธนาคาร",
        tasks: ["ตรวจเอกสารยืนยันตัวตน", "ปิดยอดเงินสดประจำวัน"],
        leading: ["ดูแลเป้าหมายและทีมงานสาขา"],
        needs: ["วุฒิปริญญาตรีทุกสาขา", "บุคลิกดี รักงานบริการ"],
      },
    },
  },
];
