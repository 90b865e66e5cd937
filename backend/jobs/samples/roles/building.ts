/*
 * Holds the material for jobs in construction, design, building upkeep and the building trades, as
 * plain data without logic. jobs.ts spreads the list into its roles, picks a role and area that
 * fit an employer and a language, and posting.ts draws sentences from them. A language works only
 * where both the role's texts and the area have it: roads, for example, have no Thai text, so a
 * Thai builder never offers them. Lines are drawn separately and mixed, so none may rely on
 * another being shown.
 */
import type { Role } from "../role";

/**
 * No role here sets remote, partTime or untrained: none is offered to freelancers, the usual
 * part-time share applies, and beginners earn less. Pay is in thousands for the middle level, so
 * 65 means 65,000 for a Site Manager, 52,000 for the assistant (× 0.8) and 94,250 for the director
 * (× 1.45), before country and spread. A level without a title is not hired for in that language;
 * the excavator role has Mid alone. English tasks must open with a verb, since they may follow
 * "You will" with the first letter lowered. An empty area name leaves the title bare.
 */
export const BUILDING: readonly Role[] = [
  {
    employers: ["builder"],
    pay: 65,
    skills: ["Site management", "Construction scheduling", "Quantity surveying", "Occupational safety"],
    areas: [
      {
        skills: ["Reinforced concrete"],
        en: {
          name: "Residential",
          opening: "Sixty-four flats, two tower cranes and neighbours who like to know when it gets loud.",
          tasks: ["Run the site from the first slab to handover", "Coordinate 14 trades in rooms that fit three"],
        },
        de: {
          name: "Wohnungsbau",
          opening: "64 Wohnungen, zwei Kräne und Nachbarn, die gern wissen, wann es laut wird.",
          tasks: ["Bauleitung vom Rohbau bis zur Übergabe", "Koordination von 14 Gewerken"],
        },
        th: {
          name: "งานอาคารพักอาศัย",
          opening: "โครงการคอนโด 8 ชั้น 120 ยูนิต เริ่มงานฐานรากแล้ว",
          tasks: ["ควบคุมงานโครงสร้างและสถาปัตย์", "ประสานผู้รับเหมาช่วงทุกระบบ"],
        },
      },
      {
        skills: ["Road construction"],
        en: {
          name: "Roads",
          opening: "Nine kilometres of bypass, two bridges and a weather forecast you will learn by heart.",
          tasks: ["Plan plant, asphalt and traffic management", "Measure quantities and agree them with the client"],
        },
        de: {
          name: "Straßen- und Tiefbau",
          opening: "Neun Kilometer Umgehungsstraße, zwei Brücken und ein Wetterbericht, den Sie bald auswendig kennen.",
          tasks: ["Steuerung von Geräten, Asphalt und Verkehrssicherung", "Aufmaß und Abrechnung nach VOB"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Assistant Site Manager",
          Mid: "Site Manager",
          Senior: "Senior Site Manager",
          Lead: "Construction Director",
        },
        field: "construction",
        tasks: [
          "Write the six-week programme and defend it",
          "Check quality before it disappears behind plaster",
          "Hold the Monday safety walk",
          "Keep the site diary up to date",
          "Spot extra costs before the invoice does",
        ],
        leading: ["Answer for budget and deadline of several sites"],
        needs: ["Degree in civil engineering or a master craftsman's certificate", "Driving licence and safety boots"],
      },
      de: {
        titles: { Junior: "Nachwuchsbauleiter", Mid: "Bauleiter", Lead: "Oberbauleiter" },
        field: "in der Bauleitung",
        tasks: [
          "Bauablaufplanung und Terminsteuerung",
          "Qualitätskontrolle und Abnahmen",
          "Führen des Bautagebuchs",
          "Nachtragsmanagement",
        ],
        leading: ["Verantwortung für Budget und Termine mehrerer Baustellen"],
        needs: ["Studium Bauingenieurwesen, Techniker oder Meister", "Führerschein Klasse B"],
      },
      th: {
        titles: { Junior: "วิศวกรสนาม", Mid: "วิศวกรโครงการ", Lead: "ผู้จัดการโครงการก่อสร้าง" },
        field: "งานก่อสร้าง",
        tasks: ["วางแผนและติดตามความก้าวหน้ารายสัปดาห์", "ตรวจสอบคุณภาพและความปลอดภัย", "จัดทำรายงานและเบิกงวดงาน"],
        leading: ["ควบคุมงบประมาณและกำหนดส่งมอบ"],
        needs: ["วุฒิปริญญาตรีวิศวกรรมโยธา", "มีใบ กว. ระดับภาคีขึ้นไป", "อ่านแบบและใช้ AutoCAD ได้"],
      },
    },
  },
  {
    employers: ["architects"],
    pay: 56,
    skills: ["Architectural design", "BIM", "Building regulations", "AutoCAD"],
    areas: [
      {
        skills: ["Tendering"],
        en: {
          name: "Schools and Public Buildings",
          opening: "We won two school competitions last year and now have to keep our promises in timber.",
          tasks: ["Draw details that can be built and cleaned", "Write tenders and compare the bids"],
        },
        de: {
          name: "Bildungsbauten",
          opening: "Zwei Schulwettbewerbe haben wir gewonnen, jetzt lösen wir unsere Versprechen in Holz ein.",
          tasks: ["Entwurfs- und Ausführungsplanung, Leistungsphasen 3 bis 5", "Ausschreibung und Vergabe"],
        },
      },
      {
        skills: ["Interior design"],
        en: {
          name: "Hospitality and Interiors",
          opening: "Small hotels in old buildings are what we do best.",
          tasks: [
            "Develop rooms, lighting and furniture from concept to sample",
            "Meet craftsmen and choose materials by touch",
          ],
        },
        th: {
          name: "งานโรงแรมและภายใน",
          opening: "สตูดิโอออกแบบโรงแรมขนาดเล็กในอาคารเก่า มีผลงานทั่วภาคใต้",
          tasks: ["ออกแบบและเขียนแบบก่อสร้าง", "เลือกวัสดุและตรวจหน้างาน"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Part II Architectural Assistant",
          Mid: "Architect",
          Senior: "Project Architect",
          Lead: "Associate Architect",
        },
        field: "architecture",
        tasks: [
          "Model in Revit and keep the model tidy",
          "Prepare planning applications",
          "Present ideas to people who do not read plans",
          "Visit the site every week",
        ],
        leading: ["Lead a project team and its fee budget"],
        needs: ["Degree in architecture and registration, or on the way to it", "A portfolio that shows how you think"],
      },
      de: {
        titles: { Mid: "Architekt", Senior: "Projektleitung Architektur" },
        field: "in einem Architekturbüro",
        tasks: [
          "Planung in Revit oder Archicad",
          "Genehmigungsanträge",
          "Abstimmung mit Fachplanern",
          "Baustellenbesuche",
        ],
        leading: ["Leitung eines Projektteams"],
        needs: ["Abgeschlossenes Architekturstudium", "Kenntnisse des Bauordnungsrechts"],
      },
      th: {
        titles: { Mid: "สถาปนิก" },
        field: "งานออกแบบสถาปัตยกรรม",
        tasks: ["พัฒนาแบบด้วย Revit หรือ AutoCAD", "นำเสนอแบบต่อลูกค้า", "ประสานงานวิศวกร"],
        leading: ["ดูแลทีมออกแบบ"],
        needs: ["วุฒิปริญญาตรีสถาปัตยกรรมศาสตร์", "แนบผลงานมาพร้อมใบสมัคร"],
      },
    },
  },
  {
    employers: ["engineering", "council"],
    pay: 62,
    skills: ["Structural design", "Reinforced concrete", "AutoCAD"],
    areas: [
      {
        at: ["engineering"],
        skills: ["BIM"],
        en: {
          name: "Structures",
          opening: "We keep old mills standing and new libraries slender.",
          tasks: ["Calculate concrete, steel and timber structures", "Find out what an existing beam can still carry"],
        },
        de: {
          name: "Tragwerksplanung",
          opening: "Wir halten alte Speicher aufrecht und neue Bibliotheken schlank.",
          tasks: ["Statische Berechnungen in Stahlbeton, Stahl und Holz", "Beurteilung von Bestandsbauten"],
        },
      },
      {
        at: ["engineering", "council"],
        skills: ["Road construction"],
        en: {
          name: "Water and Drainage",
          opening: "Heavy rain has become heavier, and three towns have asked us for a plan.",
          tasks: [
            "Design sewers, retention basins and flood channels",
            "Model what happens when it rains for six hours",
          ],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Graduate Civil Engineer", Mid: "Civil Engineer", Senior: "Senior Civil Engineer" },
        field: "civil engineering",
        tasks: [
          "Produce drawings and check those of others",
          "Agree solutions with architects before they fall in love with a column-free hall",
          "Inspect works on site",
          "Write reports people outside the trade can follow",
        ],
        leading: ["Sign off calculations and guide graduates"],
        needs: [
          "Degree in civil engineering",
          "Working knowledge of the relevant design codes",
          "Chartered status welcome, support on the way certain",
        ],
      },
      de: {
        titles: { Mid: "Bauingenieur", Senior: "Prüfstatiker" },
        field: "in der Tragwerksplanung",
        tasks: [
          "Erstellung von Schal- und Bewehrungsplänen",
          "Abstimmung mit Architekten",
          "Ortstermine auf der Baustelle",
        ],
        leading: ["Freigabe von Berechnungen"],
        needs: ["Studium Bauingenieurwesen", "Sicherheit im Umgang mit den Eurocodes"],
      },
    },
  },
  {
    employers: ["property", "hotel", "hospital"],
    pay: 45,
    skills: ["Facility management", "Contractor management", "Occupational safety"],
    areas: [
      {
        skills: ["Building automation"],
        en: {
          name: "",
          opening: "Three buildings, 1,100 people inside, and a boiler that only you will soon understand.",
          tasks: ["Plan inspections and repairs", "Choose contractors and check their work"],
        },
        de: {
          name: "",
          opening: "Drei Gebäude, 1.100 Menschen darin und eine Heizung mit Eigenheiten.",
          tasks: ["Planung von Wartungen und Prüfungen", "Steuerung externer Dienstleister"],
        },
        th: {
          name: "",
          opening: "ดูแลอาคาร 3 หลังที่มีผู้ใช้งานวันละกว่าพันคน",
          tasks: ["วางแผนบำรุงรักษาระบบอาคาร", "ควบคุมผู้รับเหมาและค่าใช้จ่าย"],
        },
      },
      {
        at: ["property"],
        skills: ["Property management"],
        en: {
          name: "Residential Property",
          opening: "You look after 420 flats and know which roof will be next.",
          tasks: ["Handle lettings, handovers and service charges", "Hold yearly owners' meetings"],
        },
        de: {
          name: "Wohnimmobilien",
          opening: "Sie betreuen 420 Wohnungen und wissen, welches Dach als Nächstes dran ist.",
          tasks: ["Vermietung, Übergaben und Betriebskostenabrechnung", "Durchführung von Eigentümerversammlungen"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Facilities Manager", Lead: "Head of Facilities" },
        field: "building management",
        tasks: [
          "Answer people who are cold, too warm or locked out",
          "Keep energy use and costs in view",
          "Document fire safety checks",
          "Prepare moves and refurbishments",
        ],
        leading: ["Lead caretakers and plan the yearly budget"],
        needs: ["Technical or commercial training", "A phone manner that calms people down"],
      },
      de: {
        titles: { Mid: "Objektmanager", Lead: "Leitung Facility-Management" },
        field: "in der Gebäudeverwaltung",
        tasks: [
          "Ansprechperson für Mieter und Nutzer",
          "Kontrolle von Energieverbrauch und Kosten",
          "Dokumentation der Brandschutzprüfungen",
        ],
        leading: ["Führung der Hausmeister und Budgetplanung"],
        needs: ["Technische oder kaufmännische Ausbildung", "Führerschein Klasse B"],
      },
      th: {
        titles: { Mid: "ผู้จัดการอาคาร" },
        field: "งานบริหารอาคาร",
        tasks: ["รับแจ้งปัญหาและติดตามจนเสร็จ", "ควบคุมค่าไฟและค่าน้ำ", "ซ้อมแผนดับเพลิงประจำปี"],
        leading: ["บริหารทีมช่างและแม่บ้าน"],
        needs: ["วุฒิปริญญาตรีหรือ ปวส. สายช่าง", "มีใจบริการ"],
      },
    },
  },
  {
    employers: ["builder"],
    pay: 43,
    skills: ["Bricklaying", "Shell construction", "Technical drawings", "Concrete work"],
    areas: [
      {
        skills: ["Bricklaying"],
        en: {
          name: "New Homes",
          opening: "Twenty-two houses on one site, so you unpack your tools once and stay until spring.",
          tasks: ["Lay bricks and blocks to line and level", "Set lintels, ties and damp-proof courses"],
        },
        de: {
          name: "Hochbau",
          opening: "22 Häuser auf einer Baustelle: Sie packen Ihr Werkzeug einmal aus und bleiben bis zum Frühjahr.",
          tasks: ["Mauern von Innen- und Außenwänden", "Schalen und Betonieren von Stürzen und Decken"],
        },
        th: {
          name: "บ้านจัดสรร",
          opening: "โครงการบ้านจัดสรร 80 หลัง มีงานต่อเนื่อง 2 ปี มีที่พักคนงาน",
          tasks: ["ก่ออิฐและเทคานทับหลังตามแบบ", "ตั้งแนวและจับระดับผนัง"],
        },
      },
      {
        skills: ["Bricklaying", "Stonemasonry"],
        en: {
          name: "Repair and Old Buildings",
          opening: "Garden walls, chimneys and one mill of 1840 whose bricks you will not find in any shop.",
          tasks: ["Take down and rebuild damaged brickwork", "Repoint with lime where lime belongs"],
        },
        de: {
          name: "Altbau",
          opening: "Gartenmauern, Schornsteine und eine Mühle von 1840, deren Ziegel es in keinem Baumarkt gibt.",
          tasks: ["Sanierung von Mauerwerk", "Verfugen mit Kalkmörtel, wo Kalk hingehört"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Improver Bricklayer", Mid: "Bricklayer", Lead: "Bricklaying Foreman" },
        field: "bricklaying",
        tasks: [
          "Read the drawing and count the bricks before you order them",
          "Mix mortar that is the same on Friday as on Monday",
          "Keep the scaffold clear",
          "Cover fresh walls before it rains or freezes",
        ],
        leading: ["Run two gangs and agree the day's work with the site manager"],
        needs: [
          "Completed apprenticeship as a bricklayer, or walls you can show us",
          "A safety card for building sites",
          "Your own trowel and level: we bring the rest",
        ],
      },
      de: {
        titles: { Junior: "Maurer, Berufseinstieg", Mid: "Maurer", Lead: "Polier Mauerwerksbau" },
        field: "im Maurerhandwerk",
        tasks: [
          "Lesen der Pläne und Berechnen des Materials",
          "Aufbau von Arbeitsgerüsten",
          "Schutz der frischen Wände vor Regen und Frost",
          "Anleitung der Auszubildenden",
        ],
        leading: ["Führung von zwei Kolonnen und Abstimmung mit der Bauleitung"],
        needs: ["Abgeschlossene Ausbildung als Maurer", "Führerschein Klasse B", "Teamgeist auf der Baustelle"],
      },
      th: {
        titles: { Mid: "ช่างก่ออิฐ", Lead: "หัวหน้าช่างปูน" },
        field: "งานก่ออิฐ",
        tasks: ["ผสมปูนและเตรียมวัสดุ", "เก็บความเรียบร้อยหน้างาน", "สวมอุปกรณ์ป้องกันทุกครั้ง"],
        leading: ["คุมทีมช่างและเบิกวัสดุ"],
        needs: ["อ่านแบบก่อสร้างเบื้องต้นได้", "ขยันและตรงต่อเวลา"],
      },
    },
  },
  {
    employers: ["builder"],
    pay: 42,
    skills: ["Plastering", "Dry lining", "External wall insulation", "Site measurement"],
    areas: [
      {
        skills: ["Plastering"],
        en: {
          name: "",
          opening: "Flats, stairwells and a ceiling rose from 1890: we plaster what people look at all day.",
          tasks: ["Skim walls and ceilings so that the painter has nothing to say", "Board and joint partitions"],
        },
        de: {
          name: "Innenputz",
          opening: "Wohnungen, Treppenhäuser und eine Stuckdecke von 1890: Wir verputzen, was man jeden Tag ansieht.",
          tasks: ["Verputzen von Wänden und Decken", "Stellen und Spachteln von Trockenbauwänden"],
        },
        th: {
          name: "",
          opening: "งานฉาบผนังอาคารพักอาศัย 8 ชั้น มีที่พักและรถรับส่ง",
          tasks: ["ฉาบผนังและเพดานให้เรียบได้ฉาก", "จับเซี้ยมและเก็บมุม"],
        },
      },
      {
        skills: ["External wall insulation"],
        en: {
          name: "Rendering",
          opening: "Old houses get a warm coat from us, and afterwards a face.",
          tasks: ["Fix insulation boards and mesh", "Apply render in the weather it likes"],
        },
        de: {
          name: "Fassade",
          opening: "Alte Häuser bekommen von uns einen warmen Mantel und danach ein Gesicht.",
          tasks: ["Anbringen von Wärmedämmverbundsystemen", "Auftragen von Außenputz"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Improver Plasterer", Mid: "Plasterer" },
        field: "plastering",
        tasks: [
          "Protect floors and windows before you open the first bag",
          "Repair cracks so that they stay closed",
          "Work with the electrician instead of over his sockets",
        ],
        leading: ["Measure up and price the next jobs"],
        needs: [
          "Trade training as a plasterer, or years on the hawk",
          "Driving licence",
          "A clean finish, on the floor too",
        ],
      },
      de: {
        titles: { Mid: "Stuckateur", Lead: "Stuckateurmeister" },
        field: "im Stuckateurhandwerk",
        tasks: ["Vorbereitung der Untergründe", "Ausbessern von Rissen und Stuck", "Abkleben und Schutz der Räume"],
        leading: ["Aufmaß, Kalkulation und Führung der Kolonne"],
        needs: ["Abgeschlossene Ausbildung als Stuckateur oder Gipser", "Führerschein Klasse B", "Sauberes Arbeiten"],
      },
      th: {
        titles: { Mid: "ช่างฉาบปูน" },
        field: "งานฉาบปูน",
        tasks: ["ผสมปูนฉาบให้ได้มาตรฐาน", "ซ่อมรอยร้าวและเก็บงาน"],
        leading: ["ดูแลทีมช่างฉาบ"],
        needs: ["มีเครื่องมือช่างส่วนตัว", "ทำงานต่างจังหวัดได้"],
      },
    },
  },
  {
    employers: ["builder", "engineering"],
    pay: 60,
    skills: [
      "Quantity surveying",
      "Taking off quantities",
      "Bills of quantities",
      "Construction cost estimating",
      "Contract negotiation",
    ],
    areas: [
      {
        skills: ["Tendering"],
        en: {
          name: "Pre-Contract",
          opening: "You know what a school costs before anybody has dug the first hole.",
          tasks: ["Take off quantities and build the estimate", "Compare subcontractors' bids line by line"],
        },
        de: {
          name: "Angebot",
          opening: "Sie wissen, was eine Schule kostet, bevor jemand das erste Loch gegraben hat.",
          tasks: ["Mengenermittlung und Angebotskalkulation", "Vergleich der Angebote von Nachunternehmern"],
        },
        th: {
          name: "ถอดแบบและประมาณราคา",
          opening: "ประมูลงานอาคารโรงเรียนและโรงพยาบาลปีละกว่า 30 โครงการ",
          tasks: ["ถอดแบบและจัดทำ BOQ", "เปรียบเทียบราคาผู้รับเหมาช่วง"],
        },
      },
      {
        skills: ["Cost control"],
        en: {
          name: "Live Projects",
          opening: "Three sites, one final account a month, and no surprises for the client.",
          tasks: ["Value the work done every month", "Agree variations while people still remember them"],
        },
        de: {
          name: "Abrechnung",
          opening: "Drei Baustellen, jeden Monat eine Schlussrechnung und keine Überraschung für den Bauherrn.",
          tasks: ["Aufmaß und Abrechnung nach VOB", "Prüfung und Durchsetzung von Nachträgen"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Assistant Quantity Surveyor",
          Mid: "Quantity Surveyor",
          Senior: "Senior Quantity Surveyor",
          Lead: "Lead Quantity Surveyor",
        },
        field: "construction costs",
        tasks: [
          "Keep the cost report honest",
          "Pay subcontractors what they have earned, on time",
          "Visit the site and look at what you are paying for",
          "Read contracts to the last page",
        ],
        leading: ["Answer for the margin of several projects", "Guide assistants towards chartership"],
        needs: [
          "Degree or diploma in quantity surveying or construction",
          "Confident with spreadsheets and drawings",
          "Driving licence",
        ],
      },
      de: {
        titles: { Mid: "Baukalkulator", Senior: "Senior-Baukalkulator" },
        field: "in der Baukalkulation",
        tasks: [
          "Pflege der Preisdatenbank",
          "Soll-Ist-Vergleich der Baukosten",
          "Abstimmung mit Einkauf und Bauleitung",
        ],
        leading: ["Anleitung jüngerer Kolleginnen und Kollegen"],
        needs: [
          "Studium Bauingenieurwesen, Techniker oder Meister",
          "Erfahrung mit Kalkulationssoftware",
          "Führerschein Klasse B",
        ],
      },
      th: {
        titles: { Mid: "เจ้าหน้าที่ประมาณราคา", Senior: "วิศวกรประมาณราคา" },
        field: "งานประมาณราคาก่อสร้าง",
        tasks: ["ตรวจสอบงวดงานและใบเบิก", "จัดทำรายงานต้นทุนด้วย Excel"],
        leading: ["ตรวจสอบและอนุมัติราคา"],
        needs: ["วุฒิปริญญาตรีหรือ ปวส. ด้านก่อสร้าง", "อ่านแบบและใช้ AutoCAD ได้"],
      },
    },
  },
  {
    employers: ["builder"],
    pay: 43,
    skills: ["Excavator operation", "Construction machinery operation", "Ground works"],
    areas: [
      {
        skills: ["Excavator operation"],
        en: {
          name: "",
          opening: "You can open an egg with a twenty-tonne digger. We would rather you found the gas pipe first.",
          tasks: ["Dig trenches and foundations to the centimetre", "Load lorries and shape slopes"],
        },
        de: {
          name: "",
          opening: "Mit 20 Tonnen Bagger können Sie ein Ei köpfen. Uns ist lieber, Sie finden zuerst die Gasleitung.",
          tasks: ["Aushub von Gräben und Baugruben auf den Zentimeter", "Beladen der Lkw und Anlegen von Böschungen"],
        },
        th: {
          name: "",
          opening: "งานขุดฐานรากและวางท่อ มีรถใหม่ 5 คันและที่พักหน้างาน",
          tasks: ["ขับรถแบคโฮขุดดินและปรับระดับ", "ตักดินขึ้นรถบรรทุก"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Excavator Operator" },
        field: "operating excavators",
        tasks: [
          "Grease and check the machine every morning",
          "Ask for the service plans before you dig",
          "Work with the banksman, never against him",
        ],
        leading: ["Plan machines for the site"],
        needs: ["Ticket for excavators", "A gentle hand on the lever", "Driving licence"],
      },
      de: {
        titles: { Mid: "Baggerfahrer" },
        field: "als Baumaschinenführer",
        tasks: [
          "Tägliche Wartung der Maschine",
          "Prüfung der Leitungspläne vor dem Aushub",
          "Zusammenarbeit mit dem Tiefbauteam",
        ],
        leading: ["Einsatzplanung der Maschinen"],
        needs: ["Befähigungsnachweis für Bagger", "Führerschein Klasse B, gern CE"],
      },
      th: {
        titles: { Mid: "พนักงานขับรถแบคโฮ" },
        field: "งานขับรถแบคโฮ",
        tasks: ["ตรวจเช็กเครื่องจักรก่อนใช้งาน", "ระวังแนวท่อและสายไฟใต้ดิน"],
        leading: ["จัดคิวเครื่องจักร"],
        needs: ["ขับรถแบคโฮได้คล่อง", "ไม่ดื่มสุราในเวลางาน"],
      },
    },
  },
  {
    employers: ["builder"],
    pay: 41,
    skills: ["Painting and decorating", "Wallpapering", "Spray painting"],
    areas: [
      {
        skills: ["Painting and decorating"],
        en: {
          name: "",
          opening: "We paint schools in the holidays and stairwells in the rain, so there is work all year.",
          tasks: ["Fill, sand and paint walls, doors and windows", "Mask so well that nobody sees where you stopped"],
        },
        de: {
          name: "",
          opening: "Schulen streichen wir in den Ferien, Treppenhäuser bei Regen. Arbeit gibt es also das ganze Jahr.",
          tasks: ["Spachteln, Schleifen und Streichen von Wänden, Türen und Fenstern", "Tapezier- und Lackierarbeiten"],
        },
        th: {
          name: "",
          opening: "รับงานทาสีอาคารและบ้านจัดสรร มีงานต่อเนื่องตลอดปี",
          tasks: ["เตรียมพื้นผิวและทาสีภายในภายนอก", "เก็บงานและซ่อมรอยร้าวเล็ก ๆ"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Trainee Painter and Decorator", Mid: "Painter and Decorator" },
        field: "painting and decorating",
        tasks: [
          "Choose the paint for the wall, not the wall for the paint",
          "Cover floors and furniture before you open a tin",
          "Clean your brushes the same evening",
        ],
        leading: ["Measure up and plan the crew"],
        needs: ["Trade training as a painter, or a good eye and practice", "Driving licence", "No fear of ladders"],
      },
      de: {
        titles: { Mid: "Maler und Lackierer", Lead: "Malermeister" },
        field: "im Malerhandwerk",
        tasks: ["Schutz von Böden und Möbeln", "Beratung zu Farben", "Sauberes Verlassen der Baustelle"],
        leading: ["Aufmaß und Einteilung der Kolonne"],
        needs: ["Abgeschlossene Ausbildung als Maler und Lackierer", "Führerschein Klasse B"],
      },
      th: {
        titles: { Mid: "ช่างทาสี" },
        field: "งานทาสี",
        tasks: ["ผสมสีให้ตรงตามแบบ", "ทำความสะอาดหน้างาน"],
        leading: ["คุมทีมช่างสี"],
        needs: ["ทำงานบนที่สูงได้", "มีเครื่องมือส่วนตัวจะพิจารณาเป็นพิเศษ"],
      },
    },
  },
  {
    employers: ["builder"],
    pay: 43,
    skills: ["Roofing", "Working at height", "Roof drainage"],
    areas: [
      {
        skills: ["Roofing"],
        en: {
          name: "",
          opening: "You see the whole town from your place of work, and every house you have kept dry.",
          tasks: ["Lay tiles, slates and flat roofing", "Find the leak where the water does not drip"],
        },
        de: {
          name: "",
          opening: "Von Ihrem Arbeitsplatz sehen Sie die ganze Stadt und jedes Haus, das Sie trocken halten.",
          tasks: ["Eindecken von Steil- und Flachdächern", "Suche und Reparatur undichter Stellen"],
        },
        th: { name: "", opening: "งานหลังคาโรงงานและบ้านพัก มีอุปกรณ์เซฟตี้ครบทุกคน", tasks: ["ติดตั้งและซ่อมหลังคา", "แก้ไขจุดรั่วซึม"] },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Trainee Roofer", Mid: "Roofer" },
        field: "roofing",
        tasks: [
          "Secure yourself before you secure the tile",
          "Carry materials up in good order",
          "Fit gutters and flashings",
        ],
        leading: ["Run the crew and the weather plan"],
        needs: ["Trade training as a roofer, or seasons on the roof", "Head for heights", "Driving licence"],
      },
      de: {
        titles: { Mid: "Dachdecker", Lead: "Dachdeckermeister" },
        field: "im Dachdeckerhandwerk",
        tasks: ["Sichern der Arbeitsstelle", "Montage von Dachrinnen und Blechen", "Einbau von Dachfenstern"],
        leading: ["Aufmaß und Führung der Kolonne"],
        needs: ["Abgeschlossene Ausbildung als Dachdecker", "Schwindelfreiheit", "Führerschein Klasse B"],
      },
      th: {
        titles: { Mid: "ช่างหลังคา" },
        field: "งานหลังคา",
        tasks: ["สวมเข็มขัดนิรภัยทุกครั้ง", "ติดตั้งรางน้ำฝน"],
        leading: ["คุมทีมช่าง"],
        needs: ["ไม่กลัวความสูง", "ขยัน ตรงต่อเวลา"],
      },
    },
  },
];
