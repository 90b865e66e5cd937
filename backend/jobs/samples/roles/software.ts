/*
 * Supplies a fixed table of sample job roles for IT work, from programming through data, testing
 * and support to security. Nothing is computed here: loading the module builds one array literal,
 * and its import serves type checking only, so it is gone at run time. Each role pairs figures and
 * skills shared by all its areas with two sets of wording. An area holds what is special to one
 * specialism, while `texts` holds what the whole role has in common, both keyed by language code.
 * A complete advert in one language therefore needs that language in both places.
 */
import type { Role } from "../role";

/**
 * Every area has `en`, and an area uses no language that its role's `texts` lacks; keep both true
 * when adding wording. The reverse does not hold: the first role has `fr` texts, yet only its
 * Python area has `fr`. Titles vary too: there `en` covers five levels, `fr` just Mid and Senior.
 * Values in `at` come from the role's own `employers`, as with "shop" under ["software", "shop"].
 * Skill lists can overlap: "IT support" stands in a role and its area, so joining them gives a
 * duplicate. `readonly` stops callers adding or replacing roles at compile time, not at run time.
 */
export const SOFTWARE: readonly Role[] = [
  {
    employers: ["software"],
    pay: 74,
    remote: 0.5,
    skills: ["Git", "CI/CD", "REST APIs", "PostgreSQL"],
    areas: [
      {
        skills: ["Java", "Spring Boot", "Kafka", "Microservices"],
        en: {
          name: "Backend, Java",
          opening:
            "Our scheduling engine plans 60,000 home-care visits a day. It started as a monolith and is leaving it in small, safe steps.",
          tasks: ["Build services in Java 21 and Spring Boot", "Move logic out of the old core behind tests"],
        },
        de: {
          name: "Backend Java",
          opening:
            "Unsere Software plant täglich 60.000 Pflegebesuche. Den alten Kern zerlegen wir in kleinen, sicheren Schritten.",
          tasks: ["Entwicklung von Services mit Java 21 und Spring Boot", "Ablösung von Altcode hinter Tests"],
        },
        th: {
          name: "Backend Java",
          opening: "เราพัฒนาระบบชำระเงินที่รองรับธุรกรรมวันละกว่าสองล้านรายการ",
          tasks: ["พัฒนา microservices ด้วย Java และ Spring Boot", "ออกแบบ REST API ร่วมกับทีมแอป"],
        },
      },
      {
        skills: ["Python", "Django", "Redis"],
        en: {
          name: "Backend, Python",
          opening:
            "Museums sell their tickets through us, and on the first rainy Saturday of the holidays everything happens at once.",
          tasks: [
            "Write Python services that stay fast under load",
            "Design database changes that run while people are buying",
          ],
        },
        fr: {
          name: "back-end Python",
          opening:
            "Les musées vendent leurs billets avec notre logiciel ; le premier samedi pluvieux des vacances, tout arrive en même temps.",
          tasks: [
            "Développer des services Python qui tiennent la charge",
            "Faire évoluer la base de données sans interruption",
          ],
        },
        es: {
          name: "backend Python",
          opening:
            "Los museos venden sus entradas con nuestro software, y el primer sábado de lluvia llega todo a la vez.",
          tasks: [
            "Desarrollar servicios en Python que aguanten la carga",
            "Diseñar cambios de base de datos sin parar la venta",
          ],
        },
      },
      {
        skills: ["React", "TypeScript", "HTML and CSS", "Accessibility"],
        en: {
          name: "Frontend",
          opening: "Farmers use our app with cold fingers and one bar of signal. That keeps us honest about speed.",
          tasks: [
            "Build interfaces in React and TypeScript that work offline",
            "Measure, then remove what slows the page down",
          ],
        },
        de: {
          name: "Frontend",
          opening: "Landwirte nutzen unsere App mit kalten Fingern und schwachem Netz. Das hält uns ehrlich.",
          tasks: [
            "Entwicklung barrierefreier Oberflächen mit React und TypeScript",
            "Messung und Verbesserung der Ladezeiten",
          ],
        },
        th: {
          name: "Frontend",
          opening: "แอปของเรามีผู้ใช้ร้านค้าปลีกกว่า 40,000 ร้านทั่วประเทศ",
          tasks: ["พัฒนาเว็บแอปด้วย React และ TypeScript", "ปรับปรุงความเร็วในการโหลดหน้าเว็บ"],
        },
      },
      {
        skills: ["C#", "Microsoft Azure", "Angular"],
        en: {
          name: ".NET",
          opening:
            "Our product runs the back offices of 300 town halls. It is not glamorous, and people thank us for it.",
          tasks: ["Develop in C# and .NET on Azure", "Replace forms from 2009 with something pleasant"],
        },
        de: {
          name: ".NET",
          opening: "Unsere Software läuft in 300 Rathäusern. Das ist nicht glamourös, aber nützlich.",
          tasks: ["Entwicklung mit C# und .NET auf Azure", "Modernisierung von Fachverfahren"],
        },
      },
      {
        skills: ["Go", "Kubernetes", "GraphQL"],
        en: {
          name: "Platform, Go",
          opening: "Thirty product engineers build on what this team provides; their complaints are your roadmap.",
          tasks: ["Write Go services for identity, billing and events", "Keep interfaces stable and documented"],
        },
      },
      {
        skills: ["iOS development", "Swift", "Kotlin", "Android development"],
        en: {
          name: "Mobile",
          opening: "Two million people open our transport app before their first coffee.",
          tasks: ["Develop native features in Swift or Kotlin", "Work on battery use, maps and push messages"],
        },
        th: {
          name: "Mobile",
          opening: "แอปเดินทางของเรามีผู้ใช้เดือนละหนึ่งล้านคน",
          tasks: ["พัฒนาแอปด้วย Swift หรือ Kotlin", "ดูแลประสิทธิภาพและความเสถียรของแอป"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Junior Software Engineer",
          Mid: "Software Engineer",
          Senior: "Senior Software Engineer",
          Staff: "Staff Software Engineer",
          Lead: "Engineering Team Lead",
        },
        field: "software development",
        tasks: [
          "Review code kindly and thoroughly",
          "Write tests that fail for the right reason",
          "Take part in the on-call rota, one week in seven, paid",
          "Talk to users once a month",
          "Ship small changes, several times a day",
          "Leave documentation a newcomer can follow",
        ],
        leading: ["Shape the architecture and write down why", "Mentor two engineers"],
        needs: [
          "Solid knowledge of one modern language and curiosity about others",
          "Experience with relational databases",
          "A degree is welcome, working software is better",
        ],
      },
      de: {
        titles: {
          Junior: "Junior-Softwareentwickler",
          Mid: "Softwareentwickler",
          Senior: "Senior-Softwareentwickler",
          Lead: "Teamleitung Softwareentwicklung",
        },
        field: "in der Softwareentwicklung",
        tasks: [
          "Code-Reviews auf Augenhöhe",
          "Automatisierte Tests und CI/CD",
          "Abstimmung mit Produkt und Support",
          "Dokumentation, die auch Neue verstehen",
        ],
        leading: ["Gestaltung der Architektur und Mentoring"],
        needs: [
          "Studium der Informatik oder Ausbildung als Fachinformatiker",
          "Sicherer Umgang mit relationalen Datenbanken",
          "Deutsch und Englisch im Alltag",
        ],
      },
      th: {
        titles: { Junior: "โปรแกรมเมอร์ (จบใหม่)", Mid: "Software Engineer", Senior: "Senior Software Engineer" },
        field: "การพัฒนาซอฟต์แวร์",
        tasks: ["เขียนโค้ดที่ทดสอบได้และรีวิวโค้ดเพื่อนร่วมทีม", "ทำงานแบบ Scrum รอบละสองสัปดาห์", "ดูแลระบบบน AWS"],
        leading: ["ออกแบบสถาปัตยกรรมและเป็นพี่เลี้ยงทีม"],
        needs: ["วุฒิปริญญาตรีวิทยาการคอมพิวเตอร์หรือเทียบเท่า", "อ่านเอกสารภาษาอังกฤษได้"],
      },
      fr: {
        titles: { Mid: "Développeur logiciel (H/F)", Senior: "Développeur logiciel confirmé (H/F)" },
        field: "en développement logiciel",
        tasks: [
          "Relire le code de l'équipe avec bienveillance",
          "Écrire des tests automatiques",
          "Livrer de petites évolutions plusieurs fois par semaine",
        ],
        leading: ["Faire évoluer l'architecture et accompagner les plus jeunes"],
        needs: ["Formation en informatique ou expérience équivalente", "Anglais technique"],
      },
      es: {
        titles: { Mid: "Desarrollador/a de software", Senior: "Desarrollador/a sénior de software" },
        field: "en desarrollo de software",
        tasks: [
          "Revisar código con cuidado y respeto",
          "Escribir pruebas automáticas",
          "Entregar cambios pequeños varias veces por semana",
        ],
        leading: ["Definir la arquitectura y acompañar al equipo"],
        needs: ["Formación en informática o experiencia equivalente", "Inglés técnico"],
      },
    },
  },
  {
    employers: ["software", "bank", "utility"],
    pay: 80,
    remote: 0.45,
    skills: ["Linux", "Docker", "Kubernetes", "Terraform", "Monitoring"],
    areas: [
      {
        skills: ["AWS", "CI/CD"],
        en: {
          name: "Cloud Platform",
          opening:
            "Deployments used to need a calendar invitation. Now they need a green build, and we want to keep it that way.",
          tasks: ["Run Kubernetes clusters in two regions with Terraform", "Bring build times under eight minutes"],
        },
        de: {
          name: "Cloud-Plattform",
          opening: "Früher brauchte ein Release einen Termin, heute einen grünen Build.",
          tasks: ["Betrieb von Kubernetes-Clustern mit Terraform", "Weiterentwicklung der CI/CD-Strecken"],
        },
        th: {
          name: "Cloud",
          opening: "ระบบของเราทำงานบน AWS ทั้งหมดและต้องพร้อมใช้ 24 ชั่วโมง",
          tasks: ["ดูแล Kubernetes และ CI/CD", "เขียน Infrastructure as Code ด้วย Terraform"],
        },
      },
      {
        skills: ["Incident response"],
        en: {
          name: "Reliability",
          opening: "We had nine incidents last quarter, and we published what we learned from each.",
          tasks: [
            "Define service levels with product teams",
            "Lead incidents calmly and write the review without blame",
          ],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Junior DevOps Engineer",
          Mid: "DevOps Engineer",
          Senior: "Senior Site Reliability Engineer",
          Staff: "Staff Platform Engineer",
          Lead: "Head of Infrastructure",
        },
        field: "operations or platform engineering",
        tasks: [
          "Automate what you have done twice",
          "Keep alerts few and meaningful",
          "Watch the cloud bill as if it were yours",
          "Help product teams help themselves",
        ],
        leading: ["Set the platform's direction for the next year"],
        needs: [
          "Good command of Linux and networks",
          "Scripting in Python, Go or Bash",
          "Composure at three in the morning, which is rare",
        ],
      },
      de: {
        titles: { Mid: "DevOps Engineer", Senior: "Senior DevOps Engineer" },
        field: "im IT-Betrieb",
        tasks: [
          "Automatisierung wiederkehrender Aufgaben",
          "Monitoring mit Prometheus und Grafana",
          "Unterstützung der Entwicklungsteams",
        ],
        leading: ["Weiterentwicklung der Plattformstrategie"],
        needs: ["Fundierte Linux- und Netzwerkkenntnisse", "Skripting in Python oder Bash", "Gutes Englisch"],
      },
      th: {
        titles: { Mid: "DevOps Engineer" },
        field: "งาน DevOps หรือดูแลระบบ",
        tasks: ["ตั้งระบบเฝ้าระวังและแจ้งเตือน", "แก้ไขเหตุขัดข้องและสรุปบทเรียน"],
        leading: ["วางมาตรฐานโครงสร้างพื้นฐาน"],
        needs: ["มีพื้นฐาน Linux และเครือข่ายดี", "อ่านเขียนภาษาอังกฤษได้"],
      },
    },
  },
  {
    employers: ["software", "shop"],
    pay: 62,
    remote: 0.35,
    skills: ["SQL", "Data analysis", "Dashboards"],
    areas: [
      {
        at: ["shop"],
        skills: ["Power BI", "Microsoft Excel"],
        en: {
          name: "Business Intelligence",
          opening: "Store managers open their dashboard at 7:30 and decide by it. It had better be right.",
          tasks: ["Build Power BI reports on a clean model", "Sit with users and watch where they get lost"],
        },
        de: {
          name: "Business Intelligence",
          opening: "Um 7:30 Uhr öffnen 220 Filialleitungen ihr Dashboard und entscheiden danach.",
          tasks: ["Entwicklung von Berichten in Power BI", "Gespräche mit den Fachbereichen"],
        },
        th: {
          name: "Business Intelligence",
          opening: "ผู้จัดการสาขา 150 แห่งใช้แดชบอร์ดของเราทุกเช้า",
          tasks: ["พัฒนาแดชบอร์ดด้วย Power BI", "เขียน SQL ดึงและตรวจสอบข้อมูล"],
        },
      },
      {
        at: ["software"],
        skills: ["A/B testing", "Statistics", "Python"],
        en: {
          name: "Product Analytics",
          opening: "We run about forty experiments a quarter, and half of them teach us we were wrong.",
          tasks: ["Design experiments and call the result, even an unpopular one", "Find out where new users give up"],
        },
      },
      {
        at: ["shop"],
        skills: ["Tableau", "R", "Statistics"],
        en: {
          name: "Customer Insight",
          opening: "Eleven million loyalty cards, and nobody has yet asked why people stop using theirs.",
          tasks: ["Segment customers and explain the segments in plain words", "Present findings to people who decide"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Junior Data Analyst",
          Mid: "Data Analyst",
          Senior: "Senior Data Analyst",
          Lead: "Analytics Lead",
        },
        field: "data analysis",
        tasks: [
          "Write SQL that a colleague can read",
          "Check data quality before anybody else finds the gap",
          "Answer the question behind the question",
          "Document definitions, so that revenue means one thing",
        ],
        leading: ["Prioritise requests and develop two analysts"],
        needs: [
          "Degree in a quantitative subject or proof that you do not need one",
          "Strong SQL and one visualisation tool",
          "Clear speech about unclear data",
        ],
      },
      de: {
        titles: { Junior: "Junior Data Analyst", Mid: "Data Analyst", Senior: "Senior Data Analyst" },
        field: "in der Datenanalyse",
        tasks: [
          "Datenabfragen in SQL",
          "Sicherung der Datenqualität",
          "Aufbereitung von Ergebnissen für Entscheidungen",
        ],
        leading: ["Fachliche Leitung eines kleinen Teams"],
        needs: ["Studium mit quantitativem Schwerpunkt", "Sehr gute SQL-Kenntnisse"],
      },
      th: {
        titles: { Junior: "นักวิเคราะห์ข้อมูล (จบใหม่)", Mid: "นักวิเคราะห์ข้อมูล" },
        field: "การวิเคราะห์ข้อมูล",
        tasks: ["วิเคราะห์ยอดขายและพฤติกรรมลูกค้า", "ดูแลคุณภาพข้อมูล", "นำเสนอผลต่อผู้บริหาร"],
        leading: ["ดูแลทีมวิเคราะห์"],
        needs: ["วุฒิปริญญาตรีสถิติ เศรษฐศาสตร์ หรือคอมพิวเตอร์", "เขียน SQL ได้ดี"],
      },
    },
  },
  {
    employers: ["software", "insurer", "lab"],
    pay: 82,
    remote: 0.45,
    skills: ["Python", "SQL"],
    areas: [
      {
        skills: ["Data pipelines", "dbt", "Apache Spark"],
        en: {
          name: "Data Engineering",
          opening: "Four hundred tables, ninety owners, one person who knows them all, and she would like company.",
          tasks: ["Build pipelines with Airflow and dbt", "Make late data visible before the board meeting"],
        },
        de: {
          name: "Data Engineering",
          opening: "400 Tabellen, 90 Zuständige und bisher nur eine Person, die alle kennt.",
          tasks: ["Aufbau von Datenpipelines mit Airflow und dbt", "Überwachung der Datenqualität"],
        },
      },
      {
        at: ["software"],
        skills: ["Machine learning", "pandas", "Statistics"],
        en: {
          name: "Machine Learning",
          opening:
            "Our models predict which lift will fail next week. When they are right, nobody notices, which is the point.",
          tasks: ["Train, test and run models in production", "Explain errors to the engineers who act on them"],
        },
        de: {
          name: "Machine Learning",
          opening: "Unsere Modelle sagen voraus, welcher Aufzug nächste Woche ausfällt.",
          tasks: ["Training und Betrieb von Modellen", "Erklärung der Ergebnisse für die Technik"],
        },
        th: {
          name: "Machine Learning",
          opening: "เราพัฒนาโมเดลพยากรณ์ความต้องการสินค้าให้ร้านค้าปลีก",
          tasks: ["พัฒนาและติดตามผลโมเดล", "ทำงานร่วมกับทีมธุรกิจ"],
        },
      },
      {
        at: ["software"],
        skills: ["Natural language processing", "Deep learning"],
        en: {
          name: "Language Models",
          opening: "Doctors dictate, our software writes the letter, and a human always reads it first.",
          tasks: [
            "Fine-tune and evaluate language models on medical text",
            "Build the tests that tell us when a model makes things up",
          ],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Junior Data Scientist",
          Mid: "Data Scientist",
          Senior: "Senior Data Scientist",
          Staff: "Principal Data Scientist",
        },
        field: "data science or data engineering",
        tasks: [
          "Start with the simplest thing that could work",
          "Write production code, not only notebooks",
          "Keep an eye on privacy and bias",
          "Share results with people outside the team",
        ],
        leading: ["Choose methods and guide less experienced colleagues"],
        needs: [
          "Degree in computer science, statistics or a natural science",
          "Very good Python",
          "Experience with data that was not prepared for you",
        ],
      },
      de: {
        titles: { Mid: "Data Scientist", Senior: "Senior Data Scientist" },
        field: "in Data Science oder Data Engineering",
        tasks: [
          "Produktionsreifer Code in Python",
          "Zusammenarbeit mit den Fachbereichen",
          "Beachtung von Datenschutz",
        ],
        leading: ["Auswahl der Methoden und Begleitung des Teams"],
        needs: ["Studium der Informatik, Statistik oder Naturwissenschaften", "Sehr gutes Python", "Englisch"],
      },
      th: {
        titles: { Mid: "Data Scientist" },
        field: "วิทยาการข้อมูล",
        tasks: ["เขียน Python และ SQL", "สื่อสารผลให้เข้าใจง่าย"],
        leading: ["วางแนวทางเทคนิคให้ทีม"],
        needs: ["วุฒิปริญญาตรีขึ้นไปสาขาที่เกี่ยวข้อง", "ภาษาอังกฤษดี"],
      },
    },
  },
  {
    employers: ["software", "bank"],
    pay: 60,
    remote: 0.35,
    skills: ["Manual testing", "Test automation", "Jira"],
    areas: [
      {
        skills: ["Test automation", "JavaScript"],
        en: {
          name: "",
          opening: "Our testers are in the room when a feature is invented, not when it is late.",
          tasks: [
            "Automate regression tests with Playwright",
            "Explore new features like somebody in a hurry on an old phone",
          ],
        },
        de: {
          name: "",
          opening: "Bei uns sitzt der Test von Anfang an mit am Tisch.",
          tasks: ["Testautomatisierung mit Playwright", "Explorative Tests neuer Funktionen"],
        },
        th: {
          name: "",
          opening: "ทีม QA ของเราร่วมงานตั้งแต่เริ่มออกแบบฟีเจอร์",
          tasks: ["เขียน test case และทดสอบระบบ", "พัฒนา automated test"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Junior QA Engineer", Mid: "QA Engineer", Senior: "Senior QA Engineer" },
        field: "software testing",
        tasks: [
          "Write bug reports developers thank you for",
          "Decide with the team what not to test",
          "Keep test data realistic and free of real people",
        ],
        leading: ["Own the release decision together with product"],
        needs: ["Curiosity and a pinch of mistrust", "Basic programming skills"],
      },
      de: {
        titles: { Mid: "Softwaretester", Senior: "Testmanager" },
        field: "im Softwaretest",
        tasks: ["Erstellung nachvollziehbarer Fehlerberichte", "Pflege der Testdaten", "Begleitung von Releases"],
        leading: ["Teststrategie und Freigabe"],
        needs: ["ISTQB-Zertifikat von Vorteil", "Grundkenntnisse im Programmieren"],
      },
      th: {
        titles: { Mid: "Software Tester" },
        field: "การทดสอบซอฟต์แวร์",
        tasks: ["รายงานข้อผิดพลาดให้ชัดเจน", "ประสานงานทีมพัฒนา"],
        leading: ["วางแผนการทดสอบทั้งโครงการ"],
        needs: ["ละเอียดและช่างสังเกต", "มีพื้นฐานการเขียนโปรแกรม"],
      },
    },
  },
  {
    employers: ["office", "hospital", "school", "council", "factory"],
    pay: 46,
    remote: 0.05,
    skills: ["IT support", "Windows Server", "Microsoft 365 administration", "ITIL"],
    areas: [
      {
        skills: ["IT support"],
        en: {
          name: "Service Desk",
          opening: "Four hundred colleagues, one number, and a team that never says have you tried in that tone.",
          tasks: ["Solve tickets by phone, chat and on foot", "Prepare laptops that work on day one"],
        },
        de: {
          name: "Service Desk",
          opening: "400 Kolleginnen und Kollegen, eine Nummer und ein Team, das niemanden dumm dastehen lässt.",
          tasks: ["First- und Second-Level-Support", "Einrichtung von Arbeitsplätzen"],
        },
        th: {
          name: "Helpdesk",
          opening: "ดูแลผู้ใช้งานสำนักงานใหญ่และสาขารวม 350 คน",
          tasks: ["แก้ไขปัญหาคอมพิวเตอร์และเครือข่าย", "ติดตั้งเครื่องและโปรแกรมให้พนักงานใหม่"],
        },
      },
      {
        skills: ["Network administration", "Information security"],
        en: {
          name: "Systems and Networks",
          opening: "Nineteen sites, two data centres and a firewall rule from 2014 that nobody dares to delete. Yet.",
          tasks: ["Run servers, backups and the wireless network", "Patch first, ask for a maintenance window second"],
        },
        de: {
          name: "Systeme und Netzwerke",
          opening: "19 Standorte, zwei Rechenzentren und eine Firewall-Regel von 2014, die niemand zu löschen wagt.",
          tasks: ["Administration von Windows- und Linux-Servern", "Betreuung von Firewall, VPN und WLAN"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "IT Support Technician",
          Mid: "IT Administrator",
          Senior: "Senior Systems Administrator",
          Lead: "IT Manager",
        },
        field: "IT support or administration",
        tasks: [
          "Manage accounts and access rights",
          "Write short instructions with pictures",
          "Test backups by restoring them",
          "Buy hardware that lasts",
        ],
        leading: ["Plan budget and projects for the coming year"],
        needs: ["Training in IT or equivalent practice", "Patience with people, impatience with faults"],
      },
      de: {
        titles: { Junior: "IT-Supporter", Mid: "IT-Administrator", Lead: "IT-Leitung" },
        field: "in der IT-Administration",
        tasks: [
          "Benutzer- und Rechteverwaltung",
          "Verständliche Anleitungen",
          "Datensicherung und Wiederherstellungstests",
        ],
        leading: ["Budget- und Projektplanung"],
        needs: ["Ausbildung als Fachinformatiker Systemintegration", "Serviceorientierung"],
      },
      th: {
        titles: { Mid: "เจ้าหน้าที่ไอที", Lead: "หัวหน้าแผนกไอที" },
        field: "งานไอทีซัพพอร์ต",
        tasks: ["ดูแลระบบ Microsoft 365 และสิทธิ์ผู้ใช้", "สำรองข้อมูลและตรวจสอบระบบ", "จัดทำคู่มือการใช้งาน"],
        leading: ["วางแผนงบประมาณไอที"],
        needs: ["วุฒิ ปวส. หรือปริญญาตรีด้านคอมพิวเตอร์", "ใจเย็น บริการดี"],
      },
    },
  },
  {
    employers: ["bank", "software", "utility"],
    pay: 78,
    remote: 0.3,
    skills: ["Information security", "Network administration", "Linux"],
    areas: [
      {
        skills: ["SIEM", "Incident response"],
        en: {
          name: "Security Operations",
          opening: "Most of what blinks is noise. You know the sound of the rest.",
          tasks: ["Investigate alerts and contain attacks", "Tune detection rules so that the night shift can sleep"],
        },
        de: {
          name: "Security Operations",
          opening: "Das meiste, was blinkt, ist Rauschen. Sie erkennen den Rest.",
          tasks: ["Analyse von Sicherheitsvorfällen", "Pflege der SIEM-Regeln"],
        },
      },
      {
        skills: ["Penetration testing", "Python"],
        en: {
          name: "Offensive Security",
          opening: "You break into our systems with permission and then help to lock the door.",
          tasks: ["Test web applications and internal networks", "Write reports with proof, risk and repair"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Security Analyst", Senior: "Senior Security Engineer", Lead: "Head of Information Security" },
        field: "information security",
        tasks: [
          "Review changes to critical systems",
          "Run phishing exercises people learn from",
          "Keep up with new weaknesses and decide which ones matter to us",
        ],
        leading: ["Report risks to the board in words it understands"],
        needs: [
          "Sound knowledge of operating systems and networks",
          "A relevant certificate such as Security+, OSCP or CISSP is welcome",
        ],
      },
      de: {
        titles: { Mid: "IT-Sicherheitsanalyst", Lead: "Informationssicherheitsbeauftragter" },
        field: "in der IT-Sicherheit",
        tasks: ["Bewertung von Schwachstellen", "Schulung der Mitarbeitenden", "Begleitung von Audits nach ISO 27001"],
        leading: ["Berichte an die Geschäftsleitung"],
        needs: ["Fundierte Kenntnisse in Betriebssystemen und Netzwerken", "Gutes Englisch"],
      },
    },
  },
];
