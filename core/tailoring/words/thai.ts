/*
 * Builds the Thai sentences of plan, questions, letter and report from fixed strings and the
 * caller's values. It follows the same pattern as the German texts: `quote` and `list` fix the
 * language to "th", the step functions read their terms and quotes from one `Particulars`, and
 * ready-made skill lists are inserted unchanged. Sentences end without a full stop, so optional
 * parts are joined by spaces and connecting words, and these must disappear together with the part
 * they belong to. The openings of the letter questions serve for-letter.ts as well, which compares
 * saved questions with them.
 */
import { listed, quoted } from "../../evidence/quoting";
import { LONGEST_ASKED, LONGEST_TALE, type Particulars, type Words } from "./words";

/**
 * Without `longest` the length is left to `quoted`. The callers below pass 140 for a demand in the
 * plan, and the shared limits for questions.
 */
const quote = (text = "", longest?: number) => quoted(text, "th", longest);
const list = (items: readonly string[]) => listed(items, "th");
/**
 * Term and quote belong together by index; a term without a partner gets an empty quote through
 * the default above, and surplus quotes are dropped.
 */
const renamings = ({ terms, quotes }: Particulars) =>
  list(terms.map((term, at) => `${quote(term)} (คุณเขียนว่า ${quote(quotes[at])})`));
/** "" where a line rose for what came of it. */
const asked = ({ demand, terms }: Particulars) =>
  demand ? `ประกาศงานระบุว่า ${quote(demand, 140)}` : terms.length ? `ประกาศงานต้องการ ${list(terms)}` : "";

