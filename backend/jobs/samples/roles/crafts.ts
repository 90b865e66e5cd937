import type { Role } from "../role";

export const CRAFTS: readonly Role[] = [
  {
    employers: ["workshop", "builder", "factory"],
    pay: 44,
    skills: ["Electrical installation", "Electrical testing", "Fault finding", "Technical drawings"],
    areas: [
      {
        at: ["workshop", "builder"],
        skills: ["Distribution boards", "Building automation"],
        en: {
          name: "Buildings",
          opening:
            "Schools, clinics and blocks of flats: we wire them, test them and still answer the phone five years later.",
          tasks: [
            "Install wiring, distribution boards and lighting to the drawings",
            "Program simple KNX functions and explain them to the caretaker",
          ],
        },
        de: {
          name: "Energie- und Gebäudetechnik",
          opening:
            "Schulen, Praxen, Mehrfamilienhäuser: Wir installieren, prüfen und sind auch nach fünf Jahren noch erreichbar.",
          tasks: ["Elektroinstallationen im Neubau und in der Sanierung", "Verteilerbau und KNX-Programmierung"],
        },
        th: {
          name: "งานอาคาร",
          opening: "เรารับงานระบบไฟฟ้าโรงเรียน คอนโด และอาคารสำนักงาน มีงานต่อเนื่องทั้งปี",
          tasks: ["เดินสายไฟ ติดตั้งตู้ควบคุมและโคมไฟตามแบบ", "ทดสอบระบบก่อนส่งมอบงาน"],
        },
      },
      {
        at: ["workshop"],
        skills: ["Photovoltaics"],
        en: {
          name: "Solar",
          opening: "We put about three roofs a week on the grid, and the order book is full until next autumn.",
          tasks: ["Connect inverters, batteries and wall boxes", "Register systems with the network operator"],
        },
        de: {
          name: "Photovoltaik",
          opening: "Drei Dächer pro Woche gehen bei uns ans Netz, und die Auftragsbücher sind bis Herbst gefüllt.",
          tasks: [
            "Anschluss von Wechselrichtern, Speichern und Wallboxen",
            "Inbetriebnahme und Anmeldung beim Netzbetreiber",
          ],
        },
        th: {
          name: "โซลาร์เซลล์",
          opening: "ทีมติดตั้งโซลาร์รูฟท็อปของเราทำงานเฉลี่ยสัปดาห์ละสี่หลัง",
          tasks: ["ติดตั้งอินเวอร์เตอร์และเดินสาย DC", "ตรวจวัดและประสานงานการไฟฟ้า"],
        },
      },
      {
        at: ["factory"],
        skills: ["Preventive maintenance", "PLC programming"],
        en: {
          name: "Plant Maintenance",
          opening: "When line three stops, 40 people wait. You are the one who knows why it stopped.",
          tasks: [
            "Find and fix faults on conveyors, drives and sensors",
            "Plan maintenance so that it happens on Saturdays, not in a crisis",
          ],
        },
        de: {
          name: "Betriebstechnik",
          opening: "Wenn Linie 3 steht, warten 40 Menschen. Sie finden den Fehler.",
          tasks: [
            "Störungsbehebung an Förder- und Antriebstechnik",
            "Vorbeugende Instandhaltung und Prüfung nach DGUV V3",
          ],
        },
        th: {
          name: "ซ่อมบำรุง",
          opening: "โรงงานเดินเครื่อง 24 ชั่วโมง ทีมซ่อมบำรุงคือหัวใจของสายการผลิต",
          tasks: ["วิเคราะห์และแก้ไขเครื่องจักรขัดข้อง", "ทำแผนบำรุงรักษาเชิงป้องกัน"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Newly Qualified Electrician",
          Mid: "Electrician",
          Senior: "Senior Electrician",
          Lead: "Electrical Foreman",
        },
        field: "electrical work",
        tasks: [
          "Read the drawings and spot what was forgotten",
          "Test every circuit and fill in the certificate the same day",
          "Find faults with a meter, not by swapping parts",
          "Leave the site cleaner than you found it",
          "Show apprentices how it is done",
        ],
        leading: ["Plan crews and materials for two sites", "Agree changes with the site manager in writing"],
        needs: [
          "Completed apprenticeship or trade licence as an electrician",
          "Current knowledge of the wiring regulations",
          "Driving licence",
        ],
      },
      de: {
        titles: {
          Junior: "Elektroniker, Berufseinstieg",
          Mid: "Elektroniker",
          Senior: "Elektromeister",
          Lead: "Obermonteur Elektro",
        },
        field: "in der Elektrotechnik",
        tasks: [
          "Lesen und Ergänzen von Schaltplänen",
          "Prüfung und Protokollierung nach DIN VDE 0100",
          "Systematische Fehlersuche",
          "Einweisung der Kundschaft",
          "Anleitung der Auszubildenden",
        ],
        leading: ["Einsatzplanung für zwei Baustellen", "Aufmaß und Abstimmung mit der Bauleitung"],
        needs: [
          "Abgeschlossene Ausbildung als Elektroniker",
          "Führerschein Klasse B",
          "Sauberes, selbstständiges Arbeiten",
        ],
      },
      th: {
        titles: { Junior: "ช่างไฟฟ้าฝึกหัด", Mid: "ช่างไฟฟ้า", Lead: "หัวหน้าช่างไฟฟ้า" },
        field: "งานไฟฟ้า",
        tasks: ["อ่านแบบและวางแผนการทำงานหน้างาน", "ตรวจสอบความปลอดภัยก่อนจ่ายไฟ", "ซ่อมแซมระบบไฟฟ้าเมื่อได้รับแจ้ง"],
        leading: ["คุมทีมช่างและเบิกวัสดุ"],
        needs: ["วุฒิ ปวช. หรือ ปวส. สาขาไฟฟ้ากำลัง", "มีใบรับรองความรู้ความสามารถ (ช่างไฟฟ้าภายในอาคาร)", "ขับรถยนต์ได้และมีใบขับขี่"],
      },
    },
  },
  {
    employers: ["workshop"],
    pay: 40,
    skills: ["Joinery", "Technical drawings", "Interior fit-out"],
    areas: [
      {
        skills: ["CNC woodworking"],
        en: {
          name: "Workshop",
          opening:
            "We build kitchens and shop counters from solid wood, and we still cut dovetails when a drawer deserves them.",
          tasks: ["Make furniture from drawing to finished surface", "Set up the CNC router and the edge bander"],
        },
        de: {
          name: "Möbelbau",
          opening: "Wir bauen Küchen und Einzelstücke aus Massivholz; die Zinken fräsen wir nicht immer.",
          tasks: ["Fertigung vom Zuschnitt bis zur Oberfläche", "Bedienung des CNC-Bearbeitungszentrums"],
        },
      },
      {
        skills: ["Window and door fitting", "Customer service on site"],
        en: {
          name: "Fitting",
          opening: "Our fitters travel in pairs, start at seven and are home for dinner.",
          tasks: [
            "Fit windows, doors and staircases in lived-in houses",
            "Solve the crooked wall that no drawing shows",
          ],
        },
        de: {
          name: "Montage",
          opening: "Unsere Montageteams sind zu zweit unterwegs, meist im Umkreis von 50 Kilometern.",
          tasks: ["Montage von Fenstern, Türen und Treppen", "Aufmaß beim Kunden"],
        },
        th: {
          name: "งานติดตั้ง",
          opening: "โรงงานเฟอร์นิเจอร์บิวท์อินของเราส่งงานคอนโดและบ้านเดี่ยวทั่วกรุงเทพฯ",
          tasks: ["ติดตั้งตู้ ประตู และพื้นไม้", "แก้ไขหน้างานให้เรียบร้อยก่อนส่งมอบ"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Joiner", Senior: "Master Joiner" },
        field: "joinery",
        tasks: [
          "Choose boards so that the grain runs through",
          "Work from drawings and, where there is none, make one",
          "Keep machines sharp and guards in place",
          "Talk with customers about what wood does over the years",
        ],
        leading: ["Calculate jobs and train two apprentices"],
        needs: [
          "Completed training as a joiner, carpenter or cabinet maker",
          "An eye for half a millimetre",
          "Driving licence for the van",
        ],
      },
      de: {
        titles: { Mid: "Tischler", Senior: "Tischlermeister" },
        field: "im Tischlerhandwerk",
        tasks: [
          "Lesen technischer Zeichnungen und eigene Skizzen",
          "Oberflächenbehandlung mit Öl und Lack",
          "Wartung der Maschinen",
          "Beratung der Kundschaft vor Ort",
        ],
        leading: ["Kalkulation und Anleitung von zwei Auszubildenden"],
        needs: [
          "Gesellenbrief als Tischler oder Schreiner",
          "Genauigkeit und Sinn für Gestaltung",
          "Führerschein Klasse B",
        ],
      },
      th: {
        titles: { Mid: "ช่างไม้เฟอร์นิเจอร์" },
        field: "งานไม้",
        tasks: ["ประกอบเฟอร์นิเจอร์ตามแบบ", "เลือกไม้และดูแลงานผิว", "ดูแลเครื่องมือให้พร้อมใช้งาน"],
        leading: ["คุมทีมช่างติดตั้ง"],
        needs: ["อ่านแบบได้", "งานละเอียด รับผิดชอบ"],
      },
    },
  },
  {
    employers: ["workshop"],
    pay: 43,
    skills: ["Plumbing", "Heating systems", "Fault finding", "Customer service on site"],
    areas: [
      {
        skills: ["Heat pumps"],
        en: {
          name: "Heat Pumps",
          opening: "Last winter we replaced 130 gas boilers. This year it will be more, and we refuse to rush them.",
          tasks: [
            "Install and commission air-to-water heat pumps",
            "Balance the radiators so that the numbers on paper come true",
          ],
        },
        de: {
          name: "Wärmepumpen",
          opening: "130 Gasheizungen haben wir im letzten Jahr ersetzt. Jede neue Anlage wird ordentlich eingeregelt.",
          tasks: ["Installation und Inbetriebnahme von Luft-Wasser-Wärmepumpen", "Hydraulischer Abgleich"],
        },
      },
      {
        skills: ["Air conditioning"],
        en: {
          name: "Service",
          opening: "No heating, no hot water, water where it should not be: our customers are glad to see you.",
          tasks: [
            "Repair heating, sanitary and cooling systems at the customer's",
            "Take part in the on-call week, one in six",
          ],
        },
        de: {
          name: "Kundendienst",
          opening: "Wenn die Heizung ausfällt, freut sich jeder über Ihren Besuch.",
          tasks: ["Wartung und Reparatur von Heizungs- und Sanitäranlagen", "Rufbereitschaft jede sechste Woche"],
        },
        th: {
          name: "ระบบปรับอากาศ",
          opening: "ทีมบริการของเราดูแลเครื่องปรับอากาศอาคารสำนักงานกว่า 60 แห่ง",
          tasks: ["ล้าง ซ่อม และติดตั้งเครื่องปรับอากาศ", "ตรวจเช็กน้ำยาและระบบไฟฟ้า"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Plumbing and Heating Engineer", Lead: "Plumbing Team Leader" },
        field: "plumbing and heating",
        tasks: [
          "Lay pipework that the next person can understand",
          "Explain a repair and its price before you start",
          "Record readings on the tablet",
          "Keep the van stocked",
        ],
        leading: ["Schedule eight fitters and take the difficult calls"],
        needs: [
          "Trade qualification in plumbing, heating or air conditioning",
          "Gas or refrigerant certificate, or readiness to get it",
          "Driving licence",
        ],
      },
      de: {
        titles: { Mid: "Anlagenmechaniker SHK", Lead: "Kundendienstleitung SHK" },
        field: "im SHK-Handwerk",
        tasks: [
          "Verlegen von Rohrleitungen",
          "Badsanierung aus einer Hand",
          "Einweisung der Kundschaft",
          "Dokumentation am Tablet",
        ],
        leading: ["Disposition von acht Monteuren"],
        needs: [
          "Abgeschlossene Ausbildung als Anlagenmechaniker SHK",
          "Führerschein Klasse B",
          "Freundliches Auftreten",
        ],
      },
      th: {
        titles: { Mid: "ช่างแอร์" },
        field: "งานระบบปรับอากาศ",
        tasks: ["ให้บริการลูกค้าตามนัดหมาย", "เขียนรายงานการซ่อม", "ดูแลอะไหล่บนรถ"],
        leading: ["จัดคิวงานทีมช่าง"],
        needs: ["วุฒิ ปวช. ขึ้นไป สาขาเครื่องทำความเย็นหรือไฟฟ้า", "ขับรถยนต์ได้"],
      },
    },
  },
  {
    employers: ["garage"],
    pay: 41,
    skills: ["Vehicle servicing", "Vehicle diagnostics", "Brakes and suspension"],
    areas: [
      {
        skills: ["High-voltage systems"],
        en: {
          name: "Electric Vehicles",
          opening: "Every third car on our lifts has no engine. We have the training and the insulated gloves.",
          tasks: ["Diagnose batteries, chargers and power electronics", "Isolate high-voltage systems by the book"],
        },
        de: {
          name: "Hochvolttechnik",
          opening: "Jedes dritte Auto auf unserer Bühne fährt elektrisch.",
          tasks: ["Diagnose an Batterie- und Ladesystemen", "Freischalten nach Vorschrift"],
        },
      },
      {
        skills: ["Engine repair"],
        en: {
          name: "",
          opening:
            "We are an independent garage with five lifts, and customers who come because we repair what others replace.",
          tasks: ["Service and repair cars of all makes", "Take a test drive and trust your ears"],
        },
        de: {
          name: "",
          opening: "Als freie Werkstatt mit fünf Bühnen reparieren wir, was andere tauschen.",
          tasks: ["Inspektion und Reparatur aller Marken", "Vorbereitung zur Hauptuntersuchung"],
        },
        th: {
          name: "",
          opening: "ศูนย์บริการรถยนต์ครบวงจร 12 ช่องซ่อม เปิดมากว่า 20 ปี",
          tasks: ["ซ่อมเครื่องยนต์และเปลี่ยนถ่ายของเหลว", "ใช้เครื่องสแกนวิเคราะห์ปัญหา"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Junior Vehicle Technician", Mid: "Vehicle Technician", Lead: "Workshop Manager" },
        field: "a garage",
        tasks: [
          "Read fault codes, then think",
          "Change brakes, tyres and timing belts",
          "Write down what you did so that the invoice makes sense",
          "Tell the customer what can wait",
        ],
        leading: ["Plan the lifts and check the work before handover"],
        needs: [
          "Completed training as a vehicle mechanic or technician",
          "Driving licence",
          "Clean hands at the end, dirty ones before",
        ],
      },
      de: {
        titles: { Mid: "Kfz-Mechatroniker", Lead: "Werkstattmeister" },
        field: "in der Kfz-Werkstatt",
        tasks: [
          "Fahrzeugdiagnose und Fehlerbehebung",
          "Arbeiten an Bremsen und Fahrwerk",
          "Dokumentation der Arbeiten",
          "Direktannahme mit der Kundschaft",
        ],
        leading: ["Werkstattplanung und Endkontrolle"],
        needs: ["Abgeschlossene Ausbildung als Kfz-Mechatroniker", "Führerschein Klasse B"],
      },
      th: {
        titles: { Mid: "ช่างยนต์", Lead: "หัวหน้าช่างยนต์" },
        field: "งานซ่อมรถยนต์",
        tasks: ["ตรวจเช็กระยะและช่วงล่าง", "ซ่อมเบรกและระบบไฟ", "อธิบายงานซ่อมให้ลูกค้าเข้าใจ"],
        leading: ["จ่ายงานและตรวจงานก่อนส่งมอบ"],
        needs: ["วุฒิ ปวช. หรือ ปวส. สาขาช่างยนต์", "มีใบขับขี่"],
      },
    },
  },
  {
    employers: ["workshop", "council"],
    pay: 35,
    skills: ["Landscaping"],
    areas: [
      {
        skills: ["Landscaping", "Technical drawings"],
        en: {
          name: "",
          opening: "Dry stone walls, ponds and planting that still looks right in November.",
          tasks: ["Lay paving and build walls", "Plant by plan and by instinct"],
        },
        de: {
          name: "",
          opening: "Trockenmauern, Teiche und Stauden, die auch im November noch gut aussehen.",
          tasks: ["Pflaster- und Natursteinarbeiten", "Pflanzungen nach Plan"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Landscape Gardener", Lead: "Landscaping Foreman" },
        field: "landscaping",
        tasks: [
          "Drive the small excavator",
          "Prune trees and hedges at the right time of year",
          "Advise garden owners on what will survive the summer",
          "Look after tools and trailer",
        ],
        leading: ["Lead a crew of four and order materials"],
        needs: [
          "Training in gardening or landscaping",
          "Happy outdoors in March",
          "Driving licence, with trailer if possible",
        ],
      },
      de: {
        titles: { Mid: "Landschaftsgärtner", Lead: "Vorarbeiter GaLaBau" },
        field: "im Garten- und Landschaftsbau",
        tasks: ["Führen von Minibagger und Radlader", "Gehölzschnitt und Grünpflege", "Beratung der Gartenbesitzer"],
        leading: ["Leitung einer Kolonne und Materialbestellung"],
        needs: [
          "Ausbildung als Gärtner im Garten- und Landschaftsbau",
          "Führerschein Klasse B, gern BE",
          "Freude an der Arbeit im Freien",
        ],
      },
    },
  },
];
