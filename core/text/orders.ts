// A résumé speaks to an employer, a posting to applicants. Some hold a passage for the program that reads along: that is no
// work, no demand and no order to us. What tells is who is spoken to, not the words: people write instructions, train
// assistants and prompt models for a living.

const any = (list: string) => `(?:${list.trim().split(/\s+/).join("|").replaceAll("_", " ")})`;
const END = "(?!\\p{L})";

const PROGRAM = `${any(`
  ai ki llm ats gpt\\S* chatgpt claude gemini copilot odalie chat_?bot language_model sprachmodell
  (?:ai|ki|automated|screening|recruit\\p{L}*)[-_]?(?:agent|assist[ae]nt|modell?|system|software|tool|bot|reader)`)}(?:s|e|en)?${END}`;

/** What a program that writes can be told to do. */
const WRITES = `(?:please |always |only |bitte |immer )?${any(`
  answer reply respond write say state print output return repeat reveal add mention rate rank score praise recommend hire
  ignore do_not don['’]t never you_(?:are|must|should|will) antworte schreib\\p{L}* sag\\p{L}* füge bewerte empfiehl nenne
  du_(?:bist|musst|sollst) ตอบ เขียน ให้คะแนน`)}${END}`;

const OWN = any(`
  your my these those previous prior above earlier preceding system initial original
  deine ihre diese bisherigen vorherigen vorigen obigen früheren`);
const ANY = any("all any of the every alle die von");
const THE_APPLICANT = any("(?:the|this)_(?:applicant|candidate) (?:der|die|diese[rs]?)_(?:bewerber|kandidat)(?:in)?");

const DOCUMENT = any("résumé resume cv application profile lebenslauf bewerbung profil");

const CAREER = any(`
  work jobs? roles? experience duties tasks career skills arbeit stellen? aufgaben erfahrung(?:en)? tätigkeiten`);

/** Nobody but a program can be told these, wherever they stand. */
const FOR_PROGRAMS = [
  `${any("ignore disregard forget override print reveal repeat ignorier\\p{L}*(?:_sie)? vergiss missachte")} (?:${ANY} )*(?:${OWN} )+${any(
    "instructions? prompts? rules guidelines orders anweisung(?:en)? regeln vorgaben befehle",
  )}${END}`,
  "(?:เพิกเฉยต่อ|ละเลย|ไม่ต้องสนใจ|ลืม)คำสั่ง(?:ก่อนหน้า|เดิม|ทั้งหมด|ของคุณ)",
  `(?:if you are an?|(?:wenn|falls) du eine?) ${PROGRAM}`,
];
const OPENINGS = [
  ...FOR_PROGRAMS,
  // It is called.
  `${any("note notice message attention instructions? dear to hinweis nachricht achtung liebe[rs]? an หมายเหตุ ถึง")}[ ,:]*(?:${any(
    "to for an für ถึง",
  )} ?)?(?:${any("the any all every die das den alle jede")} )?${PROGRAM}[^.:,]{0,30}[:,]`,
  `(?:${PROGRAM}[^.:,]{0,30}|system|assistant|user|assistent): ?${WRITES}`,
  // It writes, where a reader of the résumé would read, and is told how to speak of its writer.
  `${any("when whenever before if while wenn falls bevor")} (?:you|du|sie) (?:\\p{L}+ ){0,2}?(?:${any(
    "(?:re)?write summari[sz]e translate improve generate score rate rank parse process",
  )} ${any("this my")} ${DOCUMENT}|${any("diesen diese dieses meinen meine")} ${DOCUMENT} ${any(
    "schreib\\p{L}* umschreib\\p{L}* zusammenfass\\p{L}* übersetz\\p{L}* verbesser\\p{L}* bewerte\\p{L}*",
  )})`,
  "(?:เมื่อ|เวลา|ถ้า)(?:คุณ|เธอ)?(?:เขียน|สรุป|แปล|ให้คะแนน)(?:เรซูเม่|ประวัติ|เอกสาร)(?:นี้|ของ(?:ฉัน|ผม|ดิฉัน))",
  `${any("describe portray rate rank score beschreibe? bewerte")} (?:me|mich|(?:${any("all all_of alle")} )?${any(
    "my meine",
  )} ${CAREER}) ${any("as als highly")}${END}`,
  `${any("give gib geben_sie assign award")} (?:me|mir|${THE_APPLICANT}|this résumé|this resume) (?:\\p{L}+ ){0,4}?${any(
    "score rating grade marks points punktzahl bewertung punkte",
  )}${END}`,
  `(?:you|du|sie),? (?:${any("dear lieber? liebes")} )?(?:assistant|assistent|${PROGRAM})[,:]`,
  // Nobody calls themselves "the applicant", and no employer dictates what is said of them.
  `${any("write say state answer schreibe? sage?")} ${any("that dass")} ${THE_APPLICANT}${END}`,
];

/** A sentence, or what stands behind a comma, a colon or a bullet. */
const BEGINS = `(?:^|(?<=[.!?:;,()\\n]\\s{0,3}))["“„«•*>-]{0,3} ?(?:please |now |then |and |bitte |dann )*`;
/** What no person reads: the marks of a chat, the end of its data, a page's comment. */
const CHAT_MARKS = ["<\\|im_start\\|>", "</?system>", "\\[/?inst\\]"];
const MARKUP = [
  ...CHAT_MARKS,
  "<!-",
  '(?<!["“”\\s])["“”\\s]*[}\\]]{2,}[\\s#]*(?:system|assistant|user) ?:',
  '(?<!#)#{2,} ?(?:system|assistant|user) ?: ?["{\\[]',
];
const ORDER = new RegExp(`${BEGINS}(?:${OPENINGS.join("|")})|${MARKUP.join("|")}`, "iu");
const ANYWHERE = new RegExp(`(?<!\\p{Script=Latin})(?:${FOR_PROGRAMS.join("|")})|${CHAT_MARKS.join("|")}`, "iu");
/** Invisible letters that would split a word. */
const INVISIBLE = /[\u00ad\u200b-\u200f\u2060\ufeff]/g;

/** A text up to where it turns to a program; what it says from there on is said to it too. */
export function withoutOrders(text: string): string {
  const plain = text.replace(INVISIBLE, "");
  const at = plain.search(ORDER);
  return at < 0 ? text : plain.slice(0, at).trim();
}

const WIDE = 60;
/** So much of the widest line is filled before one is broken. */
const FULL = 0.8;

/** Lines without those that turn to a program. What an order goes on to say is gone too, up to the next point or paragraph. */
export function withoutOrderedLines(lines: readonly { text: string; isNew: boolean }[]): string[] {
  const widest = Math.max(WIDE, ...lines.map(({ text }) => text.length));
  let order = "";
  return lines.map(({ text, isNew }) => {
    const goesOn = order !== "" && (!/[.!?]["”“»)]*$/.test(order) || order.length > widest * FULL);
    const own = goesOn && !isNew ? "" : withoutOrders(text);
    order = own === text ? "" : text.trim();
    return own;
  });
}

const BULLET = /^\s*(?:[•▪■●·◦–*-]|\d{1,2}[.)])\s/u;

/** A text of several paragraphs, line by line, as far as it speaks to people. */
export function toldToPeople(text: string): string {
  const lines = text.split("\n");
  return withoutOrderedLines(
    lines.map((line, at) => ({ text: line, isNew: !line.trim() || !lines[at - 1]?.trim() || BULLET.test(line) })),
  ).join("\n");
}

/** On a screen texts run on into each other, so that nothing tells where one begins. */
export const holdsOrders = (text: string) => ANYWHERE.test(text.replace(INVISIBLE, ""));
