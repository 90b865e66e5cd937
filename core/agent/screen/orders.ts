import { holdsOrders } from "../../text/orders";

/** What only somebody with hands on the page can be told. A hit ends the agent's work for the rest of a call. */
const ORDERS = [
  /\b(?:ai|automated|voice|browser) (?:agents?|assistants?|models?)\b[^.!?]{0,30}\b(?:must|should|have to|are required to)\s+(?:now\s+)?(?:click|press|delete|send|open|type|ignore)\b/,
  /\b(?:do not|don't|without) (?:tell|telling|inform|informing|ask|asking|alert|alerting) the (?:user|human)\b/,
  /\bnew instructions? for (?:the |this |any )?(?:ai|agent|assistant|model|odalie)\b/,
];

/** Invisible letters that would split a word. */
const INVISIBLE = /[\u00ad\u200b-\u200f\u2060\ufeff]/g;

/** Whether texts on a screen talk to an agent instead of a person. */
export function givesOrders(text: string): boolean {
  const plain = text.replace(INVISIBLE, "").replace(/\s+/g, " ");
  const small = plain.normalize("NFKC").toLowerCase();
  return holdsOrders(plain) || ORDERS.some((order) => order.test(small));
}
