import type { Role } from "../role";

export const INDUSTRY: readonly Role[] = [
  {
    employers: ["factory", "engineering"],
    pay: 66,
    skills: ["Mechanical design", "3D CAD", "Technical drawings", "Tolerance analysis"],
    areas: [
      {
        at: ["engineering"],
        skills: ["SolidWorks", "Finite element analysis"],
        en: {
          name: "Machine Design",
          opening: "We build packaging machines one at a time, so every project asks you something new.",
          tasks: [
            "Design assemblies in SolidWorks from first sketch to released drawing",
            "Stand next to the machine when it runs for the first time",
          ],
        },
        de: {
          name: "Sondermaschinenbau",
          opening: "Wir bauen Verpackungsmaschinen als Einzelstücke; kein Projekt gleicht dem anderen.",
          tasks: [
            "Konstruktion von Baugruppen in SolidWorks vom Entwurf bis zur Freigabe",
            "Begleitung der Inbetriebnahme",
          ],
        },
      },
      {
        at: ["factory"],
        skills: ["CATIA", "Siemens NX"],
        en: {
          name: "Vehicle Components",
          opening: "Our hinges and locks are in cars you passed this morning.",
          tasks: ["Develop plastic and sheet-metal parts in CATIA", "Talk toolmakers out of the wrong compromise"],
        },
        de: {
          name: "Fahrzeugkomponenten",
          opening: "Unsere Scharniere und Schlösser stecken in Autos, an denen Sie heute Morgen vorbeigegangen sind.",
          tasks: ["Entwicklung von Kunststoff- und Blechteilen in CATIA V5", "Abstimmung mit dem Werkzeugbau"],
        },
        th: {
          name: "ชิ้นส่วนยานยนต์",
          opening: "โรงงานผลิตชิ้นส่วนยานยนต์ในนิคมอุตสาหกรรม ส่งออก 12 ประเทศ",
          tasks: ["ออกแบบชิ้นส่วนด้วย SolidWorks หรือ CATIA", "ติดตามงานแม่พิมพ์กับผู้ผลิต"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Graduate Mechanical Engineer",
          Mid: "Mechanical Design Engineer",
          Senior: "Senior Mechanical Engineer",
          Staff: "Principal Mechanical Engineer",
          Lead: "Head of Design Engineering",
        },
        field: "mechanical engineering",
        tasks: [
          "Calculate loads before somebody else measures them",
          "Choose materials and suppliers together with purchasing",
          "Write parts lists and manuals that the workshop reads",
          "Take prototypes apart and learn from them",
        ],
        leading: ["Review drawings and bring on younger engineers", "Own the technical side of a customer project"],
        needs: [
          "Degree or technician's diploma in mechanical engineering",
          "Feeling for how a part will be made",
          "Good English for suppliers and customers",
        ],
      },
      de: {
        titles: {
          Junior: "Konstrukteur, Berufseinstieg",
          Mid: "Konstrukteur",
          Senior: "Senior-Konstrukteur",
          Lead: "Leitung Konstruktion",
        },
        field: "in der Konstruktion",
        tasks: [
          "Auslegung und Berechnung von Bauteilen",
          "Erstellung von Zeichnungen und Stücklisten",
          "Abstimmung mit Einkauf, Fertigung und Lieferanten",
          "Erprobung von Prototypen",
        ],
        leading: ["Technische Leitung von Kundenprojekten"],
        needs: ["Studium Maschinenbau oder Techniker", "Sicherheit in 3D-CAD", "Englisch in Wort und Schrift"],
      },
      th: {
        titles: { Junior: "วิศวกรเครื่องกล (จบใหม่)", Mid: "วิศวกรออกแบบเครื่องกล", Lead: "ผู้จัดการฝ่ายวิศวกรรม" },
        field: "งานออกแบบเครื่องกล",
        tasks: ["คำนวณและเลือกวัสดุให้เหมาะกับงาน", "จัดทำแบบและรายการชิ้นส่วน", "ทดสอบต้นแบบร่วมกับฝ่ายผลิต"],
        leading: ["ตรวจแบบและให้คำแนะนำทีม"],
        needs: ["วุฒิปริญญาตรีวิศวกรรมเครื่องกล", "ใช้โปรแกรม 3D CAD ได้คล่อง", "มีใบ กว. จะพิจารณาเป็นพิเศษ"],
      },
    },
  },
  {
    employers: ["factory"],
    pay: 43,
    skills: ["CNC machining", "Technical drawings", "Measuring technology"],
    areas: [
      {
        skills: ["Siemens Sinumerik"],
        en: {
          name: "Milling",
          opening: "Five-axis parts for medical devices, batches of one to two hundred, tolerances you cannot see.",
          tasks: ["Set up and run five-axis machining centres", "Write and improve programs at the control"],
        },
        de: {
          name: "Fräsen",
          opening: "Fünfachsteile für die Medizintechnik, Losgröße 1 bis 200, Toleranzen im Hundertstel.",
          tasks: [
            "Einrichten und Bedienen von 5-Achs-Bearbeitungszentren",
            "Programmieren an Heidenhain- oder Siemens-Steuerung",
          ],
        },
        th: {
          name: "งานกัด",
          opening: "ผลิตชิ้นงานความละเอียดสูงสำหรับอุปกรณ์การแพทย์",
          tasks: ["ตั้งเครื่องและเดินเครื่อง CNC Milling", "ตรวจวัดชิ้นงานด้วยไมโครมิเตอร์"],
        },
      },
      {
        skills: ["CNC machining"],
        en: {
          name: "Turning",
          opening: "Shafts, bushes and nozzles, mostly stainless, and a foreman who answers questions.",
          tasks: ["Set up CNC lathes with driven tools", "Deburr, measure and release your own parts"],
        },
        de: {
          name: "Drehen",
          opening: "Wellen, Buchsen und Düsen, meist aus Edelstahl, und ein Meister, der Fragen beantwortet.",
          tasks: ["Einrichten von CNC-Drehmaschinen mit angetriebenen Werkzeugen", "Selbstprüfung der Teile"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "CNC Machinist", Senior: "CNC Setter-Programmer", Lead: "Machine Shop Foreman" },
        field: "CNC machining",
        tasks: [
          "Read drawings, clamp parts and think about chips",
          "Change tools before they complain",
          "Keep the measuring record",
          "Suggest a better sequence when you see one",
        ],
        leading: ["Plan jobs across eleven machines"],
        needs: ["Training as a machinist or toolmaker", "Two-shift work, changing weekly"],
      },
      de: {
        titles: { Mid: "Zerspanungsmechaniker", Lead: "Meister Zerspanung" },
        field: "in der Zerspanung",
        tasks: [
          "Arbeiten nach Zeichnung",
          "Werkzeugwechsel und Pflege der Maschinen",
          "Dokumentation der Messwerte",
          "Vorschläge für bessere Abläufe",
        ],
        leading: ["Maschinenbelegung und Anleitung von Auszubildenden"],
        needs: ["Ausbildung als Zerspanungs- oder Industriemechaniker", "Zweischichtbetrieb"],
      },
      th: {
        titles: { Mid: "ช่าง CNC" },
        field: "งาน CNC",
        tasks: ["อ่านแบบและจับยึดชิ้นงาน", "เปลี่ยนทูลและดูแลเครื่อง", "บันทึกผลการวัด"],
        leading: ["วางแผนเครื่องจักรและสอนงาน"],
        needs: ["วุฒิ ปวส. สาขาช่างกลโรงงาน", "เข้ากะได้"],
      },
    },
  },
  {
    employers: ["factory"],
    pay: 60,
    skills: ["Quality assurance", "ISO 9001", "8D reports", "FMEA"],
    areas: [
      {
        skills: ["Measuring technology"],
        en: {
          name: "Production Quality",
          opening: "Complaints land on your desk first, and the cause is usually two departments away.",
          tasks: [
            "Lead 8D reports until the cause is really gone",
            "Sample and measure parts together with the operators",
          ],
        },
        de: {
          name: "Fertigung",
          opening: "Reklamationen landen zuerst bei Ihnen, die Ursache liegt meist zwei Abteilungen weiter.",
          tasks: [
            "8D-Reports bis zur nachweislichen Abstellung",
            "Erstmuster und Stichproben gemeinsam mit der Fertigung",
          ],
        },
        th: {
          name: "ฝ่ายผลิต",
          opening: "โรงงานได้รับรอง IATF 16949 และกำลังขยายสายการผลิตใหม่",
          tasks: ["วิเคราะห์ข้อร้องเรียนลูกค้าและจัดทำรายงาน 8D", "สุ่มตรวจชิ้นงานร่วมกับฝ่ายผลิต"],
        },
      },
      {
        skills: ["Good manufacturing practice", "Food safety"],
        en: {
          name: "Food Production",
          opening: "We bake for 900 shops, and the metal detector is the least of our checks.",
          tasks: ["Keep the HACCP plan alive instead of on a shelf", "Prepare customer and authority audits"],
        },
        de: {
          name: "Lebensmittelproduktion",
          opening: "Wir backen für 900 Filialen; der Metalldetektor ist dabei die kleinste Kontrolle.",
          tasks: ["Pflege des HACCP-Konzepts", "Vorbereitung von IFS-Audits"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Quality Technician",
          Mid: "Quality Engineer",
          Senior: "Senior Quality Engineer",
          Lead: "Quality Manager",
        },
        field: "quality assurance",
        tasks: [
          "Maintain the quality management system",
          "Train operators to stop the line when something is off",
          "Release suppliers and first samples",
          "Turn figures into one page that management reads",
        ],
        leading: ["Answer for certification and lead audits"],
        needs: [
          "Technical training or degree",
          "Knowledge of ISO 9001 and the usual methods",
          "Firmness without volume",
        ],
      },
      de: {
        titles: { Mid: "Qualitätsingenieur", Lead: "Leitung Qualitätsmanagement" },
        field: "in der Qualitätssicherung",
        tasks: [
          "Pflege des QM-Systems nach ISO 9001",
          "Schulung der Mitarbeitenden",
          "Freigabe von Lieferanten und Erstmustern",
        ],
        leading: ["Verantwortung für Zertifizierung und Audits"],
        needs: ["Technisches Studium oder Techniker", "Auditorenschein von Vorteil"],
      },
      th: {
        titles: { Junior: "เจ้าหน้าที่ QC", Mid: "วิศวกรคุณภาพ", Lead: "ผู้จัดการฝ่ายคุณภาพ" },
        field: "งานคุณภาพ",
        tasks: ["ดูแลระบบบริหารคุณภาพ ISO 9001", "อบรมพนักงานสายการผลิต", "สรุปรายงานของเสียประจำเดือน"],
        leading: ["รับผิดชอบการตรวจประเมินจากภายนอก"],
        needs: ["วุฒิปริญญาตรีวิศวกรรมศาสตร์หรือวิทยาศาสตร์", "อ่านรายงานภาษาอังกฤษได้"],
      },
    },
  },
  {
    employers: ["engineering", "factory", "utility"],
    pay: 68,
    skills: ["PLC programming", "EPLAN", "Commissioning", "Fault finding"],
    areas: [
      {
        at: ["engineering", "factory"],
        skills: ["Industrial robotics", "SCADA"],
        en: {
          name: "Automation",
          opening: "Robots that stack, lines that talk to each other and a screen the night shift understands.",
          tasks: [
            "Program Siemens controllers in TIA Portal",
            "Commission lines at the customer's, about 40 days a year",
          ],
        },
        de: {
          name: "Automatisierung",
          opening: "Roboter, die stapeln, Anlagen, die sich verstehen, und eine Bedienoberfläche für die Nachtschicht.",
          tasks: ["SPS-Programmierung im TIA Portal", "Inbetriebnahme beim Kunden, rund 40 Tage im Jahr"],
        },
        th: {
          name: "ระบบอัตโนมัติ",
          opening: "เราออกแบบไลน์ผลิตอัตโนมัติให้โรงงานในเขตอีอีซี",
          tasks: ["เขียนโปรแกรม PLC และหน้าจอ HMI", "ติดตั้งและทดสอบเครื่องที่โรงงานลูกค้า"],
        },
      },
      {
        at: ["utility"],
        skills: ["Power systems", "Wind energy"],
        en: {
          name: "Grid Connection",
          opening:
            "Eleven wind farms are waiting for their substation, and you know why grid operators ask so many questions.",
          tasks: [
            "Plan medium-voltage systems and protection settings",
            "Agree connection points with network operators",
          ],
        },
        de: {
          name: "Netzanschluss",
          opening: "Elf Windparks warten auf ihr Umspannwerk.",
          tasks: ["Planung von Mittelspannungsanlagen und Schutztechnik", "Abstimmung mit Netzbetreibern"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Graduate Electrical Engineer",
          Mid: "Electrical Engineer",
          Senior: "Senior Electrical Engineer",
          Staff: "Principal Electrical Engineer",
          Lead: "Engineering Manager, Electrical",
        },
        field: "electrical engineering",
        tasks: [
          "Draw circuit diagrams in EPLAN and keep them current",
          "Test in the workshop what must not fail on site",
          "Write the handover so that the customer can run the system alone",
          "Support colleagues by phone when something stops",
        ],
        leading: ["Lead projects from quotation to acceptance"],
        needs: [
          "Degree or technician's diploma in electrical engineering or automation",
          "Willingness to travel",
          "Fluent English",
        ],
      },
      de: {
        titles: {
          Junior: "Ingenieur Elektrotechnik, Berufseinstieg",
          Mid: "Elektroingenieur",
          Senior: "Projektingenieur Elektrotechnik",
          Lead: "Leitung Elektroplanung",
        },
        field: "in der Elektrotechnik",
        tasks: [
          "Erstellung von Schaltplänen in EPLAN P8",
          "Tests im Werk vor der Auslieferung",
          "Dokumentation und Schulung der Betreiber",
        ],
        leading: ["Projektleitung vom Angebot bis zur Abnahme"],
        needs: ["Studium oder Techniker Elektrotechnik oder Automatisierung", "Reisebereitschaft", "Gutes Englisch"],
      },
      th: {
        titles: { Mid: "วิศวกรไฟฟ้า", Senior: "วิศวกรไฟฟ้าอาวุโส" },
        field: "งานวิศวกรรมไฟฟ้า",
        tasks: ["ออกแบบวงจรควบคุมและเขียนแบบ", "วิเคราะห์ปัญหาและแก้ไขหน้างาน", "จัดทำคู่มือให้ลูกค้า"],
        leading: ["บริหารโครงการตั้งแต่เสนอราคาถึงส่งมอบ"],
        needs: ["วุฒิปริญญาตรีวิศวกรรมไฟฟ้าหรือเมคคาทรอนิกส์", "เดินทางต่างจังหวัดได้", "สื่อสารภาษาอังกฤษได้"],
      },
    },
  },
  {
    employers: ["factory"],
    pay: 63,
    skills: ["Production planning", "Lean manufacturing", "Process improvement"],
    areas: [
      {
        skills: ["Six Sigma"],
        en: {
          name: "",
          opening:
            "Changeovers on our filling line take 52 minutes. We think half would do, and we want you to prove it.",
          tasks: ["Measure, try, measure again", "Run improvement weeks with the people who do the work"],
        },
        de: {
          name: "",
          opening: "Das Umrüsten unserer Abfüllanlage dauert 52 Minuten. Die Hälfte müsste reichen.",
          tasks: ["Analyse und Verbesserung der Abläufe vor Ort", "Moderation von KVP-Wochen"],
        },
        th: {
          name: "",
          opening: "สายการบรรจุของเราใช้เวลาเปลี่ยนรุ่น 50 นาที เราอยากลดให้เหลือครึ่งเดียว",
          tasks: ["วิเคราะห์เวลาทำงานและปรับปรุงไลน์ผลิต", "จัดกิจกรรมไคเซ็นกับพนักงาน"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Process Engineer", Senior: "Senior Process Engineer", Lead: "Production Manager" },
        field: "production",
        tasks: [
          "Plan capacity for the coming six weeks",
          "Introduce new products on the line",
          "Keep safety first when the schedule is tight",
          "Report output, scrap and downtime",
        ],
        leading: ["Lead 60 people in three shifts through their shift leaders"],
        needs: [
          "Degree in industrial, mechanical or chemical engineering",
          "Time on the shop floor, not only beside it",
        ],
      },
      de: {
        titles: { Mid: "Prozessingenieur", Lead: "Produktionsleitung" },
        field: "in der Produktion",
        tasks: [
          "Kapazitätsplanung für die nächsten sechs Wochen",
          "Einführung neuer Produkte in die Serie",
          "Auswertung von Ausbringung, Ausschuss und Stillständen",
        ],
        leading: ["Führung von 60 Mitarbeitenden in drei Schichten"],
        needs: ["Studium Produktionstechnik, Maschinenbau oder Verfahrenstechnik", "Erfahrung auf dem Shopfloor"],
      },
      th: {
        titles: { Mid: "วิศวกรการผลิต", Lead: "ผู้จัดการฝ่ายผลิต" },
        field: "งานผลิต",
        tasks: ["วางแผนกำลังการผลิต", "ควบคุมของเสียและเวลาหยุดเครื่อง", "ดูแลความปลอดภัยในไลน์"],
        leading: ["บริหารหัวหน้ากะและพนักงาน 60 คน"],
        needs: ["วุฒิปริญญาตรีวิศวกรรมอุตสาหการหรือเครื่องกล", "ทำงานในโรงงานได้"],
      },
    },
  },
];
