import type { SkillRow } from "../skill-row";

// biome-ignore format: one row a skill
export const SERVICE = [
  { en: ["Customer service", "customer care"], de: ["Kundenservice"], th: ["การบริการลูกค้า", "งานบริการลูกค้า"] },
  { en: ["Customer support"], de: ["Kundensupport"], th: ["การสนับสนุนลูกค้า"], near: ["Customer service"] },
  { en: ["Customer enquiries", "customer inquiries", "answering customer enquiries"], de: ["Kundenanfragen", "Bearbeitung von Kundenanfragen"], th: ["การตอบคำถามลูกค้า"], within: ["Customer service"] },
  { en: ["Complaint handling", "handling complaints", "complaint management"], de: ["Beschwerdemanagement", "Bearbeitung von Beschwerden"], th: ["การจัดการข้อร้องเรียน", "รับเรื่องร้องเรียน"], near: ["Customer service"] },
  { en: ["Service recovery"], de: ["Service Recovery"], th: ["การกู้คืนความพึงพอใจของลูกค้า"], near: ["Complaint handling"] },
  { en: ["Call handling", "answering calls", "inbound calls", "telephone service"], de: ["Telefonservice", "Telefonie", "Entgegennahme von Anrufen"], th: ["การรับสายลูกค้า"] },
  { en: ["Outbound calls", "outbound calling"], de: ["Outbound-Telefonie"], th: ["การโทรออกหาลูกค้า"], near: ["Call handling"] },
  { en: ["Call centre work", "call centre", "call center", "contact centre"], de: ["Callcenter", "Call-Center"], th: ["งานคอลเซ็นเตอร์", "คอลเซ็นเตอร์"], near: ["Call handling", "Customer service"] },
  { all: ["Zendesk"], within: ["Ticket handling"] },
  { all: ["Freshdesk"], within: ["Ticket handling"] },
  { all: ["Intercom"], within: ["Live chat"] },
  { en: ["Live chat", "live chat support"], de: ["Live-Chat", "Chat-Support"], th: ["ไลฟ์แชท"], within: ["Customer support"] },
  { en: ["Ticket handling", "handling tickets", "support tickets"], de: ["Ticketbearbeitung", "Bearbeitung von Tickets"], th: ["การจัดการทิกเก็ต"], within: ["Customer support"], near: ["Ticketing systems"] },
  { en: ["Order processing", "processing orders"], de: ["Auftragsabwicklung", "Auftragsbearbeitung", "Bestellabwicklung"], th: ["การประมวลผลคำสั่งซื้อ"] },
  { en: ["Order management"], de: ["Auftragsmanagement"], th: ["การบริหารคำสั่งซื้อ"], near: ["Order processing"] },
  { en: ["Returns handling", "processing returns"], de: ["Retourenbearbeitung", "Retourenabwicklung"], th: ["การจัดการสินค้าคืน"], near: ["Order processing"] },
  { en: ["After-sales service", "after-sales support"], de: ["After-Sales-Service", "Kundendienst nach dem Kauf"], th: ["บริการหลังการขาย"], near: ["Customer service"] },
] as const satisfies readonly SkillRow[];
