/*
 * Lists the titles of trades in visual art, music, stage and museums, in five languages, under one
 * English key per trade. Rows that have a work entry also name the field itself, so "music" leads
 * to the same row as "musician" while staying apart from the titles of persons. The near lists tie
 * the rows into a loose graph that also reaches trades kept elsewhere, such as "beautician" or
 * "event manager". It is constant data with no functions, and the type import is erased on
 * compiling, so loading it does no more than build the object.
 */
import type { TradeRow } from "../trade";

/**
 * A near link holds in one direction only: musician names singer, singer names actor and actor
 * names dancer, but none of these links back. Add the reverse entry by hand where both directions
 * are wanted. A key need not be one of its own titles: "conductor of music" is absent from its en
 * list, and plain "conductor" is in no list here. Similar words can belong to different rows, as
 * English "conservator" is under art restorer while French "conservateur de musée" is under
 * curator. The work entry is optional and may lack a language: curator has it in English and
 * German but not in Thai.
 */
export const ARTS: Readonly<Record<string, TradeRow>> = {
  artist: {
    en: `
      artist, sculptor, visual artist, fine artist, street artist, portrait artist, calligrapher, freelance artist,
      fine art painter, textile artist, ceramic artist, muralist`,
    de: "Künstler, Bildhauer, Kunstmaler, Bildender Künstler, Kalligraf, Theatermaler, Straßenkünstler",
    th: "ศิลปิน, จิตรกร, ประติมากร, นักวาดภาพ, ช่างวาดรูป",
    fr: "artiste peintre, artiste, sculpteur",
    es: "artista, escultor",
    work: {
      en: "fine art, fine arts, visual arts",
      de: "Bildende Kunst, Freie Kunst",
      th: "ศิลปกรรม, จิตรกรรม, วิจิตรศิลป์",
    },
  },
  "art restorer": {
    en: "art restorer, conservator, art conservator, restorer, furniture conservator, paintings conservator",
    de: "Restaurator, Gemälderestaurator",
    th: "นักอนุรักษ์งานศิลปะ, นักอนุรักษ์โบราณวัตถุ",
    fr: "restaurateur d'art",
    es: "restaurador de arte",
    work: { en: "art conservation, conservation and restoration", de: "Restaurierung" },
    near: ["curator", "artist"],
  },
  "tattoo artist": {
    en: "tattoo artist, tattooist, body piercer, piercer",
    de: "Tätowierer, Piercer",
    th: "ช่างสัก",
    fr: "tatoueur, perceur",
    es: "tatuador",
    near: ["artist", "beautician"],
  },
  musician: {
    en: `
      musician, pianist, guitarist, violinist, drummer, cellist, orchestral musician, session musician, band member,
      bassist, saxophonist, orchestra musician, trumpeter, flautist, freelance musician, accompanist,
      concert pianist, organist, church musician, cantor`,
    de: `
      Musiker, Pianist, Gitarrist, Orchestermusiker, Geiger, Schlagzeuger, Cellist, Bassist, Bandmitglied,
      Korrepetitor, Violinist, Organist, Kirchenmusiker`,
    th: "นักดนตรี, นักเปียโน, มือกลอง, มือกีตาร์",
    fr: "musicien, pianiste",
    es: "músico, pianista",
    work: { en: "music", de: "Musik", th: "ดนตรี, ดุริยางคศาสตร์" },
    near: ["singer", "composer"],
  },
  singer: {
    en: "singer, vocalist, opera singer, singer-songwriter, backing vocalist, rapper, lead singer, chorister",
    de: "Sänger, Opernsänger, Liedermacher, Chorsänger, Rapper",
    th: "นักร้อง, นักร้องประสานเสียง",
    fr: "chanteur",
    es: "cantante",
    near: ["actor"],
  },
  composer: {
    en: "composer, songwriter, music arranger, film composer, lyricist",
    de: "Komponist, Arrangeur, Songwriter, Filmkomponist",
    th: "นักแต่งเพลง, นักเรียบเรียงดนตรี",
    fr: "compositeur",
    es: "compositor",
  },
  "conductor of music": {
    en: `
      choir conductor, music director, choral director, bandmaster, orchestra conductor, choir director,
      choirmaster`,
    de: "Dirigent, Chorleiter, Kapellmeister, Generalmusikdirektor, Kantor",
    th: "วาทยกร, ผู้อำนวยเพลง",
    fr: "chef d'orchestre, chef de chœur",
    es: "director de orquesta, director de coro",
    near: ["musician", "music teacher"],
  },
  actor: {
    en: `
      actor, actress, stunt performer, extra, film extra, stuntman, theatre actor, performer, theatre performer,
      stage actor`,
    de: "Schauspieler, Stuntman, Statist, Komparse, Theaterschauspieler, Musicaldarsteller, Darsteller",
    th: "นักแสดง, ดารา, ตัวประกอบ, นักแสดงสมทบ, สตันท์แมน",
    fr: "comédien, acteur, figurant",
    es: "actor, actriz, figurante",
    work: {
      en: "acting, drama, performing arts, theatre",
      de: "Schauspiel, Darstellende Kunst, Theater",
      th: "ศิลปะการแสดง, การละคร",
    },
    near: ["dancer"],
  },
  entertainer: {
    en: `
      comedian, circus performer, magician, entertainer, clown, puppeteer, street performer, stand-up comedian,
      acrobat, children's entertainer`,
    de: "Komiker, Zauberer, Kabarettist, Clown, Puppenspieler, Akrobat, Zauberkünstler, Entertainer, Zirkusartist",
    th: "นักแสดงตลก, นักมายากล, นักเชิดหุ่น",
    fr: "humoriste, magicien, artiste de cirque",
    es: "humorista, mago, payaso, artista de circo",
    near: ["actor", "presenter"],
  },
  model: {
    en: "model, fashion model, photographic model, promotional model, hand model",
    de: "Model, Mannequin, Fotomodell",
    th: "นางแบบ, นายแบบ",
    fr: "mannequin",
    es: "modelo",
    near: ["actor"],
  },
  dancer: {
    en: "dancer, choreographer, ballet dancer, ballerina, dance artist, show dancer, contemporary dancer",
    de: "Tänzer, Choreograf, Balletttänzer, Choreograph, Bühnentänzer",
    th: "นักเต้น, แดนเซอร์, นักออกแบบท่าเต้น",
    fr: "danseur, chorégraphe",
    es: "bailarín, coreógrafo",
    work: { en: "dance", de: "Tanz", th: "นาฏศิลป์" },
  },
  curator: {
    en: `
      curator, museum curator, gallery curator, museum director, museum assistant, heritage manager,
      arts administrator, cultural manager, collections manager, arts manager, exhibition assistant, art historian,
      cultural officer, arts officer, exhibition curator, museum educator, museum manager, heritage officer,
      museum technician`,
    de: `
      Kurator, Museumsleiter, Kulturmanager, Museumsassistent, Ausstellungsmacher, Kulturreferent, Museumsdirektor,
      Kunsthistoriker, Kulturwissenschaftler, Museumstechniker, Denkmalpfleger, Ausstellungsassistent`,
    th: "ภัณฑารักษ์, เจ้าหน้าที่พิพิธภัณฑ์, ผู้จัดการหอศิลป์, นักวิชาการวัฒนธรรม",
    fr: "conservateur de musée, commissaire d'exposition, médiateur culturel",
    es: "conservador de museo, comisario de exposiciones, gestor cultural",
    work: {
      en: "museum studies, art history, cultural management",
      de: "Kulturmanagement, Kunstgeschichte, Museologie",
    },
    near: ["historian", "event manager"],
  },
};
