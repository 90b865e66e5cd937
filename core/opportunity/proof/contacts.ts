// A page that anybody with a link can read tells nobody how to reach the person: that is for them to say.

import { phonesIn } from "../../text/contact";
import { skillOf } from "../../trades/skills/vocabulary";

/** Stands where something was taken out, in every language. */
const LEFT_OUT = "…";

const EMAIL = /(?<![\p{Script=Latin}\p{N}._%+-])[\p{Script=Latin}\p{N}._%+-]+@[\p{L}\p{N}-]+(?:\.[\p{L}\p{N}-]+)+/gu;
const ENDINGS =
  "com|org|net|io|dev|de|me|co|uk|eu|ch|at|th|info|app|design|ai|us|ca|fr|es|it|nl|be|in|sg|jp|au|ly|gg|tv|xyz|site|page|link|online|tech|bio|blog|photography|photo|studio|portfolio|art|works|website|cloud|space|digital|berlin|hamburg|koeln|wien|london|nyc|paris|amsterdam";
const LINK = new RegExp(
  `(?<![\\p{Script=Latin}\\p{N}@._-])(?:(?:https?://|www\\.)[^\\s<>"“”„()]*[^\\s<>"“”„().,;:!?]|(?:[\\p{L}\\p{N}-]{1,60}\\.){1,4}(?:${ENDINGS})(?![\\p{L}\\p{N}@-])(?:/[^\\s<>"“”„()]*[^\\s<>"“”„().,;:!?])?)`,
  "giu",
);
/** "Booking.com" is an employer, and "ASP.NET" a tool. */
const COMPANY = /^\p{Lu}[\p{Ll}\d]+\.(?:com|de)$/u;
const isName = (address: string) => COMPANY.test(address) || skillOf(address.split("/", 1)[0] ?? "") !== undefined;

/** "12.000.000 users" and "250000000 rows" are no telephone numbers. */
const AMOUNT = /^[1-9]\d{0,2}(?:([.\u00a0\u202f ])\d{3})(?:\1\d{3})*$|^[1-9]\d*000$/;

/** "1500-2000 parts", "10.000-12.000 orders" */
function isRange(phone: string): boolean {
  const [from = "", to = "", ...more] = phone.split(/\s*-\s*/);
  const isRound = [from, to].every((amount) => AMOUNT.test(amount) || /^[1-9]\d*[05]0$/.test(amount));
  return isRound && !more.length && to.length - from.length <= 2 && Number(digits(from)) < Number(digits(to));
}
const digits = (amount: string) => amount.replace(/\D/g, "");

/** The text without e-mail addresses, links and telephone numbers, and how many there were. */
export function withoutContacts(text: string): { text: string; removed: number } {
  let removed = 0;
  const leaveOut = () => {
    removed += 1;
    return LEFT_OUT;
  };
  let left = text
    .replace(EMAIL, leaveOut)
    .replace(LINK, (address) => (/^(?:https?:|www\.)/i.test(address) || !isName(address) ? leaveOut() : address));
  for (const phone of phonesIn(left)) if (!AMOUNT.test(phone) && !isRange(phone)) left = left.replace(phone, leaveOut);
  return { text: left, removed };
}
