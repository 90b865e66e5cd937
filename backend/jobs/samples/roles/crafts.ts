/*
 * Holds sample job roles for skilled trades as one constant table, with no functions and no state
 * that changes. Each entry pairs facts that hold in any language, such as employers, pay and
 * skills, with wording written separately per language. That wording sits at two levels: an area
 * gives the name, opening and tasks of one specialism, while the role's texts give titles, general
 * tasks and requirements. The two levels meet through the language key, so an area's "de" block
 * belongs with the "de" block in texts. The import is type-only and leaves nothing behind at run
 * time.
 */
import type { Role } from "../role";

/**
 * Keep language keys in step: each language used in an area here also has an entry in that role's
 * texts, though an area may offer fewer, as the heat pump area has no "th". Where an area sets
 * "at", its values come from the role's own employers: in the first role "factory" matches only
 * Plant Maintenance, while "workshop" matches Buildings and Solar. Titles may skip levels, but Mid
 * is present in every set. A skill may stand in both role and area, such as "Landscaping", so
 * joining the lists gives duplicates. The readonly type blocks pushes at compile time but freezes
 * nothing.
 */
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
        skills: ["Pipework"],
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
          name: "ประปาและสุขภัณฑ์",
          opening: "ทีมบริการของเราดูแลระบบน้ำของอาคารและคอนโดกว่า 60 แห่ง",
          tasks: ["เดินท่อและติดตั้งสุขภัณฑ์", "หาจุดรั่วและซ่อมปั๊มน้ำ"],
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
        titles: { Mid: "ช่างประปา" },
        field: "งานประปา",
        tasks: ["ให้บริการลูกค้าตามนัดหมาย", "เขียนรายงานการซ่อม", "ดูแลอะไหล่บนรถ"],
        leading: ["จัดคิวงานทีมช่าง"],
        needs: ["วุฒิ ปวช. สายช่าง หรือมีประสบการณ์งานประปา", "ขับรถยนต์ได้"],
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
  {
    employers: ["workshop"],
    pay: 42,
    skills: ["Locksmithing", "Fault repair", "Customer service on site", "Small repairs"],
    areas: [
      {
        skills: ["Locksmithing"],
        en: {
          name: "Call-outs",
          opening:
            "People call you when the door has closed behind them. We charge them the price we named on the phone.",
          tasks: ["Make sure who lives there, then open the door without damage", "Fit new locks after a break-in"],
        },
        de: {
          name: "Notdienst",
          opening:
            "Man ruft Sie, wenn die Tür zugefallen ist. Bezahlt wird der Preis, den wir am Telefon genannt haben.",
          tasks: [
            "Türöffnungen nach Prüfung der Berechtigung, möglichst ohne Schaden",
            "Austausch von Schlössern nach Einbrüchen",
          ],
        },
        th: {
          name: "บริการนอกสถานที่",
          opening: "รับงานเปิดประตูบ้านและรถ คิดราคาตามที่แจ้งทางโทรศัพท์",
          tasks: ["เปิดกุญแจบ้าน รถ และตู้เซฟ", "เปลี่ยนลูกบิดและกลอนดิจิทัล"],
        },
      },
      {
        skills: ["Access control", "Intruder alarms"],
        en: {
          name: "Locking Systems",
          opening: "One school, 340 doors, and a headteacher who would like to carry a single key.",
          tasks: ["Plan and fit locking systems for schools and offices", "Cut keys and keep the register"],
        },
        de: {
          name: "Schließanlagen",
          opening: "Eine Schule, 340 Türen und eine Rektorin, die nur einen Schlüssel tragen möchte.",
          tasks: ["Planung und Einbau von Schließanlagen", "Anfertigen von Schlüsseln und Pflege des Schließplans"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Trainee Locksmith", Mid: "Locksmith" },
        field: "locksmithing",
        tasks: [
          "Write the bill you announced",
          "Advise on locks without selling fear",
          "Keep the van stocked",
          "Show customers how the new lock works",
        ],
        leading: ["Plan the call-out rota"],
        needs: [
          "Training in metalwork, joinery or locksmithing",
          "Clean criminal record",
          "Driving licence and one week of call-outs a month",
        ],
      },
      de: {
        titles: { Mid: "Schließtechniker" },
        field: "in der Schließtechnik",
        tasks: ["Transparente Abrechnung", "Ehrliche Beratung zum Einbruchschutz", "Pflege des Werkstattwagens"],
        leading: ["Planung des Notdienstes"],
        needs: ["Ausbildung als Metallbauer oder Tischler", "Führungszeugnis ohne Eintrag", "Führerschein Klasse B"],
      },
      th: {
        titles: { Mid: "ช่างกุญแจ" },
        field: "งานกุญแจ",
        tasks: ["ตรวจสอบเจ้าของก่อนเปิดทุกครั้ง", "แนะนำอุปกรณ์กันขโมย"],
        leading: ["จัดคิวงานช่าง"],
        needs: ["ขับขี่รถจักรยานยนต์ได้", "ไม่มีประวัติอาชญากรรม"],
      },
    },
  },
  {
    employers: ["atelier"],
    pay: 34,
    skills: ["Tailoring", "Clothing alterations", "Industrial sewing", "Attention to detail"],
    areas: [
      {
        skills: ["Clothing alterations"],
        en: {
          name: "Alterations",
          opening: "Hems, zips and one wedding dress a week that has to fit on Saturday.",
          tasks: ["Pin, shorten, take in and let out", "Tell people when a repair costs more than it is worth"],
        },
        de: {
          name: "Änderungen",
          opening: "Säume, Reißverschlüsse und jede Woche ein Brautkleid, das am Samstag passen muss.",
          tasks: ["Abstecken, Kürzen und Ändern von Kleidung", "Einsetzen von Reißverschlüssen"],
        },
        th: {
          name: "ซ่อมและแก้ไขเสื้อผ้า",
          opening: "ร้านอยู่ในห้าง ลูกค้าวันละ 40 ชิ้น แบ่งเปอร์เซ็นต์ทุกชิ้นงาน",
          tasks: ["ตัดขา เข้าเอว และเปลี่ยนซิป", "นัดวันรับงานกับลูกค้า"],
        },
      },
      {
        skills: ["Tailoring"],
        en: {
          name: "Made to Measure",
          opening: "Eighty hours go into one of our suits, and the customer sees perhaps three of them.",
          tasks: ["Cut and sew jackets, trousers and dresses to measure", "Hold fittings and listen to the mirror"],
        },
        de: {
          name: "Maßatelier",
          opening: "80 Stunden stecken in einem unserer Anzüge, und vielleicht drei davon sieht man.",
          tasks: ["Zuschnitt und Fertigung nach Maß", "Durchführung von Anproben"],
        },
        th: {
          name: "ตัดเย็บตามสั่ง",
          opening: "ห้องเสื้อตัดชุดไทยและสูท มีงานทั้งปี รับงานเย็บที่บ้านได้",
          tasks: ["ตัดและเย็บเสื้อผ้าตามแบบ", "วัดตัวและลองชุดกับลูกค้า"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Seamstress", Mid: "Tailor", Lead: "Head Tailor" },
        field: "sewing",
        tasks: [
          "Press each seam before you sew the next",
          "Look after needles, machines and irons",
          "Match thread by daylight",
          "Keep promised dates",
        ],
        leading: ["Cut patterns and check every piece that leaves the shop"],
        needs: [
          "You sew neatly by hand and by machine",
          "Bring two things you have made",
          "A feeling for cloth and for people",
        ],
      },
      de: {
        titles: { Junior: "Näher", Mid: "Änderungsschneider", Lead: "Schneidermeister" },
        field: "in einer Schneiderei",
        tasks: ["Bügeln und Endkontrolle", "Beratung der Kundschaft", "Pflege der Maschinen"],
        leading: ["Schnitterstellung und Qualitätskontrolle"],
        needs: [
          "Ausbildung als Schneider oder sehr gute Nähkenntnisse",
          "Genauigkeit",
          "Freundlicher Umgang mit der Kundschaft",
        ],
      },
      th: {
        titles: { Junior: "ช่างเย็บผ้า", Mid: "ช่างตัดเสื้อ" },
        field: "งานตัดเย็บ",
        tasks: ["รีดและตรวจงานก่อนส่ง", "ดูแลจักรเย็บผ้า"],
        leading: ["ทำแพทเทิร์นและตรวจคุณภาพ"],
        needs: ["ใช้จักรอุตสาหกรรมได้", "ละเอียดและตรงเวลา"],
      },
    },
  },
  {
    employers: ["workshop", "engineering"],
    pay: 46,
    skills: ["Air conditioning", "Refrigeration", "Ventilation systems", "Fault repair"],
    areas: [
      {
        skills: ["Air conditioning"],
        en: {
          name: "Installation",
          opening: "Every summer is a little warmer, and every office finds out in June.",
          tasks: ["Install split units and pipework", "Test for leaks before anybody asks"],
        },
        de: {
          name: "Montage",
          opening: "Jeder Sommer wird etwas wärmer, und jedes Büro merkt es im Juni.",
          tasks: ["Montage von Klimageräten und Leitungen", "Dichtheitsprüfung und Inbetriebnahme"],
        },
        th: {
          name: "ติดตั้ง",
          opening: "ติดตั้งแอร์บ้านและคอนโดวันละ 2 ถึง 3 เครื่อง มีค่าเครื่องพิเศษ",
          tasks: ["ติดตั้งและเดินท่อน้ำยา", "ทดสอบรอยรั่วและวัดความเย็น"],
        },
      },
      {
        skills: ["Refrigeration"],
        en: {
          name: "Service",
          opening: "A butcher, a florist and a server room have the same worry, and the same number to call.",
          tasks: ["Service and repair cooling and air conditioning systems", "Keep the refrigerant log"],
        },
        de: {
          name: "Service",
          opening: "Ein Metzger, eine Floristin und ein Serverraum haben dieselbe Sorge und dieselbe Nummer.",
          tasks: ["Wartung und Reparatur von Kälte- und Klimaanlagen", "Führen des Kältemittelbuchs"],
        },
        th: {
          name: "ล้างและซ่อม",
          opening: "ทีมล้างแอร์และซ่อมแอร์ตามบ้าน มีรถบริษัทและเครื่องมือให้",
          tasks: ["ล้างแอร์และเติมน้ำยา", "ตรวจหาอาการเสียและเปลี่ยนอะไหล่"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Trainee Air Conditioning Technician", Mid: "Air Conditioning Technician" },
        field: "air conditioning or refrigeration",
        tasks: [
          "Leave the ceiling as white as it was",
          "Explain the remote control",
          "Order parts before the old one fails",
        ],
        leading: ["Plan the summer with the office"],
        needs: [
          "Certificate for handling refrigerants, or we send you on the course",
          "Driving licence",
          "No fear of ladders",
        ],
      },
      de: {
        titles: { Mid: "Mechatroniker für Kältetechnik" },
        field: "in der Kälte- und Klimatechnik",
        tasks: ["Sauberes Arbeiten beim Kunden", "Einweisung in die Bedienung", "Teilnahme an der Rufbereitschaft"],
        leading: ["Einsatzplanung im Sommer"],
        needs: ["Abgeschlossene Ausbildung in der Kälte- oder Elektrotechnik", "Führerschein Klasse B"],
      },
      th: {
        titles: { Junior: "ผู้ช่วยช่างแอร์", Mid: "ช่างแอร์" },
        field: "งานแอร์",
        tasks: ["เก็บงานให้สะอาดหลังติดตั้ง", "แนะนำการใช้งานให้ลูกค้า"],
        leading: ["จัดคิวงานและสอนผู้ช่วย"],
        needs: ["วุฒิ ม.3 ขึ้นไป หรือ ปวช. ไฟฟ้า", "ขับรถยนต์หรือจักรยานยนต์ได้"],
      },
    },
  },
];
