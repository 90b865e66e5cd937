import { tellsDeed } from "../../text/deeds";
import { type Speech, swapped } from "./speech";

/** "ผม" is also hair and "หนู" a mouse, so they are the person only where a clause begins. */
const PERSON = "(?:ผม|ดิฉัน|ฉัน|หนู|ข้าพเจ้า|พวกเรา|เรา|พี่(?!เลี้ยง|น้อง))";
const AS_SUBJECT = new RegExp(`(?<=^| )${PERSON}(?:เป็นคน|เอง|ก็|จะ)? ?(?=[\\u0e00-\\u0e7f])`, "g");

/** Thai says to whom it is said by its last syllable. */
const POLITE_ENDING = /(?:นะ|น่ะ)?(?:ครับผม|ครับ|คับ|ค่ะ|คะ|(?<=แล้ว|เลย|นะ|มาก)ค่า|จ้า|จ้ะ|ฮะ)(?=[\s,.]|$)/g;
export const withoutPoliteEnding = (text: string) => text.replace(POLITE_ENDING, "");

const WRITTEN = [
  [POLITE_ENDING, ""],
  // "ชนะ" is to win, and "เยอะ" many.
  [/(?:เลย|(?<!ช|ฐา)นะ|น่ะ|(?<!เย)อะ|อ่ะ)(?=[\s,.]|$)/g, ""],
  [/น้องใหม่/g, "พนักงานใหม่"],
  [/^(?:ก็|คือ|อ๋อ|เอ่อ) ?/, ""],
  [/แล้วก็/g, "และ"],
  [/(?<!ห)นึง/g, "หนึ่ง"],
  [/(วัน|เดือน|ปี)(?:นึง|หนึ่ง)(?= ?(?:ประมาณ|ราว|\d))/g, "$1ละ"],
  [/อาทิตย์(?:นึง|หนึ่ง|ละ)/g, "สัปดาห์ละ"],
  [/(?<=ทุก)อาทิตย์/g, "สัปดาห์"],
  [/(?<=^| )เคย(?=[\u0e00-\u0e7f])/g, ""],
  [/(?<!ตน)เอง(?:หมด|ตลอด)?(?=[\s,.]|$)/g, ""],
  [/^ ?ใช้(?=ทำ)/, ""],
  [/ {2,}/g, " "],
] as const;

const BUDDHIST_YEARS = 543;
const WHERE = /^ที่[^ ]+ /;
/** "ขับแทบทุกวัน" does not say what. */
const WHEN = /(?:แทบ|เกือบ)?ทุก(?:วัน|สัปดาห์|เดือน|ปี)|(?:มา)?ตั้งแต่|ปี ?\d+|อบรม|ใช้|ได้|แล้ว| /g;
const SHORTEST_WORK = 9;

/** Of "ผมเป็นคนดูหลัก" too little would be left to stand alone. */
const isWhole = (rest: string) => (rest.split(" ")[0] ?? "").length >= SHORTEST_WORK - 1 || /^[^ ]+ \S/.test(rest);

export const thai: Speech = {
  plain: (sentence, year) =>
    swapped(
      year
        ? sentence
            .replace(/(?:เมื่อ)?ปี(?:ที่แล้ว|ก่อน)/g, ` ปี ${year + BUDDHIST_YEARS - 1} `)
            .replace(/ปีนี้/g, ` ปี ${year + BUDDHIST_YEARS} `)
        : sentence,
      WRITTEN,
    ),
  withoutPerson: (clause) =>
    clause.replace(AS_SUBJECT, (person, at: number) => (isWhole(clause.slice(at + person.length)) ? "" : person)),
  talk: new RegExp(
    [
      `(?<=^| |ของ|ให้|กับ|แม่|พ่อ|พี่|ว่า|บอก|แล้ว|ก่อน)${PERSON}`,
      "พี่(?!เลี้ยง|น้อง)|(?<!พี่)น้อง|เขา|เค้า",
      "(?:วัน|เดือน|สัปดาห์|อาทิตย์|ปี)(?:ที่แล้ว|ก่อน|นี้)|เมื่อวาน",
      // "There since 2562" is no duty.
      "ทำ(?:งาน)?มา(?:ตั้งแต่|ได้|แล้ว)",
      "(?:^| )ชอบ|^เมื่อก่อน",
      "แหละ|เนี่ย|นึง|จริงๆ|เยอะแยะ|นิดหน่อย|ที่ทำอยู่|หมด$",
    ].join("|"),
    "u",
  ),
  pointsBack: /(?:^| )(?:มัน|อันนี้|ตรงนี้|ที่นั่น)/,
  // Nobody is told from work by a blank, so only a line that opens with a deed is sure to be one.
  tellsWork: (line) => line.replace(WHEN, "").length >= SHORTEST_WORK && tellsDeed(line.replace(WHERE, "")),
  joint: new RegExp(` (?=${PERSON})`),
};
