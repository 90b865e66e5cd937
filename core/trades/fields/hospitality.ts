/*
 * Lists hospitality trades as plain data, from kitchen and bar work to hotels and events. Under a
 * lowercase English key, a row gathers job titles in English, German, Thai, French and Spanish as
 * comma-separated text, beside words for the field of work or the workplace. Rows refer to one
 * another by key through close and near, so the table also forms a small graph of related trades.
 * Some of those links leave the table: "cleaner", "shop assistant" and "flight attendant" are not
 * keys here, so they resolve only against a wider set of trades. Nothing is computed; the rows are
 * built once when the module loads.
 */
import type { TradeRow } from "../trade";

/**
 * Titles are packed into one string, so the comma is the separator and the line breaks inside
 * backticks are part of the value. In the baker row, splitting "chocolatier, ice cream maker" at
 * the comma leaves a line break and indentation before "ice cream maker" until it is trimmed.
 * Lists end without a comma, since a trailing one would yield an empty last title. Spellings are
 * listed separately where they differ, as with "café" and "cafe". A key need not be one of its own
 * titles: receptionist lists "hotel receptionist" but not the bare word, and points to "office
 * receptionist" as a separate trade under close.
 */
export const HOSPITALITY: Readonly<Record<string, TradeRow>> = {
  cook: {
    en: `
      chef, cook, commis chef, chef de partie, sous chef, head chef, executive chef, chef de cuisine, line cook,
      prep cook, private chef, sushi chef, school cook, kitchen manager, pizza chef, pizzaiolo, fry cook,
      grill chef, breakfast chef, banquet chef, catering chef, short order cook, canteen cook, personal chef,
      grill cook, camp cook`,
    de: `
      Koch, Küchenchef, Souschef, Jungkoch, Beikoch, Küchenleiter, Küchenmeister, Chefkoch, Postenchef, Pizzabäcker,
      Alleinkoch, Kantinenkoch, Demichef, Küchenleitung, Diätkoch`,
    th: "กุ๊ก, เชฟ, พ่อครัว, แม่ครัว, ผู้ช่วยกุ๊ก, หัวหน้าเชฟ, ผู้ช่วยพ่อครัว, หัวหน้าครัว",
    fr: "cuisinier, chef de cuisine, commis de cuisine",
    es: "cocinero, jefe de cocina, ayudante de cocina",
    work: { en: "cooking, culinary arts", th: "ครัว" },
    workplace: { en: "kitchen, restaurant", de: "Küche, Gasthaus", th: "ร้านอาหาร, ห้องครัว" },
    near: ["baker", "kitchen porter"],
    shows: ["Cooking"],
  },
  "kitchen porter": {
    en: `
      kitchen porter, kitchen assistant, dishwasher, kitchen hand, kitchen helper, catering assistant,
      canteen assistant, food service assistant, fast food worker, fast food crew, food preparation assistant,
      dinner lady, lunchtime assistant, kitchen steward, sandwich maker, restaurant crew member, food service worker,
      KP`,
    de: `
      Küchenhilfe, Spülkraft, Spüler, Küchenhelfer, Tellerwäscher, Kantinenmitarbeiter,
      Mitarbeiter Systemgastronomie, Fachmann für Systemgastronomie, Küchenmitarbeiter, Cateringmitarbeiter,
      Imbissverkäufer`,
    th: "พนักงานล้างจาน, ผู้ช่วยครัว, พนักงานครัว, ผู้ช่วยแม่ครัว, สจ๊วต, พนักงานฟาสต์ฟู้ด",
    fr: "plongeur, aide de cuisine",
    es: "lavaplatos, pinche de cocina",
    near: ["waiter", "cleaner"],
    shows: ["Dishwashing"],
  },
  baker: {
    en: `
      baker, confectioner, pastry cook, patissier, pâtissier, cake decorator, bakery assistant, chocolatier,
      ice cream maker, pastry chef`,
    de: "Bäcker, Konditor, Bäckermeister, Patissier, Backwarenhersteller, Chocolatier, Eishersteller, Konditormeister",
    th: "ช่างทำขนมปัง, คนทำขนม, คนทำเบเกอรี่, เชฟขนมหวาน, พนักงานทำขนม",
    fr: "boulanger, pâtissier",
    es: "panadero, pastelero",
    work: { en: "bakery", de: "Bäckerei", th: "เบเกอรี่" },
    beside: { en: "pastry", de: "Patisserie, Konditorei", th: "ขนม, เบเกอรี่" },
    shows: ["Baking"],
  },
  butcher: {
    en: "butcher, meat cutter, slaughterer, slaughterman, fishmonger, meat processor, meat inspector, sausage maker",
    de: "Fleischer, Metzger, Fleischermeister, Schlachter, Metzgermeister, Fleischzerleger, Fischverkäufer",
    th: "คนแล่เนื้อ, พนักงานแล่เนื้อ, พนักงานชำแหละ",
    fr: "boucher, charcutier, poissonnier",
    es: "carnicero, pescadero",
    near: ["cook", "shop assistant", "production worker"],
    shows: ["Butchery"],
  },
  waiter: {
    en: `
      waiter, waitress, head waiter, server, waiting staff, restaurant host, restaurant hostess, restaurant manager,
      maître d', maitre d, sommelier, wine waiter, banquet server, food runner, restaurant supervisor,
      front of house manager, busser, commis waiter, food and beverage manager, food and beverage assistant,
      F&B manager, café manager, cafe manager, catering manager, banqueting manager, restaurateur, canteen manager,
      food service manager, fast food manager, restaurant owner, food and beverage director`,
    de: `
      Kellner, Servicekraft, Servicemitarbeiter, Restaurantfachmann, Restaurantfachkraft, Restaurantleiter,
      Restaurantleitung, Oberkellner, Chef de Rang, Sommelier,
      Fachmann für Restaurants und Veranstaltungsgastronomie, Bankettleiter, Gastronom, Gastwirt,
      Fachkraft für Gastronomie, Fachkraft im Gastgewerbe, Restaurantmanager, Servicekraft Gastronomie,
      Cateringleiter, Kantinenleiter, Gaststättenleiter, Wirt`,
    th: `
      พนักงานเสิร์ฟ, ผู้จัดการร้านอาหาร, เด็กเสิร์ฟ, พนักงานร้านอาหาร, หัวหน้าพนักงานเสิร์ฟ, พนักงานบริการอาหารและเครื่องดื่ม,
      กัปตันห้องอาหาร, ซอมเมอลิเยร์, เจ้าของร้านอาหาร`,
    fr: "serveur, chef de rang, maître d'hôtel, restaurateur",
    es: "camarero, jefe de sala",
    workplace: {
      en: "restaurant, café, cafe, coffee shop, pub",
      de: "Café, Gasthaus, Wirtshaus",
      th: "ร้านอาหาร, ห้องอาหาร, ร้านกาแฟ, คาเฟ่",
    },
    work: { en: "food and beverage, food and beverage service", de: "Gastronomie, Restaurant", th: "อาหารและเครื่องดื่ม" },
    close: ["barista"],
    near: ["flight attendant"],
    shows: ["Table service"],
  },
  barista: {
    en: `
      barista, coffee roaster, head barista, coffee shop assistant, café assistant, cafe assistant,
      coffee shop manager, cafe worker`,
    workplace: { en: "café, cafe, coffee shop", de: "Café", th: "ร้านกาแฟ, คาเฟ่" },
    de: "Barista, Kaffeeröster, Cafémitarbeiter",
    th: "บาริสต้า, พนักงานชงกาแฟ, พนักงานร้านกาแฟ, ผู้จัดการร้านกาแฟ",
    fr: "barista",
    es: "barista",
    beside: { en: "café, cafe, coffee", de: "Café", th: "ร้านกาแฟ, คาเฟ่" },
    close: ["waiter"],
    near: ["bartender"],
    shows: ["Barista skills"],
  },
  bartender: {
    en: `
      bartender, barman, barmaid, mixologist, bar staff, bar manager, bar supervisor, pub manager, publican,
      head bartender, bar assistant, bar back, barback, bar person`,
    de: "Barkeeper, Barchef, Bartender, Barmitarbeiter, Barmann, Thekenkraft, Tresenkraft, Barleiter",
    th: "บาร์เทนเดอร์, พนักงานบาร์, ผู้จัดการบาร์",
    fr: "barman",
    es: "barman, camarero de barra",
    beside: { en: "bar", de: "Bar", th: "บาร์" },
    close: ["waiter"],
    shows: ["Bar work"],
  },
  receptionist: {
    en: `
      hotel receptionist, front desk agent, front desk manager, front desk clerk, front desk supervisor,
      front desk assistant, guest relations officer, guest relations manager, front office manager,
      front office supervisor, guest service agent, guest service officer, guest services manager,
      guest services agent, night auditor, night manager, concierge, hotel concierge, reservations agent,
      reservations manager, reservation agent, hotel reservations agent, front office agent, hostel receptionist`,
    de: `
      Hotelfachmann, Hotelfachkraft, Hotelrezeptionist, Rezeptionsleiter, Empfangschef, Empfangsleitung,
      Front-Office-Manager, Concierge, Reservierungsmitarbeiter, Rezeptionsmitarbeiter, Night Auditor,
      Reservierungsleiter, Hotelassistent`,
    th: `
      พนักงานต้อนรับส่วนหน้า, ผู้จัดการแผนกต้อนรับ, พนักงานต้อนรับโรงแรม, พนักงานสำรองห้องพัก, คอนเซียร์จ,
      ผู้จัดการส่วนหน้า, พนักงานฟร้อนท์`,
    workplace: { en: "hotel", de: "Hotel", th: "โรงแรม" },
    fr: "réceptionniste, concierge d'hôtel",
    es: "recepcionista de hotel, jefe de recepción",
    work: {
      en: "front office, front desk, guest relations, guest services",
      de: "Rezeption, Front Office",
      th: "ต้อนรับส่วนหน้า",
    },
    close: ["office receptionist"],
    near: ["waiter", "customer adviser", "hotel porter"],
    shows: ["Reception"],
  },
  "hotel porter": {
    en: `
      hotel porter, porter, night porter, bellboy, bellhop, bellman, luggage porter, valet, valet parking attendant,
      hotel doorman`,
    de: "Nachtportier, Page, Portier, Hotelpage, Gepäckträger",
    th: "พนักงานยกกระเป๋า, เบลบอย, พนักงานเปิดประตู",
    fr: "bagagiste d'hôtel, voiturier",
    es: "botones, mozo de equipajes",
  },
  "hotel manager": {
    en: `
      hotel manager, hotelier, hotel general manager, resort manager, hostel manager, hotel operations manager,
      assistant hotel manager, rooms division manager, revenue manager, guesthouse owner, campsite manager,
      hotel owner`,
    de: `
      Hoteldirektor, Hotelmanager, Hotelier, Hotelleiter, Hotelbetriebswirt, Hotelkaufmann, Revenue-Manager,
      Kaufmann für Hotelmanagement, Pensionsinhaber`,
    th: "ผู้จัดการโรงแรม, ผู้จัดการทั่วไปโรงแรม, ผู้จัดการรีสอร์ท, เจ้าของรีสอร์ท",
    fr: "directeur d'hôtel, hôtelier",
    es: "director de hotel, hotelero",
    work: {
      en: "hotel, hospitality, hotel management, hospitality management",
      de: "Hotel, Hotelmanagement",
      th: "การโรงแรม, โรงแรม",
    },
    near: ["receptionist", "waiter"],
    shows: ["Hotel management"],
  },
  housekeeper: {
    en: `
      housekeeper, room attendant, housekeeping supervisor, housekeeping manager, executive housekeeper,
      chambermaid, hotel maid, housemaid, maid, domestic worker, domestic helper, butler, household manager,
      housekeeping attendant, linen attendant, domestic housekeeper`,
    de: `
      Hausdame, Hauswirtschafter, Zimmermädchen, Haushälter, Haushaltshilfe, Roomboy, Butler, Hauswirtschaftshelfer,
      Hauswirtschaftsleiter, Etagenkraft, Zimmerreinigungskraft, Hauswirtschaftskraft, Housekeeping-Mitarbeiter`,
    th: "แม่บ้าน, พนักงานแม่บ้าน, แม่บ้านโรงแรม, หัวหน้าแม่บ้าน, พนักงานทำความสะอาดห้องพัก, คนรับใช้, บัตเลอร์",
    fr: "femme de chambre, employé de maison, gouvernante d'hôtel",
    es: "gobernanta, camarera de pisos, empleado de hogar",
    work: { en: "housekeeping", de: "Hauswirtschaft, Housekeeping" },
    workplace: { en: "hotel", de: "Hotel", th: "โรงแรม" },
    shows: ["Domestic work"],
  },
  "event manager": {
    en: `
      event manager, events manager, event coordinator, event planner, wedding planner, event assistant,
      event organiser, conference manager, exhibition manager, events coordinator, event producer,
      conference coordinator, party planner, venue manager`,
    de: `
      Eventmanager, Veranstaltungskaufmann, Veranstaltungsmanager, Eventplaner, Hochzeitsplaner, Messemanager,
      Kongressmanager, Veranstaltungsleiter, Eventkoordinator, Projektmanager Event`,
    th: "ผู้จัดงานอีเวนต์, เจ้าหน้าที่จัดกิจกรรม, ผู้จัดการอีเวนต์, นักวางแผนงานแต่งงาน, เวดดิ้งแพลนเนอร์, ออแกไนเซอร์",
    fr: "organisateur d'événements",
    es: "organizador de eventos",
    work: { en: "events, event management", de: "Event, Events, Eventmanagement, Veranstaltungen", th: "อีเวนต์" },
    near: ["marketing manager", "project manager"],
    shows: ["Event management"],
  },
};
