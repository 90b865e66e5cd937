import type { Role } from "../role";

/** Design, marketing, media, product and project work. */
export const IDEAS: readonly Role[] = [
  {
    employers: ["software", "bank"],
    pay: 64,
    remote: 0.45,
    skills: ["Figma", "Interaction design", "Prototyping", "Wireframing"],
    areas: [
      {
        at: ["software"],
        skills: ["User research", "Usability testing"],
        en: {
          name: "",
          opening: "We design the software midwives use at four in the morning. Small buttons are not an option.",
          tasks: ["Visit users where they work and watch before you ask", "Turn findings into prototypes within days"],
        },
        de: {
          name: "",
          opening: "Wir gestalten Software, die Hebammen um vier Uhr morgens bedienen.",
          tasks: ["Nutzerinterviews und Beobachtung vor Ort", "Prototypen in Figma und Usability-Tests"],
        },
        th: {
          name: "",
          opening: "แอปของเรามีผู้ใช้สามล้านคน ตั้งแต่นักศึกษาถึงผู้สูงอายุ",
          tasks: ["สัมภาษณ์ผู้ใช้และทดสอบต้นแบบ", "ออกแบบหน้าจอด้วย Figma"],
        },
      },
      {
        skills: ["Design systems", "Accessibility"],
        en: {
          name: "Design Systems",
          opening: "Nine teams, one product. At the moment you can tell which team built which screen.",
          tasks: [
            "Build and document components together with engineers",
            "Check contrast, focus and language with people who depend on it",
          ],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Junior UX Designer",
          Mid: "UX Designer",
          Senior: "Senior Product Designer",
          Staff: "Principal Product Designer",
          Lead: "Head of Design",
        },
        field: "UX or product design",
        tasks: [
          "Sketch three ways before you polish one",
          "Write interface texts that need no manual",
          "Sit next to developers until it feels right",
          "Show unfinished work early",
        ],
        leading: ["Set standards and coach designers"],
        needs: [
          "A portfolio with reasons, not only pictures",
          "Command of Figma",
          "Ability to drop your own idea for a better one",
        ],
      },
      de: {
        titles: { Mid: "UX-Designer", Senior: "Senior UX-Designer" },
        field: "im UX-Design",
        tasks: [
          "Entwicklung von Wireframes und Prototypen",
          "Abstimmung mit der Entwicklung",
          "Verständliche Texte für Oberflächen",
        ],
        leading: ["Aufbau des Designsystems und Begleitung des Teams"],
        needs: ["Portfolio mit nachvollziehbaren Entscheidungen", "Sicherheit in Figma"],
      },
      th: {
        titles: { Mid: "UX/UI Designer" },
        field: "การออกแบบ UX/UI",
        tasks: ["ทำไวร์เฟรมและต้นแบบ", "ทำงานร่วมกับทีมพัฒนา"],
        leading: ["ดูแลมาตรฐานงานออกแบบ"],
        needs: ["แนบพอร์ตโฟลิโอ", "ใช้ Figma ได้คล่อง"],
      },
    },
  },
  {
    employers: ["studio", "shop", "publisher"],
    pay: 45,
    remote: 0.25,
    skills: ["Adobe InDesign", "Adobe Illustrator", "Adobe Photoshop", "Typography"],
    areas: [
      {
        at: ["studio"],
        skills: ["Branding"],
        en: {
          name: "Brand",
          opening: "A brewery, a theatre and a bus company are waiting for their new faces.",
          tasks: [
            "Develop logos, type and colour into a system others can use",
            "Present to clients and listen to what they mean",
          ],
        },
        de: {
          name: "Corporate Design",
          opening: "Eine Brauerei, ein Theater und ein Busbetrieb warten auf ihr neues Gesicht.",
          tasks: ["Entwicklung von Logo, Schrift und Farbwelt", "Präsentation beim Kunden"],
        },
      },
      {
        at: ["shop"],
        skills: ["Prepress"],
        en: {
          name: "Packaging and Print",
          opening: "Forty new products a year need boxes that fold, close and sell.",
          tasks: ["Design packaging from idea to print-ready file", "Stand at the press for the first sheet"],
        },
        de: {
          name: "Verpackung und Print",
          opening: "40 neue Produkte im Jahr brauchen Schachteln, die sich falten, schließen und verkaufen.",
          tasks: ["Gestaltung und Reinzeichnung", "Druckabnahme vor Ort"],
        },
        th: {
          name: "บรรจุภัณฑ์",
          opening: "แบรนด์ขนมของเราออกสินค้าใหม่ทุกเดือน",
          tasks: ["ออกแบบกล่องและฉลากพร้อมส่งโรงพิมพ์", "ทำภาพสำหรับโซเชียลมีเดีย"],
        },
      },
      {
        at: ["studio", "publisher"],
        skills: ["Motion design", "Video editing"],
        en: {
          name: "Motion",
          opening: "Six seconds are long when they are boring. Ours are not.",
          tasks: ["Animate titles, explainers and short films", "Cut and grade interviews"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Junior Graphic Designer",
          Mid: "Graphic Designer",
          Senior: "Senior Graphic Designer",
          Lead: "Art Director",
        },
        field: "graphic design",
        tasks: [
          "Turn a vague brief into a clear layout",
          "Keep files others can open in a year",
          "Check proofs twice",
          "Choose photographers and illustrators",
        ],
        leading: ["Lead the look of campaigns and guide juniors"],
        needs: ["Training or degree in design", "A portfolio we want to show each other"],
      },
      de: {
        titles: { Mid: "Grafikdesigner", Lead: "Art-Direktor" },
        field: "im Grafikdesign",
        tasks: [
          "Layout von Broschüren, Plakaten und Anzeigen",
          "Bildbearbeitung und Druckvorstufe",
          "Zusammenarbeit mit Text und Kundschaft",
        ],
        leading: ["Gestalterische Leitung von Kampagnen"],
        needs: ["Ausbildung als Mediengestalter oder Designstudium", "Sicher in InDesign, Illustrator und Photoshop"],
      },
      th: {
        titles: { Mid: "กราฟิกดีไซเนอร์" },
        field: "งานออกแบบกราฟิก",
        tasks: ["ออกแบบสื่อสิ่งพิมพ์และออนไลน์", "ตกแต่งภาพสินค้า"],
        leading: ["ดูแลภาพลักษณ์แบรนด์"],
        needs: ["ใช้ Illustrator และ Photoshop ได้ดี", "แนบผลงาน"],
      },
    },
  },
  {
    employers: ["studio", "software", "shop", "hotel", "charity"],
    pay: 52,
    remote: 0.35,
    skills: ["Campaign management", "Google Analytics"],
    areas: [
      {
        skills: ["SEO", "Content marketing", "Copywriting"],
        en: {
          name: "Content and Search",
          opening: "People find us because our articles answer the question in the first paragraph.",
          tasks: ["Plan and write articles from real search questions", "Update old texts that still bring readers"],
        },
        de: {
          name: "Content und SEO",
          opening: "Gefunden werden wir, weil unsere Texte die Frage im ersten Absatz beantworten.",
          tasks: ["Planung und Erstellung von Ratgebertexten", "Technische und inhaltliche Suchmaschinenoptimierung"],
        },
      },
      {
        skills: ["Search advertising", "Paid social", "A/B testing"],
        en: {
          name: "Performance",
          opening: "You get a monthly budget of 90,000 and the freedom to stop what does not work.",
          tasks: ["Run search and social campaigns in five markets", "Test pages and messages every week"],
        },
        de: {
          name: "Performance",
          opening: "Sie verantworten ein Monatsbudget von 90.000 Euro und dürfen beenden, was nicht wirkt.",
          tasks: ["Steuerung von Google- und Social-Kampagnen", "Laufende A/B-Tests"],
        },
        th: {
          name: "Performance",
          opening: "ดูแลงบโฆษณาออนไลน์เดือนละกว่าหนึ่งล้านบาท",
          tasks: ["บริหารโฆษณา Google และ Facebook", "วิเคราะห์ผลและปรับแคมเปญทุกสัปดาห์"],
        },
      },
      {
        at: ["shop", "hotel"],
        skills: ["Social media management", "Photography"],
        en: {
          name: "Social Media",
          opening: "Our pastry chef has more followers than the mayor. Help her keep them.",
          tasks: [
            "Film, write and answer comments, all on the same day",
            "Plan the month and still react to the moment",
          ],
        },
        th: {
          name: "โซเชียลมีเดีย",
          opening: "เพจของเรามีผู้ติดตามหกแสนคนและโตขึ้นทุกเดือน",
          tasks: ["คิดคอนเทนต์ ถ่ายภาพ และตอบคอมเมนต์", "วางแผนคอนเทนต์รายเดือน"],
        },
        es: {
          name: "redes sociales",
          opening: "Nuestras redes las siguen 300.000 personas y casi todas comentan.",
          tasks: ["Grabar, escribir y responder el mismo día", "Planificar el calendario de contenidos"],
        },
      },
      {
        skills: ["Event management", "Public relations"],
        en: {
          name: "Events and Press",
          opening: "Two trade fairs, one summer party for 900 guests and a journalist who calls on Fridays at five.",
          tasks: ["Organise events from room plan to thank-you note", "Write press releases worth printing"],
        },
        de: {
          name: "Veranstaltungen und Presse",
          opening: "Zwei Messen, ein Sommerfest für 900 Gäste und eine Journalistin, die freitags um fünf anruft.",
          tasks: ["Organisation von Messen und Veranstaltungen", "Pressemitteilungen und Kontakt zu Redaktionen"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Marketing Assistant",
          Mid: "Marketing Manager",
          Senior: "Senior Marketing Manager",
          Lead: "Head of Marketing",
        },
        field: "marketing",
        tasks: [
          "Report what worked in five lines",
          "Brief agencies and freelancers clearly",
          "Keep the brand's voice, also in error messages",
          "Share plans with sales before, not after",
        ],
        leading: ["Own the yearly plan and its budget"],
        needs: [
          "Degree or training in marketing or communication",
          "Very good written English",
          "Joy in numbers as well as words",
        ],
      },
      de: {
        titles: { Junior: "Marketingassistenz", Mid: "Marketingmanager", Lead: "Marketingleitung" },
        field: "im Marketing",
        tasks: ["Auswertung der Kampagnen", "Steuerung von Agenturen", "Abstimmung mit dem Vertrieb"],
        leading: ["Verantwortung für Jahresplanung und Budget"],
        needs: ["Studium oder Ausbildung im Marketing", "Sicherer Schreibstil", "Gutes Englisch"],
      },
      th: {
        titles: { Junior: "เจ้าหน้าที่การตลาด", Mid: "ผู้เชี่ยวชาญการตลาดดิจิทัล", Lead: "ผู้จัดการฝ่ายการตลาด" },
        field: "การตลาด",
        tasks: ["จัดทำรายงานผลแคมเปญ", "ประสานงานเอเจนซีและทีมขาย", "วางแผนโปรโมชัน"],
        leading: ["บริหารงบการตลาดประจำปี"],
        needs: ["วุฒิปริญญาตรีการตลาดหรือนิเทศศาสตร์", "ใช้ภาษาอังกฤษในการทำงานได้"],
      },
      es: {
        titles: { Mid: "Responsable de marketing" },
        field: "en marketing",
        tasks: ["Analizar resultados y proponer mejoras", "Coordinar agencias y colaboradores"],
        leading: ["Gestionar el presupuesto anual"],
        needs: ["Formación en marketing o comunicación", "Buena redacción"],
      },
    },
  },
  {
    employers: ["software", "bank"],
    pay: 82,
    remote: 0.35,
    skills: ["Product management", "Roadmapping", "Prioritisation", "Agile"],
    areas: [
      {
        at: ["software"],
        skills: ["Product discovery", "Stakeholder management"],
        en: {
          name: "",
          opening:
            "Our customers are 2,000 dental practices, and not one of them wants more features. They want the right three.",
          tasks: [
            "Talk with customers every week and write down what surprises you",
            "Decide what not to build, and explain it",
          ],
        },
        de: {
          name: "",
          opening: "2.000 Praxen nutzen unser Produkt, und keine will mehr Funktionen. Sie wollen die richtigen drei.",
          tasks: ["Wöchentliche Gespräche mit Kundinnen und Kunden", "Priorisierung des Backlogs"],
        },
        th: {
          name: "",
          opening: "ผลิตภัณฑ์ของเรามีร้านอาหารใช้งานกว่า 25,000 ร้าน",
          tasks: ["พูดคุยกับลูกค้าและจัดลำดับความสำคัญ", "วางโรดแมปร่วมกับทีมพัฒนา"],
        },
      },
      {
        skills: ["Data analysis", "A/B testing"],
        en: {
          name: "Growth",
          opening: "One in three people who start signing up never finishes. You own that third.",
          tasks: ["Find the leaks in onboarding and close them by experiment", "Agree goals with marketing and data"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Associate Product Manager",
          Mid: "Product Manager",
          Senior: "Senior Product Manager",
          Lead: "Head of Product",
        },
        field: "product management",
        tasks: [
          "Write one-page briefs that teams can start from",
          "Work daily with a designer and five engineers",
          "Look at the numbers after the launch as well",
          "Keep the roadmap honest",
        ],
        leading: ["Set the product's direction and develop product managers"],
        needs: ["A record of products people use", "Clear writing and calm decisions"],
      },
      de: {
        titles: { Mid: "Produktmanager", Lead: "Leitung Produktmanagement" },
        field: "im Produktmanagement",
        tasks: [
          "Formulierung klarer Anforderungen",
          "Tägliche Zusammenarbeit mit Design und Entwicklung",
          "Erfolgsmessung nach dem Release",
        ],
        leading: ["Produktstrategie und Führung des Teams"],
        needs: ["Erfahrung mit agilen Methoden", "Sicheres Deutsch und Englisch"],
      },
      th: {
        titles: { Mid: "Product Owner" },
        field: "การบริหารผลิตภัณฑ์",
        tasks: ["เขียน user story", "ติดตามผลหลังเปิดใช้งาน"],
        leading: ["กำหนดทิศทางผลิตภัณฑ์"],
        needs: ["เข้าใจการทำงานแบบ Agile", "ภาษาอังกฤษดี"],
      },
    },
  },
  {
    employers: ["software", "engineering", "utility", "council"],
    pay: 68,
    remote: 0.2,
    skills: ["Project management", "Stakeholder management", "Risk management"],
    areas: [
      {
        at: ["software"],
        skills: ["Agile", "Scrum", "Jira"],
        en: {
          name: "IT Projects",
          opening:
            "A new patient record system for six hospitals: eighteen months, and every ward has its own opinion.",
          tasks: ["Plan rollouts with people who have patients waiting", "Run sprint planning and reviews"],
        },
        de: {
          name: "IT-Projekte",
          opening: "Ein neues System für sechs Standorte in 18 Monaten, und jede Abteilung hat eine Meinung dazu.",
          tasks: ["Planung und Steuerung der Einführung", "Moderation von Sprintplanung und Reviews"],
        },
      },
      {
        at: ["utility", "engineering"],
        skills: ["Budgeting", "Contractor management"],
        en: {
          name: "Infrastructure",
          opening: "Forty kilometres of fibre, eleven municipalities, one deadline.",
          tasks: [
            "Coordinate permits, contractors and residents",
            "Keep budget and schedule in one plan everybody sees",
          ],
        },
        de: {
          name: "Infrastruktur",
          opening: "40 Kilometer Glasfaser, elf Gemeinden, ein Termin.",
          tasks: ["Koordination von Genehmigungen und Baufirmen", "Budget- und Terminsteuerung"],
        },
        th: {
          name: "โครงการติดตั้งระบบ",
          opening: "โครงการติดตั้งระบบไฟฟ้าสำรองให้โรงพยาบาล 14 แห่งทั่วประเทศ",
          tasks: ["วางแผนและติดตามงานติดตั้ง", "ประสานงานลูกค้าและผู้รับเหมา"],
        },
      },
      {
        at: ["council"],
        skills: ["Process improvement", "Requirements analysis", "Change management"],
        en: {
          name: "Business Change",
          opening: "Eleven forms for one building permit. You will find out why, and then there will be two.",
          tasks: ["Map how work really flows", "Bring people along who have seen five reforms before"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Project Coordinator",
          Mid: "Project Manager",
          Senior: "Senior Project Manager",
          Lead: "Programme Manager",
        },
        field: "project management",
        tasks: [
          "Turn goals into steps with names and dates",
          "Say early when something slips",
          "Write minutes people act on",
          "Close projects properly, with what was learned",
        ],
        leading: ["Steer several projects and their managers"],
        needs: [
          "A recognised project management certificate, or projects that speak for you",
          "Talent for talking with engineers and accountants alike",
        ],
      },
      de: {
        titles: { Junior: "Projektassistenz", Mid: "Projektmanager", Lead: "Programmleitung" },
        field: "im Projektmanagement",
        tasks: [
          "Projektplanung und Risikomanagement",
          "Statusberichte an die Auftraggeber",
          "Moderation von Besprechungen",
        ],
        leading: ["Steuerung mehrerer Projekte"],
        needs: ["Zertifizierung nach IPMA, PMP oder PRINCE2 von Vorteil", "Kommunikationsstärke"],
      },
      th: {
        titles: { Mid: "ผู้จัดการโครงการ" },
        field: "การบริหารโครงการ",
        tasks: ["จัดทำแผนงานและรายงานความคืบหน้า", "บริหารความเสี่ยงและงบประมาณ"],
        leading: ["ดูแลหลายโครงการพร้อมกัน"],
        needs: ["วุฒิปริญญาตรีขึ้นไป", "สื่อสารได้ดีทั้งไทยและอังกฤษ"],
      },
    },
  },
  {
    employers: ["publisher", "studio"],
    pay: 44,
    remote: 0.5,
    skills: ["Editing", "Content management systems"],
    areas: [
      {
        at: ["publisher"],
        skills: ["Journalism"],
        en: {
          name: "Newsroom",
          opening: "We are eleven journalists covering one region thoroughly, and we still go to council meetings.",
          tasks: ["Research, interview and write two or three pieces a week", "Check facts, then check the headline"],
        },
        de: {
          name: "Lokalredaktion",
          opening: "Elf Leute, eine Region, und in den Gemeinderat gehen wir immer noch selbst.",
          tasks: ["Recherche, Interviews und Berichte", "Redigieren von Texten freier Mitarbeitender"],
        },
      },
      {
        skills: ["Translation", "CAT tools"],
        en: {
          name: "Translation",
          opening: "Manuals for wheelchairs, contracts for wine and the occasional love letter: we translate them all.",
          tasks: ["Translate and revise technical and legal texts", "Keep terminology consistent"],
        },
        de: {
          name: "Übersetzung",
          opening: "Bedienungsanleitungen, Verträge, Webseiten: Wir übersetzen, was verstanden werden muss.",
          tasks: ["Übersetzung und Revision technischer Texte", "Pflege der Terminologie in Trados"],
        },
        th: {
          name: "งานแปล",
          opening: "บริษัทแปลเอกสารให้โรงพยาบาลและบริษัทกฎหมาย",
          tasks: ["แปลเอกสารไทยอังกฤษและตรวจทาน", "ดูแลคลังคำศัพท์"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Editorial Assistant", Mid: "Editor", Senior: "Senior Editor", Lead: "Managing Editor" },
        field: "editing, journalism or translation",
        tasks: [
          "Cut every text by a tenth",
          "Publish in the content management system and check it on a phone",
          "Find voices we have not heard yet",
        ],
        leading: ["Plan topics and commission writers"],
        needs: ["Excellent command of written English", "Reliable sense for what is true and what only sounds so"],
      },
      de: {
        titles: { Mid: "Redakteur", Lead: "Redaktionsleitung" },
        field: "in Redaktion, Lektorat oder Übersetzung",
        tasks: ["Redigieren und Kürzen", "Veröffentlichung im CMS", "Bildauswahl"],
        leading: ["Themenplanung und Beauftragung"],
        needs: ["Volontariat, Studium oder vergleichbare Praxis", "Sicheres, lebendiges Deutsch"],
      },
      th: {
        titles: { Mid: "บรรณาธิการและนักแปล" },
        field: "งานบรรณาธิการหรืองานแปล",
        tasks: ["ตรวจพิสูจน์อักษร", "ลงเนื้อหาบนเว็บไซต์"],
        leading: ["วางแผนเนื้อหาและมอบหมายงาน"],
        needs: ["ภาษาไทยและอังกฤษดีเยี่ยม"],
      },
    },
  },
];
