import type { Role } from "../role";

/** Keeping houses, streets and rooms clean and in order. */
export const CLEANING: readonly Role[] = [
  {
    employers: ["cleaningFirm", "household"],
    pay: 34,
    untrained: true,
    partTime: 0.5,
    skills: ["Cleaning", "Floor care", "Disinfection", "Reliability"],
    areas: [
      {
        at: ["cleaningFirm"],
        skills: ["Office cleaning"],
        en: {
          name: "Early Mornings",
          opening:
            "Two floors of offices, from five to eight in the morning. When the first people arrive, you are done.",
          tasks: ["Clean desks, kitchens and washrooms before the office opens", "Empty bins and sort the recycling"],
        },
        de: {
          name: "Büros frühmorgens",
          opening: "Zwei Etagen Büros, von fünf bis acht Uhr morgens. Wenn die Ersten kommen, haben Sie Feierabend.",
          tasks: [
            "Reinigung von Büros, Teeküchen und Sanitärräumen vor Arbeitsbeginn",
            "Leeren der Papierkörbe und Mülltrennung",
          ],
        },
        th: {
          name: "สำนักงาน กะเช้า",
          opening: "ดูแลสำนักงาน 2 ชั้นใกล้รถไฟฟ้า เริ่มงาน 6 โมงเช้า เลิกบ่าย 3 โมง",
          tasks: ["ทำความสะอาดห้องทำงาน ห้องประชุม และห้องน้ำ", "เก็บขยะและเติมของใช้ในห้องน้ำ"],
        },
      },
      {
        at: ["cleaningFirm"],
        skills: ["Scrubber-dryer operation"],
        en: {
          name: "Schools and Stairwells",
          opening: "You have your own buildings and your own key, and people there soon greet you by name.",
          tasks: [
            "Clean classrooms, corridors and stairs on weekday evenings",
            "Wash large floors with the scrubber-dryer",
          ],
        },
        de: {
          name: "Schulen und Treppenhäuser",
          opening: "Sie haben Ihre festen Häuser und Ihren eigenen Schlüssel. Bald kennt man Sie dort mit Namen.",
          tasks: [
            "Reinigung von Klassenräumen, Fluren und Treppenhäusern am Nachmittag",
            "Reinigung großer Böden mit der Scheuersaugmaschine",
          ],
        },
        th: {
          name: "คอนโด",
          opening: "ประจำคอนโด 1 แห่ง ไม่ต้องย้ายจุด มีหัวหน้างานดูแลทุกวัน",
          tasks: ["ทำความสะอาดล็อบบี้ ลิฟต์ และทางเดินส่วนกลาง", "ดูแลความสะอาดรอบสระว่ายน้ำและฟิตเนส"],
        },
      },
      {
        at: ["household"],
        skills: ["Domestic cleaning", "Ironing"],
        en: {
          name: "Private Homes",
          opening: "You look after four or five homes a week, always the same ones, on mornings that suit you.",
          tasks: [
            "Clean kitchens, bathrooms and living rooms as each family likes it",
            "Iron and change the beds where it is agreed",
          ],
        },
        de: {
          name: "Privathaushalte",
          opening:
            "Sie betreuen vier bis fünf Haushalte in der Woche, immer dieselben und vormittags, wie es Ihnen passt.",
          tasks: ["Reinigung von Küche, Bad und Wohnräumen", "Bügeln und Bettenbeziehen nach Absprache"],
        },
        th: {
          name: "บ้านพักอาศัย ไปเช้าเย็นกลับ",
          opening: "งานประจำบ้าน ไปเช้าเย็นกลับ ไม่ต้องค้างคืน หยุดทุกวันอาทิตย์",
          tasks: ["ทำความสะอาดบ้าน ซักผ้า และรีดผ้า", "จัดของใช้ในบ้านให้เป็นระเบียบ"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Cleaner", Lead: "Cleaning Supervisor" },
        field: "cleaning",
        tasks: [
          "Use the right product for each surface and no more of it than needed",
          "Tell us when something is broken or runs out",
          "Lock up and switch off the lights when you leave",
          "Keep your trolley and your cupboard tidy",
        ],
        leading: [
          "Plan the rounds of fifteen cleaners and stand in when somebody is ill",
          "Check rooms and show new colleagues how we work",
        ],
        needs: [
          "You are on time and can be trusted with a key",
          "Enough English to read a label",
          "Thorough work, also where nobody looks",
        ],
      },
      de: {
        titles: { Junior: "Reinigungskraft", Lead: "Vorarbeiter Reinigung" },
        field: "in der Gebäudereinigung",
        tasks: [
          "Reinigung nach festem Plan",
          "Sparsamer Umgang mit Reinigungsmitteln",
          "Meldung von Schäden und fehlendem Material",
          "Abschließen der Räume nach der Arbeit",
        ],
        leading: ["Einteilung von 15 Reinigungskräften", "Qualitätskontrolle und Einarbeitung"],
        needs: ["Zuverlässigkeit und Pünktlichkeit", "Gründliches Arbeiten", "Verständigung auf Deutsch"],
      },
      th: {
        titles: { Junior: "พนักงานทำความสะอาด", Lead: "หัวหน้าพนักงานทำความสะอาด" },
        field: "งานทำความสะอาด",
        tasks: ["กวาดและถูพื้นตามตารางงาน", "ดูแลอุปกรณ์และน้ำยาทำความสะอาด", "แจ้งหัวหน้างานเมื่อพบของชำรุด"],
        leading: ["จัดตารางงานและตรวจความเรียบร้อยประจำวัน"],
        needs: ["ขยัน ซื่อสัตย์ ตรงต่อเวลา", "ไม่จำกัดวุฒิ", "สุขภาพแข็งแรง"],
      },
    },
  },
  {
    employers: ["hotel", "household"],
    pay: 34,
    untrained: true,
    skills: ["Domestic work", "Laundry", "Cleaning", "Attention to detail"],
    areas: [
      {
        at: ["hotel"],
        skills: ["Hotel housekeeping", "Room inspection"],
        en: {
          name: "Guest Rooms",
          opening: "Fourteen rooms a day, two people to a floor, and a guest who notices the folded towel.",
          tasks: [
            "Clean guest rooms and make the beds",
            "Restock towels, soap and coffee",
            "Hand in what guests have left behind",
          ],
        },
        de: {
          name: "Zimmer und Etage",
          opening: "14 Zimmer am Tag, zu zweit auf der Etage, und Gäste, die das gefaltete Handtuch bemerken.",
          tasks: ["Reinigung der Gästezimmer und Beziehen der Betten", "Auffüllen von Handtüchern und Pflegeartikeln"],
        },
        th: {
          name: "ห้องพัก",
          opening: "ดูแลห้องพักวันละ 12 ห้อง มีเซอร์วิสชาร์จและหอพักพนักงาน",
          tasks: ["ทำความสะอาดห้องพักและปูเตียง", "เติมของใช้ในห้องพักให้ครบ"],
        },
      },
      {
        at: ["household"],
        skills: ["Cooking", "Ironing"],
        en: {
          name: "Live-in",
          opening: "A family of five in a house with a garden offers you two rooms of your own and free weekends.",
          tasks: [
            "Keep the house clean and the laundry done",
            "Shop and cook a simple lunch on weekdays",
            "Be there when the plumber comes",
          ],
        },
        de: {
          name: "Privathaushalt mit Unterkunft",
          opening: "Eine fünfköpfige Familie bietet Ihnen zwei eigene Zimmer und freie Wochenenden.",
          tasks: ["Pflege von Haus und Wäsche", "Einkauf und Zubereitung einfacher Mahlzeiten"],
        },
        th: {
          name: "อยู่ประจำ",
          opening: "ครอบครัว 4 คน มีห้องพักส่วนตัวพร้อมแอร์ และอาหาร 3 มื้อ",
          tasks: ["ทำความสะอาดบ้านและซักรีดเสื้อผ้า", "เตรียมอาหารง่าย ๆ ให้ครอบครัว"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Housekeeper", Lead: "Head Housekeeper" },
        field: "housekeeping",
        tasks: [
          "Look after linen from the washing machine to the shelf",
          "Report repairs the same day",
          "Treat other people's belongings as if they were borrowed",
        ],
        leading: ["Inspect rooms and plan the rota", "Order linen and cleaning products"],
        needs: ["An eye for what is not quite straight", "Discretion", "A back that can bend all morning"],
      },
      de: {
        titles: { Junior: "Hauswirtschaftskraft", Lead: "Hausdame" },
        field: "in der Hauswirtschaft",
        tasks: ["Wäschepflege", "Meldung von Reparaturen noch am selben Tag", "Ordnung in Schränken und Vorräten"],
        leading: ["Kontrolle der Zimmer und Dienstplanung"],
        needs: ["Blick für Sauberkeit und Ordnung", "Diskretion", "Quereinstieg willkommen"],
      },
      th: {
        titles: { Junior: "แม่บ้าน", Lead: "หัวหน้าแม่บ้าน" },
        field: "งานแม่บ้าน",
        tasks: ["ดูแลผ้าและของใช้ให้สะอาดพร้อมใช้", "แจ้งซ่อมเมื่อพบสิ่งชำรุด"],
        leading: ["ตรวจห้องและจัดตารางเวรแม่บ้าน"],
        needs: ["ละเอียด สะอาด ซื่อสัตย์", "ไม่จำกัดวุฒิ"],
      },
    },
  },
  {
    employers: ["council", "wasteFirm"],
    pay: 37,
    untrained: true,
    skills: ["Waste collection", "Recycling", "Teamwork"],
    areas: [
      {
        skills: ["Waste collection"],
        en: {
          name: "",
          opening: "We start at six, empty 900 bins before lunch, and the whole town knows our lorry by its sound.",
          tasks: [
            "Bring the bins to the lorry, empty them and put them back",
            "Guide the driver through narrow streets",
          ],
        },
        de: {
          name: "",
          opening: "Um sechs geht es los, bis mittags sind 900 Tonnen geleert, und jedes Kind winkt Ihnen zu.",
          tasks: ["Bereitstellen, Leeren und Zurückstellen der Mülltonnen", "Einweisen des Fahrers in engen Straßen"],
        },
        th: {
          name: "",
          opening: "ทีมเก็บขยะ 3 คนต่อรถ 1 คัน เริ่มตี 5 เลิกเที่ยง",
          tasks: ["เก็บขยะตามเส้นทางที่กำหนด", "ให้สัญญาณพนักงานขับรถในซอยแคบ"],
        },
      },
      {
        skills: ["Recycling", "Waste management"],
        en: {
          name: "Recycling",
          opening: "Paper on Mondays, glass on Tuesdays, and a sorting yard where very little is really rubbish.",
          tasks: ["Collect recycling from homes and shops", "Take out what does not belong in the load"],
        },
        de: {
          name: "Wertstoffe",
          opening: "Montags Papier, dienstags Glas, und auf dem Wertstoffhof ist das Wenigste wirklich Müll.",
          tasks: ["Abholung von Papier, Glas und Sperrmüll", "Sortierung und Annahme auf dem Wertstoffhof"],
        },
        th: {
          name: "คัดแยกขยะรีไซเคิล",
          opening: "โรงคัดแยกขยะรีไซเคิล ทำงานในร่ม มีอุปกรณ์ป้องกันให้ครบ",
          tasks: ["คัดแยกกระดาษ แก้ว และพลาสติก", "อัดก้อนและชั่งน้ำหนักวัสดุ"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Refuse Collector", Lead: "Refuse Collection Supervisor" },
        field: "waste collection",
        tasks: [
          "Wear the boots, gloves and bright jacket we give you",
          "Note bins that are broken or cannot be reached",
          "Wash down the lorry at the end of the round",
        ],
        leading: ["Plan crews and rounds, also for the days after holidays"],
        needs: [
          "Fit enough to walk ten miles a day",
          "Up early, in any weather",
          "A driving licence helps: we pay for the lorry licence later",
        ],
      },
      de: {
        titles: { Junior: "Müllwerker", Lead: "Einsatzleiter Müllabfuhr" },
        field: "in der Abfallentsorgung",
        tasks: [
          "Arbeit in einem festen Dreierteam",
          "Meldung beschädigter Tonnen",
          "Reinigung des Fahrzeugs nach der Tour",
        ],
        leading: ["Planung der Touren und Teams"],
        needs: ["Körperliche Fitness", "Freude an der Arbeit im Freien, bei jedem Wetter", "Frühaufsteher"],
      },
      th: {
        titles: { Junior: "พนักงานเก็บขยะ" },
        field: "งานเก็บขยะ",
        tasks: ["สวมอุปกรณ์ป้องกันตลอดเวลาทำงาน", "ทำความสะอาดพื้นที่และอุปกรณ์หลังเลิกงาน"],
        leading: ["ดูแลทีมและเส้นทาง"],
        needs: ["ร่างกายแข็งแรง", "ไม่จำกัดวุฒิ"],
      },
    },
  },
  {
    employers: ["school", "property", "council"],
    pay: 37,
    skills: ["Caretaking", "Small repairs", "Building maintenance", "Gardening"],
    areas: [
      {
        at: ["school"],
        skills: ["Small repairs"],
        en: {
          name: "School",
          opening: "You unlock the school in the morning, and until four o'clock everybody needs you.",
          tasks: [
            "Open, heat and lock the building",
            "Mend chairs, taps and door handles",
            "Set up the hall for assemblies",
          ],
        },
        de: {
          name: "Schule",
          opening: "Sie schließen morgens die Schule auf, und bis 16 Uhr braucht Sie jeder.",
          tasks: ["Öffnen, Heizen und Schließen des Gebäudes", "Reparatur von Stühlen, Armaturen und Türgriffen"],
        },
        th: {
          name: "โรงเรียน",
          opening: "ดูแลอาคารเรียน 3 หลัง มีบ้านพักในโรงเรียน",
          tasks: ["เปิดปิดอาคารเรียนและดูแลความเรียบร้อย", "ซ่อมโต๊ะ เก้าอี้ และก๊อกน้ำ"],
        },
      },
      {
        at: ["property", "council"],
        skills: ["Caretaking"],
        en: {
          name: "Live-in",
          opening: "Sixty flats, one garden, and a two-room flat on the ground floor that comes with the job.",
          tasks: [
            "Do small repairs and call somebody for the large ones",
            "Clear snow and leaves before people leave for work",
          ],
        },
        de: {
          name: "mit Dienstwohnung",
          opening: "60 Wohnungen, ein Garten und eine Zweizimmerwohnung im Erdgeschoss, die zur Stelle gehört.",
          tasks: ["Kleinreparaturen und Beauftragung von Fachfirmen", "Winterdienst und Pflege der Außenanlagen"],
        },
        th: {
          name: "อาคารชุด",
          opening: "คอนโด 200 ห้อง มีช่างประจำ 3 คน ผลัดกันเข้าเวร",
          tasks: ["รับแจ้งซ่อมและแก้ไขงานเล็ก ๆ ในห้องพัก", "ตรวจปั๊มน้ำและไฟส่วนกลางทุกวัน"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Caretaker", Lead: "Head Caretaker" },
        field: "a trade or in building maintenance",
        tasks: [
          "Walk round the building once a day with open eyes",
          "Read the meters and note the figures",
          "Be friendly to whoever has locked themselves out",
          "Let contractors in and look at what they have done",
        ],
        leading: ["Plan the work of four caretakers"],
        needs: [
          "Skilled hands, with a trade behind them or without",
          "Driving licence",
          "You live nearby or would like to",
        ],
      },
      de: {
        titles: { Mid: "Hausmeister", Lead: "Leitender Hausmeister" },
        field: "im Handwerk oder in der Haustechnik",
        tasks: [
          "Täglicher Rundgang",
          "Ablesen der Zähler",
          "Ansprechperson für Bewohner und Handwerker",
          "Kontrolle der Heizungsanlage",
        ],
        leading: ["Einteilung von vier Hausmeistern"],
        needs: ["Handwerkliches Geschick, gern mit Ausbildung", "Führerschein Klasse B", "Freundliches Auftreten"],
      },
      th: {
        titles: { Mid: "ช่างประจำอาคาร", Lead: "หัวหน้าช่างประจำอาคาร" },
        field: "งานซ่อมบำรุงอาคาร",
        tasks: ["เดินตรวจอาคารทุกวัน", "จดมิเตอร์น้ำและไฟ", "ประสานงานผู้รับเหมาภายนอก"],
        leading: ["จัดเวรช่างและวางแผนซ่อมบำรุง"],
        needs: ["ซ่อมไฟฟ้าและประปาเบื้องต้นได้", "วุฒิ ม.3 ขึ้นไป"],
      },
    },
  },
];
