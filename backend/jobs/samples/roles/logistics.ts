import type { Role } from "../role";

export const LOGISTICS: readonly Role[] = [
  {
    employers: ["logistics", "shop", "factory"],
    pay: 32,
    skills: ["Order picking", "Goods receiving", "Inventory control", "Warehouse management system"],
    areas: [
      {
        skills: ["Forklift driving"],
        en: {
          name: "Goods-In",
          opening: "Forty lorries a day back up to our ramp, and nothing goes on the shelf unchecked.",
          tasks: ["Unload lorries with the reach truck", "Compare delivery notes with what is really on the pallet"],
        },
        de: {
          name: "Wareneingang",
          opening: "Vierzig Lkw am Tag rollen an unsere Rampe; ungeprüft kommt nichts ins Regal.",
          tasks: ["Entladen mit dem Schubmaststapler", "Abgleich von Lieferschein und Ware"],
        },
        th: {
          name: "แผนกรับสินค้า",
          opening: "คลังสินค้าขนาด 18,000 ตารางเมตร รับรถเข้าเฉลี่ยวันละ 35 คัน",
          tasks: ["ขับรถโฟล์คลิฟท์ขึ้นลงสินค้า", "ตรวจนับสินค้ากับใบส่งของ"],
        },
      },
      {
        skills: ["Order picking"],
        en: {
          name: "Order Picking",
          opening:
            "Orders that arrive by four in the afternoon leave the house the same day. That works because the shelves are in order.",
          tasks: [
            "Pick orders with a scanner and pack them so that they arrive whole",
            "Help with the yearly stocktake",
          ],
        },
        de: {
          name: "Kommissionierung",
          opening: "Was bis 16 Uhr bestellt ist, verlässt unser Lager am selben Tag.",
          tasks: ["Kommissionieren mit Scanner und versandfertiges Verpacken", "Mithilfe bei der Inventur"],
        },
        th: {
          name: "แผนกจัดสินค้า",
          opening: "คลังสินค้าอีคอมเมิร์ซ ส่งออกวันละกว่า 9,000 กล่อง",
          tasks: ["หยิบและแพ็กสินค้าตามใบสั่งซื้อ", "ช่วยนับสต็อกประจำเดือน"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Warehouse Operative", Senior: "Warehouse Specialist", Lead: "Warehouse Shift Leader" },
        field: "a warehouse",
        tasks: [
          "Book every movement in the warehouse system",
          "Keep aisles free and loads below the line",
          "Report damage when you see it, not when it is found",
          "Lift with the aids we have: that is what they are for",
        ],
        leading: ["Plan 18 people across the zones", "Hold the five-minute meeting at the start of the shift"],
        needs: [
          "Forklift licence, or we send you on the course",
          "Reliable arrival at six o'clock",
          "Enough reading to follow a picking list",
        ],
      },
      de: {
        titles: { Junior: "Lagerhelfer", Mid: "Fachkraft für Lagerlogistik", Lead: "Schichtleitung Lager" },
        field: "im Lager",
        tasks: [
          "Buchung aller Bewegungen im Lagerverwaltungssystem",
          "Ordnung und Sicherheit in den Gängen",
          "Qualitätskontrolle vor dem Versand",
        ],
        leading: ["Einsatzplanung für 18 Mitarbeitende"],
        needs: [
          "Staplerschein oder Bereitschaft, ihn bei uns zu machen",
          "Zuverlässigkeit in Früh- und Spätschicht",
          "Grundkenntnisse in Deutsch",
        ],
      },
      th: {
        titles: { Junior: "พนักงานคลังสินค้า", Mid: "เจ้าหน้าที่คลังสินค้า", Lead: "หัวหน้ากะคลังสินค้า" },
        field: "งานคลังสินค้า",
        tasks: ["บันทึกการรับจ่ายในระบบ WMS", "จัดเรียงสินค้าแบบ FIFO", "ดูแลความสะอาดและความปลอดภัย"],
        leading: ["จัดกำลังคนและรายงานผลงานประจำกะ"],
        needs: ["วุฒิ ม.3 ขึ้นไป", "มีใบอนุญาตขับรถโฟล์คลิฟท์จะพิจารณาเป็นพิเศษ", "ทำงานเป็นกะได้"],
      },
    },
  },
  {
    employers: ["logistics"],
    pay: 37,
    skills: ["HGV driving", "Load securing"],
    areas: [
      {
        skills: ["Load securing"],
        en: {
          name: "Regional",
          opening: "You start from the same yard every morning and sleep in your own bed every night.",
          tasks: [
            "Deliver to 12 to 15 customers on a fixed round",
            "Use the tail lift and the pallet truck, not your back",
          ],
        },
        de: {
          name: "Nahverkehr",
          opening: "Sie starten jeden Morgen am selben Hof und schlafen jede Nacht zu Hause.",
          tasks: ["Belieferung von 12 bis 15 Kunden auf fester Tour", "Be- und Entladen mit Hebebühne"],
        },
        th: {
          name: "ประจำเส้นทางภาคกลาง",
          opening: "วิ่งงานไปกลับในวันเดียว รถปีใหม่ทุกคันและมีประกันชั้นหนึ่ง",
          tasks: ["ส่งสินค้าตามจุดที่กำหนด", "ตรวจสภาพรถก่อนออกทุกครั้ง"],
        },
      },
      {
        skills: ["HGV driving"],
        en: {
          name: "Long Distance",
          opening:
            "Refrigerated goods between five countries, one driver per cab, and dispatchers who have driven themselves.",
          tasks: ["Drive a 40-tonne articulated lorry with digital tachograph", "Watch temperature and papers"],
        },
        de: {
          name: "Fernverkehr",
          opening: "Kühltransporte in fünf Länder, feste Zugmaschine, und in der Disposition sitzen ehemalige Fahrer.",
          tasks: ["Fahren eines 40-Tonnen-Sattelzugs", "Kontrolle von Temperatur und Frachtpapieren"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "HGV Driver", Lead: "Driver Trainer" },
        field: "lorry driving",
        tasks: [
          "Check the vehicle before every trip",
          "Secure loads so that an emergency stop stays boring",
          "Be the face our customers know",
          "Keep to driving and rest times",
        ],
        leading: ["Ride along with new drivers in their first fortnight"],
        needs: [
          "Licence for articulated lorries and a driver qualification card",
          "Clean tachograph habits",
          "Friendly at the ramp, even after an hour of waiting",
        ],
      },
      de: {
        titles: { Mid: "Berufskraftfahrer", Lead: "Fahrertrainer" },
        field: "als Berufskraftfahrer",
        tasks: [
          "Abfahrtskontrolle",
          "Fachgerechte Ladungssicherung",
          "Freundlicher Kontakt zu den Kunden",
          "Einhaltung der Lenk- und Ruhezeiten",
        ],
        leading: ["Begleitung neuer Fahrer in den ersten zwei Wochen"],
        needs: [
          "Führerschein Klasse CE mit Schlüsselzahl 95",
          "Fahrerkarte",
          "Deutschkenntnisse für Papiere und Rampe",
        ],
      },
      th: {
        titles: { Mid: "พนักงานขับรถบรรทุก" },
        field: "การขับรถบรรทุก",
        tasks: ["ขับรถบรรทุก 10 ล้ออย่างปลอดภัย", "ดูแลเอกสารส่งสินค้า", "แจ้งปัญหารถทันที"],
        leading: ["สอนงานพนักงานขับรถใหม่"],
        needs: ["มีใบขับขี่ประเภท ท.2 ขึ้นไป", "ไม่ดื่มแอลกอฮอล์ก่อนและระหว่างทำงาน"],
      },
    },
  },
  {
    employers: ["logistics", "factory", "shop"],
    pay: 58,
    remote: 0.1,
    skills: ["Demand planning", "Inventory control", "Microsoft Excel", "SAP"],
    areas: [
      {
        skills: ["Procurement", "Supplier negotiation"],
        en: {
          name: "Purchasing",
          opening: "We buy from 140 suppliers, and we would rather know 100 of them well.",
          tasks: ["Negotiate yearly contracts and watch delivery dates", "Visit suppliers and look behind the sample"],
        },
        de: {
          name: "Einkauf",
          opening: "Wir kaufen bei 140 Lieferanten und würden lieber 100 davon richtig gut kennen.",
          tasks: ["Verhandlung von Jahresverträgen", "Lieferantenbewertung und Besuche vor Ort"],
        },
        th: {
          name: "จัดซื้อ",
          opening: "ฝ่ายจัดซื้อของเราดูแลผู้ขายกว่า 120 รายทั้งในและต่างประเทศ",
          tasks: ["เปรียบเทียบราคาและต่อรองเงื่อนไข", "ติดตามการส่งมอบให้ตรงเวลา"],
        },
      },
      {
        skills: ["Demand planning"],
        en: {
          name: "Supply Planning",
          opening: "Too much stock costs money, too little costs customers. You find the place between.",
          tasks: ["Build the monthly forecast with sales and production", "Set reorder points for 4,000 articles"],
        },
        de: {
          name: "Disposition",
          opening: "Zu viel Bestand kostet Geld, zu wenig kostet Kunden. Sie finden die Mitte.",
          tasks: ["Monatliche Bedarfsplanung mit Vertrieb und Produktion", "Pflege der Dispositionsparameter"],
        },
      },
      {
        skills: ["Freight forwarding", "Customs clearance"],
        en: {
          name: "Import and Export",
          opening: "Containers from Laem Chabang, air freight to Chicago and a customs rule that changed last night.",
          tasks: ["Book sea and air freight and follow it to the door", "Prepare customs declarations"],
        },
        de: {
          name: "Import und Export",
          opening:
            "Container aus Asien, Luftfracht nach Chicago und eine Zollvorschrift, die sich gestern geändert hat.",
          tasks: ["Buchung und Verfolgung von See- und Luftfracht", "Zollanmeldungen über ATLAS"],
        },
        th: {
          name: "นำเข้าและส่งออก",
          opening: "ดูแลการนำเข้าวัตถุดิบและส่งออกสินค้าไปกว่า 20 ประเทศ",
          tasks: ["จัดเตรียมเอกสารพิธีการศุลกากร", "ประสานงานสายเรือและชิปปิ้ง"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Supply Chain Assistant",
          Mid: "Supply Chain Specialist",
          Senior: "Senior Supply Chain Specialist",
          Lead: "Head of Supply Chain",
        },
        field: "supply chain work",
        tasks: [
          "Keep master data clean enough to be trusted",
          "Warn early when a delivery slips, and bring a plan B",
          "Report stock, service level and cost every month",
          "Work with the warehouse instead of above it",
        ],
        leading: ["Run the monthly planning meeting", "Choose carriers and hold them to their word"],
        needs: [
          "Vocational training or a degree in logistics, business or purchasing",
          "Spreadsheets you would show your colleagues",
          "Good written English",
        ],
      },
      de: {
        titles: { Junior: "Sachbearbeiter Logistik", Mid: "Supply-Chain-Spezialist", Lead: "Leitung Supply Chain" },
        field: "in Logistik oder Einkauf",
        tasks: [
          "Pflege der Stammdaten in SAP",
          "Terminverfolgung und Lösungen bei Engpässen",
          "Monatliches Berichtswesen zu Bestand und Lieferfähigkeit",
        ],
        leading: ["Leitung der monatlichen Planungsrunde"],
        needs: [
          "Kaufmännische Ausbildung oder Studium mit Schwerpunkt Logistik",
          "Sicherer Umgang mit Excel",
          "Gutes Englisch",
        ],
      },
      th: {
        titles: { Mid: "เจ้าหน้าที่ซัพพลายเชน", Lead: "ผู้จัดการซัพพลายเชน" },
        field: "งานจัดซื้อหรือโลจิสติกส์",
        tasks: ["วางแผนสต็อกให้เพียงพอต่อการขาย", "จัดทำรายงานประจำเดือนด้วย Excel", "ประสานงานฝ่ายผลิตและคลังสินค้า"],
        leading: ["บริหารทีมและงบประมาณ"],
        needs: ["วุฒิปริญญาตรี สาขาโลจิสติกส์หรือบริหารธุรกิจ", "สื่อสารภาษาอังกฤษได้ดี"],
      },
    },
  },
];
