import { dateIn } from "../../text/local-dates";
import { thaiJoin } from "../../text/thai";
import { words } from "../../writing/sentences";
import { inFull, type LetterVoice } from "./voice";

/** The formal "I", which is the same for women and men. */
const I = "ข้าพเจ้า";

/** The head of a school, a college, a hospital or a university has no other title; any other office chooses in a committee. */
const HEADS: [organisation: RegExp, head: string][] = [
  [/^มหาวิทยาลัย/, "อธิการบดี"],
  [/^(?:วิทยาลัย|โรงเรียน|โรงพยาบาล|สถาบัน)/, "ผู้อำนวยการ"],
  [/^(?:สำนัก|กรม(?!ธรรม์)|กระทรวง|เทศบาล|องค์การ|องค์กร|ศาล|ที่ว่าการ|อบ[ตจ]\.)/, "คณะกรรมการคัดเลือก "],
];

function toWhom(company: string): string {
  const head = HEADS.find(([organisation]) => organisation.test(company))?.[1];
  return head ? `${head}${company}` : words("ผู้จัดการฝ่ายทรัพยากรบุคคล", company);
}

/** "ผม" is hair too: it speaks of somebody where a sentence begins with it. */
const OWN_I = /(?:^|\s)(?:(กระผม|ผม(?!ร่วง|ยาว|สั้น|ลูกค้า))|(ดิฉัน|ฉัน|หนู))(?=[\u0e00-\u0e7f])/u;

/** How somebody ends a sentence, or is titled, says which of the words is theirs. */
const HERS = /(?:ค่ะ|คะ)(?![\u0e00-\u0e7f])|^(?:นางสาว|นาง|น\.ส\.)/u;
const HIS = /ครับ(?![\u0e00-\u0e7f])|^นาย/u;

/** What a young woman calls herself among people she knows, and in no letter; a mouse otherwise. */
const FAMILIAR_I = /(?<=^|[\s•]|แล้ว|และ|เพราะ|ที่|ให้|ของ|ทำให้)หนู(?!ทดลอง|น้อย|นา|และ|หรือ|ๆ|[\s,]|$)/gmu;

/** The letter with the person's own word for "I", as they use it in a text, else as their name and answers tell it. */
export function pronounLike(own: string, said: readonly string[] = []): (text: string) => string {
  const [, his, hers] = OWN_I.exec(own) ?? [];
  const isSaid = (form: RegExp) => said.some((text) => form.test(text));
  const word = his ?? (hers || isSaid(HERS) ? "ดิฉัน" : isSaid(HIS) ? "ผม" : I);
  return (text) => text.replaceAll(I, word).replace(FAMILIAR_I, word);
}

const LONGEST_REASON = 40;

/** "พี่ฝน" in the advert is "คุณฝน" to whoever does not know her yet. */
const FAMILIAR = /^(?:พี่|น้อง|เฮีย|เจ๊|เจ้|ป้า|ลุง|น้า) ?/;

export const THAI: LetterVoice = {
  head: ({ title, house, contact, reference }, today) => [
    `วันที่ ${dateIn("th", today, inFull)}`,
    words(thaiJoin("เรื่อง ขอสมัครงาน", title && thaiJoin("ในตำแหน่ง", title)), reference && `(รหัส ${reference})`),
    `เรียน ${contact.replace(FAMILIAR, "คุณ") || toWhom(house)}`,
  ],

  applies: ({ title, company }) =>
    words(`${I}ขอสมัครงานในตำแหน่ง${title ? "ดังกล่าว" : "ที่ประกาศรับสมัคร"}`, company && thaiJoin("ของ", company)),

  brings: "ประสบการณ์และคุณสมบัติที่เกี่ยวข้อง",
  isWilling: (thing) => thaiJoin(`${I}ยินดีเข้ารับ`, thing),
  answers: (asked, word) => `${asked}: ${word}`,
  // People note their reasons as they speak, without a subject.
  wants(reason) {
    if (/^(?:อยาก|ต้องการ|สนใจ|ชอบ|ตั้งใจ|หวัง)/.test(reason)) return `${I}${reason}`;
    // "ใกล้บ้าน" is a reason; whoever writes more has written a sentence, and may call themselves by name.
    const isWhole = reason.length > LONGEST_REASON || /เพราะ|เนื่องจาก|ผม|ฉัน/.test(reason);
    return isWhole ? reason : thaiJoin(`${I}สนใจตำแหน่งนี้เพราะ`, reason);
  },
  closes: () => `${I}ได้แนบประวัติการทำงานมาพร้อมนี้ และยินดีเข้ารับการสัมภาษณ์ตามวันเวลาที่ท่านสะดวก จึงเรียนมาเพื่อโปรดพิจารณา`,
  farewell: () => "ขอแสดงความนับถือ",
};
