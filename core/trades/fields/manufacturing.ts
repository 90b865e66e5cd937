/*
 * Maps a short English trade key to the words people use for that trade in making, repairing and
 * processing goods. Each row gathers job titles per language as one comma-separated string, and
 * rows refer to each other by key through `near` and `close`, so the table is a graph as well as a
 * word list. It is plain constant data: nothing runs here beyond building the object, and a reader
 * has to split the strings itself. The type-only import is erased when compiled, so loading the
 * table doesn't load the trade module, and that module can import the table without a runtime
 * cycle.
 */
import type { TradeRow } from "../trade";

/**
 * Commas separate titles, so none may contain one, and the backtick strings keep their line breaks
 * and indentation: in `machinist.en` the piece after "CNC miller" is a newline, spaces and "CNC
 * turner" until trimmed. Whole titles decide the row: "Servicetechniker" belongs to maintenance
 * technician, "Servicetechniker Windkraft" to wind turbine technician. Keys are identifiers and
 * needn't be titles; "utilities operator" isn't in its own `en`. Because the record is keyed by
 * plain `string`, the compiler catches no misspelt link. Renaming a key means changing each `near`
 * and `close` that names it; some, like "electrician", point outside this table.
 */
export const MANUFACTURING: Readonly<Record<string, TradeRow>> = {
  machinist: {
    en: `
      machinist, CNC machinist, CNC operator, CNC programmer, CNC setter, CNC setter-programmer, CNC miller,
      CNC turner, toolmaker, tool and die maker, machine shop foreman, lathe operator, milling machinist, turner,
      grinder, mould maker, precision engineer`,
    de: `
      Zerspanungsmechaniker, Zerspaner, Industriemechaniker, CNC-Fräser, CNC-Dreher, Werkzeugmacher,
      Werkzeugmechaniker, CNC-Programmierer, Feinwerkmechaniker, Dreher, Fräser, Meister Zerspanung, Feinmechaniker,
      Schleifer, Formenbauer, Polymechaniker`,
    th: "ช่าง CNC, ช่างกลโรงงาน, ช่างกลึง, พนักงานควบคุมเครื่อง CNC, ช่างแม่พิมพ์, ช่างมิลลิ่ง",
    fr: "usineur, tourneur-fraiseur",
    es: "tornero, fresador",
    work: { en: "CNC", de: "CNC, Zerspanung" },
    near: ["quality engineer", "metalworker", "maintenance technician"],
    shows: ["CNC machining"],
  },
  welder: {
    en: `
      welder, coded welder, welder-fabricator, pipe welder, welding engineer, welding inspector, MIG welder,
      TIG welder, welding operator`,
    de: "Schweißer, Schweißfachmann, Rohrschweißer, WIG-Schweißer, MAG-Schweißer, Schweißfachingenieur",
    th: "ช่างเชื่อม, ช่างเชื่อมอาร์กอน, วิศวกรงานเชื่อม",
    fr: "soudeur",
    es: "soldador",
    work: { en: "welding" },
    close: ["metalworker"],
    shows: ["Welding"],
  },
  metalworker: {
    en: `
      metalworker, metal worker, sheet metal worker, fabricator, boilermaker, plater, structural steelworker,
      steel fabricator, metal fabricator, steel worker, ship builder`,
    de: `
      Metallbauer, Schlosser, Konstruktionsmechaniker, Betriebsschlosser, Bauschlosser, Kesselbauer, Blechschlosser,
      Anlagenbauer, Stahlbauschlosser, Metallfacharbeiter, Fachkraft für Metalltechnik`,
    th: "ช่างเหล็ก, ช่างประกอบโครงสร้างเหล็ก, ช่างโลหะ",
    fr: "métallier, chaudronnier, tôlier",
    es: "calderero, metalúrgico",
    work: { en: "metalwork", de: "Metallbau" },
    near: ["machinist"],
    shows: ["Metalwork"],
  },
  "foundry worker": {
    en: `
      foundry worker, moulder, metal caster, electroplater, metal polisher, steel mill worker,
      heat treatment operator, furnace operator`,
    de: `
      Gießereimechaniker, Gießer, Galvaniseur, Oberflächenbeschichter, Hüttenfacharbeiter, Metallschleifer,
      Verfahrenstechnologe Metall`,
    th: "พนักงานหล่อโลหะ, ช่างหล่อ, พนักงานชุบโลหะ",
    fr: "fondeur",
    es: "fundidor",
    near: ["metalworker", "production worker"],
  },
  "maintenance technician": {
    en: `
      maintenance technician, maintenance engineer, maintenance fitter, maintenance mechanic, maintenance manager,
      industrial mechanic, mechatronics technician, mechanical fitter, service engineer, field service engineer,
      field service technician, service technician, multi-skilled engineer, installation engineer,
      commissioning engineer, millwright, plant engineer, mechanical technician, maintenance supervisor,
      agricultural machinery mechanic, engineering technician`,
    de: `
      Mechatroniker, Instandhalter, Instandhaltungstechniker, Servicetechniker, Wartungstechniker,
      Betriebstechniker, Servicemonteur, Industriemonteur, Kundendiensttechniker, Kundendienstmonteur, Außendiensttechniker,
      Instandhaltungsleiter, Mechaniker, Maschinenschlosser, Inbetriebnehmer, Instandhaltungsmechaniker,
      Wartungsmonteur`,
    th: `
      ช่างซ่อมบำรุง, ช่างเทคนิคซ่อมบำรุง, หัวหน้าช่างซ่อมบำรุง, วิศวกรซ่อมบำรุง, ช่างซ่อม, วิศวกรบริการ,
      ช่างเมคคาทรอนิกส์`,
    fr: "technicien de maintenance",
    es: "técnico de mantenimiento",
    work: { en: "maintenance, mechatronics", de: "Instandhaltung, Mechatronik", th: "ซ่อมบำรุง" },
    near: ["electrician", "vehicle technician"],
    shows: ["Preventive maintenance"],
  },
  "lift mechanic": {
    en: "lift engineer, lift mechanic, elevator technician, elevator mechanic, escalator engineer",
    de: "Aufzugsmonteur, Aufzugstechniker, Fahrtreppenmonteur",
    th: "ช่างลิฟต์, ช่างบันไดเลื่อน",
    fr: "ascensoriste",
    es: "técnico de ascensores",
    near: ["maintenance technician", "electrician"],
  },
  "wind turbine technician": {
    en: "wind turbine technician, wind technician, wind turbine service technician, wind turbine engineer",
    de: `
      Windkraftmonteur, Windenergietechniker, Windkrafttechniker, Servicetechniker Windenergie,
      Servicetechniker Windkraft, Servicetechniker für Windkraftanlagen, Servicetechniker für Windenergieanlagen,
      Monteur für Windkraftanlagen, Mechatroniker Windenergie`,
    th: "ช่างกังหันลม, ช่างเทคนิคกังหันลม, ช่างซ่อมบำรุงกังหันลม",
    fr: "technicien éolien",
    es: "técnico de aerogeneradores",
    near: ["maintenance technician", "electrician"],
    shows: ["Wind turbine maintenance"],
  },
  "electronics technician": {
    en: `
      electronics technician, electronic technician, instrument technician, instrumentation technician,
      control technician, electrical technician, appliance repairer, mobile phone repairer, phone repair technician,
      computer repair technician, telecommunications technician, telecom technician, fibre optic technician,
      network installer, smart meter engineer`,
    de: `
      Elektroniker für Betriebstechnik, Elektroniker für Geräte und Systeme, Elektrotechniker,
      Kommunikationselektroniker, Informationselektroniker, Radio- und Fernsehtechniker, Messtechniker,
      Fernmeldetechniker, Glasfasermonteur, Handyreparateur, Industrieelektroniker, Automatisierungstechniker`,
    th: "ช่างอิเล็กทรอนิกส์, ช่างซ่อมโทรศัพท์, ช่างซ่อมคอมพิวเตอร์, ช่างโทรคมนาคม, ช่างเทคนิคไฟฟ้า",
    fr: "électrotechnicien",
    es: "técnico electrónico",
    near: ["maintenance technician", "it administrator"],
    shows: ["Fault finding"],
  },
  "quality engineer": {
    en: `
      quality engineer, quality technician, quality manager, quality inspector, quality controller, QC inspector,
      quality assurance manager, quality assurance officer, quality assurance specialist, QHSE manager,
      head of quality, supplier quality engineer, QA manager, QC technician, quality control inspector,
      quality auditor`,
    de: `
      Qualitätsingenieur, Qualitätsprüfer, Qualitätsmanager, Qualitätsmanagementbeauftragter, Qualitätssicherer,
      Leitung Qualitätsmanagement, Qualitätstechniker, Qualitätskontrolleur, QS-Mitarbeiter, QM-Beauftragter,
      Werkstoffprüfer`,
    th: `
      เจ้าหน้าที่ QC, เจ้าหน้าที่ QA, วิศวกรคุณภาพ, พนักงานตรวจสอบคุณภาพ, ผู้จัดการฝ่ายคุณภาพ, พนักงาน QC,
      เจ้าหน้าที่ควบคุมคุณภาพ`,
    fr: "ingénieur qualité, contrôleur qualité",
    es: "técnico de calidad, ingeniero de calidad",
    work: {
      en: "quality, quality assurance, quality control, quality management",
      de: "Qualität, Qualitätssicherung, Qualitätsmanagement, Qualitätskontrolle",
      th: "คุณภาพ, ควบคุมคุณภาพ, ประกันคุณภาพ, QC, QA",
    },
    near: ["production engineer", "laboratory technician"],
    shows: ["Quality assurance"],
  },
  "production engineer": {
    en: `
      production engineer, process engineer, production manager, manufacturing engineer, industrial engineer,
      plant manager, factory manager, manufacturing manager, production supervisor, production planner,
      production team leader, lean manager, production scheduler, continuous improvement manager,
      continuous improvement engineer, works director`,
    de: `
      Produktionsleiter, Prozessingenieur, Produktionsingenieur, Fertigungsleiter, Werkleiter, Werksleiter,
      Produktionsplaner, Industriemeister, Produktionsleitung, Wirtschaftsingenieur, Arbeitsvorbereiter,
      Fertigungsplaner, Produktionsmeister, Lean-Manager, Fertigungsingenieur`,
    th: `
      วิศวกรการผลิต, ผู้จัดการฝ่ายผลิต, วิศวกรอุตสาหการ, หัวหน้าฝ่ายผลิต, ผู้จัดการโรงงาน, เจ้าหน้าที่วางแผนการผลิต,
      หัวหน้าไลน์ผลิต, วิศวกรกระบวนการ`,
    fr: "ingénieur de production, responsable de production",
    es: "ingeniero de producción, jefe de producción",
    work: {
      en: "production, manufacturing",
      de: "Produktion, Fertigung, Wirtschaftsingenieurwesen",
      th: "การผลิต",
    },
    near: ["mechanical engineer", "production worker"],
  },
  "production worker": {
    untrained: true,
    en: `
      production worker, production operative, machine operator, factory worker, assembly worker, assembler,
      assembly operative, assembly line worker, production operator, factory operative, line operator,
      process operator, packer, packing operative, injection moulding operator, production technician,
      food production operative, line operative, line leader, line lead, paper machine operator, sawmill worker,
      recycling operative, machine minder`,
    de: `
      Produktionsmitarbeiter, Mitarbeiter Produktion, Mitarbeiter Fertigung, Produktionshelfer, Maschinenbediener, Montagemitarbeiter, Fabrikarbeiter,
      Fertigungsmitarbeiter, Maschinenführer, Anlagenführer, Maschinen- und Anlagenführer, Anlagenbediener, Packer,
      Verpacker, Montierer, Kunststoffformgeber, Bandarbeiter, Industriearbeiter, Montagehelfer,
      Verfahrensmechaniker, Papiertechnologe, Fachkraft für Lebensmitteltechnik, Metallarbeiter, Einrichter,
      Maschineneinrichter, Maschinist`,
    work: {
      en: "packing, filling line, packing line, production line",
      de: "Abfüllung, Verpackung, Abpackung",
      th: "บรรจุ, แพ็ค",
    },
    workplace: { en: "factory, plant", de: "Fabrik, Werk", th: "โรงงาน" },
    th: `
      พนักงานฝ่ายผลิต, พนักงานผลิต, พนักงานโรงงาน, พนักงานประกอบ, พนักงานแพ็คสินค้า, พนักงานควบคุมเครื่องจักร,
      พนักงานบรรจุ, หัวหน้าไลน์`,
    fr: "opérateur de production, ouvrier",
    es: "operario de producción, operario",
    near: ["warehouse worker", "machinist"],
    shows: ["Machine operation"],
  },
  "textile worker": {
    en: `
      textile worker, textile machine operator, dyer, knitter, laundry worker, laundry assistant, presser,
      dry cleaner, laundry attendant`,
    de: `
      Textilreiniger, Wäschereimitarbeiter, Büglerin, Textilmaschinenführer, Färber, Produktionsmechaniker Textil,
      Wäscher`,
    th: "พนักงานซักรีด, พนักงานทอผ้า, พนักงานรีดผ้า, พนักงานย้อมผ้า",
    near: ["cleaner", "production worker"],
  },
  printer: {
    en: `
      printer, print operator, printing press operator, press operator, print finisher, pre-press technician,
      screen printer, digital print operator, print manager`,
    de: `
      Drucker, Medientechnologe, Medientechnologe Druck, Siebdrucker, Offsetdrucker, Druckhelfer,
      Druckvorstufentechniker, Packmitteltechnologe`,
    th: "ช่างพิมพ์, พนักงานพิมพ์, ช่างพิมพ์สกรีน",
    fr: "imprimeur",
    es: "impresor",
    near: ["production worker", "graphic designer"],
    shows: ["Printing"],
  },
  "process operator": {
    en: `
      chemical plant operator, chemical process operator, chemical operator, refinery operator, process technician,
      control room operator, pharmaceutical technician, chemical technician`,
    de: "Chemikant, Pharmakant, Anlagenfahrer, Leitwartenfahrer, Chemiebetriebswerker",
    th: "พนักงานควบคุมกระบวนการผลิต, พนักงานโรงกลั่น",
    fr: "opérateur chimiste",
    es: "operador de planta química",
    near: ["laboratory technician", "production worker"],
  },
  "utilities operator": {
    en: `
      power plant operator, power station operator, wastewater operator, water treatment operator,
      sewage plant operator, boiler operator, incinerator operator, water treatment technician`,
    de: `
      Kraftwerker, Klärwerker, Fachkraft für Abwassertechnik, Fachkraft für Wasserversorgungstechnik,
      Fachkraft für Kreislauf- und Abfallwirtschaft, Kesselwärter, Umwelttechnologe`,
    th: "ผู้ควบคุมโรงไฟฟ้า, เจ้าหน้าที่บำบัดน้ำเสีย, ผู้ควบคุมระบบบำบัดน้ำเสีย, พนักงานคุมหม้อไอน้ำ",
    fr: "agent de station d'épuration",
    es: "operador de planta depuradora, operador de central eléctrica",
    near: ["process operator", "maintenance technician"],
  },
  miner: {
    en: `
      miner, mine worker, quarry worker, driller, drilling operator, oil rig worker, roughneck, roustabout, blaster,
      quarryman, shotfirer, mine manager`,
    de: "Bergmann, Bergbautechnologe, Bohrarbeiter, Steinbrucharbeiter, Sprengmeister, Bergmechaniker",
    th: "คนงานเหมือง, พนักงานขุดเจาะ, พนักงานแท่นขุดเจาะ",
    fr: "mineur",
    es: "minero",
    near: ["construction worker"],
  },
  brewer: {
    en: "brewer, master brewer, distiller, brewery worker, brewmaster",
    de: "Brauer, Brauer und Mälzer, Braumeister, Destillateur, Brennmeister",
    th: "ช่างทำเบียร์, นักปรุงเบียร์",
    fr: "brasseur, distillateur",
    es: "cervecero",
    near: ["food technologist"],
  },
  "dairy and mill worker": {
    en: "cheesemaker, cheese maker, dairy technician, miller, dairy worker, tea taster",
    de: "Käser, Senner, Molkereifachmann, Milchtechnologe, Müller, Verfahrenstechnologe Mühlenwirtschaft, Molkereimitarbeiter",
    th: "พนักงานโรงนม, พนักงานโรงสี",
    fr: "fromager, meunier",
    es: "quesero, molinero",
    near: ["food technologist", "production worker"],
  },
  "food technologist": {
    en: "food technologist, food scientist, food engineer, food safety manager, food safety officer, flavourist",
    de: `
      Lebensmitteltechnologe, Lebensmitteltechniker, Lebensmittelchemiker, Süßwarentechnologe,
      Lebensmittelingenieur`,
    th: "นักวิทยาศาสตร์การอาหาร, นักเทคโนโลยีอาหาร",
    fr: "technologue alimentaire",
    es: "tecnólogo de alimentos",
    work: {
      en: "food technology, food science",
      de: "Lebensmitteltechnologie",
      th: "เทคโนโลยีการอาหาร, วิทยาศาสตร์การอาหาร",
    },
    near: ["quality engineer", "laboratory technician"],
  },
};
