/*
 * Holds wording and figures for factory, engineering and industrial safety jobs, plus interpreting
 * and welding, as one constant array with no logic of its own. An entry works on two levels: the
 * role carries employers, pay, shared skills and general texts per language, while its areas add a
 * narrower setting with extra skills, an opening and tasks. The two levels meet through shared
 * keys, since an area's "at" values come from its role's employers and its language keys also
 * occur in the role's texts. The import is type-only, so it is erased when compiled and the module
 * loads nothing at run time.
 */
import type { Role } from "../role";

/**
 * Coverage is uneven, so code reading an entry has to allow for gaps. Each role has en, de and th
 * texts, but an area may lack one: "Machine Design" has no th, the "Chinese" interpreting area no
 * de. Titles vary by language too: the CNC role names Mid, Senior and Lead in English, Mid and
 * Lead in German, only Mid in Thai. Areas without "at" name no particular employer. Area skills
 * can repeat role skills, so joining both lists for "Turning" yields "CNC machining" twice. The
 * readonly type blocks changes to the array at compile time only; nothing is frozen.
 */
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
  {
    employers: ["factory", "foodMaker"],
    pay: 36,
    untrained: true,
    skills: ["Machine operation", "Assembly line work", "Quality control", "Packing"],
    areas: [
      {
        at: ["factory"],
        skills: ["Assembly work"],
        en: {
          name: "Assembly",
          opening: "You build the part that clicks. Eleven others build the rest, and the radio is on.",
          tasks: ["Assemble parts by hand and with a screwdriver on a spring", "Check each piece before it moves on"],
        },
        de: {
          name: "Montage",
          opening: "Sie bauen das Teil, das klickt. Elf andere bauen den Rest, und das Radio läuft.",
          tasks: ["Montage von Baugruppen von Hand und mit dem Schrauber", "Sichtprüfung jedes Teils"],
        },
        th: {
          name: "ประกอบชิ้นส่วน มีหอพัก",
          opening: "โรงงานชิ้นส่วนรถยนต์ มีหอพักฟรี รถรับส่ง และค่ากะ",
          tasks: ["ประกอบชิ้นส่วนตามใบสั่งงาน", "ตรวจชิ้นงานด้วยสายตาก่อนส่งต่อ"],
        },
      },
      {
        at: ["foodMaker"],
        skills: ["Food production", "Packing"],
        en: {
          name: "Food Packing",
          opening: "Soup, sauces and jam for half the country, in early and late shifts that change every week.",
          tasks: ["Feed the filling line and pack what comes out", "Watch dates, labels and lids"],
        },
        de: {
          name: "Lebensmittel",
          opening: "Suppen, Saucen und Marmelade für das halbe Land, in Früh- und Spätschicht im Wechsel.",
          tasks: ["Bestücken der Abfüllanlage und Verpacken der Ware", "Kontrolle von Datum, Etikett und Deckel"],
        },
        th: {
          name: "บรรจุอาหาร รายวัน",
          opening: "โรงงานอาหารสำเร็จรูป จ่ายค่าแรงรายวัน ออกทุก 15 วัน มีรถรับส่ง",
          tasks: ["บรรจุและแพ็คสินค้าลงกล่อง", "ตรวจวันหมดอายุและฉลาก"],
        },
      },
      {
        at: ["factory"],
        skills: ["Machine operation"],
        en: {
          name: "Night Shift",
          opening: "Six machines hum through the night shift, and you hear it first when one of them is out of tune.",
          tasks: ["Load, start and watch injection moulding machines on nights", "Measure a sample every hour"],
        },
        de: {
          name: "Maschinen",
          opening: "Sechs Maschinen summen im Dreischichtbetrieb, und Sie hören zuerst, wenn eine falsch klingt.",
          tasks: ["Bestücken und Überwachen der Spritzgießmaschinen", "Stündliche Messung eines Musterteils"],
        },
        th: {
          name: "เดินเครื่องจักร มีหอพัก",
          opening: "โรงงานพลาสติก ทำงาน 3 กะ มีหอพักชายหญิงและโรงอาหาร",
          tasks: ["ป้อนวัตถุดิบและเฝ้าเครื่องฉีดพลาสติก", "วัดขนาดชิ้นงานทุกชั่วโมง"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Production Operative", Lead: "Production Line Leader" },
        field: "production",
        tasks: [
          "Stop the line when something is wrong: nobody will shout",
          "Wear the gear that protects ears, hands and feet",
          "Keep your place clean and hand it over as you would like to find it",
          "Change stations every two hours, so that it stays interesting",
        ],
        leading: ["Lead sixteen people, the output and the mood"],
        needs: [
          "No training needed: a colleague shows you everything for two weeks",
          "Ready for shift work",
          "Skilled with your hands and awake at six",
        ],
      },
      de: {
        titles: { Junior: "Produktionsmitarbeiter", Lead: "Schichtleitung Produktion" },
        field: "in der Produktion",
        tasks: [
          "Melden von Störungen und Mängeln",
          "Tragen der Schutzausrüstung",
          "Sauberkeit am Arbeitsplatz",
          "Übergabe an die nächste Schicht",
        ],
        leading: ["Führung von 16 Mitarbeitenden"],
        needs: ["Bereitschaft zur Schichtarbeit", "Handwerkliches Geschick", "Grundkenntnisse in Deutsch"],
      },
      th: {
        titles: { Junior: "พนักงานฝ่ายผลิต", Lead: "หัวหน้าไลน์ผลิต" },
        field: "งานผลิต",
        tasks: ["ทำงานตามมาตรฐานและเป้าการผลิต", "สวมอุปกรณ์ป้องกันตลอดเวลา", "ทำ 5ส. บริเวณที่ทำงาน"],
        leading: ["ดูแลกำลังคนและยอดผลิตประจำกะ"],
        needs: ["ชายหรือหญิง อายุ 18 ปีขึ้นไป", "ไม่จำกัดวุฒิ", "เข้ากะและทำโอทีได้"],
      },
    },
  },
  {
    employers: ["factory", "builder"],
    pay: 56,
    skills: ["Occupational safety", "Risk assessment", "First aid", "Training delivery"],
    areas: [
      {
        at: ["factory"],
        skills: ["Machinery Directive"],
        en: {
          name: "Manufacturing",
          opening: "Our last accident was a cut thumb 214 days ago. You want to see a year.",
          tasks: [
            "Assess risks at machines together with the people who run them",
            "Find out why something nearly happened",
          ],
        },
        de: {
          name: "Produktion",
          opening:
            "Unser letzter Unfall war ein Schnitt in den Daumen, vor 214 Tagen. Sie wollen ein ganzes Jahr schaffen.",
          tasks: ["Gefährdungsbeurteilungen an Maschinen und Anlagen", "Untersuchung von Beinaheunfällen"],
        },
        th: {
          name: "โรงงาน",
          opening: "โรงงานพนักงาน 800 คน ตั้งเป้าปลอดอุบัติเหตุครบ 1 ปี",
          tasks: ["ประเมินความเสี่ยงและตรวจความปลอดภัยประจำวัน", "สอบสวนอุบัติเหตุและส่งรายงาน จป.ว."],
        },
      },
      {
        at: ["builder"],
        skills: ["Working at height"],
        en: {
          name: "Construction Sites",
          opening: "Four sites, 300 people at height and one rule: nobody goes up before you have looked.",
          tasks: ["Inspect scaffolds, edges and lifting gear", "Give the ten-minute talk on Monday mornings"],
        },
        de: {
          name: "Baustellen",
          opening:
            "Vier Baustellen, 300 Menschen in der Höhe und eine Regel: Niemand steigt hinauf, bevor Sie geschaut haben.",
          tasks: ["Begehung von Gerüsten, Absturzkanten und Kranen", "Unterweisungen am Montagmorgen"],
        },
        th: {
          name: "งานก่อสร้าง",
          opening: "ประจำโครงการก่อสร้างอาคารสูง 32 ชั้น มีค่าไซต์งานและที่พัก",
          tasks: ["ตรวจนั่งร้านและอุปกรณ์ยกก่อนใช้งาน", "จัดประชุมความปลอดภัยทุกเช้า"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Health and Safety Officer", Lead: "Health and Safety Manager" },
        field: "occupational safety",
        tasks: [
          "Train people so that they remember it on Friday",
          "Keep the records an inspector asks for",
          "Plan the evacuation drill and time it",
          "Buy protective gear that people are willing to wear",
        ],
        leading: ["Report to the board on risks and what they cost"],
        needs: [
          "A recognised qualification in occupational safety",
          "You can say no to a deadline and stay friendly",
          "Confident writer of short reports",
        ],
      },
      de: {
        titles: { Mid: "Fachkraft für Arbeitssicherheit", Lead: "Leitung Arbeitssicherheit" },
        field: "im Arbeitsschutz",
        tasks: [
          "Unterweisungen, die im Gedächtnis bleiben",
          "Dokumentation für Behörde und Berufsgenossenschaft",
          "Planung der Räumungsübungen",
        ],
        leading: ["Bericht an die Geschäftsführung"],
        needs: [
          "Ausbildung zur Fachkraft für Arbeitssicherheit",
          "Technischer Hintergrund als Ingenieur, Techniker oder Meister",
          "Überzeugendes Auftreten",
        ],
      },
      th: {
        titles: { Mid: "เจ้าหน้าที่ความปลอดภัย จป.วิชาชีพ", Lead: "ผู้จัดการฝ่ายความปลอดภัย" },
        field: "งานความปลอดภัย",
        tasks: ["อบรมความปลอดภัยให้พนักงานใหม่", "จัดซ้อมดับเพลิงและอพยพหนีไฟ", "ดูแลอุปกรณ์ป้องกันส่วนบุคคล"],
        leading: ["วางระบบความปลอดภัยและงบประมาณ"],
        needs: ["วุฒิปริญญาตรีอาชีวอนามัยและความปลอดภัย", "ขึ้นทะเบียน จป.วิชาชีพ ได้ทันที"],
      },
    },
  },
  {
    employers: ["factory", "hospital"],
    pay: 48,
    skills: ["Interpreting", "Consecutive interpreting", "Translation", "Intercultural skills"],
    areas: [
      {
        at: ["factory"],
        skills: ["Technical documentation"],
        en: {
          name: "Chinese",
          opening:
            "The engineers who set up our new line come from Suzhou, and our fitters do not. You stand between them.",
          tasks: ["Interpret on the shop floor and in meetings", "Translate manuals and drawings into plain words"],
        },
        th: {
          name: "ภาษาจีน",
          opening: "ทีมวิศวกรจากจีน 12 คนกำลังติดตั้งสายการผลิตใหม่ ต้องการคนกลางที่สื่อสารได้ทั้งสองฝ่าย",
          tasks: ["แปลภาษาจีนหน้างานและในห้องประชุม", "แปลคู่มือเครื่องจักรและเอกสารการผลิต"],
        },
      },
      {
        at: ["factory"],
        skills: ["Quality assurance"],
        en: {
          name: "Japanese",
          opening:
            "Our plant manager is from Nagoya and likes to ask why five times. You ask it in the other language.",
          tasks: ["Interpret for the plant manager every day", "Write minutes in both languages"],
        },
        th: {
          name: "ภาษาญี่ปุ่น",
          opening: "โรงงานญี่ปุ่น ผู้บริหารชาวญี่ปุ่น 4 ท่าน มีค่าภาษาแยกตามระดับ N1 ถึง N3",
          tasks: ["แปลให้ผู้บริหารในการประชุมประจำวัน", "แปลรายงานคุณภาพและอีเมลถึงบริษัทแม่"],
        },
      },
      {
        at: ["hospital"],
        skills: ["Empathy"],
        en: {
          name: "Hospital",
          opening: "People should hear bad news and good news in a language they dream in.",
          tasks: ["Interpret between doctors, patients and families", "Say everything that was said, and nothing else"],
        },
        de: {
          name: "Krankenhaus",
          opening: "Schlechte wie gute Nachrichten sollen Menschen in der Sprache hören, in der sie träumen.",
          tasks: ["Dolmetschen zwischen Ärzten, Patienten und Angehörigen", "Übertragung von Aufklärungsbögen"],
        },
        th: {
          name: "โรงพยาบาล",
          opening: "ดูแลผู้ป่วยต่างชาติเดือนละกว่า 900 ราย ทำงานกับทีมแพทย์และการเงิน",
          tasks: ["แปลให้ผู้ป่วยและแพทย์ในห้องตรวจ", "ช่วยผู้ป่วยกรอกเอกสารและประสานงานประกัน"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Interpreter", Senior: "Senior Interpreter" },
        field: "interpreting",
        tasks: [
          "Prepare the terms before the meeting",
          "Explain a custom where words alone would mislead",
          "Keep a glossary that others can use",
          "Stay neutral when it gets loud",
        ],
        leading: ["Check translations and guide new interpreters"],
        needs: [
          "Two languages at a level where jokes work",
          "A certificate or proof of practice",
          "Absolute discretion",
        ],
      },
      de: {
        titles: { Mid: "Dolmetscher" },
        field: "im Dolmetschen",
        tasks: ["Vorbereitung der Fachbegriffe", "Pflege eines Glossars", "Neutralität, auch wenn es laut wird"],
        leading: ["Anleitung neuer Kolleginnen und Kollegen"],
        needs: [
          "Zwei Sprachen auf muttersprachlichem Niveau, etwa Arabisch, Türkisch oder Ukrainisch",
          "Verschwiegenheit",
        ],
      },
      th: {
        titles: { Mid: "ล่าม", Senior: "ล่ามอาวุโส" },
        field: "งานล่าม",
        tasks: ["เตรียมคำศัพท์เทคนิคก่อนประชุม", "ประสานงานระหว่างฝ่ายไทยและต่างชาติ"],
        leading: ["ตรวจงานแปลและสอนงาน"],
        needs: ["มีผลสอบวัดระดับภาษา", "มีประสบการณ์ในโรงงานหรือโรงพยาบาลจะพิจารณาเป็นพิเศษ"],
      },
    },
  },
  {
    employers: ["factory", "builder"],
    pay: 44,
    skills: ["Welding", "MIG welding", "TIG welding", "Technical drawings"],
    areas: [
      {
        skills: ["MIG welding"],
        en: {
          name: "",
          opening: "A bridge railing, a tank, a stair for a lighthouse: no two weeks smell the same.",
          tasks: ["Weld steel and stainless steel to the drawing", "Grind and check your own seams"],
        },
        de: {
          name: "",
          opening: "Ein Brückengeländer, ein Tank, eine Treppe für den Leuchtturm: Keine zwei Wochen sind gleich.",
          tasks: ["Schweißen von Stahl und Edelstahl nach Zeichnung", "Schleifen und Prüfen der eigenen Nähte"],
        },
        th: {
          name: "",
          opening: "งานเชื่อมโครงสร้างเหล็กและสแตนเลส มีค่าฝีมือและโอทีทุกวัน",
          tasks: ["เชื่อมชิ้นงานตามแบบ", "เจียรและตรวจแนวเชื่อม"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Trainee Welder", Mid: "Welder" },
        field: "welding",
        tasks: [
          "Read the drawing and prepare the edges",
          "Wear mask, gloves and sleeves every time",
          "Keep the fire blanket where you can reach it",
        ],
        leading: ["Approve seams and train new welders"],
        needs: ["A welding certificate, or a test piece you are proud of", "Steady hands"],
      },
      de: {
        titles: { Mid: "Schweißer" },
        field: "im Schweißen",
        tasks: ["Vorbereitung der Schweißkanten", "Einhaltung des Brandschutzes", "Dokumentation der Nähte"],
        leading: ["Freigabe der Nähte"],
        needs: ["Gültige Schweißerprüfung", "Sicheres Lesen von Zeichnungen"],
      },
      th: {
        titles: { Mid: "ช่างเชื่อม" },
        field: "งานเชื่อม",
        tasks: ["สวมหน้ากากและถุงมือทุกครั้ง", "ดูแลตู้เชื่อมและอุปกรณ์"],
        leading: ["สอนงานช่างใหม่"],
        needs: ["เชื่อมไฟฟ้าหรืออาร์กอนได้", "อ่านแบบได้"],
      },
    },
  },
];
