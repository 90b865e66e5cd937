/*
 * Provides the titles for selling, for looking after existing clients and for dealing at auction
 * or in art, as fixed rows keyed by trade. salesperson is the centre: auctioneer points to it
 * through near, and it points on to customer success manager. Its link with customer adviser in
 * SERVICE is mutual, since each names the other, so a walk along near can return to its start
 * after two steps. The shows phrases, such as "Customer success", are capitalised wording and not
 * row keys, so they cannot be used for lookup.
 */
import type { TradeRow } from "../trade";

/**
 * The border with RETAIL runs through the exact wording. "Verkäufer" alone is a shop title there,
 * while "Verkäufer Außendienst" is listed here, and "Verkaufsleiter" is here while "Verkaufsleiter
 * Einzelhandel" is there. Dropping the addition would put one title in both tables. Thai goes the
 * other way, with the bare "พนักงานขาย" in this table and "พนักงานขายหน้าร้าน" in RETAIL.
 * Department names such as "Innendienst" and "inside sales" stand among the titles, so an entry
 * need not be a noun for a person. auctioneer has neither work nor shows.
 */
export const SALES: Readonly<Record<string, TradeRow>> = {
  salesperson: {
    en: `
      salesperson, salesman, saleswoman, account executive, account manager, key account manager, key accounts manager, key accounts executive,
      business developer, business development manager, business development representative,
      business development executive, sales manager, sales representative, sales rep, sales executive,
      sales development representative, head of sales, regional sales manager, area sales manager, sales engineer,
      sales consultant, sales director, field sales representative, field sales executive, telesales agent,
      telesales executive, telemarketer, door-to-door salesman, medical sales representative,
      pharmaceutical representative, pharmaceutical sales representative, sales agent, sales coordinator,
      export manager, inside sales representative, technical sales engineer, sales administrator, sales trainee,
      territory manager, sales specialist, sales advisor, sales adviser, sales team leader, sales officer,
      wholesaler, sales support, presales consultant, sales supervisor, canvasser, sales lead, franchise sales,
      importer, exporter, diamond merchant, inside sales`,
    de: `
      Vertriebsmitarbeiter, Vertriebsleiter, Außendienstmitarbeiter, Key-Account-Manager, Vertriebsbeauftragter,
      Handelsvertreter, Verkaufsleiter, Vertriebsingenieur, Account-Manager, Pharmareferent,
      Kaufmann im Groß- und Außenhandel, Kaufmann für Groß- und Außenhandelsmanagement,
      Groß- und Außenhandelskaufmann, Vertriebsinnendienst, Gebietsverkaufsleiter, Vertriebsassistent,
      Außendienstler, Business-Development-Manager, Gebietsleiter, Exportleiter, Verkäufer Außendienst, Vertriebler,
      Innendienstmitarbeiter, Vertriebsreferent, Vertriebsmanager, Medizinproduktberater, Medizinprodukteberater,
      Telefonverkäufer, Bezirksleiter, Regionalleiter Vertrieb, Verkaufsrepräsentant, Vertriebspartner,
      Vertriebssachbearbeiter, Vertriebsspezialist, Innendienst, Außendienst, Großhandelskaufmann`,
    th: `
      พนักงานขาย, เจ้าหน้าที่ขาย, ผู้จัดการฝ่ายขาย, ผู้แทนขาย, ผู้แทนยา, วิศวกรขาย, ผู้แทนจำหน่าย, เซลส์,
      พนักงานเทเลเซลส์, หัวหน้าฝ่ายขาย, พนักงานขายฝึกหัด, เจ้าหน้าที่ประสานงานขาย, ผู้จัดการเขต, เซลล์, ธุรการขาย,
      พนักงานขายทางโทรศัพท์, ที่ปรึกษาการขาย`,
    fr: "technico-commercial, attaché commercial, responsable commercial, délégué commercial",
    es: "comercial, agente comercial, representante de ventas, jefe de ventas",
    work: {
      en: "sales, business development, account management",
      de: "Vertrieb, Verkauf, Außenhandel, Sales",
      th: "ขาย, ฝ่ายขาย, การขาย",
    },
    near: ["customer adviser", "customer success manager"],
    shows: ["Sales"],
  },
  "customer success manager": {
    en: `
      customer success manager, customer success specialist, client success manager, client manager,
      client relationship manager, relationship manager, customer experience manager, partner manager, CRM manager,
      client services manager, customer onboarding specialist`,
    de: "Customer-Success-Manager, Partnermanager, CRM-Manager, Kundenmanager",
    th: "ผู้จัดการลูกค้าสัมพันธ์, เจ้าหน้าที่ดูแลลูกค้าองค์กร",
    work: { en: "customer success, CRM", de: "CRM" },
    near: ["customer adviser", "project manager"],
    shows: ["Customer success"],
  },
  auctioneer: {
    en: "auctioneer, antiques dealer, art dealer, gallery assistant, gallery manager, gallerist, commodity trader",
    de: "Auktionator, Antiquitätenhändler, Kunsthändler, Galerist, Gebrauchtwagenhändler, Antiquar",
    th: "ผู้ดำเนินการประมูล, พ่อค้าของเก่า",
    near: ["salesperson"],
  },
};
