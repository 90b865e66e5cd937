/*
 * Supplies constant lookup data for design trades: each key names a trade, and its row holds job
 * titles in five languages plus optional hints about related work. Nothing is computed here; the
 * rows are built once when the module loads, and the type-only import is erased, leaving no
 * runtime dependency on the trade module. Titles are packed into comma-separated strings, so a
 * consumer has to split them before comparing single titles. Rows refer to each other only by key
 * text in `near`, which makes the key spelling the one link between them.
 */
import type { TradeRow } from "../trade";

/**
 * Commas are the only separators inside a title string, so a title must not contain one. Backtick
 * lists also keep their line breaks and indentation: splitting the "ux designer" English list on
 * commas gives a first piece that starts with a newline and spaces before "UX designer", so pieces
 * need trimming. Keys are lowercase even where the title is not, as with "3d artist" and "3D
 * artist". `near` is directional: "ux designer" names "graphic designer", which does not name it
 * back. Some targets, such as "photographer", are not keys of this record, so a lookup here alone
 * gives undefined.
 */
export const DESIGN: Readonly<Record<string, TradeRow>> = {
  "ux designer": {
    en: `
      UX designer, UX/UI designer, UI designer, UI/UX designer, product designer, head of design,
      interaction designer, UX researcher, user researcher, service designer, UX writer, UX architect,
      information architect, design lead, user experience designer, user interface designer, design manager,
      usability specialist, content designer, UX lead, UX consultant, digital designer, experience designer`,
    de: `
      UX-Designer, UI-Designer, UX/UI-Designer, Interaktionsdesigner, UX-Researcher, UX-Berater, UX-Konzepter,
      Usability-Experte, Servicedesigner, UI/UX-Designer`,
    th: "นักออกแบบ UX, นักออกแบบประสบการณ์ผู้ใช้, นักออกแบบ UX/UI, ยูเอ็กซ์ดีไซเนอร์, นักออกแบบ UI, UX/UI Designer",
    fr: "designer UX, UX designer",
    es: "diseñador UX, diseñador UX/UI",
    work: { en: "UX, UX design, UI design, user experience", de: "UX, UX-Design" },
    near: ["graphic designer", "product manager", "software engineer"],
    shows: ["UX design"],
  },
  "graphic designer": {
    en: `
      graphic designer, brand designer, art director, visual designer, web designer, creative director,
      layout designer, packaging designer, multimedia designer, presentation designer, desktop publisher, artworker,
      creative artworker, creative designer, design director, communication designer, marketing designer,
      multimedia artist, junior designer, creative lead, type designer, commercial artist,
      computer graphics specialist, multimedia director`,
    de: `
      Grafikdesigner, Mediengestalter, Art-Direktor, Art-Director, Webdesigner, Grafiker, Kommunikationsdesigner,
      Mediengestalter Digital und Print, Kreativdirektor, Reinzeichner, Verpackungsdesigner, Layouter,
      Gestaltungstechnischer Assistent, Mediendesigner, Grafik-Designer, Gestalter für Kommunikationsdesign,
      Creative Director, Multimediadesigner, Schriftsetzer, Desktop-Publisher`,
    th: `
      กราฟิกดีไซเนอร์, นักออกแบบกราฟิก, กราฟฟิคดีไซเนอร์, กราฟิก, นักออกแบบสื่อ, อาร์ตไดเรกเตอร์, ครีเอทีฟ,
      นักออกแบบเว็บไซต์, กราฟฟิกดีไซเนอร์, เจ้าหน้าที่ออกแบบกราฟิก`,
    fr: "graphiste, directeur artistique, webdesigner, infographiste",
    es: "diseñador gráfico, director de arte, diseñador web",
    work: {
      en: "graphic design, visual design, communication design",
      de: "Grafikdesign, Kommunikationsdesign, Mediengestaltung",
      th: "ออกแบบกราฟิก, กราฟิกดีไซน์",
    },
    kinds: ["web, เว็บ"],
    near: ["photographer", "illustrator", "3d artist"],
    shows: ["Graphic design"],
  },
  illustrator: {
    en: "illustrator, storyboard artist, cartoonist, comic artist, technical illustrator, children's book illustrator",
    de: "Illustrator, Comiczeichner, Zeichner, Karikaturist",
    th: "นักวาดภาพประกอบ, นักวาดการ์ตูน",
    fr: "illustrateur, dessinateur de bande dessinée",
    es: "ilustrador, dibujante de cómics",
    work: { en: "illustration" },
    near: ["artist", "3d artist"],
    shows: ["Illustration"],
  },
  "3d artist": {
    en: `
      3D artist, 3D designer, 3D modeller, 3D modeler, animator, 3D animator, VFX artist, concept artist,
      game artist, motion designer, motion graphics designer, motion graphics artist, character artist,
      visual effects artist`,
    de: `
      3D-Artist, Motion-Designer, Trickfilmzeichner, Visualisierer, 3D-Visualisierer, Animator, Animationsdesigner,
      3D-Designer, VFX-Artist`,
    th: "แอนิเมเตอร์, นักปั้นโมเดลสามมิติ, โมชั่นกราฟิกดีไซเนอร์, นักทำแอนิเมชัน",
    fr: "animateur 3D, infographiste 3D, motion designer",
    es: "animador 3D, modelador 3D",
    work: { en: "animation, motion graphics", th: "แอนิเมชัน" },
    near: ["video editor", "game designer"],
    shows: ["3D modelling"],
  },
  "game designer": {
    en: "game designer, level designer, narrative designer, games designer",
    de: "Gamedesigner, Spieledesigner, Leveldesigner, Spieleautor",
    th: "นักออกแบบเกม, เกมดีไซเนอร์",
    fr: "concepteur de jeux vidéo",
    es: "diseñador de videojuegos",
    near: ["software engineer"],
  },
  "interior designer": {
    en: `
      interior designer, interior architect, interior decorator, set designer, stage designer, exhibition designer,
      kitchen designer, lighting designer, production designer, kitchen planner, showroom designer, home stager,
      spatial designer`,
    de: `
      Innenarchitekt, Raumgestalter, Bühnenbildner, Küchenplaner, Einrichtungsberater, Lichtplaner, Szenenbildner,
      Interior-Designer, Küchenverkäufer, Einrichtungsfachberater`,
    th: "นักออกแบบตกแต่งภายใน, มัณฑนากร, อินทีเรียดีไซเนอร์, สถาปนิกภายใน, นักออกแบบภายใน",
    fr: "décorateur d'intérieur, architecte d'intérieur",
    es: "diseñador de interiores, interiorista, decorador",
    work: { en: "interior design, interior architecture", de: "Innenarchitektur", th: "ตกแต่งภายใน, ออกแบบภายใน" },
    near: ["visual merchandiser"],
    shows: ["Interior design"],
  },
  "fashion designer": {
    en: `
      fashion designer, textile designer, costume designer, jewellery designer, jewelry designer, shoe designer,
      fashion assistant, technical designer fashion, garment technologist, knitwear designer, footwear designer,
      accessories designer, clothing designer`,
    de: `
      Modedesigner, Textildesigner, Kostümbildner, Schmuckdesigner, Schuhdesigner, Bekleidungsgestalter,
      Schnittmacher, Schnitttechniker`,
    th: "นักออกแบบแฟชั่น, แฟชั่นดีไซเนอร์, นักออกแบบเสื้อผ้า, นักออกแบบเครื่องประดับ",
    fr: "styliste de mode, créateur de mode",
    es: "diseñador de moda",
    work: { en: "fashion design, fashion", de: "Modedesign, Mode", th: "แฟชั่น, ออกแบบแฟชั่น" },
    near: ["tailor"],
    shows: ["Fashion design"],
  },
  "fashion stylist": {
    en: "fashion stylist, personal shopper, wardrobe stylist",
    de: "Modestylist, Personal Shopper",
    th: "สไตลิสต์",
    fr: "styliste photo, conseiller en image",
    es: "estilista de moda, asesor de imagen",
    near: ["fashion designer", "make-up artist", "shop assistant"],
  },
  "industrial designer": {
    en: `
      industrial designer, furniture designer, automotive designer, car designer, toy designer,
      industrial product designer, product design engineer`,
    de: "Industriedesigner, Produktdesigner, Möbeldesigner, Fahrzeugdesigner, Autodesigner, Technischer Designer",
    th: "นักออกแบบผลิตภัณฑ์, นักออกแบบอุตสาหกรรม, นักออกแบบเฟอร์นิเจอร์",
    fr: "designer industriel",
    es: "diseñador industrial, diseñador de producto",
    work: { en: "industrial design, product design", de: "Industriedesign, Produktdesign", th: "ออกแบบผลิตภัณฑ์" },
    near: ["graphic designer", "mechanical engineer", "draughtsman"],
    shows: ["Product design"],
  },
};
