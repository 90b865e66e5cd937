/*
 * Describes shop work and its specialist branches as constant rows, with shop assistant as the hub
 * that bookseller, florist and e-commerce manager name in near. The hub does not name those three
 * back, so the links cannot be read as symmetric. It also carries the most detail: titles say what
 * a person is called, workplace says where they work, and kinds splits the trade by type of shop.
 * workplace is divided by language, whereas each kinds string mixes languages because it stands
 * for one group, so the two need different handling.
 */
import type { TradeRow } from "../trade";

/**
 * Each kinds element is one group of equivalent words: "petrol station", "Tankstelle" and
 * "ปั๊มน้ำมัน" share the second string, so splitting that element in two would make the same sort
 * of shop count as two. Some groups hold words that workplace lacks, such as "DIY" in the first.
 * Short terms sit inside longer ones of other rows: "shop" is a workplace of shop assistant and
 * part of the florist's "flower shop", and "แม่ค้า" begins the e-commerce title "แม่ค้าออนไลน์".
 * Plain substring matching would hit both rows. untrained is set on shop assistant alone here and
 * is simply absent elsewhere, not false.
 */
export const RETAIL: Readonly<Record<string, TradeRow>> = {
  "shop assistant": {
    untrained: true,
    en: `
      shop assistant, sales assistant, store assistant, store manager, shop manager, retail assistant,
      retail manager, cashier, checkout operator, checkout assistant, sales associate, retail sales associate,
      store associate, retail associate, shopkeeper, shelf stacker, shelf stocker, supermarket assistant,
      stock assistant, petrol station attendant, gas station attendant, store supervisor, floor manager,
      market trader, market stallholder, street vendor, kiosk attendant, assistant store manager, deli assistant,
      bakery sales assistant, convenience store clerk, shop owner, customer assistant, store clerk,
      retail supervisor, till operator, pharmacy sales assistant, beauty consultant, beauty advisor,
      product promoter, salesgirl, retail worker, shop supervisor, shop floor assistant`,
    de: `
      Verkäufer, Einzelhandelskaufmann, Kaufmann im Einzelhandel, Filialleiter, Filialleitung, Marktleiter,
      Kassierer, Verkaufsberater, Verkaufshilfe, Kassenkraft, Verkaufsstellenleiter, Regalauffüller,
      Bäckereifachverkäufer, Fachverkäufer, Fachverkäufer im Lebensmittelhandwerk, Fleischereifachverkäufer,
      Kassenmitarbeiter, Tankwart, Marktverkäufer, Ladenbesitzer, Drogist, Warenverräumer, Store-Manager,
      Abteilungsleiter Einzelhandel, Handelsfachwirt, Verkaufsmitarbeiter, Verkaufsmitarbeiter Einzelhandel,
      Fachverkäufer Bäckerei, Storemanager, Verkaufsleiter Einzelhandel, Tankstellenmitarbeiter, Shopleiter,
      Modeberater`,
    th: `
      พนักงานขายหน้าร้าน, ผู้จัดการร้าน, ผู้จัดการสาขา, แคชเชียร์, พนักงานแคชเชียร์, พนักงานขายประจำร้าน,
      พนักงานเซเว่น, พนักงานปั๊มน้ำมัน, แม่ค้า, พ่อค้า, พีซี, พนักงานพีซี, พนักงานจัดเรียงสินค้า,
      ผู้ช่วยผู้จัดการร้าน, พนักงานร้านสะดวกซื้อ, ที่ปรึกษาความงาม, พนักงานเติมสินค้า`,
    fr: "employé de commerce, vendeur, caissier, responsable de magasin",
    es: "dependiente, cajero, responsable de tienda, vendedor",
    work: { en: "retail, retail sales", de: "Einzelhandel", th: "ค้าปลีก" },
    workplace: {
      en: "shop, store, supermarket, boutique, garden centre, garden center, petrol station, gas station, bakery, butchers",
      de: `Laden, Geschäft, Supermarkt, Kaufhaus, Boutique, Baumarkt, Gartencenter, Getränkemarkt, Drogerie, Tankstelle, Kiosk, Spätkauf, Späti,
        Bäckerei, Konditorei, Metzgerei, Fleischerei`,
      th: "ร้าน, ร้านค้า, ร้านเบเกอรี่, ร้านขายของ, ร้านสะดวกซื้อ, ซูเปอร์มาร์เก็ต, ห้าง, ห้างสรรพสินค้า",
    },
    kinds: [
      "garden centre, garden center, Gartencenter, Baumarkt, DIY, สวน",
      "petrol station, gas station, Tankstelle, ปั๊มน้ำมัน",
      "bakery, Bäckerei, Konditorei, เบเกอรี่",
      `grocery, food, deli, butchers, supermarket, shelf, Lebensmittel, Supermarkt, Fleischerei, Metzgerei, Regal, อาหาร,
      ของสด, ซูเปอร์มาร์เก็ต`,
    ],
    near: ["customer adviser", "waiter", "visual merchandiser"],
    shows: ["Retail sales", "Customer service"],
  },
  bookseller: {
    en: "bookseller, bookshop assistant",
    de: "Buchhändler",
    th: "พนักงานร้านหนังสือ",
    fr: "libraire",
    es: "librero",
    near: ["shop assistant", "librarian"],
    shows: ["Retail sales", "Customer service"],
  },
  florist: {
    en: "florist, flower arranger, floral designer, flower shop assistant",
    de: "Florist, Blumenbinder, Floristmeister, Blumenverkäufer",
    th: "ช่างจัดดอกไม้, นักจัดดอกไม้, คนขายดอกไม้",
    fr: "fleuriste",
    es: "florista",
    workplace: { en: "flower shop, florists", de: "Blumenladen, Blumengeschäft", th: "ร้านดอกไม้" },
    near: ["shop assistant", "landscape gardener"],
    shows: ["Floristry"],
  },
  "visual merchandiser": {
    en: `
      visual merchandiser, merchandiser, window dresser, shop display designer, merchandising manager,
      visual merchandising manager`,
    de: `
      Visual Merchandiser, Dekorateur, Schauwerbegestalter, Gestalter für visuelles Marketing, Merchandiser,
      Warenpräsentierer`,
    th: "นักจัดดิสเพลย์, วิชวลเมอร์เชนไดเซอร์, เมอร์ชันไดเซอร์, เมอร์แชนไดเซอร์",
    fr: "étalagiste, visual merchandiser",
    es: "escaparatista",
    work: { en: "merchandising, visual merchandising" },
    shows: ["Visual merchandising"],
  },
  "e-commerce manager": {
    en: `
      e-commerce manager, ecommerce manager, e-commerce specialist, ecommerce specialist, online shop manager,
      online marketplace manager, e-commerce assistant, online seller, marketplace specialist`,
    de: `
      E-Commerce-Manager, Kaufmann im E-Commerce, Onlineshop-Manager, Leiter E-Commerce, Onlinehändler,
      Shopmanager E-Commerce`,
    th: "เจ้าหน้าที่อีคอมเมิร์ซ, ผู้จัดการอีคอมเมิร์ซ, ขายของออนไลน์, แม่ค้าออนไลน์, เจ้าหน้าที่ขายออนไลน์",
    work: { en: "e-commerce, ecommerce", de: "E-Commerce, Onlinehandel", th: "อีคอมเมิร์ซ" },
    near: ["marketing manager", "shop assistant"],
    shows: ["E-commerce"],
  },
};
