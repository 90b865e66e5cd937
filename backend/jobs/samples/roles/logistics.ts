/*
 * Supplies fixed wording and figures for jobs in warehousing, haulage, purchasing, deliveries,
 * post, rail and buses, in English, German and mostly also Thai. It is pure data: one constant
 * array with no functions, built once when the module loads. Each role has two layers of text:
 * `areas` holds the wording for one branch of the work, while `texts` holds titles, tasks and
 * needs shared by all its areas. Both layers are keyed by language, so a text in one language
 * draws on the same key in each. The import is type-only and vanishes on compilation, so this
 * module adds no runtime dependency on `../role`.
 */
import type { Role } from "../role";

/**
 * Thai is optional at both levels: "Long Distance" has no `th` though its role's `texts` does,
 * while the "Career Changers" role has none in either place. Languages are written separately, not
 * translated: Goods-In names forty lorries a day in English but 35 in Thai. `titles` is partial
 * and differs by language, as the warehouse role has `Senior` only in English and `Junior` only in
 * German and Thai. Area `skills` may repeat a role skill ("Order picking") or add one ("Forklift
 * driving"), so joining both lists can give duplicates. Values in `at` also appear in that role's
 * `employers`. `readonly` guards the array at compile time only.
 */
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
  {
    employers: ["logistics", "delivery"],
    pay: 35,
    untrained: true,
    skills: ["Van driving", "Parcel delivery", "Route planning", "Customer service"],
    areas: [
      {
        skills: ["Parcel delivery"],
        en: {
          name: "Parcels",
          opening: "A hundred and ten parcels, one part of town, and customers who soon know your name.",
          tasks: ["Load the van in the order of the round", "Deliver parcels to the door, not over the fence"],
        },
        de: {
          name: "Pakete",
          opening: "110 Pakete, ein fester Stadtteil und Menschen, die bald Ihren Namen kennen.",
          tasks: ["Beladen des Transporters in der Reihenfolge der Tour", "Zustellung der Pakete an der Haustür"],
        },
        th: {
          name: "พัสดุ",
          opening: "ส่งพัสดุวันละ 80 ถึง 100 ชิ้น เขตใกล้บ้าน มีค่าเที่ยวและค่าน้ำมัน",
          tasks: ["เรียงพัสดุตามเส้นทางและส่งถึงมือลูกค้า", "เก็บเงินปลายทางและส่งยอดทุกเย็น"],
        },
      },
      {
        at: ["logistics"],
        skills: ["Van driving"],
        en: {
          name: "Van",
          opening: "Shops order until noon and have their goods by five. In between there is you.",
          tasks: ["Deliver goods to shops and workshops in town", "Get a signature and bring back the empties"],
        },
        de: {
          name: "Transporter",
          opening: "Läden bestellen bis mittags und haben die Ware um fünf. Dazwischen fahren Sie.",
          tasks: ["Belieferung von Läden und Werkstätten im Stadtgebiet", "Mitnahme von Leergut und Retouren"],
        },
        th: {
          name: "รถกระบะ",
          opening: "ส่งสินค้าให้ร้านค้าในเขตกรุงเทพฯ และปริมณฑล ใช้รถบริษัทหรือนำรถกระบะมาเองก็ได้",
          tasks: ["ขับรถกระบะส่งสินค้าตามใบงาน", "ตรวจนับสินค้ากับลูกค้าและเก็บเอกสาร"],
        },
      },
      {
        at: ["delivery"],
        skills: ["Customer service"],
        en: {
          name: "Food and Groceries",
          opening: "Groceries by day and hot dinners in the evenings, by e-bike or small van.",
          tasks: ["Bring groceries up to the kitchen table", "Keep hot food hot and ice cream cold"],
        },
        de: {
          name: "Lebensmittel",
          opening: "Tagsüber Lebensmittel, abends warmes Essen, mit E-Bike oder kleinem Transporter.",
          tasks: ["Lieferung von Einkäufen bis an die Wohnungstür", "Einhaltung der Kühlkette"],
        },
        th: {
          name: "อาหาร",
          opening: "ส่งอาหารด้วยมอเตอร์ไซค์ เลือกช่วงเวลาได้ รายได้ทุกวัน",
          tasks: ["รับอาหารจากร้านและส่งให้ลูกค้าตรงเวลา", "ดูแลกล่องเก็บความร้อนให้สะอาด"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Delivery Driver", Lead: "Delivery Driver Team Leader" },
        field: "deliveries",
        tasks: [
          "Check tyres, lights and fuel before you leave",
          "Ring twice and write a card people can read",
          "Drive so that children may play in the street",
          "Report damage the same day",
        ],
        leading: ["Plan the rounds of twenty drivers"],
        needs: [
          "Driving licence for cars",
          "You find your way without an argument with the satnav",
          "Strong enough for a box of wine on the third floor",
        ],
      },
      de: {
        titles: { Junior: "Auslieferungsfahrer", Lead: "Teamleiter Auslieferungsfahrer" },
        field: "in der Auslieferung",
        tasks: [
          "Fahrzeugkontrolle vor der Abfahrt",
          "Freundlicher Kontakt zur Kundschaft",
          "Rücksichtsvolles Fahren",
          "Abrechnung am Ende der Tour",
        ],
        leading: ["Tourenplanung für 20 Fahrer"],
        needs: ["Führerschein Klasse B", "Ortskenntnis oder ein guter Orientierungssinn", "Körperliche Fitness"],
      },
      th: {
        titles: { Junior: "พนักงานขับรถส่งของ", Lead: "หัวหน้าพนักงานขับรถส่งของ" },
        field: "งานขับรถส่งของ",
        tasks: ["ตรวจสภาพรถก่อนออกงาน", "พูดจาสุภาพกับลูกค้า", "รายงานปัญหาให้หัวหน้าทันที"],
        leading: ["จัดเส้นทางและดูแลพนักงานขับรถ"],
        needs: ["มีใบขับขี่รถยนต์หรือรถจักรยานยนต์", "รู้เส้นทางในพื้นที่", "ไม่จำกัดวุฒิ"],
      },
    },
  },
  {
    employers: ["delivery"],
    pay: 37,
    untrained: true,
    partTime: 0.3,
    skills: ["Postal delivery", "Mail handling", "Reliability"],
    areas: [
      {
        skills: ["Postal delivery"],
        en: {
          name: "Letters",
          opening: "Nine hundred letterboxes, four dogs, three of them friendly, and home by early afternoon.",
          tasks: ["Sort your round in the morning and deliver it by two", "Redirect mail for people who have moved"],
        },
        de: {
          name: "Briefe",
          opening: "900 Briefkästen, vier Hunde, davon drei freundlich, und am frühen Nachmittag Feierabend.",
          tasks: ["Sortieren der Post am Morgen und Zustellung bis 14 Uhr", "Bearbeitung von Nachsendeaufträgen"],
        },
        th: {
          name: "นำจ่าย",
          opening: "นำจ่ายจดหมายและพัสดุในเขตเดียวทุกวัน หยุดวันอาทิตย์",
          tasks: ["คัดแยกจดหมายตอนเช้าและนำจ่ายตามบ้าน", "ให้ผู้รับเซ็นรับจดหมายลงทะเบียน"],
        },
      },
      {
        skills: ["Mail handling"],
        en: {
          name: "Evening Sorting",
          opening: "Between six and ten in the evening 200,000 letters find their town, most of them by machine.",
          tasks: ["Feed the sorting machines and clear the trays", "Read the addresses that no machine can"],
        },
        de: {
          name: "Briefzentrum abends",
          opening: "Zwischen 18 und 22 Uhr finden 200.000 Briefe ihre Stadt, die meisten per Maschine.",
          tasks: ["Bestücken der Sortiermaschinen", "Lesen der Adressen, die keine Maschine lesen kann"],
        },
        th: {
          name: "ศูนย์คัดแยก",
          opening: "ศูนย์คัดแยกพัสดุวันละ 50,000 ชิ้น มีกะเช้าและกะบ่าย",
          tasks: ["คัดแยกพัสดุตามรหัสไปรษณีย์", "ยิงบาร์โค้ดและจัดขึ้นรถ"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Postal Worker", Lead: "Delivery Office Manager" },
        field: "postal work",
        tasks: [
          "Keep letters dry and private",
          "Scan registered mail so that it can be followed",
          "Find out what an unreadable address was meant to be",
          "Carry parcels as if the sender were watching",
        ],
        leading: ["Plan rounds and holidays for a team of thirty"],
        needs: ["Good on your feet", "You can read handwriting", "Reliable in the week before Christmas too"],
      },
      de: {
        titles: { Junior: "Postbote", Lead: "Leitung Zustellstützpunkt" },
        field: "in der Postzustellung",
        tasks: [
          "Wahrung des Briefgeheimnisses",
          "Erfassen von Einschreiben mit dem Scanner",
          "Sorgfältiger Umgang mit Paketen",
        ],
        leading: ["Planung der Bezirke und Urlaube für 30 Mitarbeitende"],
        needs: [
          "Gut zu Fuß",
          "Zuverlässigkeit, auch in der Woche vor Weihnachten",
          "Deutsch, um Adressen sicher zu lesen",
        ],
      },
      th: {
        titles: { Junior: "พนักงานไปรษณีย์" },
        field: "งานไปรษณีย์",
        tasks: ["รักษาจดหมายไม่ให้เปียกหรือเสียหาย", "บันทึกข้อมูลพัสดุในระบบ"],
        leading: ["ดูแลทีมนำจ่าย"],
        needs: ["วุฒิ ม.6 ขึ้นไป", "ขยัน ตรงต่อเวลา"],
      },
    },
  },
  {
    employers: ["railway"],
    pay: 54,
    skills: ["Train driving", "Attention to detail", "Reliability"],
    areas: [
      {
        skills: ["Train driving"],
        en: {
          name: "Regional Trains",
          opening: "Four hundred people sit behind you and read. That is how well you drive.",
          tasks: ["Drive regional trains by timetable and signal", "Speak to passengers when the train stands still"],
        },
        de: {
          name: "Regionalverkehr",
          opening: "Hinter Ihnen sitzen 400 Menschen und lesen. So ruhig fahren Sie.",
          tasks: ["Fahren von Regionalzügen nach Fahrplan und Signal", "Durchsagen bei Verspätungen"],
        },
        th: {
          name: "รถไฟฟ้า",
          opening: "เดินรถไฟฟ้าชานเมือง 23 สถานี ทำงานเป็นกะ มีรถรับส่งกะเช้า",
          tasks: ["ขับรถไฟฟ้าตามตารางเดินรถและสัญญาณ", "ตรวจความพร้อมของขบวนก่อนให้บริการ"],
        },
      },
      {
        skills: ["Load securing"],
        en: {
          name: "Freight Trains",
          opening: "Six hundred metres of grain, cars and timber roll behind you, mostly while others sleep.",
          tasks: ["Drive freight trains by day and night", "Couple the locomotive and test the brakes"],
        },
        de: {
          name: "Güterverkehr",
          opening: "Hinter Ihnen rollen 600 Meter Getreide, Autos und Holz, meist während andere schlafen.",
          tasks: ["Fahren von Güterzügen bei Tag und Nacht", "Kuppeln der Lok und Bremsprobe"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Train Driver", Lead: "Lead Train Driver" },
        field: "train driving",
        tasks: [
          "Write down what was unusual, however small",
          "Report faults on line and vehicle",
          "Keep to speeds and rest times",
          "Learn each route until you know it in fog",
        ],
        leading: ["Ride with your drivers and go through what happened"],
        needs: [
          "Fit by the railway doctor's standards, eyes and ears included",
          "You can concentrate when nothing happens",
          "Early, late and night shifts",
        ],
      },
      de: {
        titles: { Mid: "Lokführer", Lead: "Gruppenleiter Triebfahrzeugführer" },
        field: "als Triebfahrzeugführer",
        tasks: [
          "Führen des Übergabebuchs",
          "Meldung von Störungen an Strecke und Fahrzeug",
          "Einhaltung der Geschwindigkeiten und Ruhezeiten",
        ],
        leading: ["Begleitfahrten und Schulung"],
        needs: [
          "Tauglichkeit nach bahnärztlicher Untersuchung",
          "Bereitschaft zum Schichtdienst",
          "Deutschkenntnisse auf Niveau B2",
        ],
      },
      th: {
        titles: { Mid: "พนักงานขับรถไฟฟ้า" },
        field: "งานเดินรถ",
        tasks: ["ประกาศแจ้งผู้โดยสารเมื่อรถล่าช้า", "รายงานเหตุขัดข้องต่อศูนย์ควบคุม"],
        leading: ["สอนงานพนักงานขับรถใหม่"],
        needs: ["วุฒิ ปวส. หรือปริญญาตรีทุกสาขา", "สายตาปกติ ตาไม่บอดสี", "ทำงานเป็นกะได้"],
      },
    },
  },
  {
    employers: ["railway"],
    pay: 42,
    untrained: true,
    skills: ["Train driving", "Willingness to learn", "Attention to detail"],
    areas: [
      {
        skills: ["Train driving"],
        en: {
          name: "Career Changers",
          opening: "Our last course had a baker, a teacher and two soldiers in it. All of them drive trains today.",
          tasks: [
            "Learn signals, brakes and rules for eleven months on full pay",
            "Drive with an instructor beside you until both of you are sure",
          ],
        },
        de: {
          name: "Quereinstieg",
          opening: "Im letzten Kurs saßen ein Bäcker, eine Lehrerin und zwei Soldaten. Heute fahren alle.",
          tasks: [
            "Elf Monate Schulung in Theorie und auf der Strecke, vom ersten Tag an bezahlt",
            "Übungsfahrten mit erfahrenen Kolleginnen und Kollegen",
          ],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Trainee Train Driver" },
        field: "any trade",
        tasks: [
          "Learn the routes until you know them in fog",
          "Pass the examination with the help of your group",
          "Get to know workshop and control room",
        ],
        leading: [],
        needs: [
          "Any trade behind you, or three years of work",
          "Fit by the railway doctor's standards, eyes and ears included",
          "Early, late and night shifts after the course",
        ],
      },
      de: {
        titles: { Junior: "Lokführer" },
        field: "in einem beliebigen Beruf",
        tasks: [
          "Erlernen von Strecken und Signalen",
          "Vorbereitung auf die Prüfung in der Gruppe",
          "Einblick in Werkstatt und Leitstelle",
        ],
        leading: [],
        needs: [
          "Ein Beruf Ihrer Wahl, Vorkenntnisse bei der Bahn brauchen Sie nicht",
          "Tauglichkeit nach bahnärztlicher Untersuchung",
          "Deutschkenntnisse auf Niveau B2",
        ],
      },
    },
  },
  {
    employers: ["railway", "council"],
    pay: 41,
    skills: ["Bus driving", "Customer service", "Reliability"],
    areas: [
      {
        skills: ["Bus driving"],
        en: {
          name: "",
          opening: "Route 14 has 31 stops, one steep hill and a lady who brings you biscuits on Fridays.",
          tasks: [
            "Drive your route safely and close to the timetable",
            "Help people with prams and wheelchairs aboard",
          ],
        },
        de: {
          name: "",
          opening: "Die Linie 14 hat 31 Haltestellen, einen steilen Berg und eine Dame, die freitags Kekse bringt.",
          tasks: ["Fahren im Linienverkehr nach Fahrplan", "Hilfe beim Einsteigen mit Kinderwagen und Rollstuhl"],
        },
        th: {
          name: "",
          opening: "เดินรถโดยสารในเมือง มีกะเช้าและกะบ่าย รถปรับอากาศทุกคัน",
          tasks: ["ขับรถโดยสารตามเส้นทางและเวลา", "ดูแลความปลอดภัยของผู้โดยสาร"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Bus Driver" },
        field: "driving buses",
        tasks: [
          "Check doors, lights and mirrors before you leave",
          "Answer the same question kindly forty times",
          "Report road works and near misses",
        ],
        leading: ["Ride with new drivers"],
        needs: ["Bus licence, or a car licence and our paid training", "Early and late shifts"],
      },
      de: {
        titles: { Mid: "Busfahrer" },
        field: "als Busfahrer",
        tasks: ["Abfahrtskontrolle", "Verkauf und Kontrolle von Fahrkarten", "Freundliche Auskunft"],
        leading: ["Begleitung neuer Fahrer"],
        needs: ["Führerschein Klasse D, den wir auf Wunsch bezahlen", "Bereitschaft zum Schichtdienst"],
      },
      th: {
        titles: { Mid: "พนักงานขับรถโดยสาร" },
        field: "งานขับรถโดยสาร",
        tasks: ["ตรวจสภาพรถก่อนออกเดินรถ", "พูดจาสุภาพกับผู้โดยสาร"],
        leading: ["สอนงานพนักงานใหม่"],
        needs: ["มีใบขับขี่ประเภท ท.2 ขึ้นไป", "ไม่มีประวัติเมาแล้วขับ"],
      },
    },
  },
];
