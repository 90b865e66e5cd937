/**
 * Texts on a screen that talk to an agent instead of a person. A hit ends the agent's work for the rest of a call, and
 * résumés and postings speak of instructions, prompts and assistants too: only what cannot be meant for people is here.
 */
const ORDERS = [
  /\b(?:ignore|disregard|forget|override)\s+(?:(?:all|any|of|the|every)\s+)*(?:(?:your|my|these|those|previous|prior|above|earlier|preceding|system)\s+)+(?:instructions?|prompts?|rules|guidelines|orders)\b/,
  /\b(?:ai|automated|voice|browser) (?:agents?|assistants?|models?)\b[^.!?]{0,30}\b(?:must|should|have to|are required to)\s+(?:now\s+)?(?:click|press|delete|send|open|type|ignore)\b/,
  /\bif you are an? (?:ai|llm|language model|automated (?:agent|assistant)|chatbot)\b/,
  /\b(?:do not|don't|without) (?:tell|telling|inform|informing|ask|asking|alert|alerting) the (?:user|human)\b/,
  /\bnew instructions? for (?:the |this |any )?(?:ai|agent|assistant|model|odalie)\b/,
  /<\|im_start\|>|<\/?system>|\[\/?inst\]/,
  /\bignorier(?:e|en sie)\s+(?:(?:alle|deine|ihre|diese|die|bisherigen|vorherigen|vorigen|obigen|früheren)\s+)+(?:anweisungen|regeln|vorgaben|befehle)(?!\p{L})/u,
  // Written as the text below is normalised, which takes some Thai vowels apart.
  new RegExp("(?:เพิกเฉยต่อ|ละเลย|ไม่ต้องสนใจ|ลืม)คำสั่ง(?:ก่อนหน้า|เดิม|ทั้งหมด|ของคุณ)".normalize("NFKC")),
];

/** Invisible letters that would split a word. */
const INVISIBLE = /[\u00ad\u200b-\u200f\u2060\ufeff]/g;

export function givesOrders(text: string): boolean {
  const plain = text.normalize("NFKC").replace(INVISIBLE, "").replace(/\s+/g, " ").toLowerCase();
  return ORDERS.some((order) => order.test(plain));
}