export const THAI: Words = {
  steps: {
    words: {
      title: "ใช้คำเดียวกับประกาศงาน",
      area: "ทักษะ",
      change: (step) => `เพิ่ม ${renamings(step)} ในทักษะของคุณ`,
      why: () => "คุณมีทักษะนี้แต่ใช้ชื่ออื่น การค้นหาด้วยคำในประกาศงานจึงไม่พบคุณ",
      done: (step) => `เพิ่มคำที่ประกาศงานใช้แล้ว ได้แก่ ${renamings(step)}`,
    },
    order: {
      title: "ขึ้นต้นด้วยงานที่ตรงกับตำแหน่งนี้",
      area: "ประสบการณ์",
      change: ({ quotes }) => `ย้ายบรรทัดที่ตรงกับงานนี้ขึ้นก่อนในแต่ละตำแหน่ง เช่น ${quote(quotes[0])}`,
      // `filter(Boolean)` removes an empty `asked` before the join, so the connecting "และ"
      // appears only between two parts and never opens the sentence.
      why: (step) => [asked(step), "ผู้อ่านมักอ่านเพียงบรรทัดแรก ๆ ของแต่ละตำแหน่ง"].filter(Boolean).join(" และ"),
      done: ({ quotes }) => `ย้ายบรรทัดที่ตรงกับงานนี้ขึ้นก่อนแล้ว เช่น ${quote(quotes[0])}`,
    },
    skills: {
      title: "เรียงทักษะที่งานนี้ต้องการไว้ก่อน",
      area: "ทักษะ",
      change: ({ terms }) => `เริ่มรายการทักษะด้วย ${list(terms)}`,
      why: () => "ผู้ที่เทียบทักษะของคุณกับประกาศงานจะพบได้ทันที",
      done: ({ terms }) => `รายการทักษะเริ่มด้วย ${list(terms)} แล้ว`,
    },
  },
  // `form` decides the closing verb, and the `choices` of the same form answer with that verb:
  // "คุณเคยใช้หรือไม่" takes "เคย" or "ไม่เคย". Whoever changes one has to change the other. The
  // parameter `asked` hides the helper above.
  question: (asked, form = "used") =>
    ({
      used: `ประกาศงานระบุว่า ${quote(asked, LONGEST_ASKED)} คุณเคยใช้หรือไม่`,
      held: `ประกาศงานระบุว่า ${quote(asked, LONGEST_ASKED)} คุณมีหรือไม่`,
      willing: `ประกาศงานระบุว่า ${quote(asked, LONGEST_ASKED)} คุณยินดีทำหรือไม่ ถ้ามีอยู่แล้ว โปรดบอกด้วย`,
    })[form],
  choices: { used: ["เคย", "ไม่เคย"], held: ["มี", "ไม่มี"], willing: ["มีแล้ว", "ยินดีทำ", "ไม่สะดวก"] },
  ownChoice: {
    before: "ประกาศงานต้องการ",
    behind: "มีจุดเด่นข้อไหนของคุณที่เรซูเม่ยังไม่ได้บอก โปรดเขียนตามที่อยากให้นายจ้างได้อ่าน หรือเว้นว่างไว้ก็ได้",
  },
  example: {
    leads: "ดูแลทีม 8 คนเป็นเวลา 2 ปี",
    teaches: "สอนงานพนักงานใหม่ 5 คน",
    sells: "เพิ่มยอดขายจากสัปดาห์ละ 90,000 เป็น 140,000 บาท",
    saves: "ลดต้นทุนวัตถุดิบจาก 33% เหลือ 29%",
    improves: "ลดของเสียจาก 6% เหลือ 3% ใน 1 ปี",
    serves: "ให้คำแนะนำลูกค้าวันละประมาณ 30 คน",
    mends: "บำรุงรักษาเครื่องจักร 12 เครื่องทุกเดือน",
    checks: "ตรวจชิ้นงานกะละ 200 ชิ้น",
    records: "ทำรายงานประจำสัปดาห์ของ 3 สาขา",
    plans: "จัดตารางกะของพนักงาน 20 คน",
    spoken: "ระดับดี",
    held: "ตั้งแต่ปี 2564",
  },
  letter: {
    salary: "เงินเดือนที่ต้องการ ___",
    pay: "เงินเดือนปัจจุบัน ___",
    start: "ข้าพเจ้าพร้อมเริ่มงานตั้งแต่ ___",
    notice: "ข้าพเจ้าต้องแจ้งลาออกล่วงหน้า ___",
    hours: "ข้าพเจ้าต้องการทำงาน ___",
  },
  enclosed: {
    references: {
      question: "ประกาศงานขอบุคคลอ้างอิง มีใครบ้าง และติดต่อได้อย่างไร เราจะระบุไว้ในจดหมาย",
      heading: "บุคคลอ้างอิง",
    },
    documents: {
      question: "ประกาศงานขอเอกสารหรือผลงาน คุณจะแนบอะไรบ้าง เราจะระบุไว้ในจดหมาย",
      heading: "สิ่งที่แนบมาด้วย",
    },
  },
  // The words before the quotation are the opening by which `isForLetter` knows this question, so
  // they must not be empty or match the opening of `question`. Text behind the quotation can
  // change without touching that test.
  tale: (asked) =>
    `ประกาศงานขอให้จดหมายตอบข้อนี้ ${quote(asked, LONGEST_TALE)} โปรดเขียนเป็นประโยคเต็ม จดหมายจะใช้ข้อความตามที่คุณเขียน`,
  why: "ทำไมคุณถึงอยากได้งานนี้ โปรดเขียนหนึ่งถึงสองประโยคเต็ม จดหมายจะใช้ข้อความตามที่คุณเขียน",
  // In `why` the part on similar skills carries its own leading space and "และ", so an empty
  // `closeTo` leaves nothing dangling. A missing demand gives the general sentence instead.
  confirm: (skill, demand, closeTo) => ({
    title: `ยืนยัน ${quote(skill)}`,
    change: "โปรดเขียนบรรทัดของคุณในข้อนี้ เราจะเพิ่มเฉพาะสิ่งที่คุณเขียน",
    why:
      (demand ? `ประกาศงานระบุว่า ${quote(demand, 140)}` : "ประกาศงานต้องการทักษะนี้") +
      (closeTo ? ` และเรซูเม่ของคุณมีทักษะที่ใกล้เคียงคือ ${quote(closeTo)}` : ""),
  }),
  // The space after the title sits inside the inner template: with a title it parts the quotation
  // from "ต้องการ", without one the two words join as "ประกาศงานต้องการ". Empty `skills` leaves
  // the title unused.
  asks: (title, skills) =>
    skills
      ? `${title ? `ประกาศงาน ${quote(title)} ` : "ประกาศงาน"}ต้องการ ${skills}`
      : "ประกาศงานไม่ได้ระบุทักษะเฉพาะ จึงพิจารณาจากหน้าที่งาน",
  // `skills` is read only when `isAll` is false, and must then hold text, or the sentence breaks
  // off after "คุณมี".
  shown: (skills, isAll) => (isAll ? "คุณมีครบทุกข้อ" : `ในจำนวนนี้คุณมี ${skills}`),
  noFooting: "เรซูเม่ของคุณยังไม่แสดงประสบการณ์ในงานนี้",
  onlyIfConfirmed: "ส่วนที่เหลือจะเพิ่มให้เมื่อคุณยืนยันเท่านั้น",
  youConfirmed: "คุณยืนยันข้อนี้แล้ว",
  added: (skills) => `เพิ่ม ${skills} ตามที่คุณยืนยันแล้ว`,
  replaced: (lines) => `ข้อความใหม่ของคุณแทนที่ ${lines}`,
  // The noun "บรรทัด" stays the same for one line or many, so the count goes in without choosing a
  // form.
  tidied: (lines) => `ปรับถ้อยคำ ${lines} บรรทัด`,
  nothingChanged: "เราไม่ได้แก้บรรทัดใด เพราะข้อมูลของคุณปรับให้ตรงกับงานนี้มากกว่านี้ไม่ได้",
  editsKept: "เริ่มจากฉบับที่คุณแก้ไขไว้ ถ้อยคำของคุณจึงยังอยู่",
  notInOriginal: (text) => `${quote(text)} ไม่มีในเรซูเม่ต้นฉบับของคุณ`,
  suggest: {
    confirm: (skills) => `ยังไม่ได้ตอบ: ${skills} หากคุณมี โปรดตอบในคำถามแล้วปรับตามงานอีกครั้ง`,
    task: (demand) => `ประกาศงานยังต้องการ ${quote(demand, 140)} หากเคยทำงานแบบนี้ ควรมีบรรทัดที่บอกไว้`,
    figure: (line) => `${quote(line)} ตรงกับงานนี้ หากมีตัวเลขหรือผลลัพธ์จริงจะมีน้ำหนักมากขึ้น`,
  },
};
