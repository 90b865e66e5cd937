import type { Role } from "../role";

/** Selling, serving and looking after guests. */
export const CUSTOMERS: readonly Role[] = [
  {
    employers: ["software", "engineering", "factory", "logistics"],
    pay: 66,
    remote: 0.2,
    skills: ["B2B sales", "New business", "Negotiation", "CRM"],
    areas: [
      {
        at: ["software"],
        skills: ["Solution selling", "Sales forecasting"],
        en: {
          name: "Software",
          opening: "Our customers stay nine years on average, so we have time to sell properly.",
          tasks: ["Find companies whose problem we really solve", "Give demos that begin with questions"],
        },
        de: {
          name: "Software",
          opening: "Unsere Kunden bleiben im Schnitt neun Jahre. Wir haben also Zeit, ordentlich zu verkaufen.",
          tasks: ["Gewinnung neuer Geschäftskunden", "Produktvorführungen, die mit Fragen beginnen"],
        },
        th: {
          name: "ซอฟต์แวร์",
          opening: "ขายระบบบริหารร้านค้าให้ลูกค้าองค์กร มีลีดจากการตลาดทุกวัน",
          tasks: ["นัดหมายและสาธิตระบบให้ลูกค้า", "ติดตามและปิดการขาย"],
        },
      },
      {
        at: ["engineering", "factory"],
        skills: ["Quotations", "Account management"],
        en: {
          name: "Industrial Products",
          opening: "You sell pumps to people who know pumps. They will test you in the first ten minutes.",
          tasks: ["Visit customers three days a week", "Prepare quotations with the engineers"],
        },
        de: {
          name: "Außendienst Technik",
          opening: "Sie verkaufen Pumpen an Menschen, die Pumpen kennen.",
          tasks: ["Kundenbesuche an drei Tagen pro Woche", "Angebotserstellung mit der Technik"],
        },
        th: {
          name: "สินค้าอุตสาหกรรม",
          opening: "จำหน่ายปั๊มและวาล์วให้โรงงานในภาคตะวันออก",
          tasks: ["เยี่ยมลูกค้าและเสนอราคา", "ประสานงานช่างเทคนิค"],
        },
      },
      {
        skills: ["Account management", "Customer success"],
        en: {
          name: "Key Accounts",
          opening: "Fourteen customers bring half our revenue. You know their birthdays and their budgets.",
          tasks: ["Plan the year with each customer", "Notice trouble before the renewal does"],
        },
        de: {
          name: "Key Accounts",
          opening: "14 Kunden bringen die Hälfte unseres Umsatzes. Sie kennen deren Pläne.",
          tasks: ["Jahresplanung mit jedem Kunden", "Verhandlung von Rahmenverträgen"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Sales Development Representative",
          Mid: "Account Executive",
          Senior: "Senior Account Manager",
          Lead: "Head of Sales",
        },
        field: "B2B sales",
        tasks: [
          "Keep your pipeline in the CRM, where it helps others too",
          "Write offers that can be signed",
          "Tell product what customers keep asking for",
          "Lose politely: many come back",
        ],
        leading: ["Lead six salespeople and the forecast"],
        needs: ["Persistence with good manners", "Driving licence for visits", "Fluent English"],
      },
      de: {
        titles: {
          Junior: "Vertriebsassistenz",
          Mid: "Vertriebsmitarbeiter",
          Senior: "Key-Account-Manager",
          Lead: "Vertriebsleitung",
        },
        field: "im B2B-Vertrieb",
        tasks: ["Pflege der Kontakte im CRM", "Angebote und Nachverfolgung", "Teilnahme an Messen"],
        leading: ["Führung von sechs Mitarbeitenden und Umsatzplanung"],
        needs: ["Kaufmännische oder technische Ausbildung", "Führerschein Klasse B", "Verhandlungsgeschick"],
      },
      th: {
        titles: { Junior: "พนักงานขายฝึกหัด", Mid: "เจ้าหน้าที่ขาย", Lead: "ผู้จัดการฝ่ายขาย" },
        field: "งานขาย",
        tasks: ["หาลูกค้าใหม่และดูแลลูกค้าเดิม", "ทำใบเสนอราคา", "บันทึกข้อมูลใน CRM"],
        leading: ["บริหารทีมขายและตั้งเป้าหมาย"],
        needs: ["มีรถยนต์และใบขับขี่", "บุคลิกดี เจรจาเก่ง"],
      },
    },
  },
  {
    employers: ["shop"],
    pay: 31,
    skills: ["Retail sales", "Cash handling", "Visual merchandising"],
    areas: [
      {
        skills: ["Retail sales"],
        en: {
          name: "Outdoor and Sports",
          opening: "Our customers want to know whether the boot fits on day three, not in front of the mirror.",
          tasks: ["Advise with patience and the right questions", "Keep the boot wall in order on a Saturday"],
        },
        de: {
          name: "Outdoor und Sport",
          opening: "Unsere Kundschaft will wissen, ob der Schuh am dritten Tag noch passt.",
          tasks: ["Beratung und Verkauf", "Warenpräsentation auf 600 Quadratmetern"],
        },
      },
      {
        skills: ["Inventory control"],
        en: {
          name: "Grocery",
          opening: "The bread arrives at 5:40, the first customer at 7:00, and in between the shop becomes beautiful.",
          tasks: ["Fill shelves and check dates", "Run the till and the bottle return"],
        },
        de: {
          name: "Lebensmittel",
          opening: "Das Brot kommt um 5:40 Uhr, der erste Kunde um sieben. Dazwischen wird der Laden schön.",
          tasks: ["Warenverräumung und Frischekontrolle", "Kassieren"],
        },
        th: {
          name: "ซูเปอร์มาร์เก็ต",
          opening: "สาขาใหม่ใกล้รถไฟฟ้า เปิดรับหลายอัตรา",
          tasks: ["จัดเรียงสินค้าและเช็กวันหมดอายุ", "ประจำแคชเชียร์"],
        },
        fr: {
          name: "alimentation",
          opening: "Le pain arrive à 5 h 40, le premier client à 7 h ; entre les deux, le magasin devient beau.",
          tasks: ["Mettre en rayon et contrôler les dates", "Tenir la caisse"],
        },
        es: {
          name: "alimentación",
          opening: "El pan llega a las 5:40 y el primer cliente a las 7:00.",
          tasks: ["Reponer y revisar fechas", "Atender la caja"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Sales Assistant", Senior: "Senior Sales Assistant", Lead: "Store Manager" },
        field: "retail",
        tasks: ["Greet people without chasing them", "Handle returns fairly", "Help with the stocktake twice a year"],
        leading: ["Plan shifts, orders and results of the shop"],
        needs: [
          "Friendliness that is real",
          "Availability on two Saturdays a month",
          "No training needed for the start",
        ],
      },
      de: {
        titles: { Junior: "Verkäufer", Mid: "Kaufmann im Einzelhandel", Lead: "Filialleitung" },
        field: "im Einzelhandel",
        tasks: ["Freundliche Beratung", "Kassenführung", "Mithilfe bei der Inventur"],
        leading: ["Personaleinsatz, Bestellungen und Ergebnis der Filiale"],
        needs: ["Freude am Umgang mit Menschen", "Bereitschaft zur Samstagsarbeit", "Quereinstieg willkommen"],
      },
      th: {
        titles: { Mid: "พนักงานขายหน้าร้าน", Lead: "ผู้จัดการสาขา" },
        field: "งานขายหน้าร้าน",
        tasks: ["ต้อนรับและแนะนำสินค้า", "ดูแลความสะอาดของร้าน"],
        leading: ["บริหารยอดขายและตารางงาน"],
        needs: ["วุฒิ ม.6 ขึ้นไป", "ทำงานเป็นกะและวันหยุดได้"],
      },
      fr: {
        titles: { Mid: "Employé de commerce (H/F)", Lead: "Responsable de magasin (H/F)" },
        field: "dans le commerce",
        tasks: ["Accueillir et conseiller", "Participer à l'inventaire"],
        leading: ["Organiser les plannings et les commandes"],
        needs: ["Sens de l'accueil", "Disponible le samedi"],
      },
      es: {
        titles: { Mid: "Dependiente/a", Lead: "Responsable de tienda" },
        field: "en comercio",
        tasks: ["Atender con amabilidad", "Participar en el inventario"],
        leading: ["Organizar turnos y pedidos"],
        needs: ["Trato agradable", "Disponibilidad los sábados"],
      },
    },
  },
  {
    employers: ["software", "shop", "utility", "insurer", "logistics"],
    pay: 35,
    remote: 0.35,
    skills: ["Customer service", "Call handling"],
    areas: [
      {
        skills: ["Zendesk"],
        en: {
          name: "",
          opening: "We do not measure how short your calls are, but whether people have to call again.",
          tasks: ["Answer questions by phone, mail and chat", "Write help articles for what you explain daily"],
        },
        de: {
          name: "",
          opening: "Wir messen nicht, wie kurz Sie telefonieren, sondern ob jemand noch einmal anrufen muss.",
          tasks: ["Beantwortung von Anfragen per Telefon, E-Mail und Chat", "Pflege der Hilfeseiten"],
        },
        th: {
          name: "",
          opening: "ศูนย์บริการลูกค้าเปิดทุกวัน 8.00 ถึง 20.00 น. ไม่มีเป้าขาย",
          tasks: ["ตอบคำถามลูกค้าทางโทรศัพท์และแชต", "บันทึกและติดตามเรื่องจนปิดเคส"],
        },
      },
      {
        skills: ["Order processing", "SAP"],
        en: {
          name: "Orders",
          opening: "Between the customer and the lorry there is you.",
          tasks: ["Enter orders and confirm dates you can keep", "Solve delivery problems with the warehouse"],
        },
        de: {
          name: "Auftragsabwicklung",
          opening: "Zwischen Kunde und Lkw stehen Sie.",
          tasks: ["Auftragserfassung in SAP", "Klärung von Lieferterminen"],
        },
      },
    ],
    texts: {
      en: {
        titles: {
          Junior: "Customer Support Agent",
          Mid: "Customer Support Specialist",
          Lead: "Customer Support Team Lead",
        },
        field: "customer service",
        tasks: [
          "Listen to the end, then help",
          "Pass on faults with everything engineering needs",
          "Suggest goodwill where it is deserved",
        ],
        leading: ["Coach twelve agents and plan shifts"],
        needs: ["Clear speech and faultless writing", "A second language is very welcome"],
      },
      de: {
        titles: { Junior: "Kundenberater", Mid: "Sachbearbeiter Kundenservice", Lead: "Teamleitung Kundenservice" },
        field: "im Kundenservice",
        tasks: [
          "Lösungen statt Textbausteine",
          "Dokumentation im Ticketsystem",
          "Weitergabe von Hinweisen an die Fachabteilung",
        ],
        leading: ["Coaching von zwölf Mitarbeitenden"],
        needs: ["Sehr gutes Deutsch in Wort und Schrift", "Kaufmännische Ausbildung von Vorteil"],
      },
      th: {
        titles: { Mid: "เจ้าหน้าที่บริการลูกค้า", Lead: "หัวหน้าทีมบริการลูกค้า" },
        field: "งานบริการลูกค้า",
        tasks: ["รับฟังและแก้ปัญหาอย่างสุภาพ", "ส่งต่อข้อมูลให้แผนกที่เกี่ยวข้อง"],
        leading: ["สอนงานและจัดกะ"],
        needs: ["พูดจาสุภาพ พิมพ์คล่อง", "ภาษาอังกฤษสื่อสารได้"],
      },
    },
  },
  {
    employers: ["restaurant", "hotel"],
    pay: 36,
    skills: ["Cooking", "Food safety"],
    areas: [
      {
        at: ["restaurant"],
        skills: ["Menu planning", "Food cost control"],
        en: {
          name: "",
          opening: "Forty seats, an open kitchen, and a menu that changes when the fisherman calls.",
          tasks: ["Run your own section through lunch and dinner", "Bring two ideas for the next menu"],
        },
        de: {
          name: "",
          opening: "40 Plätze, offene Küche und eine Karte, die sich nach dem Markt richtet.",
          tasks: ["Verantwortung für einen eigenen Posten", "Ideen für die nächste Karte"],
        },
        th: {
          name: "ครัวไทย",
          opening: "ร้านอาหารริมน้ำ 120 ที่นั่ง ลูกค้าทั้งไทยและต่างชาติ",
          tasks: ["ปรุงอาหารไทยตามสูตรมาตรฐาน", "ควบคุมวัตถุดิบและต้นทุน"],
        },
        fr: {
          name: "",
          opening: "Quarante couverts, une cuisine ouverte et une carte qui suit le marché.",
          tasks: ["Tenir votre poste midi et soir", "Proposer des idées pour la prochaine carte"],
        },
        es: {
          name: "",
          opening: "Cuarenta cubiertos, cocina abierta y una carta que sigue al mercado.",
          tasks: ["Llevar tu partida en comidas y cenas", "Proponer platos para la próxima carta"],
        },
      },
      {
        at: ["hotel"],
        skills: ["Pastry making"],
        en: {
          name: "Pastry",
          opening: "Breakfast for 180 guests and a dessert people photograph before they eat it.",
          tasks: ["Bake bread, viennoiserie and desserts from scratch", "Plan production around the events book"],
        },
        de: {
          name: "Patisserie",
          opening: "Frühstück für 180 Gäste und ein Dessert, das fotografiert wird, bevor es gegessen ist.",
          tasks: ["Herstellung von Brot, Gebäck und Desserts", "Produktionsplanung nach Veranstaltungen"],
        },
      },
      {
        at: ["hotel"],
        skills: ["Banqueting"],
        en: {
          name: "Banqueting",
          opening: "A wedding for 250 on Saturday, a congress on Monday, and Sunday off.",
          tasks: ["Prepare and plate for large parties", "Plan mise en place two days ahead"],
        },
        th: {
          name: "งานจัดเลี้ยง",
          opening: "โรงแรมรับงานแต่งงานและสัมมนาตลอดปี",
          tasks: ["เตรียมอาหารบุฟเฟต์และจัดเลี้ยง", "วางแผนวัตถุดิบล่วงหน้า"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Commis Chef", Mid: "Chef de Partie", Senior: "Sous Chef", Lead: "Head Chef" },
        field: "professional kitchens",
        tasks: [
          "Taste everything, every day",
          "Write down temperatures and dates",
          "Treat kitchen porters as colleagues",
          "Waste little",
        ],
        leading: ["Write the rota, the orders and the menu", "Keep food cost below 29 per cent"],
        needs: ["Training as a cook or time in good kitchens", "Clean work and a calm voice at 8 p.m."],
      },
      de: {
        titles: { Junior: "Jungkoch", Mid: "Koch", Senior: "Souschef", Lead: "Küchenchef" },
        field: "in der Küche",
        tasks: [
          "Zubereitung frischer Speisen",
          "Einhaltung der Hygienevorschriften nach HACCP",
          "Anleitung der Auszubildenden",
        ],
        leading: ["Dienstplan, Einkauf und Kalkulation"],
        needs: ["Abgeschlossene Ausbildung als Koch", "Freude an regionalen Produkten"],
      },
      th: {
        titles: { Junior: "ผู้ช่วยกุ๊ก", Mid: "กุ๊ก", Lead: "หัวหน้าเชฟ" },
        field: "งานครัว",
        tasks: ["เตรียมวัตถุดิบและปรุงอาหาร", "รักษาความสะอาดตามหลักสุขาภิบาล"],
        leading: ["คิดเมนูและดูแลทีมครัว"],
        needs: ["ขยัน สะอาด ตรงต่อเวลา", "มีประสบการณ์ครัวจะพิจารณาเป็นพิเศษ"],
      },
      fr: {
        titles: { Mid: "Chef de partie (H/F)", Lead: "Chef de cuisine (H/F)" },
        field: "en cuisine",
        tasks: ["Préparer des produits frais", "Respecter les règles d'hygiène HACCP", "Transmettre aux apprentis"],
        leading: ["Gérer les plannings, les achats et la carte"],
        needs: ["CAP cuisine ou expérience équivalente"],
      },
      es: {
        titles: { Mid: "Cocinero/a", Lead: "Jefe/a de cocina" },
        field: "en cocina",
        tasks: ["Elaborar platos con producto fresco", "Cumplir las normas de higiene", "Enseñar a quien empieza"],
        leading: ["Organizar turnos, compras y carta"],
        needs: ["Formación en cocina o experiencia equivalente"],
      },
    },
  },
  {
    employers: ["hotel"],
    pay: 33,
    skills: ["Front office", "Hotel management system", "Reservations", "Guest complaints"],
    areas: [
      {
        skills: ["Front office"],
        en: {
          name: "",
          opening: "Seventy-two rooms, regulars who ask for you by name, and a view that sells itself.",
          tasks: [
            "Check guests in and out, in English and at least one more language",
            "Know the bakery, the bus and the doctor on call",
          ],
        },
        de: {
          name: "",
          opening: "72 Zimmer, viele Stammgäste und eine Aussicht, die sich von selbst verkauft.",
          tasks: ["Check-in und Check-out", "Ansprechperson für alle Wünsche der Gäste"],
        },
        th: {
          name: "",
          opening: "โรงแรมบูติก 65 ห้อง แขกส่วนใหญ่เป็นชาวยุโรป",
          tasks: ["เช็กอินและเช็กเอาต์แขก", "แนะนำสถานที่ท่องเที่ยวและจัดรถรับส่ง"],
        },
        es: {
          name: "",
          opening: "Setenta y dos habitaciones, clientes habituales y unas vistas que se venden solas.",
          tasks: ["Recibir y despedir a los huéspedes", "Resolver lo inesperado con una sonrisa"],
        },
      },
      {
        skills: ["Revenue management"],
        en: {
          name: "Reservations",
          opening: "You decide what a room costs on a rainy Tuesday.",
          tasks: ["Adjust prices and availability on all channels", "Turn enquiries into bookings"],
        },
        de: {
          name: "Reservierung",
          opening: "Sie entscheiden, was ein Zimmer an einem verregneten Dienstag kostet.",
          tasks: ["Preis- und Verfügbarkeitspflege auf allen Kanälen", "Bearbeitung von Gruppenanfragen"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Front Desk Agent", Mid: "Guest Relations Officer", Lead: "Front Office Manager" },
        field: "hotels",
        tasks: [
          "Turn a complaint into a thank-you card",
          "Prepare the arrivals list for tomorrow",
          "Handle cash and invoices exactly",
        ],
        leading: ["Train the team and plan three shifts"],
        needs: ["Very good English and a second language", "Smart appearance, sincere smile"],
      },
      de: {
        titles: { Junior: "Rezeptionist", Mid: "Hotelfachkraft", Lead: "Empfangsleitung" },
        field: "in der Hotellerie",
        tasks: [
          "Betreuung der Gäste an der Rezeption",
          "Rechnungserstellung in der Hotelsoftware",
          "Bearbeitung von Beschwerden",
        ],
        leading: ["Dienstplanung und Schulung"],
        needs: ["Ausbildung in der Hotellerie oder Quereinstieg mit Freude am Gast", "Gutes Englisch"],
      },
      th: {
        titles: { Mid: "พนักงานต้อนรับส่วนหน้า", Lead: "ผู้จัดการแผนกต้อนรับ" },
        field: "งานโรงแรม",
        tasks: ["รับจองห้องพักและตอบอีเมล", "แก้ไขข้อร้องเรียนของแขก", "ใช้ระบบ Opera"],
        leading: ["จัดตารางเวรและฝึกอบรม"],
        needs: ["สื่อสารภาษาอังกฤษได้ดี ภาษาที่สามจะพิจารณาเป็นพิเศษ", "บุคลิกดี ยิ้มแย้ม"],
      },
      es: {
        titles: { Mid: "Recepcionista de hotel", Lead: "Jefe/a de recepción" },
        field: "en hoteles",
        tasks: ["Gestionar reservas y facturas", "Atender quejas y convertirlas en elogios"],
        leading: ["Planificar turnos y formar al equipo"],
        needs: ["Inglés fluido y otro idioma", "Vocación de servicio"],
      },
    },
  },
  {
    employers: ["restaurant", "hotel"],
    pay: 30,
    skills: ["Table service", "Cash handling"],
    areas: [
      {
        at: ["restaurant"],
        skills: ["Barista skills"],
        en: {
          name: "Café",
          opening: "Our coffee is good, our rush hour is short and loud, and then somebody plays the piano.",
          tasks: ["Make coffee people cross the street for", "Close the till to the cent"],
        },
        de: {
          name: "Café",
          opening: "Guter Kaffee, kurze laute Stoßzeit, und danach spielt jemand Klavier.",
          tasks: ["Zubereitung von Kaffee und Getränken", "Kassenabschluss"],
        },
      },
      {
        skills: ["Banqueting"],
        en: {
          name: "Restaurant",
          opening: "Guests stay three hours with us. You make them feel like one.",
          tasks: [
            "Recommend wine without looking at the price column",
            "Look after your station from first water to last bill",
          ],
        },
        de: {
          name: "Restaurant",
          opening: "Unsere Gäste bleiben drei Stunden. Bei Ihnen fühlt es sich wie eine an.",
          tasks: ["Service am Gast in der eigenen Station", "Wein- und Menüempfehlungen"],
        },
        th: {
          name: "ห้องอาหาร",
          opening: "ห้องอาหารของเรามีเซอร์วิสชาร์จทุกเดือน",
          tasks: ["ต้อนรับ รับออร์เดอร์ และเสิร์ฟอาหาร", "แนะนำเมนูเป็นภาษาอังกฤษ"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Waiter", Senior: "Head Waiter", Lead: "Restaurant Manager" },
        field: "restaurants",
        tasks: [
          "Remember faces, and who takes oat milk",
          "Set tables so that people sit up straighter",
          "Help the kitchen when it drowns",
        ],
        leading: ["Lead the floor and write the rota"],
        needs: ["Good English", "Comfortable shoes and evenings free"],
      },
      de: {
        titles: { Junior: "Servicekraft", Mid: "Restaurantfachkraft", Lead: "Restaurantleitung" },
        field: "im Service",
        tasks: ["Eindecken und Vorbereitung der Tische", "Zusammenarbeit mit der Küche", "Abrechnung"],
        leading: ["Leitung des Serviceteams"],
        needs: ["Herzlichkeit", "Bereitschaft zu Abend- und Wochenenddiensten"],
      },
      th: {
        titles: { Mid: "พนักงานเสิร์ฟ", Lead: "ผู้จัดการร้านอาหาร" },
        field: "งานบริการอาหาร",
        tasks: ["จัดโต๊ะและดูแลความเรียบร้อย", "ประสานงานกับครัว"],
        leading: ["ดูแลทีมและยอดขาย"],
        needs: ["รักงานบริการ", "ทำงานเป็นกะได้"],
      },
    },
  },
  {
    employers: ["restaurant", "hotel", "school"],
    pay: 33,
    untrained: true,
    partTime: 0.4,
    skills: ["Dishwashing", "Food preparation", "Food safety", "Teamwork"],
    areas: [
      {
        at: ["restaurant", "hotel"],
        skills: ["Dishwashing"],
        en: {
          name: "",
          opening: "Without clean pans nobody eats. The chef knows that and says thank you.",
          tasks: ["Wash dishes, pans and knives and put them where the cooks reach for them", "Peel, chop and carry"],
        },
        de: {
          name: "",
          opening: "Ohne saubere Pfannen isst hier niemand. Der Küchenchef weiß das und sagt danke.",
          tasks: ["Spülen von Geschirr, Töpfen und Messern", "Schälen, Schneiden und Tragen"],
        },
        th: {
          name: "",
          opening: "ครัวเปิดติดแอร์ มีอาหารฟรี 2 มื้อและทิปทุกสัปดาห์",
          tasks: ["ล้างจาน หม้อ และอุปกรณ์ครัว", "ล้าง ปอก และหั่นผัก"],
        },
      },
      {
        at: ["school"],
        skills: ["Mass catering"],
        en: {
          name: "School Kitchen",
          opening:
            "Two hundred and sixty lunches between twelve and one, and the loudest compliments in town. Term time only.",
          tasks: ["Serve lunch and know who must not have nuts", "Lay tables and clear them during school hours"],
        },
        de: {
          name: "Schulküche, vormittags",
          opening:
            "260 Mittagessen zwischen zwölf und eins und das lauteste Lob der Stadt. In den Ferien haben Sie frei.",
          tasks: ["Ausgabe des Mittagessens und Beachtung von Allergien", "Vorbereitung von Salat und Nachtisch"],
        },
        th: {
          name: "โรงเรียน",
          opening: "โรงอาหารโรงเรียน ทำงานจันทร์ถึงศุกร์ เลิกบ่าย 3 โมง",
          tasks: ["ช่วยแม่ครัวเตรียมอาหารกลางวัน", "ตักอาหารให้นักเรียนและเก็บล้าง"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Kitchen Assistant", Lead: "Kitchen Assistant Team Leader" },
        field: "a kitchen",
        tasks: [
          "Clean floors, fridges and surfaces",
          "Sort the waste and take it out",
          "Put deliveries away, the oldest in front",
          "Note the fridge temperatures",
        ],
        leading: ["Plan shifts and cleaning for a team of eight"],
        needs: [
          "You work fast and stay cheerful",
          "No training needed: we book the hygiene course",
          "Good shoes: floors get wet",
        ],
      },
      de: {
        titles: { Junior: "Küchenhilfe", Lead: "Teamleitung Küchenhilfen" },
        field: "in der Küche",
        tasks: [
          "Reinigung von Böden, Kühlschränken und Arbeitsflächen",
          "Einräumen der Lieferungen",
          "Einhaltung der Hygieneregeln",
        ],
        leading: ["Einteilung von acht Küchenhilfen"],
        needs: [
          "Freude an der Arbeit im Team",
          "Gesundheitszeugnis, die Belehrung bezahlen wir",
          "Belastbarkeit in Stoßzeiten",
        ],
      },
      th: {
        titles: { Junior: "ผู้ช่วยครัว" },
        field: "งานครัว",
        tasks: ["ทำความสะอาดครัวหลังปิดร้าน", "จัดเก็บวัตถุดิบเข้าตู้เย็น"],
        leading: ["จัดเวรผู้ช่วยครัว"],
        needs: ["ขยัน คล่องแคล่ว", "ไม่จำกัดวุฒิ"],
      },
    },
  },
  {
    employers: ["bar", "hotel"],
    pay: 33,
    untrained: true,
    partTime: 0.4,
    skills: ["Bar work", "Cash handling", "Customer service"],
    areas: [
      {
        at: ["bar"],
        skills: ["Bar work"],
        en: {
          name: "Pub",
          opening: "Nine taps, a quiz on Tuesdays, and regulars who stand where their fathers stood.",
          tasks: ["Pull pints and pour wine on evenings and weekends", "Change barrels and clean the lines"],
        },
        de: {
          name: "Kneipe",
          opening: "Neun Zapfhähne, dienstags Quiz und Stammgäste, die stehen, wo schon ihre Väter standen.",
          tasks: ["Zapfen und Ausschank, abends und am Wochenende", "Wechseln der Fässer und Reinigen der Leitungen"],
        },
        th: {
          name: "",
          opening: "บาร์ดนตรีสด เปิด 18.00 ถึง 24.00 น. มีทิปทุกคืน",
          tasks: ["ชงเครื่องดื่มและเสิร์ฟหน้าบาร์", "ดูแลสต็อกเครื่องดื่ม"],
        },
      },
      {
        at: ["hotel", "bar"],
        skills: ["Mixology"],
        en: {
          name: "Cocktails",
          opening: "Fourteen drinks on the menu, four of them without alcohol, and one with your name if it is good.",
          tasks: ["Mix classics properly and invent a few", "Cut fruit, make syrups and prepare ice"],
        },
        de: {
          name: "Cocktailbar",
          opening: "14 Drinks auf der Karte, vier davon ohne Alkohol, und einer mit Ihrem Namen, wenn er gut ist.",
          tasks: ["Mixen klassischer und eigener Cocktails", "Vorbereitung von Früchten, Sirup und Eis"],
        },
        th: {
          name: "ค็อกเทล",
          opening: "บาร์ดาดฟ้าโรงแรม ลูกค้าต่างชาติเป็นหลัก มีเซอร์วิสชาร์จ",
          tasks: ["ผสมค็อกเทลตามสูตรและคิดเมนูใหม่", "แนะนำเครื่องดื่มเป็นภาษาอังกฤษ"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Bartender", Lead: "Bar Manager" },
        field: "bar work",
        tasks: [
          "Ask for proof of age, and mean it",
          "Notice who has had enough",
          "Wash glasses until they shine",
          "Count the till with a colleague",
        ],
        leading: ["Order stock, write the rota and know the licence by heart"],
        needs: ["Old enough to serve alcohol", "A good memory for faces and rounds", "Evenings free, mornings slow"],
      },
      de: {
        titles: { Junior: "Barkeeper", Lead: "Barchef" },
        field: "an der Bar",
        tasks: ["Alterskontrolle beim Ausschank", "Spülen und Polieren der Gläser", "Abrechnung am Ende der Schicht"],
        leading: ["Einkauf und Dienstplanung"],
        needs: ["Volljährigkeit", "Gutes Gedächtnis und gute Laune", "Bereitschaft zur Arbeit am Abend"],
      },
      th: {
        titles: { Junior: "บาร์เทนเดอร์", Lead: "ผู้จัดการบาร์" },
        field: "งานบาร์",
        tasks: ["ล้างและเช็ดแก้ว", "ปิดยอดขายประจำวัน"],
        leading: ["สั่งสินค้าและจัดตารางงาน"],
        needs: ["อายุ 20 ปีขึ้นไป", "ทำงานกลางคืนได้"],
      },
    },
  },
  {
    employers: ["bakery"],
    pay: 33,
    untrained: true,
    partTime: 0.4,
    skills: ["Retail sales", "Fresh food counter", "Cash handling", "Customer service"],
    areas: [
      {
        skills: ["Fresh food counter"],
        en: {
          name: "",
          opening: "The smell does half the selling. You do the other half, with a smile at seven in the morning.",
          tasks: ["Sell bread, rolls and cakes over the counter", "Fill sandwiches and fold boxes"],
        },
        de: {
          name: "",
          opening: "Der Duft verkauft die Hälfte. Die andere Hälfte verkaufen Sie, mit einem Lächeln um sieben.",
          tasks: ["Verkauf von Brot, Brötchen und Kuchen", "Belegen von Snacks und Einräumen der Theke"],
        },
        th: {
          name: "",
          opening: "ร้านเบเกอรี่อบสดทุกเช้า เปิด 7.00 ถึง 19.00 น. เลือกกะได้",
          tasks: ["ขายขนมปังและเค้กหน้าร้าน", "จัดเรียงสินค้าและห่อของขวัญ"],
        },
      },
      {
        skills: ["Barista skills"],
        en: {
          name: "Café Corner",
          opening: "Six little tables, fresh rolls, and pensioners who solve the crossword with you.",
          tasks: ["Serve coffee and breakfast beside the counter", "Bake off rolls throughout the day"],
        },
        de: {
          name: "mit Stehcafé",
          opening: "Sechs kleine Tische, frische Brötchen und Gäste, die mit Ihnen das Kreuzworträtsel lösen.",
          tasks: ["Ausgabe von Kaffee und Frühstück", "Aufbacken von Brötchen über den Tag"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Bakery Sales Assistant", Lead: "Bakery Shop Manager" },
        field: "food retail",
        tasks: [
          "Know what is in everything, for people with allergies",
          "Give yesterday's bread to the food bank",
          "Clean the slicer and the counter in the evening",
        ],
        leading: ["Order for tomorrow and plan the shifts"],
        needs: ["Friendly at opening time", "Saturdays in turn", "You can work out change when the till is down"],
      },
      de: {
        titles: { Junior: "Bäckereifachverkäufer", Lead: "Filialleitung Bäckerei" },
        field: "im Bäckereiverkauf",
        tasks: ["Auskunft über Zutaten und Allergene", "Kassieren", "Reinigung von Theke und Schneidemaschine"],
        leading: ["Bestellung für den nächsten Tag und Dienstplanung"],
        needs: [
          "Freundlichkeit auch früh am Morgen",
          "Quereinstieg willkommen",
          "Bereitschaft zur Samstagsarbeit im Wechsel",
        ],
      },
      th: {
        titles: { Junior: "พนักงานขายร้านเบเกอรี่", Lead: "ผู้จัดการร้านเบเกอรี่" },
        field: "งานขายหน้าร้าน",
        tasks: ["คิดเงินและออกใบเสร็จ", "ดูแลตู้ขนมให้สะอาด"],
        leading: ["สั่งสินค้าและจัดกะพนักงาน"],
        needs: ["ยิ้มแย้ม สุภาพ", "ไม่จำกัดวุฒิ"],
      },
    },
  },
  {
    employers: ["garage"],
    pay: 46,
    skills: ["Vehicle sales", "Customer advice", "Negotiation", "CRM"],
    areas: [
      {
        skills: ["Vehicle sales"],
        en: {
          name: "New Cars",
          opening:
            "People buy a car from us every seven years on average. The best thing you can sell is the next visit.",
          tasks: ["Find out what the car is for before you name a model", "Arrange test drives and finance"],
        },
        de: {
          name: "Neuwagen",
          opening: "Im Schnitt kauft man bei uns alle sieben Jahre ein Auto. Verkaufen Sie vor allem das Wiederkommen.",
          tasks: ["Beratung und Verkauf von Neuwagen", "Probefahrten, Finanzierung und Leasing"],
        },
        th: {
          name: "รถใหม่",
          opening: "โชว์รูมรถไฟฟ้าเปิดใหม่ มีลูกค้าเดินเข้าทุกวัน เงินเดือนบวกค่าคอมมิชชัน",
          tasks: ["แนะนำรุ่นรถและพาลูกค้าทดลองขับ", "จัดไฟแนนซ์และนัดส่งมอบรถ"],
        },
      },
      {
        skills: ["Damage assessment of vehicles"],
        en: {
          name: "Used Cars",
          opening: "Every scratch is on the label. That is why people come from three towns away.",
          tasks: ["Value trade-ins fairly", "Photograph and describe cars as they are"],
        },
        de: {
          name: "Gebrauchtwagen",
          opening: "Bei uns steht jeder Kratzer auf dem Schild. Deshalb kommt die Kundschaft aus drei Landkreisen.",
          tasks: ["Bewertung und Ankauf von Gebrauchtwagen", "Ehrliche Inserate mit guten Fotos"],
        },
        th: {
          name: "รถมือสอง",
          opening: "เต็นท์รถคุณภาพ 60 คัน ตรวจสภาพทุกคันก่อนขาย",
          tasks: ["ประเมินราคารถที่ลูกค้านำมาขาย", "ลงประกาศและตอบแชตลูกค้า"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Mid: "Car Sales Executive", Lead: "Car Sales Manager" },
        field: "sales",
        tasks: [
          "Follow up without pestering",
          "Hand over cars with a full tank and a proper introduction",
          "Keep the paperwork complete",
          "Learn the electric models inside out",
        ],
        leading: ["Set targets that the team thinks possible"],
        needs: ["Sales experience, not necessarily with cars", "Driving licence", "Two Saturdays a month"],
      },
      de: {
        titles: { Mid: "Automobilverkäufer", Lead: "Verkaufsleiter Automobile" },
        field: "im Verkauf",
        tasks: ["Pflege der Kundenkontakte", "Fahrzeugübergabe mit Einweisung", "Zulassung und Verträge"],
        leading: ["Führung des Verkaufsteams"],
        needs: [
          "Kaufmännische Ausbildung oder Quereinstieg aus dem Verkauf",
          "Führerschein Klasse B",
          "Sicheres, ehrliches Auftreten",
        ],
      },
      th: {
        titles: { Mid: "ที่ปรึกษาการขายรถยนต์", Lead: "ผู้จัดการฝ่ายขายรถยนต์" },
        field: "งานขาย",
        tasks: ["ติดตามลูกค้าหลังการขาย", "ดูแลเอกสารทะเบียนและประกันภัย"],
        leading: ["ตั้งเป้าและดูแลทีมขาย"],
        needs: ["ขับรถได้และมีใบขับขี่", "บุคลิกดี มีใจบริการ"],
      },
    },
  },
  {
    employers: ["hotel"],
    pay: 34,
    untrained: true,
    skills: ["Reception", "Guest relations", "Security guarding"],
    areas: [
      {
        skills: ["Check-in and check-out"],
        en: {
          name: "",
          opening:
            "From eleven at night the house is yours: 70 rooms, one fox in the car park and a late guest from Oslo.",
          tasks: [
            "Let guests in at night and find them an extra blanket",
            "Walk round the house twice and lay out breakfast",
          ],
        },
        de: {
          name: "",
          opening:
            "Ab 23 Uhr gehört das Haus Ihnen: 70 Zimmer, ein Fuchs auf dem Parkplatz und ein später Gast aus Oslo.",
          tasks: ["Empfang später Gäste in der Nacht", "Rundgänge und Vorbereitung des Frühstücks"],
        },
        th: {
          name: "กะกลางคืน",
          opening: "โรงแรม 70 ห้อง กะ 23.00 ถึง 7.00 น. มีค่ากะและหอพัก",
          tasks: ["ต้อนรับแขกที่มาถึงกลางคืนและช่วยยกกระเป๋า", "เดินตรวจอาคารและล็อกประตู"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Night Porter" },
        field: "hotels",
        tasks: [
          "Know where the fire panel is and what it says",
          "Polish shoes, print invoices, take wake-up calls",
          "Hand over to the early shift with coffee",
        ],
        leading: [],
        needs: ["You are wide awake on night shifts", "Friendly and firm", "English for guests from everywhere"],
      },
      de: {
        titles: { Junior: "Nachtportier" },
        field: "in der Hotellerie",
        tasks: ["Bedienung der Brandmeldezentrale", "Weckrufe und Rechnungen", "Übergabe an die Frühschicht"],
        leading: [],
        needs: ["Wach und freundlich in der Nachtschicht", "Englisch für Gäste aus aller Welt"],
      },
      th: {
        titles: { Junior: "พนักงานยกกระเป๋า" },
        field: "งานโรงแรม",
        tasks: ["รับโทรศัพท์และปลุกแขกตามเวลา", "ส่งมอบงานให้กะเช้า"],
        leading: [],
        needs: ["สื่อสารภาษาอังกฤษเบื้องต้นได้", "ทำงานกะดึกได้"],
      },
    },
  },
  {
    employers: ["restaurant", "bakery"],
    pay: 34,
    untrained: true,
    partTime: 0.5,
    skills: ["Barista skills", "Latte art", "Cash handling", "Customer service"],
    areas: [
      {
        skills: ["Barista skills"],
        en: {
          name: "",
          opening: "We roast on Mondays, open at half past seven, and know by the coat who takes a flat white.",
          tasks: ["Make coffee that tastes the same at nine and at noon", "Serve cakes and clear the tables"],
        },
        de: {
          name: "",
          opening: "Montags wird geröstet, um halb acht geöffnet, und den Stammgast erkennen wir am Mantel.",
          tasks: ["Zubereitung von Kaffee in gleichbleibender Qualität", "Ausgabe von Kuchen und Abräumen der Tische"],
        },
        th: {
          name: "",
          opening: "ร้านกาแฟใกล้มหาวิทยาลัย เลือกทำเฉพาะเสาร์อาทิตย์ก็ได้",
          tasks: ["ชงกาแฟและเครื่องดื่มตามสูตร", "รับออร์เดอร์และดูแลความสะอาดหน้าร้าน"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Barista", Lead: "Coffee Shop Manager" },
        field: "a café",
        tasks: [
          "Set the grinder anew when the weather turns",
          "Clean the machine every evening",
          "Remember names, if not birthdays",
          "Keep the queue cheerful",
        ],
        leading: ["Order beans and milk and write the rota"],
        needs: [
          "You like people before ten in the morning",
          "Weekends in turn; students are welcome",
          "We teach you everything about milk foam",
        ],
      },
      de: {
        titles: { Junior: "Barista", Lead: "Leiter Café" },
        field: "im Café",
        tasks: ["Einstellen der Mühle", "Tägliche Reinigung der Maschine", "Kassieren"],
        leading: ["Einkauf und Dienstplanung"],
        needs: [
          "Freude an Menschen, auch vor zehn Uhr",
          "Bereitschaft zur Arbeit am Wochenende",
          "Gern auch Studierende",
        ],
      },
      th: {
        titles: { Junior: "บาริสต้า", Lead: "ผู้จัดการร้านกาแฟ" },
        field: "งานร้านกาแฟ",
        tasks: ["ล้างเครื่องชงทุกวัน", "เช็กสต็อกนมและเมล็ดกาแฟ"],
        leading: ["จัดกะและสั่งวัตถุดิบ"],
        needs: ["รับนักศึกษาพาร์ทไทม์", "ยิ้มแย้มแจ่มใส"],
      },
    },
  },
  {
    employers: ["shop", "software"],
    pay: 34,
    untrained: true,
    remote: 0.7,
    partTime: 0.4,
    skills: ["Live chat", "Customer enquiries", "Ticket handling", "Touch typing"],
    areas: [
      {
        skills: ["Live chat"],
        en: {
          name: "Chat and Email",
          opening: "Our customers write, and so do we. Nobody here has a headset.",
          tasks: ["Answer questions by chat and email in your own words", "Follow parcels that have lost their way"],
        },
        de: {
          name: "Chat und E-Mail",
          opening: "Unsere Kundschaft schreibt, und wir schreiben zurück. Ein Headset hat hier niemand.",
          tasks: ["Beantwortung von Anfragen per Chat und E-Mail", "Klärung von Lieferungen und Rücksendungen"],
        },
        th: {
          name: "",
          opening: "ตอบแชตลูกค้าร้านค้าออนไลน์ ทำงานจากบ้านได้ มีคอมมิชชันจากยอดขาย",
          tasks: ["ตอบแชตและปิดการขายทาง Facebook และ LINE", "สรุปออร์เดอร์ส่งฝ่ายจัดส่ง"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Customer Support Agent", Lead: "Customer Support Team Lead" },
        field: "written customer service",
        tasks: [
          "Say sorry once, and then solve it",
          "Write down what many people ask",
          "Offer a refund where it is fair",
          "Pass faults on with a picture",
        ],
        leading: ["Read along, praise and correct"],
        needs: ["You write clearly and without slips", "A quiet place to work and a steady connection"],
      },
      de: {
        titles: { Junior: "Kundenbetreuer", Lead: "Teamleitung Kundenbetreuung" },
        field: "im schriftlichen Kundenservice",
        tasks: ["Verfassen verständlicher Antworten", "Pflege der häufigen Fragen", "Kulanz, wo sie angebracht ist"],
        leading: ["Qualitätskontrolle und Schulung"],
        needs: ["Sicheres Deutsch in der Schrift", "Ruhiger Arbeitsplatz und stabiles Internet"],
      },
      th: {
        titles: { Junior: "แอดมินเพจ", Lead: "หัวหน้าทีมแอดมิน" },
        field: "งานตอบแชต",
        tasks: ["ตอบคอมเมนต์อย่างสุภาพและรวดเร็ว", "ลงรูปสินค้าและโปรโมชัน"],
        leading: ["จัดกะและตรวจคุณภาพการตอบ"],
        needs: ["พิมพ์เร็ว ใช้ภาษาถูกต้อง", "มีคอมพิวเตอร์และอินเทอร์เน็ต"],
      },
    },
  },
  {
    employers: ["bakery"],
    pay: 38,
    skills: ["Baking", "Bread making", "Pastry making", "Food safety"],
    areas: [
      {
        skills: ["Bread making"],
        en: {
          name: "",
          opening: "At three in the morning the town belongs to you, the radio and 800 rolls.",
          tasks: ["Make dough with time instead of powder", "Bake bread, rolls and cakes for six shops"],
        },
        de: {
          name: "",
          opening: "Um drei Uhr morgens gehört die Stadt Ihnen, dem Radio und 800 Brötchen.",
          tasks: ["Herstellung von Teigen mit langer Führung", "Backen von Brot, Brötchen und Kuchen"],
        },
        th: {
          name: "",
          opening: "ครัวเบเกอรี่เริ่มงานตี 4 เลิกเที่ยง อบสดทุกวัน",
          tasks: ["นวดแป้งและอบขนมปัง", "แต่งหน้าเค้กตามออร์เดอร์"],
        },
      },
    ],
    texts: {
      en: {
        titles: { Junior: "Trainee Baker", Mid: "Baker", Lead: "Head Baker" },
        field: "baking",
        tasks: [
          "Weigh exactly, and then trust your fingers",
          "Clean machines and tables",
          "Note what was left over and bake less of it",
        ],
        leading: ["Plan production and recipes"],
        needs: ["Training as a baker, or a sourdough of your own", "Up early, home early"],
      },
      de: {
        titles: { Mid: "Bäcker", Lead: "Bäckermeister" },
        field: "in der Backstube",
        tasks: ["Arbeit an Ofen und Tisch", "Einhaltung der Hygieneregeln", "Anleitung der Auszubildenden"],
        leading: ["Produktionsplanung und Rezepturen"],
        needs: ["Abgeschlossene Ausbildung als Bäcker", "Frühaufsteher"],
      },
      th: {
        titles: { Mid: "ช่างทำขนมปัง" },
        field: "งานเบเกอรี่",
        tasks: ["ชั่งส่วนผสมตามสูตร", "ทำความสะอาดเตาและอุปกรณ์"],
        leading: ["คิดสูตรใหม่"],
        needs: ["ทำขนมปังหรือเค้กได้", "ตื่นเช้าได้"],
      },
    },
  },
];
