import type { Role } from "../role";

/** Working for one person at a time: hair, children, clothes, glasses. */
export const PERSONAL: readonly Role[] = [
  {
    employers: ["salon"],
    pay: 33,
    skills: ["Hairdressing", "Haircutting", "Customer advice"],
    areas: [
      {
        skills: ["Hair colouring", "Balayage"],
        en: {
          name: "",
          opening: "Eight chairs, 45 minutes for a cut, and regulars who come for the conversation too.",
          tasks: [
            "Cut, colour and style hair for women, men and children",
            "Say honestly what will suit and what will not",
          ],
        },
        de: {
          name: "",
          opening: "Acht Plätze, 45 Minuten für einen Schnitt und Stammkundschaft, die auch zum Reden kommt.",
          tasks: [
            "Schneiden, Färben und Stylen für Damen, Herren und Kinder",
            "Ehrliche Beratung zu Schnitt und Farbe",
          ],
        },
        th: {
          name: "",
          opening: "ร้านทำผม 8 เก้าอี้ ลูกค้าประจำเยอะ มีเงินเดือนและค่าคอมมิชชัน",
          tasks: ["ตัด สระ ไดร์ และทำสีผม", "แนะนำทรงผมที่เหมาะกับลูกค้า"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Junior Hair Stylist", Mid: "Hairdresser", Lead: "Salon Manager" },
        field: "a salon",
        tasks: [
          "Do a skin test before each new colour",
          "Keep your chair, brushes and scissors clean",
          "Book the next appointment before people leave",
          "Show trainees how to wash hair without wetting a collar",
        ],
        leading: ["Plan appointments, stock and the team's training"],
        needs: ["Completed training as a hairdresser", "Steady hands and good company", "Saturdays, in turn"],
      },
      de: {
        titles: { Junior: "Jungfriseur", Mid: "Friseur", Lead: "Salonleiter" },
        field: "im Salon",
        tasks: [
          "Terminplanung",
          "Pflege von Arbeitsplatz und Werkzeug",
          "Verkauf von Pflegeprodukten ohne Druck",
          "Anleitung der Auszubildenden",
        ],
        leading: ["Leitung des Teams und Einkauf"],
        needs: [
          "Abgeschlossene Ausbildung als Friseur",
          "Freude am Umgang mit Menschen",
          "Bereitschaft zur Samstagsarbeit im Wechsel",
        ],
      },
      th: {
        titles: { Junior: "ผู้ช่วยช่างทำผม", Mid: "ช่างทำผม", Lead: "ผู้จัดการร้านทำผม" },
        field: "งานทำผม",
        tasks: ["ดูแลความสะอาดของอุปกรณ์", "นัดหมายลูกค้าครั้งต่อไป"],
        leading: ["ดูแลทีมช่างและสต็อกสินค้า"],
        needs: ["ผ่านการอบรมหลักสูตรช่างทำผม", "มีใจรักบริการ"],
      },
    },
  },
  {
    employers: ["salon"],
    pay: 33,
    skills: ["Barbering", "Haircutting", "Customer service"],
    areas: [
      {
        skills: ["Barbering"],
        en: {
          name: "",
          opening: "No appointments, good music, and a queue on Saturdays that goes round the corner.",
          tasks: ["Cut hair and fade it cleanly with clippers and scissors", "Trim beards and shave with a hot towel"],
        },
        de: {
          name: "",
          opening: "Keine Termine, gute Musik und samstags eine Schlange bis um die Ecke.",
          tasks: ["Herrenhaarschnitte mit Schere und Maschine", "Bartpflege und Nassrasur"],
        },
        th: {
          name: "",
          opening: "ร้านบาร์เบอร์สไตล์วินเทจ แบ่งเปอร์เซ็นต์รายวัน มีลูกค้าตลอด",
          tasks: ["ตัดผมชายและไล่เฟด", "โกนหนวดและแต่งเครา"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Barber", Lead: "Master Barber" },
        field: "barbering",
        tasks: [
          "Clean blades and combs after every customer",
          "Listen first: a trim is not a crop",
          "Sweep up between cuts",
        ],
        leading: ["Teach fades and shaves to new barbers"],
        needs: ["Barber training or a portfolio of your cuts", "Good on your feet for a day"],
      },
      de: {
        titles: { Mid: "Barber", Lead: "Friseurmeister Herrensalon" },
        field: "im Herrensalon",
        tasks: ["Desinfektion der Werkzeuge nach jedem Kunden", "Zuhören, dann schneiden"],
        leading: ["Schulung des Teams"],
        needs: ["Ausbildung als Friseur oder Praxis im Barbershop", "Gepflegtes Auftreten"],
      },
      th: {
        titles: { Mid: "ช่างตัดผมชาย" },
        field: "งานตัดผมชาย",
        tasks: ["ฆ่าเชื้ออุปกรณ์หลังใช้ทุกครั้ง", "พูดคุยกับลูกค้าอย่างเป็นกันเอง"],
        leading: ["สอนงานช่างใหม่"],
        needs: ["ตัดผมชายได้หลายทรง", "ตรงต่อเวลา"],
      },
    },
  },
  {
    employers: ["household"],
    pay: 35,
    untrained: true,
    partTime: 0.4,
    skills: ["Childcare", "First aid", "Meal assistance", "Reliability"],
    areas: [
      {
        skills: ["Childcare"],
        en: {
          name: "Live-in",
          opening: "Two children of three and six, a room with its own bathroom, and parents who are home at six.",
          tasks: [
            "Take the children to school and nursery and fetch them again",
            "Cook their tea and read the last chapter",
          ],
        },
        de: {
          name: "mit Unterkunft",
          opening:
            "Zwei Kinder, drei und sechs Jahre alt, ein Zimmer mit eigenem Bad und Eltern, die um 18 Uhr zu Hause sind.",
          tasks: ["Bringen und Abholen der Kinder", "Zubereitung kleiner Mahlzeiten und Vorlesen am Abend"],
        },
        th: {
          name: "อยู่ประจำ",
          opening: "ดูแลน้องวัย 2 ขวบ มีห้องพักส่วนตัวและวันหยุดสัปดาห์ละ 1 วัน",
          tasks: ["อาบน้ำ ป้อนข้าว และพาน้องเข้านอน", "เล่นและอ่านนิทานให้น้องฟัง"],
        },
      },
      {
        skills: ["Childcare"],
        en: {
          name: "After School",
          opening: "Three afternoons a week with twins of eight who know every dinosaur.",
          tasks: ["Meet the children at the school gate", "Sit beside the homework without doing it"],
        },
        de: {
          name: "Nachmittage",
          opening: "Drei Nachmittage in der Woche mit achtjährigen Zwillingen, die jeden Dinosaurier kennen.",
          tasks: ["Abholen der Kinder von der Schule", "Begleitung bei den Hausaufgaben"],
        },
        th: {
          name: "ไปเช้าเย็นกลับ",
          opening: "ดูแลน้องวัย 10 เดือนที่บ้าน จันทร์ถึงศุกร์ ไปเช้าเย็นกลับ",
          tasks: ["ชงนม เปลี่ยนผ้าอ้อม และกล่อมนอน", "ซักผ้าเด็กและล้างขวดนม"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Nanny" },
        field: "looking after children",
        tasks: [
          "Go out every day, whatever the weather",
          "Keep the children's rooms and clothes in order with them",
          "Tell the parents how the day was, the tears included",
          "Arrange play dates and remember birthdays",
        ],
        leading: [],
        needs: [
          "You like children and can wait for them",
          "First aid for children, or we book the course",
          "A reference from another family is welcome",
          "Clean criminal record check",
        ],
      },
      de: {
        titles: { Junior: "Kinderfrau" },
        field: "in der Kinderbetreuung",
        tasks: [
          "Spielen und Toben im Freien, bei jedem Wetter",
          "Ordnung im Kinderzimmer, gemeinsam mit den Kindern",
          "Kurzer Bericht an die Eltern am Abend",
        ],
        leading: [],
        needs: [
          "Geduld und Freude an Kindern",
          "Erste-Hilfe-Kurs am Kind, gern auf unsere Kosten",
          "Erweitertes Führungszeugnis",
        ],
      },
      th: {
        titles: { Junior: "พี่เลี้ยงเด็ก" },
        field: "งานดูแลเด็ก",
        tasks: ["ดูแลความปลอดภัยของเด็กตลอดเวลา", "ทำอาหารเด็กและดูแลความสะอาดของเล่น", "จดเวลากินนมและนอนให้คุณพ่อคุณแม่"],
        leading: [],
        needs: ["รักเด็ก ใจเย็น", "ไม่สูบบุหรี่", "มีบัตรประชาชนตัวจริง"],
      },
    },
  },
  {
    employers: ["salon", "hotel"],
    pay: 35,
    skills: ["Beauty treatments", "Manicure", "Spa treatments", "Customer advice"],
    areas: [
      {
        skills: ["Beauty treatments"],
        en: {
          name: "",
          opening: "An hour with you is the only one in the week when nobody's telephone rings.",
          tasks: ["Give facials, manicures and other treatments", "Advise on skin care without promising youth"],
        },
        de: {
          name: "",
          opening: "Die Stunde bei Ihnen ist die einzige der Woche, in der kein Telefon klingelt.",
          tasks: ["Gesichtsbehandlungen und Maniküre", "Ehrliche Beratung zur Hautpflege"],
        },
        th: {
          name: "",
          opening: "ลูกค้าจองคิวล่วงหน้า มีเงินเดือน ค่าคอมมิชชัน และทิป",
          tasks: ["ทำทรีตเมนต์ผิวหน้าและทำเล็บ", "แนะนำการดูแลผิวให้ลูกค้า"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Beauty Therapist" },
        field: "beauty treatments",
        tasks: [
          "Ask about allergies first",
          "Disinfect tools after every guest",
          "Prepare the room so that it feels quiet",
        ],
        leading: ["Train colleagues and choose products"],
        needs: ["Qualification in beauty therapy", "Warm hands and a calm voice"],
      },
      de: {
        titles: { Mid: "Kosmetiker" },
        field: "in der Kosmetik",
        tasks: ["Hautanalyse und Frage nach Allergien", "Desinfektion der Geräte", "Terminplanung"],
        leading: ["Schulung des Teams"],
        needs: ["Abgeschlossene Ausbildung in der Kosmetik", "Gepflegtes, ruhiges Auftreten"],
      },
      th: {
        titles: { Mid: "ช่างเสริมความงาม" },
        field: "งานเสริมความงาม",
        tasks: ["สอบถามอาการแพ้ก่อนทำทุกครั้ง", "ดูแลความสะอาดของอุปกรณ์"],
        leading: ["สอนงานช่างใหม่"],
        needs: ["ผ่านการอบรมด้านความงาม", "มีใจรักบริการ"],
      },
    },
  },
  {
    employers: ["salon", "hotel"],
    pay: 35,
    skills: ["Massage therapy", "Thai massage", "Spa treatments"],
    areas: [
      {
        skills: ["Thai massage"],
        en: {
          name: "",
          opening: "People arrive with their shoulders at their ears and leave three centimetres taller.",
          tasks: ["Give massages from thirty to ninety minutes", "Find out where it hurts, and where not to press"],
        },
        de: {
          name: "",
          opening: "Man kommt mit hochgezogenen Schultern und geht drei Zentimeter größer.",
          tasks: ["Massagen von 30 bis 90 Minuten", "Vorgespräch zu Beschwerden und Wünschen"],
        },
        th: {
          name: "",
          opening: "ร้านนวดและสปา ลูกค้าไทยและต่างชาติ ประกันมือรายวัน มีที่พักให้",
          tasks: ["นวดไทย นวดน้ำมัน และนวดเท้า", "สอบถามอาการก่อนนวดทุกครั้ง"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Massage Therapist" },
        field: "massage",
        tasks: [
          "Warm the room, the towels and your hands",
          "Send people to a doctor when it is not a muscle",
          "Change linen after every guest",
        ],
        leading: ["Plan the diary and train colleagues"],
        needs: ["Massage certificate", "Strong hands and good posture"],
      },
      de: {
        titles: { Mid: "Masseur" },
        field: "in der Massage",
        tasks: ["Vorbereitung von Raum und Liege", "Wechsel der Wäsche nach jedem Gast", "Terminvergabe"],
        leading: ["Anleitung neuer Kolleginnen und Kollegen"],
        needs: ["Abgeschlossene Ausbildung in der Massage", "Freundliches, ruhiges Auftreten"],
      },
      th: {
        titles: { Mid: "พนักงานนวดแผนไทย" },
        field: "งานนวด",
        tasks: ["เปลี่ยนผ้าหลังใช้ทุกครั้ง", "เตรียมห้องและน้ำมันให้พร้อม"],
        leading: ["สอนงานและจัดคิว"],
        needs: ["มีใบประกาศนวดแผนไทย 150 ชั่วโมงขึ้นไป", "สุขภาพแข็งแรง"],
      },
    },
  },
];
