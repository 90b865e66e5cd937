import type { Role } from "../role";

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
];
